"""The thirty-six pages that begin the story, four to a sheet."""
from figures.companions import dotta, fenwick, mumble, pip
from figures.friends import drumlin, smudge
from figures.stage import bumblance, burrbit, gobbletoad, grumpcap, keepsnail, turnip
from figures.velmora import full as velmora
from ink.pencil import ell, ink
from ink.shapes import INK, R
from interface import icons  # noqa: F401, bubbles show them
from story.stage import *

WIDE = (0, 470, 1514)


def merrycap():
    """The first mushroom before the ink: he smiles."""
    cap = grumpcap()
    cap.name = 'merrycap'
    body = next(part for part in cap.parts if part.name == 'body')
    body.raw(ell(-8, -50, 54, 45, 'stem'), ink('-52,-58 -35,-76 -18,-58', 8), ink('0,-58 17,-76 34,-58', 8),
        '<path class="k" d="M-34 -42C-18 -36 0 -36 17 -42C14 -20 4 -10 -8 -10C-20 -10 -31 -20 -34 -42z"/>',
        '<path d="M-22 -21C-14 -28 -2 -28 6 -21C2 -15 -3 -14 -8 -14C-13 -14 -18 -16 -22 -21z" fill="#FF7A73"/>',
        *(f'<ellipse cx="{x}" cy="-44" rx="9" ry="6" fill="#FF8A7A" opacity=".6"/>' for x in (-50, 34)))
    return cap


def garland(*posts):
    """Lanterns on a rope that sags between its ends: x, y of each."""
    rope, lamps = f'M{posts[0][0]} {posts[0][1]}', ''
    for (ax, ay), (bx, by) in zip(posts, posts[1:]):
        rope += f'Q{(ax+bx)/2} {(ay+by)/2+150} {bx} {by}'
        for t in (.14, .38, .62, .86):
            x, y = ax+(bx-ax)*t, ay+(by-ay)*t+300*t*(1-t)
            lamps += icon('lantern', x, y+38, 84)
    return line(rope, '#7A5664', 6)+lamps


def feast(s):
    """1-4: the village eats cake; on a shelf the ink tips over."""
    meadow = s.place('area001')
    party = [s.figure(dotta, 420, 1190, .8), s.figure(drumlin, 1210, 1200, .8, flip=True),
        s.figure(merrycap, 980, 1170, .7)]
    s.page(1, WIDE, meadow, garland((-60, 560), (500, 530), (1060, 550), (1620, 520)), *party,
        s.hero('joy', 720, 1210, .8, bare=True), sparkle((300, 760, 22), (900, 740, 18), (1240, 770, 22)))
    s.page(2, (320, 800, 760), meadow, *party, s.hero('joy', 720, 1210, .8, bare=True), speech(888, 906, 'event', .8, left=False))
    last = s.place('area024')
    s.page(3, (180, 430, 1200), last, s.figure(smudge, 1060, 1060, 1.2, flip=True),
        blots((640, 880, 1.2), (800, 980, .7)))
    s.page(4, WIDE, meadow, veil('#2E2060', .22), s.figure(merrycap, 980, 1170, .7), s.figure(dotta, 420, 1190, .8),
        blots((300, 600, 1.6), (640, 760, 1.2), (1000, 640, 2), (1330, 820, 1.5)), drop(820, 980, .5), drop(500, 880, .4),
        drop(1180, 960, .6))


def first_frown(s):
    """5-8: a drop falls on the first mushroom, and he frowns."""
    meadow = s.place('area001')
    cap = lambda x, y, k, **more: s.figure(grumpcap, x, y, k, **more)
    s.page(5, (420, 690, 900), meadow, s.figure(merrycap, 880, 1180, 1), drop(870, 820, .8), drop(930, 740, .4))
    s.page(6, (640, 890, 480), meadow, cap(880, 1180, 1), blots((800, 1000, .5)))
    s.page(7, (300, 620, 1100), meadow, s.hero('ready', 560, 1220, .86, bare=True), cap(1080, 1210, .95),
        speech(800, 720, 'help', .9))
    s.page(8, (260, 600, 1160), meadow, s.figure(grumpcap, 1130, 1160, .95, turn=24, struck=True, lift=50),
        s.hero('punch', 640, 1220, .9, bare=True), burst(930, 900, .8))


