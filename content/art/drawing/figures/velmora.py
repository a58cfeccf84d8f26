"""Velmora, sorceress of the storm: her battle figure and her portraits in five dresses."""
from figures.companions import SLOTS as FRIENDS, face34
from figures.creature import Creature
from figures.crests import SLOTS as EMBLEMS, emblems
from ink import pencil
from ink.pencil import *
from ink.sheet import sprite, write

SLOTS = FRIENDS | {'vskin': ('#E9AE8C', '#B56F80', '#FFDDBE'), 'vhair': ('#3B3F8F', '#231F5C', '#7C8FE8'),
    'vhair2': ('#5A6FD0', '#33418F', '#A9C4FF'), 'bolt': ('#9DF0FF', '#4FC3F0', '#FFFFFF'),
    'gown': ('#5B3A9E', '#34206B', '#A07CE0'), 'gown2': ('#2E2560', '#1B1440', '#6A5BB8'),
    'cloud': ('#E6E3FA', '#A9A0D6', '#FFFFFF'), 'vgold': ('#F6C453', '#C27A32', '#FFF0B8'),
    'vglove': ('#2EC4B6', '#1B7F97', '#9DF5E6'), 'lip': ('#D9576A', '#A83A5C', '#FF9AA0'),
    'virisA': ('#1D6FC4', '#123E86', '#6FE0FF'), 'vbrow': ('#2B2768', '#2B2768', '#2B2768'),
    'vblush': ('#F0848A', '#F0848A', '#F0848A'), }

def bolt(pts_, id=None, glow=True):
    """a flash: wide soft line, colour line, white core"""
    d = path(' '.join(q+'!' for q in pts_.split()), False)
    return ([f'<path d="{d}" fill="none" stroke="#6FE0FF" stroke-width="20" stroke-opacity=".28" '
        f'stroke-linejoin="round" stroke-linecap="round"/>'] if glow
        else [])+[f'<path d="{d}" fill="none" stroke="#6FE0FF" stroke-width="9" stroke-linejoin="miter" '
        f'stroke-linecap="round"/>',
        f'<path d="{d}" fill="none" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round"/>']


def lights(m):
    """The glow and the ball of lightning."""
    m.light('v-orb-glow', (0, '#BDF3FF', .95), (.4, '#6FE0FF', .5), (1, '#6FE0FF', 0))
    m.light('v-orb', (0, '#FFFFFF', 1), (.45, '#BDF3FF', 1), (1, '#3FA9F0', 1))


