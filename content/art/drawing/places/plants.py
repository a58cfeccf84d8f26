"""What grows: each stands on 0,0; a tree is about 300 high."""
from places.pen import *


def tones(c):
    """shade, base, light, glint"""
    r, g, b = rgb(c)
    dark = mix(c, '#1B6E5C', .42) if g > max(r, b) else shade(c,
        .24)   # green turns cold in the shade, the rest violet
    return dark, c, mix(c, '#F3F08A', .3), mix(c, '#FFF8C0', .58)


def round_tree(p, R, leaf='#67B852', bark='#A0725E'):
    dark, base, light_, glint = tones(leaf)
    trunk = 'M-37 6C-15 -10 -18 -60 -13 -130L13 -130C15 -60 18 -10 40 6Z'
    art = [p.fill(trunk, bark), p.fill('M2 -130L12 -130C13 -60 15 -8 33 4L7 4C4 -50 4 -90 2 -130Z', shade(bark),
        False), p.fill(puff(0, -188, 122, 104, 9, .12, R), dark),
        p.fill(puff(-12, -200, 102, 84, 8, .12, R), base, False),
        p.fill(puff(-30, -218, 70, 54, 7, .14, R), light_, False),
        p.fill(puff(-46, -236, 34, 22, 5, .16, R), glint, False)]
    for _ in range(6 if p.depth == 0 else 0):
        a, k = R.uniform(0, 6.28), R.uniform(.3, .78)
        art.append(p.stroke(f'M{whole(math.cos(a)*112*k-9)} {whole(-188+math.sin(a)*92*k)}q9 9 18 0', dark, 4))
    return ''.join(art)


def pine(p, R, leaf='#4E9E6A', bark='#7A5664', snow=None):
    art = [p.fill('M-10 4V-40H10V4Z', bark)]
    for y, w, h, c in ((-28, 82, 104, shade(leaf, .2)), (-94, 66, 98, leaf), (-156, 48, 96, leaf)):
        side = f'C{whole(w*.3)} {whole(y-h*.5)} {whole(w*.7)} {whole(y-h*.16)} {w} {y}'
        art.append(p.fill(f'M0 {y-h}{side}C{whole(w*.4)} {y+12} {whole(-w*.4)} {y+12} {-w} {y}'
            f'C{whole(-w*.7)} {whole(y-h*.16)} {whole(-w*.3)} {whole(y-h*.5)} 0 {y-h}Z', shade(c)))
        art.append(p.fill(f'M0 {y-h+5}C{whole(w*.1)} {whole(y-h*.5)} {whole(w*.2)} {whole(y-h*.2)} {whole(w*.25)} {y}'
            f'C{whole(-w*.2)} {y+7} {whole(-w*.6)} {y+3} {whole(-w*.88)} {y-3}C{whole(-w*.6)} '
            f'{whole(y-h*.2)} {whole(-w*.3)} ' f'{whole(y-h*.5)} 0 {y-h+5}Z', c, False))
        if snow:
            art.append(p.fill(f'M0 {y-h}C{whole(w*.3)} {whole(y-h*.55)} {whole(w*.4)} {whole(y-h*.4)} {whole(w*.52)} '
                f'{whole(y-h*.26)}' f'L{whole(w*.2)} {whole(y-h*.36)}L0 {whole(y-h*.2)}L{whole(-w*.25)} '
                f'{whole(y-h*.34)}L{whole(-w*.55)} {whole(y-h*.22)}'
                f'C{whole(-w*.4)} {whole(y-h*.4)} {whole(-w*.3)} {whole(y-h*.55)} 0 {y-h}Z', snow, False))
    return ''.join(art)


def snowy_pine(p, R, leaf='#4F8FA0', bark='#7A5664'):
    return pine(p, R, leaf, bark, '#FFFFFF')


