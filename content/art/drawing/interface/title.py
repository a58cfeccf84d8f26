"""Draws the game's name and the marks of what can be bought. Letters are strokes: no font is needed."""
from ink.sheet import sprite, write
from ink.shapes import *
from interface import icons  # noqa: F401

STROKES = {  # on a field of 60 x 90
    'S': 'M50 18C42 2 8 4 10 24C12 44 50 38 50 62C50 86 14 88 6 70', 'P': 'M12 86V8H30C60 8 60 50 30 50H12',
    'I': 'M16 8V86', 'L': 'M12 8V84H46',
    'T': 'M4 10H56M30 10V86', 'N': 'M12 86V8L48 84V8', 'K': 'M12 8V86M50 8L14 48L52 86',
}
WIDTHS = {'S': 80, 'P': 80, 'I': 50, 'L': 70, 'T': 78, 'N': 84, 'K': 80}


def word(text, x, y, size, colours):
    """Fat letters with an ink outline that drips."""
    width = sum(WIDTHS[c] for c in text)*size
    x -= width/2
    back, front = [], []
    for i, c in enumerate(text):
        t = (i-(len(text)-1)/2)/len(text)
        place = f'translate({n(x)} {n(y+t*t*44*size)}) rotate({n(t*14)}) scale({size})'
        d = STROKES[c]
        back.append(f'<g transform="{place}">{line(d, INK, 42)}<g transform="translate(0 '
            f'7)">{line(d, INK, 42)}</g></g>')
        front.append(f'<g transform="{place}">{line(d, colours[0], 26)}<g transform="translate(0 '
            f'-2)">{line(d, colours[1], 20)}</g><g transform="translate(-3 '
            f'-6)">{line(d, "#FFFFFF", 4, .65)}</g></g>')
        x += WIDTHS[c]*size
    return ''.join(back)+''.join(front)


def logo():
    blot = C(310, 170, 130)+E(170, 190, 110, 80)+E(460, 185, 110, 84)+C(60, 140, 26)+C(566, 120, 30)+C(540, 262,
        20)+C(96, 264, 18)
    drips = ''.join(f'M{x-13} 220V{y}a13 15 0 0 0 26 0V220z' for x,
        y in ((150, 292), (210, 270), (330, 318), (430, 280), (490, 300)))
    return (fill(blot, '#3A2A7E')+fill(drips, '#3A2A7E')+fill(E(200, 88, 60, 14), '#6A58C8', .7)
        +word('SPILT', 322, 26, 1.45, ('#F08A2C', '#FFD34D')) + word('INK', 322, 190, 1.2, ('#C9BCEB', '#FFF6E0'))
        +fill(STAR(520, 60, 30, 12, 4, 2), '#FFF6E0')+fill(STAR(96, 76, 20, 8, 4, 2), '#FFE08A'))


def draw():
    write('interface/title', [sprite('logo', logo(), (620, 340)), sprite('can-go', icon('check', 48, 48, 96), (96, 96)),
        sprite('cant-go', icon('lock', 48, 48, 96), (96, 96)),
        sprite('max-go', icon('star', 48, 48, 96), (96, 96)), ], SHARED | SYMS)
