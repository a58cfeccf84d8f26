"""The night pages."""
from places.atlas import place
from places.buildings import *
from places.farm import drywall, lily_raft
from places.grounds import *
from places.halls import *
from places.meadows import hedge, verge_grass
from places.plants import *
from places.props import *
from places.scene import SPAN
from places.town import gull, sea_stack, smokestack

NIGHT = '#B4ACE8'


def wall(s, bottom, *colours, top=0):
    """The back of a room."""
    s.flat(top, HEIGHT, s.shades(206, bottom, *(s.lit(c) for c in colours)))


@place('area014', sky=('#120E34', '#2A2262', '#5446A0', '#8E72C8'), land='#5A7A8E', path='#7E72A8', haze='#54489A',
    ambient=NIGHT)
def ink_marsh(s):
    s.air('#6A58A8', .55, stars=110, moon=('#EDE6FF', 1130, 380), cover=.6)
    s.hills(690, 70, 9, .7, '#3E3A86')
    s.scatter(mangrove, 15, (740, 770), (.34, .46), .62, '#5A6AA8', '#3A2E66')
    s.water(772, 1040, '#241A5A', 0, 46, '#8C7BE0')
    s.put(ink_bottle, 2290, 960, 1.55, .06, reach=240)
    s.scatter(mangrove, 8, (856, 880), (.55, .7), .34, '#5A6AA8', '#3A2E66')
    s.mist(780, 1010, '#6A58B8', .4)
    for x, size in ((360, 1.05), (1330, .9), (3120, 1.1), (4150, .95)):
        s.put(mangrove, x, 1046, size, 0, '#5E72B0', '#4A3A86')
    s.line_up(1052, (reed, 90), (ink_pool, 700), (reed, 980), (lantern, 1640), (reed, 1820), (barrel, 2680),
        (reed, 2860), (lantern, 3520), (ink_pool, 3760), (reed, 4400), size=1.1)
    planks(s)
    shore(s, '#2E2274', '#8C7BE0')
    s.scatter(lily_raft, 10, (1430, 1580), (.8, 1.3), 0, '#3E5E86', '#8CF0E0', kinds=2, shadow=0)
    s.scatter(ink_drops, 6, (1450, 1560), (.8, 1), 0, '#5A46B0', shadow=0)
    s.scatter(reed, 15, (1610, 1690), (1.5, 2.2), 0, '#3A4E86', kinds=3, shadow=0)
    s.sparks(56, '#8CF0E0', (560, 1050))
    s.sparks(22, '#B5F5C8', (1380, 1620), (4, 8))


@place('area015', sky=('#1E1236', '#442458', '#7A3E6E', '#C0707A'), land='#6A8A5E', path='#8E3E56', haze='#5A3258',
    ambient='#E2C8E4')
def thorn_library(s):
    wall(s, 1000, '#3A1E3E', '#5E2E50', '#7A4258')
    for i in range(9):
        x = (i+.5)*SPAN/9
        if i % 3 == 1:
            s.put(night_window, x, 950, 1.05, 0, shadow=0, reach=240)
        else:
            s.put(bookcase, x, 1006, .98, .16 if i % 3 else .1, ('#7A4258', '#6E3E5E')[i % 2], kind=i, reach=270)
    s.rays((SPAN/6+70, SPAN/2+70, SPAN*5/6+70), '#B8C4FF', .12, 480, 1300, 200, -320)
    s.flat(998, 1080, s.shades(998, 1080, s.lit('#5E2E46'), s.lit('#46203A')))
    for x in (560, 1720, 3470, 4060):
        s.put(ladder, x, 1024, 1, 0, shadow=0)
    for x in (1000, 2780, 4300):
        s.put(chandelier, x, 590, 1, 0, shadow=0, reach=440)
    s.run(briar, 262, 9, 0, '#4E9A5E', size=1, kinds=2)
    s.line_up(1050, (books, 120), (statue, 380), (books, 800), (books, 1240), (lamp_post, 1560), (books, 2030),
        (books, 2520), (statue, 2960), (books, 3240), (lamp_post, 3660), (books, 3860), (books, 4260), size=1.15,
        tints={books: BOOKS})
    bed(s, '#3A1A34', rough=False)                                  # a carpet that has seen better pages
    for y, c, w in ((1084, '#F0B45A', 9), (1100, '#5E2440', 7), (1336, '#F0B45A', 11), (1318, '#5E2440', 8)):
        s.free(f'<path d="M-9 {y}H{SPAN+9}" stroke="{s.lit(c)}" stroke-width="{w}" opacity=".8"/>')
    for i in range(18):
        x = (i+.5)*SPAN/18
        s.free(f'<path d="M{x:.0f} 1132l96 76l-96 84l-96 -84z" fill="{s.lit("#7A3048")}" opacity=".8"/><path '
            f'd="M{x:.0f} 1166l48 42l-48 46l-48 -46z" '
            f'fill="{s.lit("#D98A5A")}" opacity=".6"/>', x-100, x+100)
    light_and_shade(s, 6)
    verge(s, '#4E2A44', rise=0)
    s.scatter(books, 13, (1450, 1540), (.9, 1.1), 0, '#5A7FC0', shadow=70)
    strew(s, ((bush, '#4E8A4E', '#E0446A'), books, (bush, '#4E8A4E', '#E0446A')), (1470, 1560), 1.1)
    s.run(briar, 1690, 8, 0, '#2E6A4E', '#B83A5E', size=1.3, start=.4)
    s.sparks(34, '#FFD98A', (420, 1040), (2.5, 5))


