"""The bosses of the areas; kin of theirs in other areas wear other colours."""
from figures.creature import Creature, eye, joy, ouch
from figures.stage import gobbletoad, grumpcap, turnip
from ink.pencil import *

BIG = {'height': 600, 'size': .0098, 'shadow': 2.4}


def tanglefoot():
    """A knot of roots that tied itself."""
    m = Creature('tanglefoot', 'Old Tanglefoot', {'bark': ('#B5835A', '#74484E', '#E9BE8E'),
        'root': ('#9A6A52', '#5E3A4C', '#D09E78'), 'moss': ('#8DB83E', '#4A7A48', '#D0E87A'),
        'shroom': ('#E0614F', '#8F2E55', '#FF9E86'), 'egg': ('#BFE6F0', '#7FA8CC', '#FFFFFF')}, **BIG,
        crest=('hair', 0, -70, 2))
    for name, x, flip in (('leg-far', 90, 1), ('leg-near', -80, -1)):
        p = m.part(name, x, -110)
        p.piece(f'-40,-50 40,-50 46,10 {50+flip*30},60 {90+flip*40},104! {30+flip*20},96 0,110 '
            f'{-30+flip*20},96 {-90+flip*40},106! {-50+flip*30},60 -44,10', 'root', sh=(12, 8), rim=5)
        p.raw(ink(f'-10,-30 0,20 {flip*16},70', 6), ink(f'20,-20 24,20 {30+flip*16},60', 5))
    p = m.part('arm-far', 150, -380, 16, sway=3)
    p.piece('-30,-34 30,-40 90,-14 140,50 150,130 190,170! 150,166 156,206! 124,176 110,214! 98,166 90,110 '
        '60,50 0,34', 'root', sh=(12, 14), rim=5)
    p = m.part('body', 0, -130)
    p.piece('-60,90 -170,40 -206,-70 -170,-190 -70,-260 60,-266 170,-200 210,-80 170,40 70,92', 'bark', id='knot',
        sh=(26, 22), rim=8)
    for a, w in (('-190,-20 -80,40 60,30 190,-60', 34), ('-180,-150 -60,-60 80,-70 196,-150', 32),
        ('-120,-230 -20,-150 100,-160 160,-220', 26), ('-70,80 -20,-40 -60,-170 -20,-262', 30),
        ('80,86 40,-30 100,-150 60,-262', 30)):
        p.raw(f'<path class="root" d="{brush(a, w+10, "full")}" stroke="{INK}" stroke-width="5"/>',
            f'<path class="bark-l" fill-opacity=".5" d="{brush(a, w*.3, "both")}" transform="translate(-3 ' f'-8)"/>')
    for x, r, turn, drop, look, i in ((-96, 40, 20, .3, -8, 'l'), (10, 48, -18, .28, -12, 'r')):
        eye(p, x, -110, r, r+(4 if i == 'l' else 2), 'bark-s', turn, drop, look, 'eye-'+i, 'amber', 5)
        # His lids bulge, or the roots would run through them.
        p.when_glad(2, ell(x, -110, r, r, 'bark'), line(ellpts(x, -110, r, r), closed=True),
            joy(x, -110, r, glow='bark-l'))
    p.piece('-130,-26! -60,-46 30,-40 80,-50! 50,14 -20,28 -90,14', 'maw', id='mouth', sh=None, rim=0, ink=False,
        lw=6, inner=[ell(-20, 20, 46, 16, 'tongue')])
    for x in (-90, -40, 20):
        p.piece(f'{x-14},-42! {x},-12! {x+14},-42!', 'tooth', id=f't{x+99}', sh=None, rim=0, ink=False, lw=4)
    ouch(m.swap('ouch'), -96, 10, -108, 42, 'bark')
    p = m.part('hair', 0, -386, sway=5)
    p.piece('-150,40 -170,-20 -130,-70! -104,-30 -80,-110! -40,-46 -6,-130! 26,-50 70,-116! 86,-36 140,-70! '
        '160,-10 140,44 60,16 -60,16', 'moss', sh=(12, 14), rim=6)
    p.raw(ink('-60,0 -70,-60', 5), ink('0,0 -4,-80', 5), ink('70,0 68,-70', 5))
    for x, y, r, c in ((-112, -30, 34, 'shroom'), (-76, -50, 24, 'shroom')):
        p.piece(f'{x-8},{y+34}! {x-7},{y-4}! {x+9},{y-4}! {x+10},{y+34}!', 'tooth', id=f'stem{-x}', sh=(3, 2), rim=2)
        p.piece(f'{x-r},{y} {x-r*.7:.0f},{y-r*.9:.0f} {x},{y-r*1.2:.0f} {x+r*.7:.0f},{y-r*.9:.0f} {x+r},{y} {x},{y+8}',
            c,
            id=f'cap{-x}', sh=(5, 6), rim=3, inner=[ell(x-r*.3, y-r*.7, r*.2, r*.15, 'white'),
            ell(x+r*.4, y-r*.4, r*.16, r*.14, 'white')])
    p.piece('40,-22 44,-46 74,-52 128,-50 146,-42 140,-14 92,0', 'wood', id='nest', sh=(6, 8), rim=4,
        inner=[ink('46,-36 90,-22 140,-34', 5), ink('52,-20 96,-8 136,-22', 5)])
    for x in (74, 108):
        p.piece(ellpts(x, -58, 17, 21, 8), 'egg', id=f'egg{x}', sh=(4, 5), rim=2)
    p = m.part('arm-near', -160, -340, sway=3)
    p.piece('40,-40 -20,-50 -90,-20 -140,50 -150,130 -196,170! -154,172 -170,214! -128,184 -116,226! -96,176 '
        '-86,110 -50,50 20,40', 'bark', sh=(14, 16), rim=6)
    p.raw(ink('-20,-10 -80,30 -110,110', 7), ink('-120,140 -130,170', 5))
    return m