def portrait(flip=True):
    """Half figure, about 620 x 900, its middle between the eyes; drawn facing right, mirrored by flip."""
    m = Creature('portrait', 'Velmora', SLOTS, 'velmora', scale=1)
    lights(m)
    pencil.setk(1, flip)
    p = m.part('hair-back', note='sways in the storm; pivot: nape')
    p.piece('30,-210 -70,-208 -142,-146 -172,-40 -186,50 -226,128 -292,150 -346,126! -336,190 -276,226 '
        '-240,224! -270,290 -334,312 -372,296! -340,372 -272,392 -224,372! -236,440 -280,478! -200,490 '
        '-130,440 -60,300 40,220 118,240 168,300 212,296! 176,240 178,180 206,150! 160,130 140,60 130,-60 '
        '100,-170', 'vhair', id='mass', sh=(14, 20), rim=6,
        inner=[ink('-120,-60 -134,40 -176,130 -250,172', 7, 'both', 'vhair2'),
        ink('-104,20 -130,120 -196,230 -290,290', 8, 'both', 'vhair2'),
        ink('-84,90 -110,200 -176,320 -250,420', 7, 'both', 'vhair2'), ink('-150,10 -176,92 -232,142', 5),
        ink('-118,120 -160,220 -220,272', 5), ink('-90,200 -140,330 -190,372', 5)])
    p = m.part('arm-far', note='holds the storm; pivot: shoulder')
    p.piece('84,250 120,236 150,262 174,330 186,392 160,412 128,400 100,330', 'vskin', id='upper', sh=(6, 8), rim=4)
    p.piece('128,366 150,352 178,360 196,340 206,290 214,256 246,262 248,312 236,376 208,424 168,432 136,410',
        'vglove', id='glove', sh=(8, 12), rim=4)
    p.piece('122,372! 146,346! 186,356! 182,376! 150,370! 132,392!', 'vgold', id='cuff', sh=(3, 5), rim=2)
    # the ball of lightning and the cupped hand
    p = m.part('storm', note='the ball of lightning; turns and flickers; pivot: its middle')
    cx = -232 if flip else 232
    p.raw(f'<circle cx="{cx}" cy="136" r="138" fill="url(#v-orb-glow)"/>')
    p.raw(f'<circle cx="{cx}" cy="136" r="54" fill="url(#v-orb)"/>',
        f'<circle cx="{cx}" cy="136" r="54" fill="none" stroke="#FFFFFF" stroke-width="4" ' f'stroke-opacity=".9"/>')
    for q in ('232,136 216,110 236,96 220,62 250,40', '232,136 262,128 270,146 312,132 326,150',
        '232,136 206,150 196,138 168,156 150,140', '236,140 250,164 240,172 262,196'):
        p.raw(*bolt(q))
    p = m.part('hand', note='pivot: wrist')
    p.piece('250,250 286,250 312,232 326,200! 340,232 318,264 286,278 252,276', 'vglove', id='f3', sh=(4, 7), rim=3)
    p.piece('250,238 286,234 308,208 314,172! 334,206 322,240 290,262 252,266', 'vglove', id='f2', sh=(4, 7), rim=3)
    p.piece('246,228 274,220 292,190 290,152! 314,188 306,226 278,250 248,254', 'vglove', id='f1', sh=(4, 7), rim=3)
    p.piece('216,232 188,214 176,184 182,152! 154,184 158,220 186,250 212,258', 'vglove', id='thumb', sh=(4, 7),
        rim=3)
    p.piece('192,222 214,232 240,232 268,220 278,240 262,266 246,282 212,280 196,260 186,238', 'vglove', id='palm',
        sh=(6, 9), rim=3, contour=(4, 3))
    p.raw(ink('214,246 232,254 252,250', 4))
    p = m.part('body', note='pivot: hips')
    p.piece('-36,90 -38,170 -66,214 -126,236 -150,300 -80,340 80,336 124,280 96,232 50,206 42,120', 'vskin',
        id='neck', sh=(10, 8), rim=0, inner=[shape('-60,90 -40,130 10,176 60,150 60,190 20,200 -40,176', 'vskin-s'),
        ink('-14,226 -50,222 -84,236', 4.5, 'both', 'vskin-s'), ink('22,226 50,222 72,232', 4.5, 'both', 'vskin-s')])
    p.piece('-60,262 -20,286 14,322! 44,284 76,258 108,286 116,346 96,408 78,474 96,560 116,650! -132,650! '
        '-108,566 -78,480 -92,410 -122,350 -112,286', 'gown', id='gown', sh=(18, 12), rim=5,
        inner=[shape('-120,372 -70,396 -20,388 14,340 50,388 90,392 124,360 110,440 60,420 16,410 -40,424 -110,440',
        'gown-s', 'fill-opacity=".7"')])
    p.piece('-60,262 -20,286 14,322! 44,284 76,258! 84,272 52,298 15,340! -26,304 -68,278!', 'vgold', id='trim',
        sh=(4, 6), rim=2, ink=False)
    p.raw(ink('14,342 10,420 12,640', 5), ink('-96,580 -60,600 -40,640', 5), ink('88,560 60,590 48,640', 5))
    p.piece('-82,462 -30,478 40,478 82,460 86,494 40,512 -34,512 -86,498', 'vgold', id='belt', sh=(6, 10), rim=3,
        ink=False)
    p.piece('12,456! 36,492! 12,540! -12,492!', 'vglove', id='gem', sh=(6, 8), rim=3, ink=False,
        inner=[shape('12,462! 24,490! 12,494! 2,490!', 'vglove-l')])
    for q in ('-34,532! -14,560! -28,566! -4,606! -40,574! -24,566!',
        '48,532! 66,558! 52,564! 74,602! 40,572! 56,564!'):
        p.raw(shape(q, 'vgold'), line(q, 'line', True, 'stroke-width="3"'))
    p = m.part('cape', note='pivot: near shoulder')
    p.piece('-92,300 -150,300 -206,352 -236,460 -268,560 -290,650! -136,650! -120,560 -104,470 -112,380', 'gown2',
        id='cloth', sh=(10, 10), rim=5)
    p.raw(ink('-160,340 -186,470 -214,640', 6), ink('-126,370 -144,500 -160,640', 6))
    p.piece('-290,650! -284,624! -140,624! -136,650!', 'vgold', id='hem', sh=(4, 8), rim=0)
    p = m.part('cloud', note='a living thundercloud worn as a stole; breathes')
    p.piece('12,300 -20,330 -58,322 -92,356 -140,346 -172,372 -216,346 -220,300 -190,272 -186,232 -146,212 '
        '-112,224 -84,200 -58,214 -48,244 -10,262', 'cloud', id='near', sh=(12, 18), rim=7)
    p.piece('16,300 40,318 70,304 104,326 144,306 160,270 138,240 112,240 94,216 68,222 62,246 32,264', 'cloud',
        id='far', sh=(10, 14), rim=5)
    p.raw(ink('-180,300 -156,284 -132,300', 6), ink('-120,262 -96,248 -74,264', 6),
        ink('-88,318 -66,302 -44,312', 5.5), ink('84,272 104,262 120,276', 5.5))
    p.raw(*bolt('-150,350 -160,380 -142,386 -156,424', glow=True), *bolt('-84,352 -92,376 -78,380 -88,404'))
    p.piece('14,268! 32,288! 14,318! -4,288!', 'vglove', id='clasp', sh=(5, 7), rim=3) 
    p = m.part('head', note='pivot: neck')
    p.piece('-96,-90 -102,0 -88,58 -54,106 -8,138 26,146 50,138 84,100 101,50 102,22 94,-6 101,-42 92,-104 '
        '40,-160 -40,-156', 'vskin', id='face', sh=None, rim=0,
        inner=[shape('-110,0 -88,40 -50,92 -4,122 30,130 70,104 108,40 120,120 20,180 -90,130', 'vskin-s'),
        shape('-120,40 -92,30 -76,-20 -40,-58 10,-80 60,-70 120,-66 120,-180 -120,-180', 'vskin-s'),
        ell(-40, 54, 24, 14, 'vblush', 0, 'fill-opacity=".5"'), ell(82, 52, 14, 12, 'vblush', 0, 'fill-opacity=".5"'),
        ell(53, 38, 5, 10, 'vskin-l', 10)], contour=(1, 12))
    for i, sh_, cx, ix, iy, rx, ry in (('near', '-60,4 -42,-22 -14,-30 10,-18 18,14 2,30 -24,34 -48,24', -18, -14, 3,
        21, 29), ('far', '44,14 50,-16 68,-28 86,-18 92,6 84,26 66,32 50,26', 68, 70, 3, 16.5, 28)):
        p.piece(sh_, 'white', id='eye-'+i, sh=None, rim=0, contour=False, ink=False,
            inner=[ell(ix, iy, rx, ry, 'k'), ell(ix, iy+5, rx-3.5, ry-7, 'virisA'),
            ell(ix, iy+14, rx-8, ry-17, 'virisA-l'), ell(ix, iy-2, rx*.36, ry*.4, 'k'),
            ell(ix-7, iy-12, 7, 8.5, 'white'), ell(ix+8, iy+14, 3.2, 3.8, 'white'),
            shape(f'{cx-50},-50 {cx+50},-50 {cx+40},-16 {cx},-22 {cx-46},-6', 'white-s', 'fill-opacity=".8"')])
    p.raw(shape('-58,6! -70,-8 -92,-18! -72,-20 -84,-34! -60,-26 -36,-38 -8,-37 14,-24 24,8! 10,-14 -10,-24 '
        '-34,-22 -48,-10', 'k'), ink('-38,32 -18,39 4,33', 4), ink('-44,-42 -18,-52 10,-44', 3.5))
    p.raw(shape('41,10! 48,-20 66,-34 86,-26 96,-14 110,-18! 100,-4 96,8! 86,-14 68,-23 52,-14', 'k'),
        ink('54,30 68,36 82,30', 3.6), ink('52,-40 70,-48 88,-40', 3.4))
    p.raw(shape('-66,-58! -36,-80 -4,-78 24,-60! 20,-55 -6,-68 -36,-70', 'vbrow'),
        shape('44,-60! 60,-76 80,-80 96,-68! 90,-65 78,-71 60,-67 48,-53', 'vbrow'))
    p.raw(ink('50,56 60,62 52,68 44,66', 4.5), shape('8,92! 28,86 40,90 50,85 68,86! 54,98 36,100 20,98', 'lip-s'),
        shape('12,94! 36,99 66,88! 58,108 40,113 24,108', 'lip'), ell(42, 104, 9, 3, 'lip-l', -6),
        ink('2,88 22,96 46,96 72,83', 4.5))
    p = m.part('earring', note='pivot: ear lobe; swings')
    p.piece('-86,60! -66,60! -74,88! -60,88! -90,136! -84,102! -98,102!', 'vgold', id='bolt', sh=(3, 6), rim=2)
    p = m.part('hair-front', note='pivot: crown')
    p.piece('-64,196! -112,150 -130,80 -134,0 -142,-90 -116,-176 -44,-226 40,-232 108,-196 142,-126 136,-40 '
        '148,50 136,130 112,176! 116,110 108,40 106,-20 98,-66 70,-98 26,-126! 4,-92 -44,-68 -82,-26 '
        '-92,30 -92,100 -84,150', 'vhair', id='locks', sh=(12, 16), rim=7)
    p.raw(shape('26,-126! -10,-150 -70,-130 -104,-66 -112,10 -108,90! -98,10 -84,-50 -40,-92', 'vhair2'),
        shape('40,-140! 80,-146 116,-100 122,-40! 104,-96 76,-120', 'vhair2'),
        ink('26,-130 -16,-166 -80,-150 -118,-90', 5), ink('34,-136 80,-170 120,-130 130,-70', 5),
        ink('-124,20 -116,90 -92,150', 5), ink('20,-214 -40,-204 -100,-160', 6, 'both', 'vhair-l'))
    p.piece('4,-128! -60,-112 -116,-50 -128,40 -120,120 -96,170! -104,100 -98,20 -74,-46 -30,-88', 'bolt',
        id='streak', sh=(5, 6), rim=0, ink=False)
    hats = []
    for hat in dict.fromkeys(hat for hat, _ in DRESSES.values()):
        hats.append(Part('worn-'+hat.__name__))
        hat(hats[-1])
    m.choice(hats, 'worn-crown', 'crown')
    pencil.setk(1)
    return m


