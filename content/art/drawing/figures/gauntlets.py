"""The hero's weapons: twelve shapes of gloves, worn in sixty dresses.

Cuffs are drawn round the elbow, fists round the wrist; both point to the right."""
from ink.pencil import *
from ink.sheet import sprite, write

SLOTS = {'glove': ('#D8453F', '#8E2A4E', '#FF8E72'), 'gold': ('#F6C453', '#C27A32', '#FFF0B8'),
    'vest': ('#4A3880', '#2C2058', '#8A74D6'), 'wrap': ('#FFF6E0', '#CBB2C0', '#FFFFFF'),
    'white': ('#FFFFFF', '#C9C6E4', '#FFFFFF'), 'glow': ('#FFE08A', '#FF9A3C', '#FFFFFF'), }
STAR = '28,-32! 35,-12! 56,-10! 40,4! 46,24! 28,12! 10,24! 16,4! 0,-10! 21,-12!'
BOLT = '40,-36! 2,4! 24,4! 14,34! 56,-8! 32,-8!'
GEM = '30,-34! 58,0! 30,34! 2,0!'


def mitt(p, back, slot='glove'):
    """The padded hand, with the thumb where the eye sees it."""
    if not back:
        p.piece('14,36 40,42 72,44 88,54 78,68 48,69 18,60', slot, id='thumb', sh=(3, 8), rim=0)
    p.piece('-14,-32 2,-48 34,-58 66,-58 90,-50 100,-24 102,2 98,30 88,50 60,58 26,56 -2,46 -14,28 -18,0', slot,
        id='mitt', sh=(6, 18), rim=5, inner=[ell(16, -42, 24, 6, slot+'-l', -14)])
    if back:
        p.piece('-18,-16 -6,-34 22,-38 50,-26 64,-6 56,10 36,10 12,0 -10,4', slot, id='thumb', sh=(3, 10), rim=4,
            ink=False, contour=(1, 8))


def emblem(p, shape_, slot='wrap'):
    p.raw(shape(shape_, slot), line(shape_, 'line', True, 'stroke-width="3.5"'))


def humps(p, reach=0, slot='gold'):
    """A block of four knuckles."""
    r = reach
    p.piece(f'66,-64! 92,-66 {112+r},-56 {116+r},-42 113,-31! {124+r},-24 {126+r},-12 121,0! {126+r},12 '
        f'{124+r},26 113,33! {114+r},46 {108+r},58 90,66 64,64! 74,32 76,0 74,-32', slot, id='knuckles', sh=(8, 13),
        rim=5)
    p.raw(*(ink(f'{118 if y == 0 else 112},{y} 102,{y+1} 86,{y}', 5.5, 'out') for y in (-31, 0, 33)),
        *(ell(x, y, 6, 5, slot+'-l') for x, y in ((94, -47), (104, -17), (104, 13), (94, 46))))


def spikes(p, long, width=15, slot='gold', bend=0):
    """Four points on a plate: thorns, claws, horns."""
    p.piece('66,-64! 92,-64 100,-50 102,0 100,50 92,64 64,64! 72,0', slot, id='plate', sh=(6, 10), rim=4)
    for i, y in enumerate((-48, -16, 16, 48)):
        far = long-abs(y)*.35
        p.piece(f'92,{y-width}! {110+far*.4:.0f},{y-width*.7+bend*.3:.0f} {100+far:.0f},{y+bend}! '
            f'{108+far*.3:.0f},{y+width*.8+bend*.3:.0f} 92,{y+width}!', slot, id=f'point{i}', sh=(4, 7), rim=3)


def cuff(p, style):
    p.piece('6,-38 30,-40 60,-36 80,-34 82,34 60,38 30,42 6,40', 'vest', id='vest', sh=(2, 16), rim=4)
    if style == 'band':
        p.piece('-12,-46 4,-55 22,-51 28,-26 30,2 27,30 20,51 4,55 -12,46 -5,0', 'gold', id='rim', sh=(5, 17), rim=5)
        p.raw(*(ell(x, y, 4.5, 6, 'gold-s') for x, y in ((13, -28), (16, 2), (12, 32))))
    elif style == 'fur':
        p.piece('-18,-40 -6,-58 16,-54 30,-62 36,-40 44,-20 34,-2 44,20 32,38 32,58 10,54 -8,60 -20,40 -8,20 '
            '-20,0 -8,-20', 'wrap', id='fur', sh=(5, 14), rim=4)
        p.piece(ellpts(52, -4, 11, 13), 'gold', id='button', sh=(3, 4), rim=2, ink=False)
    elif style == 'plates':
        for i, x in enumerate((36, 14, -8)):
            p.piece(f'{x-6},{-44-i*4} {x+14},{-50-i*4} {x+26},{-30-i*3} {x+28},0 {x+26},{30+i*3} '
                f'{x+14},{50+i*4} {x-6},{44+i*4} {x+4},0', 'gold', id=f'plate{i}', sh=(4, 14), rim=4)
    elif style == 'spikes':
        p.piece('-10,-44! 6,-76! 18,-50! 34,-78! 40,-40! 44,0 40,42! 32,78! 18,52! 4,76! -10,46! -2,0', 'gold',
            id='crown', sh=(5, 15), rim=4)
    elif style == 'wings':
        p.piece('20,-40 -10,-52 -54,-96! -10,-88 0,-74! -20,-110! 26,-80 44,-42', 'wrap', id='wing', sh=(5, 9), rim=4)
        p.piece('-12,-44 4,-52 22,-48 28,0 20,50 4,54 -12,46 -5,0', 'gold', id='rim', sh=(5, 17), rim=5)