def honoria():
    """A queen whose hive is her gown."""
    m = Creature('honoria', 'Queen Honoria', {'hive': ('#F4B93E', '#B86A34', '#FFE9A0'),
        'bee': ('#FFC93F', '#CE7D2B', '#FFEEA0'), 'stripe': ('#4A2E5E', '#2E1B45', '#7E5B97'),
        'wing': ('#D8F3FF', '#9CC9F0', '#FFFFFF'), 'collar': ('#FFF6E0', '#D3B8CC', '#FFFFFF'),
        'gem': ('#E0446A', '#8A2456', '#FF9AB4')}, **BIG, crest=('crown', 0, -24, 2))
    for name, x, turn in (('wing-far', 70, 14), ('wing-near', -60, -14)):
        p = m.part(name, x, -400, turn, sway=6)
        s = 1 if x > 0 else -1
        p.piece(f'0,10 {s*30},-60 {s*110},-150 {s*190},-150 {s*210},-80 {s*150},0 {s*60},30', 'wing', sh=(10, 12),
            rim=6)
        p.raw(ink(f'{s*20},-10 {s*90},-70 {s*170},-110', 5), ink(f'{s*40},10 {s*110},-20 {s*170},-50', 5))
    p = m.part('arm-far', 100, -350, 10)
    p.piece('-20,-20 30,-20 90,20 130,80 110,110 70,90 30,40 -10,20', 'stripe', sh=(8, 10), rim=4)
    p = m.part('body', 0, -20)
    for i, (w, y) in enumerate(((212, -30), (204, -100), (180, -168), (146, -232), (110, -290))):
        p.piece(f'{-w},{y+20} {-w-12},{y-24} {-w+20},{y-50} 0,{y-56} {w-20},{y-50} {w+12},{y-24} {w},{y+20} '
            f'{w*.6:.0f},{y+40} 0,{y+46} {-w*.6:.0f},{y+40}', 'hive', id=f'ring{i}', sh=(20, 16), rim=6)
    for x, y in ((104, -30), (146, -52), (124, -104), (82, -92), (92, -166), (126, -176), (-120, -24), (-152, -52),
        (-96, -84)):
        p.raw(line(' '.join(f'{x+math.cos(a)*21:.0f},{y+math.sin(a)*17:.0f}!' for a in (k*math.pi/3+.5 for k in range(6))), 'line', True,
            'stroke-width="3.4" stroke-opacity=".55"'))
    p.piece('-50,20 -56,-50 -30,-84 0,-92 30,-84 56,-50 50,20 0,28', 'stripe', id='door', sh=None, rim=0, ink=False,
        lw=6, inner=[ell(-16, -30, 12, 15, 'amber'), ell(20, -30, 12, 15, 'amber')])
    p.piece('-178,-176 -150,-206 -90,-200 -84,-150 -100,-116 -116,-150 -132,-140 -140,-90 -160,-90 -164,-140', 'bee',
        id='honey', sh=(6, 8), rim=4, ink=False)
    p = m.part('head', -10, -350)
    p.piece('-120,20 -60,-10 0,-20 70,-10 120,24 60,50 -60,50', 'collar', id='collar', sh=(8, 12), rim=5)
    p.piece('-104,-70 -86,-140 -30,-176 40,-172 92,-130 104,-60 70,0 0,20 -70,4', 'bee', id='face', sh=(16, 18),
        rim=7, inner=[shape('40,-190 100,-180 140,-40 80,20 70,-60', 'stripe')])
    eye(p, -60, -76, 26, 36, 'bee-s', 22, .3, -6, 'eye-l', 'gem')
    eye(p, 8, -76, 32, 38, 'bee-s', -20, .28, -9, 'eye-r', 'gem')
    p.raw(ink('-70,-20 -34,-30 0,-18', 8)).when_glad(1, ink('-70,-32 -34,-14 4,-32', 8))
    p.raw(ell(-88, -34, 13, 8, 'tongue'), ell(46, -32, 14, 9, 'tongue'))
    ouch(m.swap('ouch'), -60, 8, -74, 32, 'bee')
    p = m.part('crown', -16, -516, -6)
    p.piece('-86,20! -100,-50! -58,-20! -40,-84! -6,-30! 26,-94! 48,-24! 92,-60! 84,20! 0,34', 'gold', sh=(12, 12),
        rim=6)
    for x, y in ((-40, -4), (6, 2), (50, -4)):
        p.piece(ellpts(x, y, 12, 14), 'gem', id=f'g{x+99}', sh=(3, 4), rim=3, ink=False)
    p = m.part('arm-near', -100, -350)
    p.piece('20,-20 -30,-20 -90,10 -136,50 -120,84 -80,70 -30,40 10,24', 'stripe', sh=(8, 10), rim=4)
    p = m.part('sceptre', -226, -290, 12)
    p.piece('-9,150! 9,150! 9,-110! -9,-110!', 'wood', id='staff', sh=(5, 0), rim=3)
    p.piece('-44,-110 -52,-150 -30,-186 0,-196 30,-186 52,-150 44,-110 0,-96', 'hive', id='top', sh=(10, 10), rim=5)
    p.piece(ellpts(0, 0, 25, 24), 'stripe', id='hand', sh=(6, 6), rim=4)
    return m


def bellybroth():
    """A toad who thinks the pond is his soup."""
    m = gobbletoad()
    m.name, m.title, m.height, m.size, m.shadow = 'bellybroth', 'Baron Bellybroth', 250, .021, 1.4
    m.scale = 1.4
    m.colours |= {'toad': ('#7EB85A', '#3E7A5A', '#CDEB8A'), 'belly': ('#F4ECC0', '#C4B48A', '#FFFBEA'),
        'spot': ('#F6C453', '#C27A32', '#FFF0B8'), 'hat': ('#FFF6E0', '#D3B8CC', '#FFFFFF'),
        'bib': ('#E0446A', '#8A2456', '#FF9AB4')}
    p = m.part('hat', -6, -162, 4, sway=3)
    p.piece('-40,14! -52,-20 -74,-44 -62,-78 -30,-80 -4,-98 28,-82 60,-82 72,-48 50,-22 42,14! 0,22', 'hat',
        sh=(8, 10), rim=4)
    p.raw(ink('-20,6 -24,-30', 4), ink('14,8 18,-34', 4))
    p = m.part('bib', -30, -36)
    p.piece('-70,-10! 70,-14! 44,34 0,50 -44,34', 'bib', sh=(8, 8), rim=4)
    p.raw(ell(-20, 10, 7, 6, 'hat'), ell(14, 18, 7, 6, 'hat'), ell(20, -2, 6, 5, 'hat'))
    p = m.part('ladle', -150, -40, -14)
    p.piece('-5,40! 5,40! 5,-96! -5,-96!', 'wood', id='shaft', sh=None, rim=2)
    p.piece('-34,-98! 34,-98! 28,-70 0,-58 -28,-70', 'tin', id='bowl', sh=(6, 6), rim=3)
    p.piece(ellpts(0, 8, 17, 15), 'toad', id='hand', sh=(4, 5), rim=3)
    return m


