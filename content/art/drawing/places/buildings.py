"""Landmarks: what makes a place known from afar. Each stands on 0,0 and is 200 to 400 high."""
from places.pen import *


def box(p, x, y, w, h, c, line=True):
    """A wall with its shaded right side."""
    return p.fill(f'M{x} {y}H{x+w}V{y+h}H{x}Z', c, line)+p.fill(f'M{x+w*.58:.0f} {y}H{x+w}V{y+h}H{x+w*.58:.0f}Z',
        shade(c), False)


def gable(p, x, y, w, h, c, over=10):
    """A pointed roof over a wall that ends at y."""
    return (p.fill(f'M{x-over} {y}L{x+w/2:.0f} {y-h}L{x+w+over} {y}Z', c)
        + p.fill(f'M{x+w/2+2:.0f} {y-h+2}L{x+w+over} {y}H{x+w*.6:.0f}Z', shade(c), False))


def window(p, x, y, c='#FFD98A', w=16, h=26):
    return p.fill(f'M{x-w/2:.0f} {y}V{y-h*.6:.0f}C{x-w/2:.0f} {y-h:.0f} {x+w/2:.0f} {y-h:.0f} {x+w/2:.0f} '
        f'{y-h*.6:.0f}V{y}Z', c)


def flag(p, x, y, c='#F2787A', pole=30):
    return p.stroke(f'M{x} {y}V{y-pole}', '#7A6A9E', 4)+p.fill(
        f'M{x+2} {y-pole-2}L{x+30} {y-pole+7}L{x+2} {y-pole+16}Z', c, False)


def house(p, R, wall='#E9C8A8', roof=None):
    """A narrow town house; streets are made of them."""
    roof = roof or shade(wall, .36)
    art = [box(p, -78, -196, 156, 200, wall), gable(p, -78, -196, 156, 100, roof, 14),
        box(p, 30, -296, 24, 54, shade(wall, .2)), window(p, -36, 4, '#7A4B5E', 40, 76)]
    art += [window(p, x, y, '#FFE08A', 30, 40) for x, y in ((36, -40), (-36, -116), (36, -116), (0, -208))]
    return ''.join(art)+p.stroke('M-78 -86H78', shade(wall, .24), 7)


