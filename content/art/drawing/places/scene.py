"""Composes a place: sky, hazy hills, a landmark, trees, the path of the fight and what grows in front of it.

Each place is three strips that join in any order: all ridges meet the edges level at the same height, and what stands
on an edge stands on every edge. Feet stand on rows 1110 to 1270; the usual view shows rows 206 to 1634."""
import random

from ink.shapes import SHARED
from ink.sheet import sprite, write
from places.pen import *
from places.plants import bush, flower, round_tree, stone, tuft

SIDES = ('left', 'mid', 'right')
OVERLAP = 2      # neighbours cover each other's edge, or the screen would shine through
BEHIND_SCREENS = ('area001', 'pisa1', 'golddg', 'diadg', 'souldg', 'equipdg', 'proteindg', 'relicdg',
    'theme')     # also cut to the shape of a screen
TREES = {'left': ((190, 990, 1.25), (372, 976, .9), (1180, 984, 1.15), (1340, 996, .85)),
    'mid': ((240, 984, .95), (1120, 980, 1.0), (1300, 992, 1.3)),
    'right': ((220, 990, 1.0), (420, 980, .8), (1230, 992, 1.25))}
LANDMARKS = {'left': (740, 742, .78), 'mid': (726, 776, 1.12), 'right': (800, 736, .7)}
PROPS = {'left': ((620, 1030), (900, 1034)), 'mid': ((560, 1030), (900, 1030)), 'right': ((720, 1030), (980, 1036))}
CLOUDS = {'left': ((330, 250, 1.2, 1), (980, 400, .8, .85), (1230, 190, .6, .7)),
    'mid': ((260, 420, .7, .8), (760, 220, 1.25, 1), (1240, 340, .9, .9)),
    'right': ((420, 330, 1, .95), (1080, 230, 1.1, 1), (760, 470, .6, .75))}

BUSHES = {'left': (480, 1060), 'mid': (400, 1010), 'right': (560, 1090)}
FRONT = {'left': ((420, 1474), (760, 1446), (1130, 1430), (1350, 1500)),
    'mid': ((330, 1430), (640, 1476), (930, 1490), (1270, 1456)),
    'right': ((190, 1480), (520, 1430), (760, 1452), (1090, 1500))}


class Place:
    """The look of one place; every colour that isn't given follows from the land, the light and the haze."""

    def __init__(self, sky, land, path, haze, ambient='#FFFFFF', tree=round_tree, leaf='#67B852', far_tree=None,
        landmark=None, second=None, props=(), front=(), flowers=('#FFF6E0', '#FF8E9E', '#FFD24A'), clouds='#FFFFFF',
        cloud_strength=1, stars=0, moon=None, ground='earth', water=None, relief='hills', grass=None,
        berries='#FF6B57', ink='#3E3058', bushes=True, accents=()):
        self.__dict__.update(locals())
        self.grass = grass or land
        self.far_tree = far_tree or tree


