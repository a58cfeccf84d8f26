"""Draws the pictures of the growth cards for muscles and awakenings; those of the moves are in moves.py."""
from ink.sheet import sprite, write
from ink.shapes import *
from interface import icons  # noqa: F401
from interface.parts import DEEP, box

TINTS = {'muscle': ('#FFD0C0', '#C9566E'), 'awake': ('#FFF0B8', '#D98A2E')}
MUSCLES = ('sword', 'gold', 'critical', 'speed', 'boss', 'fever', 'dungeon')     # what the seven muscles are good for


def tile(tint, inside):
    rgrad('tint-'+tint, [(0, TINTS[tint][0]), (1, TINTS[tint][1])], .4, .3, .85)
    return (box(-4, -4, 136, 136, 33, DEEP)+box(0, 0, 128, 128, 29, 'url(#frame)')
        +box(6, 6, 116, 116, 24, f'url(#tint-{tint})') + box(11, 10, 106, 38, 18, '#FFFFFF', .22)+inside)


def pictures():
    for i, what in enumerate(MUSCLES):
        yield f'muscle-{i+1}', tile('muscle', icon('hero', 58, 60, 100)
            +f'<circle cx="98" cy="98" r="28" fill="{DEEP}"/>'+icon(what, 98, 97, 44))
    for step in range(5):
        rays = ''.join(f'<path d="M64 64L{n(64+120*math.cos(a-.1))} {n(64+120*math.sin(a-.1))} '
            f'{n(64+120*math.cos(a+.1))} {n(64+120*math.sin(a+.1))}z" fill="#FFFDF0" opacity=".55"/>'
            for a in (k*math.pi/(4+step) for k in range(8+2*step)))
        SHARED['card-cut'] = '<clipPath id="card-cut"><rect x="6" y="6" width="116" height="116" rx="24"/></clipPath>'
        crown = ''.join(icon('star', 64+(k-step/2)*22, 108, 25) for k in range(step+1))
        yield f'awake-{step+1}', tile('awake', f'<g clip-path="url(#card-cut)">{rays}</g>'+icon('hero', 64, 56, 84)
            +crown)


def draw():
    write('interface/cards', [sprite(name, body, (128, 128)) for name, body in pictures()], SHARED | SYMS)
