"""The monsters between meadow and mountains."""
import math
import random

from figures.creature import Creature, eye, ouch
from ink.pencil import *

SLOTS = {
    'grumpcap': {'cap': ('#9B5DE5', '#6338AE', '#CFA3FF'), 'dot': ('#FFE9C9', '#D3A9C6', '#FFFFFF'),
        'gill': ('#5B3296', '#42227A', '#7A4BC0'), 'stem': ('#FFE8C8', '#D6A7A6', '#FFFBEF'),
        'shoe': ('#7C4B5C', '#53304F', '#B98185')},
    'burrbit': {'quill': ('#F0659A', '#A9397F', '#FFA9C4'), 'quill2': ('#C9457F', '#82296B', '#F0759F'),
        'fur': ('#FFE3BF', '#D9A49A', '#FFF8E8'), 'nose': ('#4B2A55', '#33204A', '#8A6AA0')},
    'turnip': {'root': ('#FFF3E2', '#D5B4CC', '#FFFFFF'), 'violet': ('#D77BD8', '#9C4BAE', '#F2B0EC'),
        'shoe': ('#7C4B5C', '#53304F', '#B98185'), 'roof': ('#FF6B57', '#B03A5A', '#FFA88A')},
    'gobbletoad': {'toad': ('#FF9F4A', '#C85F4A', '#FFD08A'), 'belly': ('#FFEBC2', '#DDAF96', '#FFFBEA'),
        'spot': ('#2EC4B6', '#1B8798', '#8CF0E0')},
    'bumblance': {'bee': ('#FFC93F', '#CE7D2B', '#FFEEA0'), 'stripe': ('#4A2E5E', '#2E1B45', '#7E5B97'),
        'wing': ('#D8F3FF', '#9CC9F0', '#FFFFFF'), 'acorn': ('#B5714A', '#74403F', '#E0A473'),
        'roof': ('#FF6B57', '#B03A5A', '#FFA88A')},
    'keepsnail': {'slug': ('#5CB8F0', '#3A6FC4', '#B6E8FF'), 'stone': ('#C9BCD8', '#8A78AE', '#F3ECFA'),
        'roof': ('#FF6B57', '#B03A5A', '#FFA88A'), 'door': ('#6B4560', '#47294B', '#9B7088')},
}


def grumpcap():
    m = Creature('grumpcap', 'Grumpcap', SLOTS['grumpcap'], height=290, crest=('cap', 6, -140))
    for k, x in (('foot-back', 30), ('foot-front', -34)):
        p = m.part(k, x, -18, note='pivot: ankle')
        p.piece('-34,18! -36,2 -20,-14 6,-16 24,-6 30,18!', 'shoe', sh=(6, 6), id='shoe')
    p = m.part('body', 0, -30, note='pivot: ground')
    p.piece('-58,2 -66,-40 -54,-96 -48,-134 50,-134 56,-90 68,-38 56,4 0,10', 'stem', id='stem', sh=(15, 8), rim=5,
      inner=[shape('-70,-130 -60,-104 0,-92 64,-104 80,-140 0,-160', 'stem-s')])
    eye(p, -34, -66, 18, 23, 'stem-s', 22, .34, -4, 'eye-l')
    eye(p, 16, -66, 21, 24, 'stem-s', -20, .32, -6, 'eye-r')
    p.raw(ink('-42,-18 -14,-34 24,-16', 6.5)).when_glad(1, ink('-42,-36 -12,-24 24,-38', 6.5))
    p.piece('-24,-30! -16,-17 -8,-29!', 'tooth', sh=None, rim=0, id='tooth', ink=False, lw=3).when_glad(2)
    ouch(m.swap('ouch', 'replaces the eyes when struck'), -34, 16, -64, 22, 'stem')
    p = m.part('arm-back', 60, -96, note='pivot: shoulder')
    p.piece('-12,-10 10,-14 34,-4 48,18 42,38 22,42 10,28 -8,12', 'stem', id='hand', sh=(6, 8))
    p = m.part('cap', 0, -138, -4, note='pivot: middle of the rim; squash this one most')
    p.piece('-150,2 -120,18 -60,26 0,28 66,24 126,14 150,0 100,-10 0,-14 -100,-10', 'gill', id='gills', sh=None,
        rim=0, inner=[ink(f'{x*0.55:.0f},-16 {x},30', 5, 'in') for x in (-120, -88, -54, -18, 18, 54, 88, 120)])
    p.piece('-156,2 -146,-44 -110,-104 -50,-142 14,-148 80,-126 130,-78 152,-26 156,2 130,4 70,-4 0,-6 -74,-3 '
        '-134,7', 'cap', id='dome', sh=(18, 22), rim=7,
        inner=[ell(-68, -78, 34, 27, 'dot', -24), ell(26, -104, 40, 25, 'dot', 6), ell(110, -52, 25, 27, 'dot', 34),
        ell(16, -38, 22, 14, 'dot'), ell(-122, -22, 15, 17, 'dot'), ell(-52, -22, 12, 8, 'dot'),
        shape('166,-60 130,-24 60,-18 -40,-20 -160,-2 -160,20 170,20', 'cap-s', 'fill-opacity=".55"'),
        ell(-92, -112, 22, 9, 'cap-l', -38)])
    p = m.part('arm-front', -62, -92, note='pivot: shoulder')
    p.piece('12,-10 -12,-14 -36,-2 -50,20 -44,40 -24,44 -10,28 10,12', 'stem', id='hand', sh=(6, 8))
    return m


