"""The friends who fight beside the hero."""
from figures.creature import Creature
from ink import pencil
from ink.pencil import *

SLOTS = {
 'skin': ('#F6BE94', '#CE8587', '#FFE5C4'), 'tan': ('#C98A62', '#8F5560', '#EDBB8C'),
 'pale': ('#FBD9C0', '#D49CA8', '#FFF3E4'),
 'brow': ('#8A4B3A', '#8A4B3A', '#8A4B3A'), 'blush': ('#F08A78', '#F08A78', '#F08A78'),
 'iris': ('#3FA66B', '#1F6866', '#9BE58A'), 'iris2': ('#3E8FE0', '#27568F', '#8FD3F0'),
 # Dotta the baker
 'blond': ('#FFC95A', '#C97B3B', '#FFEBA6'), 'dress': ('#FF6B57', '#B03A5A', '#FFA88A'),
 'apron': ('#FFF6E0', '#CFB3C2', '#FFFFFF'), 'boot': ('#7C4B5C', '#53304F', '#B98185'),
 'pin': ('#E0A768', '#9C6048', '#FFD9A0'), 'flour': ('#FFFFFF', '#D9D2EA', '#FFFFFF'),
 # Fenwick the archer
 'hood': ('#A457B8', '#653088', '#E3A0EC'), 'cloak': ('#7A3D9A', '#49236E', '#B47BD0'),
 'tunic': ('#F0D3A0', '#B98A80', '#FFF3D6'), 'legs': ('#3F6FA8', '#284678', '#86B6E8'),
 'hairf': ('#E07B39', '#97434A', '#FFB877'), 'feather': ('#FFD24A', '#D98A35', '#FFF0B8'),
 # Mumble the mage
 'hat': ('#1F8FA0', '#155A7A', '#7BE0DC'), 'robe': ('#2FA39A', '#1C6678', '#90EADB'),
 'beard': ('#F1F2FF', '#B3B0DA', '#FFFFFF'), 'star': ('#FFD24A', '#FF9A3C', '#FFF0B8'),
 'glow': ('#7FF5E6', '#2EC4B6', '#FFFFFF'),
 # Pip the griffin cub
 'plume': ('#6EC5FF', '#4078C8', '#C6ECFF'), 'down': ('#FFF6E0', '#D3B8CC', '#FFFFFF'),
 'cub': ('#F2A65A', '#B0604F', '#FFD9A0'), 'beak': ('#FFB02E', '#C96A2B', '#FFE08A'),
}


