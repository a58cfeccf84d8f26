"""The first pages: meadow, fields, wood, pond, ridge, glen, quarry and pass."""
from places.atlas import place
from places.buildings import *
from places.farm import *
from places.grounds import *
from places.plants import *
from places.props import *
from places.scene import SPAN


def grove(s, spots, *leaves, tree=round_tree, row=990):
    """Near trees: x and size; their colours take turns."""
    for i, (x, size) in enumerate(spots):
        s.put(tree, x, row+(i % 3)*4-4, size, 0, leaves[i % len(leaves)], kind=i % 2, shadow=112)


def hedge(s, count, leaf, berries=('#FF6B57', None, '#FFF6E0'), rows=(1002, 1012), first=0, last=SPAN):
    for i, x in enumerate(s.spots(count, first, last)):
        s.put(bush, x, s.R.uniform(*rows), s.R.uniform(.7, 1), 0, leaf, berries[i % len(berries)], shadow=80)


def verge_grass(s, grass, count=66):
    s.scatter(tuft, count, (1079, 1087), (.5, .8), 0, grass, kinds=3, shadow=0)


@place('area001', sky=('#4FAEF0', '#97D8F8', '#E6F5E4', '#FFF0C4'), land='#84C94F', path='#EDCB90', haze='#D2ECE2')
def clover_meadow(s):
    leaf = '#67B852'
    s.air(sun=('#FFF6C8', 330, 360))
    s.hills(640, 130, 12, .78, '#7FBFD8')
    s.put(windmill, 620, 700, .8, .5)
    s.hills(700, 50, 13, .6)
    s.scatter(round_tree, 26, (706, 742), (.2, .3), .68, leaf)
    s.put(castle, 2240, 780, 1.25, .3)
    s.hills(790, 40, 13, .38)
    s.put(mushroom_house, 3720, 830, .62, .32)
    s.scatter(round_tree, 14, (818, 850), (.32, .5), .42, leaf, first=SPAN*.56, last=SPAN*1.42)
    s.hills(880, 26, 8, .14)
    s.hills(990, 14, 9, 0, mix(s.land, '#F3F08A', .16))
    grove(s, ((150, 1.2), (330, .9), (1180, 1.05), (1370, 1.3), (1610, .8), (2980, 1.0), (3170, 1.3), (3380, .85),
        (4300, 1.15)), leaf, leaf, '#F4B848', leaf, '#F08DB6')
    hedge(s, 15, leaf)
    s.line_up(1032, (well, 900), (fence, 1880), (hay, 2480), (fence, 2700), (sign, 660), (fence, 3660), (hay, 3960))
    earth(s)
    verge_grass(s, s.land)
    lawn(s, flowers=('#FFF6E0', '#FF8E9E', '#FFD24A', '#FFF6E0'), things=((bush, shade(leaf, .16), '#FF6B57'), shrooms,
        stone, (bush, shade(leaf, .16), '#FFF6E0'), shrooms))


@place('area002', sky=('#5FB8E8', '#B5E3EE', '#FFF3CF', '#FFE3A4'), land='#A9BE4E', path='#C99A6A', haze='#F3EBC8')
def turnip_fields(s):
    s.air(cover=.7)
    s.hills(660, 70, 9, .8, '#C9B86A')
    s.scatter(round_tree, 20, (650, 690), (.16, .24), .74, '#8DB83E')
    s.hills(720, 60, 7, .55, '#C4C45A')
    for x, y, size, leaf, soil in ((260, 850, 1.3, '#9BC44A', '#C9A05E'), (1020, 830, 1.1, '#D9C04A', '#C4A05A'),
        (1800, 856, 1.4, '#8DB83E', '#B98A5A'), (2700, 836, 1.2, '#C77BC0', '#BC9060'), (3420, 858, 1.4, '#9BC44A',
        '#C9A05E'), (4130, 832, 1.1, '#E0C860', '#C4A05A')):
        s.put(furrows, x, y, size, .3, leaf, soil, reach=360)
    s.put(barn, 2240, 864, 1.35, .1)
    s.put(windmill, 640, 800, .8, .34)
    s.put(house, 3760, 830, .6, .24, '#F0D8B0')
    s.hills(900, 24, 8, .12)
    s.hills(990, 12, 9, 0, '#B9C45A')
    grove(s, ((1390, .95), (3130, 1.1), (4380, .9)), '#8DB83E', '#C9A83A')
    s.put(scarecrow, 1700, 1036, 1.1)
    s.put(scarecrow, 3900, 1034, .95, 0, '#C9566E')
    s.line_up(1036, (hay, 330), (fence, 640), (fence, 920), (cart, 2640), (fence, 2960), (hay, 3460), (fence, 4190))
    s.put(turnip, 1160, 1040, 1)
    s.put(turnip, 2060, 1040, .8)
    earth(s)
    verge_grass(s, '#8FB844', 50)
    verge(s, '#A87E52')
    for y, size in ((1428, .8), (1500, 1.0), (1588, 1.22)):
        s.free(f'<path d="M-9 {y+8}H{SPAN+9}" stroke="{s.lit("#8E6644")}" stroke-width="{20*size:.0f}" opacity=".55"/>')
        for i, x in enumerate(s.spots(round(15/size))):
            s.put(leafrow, x, y, size*.82, 0, ('#D77BD8', '#FF9A52', '#FFF3E2')[round(size*9) % 3], kind=i % 2,
                shadow=0)
    undergrowth(s, '#8FB844')


