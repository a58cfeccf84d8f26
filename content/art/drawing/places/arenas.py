"""Towers, dungeons and duels."""
from places.atlas import place
from places.buildings import *
from places.fair import *
from places.farm import canopy, lily_raft
from places.grounds import *
from places.halls import chandelier, rock_fringe, ticket_booth, velvet_rope
from places.meadows import hedge, verge_grass
from places.nights import NIGHT, wall
from places.plants import *
from places.props import *
from places.scene import SPAN
from places.town import gull, hanging_banner


def terrace(s, clouds, stone, light_, night=False):
    """High up, between the storeys of the tower."""
    for row, depth, size in ((790, .5, .8), (880, .26, 1.0)):
        s.run(cloud_bank, row, round(9/size), depth, clouds, size=size, kinds=3, start=depth)
        s.flat(row+120*size, HEIGHT, s.lit(clouds, depth))
        for i, x in enumerate(s.spots(4)):
            s.put(leaning_tower, x, row+60, size*.7, depth, stone)
    s.put(campanile, 2240, 1010, 1, .02, stone, '#E0614F', light_, reach=260)
    s.run(cloud_bank, 960, 8, .06, clouds, kinds=3)
    s.flat(1030, HEIGHT, s.lit(clouds, .06))
    s.run(balustrade, 1056, 15, 0, stone)
    s.line_up(1060, (topiary, 160, .85), (banner, 560), (lamp_post, 1010), (topiary, 1460, .85), (brazier, 1900),
        (brazier, 2620), (topiary, 3040, .85), (lamp_post, 3480), (banner, 3900), (topiary, 4340, .85))
    slabs(s, ('#FFFFFF', '#B8A4D8') if not night else ('#C8B8F0', '#6A58A8'), count=36, o=.5)
    s.front()
    s.flat(1352, 1396, s.lit(shade(stone, .2)))
    for y, c in ((1470, clouds), (1570, mix(clouds, s.sky[0], .18)), (1670, mix(clouds, s.sky[0], .34))):
        s.run(cloud_bank, y, 9, 0, c, size=1.1, kinds=3, start=y % 7/7)
        s.flat(y+100, HEIGHT, s.lit(c))


@place('pisa1', sky=('#5A7FE0', '#A8C4F8', '#F0E4F4', '#FFDCC4'), land='#B4A8DC', path='#D9CCE8', haze='#DCD4F4')
def tower_by_day(s):
    s.air(cover=1.1)
    terrace(s, '#FFFFFF', '#E6DCF0', '#FFE9A6')


@place('pisa2', sky=('#1A1442', '#3E2E86', '#8A5EB8', '#F0A0A8'), land='#8A7EC0', path='#B0A4D4', haze='#6E54A4',
    ambient='#CFC4F4')
def tower_by_night(s):
    s.air('#8A6AB4', .6, stars=120, moon=('#FFE9C4', 3260, 370), cover=.8)
    terrace(s, '#B09AE0', '#C4B8E8', '#FFD97A', night=True)
    s.sparks(30, '#FFE9A6', (420, 1040), (2.5, 5))


@place('dgmain', sky=('#3A2A6E', '#6E4A9A', '#B06E9E', '#F0B08A'), land='#9A86B8', path='#C4A8CC', haze='#7A5A9A',
    ambient='#F6E6F4')
