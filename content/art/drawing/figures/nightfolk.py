"""The monsters of the night pages."""
import random

from figures.creature import Creature, eye, ouch
from ink.pencil import *

SLOTS = {
    'snapfolio': {'cover': ('#C23E62', '#74204E', '#FF8FA0'), 'page': ('#FFF1D6', '#D3B0A8', '#FFFFFF'),
        'band': ('#F6C453', '#B8703A', '#FFF0B8'), 'vine': ('#6CB84A', '#2F7560', '#B8EE7F')},
    'dingbat': {'fur': ('#8A5AC0', '#4E3290', '#C9A4F4'), 'web': ('#FF9466', '#B8485E', '#FFC8A0'),
        'ear': ('#FFB79E', '#CC6C7E', '#FFE0CE'), 'bell': ('#F6C453', '#B8703A', '#FFF0B8')},
    'moth': {'fuzz': ('#E9CBA4', '#A87A80', '#FFF0D8'), 'ruff': ('#FFF8E8', '#D3B4C0', '#FFFFFF'),
        'wing': ('#B86AB4', '#6E3A8A', '#F0A8DC'), 'spot': ('#F6C453', '#C27A32', '#FFF0B8'),
        'edge': ('#7A4AA0', '#4A2A70', '#B48CD8')},
    'puppet': {'block': ('#E9BE8A', '#A8706A', '#FFE4BC'), 'coat': ('#C93A56', '#7E2148', '#FF8E9E'),
        'shirt': ('#FFF6E0', '#CBB2C0', '#FFFFFF'), 'shoe': ('#4F8FD0', '#2F5A94', '#A8D4FF')},
    'preen': {'down': ('#FFFAF2', '#BFB4DC', '#FFFFFF'), 'wing': ('#F4E4F4', '#A89AD0', '#FFFFFF'),
        'beak': ('#FF8A4A', '#C24A4A', '#FFC08A'), 'mask': ('#3A2A5E', '#241A40', '#6A569A'),
        'gem': ('#4FD0E0', '#2A88B0', '#C0FAFF'), 'glass': ('#C6F0FF', '#7FB4E4', '#FFFFFF')},
    'wormble': {'apple': ('#E8484E', '#8E2250', '#FF9A8A'), 'flesh': ('#FFF0C4', '#DDB58C', '#FFFFFF'),
        'worm': ('#A8DC5A', '#4E8E50', '#E0FA9E'), 'stalk': ('#8A5A4E', '#573444', '#BE8C76')},
    'grumblemine': {'iron': ('#D9704E', '#7E3450', '#FFB08A'), 'horn': ('#FFD25A', '#C27A32', '#FFF3B8'),
        'chain': ('#8E9AB8', '#555C88', '#CBD6EC'), 'weed': ('#4FB89A', '#2A6E7E', '#A8F0C8')},
    'malletry': {'fur': ('#7C74D8', '#473C9E', '#B9B4FF'), 'belly': ('#FFF3E0', '#CDB4CC', '#FFFFFF'),
        'ear': ('#FFB0C0', '#C76A96', '#FFDCE0'), 'head': ('#F2C070', '#A8684E', '#FFE8B4')},
    'scrawl': {'ink2': ('#3A2A7E', '#20124E', '#7A68D0'), 'stroke': ('#6A54C8', '#4A38A0', '#9482EC'),
        'deep': ('#2A1A62', '#1A0E44', '#2E1E6E'),
        'nib': ('#F6C453', '#B8703A', '#FFF0B8')},
}


