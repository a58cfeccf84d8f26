"""Draws interface/moves.svg: the hero at his moves, for the cards on which he trains them."""
import math
import random

from figures.velmora import full as velmora
from ink.sheet import sprite, write
from ink.shapes import *
from interface import icons  # noqa: F401, bubbles show them
from interface.parts import DEEP
from places.pen import Pen
from story.stage import Sheet, bolts, burst

WIDTH, HEIGHT, EDGE = 508, 390, 22
TINTS = {'attack': ('#FFD98A', '#E2873A', '#FFF0BE'), 'comet': ('#FFB59A', '#C8443C', '#FFE2C2'),
    'kick': ('#9CF0E0', '#15838C', '#DCFFF6'), 'ride': ('#F6D79A', '#A4652E', '#FFF2CC'),
    'storm': ('#A9C8FF', '#3C4FB8', '#E2EEFF'), 'giant': ('#DDBFFF', '#6A35B8', '#F4E6FF')}


def picture(name, tint, *layers):
    """In a golden frame, before rays of its own colour."""
    light_, dark, ray = TINTS[tint]
    ground = rgrad('ground-'+tint, [(0, light_), (1, dark)], .5, .45, .75)
    SHARED['moves-cut'] = f'<clipPath id="moves-cut"><path d="{R(7, 7, WIDTH-14, HEIGHT-14, EDGE-6)}"/></clipPath>'
    rays = ''.join(fill(f'M254 210L{n(254+600*math.cos(a-.07))} {n(210+600*math.sin(a-.07))} '
        f'{n(254+600*math.cos(a+.07))} {n(210+600*math.sin(a+.07))}z', ray, .3) for a in (k*math.pi/9+.1 for k in
        range(18)))
    floor = fill(f'M0 336Q254 306 508 336V400H0z', dark, .55)
    return sprite(name, fill(R(-4, -4, WIDTH+8, HEIGHT+8, EDGE+4), DEEP)+fill(R(0, 0, WIDTH, HEIGHT, EDGE),
        'url(#frame)')
        +f'<g clip-path="url(#moves-cut)">{fill(R(0, 0, WIDTH, HEIGHT), ground)}{rays}{floor}{"".join(layers)}</g>',
        (WIDTH, HEIGHT))


def wind(*lines, colour='#FFFFFF', o=.7):
    """Strokes that show where something came from: x, y, length, width."""
    return ''.join(line(f'M{x} {y}h{-length}', colour, width, o) for x, y, length, width in lines)


def tail(d, *widths):
    """Fire behind a fist."""
    return ''.join(line(d, colour, width) for colour, width in zip(('#FF6B3C', '#FFB03C', '#FFF0A8'), widths))


def sparks(seed, count, *colours):
    dice = random.Random(seed)
    return ''.join(fill(STAR(dice.randint(40, 470), dice.randint(30, 250), dice.randint(8, 17), k=4, r=1),
        colours[i % len(colours)], .95) for i in range(count))


def thought(s, name, tint, what):
    """He has the move in mind: how often it comes to him."""
    bubble = ''.join(f'<g fill="{c}">{fill(R(272-k, 40-k, 204+2*k, 174+2*k, 66+k), c)}'
        f'<circle cx="264" cy="212" r="{14+k}"/><circle cx="246" cy="238" r="{7+k}"/></g>' for c,
        k in ((INK, 6), ('#FFF6E0', 0)))
    return picture(name+'-chance', tint, s.hero('ready', 156, 366, .62), bubble, what, icon('clover', 436, 306, 104))