def toadstool(p, R, leaf='#C75BC4', bark='#F4DCC8'):
    """A mushroom as high as a tree."""
    cap = 'M-128 -150C-122 -236 -52 -276 6 -274C72 -272 128 -230 132 -150C60 -128 -60 -128 -128 -150Z'
    return (p.fill('M-34 6C-24 -40 -26 -90 -30 -150H30C26 -90 26 -40 38 6Z', bark)
        +p.fill('M4 -146H28C24 -90 24 -40 34 4H12C6 -40 6 -90 4 -146Z', shade(bark), False)
        + p.fill('M-104 -146C-50 -128 50 -128 108 -146L60 -118C20 -108 -20 -108 -60 -118Z', shade(leaf, .5))
        + p.fill(cap, shade(leaf))
        +p.fill('M-124 -156C-116 -232 -52 -270 4 -268C50 -266 92 -240 108 -196C40 -170 -60 -160 -124 -156Z', leaf,
        False) + ''.join(p.oval(x, y, rx, ry, '#FFE9C9') for x, y, rx,
        ry in ((-56, -218, 26, 19), (26, -238, 30, 16), (84, -192, 16, 18), (6, -186, 17, 11), (-98, -176, 11, 10)))
        + p.stroke('M-92 -214C-78 -238 -56 -252 -34 -258', mix(leaf, '#FFFFFF', .6), 8))


def willow(p, R, leaf='#7FBF6A', bark='#8A6A5E'):
    dark, base, light_, glint = tones(leaf)
    art = [p.fill('M-40 6C-14 -14 -20 -80 -12 -150L16 -150C16 -80 22 -14 46 6Z', bark),
        p.fill(puff(0, -216, 124, 74, 9, .1, R), dark), p.fill(puff(-12, -226, 104, 56, 8, .1, R), base, False)]
    for i, x in enumerate(range(-116, 120, 24)):
        low = -60-R.randint(0, 60)+abs(x)*.25
        art.append(p.fill(f'M{x-13} -206C{x-17} {whole((low-206)/2)} {x-9} {whole(low)} {x-2} {whole(low+16)}C{x+10} '
            f'{whole(low-8)} {x+14} {whole((low-206)/2)} {x+13} -206Z', (base, light_, dark)[i % 3]))
    return ''.join(art)+p.fill(puff(-26, -236, 70, 32, 7, .14, R), light_, False)


def bare_tree(p, R, leaf='#4A3560', bark='#6B4F78'):
    """Crooked and hollow."""
    d = ('M-46 6C-22 -16 -26 -70 -22 -108C-52 -126 -84 -132 -112 -170L-104 -176C-84 -154 -60 -146 -38 '
        '-146C-50 -176 -74 -196 -72 -236L-62 -238'
        'C-58 -204 -30 -190 -16 -158C-12 -190 -24 -226 -6 -270L4 -268C-4 -230 12 -196 14 -160C34 -176 40 '
        '-204 70 -222L76 -214C58 -196 52 -168 34 -142'
        'C60 -140 84 -152 108 -140L104 -130C80 -132 52 -120 26 -106C24 -70 22 -16 52 6Z')
    return (p.fill(d, bark)+p.fill('M8 -150C14 -100 10 -40 34 2H14C2 -40 6 -100 8 -150Z', shade(bark), False)
        + p.fill('M-12 -62C-12 -86 10 -86 10 -62C10 -42 -12 -42 -12 -62Z', leaf))


def topiary(p, R, leaf='#5FB56A', bark='#A0725E'):
    """Clipped into three balls, in a pot."""
    art = [p.fill('M-8 -40V-220H8V-40Z', bark)]
    for y, r in ((-96, 62), (-176, 48), (-240, 34)):
        art += [p.oval(0, y, r, r*.92, shade(leaf), True), p.oval(-r*.12, y-r*.12, r*.8, r*.72, leaf),
            p.oval(-r*.28, y-r*.32, r*.4, r*.3, mix(leaf, '#FFF8C0', .45))]
    return ''.join(art)+p.fill('M-50 -46H50L38 6H-38Z', '#E08A5E')+p.fill('M8 -42H46L35 4H10Z', '#B3607A',
        False)+p.fill('M-58 -58H58V-40H-58Z', '#F2AE7C')