@place('area016', sky=('#0F1E36', '#1E3E54', '#3F7A74', '#A8B068'), land='#5E7E6A', path='#8E9488', haze='#3A6A68',
    ambient='#C8DCE0')
def bell_pit(s):
    wall(s, 1000, '#0E2030', '#1E4450', '#4A7E72', '#8AA070')
    s.steps(800, 330, 18, s.lit('#2E5A5E', .5))
    s.rays((500, 1500, 2240, 3300, 4200), '#FFF0B0', .2, 206, 1050, 240, -160)
    for x, y, size, depth in ((200, 560, .45, .6), (760, 640, .6, .5), (1300, 520, .4, .64), (1900, 700, .5, .52),
        (2720, 600, .55, .5), (3180, 520, .42, .62), (3760, 660, .6, .5), (4300, 560, .46, .6)):
        s.put(pit_bell, x, y, size, depth, reach=500)
    s.steps(940, 240, 13, s.shades(700, 1000, s.lit('#3A6462', .24), s.lit('#2E5256', .3)))
    s.put(great_bell, 2270, 976, 1.75, .04, reach=220)
    for x, y, size, c in ((430, 800, 1.0, '#D99A3E'), (1050, 690, .75, '#4F9E8E'), (1560, 850, .9, '#C97B4A'),
        (3020, 760, 1.0, '#4F9E8E'), (3560, 860, .8, '#D99A3E'), (4080, 720, .95, '#C97B4A')):
        s.put(pit_bell, x, y, size, 0, c, shadow=0, reach=900)
    s.run(rock_fringe, 330, 11, 0, '#24444E', size=1.05, kinds=4)
    s.ridge(1000, 26, 13, s.shades(960, 1080, s.lit('#5A7E72'), s.lit('#46665E')), True)
    s.line_up(1048, (boulder, 140), (brazier, 640), (bells, 860), (boulder, 1300), (lantern, 1760), (brazier, 2010),
        (brazier, 2540), (bells, 2800), (boulder, 3240), (lantern, 3460), (bells, 3860), (boulder, 4360))
    cobbles(s)
    verge(s, '#46665E')
    strew(s, (boulder, (crystal, '#F6C453'), stone, boulder, (crystal, '#8CE0C8'), stone), (1450, 1540), 1)
    s.ridge(1620, 50, 13, s.lit('#1A3240'), True)
    s.sparks(40, '#FFE08A', (460, 1040), (2.5, 5))
    s.sparks(12, '#FFE08A', (1390, 1600))


@place('area017', sky=('#2A1A36', '#5A3448', '#9A5E4E', '#E0A062'), land='#9A6E5A', path='#B98A64', haze='#8A5A52',
    ambient='#F0D2C4')