def burrbit():
    m = Creature('burrbit', 'Burrbit', SLOTS['burrbit'], height=262, shadow=1.1, crest=('body', -10, -196))
    R = random.Random(4)
    for k, x in (('foot-back', 42), ('foot-front', -40)):
        p = m.part(k, x, -20, note='pivot: ankle')
        p.piece('-34,20! -36,4 -18,-12 8,-14 24,-4 28,20!', 'quill2', sh=(6, 6), id='paw')
    p = m.part('body', 0, -22, note='pivot: ground')
    def mane(cx, cy, r0, r1, a0, a1, N, base, jit=.08):
        """a fan of curved spikes from angle a0 to a1, closed by a smooth belly"""
        o = []
        for i in range(N):
            f = lambda t: math.radians(a0+(a1-a0)*(i+t)/N)
            k = 1+R.uniform(-jit, jit)
            o += [f'{cx+math.cos(f(0))*r0:.0f},{cy+math.sin(f(0))*r0:.0f}',
                f'{cx+math.cos(f(.62))*r1*k:.0f},{cy+math.sin(f(.62))*r1*k:.0f}!']
        return ' '.join(o)+' '+base
    p.piece(mane(10, -102, 104, 150, -192, 24, 12, '112,-56 96,-22 52,-2 -30,-2 -80,-24'), 'quill2', id='quills-back',
        sh=(8, 10), rim=4)
    p.piece(mane(6, -98, 86, 120, -200, 14, 10, '90,-70 76,-36 40,-14 -20,-12 -70,-30'), 'quill', id='quills',
        sh=(14, 16), rim=5)
    for x, y, a in ((50, -140, -50), (74, -104, -20), (40, -100, -40), (62, -66, 5), (34, -58, -10), (18, -150, -70)):
        p.raw(ink(f'{x},{y} {x+math.cos(math.radians(a))*18:.0f},{y+math.sin(math.radians(a))*18:.0f}', 6.5))
    p.piece('-98,-70 -92,-116 -58,-142 -14,-140 18,-112 22,-66 2,-26 -40,-12 -78,-28', 'fur', id='face', sh=(9, 10),
        rim=5, ink=False)
    eye(p, -64, -94, 18, 23, 'fur-s', 24, .3, -4, 'eye-l')
    eye(p, -14, -94, 22, 25, 'fur-s', -22, .28, -7, 'eye-r')
    p.piece(ellpts(-60, -56, 17, 13, -8), 'nose', id='nose', sh=(3, 5), rim=2)
    p.raw(ink('-84,-36 -58,-32 -30,-36 -8,-50', 6))
    p.piece('-46,-34! -38,-18 -28,-37!', 'tooth', sh=None, rim=0, id='fang', ink=False, lw=3.4)
    ouch(m.swap('ouch', 'replaces the eyes when struck'), -64, -16, -93, 20, 'fur')
    p = m.part('arm-front', 18, -50, note='pivot: shoulder')
    p.piece('14,-12 -6,-16 -22,-2 -30,18 -20,32 0,30 16,12', 'quill2', id='paw', sh=(5, 7))
    p.raw(ink('-20,14 -18,27', 4.5), ink('-8,16 -4,28', 4.5))
    return m


