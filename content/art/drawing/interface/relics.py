"""Draws the twenty relics: small things with a story, each on a cushion in the colour of its group."""
from ink.sheet import sprite, write
from ink.shapes import *

THINGS = {}


def relic(number):
    THINGS[number] = Art(f'_r{number:03}')
    return THINGS[number]


def first_group():
    a = relic(1)            # lucky copper
    a.part(C(50, 50, 34), '#9C5438', off=None, rim=0)
    a.part(C(46, 46, 34), '#D98A5A', off=(-4, -4), rimw=7, extra=fill(C(46, 46, 24), '#B8704A')
        +fill(STAR(46, 46, 18, 9, 5, 2), '#F2B07A'))
    a = relic(2)            # grump swatter
    a.part(P([(52, 52), (60, 46), (86, 84), (78, 90)], 3), '#B5714A', off=(-2, -2))
    a.part(P([(12, 18), (46, 6), (64, 44), (28, 58)], 6), CORAL, off=(-4, -4),
        extra=line('M14 30 52 16M20 42 58 28M28 10 42 54M40 6 54 50', '#9C2440', 3))
    a = relic(3)            # polite door knocker
    a.part(C(48, 28, 22), GOLD, off=(-4, -4), extra=line('M38 24h4M54 24h4M42 34c4 3 8 3 12 0', INK, 4))
    a.raw(line('M28 34C14 70 34 88 48 88C62 88 82 70 68 34', GOLD, 10),
        sil=line('M28 34C14 70 34 88 48 88C62 88 82 70 68 34', INK, 20))
    a.part(C(48, 88, 8), '#D2892E', off=(-2, -2))
    a = relic(4)            # tiny windmill
    a.part(P([(34, 90), (40, 40), (56, 40), (62, 90)], 3), CREAM, off=(-4, -2),
        extra=fill(R(43, 72, 10, 20, 4), '#8A5A6E'))
    a.part(P([(34, 44), (48, 28), (62, 44)], 3), CORAL, off=(-3, -2))
    for turn in (20, 110, 200, 290):
        a.part(P(rot([(50, 40), (62, 40), (62, 6), (50, 6)], turn, 48, 42), 2), '#FFE9C4', off=(-2, -2))
    a.part(C(48, 42, 5), GOLD, off=None)
    a = relic(5)            # four-leaf clover
    a.part(P([(45, 54), (52, 52), (62, 92), (54, 94)], 3), '#3F8E46', off=(-2, 0))
    for x, y in ((30, 28), (66, 28), (30, 60), (66, 60)):
        a.part(C(x, y, 20), LEAF, off=(-4, -4))
    a.raw(fill(C(48, 44, 13), LEAF)+line('M34 30 48 44 62 30M34 58 48 44 62 58', '#3F8E46', 3.4))
    a = relic(6)            # storm in a bottle
    a.part('M38 14H58V34C80 42 84 60 78 78C74 90 66 92 48 92C30 92 22 90 18 78C12 60 16 42 38 34z', '#8FD6F4',
        sh='#4F8FD0', off=(-5, -4), rimw=6, extra=fill('M20 60C30 50 40 58 48 52C58 46 68 56 80 52V96H16z', '#4B3A9E')
        +line('M52 48 42 64H54L44 82', '#FFE45E', 5))
    a.part(R(36, 4, 24, 13, 4), '#B5714A', off=(-3, -3))
    a = relic(7)            # cloud whistle
    a.part('M10 36H60C78 30 92 44 90 62C88 80 66 88 50 76C42 70 40 62 42 54H10z', '#C2BAEC', off=(-4, -5), rimw=6,
        extra=fill(C(66, 58, 12), '#5A4A8E'))
    a.part(C(28, 20, 9)+C(40, 14, 11)+C(54, 20, 9), '#FFFFFF', off=(-2, -3), rim=0)
    a = relic(8)            # sleepy hourglass
    a.part('M24 14H72C72 34 58 40 58 49C58 58 72 64 72 84H24C24 64 38 58 38 49C38 40 24 34 24 14z', '#D4F0FF',
        sh='#9CBFEB', off=(-5, 0), extra=fill('M48 60C60 68 68 76 70 86H26C28 76 36 68 48 60z', PLUM))
    a.part(R(15, 4, 66, 14, 6), PLUM, off=(-4, -4))
    a.part(R(15, 79, 66, 14, 6), PLUM, off=(-4, -4))
    a.raw(line('M70 36H82L71 50H83', INK, 10)+line('M70 36H82L71 50H83', '#BFEBFF', 5))


