"""Draws the goods of the shop: about 200 x 150, put together from the icons."""
from ink.sheet import sprite, write
from ink.shapes import *
from interface import icons  # noqa: F401, they are what is sold


def at(name, x, y, size):
    return icon(name, x, y, size)


def glow(colour):
    return ''.join(f'<circle cx="100" cy="76" r="{r}" fill="{colour}" opacity=".14"/>' for r in (78, 62, 44))


def heap(name, *places):
    """The same thing several times, the nearest last."""
    return ''.join(at(name, x, y, size) for x, y, size in places)


def barrel():
    """Full of polish."""
    a = Art('_icon-barrel')
    staves = ''.join(line(f'M{x} 10C{48+(x-48)*1.4} 36 {48+(x-48)*1.4} 66 {x} 92', '#7E4429', 2.6, .8) for x in (34, 62))
    hoops = ''.join(fill(f'M4 {y}C34 {y+8} 62 {y+8} 92 {y}V{y+11}C62 {y+19} 34 {y+19} 4 {y+11}z', GOLD) for y in (25, 63))
    a.part('M20 16H76C90 36 90 68 76 88C60 94 36 94 20 88C6 68 6 36 20 16z', '#C77A3F', off=(-5, -3), rimw=6, extra=staves+hoops)
    a.part(E(48, 16, 29, 8), '#7DEBDC', off=(-3, -2))
    return a.svg()


def wares():
    """name -> picture"""
    violet, blue, gold = '#C79BFF', '#8FD6FF', '#FFE08A'
    yield 'ad', glow(violet)+at('video', 88, 72, 104)+at('diamond', 144, 104, 66)
    yield 'dia1', glow(blue)+heap('diamond', (100, 78, 90))
    yield 'dia2', glow(blue)+heap('diamond', (70, 66, 74), (130, 66, 74), (100, 94, 84))
    yield 'dia3', glow(blue)+heap('diamond', (60, 60, 66), (140, 60, 66), (100, 48, 66), (76, 98, 78), (128, 98, 78))
    yield 'dia4', glow(blue)+heap('diamond', (64, 40, 56), (104, 32, 60), (142, 44, 56))+at('package', 100, 92, 112)
    yield 'dia5', glow(blue)+heap('diamond', (50, 48, 58), (84, 34, 64), (122, 34, 64), (154, 50, 58))+at('chest',
        100, 92, 124)
    yield 'adfree', glow(violet)+at('no-ads', 78, 72, 112)+heap('diamond', (140, 96, 62))+at('ticket', 150, 42, 52)
    yield 'package1', glow(gold)+at('package', 96, 84, 108)+heap('diamond', (146, 48, 52))+at('protein', 48, 46, 52)
    yield 'package2', glow(gold)+at('event', 100, 80, 120)+heap('diamond', (44, 108, 54), (158, 106, 54))
    yield 'package3', glow(gold)+at('chest', 100, 88, 126)+heap('diamond', (50, 46, 54), (100, 30, 60))+at('soul',
        150, 46, 56)
    yield 'gold', glow(gold)+heap('gold', (64, 60, 66), (134, 60, 66), (100, 46, 66))+at('gold-pile', 100, 100, 100)
    yield 'dgticket', glow('#FFB0A0')+f'<g transform="rotate(-12 90 70)">{at("ticket", 88, 60, 104)}</g>'+at('ticket',
        112, 94, 104)
    yield 'battleticket', glow(blue)+f'<g transform="rotate(-12 90 70)">{at("battle-ticket", 88, 60, 104)}</g>'+at(
        'battle-ticket', 112, 94, 104)
    for name, what, colour in (('protein', 'protein', '#FFC27A'), ('soulstone', 'soul', violet),
        ('relicstone', 'relic-stone', '#8CF0E0'), ('ring', 'ring', gold)):
        yield name, glow(colour)+heap(what, (62, 66, 74), (138, 66, 74), (100, 90, 94))
    for name, stone, most, colour in (('treat', 'soul', 'chest', violet), ('polish', 'relic-stone', 'barrel', '#8CF0E0')):
        yield name+'1', glow(colour)+at('protein', 132, 66, 82)+at(stone, 76, 82, 100)
        yield name+'2', glow(colour)+heap(stone, (58, 46, 62), (102, 34, 66))+at('protein', 146, 46, 64)+at('package', 100, 92, 108)
        yield name+'3', glow(colour)+at('protein', 38, 60, 62)+heap(stone, (70, 34, 64), (118, 30, 68))+at('protein', 160, 58, 64)+at(most,
            100, 92, 118)+at(stone, 44, 116, 56)+at(stone, 158, 114, 60)
    yield 'gear', glow(gold)+at('costume', 66, 66, 92)+at('weapon', 132, 88, 96)
    yield 'pass', glow(violet)+at('pass', 100, 76, 126)+at('star', 42, 44, 36)+at('star', 160, 40, 40)


def draw():
    SYMS['_icon-barrel'] = barrel()
    write('interface/shop', [sprite(name, body, (200, 150)) for name, body in wares()], SHARED | SYMS)