def snapfolio():
    """A book that doesn't want to be read; it would rather do the reading."""
    m = Creature('snapfolio', 'Snapfolio', SLOTS['snapfolio'], height=226, shadow=1.2)
    p = m.part('foot-cover', 96, -22, note='the lower half; pivot: back of the book')
    p.piece('-214,18! 4,18! 16,0 4,-20! -214,-18! -224,0', 'cover', id='cover', sh=(8, 8), rim=5)
    p.piece('-200,8! -8,8! -8,-44 -60,-54 -130,-48 -200,-42!', 'page', id='pages', sh=(8, 6), rim=4,
        inner=[ink(f'-204,{y} -120,{y-4} -60,{y-5} -6,{y}', 3, 'both', 'page-s') for y in (-26, -14, -2)])
    for x, h in ((-186, 30), (-150, 22), (-108, 28), (-66, 20)):
        p.piece(f'{x-14},-44! {x},{-46-h}! {x+14},-46!', 'page', id=f't{-x}', sh=(3, 2), rim=2, ink=False, lw=3.4)
    p = m.part('ribbon', 70, -62, note='a bookmark for a tongue; pivot: back of the mouth', sway=7)
    p.piece('10,-12! -60,-22 -120,-8 -168,26! -150,32 -162,52! -110,22 -60,8 10,14!', 'tongue', sh=(6, 8), rim=4)
    p = m.part('body', 92, -50, 24, note='the upper half; pivot: back of the book; snaps')
    for x, h in ((-176, 26), (-134, 32), (-92, 24), (-50, 26)):
        p.piece(f'{x-14},-8! {x-2},{h}! {x+14},-8!', 'page', id=f't{-x}', sh=(3, 2), rim=2, lw=3.4)
    p.piece('-198,-2! -8,2! -4,-48 -60,-54 -130,-50 -198,-44!', 'page', id='pages', sh=(8, 8), rim=3,
        inner=[ink(f'-200,{y} -100,{y-4} -4,{y+2}', 3, 'both', 'page-s') for y in (-32, -18)])
    p.piece('-214,-38! 0,-42! 18,-62 4,-84! -214,-74! -226,-56', 'cover', id='cover', sh=(8, 10), rim=5)
    p.piece('-216,-38! -186,-39! -190,-76! -216,-74!', 'band', id='corner', sh=(3, 5), rim=2, ink=False)
    for x, r, i in ((-142, 25, 'l'), (-84, 29, 'r')):
        p.rawink(f'<use xlink:href="#_body-eye-{i}"/>')
    eye(p, -142, -94, 24, 27, 'cover-s', 2, .32, -6, 'eye-l')
    eye(p, -84, -98, 29, 31, 'cover-s', -40, .3, -9, 'eye-r')
    p.piece('-40,-92! -28,-94! -18,-62 -6,-44 4,-10! -10,-6! -14,-24! -26,-20! -20,-38 -32,-56! -46,-54! -36,-68',
        'vine', id='vine', sh=(4, 5), rim=3)
    p.piece('-12,-74 2,-108 32,-122! 42,-96 24,-72 4,-66', 'vine', id='leaf', sh=(5, 6), rim=3)
    p.raw(ink('0,-72 12,-92 28,-112', 4))
    o = m.swap('ouch')
    for x, r in ((-142, 25), (-84, 30)):
        o.piece(ellpts(x, -96, r, r+1), 'cover-s', id=f'lid{-x}', sh=None, rim=0, ink=False)
    o.raw(ink('-158,-114 -128,-98 -152,-78', 8), ink('-70,-118 -100,-98 -66,-82', 8))
    return m


