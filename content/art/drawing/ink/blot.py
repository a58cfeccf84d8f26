"""Spilt ink: a pool that runs out into drops."""
import math

from ink.pencil import path


def splat(x, y, rx, ry, arms):
    """The path of a blot. An arm is its direction (0 right, 90 down), its length and the radius of its drop."""
    points = []
    for i, (angle, length, r) in enumerate(arms):
        a, after = math.radians(angle), arms[(i+1) % len(arms)][0]+(360 if i == len(arms)-1 else 0)
        ex, ey = x+math.cos(a)*rx, y+math.sin(a)*ry
        ux, uy = math.cos(a)/rx, math.sin(a)/ry
        if 35 < angle < 145:
            ux, uy = 0, 1
        u = math.hypot(ux, uy)
        ux, uy = ux/u, uy/u
        for along, side in ((0, -1.7), (length*.5, -.62), (length, -1), (length+r, 0), (length, 1), (length*.5, .62), (0, 1.7)):
            points.append((ex+ux*along-uy*side*r, ey+uy*along+ux*side*r))
        middle = math.radians((angle+after)/2)
        points.append((x+math.cos(middle)*rx*.98, y+math.sin(middle)*ry*.98))
    return path(points)
