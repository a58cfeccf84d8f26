"""From the harbour to the castle."""
from places.atlas import place
from places.buildings import *
from places.grounds import *
from places.meadows import grove, hedge, verge_grass
from places.plants import *
from places.props import *
from places.scene import SPAN
from places.town import *


@place('area009', sky=('#33458F', '#7E62B4', '#EE9A98', '#FFD9A0'), land='#8A90A8', path='#B98A7A', haze='#E6B0B4',
    ambient='#FBE0E0')
def lantern_harbour(s):
    s.air('#FFC4B4', stars=40, cover=.8, sun=('#FFE9B0', 2960, 640))
    s.hills(700, 70, 9, .75, '#7A6AB0')
    s.water(716, 1010, '#5A6EB8', .1, 50, '#FFD9A0')
    s.put(lighthouse, 3010, 830, 1.15, .2)
    s.free(f'<path d="M2900 832q110 -26 230 0l30 24H2870z" fill="{s.lit("#6A5A86", .2)}"/>', 2860, 3170)
    s.put(masts, 2260, 960, 1, .16, reach=260)
    s.put(ship, 3500, 880, .8, .3)
    s.put(masts, 4060, 950, .8, .26, '#5A5A8E', reach=260)
    walls = ('#E9A88A', '#9FB4D8', '#F0C87E', '#D97B7A', '#A8C4A0', '#E8C8B4')
    x = 40
    for i in range(7):
        s.put(quay_house, x, 1004, 1, 0, walls[i % 6], ('#7A3E5E', '#4E4A86', '#8A4A4E')[i % 3], kind=i, shadow=0)
        x += (216, 230, 204)[i % 3]
    for i, x in enumerate((3180+480, 3180+700, 3180+920)):
        s.put(quay_house, x-280, 1004, 1, 0, walls[(i+2) % 6], '#5A4A86', kind=i+4, shadow=0)
    s.flat(1002, 1080, s.shades(1002, 1080, s.lit('#9A8A9E'), s.lit('#7A6A86')))
    for x in (1960, 2440, 2920):
        s.put(garland, x, 1040, 1, reach=270, shadow=0)
    s.line_up(1050, (barrel, 180), (crates, 640), (bollard, 960), (barrel, 1400), (bollard, 1820), (anchor, 2200),
        (bollard, 2560), (crates, 2700), (bollard, 3180), (barrel, 3700), (lamp_post, 4050), (crates, 4290),
        (bollard, 4440))
    planks(s)
    shore(s, '#40508E', '#FFC9A8', glow='#FFC27A')
    for i, x in enumerate(s.spots(9)):
        s.put((boat, piles, boat)[i % 3], x, 1560+30*(i % 2), 1.5, 0, shadow=0, kind=i % 2)