def crown(p):
    p.piece('-34,-176! -18,-204 -22,-232! 6,-212 30,-268! 52,-214 82,-238! 78,-206 94,-182! 62,-168 30,-158 '
        '-2,-164', 'vgold', id='gold', sh=(8, 10), rim=4)
    p.piece('30,-212! 46,-190! 30,-164! 14,-190!', 'vglove', id='gem', sh=(4, 6), rim=3, ink=False)


def straw_hat(p):
    """For picnics on clouds."""
    p.piece('-210,-96 -150,-150 -60,-186 40,-196 140,-170 206,-116 214,-86 130,-120 40,-138 -60,-130 -150,-96',
        'vgold', id='brim', sh=(8, 16), rim=6)
    p.piece('-104,-160 -96,-226 -40,-266 50,-268 112,-228 124,-150 40,-176 -30,-176', 'vgold', id='top', sh=(12, 12),
        rim=6)
    p.piece('-108,-166 -30,-190 50,-190 126,-160 128,-128 40,-160 -30,-158 -110,-130', 'vglove', id='band', sh=(5, 9),
        rim=3, ink=False)
    for x, y in ((-70, -160), (-30, -176), (14, -180)):
        for i in range(5):
            a = 2*math.pi*i/5
            p.raw(ell(x+math.cos(a)*11, y+math.sin(a)*11, 9, 9, 'cloud'))
        p.raw(ell(x, y, 7, 7, 'vgold-s'))


