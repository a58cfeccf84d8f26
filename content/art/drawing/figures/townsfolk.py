"""The monsters between harbour and castle."""
from figures.creature import Creature, eye, ouch
from ink.pencil import *

SLOTS = {
    'wickfin': {'skin': ('#3FB8A8', '#23708E', '#A6F0D2'), 'belly': ('#FFF0CE', '#D9A99E', '#FFFFFF'),
        'fin': ('#FF8E5E', '#C24A5A', '#FFC795'), 'boot': ('#FFC93F', '#C9782E', '#FFF0A8'),
        'glow': ('#FFE9A0', '#FFB347', '#FFFFFF')},
    'tatterkite': {'paper': ('#FF7A66', '#B83A62', '#FFB69A'), 'panel': ('#FFD25A', '#D08A3A', '#FFF0B0'),
        'stick': ('#A86E50', '#6B4048', '#DDA67E'), 'bow': ('#4FB8E0', '#2A6EA8', '#B6ECFF')},
    'winder': {'enamel': ('#4FC0B0', '#2A7890', '#B4F4DC'), 'brass': ('#F6C453', '#B8703A', '#FFF0B8'),
        'ear': ('#FF9E8E', '#C2566E', '#FFD0C0'), 'wheel': ('#7A6A9E', '#4A3E6E', '#B0A2CC')},
    'spitcan': {'zinc': ('#7FB4E4', '#4A6CB4', '#CBE8FF'), 'trim': ('#FFF6E0', '#CDB4C8', '#FFFFFF'),
        'petal': ('#F0659A', '#A9397F', '#FFB6CE'), 'shoe': ('#E0705E', '#963A58', '#FFAA90'),
        'drop': ('#8FE4FF', '#4FA8E0', '#FFFFFF')},
    'helmling': {'steel': ('#AFC0DC', '#6A74A4', '#EEF5FF'), 'band': ('#F6C453', '#B8703A', '#FFF0B8'),
        'plume': ('#F0524F', '#9A2A56', '#FF9A88'), 'slit': ('#2E2148', '#1E1434', '#54407A'),
        'bean': ('#FFD9B0', '#D08E88', '#FFF2DC')},
}


def wickfin():
    """An angler who came ashore to look for the one who let his lamp go out."""
    m = Creature('wickfin', 'Wickfin', SLOTS['wickfin'], height=262, shadow=1.1)
    for k, x in (('foot-back', 34), ('foot-front', -30)):
        p = m.part(k, x, -18, note='rubber boots; pivot: ankle')
        p.piece('-14,-34! 18,-34! 20,-6 26,18! -34,18! -36,2 -16,-8', 'boot', sh=(6, 5), id='boot')
        p.piece('-18,-40! 22,-40! 21,-26! -17,-26!', 'boot', id='cuff', sh=(4, 5), rim=2)
    p = m.part('tail', 84, -108, note='pivot: root; steers', sway=9)
    p.piece('-14,-22 24,-30 62,-72 84,-70! 74,-34 78,-4! 80,22 84,58! 56,54 22,20 -14,20', 'fin', sh=(8, 10), rim=4)
    p.raw(ink('20,-14 46,-36 68,-54', 4.5), ink('22,-2 50,-4 66,-6', 4.5), ink('20,8 44,24 66,40', 4.5))
    p = m.part('body', 0, -40)
    p.piece('-40,-132 -34,-182! -6,-160 16,-192! 34,-154 62,-172! 66,-134 94,-138! 84,-96 20,-100', 'fin', id='sail',
        sh=(6, 9), rim=4)
    p.piece('-104,-62 -98,-112 -58,-150 4,-160 62,-142 98,-98 102,-50 78,-6 20,10 -46,8 -90,-18', 'skin', id='skin',
        sh=(17, 16), rim=7, inner=[ell(58, -96, 15, 11, 'skin-s', 20), ell(78, -66, 9, 7, 'skin-s'),
        ell(34, -124, 9, 6, 'skin-s', 20), ell(-22, -142, 24, 7, 'skin-l', -4)])
    p.piece('-120,-60! -84,-46 -30,-44 18,-54 52,-74! 62,-36 40,0 -14,16 -72,10 -108,-18', 'belly', id='jaw',
        sh=(11, 12), rim=5)
    for x, y, h in ((-100, -55, 24), (-70, -47, 17), (-34, -46, 22), (6, -52, 16), (34, -63, 20)):
        p.piece(f'{x-11},{y+4}! {x-2},{y-h}! {x+11},{y+3}!', 'tooth', id=f'tooth{x+150}', sh=None, rim=0, ink=False,
            lw=3.4)
    eye(p, -62, -94, 21, 24, 'skin-s', 22, .3, -6, 'eye-l')
    eye(p, -4, -98, 26, 28, 'skin-s', -20, .28, -9, 'eye-r')
    ouch(m.swap('ouch'), -62, -4, -94, 24, 'skin')
    p = m.part('fin', 40, -64, note='pivot: shoulder; slaps', sway=5)
    p.piece('-18,-14 14,-18 44,4 58,34! 38,32 34,48! 16,34 4,44! -12,20', 'fin', sh=(6, 8), rim=4)
    p = m.part('lure', -26, -186, note='pivot: forehead; the lamp swings', sway=6)
    p.piece('12,8! 16,-32 -10,-66 -54,-68 -84,-44! -74,-36! -50,-54 -18,-50 -2,-26 -6,8!', 'skin', id='rod',
        sh=(4, 4), rim=3)
    p.piece('-104,-28! -58,-28! -52,14! -110,14!', 'glow', id='glass', sh=(5, 6), rim=3,
        inner=[ell(-82, -6, 9, 13, 'white')])
    p.piece('-112,-28! -98,-44! -64,-44! -50,-28!', 'boot', id='lid', sh=(4, 4), rim=2)
    p.piece('-114,12! -48,12! -54,24! -108,24!', 'boot', id='base', sh=(4, 4), rim=2)
    return m