def face34(p, iris, brow='brow', mood='smile', lash=False, k=1.0, skin='skin'):
    """the house face: three-quarter view to the right, big eyes; origin = neck, as on the hero"""
    pencil.setk(k)
    for cx, rx, ry, ir in ((10, 17.5, 23, 11.5), (57, 12.5, 22, 9)):
        i = 'near' if cx == 10 else 'far'
        p.piece(ellpts(cx, -68, rx, ry), 'white', id='eye-'+i, sh=None, rim=0, contour=False, ink=False,
            inner=[shape(f'{cx-22},-98 {cx+22},-98 {cx+22},-81 {cx},-84 {cx-22},-79', 'white-s'),
            ell(cx+3, -65, ir, 17, 'k'), ell(cx+3, -59, ir-2.8, 10, iris), ell(cx-1, -74, ir*.42, 5.8, 'white'),
            ell(cx+7, -56, 2.4, 3, 'white')])
    p.raw(ink('-12,-70 -3,-89 13,-93 28,-80', 7.5), ink('44,-80 53,-91 65,-89 71,-74', 6.5))
    if lash:
        p.raw(ink('-6,-82 -14,-88 -22,-89', 5, 'out'), ink('-10,-76 -19,-78 -26,-76', 4.5, 'out'),
            ink('69,-82 76,-87', 4, 'out'))
    p.raw(ink('44,-58 53,-48 43,-45', 4))
    b = {'smile': ('-16,-104! 0,-113 16,-111 30,-101! 27,-95 12,-103 -6,-100',
        '48,-101! 58,-111 70,-112 79,-104! 74,-100 62,-104 51,-96'),
        'fierce': ('-16,-108! 0,-110 18,-104 32,-92! 28,-85 10,-96 -8,-100',
        '47,-92! 57,-102 70,-108 80,-104! 75,-97 62,-94 51,-85'),
        'proud': ('-16,-102! -2,-114 16,-113 30,-103! 27,-98 12,-106 -6,-99',
        '48,-99! 58,-108 70,-109 79,-101! 74,-97 62,-101 51,-94')}[mood]
    p.raw(shape(b[0], brow), shape(b[1], brow))
    if mood == 'fierce':
        p.piece('8,-34! 34,-30 64,-36! 58,-16 40,-8 18,-14', 'maw', id='mouth', sh=None, rim=0, ink=False, lw=3.6,
            inner=[ell(38, -9, 15, 7, 'tongue'), shape('0,-40 70,-42 64,-28 34,-23 8,-27', 'white')])
    elif mood == 'smile':
        p.piece('12,-34! 36,-30 62,-36! 56,-20 40,-13 22,-18', 'maw', id='mouth', sh=None, rim=0, ink=False, lw=3.6,
            inner=[ell(38, -13, 13, 6, 'tongue')])
    else:
        p.raw(ink('14,-32 34,-23 52,-27 60,-34', 5.5))
    pencil.setk(1)


def skull(p, skin='skin', k=1.0, soft=True):
    pencil.setk(k)
    s = '-44,-112 0,-146 44,-142 72,-114 78,-82 75,-60 78,-42 68,-16 44,3 24,7 -4,0 -30,-18 -46,-46 -52,-82' if soft else '-44,-112 0,-146 44,-142 72,-114 78,-82 75,-60 78,-44 72,-18 54,10 34,14 4,4 -28,-16 -46,-46 -52,-82'
    p.piece(s, skin, id='skull', sh=None, rim=0, inner=[
        shape('-60,-50 -38,-32 -18,-12 14,-3 48,-8 84,-36 90,30 -20,30', skin+'-s'),
        shape('-60,-110 -40,-84 0,-102 40,-102 90,-96 90,-160 -60,-160', skin+'-s'), ell(-10, -40, 13, 8, 'blush'),
        ell(68, -42, 8, 7, 'blush')], contour=(3, 13))
    pencil.setk(1)