def moth_attic(s):
    wall(s, 1000, '#3E2434', '#6E4444', '#9A6650')
    s.run(roof_truss, 1000, 6, .06, start=.5)
    for i in range(6):
        s.put(round_window, (i+.5)*SPAN/6, 560 if i % 2 else 540, .82 if i % 2 else 1, 0, shadow=0, reach=240)
    s.rays([(i+.5)*SPAN/6+60 for i in range(6)], '#FFF0C0', .15, 560, 1320, 190, -260)
    for x, y in ((760, 640), (2270, 652), (3780, 640)):
        s.put(washing, x, y, 1.05, 0, shadow=0)
    s.flat(996, 1080, s.shades(996, 1080, s.lit('#8A5E4E'), s.lit('#6E463E')))
    s.line_up(1046, (wardrobe, 330, 1.05), (dummy, 640, 1), (trunk, 930, 1), (standing_mirror, 1230, 1.25),
        (books, 1500, 1.1), (dummy, 1830, 1.05), (trunk, 2080, 1), (crates, 2420, 1), (wardrobe, 2780, 1),
        (lantern, 3120, 1.1), (trunk, 3420, 1.1), (dummy, 3660, 1), (books, 3900, 1.1), (standing_mirror, 4120, 1.25),
        (crates, 4400, 1))
    planks(s)
    for x in (760, 3030):          # rugs
        s.free(f'<g opacity=".85"><path d="M{x-420} 1126H{x+440}L{x+400} 1300H{x-470}Z" '
            f'fill="{s.lit("#9A4A66")}"/><path d="M{x-380} 1146H{x+400}L{x+366} 1280H{x-426}Z" '
            f'fill="none" stroke="{s.lit("#F0C07A")}" stroke-width="9"/><ellipse cx="{x-14}" cy="1213" rx="190" '
            f'ry="44" fill="{s.lit("#C97A7A")}"/></g>', x-480, x+450)
    verge(s, '#6E463E', rise=0)
    for y in (1420, 1496, 1584):
        s.free(f'<path d="M-9 {y}H{SPAN+9}" stroke="{s.lit("#4E2E34")}" stroke-width="8"/>')
    strew(s, (trunk, books, crates, books, trunk), (1470, 1560), 1.1)
    s.scatter(bush, 12, (1660, 1700), (1.5, 1.9), 0, '#5A3448', None, shadow=0)       # heaps of old cloth
    s.sparks(60, '#FFF0C0', (420, 1050), (2, 4.5))


@place('area018', sky=('#102250', '#28508E', '#76A6D4', '#D8ECFA'), land='#7AA0B8', path='#C4D0E4', haze='#7AA8DC',
    ambient='#D2DEFA')
def mirror_lake(s):
    s.air('#B4CCF0', .4, stars=120, moon=('#FFFFFF', 3080, 380), cover=.5)
    high = [s.R.uniform(.55, 1) for _ in range(11)]
    def range_(y, up, fill, o=1):                   # the mountains, and once more in the lake
        step = SPAN/11
        d = f'M-{step:.0f} {y}'+''.join(f'L{(i-.5)*step:.0f} {y-up*high[i % 11]:.0f}L{i*step:.0f} '
            f'{y-up*.12:.0f}' for i in range(0, 13))
        s.free(f'<path d="{d}V{y}Z" fill="{fill}" opacity="{o}"/>')
    range_(790, 330, s.shades(460, 790, s.lit('#DCEBFA', .2), s.lit('#5A86C4', .35)))
    s.flat(788, 1090, s.shades(788, 1060, s.lit('#9CC4EC', .1), s.lit('#5A8CCC')))
    range_(790, -190, s.shades(790, 980, s.lit('#5A86C4', .2), s.lit('#B8D4F0', .2)), .55)
    for r, o in ((90, .3), (58, .5)):
        s.free(f'<ellipse cx="3080" cy="930" rx="{r}" ry="{r*.5:.0f}" fill="#FFFFFF" opacity="{o}"/>', 2980, 3180)
    for x in s.spots(50):
        y = s.R.uniform(800, 1000)
        s.free(f'<path d="M{x:.0f} {y:.0f}h{(y-780)*.7:.0f}" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round" '
            f'opacity=".5"/>', x, x+160)
    for x, y, size, depth in ((640, 920, .7, .3), (2270, 990, 1.1, .03), (3720, 940, .85, .2)):
        s.put(lake_mirror, x, y, size, depth, reach=260)
    s.ridge(1024, 12, 9, s.shades(1010, 1080, s.lit('#A4C4DC'), s.lit('#7EA4C4')))
    s.line_up(1046, (willow, 200, 1.3), (crystal, 520, 1), (standing_mirror, 980, 1.3), (willow, 1420, 1.1),
        (crystal, 1740, 1.2), (reed, 1960, 1.2), (reed, 2600, 1.2), (boat, 2860, 1), (standing_mirror, 3260, 1.3),
        (crystal, 3500, 1), (reed, 4000, 1.2), (willow, 4310, 1.2), tints={willow: ('#8FBCD8',), crystal: ('#BFE9FF',)})
    slabs(s)
    shore(s, '#6EA4DC', '#FFFFFF', glow='#FFFFFF')
    s.scatter(lily_raft, 9, (1430, 1580), (.8, 1.2), 0, '#7AB0C8', '#FFFFFF', kinds=2, shadow=0)
    s.scatter(reed, 13, (1610, 1690), (1.5, 2.1), 0, '#4A78A8', kinds=3, shadow=0)
    s.sparks(30, '#FFFFFF', (540, 1040), (2.5, 5))