@place('area010', sky=('#2E9EE8', '#74D0F4', '#CFF4EC', '#FFFBE0'), land='#8FD08A', path='#F2E0BC', haze='#CDF0F4')
def kite_cliffs(s):
    s.air(cover=.9)
    s.water(700, 1040, '#3FA8DC', .1, 70)
    for x, y, size, depth in ((200, 800, .55, .42), (1240, 830, .8, .3), (2050, 790, .5, .46), (2900, 850, 1.0, .2),
        (3900, 806, .6, .4)):
        s.put(sea_stack, x, y, size, depth)
    s.put(lighthouse, 2910, 500, .85, .14)
    s.put(ship, 620, 806, .6, .34)
    s.put(ship, 3500, 830, .75, .28, '#A0654E', '#FFB6A0')
    for i, (draw, x, y, size, c) in enumerate(((dragon_kite, 1780, 420, 1, '#E0504A'), (box_kite, 700, 380, .9,
        '#4FB8E0'), (dragon_kite, 3620, 380, .8, '#9B5DE5'), (box_kite, 2540, 520, .8, '#FFC93F'),
        (box_kite, 4260, 430, .9, '#FF8E5E'))):
        s.put(draw, x, y, size, 0, c, shadow=0, reach=420)
    for x, y, size in ((330, 560, .6), (1080, 500, .45), (2260, 360, .55), (3160, 600, .5), (3980, 640, .6)):
        s.put(gull, x, y, size, 0, shadow=0)
    s.ridge(1000, 34, 6, s.shades(960, 1080, s.lit('#A4DC8E'), s.lit('#7FC47E')))
    for i in range(15):
        if i % 5 != 3:
            s.put(rope_fence, 150+i*SPAN/15, 1046, 1, shadow=0)
    s.line_up(1040, (kite, 1090, 1), (sign, 3080, 1), (kite, 4000, 1), reach=460)
    earth(s, '#FFFFFF')
    verge_grass(s, '#7FC87A', 80)
    verge(s, '#8FD08A', '#C4A88A')
    s.scatter(tuft, 60, (1374, 1400), (.8, 1.1), 0, '#7FC87A', kinds=3, shadow=0)
    for i, x in enumerate(s.spots(44)):
        s.put(flower, x, s.R.randint(1390, 1450), 1.05, 0, ('#FF8E9E', '#FFFFFF', '#FFB6CE')[i % 3], kind=i % 2,
            shadow=0)
    s.ridge(1486, 22, 15, s.lit('#FFF6E8'), True)                   # the edge: chalk, and the sea far below
    s.ridge(1560, 26, 21, s.lit('#D9CCDC'), True)
    s.ridge(1612, 16, 12, s.lit('#3A94CC'))
    for x in s.spots(16):
        s.free(f'<path d="M{x:.0f} {s.R.randint(1628, 1660)}q30 -14 60 0t60 0" fill="none" stroke="#E6F8FF" '
            f''f'stroke-width="8" ''stroke-linecap="round"/>', x, x+120)
    strew(s, (stone, (bush, '#6FBF6A', '#FF8E9E'), gull, stone, (bush, '#6FBF6A', '#FFF6E0')), (1436, 1466))


@place('area011', sky=('#3F8E9E', '#98C8BC', '#F0DCAE', '#FFC98A'), land='#B99A7A', path='#B89A86', haze='#E4CFAE')
def clockwork_town(s):
    s.air('#FFF0DC', .9, cover=.7)
    s.steps(760, 170, 30, s.lit('#A88A8E', .62), 0)
    for x, size in ((330, .9), (1500, 1.1), (2980, 1.0), (4100, .85)):
        s.put(smokestack, x, 850, size, .42, reach=420)
    for x, y, size, depth in ((900, 880, 1.2, .36), (3560, 890, 1.35, .34)):
        s.put(great_wheel, x, y, size, depth, reach=260)
    s.put(clock_tower, 2240, 960, 1.6, .08, reach=200)
    s.put(great_wheel, 2560, 1010, .9, .16, '#C98A4A', reach=260)
    for i, x in enumerate((160, 640, 1200, 1700, 2900, 3380, 4250)):
        s.put(works, x, 1000, (.92, 1.05, .86)[i % 3], .1 if i % 2 else .05, ('#B5765E', '#A88A70', '#9A6A78')[i % 3],
            kind=i % 2)
    s.flat(998, 1080, s.shades(998, 1080, s.lit('#9A8478'), s.lit('#7E6A70')))
    for i, x in enumerate((380, 1010, 1480, 2720, 3660, 4020)):
        s.put(pipes, x, 1050, 1, 0, '#C97B4A' if i % 2 else '#B58A3E')
    s.line_up(1050, (lamp_post, 160, 1.15), (gears, 740), (lamp_post, 1280, 1.15), (crates, 1960), (gears, 2480),
        (lamp_post, 3080, 1.15), (barrel, 3320), (lamp_post, 4330, 1.15))
    cobbles(s)
    for y in (1188, 1236):         # the tram
        s.free(f'<path d="M-9 {y}H{SPAN+9}" stroke="{s.lit("#6A5A7E")}" stroke-width="11"/><path d="M-9 '
            f'{y-3}'f'H{SPAN+9}" 'f'stroke="{s.lit("#C4BCD4")}" stroke-width="4"/>')
    verge(s, '#8E7A7E', rise=0)
    for row, y in enumerate((1384, 1440, 1510, 1594)):
        for i in range(26):
            x = (i+.5*(row % 2))*SPAN/26
            s.free(f'<path d="M{x+4:.0f} {y}h{SPAN/26-9:.0f}v{46+row*9}h{-SPAN/26+9:.0f}z" '
                f''f'fill="{s.lit(mix("#A8949A", "#7E6A78", s.R.random()))}" ''opacity=".65"/>', x, x+SPAN/26)
    strew(s, (gears, pipes, barrel, gears, crates, pipes), (1490, 1560), 1.15)
    s.ridge(1650, 8, 8, s.lit('#4E3E56'))


