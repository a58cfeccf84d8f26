"""What stands in the night pages, under roofs and under the earth."""
from places.buildings import box, candle, gear, window
from places.pen import *
from places.plants import tones


def mangrove(p, R, leaf='#5A6AA8', bark='#3A2E66', glint='#8CF0E0'):
    """Stands on its roots, so as not to touch the ink."""
    roots = ''.join(p.fill(f'M{x*.3-9:.0f} -120C{x*.7-10:.0f} -96 {x-8} -40 {x-10} 6H{x+8}C{x+8} -36 {x*.7+12:.0f} -80 '
        f'{x*.3+11:.0f} -112Z', bark)
        for x in (-110, -62, -16, 40, 92, 128))
    art = [roots, p.fill('M-34 -110C-20 -160 -30 -210 -16 -262H20C22 -210 16 -160 40 -110C20 -96 -20 -96 -34 -110Z',
        bark)]
    for x, y, rx, ry, c in ((-84, -280, 96, 50, shade(leaf)), (92, -296, 104, 54, shade(leaf)),
        (4, -340, 128, 60, leaf), (-20, -358, 84, 34,
        mix(leaf, '#FFFFFF', .2))):
        art.append(p.fill(puff(x, y, rx, ry, 8, .13, R), c, c != mix(leaf, '#FFFFFF', .2)))
    for x in range(-150, 170, 44):
        h = R.randint(50, 130)
        art += [p.stroke(f'M{x} -270v{h}', shade(leaf, .1), 5), p.glow(x, -270+h, 22, glint, .16),
            p.oval(x, -270+h, 7, 9, glint)]
    return ''.join(art)


BOOKS = ('#B5485E', '#5A7FC0', '#4E9E7A', '#D99A3E', '#8A5AB8', '#E8D2A8', '#C96A4E', '#3E5C8A')


def bookcase(p, R, wood='#6E3E52'):
    """As high as the hall, 500 wide; not one shelf is in order."""
    art = [p.fill('M-250 6V-700H250V6Z', wood), p.fill('M-226 -10V-690H226V-10Z', shade(wood, .45), False)]
    for row in range(6):
        y, x = -14-row*114, -220
        while x < 206:
            w, h = R.randint(13, 30), R.randint(66, 96)
            if R.random() < .08:
                x += R.randint(20, 50)
                continue
            w = min(w, 214-x)
            c = R.choice(BOOKS)
            lean = f' transform="rotate({R.choice((-9, 8))} {x} {y})"' if R.random() < .07 else ''
            art.append(f'<g{lean}>'+p.fill(f'M{x} {y}V{y-h}H{x+w-2}V{y}Z', c, False)
                +p.fill(f'M{x} {y-h+14}H{x+w-2}V{y-h+20}H{x}Z', '#F6D98A', False,
                .7)+'</g>')
            x += w
        art.append(p.fill(f'M-232 {y}H232V{y+16}H-232Z', wood, False))
    return ''.join(art)+p.fill('M-264 -690H264V-724H-264Z', mix(wood, '#FFB48A', .2))+p.fill('M-250 6V-700H-230V6ZM230 '
        '6V-700H250V6Z', mix(wood,
        '#FFB48A', .12), False)


def night_window(p, R, frame='#8A5A78', sky='#3E4E9E'):
    """A pointed window with the night behind it, 560 high."""
    return (p.glow(0, -330, 230, '#C8D4FF', .07)+p.fill('M-104 0V-360C-104 -480 -40 -540 0 -580C40 -540 104 -480 104 '
        '-360V0Z', frame)
        +f'<path d="M-84 -18V-356C-84 -464 -34 -516 0 -548C34 -516 84 -464 84 -356V-18Z" fill="{p.colour(sky)}"/>'
        +f'<circle cx="26" cy="-400" r="40" fill="#FFF4D0"/><circle cx="44" cy="-412" r="34" fill="{p.colour(sky)}"/>'
        +''.join(f'<circle cx="{x}" cy="{y}" r="4" fill="#FFF6E0"/>' for x, y in ((-50, -300), (-30, -440), (50, -260),
        (-56, -180), (30, -150)))
        +p.stroke('M0 -540V-18M-84 -130H84M-84 -250H84M-84 -360H84', frame, 10))