class Painter:
    """Paints the strips of one place. Things are drawn once and then only placed."""

    def __init__(self, name, place, seed):
        self.name, self.place, self.R, self.shared = name, place, random.Random(seed), {}
        self.lit = self.pen(0).colour
        self.mix_paints()
        self.trees = [self.thing(f'tree{i}', place.tree, 0, *((leaf,) if leaf else ()))
            for i, leaf in enumerate((place.leaf, place.leaf, *place.accents))]
        self.mid_tree = self.thing('tree', place.tree, .42, place.leaf)
        self.far_tree = self.thing('wood', place.far_tree, .68, place.leaf)
        self.bushes = [self.thing(f'bush{i}', bush, 0, place.leaf, b) for i,
            b in enumerate((None, place.berries, '#FFF6E0'))]
        self.tufts = [self.thing(f'tuft{i}', tuft, 0, place.grass) for i in range(3)]
        self.blooms = [self.thing(f'flower{i}', flower, 0, c) for i, c in enumerate(place.flowers)]
        self.darks = [self.thing(f'leaf{i}', tuft, 0, deep(place.grass, .52 if i else .42), 1.1) for i in range(2)]

    def pen(self, depth, line=5):
        return Pen(self.place.haze, self.place.ambient, depth, self.place.ink, line)

    def thing(self, key, draw, depth, *colours, line=5):
        i = f'_{key}-{depth:g}'.replace('.', '')
        if i not in self.shared:
            art = draw(self.pen(depth, line), random.Random(f'{self.name}{key}'), *colours)
            self.shared[i] = f'<g id="{i}">{art}</g>'
        return i

    def mix_paints(self):
        """The grounds, each paler and closer to the haze than the one before it."""
        place, lit = self.place, self.lit
        hazy = lambda d: mix(lit(place.land), place.haze, d)
        for row, rows, colours in (('far', (460, 760), (hazy(.78), hazy(.92))),
            ('h1', (640, 820), (hazy(.6), hazy(.74))), ('h2', (740, 920), (hazy(.38), hazy(.55))),
            ('h3', (850, 1000), (hazy(.14), hazy(.3))),
            ('near', (970, 1100), (lit(mix(place.land, '#F3F08A', .16)), lit(shade(place.land, .1)))),
            ('front', (1350, 1720), (lit(place.grass), lit(deep(place.grass, .62)))),
            ('dark', (1620, 1840), (lit(deep(place.grass, .46)), lit(deep(place.grass, .26)))),
            ('sky', (0, 760), place.sky), ('path', (1060, 1370),
            (lit(shade(place.path, .05)), lit(mix(place.path, '#FFF6C8', .42)), lit(shade(place.path, .06))))):
            self.shared['_'+row] = gradient('_'+row, rows, colours)

    def strip(self, side):
        return [*self.distance(side), *self.wayside(side), *self.road(side), *self.foreground(side)]

    def distance(self, side):
        """From the sky to the last hill before the trees."""
        place, R = self.place, self.R
        layers = [f'<rect x="-4" width="{WIDTH+8}" height="{HEIGHT}" fill="{paint("sky")}"/>',
            *heaven(place, side, R), relief(place, side, paint('far'), R)]
        x, y, s = LANDMARKS[side]
        if place.second and side != 'mid':
            layers.append(put(self.thing('second', place.second, .62), x, y-40, s))
        layers.append(ridge(690, waves(690, 46, 5, R), paint('h1')))
        layers += [put(self.far_tree, x, R.randint(706, 742), R.uniform(.2, .32)) for x in scattered(R, 12)]
        if place.landmark and side == 'mid':
            layers.append(put(self.thing('landmark', place.landmark, .3, line=4), x, y, s))
        layers.append(ridge(790, waves(790, 36, 5, R), paint('h2')))
        layers += [put(self.mid_tree, x, R.randint(818, 850), R.uniform(.32, .5)) for x in scattered(R, 6)
            if side != 'mid' or abs(x-726) > 260]
        layers.append(lake(place, self.pen(.12), R) if place.water else ridge(880, waves(880, 26, 3, R), paint('h3')))
        return layers

    def wayside(self, side):
        """Trees, bushes and things between the hills and the path."""
        place, R, trees, bushes, turn = self.place, self.R, self.trees, self.bushes, SIDES.index(side)*2
        layers = [ridge(990, waves(990, 14, 3, R), paint('near'))]
        layers += [shadow(x, 992, 126)+put(trees[0], x, 992, 1.12) for x in (0, WIDTH)]
        layers += [shadow(x, y, 112*s)+put(trees[(i+turn+1) % len(trees)], x, y, s) for i,
            (x, y, s) in enumerate(TREES[side])]
        if place.bushes:
            layers += [put(bushes[1], x+84, 1010, .8)+put(bushes[0], x-90, 1006, .72) for x in (0, WIDTH)]
            layers += [put(bushes[R.randint(0, 2)], x, 1006, R.uniform(.7, .95)) for x in BUSHES[side]]
        for k, (x, y) in enumerate(PROPS[side] if place.props else ()):
            draw = place.props[(turn+k) % len(place.props)]
            layers.append(shadow(x, y, 90)+put(self.thing(draw.__name__, draw, 0), x, y))
        return layers

    def road(self, side):
        """Where the fight stands."""
        R, tufts = self.R, self.tufts
        return [*way(self.place, side, self.pen(0), paint, R),
            *(put(R.choice(tufts), x+R.randint(-14, 14), 1084+R.randint(-6, 4), R.uniform(.5, .8), R.random() < .5)
            for x in range(44, WIDTH-30, 66)), *(put(tufts[0], x, 1084, .8) for x in (0, WIDTH))]

    def foreground(self, side):
        """Grass, flowers and things before the path; dark leaves below."""
        place, R, lit, tufts, turn = self.place, self.R, self.lit, self.tufts, SIDES.index(side)
        layers = [ridge(1352, waves(1352, 16, 5, R), lit(shade(place.path, .34))),
            ridge(1362, waves(1362, 16, 5, R), paint('front'))]
        layers += [f'<ellipse cx="{R.randint(150, WIDTH-150)}" cy="{R.randint(1430, 1570)}" '
            f'rx="{R.randint(70, 130)}" '
            f'ry="{R.randint(10, 20)}" fill="{lit(mix(place.grass, "#F3F08A", .4))}" opacity=".3"/>'
            for _ in range(8)]
        layers += [put(R.choice(tufts), x+R.randint(-12, 12), 1380+R.randint(-8, 8), R.uniform(.8, 1.1),
            R.random() < .5) for x in range(50, WIDTH-40, 56)]
        layers += [put(tufts[1], x, 1380, 1.1) for x in (0, WIDTH)]
        for y in sorted(R.randint(1394, 1570) for _ in range(34)):
            layers.append(put(R.choice(tufts+self.blooms), R.randint(50, WIDTH-50), y, .9+(y-1370)/380))
        for k, (x, y) in enumerate(FRONT[side]):
            draw = place.front[(k+turn) % len(place.front)] if place.front else (bush, stone)[k % 2]
            colours = (shade(place.leaf, .16), (None, place.berries, '#FFF6E0')[k % 3]) if draw is bush else ()
            key = draw.__name__+str(k % 3 if colours else '')
            layers.append(shadow(x, y, 76)+put(self.thing(key, draw, 0, *colours), x, y, .95))
        layers.append(ridge(1650, waves(1650, 34, 3, R), paint('dark')))
        layers += [put(R.choice(self.darks), x+R.randint(-20, 20), 1672+R.randint(-8, 24), R.uniform(1.8, 2.6))
            for x in range(100, WIDTH-80, 96)]
        return layers+[put(self.darks[0], x, 1684, 2.5) for x in (0, WIDTH)]