def miller():
    """A windmill that walked away with the job."""
    m = Creature('miller', 'The Whirling Miller', {'wall': ('#F4E4D0', '#B998B0', '#FFFFFF'),
        'roof': ('#E0614F', '#8F2E55', '#FF9E86'), 'sail': ('#FFF6E0', '#D3B8CC', '#FFFFFF'),
        'beam': ('#9A6A52', '#5E3A4C', '#D09E78'), 'door': ('#6B4456', '#452A42', '#9B7088')}, **BIG,
        crest=('hat', 96, -70, 2))
    for name, x in (('leg-far', 70), ('leg-near', -80)):
        p = m.part(name, x, -90)
        p.piece('-26,-40! 26,-40! 30,40 -30,40', 'beam', id='shin', sh=(8, 4), rim=4)
        p.piece('-70,90! -76,54 -40,28 30,28 44,60 44,90!', 'door', id='boot', sh=(10, 10), rim=5)
    p = m.part('arm-far', 130, -300, 14)
    p.piece('-20,-22 40,-24 100,10 130,70 100,90 60,50 0,24', 'beam', sh=(8, 10), rim=4)
    p.piece('84,60! 138,52! 142,78! 92,90!', 'sail', id='cuff', sh=(4, 6), rim=2)
    p.piece(ellpts(122, 104, 38, 34), 'wall', id='fist', sh=(9, 9), rim=4)
    p = m.part('body', 0, -90)
    p.piece('-150,20 -160,-30 -120,-330! 120,-330! 160,-30 150,20 0,40', 'wall', id='tower', sh=(30, 12), rim=8,
        inner=[ell(90, -80, 30, 14, 'wall-s'), ell(-100, -20, 26, 12, 'wall-s'), ell(100, -220, 22, 12, 'wall-s'),
        ell(-70, -290, 22, 10, 'wall-s')])
    eye(p, -70, -190, 34, 42, 'wall-s', 20, .3, -8, 'eye-l', 'amber', 5)
    eye(p, 20, -190, 42, 46, 'wall-s', -18, .28, -10, 'eye-r', 'amber', 5)
    p.piece('-100,-110! -30,-130 60,-112! 50,-40 -20,-24 -84,-44', 'door', id='mouth', sh=None, rim=0, ink=False,
        lw=6, inner=[ell(-16, -36, 44, 16, 'tongue')])
    p.raw(line('-60,-120! -56,-34!', extra='stroke-width="5"'), line('-16,-128! -16,-26!', extra='stroke-width="5"'),
        line('26,-120! 24,-34!', extra='stroke-width="5"'))
    for s, x in ((-1, -34), (1, -14)):
        for k in range(5):
            p.piece(f'{x+s*k*22},{-134+k*5} {x+s*(k*22+14)},{-152+k*4} {x+s*(k*22+34)},{-146+k*5} '
                f'{x+s*(k*22+18)},{-128+k*5}', 'gold',
                id=f'ear{s+1}{k}', sh=(2, 4), rim=2, ink=False, lw=4)
    p.piece('86,-270! 122,-274! 126,-226! 90,-222!', 'gold', id='light', sh=None, rim=0, ink=False, lw=5)
    p.raw(line('106,-272! 108,-224!', extra='stroke-width="4"'), line('88,-246! 124,-250!', extra='stroke-width="4"'))
    ouch(m.swap('ouch'), -70, 20, -188, 42, 'wall')
    p = m.part('hat', 0, -420, -3, sway=2)
    p.piece('-152,16! -130,-50 -80,-106 0,-124 80,-106 130,-50 152,16! 0,36', 'roof', sh=(18, 16), rim=7,
        inner=[ink('-110,-20 0,4 110,-20', 6), ink('-80,-70 0,-50 80,-70', 6)])
    p = m.part('sails', -10, -500)
    for i in range(4):
        a = math.radians(22+90*i)
        turn = lambda x, y: f'{x*math.cos(a)-y*math.sin(a):.0f},{x*math.sin(a)+y*math.cos(a):.0f}!'
        p.piece(' '.join(turn(x, y) for x, y in ((8, -40), (62, -40), (62, -176), (8, -176))), 'sail', id=f'sail{i}',
            sh=(8, 8), rim=4)
        p.piece(' '.join(turn(x, y) for x, y in ((-9, 0), (9, 0), (9, -188), (-9, -188))), 'beam', id=f'beam{i}',
            sh=None, rim=2)
        p.raw(*(line(f'{turn(8, y)} {turn(62, y)}', extra='stroke-width="5"') for y in (-74, -108, -142)))
    p.piece(ellpts(0, 0, 24, 24), 'gold', id='hub', sh=(6, 6), rim=4)
    p = m.part('arm-near', -130, -290)
    p.piece('20,-24 -40,-26 -100,0 -150,60 -130,96 -90,80 -40,36 10,24', 'beam', sh=(10, 12), rim=5)
    p.piece('-176,70! -116,48! -104,74! -164,100!', 'sail', id='cuff', sh=(4, 6), rim=2)
    p.piece('-196,120 -210,190 -190,246 -130,256 -84,240 -74,180 -96,124 -120,110 -170,110', 'sail', id='sack',
        sh=(12, 12), rim=5,
        inner=[ink('-186,140 -150,150 -104,138', 6), ink('-170,200 -142,186 -112,200 -142,216 -170,200', 5)])
    p.piece(ellpts(-146, 104, 40, 34), 'wall', id='fist', sh=(10, 10), rim=5)
    p.raw(ink('-182,100 -158,98', 6, 'in'), ink('-180,118 -156,116', 6, 'in'))
    return m


def grandma():
    """The eldest of the Grumpcaps: glasses, shawl and needles."""
    m = grumpcap()
    m.name, m.title, m.size, m.scale = 'grandma', 'Grandma Grumpcap', .019, 1.4
    m.colours |= {'cap': ('#C9A0E0', '#7E5AA8', '#F0D6FF'), 'dot': ('#FFFFFF', '#D3C6E8', '#FFFFFF'),
        'wool': ('#E0446A', '#8A2456', '#FF9AB4')}
    p = m.part('shawl', 0, -46)
    p.piece('-72,-18! -30,-8 30,-8 74,-18! 84,14 40,30 6,52! -30,30 -82,14', 'wool', sh=(8, 8), rim=4)
    p.raw(ink('-50,4 0,18 50,2', 4), ell(0, 4, 8, 8, 'gold'))
    p = m.part('glasses', -10, -98)
    for x, r in ((-24, 27), (28, 30)):
        p.raw(f'<circle cx="{x}" cy="2" r="{r}" fill="#FFFFFF" fill-opacity=".25" stroke="{INK}" '
            f'stroke-width="10"/><circle cx="{x}" cy="2" r="{r}" fill="none" stroke="#F6C453" ' f'stroke-width="5"/>')
    for name, x, turn in (('needle-far', 96, 34), ('needle-near', -100, -34)):
        p = m.part(name, x, -62, turn)
        p.piece('-5,30! 5,30! 3,-104! -3,-104!', 'tin', id='pin', sh=None, rim=2)
        p.piece(ellpts(0, -104, 11, 11), 'wool', id='knob', sh=(3, 3), rim=2)
    return m