def palm_kelp(p, R, leaf='#3FA08A', bark='#3FA08A'):
    """Long ribbons that sway."""
    art = []
    for i, x in enumerate((-54, -26, 4, 32, 58)):
        h, bend = R.randint(170, 290), R.randint(18, 34)
        art.append(p.fill(f'M{x-12} 4C{x-bend-18} {whole(-h*.35)} {x+bend} {whole(-h*.6)} {x-4} {-h}C{x+bend+20} '
            f'{whole(-h*.6)} {x-bend+10} {whole(-h*.35)} {x+12} 4Z',
            (leaf, shade(leaf), mix(leaf, '#FFF8C0', .25))[i % 3]))
    return ''.join(art)


def bush(p, R, leaf='#67B852', berries=None):
    dark, base, light_, _ = tones(leaf)
    body = ('M-104 0C-124 -26 -108 -58 -78 -58C-70 -88 -30 -96 -8 -80C18 -100 58 -88 64 -62C100 -66 122 -30 '
        '104 0C50 8 -50 8 -104 0Z')
    art = [p.fill(body, dark), p.fill(puff(-14, -46, 84, 36, 8, .13, R), base, False),
        p.fill(puff(-30, -58, 52, 22, 6, .15, R), light_, False)]
    for _ in range(8 if berries else 0):
        x, y = R.uniform(-80, 80), -R.uniform(16, 72)
        art += [p.oval(x, y, 8, 8, berries, True), p.oval(x-2, y-2, 2.5, 2.5, '#FFFFFF')]
    return ''.join(art)