def dingbat():
    """Hangs in the pit and rings for no reason at all."""
    m = Creature('dingbat', 'Dingbat', SLOTS['dingbat'], height=280, shadow=.9)
    def wing(p, s):
        p.piece(f'0,-16 {s*40},-66 {s*92},-84! {s*128},-40 {s*138},26! {s*112},10 {s*100},40! {s*76},18 '
            f'{s*58},48! {s*40},24 {s*4},22', 'web', id='web', sh=(7, 9), rim=4)
        p.piece(f'0,-18 {s*40},-68 {s*90},-92! {s*96},-78! {s*48},-52 {s*10},-2', 'fur', id='arm', sh=(4, 5), rim=3)
        p.raw(ink(f'{s*88},-78 {s*98},-20 {s*100},34', 4.5), ink(f'{s*84},-76 {s*70},-20 {s*60},40', 4.5))
    wing(m.part('wing-front', -46, -150, 6, note='pivot: shoulder; flaps'), -1)
    wing(m.part('wing-back', 42, -152, -6, note='pivot: shoulder; flaps'), 1)
    p = m.part('body', 0, -140)
    for s, x in ((-1, -44), (1, 36)):
        p.piece(f'{x-s*20},-52 {x-s*10},-96 {x+s*14},-140! {x+s*34},-96 {x+s*34},-44', 'fur', id=f'ear{s+1}', sh=(6, 7),
            rim=4, inner=[shape(f'{x-s*8},-50 {x},-88 {x+s*12},-118 {x+s*22},-86 {x+s*22},-44', 'ear')])
    p.piece('-78,6 -80,-36 -54,-70 -4,-80 48,-68 74,-34 72,10 48,46! 24,40 8,62! -12,42 -40,52! -56,30', 'fur',
        id='fur', sh=(14, 15), rim=6, inner=[ell(-36, -62, 18, 7, 'fur-l', -14)])
    eye(p, -38, -20, 23, 27, 'fur-s', 22, .3, -6, 'eye-l')
    eye(p, 20, -20, 27, 29, 'fur-s', -20, .28, -9, 'eye-r')
    p.piece('-20,2 -8,-4 4,2 -8,14!', 'ear', id='nose', sh=(2, 3), rim=2, ink=False, lw=3.4)
    p.piece('-44,20! -10,24 30,18! 16,40 -8,46 -32,38', 'maw', id='mouth', sh=None, rim=0, ink=False)
    for x in (-32, 18):
        p.piece(f'{x-8},21! {x},38! {x+8},20!', 'tooth', id=f'f{x+50}', sh=None, rim=0, ink=False, lw=3)
    ouch(m.swap('ouch'), -38, 20, -18, 26, 'fur')
    p = m.part('bell', -6, -84, note='on a collar; pivot: ring; rings', sway=16)
    p.piece('-18,6 -26,34 -40,52! 40,52! 26,34 18,6 0,0', 'bell', sh=(7, 7), rim=4)
    p.raw(line('-32,42! 32,42!', extra='stroke-width="3.4"'))
    p.piece(ellpts(0, 56, 10, 9), 'bell', id='drop', sh=(2, 3), rim=2)
    return m


def moth():
    """He ate the curtains, and now wears them."""
    m = Creature('moth', 'Mothlance', SLOTS['moth'], height=300, shadow=.9)
    def wings(p, s, far):
        k = .88 if far else 1
        p.piece(' '.join(f'{s*x*k:.0f},{y*k:.0f}{c}' for x, y, c in ((-6, 0, ''), (20, 20, ''), (62, 66, ''),
            (104, 64, '!'),
            (96, 40, ''), (112, 20, '!'), (84, -6, ''), (30, -14, ''))), 'edge', id='low', sh=(6, 8), rim=3)
        p.piece(' '.join(f'{s*x*k:.0f},{y*k:.0f}{c}' for x, y, c in ((-8, 10, ''), (-2, -50, ''), (44, -112, ''),
            (112, -134, '!'),
            (112, -100, ''), (136, -76, '!'), (112, -48, ''), (126, -20, '!'), (70, 6, ''))), 'wing', id='high',
            sh=(9, 11), rim=5)
        p.piece(ellpts(s*78*k, -72*k, 25*k, 27*k), 'spot', id='spot', sh=(5, 6), rim=3, ink=False, lw=3.6)
        p.raw(ell(s*76*k, -74*k, 10*k, 12*k, 'k'), ell(s*73*k, -79*k, 3.4, 4, 'white'))
    wings(m.part('wing-back', 30, -146, note='pivot: back; flaps'), 1, False)
    wings(m.part('wing-front', -34, -146, note='pivot: back; flaps'), -1, True)
    p = m.part('body', 0, -130)
    p.piece('-30,30 34,26 44,58 30,92 4,112! -20,92 -34,58', 'fuzz', id='tail', sh=(8, 8), rim=4,
        inner=[ink('-40,58 4,68 46,56', 5.5), ink('-32,80 4,90 36,78', 5)])
    for side in (-1, 1):
        x = -8+side*24
        p.piece(f'{x},-74 {x+side*10},-106 {x+side*38},-136! {x+side*50},-120! {x+side*30},-100 {x+side*14},-70',
            'ruff', id=f'feeler{side+1}', sh=(3, 4), rim=2)
        p.raw(*(ink(f'{x+side*a},{b} {x+side*(a-12)},{b-12}', 4) for a, b in ((22, -106), (32, -118))))
    p.piece('-78,0 -82,-40 -52,-76 -4,-84 46,-74 74,-38 70,2 38,32 -44,32', 'fuzz', id='head', sh=(14, 15), rim=6)
    p.piece('-76,12! -58,4 -44,24! -24,8 -8,30! 12,8 30,26! 50,4 68,14! 62,44 26,56! 8,46 -8,64! -24,46 -46,56! '
        '-66,40', 'ruff', id='ruff', sh=(8, 10), rim=4)
    eye(p, -38, -28, 22, 27, 'fuzz-s', 22, .28, -6, 'eye-l')
    eye(p, 18, -28, 27, 30, 'fuzz-s', -20, .26, -9, 'eye-r')
    p.raw(ink('-30,4 -10,-2 12,5', 6))
    ouch(m.swap('ouch'), -38, 18, -26, 26, 'fuzz')
    p = m.part('lance', -54, -66, -12, note='a curtain rod; pivot: hand', sway=4)
    p.piece('-64,-6! 92,-5! 92,5! -64,6!', 'wood', id='rod', sh=(0, 3), rim=2)
    p.piece(ellpts(96, 0, 12, 12), 'gold', id='knob', sh=(3, 4), rim=2)
    p.piece('-62,-17 -54,0 -62,17 -86,12 -128,0! -86,-12', 'gold', id='point', sh=(4, 8), rim=3)
    p.piece(ellpts(0, 2, 15, 14), 'ruff', id='hand', sh=(4, 5), rim=3)
    return m


