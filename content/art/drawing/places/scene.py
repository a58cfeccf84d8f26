"""Paints a place as one long picture that closes in a ring; the game's three strips are cut from it.

x runs from 0 to SPAN: the strips left, mid and right begin at 0, 1514 and 3028, and a fight begins with the middle one on
screen. Feet stand on rows 1110 to 1270; the usual view shows rows 206 to 1634."""
import random

from ink.shapes import SHARED, rgrad, use
from ink.sheet import sprite, write
from places.pen import *

SIDES = ('left', 'mid', 'right')
SPAN = WIDTH*len(SIDES)
OVERLAP = 2      # neighbours cover each other's edge, or the screen would shine through

# Over places behind a menu: evening, but for a light round whom the menu is about.
rgrad('light-menu', [(0, '#6B4FB8', .3), (.4, '#4A34A0', .6), (1, '#2A1C66', .8)], .18, .5, .8)
SHARED['strip'] = f'<clipPath id="strip"><rect width="{WIDTH}" height="{HEIGHT}"/></clipPath>'


class Scene:
    """The painter's desk: what is called first lies at the back. Things are drawn once and then only placed."""

    def __init__(self, name, sky, land, path, haze, ambient='#FFFFFF', ink='#3E3058'):
        """sky: from top to horizon; haze: what far things fade into; ambient: the light that falls on everything."""
        self.name, self.sky, self.land, self.path, self.haze = name, sky, land, path, haze
        self.ambient, self.ink = ambient, ink
        self.R, self.shared, self.drawn, self.layers, self.is_front = random.Random(name), {}, {}, [], False

    # colours

    def pen(self, depth=0.0, line=5):
        return Pen(self.haze, self.ambient, depth, self.ink, line)

    def lit(self, c, depth=0.0):
        return self.pen(depth).colour(c)

    def shades(self, top, bottom, *colours):
        """A gradient from one row to another, to fill with."""
        i = f'_g{len(self.shared)}'
        stops = ''.join(f'<stop offset="{k/(len(colours)-1):.2g}" stop-color="{c}"/>' for k, c in enumerate(colours))
        self.shared[i] = (f'<linearGradient id="{i}" gradientUnits="userSpaceOnUse" x1="0" y1="{top}" x2="0" '
            f'y2="{bottom}">{stops}</linearGradient>')
        return f'url(#{i})'

    # placing

    def lay(self, left, right, place):
        """Adds what reaches from left to right to every strip that it touches; place: offset -> SVG."""
        texts = ['', '', '']
        for k in range(3):
            for turn in (-SPAN, 0, SPAN):
                if left+turn < (k+1)*WIDTH+OVERLAP and right+turn > k*WIDTH-OVERLAP:
                    texts[k] += place(turn-k*WIDTH)
        self.layers.append((self.is_front, texts))

    def free(self, text, left=0, right=SPAN-1):
        """A drawing that stands where it is drawn."""
        if right-left < WIDTH:
            self.lay(left, right, lambda dx: f'<g transform="translate({dx:.0f} 0)">{text}</g>')
        else:
            i = f'_d{len(self.shared)}'
            self.shared[i] = f'<g id="{i}">{text}</g>'
            self.lay(left, right, lambda dx: f'<use xlink:href="#{i}" x="{dx:.0f}"/>')

    def thing(self, draw, depth=0.0, *colours, line=5, kind=0):
        """Draws a thing once for this distance and these colours; kind: another one of its sort."""
        i = f'_{draw.__name__}{kind or ""}-{depth:g}{"".join(str(c)[1:] for c in colours if c)}'.replace('.', '')
        if i not in self.drawn:
            art = draw(self.pen(depth, line), random.Random(f'{self.name}{draw.__name__}{kind}'), *colours)
            if art not in self.drawn:       # most things come in one kind only
                self.shared[i] = f'<g id="{i}">{art}</g>'
                self.drawn[art] = i
            self.drawn[i] = self.drawn[art]
        return self.drawn[i]

    def put(self, draw, x, y, size=1.0, depth=0.0, *colours, flip=False, kind=0, reach=320, shadow=None):
        """Stands a thing on x, y. Near ones throw a shadow of that half width (90 as a rule, 0 for none)."""
        i = self.thing(draw, depth, *colours, kind=kind)
        shadow = (90 if depth == 0 else 0) if shadow is None else shadow
        self.place(i, x, y, size, flip, reach, shadow)

    def place(self, i, x, y, size=1.0, flip=False, reach=320, shadow=0):
        def at(dx):
            floor = (f'<ellipse cx="{x+dx+shadow*size*.2:.0f}" cy="{y+4:.0f}" rx="{shadow*size:.0f}" '
                f'ry="{shadow*size*.15:.0f}" fill="#1F2A4A" fill-opacity=".2"/>' if shadow else '')
            scale = f' scale({-size if flip else size:.3g} {size:.3g})' if flip or size != 1 else ''
            return f'{floor}<use xlink:href="#{i}" transform="translate({x+dx:.0f} {y:.0f}){scale}"/>'
        self.lay(x-reach*size, x+reach*size, at)

    def spots(self, count, first=0, last=SPAN):
        """Places along the ring that keep their distance."""
        step = (last-first)/count
        return [first+step*(i+self.R.uniform(.15, .85)) for i in range(count)]

    def scatter(self, draws, count, rows, sizes, depth=0.0, *colours, first=0, last=SPAN, kinds=1, shadow=None):
        """Things at random; those further down the page are nearer."""
        draws = draws if isinstance(draws, (list, tuple)) else [draws]
        found = sorted((self.R.uniform(*rows), x) for x in self.spots(count, first, last))
        for y, x in found:
            near = (y-rows[0])/max(rows[1]-rows[0], 1)
            self.put(self.R.choice(draws), x, y, sizes[0]+(sizes[1]-sizes[0])*near*self.R.uniform(.8, 1), depth,
                *colours,
                flip=self.R.random() < .5, kind=self.R.randrange(kinds), shadow=shadow)

    def line_up(self, y, *things, size=1.0, tints=None, **more):
        """Different things at the wayside: each a drawing, its x and, if it isn't that of all, its size.

        tints: drawing -> the colours that it takes in turn, each one or several."""
        for i, (draw, x, *own) in enumerate(things):
            own_tints = (tints or {}).get(draw, ((),))
            tint = own_tints[i % len(own_tints)]
            self.put(draw, x, y, *own or (size,), 0, *((tint,) if isinstance(tint, str) else tint), kind=i, **more)

    def run(self, draw, y, count, depth=0.0, *colours, size=1.0, start=0.0, shadow=0, kinds=1):
        """The same thing all the way round, so that walls and fences have no end."""
        for i in range(count):
            self.put(draw, (i+start)*SPAN/count, y, size, depth, *colours, kind=i % kinds, shadow=shadow,
                reach=SPAN/count/size+60)

    # land

    def ridge(self, y, rise, count, fill, jagged=False, bottom=HEIGHT):
        """Hills all the way round."""
        step, R = SPAN/count, self.R
        points = [(step*(i+.5+R.uniform(-.22, .22)), y-(rise if i % 2 == 0 else -rise*.25)*R.uniform(.5, 1.1), jagged,
            1)
            for i in range(count)]
        ring = [(x-SPAN, *more) for x, *more in points[-2:]]+points+[(x+SPAN, *more) for x, *more in points[:2]]
        self.free(f'<path fill="{fill}" d="{curve(beziers(ring, False))}V{bottom}H{ring[0][0]:.0f}Z"/>')

    def hills(self, y, rise, count, depth, colour=None, jagged=False, fade=.16):
        """Land of this distance; it pales towards its foot, where the mist lies."""
        c = colour or self.land
        self.ridge(y, rise, count, self.shades(y-rise, y+170, self.lit(c, depth), self.lit(c, min(depth+fade, 1))),
            jagged)

    def steps(self, y, rise, count, fill, slant=24, bottom=HEIGHT):
        """Land with flat tops and steep sides."""
        d, width, R = f'M-70 {y}', SPAN/count, self.R
        for i in range(count):
            top = y-rise*R.uniform(.3, 1)
            d += f'L{i*width+slant:.0f} {top:.0f}H{(i+1)*width-slant:.0f}L{(i+1)*width:.0f} {y}'
        self.free(f'<path fill="{fill}" d="{d}H{SPAN+70}V{bottom}H-70Z"/>')

    def flat(self, top, bottom, fill):
        """A band straight across."""
        self.free(f'<path fill="{fill}" d="M-9 {top}H{SPAN+9}V{bottom}H-9Z"/>')

    def water(self, top, bottom, colour, depth=.12, glints=34, shine='#FFFFFF'):
        """Still water with light on it."""
        tone = self.lit(colour, depth)
        self.flat(top, bottom, self.shades(top, bottom, mix(tone, self.haze, .35), tone, shade(tone, .12)))
        for x in self.spots(glints):
            y = self.R.uniform(top+8, bottom-8)
            w = 30+(y-top)/(bottom-top)*150*self.R.uniform(.6, 1)
            self.free(f'<path d="M{x:.0f} {y:.0f}h{w:.0f}" stroke="{mix(tone, shine, .5)}" '
                f'stroke-width="{3+4*(y-top)/(bottom-top):.0f}" stroke-linecap="round" opacity=".7"/>', x, x+w)

    # air

    def air(self, clouds='#FFFFFF', strength=1.0, stars=0, moon=None, sun=None, cover=1.0):
        """The sky with what hangs in it; moon and sun: colour, x, y; cover: how many clouds."""
        self.flat(0, HEIGHT, self.shades(0, 760, *self.sky))
        R = self.R
        for x in self.spots(stars) if stars else ():
            y, r = R.randint(210, 640), R.choice((2, 2.5, 3.5))
            self.free(f'<circle cx="{x:.0f}" cy="{y}" r="{r}" fill="#FFF6E0" opacity="{R.choice((.5, .7, 1))}"/>', x, x)
        for disc, rings in ((sun, (250, 190, 130, 84)), (moon, (190, 140, 92))):
            if disc:
                colour, x, y = disc
                art = ''.join(f'<circle cx="{x}" cy="{y}" r="{r}" fill="{colour}" opacity="{o}"/>' for r,
                    o in zip(rings,
                    (.12, .16, .3, 1) if len(rings) == 4 else (.1, .14, 1)))
                craters = '' if disc is sun else ''.join(f'<circle cx="{x+dx}" cy="{y+dy}" r="{r}" '
                    f'fill="{shade(colour, .14)}"/>' for dx, dy, r in ((30, -30, 18), (-30, 22, 13), (20, 42, 9)))
                self.free(art+craters, x-260, x+260)
        if clouds:
            tones = (mix(clouds, self.sky[0], .34), mix(clouds, self.sky[0], .14), clouds)
            for i, x in enumerate(self.spots(round(9*cover))):
                self.cloud(x, R.choice((250, 300, 350, 410, 460)), R.uniform(.55, 1.2), strength*(.95-.1*(i % 3)),
                    tones)

    def cloud(self, x, y, s, o, tones):
        """Flat below, three billows above, three tones."""
        R = self.R
        turn, a, b, c = R.choice((1, -1)), R.uniform(.9, 1.1), R.uniform(.9, 1.15), R.uniform(.85, 1.1)

        def body(tone, at):
            return (f'<g fill="{tone}" transform="{at}"><rect x="-190" y="-44" width="380" height="64" rx="32"/>'
                f'<circle cx="-96" cy="-42" r="{52*a:.0f}"/><circle cx="-6" cy="-70" r="{74*b:.0f}"/>'
                f'<circle cx="88" cy="-44" r="{56*c:.0f}"/></g>')
        self.free(f'<g transform="translate({x:.0f} {y}) scale({s*turn:.2f} {s:.2f})" opacity="{o:.2g}">'
            + body(tones[0], 'scale(1)')+body(tones[1], f'translate({-8*turn} -9) scale(.95 .93)')
            + body(tones[2], f'translate({-18*turn} -24) scale(.8 .74)')+'</g>', x-210*s, x+210*s)

    def mist(self, top, bottom, colour=None, strength=.5):
        """A bank of haze that lies over what was painted before."""
        i, c = f'_m{len(self.shared)}', colour or self.haze
        self.shared[i] = (f'<linearGradient id="{i}" gradientUnits="userSpaceOnUse" x1="0" y1="{top}" x2="0" '
            f'y2="{bottom}">'
            f'<stop offset="0" stop-color="{c}" stop-opacity="0"/><stop offset=".6" stop-color="{c}" '
            f'stop-opacity="{strength}"/><stop offset="1" stop-color="{c}" stop-opacity="0"/></linearGradient>')
        self.flat(top, bottom, f'url(#{i})')

    def sparks(self, count, colour, rows, sizes=(3, 6), glow=4.5):
        """Fireflies, spores, embers: small lights with a halo."""
        for x in self.spots(count):
            y, r = self.R.uniform(*rows), self.R.uniform(*sizes)
            self.free(f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{r*glow:.0f}" fill="{colour}" opacity=".13"/>'
                f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{r*glow*.5:.0f}" fill="{colour}" opacity=".22"/>'
                f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{r:.1f}" fill="{mix(colour, "#FFFFFF", .55)}"/>', x-r*glow,
                x+r*glow)

    def rays(self, places, colour='#FFF3C4', strength=.13, top=206, bottom=1090, width=150, lean=-220):
        """Shafts of light from above."""
        i = f'_r{len(self.shared)}'
        self.shared[i] = (f'<linearGradient id="{i}" gradientUnits="userSpaceOnUse" x1="0" y1="{top}" x2="0" '
            f'y2="{bottom}">'
            f'<stop offset="0" stop-color="{colour}" stop-opacity="{strength*1.6:.2g}"/><stop offset="1" '
            f'stop-color="{colour}" stop-opacity="0"/></linearGradient>')
        for x in places:
            w = width*self.R.uniform(.6, 1.2)
            self.free(f'<path fill="url(#{i})" d="M{x:.0f} {top}h{w:.0f}l{lean+w*.7:.0f} {bottom-top}h{-w*1.9:.0f}Z"/>',
                x+lean-w*2, x+w*2)

    # the strips

    def front(self):
        """From here on everything stands before the fight."""
        self.is_front = True

    def strip(self, side, front=True):
        """One strip; without what stands before the fight, if pages of the story need room there."""
        return ''.join(texts[SIDES.index(side)] for is_front, texts in self.layers if front or not is_front)

    def write(self, is_wide, is_menu):
        """Writes places/NAME.svg; wide: also a cut in the shape of a screen; menu: another one for behind a menu."""
        strips = [sprite(side, self.strip(side), box=(-OVERLAP, 0, WIDTH+2*OVERLAP, HEIGHT), pivot=(WIDTH/2, HEIGHT/2))
            for side in SIDES]
        if is_wide:
            strips.append(sprite('wide', '<use xlink:href="#mid"/>', box=(0, 450, WIDTH, WIDTH*9/16),
                detail=None if self.name.startswith('area') else 2))
        if is_menu:
            # What stands in the middle is seen at the left, where menus have no panel. It is a bit out of focus there.
            left, top, height = WIDTH/3, 450, WIDTH*9/16
            strips.append(sprite('menu', f'{use("right", WIDTH)}<g clip-path="url(#strip)">{use("mid")}</g>'
                f'<rect x="{left:g}" y="{top}" width="{WIDTH}" height="{height:g}" fill="url(#light-menu)"/>',
                box=(left, top, WIDTH, height)))
        write(f'places/{self.name}', strips, self.shared | SHARED, scale=.756)


def deep(c, k):
    """Leaves in the shade of the foreground: darker and colder."""
    r, g, b = rgb(c)
    return hx((r*k*.72, g*k*1.02, b*k*1.06+.04))
