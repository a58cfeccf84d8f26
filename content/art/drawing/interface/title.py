"""Draws the game's name."""
from ink.blot import splat
from ink.sheet import sprite, write
from ink.shapes import *
from interface.letters import HANGUL, HANZI, KANA, LATIN

BLOT = '#3A2A7E'
GOLDEN = ('#F08A2C', '#FFD34D')
PALE = ('#C9BCEB', '#FFF6E0')

NAMES = {  # the lines of each logo: text, alphabet, middle, top, size, colours
    'logo': [('SPILT', LATIN, 322, 26, 1.45, GOLDEN), ('INK', LATIN, 322, 190, 1.2, PALE)],
    'logo-ko': [('왈칵', HANGUL, 320, 18, 1.52, GOLDEN), ('잉크', HANGUL, 320, 206, 1.1, PALE)],
    'logo-ja': [('こぼれ', KANA, 320, 34, 1.45, GOLDEN), ('インク', KANA, 320, 208, 1.05, PALE)],
    'logo-cn': [('泼墨记', HANZI, 318, 56, 1.8, GOLDEN)],
    'logo-tw': [('潑墨記', HANZI, 318, 56, 1.8, GOLDEN)],
}


def word(text, alphabet, x, y, size, colours):
    """Fat letters with an ink outline, the outer ones lower and tilted outwards."""
    pen, edge = alphabet.pen, 22/size
    x -= sum(alphabet.width(c) for c in text)*size/2
    back, front = [], []
    for i, c in enumerate(text):
        t = (i-(len(text)-1)/2)/len(text)
        place = f'translate({n(x)} {n(y+t*t*44*size)}) rotate({n(t*14)}) scale({size})'
        d = alphabet.strokes[c]
        back.append(f'<g transform="{place}">{line(d, INK, pen+edge)}<g transform="translate(0 {n(10/size)})">'
            f'{line(d, INK, pen+edge)}</g></g>')
        front.append(f'<g transform="{place}">{line(d, colours[0], pen)}<g transform="translate(0 {n(-pen*.08)})">'
            f'{line(d, colours[1], pen*.77)}</g><g transform="translate({n(-pen*.12)} {n(-pen*.23)})">'
            f'{line(d, "#FFFFFF", pen*.15, .65)}</g></g>')
        x += alphabet.width(c)*size
    return ''.join(back)+''.join(front)


def blot():
    """The spilt ink behind the name."""
    pool = splat(310, 166, 252, 116, [(-9, 24, 14), (21, 34, 11), (43, 36, 12), (58, 24, 9), (73, 40, 12), (90, 22, 9),
        (107, 46, 13), (125, 26, 9), (140, 42, 12), (161, 30, 10), (188, 24, 14), (214, 20, 9), (236, 30, 12), (262, 12, 9),
        (297, 24, 11), (325, 18, 9)])
    drops = C(16, 118, 9)+C(606, 122, 10)+C(34, 262, 8)+C(592, 250, 9)+C(574, 44, 7)+C(50, 48, 8)
    return fill(pool+drops, BLOT)


def logo(name):
    return (blot()+''.join(word(*row) for row in NAMES[name])
        +fill(STAR(520, 60, 30, 12, 4, 2), '#FFF6E0')+fill(STAR(92, 62, 20, 8, 4, 2), '#FFF6E0'))


def draw():
    shine = line('M96 150C106 116 146 92 198 80M226 75L236 73', '#6A58C8', 8)
    write('interface/title', [*(sprite(name, logo(name), (620, 340)) for name in NAMES),
        sprite('blot', f'<g transform="scale(2.2)">{blot()}{shine}</g>', (1364, 748))], SHARED)
