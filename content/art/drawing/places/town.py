"""What stands between harbour and castle."""
from places.buildings import box, flag, gable, gear, window
from places.pen import *


def quay_house(p, R, wall='#E9B89A', roof='#8A4A5E', light_='#FFD98A'):
    """A tall house at the waterside: shop below, shutters, a hoist under the gable."""
    w, floors = R.choice((92, 104, 118)), R.choice((3, 3, 4))
    h = 74*floors+30
    art = [box(p, -w, -h, 2*w, h+6, wall), p.stroke(f'M{-w+4} -84H{w-4}', shade(wall, .28), 8)]
    if R.random() < .6:
        art += [p.fill(f'M{-w-12} {-h+4}L{-w*.5:.0f} {-h-60}L0 {-h-96}L{w*.5:.0f} {-h-60}L{w+12} {-h+4}Z', roof),
            p.fill(f'M4 {-h-92}L{w*.5:.0f} {-h-60}L{w+12} {-h+4}H{w*.4:.0f}Z', shade(roof), False),
            p.stroke(f'M0 {-h-30}V{-h+26}', '#5A3C4E', 5)]
    else:
        art += [p.fill(f'M{-w-6} {-h+4}V{-h-24}H{-w*.6:.0f}V{-h-56}H{-w*.25:.0f}V{-h-84}H{w*.25:.0f}V{-h-56}H{w*.6:.0f}'
            f'V{-h-24}H{w+6}V'
            f'{-h+4}Z', mix(wall, roof, .5)), p.oval(0, -h-40, 15, 15, light_, True)]
    shutter = R.choice(('#4F8FA8', '#5E9E7A', '#B5566A', '#E0A04A'))
    for row in range(1, floors):
        for x in (-w*.52, 0, w*.52):
            y = -74*row-34
            art += [p.fill(f'M{x-26:.0f} {y}v-42h9v42zM{x+17:.0f} {y}v-42h9v42z', shutter, False), window(p, x, y,
                light_ if R.random() < .66 else shade(wall, .45), 30, 46)]
    art += [p.fill(f'M{-w+12} 4V-62H{-w*.1:.0f}V4Z', '#6B4456'), p.fill(f'M{w*.08:.0f} -12V-62H{w-12}V-12Z', light_),
        p.fill(f'M{-w-2} -62L{-w-14} -42H{w+14}L{w+2} -62Z', shutter)]
    art += [p.fill(f'M{x} -60L{x-4} -42H{x+14}L{x+12} -60Z', '#FFF6E0', False) for x in range(-w, w, 36)]
    return ''.join(art)


def masts(p, R, hull='#7A4A5E', sail='#FFF1DC'):
    """Ships that lie side by side, sails furled."""
    art = []
    for x, h in ((-150, 330), (-30, 400), (110, 350)):
        art += [p.stroke(f'M{x} -20V{-h}M{x-50} {-h+70}H{x+50}M{x-38} {-h+150}H{x+38}', '#8A5A5E', 8),
            p.stroke(f'M{x} {-h}L{x-74} -40M{x} {-h}L{x+74} -40', '#8A5A5E', 3, .8),
            p.fill(f'M{x-50} {-h+70}q10 24 26 2q12 24 26 0q12 24 26 0q10 20 22 -2z', sail, False),
            flag(p, x, -h+30, '#E0614F', 30)]
    for x, w in ((-150, 110), (110, 120), (-20, 130)):
        art += [p.fill(f'M{x-w} -58L{x-w+24} 8H{x+w-30}L{x+w+6} -64C{x+w*.4:.0f} -46 {x-w*.4:.0f} -44 {x-w} -58Z',
            hull),
            p.stroke(f'M{x-w+12} -36C{x-w*.4:.0f} -26 {x+w*.4:.0f} -26 {x+w-8} -42', '#F6C453', 6)]
    return ''.join(art)


def garland(p, R, light_='#FFC27A', other='#FF8E7A'):
    """Paper lanterns on a rope between two poles, 480 wide."""
    rope = 'M-240 -330C-120 -250 120 -250 240 -330'
    art = [p.wire('M-240 6V-336M240 6V-336', '#7A5664', 11), p.stroke(rope, '#5A3C4E', 5)]
    for i, x in enumerate((-180, -108, -36, 36, 108, 180)):
        y = -330+61*(1-(x/240)**2)
        c = (light_, other)[i % 2]
        art += [p.glow(x, y+34, 60, c, .14), p.stroke(f'M{x} {y:.0f}v14', '#5A3C4E', 4),
            p.fill(f'M{x-14} {y+14:.0f}h28c16 12 16 30 0 44h-28c-16 -14 -16 -32 0 -44z', c),
            p.stroke(f'M{x-20} {y+28:.0f}h40M{x-20} {y+44:.0f}h40', shade(c, .2), 4)]
    return ''.join(art)


