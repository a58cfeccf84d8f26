"""What the Tusks grow on their backs: one crop an area. All are drawn round the middle of the hooves."""
import random

from ink.pencil import *

BACK = '-146,-130 -118,-212 -50,-258 40,-268 120,-236 176,-166'      # the line of the back, from neck to tail


def along(count, first=.04, last=.96, inward=0):
    """Places on the back: x, y and the turn that lets a thing stand upright there."""
    curve = beziers(pts(BACK), False)
    for i in range(count):
        u = (first+(last-first)*i/(count-1))*len(curve)
        x, y, dx, dy = bez(*curve[min(int(u), len(curve)-1)], min(u-int(u), 1) if u < len(curve) else 1)
        yield x-dy*inward, y+dx*inward, math.degrees(math.atan2(dy, dx))


def stand(outline, x, y, turn, size=1.0):
    """The same outline, drawn for a thing on level ground, where it stands on the back."""
    c, s = math.cos(math.radians(turn))*size, math.sin(math.radians(turn))*size
    return ' '.join(f'{x+px*c-py*s:.0f},{y+px*s+py*c:.0f}{"!" if corner else ""}'
        for px, py, corner, _ in pts(outline))


def hump(size):
    """Things in the middle of the back are the largest."""
    return lambda i, count: size*(.72+.28*math.sin(math.pi*(i+.5)/count))


def row(name, outlines, count, size=1.0, ground='bramble2', inward=4, lean=0, sh=(6, 7), seed=3):
    """A strip of ground with a row of things on it: (outline, slot) are taken in turn; several outlines make one thing."""
    part, R, grow = Part('grown-'+name), random.Random(seed), hump(size)
    for i, (x, y, turn) in enumerate(along(count, inward=inward)):
        thing = outlines[i % len(outlines)]
        for j, (outline, slot) in enumerate(thing if isinstance(thing, list) else [thing]):
            part.piece(stand(outline, x, y, turn+lean+R.uniform(-5, 5), grow(i, count)), slot, id=f'{i}-{j}', sh=sh,
                rim=3)
    return bed(part, ground)


def bed(part, slot, drips=()):
    """The edge that the things grow from."""
    upper = list(along(9, 0, 1, -8))
    lower = list(along(9, .03, .97, 30))[::-1]
    outline = [f'{x:.0f},{y:.0f}' for x, y, _ in upper]
    for i, (x, y, _) in enumerate(lower):
        outline.append(f'{x:.0f},{y+(10 if i % 2 else -4):.0f}')
        if i in drips:
            outline += [f'{x-2:.0f},{y+drips[i]:.0f}', f'{x-15:.0f},{y+drips[i]*.9:.0f}', f'{x-17:.0f},{y+4:.0f}']
    return part.piece(' '.join(outline), slot, id='bed', sh=(8, 9), rim=4)


def thorns():
    part, R = Part('grown-thorns'), random.Random(11)

    def spikes(line_, out, count, base):
        b, o = beziers(pts(line_), False), []
        for i in range(count):
            u, v = i/count*len(b), (i+.7)/count*len(b)
            x, y, *_ = bez(*b[int(u)], u-int(u))
            x2, y2, ex, ey = bez(*b[min(int(v), len(b)-1)], v-int(v))
            h = out*(1+R.uniform(-.15, .2))*(0.7+0.3*math.sin(math.pi*(i+.5)/count))
            o += [f'{x:.0f},{y:.0f}', f'{x2+ey*h+ex*14:.0f},{y2-ex*h+ey*14:.0f}!']
        return ' '.join(o)+' '+base
    part.piece(spikes('-142,-150 -112,-226 -40,-272 50,-280 130,-246 184,-170', 52, 11,
        '176,-176 130,-200 70,-212 -20,-206 -84,-160 -118,-110'), 'bramble2', id='back', sh=(8, 10), rim=3)
    part.piece(spikes('-150,-110 -126,-196 -60,-242 30,-252 110,-224 164,-166', 44, 10,
        '152,-172 106,-184 50,-190 -20,-176 -76,-136 -120,-76'), 'bramble', id='front', sh=(12, 14), rim=5)
    for x, y in ((-70, -196), (10, -216), (86, -196), (-40, -168), (44, -190)):
        part.piece(ellpts(x, y, 12, 12), 'berry', id=f'berry{x+99}', sh=(3, 4), rim=3, ink=False)
    return part


def dripping(name, glint):
    """Honey, ink or snow that runs down the sides."""
    part = bed(Part('grown-'+name), 'bramble', {1: 44, 2: 20, 4: 62, 5: 26, 7: 50})
    part.raw(*(ell(x, y, 17, 6, glint, turn) for x, y, turn in along(4, .2, .8, 8)))
    return part


