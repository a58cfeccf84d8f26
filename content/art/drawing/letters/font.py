"""Cuts the game's own letters for titles, buttons and numbers: Latin, Cyrillic and figures."""
import math
import os
from unicodedata import normalize

from letters.alphabet import CAPITALS, FIGURES, LOW, MARKS, SIGNS, SMALL, TWINS
from letters.nib import sweep
from letters.outlines import area_of, melt, soak
from letters.truetype import write

FILE = os.path.join(os.path.dirname(__file__), '../../../letters/spilt.ttf')
# The light beside each kind of side.
SIDES = {'H': 60, 'O': 39, 'A': 15, 'T': 29, 'C': 55}
FIGURE = 585    # all figures are equally wide, so that counting numbers stand still
WIDE = 1.07     # a letter's width against that of its strokes
TAPER = .04     # the nib is pressed harder at a letter's head
# Where heights of the strokes come to lie in the font, and the nib's size.
UPPER = [(-138, -125), (62, 70), (668, 660), (750, 740)], 1
SMALLS = [(-138, -137), (62, 65), (488, 512), (700, 694), (720, 716)], .91
LOWS = [(-60, -60), (62, 65), (668, 512)], .9    # capitals cut as small letters
# How letters lean, in degrees, and how much wider their heads are than their feet: cut by hand, no two alike.
DANCE = [(1.6, .05), (-1.3, -.05), (.9, .04), (-1.8, .03), (1.2, -.04), (-.8, .05), (1.9, -.03)]
ACCENTED = 'ÀÁÂÃÄÅÇÈÉÊËÌÍÎÏÑÒÓÔÕÖÙÚÛÜÝàáâãäåçèéêëìíîïñòóôõöùúûüýÿЁЙёй'


def cut(strokes, grid=UPPER, dance=(0, 0)):
    """The outline of a letter."""
    knots, nib = grid
    lean, spread = math.sin(math.radians(dance[0])), dance[1]

    def place(x, y):
        (a, b), (c, d) = next((pair for pair in zip(knots, knots[1:]) if y <= pair[1][0]), knots[-2:])
        x, y = x*WIDE*(.92 if grid is LOWS else 1)-180, b+(y-a)*(d-b)/(c-a)-300
        x *= 1+spread*y/300
        return 180+x-y*lean, 300+y+x*lean

    rings = []
    for stroke in strokes:
        d, _, sizes = stroke.partition(':')
        rings += sweep(d, [float(v)*nib for v in (sizes or '1').split(',')], place, TAPER)
    return [soak(ring) if area_of(ring) > 0 else ring for ring in melt(rings)]


def moved(rings, x, y=0):
    return [[(u+x, v+y) for u, v in ring] for ring in rings]


def span(rings):
    xs = [x for ring in rings for x, _ in ring]
    return min(xs), max(xs)


def star(x, y, far, near):
    """Filled, with soft points."""
    tips = [(x+r*math.sin(i*math.pi/5), y+r*math.cos(i*math.pi/5)) for i, r in enumerate([far-50, near-30]*5)]
    edge = sweep('M'+'L'.join(f'{u:.0f} {v:.0f}' for u, v in tips)+'Z', [.6])
    return [max(melt(edge), key=len)]


def alphabet():
    """Letter -> its advance and outline."""
    letters = {' ': (240, []), '\u00a0': (240, []), '\u202f': (190, []), '\u2009': (190, [])}
    for table in (CAPITALS, SMALL, FIGURES, SIGNS, LOW):
        for letter, row in table.items():
            sides, *strokes = CAPITALS.get(row) or CAPITALS[TWINS[row]] if table is LOW else row
            dance = DANCE[ord(letter)*5 % 7] if letter.isalpha() else (0, 0)
            rings = cut(strokes, {id(SMALL): SMALLS, id(LOW): LOWS}.get(id(table), UPPER), dance)
            left, right = span(rings)
            if table is FIGURES:
                letters[letter] = FIGURE, moved(rings, (FIGURE-right-left)/2)
            else:
                before, after = SIDES[sides[0]], SIDES[sides[1]]
                letters[letter] = round(right-left+before+after), moved(rings, before-left)
    for letter, twin in ('¡', '!'), ('¿', '?'):
        advance, rings = letters[twin]
        letters[letter] = advance, [[(advance-x, 555-y) for x, y in ring] for ring in rings]
    letters['★'] = 800, star(400, 350, 390, 190)
    for letter, twin in TWINS.items():
        letters[letter] = letters[twin]
    for letter in ACCENTED:
        base, mark = normalize('NFD', letter)
        advance, rings = letters['ı' if base == 'i' else base]
        left, right = span(rings)
        high = 0 if mark == '\u0327' else 170 if base.isupper() else 28
        letters[letter] = advance, melt(rings+moved(cut(MARKS[mark]), (left+right)/2, high))
    return letters


def edges(rings):
    """How far a letter reaches to the left and to the right, at steps of its height."""
    out = {}
    for ring in rings:
        for (ax, ay), (bx, by) in zip(ring, ring[1:]+ring[:1]):
            for step in range(math.ceil(min(ay, by)/40), math.floor(max(ay, by)/40)+1):
                x = ax if ay == by else ax+(step*40-ay)*(bx-ax)/(by-ay)
                left, right = out.get(step, (x, x))
                out[step] = min(left, x), max(right, x)
    return out


def script(letter):
    return None if not letter.isalpha() else letter > 'Ѐ'


def kerning(letters):
    """Letters with more light between them than two bows have move together, but never touch."""
    sides = {c: edges(rings) for c, (_, rings) in letters.items() if c.isalpha() or c in '.,-–’“”„«»'}
    pairs = {}
    for a, first in sides.items():
        for b, second in sides.items():
            gaps = [letters[a][0]-first[step][1]+second[step][0] for step in first if step in second]
            if gaps and (script(a) == script(b) or None in (script(a), script(b))):
                by = max((165-sum(min(gap, 260) for gap in gaps)/len(gaps))*.7, 55-min(gaps))
                if by < -22:
                    pairs[ord(a), ord(b)] = round(by)
    return pairs


def draw():
    letters = alphabet()
    missing = (None, 500, moved(cut(['M0 62L0 668L330 668L330 62Z:.6']), 90))
    os.makedirs(os.path.dirname(FILE), exist_ok=True)
    write(FILE, 'Spilt', [missing, *((ord(c), *letters[c]) for c in sorted(letters))], kerning(letters), 950, 250, 730, 555)