def grumpiness(s):
    """9-12: it spreads, and Ostrel looks for his grandmother's chest."""
    fields = s.place('area002')
    s.page(9, WIDE, fields, s.figure(turnip, 380, 1180, .9), s.figure(burrbit, 760, 1200, .9),
        s.figure(turnip, 1150, 1180, .9), blots((560, 640, 1), (1300, 700, 1.3)))
    s.page(10, (340, 560, 1100), fields, s.figure(bumblance, 620, 1080, 1), s.figure(bumblance, 960, 980, .8),
        s.figure(burrbit, 1200, 1200, 1), blots((760, 720, .8)))
    s.page(11, (300, 640, 1000), fields, s.hero('hurt', 560, 1220, .9, bare=True), s.figure(bumblance, 960, 1120, .9),
        speech(820, 730, 'hp', .8))
    s.page(12, (500, 640, 900), fields, veil('#2E1A4E', .5), glow(950, 900, 380), thing('chest', 950, 930, 330),
        sparkle((720, 800, 34), (1170, 790, 26), (950, 700, 30)))


def gauntlets(s):
    """13-16: he puts them on and tries them, then a cloud looks back."""
    pond = s.place('area004')
    s.page(13, (440, 640, 800), pond, veil('#2E1A4E', .4), glow(840, 860, 380), thing('weapon', 740, 880, 280),
        thing('weapon', 960, 850, 280), sparkle((620, 720, 30), (1080, 700, 26)))
    s.page(14, (380, 580, 1000), pond, glow(860, 920, 520), s.hero('joy', 860, 1220, 1),
        sparkle((560, 760, 34), (1160, 720, 30), (1080, 960, 20)))
    s.page(15, (280, 600, 1160), pond, s.figure(gobbletoad, 1150, 1170, 1.1, turn=20, struck=True, lift=50),
        s.hero('punch', 640, 1220, .9), burst(950, 900, .9))
    s.page(16, (200, 330, 1200), pond, veil('#1E1446', .55), dark_cloud(800, 640, 1.5))


def dark_cloud(x, y, s):
    """It has eyes."""
    puffs = C(-196, 34, 70)+C(-112, -26, 88)+C(4, -62, 112)+C(118, -22, 90)+C(200, 36, 66)+R(-220, 10, 440, 94, 47)
    lit = C(-204, 22, 60)+C(-122, -40, 76)+C(-8, -78, 100)+C(108, -38, 74)+C(190, 22, 50)+R(-200, -20, 400, 84, 40)
    curls = 'M-150 -62C-138 -84 -116 -92 -94 -88M-60 -118C-40 -144 -6 -152 22 -144M92 -72C106 -84 124 -84 138 -74'
    eyes_ = ''.join(fill(f'M{ex-46} {-12*d-8}L{ex+46} {12*d-8}C{ex+42} 44 {ex-42} 44 {ex-46} {-12*d-8}z', '#8CE8FF', 1,
        f' stroke="{INK}" stroke-width="7" stroke-linejoin="round"')
        +f'<ellipse cx="{ex+4*d}" cy="14" rx="10" ry="14" fill="{INK}"/>' for ex, d in ((-70, 1), (74, -1)))
    return (f'<g transform="translate({x} {y}) scale({s})">{fill(puffs, INK)}{line(puffs, INK, 18)}'
        f'{fill(puffs, "#43318A")}{fill(lit, "#6A5AB0")}{line(curls, "#A99BE6", 9)}{eyes_}'
        f'{line("M-34 62C-10 76 22 74 44 54", INK, 8)}</g>')


def storm(s):
    """17-20: thunder, and somebody who finds it all very amusing."""
    marsh = s.place('area005')
    night = veil('#1E1446', .62)
    s.page(17, (200, 380, 1200), marsh, night, dark_cloud(800, 600, 1.3), bolts((420, 1150), (1180, 1120)))
    s.page(18, (300, 620, 1000), marsh, night, bolts((1080, 1180), (380, 1100)), s.hero('hurt', 740, 1220, .95))
    s.page(19, (240, 460, 1200), marsh, night, glow(860, 820, 560, '#8CE8FF'),
        bolts((860, 1100), (560, 1060), (1180, 1080)), dark_cloud(860, 560, 1))
    s.page(20, (420, 560, 900), marsh, night, glow(860, 860, 460, '#8CE8FF'), s.figure(velmora, 860, 1150, 1.15),
        sparkle((620, 720, 26), (1130, 700, 30)))