def second_group():
    a = relic(9)            # cellar lantern
    a.raw(line('M32 26C32 4 64 4 64 26', '#A9B6CF', 6), sil=line('M32 26C32 4 64 4 64 26', INK, 15))
    a.part(P([(26, 36), (70, 36), (74, 80), (22, 80)], 4), '#FFE08A', off=(-5, -3), rimw=5,
        extra=fill('M48 44C60 58 56 70 48 72C40 70 36 58 48 44z', '#FF8A3C'))
    a.part(R(20, 24, 56, 13, 4), '#5A4A8E', off=(-3, -3))
    a.part(R(16, 78, 64, 14, 4), '#5A4A8E', off=(-3, -3))
    a = relic(10)           # pocket anvil
    a.part('M10 28H90V44C74 44 64 50 62 58H66V66L78 84H22L34 66V58C32 44 18 46 10 28z', '#8A90B4', off=(-5, -5),
        rimw=6)
    a = relic(11)           # hundred-fold fan
    for i, turn in enumerate((-62, -37, -12, 13, 38, 63)):
        a.part(P(rot([(42, 84), (54, 84), (62, 16), (34, 16)], turn, 48, 84), 3), (CORAL, '#FFE9C4')[i % 2],
            off=(-2, -3))
    a.part(C(48, 84, 7), GOLD, off=None)
    a = relic(12)           # Velmora's earring
    a.part(C(48, 16, 9), GOLD, off=(-2, -2))
    a.part('M34 30H62L52 50H66L38 94L44 62H30z', GOLD, off=(-4, -4), rimw=6)
    a.raw(fill(STAR(74, 26, 12, 4, 4, 1), '#BFF3FF')+fill(STAR(20, 62, 9, 3, 4, 1), '#BFF3FF'))
    a = relic(13)           # leaky thimble
    a.part('M26 20C26 6 70 6 70 20L78 76H18z', '#B9C4DC', off=(-6, -4), rimw=6,
        extra=''.join(fill(C(x, y, 3), '#6E7A9E') for x in (36, 48, 60) for y in (26, 38, 50)))
    a.part(R(12, 72, 72, 12, 5), GOLD, off=(-3, -3))
    a.raw(fill('M66 84C74 94 70 98 66 98C62 98 58 94 66 84z', '#4B3A9E'))
    a = relic(14)           # friendship bracelet
    a.raw(''.join(fill(C(48+34*math.cos(t), 50+30*math.sin(t), 9.5), INK) for t in (i*math.pi/6 for i in range(12)))
        + ''.join(fill(C(48+34*math.cos(t), 50+30*math.sin(t), 6.8), (CORAL, GOLD, LEAF, SKY)[i % 4]) for i,
        t in enumerate(i*math.pi/6 for i in range(12))))
    a.part('M48 66C36 58 32 52 32 46C32 38 44 36 48 44C52 36 64 38 64 46C64 52 60 58 48 66z', '#FF8EB0', off=(-3, -3))
    a = relic(15)           # red dancing shoes
    for dx, dy in ((20, -10), (-6, 12)):
        a.part(f'M{22+dx} {34+dy}H{42+dx}L{48+dx} {52+dy}C{58+dx} {58+dy} {72+dx} {58+dy} {74+dx} '
            f'{70+dy}H{22+dx}C{18+dx} {58+dy} {18+dx} {44+dy} {22+dx} {34+dy}z', '#E23B44', off=(-3, -4), rimw=5)
    a.part(C(54, 58, 5), GOLD, off=None)
    a = relic(16)           # giant's milk tooth
    a.part('M20 30C20 8 42 10 48 16C54 10 76 8 76 30C78 52 70 88 62 90C54 92 54 64 48 64C42 64 42 92 34 '
        '90C26 88 18 52 20 30z', '#FFF8EA', sh='#D3BEDB', off=(-6, -5), rimw=6,
        extra=line('M36 34h5M56 34h5M42 46c4 4 8 4 12 0', INK, 4))


def third_group():
    a = relic(17)           # golden bookmark
    a.part(P([(30, 6), (66, 6), (66, 90), (48, 72), (30, 90)], 3), GOLD, off=(-5, -4), rimw=6,
        extra=line('M38 6V78M58 6V78', DGOLD, 3))
    a.raw(fill(STAR(48, 36, 15, 7.5, 5, 2), CORAL, 1, f' stroke="{INK}" stroke-width="3"'))
    a = relic(18)           # eagle's spectacles
    for x in (27, 69):
        a.part(C(x, 52, 20), '#BFEFFF', off=(-4, -4), rimw=5, extra=line(f'M{x-8} 58 {x+6} 42', '#FFFFFF', 5))
    a.raw(line('M7 50C7 26 47 26 47 50M49 50C49 26 89 26 89 50', GOLD, 5)
        +fill('M8 34 2 14 20 30zM88 34 94 14 76 30z', GOLD, 1,
        f' stroke="{INK}" stroke-width="4" stroke-linejoin="round"'))
    a = relic(19)           # grandma's recipe book
    a.part(R(16, 10, 66, 80, 7), '#C93A56', off=(-5, -4), rimw=6, extra=fill(R(16, 10, 12, 80), '#7A1F4A'))
    a.part(R(36, 22, 38, 24, 4), CREAM, off=(-2, -2), extra=line('M42 30H68M42 38H60', '#B98A9E', 4))
    a.raw(line('M56 58V78M50 58V66C50 70 62 70 62 66V58', INK, 9)
        +line('M56 58V78M50 58V66C50 70 62 70 62 66V58', GOLD, 4))
    a = relic(20)           # the dry quill
    a.part('M20 84C18 50 40 14 84 6C86 40 66 70 32 76z', '#E6DCFF', sh='#9A86D0', off=(-5, -6), rimw=6,
        extra=line('M22 82C40 56 56 36 80 12', '#6A54A8', 4))
    a.part(P([(12, 94), (18, 78), (30, 84)], 2), GOLD, off=None)


def cushion(group):
    """What a relic lies on tells its group."""
    colour = ('#4FA3FF', '#A65BFF', '#FFB02E')[group]
    return (fill(E(64, 112, 54, 12), INK)+fill(E(64, 109, 49, 9), shade(colour, .3))+fill(E(62, 107, 44, 7), colour)
        + line('M24 105C34 101 46 100 56 100', light(colour, .6), 3))


def draw():
    for group in (first_group, second_group, third_group):
        group()
    groups = {**dict.fromkeys(range(1, 9), 0), **dict.fromkeys(range(9, 17), 1), **dict.fromkeys(range(17, 21), 2)}
    write('interface/relics', [sprite(f'r{number:03}', cushion(groups[number])
        +f'<g transform="translate(16 8)">{art.svg()}</g>', (128, 128)) for number, art in THINGS.items()], SHARED)