def bollard(p, R, iron='#4A3E6A'):
    return (p.fill('M-26 4V-34H26V4Z', iron)+p.fill('M-38 -34C-38 -58 38 -58 38 -34Z', iron)
        +p.stroke('M-30 -20C-10 -8 10 -8 30 -20M-30 -10C-10 2 10 2 30 -10', '#E8C08A', 8))


def piles(p, R, wood='#8A5A5E'):
    """Posts in the water, for boats that stay."""
    return ''.join(p.fill(f'M{x-15} 10V{-h}H{x+15}V10Z', wood)+p.oval(x, -h, 15, 6, mix(wood, '#FFFFFF', .35),
        True) for x, h in ((-22, 66), (20, 92)))+p.stroke(
        'M-40 -34C-10 -24 20 -24 40 -40', '#E8C08A', 8)+p.stroke('M-60 12q30 -8 60 0t60 0', '#FFFFFF', 5, .5)


def sea_stack(p, R, chalk='#F4EFE4', grass='#8FD08A'):
    """A cliff that the sea cut off, 360 wide and 360 high."""
    art = [p.fill('M-180 10L-156 -140L-168 -250L-120 -330L-30 -356L80 -340L140 -290L150 -160L176 10Z', chalk, False),
        p.fill('M80 -340L140 -290L150 -160L176 10H60L84 -150L60 -250Z', shade(chalk, .2), False),
        p.fill('M-172 -246C-160 -300 -130 -346 -30 -366C60 -368 130 -330 150 -272C110 -300 90 -286 60 -300C20 -280 -20 '
        '-312 -60 '
        '-296C-100 -300 -140 -270 -172 -246Z', grass, False)]
    art += [p.stroke(f'M{x} {y}q{R.randint(-10, 10)} {h//2} {R.randint(-12, 12)} {h}', shade(chalk, .14), 6) for x, y,
        h in ((-110, -250, 90),
        (-60, -200, 120), (0, -260, 80), (30, -150, 90), (-120, -110, 70))]
    return ''.join(art)+p.fill('M-206 14C-150 -8 -80 -2 0 4C80 -6 150 -8 204 14Z', '#FFFFFF', False, .8)


def dragon_kite(p, R, colour='#E0504A'):
    """A long kite with many discs, flown by nobody."""
    art, points = [], [(-230+k*46, -40*math.sin(k*.75)+k*9) for k in range(10)]
    art.append(p.stroke('M'+'L'.join(f'{x:.0f} {y:.0f}' for x, y in points), '#FFFFFF', 4, .9))
    for i, (x, y) in enumerate(reversed(points)):
        r = 15+i*2.6
        art += [p.oval(x, y, r, r, (colour, '#FFD24A', '#4FB8E0')[i % 3], True), p.oval(x-r*.2, y-r*.2, r*.5, r*.5,
            '#FFF6E0')]
    x, y = points[0]
    return ''.join(art)+p.fill(f'M{x-60} {y-6}L{x-34} {y-44}L{x+4} {y-36}L{x+20} {y}L{x+2} {y+34}L{x-34} {y+34}Z',
        colour)+p.oval(x-22,
        y-8, 9, 11, '#FFFFFF', True)+p.oval(x-24, y-6, 4, 5, '#2A1B3D')+p.stroke(f'M{x-56} {y+6}q20 12 40 4', '#5A1E3A',
        5)


def box_kite(p, R, colour='#4FB8E0'):
    return (p.stroke('M0 0C50 90 -30 170 40 300', '#FFFFFF', 4, .9)
        +p.fill('M-46 -66L46 -82V-32L-46 -16ZM-46 24L46 8V58L-46 74Z', colour)
        +p.fill('M46 -82L74 -60V-12L46 -32ZM46 8L74 30V78L46 58Z', shade(colour))
        +p.stroke('M-46 -66V74M46 -82V58M74 -60V78', '#A0654E', 6))


def gull(p, R, white='#FFFFFF'):
    return p.fill('M-70 -26C-44 -46 -20 -34 0 -6C20 -34 46 -46 72 -24C46 -28 26 -14 8 12H-8C-26 -14 -44 -30 -70 -26Z',
        white)+p.fill(
        'M8 12L26 18L6 22Z', '#FF9F4A', False)


