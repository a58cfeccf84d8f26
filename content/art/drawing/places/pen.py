"""Pens for places: every thing is drawn once in its own colours; distance and weather do the rest."""
import math

from ink.pencil import beziers, pts
from ink.shapes import hx, mix, rgb, shade

WIDTH, HEIGHT = 1514, 1840


def whole(v):
    return f'{v:.0f}'


class Pen:
    """depth 0 wears an outline; the further away, the more the haze takes over."""

    def __init__(self, haze, ambient='#FFFFFF', depth=0.0, ink='#3E3058', line=5):
        self.haze, self.ambient, self.depth, self.line = haze, ambient, depth, line
        self.ink = mix(ink, ambient, .12) if depth == 0 else None

    def colour(self, c):
        lit = hx([a*b for a, b in zip(rgb(c), rgb(self.ambient))])
        return mix(lit, self.haze, self.depth)

    def fill(self, d, c, line=True, o=1):
        edge = f' stroke="{self.ink}" stroke-width="{self.line}" stroke-linejoin="round"' if line and self.ink else ''
        op = f' opacity="{o}"' if o != 1 else ''
        return f'<path d="{d}" fill="{self.colour(c)}"{edge}{op}/>'

    def oval(self, cx, cy, rx, ry, c, line=False, o=1):
        edge = f' stroke="{self.ink}" stroke-width="{self.line}"' if line and self.ink else ''
        op = f' opacity="{o}"' if o != 1 else ''
        return f'<ellipse cx="{whole(cx)}" cy="{whole(cy)}" rx="{whole(rx)}" ry="{whole(ry)}" fill="{self.colour(c)}"{edge}{op}/>'

    def stroke(self, d, c, width, o=1):
        op = f' opacity="{o}"' if o != 1 else ''
        return (f'<path d="{d}" fill="none" stroke="{self.colour(c)}" stroke-width="{width:g}" '
            f'stroke-linecap="round" ' f'stroke-linejoin="round"{op}/>')

    def wire(self, d, c, width):
        """A line that is itself outlined: ropes, rails, twigs."""
        return (f'<path d="{d}" fill="none" stroke="{self.ink}" stroke-width="{width+9:g}" '
            f'stroke-linecap="round" stroke-linejoin="round"/>' if self.ink else '')+self.stroke(d, c, width)

    def glow(self, cx, cy, r, c, o=.22):
        """Light that the haze doesn't dim, in stacked discs."""
        return ''.join(f'<circle cx="{whole(cx)}" cy="{whole(cy)}" r="{whole(r*k)}" fill="{c}" opacity="{o}"/>'
            for k in (1, .7, .42))


def puff(cx, cy, rx, ry, lobes, amp, R):
    """The scalloped outline of foliage or dust."""
    points, start = [], R.uniform(0, 6.28)
    for i in range(lobes):
        for turn, k, corner, handle in ((i+R.uniform(-.12, .12), 1-amp, True, 1.25),
            (i+.5+R.uniform(-.1, .1), 1+amp*.4, False, 1.3)):
            a = start+2*math.pi*turn/lobes
            points.append((cx+math.cos(a)*rx*k, cy+math.sin(a)*ry*k, corner, handle))
    return curve(beziers(points, True, .42))+'Z'


def curve(segments):
    x, y = segments[0][0]
    return f'M{whole(x)} {whole(y)}'+''.join(
        f'C{whole(a[0])} {whole(a[1])} {whole(b[0])} {whole(b[1])} {whole(c[0])} {whole(c[1])}' for _, a, b,
        c in segments)