def pebblebeard():
    """A cliff that counts its pebbles."""
    m = Creature('pebblebeard', 'Pebblebeard', {'rock': ('#A99F98', '#6A5E7A', '#DCD4CC'),
        'rock2': ('#C4BAB0', '#82768C', '#F0E8E0'), 'beard': ('#8E867E', '#574C68', '#C4BCB0'),
        'moss': ('#8DB85A', '#4A7A52', '#CDE88A'),
        'pine': ('#4E9E6A', '#2A6660', '#A0DC9A')}, **BIG, crest=('moss', 0, -14, 2.2))
    for name, x in (('leg-far', 100), ('leg-near', -90)):
        m.part(name, x, -70).piece('-66,70! -70,10! -40,-50! 40,-50! 66,0! 70,70!', 'rock', sh=(14, 8), rim=5)
    p = m.part('arm-far', 190, -340, -6)
    p.piece('-50,-40! 20,-70! 80,-30! 110,60! 130,150! 100,210! 30,210! 0,150! 20,60! -40,30!', 'rock', sh=(14, 16),
        rim=6)
    p = m.part('body', 0, -90)
    p.piece('-190,30! -220,-100! -190,-260! -110,-370! 20,-410! 140,-360! 210,-240! 220,-90! 180,30!', 'rock',
        id='cliff', sh=None, rim=8, inner=[shape('-190,-260! -110,-370! 20,-410! 140,-360! 60,-310! -90,-290!',
        'rock2'), shape('140,-360! 210,-240! 220,-90! 180,40! 90,40! 130,-180! 60,-310!', 'rock-s')])
    eye(p, -90, -210, 36, 36, 'rock-s', 18, .32, -8, 'eye-l', 'amber', 5)
    eye(p, 16, -214, 42, 40, 'rock-s', -18, .3, -10, 'eye-r', 'amber', 5)
    p.piece('-60,-180! -20,-196! 0,-160! -10,-130! -60,-128! -76,-150!', 'rock2', id='nose', sh=(8, 8), rim=4,
        ink=False)
    p.raw(ink('-170,-236 -150,-200 -166,-160 -140,-120', 7), ink('120,-330 96,-290 116,-256', 7),
        ink('150,-120 120,-90 134,-50', 6),
        ink('-180,-60 -150,-30', 6))
    ouch(m.swap('ouch'), -90, 16, -210, 38, 'rock')
    p = m.part('beard', -30, -210, sway=2)
    p.piece('-150,-6! -60,20! 0,4! 70,24! 160,-14! 170,70! 120,90! 130,150! 70,140! 50,214! 0,166! -40,220! '
        '-70,150! -124,164! -120,90! -170,70!', 'beard', sh=(14, 16), rim=6)
    for x, y, r in ((-90, 60, 26), (-30, 80, 30), (40, 66, 28), (100, 50, 24), (-60, 120, 22), (10, 130, 26),
        (70, 110, 20)):
        p.piece(f'{x-r},{y+4}! {x-r*.6:.0f},{y-r*.7:.0f}! {x+r*.4:.0f},{y-r*.8:.0f}! {x+r},{y}! '
            f'{x+r*.5:.0f},{y+r*.7:.0f}! {x-r*.5:.0f},{y+r*.7:.0f}!', 'rock2', id=f'p{x+99}', sh=(6, 6), rim=3,
            ink=False, lw=3.5)
    p = m.part('moss', 10, -486)
    p.piece('-120,50 -110,10 -60,-20 20,-24 90,0 126,40! 90,34 70,60 40,36 10,66 -20,36 -50,54 -80,36', 'moss',
        sh=(8, 10), rim=5)
    for x, h in ((-62, 96), (-20, 130), (76, 104)):
        p.piece(f'{x-7},0! {x-6},-30! {x+6},-30! {x+7},0!', 'wood', id=f'trunk{x+99}', sh=None, rim=0)
        p.piece(f'{x-36},-16! {x-20},{-h*.42:.0f}! {x-28},{-h*.42:.0f}! {x},{-h}! {x+28},{-h*.42:.0f}! '
            f'{x+20},{-h*.42:.0f}! {x+36},-16!', 'pine',
            id=f'pine{x+99}', sh=(7, 6), rim=3)
    p = m.part('arm-near', -190, -330)
    p.piece('50,-50! -20,-80! -80,-40! -116,50! -150,140! -130,220! -50,226! -10,170! -20,70! 40,30!', 'rock2',
        sh=(16, 18), rim=6)
    p.raw(ink('-130,150 -100,160', 6), ink('-126,180 -90,190', 6))
    return m