def dotta():
    m = Creature('dotta', 'Dotta', SLOTS, 'companions', height=330, face=(22, -214, 84), size=.0076)
    K = .82
    # far arm
    p = m.part('arm-far', 50, -150, -18, note='pivot: shoulder')
    p.piece('-18,-14 4,-22 30,-8 44,14 36,34 14,32 -8,16', 'dress', id='sleeve', sh=(6, 8), rim=3)
    p.piece('24,18 50,10 74,14 84,34 70,54 42,54 24,40', 'skin', id='fist', sh=(5, 8), rim=3)
    p.raw(ink('82,30 66,30 56,24', 4, 'out'), ink('80,42 64,42 56,38', 4, 'out'))
    for k, x in (('foot-far', 34), ('foot-near', -30)):
        p = m.part(k, x, -34, note='pivot: ankle')
        p.piece('-26,-22 22,-22 24,0 48,10 54,34! -30,34! -30,4', 'boot', id='boot', sh=(7, 7), rim=4)
    p = m.part('body', 0, -44, note='pivot: hips')
    p.piece('-40,-116 0,-124 42,-116 62,-70 82,-6 86,18 40,28 -10,30 -62,26 -88,14 -80,-20 -58,-72', 'dress',
        id='dress', sh=(14, 8), rim=5)
    p.piece('-22,-110! 34,-112! 40,-66 60,0 58,20 16,26 -30,24 -34,0 -24,-60', 'apron', id='apron', sh=(10, 8), rim=4,
        ink=False)
    p.piece('-66,-58 -20,-48 30,-48 66,-60 70,-42 30,-32 -22,-32 -70,-40', 'boot', id='belt', sh=(0, 6), rim=2,
        ink=False)
    p.piece(ellpts(16, -40, 13, 12), 'gold', id='buckle', sh=(3, 4), rim=2, ink=False)
    p.raw(ink('-8,4 0,14 20,16 30,6', 4), ink('-56,-6 -62,14', 4.5), ink('70,-8 72,10', 4))
    # head
    p = m.part('braid-far', 66, -196, -14, note='pivot: ear; swings', sway=10)
    for i, (x, y, r) in enumerate(((4, 14, 17), (9, 38, 16), (10, 60, 14))):
        p.piece(ellpts(x, y, r, r*.85), 'blond', id=f'b{i}', sh=(4, 5), rim=3)
    p = m.part('head', -2, -160, note='pivot: neck')
    skull(p, k=K)
    face34(p, 'iris', 'brow', 'smile', True, K)
    pencil.setk(K)
    p.piece('-38,-52! -52,-84 -58,-116 -40,-146 6,-164 54,-158 84,-128 88,-96! 70,-112 50,-122! 48,-104 '
        '26,-112 10,-126! 4,-104 -14,-98 -24,-100! -22,-78', 'blond', id='hair', sh=(7, 9), rim=4)
    p.raw(ink('-40,-116 -10,-140 30,-142', 4.5))
    pencil.setk(1)
    p.piece('-54,-106 -12,-122 36,-120 74,-98 78,-116 40,-138 -10,-142 -56,-126', 'apron', id='hatband', sh=(4, 8),
        rim=3)
    p.piece('-54,-128! -82,-150 -76,-186 -44,-198 -16,-216 26,-214 48,-196 82,-190 98,-158 80,-132 76,-118! '
        '34,-138 -14,-142', 'apron', id='hat', sh=(14, 14), rim=5)
    p.raw(ink('-30,-142 -38,-166 -30,-184', 4.5), ink('8,-144 6,-170 14,-190', 4.5),
        ink('44,-136 52,-160 46,-176', 4.5))
    p = m.part('braid-near', -46, -190, 10, note='pivot: ear; swings', sway=10)
    for i, (x, y, r) in enumerate(((0, 8, 19), (-5, 34, 18), (-9, 60, 16), (-10, 82, 12))):
        p.piece(ellpts(x, y, r, r*.86), 'blond', id=f'b{i}', sh=(4, 5), rim=3)
    p.piece('-24,70 4,72 4,80 -24,78', 'patch', id='tie', sh=None, rim=0)
    # near arm with the rolling pin
    p = m.part('pin', -108, -136, -24, note='weapon; pivot: hand')
    p.piece('-9,34! 9,34! 9,-180! -9,-180!', 'boot', id='grip', sh=(4, 0), rim=2)
    p.piece('-34,-158 -30,-170 0,-176 30,-170 34,-158 34,-44 30,-32 0,-26 -30,-32 -34,-44', 'pin', id='roll',
        sh=(16, 4), rim=6, inner=[ink('-16,-120 -14,-80', 4, 'both', 'pin-s'),
        ink('-2,-70 0,-46', 4, 'both', 'pin-s'), ell(4, -140, 12, 9, 'flour', 20), ell(-12, -54, 9, 6, 'flour')])
    p = m.part('arm-near', -52, -150, note='pivot: shoulder')
    p.piece('20,-14 -4,-24 -30,-14 -44,8 -38,30 -14,34 14,18', 'dress', id='sleeve', sh=(6, 9), rim=4)
    p.piece('-28,2 -50,-10 -74,-6 -84,14 -76,34 -50,40 -30,30', 'skin', id='fist', sh=(5, 9), rim=4)
    p.raw(ink('-82,6 -68,8 -58,6', 4, 'out'), ink('-82,18 -68,19 -58,18', 4, 'out'))
    return m


