"""Draws interface/effects.svg: what particles are made of. White ones are tinted by their effect."""
from ink.shapes import *
from ink.sheet import sprite, write

INKED = f' stroke="{INK}" stroke-width="5" stroke-linejoin="round"'


def spikes(count, outer, inner, turn=-90, soft=0):
    return P(star_pts(0, 0, count, outer, inner, turn), soft)


def cloud_puff(r):
    return C(-r*.5, r*.16, r*.5)+C(r*.5, r*.2, r*.46)+C(0, -r*.2, r*.62)+R(-r*.7, 0, r*1.4, r*.6, r*.3)


def ring(r, w, colour='#FFFFFF', o=1):
    return f'<circle r="{r}" fill="none" stroke="{colour}" stroke-width="{w}" opacity="{o}"/>'


def soft(r, colour='#FFFFFF'):
    return f'<circle r="{r}" fill="url(#light-{colour.strip("#")})"/>'


def storm_cloud():
    """Hangs down from above the picture; what flashes below it lights its rim. 900 wide."""
    puffs = ((-350, -34, 96), (-216, 34, 120), (-64, 74, 138), (96, 22, 112), (238, 60, 128), (380, -26, 92))
    art = ''
    for colour, up, size in (('#5445A4', 0, 1), ('#372B78', 16, .98), ('#261D5A', 58, .88)):
        art += fill(R(-450, -190, 900, 170, 60)+''.join(C(x-up*.4, y-up, r*size) for x, y, r in puffs), colour)
    return art+line('M-120 126C-96 150 -58 158 -24 146M206 118C226 134 254 138 280 128M-262 82C-248 94 -228 98 -210 94', '#6A5CB8', 7)


def lightning(way, branch):
    """From the clouds to the ground, 800 high."""
    halo = line(way, '#6FE0FF', 54, .12)+line(way, '#6FE0FF', 34, .28)
    return halo+line(branch, '#8CE8FF', 9)+line(branch, '#FFFFFF', 4)+line(way, '#8CE8FF', 20)+line(way, '#FFFFFF', 10)


