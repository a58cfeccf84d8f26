"""What stands in arenas, towers and at the fair."""
from places.buildings import box, flag, gable, window
from places.pen import *


def balustrade(p, R, stone='#E6DCF0'):
    """A stone rail, 303 wide."""
    art = [p.fill('M-152 6V-14H152V6Z', stone), p.fill('M-152 -74H152V-92H-152Z', mix(stone, '#FFFFFF', .3))]
    art += [p.fill(f'M{x-9} -14C{x-18} -34 {x-6} -50 {x-9} -74H{x+9}C{x+6} -50 {x+18} -34 {x+9} -14Z',
        stone) for x in range(-126, 130, 36)]
    return ''.join(art)+p.fill('M-18 -8V-98H18V-8Z', stone)+p.oval(0, -108, 17, 17, mix(stone, '#FFFFFF', .3), True)


def cloud_bank(p, R, c='#FFFFFF'):
    """The upper side of the clouds, 560 wide."""
    d, x = 'M-300 160V10', -300
    while x < 300:
        w = min(R.randint(70, 130), 300-x)
        d += f'a{w/2:.0f} {w*R.uniform(.36, .56):.0f} 0 0 1 {w} {R.randint(-8, 8)}'
        x += w
    return p.fill(d+'V160Z', c, False)+p.stroke('M-210 24q24 -26 56 -12M30 30q30 -30 66 -10', shade(c, .08), 8, .7)


def campanile(p, R, wall='#E6DCF0', roof='#E0614F', light_='#FFE9A6'):
    """The leaning tower from close by: eight rings of arches. 720 high."""
    art = []
    for k in range(7):
        w, y = 150-k*7, -k*94
        art += [box(p, -w, y-94, 2*w, 96, wall)]
        art += [window(p, x, y-14, light_ if R.random() < .5 else shade(wall, .42), 26, 58) for x in range(-w+30, w-16,
            44)]
        art += [p.fill(f'M{-w-14} {y-86}H{w+14}V{y-104}H{-w-14}Z', mix(wall, '#FFFFFF', .45))]
    return '<g transform="rotate(6)">'+''.join(art)+box(p, -76, -740, 152, 82, wall)+gable(p, -76, -740, 152, 74, roof,
        14)+flag(p, 0, -812, roof, 44)+'</g>'


def coins(p, R, gold='#F6C453'):
    """A heap that slid down, 300 wide."""
    art = [p.fill('M-156 8C-120 -20 -96 -66 -40 -72C10 -84 40 -60 70 -52C110 -40 130 -10 160 8Z', gold),
        p.fill('M20 -76C50 -66 64 -56 80 -46C110 -34 130 -10 160 8H60C70 -20 50 -50 20 -76Z', shade(gold), False)]
    art += [p.oval(x, y, 15, 9, c, True) for x, y, c in ((-90, -18, '#FFE08A'), (-40, -44, '#FFE9A6'),
        (4, -64, '#FFE08A'), (44, -34, '#E8A83E'), (90, -12, '#FFE08A'), (-10, -14,
        '#E8A83E'), (-60, -62, '#FFE9A6'))]
    return ''.join(art)+p.fill('M-8 -78L-18 -112L0 -98L10 -118L20 -98L38 -112L28 -78Z', '#FFE08A')


def armour(p, R, steel='#C8D3EA', plume='#E0504A'):
    """On its stand, polished every morning. 230 high."""
    return (p.wire('M0 6V-40M-40 6H40', '#8A5A5E', 11)+p.fill('M-52 -40C-60 -90 -50 -130 -40 -144H40C50 -130 60 -90 52 '
        '-40L24 -26H-24Z', steel)
        +p.fill('M10 -144H40C50 -130 60 -90 52 -40L24 -26H14C26 -70 24 -110 10 -144Z', shade(steel), False)
        +''.join(p.oval(x, -134, 26, 22, steel, True) for x in (-56, 56))
        +p.fill('M-30 -150C-36 -206 36 -206 30 -150Z', steel)+p.fill('M-24 -172H24V-162H-24Z', '#2A1B3D')
        +p.fill('M-6 -198C-10 -236 50 -240 58 -196C44 -210 20 -206 6 -196Z', plume)+p.stroke('M0 -136V-40M-38 -86H38',
        shade(steel, .3), 5))


