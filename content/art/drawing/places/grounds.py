"""What the fight stands on, and what lies before it."""
from places.pen import *
from places.plants import bush, flower, stone, tuft
from places.scene import SPAN, deep

TOP, BOTTOM = 1070, 1352


def bed(s, edge=None, rough=True):
    """The way itself: worn bright in the middle, with a dark lip."""
    path, lit = s.path, s.lit
    fill = s.shades(1060, 1370, lit(shade(path, .05)), lit(mix(path, '#FFF6C8', .42)), lit(shade(path, .06)))
    lip = lit(edge or shade(path, .26))
    if rough:
        s.ridge(1066, 10, 18, lip)
        s.ridge(1075, 9, 18, fill)
    else:
        s.flat(1060, HEIGHT, lip)
        s.flat(1070, HEIGHT, fill)


def stroke(s, d, c, width, o, left, right):
    s.free(f'<path d="{d}" fill="none" stroke="{s.lit(c)}" stroke-width="{width}" stroke-linecap="round" '
        f'opacity="{o}"/>',
        left, right)


def light_and_shade(s, count=10):
    """Soft patches that break the evenness up."""
    R = s.R
    for i, x in enumerate(s.spots(count*2)):
        y, c, o = (R.randint(1104, 1180), shade(s.path, .4), .16) if i % 2 else (R.randint(1190, 1290), '#FFF6D0', .24)
        rx = R.randint(70, 150)
        s.free(f'<ellipse cx="{x:.0f}" cy="{y}" rx="{rx}" ry="{R.randint(9, 18)}" fill="{s.lit(c)}" opacity="{o}"/>',
            x-rx,
            x+rx)


def pebbles(s, count=26, colour='#D8CCD4'):
    R = s.R
    for x in s.spots(count):
        y, q = R.choice((R.randint(1096, 1124), R.randint(1290, 1330))), R.uniform(.7, 1.4)
        s.free(f'<ellipse cx="{x+2:.0f}" cy="{y+3}" rx="{11*q:.0f}" ry="{6*q:.0f}" fill="{s.lit(shade(s.path, .4))}" '
            f'opacity=".5"/><ellipse cx="{x:.0f}" cy="{y}" rx="{11*q:.0f}" ry="{6*q:.0f}" fill="{s.lit(colour)}"/>',
            x-20, x+20)


def earth(s, pebble='#D8CCD4'):
    """A trodden path."""
    R = s.R
    bed(s)
    for x in s.spots(66):
        y = R.randint(1100, 1320)
        q = .5+(y-1100)/400
        c = R.choice((shade(s.path, .08), mix(s.path, '#FFFFFF', .4), shade(s.path, .14)))
        s.free(f'<ellipse cx="{x:.0f}" cy="{y}" rx="{R.randint(8, 26)*q:.0f}" ry="{R.randint(3, 6)*q:.0f}" '
            f'fill="{s.lit(c)}"/>', x-40, x+40)
    for y in (1156, 1246):
        for x in s.spots(21):
            stroke(s, f'M{x:.0f} {y+R.randint(-6, 6)}q50 {R.randint(-8, 8)} {R.randint(90, 130)} 0', shade(s.path, .14),
                7, .5,
                x, x+140)
    light_and_shade(s)
    pebbles(s, 26, pebble)


def planks(s, board=SPAN/14, gap=None):
    """Boards lengthwise, with nails and grain."""
    R, dark = s.R, gap or shade(s.path, .34)
    bed(s, dark, rough=False)
    for row, y in enumerate((1070, 1117, 1168, 1224, 1285)):
        height = (47, 51, 56, 61, 67)[row]
        stroke(s, f'M-9 {y+height}H{SPAN+9}', dark, 6, .8, 0, SPAN-1)
        for i in range(14):
            x = (i+(.5 if row % 2 else 0)+.13*row)*board % SPAN
            tint = R.choice((None, None, shade(s.path, .07), mix(s.path, '#FFFFFF', .22)))
            if tint:
                s.free(f'<path d="M{x:.0f} {y+3}h{board:.0f}v{height-6}h{-board:.0f}z" fill="{s.lit(tint)}" '
                    f'opacity=".5"/>', x,
                    x+board)
            stroke(s, f'M{x:.0f} {y+4}v{height-8}', dark, 6, .7, x, x)
            s.free(''.join(f'<circle cx="{x+d:.0f}" cy="{y+h:.0f}" r="3.5" fill="{s.lit(dark)}"/>' for d in (-14, 14)
                for h in (height*.3, height*.7)), x-20, x+20)
            g = x+R.randint(30, 170)
            stroke(s, f'M{g:.0f} {y+R.randint(14, height-14)}q30 {R.randint(-6, 6)} {R.randint(50, 120)} 0',
                shade(s.path, .18), 4, .5, g, g+130)
    light_and_shade(s, 6)


def cobbles(s, rows=(1092, 1124, 1160, 1200, 1244, 1292, 1336), tints=(.22, .08), colours=()):
    """Rounded stones, larger towards the front."""
    R = s.R
    bed(s)
    kinds = [mix(s.path, '#FFFFFF', tints[0]), mix(s.path, '#FFFFFF', tints[1]), shade(s.path, .1), *colours]
    for row, y in enumerate(rows):
        h = 25+row*3.4
        count = round(SPAN/(h*2.3))
        for i in range(count):
            w = SPAN/count
            x = (i+(.5 if row % 2 else 0))*w+R.uniform(-3, 3)
            s.free(f'<rect x="{x:.0f}" y="{y-h/2:.0f}" width="{w-7:.0f}" height="{h:.0f}" rx="{h*.42:.0f}" '
                f'fill="{s.lit(R.choice(kinds))}" opacity=".8"/>', x, x+w)
    light_and_shade(s, 8)