def fenwick():
    m = Creature('fenwick', 'Fenwick', SLOTS, 'companions', height=400, face=(18, -290, 78), size=.0076)
    K = .74
    p = m.part('cloak', -14, -236, note='pivot: neck; flutters', sway=8)
    p.piece('20,-16 -24,-18 -56,20 -84,80 -132,120! -100,124 -120,158! -76,150 -50,166! -20,110 20,60', 'cloak',
        id='cloth', sh=(8, 14), rim=4)
    # bow in the far hand
    p = m.part('arm-far', 36, -222, -4, note='holds the bow; pivot: shoulder')
    p.piece('-14,-14 10,-17 50,-12 88,-10 88,12 50,14 10,17 -12,12', 'tunic', id='sleeve', sh=(2, 9), rim=3)
    p.piece('56,-16 84,-15 86,16 56,17', 'boot', id='guard', sh=(3, 9), rim=2)
    p = m.part('bow', 132, -228, -2, note='pivot: hand; bends with scale x')
    p.raw('<path d="M-14 -156L-114 2L-14 158" fill="none" stroke="#2A1B3D" stroke-width="4.5" '
        'stroke-linejoin="round"/>',
        '<path d="M-14 -156L-114 2L-14 158" fill="none" stroke="#FFF6E0" stroke-width="2" '
        'stroke-linejoin="round"/>')
    p.piece('-30,-170 -18,-176 -8,-160 8,-130 26,-84 30,-40 18,-16 18,18 30,42 26,86 8,132 -8,162 -18,178 '
        '-30,172 -22,156 -8,126 8,82 10,44 2,20 2,-18 10,-42 8,-80 -8,-124 -22,-154', 'wood', id='limbs', sh=(4, 5),
        rim=3)
    p.piece('0,-22! 20,-22! 20,24! 0,24!', 'feather', id='grip', sh=(5, 3), rim=2)
    p.raw('<path d="M-116 2H62" stroke="#2A1B3D" stroke-width="10" stroke-linecap="round"/>',
        '<path d="M-116 2H62" stroke="#FFD9A0" stroke-width="4.5"/>')
    p.piece('56,-11! 92,2! 56,15! 62,2!', 'tin', id='head', sh=(2, 5), rim=2)
    p.rawink('<path d="M-116 2H62" stroke-width="14"/>')
    p.piece('-118,-10! -96,-10! -84,2! -96,14! -118,14! -108,2!', 'feather', id='fletch', sh=(2, 5), rim=0)
    p.piece(ellpts(8, 0, 15, 14), 'skin', id='hand', sh=(4, 5), rim=3)
    # legs
    for k, x, r in (('leg-far', 18, -12), ('leg-near', -18, 10)):
        p = m.part(k, x, -118, r, note='pivot: hip')
        p.piece('-22,-14 20,-14 20,30 16,62 -16,62 -20,28', 'legs', id='hose', sh=(9, 4), rim=3)
        p.piece('-22,46! 22,46! 20,84 24,92 48,100 54,116! -22,116! -20,84', 'boot', id='boot', sh=(8, 7), rim=4)
        p.piece('-26,42! 26,42! 24,58! -24,58!', 'tunic', id='fold', sh=(5, 5), rim=2)
    p = m.part('body', 0, -122, note='pivot: hips')
    p.piece('-34,-112 0,-120 36,-112 38,-76 34,-36 50,8 24,16 0,12 -26,18 -50,10 -34,-38 -38,-76', 'tunic',
        id='tunic', sh=(11, 6), rim=4)
    p.piece('-38,-40 0,-32 38,-40 40,-22 0,-14 -42,-22', 'boot', id='belt', sh=(0, 6), rim=2, ink=False)
    p.piece('2,-38! 20,-38! 20,-16! 2,-16!', 'gold', id='buckle', sh=(3, 4), rim=2, ink=False)
    p.raw(ink('6,-112 10,-80 6,-48', 4), ink('-20,0 -24,12', 4), ink('20,0 24,12', 4))
    p = m.part('quiver', -40, -190, -28, note='pivot: strap')
    for i, x in enumerate((-11, 0, 11)):
        p.piece(f'{x-6},-58! {x-8},-80! {x},-88! {x+8},-80! {x+6},-58!', 'feather' if i != 1 else 'gold', id=f'f{i}',
            sh=(2, 3), rim=0)
    p.piece('-18,-58! 18,-58! 16,36! -16,36!', 'boot', id='tube', sh=(8, 3), rim=3)
    # head
    p = m.part('head', -2, -236, 2, note='pivot: neck')
    pencil.setk(K)
    p.piece('-20,12 -66,-8 -96,-66 -92,-130 -134,-176! -66,-180 -10,-184 50,-172 88,-130 92,-86 70,-40 50,10',
        'cloak', id='hood-in', sh=None, rim=0)
    pencil.setk(1)
    skull(p, k=K, soft=False)
    face34(p, 'iris', 'hairf', 'proud', False, K)
    pencil.setk(K)
    p.piece('-30,-60! -34,-96 -16,-128 20,-140 60,-132 84,-100! 64,-108 54,-116! 50,-92 30,-86! 30,-104 '
        '18,-112! 4,-88 -14,-78! -10,-94 -18,-90', 'hairf', id='fringe', sh=(6, 8), rim=3)
    p.piece('-14,10! -66,-6 -98,-66 -96,-132 -140,-182! -66,-188 -10,-192 54,-178 92,-134 96,-96! 76,-128 '
        '40,-148 0,-148 -34,-126 -46,-88 -42,-48 -30,-22', 'hood', id='hood', sh=(10, 12), rim=5)
    p.raw(ink('-84,-96 -70,-146 -30,-170', 5))
    pencil.setk(1)
    p.piece('-36,-128 -56,-164 -96,-186 -128,-222! -112,-174 -78,-146 -48,-118', 'feather', id='plume', sh=(5, 8),
        rim=4)
    p.raw(ink('-46,-128 -78,-164 -112,-198', 4))
    p = m.part('scarf', 0, -236, note='pivot: neck')
    p.piece('-40,-6 -10,-14 30,-12 46,0 36,18 0,24 -34,16', 'hood', id='ring', sh=(5, 8), rim=3)
    p.raw(ink('-30,4 0,10 34,4', 4))
    # near arm pulls the string
    p = m.part('arm-near', -32, -216, note='pulls the string; pivot: shoulder')
    p.piece('20,-18 -6,-24 -30,-16 -46,0 -40,16 -14,22 14,18 26,4', 'tunic', id='upper', sh=(5, 9), rim=4)
    p.piece('-46,-14 -16,-18 24,-16 44,-14 44,8 20,12 -20,16 -46,14', 'tunic', id='lower', sh=(4, 10), rim=4)
    p.piece('12,-20 36,-19 36,12 12,14', 'boot', id='guard', sh=(3, 9), rim=2)
    p.piece('34,-18 54,-20 66,-8 64,8 48,14 34,8', 'skin', id='hand', sh=(4, 6), rim=3)
    p.raw(ink('66,-4 54,-4', 3.5, 'out'))
    return m