def colonnade(p, R, stone='#9A8EB8', dark='#3E3458'):
    """Arches of a hall, 505 wide and 640 high."""
    return (p.fill('M-254 6V-660H254V6Z', stone, False)+p.fill('M-170 6V-400C-170 -560 170 -560 170 -400V6Z', dark,
        False)
        +p.stroke('M-170 0V-400C-170 -560 170 -560 170 -400V0', mix(stone, '#FFFFFF', .25), 16)
        +p.fill('M-254 -620H254V-586H-254Z', mix(stone, '#FFFFFF', .2), False)
        +''.join(p.fill(f'M{x} {y}h{R.randint(40, 66)}v24h-{R.randint(40, 60)}z', shade(stone, .12), False) for x,
        y in ((-240, -520), (-236, -420), (-234, -250), (-240, -110),
        (186, -470), (190, -330), (184, -180), (192, -60)))+p.fill('M-254 6V-26H-170V6ZM170 6V-26H254V6Z',
        mix(stone, '#FFFFFF', .2), False))


def grandstand(p, R, wall='#B98A9E', cloth='#E0614F'):
    """One bay of the arena: three rows of onlookers under an awning, 505 wide."""
    art = [p.fill('M-254 6V-400H254V6Z', shade(wall, .4), False)]
    for row, y in enumerate((-236, -156, -76)):
        for i, x in enumerate(range(-226+row % 2*22, 250, 46)):
            c, skin = R.choice(('#9B5DE5', '#6CB85A', '#5AA8E8', '#F0B83E', '#E8709E', '#3EA89A',
                '#E0704A')), R.choice(('#F8C8A0', '#D99A78', '#A8705A'))
            dy, hat = R.randint(-9, 6), R.choice(('#6A3E4E', '#F0C05A', '#E0504A', '#4A3E7A', '#FFF1DC', c))
            art += [p.fill(f'M{x-23} {y+34}C{x-20} {y+dy} {x+20} {y+dy} {x+23} {y+34}Z', c, False),
                p.oval(x, y-10+dy, 17, 18, skin),
                p.fill(f'M{x-20} {y-12+dy}C{x-20} {y-38+dy} {x+20} {y-38+dy} {x+20} {y-12+dy}C{x+8} {y-20+dy} {x-8} '
                f'{y-20+dy} {x-20} {y-12+dy}Z', hat, False),
                p.stroke(f'M{x-6} {y-1+dy}q6 6 12 0', '#6A2E3E', 3)]
            if R.random() < .3:
                art.append(p.stroke(f'M{x+16} {y+12+dy}l12 -44', c, 9))
        art.append(p.fill(f'M-254 {y+30}H254V{y+56}H-254Z', wall, False))
    art += [p.fill(f'M{x} -400H{x+42}L{x+36} -330Q{x+21} -306 {x+4} -330Z', c, False) for x,
        c in zip(range(-254, 250, 42), [cloth, '#FFF1DC']*7)]
    return ''.join(art)+p.fill('M-254 -396H254V-420H-254Z', '#F6C453', False)+p.fill('M-254 -20H254V8H-254Z',
        mix(wall, '#FFFFFF', .2), False)


def island(p, R, rock='#6A4A86', crystal_='#E05EF0'):
    """A piece of the road that the storm tore out; it floats. 300 wide."""
    return (p.glow(0, -10, 150, crystal_, .1)+p.fill('M-150 -20L-90 -40H80L150 -16L90 50L40 70L10 150L-30 80L-90 54Z',
        rock)+p.fill('M60 -40H80L150 -16L90 50L40 70L10 150Z', shade(rock),
        False)+p.fill('M-150 -20L-90 -40H80L150 -16L60 -4L-40 0Z', mix(rock, '#FFFFFF', .25), False)
        +p.fill('M-50 -34L-60 -110L-40 -140L-22 -104L-26 -34ZM10 -36L14 -80L30 -100L42 -74L38 -36Z', crystal_)
        +p.fill('M-50 -34L-60 -110L-40 -140L-42 -34Z', mix(crystal_, '#FFFFFF', .5),
        False))