@place('area003', sky=('#F2A64E', '#FFD07A', '#FFEBB0', '#FFF6D2'), land='#D9A93E', path='#E8B45E', haze='#FFE6A8',
    ink='#5A3442')
def honeywood(s):
    leaf = '#E8A23A'
    s.air(None)
    s.flat(420, 1000, s.shades(420, 900, '#FFE9B0', '#F6CF7E'))
    for depth, count, size in ((.72, 15, .5), (.5, 11, .72)):
        for x in s.spots(count):
            s.put(giant_trunk, x, 860+(.72-depth)*300, size, depth, '#A8704E', reach=300)
        s.run(canopy, 470 if depth > .6 else 420, 16 if depth > .6 else 12, depth, leaf, size=1 if depth > .6 else 1.25,
            kinds=3)
    s.rays((300, 760, 1500, 2300, 2760, 3500, 4100), '#FFF6C8', .2)
    s.put(hive, 2180, 930, 1.35, .16)
    s.put(hive, 3900, 900, .8, .34)
    s.hills(920, 26, 9, .2)
    s.hills(994, 12, 9, 0, '#D9B04A')
    for x, size in ((250, 1.1), (1380, .95), (3050, 1.2)):
        s.put(giant_trunk, x, 1010, size, 0, '#9A5E46', reach=300, shadow=150)
    for x, y, size in ((560, 560, .9), (1020, 640, .7), (1730, 590, .95), (2720, 620, .8), (3500, 570, 1),
        (4290, 630, .75)):
        s.put(hanging_hive, x, y, size, 0, shadow=0, reach=440)
    s.run(canopy, 330, 11, 0, '#D98F2E', size=1.35, kinds=3)
    s.line_up(1036, (honey_jar, 520), (log, 820), (sunflower, 1080), (barrel, 1660), (log, 1980), (honey_jar, 2560),
        (sunflower, 2780), (crates, 3440), (honey_jar, 3700), (log, 4160))
    earth(s, '#F6CF7E')
    verge_grass(s, '#B5A83A')
    lawn(s, '#B5A83A', ('#FFFFFF', '#FF8E5E', '#FFE45E'), (honey_jar, log, (bush, '#C98A2E', '#E0504A'), log))


@place('area004', sky=('#58C0D8', '#A2E4DC', '#E4F8DC', '#F8F6CC'), land='#6FBF8A', path='#C9A878', haze='#CDF0E2')
def lilypad_pond(s):
    s.air(cover=.8)
    s.hills(650, 100, 9, .8, '#6FB0A8')
    s.hills(720, 46, 11, .6)
    s.scatter(willow, 20, (730, 766), (.22, .34), .6, '#74BF74')
    s.water(772, 1010, '#5FC4CC', .1, 46)
    for x, y, size, depth in ((980, 850, .7, .3), (2300, 900, 1.25, .05), (3900, 840, .62, .34)):
        s.put(pagoda, x, y, size, depth)
    s.put(arched_bridge, 3220, 926, 1.05, .08)
    s.scatter(lily_raft, 20, (810, 960), (.3, .75), .06, '#5FB56A', '#F08DB6', kinds=2)
    s.scatter(reed, 20, (974, 1010), (.8, 1.1), .04, '#5CB07E', kinds=3)
    s.ridge(1016, 12, 9, s.shades(1000, 1080, s.lit('#7FCB8A'), s.lit('#5CA878')))
    for x, size in ((240, 1.35), (1480, 1.15), (4320, 1.2)):
        s.put(willow, x, 1020, size, 0, '#74BF74', shadow=120)
    s.line_up(1044, (boat, 620), (reed, 860), (lantern, 1180), (reed, 1760), (barrel, 1960), (reed, 2680), (boat, 2880),
        (lantern, 3560), (reed, 3760), (crates, 4020))
    planks(s)
    shore(s, '#4FB4BC')
    s.scatter(lily_raft, 13, (1440, 1600), (.9, 1.5), 0, '#5FB56A', '#F08DB6', kinds=3, shadow=0)
    s.scatter(reed, 15, (1600, 1690), (1.5, 2.2), 0, '#2F7E6A', kinds=3, shadow=0)