def mumble():
    m = Creature('mumble', 'Mumble', SLOTS, 'companions', height=400, face=(18, -162, 88), size=.0076)
    m.light('candle-glow', (0, '#FFF0B8', .9), (1, '#FFD24A', 0))
    m.light('mage-glow', (0, '#D6FFF8', .95), (.45, '#7FF5E6', .5), (1, '#7FF5E6', 0))
    p = m.part('staff', 104, -92, 6, note='weapon; pivot: hand')
    p.raw('<circle cx="4" cy="-168" r="62" fill="url(#mage-glow)"/>')
    p.piece('-8,90 8,90 7,0 10,-100 8,-124! -8,-124! -6,-100 -8,0', 'wood', id='shaft', sh=(4, 0), rim=3)
    p.piece('-8,-116 -36,-138 -40,-176 -14,-204 18,-206 40,-184 40,-160! 28,-166 24,-186 4,-192 -18,-182 '
        '-24,-158 -10,-136 10,-122', 'wood', id='crook', sh=(5, 6), rim=3)
    p.raw(f'<path d="M4 -190V-178" stroke="{INK}" stroke-width="5"/>')
    p.piece('-14,-180! 22,-180! 28,-150! -20,-150!', 'glow', id='glass', sh=(4, 6), rim=3,
        inner=[ell(4, -162, 7, 9, 'white')])
    p.piece('-18,-184 4,-192 26,-184 22,-176! -14,-176!', 'gold', id='lid', sh=(3, 4), rim=2)
    p.piece('-22,-152! 30,-152! 24,-142! -16,-142!', 'gold', id='base', sh=(4, 4), rim=2)
    for k, x in (('foot-far', 26), ('foot-near', -22)):
        p = m.part(k, x, -18, note='pivot: ankle')
        p.piece('-24,18! -24,0 -8,-12 16,-12 34,-4 54,-8! 52,18!', 'boot', id='shoe', sh=(5, 6), rim=3)
    p = m.part('body', 0, -20, note='pivot: hem')
    p.piece('-30,-142 30,-142 52,-90 74,-20 80,4 44,0 20,10 -12,2 -44,10 -82,2 -74,-24 -50,-92', 'robe', id='robe',
        sh=(16, 6), rim=5)
    p.piece('-82,2 -78,-16 -40,-8 -10,-16 22,-8 46,-18 78,-14 80,4 44,0 20,10 -12,2 -44,10', 'gold', id='hem',
        sh=(6, 6), rim=2, ink=False)
    p.piece('44,-110! 50,-96! 64,-95! 53,-86! 57,-72! 44,-80! 32,-72! 36,-86! 25,-95! 39,-96!', 'star', id='s1',
        sh=None, rim=0, ink=False, lw=3)
    p = m.part('head', 0, -150, note='pivot: neck')
    p.piece('-70,-14 -58,-60 -20,-78 40,-76 72,-52 78,-10 60,8 -50,10', 'pale', id='face', sh=None, rim=0,
        inner=[ell(-28, -14, 12, 8, 'blush'), ell(64, -16, 9, 7, 'blush'),
        shape('-80,-50 0,-40 90,-46 90,-90 -80,-90', 'pale-s')])
    p.piece('-74,-16! -60,-8 -34,6 -6,-2 20,4 52,-2 82,-18! 84,20 66,62 34,92 20,124! -2,96 -34,84 -66,48', 'beard',
        id='beard', sh=(12, 10), rim=5)
    p.raw(ink('-40,30 -26,54 -10,66', 4.5), ink('14,28 14,58 20,90', 4.5), ink('50,24 46,48 36,64', 4.5))
    for x, r, i in ((0, 22, 'near'), (52, 18, 'far')):
        p.piece(ellpts(x, -28, r, r), 'white', id='lens-'+i, sh=None, rim=0, ink=False, lw=5,
            inner=[ell(x+5, -26, 8, 11, 'k'), ell(x+3, -30, 3, 4, 'white'),
            shape(f'{x-r},-56 {x+r},-56 {x+r},-40 {x-r},-38', 'pale-s')])
        p.raw(f'<path d="{path(ellpts(x, -28, r, r))}" fill="none" stroke="#F6C453" stroke-width="2.6"/>')
    p.piece('20,-22 38,-28 54,-14 50,2 32,8 18,0', 'blush', id='nose', sh=(4, 6), rim=3, ink=False)
    p.piece('30,2 4,-4 -24,8 -48,4! -34,24 -6,26 20,14 34,8 54,18 78,16 86,4! 66,4 50,-2', 'beard', id='moustache',
        sh=(3, 8), rim=3, ink=False)
    p.piece('-34,-54 -16,-66 10,-64 24,-52 10,-50 -14,-48', 'beard', id='brow1', sh=(2, 4), rim=0, ink=False)
    p.piece('38,-54 52,-64 70,-60 78,-48 62,-48 48,-48', 'beard', id='brow2', sh=(2, 4), rim=0, ink=False)
    p = m.part('hat', 2, -212, -5, note='pivot: brim; the tip lags behind', sway=4)
    p.piece('-126,14 -110,-8 -60,-18 10,-22 80,-16 128,2 134,16 90,24 20,18 -60,20', 'hat', id='brim', sh=(8, 12),
        rim=5)
    p.piece('-74,2 -62,-54 -44,-104 -56,-140 -104,-152 -140,-136! -128,-176 -84,-196 -26,-186 14,-138 50,-72 '
        '82,0 40,14 -30,14', 'hat', id='cone', sh=(14, 12), rim=6, contour=(0, 11), inner=[])
    p.piece('-78,-18 -30,-6 30,-6 74,-22 84,0 40,12 -30,14 -80,4', 'gold', id='band', sh=(6, 8), rim=3, ink=False)
    p.raw(ink('-44,-104 -22,-112 0,-106', 5), ink('-56,-140 -30,-150 -14,-146', 5))
    p.piece('-34,-98! 8,-104! 14,-66! -30,-60!', 'boot', id='patch', sh=(4, 5), rim=0, ink=False)
    for x, y in ((-26, -102), (-8, -105), (10, -92), (13, -74), (-4, -62), (-24, -60), (-33, -82)):
        p.raw(ink(f'{x-5},{y-4} {x+5},{y+4}', 4.5))
    p.piece('-16,-14! 16,-14! 16,10! -16,10!', 'tin', id='buckle', sh=(3, 4), rim=2, ink=False)
    p = m.part('candle', -136, -352, 0, note='burns on the tip of the hat; the flame flickers')
    p.raw('<circle cx="0" cy="-44" r="52" fill="url(#candle-glow)"/>')
    p.piece('-12,6! -12,-22 0,-26 12,-22 12,6! 6,12 0,4 -6,14', 'beard', id='wax', sh=(5, 3), rim=3)
    p.piece('0,-66! 12,-46 10,-32 0,-26 -10,-32 -11,-44', 'amber', id='flame', sh=None, rim=0,
        inner=[ell(0, -36, 5, 8, 'white')])
    p = m.part('arm-near', 34, -120, note='pivot: shoulder')
    p.piece('-26,-8 -6,-20 30,-10 66,8 70,40 56,48 30,32 -8,24', 'robe', id='sleeve', sh=(6, 10), rim=4)
    p.piece('56,6 72,8 76,44 60,50 50,30', 'gold', id='cuff', sh=(3, 5), rim=2)
    p.piece(ellpts(70, 27, 16, 16), 'pale', id='hand', sh=(4, 5), rim=3)
    return m