def briar(p, R, stem='#3E7A4E', rose='#E0446A'):
    """Thorns that hang down from above, 500 wide, with roses."""
    d = 'M-260 -40C-180 90 -120 60 -60 0C0 -60 60 110 130 60C180 20 210 -10 262 -40'
    art = [p.wire(d, stem, 13), p.wire('M-90 20C-110 90 -70 130 -100 190M120 66C150 120 110 160 140 220', stem, 9)]
    for x, y, a in ((-200, 24, 40), (-150, 62, 100), (-40, -8, 200), (30, 0, 60), (80, 62, 110), (180, 22, 20),
        (-92, 90, 170), (-88, 150, 20), (136, 130,
        0), (132, 190, 180)):
        c, s = math.cos(math.radians(a))*24, math.sin(math.radians(a))*24
        art.append(p.fill(f'M{x-s*.24:.0f} {y+c*.24:.0f}L{x+c:.0f} {y+s:.0f}L{x+s*.24:.0f} {y-c*.24:.0f}Z', stem))
    for x, y, r in ((-118, 66, 24), (56, 30, 20), (-100, 196, 21), (204, 6, 22), (140, 222, 18)):
        art += [p.fill(puff(x, y, r, r, 6, .12, R), rose), p.stroke(f'M{x-r*.5:.0f} {y}a{r*.5:.0f} {r*.5:.0f} 0 1 1 '
            f'{r*.7:.0f} {r*.4:.0f}', shade(rose, .3), 5)]
    return ''.join(art)


def chandelier(p, R, brass='#D99A3E'):
    return (p.stroke('M0 -420V-60', '#4A2E4E', 7)+p.glow(0, -50, 190, '#FFD98A', .1)
        +p.wire('M-120 -40C-80 20 80 20 120 -40M0 -60V4', brass, 11)
        +''.join(candle(p, x, y, 36) for x, y in ((-120, -44), (-46, -2), (46, -2), (120, -44))))


def ladder(p, R, wood='#B5714A'):
    return p.wire('M-60 6L10 -520M20 6L84 -520', wood, 12)+''.join(p.stroke(f'M{-50+k*8.7:.0f} {-30-k*66}H{26+k*8:.0f}',
        wood, 11) for k in range(8))


def ticket_booth(p, R, wood='#8A4E72', cloth='#E0506E', gold='#F6C453'):
    """Where entries are handed out, with rolls of them on the shelves: 520 wide, 640 high."""
    art = [p.fill('M-226 6V-420H226V6Z', wood), p.glow(0, -250, 250, '#FFE0A0', .1),
        p.fill('M-186 -130V-300C-186 -410 186 -410 186 -300V-130Z', '#FFD08A')]
    for y in (-214, -296):
        art.append(p.fill(f'M-184 {y}H184V{y+13}H-184Z', '#A8604E', False))
        for x in range(-160, 170, 46):
            r = R.randint(17, 21)
            art += [p.oval(x, y-r, r, r, R.choice(('#E0506E', '#4FB8A8', '#5A8AE0', '#8A5AC8', '#FFF1DC')), True),
                p.oval(x, y-r, r*.36, r*.36, '#6E3E52')]
    art += [box(p, -246, -140, 492, 32, mix(wood, '#FFC08A', .4)), p.stroke('M-200 -84H-30V-20H-200ZM30 -84H200V-20H30Z',
        mix(wood, '#FFC08A', .3), 8)]
    art += [p.fill(f'M{x} -446H{x+52}L{x+56} -372Q{x+26} -344 {x-4} -372Z', c) for x,
        c in zip(range(-260, 260, 52), [cloth, '#FFF1DC']*5)]
    # The sign is a ticket itself, torn at one end.
    art.append(p.fill('M-150 -600H122L138 -584L122 -568L138 -552L122 -536L138 -520L122 -504L138 -488L122 -472H-150V-510'
        'C-122 -510 -122 -562 -150 -562Z', gold))
    return ''.join(art)+p.stroke('M-84 -584V-488', shade(gold, .3), 6)+p.fill('M20 -584L34 -552L68 -550L42 -528L50 -494L20 '
        '-512L-10 -494L-2 -528L-28 -550L6 -552Z', '#FFF6E0', False)