def bell():
    """Tired of being rung."""
    m = Creature('bell', 'The Harbour Bell', {'brass': ('#E8AE46', '#A85E34', '#FFEBA6'),
        'wood2': ('#8A5A5E', '#55344A', '#C08E86'), 'rope2': ('#F0D0A0', '#B98A80', '#FFF3D6'),
        'boot': ('#3E5C9A', '#263A70', '#7EA0DC')}, **BIG, crest=('yoke', 0, -60, 2))
    for name, x in (('leg-far', 70), ('leg-near', -80)):
        p = m.part(name, x, -60)
        p.piece('-22,-60! 22,-60! 24,30 -24,30', 'wood2', id='shin', sh=(8, 4), rim=4)
        p.piece('-70,60! -74,26 -40,2 28,2 42,30 42,60!', 'boot', id='boot', sh=(10, 10), rim=5)
    p = m.part('arm-far', 150, -320, 16)
    p.piece('-20,-18 40,-22 100,10 130,70 104,86 60,44 0,20', 'wood2', sh=(8, 10), rim=4)
    p.piece('82,56! 138,48! 142,76! 90,88!', 'boot', id='cuff', sh=(4, 6), rim=2)
    p.piece(ellpts(122, 102, 40, 36), 'rope2', id='glove', sh=(9, 9), rim=5)
    p = m.part('clapper', 0, -96, sway=5)
    p.piece(ellpts(0, 16, 44, 40), 'boot', sh=(10, 10), rim=5)
    p = m.part('body', 0, -104)
    p.piece('-60,-400 60,-400 120,-350 140,-240 150,-120 200,-40! 216,0! 0,26 -216,0! -200,-40! -150,-120 '
        '-140,-240 -120,-350', 'brass', id='bell', sh=(30, 18), rim=10,
        inner=[shape('-220,-40 0,-14 220,-40 220,40 -220,40', 'brass-s', 'fill-opacity=".5"'),
        ell(-90, -280, 16, 60, 'brass-l', 12)])
    p.raw(line('-196,-46 0,-22 196,-46'), line('-120,-340 0,-320 120,-340'))
    eye(p, -80, -200, 36, 44, 'brass-s', 20, .3, -8, 'eye-l', None, 5)
    eye(p, 20, -200, 44, 48, 'brass-s', -18, .28, -12, 'eye-r', None, 5)
    p.piece('-110,-120! -40,-136 40,-130 90,-140! 70,-76 -10,-60 -80,-74', 'maw', id='mouth', sh=None, rim=0,
        ink=False, lw=6, inner=[ell(-10, -66, 44, 16, 'tongue')])
    for x in (-80, 50):
        p.piece(f'{x-13},-130! {x},-102! {x+13},-132!', 'tooth', id=f't{x+99}', sh=None, rim=0, ink=False, lw=4)
    anchor = 'M4 -372V-286M-24 -350H32M-40 -314C-34 -286 -14 -280 4 -280C22 -280 42 -286 48 -314'
    p.raw(f'<path d="{anchor}" fill="none" stroke="{INK}" stroke-opacity=".45" stroke-width="14" '
        f'stroke-linecap="round"/>',
        f'<path class="brass-r" d="{anchor}" fill="none" stroke-width="7" stroke-linecap="round" '
        f'transform="translate(-2 -2)"/>')
    for x, y, r in ((150, -70, 15), (172, -40, 11), (128, -44, 9)):
        p.piece(ellpts(x, y, r, r*.8), 'rope2', id=f'b{x}', sh=(3, 3), rim=2, ink=False, lw=3.4,
            inner=[ell(x, y, r*.4, r*.3, 'k')])
    ouch(m.swap('ouch'), -80, 20, -198, 44, 'brass')
    p = m.part('yoke', 0, -500, -3)
    p.piece('-120,20! -130,-26! 130,-26! 120,20! 0,30', 'wood2', id='beam', sh=(8, 10), rim=5)
    p.piece('-30,-24 -34,-70 0,-92 34,-70 30,-24 14,-26 14,-60 0,-70 -14,-60 -14,-26', 'rope2', id='ring', sh=(5, 6),
        rim=3)
    for x in (-78, 70):
        p.piece(f'{x-17},-32! {x+17},-32! {x+19},30! {x-19},30!', 'rope2', id=f'rope{x+99}', sh=(5, 4), rim=3,
            ink=False,
            inner=[ink(f'{x-24},{y} {x+24},{y-12}', 5) for y in (-14, 2, 18, 34)])
    p = m.part('arm-near', -150, -310)
    p.piece('20,-20 -40,-22 -110,0 -150,50 -130,80 -90,66 -30,30 10,20', 'wood2', sh=(8, 10), rim=4)
    p.piece('-178,44! -112,34! -102,64! -170,78!', 'boot', id='cuff', sh=(4, 6), rim=3)
    p.piece(ellpts(-150, 88, 48, 42), 'rope2', id='glove', sh=(11, 11), rim=6)
    p.raw(ink('-192,82 -164,78', 6, 'in'), ink('-190,102 -160,100', 6, 'in'))
    return m


def wyrm():
    """A dragon folded from paper."""
    m = Creature('wyrm', 'Kitewyrm', {'paper': ('#FF8E6E', '#B8405E', '#FFC9A8'),
        'fold': ('#FFC27A', '#D07A4A', '#FFF0C8'), 'belly': ('#FFF6E0', '#D3B8CC', '#FFFFFF'),
        'bow': ('#4FB8E0', '#2A6EA8', '#B6ECFF')}, **BIG, crest=('head', 20, -112, 2))
    p = m.part('tail', 130, -120, sway=7)
    p.piece('-40,40! -20,-40! 80,-70! 140,-20! 220,-80! 250,-170! 280,-90! 236,-10! 150,50! 60,40!', 'paper', sh=None,
        rim=5, inner=[shape('80,-70! 140,-20! 150,60! 60,50!', 'paper-s')])
    for x, y in ((196, -66), (258, -130)):
        p.piece(f'{x},{y}! {x-34},{y-24}! {x-34},{y+22}!', 'bow', id=f'b{x}', sh=None, rim=3)
        p.piece(f'{x},{y}! {x+34},{y-22}! {x+34},{y+24}!', 'bow', id=f'c{x}', sh=(4, 4), rim=3)
    p = m.part('wing-far', 80, -340, 8, sway=6)
    p.piece('-20,20! 40,-120! 200,-230! 170,-110! 250,-90! 160,-20! 170,50! 70,20!', 'fold', sh=None, rim=5,
        inner=[shape('-20,20! 200,-230! 170,-110!', 'fold-s'), shape('-20,20! 250,-90! 160,-20!', 'fold-s')])
    for name, x in (('leg-far', 90), ('leg-near', -40)):
        m.part(name, x, -60).piece('-30,-70! 50,-70! 40,0! 30,60! -60,60! -30,20!', 'paper', sh=(10, 8), rim=5)
    p = m.part('body', 10, -90)
    p.piece('-110,10! -150,-110! -130,-260! -60,-330! 40,-300! 130,-180! 160,-50! 110,40! 0,60!', 'paper', id='trunk',
        sh=None, rim=7, inner=[shape('40,-310! 140,-180! 170,-50! 110,60! 20,70! 60,-120!', 'paper-s'),
        shape('-120,0! -150,-110! -130,-260! -80,-160! -40,60!', 'belly')])
    p.raw(line('-146,-110! -62,-90!', extra='stroke-width="5"'),
        line('-140,-180! -84,-160!', extra='stroke-width="5"'), line('-124,-40! -50,-20!', extra='stroke-width="5"'))
    p = m.part('head', -60, -400, sway=2)
    p.piece('60,60! -40,60! -140,50! -230,20! -240,-20! -150,-60! -60,-130! 40,-120! 90,-40!', 'paper', id='skull',
        sh=None, rim=7, inner=[shape('40,-120! 90,-40! 60,70! -10,70! 10,-30!', 'paper-s'),
        shape('-60,-130! 40,-120! 10,-30! -60,-60!', 'fold')])
    p.piece('-226,22! -120,30! -30,30! -60,70! -130,90! -200,66!', 'maw', id='mouth', sh=None, rim=0, ink=False, lw=6,
        inner=[shape('-180,80! -120,60! -60,66! -110,96!', 'tongue')])
    for x in (-200, -160, -110):
        p.piece(f'{x-12},24! {x},52! {x+14},26!', 'tooth', id=f't{-x}', sh=None, rim=0, ink=False, lw=4)
    eye(p, -50, -30, 38, 38, 'paper-s', -18, .3, -10, 'eye', 'amber', 5)
    p.piece('30,-116! 60,-200! 90,-220! 92,-110! 80,-50!', 'fold', id='horn', sh=(6, 8), rim=4)
    o = m.swap('ouch')
    o.raw(ell(-50, -30, 46, 46, 'paper'), ink('-18,-56 -70,-28 -18,-4', 11))
    p = m.part('wing-near', 60, -330, -10, sway=8)
    p.piece('-40,30! -20,-120! 100,-280! 110,-150! 200,-170! 150,-70! 200,-20! 60,40!', 'fold', sh=None, rim=6,
        inner=[shape('-40,30! 100,-280! 110,-150!', 'fold-l'), shape('-40,30! 200,-170! 150,-70!', 'fold-s')])
    p.raw(line('-36,26! 108,-150!'), line('-36,26! 148,-70!'))
    return m