def big_wheel(p, R, rim='#F6C453', spoke='#E4DCF8'):
    """Turns over the fair, 640 high."""
    art = [p.wire('M-130 6L0 -330L130 6', '#8A6AB0', 18), f'<circle cx="0" cy="-330" r="270" fill="none" '
        f'stroke="{p.colour(rim)}" stroke-width="14"/>',
        f'<circle cx="0" cy="-330" r="236" fill="none" stroke="{p.colour(spoke)}" stroke-width="7"/>']
    for k in range(12):
        a = k*math.pi/6
        x, y = math.cos(a)*270, -330+math.sin(a)*270
        c = ('#FF6B57', '#6EC5FF', '#7BC950', '#F08DB6')[k % 4]
        art += [p.stroke(f'M0 -330L{x:.0f} {y:.0f}', spoke, 6)]+[p.glow(x, y+20, 44, '#FFE9A6', .1),
            p.fill(f'M{x-34:.0f} {y+10:.0f}H{x+34:.0f}L{x+24:.0f} {y+50:.0f}H{x-24:.0f}Z', c),
            p.fill(f'M{x-38:.0f} {y+10:.0f}L{x:.0f} {y-24:.0f}L{x+38:.0f} {y+10:.0f}Z', '#FFF1DC')]
    return ''.join(art)+p.oval(0, -330, 30, 30, rim, True)


def tent(p, R, a='#E0506E', b='#FFF1DC'):
    """Striped, with light inside. 340 high."""
    art = [p.fill(f'M{x} 4L{x*.92:.0f} -150H{(x+52)*.92:.0f}L{x+52} 4Z', c) for x, c in zip(range(-182, 180, 52),
        (a, b, a, b, a, b, a))]
    art += [p.fill(f'M0 -300L{x} -150L{x+58} -150Z', c) for x, c in zip(range(-203, 200, 58), (a, b, a, b, a, b, a))]
    return ''.join(art)+p.glow(0, -50, 110, '#FFE08A', .16)+p.fill('M-44 4L0 -140L44 4Z',
        '#FFE08A')+p.fill('M-44 4L0 -140L-14 4ZM44 4L0 -140L14 4Z', shade(a, .1))+flag(p, 0, -296, '#F6C453', 44)


def balloons(p, R, a='#FF6B57', b='#6EC5FF', c='#FFC93F'):
    return ''.join(p.stroke(f'M0 0Q{x*.3:.0f} {y*.5:.0f} {x} {y+34}', '#FFFFFF', 3, .9)+p.oval(x, y, 32, 38, col, True)
        +p.oval(x-10, y-14, 7, 10, '#FFFFFF') for x, y, col in ((-44, -190, a),
        (34, -220, b), (-4, -270, c), (76, -160, '#7BC950')))


def stall(p, R, cloth='#4FB8A8'):
    """Sells things on sticks."""
    return (p.wire('M-110 4V-190M110 4V-190', '#B07B58', 11)+p.fill('M-116 -70H116V4H-116Z', '#C98F5E')
        +p.stroke('M-106 -40H106M-106 -14H106', '#A06E4E', 5)
        +''.join(p.stroke(f'M{x} -72V-118', '#FFF6E0', 5)+p.oval(x, -130, 17, 17, c, True) for x,
        c in ((-70, '#FF6B57'), (-24, '#F6C453'), (24, '#F08DB6'), (70, '#7BC950')))
        +''.join(p.fill(f'M{x} -232H{x+44}L{x+48} -176Q{x+22} -156 {x-4} -176Z', c) for x,
        c in zip(range(-132, 130, 44), [cloth, '#FFF1DC']*3)))


def punchball(p, R, leather='#E0614F'):
    """A training corner: ball, sack and rings. 340 high."""
    return (p.wire('M-170 6V-330H170V6', '#8A5A5E', 16)+p.stroke('M-80 -322V-250M80 -322V-240', '#5A4A6E', 8)
        +p.fill('M-124 -250H-36C-26 -190 -26 -110 -36 -56H-124C-134 -110 -134 -190 -124 -250Z',
        leather)+p.fill('M-70 -250H-36C-26 -190 -26 -110 -36 -56H-66C-58 -110 -56 -190 -70 -250Z', shade(leather),
        False)+p.fill('M-130 -240H-30V-212H-130Z', '#FFF1DC')
        +p.oval(80, -196, 46, 52, '#F6C453', True)+p.stroke('M46 -214C70 -190 100 -190 118 -220M80 -246V-146',
        '#C27A32', 5))