def tuft(p, R, leaf='#74C24C', blade=1.0):
    art = []
    for i, k in enumerate((-1, 1, -.45, .5, 0)):
        h = (46 if k == 0 else 40-abs(k)*14)*R.uniform(.85, 1.15)*blade
        lean, b = k*26+R.uniform(-4, 4), k*9
        c = (shade(leaf, .22), leaf, mix(leaf, '#F3F08A', .35))[min(2, i//2)]
        art.append(p.fill(f'M{whole(b-6)} 0Q{whole(b+lean*.2-3)} {whole(-h*.6)} {whole(b+lean)} '
            f'{whole(-h)}Q{whole(b+lean*.4+5)} {whole(-h*.5)} {whole(b+6)} 0Z', c, False))
    return ''.join(art)


def reed(p, R, leaf='#74C24C'):
    art = [p.fill(f'M{x-4} 0Q{x+lean//2-4} {-h//2} {x+lean} {-h}Q{x+lean//2+6} {-h//2} {x+5} 0Z', c, False)
        for x, lean, h, c in ((-18, -22, 74, shade(leaf)), (16, 26, 80, leaf), (-4, -6, 96, leaf))]
    for x, h in ((-8, 108), (12, 88)):
        art += [p.stroke(f'M{x} 0V{-h}', shade(leaf), 4),
            p.fill(f'M{x-7} {-h+26}V{-h-6}C{x-7} {-h-16} {x+7} {-h-16} {x+7} {-h-6}V{-h+26}Z', '#9A6248')]
    return ''.join(art)


def flower(p, R, colour='#FFF6E0', leaf='#3F8E46', heart='#FFD24A'):
    h = R.uniform(28, 44)
    art = [p.stroke(f'M0 0q-3 {whole(-h*.5)} 0 {whole(-h)}', leaf, 4)]
    art += [p.oval(math.cos(a)*8, -h+math.sin(a)*7, 6.5, 6, colour) for a in (2*math.pi*i/5-1.57 for i in range(5))]
    return ''.join(art)+p.oval(0, -h, 5, 5, heart)


def sunflower(p, R, colour='#FFC93F', leaf='#3F8E46'):
    petals = ''.join(
        p.fill(f'M0 -104L{whole(math.cos(a-.2)*30)} {whole(-104+math.sin(a-.2)*30)}L{whole(math.cos(a)*46)} '
        f'{whole(-104+math.sin(a)*46)}' f'L{whole(math.cos(a+.2)*30)} {whole(-104+math.sin(a+.2)*30)}Z', colour)
        for a in (2*math.pi*i/12 for i in range(12)))
    return (p.wire('M0 0C-6 -40 4 -60 0 -90', leaf, 8)
        +p.fill('M0 -30C20 -60 44 -56 54 -50C44 -28 20 -22 0 -30Z', leaf)
        +petals + p.oval(0, -104, 24, 24, '#8A5338', True)+p.oval(-5, -109, 13, 12, '#B5714A'))


def shrooms(p, R, colour='#FF6B57'):
    def one(x, q):
        return (f'<g transform="translate({x} 0) scale({q})">'
            +p.fill('M-11 0C-9 -20 -9 -30 -8 -40H8C9 -30 9 -20 11 0Z', '#FFF1DC')
            + p.fill('M-36 -34C-34 -66 34 -66 36 -34C20 -26 -20 -26 -36 -34Z', colour)
            +p.oval(-14, -46, 7, 5, '#FFF6E0')+p.oval(10, -50, 6, 4, '#FFF6E0')+'</g>')
    return one(0, 1)+one(38, .7)


def stone(p, R, colour='#8E86AE'):
    return (p.fill('M-44 0L-40 -24L-14 -42L22 -36L44 -14L48 0Z', colour)
        +p.fill('M-38 -23L-13 -39L19 -34L4 -19Z', mix(colour, '#FFFFFF', .42), False))


def crystal(p, R, colour='#7FD8F0'):
    art = []
    for x, h, w, lean in ((-34, 74, 15, -16), (30, 92, 17, 14), (0, 140, 22, 2)):
        art += [p.fill(f'M{x-w} 4L{x-w+lean} {-h}L{x+lean} {-h-w*1.6:.0f}L{x+w+lean} {-h}L{x+w} 4Z', shade(colour)),
            p.fill(f'M{x-w+3} 2L{x-w+lean+3} {-h}L{x+lean} {-h-w*1.4:.0f}L{x+2} 2Z', colour, False),
            p.stroke(f'M{x-w+8} -14L{x-w+lean+8} {-h+6}', '#FFFFFF', 4, .7)]
    return ''.join(art)


def crystals(p, R, colour='#7FD8F0'):
    """A cluster as high as a tree."""
    return f'<g transform="scale(1.75)">{crystal(p, R, colour)}</g>'


def palm(p, R, leaf='#5FA06A', bark='#B08A64'):
    fronds = ''.join(p.fill(f'M0 -236C{x*.4:.0f} {-250+y*.2:.0f} {x*.8:.0f} {-236+y*.4:.0f} {x} {-214+y}C{x*.7:.0f} '
        f'{-214+y*.5:.0f} {x*.3:.0f} {-214+y*.3:.0f} 0 -222Z', c) for x, y,
        c in ((-130, 30, shade(leaf)), (130, 36, shade(leaf)), (-110, -50, leaf), (114, -46, leaf),
        (-60, 66, mix(leaf, '#F3F08A', .3)), (64, 70, leaf), (10, -80, mix(leaf, '#F3F08A', .3))))
    return (p.fill('M-26 6C-6 -70 -20 -150 -10 -232H14C8 -150 14 -70 30 6Z', bark)
        +''.join(p.stroke(f'M{-16+i} {-30-i*36}H{18-i}', shade(bark), 5) for i in range(6))
        +fronds + p.oval(-12, -220, 13, 13, '#8A5338', True)+p.oval(14, -214, 13, 13, '#8A5338', True))
