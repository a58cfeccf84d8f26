"""Melts shapes into one outline, and bends it as fonts want it."""
import math

from letters.nib import turn


def winding(rings, x, y):
    count = 0
    for ring in rings:
        ax, ay = ring[-1]
        for bx, by in ring:
            if (ay > y) != (by > y) and ax+(y-ay)*(bx-ax)/(by-ay) > x:
                count += 1 if by > ay else -1
            ax, ay = bx, by
    return count


def melt(rings):
    """One outline round all that the rings cover, holes the other way round."""
    # Moved by less than a hair's breadth, so that no two edges lie on one another and none meets a corner.
    rings = [[(x+.013*math.sin(7*i+1)+.004*math.sin(37*k), y+.012*math.cos(5*i+2)+.004*math.cos(53*k))
        for k, (x, y) in enumerate(ring)] for i, ring in enumerate(rings)]
    edges = []
    for r, ring in enumerate(rings):
        ring = [p for i, p in enumerate(ring) if math.dist(p, ring[i-1]) > .02]
        rings[r] = ring
        edges += [(ring[i-1], p, r, i) for i, p in enumerate(ring)]
    cuts = {k: [] for k in range(len(edges))}
    order = sorted(range(len(edges)), key=lambda k: min(edges[k][0][0], edges[k][1][0]))
    nodes = []
    for place, k in enumerate(order):
        (ax, ay), (bx, by), *_ = edges[k]
        right, low, high = max(ax, bx), min(ay, by), max(ay, by)
        for j in order[place+1:]:
            (cx, cy), (dx, dy), *_ = edges[j]
            if min(cx, dx) > right:
                break
            if max(cy, dy) < low or min(cy, dy) > high:
                continue
            area = (bx-ax)*(dy-cy)-(by-ay)*(dx-cx)
            if abs(area) < 1e-12:
                continue
            t = ((cx-ax)*(dy-cy)-(cy-ay)*(dx-cx))/area
            u = ((cx-ax)*(by-ay)-(cy-ay)*(bx-ax))/area
            if 1e-9 < t < 1-1e-9 and 1e-9 < u < 1-1e-9:
                cuts[k].append((t, len(nodes)))
                cuts[j].append((u, len(nodes)))
                nodes.append((ax+t*(bx-ax), ay+t*(by-ay)))
    chains, whole = {}, []
    k = 0
    for ring in rings:
        course = []   # the ring's points, crossings with their number
        for _ in ring:
            course += [(nodes[c], c) for _, c in sorted(cuts[k])]+[(edges[k][1], None)]
            k += 1
        marks = [i for i, (_, c) in enumerate(course) if c is not None]
        if not marks:
            if is_edge(rings, course[0][0], course[1][0]):
                whole.append([p for p, _ in course])
            continue
        course = course[marks[0]:]+course[:marks[0]+1]
        chain = []
        for p, c in course:
            chain.append(p)
            if c is not None:
                if len(chain) > 1:
                    a, b = max(zip(chain, chain[1:]), key=lambda e: math.dist(*e))
                    if is_edge(rings, a, b):
                        chains.setdefault(start, []).append((chain, c))
                chain, start = [p], c
    while chains:
        first = at = next(iter(chains))
        ring = []
        while at in chains:
            chain, end = chains[at].pop()
            if not chains[at]:
                del chains[at]
            ring += chain[1:]
            at = end
            if at == first:
                break
        if at == first:
            whole.append(ring)
    return [ring for ring in whole if abs(area_of(ring)) > 60]


def is_edge(rings, a, b):
    """Ink on one side only."""
    x, y, long = (a[0]+b[0])/2, (a[1]+b[1])/2, math.dist(a, b) or 1
    u, v = -(b[1]-a[1])/long*.004, (b[0]-a[0])/long*.004
    return (winding(rings, x+u, y+v) != 0) != (winding(rings, x-u, y-v) != 0)