@place('area019', sky=('#240C20', '#661A32', '#C84A38', '#FFB05A'), land='#6E4A52', path='#8E6A74', haze='#A84A44',
    ambient='#F4D0C4')
def ember_mill_(s):
    s.air('#6E2638', .6, cover=.9)
    for y, rise, depth in ((720, 260, .5), (800, 200, .3)):
        s.ridge(y, rise, 10, s.shades(y-rise, y+60, s.lit('#FF9A4A', depth*.6), s.lit('#7A2E3E', depth),
            s.lit('#5A2236', depth)), True)
    for x, size in ((560, .9), (1360, 1.1), (3050, 1), (3900, 1.15)):
        s.put(smokestack, x, 880, size, .26, '#6A3A46', reach=420)
    s.flat(866, 1010, s.shades(866, 1010, '#FFB04A', '#FF6A2E', '#C93A2E'))         # a river of fire
    for x in s.spots(34):
        y = s.R.uniform(880, 990)
        s.free(f'<path d="M{x:.0f} {y:.0f}q{(y-850)*.3:.0f} -8 {(y-850)*.7:.0f} 0" fill="none" stroke="#FFE49A" '
            f'stroke-width="7" stroke-linecap="round"/>', x, x+120)
    s.put(ember_mill, 2210, 990, 1.75, .02, reach=240)
    s.put(ember_wheel, 2600, 1010, 1, 0, shadow=0)
    s.put(ember_wheel, 820, 960, .8, .16)
    s.put(ember_wheel, 3640, 970, .9, .1)
    s.ridge(1004, 20, 13, s.shades(980, 1080, s.lit('#6E4450'), s.lit('#563442')), True)
    s.line_up(1048, (bare_tree, 150, 1), (furnace, 480, 1), (barrel, 780, 1), (mine_cart, 1060, 1), (furnace, 1560, .9),
        (brazier, 1840, 1), (brazier, 2860, 1), (furnace, 3160, 1.05), (crates, 3440, 1), (bare_tree, 3800, 1.1),
        (mine_cart, 4080, 1), (furnace, 4390, .9), tints={bare_tree: (('#FF8A3C', '#4E2E42'),)})
    earth(s, '#5A3A46')
    for x in s.spots(20):          # the ground is thin here
        y, d = s.R.randint(1120, 1300), s.R.choice((1, -1))
        path_ = f'M{x:.0f} {y}l34 {14*d}l26 {-18*d}l40 {10*d}l30 {-12*d}m-70 2l14 {24*d}l24 {6*d}'
        s.free(''.join(f'<path d="{path_}" fill="none" stroke="{c}" stroke-width="{w}" stroke-linejoin="round" '
            f'stroke-linecap="round" opacity="{o}"/>'
            for c, w, o in (('#FF7A2E', 18, .25), ('#FF8A3C', 8, .9), ('#FFE08A', 3, 1))), x, x+140)
    s.front()
    s.ridge(1354, 16, 15, s.lit('#4A2A3A'), True)
    s.flat(1440, HEIGHT, s.shades(1430, 1700, '#FFC25A', '#FF7A2E', '#B02E2E'))
    s.ridge(1404, -40, 21, s.lit('#5A3646'), True, 1440)
    s.scatter(stone, 30, (1450, 1640), (.9, 1.8), 0, '#4A2E42', shadow=0)
    s.scatter(boulder, 9, (1470, 1620), (.8, 1.1), 0, '#5A3A4E', shadow=0)
    s.sparks(70, '#FFB04A', (380, 1060), (2.5, 6))
    s.sparks(24, '#FFE08A', (1380, 1620), (3, 7))