def tatterkite():
    """Nobody has come to reel him in, so he is coming to them."""
    m = Creature('tatterkite', 'Tatterkite', SLOTS['tatterkite'], height=318, shadow=.8)
    p = m.part('tail', 0, -74, note='pivot: lower corner; trails', sway=14)
    p.raw(f'<path d="M0 0C6 34 40 10 62 30S100 40 118 22" fill="none" stroke="{INK}" stroke-width="5" '
        f'stroke-linecap="round"/>')
    for i, (x, y, c, a) in enumerate(((26, 21, 'bow', 60), (66, 33, 'paper', 80), (106, 30, 'bow', 60))):
        r = math.radians(a)
        turn = lambda u, v: f'{x+u*math.cos(r)-v*math.sin(r):.0f},{y+u*math.sin(r)+v*math.cos(r):.0f}!'
        for s in (-1, 1):
            p.piece(f'{turn(0, 0)} {turn(s*25, -13)} {turn(s*25, 13)}', c, id=f'b{i}{s+1}', sh=(3, 4), rim=2)
    for name, x, s in (('ribbon-back', 108, 1), ('ribbon-front', -108, -1)):
        p = m.part(name, x, -200, note='pivot: corner; flutters', sway=12)
        p.piece(f'{-s*10},-8 {s*24},-16 {s*34},8 {s*58},2! {s*44},26 {s*58},50! {s*28},34 {s*6},16', 'bow', sh=(4, 6),
            rim=3)
    p = m.part('body', 0, -190)
    p.piece('0,-128! 62,-76 116,-10! 70,52 0,134! -70,52 -116,-10! -62,-76', 'paper', id='paper', sh=None, rim=7,
        inner=[shape('0,-140! 130,-10! 0,-10!', 'panel'), shape('0,-10! -130,-10! 0,150!', 'panel'),
        shape('0,-10! 130,-10! 0,150!', 'paper-s', 'fill-opacity=".75"'),
        shape('70,-80! 130,-10! 40,-10!', 'panel-s', 'fill-opacity=".6"')])
    p.raw(line('0,-126! 0,132!', extra='stroke-width="5"'), line('-112,-10! 112,-10!', extra='stroke-width="5"'))
    eye(p, -34, -22, 24, 28, 'panel-s', 22, .3, -6, 'eye-l')
    eye(p, 28, -22, 28, 31, 'panel-s', -20, .28, -9, 'eye-r')
    p.piece('-34,22! -4,14 30,20! 20,50 -4,58 -26,46', 'maw', id='mouth', sh=None, rim=0, ink=False,
        inner=[ell(-2, 54, 16, 9, 'tongue')])
    p.piece('8,18! 15,31 22,19!', 'tooth', id='tooth', sh=None, rim=0, ink=False, lw=3.2)
    p.piece('52,-62! 84,-66! 88,-36! 58,-32!', 'bow', id='patch', sh=None, rim=0, ink=False, lw=3.4)
    for x, y in ((48, -56), (66, -70), (92, -54), (72, -30)):
        p.raw(ink(f'{x-5},{y-4} {x+5},{y+4}', 4.5))
    ouch(m.swap('ouch'), -34, 28, -20, 28, 'panel')
    return m


