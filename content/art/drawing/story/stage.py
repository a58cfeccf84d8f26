"""Puts pages of the story together: a place, figures in it, light and ink over them."""
import math
import random
import re

from figures import hero
from ink.blot import splat
from ink.pencil import css
from ink.shapes import C, P, SHARED, STAR, SYMS, fill, icon, line, rgrad, star_pts, use
from ink.sheet import sprite, write
from places.areas import paint
from story.poses import solve

WIDTH, HEIGHT = 960, 540


class Sheet:
    """Several pages that share their drawings."""

    def __init__(self, name):
        self.name, self.shared, self.styles, self.pages, self.cast, self.scenes = name, {}, [], [], {}, {}

    def apart(self, mark, text):
        """Names of one drawing kept apart from those of the others."""
        text = re.sub(r'(\bid="|url\(#|href="#)(_?)(?!light-|rim)', rf'\g<1>\g<2>{mark}-', text)
        return re.sub(r'class="([^"]+)"', lambda m: 'class="'+' '.join(f'{mark}-{name}' for name in m[1].split())+'"',
            text)

    def join(self, mark, parts, lights, style, worn=()):
        """Takes a figure's parts in, once; worn: shapes that its parts may take."""
        if mark in self.cast:
            return
        self.cast[mark] = {part.name for part in parts if part.inks}
        for part in [*parts, *worn]:
            for i, text in part.shapes.items():
                self.shared[f'_{mark}-{i[1:]}'] = self.apart(mark, text)
            for suffix, cls, pieces in (('-ink', ' class="ink"' if part not in worn else '', part.inks),
                ('', '', part.paint)):
                if pieces:
                    i = f'_{mark}-{part.name}{suffix}'
                    self.shared[i] = f'<g id="{i}"{self.apart(mark, cls)}>{self.apart(mark, "".join(pieces))}</g>'
        for i, text in lights.items():
            self.shared[f'{mark}-{i}'] = self.apart(mark, text)
        self.styles.append(re.sub(r'\.([a-z][\w-]*)\{', rf'.{mark}-\1{{', style))

    def body(self, mark, places):
        """All outlines, then all paints."""
        inked = self.cast[mark]
        return ''.join(f'<use xlink:href="#_{mark}-{part}{suffix}" transform="{at}"/>' for suffix in ('-ink', '')
            for part, at in places if not suffix or part in inked)

    def hero(self, pose, x, y, s=1.0, flip=False, bare=False):
        self.join('ostrel', hero.parts().values(), {}, hero.STYLE)
        return stand(self.body('ostrel', solve(pose, bare)), x, y, s, flip, 170)

    def figure(self, draw, x, y, s=1.0, flip=False, turn=0, struck=False, lift=0):
        """One of the creatures; struck ones squeeze their eyes."""
        creature = draw()
        mark = creature.name
        worn = [shape for _, shapes in creature.choices.values() for shape in shapes]
        self.join(mark, creature.parts, creature.lights, css(creature.colours), worn)
        places = []
        for part, px, py, angle in creature.rest:
            at = f'translate({px} {py}) rotate({angle})'
            places.append((part, at))
            places += [(swap, at) for swap, below, instead in creature.swaps if struck and below == part
                and not instead]
        return stand(f'<g transform="translate(0 {-lift}) rotate({turn})">{self.body(mark, places)}</g>', x, y, s,
            flip, 110*creature.shadow)

    def place(self, name, side='mid'):
        """A strip of a place down to its path."""
        i = f'_{name}-{side}'
        if i not in self.shared:
            scene = self.scenes.get(name) or self.scenes.setdefault(name, paint(name))
            self.shared |= {re.sub('^_', f'_{name}-', key): self.apart(name, value) for key,
                value in scene.shared.items()}
            self.shared[i] = f'<g id="{i}">{self.apart(name, scene.strip(side, front=False))}</g>'
        return f'<use xlink:href="#{i}"/>'

    def page(self, number, view, *layers):
        """view: left, top and width of what the page shows."""
        x, y, w = view
        self.pages.append(
            sprite(str(number), f'<g transform="scale({WIDTH/w:.4g}) translate({-x} {-y})">{"".join(layers)}</g>',
            box=(0, 0, WIDTH, HEIGHT)))

    def write(self, **marks):
        write(f'story/{self.name}', self.pages, SHARED | SYMS | self.shared, '\n'.join(self.styles), **marks)