def manes():
    """Every crop by the name that the table of monsters calls it."""
    leaf = '-13,6 -24,-24 -16,-52 0,-74! 16,-52 24,-24 13,6'
    yield thorns()
    yield row('leaves', [(leaf, 'bramble'), (leaf, 'bramble2')], 9, 1.0, 'moss')
    yield dripping('drips', 'bramble-l')
    yield row('reeds', [('-7,8! -16,-50 -6,-96! 4,-50 8,8!', 'bramble'),
        [('-3,8! -3,-60! 3,-60! 3,8!', 'bramble2'), ('-9,-46 -9,-84 0,-94 9,-84 9,-46 0,-40', 'hoof')],
        ('-7,8! 8,-44 26,-80! 14,-30 8,8!', 'bramble2')], 13, 1.05)
    yield row('feathers', [('-14,8 -18,-30 0,-66 44,-92! 34,-44 16,8', 'bramble'),
        ('-14,8 -18,-30 0,-66 44,-92! 34,-44 16,8', 'patch')], 9, 1.0, lean=14)
    yield row('shrooms', [[('-9,8! -8,-34! 8,-34! 9,8!', 'tusk'), ('-32,-28 -24,-58 0,-68 24,-58 32,-28 0,-20',
        'bramble')], [('-7,8! -6,-22! 6,-22! 7,8!', 'tusk'), ('-22,-18 -16,-38 0,-44 16,-38 22,-18 0,-12', 'berry')]],
        9, 1.1)
    yield row('shards', [('-17,8! -22,-44! -4,-86! 16,-50! 17,8!', 'bramble'),
        ('-15,8! -10,-30! 10,-58! 20,-26! 15,8!', 'bramble2')], 9, 1.05, sh=(9, 3))
    yield row('lamps', [[('-4,8! -4,-28! 4,-28! 4,8!', 'hoof'), ('-17,-24! 17,-24! 20,-60! -20,-60!', 'amber'),
        ('-25,-58! 0,-80! 25,-58!', 'bramble')], ('-12,8 -12,-10 0,-20 12,-10 12,8', 'bramble2')], 9, 1.1)
    cog = ' '.join(f'{math.cos(math.radians(a+d))*34*q:.0f},{math.sin(math.radians(a+d))*34*q-12:.0f}!'
        for a in range(0, 360, 45) for d, q in ((-14, .78), (-9, 1.05), (9, 1.05), (14, .78)))
    yield row('cogs', [[(cog, 'bramble'), ('-9,-12 0,-21 9,-12 0,-3', 'hoof')],
        [(cog, 'bramble2'), ('-9,-12 0,-21 9,-12 0,-3', 'hoof')]], 7, 1.05)
    bloom = ' '.join(f'{math.cos(math.radians(a))*r:.0f},{math.sin(math.radians(a))*r-44:.0f}{c}'
        for a in range(0, 360, 36) for r, c in ((24 if a % 72 else 12, '' if a % 72 else '!'),))
    yield row('blooms', [[('-4,8! -4,-40! 4,-40! 4,8!', 'moss'), (bloom, 'bramble'), ('-8,-44 0,-52 8,-44 0,-36',
        'amber')],
        ('-18,8 -22,-14 0,-26 22,-14 18,8', 'moss')], 11, 1.1, 'moss')
    yield row('merlons', [('-17,10! -17,-38! 17,-38! 17,10!', 'bramble')], 8, 1.0, sh=(8, 4))
    yield row('flames', [('-17,8 -24,-22 -10,-48 6,-90! 12,-54 26,-28 17,8', 'bramble'),
        ('-13,8 -18,-16 -4,-36 8,-62! 14,-36 18,-14 13,8', 'amber')], 9, 1.05)
    yield row('bells', [[('-4,8! -4,-60! 4,-60! 4,8!', 'hoof'), ('-11,-58 -18,-30 -27,-14! 27,-14! 18,-30 11,-58',
        'bramble')], ('-10,8 -10,-8 0,-16 10,-8 10,8', 'bramble2')], 9, 1.1)
    yield row('fluff', [('-30,10 -36,-14 -20,-34 0,-40 20,-34 36,-14 30,10', 'bramble')], 8, 1.15, 'bramble', sh=(7, 9))
    yield row('plates', [('-22,10! -30,-26 0,-70! 30,-26 22,10!', 'bramble')], 7, 1.1, sh=(10, 6))
    yield row('twigs', [('-8,8! -6,-30 -28,-56! -20,-62! -2,-44 -4,-86! 5,-86! 6,-46 26,-70! 32,-62! 9,-28 9,8!',
        'bramble2'), ('-6,8! -4,-30 -16,-48! -8,-54! 4,-36 14,-58! 21,-52! 8,-24 7,8!', 'bramble')], 8, 1.1)
