"""Emblems that kin from other areas wear on their heads. Each stands on 0,0 and is about 90 high."""
from ink.pencil import *
from ink.sheet import write

SLOTS = {'ice': ('#BFEFFF', '#6FA8E0', '#FFFFFF'), 'fire': ('#FF8A3C', '#C93F3A', '#FFE08A'),
    'green': ('#6CC24A', '#2F8560', '#B8EE7F'), 'gold': ('#F6C453', '#C27A32', '#FFF0B8'),
    'red': ('#FF6B57', '#B03A5A', '#FFA88A'), 'iron': ('#A9B6CF', '#6E7299', '#E6EEFA'),
    'night': ('#4B3A9E', '#2A1B5E', '#8C7BE0'), 'cream': ('#FFF6E0', '#D3B8CC', '#FFFFFF'),
    'wood': ('#C58A52', '#85513F', '#EDBE83'), 'pink': ('#F08DB6', '#B84A86', '#FFD0E0'), }


def crest(name, *pieces, marks=()):
    part = Part(name)
    for i, (outline, slot) in enumerate(pieces):
        part.piece(outline, slot, id=str(i), sh=(5, 6), rim=3)
    part.raw(*marks)
    return part


def ball(x, y, r, ry=None):
    return ellpts(x, y, r, ry or r)