def clock():
    """Always on time for a quarrel."""
    m = Creature('clock', 'Grandfather Clock', {'case': ('#A0604E', '#63304E', '#DC9A7A'),
        'trim': ('#F6C453', '#C27A32', '#FFF0B8'), 'dial': ('#FFF6E0', '#D3B8CC', '#FFFFFF'),
        'glass': ('#4B3A6E', '#2E2050', '#7E6AA8')}, **BIG)
    for name, x in (('leg-far', 60), ('leg-near', -70)):
        m.part(name, x, -40).piece('-50,40! -54,6 -30,-20 30,-20 50,6 50,40!', 'trim', sh=(10, 10), rim=5)
    p = m.part('arm-far', 120, -330, 14)
    p.piece('-16,-16 40,-18 100,10 130,66 108,84 70,44 0,18', 'case', sh=(8, 10), rim=4)
    p.piece('86,52! 138,44! 142,72! 92,84!', 'trim', id='cuff', sh=(4, 6), rim=2)
    p.piece(ellpts(122, 98, 38, 34), 'dial', id='glove', sh=(8, 8), rim=5)
    p = m.part('body', 0, -56)
    p.piece('-130,10! -130,-40! -104,-70! -104,-330! 104,-330! 104,-70! 130,-40! 130,10!', 'case', id='case',
        sh=(26, 10), rim=7)
    p.piece('-66,-70! -66,-300! 66,-300! 66,-70!', 'glass', id='glass', sh=(10, 8), rim=4, ink=False)
    for x in (-86, 86):
        p.piece(f'{x-9},-90! {x+9},-90! {x+9},-290! {x-9},-290!', 'trim', id=f'column{x+99}', sh=(4, 0), rim=2,
            ink=False, lw=4)
    p.piece('-100,-20! -60,-44 0,-30 60,-44 100,-20! 60,-6 0,-16 -60,-6', 'trim', id='scroll', sh=(4, 6), rim=2,
        ink=False, lw=4)
    p = m.part('pendulum', 0, -350, sway=10)
    p.piece('-5,0! 5,0! 5,170! -5,170!', 'trim', id='rod', sh=None, rim=0, ink=False)
    p.piece(ellpts(0, 190, 34, 34), 'trim', id='disc', sh=(8, 8), rim=5, ink=False)
    p = m.part('head', -6, -390, -3)
    p.piece('-160,30! -160,-150! -110,-196 0,-226 110,-196 160,-150! 160,30!', 'case', id='hood', sh=(26, 14), rim=8)
    p.piece(ellpts(0, -80, 118, 112), 'trim', id='rim', sh=(8, 8), rim=5, ink=False)
    p.piece(ellpts(0, -80, 100, 94), 'dial', id='dial', sh=(10, 10), rim=5, ink=False)
    for i in range(12):
        a = math.radians(30*i)
        p.raw(f'<path class="line" d="M{n(math.cos(a)*84)} {n(-80+math.sin(a)*80)}L{n(math.cos(a)*94)} '
            f'{n(-80+math.sin(a)*88)}" stroke-width="6"/>')
    eye(p, -44, -100, 24, 30, 'dial-s', 22, .3, -5, 'eye-l')
    eye(p, 24, -100, 29, 32, 'dial-s', -20, .28, -8, 'eye-r')
    p.raw(ink('-6,-74 -50,-40 -78,-46', 15, 'out'), ink('-6,-74 40,-36 76,-44', 15, 'out'),
        ell(-4, -74, 10, 10, 'trim'))
    ouch(m.swap('ouch'), -44, 24, -98, 27, 'dial')
    p = m.part('crown', -6, -606, -3)
    p.piece('-70,20! -60,-14 -24,-20 0,-52! 24,-20 60,-14 70,20! 0,30', 'trim', sh=(8, 8), rim=5)
    p = m.part('arm-near', -116, -320)
    p.piece('18,-18 -40,-20 -110,0 -150,50 -130,78 -90,62 -30,30 10,18', 'case', sh=(8, 10), rim=4)
    p.piece('-174,38! -110,30! -100,58! -166,72!', 'trim', id='cuff', sh=(4, 6), rim=3)
    p.piece(ellpts(-148, 84, 44, 38), 'dial', id='glove', sh=(10, 10), rim=6)
    p.raw(ink('-186,78 -160,74', 6, 'in'), ink('-184,96 -158,94', 6, 'in'))
    return m