def velvet_rope(p, R, cloth='#C8386A', brass='#F6C453'):
    """Keeps a queue in order that never comes: 300 wide."""
    posts = ''.join(p.fill(f'M{x-7} 0V-130H{x+7}V0Z', brass)+p.oval(x, -140, 15, 15, brass, True)+p.fill(
        f'M{x-30} 6C{x-26} -14 {x+26} -14 {x+30} 6Z', brass) for x in (-130, 130))
    return p.wire('M-126 -118C-70 -36 70 -36 126 -118', cloth, 17)+posts


def rock_fringe(p, R, rock='#3E5A5E'):
    """The roof of a cave, 470 wide."""
    d, x = 'M-250 -420V-30', -250
    while x < 240:
        w, h = R.randint(34, 76), R.randint(30, 190)
        d += f'L{x+w*.3:.0f} {-30+h*.3:.0f}L{x+w*.5:.0f} {-40+h}L{x+w*.66:.0f} {-30+h*.3:.0f}L{x+w} -30'
        x += w
    return p.fill(d+'L250 -420Z', rock, False)+p.fill('M-250 -420V-110L-160 -80L-60 -116L70 -84L160 -120L250 -110V-420'
        'Z', shade(rock, .2), False)


def pit_bell(p, R, metal='#D99A3E', chain='#6A7E86'):
    """One of the many; hangs on a chain from far above. 200 high."""
    links = ''.join(p.stroke(f'M0 {-206-k*34}v-16', chain, 12 if k % 2 else 7) for k in range(24))
    return (links+p.fill('M-18 -196C-18 -222 18 -222 18 -196Z', shade(metal, .3))
        +p.fill('M-26 -196C-70 -184 -74 -110 -84 -56C-88 -36 -108 -26 -110 -8H110C108 -26 88 -36 84 -56C74 -110 70 '
        '-184 26 -196Z', metal)
        +p.fill('M26 -196C70 -184 74 -110 84 -56C88 -36 108 -26 110 -8H44C56 -70 52 -150 26 -196Z', shade(metal), False)
        +p.stroke('M-84 -50H84M-74 -108H72', shade(metal, .4), 6)+p.oval(0, 4, 21, 18, shade(metal, .45), True)
        +p.stroke('M-56 -140C-52 -164 -46 -174 -36 -180', '#FFF3C0', 9, .85))


def roof_truss(p, R, wood='#7A4E4A'):
    """Beams of an attic, 757 wide, with the slope of the roof behind."""
    return (p.fill('M-378 0V-300L0 -760L378 -300V0Z', mix(wood, '#E0A06A', .4), False)
        +''.join(p.stroke(f'M{x} 0V{-300-(378-abs(x))*1.217:.0f}', mix(wood, '#E0A06A', .22), 5) for x in range(-336,
        370, 56))
        +p.fill('M-400 -270L0 -790L400 -270V-330L0 -850L-400 -330Z', wood)+p.fill('M-396 -296H396V-336H-396Z', wood)
        +p.fill('M-18 -330H18V-770H-18Z', wood)+p.wire('M-190 -330L-14 -560M190 -330L14 -560', wood, 22)
        +p.fill('M-398 6V-330H-362V6ZM362 6V-330H398V6Z', shade(wood, .12)))


def round_window(p, R, frame='#A8704E', moon='#FFF0C0'):
    return (p.glow(0, 0, 210, moon, .1)+p.oval(0, 0, 112, 112, frame, True)+'<circle r="92" fill="#3A4690"/>'
        +f'<circle cx="20" cy="-14" r="52" fill="{moon}"/><circle cx="38" cy="-28" r="10" fill="#E8D29A"/><circle '
        f'cx="6" cy="0" r="8" fill="#E8D29A"/>'
        +p.stroke('M0 -92V92M-92 0H92', frame, 11))