def sailor_cap(p):
    p.piece('-100,-150 -110,-210 -60,-254 30,-266 110,-240 136,-190 120,-140 30,-170', 'cloud', id='top', sh=(12, 12),
        rim=6)
    p.piece('-124,-120 -60,-170 30,-186 110,-166 140,-130 130,-104 90,-136 30,-152 -50,-138 -110,-92', 'gown',
        id='roll', sh=(6, 10), rim=4)
    p.piece('-120,-110! -170,-90 -210,-40! -180,-30 -200,0! -150,-40 -110,-90!', 'vglove', id='ribbon', sh=(5, 7),
        rim=3)
    p.raw(ell(34, -208, 15, 15, 'vgold'))


def ice_crown(p):
    p.piece('-70,-150! -96,-236! -46,-206! -30,-290! 10,-216! 34,-330! 60,-214! 100,-282! 108,-200! 150,-226! '
        '118,-140! 30,-168', 'bolt', id='ice', sh=(9, 10), rim=5)
    p.piece('-110,-120 -60,-156 30,-172 110,-150 134,-120 126,-96 30,-138 -60,-124 -104,-90', 'cloud', id='fur',
        sh=(6, 9), rim=4)
    p.piece('32,-226! 46,-196! 32,-166! 18,-196!', 'vglove', id='gem', sh=(4, 6), rim=3, ink=False)