@place('area005', sky=('#3F8FE8', '#8FC8F8', '#DCF0F8', '#FFF6DC'), land='#B9C85E', path='#E3D0A0', haze='#DCEEF4')
def windmill_ridge(s):
    s.air(cover=1.7)
    s.hills(700, 60, 8, .8, '#7FB0D8')
    s.hills(770, 90, 6, .5)
    for x, y, size, depth in ((240, 748, .6, .56), (820, 820, 1.0, .3), (1300, 752, .55, .58), (1760, 800, .85, .4),
        (2290, 890, 1.75, .08), (2860, 780, .7, .48), (3420, 840, 1.15, .26), (3960, 760, .6, .56),
        (4360, 806, .8, .42)):
        s.put(windmill, x, y, size, depth, reach=260)
    s.hills(870, 60, 7, .2)
    s.hills(984, 26, 7, 0, '#C8D468')
    for x, size in ((1180, .95), (3000, 1.1), (4150, .85)):
        s.put(gust_tree, x, 1000, size, 0, '#9FBE4E', shadow=100)
    for x in (180, 470, 760, 1640, 1930, 2640, 3350, 3640):
        s.put(drywall, x, 1040, 1, 0, kind=x % 3, shadow=150)
    s.line_up(1040, (kite, 1000), (hay, 2330), (kite, 2860), (sign, 3900), reach=460)
    earth(s)
    verge_grass(s, '#A6BC52', 90)
    lawn(s, '#A6BC52', ('#6EC5FF', '#FFF6E0', '#FF6B57'), (drywall, stone, (bush, '#8FAE46', '#FFD24A'), hay))


@place('area006', sky=('#3A2E86', '#7A54B8', '#D080C4', '#FFC0BE'), land='#5F9E8E', path='#A98CB4', haze='#B88CD0',
    ambient='#F0DCFF')
def toadstool_glen(s):
    cap = '#C75BC4'
    s.air('#E8B0DC', .6, stars=50, cover=.6)
    s.hills(680, 90, 9, .78, '#6A5AB8')
    for depth, count, size, row in ((.66, 12, .34, 760), (.44, 8, .55, 850)):
        for i, x in enumerate(s.spots(count)):
            s.put(tower_cap, x, row+s.R.randint(-16, 16), size*s.R.uniform(.8, 1.15), depth,
                (cap, '#5F8FE0', '#E0705E')[i % 3], reach=360)
        s.hills(row+12, 30, 9, depth-.12)
    s.mist(700, 980, '#C79AE0', .4)
    s.put(tower_cap, 2290, 980, 1.05, .05, '#E05A8E', reach=360)
    s.hills(988, 12, 9, 0, '#5FA08C')
    for x, size, c in ((520, .92, cap), (1480, .7, '#E0705E'), (3180, 1.0, '#6A7FE0'), (4080, .78, cap)):
        s.put(tower_cap, x, 1012, size, 0, c, reach=360, shadow=110)
    s.line_up(1036, (lantern, 180), (shrooms, 860, 1.5), (fence, 1130), (lantern, 1830), (shrooms, 2040, 1.5),
        (crates, 2620), (shrooms, 2840, 1.5), (lantern, 3620), (fence, 3810), (shrooms, 4400, 1.5),
        tints={shrooms: ('#5FC8E0', '#FF6B57', '#B58CF5')})
    earth(s, '#C9A8DC')
    verge_grass(s, '#4F9486')
    lawn(s, '#4F9486', ('#8CF0E0', '#FFB6CE', '#FFF6E0'), ((shrooms, '#5FC8E0'), (bush, '#9A5AB8', '#8CF0E0'),
        (shrooms, '#FF6B57'), stone, (shrooms, '#B58CF5')))
    s.sparks(40, '#8CF0E0', (520, 1050))
    s.sparks(16, '#FFE08A', (1380, 1620))