def rope_fence(p, R, wood='#B08A64'):
    """Posts with a slack rope, 300 wide."""
    return (''.join(p.fill(f'M{x-12} 6V-74H{x+12}V6Z', wood)+p.oval(x, -76, 16, 8, mix(wood, '#FFFFFF', .3),
        True) for x in (-150, 0, 150))
        +''.join(p.wire(f'M{x+10} -56Q{x+75} -18 {x+140} -56', '#E8D0A0', 6) for x in (-150, 0)))


def works(p, R, brick='#B5765E', iron='#6A5A8E', light_='#FFD98A'):
    """A factory front with arched windows; behind the glass, wheels go round. 440 wide, 400 high."""
    art = [box(p, -220, -330, 440, 336, brick), p.fill('M-236 -326V-352H236V-326Z', shade(brick, .2)),
        p.fill('M-200 -352L-120 -404V-352ZM-100 -352L-20 -404V-352ZM0 -352L80 -404V-352ZM100 -352L180 -404V-352Z',
        iron)]
    for i, x in enumerate((-132, 0, 132)):
        art += [p.fill(f'M{x-50} -70V-220C{x-50} -290 {x+50} -290 {x+50} -220V-70Z', light_),
            gear(p, x+(-8, 10, -4)[i], -140-14*i, 44, shade(brick, .3)), gear(p, x+(20, -22, 24)[i], -214+10*i, 24,
            iron),
            p.stroke(f'M{x} -272V-70M{x-50} -140H{x+50}M{x-50} -212H{x+50}', shade(brick, .36), 7)]
    return ''.join(art)+p.stroke('M-214 -50H214M-214 -300H214', shade(brick, .22), 8)


def smokestack(p, R, brick='#A0604E'):
    return (p.fill('M-36 6L-26 -420H26L36 6Z', brick)+p.fill('M8 6L6 -420H26L36 6Z', shade(brick), False)
        +p.fill('M-36 -410H36V-440H-36Z',
        shade(brick, .3))+p.stroke('M-33 -120H33M-30 -240H30M-28 -340H28', '#F6C453', 8)
        +''.join(p.oval(x, y, r, r*.8, '#FFF6EC', False, .8) for x, y, r in ((10, -480, 34), (46, -520, 44),
        (96, -566, 56))))


def great_wheel(p, R, brass='#D99A3E', inner='#8A5A6E'):
    """A cog as high as a house."""
    return gear(p, 0, -210, 220, brass)+p.oval(0, -210, 130, 130, inner, True)+''.join(
        f'<g transform="translate(0 -210) rotate({a})">'+p.fill('M-14 0H14V-140H-14Z', brass)
        +'</g>' for a in range(0, 360, 60))+p.oval(0, -210,
        44, 44, brass, True)+p.oval(0, -210, 16, 16, inner, True)


def pipes(p, R, copper='#C97B4A'):
    """Copper along the ground, with a wheel and a whiff of steam; 300 wide."""
    return (p.glow(120, -110, 44, '#FFFFFF', .2)+p.wire('M-150 -20H-60V-84H60V-40H150', copper, 22)
        +p.stroke('M-150 -26H-66M-54 -90H54', mix(copper, '#FFE9C0', .5), 6)
        +''.join(p.fill(f'M{x-9} {y-20}h18v40h-18z', shade(copper, .2))
        for x, y in ((-100, -20), (0, -84), (110, -40)))+f'<circle cx="0" cy="-126" r="22" fill="none" '
        f'stroke="{p.colour("#E0504A")}" '
        f'stroke-width="10"/>'+p.stroke('M0 -84V-148M-22 -126H22', '#E0504A', 7))


def glass_nave(p, R, frame='#FFFFFF', glass='#CFF3EC'):
    """An arch of the great glasshouse, 757 wide: the picture looks out from within."""
    arcs = ''.join(p.stroke(f'M{-378+k} 0V-460C{-378+k} -{760-k} {378-k} -{760-k} {378-k} -460V0', c, w) for k, w,
        c in ((0, 26, frame),
        (0, 10, mix(frame, '#7FC0B0', .4)), (118, 9, frame), (236, 9, frame)))
    return (p.fill('M-378 0V-460C-378 -760 378 -760 378 -460V0Z', glass, False, .35)
        +arcs+p.stroke('M0 -690V0M-378 -460H378M-366 -300H366M-366 '
        '-150H366', frame, 9)+p.fill('M-300 -20L-190 -540L-140 -560L-236 -20Z', '#FFFFFF', False, .22))