def torn_map(x, y, size):
    """Three pieces that have drifted apart."""
    first = [(33, -4), (37, 16), (29, 26), (38, 40), (30, 52), (37, 66), (28, 78), (34, 100)]
    second = [(63, -4), (58, 14), (67, 28), (59, 42), (68, 54), (60, 68), (66, 80), (60, 100)]
    pieces = [([(-9, -9), *first, (-9, 105)], (first,), -17, 5, -9), ([*first, *second[::-1]], (first, second), 0, -1, 3),
        ([*second, (105, 105), (105, -9)], (second,), 17, 4, 10)]
    sheet = P([(6, 18), (35, 8), (62, 18), (90, 8), (90, 78), (62, 88), (35, 78), (6, 88)], 3)
    art = f'<clipPath id="map-sheet"><path d="{sheet}"/></clipPath>'
    for i, (outline, tears, dx, dy, turn) in enumerate(pieces):
        edges = 'M'+'M'.join('L'.join(f'{u} {v}' for u, v in tear) for tear in tears)
        art += (f'<clipPath id="map-piece{i}"><path d="{P(outline, 0)}"/></clipPath><g transform="translate({dx} {dy}) '
            f'rotate({turn} 48 48)"><g clip-path="url(#map-piece{i})">{thing("map", 48, 48, 96, .3)}<g '
            f'clip-path="url(#map-sheet)">{line(edges, "#FFFBEF", 5)}</g></g><g clip-path="url(#map-sheet)">'
            f'{line(edges, INK, 1.6)}</g></g>')
    return f'<g transform="translate({x-size/2} {y-size/2}) scale({size/96:.3g})">{art}</g>'


def map_(s):
    """21-24: the map is torn, the friends are stuck behind the tears."""
    ridge_ = s.place('area005')
    s.page(21, (300, 610, 1060), ridge_, veil('#4B3A9E', .16), s.hero('ready', 580, 1220, .86),
        s.figure(velmora, 1060, 1180, .95, flip=True), speech(840, 720, 'map', .9, left=False))
    s.page(22, (360, 600, 900), ridge_, veil('#2E1A4E', .55), glow(810, 850, 460), torn_map(810, 824, 500),
        blots((590, 720, .7)))
    s.page(23, (360, 560, 1000), ridge_, s.figure(dotta, 700, 1200, .95), s.figure(pip, 1040, 1210, 1.1, flip=True),
        blots((1180, 690, 1)), speech(880, 800, 'lock', .8))
    s.page(24, (300, 560, 1060), ridge_, s.figure(fenwick, 600, 1200, .85),
        s.figure(mumble, 1060, 1200, .85, flip=True), speech(840, 700, 'lock', .8))


def road(s):
    """25-28: so he goes alone, with good advice."""
    wood = s.place('area003')
    s.page(25, (200, 560, 1160), wood, s.hero('run', 620, 1220, .9), sparkle((980, 760, 24)))
    s.page(26, (340, 620, 960), wood, s.hero('joy', 620, 1220, .86), s.figure(pip, 960, 1230, 1),
        speech(900, 800, 'companion', .8, left=False))
    s.page(27, WIDE, wood, s.figure(keepsnail, 1060, 1190, .9), s.hero('run', 420, 1220, .72))
    s.page(28, (480, 640, 900), wood, s.figure(keepsnail, 980, 1210, 1.15), speech(760, 780, 'time', .8, left=False))


def gate(s):
    """29-32: a gate that nobody opens."""
    castle = s.place('area013')
    s.page(29, (100, 470, 1300), castle, s.hero('run', 460, 1220, .76), s.figure(velmora, 900, 1060, .6, flip=True))
    s.page(30, (445, 690, 620), castle)
    s.page(31, (260, 600, 1100), castle, s.hero('ready', 560, 1220, .9), speech(820, 760, 'lock', 1))
    s.page(32, (240, 560, 1200), castle, glow(960, 900, 460), s.hero('uppercut', 680, 1220, .95),
        burst(900, 700, 1.05), sparkle((1180, 720, 34), (520, 640, 28)))


def walk(s):
    """33-36: the page turns."""
    first = s.place('area001', 'left')
    s.page(33, (200, 600, 1100), first, s.figure(velmora, 980, 1150, .9, flip=True), s.hero('ready', 520, 1220, .86),
        speech(740, 720, 'book', .8))
    s.page(34, (240, 620, 1060), first, s.hero('run', 720, 1220, .95), sparkle((420, 900, 20), (340, 1040, 16)))
    s.page(35, WIDE, first, s.hero('run', 640, 1220, .76), s.figure(velmora, 420, 1010, .66),
        s.figure(grumpcap, 1220, 1190, .8))
    s.page(36, (60, 500, 1380), first, glow(1090, 720, 420), s.hero('run', 420, 1200, .5),
        s.figure(velmora, 280, 1020, .42))


def draw():
    for number, scene in enumerate((feast, first_frown, grumpiness, gauntlets, storm, map_, road, gate, walk)):
        sheet = Sheet(f'story-1-0-{number}')
        scene(sheet)
        sheet.write()