def ticket_hall(s):
    wall(s, 1010, '#4A367E', '#7A5698', '#B47EA4')
    s.run(colonnade, 1010, 9, .1, '#A88CC4', '#4E3A7E', kinds=2, start=.5)
    for i in range(9):
        light_ = ('#FFD24A', '#7FD8F0', '#F08DB6', '#8CF0E0', '#FF9A5A')[i % 5]      # every gate leads elsewhere
        s.put(portal, (i+.5)*SPAN/9, 1006, .96, .12, '#9A80C0', light_, reach=300)
        s.put(hanging_banner, i*SPAN/9, 880, 1, .04, ('#E0506E', '#4F6FD0', '#E8A83E')[i % 3], shadow=0)
    s.flat(1004, 1080, s.shades(1004, 1080, s.lit('#A08AC0'), s.lit('#7E68A4')))
    for x in (251, 1765, 3279):                     # behind Ilvane, wherever the hall is cut
        s.put(ticket_booth, x, 1046, .82, reach=300, shadow=230)
        s.put(chandelier, x+760, 640, 1, 0, shadow=0, reach=440)
    s.line_up(1048, (velvet_rope, 720), (velvet_rope, 1050), (velvet_rope, 2234), (velvet_rope, 2564),
        (velvet_rope, 3748), (velvet_rope, 4078), size=1.1)
    slabs(s, ('#FFF1F4', '#9A78B8'), count=36, o=.5)
    verge(s, '#8A70A8', rise=0)
    s.scatter(velvet_rope, 9, (1500, 1540), (1.1, 1.2), 0)
    s.ridge(1650, 8, 9, s.lit('#4A367E'))


def cave(s, rock, glints, crop, colours, heap, treasure, path=cobbles):
    """Under the earth: walls that step back, what grows there, and a roof of teeth; treasure: what lies in the middle."""
    s.steps(780, 360, 17, s.lit(rock, .55))
    s.scatter(crop, 14, (800, 840), (.5, .75), .5, colours[0], kinds=2)
    s.steps(930, 240, 13, s.lit(rock, .28))
    s.scatter(crop, 9, (930, 960), (.8, 1.1), .2, colours[1], kinds=2)
    draw, size, *tint = treasure
    s.put(draw, 2270, 1006, size, .03, *tint, reach=260)
    s.run(rock_fringe, 300, 11, .1, rock, size=1.05, kinds=4)
    s.ridge(1004, 24, 13, s.lit(mix(rock, s.land, .5)), True)
    s.sparks(46, glints, (420, 1040), (2.5, 6))
    for i, x in enumerate((240, 1400, 3080, 4200)):
        s.put(crop, x, 1030, (1, 1.2, .9)[i % 3], 0, colours[i % len(colours)], kind=i)
    path(s)
    verge(s, mix(rock, s.land, .4))
    s.scatter(heap, 8, (1460, 1540), (.9, 1.2), 0, kinds=2)
    s.ridge(1630, 40, 13, s.lit(shade(rock, .5)), True)
    s.sparks(14, glints, (1390, 1610), (3, 6))


@place('golddg', sky=('#3A1E2E', '#7A4230', '#D08A3A', '#FFD97A'), land='#B07A4A', path='#D9AE6E', haze='#A86A3A',
    ambient='#FFEBCC')
def gold_mine(s):
    wall(s, 960, '#4A2430', '#8E4E36', '#D9923E', '#FFDC86')
    cave(s, '#7A4438', '#FFE08A', crystals, ('#F6C453', '#E8A03E'), coins, (gold_heap, 1.9))
    s.line_up(1046, (chest, 520), (mine_cart, 860), (brazier, 1150), (coins, 1680), (chest, 2020), (brazier, 2560),
        (mine_cart, 2800), (coins, 3420), (chest, 3700), (brazier, 3980), size=1.1)


@place('diadg', sky=('#12205A', '#2E4EA0', '#6AA8E4', '#D0F0FF'), land='#6A8ACC', path='#A8BCE4', haze='#4A74C0',
    ambient='#DCE6FF')
def diamond_cave(s):
    wall(s, 960, '#142056', '#2E52A8', '#6AB0EC', '#D4F4FF')
    s.rays((700, 2200, 3600), '#D8F6FF', .18, 206, 1040, 260, -160)
    cave(s, '#34549E', '#FFFFFF', crystals, ('#7FD8F0', '#B58CF5', '#8FF0E0'), crystal, (carriage, 1.7), slabs)
    s.line_up(1046, (lantern, 560), (mine_cart, 900), (boulder, 1720), (chest, 2560), (lantern, 2820),
        (mine_cart, 3480), (boulder, 3800))


@place('equipdg', sky=('#2A2440', '#54466E', '#9A7A88', '#F0BE8A'), land='#8A7A8E', path='#B4A4AE', haze='#7E6880',
    ambient='#F4E2E4')