def turnip():
    m = Creature('turnip', 'Turnip Squire', SLOTS['turnip'], crest=('leaves', 2, -40))
    p = m.part('lance', 98, -88, 7, note='pivot: hand', sway=5)
    p.piece('-5,74! 5,74! 5,-140! -5,-140!', 'wood', id='shaft', sh=(3, 0), rim=2)
    p.piece('-16,-136! 0,-196! 16,-136! 0,-128', 'tin', id='tip', sh=(8, 4), rim=3)
    p.piece('-16,-142 0,-136 16,-142 18,-128 0,-120 -18,-128', 'roof', id='knot', sh=(4, 4), rim=2)
    for k, x in (('foot-back', 24), ('foot-front', -26)):
        p = m.part(k, x, -16, note='pivot: ankle')
        p.piece('-27,16! -28,2 -14,-12 6,-12 20,-2 24,16!', 'shoe', sh=(6, 6), id='shoe')
    p = m.part('leaves', 2, -176, note='pivot: crown; sways', sway=8)
    p.piece('6,8 -16,-20 -58,-28 -84,-62! -50,-66 -30,-50 -44,-84 -36,-120! -6,-96 2,-60 8,-100 38,-126! '
        '46,-88 28,-52 54,-66 86,-50! 58,-20 24,-8', 'leaf', id='plume', sh=(9, 10), rim=5)
    p.raw(ink('2,4 -14,-30 -56,-52', 5), ink('4,2 -4,-44 -28,-92', 5), ink('6,2 16,-44 34,-94', 5),
        ink('10,2 28,-26 60,-42', 5))
    p = m.part('body', 0, -18, note='pivot: ground')
    p.piece('0,8 -38,0 -70,-38 -84,-88 -70,-138 -30,-164 2,-160 34,-166 74,-138 86,-88 70,-38 36,2', 'root',
        id='bulb', sh=(16, 14), rim=6,
        inner=[shape('-100,-114 -60,-106 -36,-116 -8,-104 20,-114 50,-102 100,-118 100,-190 -100,-190', 'violet'),
        shape('100,-116 56,-104 40,-108 60,-140 40,-170 100,-180', 'violet-s'),
        ell(-46, -140, 16, 8, 'violet-l', -30), ink('-30,-6 0,-12 24,-8', 4), ink('44,-24 62,-40', 4)])
    eye(p, -36, -80, 18, 22, 'root-s', 22, .3, -4, 'eye-l')
    eye(p, 14, -80, 21, 24, 'root-s', -20, .28, -6, 'eye-r')
    p.piece('-34,-44! -10,-48 22,-42! 14,-27 -6,-22 -26,-31', 'maw', id='mouth', sh=None, rim=0, ink=False,
        inner=[ell(-4, -25, 14, 7, 'tongue')])
    ouch(m.swap('ouch'), -36, 14, -80, 22, 'root')
    p = m.part('lid', -90, -44, -6, note='a pot lid as shield; pivot: hand')
    p.piece(ellpts(-10, 0, 34, 42), 'tin', id='disc', sh=(9, 10), rim=5)
    p.raw(f'<path class="line" d="{path(ellpts(-10, 0, 22, 28))}" stroke-width="3"/>')
    p.piece(ellpts(-14, -1, 11, 13), 'roof', id='knob', sh=(3, 4), rim=2, ink=False)
    p = m.part('hand', 97, -84, note='holds the lance; pivot: hand')
    p.piece(ellpts(0, 0, 18, 17), 'root', id='fist', sh=(5, 5), rim=3)
    return m