@place('area020', sky=('#3A0F3A', '#8A1E4E', '#D04A5E', '#FFB48A'), land='#B56A5A', path='#D9A06A', haze='#E0A078',
    ambient='#FFECE0')
def puppet_theatre(s):
    wall(s, 1000, '#5E8AC8', '#A8CDE8', '#FFE6B8')
    s.ridge(720, 90, 9, s.lit('#8FBF9A', .2))
    s.ridge(830, 60, 8, s.lit('#9CC77E', .06))
    for i, (draw, x, y, size) in enumerate(((board_sun, 620, 440, 1.1), (board_cloud, 1060, 380, 1.1),
        (board_star, 1500, 450, .8), (board_cloud, 1900, 330, .9), (board_cloud, 2640, 420, 1.1),
        (board_star, 3000, 360, .9), (board_cloud, 3500, 450, 1), (board_star, 3900, 340, .8), (board_cloud, 4300, 420,
        .9))):
        s.put(on_string(draw), x, y, size, 0, shadow=0, reach=900)
    s.put(flat_tree, 300, 930, 1, .1)
    s.put(castle, 2270, 930, 1.1, .06)
    s.ridge(940, 30, 7, s.lit('#7FB068'))
    for i, x in enumerate((560, 830, 1780, 2000, 2560, 3260, 3560, 4240)):
        s.put(flat_tree, x, 1014, (1, 1.25, .9)[i % 3], 0, ('#6FAE5A', '#E0804E', '#E8B44A')[i % 3], shadow=70)
    s.flat(1004, 1080, s.shades(1004, 1080, s.lit('#B07A52'), s.lit('#8E5C46')))
    for x, flip in ((1180, False), (1480, True), (2880, False), (3960, True)):
        s.put(drapes, x, 1064, 1, 0, '#C23652', shadow=0, reach=1200, flip=flip)
    s.line_up(1050, (puppet, 420), (crates, 700), (puppet, 1000), (trunk, 1700), (puppet, 2110), (puppet, 2430),
        (trunk, 2700), (puppet, 3400), (crates, 3700), (puppet, 4140), (lamp_post, 4400),
        tints={puppet: ('#6EC5FF', '#FFC93F', '#9B5DE5')}, reach=360)
    planks(s)
    for x in (757, 2271, 3785):
        s.free(f'<ellipse cx="{x}" cy="1206" rx="430" ry="104" fill="#FFF6D0" opacity=".22"/>', x-430, x+430)
    s.front()
    s.flat(1352, 1400, s.shades(1352, 1400, s.lit('#E0A04A'), s.lit('#A0603E')))
    s.flat(1400, HEIGHT, s.shades(1400, 1700, s.lit('#7A2440'), s.lit('#3A1030')))
    s.run(footlight, 1372, 18, 0)
    for y, c, size, start in ((1510, '#5A1C3A', .95, 0), (1590, '#3E1230', 1.15, .4)):
        s.run(audience, y, round(13/size), 0, c, size=size, start=start, kinds=5)
        s.flat(y+60, HEIGHT, s.lit(c))


@place('area021', sky=('#101A28', '#264236', '#64823E', '#C4C85E'), land='#6E8A4E', path='#A08C74', haze='#52703E',
    ambient='#CCD4BC')