def armoury_hall(s):
    wall(s, 1000, '#3E3458', '#6E5A7E', '#9A7E8E')
    s.run(colonnade, 1000, 9, .08, '#9A8AB0', '#3A2E54', kinds=2, start=.5)
    for i in range(9):
        x = (i+.5)*SPAN/9
        if i % 2:
            s.put(armoury, x, 996, .78, .04, reach=260)
        else:
            s.put(night_arch, x, 800, 1, 0, shadow=0)
    for i, x in enumerate(range(9)):
        s.put(hanging_banner, i*SPAN/9, 900, 1.1, 0, ('#E0504A', '#4F6FD0', '#E8A83E')[i % 3], shadow=0)
    s.flat(996, 1080, s.shades(996, 1080, s.lit('#8A7A92'), s.lit('#6A5A78')))
    s.line_up(1050, (armour, 240), (brazier, 500), (weights, 760), (armour, 1260), (crates, 1520), (brazier, 1760),
        (armour, 2020), (armour, 2520), (brazier, 2780), (barrel, 3030), (armour, 3280), (crates, 3540),
        (brazier, 3790), (armour, 4290), size=1.1, tints={armour: ('#C8D3EA', '#E8C47A', '#A8B0D0')})
    cobbles(s)
    verge(s, '#7E6E8A', rise=0)
    strew(s, (weights, crates, barrel, chest, weights), (1470, 1550), 1.1)
    s.ridge(1650, 8, 9, s.lit('#3E3254'))


def night_arch(p, R, sky='#F0B07A'):
    """The evening, seen through the hall's arches."""
    return p.glow(0, -60, 180, sky, .1)+p.fill('M-90 120V-90C-90 -190 90 -190 90 -90V120Z', sky,
        False)+p.fill('M-90 120V40L-40 -10L10 40L50 0L90 50V120Z', '#8A5A86', False)+p.stroke(
        'M-90 120V-90C-90 -190 90 -190 90 -90V120M0 -160V120M-90 -20H90', '#5A4A70', 11)


@place('souldg', sky=('#160F36', '#3A2A7A', '#6E5EC0', '#A8E4E0'), land='#5E6A9E', path='#8A88B8', haze='#4E449A',
    ambient='#C4C4F4')
def soul_garden(s):
    s.air('#6A5CB0', .5, stars=110, moon=('#D8FFF4', 1180, 370), cover=.6)
    s.hills(700, 90, 9, .66)
    s.scatter(bare_tree, 17, (760, 800), (.34, .5), .56, '#2A1B4E', '#5A4A9E')
    s.hills(800, 40, 8, .5)
    s.scatter(tombstone, 24, (850, 910), (.36, .5), .4, '#9D93C4')
    s.mist(720, 990, '#8CD0E0', .4)
    s.put(portal, 2270, 980, 1.8, .02, '#8A7EC8', '#8CF0E0', reach=260)
    s.hills(990, 14, 9, 0, '#5E6A9E')
    s.line_up(1042, (bare_tree, 180, 1.2), (tombstone, 470, 1.1), (fence, 760, 1), (tombstone, 1060, 1.2),
        (bare_tree, 1400, 1), (lantern, 1700, 1), (tombstone, 1930, 1.1), (tombstone, 2620, 1.2), (lantern, 2860, 1),
        (bare_tree, 3140, 1.2), (fence, 3480, 1), (tombstone, 3740, 1.1), (statue, 4000, 1), (tombstone, 4280, 1.2),
        tints={bare_tree: (('#BDF5E8', '#5E4A8E'),)})
    earth(s)
    verge_grass(s, '#545F94')
    lawn(s, '#545F94', ('#BDF5E8', '#FFFFFF'), (stone, (shrooms, '#8CF0E0'), (bush, '#4E5A9A', '#BDF5E8'),
        (shrooms, '#B58CF5')))
    s.sparks(50, '#BDF5E8', (520, 1050), (3, 7))
    s.sparks(18, '#BDF5E8', (1380, 1620), (3, 7))