def gobbletoad():
    m = Creature('gobbletoad', 'Gobbletoad', SLOTS['gobbletoad'], height=186, shadow=1.3, crest=('body', -6, -148))
    p = m.part('leg-back', 96, -30, note='pivot: hip')
    p.piece('-40,-30 0,-52 38,-36 48,0 40,30! -30,30! -46,4', 'toad', id='leg', sh=(10, 10), rim=5)
    p = m.part('body', 0, -14, note='pivot: ground')
    p.piece('-146,-70 -136,-116 -106,-138 -84,-168 -48,-170 -26,-144 12,-146 36,-172 74,-168 92,-134 124,-104 '
        '142,-56 130,-14 84,8 0,12 -90,6 -138,-22', 'toad', id='hide', sh=(16, 14), rim=7,
        inner=[shape('-150,-40 -80,-20 0,-14 90,-24 150,-56 150,20 -150,20', 'belly'),
        shape('10,20 70,2 120,-14 150,-46 160,30', 'belly-s'), ell(104, -88, 15, 12, 'spot', 30),
        ell(118, -60, 8, 7, 'spot'), ell(84, -112, 9, 7, 'spot', 30), ell(-4, -132, 9, 5, 'spot'),
        ell(8, -122, 5, 3, 'spot')])
    eye(p, -66, -134, 27, 27, 'toad-s', 20, .3, -6, 'eye-l')
    eye(p, 54, -134, 28, 27, 'toad-s', -20, .3, -9, 'eye-r')
    o = m.swap('ouch', 'replaces the eyes when struck')
    for x in (-66, 54):
        o.piece(ellpts(x, -134, 27, 27), 'toad-s', id=f'lid{x+99}', sh=None, rim=0, ink=False)
    o.raw(ink('-82,-148 -54,-134 -82,-120', 8), ink('70,-148 42,-134 70,-120', 8))
    p.piece('-140,-78! -100,-92 -40,-88 20,-90 80,-100 112,-92! 106,-56 72,-28 10,-18 -60,-20 -116,-40', 'maw',
        id='mouth', sh=None, rim=0, ink=False, inner=[shape('-80,-10 -70,-38 -24,-52 30,-48 72,-30 60,0', 'tongue'),
        ink('-6,-46 -4,-20', 5, 'out')])
    for i, (x, y, h) in enumerate(((-112, -86, 20), (-84, -89, 15), (50, -95, 15), (82, -98, 22))):
        p.piece(f'{x-10},{y}! {x+1},{y+h}! {x+12},{y-1}!', 'tooth', id=f'tooth{i}', sh=None, rim=0, ink=False, lw=3.4)
    p.raw(ink('-20,-112 -16,-118', 5), ink('0,-112 -4,-118', 5))
    for k, x in (('foot-front', -92), ('foot-mid', 46)):
        p = m.part(k, x, -14, note='pivot: wrist')
        p.piece('-44,14 -48,2 -34,-4 -30,-18 -6,-26 14,-16 22,2 34,6 34,14', 'toad', id='foot', sh=(6, 7), rim=4)
        p.raw(ink('-28,2 -30,13', 4.5), ink('-8,2 -8,13', 4.5), ink('10,4 12,13', 4.5))
    return m