def puppet():
    """A squire of wood; the strings insist on good manners."""
    m = Creature('puppet', 'Puppet Squire', SLOTS['puppet'], height=290, crest=('hat', 0, -40))
    m.part('strings', 0,
        -290).raw(*(f'<path d="M{x} {-40+abs(x)*.2:.0f}V{y}" stroke="{INK}" stroke-width="6" opacity=".5"/><path '
        f'd="M{x} {-40+abs(x)*.2:.0f}V{y}" stroke="#FFFFFF" stroke-width="2.6"/>' for x,
        y in ((-84, 160), (0, 40), (84, 150))))
    for name, x in (('foot-back', 28), ('foot-front', -30)):
        p = m.part(name, x, -18)
        p.piece('-9,-46! 9,-46! 9,0 -9,0', 'block', id='shin', sh=(3, 3), rim=2)
        p.piece('-34,18! -36,2 -16,-10 14,-10 20,18!', 'shoe', id='shoe', sh=(5, 6), rim=3)
    m.part('arm-back', 58, -142, -20).piece('-10,-10 14,-12 40,8 52,36 38,48 20,30 -6,12', 'block', sh=(5, 7), rim=3)
    p = m.part('body', 0, -56)
    p.piece('-44,-100! 44,-100! 60,-10 40,10 0,16 -40,10 -60,-10', 'coat', id='coat', sh=(12, 10), rim=5)
    p.piece('-12,-100! 14,-100! 16,10 -14,10', 'shirt', id='shirt', sh=(4, 5), rim=2, ink=False)
    p.raw(ell(2, -70, 6, 6, 'gold'), ell(2, -44, 6, 6, 'gold'), ell(2, -18, 6, 6, 'gold'))
    p = m.part('head', 0, -152)
    p.piece('-68,-10 -76,-60 -50,-104 0,-114 50,-104 74,-60 66,-8 34,12 -36,12', 'block', id='head', sh=(14, 14),
        rim=6, inner=[ink('40,-90 54,-60 50,-30', 5, 'both', 'block-s'), ink('28,-98 40,-70', 4, 'both', 'block-s')])
    eye(p, -36, -52, 20, 24, 'block-s', 20, .3, -5, 'eye-l')
    eye(p, 16, -52, 24, 26, 'block-s', -18, .28, -8, 'eye-r')
    p.piece('-34,-26 -66,-22 -96,-30! -68,-42 -36,-42', 'shoe', id='nose', sh=(3, 5), rim=3)
    p.piece('-30,-14! 26,-16! 24,12! -28,12!', 'shirt', id='jaw', sh=(4, 5), rim=2, ink=False)
    p.raw(line('-28,-2! 24,-2!', extra='stroke-width="3"'))
    ouch(m.swap('ouch'), -36, 16, -50, 24, 'block')
    p = m.part('hat', 4, -256, -4, sway=3)
    p.piece('-66,14! -44,-16 0,-66! 48,-14 68,14! 0,24', 'coat', id='cone', sh=(9, 9), rim=5)
    p.piece(ellpts(0, -66, 13, 13), 'gold', id='ball', sh=(3, 4), rim=3)
    p = m.part('arm-front', -58, -140)
    p.piece('10,-12 -14,-14 -42,6 -56,36 -42,50 -22,32 6,12', 'block', sh=(6, 8), rim=4)
    p.piece('-58,30! -66,-70! -54,-84! -46,-68! -42,30!', 'tin', id='sword', sh=(4, 3), rim=3)
    p.piece('-72,22! -28,22! -28,34! -72,34!', 'gold', id='guard', sh=(2, 4), rim=2)
    return m