def wardrobe(p, R, wood='#8A4E4A', coat='#7A9EC8'):
    """Its door is open and something has eaten the coats."""
    return (box(p, -120, -330, 240, 334, wood)+p.fill('M-138 -326C-100 -380 100 -380 138 -326Z', wood)
        +p.fill('M-96 -20V-300H96V-20Z', '#3A2038')
        +''.join(p.fill(f'M{x-22} -290C{x-40} -250 {x-34} -150 {x-30} -80L{x-14} -96L{x} -76L{x+16} -98L{x+28} -82'
        f'C{x+34} -150 {x+38} -250 {x+20} -290Z', c)
        for x, c in ((-54, coat), (4, '#C96A7E'), (56, '#E0B86A')))+p.stroke('M-96 -292H96', '#D9A05E', 9)
        +p.fill('M120 -316L206 -350V16L120 2Z', mix(wood, '#FFC08A', .2))+p.oval(192, -160, 8, 10, '#F6C453', True))


def dummy(p, R, cloth='#E8D2B8'):
    """A dressmaker's dummy with a moth-eaten hat."""
    return (p.wire('M0 -100V-20M0 -20L-44 6M0 -20L44 6', '#7A4E4A', 10)+p.fill(
        'M-50 -100C-66 -140 -40 -170 -52 -220C-56 -256 -20 -264 -12 -284H12C20 -264 56 -256 52 -220C40 -170 66 -140 50 '
        '-100Z', cloth)
        +p.fill('M10 -284H12C20 -264 56 -256 52 -220C40 -170 66 -140 50 -100H20C30 -160 20 -220 10 -284Z', shade(cloth),
        False)
        +p.stroke('M0 -270V-106M-48 -190H48', shade(cloth, .3), 5)
        +p.fill('M-60 -290C-30 -304 30 -304 60 -290C40 -282 -40 -282 -60 -290ZM-34 -296C-36 -340 36 '
        '-340 34 -296Z', '#8A5A9E'))


def washing(p, R, a='#E0B8C8', b='#B8C8E8'):
    """Sheets on a line under the roof, 420 wide; light falls through the holes."""
    art = [p.stroke('M-220 -20C-110 14 110 14 220 -20', '#F0DCC0', 5)]
    for x, w, h, c in ((-170, 96, 150, a), (-50, 84, 190, b), (60, 110, 140, '#F6E8D0')):
        art += [p.fill(f'M{x} -2C{x+w*.4:.0f} 8 {x+w*.7:.0f} 8 {x+w} 2L{x+w+6} {h}L{x+w*.74:.0f} {h-20}L{x+w*.5:.0f} '
            f'{h+4}L{x+w*.24:.0f} {h-16}L{x-4} {h}Z', c),
            p.fill(f'M{x+w*.7:.0f} 8L{x+w} 2L{x+w+6} {h}L{x+w*.74:.0f} {h-20}Z', shade(c), False)]
        art += [p.oval(x+R.randint(16, w-16), R.randint(40, h-40), 8, 9, '#5A3448') for _ in range(4)]
    return ''.join(art)


def lake_mirror(p, R, frame='#F6D98A', glass='#C6E6F8'):
    """Half sunk, and what it shows isn't what is there. 520 high."""
    return (p.glow(0, -260, 230, '#DDF0FF', .08)+p.oval(0, -250, 170, 250, frame, True)+p.oval(0, -250, 144, 222, glass,
        True)
        +p.fill('M-140 -214C-90 -250 -50 -226 -10 -262C30 -300 90 -246 142 -236C138 -90 60 -30 0 -28C-70 -30 -134 -100 '
        '-140 -214Z', '#7FB0E0', False)
        +p.fill('M-70 -60L40 -456L86 -430L-24 -40Z', '#FFFFFF', False, .4)+p.oval(0, -512, 30, 30, '#E0506E', True)
        +p.fill('M-40 -500L-84 -524L-60 -486ZM40 -500L84 -524L60 -486Z', frame)
        +p.fill('M-210 10C-130 -20 130 -20 210 10Z', '#FFFFFF', False, .35))


def ember_wheel(p, R, iron='#5A3A46', fire='#FF8A3C'):
    """The mill wheel that grinds sparks. 360 high."""
    return (p.glow(0, -180, 250, fire, .1)+gear(p, 0, -180, 180, iron)+p.oval(0, -180, 118, 118, fire, True)
        +p.oval(0, -180, 96, 96, '#FFD24A')
        +''.join(f'<g transform="translate(0 -180) rotate({a})">'+p.fill('M-11 0H11V-130H-11Z', iron)
        +'</g>' for a in range(0, 360, 45))
        +p.oval(0, -180, 34, 34, iron, True))


