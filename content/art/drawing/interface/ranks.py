"""Draws the badges of the forty ranks and the emblems of the eleven duelling tiers."""
from ink.sheet import sprite, write
from ink.shapes import *

METALS = ('#C98A5E', '#B9C4DC', '#F6C453', '#7FE0D0', '#E07AC8')
FIELDS = ('#7BC950', '#F2A33C', '#4FA3FF', '#2EC4B6', '#FF6B57', '#7A52D0', '#3A3470', '#E0446A')
TIERS = ('#8E86A0', '#7E8CA8', '#C98A5E', '#B9C8E0', '#F6C453', '#7FE0D0', '#6EC5FF', '#B07CF5', '#FF6B57', '#E0446A',
    '#FFD24A')


def inked(d, colour, width=9):
    return fill(d, INK, 1, f' stroke="{INK}" stroke-width="{width}" stroke-linejoin="round"')+fill(d, colour)


def lit(d, colour, name, cx=0):
    """A shape with a shaded right half and a light edge on the upper left."""
    SHARED['_'+name] = f'<clipPath id="_{name}"><path d="{d}"/></clipPath>'
    return (inked(d, colour)+f'<g clip-path="url(#_{name})">{fill(R(cx, -200, 200, 400), shade(colour, .2), .8)}'
        + f'<path d="{d}" fill="none" stroke="{light(colour, .7)}" stroke-width="7" transform="translate(5 '
        f'6)" opacity=".75"/></g>')


def wings(size, colour):
    """size 0 to 4 feathers a side"""
    art = ''
    for side in (-1, 1):
        for i in range(size):
            y, reach = 34-i*24, 62+i*13
            art += inked(f'M{side*30} {y}C{side*46} {y-8} {side*(reach-14)} {y-14} {side*reach} '
                f'{y-36}C{side*(reach+4)} {y-8} {side*(reach-18)} {y+16} {side*30} {y+20}z', colour, 8)
    return art


SHIELDS = ('M-44 -50H44V8C44 34 24 50 0 62C-24 50 -44 34 -44 8z',
    'M0 -60C14 -48 34 -46 48 -46C50 10 34 44 0 64C-34 44 -50 10 -48 -46C-34 -46 -14 -48 0 -60z', C(0, 0, 54),
    P([(0, -62), (54, -30), (54, 32), (0, 62), (-54, 32), (-54, -30)], 6),
    'M-50 -42L-20 -54L0 -42L20 -54L50 -42L42 30L0 62L-42 30z', P([(0, -64), (60, 0), (0, 64), (-60, 0)], 8),
    P(star_pts(0, 0, 8, 64, 50), 4),
    'M-52 -40C-30 -40 -20 -62 0 -62C20 -62 30 -40 52 -40C62 0 40 40 0 64C-40 40 -62 0 -52 -40z', )


def symbol(kind):
    """One picture for each region that a rank is named after."""
    pen = lambda d, c=CREAM, w=10: line(d, INK, w+8)+line(d, c, w)
    return (inked('M0 -30C10 -6 32 -14 28 8C26 26 8 22 0 10C-8 22 -26 26 -28 8C-32 -14 -10 -6 0 -30z', LEAF)
        +pen('M0 10V34', LEAF, 6), inked(STAR(0, 0, 34, 17, 5, 3), CREAM), pen('M-22 18L22 -22M-22 -22L22 18')
        +inked(C(0, -2, 8), GOLD, 6), inked('M0 -34C26 -6 24 10 14 26C4 34 -4 34 -14 26C-24 10 -26 -6 0 -34z',
        '#FF8A3C')+fill('M0 -4C12 10 8 22 0 26C-8 22 -12 10 0 -4z', '#FFE08A'),
        inked('M-30 26V-6L-34 -30L-14 -14L0 -36L14 -14L34 -30L30 -6V26z', GOLD),
        inked('M-26 8C-26 -20 26 -20 26 8L22 26H-22z', CREAM)+pen('M-10 -12V6M4 -14V6', INK, 1),
        inked('M10 -34C-20 -30 -34 0 -18 24C0 40 26 32 34 14C10 18 -8 -4 10 -34z', '#FFE9A6'),
        inked('M8 -38L-26 8H-4L-10 38L28 -12H4z', '#8CE8FF'), )[kind]


def rank(k):
    """k = 0 to 39: the field changes with the region, the metal with the step, wings and crown grow."""
    stage, step = k//5, k % 5
    name = f'rank{k}'
    art = wings(min(4, stage*4//7+(1 if step > 2 else 0)), METALS[step])
    art += lit(SHIELDS[stage], METALS[step],
        name)+f'<g transform="scale(.76)">{lit(SHIELDS[stage], FIELDS[stage], name+"f")}</g>'
    art += f'<g transform="translate(0 2) scale(.82)">{symbol(stage)}</g>'
    if step == 4:
        art += f'<g transform="translate(0 -56)">{inked("M-26 8L-32 -18L-14 -6L0 -28L14 -6L32 -18L26 8z", GOLD, 8)}</g>'
    return f'<g transform="translate(80 80) scale(.86)">{art}</g>'


def tier(k):
    colour, name = TIERS[k], f'tier{k}'
    art = wings((k+1)//3, light(colour, .4))+lit(SHIELDS[1], colour,
        name)+f'<g transform="scale(.74)">{lit(SHIELDS[1], "#3A2B68" if k < 10 else "#8A2456", name+"f")}</g>'
    blow = 'M-30 -2C-30 -26 -8 -30 0 -22C10 -32 34 -26 32 -2C40 0 38 22 26 22L20 34H-20L-26 22C-32 16 -32 6 -30 -2z'
    art += f'<g transform="translate(0 2) scale(.78)">{inked(blow, colour)}{line("M-14 -16V4M2 -18V4M17 -14V4", INK, 5)}</g>'
    if k > 7:
        art += f'<g transform="translate(0 -58)">{inked("M-30 10L-38 -20L-16 -6L0 -34L16 -6L38 -20L30 10z", GOLD, 8)}</g>'
    return f'<g transform="translate(80 84) scale(.86)">{art}</g>'


def draw():
    write('interface/peerages', [sprite(f'p{k+1:03}', rank(k), (160, 160)) for k in range(40)], SHARED)
    write('ranks/emblems', [sprite(f'p{k+1:03}', rank(k), (160, 160)) for k in range(40)], SHARED, detail=2)
    write('interface/tiers', [sprite(str(203010+10*k), tier(k), (160, 160)) for k in range(11)], SHARED)