def castle(p, R, wall='#C9D6EC', roof='#7590D4'):
    art = []
    for x, w, h in ((-92, 44, 120), (92, 44, 132), (-40, 50, 170), (44, 46, 150), (0, 64, 210)):
        art += [box(p, x-w//2, -h, w, h+20, wall), gable(p, x-w//2, -h, w, 62, roof), flag(p, x, -h-58),
            window(p, x, -h+48, '#6F86C0')]
    return ''.join(art)+box(p, -130, -56, 260, 80, wall)+window(p, 0, 24, '#6F86C0', 44, 66)


def windmill(p, R, wall='#EDE4EE', roof='#E5705F'):
    art = [p.fill('M-52 0L-34 -190H34L52 0Z', wall), p.fill('M10 0L8 -190H34L52 0Z', shade(wall), False),
        p.fill('M-44 -186C-40 -236 40 -236 44 -186Z', roof), window(p, 0, 0, '#8A6F8E', 28, 62),
        window(p, 0, -112, '#8A6F8E', 22, 30)]
    for a in (20, 110, 200, 290):
        art.append(f'<g transform="translate(0 -196) rotate({a})">'+p.fill('M-5 0H5V-176H-5Z', '#A5838A', False)
            +p.fill('M5 -40H46V-170H5Z', '#FFF4DE') + p.stroke('M5 -74H46M5 -106H46M5 -138H46M25 -40V-170', '#D6B8B0',
            4)+'</g>')
    return ''.join(art)+p.oval(0, -196, 13, 13, '#C98F7C', True)


def barn(p, R, wall='#E0614F', roof='#8A5A6E'):
    return (box(p, -110, -120, 220, 124, wall)+p.fill('M-126 -116L-84 -186L0 -224L84 -186L126 -116Z', roof)
        +p.fill('M4 -222L84 -186L126 -116H64Z', shade(roof), False) + p.fill('M-40 4V-80H40V4Z', '#FFF1DC')
        +p.stroke('M-36 0L36 -76M-36 -76L36 0', wall, 7)+p.fill('M-20 -130V-164H20V-130Z', '#5A3C4E')
        + box(p, 118, -196, 64, 200, '#C9B8D6')+p.fill('M110 -194C112 -240 188 -240 190 -194Z', '#8FA9D6'))


def hive(p, R, wall='#F4B93E', roof='#C97B2B'):
    """A beehive as big as a hall, honey running down."""
    art = []
    for i, (w, y) in enumerate(((74, -250), (112, -200), (136, -146), (144, -90), (128, -34))):
        art += [p.fill(f'M{-w} {y+30}C{-w-14} {y-26} {-w+10} {y-32} 0 {y-32}C{w-10} {y-32} {w+14} {y-26} {w} '
            f'{y+30}C{w*.5:.0f} {y+44} {-w*.5:.0f} {y+44} {-w} {y+30}Z', wall),
            p.fill(f'M{w*.3:.0f} {y-28}C{w-10} {y-30} {w+12} {y-24} {w-2} {y+29}C{w*.7:.0f} {y+38} {w*.4:.0f} '
            f'{y+40} {w*.2:.0f} {y+40}Z', shade(wall), False)]
    return (''.join(art)+p.oval(-8, -70, 36, 40, '#6B3A2E', True)
        +p.fill('M-90 -196C-80 -226 -20 -240 10 -232C0 -210 -14 -214 -18 -176C-22 -150 -40 -150 -40 -178C-44 -200 '
        '-56 -190 -60 -160C-66 -140 -80 -150 -78 -172Z', '#FFD96A'))


def pagoda(p, R, wall='#F2E4C8', roof='#3FA08A'):
    """A tea house on stilts in the water."""
    art = [p.stroke(f'M{x} 30V-40', '#8A5A5E', 11) for x in (-76, -28, 28, 76)]
    art += [p.fill('M-106 -40H106V-54H-106Z', '#B5714A'), box(p, -70, -120, 140, 68, wall),
        window(p, -34, -62, '#FFD98A', 26, 44), window(p, 14, -62, '#FFD98A', 26, 44)]
    for w, y, h in ((130, -112, 56), (86, -178, 52)):
        art.append(
            p.fill(f'M{-w} {y+8}C{-w*.6:.0f} {y-6} {-w*.4:.0f} {y-h+10} {-w*.3:.0f} {y-h}H{w*.3:.0f}C{w*.4:.0f} '
            f'{y-h+10} {w*.6:.0f} {y-6} {w} {y+8}C{w*.4:.0f} {y+2} {-w*.4:.0f} {y+2} {-w} {y+8}Z', roof))
        if w == 130:
            art.append(box(p, -44, -206, 88, 40, wall))
    return ''.join(art)+p.fill('M-8 -228L0 -262L8 -228Z', '#F6C453')


def mushroom_house(p, R, wall='#F6E2C8', roof='#D95A8E'):
    return (p.fill('M-70 4C-60 -60 -64 -100 -66 -140H66C64 -100 60 -60 70 4Z', wall)
        +p.fill('M20 -140H62C60 -100 58 -60 66 2H24C16 -40 18 -90 20 -140Z', shade(wall), False)
        + p.fill('M-170 -126C-160 -240 -70 -296 4 -296C90 -296 162 -236 172 -126C80 -96 -80 -96 -170 -126Z', roof)
        + ''.join(p.oval(x, y, rx, ry, '#FFF1DC') for x, y, rx,
        ry in ((-78, -204, 30, 24), (30, -248, 36, 20), (110, -180, 22, 26), (10, -160, 26, 14)))
        + window(p, 0, 4, '#8A5338', 42, 76)+window(p, 42, -76)+window(p, -44, -70)
        +box(p, 70, -322, 26, 70, '#B07A8E'))


def crane(p, R, wall='#B5714A', roof='#F6C453'):
    """A wooden crane that lifts a block of stone."""
    return (p.wire('M-60 4L-20 -250L20 4M-48 -70H8M-40 -130H0M-32 -190H-8', wall, 12)
        +p.wire('M-80 -210L190 -300', wall, 13)+p.wire('M-20 -250L-80 -210M-20 -250L120 -276', wall, 7)
        + p.stroke('M178 -294V-170', '#5A4A6E', 5)+p.fill('M138 -170H218V-104H138Z', '#A39AC4')
        +p.fill('M186 -170H218V-104H180Z', '#776CA3', False)+box(p, -112, -214, 40, 46, roof))


def ice_gate(p, R, wall='#BFE8FA', roof='#FFFFFF'):
    """A frozen arch with icicles."""
    return (p.fill('M-160 4L-150 -180L-104 -262L10 -300L116 -250L152 -160L164 4H92L84 -130L40 -190L-30 -196L-78 '
        '-140L-88 4Z', wall) + p.fill('M40 -288L116 -250L152 -160L164 4H122L112 -150Z', shade(wall, .2), False)
        +p.fill('M-150 -180L-104 -262L10 -300L116 -250L128 -222L60 -248L-6 -262L-84 -224L-120 -160Z', roof, False)
        + ''.join(p.fill(f'M{x-9} {y}L{x} {y+h}L{x+9} {y}Z', '#E6F8FF') for x, y,
        h in ((-50, -176, 54), (-14, -194, 66), (24, -192, 48), (56, -172, 40))))


def lighthouse(p, R, wall='#FFF6EC', roof='#E0614F'):
    art = [p.fill('M-46 4L-30 -250H30L46 4Z', wall)]
    art += [p.fill(f'M{-44+k*3} {-20-k*44}H{44-k*3}L{41-k*3} {-56-k*44}H{-41+k*3}Z', roof, False) for k in (0, 2, 4)]
    return (''.join(art)+p.fill('M8 4L6 -250H30L46 4Z', '#3A2166', False, .2)
        +p.fill('M-44 -250H44V-264H-44Z', '#7A6A9E')+p.fill('M-24 -264V-306H24V-264Z', '#FFE08A')
        + p.fill('M-32 -304C-24 -336 24 -336 32 -304Z', roof)+p.glow(0, -286, 90, '#FFE9A6', .16))


def ship(p, R, wall='#B5714A', roof='#FFF1DC'):
    return (p.wire('M-30 -50V-250M60 -50V-210', '#8A5A5E', 9)
        +p.fill('M-40 -240C20 -220 30 -150 -18 -80H-92C-60 -120 -56 -190 -40 -240Z', roof)
        +p.fill('M52 -200C96 -180 104 -130 70 -80H14C36 -110 44 -160 52 -200Z', roof)
        + p.fill('M-150 -62L-120 4H110L150 -70C60 -50 -60 -46 -150 -62Z', wall)
        +p.fill('M-136 -34H134L110 4H-120Z', shade(wall), False)+flag(p, -30, -248))


def clock_tower(p, R, wall='#D9A86A', roof='#3FA08A'):
    hands = p.stroke('M0 -232V-262M0 -232L20 -222', '#4B3A5E', 7)
    return (box(p, -58, -190, 116, 194, wall)+box(p, -70, -296, 140, 110, wall)+gable(p, -70, -296, 140, 96, roof, 14)
        +p.oval(0, -236, 46, 46, '#FFF6E0', True)+hands + gear(p, 84, -150, 40, '#B5714A')
        +gear(p, -84, -96, 30, '#F6C453')+window(p, 0, 4, '#5A3C4E', 40, 74)+window(p, 0, -110, '#FFD98A', 24, 40))


def gear(p, x, y, r, c):
    """A toothed wheel."""
    d = ''
    for i in range(10):
        for j, (turn, k) in enumerate(((-.26, .8), (-.16, 1), (.16, 1), (.26, .8))):
            a = 2*math.pi*(i+turn)/10
            d += f'{"L" if d else "M"}{x+math.cos(a)*r*k:.0f} {y+math.sin(a)*r*k:.0f}'
    return p.fill(d+'Z', c)+p.oval(x, y, r*.36, r*.36, shade(c, .4), True)


def glasshouse(p, R, wall='#CFF3EC', roof='#FFFFFF'):
    ribs = 'M-150 0C-150 -120 -60 -180 0 -180C60 -180 150 -120 150 0M0 -180V0M-80 -152V0M80 -152V0M-146 -60H146M-118 -116H118'
    return (p.fill('M-150 4C-150 -120 -60 -184 0 -184C60 -184 150 -120 150 4Z', wall)
        +p.fill('M40 -176C90 -160 150 -110 150 4H90C92 -70 80 -130 40 -176Z', shade(wall, .18), False)
        + ''.join(p.oval(x, -20, 30, 28, c) for x, c in ((-104, '#6FC27A'), (-40, '#F08DB6'), (30, '#6FC27A'),
        (100, '#FFC93F')))+p.stroke(ribs, roof, 7) + box(p, -26, -222, 52, 42, wall)
        +gable(p, -26, -222, 52, 34, '#F08DB6'))


def great_gate(p, R, wall='#B9AEDC', roof='#4F6FD0'):
    art = [box(p, -110, -210, 220, 214, wall)]
    for x in (-150, 86):
        art += [box(p, x, -270, 64, 274, wall), gable(p, x, -270, 64, 84, roof, 12), flag(p, x+32, -350),
            window(p, x+32, -180, '#4B3A7E', 20, 40)]
    art += [p.fill(f'M{x} -210V-234H{x+26}V-210Z', wall) for x in (-74, -28, 18)]
    art += [p.fill('M-58 4V-90C-58 -150 58 -150 58 -90V4Z', '#6B4456'),
        p.stroke('M-28 0V-128M0 0V-134M28 0V-128M-56 -40H56M-56 -84H56', '#F6C453', 5),
        p.fill('M-30 -206H30V-150L0 -166L-30 -150Z', '#E0614F')]
    return ''.join(art)


def ink_bottle(p, R, wall='#6A56C8', roof='#C58A52'):
    """It lies on its side and has lost its cork."""
    return (p.fill('M-180 4C-190 -10 -150 -40 -96 -30C-60 -60 40 -30 90 4Z', '#1B1236')
        +f'<g transform="translate(30 -70) rotate(-12)">'
        + p.fill('M-70 -80H100C136 -80 136 80 100 80H-70C-94 70 -94 34 -120 30V-30C-94 -34 -94 -70 -70 -80Z', wall)
        +p.fill('M-60 20H118C116 60 110 76 98 76H-66C-84 66 -82 40 -60 20Z', '#241A3E', False)
        + p.fill('M-122 -36H-140V36H-122Z', mix(wall, '#FFFFFF', .3))+p.fill('M0 -46H70V16H0Z', '#FFF1DC')
        +p.stroke('M-50 -62H70', '#FFFFFF', 9, .5)+'</g>')


def candle(p, x, y, h=44):
    return p.glow(x, y-h-10, 70, '#FFD98A', .18)+p.fill(f'M{x-10} {y}V{y-h}H{x+10}V{y}Z',
        '#FFF1DC')+p.fill(
        f'M{x} {y-h-30}C{x+12} {y-h-12} {x+8} {y-h} {x} {y-h}C{x-8} {y-h} {x-12} {y-h-12} {x} {y-h-30}Z', '#FFB347',
        False)


def great_bell(p, R, wall='#D99A3E', roof='#7A5664'):
    return (p.wire('M-150 4V-300M150 4V-300M-176 -290H176', roof, 20)+p.fill('M-26 -270H26V-244H-26Z', roof)
        + p.fill('M-24 -250C-70 -240 -78 -170 -84 -110C-88 -80 -112 -66 -112 -50H112C112 -66 88 -80 84 -110C78 '
        '-170 70 -240 24 -250Z', wall)
        + p.fill('M30 -248C70 -236 78 -170 84 -110C88 -80 112 -66 112 -50H40C52 -110 50 -190 30 -248Z', shade(wall),
        False)+p.stroke('M-86 -96H86M-78 -150H78', shade(wall, .4), 6)
        + p.oval(0, -40, 22, 20, shade(wall, .45), True)
        +p.stroke('M-58 -190C-52 -214 -44 -224 -32 -232', '#FFF0B8', 9, .8))


def mirror(p, R, wall='#F6C453', roof='#C6E6F8'):
    return (p.fill('M-84 4L-70 -40H70L84 4Z', wall)+p.oval(0, -170, 106, 140, wall, True)
        +p.oval(0, -170, 86, 118, roof, True)+p.fill('M-50 -100L20 -270L52 -250L-24 -72Z', '#FFFFFF', False, .6)
        + p.oval(0, -318, 20, 20, '#E0614F', True))


def ember_mill(p, R, wall='#5A4560', roof='#3A2B48'):
    return (box(p, -120, -140, 190, 144, wall)+gable(p, -120, -140, 190, 90, roof, 14)+box(p, 78, -280, 54, 284, wall)
        +p.glow(105, -292, 90, '#FF8A3C', .24)+p.fill(
        'M80 -282C76 -330 104 -340 100 -372C128 -350 138 -316 130 -282Z', '#FFB347', False)
        + window(p, -70, -50, '#FF9A3C', 34, 52)+window(p, -14, -50, '#FF9A3C', 34, 52)
        +gear(p, -140, -50, 74, '#7A5664')+p.glow(-42, -70, 90, '#FF7A2C', .16))


def hollow_tree(p, R, wall='#7E5A7A', roof='#8FBF4A'):
    return (p.fill('M-120 4C-70 -20 -74 -120 -66 -180H66C74 -120 70 -20 120 4Z', wall)
        +p.fill('M20 -180H64C70 -110 66 -20 110 2H40C20 -60 20 -120 20 -180Z', shade(wall), False)
        + p.fill(puff(0, -250, 190, 110, 11, .14, R), shade(roof, .3))
        +p.fill(puff(-16, -264, 160, 84, 9, .14, R), roof, False)
        +p.fill('M-40 -150C-30 -176 -10 -170 -12 -146C-20 -132 -36 -134 -40 -150ZM14 -146C12 -170 34 -176 42 '
        '-150C38 -134 20 -132 14 -146Z', '#FFE45E') + p.fill(
        'M-46 -96C-30 -110 30 -110 46 -96C40 -50 26 -36 0 -36C-26 -36 -40 -50 -46 -96Z', '#2A1B3D')
        +''.join(p.oval(x, y, 13, 13, '#E0614F', True) for x,
        y in ((-110, -220), (-40, -300), (70, -276), (130, -226))))


def quill(p, R, wall='#FFFFFF', roof='#5A7FC0'):
    """A feather in an inkwell, as high as a tower."""
    return (p.fill('M10 -90C-30 -220 10 -380 130 -440C150 -330 110 -190 34 -90Z', wall)
        +p.fill('M130 -440C150 -330 110 -190 34 -90L22 -92C60 -200 100 -330 130 -440Z', '#D3C6E8', False)
        +p.stroke('M18 -70C40 -200 80 -340 128 -436', '#8A78AE', 6)
        + p.fill('M-110 4C-120 -70 -70 -100 -50 -104V-130H80V-104C100 -100 140 -70 130 4Z', roof)
        +p.fill('M40 -102H80C104 -96 138 -66 128 2H60C66 -40 60 -76 40 -102Z', shade(roof), False)
        +p.fill('M-58 -126H88V-142H-58Z', '#F6C453')+p.stroke('M-82 -30C-80 -56 -64 -74 -48 -80', '#FFFFFF', 9, .6))


def leaning_tower(p, R, wall='#E6DCF0', roof='#E0614F'):
    art = [box(p, -70+k*5, -60-k*62, 140-k*10, 64, wall) for k in range(5)]
    art += [p.fill(f'M{-80+k*5} {-58-k*62}H{80-k*5}V{-70-k*62}H{-80+k*5}Z', '#FFF6E0') for k in range(5)]
    art += [window(p, x, -14-k*62, '#7A6AAE', 18, 34) for k in range(5) for x in (-34+k*2, 0, 34-k*2)]
    return '<g transform="rotate(7)">'+''.join(art)+gable(p, -50, -310, 100, 60, roof)+flag(p, 0, -366)+'</g>'


def stands(p, R, wall='#B9AEDC', roof='#E0614F'):
    """The ring of an arena, full of onlookers."""
    art = []
    for k in range(3):
        y = -40-k*54
        art.append(p.fill(f'M-230 {y+54}V{y}H230V{y+54}Z', mix(wall, '#3A2166', .12*k)))
        art += [p.oval(x+R.randint(-5, 5), y-2, 13, 15,
            R.choice(('#F6BE94', '#9B5DE5', '#7BC950', '#6EC5FF', '#FFC93F', '#F08DB6')))
            for x in range(-206, 220, 38)]
    return ''.join(art)+''.join(flag(p, x, -180, roof, 60) for x in (-210, 0, 200))


def gold_heap(p, R, wall='#F6C453', roof='#E0614F'):
    art = [p.glow(0, -80, 230, '#FFE08A', .12), p.fill(
        'M-220 4C-170 -60 -120 -80 -70 -140C-30 -180 40 -190 80 -130C120 -90 180 -60 220 4Z', wall),
        p.fill('M60 -156C130 -90 180 -60 220 4H80C110 -50 100 -100 60 -156Z', shade(wall), False)]
    for _ in range(26):
        x = R.uniform(-170, 170)
        y = -R.uniform(4, max(8, 130-abs(x)*.7))
        art.append(p.oval(x, y, 15, 9, R.choice(('#FFE08A', '#FFD24A', '#D98E3A'))))
    return ''.join(art)+p.fill('M-20 -180L-34 -222L-10 -204L6 -232L22 -204L46 -222L32 -180Z', '#FFE08A')+p.oval(6,
        -196, 7, 7, roof)


def portal(p, R, wall='#8A78C0', roof='#B58CF5'):
    return (p.glow(0, -130, 220, roof, .14)
        +p.fill('M-130 4V-150C-130 -290 130 -290 130 -150V4H84V-140C84 -230 -84 -230 -84 -140V4Z', wall)
        +f'<path d="M-84 4V-140C-84 -230 84 -230 84 -140V4Z" fill="{roof}"/>'
        + f'<path d="M-50 4V-130C-50 -186 50 -186 50 -130V4Z" fill="{mix(roof, "#FFFFFF", .5)}"/>'
        +''.join(p.stroke(f'M{x} {y}l12 14l-12 14', '#FFE9A6', 6) for x,
        y in ((-112, -60), (100, -60), (-112, -130), (100, -130))))


def armoury(p, R, wall='#7A6A9E', roof='#C8D3EA'):
    def rack(x, tip):
        return p.stroke(f'M{x} -20V-200', '#B5714A', 10)+p.fill(f'M{x-16} -196L{x} {-196-tip}L{x+16} -196Z', roof)
    shields = ''.join(
        p.fill(f'M{x-44} -130C{x-20} -140 {x+20} -140 {x+44} -130C{x+46} -70 {x+20} -44 {x} -34C{x-20} -44 {x-46} '
        f'-70 {x-44} -130Z', c)+p.oval(x, -92, 13, 13, '#F6C453', True) for x,
        c in ((-110, '#E0614F'), (4, '#4F9FE0'), (118, '#7BC950')))
    return box(p, -200, -30, 400, 34, wall)+box(p, -200, -236, 400, 22, wall)+''.join(rack(x, t) for x,
        t in ((-170, 60), (-54, 70), (62, 54), (176, 66)))+shields


def gym(p, R, wall='#E0A070', roof='#E0614F'):
    """A training yard: sandbag, weights, rings."""
    return (p.wire('M-160 4V-270H160V4', '#8A5A5E', 16)+p.stroke('M0 -262V-210', '#5A4A6E', 7)
        +p.fill('M-40 -210H40C50 -150 50 -90 40 -40H-40C-50 -90 -50 -150 -40 -210Z', roof)
        +p.fill('M10 -210H40C50 -150 50 -90 40 -40H14C22 -100 20 -160 10 -210Z', shade(roof), False)
        + p.fill('M-44 -186H44V-160H-44Z', '#FFF1DC')+p.wire('M-220 -30H-90', '#C8D3EA', 9)
        +''.join(p.oval(x, -30, 18, 36, '#5A4A8E', True) for x in (-214, -96))
        +p.stroke('M110 -262V-170M-110 -262V-180', '#5A4A6E', 5)
        + ''.join(f'<circle cx="{x}" cy="{y}" r="24" fill="none" stroke="{p.colour("#F6C453")}" stroke-width="9"/>'
        for x, y in ((110, -146), (-110, -156))))


def carriage(p, R, wall='#7FB8F0', roof='#4F6FD0'):
    return (p.glow(0, -110, 200, '#BFE9FF', .12)+p.fill(
        'M-120 -30C-140 -130 -80 -190 0 -190C80 -190 140 -130 120 -30Z', wall)
        +p.fill('M40 -184C110 -164 136 -110 120 -30H60C80 -90 70 -150 40 -184Z', shade(wall), False)
        + p.fill('M-60 -60V-120H-6V-60ZM12 -60V-120H66V-60Z', '#FFE9A6')
        +p.fill('M-30 -190L0 -236L30 -190Z', '#BFE9FF')
        +''.join(p.oval(x, -16, r, r, '#F6C453', True)+p.oval(x, -16, r*.6, r*.6, roof) for x,
        r in ((-84, 34), (84, 38))))


def ruins(p, R, wall='#D9B98A', roof='#7BC950'):
    art = [p.fill('M-190 4V-22H190V4Z', wall)]
    for x, h in ((-150, 230), (-60, 120), (50, 250), (140, 180)):
        art += [p.fill(f'M{x-24} -22V{-h}L{x-8} {-h+14}L{x+8} {-h-6}L{x+24} {-h+8}V-22Z', wall),
            p.fill(f'M{x+6} -22V{-h+4}L{x+24} {-h+10}V-22Z', shade(wall), False),
            p.stroke(f'M{x-12} -30V{-h+30}', shade(wall, .2), 4)]
    return ''.join(art)+p.fill('M20 -250H176V-282L146 -272L120 -288H20Z',
        wall)+p.fill('M20 -282C40 -300 90 -300 110 -284C100 -270 96 -256 84 -262C70 -250 50 -268 36 -258Z', roof)


def carousel(p, R, wall='#FFF1DC', roof='#F08DB6'):
    art = [p.fill('M-180 4V-24H180V4Z', '#F6C453'), p.stroke('M-150 -24V-170M-50 -24V-180M50 -24V-180M150 -24V-170',
        '#F6C453', 9)]
    art += [p.fill(f'M{x-34} -70C{x-30} -96 {x+10} -96 {x+18} -112L{x+36} -104L{x+26} -70L{x+16} -44H{x+6}L{x} '
        f'-64H{x-16}L{x-24} -44H{x-34}Z', c) for x, c in ((-100, wall), (0, '#6EC5FF'), (100, wall))]
    art += [p.fill(f'M0 -280L{x} -164L{x+72} -164Z', c) for x,
        c in zip(range(-180, 180, 72), (roof, wall, roof, wall, roof))]
    return ''.join(art)+flag(p, 0, -278)+''.join(p.oval(x, -164, 8, 8, '#FFE08A') for x in range(-176, 190, 44))