@place('area012', sky=('#6FC8E8', '#B8ECE4', '#F4FBE4', '#FFE8EC'), land='#86CF9A', path='#F0E2E4', haze='#DCF6EC')
def glasshouse_gardens(s):
    leaf = '#5FB56A'
    s.air(cover=.7)
    s.hills(700, 70, 10, .7)
    s.scatter(round_tree, 24, (720, 760), (.3, .44), .6, leaf)
    s.hills(800, 30, 9, .5)
    s.put(glasshouse, 2270, 900, 1.3, .22)
    s.scatter([topiary], 18, (850, 890), (.4, .55), .42, leaf)
    s.hills(900, 18, 9, .24)
    s.run(glass_nave, 1000, 6, .04, size=1, start=.5)
    s.flat(988, 1080, s.shades(988, 1080, s.lit('#9CD8A4'), s.lit('#7CC48C')))
    for x, size, tree in ((150, 1.15, palm), (1290, 1, palm), (1760, 1.1, topiary), (2760, 1.1, topiary),
        (3250, 1.2, palm), (4330, 1.05, palm)):
        s.put(tree, x, 1012, size, 0, leaf, shadow=90)
    for i in range(13):
        x = 175+i*SPAN/13
        if i not in (6, 2, 10):
            s.put(flowerbed, x, 1050, 1, 0, leaf, shadow=0, kind=i % 3)
    s.line_up(1050, (fountain, 2270), (statue, 920), (fountain, 3720), size=1.1)
    slabs(s, ('#FFF6F0', '#D9B8CC'), count=36, o=.55)
    lawn(s, '#6FC080', ('#F08DB6', '#FFC93F', '#B58CF5', '#FFFFFF'), (flowerbed, flower_pots, flowerbed,
        (bush, '#4E9E5A', '#F08DB6')))


@place('area013', sky=('#4F7FE0', '#9FC0F8', '#E8E4F8', '#FFE9C4'), land='#8ABF6A', path='#C9C0DC', haze='#DCDCF4')
def castle_gate(s):
    s.air(cover=.9)
    s.hills(640, 80, 9, .7)
    s.put(castle, 2260, 700, 1.7, .42)
    s.put(castle, 560, 740, .9, .55)
    s.hills(760, 30, 9, .46)
    s.run(curtain_wall, 992, 9, .06, kinds=3, start=.5)
    for x in (330, 1290, 3220, 4140):
        s.put(round_tower, x, 1000, 1, .02)
    for i, x in enumerate((560, 800, 1060, 1560, 2940, 3460, 3700, 3930, 4400)):
        s.put(hanging_banner, x, 990, .9, .03, ('#4F6FD0', '#E0504A')[i % 2])
    s.put(great_gate, 2270, 1006, 1.5, 0, shadow=0)
    s.flat(1000, 1080, s.shades(1000, 1080, s.lit('#9CCB78'), s.lit('#7AB05E')))
    s.free(f'<path d="M2160 1002H2380L2440 1080H2100Z" fill="{s.lit("#A8744E")}"/>'
        +''.join(f'<path d="M{2160-k*15} {1002+k*19}H{2380+k*15}" stroke="{s.lit("#7A4E42")}" '
        f''f'stroke-width="5"/>' for k in range(5)), 2090, 2450)
    s.line_up(1046, (topiary, 150, .9), (statue, 480), (banner, 900), (topiary, 1500, .9), (brazier, 2020),
        (brazier, 2520), (topiary, 3000, .9), (statue, 3390), (banner, 3700), (topiary, 4330, .9), size=1.1)
    slabs(s)
    lawn(s, '#7AB860', ('#E0614F', '#FFD24A', '#FFFFFF'), ((bush, '#4E9E5A', '#E0614F'), stone,
        (bush, '#4E9E5A', '#FFD24A'), flowerbed))