def preen():
    """Waits for the lake to say something nice."""
    m = Creature('preen', 'Preenswan', SLOTS['preen'], height=286, shadow=1.1)
    for k, x in (('foot-back', 42), ('foot-front', -16)):
        p = m.part(k, x, -16, note='pivot: ankle')
        p.piece('-6,-24! 8,-24! 10,0 24,16! -40,16! -22,4 -8,0', 'beak', sh=(4, 5), id='web', rim=3)
    p = m.part('tail', 108, -96, note='pivot: root', sway=6)
    p.piece('-20,24 -16,-14 22,-52! 26,-26 58,-38! 46,-8 68,0! 34,28', 'wing', sh=(7, 9), rim=4)
    p = m.part('body', 14, -36)
    p.piece('-86,-48 -78,-88 -30,-104 40,-98 96,-76 112,-44 84,-6 20,8 -46,0 -80,-22', 'down', id='breast', sh=(15, 15),
        rim=6)
    p = m.part('neck', -42, -92, note='pivot: breast; strikes', sway=2)
    p.piece('-28,34 -22,-4 2,-40 10,-84 -14,-112! 40,-128! 48,-82 38,-30 40,14 30,44 -6,52', 'down', id='neck',
        sh=(10, 8), rim=5)
    p.piece('-64,-108 -60,-150 -24,-176 22,-176 52,-148 52,-108 24,-84 -30,-82', 'down', id='head', sh=(11, 12), rim=5)
    p.piece('-52,-116! -44,-92 -52,-74! -88,-68 -126,-82! -112,-104 -84,-116', 'beak', id='bill', sh=(6, 9), rim=4)
    p.raw(ink('-116,-84 -84,-92 -52,-90', 5), ell(-92, -102, 4, 3, 'k'))
    p.piece('-54,-122! -36,-110 -46,-88! -66,-98 -68,-116', 'mask', id='knob', sh=(3, 4), rim=3, ink=False)
    eye(p, -30, -134, 18, 22, 'down-s', 20, .34, -5, 'eye-l')
    eye(p, 16, -134, 21, 23, 'down-s', -20, .32, -7, 'eye-r')
    o = m.swap('ouch')
    ouch(o, -30, 16, -132, 20, 'down')
    p = m.part('crown', -44, -266, -8, note='pivot: rim; slips', sway=3)
    p.piece('-34,10! -42,-30! -20,-12! -4,-42! 12,-12! 36,-32! 32,10! 0,16', 'gold', sh=(5, 6), rim=3)
    p.piece(ellpts(-2, -2, 7, 8), 'gem', id='gem', sh=(2, 2), rim=2, ink=False, lw=3)
    p = m.part('wing-front', 40, -112, note='pivot: shoulder; holds the mirror', sway=3)
    p.piece('-44,2 -20,-22 34,-20 74,10 96,48! 70,46 72,68! 44,54 34,72! 10,50 -24,44', 'wing', sh=(9, 11), rim=5)
    p.raw(ink('10,20 36,34 50,48', 4.5), ink('30,8 58,24 72,38', 4.5))
    return m