def pip():
    m = Creature('pip', 'Pip', SLOTS, 'companions', height=220, face=(32, -144, 74), size=.0076)
    p = m.part('tail', -70, -44, note='pivot: root; wags', sway=9)
    p.piece('18,12 -16,10 -44,-10 -54,-40 -50,-62 -32,-58 -34,-36 -18,-16 18,-8', 'cub', id='tail', sh=(4, 7), rim=3)
    p.piece('-58,-52 -78,-76 -64,-108! -50,-98 -40,-112! -26,-84 -30,-56 -46,-48', 'plume', id='tuft', sh=(5, 7),
        rim=3)
    p = m.part('wing-far', 6, -96, 6, note='pivot: shoulder; flaps')
    p.piece('-8,8 -14,-24 4,-64! 14,-48 30,-72! 34,-50 52,-58! 42,-20 18,6', 'plume', id='wing', sh=(6, 8), rim=3)
    for k, x, d in (('leg-far', 34, 1), ('leg-hind', -42, 0)):
        p = m.part(k, x, -26, note='pivot: hip')
        p.dim = bool(d)
        p.piece('-22,-20 16,-20 18,8 34,14 36,26! -24,26! -26,4', 'cub', id='paw', sh=(6, 6), rim=3)
        p.raw(ink('16,16 16,25', 4), ink('27,17 27,25', 4))
    p = m.part('body', -14, -30, note='pivot: between the paws')
    p.piece('-66,-12 -70,-46 -44,-74 0,-84 44,-74 62,-40 52,-2 14,12 -34,10', 'cub', id='trunk', sh=(10, 12), rim=5,
        inner=[shape('-30,20 0,-8 50,-14 70,-40 80,20', 'down')])
    p = m.part('leg-near', 10, -28, note='pivot: hip')
    p.piece('-20,-26 14,-26 18,6 36,14 38,28! -24,28! -24,0', 'cub', id='paw', sh=(6, 6), rim=3, contour=(2, 0))
    p.raw(ink('16,17 16,27', 4), ink('28,18 28,27', 4))
    p = m.part('head', 22, -96, note='pivot: neck')
    p.piece('-58,24! -66,4 -82,-6! -68,-24 -80,-46! -60,-56 -60,-86! -34,-88 -18,-112! 2,-100 24,-114! 40,-94 '
        '64,-82 74,-50 70,-18 62,6! 44,10 38,30! 16,20 4,38! -16,24 -34,38!', 'down', id='ruff', sh=(11, 13), rim=5)
    p.piece('-36,-78 -64,-104 -66,-138! -38,-128 -16,-98', 'plume', id='ear-near', sh=(5, 7), rim=3)
    p.piece('26,-96 36,-124 60,-136! 62,-110 50,-84', 'plume', id='ear-far', sh=(5, 7), rim=3)
    p.piece('-18,-116! -12,-136 2,-150! 6,-134 22,-146! 20,-122 12,-104 -8,-104', 'plume', id='crest', sh=(4, 6),
        rim=3)
    for x, rx, ry, i in ((2, 17, 21, 'near'), (50, 13, 20, 'far')):
        p.piece(ellpts(x, -46, rx, ry), 'white', id='eye-'+i, sh=None, rim=0, ink=False, lw=4.5,
            inner=[ell(x+2, -44, rx*.74, ry*.78, 'k'), ell(x+2, -38, rx*.5, ry*.42, 'iris2'),
            ell(x-3, -53, rx*.32, ry*.3, 'white'), ell(x+7, -34, 3, 3.4, 'white')])
    p.raw(ell(-20, -22, 11, 7, 'blush'))
    p.piece('16,-30! 34,-38 52,-30 60,-14 50,2! 42,-6 30,-8', 'beak', id='beak', sh=(4, 7), rim=3, ink=False)
    p.raw(ink('20,-18 32,-14 46,-12', 4), ell(42, -27, 2.6, 2, 'k'))
    p = m.part('wing-near', -30, -92, -12, note='pivot: shoulder; flaps')
    p.piece('16,14 20,-20 -4,-62! -16,-46 -36,-66! -40,-44 -62,-50! -54,-26 -74,-20! -48,4 -10,20', 'plume',
        id='wing', sh=(6, 10), rim=4)
    p.raw(ink('6,-2 -8,-24 -22,-34', 4), ink('-2,6 -22,-10 -40,-18', 4))
    return m


def draw():
    for friend in (dotta, fenwick, mumble, pip):
        friend().draw()