def winder():
    """Wound up once too often."""
    m = Creature('winder', 'Windermouse', SLOTS['winder'], height=232, size=.0092, shadow=1.1)
    p = m.part('tail', 96, -68, note='a wire; pivot: root', sway=10)
    p.piece('-8,6 22,2 46,-16 42,-40 22,-40 22,-24! 14,-40 26,-54 54,-50 60,-16 34,14 -4,20', 'brass', sh=(3, 4),
        rim=3)
    p = m.part('key', 58, -160, 24, note='pivot: hole; turns')
    p.piece('-7,8! 7,8! 7,-32! -7,-32!', 'brass', id='shaft', sh=(3, 0), rim=2)
    p.piece('0,-28 14,-40 44,-46 54,-66 40,-86 14,-80 0,-62 -14,-80 -40,-86 -54,-66 -44,-46 -14,-40', 'brass',
        id='wings', sh=(6, 7), rim=4, inner=[ell(-29, -65, 10, 9, 'k'), ell(29, -65, 10, 9, 'k')])
    p = m.part('ear-back', 22, -150, 12, sway=4)
    p.piece(ellpts(10, -36, 38, 40), 'enamel', id='ear', sh=(7, 8), rim=4)
    p.piece(ellpts(8, -34, 22, 24), 'ear', id='in', sh=(4, 5), rim=2, ink=False)
    p = m.part('body', 0, -44)
    p.piece('-136,-20! -112,-52 -70,-96 -10,-122 54,-120 102,-84 114,-34 100,2 20,8 -70,6 -124,0', 'enamel',
        id='shell', sh=(15, 14), rim=7, inner=[ell(-22, -108, 30, 7, 'enamel-l', -12)])
    p.raw(ink('26,-120 40,-60 28,6', 5), *(ell(x, y, 4.5, 4.5, 'brass-l')+ell(x+1, y+1, 2, 2, 'k')
        for x, y in ((48, -104), (58, -64), (50, -20), (92, -60), (88, -18))))
    p.piece('-100,4! -60,-12 0,-14 60,-12 108,-6! 104,10! -96,14!', 'brass', id='sill', sh=(3, 6), rim=3, ink=False)
    eye(p, -70, -58, 19, 22, 'enamel-s', 24, .3, -5, 'eye-l')
    eye(p, -20, -64, 24, 26, 'enamel-s', -22, .28, -8, 'eye-r')
    p.piece(ellpts(-132, -20, 15, 14), 'ear', id='nose', sh=(4, 5), rim=3)
    p.raw(ink('-104,-14 -78,-18 -54,-28', 5.5))
    p.piece('-96,-15! -90,4! -78,-17!', 'tooth', id='t1', sh=None, rim=0, ink=False, lw=3.2)
    ouch(m.swap('ouch'), -70, -20, -60, 22, 'enamel')
    for k, x, r in (('foot-back', 62, 36), ('foot-front', -50, 30)):
        p = m.part(k, x, -r, note='a cogged wheel; pivot: axle; rolls')
        teeth = ' '.join(f'{math.cos(math.radians(a+d))*r*q:.0f},{math.sin(math.radians(a+d))*r*q:.0f}!'
            for a in range(0, 360, 45) for d, q in ((-14, .8), (-9, 1.04), (9, 1.04), (14, .8)))
        p.piece(teeth, 'wheel', id='cog', sh=(5, 6), rim=3)
        p.piece(ellpts(0, 0, r*.4, r*.4), 'brass', id='hub', sh=(3, 3), rim=2, ink=False)
    p = m.part('ear-front', -22, -154, -10, sway=4)
    p.piece(ellpts(0, -34, 42, 44), 'enamel', id='ear', sh=(8, 9), rim=5)
    p.piece(ellpts(-2, -32, 26, 28), 'ear', id='in', sh=(5, 6), rim=3, ink=False)
    return m