@place('proteindg', sky=('#E8744E', '#FFA86A', '#FFD89A', '#FFF0C8'), land='#D9A070', path='#F0C898', haze='#FFDCA8')
def training_yard(s):
    s.air('#FFF0DC', 1, sun=('#FFF3C0', 3240, 560), cover=.8)
    s.hills(700, 80, 9, .7, '#D98A6A')
    s.scatter(palm, 17, (750, 790), (.4, .6), .5, '#8AAE4E')
    s.hills(800, 30, 8, .4)
    for i, x in enumerate((380, 1330, 3200, 4160)):
        s.put(stands, x, 920, 1.1, .26, reach=260)
    s.put(gym, 2260, 980, 1.5, .02, reach=260)
    s.hills(960, 16, 9, .06)
    s.ridge(1006, 12, 9, s.shades(990, 1080, s.lit('#E0AC78'), s.lit('#C98E62')))
    s.line_up(1046, (palm, 170, 1.2), (punchball, 560, 1), (weights, 900, 1.2), (banner, 1130, 1), (palm, 1480, 1),
        (weights, 1800, 1.3), (weights, 2740, 1.3), (punchball, 3020, 1), (palm, 3400, 1.15), (barrel, 3640, 1),
        (weights, 3880, 1.2), (punchball, 4240, .95), tints={palm: ('#8AAE4E',)})
    earth(s, '#F6E0C0')
    lawn(s, '#C4A45E', ('#FFFFFF', '#FF6B57'), (weights, stone, (bush, '#8AAE4E', '#FF6B57'), weights, barrel))


@place('relicdg', sky=('#2E7E9E', '#86C4B4', '#ECE4B0', '#FFD894'), land='#A8B46A', path='#E0C594', haze='#D8DCB8')
def jungle_ruins(s):
    leaf = '#5FA06A'
    s.air(None)
    s.hills(640, 90, 9, .72)
    s.scatter(palm, 20, (720, 770), (.5, .7), .58, leaf)
    s.hills(790, 40, 8, .46)
    for x, size, depth in ((480, 1.0, .34), (1360, .9, .38), (3160, 1.05, .32), (4060, .9, .38)):
        s.put(ruins, x, 900, size, depth, reach=260)
    s.put(ruins, 2270, 980, 1.75, .03, reach=260)
    s.hills(960, 18, 9, .1)
    s.rays((600, 1500, 2300, 3300, 4100), '#FFF3B8', .2)
    s.ridge(1004, 12, 9, s.shades(990, 1080, s.lit('#A8BC66'), s.lit('#88A050')))
    for x, size in ((170, 1.3), (1480, 1.15), (3000, 1.25), (4360, 1.1)):
        s.put(palm, x, 1020, size, 0, leaf)
    s.run(canopy, 330, 11, 0, '#4E9A5A', size=1.35, kinds=3)
    hedge(s, 15, leaf, ('#F08DB6', None, '#FFC93F'))
    s.line_up(1046, (statue, 520), (boulder, 900), (chest, 1160), (statue, 1800), (statue, 2740), (boulder, 3360),
        (crates, 3680), (statue, 4020), size=1.1, tints={statue: ('#C4BC9A',)})
    slabs(s)
    lawn(s, '#7EA455', ('#FFC93F', '#F08DB6', '#FFFFFF'), (boulder, (bush, leaf, '#F08DB6'), stone,
        (bush, leaf, '#FFC93F')))


@place('pvp', sky=('#6E2E7E', '#C4527E', '#FF9A7A', '#FFDCA0'), land='#C49A7A', path='#EBCB9A', haze='#F0AE94',
    ambient='#FFF0E8')