def snapdragon():
    """She answers back."""
    m = Creature('snapdragon', 'Madame Snapdragon', {'petal': ('#F0659A', '#A9397F', '#FFB6CE'),
        'heart': ('#FFC93F', '#CE7D2B', '#FFEEA0'), 'stem': ('#5FB56A', '#2A7A62', '#B8EE8F'),
        'pot': ('#E08A5E', '#9C4C58', '#FFC79A')}, **BIG)
    p = m.part('leaf-far', 50, -230, 10, sway=6)
    p.piece('-20,10 40,-40 140,-70 220,-40! 170,10 80,40 0,34', 'stem', sh=(10, 12), rim=5)
    p.raw(ink('0,10 80,-14 180,-34', 5))
    p = m.part('leg-pot', 0, -80)
    p.piece('-120,-60! 120,-60! 92,80! 0,92 -92,80!', 'pot', id='pot', sh=(20, 10), rim=7)
    p.piece('-140,-86! 140,-86! 136,-44! 0,-34 -136,-44!', 'pot', id='edge', sh=(14, 12), rim=6)
    p.piece('-70,-30! 70,-34! 74,26! -66,30!', 'tooth', id='label', sh=(5, 6), rim=2, ink=False, lw=5)
    p.raw(ink('-44,-12 0,-18 46,-14', 7), ink('-42,8 -4,4 20,8', 7))
    p = m.part('body', 0, -150)
    p.piece('-34,10! -46,-80 -20,-170 -50,-250 10,-260 40,-170 10,-80 34,10!', 'stem', id='stem', sh=(10, 4), rim=5)
    p = m.part('head', -20, -390, sway=2)
    for i in range(9):
        a = math.radians(i*40-90)
        x, y = math.cos(a)*150, math.sin(a)*136
        p.piece(ellpts(x, y-30, 74, 62, i*40-90), 'petal', id=f'petal{i}', sh=(12, 14), rim=6)
    p.piece(ellpts(0, -30, 134, 124), 'heart', id='face', sh=(18, 18), rim=8)
    eye(p, -56, -74, 30, 38, 'heart-s', 22, .3, -7, 'eye-l', 'petal', 5)
    eye(p, 24, -74, 37, 41, 'heart-s', -20, .28, -10, 'eye-r', 'petal', 5)
    p.piece('-110,-14! -40,-26 30,-24 96,-20! 70,56 -10,78 -84,52', 'maw', id='mouth', sh=None, rim=0, ink=False,
        lw=6, inner=[ell(-10, 66, 50, 26, 'tongue')])
    for x in (-84, -46, -4, 38, 72):
        p.piece(f'{x-15},-20! {x},16! {x+15},-22!', 'tooth', id=f't{x+99}', sh=None, rim=0, ink=False, lw=4)
    ouch(m.swap('ouch'), -56, 24, -72, 35, 'heart')
    p = m.part('leaf-near', -40, -220, sway=6)
    p.piece('20,14 -40,-40 -150,-60 -240,-10! -180,40 -90,50 0,40', 'stem', sh=(10, 12), rim=6)
    p.raw(ink('0,14 -90,-10 -200,-6', 6))
    p.piece('-150,-56 -146,-84 -118,-92 -94,-78 -96,-52', 'petal', id='beetle', sh=(5, 6), rim=3,
        inner=[ell(-134, -74, 6, 6, 'k'), ell(-108, -72, 6, 6, 'k'), ell(-122, -58, 5, 5, 'k')])
    p.raw(ink('-122,-92 -122,-54', 4))
    return m


def owl():
    """An owl in a coat of a thousand keys."""
    m = Creature('owl', 'The Keykeeper', {'plume': ('#8A6AB0', '#553A7E', '#C4A6E4'),
        'face': ('#FFF1D8', '#D3AFB8', '#FFFFFF'), 'coat': ('#3E6FA8', '#24446E', '#7EB0E4'),
        'key': ('#F6C453', '#C27A32', '#FFF0B8'), 'beak': ('#FFB02E', '#C96A2B', '#FFE08A')}, **BIG,
        crest=('head', 0, -180, 2.3))
    for name, x in (('foot-far', 66), ('foot-near', -66)):
        p = m.part(name, x, -24)
        p.piece('-50,24! -54,4 -34,-4 -20,-24 20,-24 34,-4 54,4 50,24!', 'beak', sh=(8, 8), rim=4)
        p.raw(ink('-18,6 -18,22', 5), ink('16,6 16,22', 5))
    p = m.part('wing-far', 150, -330, -10, sway=4)
    p.piece('-30,-30 40,-40 90,40 100,150 70,230! 50,180 20,210! 10,150 -20,60', 'plume', sh=(10, 14), rim=5)
    p = m.part('body', 0, -30)
    p.piece('-110,-380 110,-380 180,-260 210,-110 190,-10 90,20 0,8 -90,20 -190,-10 -210,-110 -180,-260', 'coat',
        id='coat', sh=(28, 16), rim=8)
    p.piece('-50,-370! 50,-370! 30,0! -30,0!', 'face', id='shirt', sh=(10, 6), rim=4, ink=False)
    for x, y, a in ((-140, -240, 10), (-96, -300, -8), (-160, -150, 6), (-100, -180, -6), (-150, -60, 12),
        (-90, -80, 0), (100, -300, 8), (150, -230, -10), (98, -200, 6), (160, -130, -6), (100, -100, 10),
        (150, -44, 0)):
        p.raw(f'<g transform="translate({x} {y}) rotate({a})"><path d="M0 4V46H14M0 34H11" fill="none" '
            f'stroke="{INK}" stroke-width="15" stroke-linejoin="round"/><circle cy="-8" r="13" fill="none" '
            f'stroke="{INK}" stroke-width="16"/>'
            f'<path d="M0 4V46H14M0 34H11" fill="none" stroke="#F6C453" stroke-width="7" '
            f'stroke-linejoin="round"/><circle cy="-8" r="13" fill="none" stroke="#F6C453" '
            f'stroke-width="8"/></g>')
    p = m.part('head', -10, -390)
    p.piece('-150,30 -176,-50 -160,-130 -190,-220! -110,-176 0,-190 110,-176 190,-220! 160,-130 176,-50 '
        '150,30 0,60', 'plume', id='skull', sh=(22, 20), rim=8)
    p.piece('-4,-120 -60,-146 -130,-110 -136,-30 -80,20 0,10 80,20 130,-30 126,-110 56,-146', 'face', id='mask',
        sh=(12, 12), rim=6, ink=False)
    eye(p, -64, -58, 48, 50, 'face-s', 18, .26, -6, 'eye-l', 'beak', 6)
    eye(p, 52, -58, 50, 52, 'face-s', -18, .26, -12, 'eye-r', 'beak', 6)
    p.piece('-40,-30! -8,-44 22,-30! 4,14 -14,26!', 'beak', id='beak', sh=(6, 8), rim=4, ink=False)
    p.raw(f'<circle cx="52" cy="-58" r="62" fill="none" stroke="{INK}" stroke-width="16"/><circle cx="52" cy="-58" '
        f'r="62" fill="none" '
        'stroke="#F6C453" stroke-width="8"/>', *(f'<path d="M112 -44C150 -10 130 40 150 96" fill="none" stroke="{c}" '
        f'stroke-width="{w}"/>'
        for c, w in ((INK, 11), ('#F6C453', 5))))
    ouch(m.swap('ouch'), -64, 52, -56, 46, 'face')
    p = m.part('wing-near', -160, -320, sway=4)
    p.piece('40,-30 -30,-46 -90,20 -116,120 -100,220! -74,180 -50,224! -30,160 0,190! 20,90', 'plume', sh=(12, 16),
        rim=6)
    p.raw(ink('-60,40 -76,130', 6), ink('-20,40 -36,130', 6))
    return m