def crests():
    yield crest('sprout', ('-4,8! -22,-20 -52,-38 -66,-70! -26,-62 -4,-30 18,-64 60,-76! 48,-38 20,-18 6,8!',
        'green'), marks=[ink('0,0 -20,-36 -46,-56', 4), ink('2,0 20,-36 42,-58', 4)])
    yield crest('honey',
        ('-60,6 -50,-30 -20,-48 20,-46 52,-28 62,4 50,40 38,10 26,14 18,52 6,14 -14,12 -26,34 -38,10', 'gold'),
        marks=[ell(-20, -28, 16, 6, 'gold-l', -20)])
    yield crest('reeds', ('-30,8! -48,-60 -40,-96! -24,-50 -14,8!', 'green'),
        ('14,8! 22,-54 42,-90! 40,-40 30,8!', 'green'), ('-10,-40 -8,-92 4,-102 16,-92 14,-40 2,-34', 'wood'))
    yield crest('pinwheel', ('-5,8! 5,8! 4,-54! -4,-54!', 'wood'),
        *((path_petal(a), c) for a, c in ((0, 'red'), (90, 'cream'), (180, 'red'), (270, 'cream'))),
        (ball(0, -62, 9), 'gold'))
    yield crest('spores', ('-34,8! -30,-22 -20,-24 -16,8!', 'cream'), ('-62,-18 -44,-52 -8,-50 8,-18 -26,-12', 'red'),
        ('12,8! 14,-44 26,-46 32,8!', 'cream'), ('-8,-40 10,-84 42,-80 58,-38 22,-30', 'pink'),
        marks=[ell(-32, -36, 8, 6, 'cream'), ell(20, -62, 9, 7, 'cream'), ell(38, -48, 6, 5, 'cream')])
    yield crest('flints', ('-56,8! -62,-34! -40,-58! -22,-20! -20,8!', 'iron'),
        ('-24,8! -26,-56! 2,-92! 24,-50! 22,8!', 'iron'), ('20,8! 26,-30! 48,-48! 60,-14! 54,8!', 'iron'))
    yield crest('frost', ('-62,10! -66,-44! -40,-20! -24,-72! -4,-28! 14,-92! 30,-26! 56,-58! 60,10! 0,20', 'ice'),
        marks=[ell(-20, -14, 6, 14, 'ice-l', 8), ell(20, -20, 6, 18, 'ice-l', 8)])
    yield crest('lamp', ('-30,-4! 30,-4! 36,10! -36,10!', 'iron'), ('-22,-6! 22,-6! 26,-54! -26,-54!', 'gold'),
        ('-36,-52! 0,-84! 36,-52!', 'red'), marks=[ell(0, -28, 10, 14, 'cream')])
    yield crest('kite', ('-40,-50! 6,-110! 52,-50! 6,8!', 'red'),
        marks=[line('6,-108! 6,6!'), line('-38,-50! 50,-50!'), shape('6,-50! 50,-50! 6,6!', 'gold'),
        line('-40,-50! 6,-110! 52,-50! 6,8!', 'line', True)])
    yield crest('key', ('-8,8! 8,8! 8,-66! -8,-66!', 'gold'),
        ('-52,-72 -34,-92 -10,-80 0,-66 10,-80 34,-92 52,-72 38,-48 12,-50 0,-60 -12,-50 -38,-48', 'gold'),
        marks=[ell(-32, -70, 9, 10, 'k'), ell(32, -70, 9, 10, 'k')])
    yield crest('plume', ('-10,8! -22,-40 -8,-92 40,-106 66,-70! 44,-74 52,-50! 30,-50 30,-26! 12,-20 8,8!', 'red'),
        marks=[ink('-2,0 2,-50 30,-84', 5)])
    yield crest('gate',
        ('-56,10! -56,-50! -32,-50! -32,-32! -12,-32! -12,-58! 12,-58! 12,-32! 32,-32! 32,-50! 56,-50! ' '56,10!',
        'iron'), marks=[ell(0, -8, 12, 14, 'k')])
    yield crest('ink', ('-66,-4 -50,-36 -10,-48 36,-40 64,-6 66,30 52,48 42,20 28,14 16,66 2,70 -4,24 -20,14 -34,40 '
        '-50,36 -56,14', 'night'), marks=[ell(-18, -28, 16, 6, 'night-l', -16)])
    yield crest('thorns',
        ('-66,10! -58,-20 -74,-52! -40,-26 -30,-70! -10,-30 6,-88! 18,-30 46,-68! 42,-24 76,-44! 60,-10 '
        '64,12! 0,4', 'green'), (ball(-14, -8, 11), 'red'), (ball(30, -4, 11), 'red'))
    yield crest('bell', ('-10,-70! 10,-70! 10,-88! -10,-88!', 'wood'),
        ('-14,-72 -36,-52 -34,-20 -54,2! 54,2! 34,-20 36,-52 14,-72', 'gold'), (ball(0, 8, 11), 'gold'),
        marks=[line('-40,-14! 40,-14!')])
    yield crest('antennae', ('-6,8! -26,-40 -64,-60 -80,-96! -48,-84 -14,-52 2,8!', 'cream'),
        ('6,8! 22,-44 58,-66 74,-100! 42,-90 10,-56 -2,8!', 'cream'),
        marks=[ink('-70,-76 -56,-92', 5), ink('-50,-62 -38,-80', 5), ink('66,-80 50,-96', 5),
        ink('46,-66 32,-82', 5)])
    yield crest('mirror', ('-48,6! -58,-40! -20,-30! -8,-92! 18,-40! 50,-64! 48,8!', 'ice'),
        marks=[shape('-8,-88! 6,-56! -14,0! -26,0! -18,-30!', 'ice-l'),
        shape('44,-56! 44,-30! 30,0! 22,0!', 'ice-l')])
    yield crest('ember', ('-48,8 -62,-30 -40,-58! -28,-34 -14,-76 8,-108! 12,-66 30,-44 42,-68! 60,-30 48,6 0,18',
        'fire'), marks=[shape('-20,4 -24,-22 -4,-54! 10,-26 22,-10 14,8', 'fire-l')])
    yield crest('strings', ('-62,-88! 62,-100! 62,-84! -62,-72!', 'wood'),
        ('-10,-112! 6,-112! 10,-58! -6,-58!', 'wood'),
        marks=[f'<path d="M-52 -76V4M52 -88V4M2 -60V4" stroke="{INK}" stroke-width="7"/><path d="M-52 -76V4M52 '
        f'-88V4M2 -60V4" stroke="#FFFFFF" stroke-width="3"/>'])
    yield crest('apple', ('0,8 -38,2 -50,-34 -30,-62 0,-54 30,-62 50,-34 38,2', 'red'),
        ('-2,-52! 4,-84! 12,-82! 8,-50!', 'wood'), ('8,-70 34,-92 56,-84! 42,-62 16,-60', 'green'),
        marks=[ell(-26, -38, 7, 12, 'red-l', 20)])
    yield crest('anchor',
        ('-8,-78! 8,-78! 9,-4 40,-14 48,-34! 62,-8! 36,12 0,18 -36,12 -62,-8! -48,-34! -40,-14 -9,-4', 'iron'),
        ('-36,-66! 36,-66! 36,-52! -36,-52!', 'iron'), (ball(0, -90, 15), 'iron'), marks=[ell(0, -90, 6, 6, 'k')])
    yield crest('moon', ('14,10 -34,0 -54,-42 -34,-88 16,-100! -8,-74 -10,-40 16,-16 52,-18! 40,4', 'cream'),
        marks=[ell(-34, -40, 6, 7, 'cream-s'), ell(-18, -12, 5, 5, 'cream-s')])
    yield crest('blot',
        ('-58,8 -74,-14 -54,-26 -60,-56 -36,-50 -22,-92! -4,-54 14,-106! 26,-52 52,-66 52,-28 76,-18 56,8 ' '0,18',
        'night'), (ball(0, -18, 14), 'gold'), marks=[ell(-30, -32, 9, 5, 'night-l', -20)])
    # the heroine's hats, worn instead of her crown
    yield crest('straw', ('-130,0 -90,-22 0,-34 90,-22 130,2 80,12 0,16 -80,12', 'gold'),
        ('-64,-16 -60,-54 -20,-72 30,-72 64,-50 66,-14 0,-4', 'gold'),
        ('-66,-20 0,-10 66,-20 66,-4 0,6 -66,-4', 'red'))
    yield crest('sailor', ('-60,-6 -66,-38 -30,-60 30,-62 66,-40 62,-6 0,4', 'cream'),
        ('-72,8 -40,-10 0,-16 44,-10 74,8 60,20 0,8 -60,22', 'ice'))
    yield crest('ice', ('-52,4! -62,-44! -32,-26! -20,-78! 2,-30! 20,-92! 36,-28! 64,-50! 54,4! 0,12', 'ice'),
        (ball(2, -8, 9, 11), 'red'))
    yield crest('horns', ('-30,4 -62,-20 -70,-66 -52,-104! -44,-56 -14,-22 -4,0', 'gold'),
        ('30,4 62,-20 74,-66 60,-106! 44,-56 18,-22 8,0', 'gold'), ('-44,10 0,-16 48,10 0,4', 'night'))


def path_petal(turn):
    """One sail of the pinwheel."""
    r = math.radians(turn)
    points = ((0, 0), (16, -30), (-16, -44), (-8, -16))
    return ' '.join(f'{x*math.cos(r)-y*math.sin(r):.0f},{x*math.sin(r)+y*math.cos(r)-62:.0f}!' for x, y in points)


def draw():
    shared, sprites = {}, []
    for part in crests():
        shared |= part.shapes
        sprites += [f'<g id="{part.name}-ink" class="ink">{"".join(part.inks)}</g>',
            f'<g id="{part.name}">{"".join(part.paint)}</g>']
    write('monsters/crests', sprites, shared, css(SLOTS), .75)