def draw_place(name, place, seed):
    """Writes places/NAME.svg."""
    painter = Painter(name, place, seed)
    strips = [sprite(side, ''.join(painter.strip(side)), box=(-OVERLAP, 0, WIDTH+2*OVERLAP, HEIGHT),
        pivot=(WIDTH/2, HEIGHT/2)) for side in SIDES]
    if name in BEHIND_SCREENS:
        strips.append(sprite('wide', '<use xlink:href="#mid"/>', box=(0, 450, WIDTH, WIDTH*9/16)))
    write(f'places/{name}', strips, painter.shared | SHARED, scale=.756)


def paint(row):
    return f'url(#_{row})'


def put(i, x, y, s=1.0, flip=False):
    return f'<use xlink:href="#{i}" transform="translate({x:.0f} {y:.0f}) scale({-s if flip else s:.3g} {s:.3g})"/>'


def shadow(x, y, r):
    return f'<ellipse cx="{x+r*.2:.0f}" cy="{y+4}" rx="{r:.0f}" ry="{r*.15:.0f}" fill="#1F2A4A" fill-opacity=".2"/>'


def deep(c, k):
    """Leaves in the shade of the foreground: darker and colder."""
    r, g, b = rgb(c)
    return hx((r*k*.72, g*k*1.02, b*k*1.06+.04))