def stand(body, x, y, s, flip, shadow):
    return (f'<ellipse cx="{x}" cy="{y}" rx="{shadow*s:.0f}" ry="{shadow*s*.11:.0f}" fill="#2A1B3D" opacity=".3"/>'
        f'<g transform="translate({x} {y}) scale({-s if flip else s:.3g} {s:.3g})">{body}</g>')


def burst(x, y, s=1.0):
    """The blow lands."""
    rays = ''.join(f'<path d="M0 -9L{230+i%3*40} -2V2L0 9z" fill="#FFF6E0" transform="rotate({i*30+8}) translate(130 '
        f'0)"/>' for i in range(12))
    stars = ''.join(fill(P(star_pts(0, 0, 11, a, b, -82), 3), c, 1, edge) for a, b, c,
        edge in ((150, 78, '#FF6B57', ' stroke="#2A1B3D" stroke-width="9" stroke-linejoin="round"'),
        (118, 62, '#FFC93F', ''), (80, 42, '#FFF6C8', '')))
    return f'<g transform="translate({x} {y}) scale({s})">{rays}{stars}</g>'


def veil(colour, o):
    return f'<rect x="-200" width="2000" height="1900" fill="{colour}" opacity="{o}"/>'


def blots(*spots):
    """Ink that fell on the page: x, y, size."""
    art = ''
    for x, y, s in spots:
        R = random.Random(x)
        arms = [(a+R.randint(-9, 9), R.randint(24, 62) if 50 < a < 130 else R.randint(6, 26), R.randint(6, 9))
            for a in (10, 62, 92, 122, 168, 208, 246, 292, 334)]
        drops = ''.join(C(math.cos(a)*R.randint(86, 112), math.sin(a)*R.randint(72, 96), R.randint(4, 10))
            for a in (R.uniform(i, i+1) for i in range(6)))
        art += (f'<g transform="translate({x} {y}) scale({s})">{fill(splat(0, 0, 56, 46, arms)+drops, "#2E2060")}'
            f'{line("M-34 -8C-30 -22 -20 -29 -6 -31", "#8C7BE0", 8)}</g>')
    return art


def drop(x, y, s=1.0):
    """Ink that still falls."""
    d = 'M0 -78C8 -40 38 -22 38 12A38 38 0 0 1 -38 12C-38 -22 -8 -40 0 -78z'
    return (f'<g transform="translate({x} {y}) scale({s})">{fill(d, "#2E2060")}'
        f'{line("M-22 12C-22 0 -16 -10 -9 -18", "#8C7BE0", 8)}</g>')


def thing(name, x, y, size, thin=.5):
    """What an icon shows, as large as a figure; thin: its outlines against those of the icon."""
    mark = f'_large{thin*100:.0f}-'
    if mark+name not in SYMS:
        outline = re.compile(r'(<(?:use|g) [^>]*stroke="#2A1B3D" stroke-width=")([\d.]+)')
        SYMS[mark+name] = outline.sub(lambda found: f'{found[1]}{float(found[2])*thin:.2g}',
            SYMS['_icon-'+name].replace('_icon-', mark))
    return use(mark+name, x-size/2, y-size/2, size/96)


def bolts(*ends):
    """Lightning from above to x, y."""
    art = ''
    for x, y in ends:
        d = f'M{x+60} {y-620}L{x-10} {y-430}L{x+36} {y-420}L{x-40} {y-200}L{x+16} {y-190}L{x} {y}'
        art += line(d, '#6FE0FF', 34, .35)+line(d, '#6FE0FF', 16)+line(d, '#FFFFFF', 7)
    return art


def speech(x, y, name, s=1.0, left=True):
    """A bubble with a picture instead of words."""
    tip = -1 if left else 1
    d = f'M-80 -62H80C104 -62 112 -44 112 -28V28C112 46 104 60 80 60H{tip*20}L{tip*64} 104L{tip*50} 60H-80C-104 60 -112 46 -112 28V-28C-112 -44 -104 -62 -80 -62z'
    paper = fill(d, '#FFF6E0', 1, ' stroke="#2A1B3D" stroke-width="9" stroke-linejoin="round"')
    return f'<g transform="translate({x} {y}) scale({s})">{paper}{icon(name, 0, -2, 100)}</g>'


def sparkle(*spots):
    return ''.join(fill(STAR(x, y, r, r*.3, 4, 1), '#FFF6D0') for x, y, r in spots)


def glow(x, y, r, colour='#FFF0B0'):
    shine = rgrad(f'glow-{colour[1:]}', [(0, colour, .75), (.45, colour, .4), (1, colour, 0)])
    return f'<circle cx="{x}" cy="{y}" r="{r}" fill="{shine}"/>'