def bumblance():
    m = Creature('bumblance', 'Bumblance', SLOTS['bumblance'], height=280)
    p = m.part('wing-back', 34, -206, 18, note='pivot: back; flaps')
    p.piece('0,6 -14,-36 0,-86 36,-100 58,-72 44,-26 14,2', 'wing', id='wing', sh=(8, 10), rim=4)
    p.raw(ink('6,-6 12,-46 28,-78', 4))
    p = m.part('body', 6, -150, -8, note='pivot: middle; bobs')
    p.piece('88,-6! 128,4! 92,24!', 'stripe', id='sting', sh=(4, 5), rim=2)
    p.piece('-86,2 -82,-44 -46,-76 6,-80 60,-64 94,-26 100,14 78,48 30,68 -28,66 -70,42', 'bee', id='fuzz',
        sh=(15, 18), rim=7, inner=[shape('12,-90 44,-80 40,-10 20,80 -8,76 16,0', 'stripe'),
        shape('66,-80 86,-50 86,10 62,76 44,76 66,4 62,-40', 'stripe'), ell(-44, -54, 20, 8, 'bee-l', -30)])
    eye(p, -62, -12, 18, 24, 'bee-s', 24, .28, -4, 'eye-l')
    eye(p, -12, -12, 22, 26, 'bee-s', -22, .26, -7, 'eye-r')
    p.raw(ink('-58,28 -36,20 -8,30', 6))
    p.piece('-44,22! -38,33 -30,22!', 'tooth', sh=None, rim=0, id='tooth', ink=False, lw=3)
    p.raw(ell(-76, 22, 9, 6, 'tongue'), ell(16, 24, 10, 6, 'tongue'))
    ouch(m.swap('ouch'), -62, -12, -10, 23, 'bee')
    p = m.part('helmet', -24, -214, -14, note='an acorn cup; pivot: rim', sway=3)
    p.piece('2,-36! -4,-60! 12,-62! 12,-38!', 'acorn', id='stalk', sh=(4, 0), rim=2)
    p.piece('-62,8 -58,-20 -30,-42 8,-46 44,-36 62,-12 62,12 0,18', 'acorn', id='cup', sh=(10, 10), rim=5,
        inner=[ink(f'{x},-50 {x-16},20', 4) for x in (-30, -6, 18, 42, 66)]
        +[ink(f'{x},-50 {x+16},20', 4) for x in (-54, -30, -6, 18, 42)])
    p = m.part('wing-front', 20, -212, 40, note='pivot: back; flaps')
    p.piece('0,6 -18,-40 -2,-96 40,-112 66,-80 50,-30 16,2', 'wing', id='wing', sh=(8, 10), rim=5)
    p.raw(ink('6,-8 14,-50 32,-86', 4), ink('14,-18 30,-46 46,-62', 4))
    p = m.part('lance', -30, -84, -8, note='a thorn on a stick; pivot: hand', sway=5)
    p.piece('-60,-7! 70,-5! 70,5! -60,7!', 'wood', id='shaft', sh=(0, 3), rim=2)
    p.piece('-56,-24 -48,0 -56,24 -84,14 -140,0! -84,-15', 'roof', id='thorn', sh=(4, 10), rim=4)
    p.piece(ellpts(4, 2, 16, 15), 'stripe', id='hand', sh=(4, 5), rim=3)
    return m