def spitcan():
    """Waters whatever it dislikes; nothing there is dry."""
    m = Creature('spitcan', 'Spitcan', SLOTS['spitcan'], height=272, shadow=1.0)
    p = m.part('handle', 58, -142, note='pivot: upper rivet')
    p.piece('-12,-26 30,-40 72,-14 82,36 54,80 14,84! 12,66! 40,60 58,32 52,2 26,-16 -8,-8', 'zinc', sh=(5, 7), rim=4)
    for k, x in (('foot-back', 28), ('foot-front', -28)):
        p = m.part(k, x, -16, note='pivot: ankle')
        p.piece('-28,16! -30,2 -14,-12 8,-12 22,-2 26,16!', 'shoe', sh=(6, 6), id='shoe')
    p = m.part('flower', 10, -190, note='grows in the can; sways', sway=9)
    p.piece('-6,14! -8,-20 0,-44 8,-20 8,14!', 'leaf', id='stalk', sh=(3, 0), rim=2)
    p.piece('4,-4 24,-30 54,-32! 44,-6 18,8', 'leaf', id='leaf', sh=(4, 6), rim=3)
    for i in range(6):
        a = math.radians(60*i+20)
        p.piece(ellpts(math.cos(a)*21, -56+math.sin(a)*20, 15, 13, 60*i+20), 'petal', id=f'p{i}', sh=(3, 4), rim=2)
    p.piece(ellpts(0, -56, 12, 12), 'gold', id='heart', sh=(3, 3), rim=2, ink=False)
    p = m.part('body', 0, -32)
    p.piece('-62,2 -70,-60 -62,-146! 64,-146! 76,-60 70,2 0,12', 'zinc', id='can', sh=(18, 10), rim=7,
        inner=[ell(-40, -128, 9, 14, 'zinc-l'), shape('-90,-8 0,4 90,-8 90,30 -90,30', 'zinc-s', 'fill-opacity=".6"')])
    p.piece('-72,-140 -74,-156 0,-166 74,-156 74,-140 0,-130', 'zinc', id='rim', sh=(8, 6), rim=4)
    p.raw(ell(0, -150, 58, 8, 'zinc-s'))
    p.raw(line('-72,-16 0,-6 74,-16', extra='stroke-width="3.4"'))
    eye(p, -26, -88, 21, 24, 'zinc-s', 22, .3, -5, 'eye-l')
    eye(p, 30, -88, 25, 27, 'zinc-s', -20, .28, -8, 'eye-r')
    p.raw(ink('-24,-36 6,-50 38,-38', 6.5))
    p.piece('8,-48! 16,-33 26,-44!', 'tooth', id='tooth', sh=None, rim=0, ink=False, lw=3.2)
    ouch(m.swap('ouch'), -26, 30, -86, 24, 'zinc')
    p = m.part('spout', -58, -78, note='pivot: where it leaves the can; sneezes', sway=3)
    p.piece('10,-24! 14,22! -32,4 -66,-40 -84,-78! -60,-92! -40,-56 -16,-34', 'zinc', id='pipe', sh=(6, 9), rim=4)
    p.piece('-104,-62! -44,-108! -50,-122 -78,-122 -104,-102 -114,-76', 'trim', id='rose', sh=(5, 7), rim=3,
        inner=[ell(x, y, 4, 4, 'k') for x, y in ((-66, -110), (-84, -104), (-98, -88), (-80, -90), (-102, -74))])
    p.piece('-108,-54 -100,-38 -108,-30 -117,-38', 'drop', id='drop', sh=None, rim=0)
    return m