@place('area007', sky=('#6AA8D8', '#B8D4E0', '#F2E4CC', '#FFDCAA'), land='#C4A27E', path='#D9C0A0', haze='#EADCCB')
def pebble_quarry(s):
    s.air(cover=.8)
    s.steps(690, 150, 13, s.shades(540, 800, s.lit('#C9B8C4', .6), s.lit('#D8BEA8', .8)))
    for x, y, size, depth, c in ((380, 850, .8, .46, '#C4A890'), (1330, 860, .9, .42, '#B8A0A0'),
        (2980, 850, .85, .46, '#C4A890'), (4060, 862, .9, .42, '#B8A0A0')):
        s.put(quarry_wall, x, y, size, depth, c, reach=420)
    s.hills(880, 20, 10, .3)
    for x, size in ((840, 1.0), (2240, 1.2), (3560, 1.05)):
        s.put(quarry_wall, x, 976, size, .12, '#D0AE88', reach=420)
    s.put(crane, 1560, 900, 1.25, .1)
    s.put(crane, 3130, 920, 1.1, .12, '#9A6A5E')
    s.put(scaffold, 2170, 984, 1, .03)
    s.hills(992, 10, 9, 0, '#C9A880')
    rails = s.lit('#7A6A8E')
    s.free(f'<path d="M-9 1044H{SPAN+9}M-9 1056H{SPAN+9}" stroke="{rails}" stroke-width="7"/>'
        +''.join(f'<path d="M{x} 1038l-8 26" stroke="{s.lit("#8A5A4E")}" stroke-width="12"/>' for x in range(0, SPAN,
        57)))
    s.line_up(1040, (pine, 130, 1.1), (mine_cart, 560), (block, 1040), (mine_cart, 1300), (boulder, 1800),
        (block, 2600), (mine_cart, 2860), (mine_cart, 3090), (pine, 3380, 1.1), (crates, 3800), (boulder, 4180))
    cobbles(s, tints=(.3, .12))
    pebbles(s, 40)
    lawn(s, '#B59A6E', ('#FFD24A', '#FFF6E0'), (block, stone, boulder, (bush, '#8A9E5A', None), stone))


@place('area008', sky=('#4A8FD8', '#9CCCF2', '#DDF0FA', '#FFE9EE'), land='#DCEAF6', path='#CFE0F0', haze='#DCEEFA',
    ink='#3A3A72')
def frostberry_pass(s):
    s.air(cover=.7)
    for y, rise, count, depth, c in ((700, 330, 9, .62, '#7FA4D8'), (780, 260, 11, .42, '#8FB4E0')):
        s.ridge(y, rise, count, s.shades(y-rise, y+60, s.lit('#FFFFFF', .2), s.lit(mix(c, '#FFFFFF', .3), depth),
            s.lit(c, depth+.1)), True)
    s.put(frozen_fall, 1180, 890, .9, .2)
    s.put(frozen_fall, 3560, 900, 1.05, .14)
    s.hills(870, 40, 9, .3)
    s.scatter(snowy_pine, 30, (860, 900), (.3, .46), .4, '#4F8FA0')
    s.put(ice_gate, 2270, 960, 1.45, .08, reach=260)
    s.hills(960, 26, 8, .1)
    s.hills(1000, 12, 8, 0, '#E9F3FC')
    for x, size in ((130, 1.15), (330, .8), (800, 1.0), (1640, 1.2), (1840, .85), (2850, 1.0), (3080, 1.25),
        (4160, 1.1), (4360, .8)):
        s.put(snowy_pine, x, 1010, size, 0, '#4F8FA0', shadow=80)
    s.line_up(1042, (drift, 560), (snowman, 1030), (drift, 1320), (crystal, 2010), (drift, 2560), (fence, 3330),
        (snowman, 3800), (drift, 3960))
    earth(s, '#FFFFFF')
    R = s.R
    for i in range(40):       # somebody went ahead
        x, y = i*SPAN/40+R.randint(-4, 4), 1204+(16 if i % 2 else 0)
        s.free(f'<ellipse cx="{x:.0f}" cy="{y}" rx="19" ry="8" fill="{s.lit("#9CB8DC")}" opacity=".75"/>', x-20, x+20)
    verge(s, '#E4F0FA')
    strew(s, (drift, (bush, '#4F8FA0', '#E0446A'), crystal, drift, (bush, '#4F8FA0', '#E0446A'), stone), (1440, 1530),
        1.1)
    s.ridge(1640, 40, 8, s.shades(1600, 1840, s.lit('#B4D0EC'), s.lit('#7FA4D0')))
    for x in s.spots(130):
        y, r = R.randint(230, 1600), R.choice((3, 4, 6, 8))
        s.free(f'<circle cx="{x:.0f}" cy="{y}" r="{r}" fill="#FFFFFF" opacity="{R.choice((.5, .7, .9))}"/>', x-8, x+8)
