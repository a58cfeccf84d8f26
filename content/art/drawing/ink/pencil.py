"""Splines through points, tapered brush strokes, cel-shaded pieces and parts with pivots."""
import math
import re

INK = '#2A1B3D'


def n(v):
    """A number as short as it can be written."""
    s = f'{v:.1f}'
    if s.endswith('.0'):
        s = s[:-2]
    return '0' if s == '-0' else s

K = 1.0   # scale applied to every number that is drawn
KX = 1.0  # extra factor for x: -1 mirrors the drawing while the light stays upper left
def setk(k, flip=False):
    """Scales everything that is drawn from here on; flip mirrors it, while the light stays on the upper left."""
    global K, KX
    K = k
    KX = -1.0 if flip else 1.0


def pts(s):
    """'x,y x,y! x,y*0.5' -> [(x, y, corner, handle)]: ! makes a corner, * a shorter or longer curve."""
    if not isinstance(s, str):
        return [(p[0], p[1], len(p) > 2 and p[2], p[3] if len(p) > 3 else 1) for p in s]   # already scaled
    out = []
    for t in s.split():
        m = re.match(r'^(-?[\d.]+),(-?[\d.]+)(!?)(?:\*([\d.]+))?$', t)
        if not m:
            raise ValueError(t)
        out.append((float(m[1])*K*KX, float(m[2])*K, bool(m[3]), float(m[4] or 1)))
    return out


def beziers(p, closed=True, k=0.36):
    """The curve through these points: a list of (start, handle, handle, end)."""
    N = len(p)
    segs = []
    def tan(i):
        a = p[(i-1) % N] if closed or i > 0 else p[i]
        b = p[(i+1) % N] if closed or i < N-1 else p[i]
        dx, dy = b[0]-a[0], b[1]-a[1]
        L = math.hypot(dx, dy) or 1
        return dx/L, dy/L
    for i in range(N if closed else N-1):
        a, b = p[i], p[(i+1) % N]
        L = math.hypot(b[0]-a[0], b[1]-a[1])
        ta = ((b[0]-a[0])/(L or 1), (b[1]-a[1])/(L or 1)) if a[2] or (not closed and i == 0) else tan(i)
        tb = ((b[0]-a[0])/(L or 1), (b[1]-a[1])/(L or 1)) if b[2] or (not closed and i == N-2) else tan((i+1) % N)
        # let the curve bulge at open ends / corners: aim the straight handle a little towards the other tangent
        segs.append(((a[0], a[1]), (a[0]+ta[0]*L*k*a[3], a[1]+ta[1]*L*k*a[3]),
                     (b[0]-tb[0]*L*k*b[3], b[1]-tb[1]*L*k*b[3]), (b[0], b[1])))
    return segs


def path(s, closed=True, k=0.36):
    """The same as the text of an SVG path."""
    if isinstance(s, str) and s.lstrip()[:1] in 'Mm':
        return s
    b = beziers(pts(s), closed, k)
    d = f'M{n(b[0][0][0])} {n(b[0][0][1])}'
    for a, c1, c2, e in b:
        d += f'C{n(c1[0])} {n(c1[1])} {n(c2[0])} {n(c2[1])} {n(e[0])} {n(e[1])}'
    return d + ('Z' if closed else '')


def arc(s, i, j):
    """The open stretch of a closed curve from point i to point j (so that a contour lies exactly on the shape)."""
    b = beziers(pts(s))
    N = len(b)
    k = i % N
    d = f'M{n(b[k][0][0])} {n(b[k][0][1])}'
    while k != j % N:
        _, c1, c2, e = b[k]
        d += f'C{n(c1[0])} {n(c1[1])} {n(c2[0])} {n(c2[1])} {n(e[0])} {n(e[1])}'
        k = (k+1) % N
    return d


def bez(a, c, d, e, t):
    """Place and direction at t on one piece of a curve."""
    u = 1-t
    x = u**3*a[0]+3*u*u*t*c[0]+3*u*t*t*d[0]+t**3*e[0]
    y = u**3*a[1]+3*u*u*t*c[1]+3*u*t*t*d[1]+t**3*e[1]
    dx = 3*u*u*(c[0]-a[0])+6*u*t*(d[0]-c[0])+3*t*t*(e[0]-d[0])
    dy = 3*u*u*(c[1]-a[1])+6*u*t*(d[1]-c[1])+3*t*t*(e[1]-d[1])
    L = math.hypot(dx, dy) or 1
    return x, y, dx/L, dy/L


def brush(s, w=5, kind='both', per=3):
    """Tapered ink stroke as a filled shape. kind: both (thin-thick-thin), out (thick-thin), in (thin-thick)."""
    b = beziers(pts(s), False)
    S = []
    for i, g in enumerate(b):
        for j in range(per):
            S.append(bez(*g, j/per))
    S.append(bez(*b[-1], 1))
    N = len(S)-1
    L = []
    R = []
    for i, (x, y, dx, dy) in enumerate(S):
        t = i/N
        f = {'both': math.sin(math.pi*t)**0.8 if 0 < t < 1 else 0, 'out': (1-t)**0.8, 'in': t**0.8,
             'full': 1}[kind]
        h = w*f/2
        L.append((x-dy*h, y+dx*h))
        R.append((x+dy*h, y-dx*h))
    if kind == 'both':
        P = [(*L[0], True)]+[(*q, False) for q in L[1:-1]]+[(*L[-1], True)]+[(*q, False) for q in R[-2:0:-1]]
    elif kind == 'out':
        P = [(*q, False) for q in L[:-1]]+[(*L[-1], True)]+[(*q, False) for q in R[-2::-1]]
    elif kind == 'in':
        P = [(*L[0], True)]+[(*q, False) for q in L[1:]]+[(*q, False) for q in R[:0:-1]]
    else:
        P = [(*q, False) for q in L]+[(*q, False) for q in R[::-1]]
    return path(P)