def keepsnail():
    m = Creature('keepsnail', 'Keepsnail', SLOTS['keepsnail'], shadow=1.2, crest=('tower', 0, -216))
    p = m.part('flag', 62, -262, note='pivot: pole foot; flutters', sway=12)
    p.piece('-3,4! 3,4! 3,-38! -3,-38!', 'wood', id='pole', sh=None, rim=0)
    p.piece('2,-38! 24,-42 44,-32! 30,-24 44,-12! 22,-18 2,-14!', 'gold', id='cloth', sh=(3, 6), rim=3)
    p = m.part('tail', 70, -12, note='pivot: middle of the sole', sway=9)
    p.piece('-100,12! -90,-26 -20,-34 40,-24 76,0 84,12!', 'slug', id='foot', sh=(8, 9), rim=5)
    p = m.part('tower', 52, -34, 4, note='pivot: bottom; wobbles')
    p.piece('-74,4 -66,-60 -58,-142! 58,-142! 66,-60 74,4 40,14 -40,14', 'stone', id='wall', sh=(22, 8), rim=6,
        inner=[ell(-30, -110, 17, 8, 'stone-s'), ell(26, -24, 20, 8, 'stone-s'), ell(-44, -18, 14, 7, 'stone-s'),
        ell(44, -88, 13, 7, 'stone-s')])
    p.piece('-72,-130 -72,-152! 72,-152! 72,-130 60,-122 -60,-122', 'stone', id='sill', sh=(12, 8), rim=4)
    p.piece('-84,-146! -50,-178 -18,-222 0,-240! 20,-220 50,-178 84,-146! 40,-138 -40,-138', 'roof', id='roof',
        sh=(18, 10), rim=6, inner=[ink('-60,-164 -30,-156 0,-164 30,-156 60,-164', 5),
        ink('-40,-192 -14,-184 14,-190 38,-184', 5)])
    p.piece('-20,-44! -20,-78 0,-96 20,-78 20,-44!', 'door', id='window', sh=None, rim=0, ink=False,
        inner=[ell(0, -58, 15, 20, 'gold'), ell(-2, -52, 9, 11, 'gold-l')])
    p.raw(line('-0,-94! 0,-46!', extra='stroke-width="3.4"'), line('-19,-68! 19,-68!', extra='stroke-width="3.4"'))
    p = m.part('head', -50, -14, note='pivot: sole; stretches forward in the lunge')
    for x, r, i in ((-46, -16, 'l'), (-4, 8, 'r')):
        p.piece(f'{x-9},-92 {x-12+r*.4:.0f},-140 {x+r-10},-160 {x+r+10},-160 {x+12+r*.4:.0f},-140 {x+9},-92', 'slug',
            id='stalk-'+i, sh=(5, 4), rim=3)
    p.piece('64,14! 74,-30 44,-66 24,-98 -14,-114 -54,-108 -84,-78 -86,-40 -72,-8 -80,14!', 'slug', id='neck',
        sh=(14, 10), rim=6, inner=[shape('-90,20 -76,-12 -30,-18 20,-8 70,-14 80,30', 'slug-l', 'fill-opacity=".55"'),
        ell(40, -44, 8, 6, 'slug-s'), ell(24, -72, 6, 5, 'slug-s'), ell(56, -16, 6, 5, 'slug-s')])
    eye(p, -62, -166, 23, 25, 'slug-s', 22, .3, -6, 'eye-l')
    eye(p, 4, -168, 25, 26, 'slug-s', -22, .28, -8, 'eye-r')
    for i in ('l', 'r'):
        p.rawink(f'<use xlink:href="#_head-eye-{i}"/>')
    p.piece('-76,-54! -44,-62 -2,-58 22,-68! 16,-36 -14,-22 -50,-26', 'maw', id='mouth', sh=None, rim=0, ink=False,
        inner=[ell(-30, -22, 24, 11, 'tongue')])
    p.piece('-58,-60! -50,-46! -40,-61!', 'tooth', sh=None, rim=0, id='tooth', ink=False, lw=3.2)
    p.piece('-8,-59! 2,-44! 10,-62!', 'tooth', sh=None, rim=0, id='tooth2', ink=False, lw=3.2)
    o = m.swap('ouch')
    for x, y, r in ((-62, -166, 24), (4, -168, 25)):
        o.piece(ellpts(x, y, r, r), 'slug-s', sh=None, rim=0, ink=False)
    o.raw(ink('-76,-180 -50,-166 -76,-152', 8), ink('18,-182 -8,-168 18,-154', 8))
    return m


def draw():
    for monster in (grumpcap, burrbit, turnip, gobbletoad, bumblance, keepsnail):
        monster().draw()