def area_of(ring):
    return sum(a[0]*b[1]-b[0]*a[1] for a, b in zip(ring, ring[1:]+ring[:1]))/2


def soak(ring, depth=24):
    """Ink fills the flat dents that a bow leaves beside its stem."""
    def at(k):
        return ring[k % len(ring)]

    i = 0
    while i < len(ring):
        a, b = i-1, i+1
        if is_right(at(a), at(i), at(b)):
            # Two points beside the dent that a ruler would touch.
            while b-a < len(ring):
                if is_right(at(a), at(b), at(a-1)):
                    a -= 1
                elif is_right(at(a), at(b), at(b+1)):
                    b += 1
                else:
                    break
            if max(away(at(k), at(a), at(b)) for k in range(a+1, b)) < depth and math.dist(at(a), at(b)) > 100:
                ring = [at(k) for k in range(b, a+len(ring)+1)]
                i = -1
        i += 1
    return ring


def is_right(a, b, p):
    """Whether a point lies to the right of a line."""
    return (b[0]-a[0])*(p[1]-a[1]) < (b[1]-a[1])*(p[0]-a[0])


def bend(ring, by=.4):
    """The outline as a TrueType font has it: x, y, and whether the point lies on the line or pulls it.

    Eyes have short lines in place of curves: Skia leaves light in a small round eye when a wide stroke should fill it.
    """
    curved = area_of(ring) < 0
    ring = [p for i, p in enumerate(ring) if math.dist(p, ring[i-1]) > .6]
    count = len(ring)
    angles = [math.atan2(b[1]-a[1], b[0]-a[0]) for a, b in zip(ring, ring[1:]+ring[:1])]   # behind each point
    turns = [turn(angles[i-1], angles[i]) for i in range(count)]                           # at each point
    long = [math.dist(a, b) for a, b in zip(ring, ring[1:]+ring[:1])]
    ends = [i for i in range(count) if abs(turns[i]) > .35 or max(long[i-1], long[i]) > 45] or [0]
    out = []

    def fit(i, j):
        points = [ring[k % count] for k in range(i, j+1)]
        (ax, ay), (bx, by_) = points[0], points[-1]
        # Seen as an arc, a line leans half a turn away from its first and last piece.
        start = angles[i % count]-turns[(i+1) % count]/2 if j > i+1 else angles[i % count]
        end = angles[(j-1) % count]+turns[(j-1) % count]/2 if j > i+1 else start
        across = math.sin(end-start)
        if curved and j > i+1 and abs(across) > .02:
            along = ((bx-ax)*math.sin(end)-(by_-ay)*math.cos(end))/across
            cx, cy = ax+along*math.cos(start), ay+along*math.sin(start)
            back = (cx-bx)*math.cos(end)+(cy-by_)*math.sin(end)
            good = along > 0 > back and abs(turn(start, end)) < 1.6
            curve = [((1-t)**2*ax+2*t*(1-t)*cx+t*t*bx, (1-t)**2*ay+2*t*(1-t)*cy+t*t*by_) for t in (k/12 for k in range(13))]
        else:
            cx, good, curve = None, True, [points[0], points[-1]]
        if good and all(min(away(p, a, b) for a, b in zip(curve, curve[1:])) <= by for p in points[1:-1]):
            out.append((ax, ay, True))
            if cx is not None:
                out.append((cx, cy, False))
        else:
            fit(i, (i+j)//2)
            fit((i+j)//2, j)

    for i, j in zip(ends, ends[1:]+[ends[0]+count]):
        fit(i, j)
    return out


def away(p, a, b):
    """From a point to a line between two others."""
    u, v = b[0]-a[0], b[1]-a[1]
    t = max(0, min(1, ((p[0]-a[0])*u+(p[1]-a[1])*v)/((u*u+v*v) or 1)))
    return math.hypot(p[0]-a[0]-t*u, p[1]-a[1]-t*v)
