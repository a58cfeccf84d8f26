"""Draws the pictures of the growth cards for muscles and awakenings; those of the moves are in moves.py."""
from ink.sheet import sprite, write
from ink.shapes import *
from interface import icons  # noqa: F401
from interface.parts import DEEP, box
from story.stage import Sheet

TINTS = {'muscle': ('#FFE2D0', '#C9566E'), 'awake-1': ('#FFF3D0', '#C98A5E'), 'awake-2': ('#FFF0B8', '#E0963A'),
    'awake-3': ('#FFD9B0', '#D94E3A'), 'awake-4': ('#F4D0FF', '#8A45C8'), 'awake-5': ('#D8FFF6', '#1F8E9E')}
MUSCLES = (  # what each of the seven is good for, how he trains it, and where he stands: pose, x, y, size
    ('sword', 'punch', 46, 116, .215), ('attack', 'joy', 62, 114, .21), ('gold', 'uppercut', 54, 116, .2),
    ('critical', 'run', 56, 116, .215), ('map', 'kick', 48, 114, .2), ('boss', 'ready', 62, 116, .22),
    ('dungeon', 'hurt', 60, 114, .21))


def tile(tint, *inside):
    rgrad('tint-'+tint, [(0, TINTS[tint][0]), (1, TINTS[tint][1])], .4, .3, .85)
    SHARED['card-cut'] = '<clipPath id="card-cut"><rect x="6" y="6" width="116" height="116" rx="24"/></clipPath>'
    return (box(-4, -4, 136, 136, 33, DEEP)+box(0, 0, 128, 128, 29, 'url(#frame)')
        +box(6, 6, 116, 116, 24, f'url(#tint-{tint})')
        +f'<g clip-path="url(#card-cut)">{"".join(inside)}</g>')


def rays(count, colour, x=64, y=64):
    return ''.join(f'<path d="M{x} {y}L{n(x+130*math.cos(a-.1))} {n(y+130*math.sin(a-.1))} {n(x+130*math.cos(a+.1))} '
        f'{n(y+130*math.sin(a+.1))}z" fill="{colour}" '
        f'opacity=".5"/>' for a in (k*2*math.pi/count for k in range(count)))


def aura(step):
    """Grows from a glimmer to a blaze."""
    flame = lambda k: (f'M64 {104-70*k:.0f}C{64+20*k:.0f} {104-46*k:.0f} {64+48*k:.0f} {104-60*k:.0f} {64+46*k:.0f} '
        f'{104-20*k:.0f}C{64+60*k:.0f} {104+10*k:.0f} '
        f'{64+24*k:.0f} 124 64 124C{64-24*k:.0f} 124 {64-60*k:.0f} {104+10*k:.0f} {64-46*k:.0f} {104-20*k:.0f}'
        f'C{64-48*k:.0f} {104-60*k:.0f} {64-20*k:.0f} {104-46*k:.0f} 64 '
        f'{104-70*k:.0f}z')
    size = .8+.16*step
    return fill(flame(size), '#FFFFFF', .34)+fill(flame(size*.8), '#FFF6C0', .5)


def pictures(s):
    for i, (what, *view) in enumerate(MUSCLES):
        yield f'muscle-{i+1}', tile('muscle', rays(16, '#FFF6EC', 58, 58), s.hero(*view, bare=True))+(
            f'<circle cx="99" cy="99" r="27" fill="{DEEP}"/>')+icon(what, 99, 98, 42)
    for step in range(5):
        stars = ''.join(icon('star', 64+(k-step/2)*21, 110, 26) for k in range(step+1))
        yield f'awake-{step+1}', tile(f'awake-{step+1}', rays(8+2*step, '#FFFDF0'), aura(step), s.hero('joy', 62, 112,
            .172+.005*step))+stars


def draw():
    s = Sheet('cards')
    sprites = [sprite(name, body, (128, 128)) for name, body in pictures(s)]
    write('interface/cards', sprites, SHARED | SYMS | s.shared, '\n'.join(s.styles))