def brass(p, back):
    mitt(p, back)
    humps(p)
    if not back:
        emblem(p, STAR)


def oven(p, back):
    """Soft, quilted and unexpectedly heavy."""
    p.piece('-18,-34 4,-52 44,-62 88,-58 116,-34 122,2 112,36 84,58 40,60 2,50 -18,30', 'glove', id='mitt',
        sh=(8, 20), rim=6, inner=[ink(f'{x},-70 {x-30},70', 5, 'full', 'glove-s') for x in (20, 60, 100, 140)]
        +[ink(f'{x},-70 {x+30},70', 5, 'full', 'glove-s') for x in (-20, 20, 60, 100)])
    p.piece('10,30 34,34 60,42 70,60 54,78 24,72 4,54', 'glove', id='thumb', sh=(4, 9), rim=4)
    if not back:
        emblem(p, '46,0! 62,-12 62,-32 40,-36 24,-28 4,0! 24,28 40,36 62,32 62,12')


def barrel(p, back):
    """Staves and hoops."""
    p.piece('-14,-36 20,-58 70,-62 112,-50! 120,0 112,50! 70,62 20,58 -14,36', 'glove', id='cask', sh=(8, 18), rim=6,
        inner=[ink(f'-20,{y} 50,{y*1.3:.0f} 120,{y}', 5, 'full', 'glove-s') for y in (-28, 0, 28)])
    for i, x in enumerate((14, 78)):
        p.piece(f'{x},-{56+i*6} {x+16},-{58+i*5} {x+22},0 {x+16},{58+i*5} {x},{56+i*6} {x+6},0', 'gold',
            id=f'hoop{i}', sh=(3, 14), rim=3)
    p.piece(ellpts(116, 0, 15, 46), 'wrap', id='lid', sh=(3, 10), rim=3)


def bucket(p, back):
    """Pots, kettles and bells: wide open in front."""
    p.piece('-14,-34 10,-44 60,-50 100,-60! 104,0 100,60! 60,50 10,44 -14,34', 'glove', id='pot', sh=(6, 18), rim=6)
    p.piece('94,-70! 120,-66 126,0 120,66 94,70! 100,0', 'gold', id='lip', sh=(4, 14), rim=4)
    if not back:
        emblem(p, GEM)
    p.raw(ink('14,-30 40,-36 70,-40', 6, 'both', 'glove-l'))


def thorny(p, back):
    mitt(p, back)
    spikes(p, 50)
    if not back:
        emblem(p, STAR)


def crystal(p, back):
    mitt(p, back)
    p.piece('66,-62! 92,-62 98,0 92,62 64,62! 72,0', 'gold', id='plate', sh=(5, 10), rim=4)
    for i, (y, h) in enumerate(((-46, 26), (-16, 44), (16, 40), (46, 24))):
        p.piece(f'88,{y-15}! {108+h*.6:.0f},{y-12}! {116+h},{y}! {106+h*.5:.0f},{y+14}! 88,{y+15}!', 'glow',
            id=f'shard{i}', sh=None, rim=3, inner=[shape(f'88,{y+2}! {116+h},{y}! {106+h*.5:.0f},{y+14}! 88,{y+15}!',
            'glow-s')])
    if not back:
        emblem(p, GEM)


def iron(p, back):
    """One solid block with rivets."""
    p.piece('-14,-34! 10,-56! 92,-64! 120,-44! 124,0! 120,46! 92,66! 10,58! -14,34!', 'glove', id='block', sh=(8, 18),
        rim=6)
    p.piece('76,-62! 92,-64! 120,-44! 124,0! 120,46! 92,66! 76,64!', 'gold', id='face', sh=(6, 14), rim=4)
    p.raw(*(ell(x, y, 6, 6, 'gold-l') for x, y in ((98, -42), (106, -14), (106, 16), (98, 44))),
        *(ell(x, y, 5, 5, 'glove-s') for x, y in ((8, -38), (8, 38), (62, -46), (62, 46))))
    if not back:
        emblem(p, '4,-30! 26,-30 52,-22 60,0 52,22 26,30 4,30! 4,14! 24,14 40,8 42,0 40,-8 24,-14 4,-14!')