def furnace(p, R, stone='#6A4656', fire='#FF9A3C'):
    """A kiln with its mouth open, 320 high."""
    return (p.fill('M-130 6L-104 -190C-96 -260 96 -260 104 -190L130 6Z', stone)
        +p.fill('M40 -240C80 -236 100 -220 104 -190L130 6H64C70 -90 66 -180 40 -240Z',
        shade(stone), False)+p.fill('M-34 -236L-26 -330H26L34 -236Z', stone)+p.glow(0, -350, 70, fire, .2)
        +p.fill('M-24 -328C-36 -370 -4 -376 2 -414C22 -384 36 -360 24 -328Z', fire, False)
        +p.glow(0, -70, 120, fire, .16)
        +p.fill('M-62 0V-80C-62 -140 62 -140 62 -80V0Z', '#FFC95A')
        +p.fill('M-40 0C-50 -40 -20 -50 -16 -90C10 -70 14 -50 20 -70C40 -50 44 -20 36 0Z', '#FF7A3C',
        False)+p.stroke('M-108 -150H-70M-96 -60H-76M70 -170H100M84 -90H112M-60 -206H-20M24 -210H64', shade(stone, .3),
        6))


def drapes(p, R, cloth='#B02E4E', gold='#F6C453'):
    """A curtain gathered to one side, from the top of the page to the boards; 330 wide."""
    art = [p.fill('M-170 -1100H170C150 -700 100 -420 -20 -300C40 -200 30 -90 60 10H-170Z', cloth)]
    for x, c in ((-130, .2), (-70, .12), (-10, .24), (60, .14)):
        art.append(p.fill(f'M{x} -1100H{x+34}C{x+20} -720 {x*.6-10:.0f} -430 {x*.3-70:.0f} -300C{x*.4-60:.0f} -180 '
            f'{x*.5-40:.0f} -90 {x*.6-40:.0f} 8H{x*.6-66:.0f}C{x*.5-70:.0f} -100 '
            f'{x*.4-84:.0f} -200 {x*.3-90:.0f} -300C{x*.6-40:.0f} -440 {x-10} -700 {x} -1100Z', shade(cloth, c), False))
    return ''.join(art)+p.fill('M-172 -330C-120 -316 -60 -308 -12 -322L-6 -276C-60 -260 -130 -268 -172 -284Z',
        gold)+p.fill('M-170 -8H64V14H-170Z', gold)


def flat_tree(p, R, leaf='#6FAE5A', back='#C98F5E'):
    """Painted on board; a lath holds it up."""
    return (p.fill('M58 6L20 -210L34 -214L84 6Z', shade(back, .2))+p.fill('M-22 4V-150H22V4Z', '#A0654E')
        +p.fill('M-96 -140C-130 -170 -110 -230 -66 -228C-60 '
        '-280 20 -300 50 -256C100 -262 130 -200 96 -160C80 -120 -60 -110 -96 -140Z', leaf)
        +p.stroke('M-60 -176C-50 -220 0 -240 40 -214', mix(leaf, '#FFFFFF',
        .4), 9)+p.fill('M-60 4H60V-12H-60Z', back)+p.stroke('M-104 -150C-134 -176 -110 -236 -66 -234', '#FFF6E0', 5,
        .7))


def on_string(draw, length=900):
    """The same thing, but it hangs from the flies."""
    def hung(p, R, *colours):
        return p.stroke(f'M0 {-length}V0', '#FFF6E0', 3, .7)+draw(p, R, *colours)
    hung.__name__ = 'hung_'+draw.__name__
    return hung


def board_cloud(p, R, c='#FFF6E6'):
    return p.fill('M-110 30C-140 10 -120 -24 -84 -20C-80 -60 -20 -70 4 -40C40 -70 90 -40 84 -8C120 -10 130 24 100 32Z',
        c)+p.stroke('M-76 10C-64 -6 -50 -8 -40 0M10 '
        '-6C24 -20 44 -18 52 -4', shade(c, .16), 6)