def arena(s):
    s.air('#FFD0B8', 1, cover=.9)
    s.run(castle, 700, 5, .5, size=1.2, start=.3)
    s.run(grandstand, 1000, 9, .03, '#B98A9E', '#E0614F', kinds=4, start=.5)
    for i in range(10):
        s.put(hanging_banner, i*SPAN/10, 1006, .9, 0, ('#E0504A', '#4F6FD0')[i % 2], shadow=0)
    s.flat(998, 1080, s.shades(998, 1080, s.lit('#C9986E'), s.lit('#A87858')))
    for i, x in enumerate(range(12)):
        s.put((brazier, banner)[i % 2], 190+i*SPAN/12, 1050, 1.05)
    earth(s, '#FFF0D0')
    s.front()
    s.flat(1352, 1400, s.shades(1352, 1400, s.lit('#C49A8A'), s.lit('#9A6E74')))
    s.flat(1400, HEIGHT, s.lit('#7A4A62'))
    for y, size, start in ((1540, .72, 0), (1650, .95, .4)):
        s.run(grandstand_backs, y, round(9/size), 0, size=size, kinds=4, start=start)


def grandstand_backs(p, R):
    """The nearest onlookers, from behind, 505 wide."""
    art = []
    for x in range(-230, 250, 58):
        c, y = R.choice(('#5A3A78', '#3E5A8A', '#7A3A56', '#3E6E5E', '#8A5A3E')), R.randint(-14, 14)
        art += [p.fill(f'M{x-40} 120C{x-40} {y-70} {x+40} {y-70} {x+40} 120Z', c), p.oval(x, y-96, 31, 33,
            mix(c, '#FFB890', .25), True)]
        if R.random() < .35:
            art.append(p.wire(f'M{x+26} {y-50}L{x+44} {y-150}', c, 15))
        elif R.random() < .5:
            art.append(p.fill(f'M{x-40} {y-104}H{x+40}L{x+18} {y-156}H{x-18}Z', '#E8B45E'))
    return ''.join(art)


@place('raid', sky=('#14082E', '#3E1460', '#8A2E8A', '#F05E7A'), land='#6A4A7E', path='#9A7EA8', haze='#5E2E74',
    ambient='#E4CCF2')
def storm_gate(s):
    s.air('#6E2E80', .7, stars=90, cover=1.5)
    s.ridge(720, 260, 11, s.shades(460, 740, s.lit('#A83E8E', .4), s.lit('#4A1E66', .5)), True)
    for x, y, size in ((240, 520, .7), (820, 400, .9), (1450, 600, .8), (1800, 420, .5), (2800, 430, .6),
        (3180, 580, .9), (3760, 420, .8), (4260, 600, .6)):
        s.put(island, x, y, size, .12)
    s.put(portal, 2270, 990, 2.3, 0, '#6A4A9A', '#E05EF0', reach=260, shadow=0)
    s.ridge(960, 60, 13, s.lit('#5A3470', .12), True)
    for x in (700, 1640, 2960, 3900):               # lightning
        d = f'M{x} 206l-40 150l44 10l-70 170l50 8l-60 190'
        s.free(''.join(f'<path d="{d}" fill="none" stroke="{c}" stroke-width="{w}" stroke-linejoin="round" '
            f'opacity="{o}"/>' for c, w, o in (('#F0A0FF', 26, .18), ('#F0A0FF', 9, .7),
            ('#FFFFFF', 4, 1))), x-150, x+60)
    s.ridge(1004, 20, 13, s.shades(980, 1080, s.lit('#7A568E'), s.lit('#5A3E74')), True)
    s.line_up(1046, (crystal, 200, 1.3), (brazier, 520, 1), (bare_tree, 860, 1.1), (tombstone, 1180, 1.1),
        (crystal, 1460, 1.1), (brazier, 1780, 1.1), (brazier, 2760, 1.1), (crystal, 3060, 1.3), (boulder, 3360, 1),
        (bare_tree, 3660, 1.1), (brazier, 3980, 1), (crystal, 4300, 1.1), tints={crystal: ('#E05EF0',),
        bare_tree: ('#E05EF0', '#5A3E80')})
    cobbles(s)
    storm_ring(s, 2270, 1212, '#F0A0FF')
    verge(s, '#5E4272')
    strew(s, ((crystal, '#E05EF0'), stone, boulder, (crystal, '#8CE8FF'), stone), (1460, 1540))
    s.ridge(1630, 46, 13, s.lit('#2E1A46'), True)
    s.sparks(50, '#F0A0FF', (420, 1050), (2.5, 6))