def hollow_orchard(s):
    s.air('#6E8A5A', .5, stars=90, moon=('#EFF6B0', 3240, 380), cover=.6)
    s.hills(700, 60, 9, .6)
    for row, depth, size, count in ((790, .52, .42, 17), (880, .34, .62, 12)):
        s.hills(row-20, 24, 9, depth)
        s.scatter(apple_tree, count, (row-4, row+8), (size, size*1.1), depth, '#8AA04A', kinds=3)
    s.put(hollow_tree, 2280, 980, 1.55, .04, reach=260)
    s.mist(760, 1000, '#9AB85A', .3)
    s.hills(990, 12, 9, 0, '#6E8A4A')
    for x, size in ((260, 1.1), (760, .9), (1450, 1.05), (2980, 1.15), (3560, .9), (4160, 1.05)):
        s.put(apple_tree, x, 1012, size, 0, '#8A9E44', kind=round(x) % 3, shadow=110)
    s.line_up(1044, (basket, 500), (fence, 1060), (ladder, 1560), (basket, 1800), (tombstone, 2000), (lantern, 2580),
        (cart, 2760), (fence, 3290), (basket, 3420), (lantern, 3840), (fence, 4420))
    earth(s, '#C9693E')
    for i, x in enumerate(s.spots(60)):             # leaves that fell
        y, c = s.R.randint(1090, 1330), ('#C9803E', '#9AA04A', '#B5503E')[i % 3]
        s.free(f'<path d="M{x:.0f} {y}q12 -12 26 -2q-12 12 -26 2z" fill="{s.lit(c)}" opacity=".85"/>', x, x+26)
    verge_grass(s, '#62804A')
    lawn(s, '#62804A', ('#E0614F', '#D8F08A'), (basket, (shrooms, '#E0614F'), stone, (bush, '#56783E', '#E0504A'),
        (shrooms, '#F6C453')))
    s.sparks(40, '#E4F08A', (560, 1050))
    s.sparks(14, '#E4F08A', (1390, 1620))


@place('area022', sky=('#1A2434', '#3E5266', '#8A929A', '#E8A06A'), land='#8A7A78', path='#8E8698', haze='#8A8E98',
    ambient='#DCD8E4')
def iron_tide(s):
    s.air('#7A8290', .85, cover=1.4)
    s.flat(690, 1030, s.shades(690, 1030, s.lit('#A8A4A4', .3), s.lit('#5E7080')))
    for x in s.spots(80):
        y = s.R.uniform(704, 1000)
        w = 20+(y-690)*.5
        s.free(f'<path d="M{x:.0f} {y:.0f}q{w*.25:.0f} -{w*.12:.0f} {w*.5:.0f} 0t{w*.5:.0f} 0" fill="none" '
            f'stroke="{s.lit("#C8D0D8")}" stroke-width="5" stroke-linecap="round" '
            'opacity=".55"/>', x, x+w)
    for x, y, size, depth in ((300, 790, .5, .5), (1350, 860, .8, .26), (2290, 960, 1.25, .03), (3220, 800, .5, .46),
        (3960, 900, .95, .16)):
        s.put(ironclad, x, y, size, depth, reach=400)
    s.put(gantry, 860, 970, 1.1, .18, reach=400)
    s.put(gantry, 3480, 980, 1.0, .12, '#7A5A66', reach=400)
    for x, y, size in ((1780, 950, .8), (2880, 930, .7), (4360, 950, .85)):
        s.put(buoy, x, y, size, .04)
    s.flat(1016, 1080, s.shades(1016, 1080, s.lit('#8A7A86'), s.lit('#665A6E')))
    s.line_up(1050, (anchor, 140, 1.1), (barrel, 470, 1), (palm_kelp, 660, .8), (crates, 1100, 1), (anchor, 1560, 1.2),
        (gears, 1980, 1), (barrel, 2640, 1), (anchor, 3000, 1.1), (mine_cart, 3280, 1), (palm_kelp, 3760, .8),
        (crates, 4180, 1), tints={palm_kelp: ('#B5705A',)})
    bed(s, rough=False)
    for row, (y, end) in enumerate(((1070, 1150), (1150, 1244), (1244, 1352))):
        for i in range(20):
            w = SPAN/20
            x, c = (i+.5*(row % 2))*w, s.R.choice(('#A8A0B4', '#7E768E', '#B5705A', '#938BA2', '#938BA2'))
            s.free(f'<path d="M{x+3:.0f} {y+3}h{w-6:.0f}v{end-y-6}h{-w+6:.0f}z" fill="{s.lit(c)}" opacity=".6"/>'
                +''.join(
                f'<circle cx="{x+dx:.0f}" cy="{y+dy}" r="4.5" fill="{s.lit("#4E4660")}"/>' for dx in (16, w/2,
                w-16) for dy in (14, end-y-14)), x, x+w)
        s.free(f'<path d="M-9 {end}H{SPAN+9}" stroke="{s.lit("#4E4660")}" stroke-width="6"/>')
    light_and_shade(s, 8)
    shore(s, '#5A6E80', '#D8C0B0')
    s.scatter(buoy, 6, (1520, 1580), (.7, .8), 0, shadow=0)
    s.scatter(palm_kelp, 15, (1660, 1720), (.5, .7), 0, '#7A4A4E', kinds=3, shadow=0)
    s.scatter(barrel, 5, (1500, 1580), (.8, 1), 0, '#B5623E', shadow=0)