def board_sun(p, R, c='#FFD24A'):
    rays = ' '.join(f'{"M" if i == 0 else "L"}{math.cos(i*math.pi/12)*(110 if i % 2 else 76):.0f} '
        f'{math.sin(i*math.pi/12)*(110 if i % 2 else 76):.0f}' for i in range(24))
    return p.fill(rays+'Z', '#FF9F4A')+p.oval(0, 0, 66, 66, c, True)+p.stroke('M-26 -10q8 -10 16 0M12 -10q8 -10 16 0'
        'M-22 18q22 20 46 0', '#8A4A2E', 6)


def board_star(p, R, c='#FFE08A'):
    d = ''.join(f'{"M" if i == 0 else "L"}{math.sin(i*math.pi/5)*(54 if i % 2 == 0 else 24):.0f} '
        f'{-math.cos(i*math.pi/5)*(54 if i % 2 == 0 else 24):.0f}' for i in range(10))
    return p.fill(d+'Z', c)


def footlight(p, R, brass='#E0A04A'):
    return p.glow(0, -36, 90, '#FFE9A0', .18)+p.fill('M-40 4C-44 -40 44 -40 40 4Z', brass)+p.fill('M-28 -22C-20 -50 20 '
        '-50 28 -22Z', '#FFF3C0', False)


def audience(p, R, dark='#2A1030'):
    """Heads in the first rows, 420 wide: hats, ears and one raised hand."""
    art = []
    for i, x in enumerate(range(-180, 200, 72)):
        y, r = R.randint(-16, 10), R.randint(34, 42)
        art += [p.fill(f'M{x-r-16} 90C{x-r-10} 40 {x+r+10} 40 {x+r+16} 90Z', dark, False), p.oval(x, y, r, r, dark)]
        kind = R.randrange(5)
        if kind == 0:
            art.append(p.fill(f'M{x-r-12} {y-20}H{x+r+12}V{y-32}H{x+26}V{y-88}H{x-26}V{y-32}H{x-r-12}Z', dark, False))
        elif kind == 1:
            art += [p.oval(x+s*r*.7, y-r*.9, 16, 18, dark) for s in (-1, 1)]
        elif kind == 2:
            art.append(p.fill(f'M{x-r+4} {y-16}L{x+6} {y-96}L{x+r-4} {y-16}Z', dark, False))
        elif kind == 3:
            art.append(p.fill(f'M{x-r*1.7:.0f} {y-14}C{x-r*1.4:.0f} {y-74} {x+r*1.4:.0f} {y-74} {x+r*1.7:.0f} {y-14}Z',
                dark, False))
    return ''.join(art)


def apple_tree(p, R, leaf='#7E9A44', bark='#5E4A5E', fruit='#E0504A'):
    """Old, hollow and not pleased; light in its eyes."""
    dark, base, light_, _ = tones(leaf)
    art = [p.fill('M-74 8C-36 -16 -40 -80 -34 -130C-70 -160 -110 -170 -140 -220L-120 -228C-90 -190 -50 -176 -22 -176'
        'L-30 -240H-6L4 -184C30 -190 70 -200 100 '
        '-250L120 -240C100 -190 66 -160 40 -140C44 -80 46 -20 88 8C50 2 40 14 6 4C-30 14 -40 0 -74 8Z', bark),
        p.fill('M10 -150L40 -140C44 -80 46 -20 88 8C60 4 50 6 36 8C20 -40 16 -100 10 -150Z', shade(bark), False)]
    for x, y, rx, ry in ((-116, -262, 92, 56), (112, -280, 96, 60), (0, -316, 118, 66)):
        art += [p.fill(puff(x, y, rx, ry, 8, .13, R), dark), p.fill(puff(x-10, y-12, rx*.78, ry*.72, 7, .13, R), base,
            False),
            p.fill(puff(x-24, y-24, rx*.44, ry*.36, 6, .14, R), light_, False)]
    art += [p.oval(x, y, 14, 14, fruit, True)+p.oval(x-4, y-5, 4, 4, '#FFD0C0') for x, y in ((-160, -236), (-80, -228),
        (-30, -280), (50, -250), (140, -238), (90, -310),
        (-120, -296))]
    eyes = p.glow(-4, -100, 70, '#FFE45E', .12)+p.fill('M-30 -112L-6 -100C-8 -86 -26 -88 -30 -112ZM24 -112L4 -100C6 '
        '-86 22 -88 24 -112Z', '#FFE45E')
    return ''.join(art)+eyes+p.fill('M-24 -60C-10 -74 10 -74 22 -60C18 -40 10 -34 0 -40C-8 -32 -20 -38 -24 -60Z',
        '#2A1B3D')


