"""Strokes of a fat nib as outlines."""
import math
import re

ACROSS, ALONG = 92, 70   # half the nib: upright strokes are heavier than level ones
SQUARE = 2.8             # how full its corners are where a stroke ends or turns; 2 is an ellipse, as along the stroke
BOW = .58                # how far a bow reaches into its corner; .55 is an ellipse


def touch(angle, size, square=2):
    """Where the nib touches a line whose outer side looks in that direction."""
    q = square/(square-1)
    a, b = ACROSS*math.cos(angle), ALONG*math.sin(angle)
    u, v = abs(a)**(q-1), abs(b)**(q-1)
    long = (abs(a)**q+abs(b)**q)**(1/square)
    return math.copysign(u/long*ACROSS*size, a), math.copysign(v/long*ALONG*size, b)


def pieces(d):
    """M L C Z as everywhere; h x y is a quarter bow that starts level, v x y one that starts upright."""
    path, at = [], None
    for command, rest in re.findall(r'([MLChvZ])([^MLChvZ]*)', d):
        p = [float(v) for v in re.findall(r'-?[\d.]+', rest)] or first
        (x, y), (u, v) = at or p, p[-2:]
        if command == 'M':
            first = p
        elif command == 'C':
            path.append((at, (p[0], p[1]), (p[2], p[3]), (u, v), False))
        elif command == 'h':
            path.append((at, (x+BOW*(u-x), y), (u, v-BOW*(v-y)), (u, v), False))
        elif command == 'v':
            path.append((at, (x, y+BOW*(v-y)), (u-BOW*(u-x), v), (u, v), False))
        elif (u, v) != at or not path:
            path.append((at, ((2*x+u)/3, (2*y+v)/3), ((x+2*u)/3, (y+2*v)/3), (u, v), True))
        at = (u, v)
    return path


def walk(path):
    """Points along a path with the direction at each, and how far along it is."""
    out = []
    for i, (a, b, c, e, straight) in enumerate(path):
        steps = 1 if straight else 22
        for k in range(steps+1):
            t = k/steps
            s = 1-t
            x, y = (s*s*s*a[j]+3*s*s*t*b[j]+3*s*t*t*c[j]+t*t*t*e[j] for j in (0, 1))
            if t == 0 and b == a:
                dx, dy = c[0]-a[0], c[1]-a[1]
            elif t == 1 and c == e:
                dx, dy = e[0]-b[0], e[1]-b[1]
            else:
                dx, dy = (s*s*(b[j]-a[j])+2*s*t*(c[j]-b[j])+t*t*(e[j]-c[j]) for j in (0, 1))
            out.append((x, y, math.atan2(dy, dx), (i+t)/len(path)))
    return out


def turn(a, b):
    """The shorter way from one direction to another."""
    return (b-a+math.pi) % (2*math.pi)-math.pi


def sweep(d, sizes, place=lambda x, y: (x, y), taper=0):
    """The outline of one stroke; sizes are the nib's along it."""
    path = [(*(place(*p) for p in piece[:4]), piece[4]) for piece in pieces(d)]
    closed = path[0][0] == path[-1][3] and len(path) > 1
    steps = walk(path)

    def size(t, y):
        t *= len(sizes)-1
        i = min(int(t), len(sizes)-2) if len(sizes) > 1 else 0
        plain = sizes[0] if len(sizes) == 1 else sizes[i]+(sizes[i+1]-sizes[i])*(t-i)
        return plain*(1+taper*(y-300)/300)

    def side(steps, shift):
        out, last = [], None
        for x, y, angle, t in steps:
            angle += shift
            if last is not None and abs(turn(last, angle)) > .2:
                arc(out, x, y, last, turn(last, angle), size(t, y))
            u, v = touch(angle, size(t, y))
            out.append((x+u, y+v))
            last = angle
        return out

    def arc(out, x, y, start, by, size):
        count = int(abs(by)/math.pi*28)+1
        full = (SQUARE-2)*math.cos(2*start)**4 if abs(by) > .8 else 0
        for k in range(1, count):
            u, v = touch(start+by*k/count, size, 2+full*math.sin(math.pi*k/count)**.7)
            out.append((x+u, y+v))

    back = steps[::-1]
    if closed:
        steps, back = steps+steps[:1], back+back[:1]
        return [side(steps, -math.pi/2), side(back, math.pi/2)]
    out = side(steps, -math.pi/2)
    arc(out, *steps[-1][:2], steps[-1][2]-math.pi/2, math.pi, size(1, steps[-1][1]))
    out += side(back, math.pi/2)
    arc(out, *steps[0][:2], steps[0][2]+math.pi/2, math.pi, size(0, steps[0][1]))
    return [out]