def wormble():
    """Half apple, half tenant; they can't agree which half."""
    m = Creature('wormble', 'Wormble', SLOTS['wormble'], height=262, shadow=1.1)
    for k, x in (('foot-back', 30), ('foot-front', -32)):
        p = m.part(k, x, -16, note='pivot: ankle')
        p.piece('-30,16! -32,2 -16,-12 8,-12 24,-2 28,16!', 'stalk', sh=(6, 6), id='shoe')
    p = m.part('worm', 52, -152, 10, note='pivot: its hole; looks out', sway=5)
    p.piece('-24,34! -22,-10 -34,-44 -30,-78 0,-92 30,-78 36,-44 24,-8 26,34!', 'worm', id='worm', sh=(9, 9), rim=5,
        inner=[ink('-30,-8 0,-2 34,-10', 5), ink('-30,14 0,20 34,12', 5)])
    eye(p, -16, -54, 14, 17, 'worm-s', 20, .3, -4, 'eye-l')
    eye(p, 14, -54, 16, 18, 'worm-s', -18, .28, -5, 'eye-r')
    p.piece('-18,-28! 0,-32 16,-27! 8,-16 -8,-16', 'maw', id='mouth', sh=None, rim=0, ink=False, lw=3)
    p = m.part('leaf', -14, -172, -4, note='pivot: stalk; waves', sway=10)
    p.piece('-8,14! -12,-18 -22,-44! -4,-46! 6,-18 8,14!', 'stalk', id='stalk', sh=(4, 0), rim=2)
    p.piece('-8,-22 -34,-54 -78,-56 -100,-34! -72,-14 -36,-10', 'leaf', id='leaf', sh=(6, 8), rim=4)
    p.raw(ink('-12,-24 -48,-38 -88,-36', 4))
    p = m.part('body', 0, -28)
    p.piece('-8,-132 -50,-146 -96,-116 -106,-62 -84,-10 -44,12 0,4 46,12 86,-12 106,-64 96,-116 48,-146', 'apple',
        id='apple', sh=(18, 17), rim=7, inner=[ell(-74, -98, 11, 20, 'apple-l', 24), ell(64, -24, 10, 6, 'apple-s'),
        ell(46, -10, 5, 4, 'apple-s')])
    p.piece('22,-128 40,-142 70,-134 78,-116 52,-108 26,-114', 'flesh', id='hole', sh=None, rim=0, ink=False, lw=3.6,
        inner=[ell(52, -118, 24, 9, 'stalk-s')])
    p.raw(ink('-30,-130 -8,-122 14,-130', 5))
    eye(p, -48, -70, 22, 25, 'apple-s', 22, .3, -6, 'eye-l')
    eye(p, 8, -70, 26, 28, 'apple-s', -20, .28, -9, 'eye-r')
    p.piece('-62,-28! -30,-38 0,-36 34,-42! 22,-12 -10,-2 -46,-8', 'maw', id='mouth', sh=None, rim=0, ink=False,
        inner=[ell(-14, -4, 24, 10, 'tongue')])
    for x in (-44, 18):
        p.piece(f'{x-9},-33! {x},-18! {x+9},-36!', 'tooth', id=f't{x+50}', sh=None, rim=0, ink=False, lw=3)
    ouch(m.swap('ouch'), -48, 8, -68, 25, 'apple')
    return m