def thunder_horns(p):
    p.piece('-60,-150 -110,-190 -130,-270 -96,-340! -90,-260 -40,-210 -10,-180', 'vgold', id='horn-near', sh=(7, 10),
        rim=5)
    p.piece('70,-180 110,-210 150,-270 140,-350! 190,-270 170,-190 120,-150', 'vgold', id='horn-far', sh=(7, 10),
        rim=5)
    p.piece('-80,-130 -20,-170 40,-184 110,-160 130,-120! 30,-150 -70,-106!', 'gown2', id='band', sh=(6, 9), rim=4)
    p.piece('40,-230! 4,-164! 30,-166! 10,-112! 64,-180! 38,-178! 60,-226!', 'bolt', id='flash', sh=(4, 5), rim=2)


def full():
    """battle figure, about 500 high, facing right, riding a small storm cloud"""
    m = Creature('velmora', 'Velmora', EMBLEMS | SLOTS, 'velmora', height=480, size=.0082, moves='heroine-moves',
        crest=('', 0, 0))
    lights(m)
    K = .8
    p = m.part('hair-back', 0, -300, note='sways; pivot: nape', sway=6)
    p.piece('10,-150 -50,-150 -92,-104 -98,-50 -110,0 -148,34 -190,20! -184,60 -146,78 -122,76! -142,112 '
        '-186,122! -156,146 -108,140! -112,172 -136,192! -84,190 -44,140 -10,60 20,0 40,-90', 'vhair', id='mass',
        sh=(9, 14), rim=5, inner=[ink('-70,-60 -84,10 -130,50', 6, 'both', 'vhair2'),
        ink('-54,0 -80,70 -130,126', 6, 'both', 'vhair2'), ink('-30,60 -60,130 -110,170', 5, 'both', 'vhair2'),
        ink('-84,-20 -100,30 -140,56', 4), ink('-60,50 -90,110 -130,132', 4)])
    p = m.part('cape', -8, -262, note='pivot: shoulders', sway=6)
    p.piece('10,-10 -40,-8 -70,40 -96,110 -150,170! -112,172 -132,210! -70,200 -20,180 20,60', 'gown2', id='cloth',
        sh=(7, 12), rim=4)
    p.raw(ink('-36,20 -60,100 -104,160', 5), ink('-14,40 -36,130 -70,190', 5))
    p = m.part('arm-far', 38, -246, -6, note='pivot: shoulder')
    p.piece('-12,-12 14,-18 40,-22 44,-2 18,8 -8,12', 'vskin', id='upper', sh=(3, 6), rim=2)
    p.piece('30,-26 60,-32 84,-52 104,-40 92,-14 66,2 38,4', 'vglove', id='glove', sh=(4, 9), rim=3)
    p.piece('28,-28 38,-30 46,2 34,8', 'vgold', id='cuff', sh=(3, 4), rim=0)
    p.piece('82,-58 76,-78 84,-92! 96,-72 104,-96! 112,-72 126,-86! 122,-60 112,-40 94,-36', 'vglove', id='hand',
        sh=(4, 7), rim=3)
    p = m.part('flash', 148, -352, note='flickers; pivot: middle')
    p.raw('<circle cx="0" cy="0" r="74" fill="url(#v-orb-glow)"/>',
        '<circle cx="0" cy="0" r="25" fill="url(#v-orb)"/>')
    for q in ('0,0 12,-18 4,-26 20,-54', '0,0 22,8 26,-4 56,6', '0,0 -20,-10 -26,2 -50,-14', '0,0 6,22 -6,26 4,46'):
        p.raw(*bolt(q, glow=False))
    p = m.part('cloud-ride', 0, -30, note='drifts; pivot: middle')
    p.piece('-96,20 -120,0 -106,-26 -76,-28 -58,-46 -24,-42 4,-54 34,-42 62,-48 82,-28 112,-22 122,4 98,24 '
        '54,22 30,32 -10,26 -50,32', 'cloud', id='puff', sh=(10, 16), rim=6)
    p.raw(ink('-90,-4 -70,-14 -52,-4', 5), ink('50,-12 70,-20 88,-8', 5), ink('-14,6 6,-4 24,8', 5))
    p.raw(*bolt('-46,30 -54,48 -42,50 -50,66', glow=False), *bolt('60,26 54,42 64,44 58,58', glow=False))
    p = m.part('body', 0, -180, note='pivot: waist')
    p.piece('-34,-86 0,-78 38,-86 42,-50 32,-14 30,10 52,60 74,112 66,124 28,128 6,120 -24,132 -70,126 '
        '-122,134! -84,104 -50,60 -32,10 -34,-14 -44,-50', 'gown', id='gown', sh=(13, 9), rim=5)
    p.piece('-122,134! -96,112 -62,112 -20,118 10,106 40,114 70,100 76,112 66,124 28,128 6,120 -24,132 -70,126',
        'vgold', id='hem', sh=(4, 6), rim=2, ink=False)
    p.piece('-36,-18 0,-10 34,-18 36,-2 0,8 -38,-2', 'vgold', id='belt', sh=(3, 5), rim=2, ink=False)
    p.piece('4,-20! 16,-4! 4,14! -8,-4!', 'vglove', id='gem', sh=(3, 4), rim=2, ink=False)
    p.raw(ink('0,14 -14,60 -44,108', 4.5), ink('14,12 24,60 26,106', 4.5), ink('2,-76 4,-50 2,-24', 4))
    q = '30,36! 42,56! 34,58! 46,84! 24,62! 32,58!'
    p.raw(shape(q, 'vgold'), line(q, 'line', True, 'stroke-width="2.6"'))
    p = m.part('stole', 0, -262, note='the living cloud; breathes')
    p.piece('-22,-18 14,-14 44,-20 66,-6 72,18 50,34 26,24 4,34 -22,26 -46,38 -72,22 -72,-4 -50,-22', 'cloud',
        id='puff', sh=(7, 10), rim=5)
    p.raw(ink('-54,8 -42,0 -30,8', 4.5), ink('28,2 40,-4 52,6', 4.5))
    p.piece('8,4! 20,18! 8,34! -4,18!', 'vglove', id='clasp', sh=(3, 4), rim=2, ink=False)
    p = m.part('head', -4, -282, note='pivot: neck')
    pencil.setk(K)
    p.piece('-44,-112 0,-146 44,-142 72,-114 78,-82 75,-60 78,-42 68,-16 44,3 24,7 -4,0 -30,-18 -46,-46 -52,-82',
        'vskin', id='skull', sh=None, rim=0, inner=[shape('-60,-50 -38,-32 -18,-12 14,-3 48,-8 84,-36 90,30 -20,30',
        'vskin-s'), shape('-60,-110 -40,-84 0,-102 40,-102 90,-96 90,-160 -60,-160', 'vskin-s'),
        ell(-10, -38, 13, 8, 'vblush', 0, 'fill-opacity=".6"'), ell(68, -40, 8, 7, 'vblush', 0, 'fill-opacity=".6"')],
        contour=(3, 13))
    pencil.setk(1)
    face34(p, 'virisA', 'vbrow', 'proud', True, K)
    p = m.part('hair-front', -4, -282, note='pivot: neck')
    pencil.setk(K)
    p.piece('-40,20! -62,-10 -72,-60 -78,-120 -50,-164 6,-184 66,-172 98,-132 98,-80 104,-40 92,2! 86,-40 '
        '82,-84 68,-108 40,-124! 20,-104 -14,-94 -36,-70 -40,-30 -34,0', 'vhair', id='locks', sh=(8, 11), rim=5)
    p.piece('26,-126! -18,-116 -52,-78 -60,-28 -48,10! -46,-36 -34,-76 -2,-100', 'bolt', id='streak', sh=(3, 4),
        rim=0, ink=False)
    p.raw(ink('40,-128 4,-152 -44,-130', 5, 'both', 'vhair2'), ink('44,-130 74,-132 90,-92', 5, 'both', 'vhair2'))
    p = Part('royal')
    p.piece('-44,-2! -34,-24 -38,-46! -16,-30 2,-70! 18,-30 40,-46! 36,-22 46,-4! 20,6 -20,8', 'vgold', id='gold',
        sh=(5, 7), rim=3)
    p.piece('0,-30! 10,-14! 0,0! -10,-14!', 'vglove', id='gem', sh=(2, 3), rim=0, ink=False)
    pencil.setk(1)
    m.choice([p, *emblems(*HATS.values())], 'royal', 'crown', 31, -399)
    p = m.part('arm-near', -40, -244, note='pivot: shoulder')
    p.piece('14,-14 -8,-18 -28,0 -42,24 -30,38 -8,26 12,10', 'vskin', id='upper', sh=(4, 7), rim=3)
    p.piece('-26,14 -52,36 -82,50 -86,68 -62,74 -30,58 -10,38', 'vglove', id='glove', sh=(4, 9), rim=3)
    p.piece('-34,8 -24,6 -2,32 -8,44', 'vgold', id='cuff', sh=(3, 4), rim=0)
    p.piece('-80,46 -100,36! -98,50 -118,52! -102,64 -112,78! -90,76 -72,72', 'vglove', id='hand', sh=(3, 7), rim=3)
    m.marks.append(('effect2', 148, -352))
    return m


