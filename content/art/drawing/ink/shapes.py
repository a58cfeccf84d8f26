"""Flat shapes and cel-shaded drawings for the interface: path builders, gradients, icons."""
import math

INK = '#2A1B3D'
GOLD = '#F6C453'
DGOLD = '#C9822B'
CREAM = '#FFF6E0'
CORAL = '#FF6B57'
TEAL = '#2EC4B6'
SKY = '#6EC5FF'
LEAF = '#7BC950'
PLUM = '#9B5DE5'
GRADES = [('normal', '#9AA5B8'), ('rare', '#4FA3FF'), ('epic', '#A65BFF'),
          ('unique', '#FFB02E'), ('legend', '#FF5D5D'), ('myth', '#2EE6C8')]
GC = dict(GRADES)


def n(v):
    """A number as short as it can be written."""
    s = f'{v:.1f}'
    return s[:-2] if s.endswith('.0') else s


def rgb(h):
    """A colour as three numbers up to 1."""
    h = h.lstrip('#')
    return tuple(int(h[i:i + 2], 16) / 255 for i in (0, 2, 4))


def hx(c):
    """Three numbers as a colour."""
    return '#' + ''.join(f'{max(0, min(255, round(v * 255))):02X}' for v in c)


def mix(a, b, t):
    """From colour a to colour b."""
    a, b = rgb(a), rgb(b)
    return hx([x + (y - x) * t for x, y in zip(a, b)])


def shade(c, amt=.28):
    """darker and shifted towards violet (cel shadow)"""
    r, g, b = rgb(c)
    return mix(hx((r * (1 - amt), g * (1 - amt * 1.15), b * (1 - amt * .75))), '#5A2E9A', .16)


def light(c, t=.45):
    """Towards warm white."""
    return mix(c, '#FFF8E4', t)


# ---------- path builders
def C(cx, cy, r):
    """The path of a circle."""
    return E(cx, cy, r, r)


def E(cx, cy, rx, ry):
    """The path of an ellipse."""
    return f'M{n(cx-rx)} {n(cy)}a{n(rx)} {n(ry)} 0 1 1 {n(2*rx)} 0a{n(rx)} {n(ry)} 0 1 1 {n(-2*rx)} 0z'


def R(x, y, w, h, r=0):
    """The path of a rectangle with round corners."""
    r = min(r, w / 2, h / 2)
    if r <= 0:
        return f'M{n(x)} {n(y)}h{n(w)}v{n(h)}h{n(-w)}z'
    return (f'M{n(x+r)} {n(y)}h{n(w-2*r)}a{n(r)} {n(r)} 0 0 1 {n(r)} {n(r)}v{n(h-2*r)}a{n(r)} {n(r)} 0 0 1 '
        f'{n(-r)} {n(r)}'
        f'h{n(2*r-w)}a{n(r)} {n(r)} 0 0 1 {n(-r)} {n(-r)}v{n(2*r-h)}a{n(r)} {n(r)} 0 0 1 {n(r)} {n(-r)}z')


def P(pts, r=4, close=True):
    """polygon with rounded corners; a point may carry its own radius"""
    q = [(p[0], p[1], p[2] if len(p) > 2 else r) for p in pts]
    out = []
    m = len(q)
    for i in range(m):
        x, y, rr = q[i]
        px, py, _ = q[i - 1]
        nx, ny, _ = q[(i + 1) % m]
        d1 = math.hypot(px - x, py - y) or 1
        d2 = math.hypot(nx - x, ny - y) or 1
        k = min(rr, d1 * .5, d2 * .5)
        a = (x + (px - x) * k / d1, y + (py - y) * k / d1)
        b = (x + (nx - x) * k / d2, y + (ny - y) * k / d2)
        out.append(f'{"M" if i == 0 else "L"}{n(a[0])} {n(a[1])}')
        if k > .3:
            out.append(f'Q{n(x)} {n(y)} {n(b[0])} {n(b[1])}')
    return ''.join(out) + 'z'


def rot(pts, ang, cx=48, cy=48, s=1, dx=0, dy=0):
    """Points turned about a middle, scaled and moved."""
    a = math.radians(ang)
    ca, sa = math.cos(a), math.sin(a)
    res = []
    for p in pts:
        x, y = (p[0] - cx) * s, (p[1] - cy) * s
        res.append((cx + x * ca - y * sa + dx, cy + x * sa + y * ca + dy) + tuple(p[2:]))
    return res


def star_pts(cx, cy, k, R1, R2, a0=-90):
    """The corners of a star with k points."""
    pts = []
    for i in range(2 * k):
        a = math.radians(a0 + i * 180 / k)
        r = R1 if i % 2 == 0 else R2
        pts.append((cx + r * math.cos(a), cy + r * math.sin(a)))
    return pts