def grumblemine():
    """Goes off at the smallest remark."""
    m = Creature('grumblemine', 'Grumblemine', SLOTS['grumblemine'], height=256, shadow=1.0)
    p = m.part('foot-chain', 12, -14, note='lies on the ground')
    for i, (x, y) in enumerate(((70, -2), (44, 0), (18, -4), (-4, -18), (-6, -38))):
        p.raw(f'<ellipse cx="{x}" cy="{y}" rx="13" ry="9" fill="none" stroke="{INK}" stroke-width="14"/>')
    for i, (x, y) in enumerate(((70, -2), (44, 0), (18, -4), (-4, -18), (-6, -38))):
        p.raw(f'<ellipse cx="{x}" cy="{y}" rx="13" ry="9" fill="none" stroke="#A4B0CC" stroke-width="6"/>')
    p = m.part('body', 0, -142)
    for i, a in enumerate((-158, -118, -78, -38, 2, 42, 138, 178)):
        r = math.radians(a)
        c, s = math.cos(r), math.sin(r)
        at = lambda d, w: f'{c*d-s*w:.0f},{s*d+c*w:.0f}'
        p.piece(f'{at(78, -15)}! {at(104, -12)}! {at(104, 12)}! {at(78, 15)}!', 'chain', id=f'neck{i}', sh=(3, 3),
            rim=2)
        p.piece(f'{at(100, -16)}! {at(118, -13)} {at(124, 0)} {at(118, 13)} {at(100, 16)}!', 'horn', id=f'horn{i}',
            sh=(3, 4), rim=2)
    p.piece(ellpts(0, 0, 94, 92), 'iron', id='ball', sh=(18, 17), rim=7, inner=[ell(-50, -58, 22, 11, 'iron-l', -40)])
    p.piece('-92,18 -40,30 40,30 92,16 88,38 40,50 -40,50 -86,40', 'chain', id='belt', sh=(4, 6), rim=3, ink=False)
    p.raw(*(ell(x, 40-abs(x)*.08, 4.5, 4.5, 'k') for x in (-66, -36, -4, 28, 60)))
    eye(p, -42, -20, 23, 26, 'iron-s', 24, .32, -6, 'eye-l')
    eye(p, 18, -20, 27, 29, 'iron-s', -22, .3, -9, 'eye-r')
    p.raw(ink('-44,16 -14,4 24,14', 7))
    p.piece('40,-92 62,-84 66,-66! 78,-66 84,-50! 66,-44 50,-58! 40,-62', 'weed', id='weed', sh=(4, 5), rim=3,
        ink=False)
    ouch(m.swap('ouch'), -42, 18, -18, 26, 'iron')
    return m


def malletry():
    """Pounds rice cakes on the moon; on a bad night, everything else."""
    m = Creature('malletry', 'Moonmallet', SLOTS['malletry'], height=270, shadow=1.0)
    p = m.part('mallet', 74, -86, 26, note='pivot: hands; swings over the head', sway=3)
    p.piece('-7,40! 7,40! 7,-120! -7,-120!', 'wood', id='shaft', sh=(4, 0), rim=2)
    p.piece('-56,-154! 56,-154! 62,-136 56,-100! -56,-100! -62,-120', 'head', id='head', sh=(9, 9), rim=4)
    p.piece('-40,-156! -26,-156! -26,-98! -40,-98!', 'gold', id='hoop1', sh=(2, 4), rim=2, ink=False)
    p.piece('26,-156! 40,-156! 40,-98! 26,-98!', 'gold', id='hoop2', sh=(2, 4), rim=2, ink=False)
    p = m.part('ear-back', 26, -170, 22, note='pivot: root', sway=6)
    p.piece('-18,10 -22,-44 -4,-94 16,-100 28,-70 24,-20 16,10', 'fur', id='ear', sh=(6, 7), rim=4,
        inner=[shape('-8,6 -10,-40 2,-82 14,-66 12,-20 8,6', 'ear')])
    for k, x in (('foot-back', 30), ('foot-front', -30)):
        p = m.part(k, x, -16, note='pivot: ankle')
        p.piece('-42,16! -46,2 -28,-12 6,-14 24,-4 26,16!', 'fur', sh=(6, 6), id='paw')
        p.raw(ink('-30,2 -30,14', 4), ink('-16,2 -15,14', 4))
    p = m.part('body', 0, -26)
    p.piece('-52,6 -66,-30 -54,-80 0,-96 54,-80 66,-30 52,6 0,14', 'fur', id='trunk', sh=(12, 10), rim=5,
        inner=[ell(-10, -28, 34, 34, 'belly')])
    p = m.part('head', -4, -102, note='pivot: neck')
    p.piece('-82,-22 -84,-58 -54,-88 -4,-96 48,-88 78,-56 76,-20 54,6! 40,0 22,12 -26,12 -46,0 -62,6!', 'fur',
        id='head', sh=(15, 14), rim=6, inner=[ell(-14, 0, 36, 26, 'belly'), ell(-44, -76, 18, 7, 'fur-l', -24)])
    eye(p, -42, -40, 21, 25, 'fur-s', 22, .3, -6, 'eye-l')
    eye(p, 14, -40, 25, 27, 'fur-s', -20, .28, -9, 'eye-r')
    p.piece('-26,-16 -14,-20 -2,-16 -14,-4!', 'ear', id='nose', sh=(2, 3), rim=2, ink=False, lw=3.2)
    p.raw(ink('-36,4 -24,4 -14,-4', 4.5), ink('-14,-4 -4,4 10,3', 4.5))
    p.piece('-22,3! -21,18! -8,18! -7,3!', 'tooth', id='tooth', sh=None, rim=0, ink=False, lw=3)
    ouch(m.swap('ouch'), -42, 14, -38, 24, 'fur')
    p = m.part('ear-front', -34, -180, -12, note='pivot: root; its tip is bent', sway=7)
    p.piece('-18,10 -26,-40 -18,-84 -44,-96 -66,-84! -64,-112 -30,-122 6,-104 18,-60 16,10', 'fur', id='ear', sh=(7, 8),
        rim=4, inner=[shape('-8,8 -14,-36 -8,-78 6,-66 8,-20 6,8', 'ear')])
    p = m.part('arm-front', 52, -92, note='pivot: shoulder')
    p.piece('-24,-10 4,-16 34,-10 42,8 28,22 2,18 -20,14', 'fur', sh=(5, 7), rim=4)
    return m