def draw():
    s = Sheet('moves')
    gauntlet = s.hero('ready', 0, 0) and fist(s, 374, 90, .74)
    sprites = [
        picture('attack', 'attack', wind((190, 120, 150, 8), (160, 250, 150, 6), (240, 310, 130, 5)),
            burst(398, 206, .5), s.hero('punch', 206, 366, .68)),
        picture('skill-1-power', 'comet', tail('M60 440C230 410 336 300 342 110', 130, 88, 40), burst(356, 72, .42),
            s.hero('uppercut', 256, 366, .66), sparks(3, 6, '#FFF0A8')),
        thought(s, 'skill-1', 'comet', icon('skill-1', 372, 127, 132)),
        picture('skill-2-power', 'kick', line('M50 270C120 90 380 70 430 196', '#FFFFFF', 24, .6),
            line('M84 310C180 160 380 140 424 226', '#FFFFFF', 12, .5), burst(372, 190, .4), s.hero('kick', 244, 366,
            .66),
            sparks(5, 7, '#FFE27A', '#FFFFFF')),
        thought(s, 'skill-2', 'kick', icon('skill-2', 372, 127, 132)),
        picture('skill-3-power', 'ride', wind((120, 90, 110, 8), (90, 200, 90, 6), (100, 320, 100, 8)),
            s.hero('joy', 196, 262, .46), s.figure(velmora, 330, 262, .46), hay_cart()),
        thought(s, 'skill-3', 'ride', f'<g transform="translate(266 8) scale(.42)">{hay_cart()}</g>'),
        picture('skill-4-power', 'storm', storm(), s.figure(velmora, 104, 236, .46), s.hero('punch', 200, 366, .64)),
        thought(s, 'skill-4', 'storm', bolt(372, 128)),
        picture('skill-5-power', 'giant', giant(s), s.hero('joy', 118, 366, .56), sparks(9, 5, '#FFF0A8')),
        thought(s, 'skill-5', 'giant', gauntlet),
    ]
    write('interface/moves', sprites, SHARED | SYMS | s.shared, '\n'.join(s.styles))


def fist(s, x, y, size):
    """One of his gauntlets, knuckles down."""
    parts = [('gauntlet-cuff-front', 'translate(-20 0)'), ('gauntlet-fist-front', 'translate(42 0)')]
    return f'<g transform="translate({x} {y}) rotate(90) scale({size})">{s.body("ostrel", parts)}</g>'


def bolt(x, y):
    d = P([(12, -62), (-36, 10), (-4, 10), (-18, 62), (38, -16), (6, -16), (30, -62)], 3)
    return (f'<g transform="translate({x} {y})">{line(d, INK, 16)}{fill(d, "#6FE0FF")}'
        f'{line("M14 -50L-18 2", "#FFFFFF", 7)}</g>')


def hay_cart():
    """Loaded high, and nobody holds the reins."""
    p = Pen('#FFFFFF')
    wheel = lambda x: (p.oval(x, 338, 40, 40, '#8A5A3E', True)+p.oval(x, 338, 25, 25, '#D9A56E')
        +p.stroke(f'M{x-24} 338H{x+24}M{x} 314V362', '#8A5A3E', 6)+p.oval(x, 338, 8, 8, '#5A3C4E'))
    heap = P([(84, 256), (96, 206), (126, 214), (146, 176), (186, 190), (214, 160), (252, 182), (290, 158), (322, 184),
        (362, 172), (384, 212), (412, 206), (424, 256)], 12)
    straws = ''.join(f'M{x} {y}l{dx} {dy}' for x, y, dx, dy in ((120, 236, 22, -14), (166, 214, 10, -20),
        (204, 234, 26, -8),
        (232, 198, 6, -20), (268, 226, 18, -18), (306, 204, 20, 10), (344, 236, 10, -22), (376, 224, 18, 12)))
    load = p.fill(heap, '#F0BC55')+p.fill(P([(96, 256), (110, 236), (250, 214), (400, 238), (412, 256)], 8), '#D99A3E',
        False)
    return (load+p.stroke(straws, '#FFE9A6', 7)+p.fill('M76 250H432L404 326H106Z', '#C08C64')
        +p.stroke('M92 286H416', '#8A5A3E', 6)
        +wheel(160)+wheel(352))


def storm():
    """Both of them in one beam."""
    beam = ''.join(fill(f'M250 {214-w*.4:.0f}Q300 {214-w:.0f} 520 {214-w:.0f}V{214+w:.0f}Q300 {214+w:.0f} 250 '
        f'{214+w*.4:.0f}z', c,
        o) for w, c, o in ((104, '#6FE0FF', .45), (74, '#8CE8FF', .8), (42, '#FFFFFF', 1)))
    return beam+f'<g transform="translate(250 -40) scale(.5)">{bolts((60, 420), (380, 760))}</g>'


def giant(s):
    """A gauntlet as large as a house comes down."""
    dust = ''.join(f'<ellipse cx="{x}" cy="{y}" rx="{r}" ry="{r*.7:.0f}" fill="#F4E6FF" opacity=".9"/>' for x, y,
        r in ((230, 348, 34), (276, 362, 40), (350, 368, 46), (430, 362, 40), (478, 346, 34)))
    return fist(s, 350, 20, 2.1)+dust