def helmling():
    """The knight has left; the helmet stayed on duty."""
    m = Creature('helmling', 'Helmling', SLOTS['helmling'], height=250, shadow=1.0)
    p = m.part('plume', 16, -216, -4, note='pivot: crest; waves', sway=10)
    p.piece('-16,12! -26,-20 -8,-52 34,-64 78,-44 104,0 102,44! 84,20 78,42! 60,10 46,24! 30,2 14,12', 'plume',
        sh=(8, 11), rim=5)
    p.raw(ink('-4,-2 22,-30 66,-18 88,12', 5))
    for k, x in (('foot-back', 34), ('foot-front', -30)):
        p = m.part(k, x, -16, note='pivot: ankle')
        p.piece('-36,16! -38,4 -16,-14 12,-14 26,-4 28,16!', 'steel', sh=(6, 6), id='shoe')
        p.raw(ink('-18,-10 -10,14', 4), ink('0,-12 6,14', 4))
    p = m.part('bean', 0, -22, note='who lives in the helmet; seen when it is knocked off')
    p.piece('-40,4 -48,-40 -40,-84 0,-100 40,-84 48,-40 40,4 0,12', 'bean', id='bean', sh=(10, 10), rim=5)
    for x in (-22, 14):
        p.piece(ellpts(x, -58, 13, 16), 'white', id=f'e{x+99}', sh=None, rim=0, ink=False, lw=4,
            inner=[ell(x-3, -56, 5, 7, 'k')])
    p.raw(ell(-4, -28, 7, 9, 'k'))
    p = m.part('body', 0, -32, note='pivot: ground')
    p.piece('-72,2! -88,-70 -84,-130 -54,-176 0,-192 54,-176 84,-130 88,-70 74,2! 0,14', 'steel', id='helm',
        sh=(18, 15), rim=7, inner=[ell(-52, -146, 13, 24, 'steel-l', 28)])
    p.piece('-10,-192! 12,-192! 14,-106! 12,10! -14,10! -12,-106!', 'band', id='ridge', sh=(4, 0), rim=3, ink=False)
    p.piece('-90,-118 0,-106 90,-118 91,-66! 0,-54 -91,-66!', 'band', id='visor', sh=(6, 9), rim=4, ink=False)
    p.piece('-80,-106 0,-95 80,-106 80,-78 0,-67 -80,-78', 'slit', id='slit', sh=None, rim=0, ink=False)
    for x, r, a in ((-40, 16, 16), (18, 19, -14)):
        t = math.tan(math.radians(a))
        p.piece(f'{x-r},{-96-r*t:.0f}! {x+r},{-96+r*t:.0f}! {x+r*.7:.0f},-78 {x},-74 {x-r*.7:.0f},-79', 'amber',
            id=f'eye{x+99}', sh=None, rim=0, ink=False, lw=3, inner=[ell(x-4, -86, 4, 6, 'k')])
    p.raw(*(ell(x, y, 4.5, 4.5, 'k') for x, y in ((-58, -40), (-40, -36), (-58, -22), (-40, -18), (38, -36),
        (56, -40), (38, -18), (56, -22))))
    o = m.swap('ouch')
    o.raw(shape('-78,-104 0,-93 78,-104 78,-80 0,-69 -78,-80', 'slit'),
        ink('-54,-98 -34,-86 -54,-76', 7, cls='amber'), ink('34,-98 10,-86 34,-76', 7, cls='amber'))
    p = m.part('sword', -88, -82, -22, note='wooden; pivot: hand', sway=3)
    p.piece('-7,26! 7,26! 8,-86! 0,-104! -8,-86!', 'wood', id='blade', sh=(4, 0), rim=3)
    p.piece('-26,-6! 26,-6! 26,6! -26,6!', 'wood', id='guard', sh=(2, 4), rim=2)
    p.piece(ellpts(0, 16, 17, 16), 'steel', id='hand', sh=(4, 5), rim=3)
    return m


def draw():
    for monster in (wickfin, tatterkite, winder, spitcan, helmling):
        monster().draw()