def slabs(s, colours=None, rows=(1070, 1122, 1184, 1258, 1352), count=24, o=.6):
    """Large tiles in perspective; with two colours a chessboard."""
    bed(s, rough=False)
    light_, dark = colours or (mix(s.path, '#FFFFFF', .2), shade(s.path, .16))
    for row, (y, end) in enumerate(zip(rows, rows[1:])):
        w = SPAN/count
        for i in range(count):
            if colours and (i+row) % 2:
                continue
            x, lean = (i+(0 if colours else .5*(row % 2)))*w, 8
            c = dark if colours else s.R.choice((light_, dark, None, None))
            if c:
                s.free(f'<path d="M{x+3:.0f} {y+3}h{w-6:.0f}l{-lean} {end-y-6}h{-(w-6):.0f}z" fill="{s.lit(c)}" '
                    f'opacity="{o}"/>',
                    x-lean, x+w)
            if not colours:
                stroke(s, f'M{x:.0f} {y+2}l{-lean} {end-y-4}', shade(s.path, .3), 5, .6, x-lean, x)
        stroke(s, f'M-9 {end}H{SPAN+9}', shade(s.path, .3), 5, .5, 0, SPAN-1)
    light_and_shade(s, 8)


# what lies before the fight

def verge(s, colour, lip=None, rise=14):
    """The front edge of the way."""
    s.front()
    s.ridge(1352, rise, 15, s.lit(lip or shade(s.path, .34)))
    s.ridge(1363, rise, 15, s.shades(1350, 1720, s.lit(colour), s.lit(deep(colour, .62))))


def lawn(s, grass=None, flowers=('#FFF6E0', '#FF8E9E', '#FFD24A'), things=(), blades=True):
    """Grass with flowers; things: drawings that stand in it."""
    grass = grass or s.land
    verge(s, grass)
    R = s.R
    for x in s.spots(22):
        rx = R.randint(70, 130)
        s.free(f'<ellipse cx="{x:.0f}" cy="{R.randint(1430, 1570)}" rx="{rx}" ry="{R.randint(10, 20)}" '
            f'fill="{s.lit(mix(grass, "#F3F08A", .4))}" opacity=".3"/>', x-rx, x+rx)
    if blades:
        s.scatter(tuft, 76, (1374, 1390), (.8, 1.1), 0, grass, kinds=3, shadow=0)
        s.scatter(tuft, 46, (1400, 1570), (.95, 1.4), 0, grass, kinds=3, shadow=0)
    for i, x in enumerate(s.spots(48) if flowers else ()):
        y = R.randint(1396, 1570)
        s.put(flower, x, y, .95+(y-1370)/380, 0, flowers[i % len(flowers)], kind=i % 2, shadow=0)
    strew(s, things)
    undergrowth(s, grass)


def strew(s, things, rows=(1430, 1500), size=.95):
    """Each thing in turn, and never two of a kind side by side; an entry may be (drawing, colour ...)."""
    for i, x in enumerate(s.spots(len(things)*2 if len(things) > 4 else 11) if things else ()):
        draw, *colours = things[i % len(things)] if isinstance(things[i % len(things)],
            tuple) else (things[i % len(things)],)
        s.put(draw, x, s.R.uniform(*rows), size, 0, *colours, kind=i % 2, flip=s.R.random() < .5, shadow=76)


def undergrowth(s, grass, blade=True):
    """Dark leaves at the lower edge."""
    s.ridge(1650, 30, 9, s.shades(1620, 1840, s.lit(deep(grass, .46)), s.lit(deep(grass, .26))))
    if blade:
        for k in (.42, .52):
            s.scatter(tuft, 26, (1664, 1696), (1.8, 2.6), 0, deep(grass, k), kinds=2, shadow=0)


def shore(s, water, foam='#FFFFFF', glow=None, depth=0):
    """The way ends at the water: planks' edge, reflections, slow waves."""
    s.front()
    R, tone = s.R, s.lit(water)
    s.flat(1352, 1376, s.lit(shade(s.path, .42)))
    s.flat(1374, HEIGHT, s.shades(1374, 1700, shade(tone, .3), tone, shade(tone, .42)))
    for x in s.spots(64):
        y = R.uniform(1396, 1640)
        w = 50+(y-1390)*.6*R.uniform(.5, 1)
        s.free(f'<path d="M{x:.0f} {y:.0f}q{w*.25:.0f} -{5+(y-1390)*.03:.0f} {w*.5:.0f} 0t{w*.5:.0f} 0" fill="none" '
            f'stroke="{mix(tone, foam, .45)}" stroke-width="{4+(y-1390)*.012:.0f}" stroke-linecap="round" '
            f'opacity=".6"/>', x,
            x+w)
    for x in s.spots(13) if glow else ():
        for k in range(5):
            w = R.randint(26, 70)-k*4
            s.free(f'<path d="M{x-w/2:.0f} {1396+k*26}h{w}" stroke="{glow}" stroke-width="8" stroke-linecap="round" '
                f'opacity="{.6-.1*k:.1f}"/>', x-40, x+40)
