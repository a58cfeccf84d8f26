"""The big ones at the end of a stage or an area."""
import math
import random

from figures.creature import Creature, eye, joy
from figures.manes import manes
from ink.pencil import *

SLOTS = {'toad': ('#FF9F4A', '#C85F4A', '#FFD08A'), 'hide': ('#A8647A', '#683A63', '#E0A0A0'),
    'snout': ('#F29C92', '#B8586F', '#FFCDBB'), 'bramble': ('#3FA66B', '#1F6866', '#9BE58A'),
    'bramble2': ('#2A7F66', '#1B4F5C', '#5FBF7F'), 'berry': ('#FF5D5D', '#B02A56', '#FFB0A0'),
    'tusk': ('#FFF1D2', '#D3A9A2', '#FFFFFF'), 'hoof': ('#4A2E4E', '#2E1B3D', '#7E5B80'),
    'amber': ('#FFD24A', '#FF9A3C', '#FFF0B8'), 'hay': ('#F4C04E', '#BC7134', '#FFE79A'),
    'hay2': ('#DDA03C', '#A05E36', '#F8CC66'), 'sack': ('#E3B987', '#A6705E', '#FBE3BC'),
    'rope': ('#C98F56', '#845040', '#F0C792'), 'hat': ('#6A4BB0', '#3B2878', '#A98BEA'),
    'band': ('#FF6B57', '#A93256', '#FFA88A'), 'patch': ('#2EC4B6', '#1B7F97', '#8CF0E0'),
    'mitt': ('#B5533F', '#74304A', '#E8907A'), 'crow': ('#3C3566', '#241A3E', '#7F78B8'),
    'shirt': ('#3E8FB8', '#27568F', '#8FD3F0'), 'rock': ('#9D93C4', '#645895', '#D3CCEE'),
    'rock2': ('#B9B0DA', '#7F74AC', '#E9E4FA'), 'moss': ('#7BC950', '#3D8F5A', '#C4F08A'),
    'rune': ('#5FF5E0', '#2EC4B6', '#FFFFFF'), }


def brambletusk():
    m = Creature('brambletusk', 'Brambletusk', SLOTS, height=420, size=.0105, shadow=2.1,
        crest=('head', -30, -120))
    for k, x, d in (('leg-back-far', 74, 1), ('leg-front-far', -30, 1)):
        p = m.part(k, x, -70, note='pivot: hip')
        p.dim = True
        p.piece('-26,-30 26,-30 26,20 20,52 -24,52 -24,10', 'hide', id='leg', sh=(10, 4))
        p.piece('-28,46 22,46 28,70! -34,70!', 'hoof', id='hoof', sh=(6, 4), rim=3)
    p = m.part('tail', 196, -176, note='pivot: root', sway=9)
    p.piece('-8,8 10,-12 34,-10 40,-34! 62,-14 56,12 36,20 24,6 8,18', 'hide', id='tail', sh=(5, 7))
    p = m.part('body', 20, -40, note='pivot: between the hooves')
    p.piece('-130,-30 -148,-120 -120,-204 -50,-256 40,-268 120,-238 176,-170 186,-90 156,-22 80,10 -40,12 ' '-104,4',
        'hide', id='trunk', sh=(22, 24), rim=7, inner=[ell(90, -70, 30, 20, 'hide-s', 20),
        ell(40, -34, 18, 11, 'hide-s'), ell(132, -110, 14, 10, 'hide-s', 40)])
    m.choice(manes(), 'grown-thorns', 'mane', 20, -40)
    for k, x in (('leg-back', 142), ('leg-front', -52)):
        p = m.part(k, x, -74, note='pivot: hip')
        p.piece('-36,-44 0,-60 36,-42 36,10 24,54 -26,54 -28,12', 'hide', id='leg', sh=(12, 6), rim=4, contour=(2, 0))
        p.piece('-31,46 26,46 33,74! -38,74!', 'hoof', id='hoof', sh=(6, 4), rim=3)
        p.piece('-31,34 27,34 29,50 -33,50', 'gold', id='band', sh=(6, 5), rim=3, ink=False)
    p = m.part('chest', -78, -96, note='pivot: middle')
    p.piece('-40,-50! -46,-10! -36,-12! -38,26! -20,10! -14,44! 4,14! 22,34! 26,4! 40,-50!', 'snout', id='tuft',
        sh=(6, 10), rim=4)
    p = m.part('head', -96, -154, note='pivot: neck; tosses the tusks')
    p.piece('-92,34 -136,20 -156,-20 -150,-66! -172,-30 -176,16 -146,52 -104,62', 'tusk', id='tusk-far', sh=(5, 8),
        rim=3)
    p.piece('34,-84 58,-126 96,-142! 104,-100 84,-62 54,-54', 'hide', id='ear', sh=(8, 8), rim=4,
        inner=[shape('56,-78 74,-104 92,-120 88,-90 70,-68', 'snout-s')])
    p.piece('-60,50! -54,98! -34,80! -22,112! 0,82! 22,104! 28,72! 56,82! 50,40!', 'hide', id='beard', sh=(6, 10),
        rim=3)
    p.piece('70,-10 62,-66 20,-100 -30,-98 -70,-72 -116,-52 -140,-16 -130,30 -92,62 -30,84 30,76 64,40', 'hide',
        id='skull', sh=(14, 18), rim=7, inner=[shape('-90,90 -60,50 10,60 90,30 90,110', 'hide-s')])
    eye(p, -40, -42, 32, 28, 'hide-s', 24, .28, -11, 'eye', 'amber')
    p.raw(ink('-8,20 26,10 52,16', 9, 'both', 'hide-s'), ink('0,38 32,30 54,34', 7, 'both', 'hide-s'))
    p.raw(shape('-84,-78! -40,-66 -4,-78! -8,-58 -42,-48 -74,-60', 'bramble'),
        line('-84,-78! -40,-66 -4,-78! -8,-58 -42,-48 -74,-60', 'line', True))
    p.piece('-118,-46 -150,-38 -164,-2 -150,34 -118,40 -98,20 -96,-24', 'snout', id='snout', sh=(9, 12), rim=5)
    p.raw(ell(-142, -6, 7, 13, 'k', 8), ell(-118, -4, 7, 13, 'k', 8))
    p.raw(f'<path d="{path(ellpts(-132, 30, 17, 19))}" fill="none" stroke="{INK}" stroke-width="13"/><path '
        f'd="{path(ellpts(-132, 30, 17, 19))}" fill="none" stroke="#F6C453" stroke-width="6.5"/>')
    p.raw(ink('-100,44 -50,58 0,42 14,20', 7))
    p.piece('-34,46 -78,40 -108,4 -112,-52! -138,-10 -130,48 -92,80 -44,80', 'tusk', id='tusk', sh=(7, 12), rim=5)
    p.raw(ink('-100,34 -86,44', 4), ink('-88,50 -74,58', 4))
    return m