DRESSES = {  # skin: hat, colours
    's001': (crown, {}),
    's002': (straw_hat, {'gown': ('#F08DB6', '#B04A86', '#FFC9DC'), 'gown2': ('#FFF1DC', '#D3AFB8', '#FFFFFF'),
        'vglove': ('#7BC950', '#3D8F5A', '#C4F08A'), 'vhair': ('#8A4E5E', '#55304C', '#C98A90'),
        'vhair2': ('#B5705E', '#7A4450', '#E9AE8E'), 'bolt': ('#FFD97A', '#E0A04A', '#FFFFFF')}),
    's003': (sailor_cap, {'gown': ('#3E6FB8', '#24447E', '#8FC0F4'), 'gown2': ('#F4F8FF', '#B4BEE0', '#FFFFFF'),
        'vglove': ('#FF6B57', '#B03A5A', '#FFA88A'), 'vhair': ('#1F7E8E', '#15505E', '#5FC4C4'),
        'vhair2': ('#3FA8A8', '#227280', '#9DF0E0')}),
    's004': (ice_crown, {'gown': ('#C4DCF8', '#7E9CD0', '#FFFFFF'), 'gown2': ('#4F6FB0', '#2E4680', '#9CBCF0'),
        'vglove': ('#E0446A', '#8A2456', '#FF9AB4'), 'vhair': ('#D9E0F4', '#9AA4D0', '#FFFFFF'),
        'vhair2': ('#B4C4EC', '#7E8EC4', '#FFFFFF'), 'vgold': ('#E6EEFA', '#9AA8CC', '#FFFFFF')}),
    's005': (thunder_horns, {'gown': ('#2E2050', '#171030', '#6A58A8'), 'gown2': ('#7A1F4A', '#4A1234', '#C95A80'),
        'vglove': ('#F6C453', '#C27A32', '#FFF0B8'), 'vhair': ('#1E1A3E', '#0E0B22', '#5A54A0'),
        'vhair2': ('#6A35B8', '#43207A', '#B58CF5'), 'cloud': ('#6A5E9E', '#453A78', '#A89CD8')}),
}
HATS = {'s002': 'straw', 's003': 'sailor', 's004': 'ice', 's005': 'horns'}