def blot():
    """The ink itself, with its hands on its hips."""
    m = Creature('blot', 'Mother Blot', {'ink2': ('#4B3A9E', '#22164E', '#8C7BE0'),
        'shine': ('#8C7BE0', '#6A58C8', '#D9CCFF'), 'glow': ('#8CF0E0', '#2EC4B6', '#FFFFFF')}, **BIG,
        crest=('body', -14, -470, 2))
    p = m.part('leg-pool', 0, -20)
    p.piece('-260,6 -230,-30 -150,-40 0,-44 160,-40 240,-28 264,8 180,28 60,20 0,34 -110,22 -190,30', 'ink2',
        sh=(10, 12), rim=5)
    for x, y, r in ((-214, -34, 40), (206, -26, 34), (150, 6, 24)):
        p.piece(f'{x-r},{y+r*.7:.0f} {x-r*.9:.0f},{y-r*.3:.0f} {x-r*.3:.0f},{y-r} {x},{y-r*1.6:.0f}! '
            f'{x+r*.4:.0f},{y-r} {x+r*.9:.0f},{y-r*.2:.0f} '
            f'{x+r},{y+r*.7:.0f} {x},{y+r*.9:.0f}', 'ink2', id=f'child{x+300}', sh=(7, 8), rim=4,
            inner=[ell(x-r*.4, y-r*.1, r*.2, r*.26, 'glow'), ell(x+r*.3, y-r*.1, r*.24, r*.3, 'glow'),
            ell(x-r*.44, y-r*.04, r*.08, r*.12, 'k'),
            ell(x+r*.24, y-r*.04, r*.1, r*.14, 'k')])
    p = m.part('arm-far', 150, -290, sway=3)
    p.piece('-30,-50 40,-60 110,-10 130,70 80,130 10,140 0,100 50,70 60,30 10,10 -30,20', 'ink2', sh=(10, 14), rim=5)
    p = m.part('body', 0, -30)
    p.piece('-190,10 -170,-60 -196,-180 -180,-310 -120,-410 -60,-430! -50,-480 -20,-560! 16,-490 40,-440! '
        '120,-420 180,-320 200,-180 176,-60 196,12 120,-10 70,30 20,0 -40,34 -90,0', 'ink2', id='drop', sh=(30, 20),
        rim=10, inner=[ell(-110, -330, 26, 52, 'shine', 24), ell(-130, -240, 12, 18, 'shine')])
    for x, r, i in ((-76, 46, 'l'), (40, 56, 'r')):
        a = 20 if x < 0 else -18
        t = math.tan(math.radians(a))
        y = -270
        p.piece(f'{x-r},{y-r*t:.0f}! {x+r},{y+r*t:.0f}! {x+r*.8:.0f},{y+r*1.1:.0f} {x},{y+r*1.4:.0f} '
            f'{x-r*.8:.0f},{y+r:.0f}', 'glow', id='eye-'+i, sh=None, rim=0, ink=False, lw=6,
            inner=[ell(x-8, y+r*.6, r*.36, r*.44, 'k'), ell(x-16, y+r*.4, r*.13, r*.16, 'white')])
        p.when_glad(2, joy(x, y+r*.6, r, 'glow'))
    p.piece('-110,-150! -40,-170 50,-166 110,-158! 80,-80 -10,-60 -80,-84', 'maw', id='mouth', sh=None, rim=0,
        ink=False, lw=6, inner=[ell(-6, -66, 50, 22, 'tongue')])
    for x in (-80, -36, 14, 60):
        p.piece(f'{x-14},-166! {x},-132! {x+14},-168!', 'tooth', id=f't{x+99}', sh=None, rim=0, ink=False, lw=4)
    ouch(m.swap('ouch'), -76, 40, -236, 50, 'ink2')
    p = m.part('arm-near', -160, -270, sway=3)
    p.piece('40,-50 -30,-66 -110,-20 -140,60 -90,130 -10,150 10,106 -50,80 -70,36 -20,10 40,26', 'ink2', sh=(12, 16),
        rim=6)
    return m


def emperor():
    """It took a whole village to pull him up."""
    m = turnip()
    m.name, m.title, m.size, m.scale = 'emperor', 'Emperor Turnip', .021, 1.4
    m.colours |= {'cape': ('#C93A56', '#7A1F4A', '#FF8E9E'), 'fur': ('#FFF6E0', '#D3B8CC', '#FFFFFF')}
    p = m.part('cape', 0, -34)
    p.piece('-78,-18 -40,-4 0,0 44,-4 82,-18 92,8 50,24 0,28 -50,24 -90,8', 'fur', sh=(6, 8), rim=4)
    p.raw(*(ell(x, 8+abs(x)*-.06, 5, 7, 'k') for x in (-64, -34, 0, 34, 66)))
    p = m.part('crown', 2, -186, -4)
    p.piece('-52,16! -62,-34! -32,-12! -20,-52! 0,-20! 20,-56! 34,-12! 62,-36! 52,16! 0,24', 'gold', sh=(7, 8), rim=4)
    p.piece(ellpts(0, 2, 8, 9), 'cape', id='gem', sh=(2, 3), rim=2, ink=False)
    return m


def draw():
    for boss in (tanglefoot, honoria, bellybroth, miller, grandma, pebblebeard, bell, wyrm, clock, snapdragon, owl,
        blot, emperor):
        boss().draw()