def straw(x0, x1, y, h, N, seed, sag=0):
    """the ragged lower edge of a layer of straw, from x1 back to x0"""
    R = random.Random(seed)
    o = []
    for i in range(N, -1, -1):
        t = i/N
        x = x0+(x1-x0)*t
        yy = y+sag*math.sin(math.pi*t)
        o.append(f'{x:.0f},{yy+h*R.uniform(.6, 1.1):.0f}!')
        if i:
            o.append(f'{x-(x1-x0)/N*.5:.0f},{yy-h*R.uniform(0, .35):.0f}!')
    return ' '.join(o)


def haymaker():
    m = Creature('haymaker', 'The Haymaker', SLOTS, height=660, size=.0094, shadow=2.6,
        crest=('hat', -10, -104, 2))
    # far arm with fist
    p = m.part('arm-far', -112, -366, 56, note='pivot: shoulder')
    p.piece('30,-40 -20,-54 -74,-34 -110,6 -120,60 -92,84 -50,72 -40,40 -10,24 34,28', 'shirt', id='sleeve',
        sh=(12, 18), rim=6)
    p.piece('-124,48! -46,72! -52,100! -62,84! -70,108! -82,88! -94,106! -102,82! -122,92! -120,70!', 'hay',
        id='cuff', sh=(5, 8), rim=3)
    p = m.part('fist-far', -252, -380, 14, note='pivot: wrist')
    p.piece('-68,-38 -12,-60 50,-52 80,-12 72,45 32,72 -32,68 -72,32', 'mitt', id='mitt', sh=(10, 20), rim=6)
    p.raw(ink('-70,-10 -30,-12 0,-5', 7, 'in'), ink('-68,22 -28,20 2,25', 7, 'in'),
        ink('-42,50 -15,45 10,48', 6, 'in'))
    p.piece('24,-6! 52,-12! 58,18! 30,24!', 'patch', id='patch', sh=None, rim=0, ink=False, lw=3.5)
    # boots
    for k, x in (('foot-far', -84), ('foot-near', 60)):
        p = m.part(k, x, -44, note='pivot: ankle')
        p.piece('-70,44! -76,14 -48,-6 -26,-30 34,-34 46,0 46,44!', 'hoof', id='boot', sh=(12, 12), rim=5)
        p.piece('-78,34! 48,34! 50,48 -80,48', 'mitt', id='sole', sh=(0, 6), rim=0)
    # the stack
    p = m.part('body', 0, -34, note='pivot: ground; the layers can lag behind each other')
    p.piece('-40,-418 40,-430 120,-392 168,-300 196,-190 206,-84 '+straw(-204, 204, -4, 28, 16, 3, 14)
        +' -206,-80 -190,-200 -160,-310 -112,-390', 'hay2', id='skirt', sh=(26, 14), rim=8)
    p.piece('-40,-424 40,-432 124,-392 172,-300 194,-200 200,-140 '+straw(-196, 198, -104, 30, 15, 5, 18)
        +' -198,-130 -184,-220 -150,-330 -108,-392', 'hay', id='layer2', sh=(28, 16), rim=7, ink=False)
    for x, y, a in ((-150, -130, 8), (-96, -156, 4), (-30, -140, 0), (36, -158, -2), (96, -136, -5), (150, -166, -10),
        (-120, -60, 8), (-60, -40, 3), (10, -52, 0), (76, -38, -4), (138, -64, -9)):
        p.raw(ink(f'{x},{y} {x-a*.6:.0f},{y+34}', 5.5), ink(f'{x+14},{y+8} {x+14-a*.5:.0f},{y+32}', 4))
    for i in range(16):
        x = -170+i*23
        p.raw(ink(f'{x},{-92+(i*37)%20} {x+3},{-66+(i*29)%14}', 4, 'out', 'hay-s'))
    # jacket
    p.piece('-70,-424 40,-436 130,-398 176,-296 190,-214 184,-176! 120,-190 96,-214 60,-186 0,-176 -60,-190 '
        '-110,-178 -166,-196! -164,-270 -140,-350', 'shirt', id='jacket', sh=(26, 18), rim=7, ink=False,
        inner=[shape('-90,-440 -20,-440 30,-330 26,-170 -44,-170 -60,-320', 'hay'), ink('-30,-330 -34,-290', 5),
        ink('-4,-310 -4,-262', 5), ink('-26,-250 -28,-212', 5), ink('8,-240 6,-204', 5)])
    p.raw(ink('-72,-420 -58,-320 -46,-186', 7), ink('26,-420 34,-320 26,-184', 7))
    p.piece('-132,-318! -84,-332! -74,-278! -126,-266!', 'patch', id='patch', sh=(6, 7), rim=0, ink=False)
    for x, y in ((-120, -324), (-98, -330), (-76, -312), (-74, -290), (-92, -272), (-114, -267), (-132, -296)):
        p.raw(ink(f'{x-5},{y-5} {x+5},{y+5}', 5))
    p.piece('-170,-214 -110,-196 -40,-192 40,-190 110,-204 188,-226 192,-192 110,-168 30,-158 -50,-160 '
        '-120,-166 -176,-180', 'rope', id='rope', sh=(4, 12), rim=4, ink=False,
        inner=[ink(f'{x},{-226+abs(x)*-.0:.0f} {x+22},-150', 5) for x in range(-180, 190, 26)])
    p.piece(ellpts(-6, -174, 28, 24), 'rope', id='knot', sh=(6, 7), rim=4, ink=False)
    p.raw(ink('-24,-168 -6,-182 14,-172', 5))
    p.piece('-22,-158 -34,-118 -44,-96! -18,-92! -6,-130 -4,-156', 'rope', id='end', sh=(4, 6), rim=3, ink=False)
    # head
    p = m.part('head', -36, -420, -4, note='pivot: neck')
    p.piece('-78,26 -30,10 40,12 84,30 92,58 40,76 -40,74 -86,56', 'band', id='scarf', sh=(8, 12), rim=5)
    p.raw(ink('-70,42 -20,56 40,54 80,40', 6))
    p.piece('-88,-128! -128,-96! -110,-92! -132,-52! -108,-62! -116,-22! -84,-44! 76,-40! 108,-18! 104,-50! '
        '128,-48! 106,-84! 126,-88! 84,-128!', 'hay', id='hair', sh=(6, 10), rim=3)
    p.piece('-92,-20 -98,-76 -74,-130 -20,-154 44,-148 84,-108 94,-50 78,6 36,34 -30,36 -74,18', 'sack', id='sack',
        sh=(17, 18), rim=7, inner=[ink('60,-90 74,-50 66,-10', 6), ink('-30,30 -10,20', 5), ink('10,32 26,20', 5)])
    for x, r, a, i in ((-58, 21, 22, 'l'), (14, 27, -20, 'r')):
        t = math.tan(math.radians(a))
        y0 = -84
        p.piece(f'{x-r},{y0-r*t:.0f}! {x+r},{y0+r*t:.0f}! {x+r*.8:.0f},{y0+r*1.2:.0f} {x},{y0+r*1.5:.0f} '
            f'{x-r*.8:.0f},{y0+r*1.1:.0f}', 'hoof', id='eye-'+i, sh=None, rim=0, ink=False, lw=5,
            inner=[ell(x-3, y0+r*.55, r*.62, r*.62, 'amber-s'), ell(x-3, y0+r*.55, r*.38, r*.42, 'amber'),
            ell(x-5, y0+r*.45, r*.16, r*.18, 'amber-l')])
        p.when_glad(2, joy(x, y0+r, r, glow='sack-l'))
    p.raw(shape('-86,-26! -50,-14 0,-12 56,-34! 36,4 -10,16 -56,8', 'hoof'),
        line('-86,-26! -50,-14 0,-12 56,-34! 36,4 -10,16 -56,8', 'line', True))
    for x, y in ((-66, -16), (-40, -6), (-14, -3), (14, -8), (36, -20)):
        p.raw(f'<path d="M{x} {y-14}L{x+2} {y+20}" stroke="#E3B987" stroke-width="7"/><path d="M{x} '
            f'{y-15}L{x+2} {y+21}" stroke="{INK}" stroke-width="3"/>')
    p.piece('-76,-66 -60,-52 -72,-36 -110,-32 -158,-28! -150,-40 -116,-58', 'toad', id='nose', sh=(4, 9), rim=4)
    p.raw(ink('-104,-52 -100,-42', 4), ink('-124,-44 -122,-36', 4))
    # hat and crow
    p = m.part('hat', -30, -548, -6, note='pivot: brim; hops off when hurt', sway=4)
    p.piece('-176,14 -150,-14 -90,-20 0,-26 90,-24 156,-20 190,8 150,34 70,46 -20,48 -110,44', 'hat', id='brim',
        sh=(8, 16), rim=6)
    p.piece('-88,-2 -84,-60 -50,-100! -10,-84 36,-112! 74,-70 92,-4 50,16 -40,18', 'hat', id='crown', sh=(18, 14),
        rim=6, ink=True, contour=(0, 7))
    p.piece('-90,-26 -30,-10 40,-12 92,-30 96,-2 44,18 -40,20 -94,2', 'band', id='band', sh=(6, 10), rim=4, ink=False)
    p.piece('60,-20 84,-70 126,-104! 122,-62 96,-18', 'crow', id='feather', sh=(5, 8), rim=4)
    p.raw(ink('72,-18 92,-54 114,-90', 4))
    p = m.part('crow', -158, -556, note='pivot: feet; flaps off when the boss is struck')
    p.piece('30,-4 62,6 84,-6! 74,-24 44,-34', 'crow', id='tail', sh=(4, 6), rim=2)
    p.piece('-24,-2 -36,-30 -26,-62 2,-72 26,-58 44,-30 36,-6 8,4', 'crow', id='body', sh=(9, 10), rim=4)
    p.piece('-28,-54 -60,-46! -28,-36', 'amber', id='beak', sh=(2, 5), rim=0)
    p.raw(ell(-10, -50, 9, 9, 'white'), ell(-13, -49, 4.5, 5, 'k'), ink('-24,-62 -10,-58 0,-62', 5),
        ink('6,-30 22,-18 34,-26', 4.5))
    # near arm
    p = m.part('arm-near', 134, -376, note='pivot: shoulder')
    p.piece('-52,-20 -20,-58 40,-56 82,-18 98,42 92,104 58,126 8,118 -14,70 -46,34', 'shirt', id='sleeve',
        sh=(18, 16), rim=7)
    p.piece('2,104! 96,108! 102,140! 86,128! 78,152! 62,132! 50,156! 36,132! 20,150! 14,128! -4,134!', 'hay',
        id='cuff', sh=(6, 8), rim=3)
    p = m.part('fork', 188, -214, 6, note='pivot: hand')
    p.piece('-9,190! 9,190! 9,-200! -9,-200!', 'wood', id='shaft', sh=(5, 0), rim=3)
    p.piece('-62,-300! -48,-300! -46,-240 -30,-222 -8,-220! -8,-312! 8,-312! 8,-220! 30,-222 46,-240 48,-300! '
        '62,-300! 64,-232 40,-196 0,-190 -40,-196 -64,-232', 'tin', id='tines', sh=(5, 8), rim=4)
    p = m.part('fist-near', 186, -214, 0, note='pivot: wrist')
    p.piece('-54,-30 -10,-48 40,-42 64,-10 58,36 26,58 -26,54 -58,26', 'mitt', id='mitt', sh=(14, 16), rim=6)
    p.raw(ink('-56,-8 -24,-10 0,-4', 6, 'in'), ink('-54,18 -22,16 2,20', 6, 'in'), ink('-34,40 -12,36 8,38', 5, 'in'))
    return m


def draw():
    for boss in (brambletusk, haymaker):
        boss().draw()