def fountain(p, R, stone='#E4DCF0', drop='#BFECFF'):
    return (p.stroke('M0 -190C-40 -250 -90 -220 -104 -130M0 -190C40 -250 90 -220 104 -130M0 -190C-14 -270 -44 -250 -56 '
        '-170M0 -190C14 -270 44 '
        '-250 56 -170', drop, 9)+p.fill('M-20 -60L-14 -190H14L20 -60Z', stone)
        +p.fill('M-66 -150C-60 -118 60 -118 66 -150Z', stone)
        +p.fill('M-130 -60C-120 10 120 10 130 -60Z', stone)+p.fill('M30 -8C90 -14 124 -30 130 -60H90C84 -36 60 -18 30 '
        '-8Z', shade(stone), False)
        +p.fill('M-140 -60C-140 -80 140 -80 140 -60C140 -44 -140 -44 -140 -60Z', drop))


def flowerbed(p, R, box_='#5FB56A', blooms=('#F08DB6', '#FFC93F', '#B58CF5')):
    """A clipped hedge with flowers standing in ranks, 320 wide."""
    art = [p.fill('M-164 4V-40C-164 -54 164 -54 164 -40V4Z', shade(box_, .16))]
    for row, y in enumerate((-52, -34)):
        for i, x in enumerate(range(-142+row*14, 146, 28)):
            c = blooms[(i//2+row) % len(blooms)]
            art += [p.stroke(f'M{x} {y+16}V{y-16}', '#3F8E46', 5), p.oval(x, y-24, 13, 12, c, True),
                p.oval(x-2, y-26, 5, 5, '#FFF6D0')]
    return ''.join(art)+p.fill('M-168 6V-26C-130 -36 130 -36 168 -26V6Z', box_)+p.fill('M-160 -18C-120 -28 60 -30 120 '
        '-24L116 -14C60 -18 -110 -16 '
        '-156 -8Z', mix(box_, '#F3F08A', .35), False)


def curtain_wall(p, R, stone='#B9AEDC'):
    """A stretch of castle wall with merlons and arrow slits, 505 wide and 300 high."""
    art = [p.fill('M-254 6V-250H254V6Z', stone, False)]
    art += [p.fill(f'M{x} -250V-292H{x+42}V-250Z', stone, False) for x in range(-248, 240, 72)]
    for y in range(-220, -10, 46):
        for i in range(6):
            if R.random() < .5:
                x = -240+i*86+R.randint(-12, 12)
                art.append(p.fill(f'M{x} {y}h{R.randint(40, 62)}v24h-{R.randint(40, 56)}z',
                    shade(stone, R.choice((.08, .14))), False))
    art += [p.fill(f'M{x-7} -120V-190H{x+7}V-120Z', shade(stone, .5), False) for x in (-150, 10, 170)]
    return ''.join(art)+p.stroke('M-254 -244H254', shade(stone, .26), 8)


def round_tower(p, R, stone='#B9AEDC', roof='#4F6FD0', light_='#FFE08A'):
    """Joins two stretches of wall; 480 high."""
    return (p.fill('M-92 8L-80 -380H80L92 8Z', stone)+p.fill('M30 8L28 -380H80L92 8Z', shade(stone), False)
        +p.fill('M-100 -372V-416H100V-372Z', mix(stone, '#FFFFFF', .25))+p.fill('M-112 -412L0 -560L112 -412Z', roof)
        +p.fill('M8 -552L112 -412H50Z', shade(roof), False)+flag(p, 0, -552, '#E0614F', 44)+window(p, -20, -270, light_,
        30, 56)+window(p, -20, -130,
        light_, 30, 56)+p.stroke('M-84 -220H84', shade(stone, .2), 6))


def hanging_banner(p, R, cloth='#4F6FD0', sign='#FFD24A'):
    """Hangs down from the wall behind it."""
    return (p.fill('M-44 -300H44V-120L0 -92L-44 -120Z', cloth)+p.fill('M16 -300H44V-120L16 -102Z', shade(cloth), False)
        +p.fill('M0 -250L10 -222L38 -222L16 -204L24 -176L0 -192L-24 -176L-16 -204L-38 -222L-10 -222Z', sign, False)
        +p.stroke('M-54 -302H54', '#8A5A5E', 11))