def STAR(cx, cy, R1, R2=None, k=5, r=3, a0=-90):
    """The path of a star."""
    R2 = R2 or R1 * .52
    return P([(x, y, r if i % 2 == 0 else r * .5) for i, (x, y) in enumerate(star_pts(cx, cy, k, R1, R2, a0))], r)


# ---------- cel-shaded drawings
class Art:
    """a drawing made of cel-shaded parts; first the outer ink, then the parts"""

    def __init__(self, name, outer=9, inner=3.4):
        self.name, self.outer, self.inner = name, outer, inner
        self.defs, self.sil, self.body, self.k = [], [], [], 0

    def part(self, d, base, sh=None, off=(-5, -5), rim=.8, rimw=5, extra='', line=None, eo=False, sil=True, tf=''):
        self.k += 1
        i = f'{self.name}_p{self.k}'
        rule = ' fill-rule="evenodd" clip-rule="evenodd"' if eo else ''
        self.defs.append(f'<path id="{i}" d="{d}"{rule}/>')
        self.defs.append(f'<clipPath id="{i}c"><use xlink:href="#{i}"/></clipPath>')
        if sil:
            self.sil.append(f'<use xlink:href="#{i}"/>')
        sh = sh or shade(base if base.startswith('#') else GOLD)
        b = [f'<g clip-path="url(#{i}c)">']
        if off:
            b.append(f'<use xlink:href="#{i}" fill="{sh}"/>')
            b.append(f'<use xlink:href="#{i}" fill="{base}" transform="translate({n(off[0])} {n(off[1])})"/>')
        else:
            b.append(f'<use xlink:href="#{i}" fill="{base}"/>')
        b.append(extra)
        if rim:
            b.append(f'<use xlink:href="#{i}" fill="none" stroke="url(#rim)" stroke-width="{n(rimw)}" '
                f'opacity="{rim}"/>')
        b.append('</g>')
        w = self.inner if line is None else line
        if w:
            b.append(f'<use xlink:href="#{i}" fill="none" stroke="{INK}" stroke-width="{n(w)}" '
                f'stroke-linejoin="round"/>')
        self.body.append(''.join(b))
        return self

    def raw(self, s, sil=''):
        self.body.append(s)
        if sil:
            self.sil.append(sil)
        return self

    def svg(self):
        return (f'<g id="{self.name}">\n<defs>' + ''.join(self.defs) + '</defs>\n'
            f'<g fill="{INK}" stroke="{INK}" stroke-width="{n(self.outer)}" stroke-linejoin="round" '
            f'stroke-linecap="round">' + ''.join(self.sil) + '</g>\n' + '\n'.join(self.body) + '\n</g>')


def line(d, c, w, o=1, cap='round', extra=''):
    """A path as a stroke."""
    op = f' opacity="{o}"' if o != 1 else ''
    return f'<path d="{d}" fill="none" stroke="{c}" stroke-width="{n(w)}" stroke-linecap="{cap}" stroke-linejoin="round"{op}{extra}/>'


def fill(d, c, o=1, extra=''):
    """A path filled."""
    op = f' opacity="{o}"' if o != 1 else ''
    return f'<path d="{d}" fill="{c}"{op}{extra}/>'


SHARED = {}   # id -> gradient
SYMS = {}     # id -> group that others may use
SHARED['rim'] = ('<linearGradient id="rim" x1="0" y1="0" x2=".8" y2="1"><stop offset="0" stop-color="#FFF8E4" '
    'stop-opacity="1"/>' '<stop offset=".45" stop-color="#FFF8E4" stop-opacity="0"/></linearGradient>')


def grad(i, stops, x1=0, y1=0, x2=0, y2=1):
    """Defines a gradient from top to bottom; a stop is place, colour and strength."""
    s = ''.join(f'<stop offset="{o}" stop-color="{c}"'
        + (f' stop-opacity="{a[0]}"' if a else '') + '/>' for o, c,
        *a in stops)
    SHARED[i] = f'<linearGradient id="{i}" x1="{x1}" y1="{y1}" x2="{x2}" y2="{y2}">{s}</linearGradient>'
    return f'url(#{i})'


def rgrad(i, stops, cx=.5, cy=.5, r=.5):
    """Defines a round gradient."""
    s = ''.join(f'<stop offset="{o}" stop-color="{c}"'
        + (f' stop-opacity="{a[0]}"' if a else '') + '/>' for o, c,
        *a in stops)
    SHARED[i] = f'<radialGradient id="{i}" cx="{cx}" cy="{cy}" r="{r}">{s}</radialGradient>'
    return f'url(#{i})'


def use(i, x=0, y=0, s=1, extra=''):
    """Shows a shared drawing again."""
    t = f'translate({n(x)} {n(y)})' + (f' scale({s:.3g})' if s != 1 else '')
    return f'<use xlink:href="#{i}" transform="{t}"{extra}/>'


def icon(name, cx, cy, size, extra=''):
    """An icon, its middle at cx, cy."""
    return use('_icon-' + name, cx - size / 2, cy - size / 2, size / 96, extra)