def gradient(name, rows, colours):
    stops = ''.join(f'<stop offset="{i/(len(colours)-1):.2g}" stop-color="{c}"/>' for i, c in enumerate(colours))
    return (f'<linearGradient id="{name}" gradientUnits="userSpaceOnUse" x1="0" y1="{rows[0]}" x2="0" '
        f'y2="{rows[1]}">{stops}' '</linearGradient>')


def scattered(R, count):
    """Places along a strip, away from its edges and from each other."""
    step = (WIDTH-220)/count
    return [110+step*(i+R.uniform(.15, .85)) for i in range(count)]


def heaven(place, side, R):
    art = []
    if place.stars:
        art += [f'<circle cx="{R.randint(10, WIDTH-10)}" cy="{R.randint(10, 640)}" '
            f'r="{R.choice((2, 2.5, 3.5))}" fill="#FFF6E0" opacity="{R.choice((.5, .7, 1))}"/>'
            for _ in range(place.stars)]
    if place.moon and side == 'mid':
        art += [f'<circle cx="1130" cy="330" r="{r}" fill="{place.moon}" opacity="{o}"/>' for r,
            o in ((190, .1), (140, .14), (92, 1))]
        art += [f'<circle cx="{x}" cy="{y}" r="{r}" fill="{shade(place.moon, .14)}"/>' for x, y,
            r in ((1160, 300, 18), (1100, 352, 13), (1150, 372, 9))]
    if place.clouds:
        tones = (mix(place.clouds, place.sky[0], .34), mix(place.clouds, place.sky[0], .14), place.clouds)
        art += [cloud(x, y, s, R, o*place.cloud_strength, tones) for x, y, s, o in CLOUDS[side]]
    return art


def cloud(x, y, s, R, o, tones):
    """Flat below, three billows above, three tones."""
    turn = R.choice((1, -1))
    a, b, c = R.uniform(.9, 1.1), R.uniform(.9, 1.15), R.uniform(.85, 1.1)

    def body(tone, place):
        return (f'<g fill="{tone}" transform="{place}"><rect x="-190" y="-44" width="380" height="64" '
            f'rx="32"/><circle cx="-96" cy="-42" r="{52*a:.0f}"/>'
            f'<circle cx="-6" cy="-70" r="{74*b:.0f}"/><circle cx="88" cy="-44" r="{56*c:.0f}"/></g>')
    return (f'<g transform="translate({x} {y}) scale({s*turn:.2f} {s:.2f})" opacity="{o:.2g}">'
        +body(tones[0], 'scale(1)') + body(tones[1], f'translate({-8*turn} -9) scale(.95 .93)')
        +body(tones[2], f'translate({-18*turn} -24) scale(.8 .74)')+'</g>')


def relief(place, side, paint, R):
    """The line on the horizon."""
    if place.relief == 'peaks':
        return ridge(640, waves(640, 230, 5, R, jagged=True), paint)
    if place.relief == 'steps':
        return steps(640, 190, 7, paint, R)
    if place.relief == 'roofs':
        return steps(640, 150, 13, paint, R, slant=0)
    return ridge(640, waves(640, 130, 4, R), paint)


def lake(place, pen, R):
    """Water between the hills and the meadow, with light on it."""
    art = [f'<path d="M-5 876H{WIDTH+5}V1010H-5Z" fill="{pen.colour(place.water)}"/>']
    for _ in range(16):
        x, y, w = R.randint(60, WIDTH-260), R.randint(888, 976), R.randint(60, 180)
        art.append(f'<path d="M{x} {y}h{w}" stroke="{mix(pen.colour(place.water), "#FFFFFF", .5)}" '
            f'stroke-width="5" stroke-linecap="round" opacity=".7"/>')
    return ''.join(art)


