"""Draws interface/chest.svg: the chest that the hero punches open, the cards that fly out of it, and what may be in it."""
from ink.shapes import *
from ink.sheet import sprite, write
from interface import icons, relics  # noqa: F401  both are on the pictures of the draws
from interface.parts import DEEP, box

WOOD, DARK, BAND = '#B0663A', '#7A3F3A', GOLD
WHOLE = (540, 500)      # all parts of the chest, so that they lie over each other


def planks(y, count, height):
    """The joints between boards, and their grain."""
    return ''.join(line(f'M0 {n(y+height*k)}H540', DARK, 5, .55) for k in range(1, count)) + ''.join(
        line(f'M{x} {n(y+height*(k+.45))}h{w}', DARK, 4, .3) for k, x, w in
        ((0, 150, 60), (0, 330, 44), (1, 200, 90), (1, 372, 40), (2, 140, 50), (2, 300, 70)) if k < count)


def bands(top, height, edge):
    """Two gold bands with rivets; the light comes from the upper left."""
    return ''.join(fill(R(x, top, 54, height), BAND) + fill(R(x + 40, top, 14, height), DGOLD) + fill(R(x, top, 9, height),
        '#FFE9A6') + ''.join(fill(C(x + 27, y, 8), DGOLD) + fill(C(x + 25, y - 2, 5), '#FFF3C4') for y in edge)
        for x in (108, 378))


def lid():
    a = Art('_chest-lid', 24, 7)
    a.part('M40 232C40 120 104 62 186 62H354C436 62 500 120 500 232z', '#C77A3F', off=(-10, -8), rimw=16,
        extra=planks(60, 3, 57) + bands(40, 220, (96, 200)))
    a.part(R(34, 206, 472, 32, 12), BAND, off=(-6, -6), rimw=8)
    return a


def base():
    a = Art('_chest-base', 24, 7)
    a.part(R(64, 446, 70, 38, 10), DGOLD, off=(-6, -6))
    a.part(R(406, 446, 70, 38, 10), DGOLD, off=(-6, -6))
    a.part(R(44, 232, 452, 232, 22), WOOD, off=(-14, -12), rimw=14,
        extra=planks(236, 4, 58) + bands(220, 260, (270, 430)) + fill(R(0, 232, 540, 24), '#5B2A4A', .45))
    return a


def clasp():
    a = Art('_chest-clasp', 20, 7)
    a.part('M212 196H328V284C328 322 302 346 270 358C238 346 212 322 212 284z', BAND, off=(-9, -9), rimw=12)
    a.raw(fill(STAR(270, 256, 42, 21, 5, 6), DGOLD) + fill(STAR(267, 253, 36, 18, 5, 5), CREAM)
        + fill(C(270, 312, 11), INK) + line('M270 314V332', INK, 11))
    return a


def inside():
    """What is seen of the open chest: its dark, and the light of what lies in it."""
    rgrad('chest-light', [(0, '#FFFFFF', 1), (.35, '#FFF3C4', .9), (1, '#FFD97A', 0)], .5, .6, .5)
    return (f'<path d="M44 250C90 176 450 176 496 250V300H44z" fill="{DARK}" stroke="{INK}" stroke-width="24" '
        'stroke-linejoin="round"/>' + fill('M62 250C110 196 430 196 478 250V300H62z', '#3A1A3E')
        + '<ellipse cx="270" cy="246" rx="200" ry="44" fill="url(#chest-light)"/>')


def card():
    """The back of a card that still keeps what it is."""
    return (box(-5, -5, 150, 152, 30, DEEP) + box(0, 0, 140, 140, 26, '#FFE08A') + box(6, 6, 128, 128, 21, '#B9791F')
        + box(11, 11, 118, 118, 17, '#6A35B8') + fill(P([(11, 11), (129, 11), (11, 129)], 16), '#8650D6', .8)
        + ''.join(fill(STAR(x, y, 9, 4.5, 4, 1), '#C79BFF', .8) for x, y in ((30, 30), (110, 30), (30, 110), (110, 110)))
        + fill(C(70, 70, 38), '#341870') + fill(STAR(70, 72, 34, 17, 5, 4), DGOLD) + fill(STAR(68, 69, 29, 14.5, 5, 4),
        '#FFE08A'))


def held(body, x, y, size, turn=0):
    """A thing of 96 on a picture, its middle at x, y."""
    return f'<g transform="translate({x} {y}) rotate({turn}) scale({size/96:.3g}) translate(-48 -48)">{body}</g>'


def weapons():
    glove = lambda k, *place: held(use(f'_icon-weapon-{k}'), *place)
    return glove(4, 92, 168, 150, -16) + glove(5, 288, 166, 150, 14) + glove(6, 190, 128, 200)


def old_things():
    for group in (relics.first_group, relics.second_group, relics.third_group):
        group()
    thing = lambda k, *place: held(relics.THINGS[k].svg(), *place)
    return thing(20, 88, 150, 150, -12) + thing(3, 296, 156, 144, 10) + held(use('_icon-relic'), 190, 138, 210)


def draw():
    drawn = [lid(), base(), clasp()]
    for art in drawn:
        SHARED[art.name] = art.svg()
    sprites = [
        sprite('lid', use('_chest-lid') + use('_chest-clasp'), WHOLE),
        sprite('base', use('_chest-base'), WHOLE),
        sprite('inside', inside(), WHOLE),
        sprite('card', card(), (140, 140)),
        sprite('weapons', weapons(), (380, 270)),
        sprite('relics', old_things(), (380, 270)),
    ]
    write('interface/chest', sprites, SHARED | SYMS)