def draw_portrait(m):
    """Three cuts of the same picture: portrait, fever banner and icon."""
    shared, helpers = dict(m.lights), []
    for _, hats in m.choices.values():
        for hat in hats:
            shared |= hat.shapes
            helpers.append(f'<g id="_{hat.name}-ink">{"".join(hat.inks)}</g><g '
                f'id="_{hat.name}">{"".join(hat.paint)}</g>')
    for part in m.parts:
        shared |= part.shapes
        shared[f'_{part.name}-ink'] = f'<g id="_{part.name}-ink" class="ink">{"".join(part.inks)}</g>'
        shared[f'_{part.name}'] = f'<g id="_{part.name}">{"".join(part.paint)}</g>'
    shared['_all'] = '<g id="_all">'+''.join(f'<use xlink:href="#_{name}{suffix}"/>' for suffix in ('-ink', '')
        for name, *_ in m.rest)+'</g>'
    shared['_round'] = '<clipPath id="_round"><circle cx="64" cy="64" r="64"/></clipPath>'
    write(f'velmora/{m.name}', [*helpers, sprite('picture', '<use xlink:href="#_all"/>', box=(-350, -350, 700, 900)),
        sprite('fever', '<g transform="scale(1.2)"><use xlink:href="#_all"/></g>', box=(-480, -330, 960, 540)),
        sprite('icon', '<g clip-path="url(#_round)"><g transform="translate(64 64) scale(.36) translate(-4 40)"><use '
        'xlink:href="#_all"/></g></g>', (128, 128))], shared, css(m.colours), 1)


