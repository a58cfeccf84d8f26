"""Cuts the game's own letters, fat ones for titles, buttons and numbers and plain ones for longer texts: Latin, Cyrillic and figures."""
import math
import os
from collections import namedtuple
from unicodedata import normalize

from letters.alphabet import CAPITALS, FIGURES, LOW, MARKS, SIGNS, SMALL, TWINS
from letters.nib import ALONG, sweep
from letters.outlines import area_of, melt, soak
from letters.truetype import write

FOLDER = os.path.join(os.path.dirname(__file__), '../../../letters')
# nib: its size; wide: a letter's width against that of its strokes; light: how much more of it stands beside a letter; dance: how much of it
# is left; figure: all figures are equally wide, so that counting numbers stand still.
Weight = namedtuple('Weight', 'nib wide light dance figure')
FAT = Weight(1, 1.06, 0, 1, 585)
PLAIN = Weight(.63, 1.11, 11, .3, 565)
# The light beside each kind of side.
SIDES = {'H': 60, 'O': 39, 'A': 15, 'T': 29, 'C': 55}
TAPER = .04     # the nib is pressed harder at a letter's head
# How far the ink reaches at heights of the strokes, and the nib's size.
UPPER = [(-138, -195), (62, 0), (668, 730), (750, 810)], 1
SMALLS = [(-138, -201), (62, 1), (488, 576), (700, 758), (720, 780)], .91
LOWS = [(-60, -123), (62, 2), (668, 575)], .9    # capitals cut as small letters
# How letters lean, in degrees, and how much wider their heads are than their feet: cut by hand, no two alike.
DANCE = [(1.6, .05), (-1.3, -.05), (.9, .04), (-1.8, .03), (1.2, -.04), (-.8, .05), (1.9, -.03)]
ACCENTED = 'ÀÁÂÃÄÅÇÈÉÊËÌÍÎÏÑÒÓÔÕÖÙÚÛÜÝàáâãäåçèéêëìíîïñòóôõöùúûüýÿЁЙёй'


def cut(weight, strokes, grid=UPPER, dance=(0, 0)):
    """The outline of a letter."""
    nib = grid[1]*weight.nib
    knots = [(y, ink+ALONG*nib*(1 if y < 300 else -1)) for y, ink in grid[0]]
    lean, spread = math.sin(math.radians(dance[0]*weight.dance)), dance[1]*weight.dance

    def place(x, y):
        (a, b), (c, d) = next((pair for pair in zip(knots, knots[1:]) if y <= pair[1][0]), knots[-2:])
        x, y = x*weight.wide*(.92 if grid is LOWS else 1)-180, b+(y-a)*(d-b)/(c-a)-300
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


def alphabet(weight):
    """Letter -> its advance and outline."""
    letters = {' ': (230, []), '\u00a0': (230, []), '\u202f': (190, []), '\u2009': (190, [])}
    for table in (CAPITALS, SMALL, FIGURES, SIGNS, LOW):
        for letter, row in table.items():
            sides, *strokes = CAPITALS.get(row) or CAPITALS[TWINS[row]] if table is LOW else row
            dance = DANCE[ord(letter)*5 % 7] if letter.isalpha() else (0, 0)
            rings = cut(weight, strokes, {id(SMALL): SMALLS, id(LOW): LOWS}.get(id(table), UPPER), dance)
            left, right = span(rings)
            if table is FIGURES:
                letters[letter] = weight.figure, moved(rings, (weight.figure-right-left)/2)
            else:
                before, after = (SIDES[side]+weight.light for side in sides)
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
        letters[letter] = advance, melt(rings+moved(cut(weight, MARKS[mark]), (left+right)/2, high))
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


def kerning(letters, light):
    """Letters with more light between them than two bows have move together, but never touch."""
    sides = {c: edges(rings) for c, (_, rings) in letters.items() if c.isalpha() or c in '.,-–’“”„«»'}
    pairs = {}
    for a, first in sides.items():
        for b, second in sides.items():
            gaps = [letters[a][0]-first[step][1]+second[step][0] for step in first if step in second]
            if gaps and (script(a) == script(b) or None in (script(a), script(b))):
                by = max((165+2*light-sum(min(gap, 260) for gap in gaps)/len(gaps))*.7, 55-min(gaps))
                if by < -22:
                    pairs[ord(a), ord(b)] = round(by)
    return pairs


def draw():
    os.makedirs(FOLDER, exist_ok=True)
    for file, weight in ('spilt', FAT), ('spilt-plain', PLAIN):
        letters = alphabet(weight)
        missing = (None, 500, moved(cut(weight, ['M0 62L0 668L330 668L330 62Z:.6']), 90))
        rows = [missing, *((ord(c), *letters[c]) for c in sorted(letters))]
        write(f'{FOLDER}/{file}.ttf', 'Spilt', weight is FAT, rows, kerning(letters, weight.light), 950, 250, 730, 555)