def ink(s, w=5, kind='both', cls='k'):
    """A fold, a crack, a mouth: a tapered stroke in ink."""
    return f'<path class="{cls}" d="{brush(s, w, kind)}"/>'


def shape(s, cls, extra=''):
    """A flat patch of colour."""
    return f'<path class="{cls}" d="{path(s)}"{" "+extra if extra else ""}/>'


def line(s, cls='line', closed=False, extra=''):
    """An even stroke, as contours have."""
    return f'<path class="{cls}" d="{path(s, closed)}"{" "+extra if extra else ""}/>'


def ell(cx, cy, rx, ry, cls, rot=0, extra=''):
    """An ellipse."""
    cx, cy, rx, ry = cx*K*KX, cy*K, rx*K, ry*K
    rot *= KX
    t = f' transform="rotate({n(rot)} {n(cx)} {n(cy)})"' if rot else ''
    return f'<ellipse class="{cls}" cx="{n(cx)}" cy="{n(cy)}" rx="{n(rx)}" ry="{n(ry)}"{t}{" "+extra if extra else ""}/>'


def ellpts(cx, cy, rx, ry, rot=0, N=8):
    """The points of an ellipse, for pieces."""
    r = math.radians(rot*KX)
    o = []
    cx, cy, rx, ry = cx*K*KX, cy*K, rx*K, ry*K
    for i in range(N):
        a = 2*math.pi*i/N
        x, y = rx*math.cos(a), ry*math.sin(a)
        o.append((cx+x*math.cos(r)-y*math.sin(r), cy+x*math.sin(r)+y*math.cos(r)))
    return o


class Part:
    """One movable piece of a figure: its joint is 0,0; the outline is a sprite of its own below all others."""

    def __init__(self, name, note=''):
        self.name, self.note, self.count = name, note, 0
        self.shapes, self.paint, self.inks = {}, [], []
        self.dim = False
        self.glad = {}      # what gives way when he is glad, and to what

    def piece(self, outline, slot, sh=(9, 8), rim=4, inner=(), contour=True, ink=True, id=None, base=None, lw=None):
        """A cel-shaded shape. sh: how far the light colour is moved off the shade; contour: also the stretches of it."""
        self.count += 1
        i = f'_{self.name}-{id or self.count}'
        self.shapes[i] = f'<path id="{i}" d="{path(outline)}"/>'
        self.shapes[i+'-c'] = f'<clipPath id="{i}-c"><use xlink:href="#{i}"/></clipPath>'
        again = lambda cls, more='': f'<use xlink:href="#{i}" class="{cls}"{more}/>'
        layers = [again(slot+'-s')] if sh else []
        layers.append(again(base or slot, f' transform="translate({n(-sh[0])} {n(-sh[1])})"' if sh else ''))
        layers += inner
        if rim:
            layers.append(
                again(f'rim {slot}-r', f' stroke-width="{n(rim)}" transform="translate({n(rim*.8)} {n(rim*.9)})"'))
        if self.dim:
            layers.append(again('dim'))
        self.paint.append(f'<g clip-path="url(#{i}-c)">{"".join(layers)}</g>')
        if contour is True:
            self.paint.append(again('line', f' stroke-width="{lw}"' if lw else ''))
        elif contour:
            for first, last in contour if isinstance(contour[0], tuple) else (contour,):
                self.paint.append(f'<path class="line" d="{arc(outline, first, last)}"/>')
        if ink:
            self.inks.append(f'<use xlink:href="#{i}"/>')
        return self

    def raw(self, *paint):
        self.paint += paint
        return self

    def when_glad(self, count, *paint):
        """The last so many paintings give way to these when he is glad."""
        gone = self.paint[-count:]
        self.glad |= dict.fromkeys(gone, '') | {gone[0]: ''.join(paint)}
        return self

    def rawink(self, *ink):
        self.inks += ink
        return self


def css(slots):
    """slots: name -> (base, shade, light); the light also draws the rim."""
    rules = [f'.ink{{fill:{INK};stroke:{INK};stroke-width:8;stroke-linejoin:round}}', f'.k{{fill:{INK}}}',
        f'.line{{fill:none;stroke:{INK};stroke-width:4;stroke-linecap:round;stroke-linejoin:round}}',
        '.rim{fill:none}', '.dim{fill:#2E1F66;fill-opacity:.13}']
    for name, (base, shade, light) in slots.items():
        rules.append(f'.{name}{{fill:{base}}} .{name}-s{{fill:{shade}}} .{name}-l{{fill:{light}}} '
            f'.{name}-r{{stroke:{light}}}')
    return '\n'.join(rules)