def haycart():
    """The runaway cart that she rides into a fight."""
    m = Creature('haycart', 'Hay Cart', {'hay': ('#F9CC55', '#CF8E3A', '#FFF3B4'), 'hay2': ('#E9AE42', '#A86C34',
        '#FFE08A'),
        'plank': ('#C98A54', '#85513F', '#F0C08A'), 'iron': ('#8A6A8E', '#54406A', '#C9B4D8')}, 'velmora', height=220,
        size=.0094, shadow=2.9, moves='cart-moves')

    def wheel(name, x, r):
        p = m.part(name, x, -r)
        p.piece(ellpts(0, 0, r, r), 'iron', id='tyre', sh=(7, 7), rim=4)
        p.piece(ellpts(0, 0, r*.76, r*.76), 'k', id='gap', sh=None, rim=0, ink=False, contour=False)
        for k in range(4):
            a, w = k*math.pi/4+.2, 5
            c, d = math.cos(a)*r*.78, math.sin(a)*r*.78
            e, f = -math.sin(a)*w, math.cos(a)*w
            p.raw(f'<path class="plank" d="M{n(c+e)} {n(d+f)}L{n(c-e)} {n(d-f)}L{n(-c-e)} {n(-d-f)}L{n(-c+e)} {n(-d+f)}'
                f'Z"/>')
        p.piece(ellpts(0, 0, r*.26, r*.26), 'gold', id='hub', sh=(3, 4), rim=2, ink=False)

    wheel('wheel-far', 96, 46)
    p = m.part('hay', 0, -96, sway=1)
    p.piece('-160,10! -192,-10 -176,-34! -188,-62 -146,-78! -140,-108 -92,-112! -70,-140 -14,-130! 22,-148 62,-122! '
        '104,-126 124,-92! 164,-88 166,-52! 202,-40 188,-14 160,10!', 'hay', sh=(16, 18), rim=6)
    p.raw(*(ink(q, 7, 'both', 'hay2-s') for q in ('-150,-30 -110,-52 -80,-40', '-90,-84 -50,-100 -14,-88',
        '-30,-40 20,-62 60,-46', '40,-98 80,-96 104,-74', '90,-30 130,-44 156,-26', '-120,0 -80,-12 -50,0')))
    p.raw(*(ink(q, 6, 'both', 'hay-l') for q in ('-130,-56 -100,-74 -70,-70', '-20,-112 20,-116 44,-100',
        '-60,-24 -20,-40 10,-30')))
    p = m.part('box', 0, -70)
    p.piece('140,4! 268,-52! 274,-34! 148,30!', 'plank', id='shaft', sh=(4, 6), rim=3)
    p.piece('-186,-34! 190,-34! 158,38! -152,38!', 'plank', id='planks', sh=(14, 10), rim=5)
    p.raw(line('-176,-10! 180,-10!'), line('-164,14! 168,14!'))
    for x in (-120, 0, 118):
        p.piece(f'{x-10},-46! {x+12},-46! {x+10},44! {x-8},44!', 'iron', id=f'post{x+200}', sh=(4, 4), rim=2)
    wheel('wheel-near', -92, 56)
    return m


def draw():
    full().draw()
    haycart().draw()
    draw_portrait(portrait())