@place('area023', sky=('#32287E', '#7260C4', '#C4A8EC', '#FFE0EC'), land='#CDB8EC', path='#F0E2F4', haze='#C8B0EC',
    ambient='#F2EAFF')
def paper_moon_(s):
    s.air('#F4E8FF', .8, stars=90, cover=.8)
    for row, depth, size, count in ((770, .5, .8, 9), (880, .26, .95, 8)):
        for i, x in enumerate(s.spots(count)):
            s.put(paper_hill, x, row, size*s.R.uniform(.8, 1.15), depth, ('#B79BE8', '#F0B0D0', '#A8C0F4')[i % 3],
                reach=330)
        s.flat(row-2, HEIGHT, s.shades(row, row+120, s.lit('#CDB8EC', depth), s.lit('#D9C8F4', depth+.2)))
    s.put(giant_moon, 2330, 950, 1.15, 0, shadow=0, reach=900)
    for x, y, size in ((260, 460, .8), (620, 360, .6), (1120, 500, .9), (1640, 400, .7), (2900, 420, .8),
        (3300, 520, .6), (3720, 380, .9), (4200, 480, .7)):
        s.put(string_star, x, y, size, 0, ('#FFE9A0', '#FFD0E0', '#BFE9FF')[round(x) % 3], shadow=0, reach=700)
    for x, y, size in ((860, 620, .6), (1880, 560, .5), (3120, 640, .55), (3960, 600, .6)):
        s.put(paper_crane, x, y, size, 0, shadow=0)
    s.ridge(996, 24, 15, s.shades(970, 1080, s.lit('#E0CFF8'), s.lit('#C4AEE4')), True)
    for i, x in enumerate((150, 330, 960, 1440, 1610, 2920, 3100, 3560, 4080, 4400)):
        s.put(paper_fir, x, 1020, (1.15, .8, 1)[i % 3], 0, ('#B79BE8', '#F0A8CC', '#8FC0F0')[i % 3], shadow=80)
    s.line_up(1046, (paper_crane, 620), (lantern, 1230), (paper_crane, 1980), (fence, 2700), (paper_crane, 3330),
        (lantern, 3800))
    slabs(s, ('#FFFFFF', '#D9C4EC'), count=30, o=.6)
    s.front()
    for i, (y, c) in enumerate(((1420, '#F4E8FF'), (1490, '#DCC8F6'), (1566, '#C0A6EA'), (1646, '#9C82D4'))):
        s.run(paper_wave, y, 12, 0, c, start=.5*(i % 2))
        s.flat(y+60, HEIGHT, s.lit(c))
        if i < 3:
            s.scatter(paper_crane, 3, (y+30, y+44), (.5, .7), 0, ('#FFFFFF', '#FFD0E0', '#BFE0FF')[i], shadow=0)
    s.sparks(26, '#FFF3C0', (480, 1040), (2.5, 5))


@place('area024', sky=('#EADFCB', '#F6ECD8', '#FFF8EA', '#FFFDF6'), land='#E4D6BE', path='#FFF6E4', haze='#FBF2E0',
    ink='#2A1B4E')