def pieces():
    """name -> drawing round 0,0"""
    for colour in ('#FFFFFF', '#FFD97A', '#8CE8FF', '#C79BFF'):
        rgrad('light-'+colour.strip('#'), [(0, '#FFFFFF', 1), (.3, colour, .75), (1, colour, 0)])
    yield 'shadow', f'<ellipse rx="104" ry="12" fill="{INK}" opacity=".3"/>'
    yield 'star6', fill(spikes(6, 92, 40), '#FFFFFF', 1, INKED)
    yield 'star-gold', fill(spikes(6, 92, 40), '#FF8A3C', 1, INKED)+fill(spikes(6, 68, 30),
        '#FFD34D')+fill(spikes(6, 38, 18), '#FFFDF0')
    yield 'burst', (fill(spikes(11, 112, 62, -82, 3), '#FF8A3C', 1, INKED)+fill(spikes(11, 88, 48, -82, 2), '#FFD34D')
        + fill(spikes(11, 54, 30, -82, 2), '#FFFDF0'))
    yield 'star5', fill(STAR(0, 0, 26, 13, 5, 2), '#FFD24A', 1, INKED)
    yield 'twinkle', fill(spikes(4, 40, 8), '#FFFFFF')
    yield 'dust', fill(cloud_puff(46), '#EBD3B4', 1,
        ' stroke="#C39A78" stroke-width="4"')+f'<g transform="translate(-5 -7) scale(.8)">{fill(cloud_puff(46), "#FFF6DE")}</g>'
    yield 'smoke', fill(cloud_puff(46), '#FFFFFF')
    yield 'ring', ring(80, 12)
    yield 'ring-thin', ring(80, 5)
    yield 'ring-flat', f'<ellipse rx="110" ry="26" fill="none" stroke="#FFFFFF" stroke-width="9"/>'
    yield 'spark', fill('M-40 0C-10 -7 10 -5 40 0C10 5 -10 7 -40 0z', '#FFFFFF')
    yield 'streak', fill('M-110 0C-30 -8 40 -7 110 0C40 7 -30 8 -110 0z', '#FFFFFF')
    # Light has no end: it fades on its way.
    yield 'ray', fill('M0 -7L120 -13V13L0 7z', grad('fading', [(0, '#FFF6E0', 1), (.4, '#FFF6E0', .8), (1, '#FFF6E0', 0)], x2=1, y2=0))
    yield 'glow', soft(90)
    yield 'glow-gold', soft(90, '#FFD97A')
    yield 'glow-storm', soft(90, '#8CE8FF')
    yield 'glow-violet', soft(90, '#C79BFF')
    yield 'splinter', fill('M-16 14L-8 -18L14 -12L18 8z', '#FFFFFF', 1, INKED)+fill('M-8 -18L14 -12L4 0z', '#2A1B5A',
        .12)
    yield 'shard', fill('M0 -34L13 -6L0 30L-13 -6z', '#BFEFFF', 1, INKED)+fill('M0 -34L-13 -6L0 -2z', '#FFFFFF', .8)
    yield 'coin', fill(C(0, 0, 20), '#C9822B', 1, INKED)+fill(C(-2, -2, 16),
        '#F6C453')+fill(STAR(-2, -2, 9, 4.5, 5, 1), '#FFF0B8')
    yield 'feather', (fill('M-36 22C-30 -14 0 -34 38 -34C34 0 10 22 -22 18z', '#FFFFFF', 1, INKED)
        +line('M-36 24C-16 4 4 -12 26 -26', INK, 4))
    yield 'droplet', fill('M0 -26C16 -4 20 6 12 18C4 26 -4 26 -12 18C-20 6 -16 -4 0 -26z', '#FFFFFF', 1, INKED)
    yield 'blot', fill(C(0, 0, 34)+C(-34, 12, 12)+C(30, -22, 13)+C(16, 34, 10)+C(-22, -32, 9),
        '#3A2A7E')+fill(E(-12, -12, 9, 6), '#8C7BE0')
    yield 'flame', fill('M0 -44C26 -14 26 8 18 22C8 34 -8 34 -18 22C-26 6 -14 -12 0 -44z',
        '#FF8A3C')+fill('M0 -12C12 4 10 18 0 24C-10 18 -12 4 0 -12z', '#FFE08A')
    yield 'soul', fill('M0 -60C30 -20 30 12 20 30C8 44 -8 44 -20 30C-30 10 -14 -14 0 -60z', '#BDF5E8',
        .85)+fill(C(-7, 12, 4)+C(7, 12, 4), '#4E449A')
    yield 'bolt', fill('M10 -70L-26 8H-4L-14 70L28 -14H4z', '#8CE8FF', .5,
        ' stroke="#8CE8FF" stroke-width="14" stroke-linejoin="round"')+fill('M10 -70L-26 8H-4L-14 70L28 -14H4z',
        '#FFFFFF')
    yield 'storm-cloud', storm_cloud()
    yield 'lightning-1', lightning('M40 -400L-34 -236L18 -222L-58 -40L10 -26L-52 140L-4 152L-40 400',
        'M-58 -40L-120 60L-92 70L-150 190M10 -26L76 70L54 82L104 170')
    yield 'lightning-2', lightning('M-30 -400L34 -270L-22 -250L62 -90L8 -74L74 110L26 122L52 400',
        'M62 -90L132 -10L106 2L158 120M8 -74L-62 40L-38 50L-84 150')
    yield 'steam', line('M-14 34C-34 10 6 -4 -12 -34M14 34C-4 10 34 -4 16 -34', '#FFFFFF', 12, .8)
    yield 'arrow', fill(P([(-46, -8), (10, -8), (10, -24), (46, 0), (10, 24), (10, 8), (-46, 8)], 3), '#FFE08A', 1,
        INKED)
    yield 'needle', fill('M0 -12L50 0L0 12z', '#FF6B57', 1, INKED)+fill('M0 -12L-50 0L0 12z', '#E6EEFA', 1,
        INKED)+fill(C(0, 0, 6), '#F6C453', 1, INKED)
    yield 'scratch', ''.join(fill(f'M{x} -44C{x+12} -10 {x+10} 14 {x-4} 46C{x-2} 14 {x} -10 {x} -44z', '#FFF0C8', 1,
        f' stroke="{INK}" stroke-width="3"') for x in (-26, 0, 26))
    yield 'glove', fill('M-26 -8C-26 -30 22 -32 26 -10C38 -10 38 14 26 14L22 26H-22C-28 14 -28 4 -26 -8z', '#FFFFFF',
        1, INKED)+line('M-12 -24V-8M0 -26V-8M12 -24V-8', INK, 4)
    yield 'bag', fill('M-18 -20C-44 0 -40 36 0 36C40 36 44 0 18 -20z', '#C58A52', 1,
        INKED)+fill('M-22 -34H22L14 -18H-14z', '#C58A52', 1, INKED)+line('M-18 -18H18', '#F6C453', 6)
    yield 'comet', fill('M60 0C40 -26 10 -20 -120 4C10 26 40 24 60 0z',
        '#FF8A3C')+fill('M60 0C44 -16 20 -12 -70 3C20 16 44 14 60 0z', '#FFE08A')+fill(C(40, 1, 15), '#FFFDF0')
    yield 'confetti', fill(R(-13, -8, 26, 16, 2), '#FFFFFF', 1, f' stroke="{INK}" stroke-width="3.4"')
    yield 'square', fill(R(-8, -8, 16, 16), '#FFFFFF')
    yield 'door', fill('M-90 150V-60C-90 -180 90 -180 90 -60V150z', '#6A35B8',
        .5)+fill('M-66 150V-56C-66 -146 66 -146 66 -56V150z', '#A65BFF',
        .7)+fill('M-36 150V-50C-36 -106 36 -106 36 -50V150z', '#F0DCFF', .9)
    yield 'beam', f'<rect x="-100" y="-16" width="200" height="32" fill="#6EC5FF" opacity=".45"/><rect x="-100" y="-9" width="200" height="18" fill="#BFF3FF"/><rect x="-100" y="-4" width="200" height="8" fill="#FFFFFF"/>'


def draw():
    write('interface/effects', [sprite(name, body) for name, body in pieces()], SHARED, scale=.6)