def clockwork(p, back):
    mitt(p, back)
    teeth = []
    for i in range(14):
        a0, a1 = 2*math.pi*(i-.25)/14, 2*math.pi*(i+.25)/14
        r = 60 if i % 2 else 46
        teeth += [f'{92+math.cos(a0)*r*.5:.0f},{math.sin(a0)*r:.0f}!',
            f'{92+math.cos(a1)*r*.5:.0f},{math.sin(a1)*r:.0f}!']
    p.piece(' '.join(teeth), 'gold', id='gear', sh=(5, 10), rim=4)
    p.piece(ellpts(94, 0, 12, 20), 'vest', id='hub', sh=(2, 4), rim=2, ink=False)
    if not back:
        p.piece(ellpts(30, 0, 24, 24), 'wrap', id='dial', sh=(4, 4), rim=3, ink=False)
        p.raw(ink('30,0 30,-18', 5, 'full'), ink('30,0 42,6', 5, 'full'))


def lantern(p, back):
    """Something glows inside."""
    mitt(p, back)
    humps(p)
    p.piece(ellpts(34, -2, 30, 32), 'gold', id='ring', sh=(4, 8), rim=3, ink=False)
    p.piece(ellpts(34, -2, 20, 22), 'glow', id='core', sh=(4, 6), rim=3, ink=False,
        inner=[ell(28, -8, 6, 7, 'wrap')])


def dragon(p, back):
    mitt(p, back)
    for i, x in enumerate((2, 26, 50)):
        p.piece(f'{x},{-48-i*3} {x+24},{-44-i*3}! {x+34},{-20}! {x+26},0! {x+34},22! {x+24},{44+i*3}! '
            f'{x},{48+i*3} {x+8},0', 'glove', id=f'scale{i}', sh=(4, 12), rim=4, ink=False)
    spikes(p, 66, 14, 'wrap', 14)


def cannon(p, back):
    """Loaded with confetti."""
    p.piece('-14,-40 20,-52 70,-50 100,-56! 104,0 100,56! 70,50 20,52 -14,40', 'glove', id='barrel', sh=(6, 20),
        rim=6)
    p.piece('92,-64! 124,-62 130,0 124,62 92,64! 98,0', 'gold', id='muzzle', sh=(4, 14), rim=5)
    p.piece(ellpts(124, 0, 13, 42), 'vest', id='hole', sh=None, rim=0, ink=False, inner=[ell(122, 6, 8, 26, 'glow')])
    p.piece('26,-56 50,-58 56,0 50,58 26,56 32,0', 'gold', id='band', sh=(3, 14), rim=3)
    if not back:
        emblem(p, '-2,-14! 18,-14! 18,14! -2,14!')


def winged(p, back):
    """For tales that end well."""
    mitt(p, back)
    humps(p, 8)
    for i, y in enumerate((-48, 48)):
        s = 1 if y < 0 else -1
        p.piece(f'60,{y} 30,{y-16*s} -20,{y-50*s}! -6,{y-22*s} -40,{y-20*s}! -10,{y+2*s} 30,{y+12*s}', 'wrap',
            id=f'wing{i}', sh=(4, 8), rim=4)
    if not back:
        p.piece(ellpts(32, 0, 25, 25), 'glow', id='sun', sh=(4, 5), rim=3, ink=False)
        emblem(p, BOLT, 'white')


SHAPES = {'brass': (brass, 'band'), 'oven': (oven, 'fur'), 'barrel': (barrel, 'band'), 'bucket': (bucket, 'band'),
    'thorny': (thorny, 'spikes'), 'crystal': (crystal, 'plates'), 'iron': (iron, 'plates'),
    'clockwork': (clockwork, 'band'), 'lantern': (lantern, 'band'), 'dragon': (dragon, 'spikes'),
    'cannon': (cannon, 'plates'), 'winged': (winged, 'wings')}

WORN_AS = (  # the shape of each weapon, weakest first
    'brass oven oven barrel barrel iron bucket bucket brass iron '
    'brass oven barrel oven clockwork bucket iron crystal lantern winged '
    'clockwork crystal iron barrel iron clockwork bucket cannon dragon cannon '
    'bucket thorny bucket winged crystal lantern oven barrel iron winged '
    'lantern brass dragon crystal brass dragon winged clockwork cannon lantern '
    'lantern crystal cannon thorny winged clockwork brass oven thorny winged').split()


def draw():
    for name, (fist, style) in SHAPES.items():
        shared, sprites = {}, []
        for side in ('front', 'back'):
            parts = (Part('gauntlet-cuff-'+side), Part('gauntlet-fist-'+side))
            cuff(parts[0], style)
            fist(parts[1], side == 'back')
            for part in parts:
                shared |= part.shapes
                sprites += [f'<g id="{part.name}-ink" class="ink">{"".join(part.inks)}</g>',
                    f'<g id="{part.name}">{"".join(part.paint)}</g>']
        whole = ''.join(f'<use xlink:href="#gauntlet-{k}-front{outline}" transform="translate({x} 0)"/>'
            for outline in ('-ink', '') for k, x in (('cuff', 0), ('fist', 62)))
        sprites.append(sprite('picture', f'<g transform="rotate(-58) translate(-92 0)">{whole}</g>'))
        write(f'gauntlets/gauntlets-{name}', sprites, shared, css(SLOTS), .62, 1.5)