def basket(p, R, wicker='#C98F5E', fruit='#E0504A'):
    return (''.join(p.oval(x, y, 21, 20, fruit, True) for x, y in ((-36, -68), (2, -80), (38, -68), (-14, -62),
        (20, -60)))+p.fill('M-70 -62H70L54 4H-54Z', wicker)
        +p.stroke('M-64 -40H64M-60 -18H60', shade(wicker, .24), 6)+p.wire('M-62 -60C-50 -140 50 -140 62 -60', wicker,
        8))


def ironclad(p, R, hull='#7A6A86', rust='#C9693E'):
    """A ship that fell asleep on the sand, 700 wide; lamps still burn in her."""
    art = [p.stroke('M-60 -250V-420M-60 -420L-220 -200M-60 -420L150 -210', '#5A4A66', 6), box(p, -150, -250, 120, 120,
        shade(hull, .1)), box(p, 20, -330, 74, 200, rust),
        box(p, 130, -290, 66, 160, rust), p.fill('M12 -330H102V-306H12ZM122 -290H204V-268H122Z', '#3A3046'),
        p.fill('M-350 -140C-320 -40 -290 10 -260 30H280C320 -20 340 -90 366 -170C220 -120 -180 -110 -350 -140Z', hull),
        p.fill('M-320 -60H346C330 -20 310 10 280 30H-260C-284 10 -304 -20 -320 -60Z', rust, False)]
    art += [p.glow(x, -92, 34, '#FFC25A', .16)+p.oval(x, -92, 15, 15, '#FFC25A', True) for x in range(-240, 280, 74)]
    art += [p.stroke(f'M{x} -56v{R.randint(20, 70)}', shade(rust, .2), 8, .7) for x in range(-290, 300, 40)]
    return '<g transform="rotate(-7)">'+''.join(art)+window(p, -112, -170, '#FFC25A', 30, 40)+window(p, -66, -170,
        '#FFC25A', 30, 40)+'</g>'


def gantry(p, R, iron='#8A6A6E'):
    """A dock crane, 480 high."""
    return (p.wire('M-120 6L-70 -420M120 6L70 -420M-108 -100H108M-94 -220H94M-80 -340H80M-108 -100L94 -220M108 -100'
        'L-94 -220', iron, 12)
        +p.wire('M-140 -420H360M-70 -420L0 -500L70 -420M0 -500L340 -424', iron, 13)+p.stroke('M300 -414V-260',
        '#4A4056', 6)+p.fill('M262 -262H338V-190H262Z', '#C9693E'))


def buoy(p, R, paint_='#E0604A'):
    return (p.wire('M-34 -56L-8 -170M34 -56L8 -170M-24 -100H24', '#6A6480', 9)+p.glow(0, -190, 60, '#FFC25A', .2)
        +p.oval(0, -186, 17, 19, '#FFC25A', True)
        +p.fill('M-74 -10C-70 -66 70 -66 74 -10C60 22 -60 22 -74 -10Z', paint_)
        +p.fill('M-76 -26C-40 -16 40 -16 76 -26V-6C40 4 -40 4 -76 -6Z', '#FFF1DC', False))


def paper_hill(p, R, paper='#CDB8EC'):
    """A mountain folded from one sheet, 620 wide, 380 high."""
    light_, dark = mix(paper, '#FFFFFF', .45), shade(paper, .16)
    return (p.fill('M-310 6L-170 -210L-90 -130L10 -380L120 -190L190 -270L320 6Z', paper, False)
        +p.fill('M10 -380L120 -190L60 6H-60Z', dark, False)
        +p.fill('M10 -380L-60 6L-150 6L-90 -130Z', light_, False)+p.fill('M-170 -210L-150 6L-90 -130Z', dark, False)
        +p.fill('M190 -270L320 6H230Z', dark, False)+p.fill('M190 -270L230 6H60L120 -190Z', light_, False))