def storm_ring(s, x, y, colour):
    """Light on the ground before the gate, where everybody gathers."""
    s.free(''.join(f'<ellipse cx="{x}" cy="{y}" rx="{r}" ry="{r*.2:g}" fill="{fill}" stroke="{colour}" '
        f'stroke-width="{w}" opacity="{o}"{dash}/>' for r, fill, w, o, dash in ((460, colour, 24, .18, ''),
        (460, 'none', 8, .8, ''), (410, 'none', 16, .45, ' stroke-dasharray="70 34"'), (360, 'none', 6, .7, ''))),
        x-480, x+480)


@place('bridge', sky=('#3E7EC0', '#8ABEE0', '#D8E8E4', '#FFF0D4'), land='#8AA8A0', path='#C9A078', haze='#C4DCE0')
def long_bridge(s):
    s.air()
    s.hills(700, 110, 9, .7)
    s.scatter(pine, 26, (720, 760), (.3, .44), .6, '#5F9480')
    s.water(780, 1090, '#5FA4CC', .08, 60)
    s.put(castle, 1000, 800, 1.1, .4)
    s.put(great_gate, 2270, 1040, 1.7, .04, reach=260)
    s.put(ship, 640, 900, .8, .2)
    s.put(ship, 3500, 930, 1, .12, '#A0654E', '#FFC9B0')
    for x, y in ((420, 520), (1560, 460), (3120, 560), (4200, 480)):
        s.put(gull, x, y, .6, 0, shadow=0)
    s.run(balustrade, 1072, 15, 0, '#D9C4B0')
    for i, x in enumerate(range(9)):
        s.put((banner, lamp_post)[i % 2], 250+i*SPAN/9, 1074, 1.05)
    planks(s)
    shore(s, '#4F94C0')
    s.scatter(lily_raft, 7, (1470, 1580), (.8, 1.2), 0, '#5FB58A', '#FFFFFF', shadow=0)
    s.scatter(boat, 4, (1500, 1580), (1.2, 1.5), 0, shadow=0)


@place('theme', sky=('#2E1A6E', '#7A3EB4', '#F07AB4', '#FFD0A8'), land='#8A9ED0', path='#E4CCE4', haze='#C078C8',
    ambient='#FAEEFF')
def fairground(s):
    s.air('#FFB4D8', .7, stars=90, cover=.8)
    s.hills(720, 50, 9, .66)
    for x, size, depth in ((760, 1.0, .3), (3620, 1.15, .22)):
        s.put(big_wheel, x, 900, size, depth, reach=340)
    s.hills(840, 26, 9, .4)
    for i, x in enumerate((200, 1240, 1620, 2960, 3180, 4260)):
        s.put(tent, x, 960, (.9, .75, 1)[i % 3], .2, ('#E0506E', '#5A8AE0', '#8A5AC8')[i % 3])
    s.put(carousel, 2270, 990, 1.6, .02, reach=260)
    s.ridge(1000, 10, 9, s.shades(980, 1080, s.lit('#A4B0E4'), s.lit('#8490CC')))
    s.line_up(1048, (stall, 260), (balloons, 560), (lamp_post, 820), (tent, 1120, .72), (stall, 1560),
        (lamp_post, 1820), (balloons, 2560), (lamp_post, 2760), (stall, 3040), (tent, 3420, .72), (balloons, 3720),
        (stall, 4040), (lamp_post, 4340), size=1.05, tints={stall: ('#4FB8A8', '#E0804E', '#8A5AC8')}, reach=340)
    slabs(s, ('#FFFFFF', '#D08CC0'), count=36, o=.5)
    lawn(s, '#7E90C8', ('#FFD24A', '#FFFFFF', '#8CF0E0'), (flower_pots, (bush, '#F08DB6', '#FFFFFF'), chest,
        (bush, '#8FA0E8', '#FFD24A')))
    s.sparks(50, '#FFE9A6', (420, 1040), (3, 6))