def last_page(s):
    s.air(None)
    for y in range(260, 1060, 66):                  # a ruled page, and a story that stopped in the middle
        s.free(f'<path d="M-9 {y}H{SPAN+9}" stroke="#B8C4E8" stroke-width="4" opacity=".55"/>')
    for x in s.spots(26):
        y, w = 260+66*s.R.randint(1, 7), s.R.randint(120, 330)
        s.free(f'<path d="M{x:.0f} {y-8}'+''.join(f'q{s.R.randint(6, 14)} {s.R.choice((-26, -18, -34))} {w/9:.0f} '
            f'{s.R.randint(-2, 2)}' for _ in range(9))
            +'" fill="none" stroke="#6A58A8" stroke-width="4" stroke-linecap="round" opacity=".32"/>', x, x+w)
    for draw, x, y, size in ((castle, 1130, 880, 1.6), (windmill, 420, 880, 1.2), (mushroom_house, 3100, 880, .9),
        (lighthouse, 3560, 880, 1.1), (pagoda, 4060, 870, 1)):
        s.put(sketch(draw), x, y, size, .3)
    s.free(''.join(f'<path d="M-9 {880+k*5}Q{SPAN*.25:.0f} {850+k*9} {SPAN*.5:.0f} {884+k*4}T{SPAN+9} {880+k*5}" '
        f'fill="none" stroke="#8A7AC0" stroke-width="4" opacity=".5"/>' for k in
        range(3)))
    s.put(quill, 2290, 1000, 1.45, 0, reach=260, shadow=170)
    s.ridge(1010, 10, 9, s.shades(1000, 1080, '#F6ECD8', '#E4D6C4'))
    for i, (draw, x, size) in enumerate(((round_tree, 180, 1.1), (round_tree, 760, .9), (pine, 1560, 1),
        (round_tree, 2880, 1.15), (pine, 3360, 1.1), (round_tree, 4360, 1))):
        s.put(sketch(draw), x, 1030, size, kind=i)
    s.line_up(1048, (ink_pool, 470), (books, 1020), (ink_drops, 1300), (ink_pool, 1850), (paper_crane, 2680),
        (ink_drops, 3080), (books, 3680), (ink_pool, 4020), size=1.05)
    s.put(sketch(fence), 2040, 1046)
    s.put(sketch(fence), 3860, 1046)
    bed(s, '#B8A8C8')
    for y in range(1110, 1350, 46):
        s.free(f'<path d="M-9 {y}H{SPAN+9}" stroke="#8A9AD8" stroke-width="4" opacity=".45"/>')
    for x in s.spots(22):
        y, w = 1110+46*s.R.randint(0, 5), s.R.randint(140, 320)
        s.free(f'<path d="M{x:.0f} {y-6}'+''.join(f'q{s.R.randint(6, 12)} {s.R.choice((-20, -14, -27))} {w/10:.0f} '
            f'0' for _ in range(10))
            +'" fill="none" stroke="#4B3A7E" stroke-width="5" stroke-linecap="round" opacity=".3"/>', x, x+w)
    s.front()                                       # here the paper ends, and the table begins
    s.ridge(1356, 12, 24, '#CDBDD0', True)
    s.ridge(1372, 12, 24, '#EFE2CE', True)
    s.ridge(1446, 14, 33, '#6A4456', True)
    s.flat(1478, HEIGHT, s.shades(1470, 1760, '#9A6652', '#5E3A48'))
    for y in (1530, 1604, 1690):
        s.free(f'<path d="M-9 {y}Q{SPAN*.3:.0f} {y-16} {SPAN*.5:.0f} {y}T{SPAN+9} {y}" fill="none" stroke="#7A4E48" '
            f'stroke-width="8" opacity=".6"/>')
    for i, x in enumerate(s.spots(5)):
        s.put(pencil, x, 1560+20*(i % 2), 1, 0, ('#F6C453', '#E0604A', '#5A8AE0', '#6CB85A')[i % 4], shadow=0,
            flip=i % 2 == 1)
    s.scatter(ink_pool, 4, (1500, 1600), (.8, 1.1), 0, shadow=0)
    s.scatter(ink_drops, 5, (1420, 1440), (.6, .8), 0, shadow=0)