def paper_fir(p, R, paper='#B79BE8'):
    """A fan-folded tree."""
    art = [p.fill('M-12 4V-44H12V4Z', '#C98F9E')]
    for y, w, h in ((-36, 90, 96), (-100, 70, 90), (-160, 50, 96)):
        art += [p.fill(f'M0 {y-h}L{w} {y}H{-w}Z', paper)]+[p.fill(f'M0 {y-h}L{-w+k*w*.5:.0f} {y}H{-w+(k+.5)*w*.5:.0f}Z',
            mix(paper, '#FFFFFF', .4) if k < 2 else shade(paper, .14),
            False) for k in range(4)]
    return ''.join(art)


def string_star(p, R, c='#FFE9A0'):
    """Cut from a letter; hangs on a thread."""
    return p.stroke('M0 -700V-40', '#FFF6E0', 3, .6)+p.glow(0, 0, 84, c, .12)+board_star(p, R,
        c)+p.fill('M0 -54L13 -19L0 0ZM51 -17L23 7L0 0ZM-51 -17L-15 -19L0 0Z', '#FFFFFF', False,
        .5)


def giant_moon(p, R, paper='#FFF3DC'):
    """The moon, folded, lit from within; 620 high."""
    return (p.stroke('M40 -1100V-560', '#FFF6E0', 5, .7)+p.glow(20, -300, 420, '#FFF0C0', .1)
        +p.fill('M60 -600L-90 -560L-210 -450L-250 -300L-220 -150L-110 -40L50 0L170 -40L60 -96L-20 -190L-44 -310L-10 '
        '-440Z', paper)
        +p.fill('M-90 -560L-210 -450L-10 -440ZM-250 -300L-220 -150L-44 -310ZM-110 -40L50 0L-20 -190Z', shade(paper, .1),
        False)
        +p.fill('M-210 -450L-250 -300L-44 -310L-10 -440Z', mix(paper, '#FFFFFF', .7), False)
        +p.fill('M-220 -150L-110 -40L-20 -190L-44 -310Z', mix(paper, '#F0B8D0', .2), False)
        +p.stroke('M-150 -350q20 14 42 2M-110 -230q34 10 56 -14', '#8A5A78', 8))


def paper_wave(p, R, paper='#E6DAF8'):
    """One crest of a sea cut from paper, 420 wide."""
    return p.fill('M-220 120V0C-180 -50 -110 -50 -70 0C-30 -50 40 -50 80 0C110 -46 180 -50 220 0V120Z', paper,
        False)+p.stroke(
        'M-220 0C-180 -50 -110 -50 -70 0C-30 -50 40 -50 80 0C110 -46 180 -50 220 0', mix(paper, '#FFFFFF', .6), 8)


def sketch(draw, ink='#6A58A8'):
    """The same thing before it was coloured: only its lines are there."""
    import re

    def lines(p, R, *colours):
        art = draw(Pen('#FFFFFF', '#FFFFFF', 0, ink, 5), R, *colours)
        art = re.sub(r'fill="#[0-9A-Fa-f]{6}"', 'fill="#FFFBF0"', art)
        art = re.sub(r'(<(?:path|ellipse|circle)(?![^>]*stroke)[^>]*)fill="#FFFBF0"', r'\1fill="none"', art)
        return re.sub(r'stroke="#[0-9A-Fa-f]{6}"', f'stroke="{p.colour(ink)}"', art)
    lines.__name__ = 'sketch_'+draw.__name__
    return lines


def pencil(p, R, paint_='#F6C453'):
    """Left behind at the edge of the page, 520 long."""
    return (p.fill('M-260 -26L160 -26L260 0L160 26H-260Z', '#F0D2A8')+p.fill('M-190 -26H170V-9H-190Z',
        mix(paint_, '#FFFFFF', .3), False)+p.fill('M-190 -9H176V10H-190Z', paint_,
        False)+p.fill('M-190 10H170V26H-190Z', shade(paint_), False)+p.fill('M226 -9L260 0L226 9Z', '#3A2E7E')
        +p.fill('M-222 -26H-190V26H-222Z', '#A9B6CF')
        +p.fill('M-262 -26H-222V26H-262C-276 20 -276 -20 -262 -26Z', '#FF8E9E'))