def way(place, side, pen, paint, R):
    """The path, where the fight stands."""
    lit, path = pen.colour, place.path
    art = [ridge(1066, waves(1066, 14, 6, R), lit(shade(path, .26))),
        ridge(1074, waves(1074, 14, 6, R), paint('path'))]
    line = lambda d, c, w, o: f'<path d="{d}" fill="none" stroke="{lit(c)}" stroke-width="{w}" stroke-linecap="round" opacity="{o}"/>'
    if place.ground == 'planks':
        for row in range(1090, 1350, 52):
            art.append(line(f'M-5 {row}H{WIDTH+5}', shade(path, .3), 5, .8))
            art += [line(f'M{x} {row+4}V{row+48}', shade(path, .3), 5, .7)
                for x in range(120+row % 3*90, WIDTH-60, 330)]
            art += [line(f'M{x} {row+R.randint(14, 40)}h{R.randint(40, 110)}', shade(path, .16), 4, .5)
                for x in scattered(R, 6)]
    elif place.ground == 'cobbles':
        for row, y in enumerate(range(1098, 1348, 36)):
            for x in range(30+row % 2*34, WIDTH-20, 69):
                art.append(f'<rect x="{x-28+R.randint(-3, 3)}" y="{y-13}" width="{R.randint(52, 60)}" height="27" '
                    f'rx="12" '
                    f'fill="{lit(R.choice((mix(path, "#FFFFFF", .22), shade(path, .1), mix(path, "#FFFFFF", .08))))}" ' f'' f'' f'' f'opacity=".75"/>')
    elif place.ground == 'tiles':
        for row, y in enumerate(range(1080, 1350, 45)):
            for x in range((row % 2)*84+21, WIDTH-100, 168):
                art.append(f'<path d="M{x+20} {y}H{x+104}L{x+94} {y+45}H{x+10}Z" fill="{lit(shade(path, .18))}" '
                    f'opacity=".55"/>')
    elif place.ground == 'lines':
        art += [line(f'M-5 {y}H{WIDTH+5}', '#7A8AD0', 3, .5) for y in range(1100, 1350, 44)]
        art += [line(f'M{x} {y}q{w//6} -22 {w//4} 0t{w//4} 0t{w//4} 0', '#4B3A7E', 5, .35)
            for y in range(1096, 1350, 44) for x, w in ((R.randint(80, 500), R.randint(160, 330)),
            (R.randint(760, 1040), R.randint(160, 330)))]
    else:
        for _ in range(26):
            x, y = R.randint(50, WIDTH-50), R.randint(1100, 1320)
            s = .5+(y-1100)/400
            art.append(f'<ellipse cx="{x}" cy="{y}" rx="{R.randint(8, 26)*s:.0f}" ry="{R.randint(3, 6)*s:.0f}" '
                f'fill="{lit(R.choice((shade(path, .08), mix(path, "#FFFFFF", .4), shade(path, .14))))}"/>')
        art += [line(f'M{x+R.randint(0, 40)} {y+R.randint(-6, 6)}q50 {R.randint(-8, 8)} {R.randint(90, 130)} 0',
            shade(path, .14), 7, .5) for y in (1156, 1246) for x in range(60, WIDTH-170, 210)]
    art += [f'<ellipse cx="{R.randint(170, WIDTH-170)}" cy="{R.randint(1106, 1180)}" rx="{R.randint(60, 130)}" '
        f'ry="{R.randint(9, 16)}" fill="{lit(shade(path, .4))}" opacity=".18"/>' for _ in range(6)]
    art += [f'<ellipse cx="{R.randint(170, WIDTH-170)}" cy="{R.randint(1190, 1290)}" rx="{R.randint(70, 150)}" '
        f'ry="{R.randint(10, 18)}" fill="{lit("#FFF6D0")}" opacity=".26"/>' for _ in range(6)]
    for _ in range(12):
        x, y, q = R.randint(60, WIDTH-60), R.choice((R.randint(1096, 1124), R.randint(1290, 1326))), R.uniform(.7,
            1.3)
        art.append(f'<ellipse cx="{x+2}" cy="{y+3:.0f}" rx="{11*q:.0f}" ry="{6*q:.0f}" '
            f'fill="{lit(shade(path, .4))}" opacity=".5"/><ellipse cx="{x}" cy="{y}" rx="{11*q:.0f}" '
            f'ry="{6*q:.0f}" fill="{lit("#D8CCD4")}"/>')
    return art