def scrawl():
    """Somebody tried to cross him out, and only made him bigger."""
    m = Creature('scrawl', 'Scrawl', SLOTS['scrawl'], height=262, shadow=1.0)
    R = random.Random(11)

    def loops(turns, r, jitter, ry=.92):
        """A line that goes round and round, and now and then astray."""
        points = []
        for i in range(turns*7):
            a, k = i*2*math.pi/7+R.uniform(-.2, .2), r*(1+R.uniform(-jitter, jitter))
            points.append(f'{math.cos(a)*k:.0f},{math.sin(a)*k*ry:.0f}')
        return path(' '.join(points), False)

    def stroke(p, d, slot, width, ink=True):
        if ink:
            p.rawink(f'<path d="{d}" fill="none" stroke-width="{width+7}" stroke-linecap="round"/>')
        p.raw(f'<path class="{slot}-r" d="{d}" fill="none" stroke-width="{width}" stroke-linecap="round" '
            'stroke-linejoin="round"/>')
    for k, x in (('foot-back', 34), ('foot-front', -36)):
        p = m.part(k, x, -20, note='pivot: ankle')
        stroke(p, path('8,-40 -4,-22 10,-10 -8,0 -2,14 -34,16 -38,6 -20,2 -4,12', False), 'stroke', 5)
    for name, x, s in (('arm-back', 84, 1), ('arm-front', -86, -1)):
        p = m.part(name, x, -120, note='pivot: shoulder; ends in a nib', sway=4)
        stroke(p, path(f'0,0 {s*20},-16 {s*26},6 {s*12},8 {s*24},-20 {s*48},-14 {s*46},-40', False), 'stroke', 5)
        p.piece(f'{s*46-12},-38! {s*46-14},-58 {s*46},-86! {s*46+14},-58 {s*46+12},-38!', 'nib', sh=(4, 5), rim=3)
        p.raw(ink(f'{s*46},-84 {s*46},-58', 4))
    p = m.part('swirl', 0, -130, note='pivot: middle; goes round')
    p.piece(ellpts(0, 0, 92, 86), 'ink2', id='ball', sh=None, rim=0, contour=False)
    for turns, r, jitter, slot, width in ((3, 96, .17, 'ink2', 7), (3, 92, .15, 'stroke', 6), (3, 78, .2, 'deep', 6),
        (3, 74, .24, 'stroke', 5), (2, 66, .3, 'ink2', 4)):
        stroke(p, loops(turns, r, jitter), slot, width, r > 90)
    p = m.part('body', 0, -130)
    eye(p, -38, -14, 27, 31, 'deep', 22, .3, -7, 'eye-l')
    eye(p, 28, -14, 32, 34, 'deep', -20, .28, -10, 'eye-r')
    p.piece('-46,34! -32,24! -18,36! -4,24! 12,36! 26,24! 42,34! 30,48! 14,42! -2,52! -16,42! -32,50!', 'white',
        id='mouth', sh=None, rim=0, ink=False)
    ouch(m.swap('ouch'), -38, 28, -12, 31, 'deep', 'white')
    return m


def draw():
    for monster in (snapfolio, dingbat, moth, puppet, preen, wormble, grumblemine, malletry, scrawl):
        monster().draw()
