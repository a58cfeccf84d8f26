"""Draws the stage map: a land for each theme, with a way through the places that the scene file gives its areas, the
landmarks of these areas, and the marks on which one presses."""
import os
import random
import re

from ink.pencil import beziers
from ink.sheet import ART, sprite, write
from ink.shapes import *
from places import buildings as b, fair, halls, plants, props, town
from places.pen import Pen, curve, puff


def rose(p, R):
    """Where north is."""
    return (p.oval(0, 0, 62, 62, '#FFF1CE', True)+p.oval(0, 0, 48, 48, '#F6C453')
        +p.fill(STAR(0, 0, 80, 16, 4, 1), '#E0614F')+p.fill(STAR(0, 0, 46, 14, 4, 1, -45), '#FFF6E0')
        +p.oval(0, 0, 9, 9, '#7A4256', True))


WIDE, HIGH, HALF = 2840, 900, 1420
SCENE = os.path.join(os.path.dirname(ART), 'scenes', 'map.xml')
FOOT = 125, 213      # where a mark stands within its area

# Landmark, its size, the colour of the land, and what grows there.
DAY = (
    (b.house, .5, '#8CCB5E', (plants.round_tree, plants.bush)),
    (b.barn, .58, '#B9C65A', (props.turnip, props.hay)),
    (b.hive, .56, '#E0B24E', (plants.round_tree, plants.bush)),
    (b.pagoda, .62, '#6FBF9A', (plants.willow, plants.bush)),
    (b.windmill, .5, '#A9CC66', (plants.bush, props.hay)),
    (b.mushroom_house, .5, '#9CA8D8', (plants.toadstool, plants.bush)),
    (b.crane, .52, '#D2B48E', (plants.stone, plants.pine)),
    (b.ice_gate, .55, '#CFE8F6', (plants.snowy_pine, plants.snowy_pine)),
    (b.lighthouse, .52, '#8FD0D8', (plants.palm, plants.stone)),
    (b.ship, .6, '#A8D890', (plants.bush, plants.stone)),
    (b.clock_tower, .46, '#DDB07E', (b.house, plants.topiary)),
    (b.glasshouse, .6, '#8FD6A0', (plants.topiary, plants.bush)),
    (b.great_gate, .46, '#B4B2E0', (plants.topiary, plants.round_tree)))
NIGHT = (
    (b.ink_bottle, .62, '#3E3C86', (plants.bare_tree, plants.palm_kelp)),
    (halls.bookcase, .31, '#3C5A62', (halls.briar, plants.bush)),
    (b.great_bell, .52, '#4A6272', (plants.stone, plants.crystal)),
    (halls.wardrobe, .5, '#6A4A5E', (plants.bare_tree, plants.stone)),
    (b.mirror, .5, '#4A6EA8', (plants.willow, plants.stone)),
    (b.ember_mill, .5, '#7A4450', (plants.bare_tree, plants.stone)),
    (fair.tent, .5, '#7A3A62', (plants.topiary, halls.flat_tree)),
    (b.hollow_tree, .52, '#5E6E44', (halls.apple_tree, plants.bare_tree)),
    (halls.ironclad, .42, '#4E6478', (plants.stone, plants.stone)),
    (halls.paper_hill, .4, '#8672B8', (halls.paper_fir, halls.paper_fir)),
    (b.quill, .42, '#B8A8D8', (halls.paper_fir, plants.bush)))

# What floats between the lands: thing, place, size.
DAY_SEA = ((rose, 1590, 790, .8), (b.ship, 1140, 150, .26), (b.ship, 150, 150, .3), (fair.balloons, 1960, 190, .4),
    (b.ship, 2440, 820, .3), (fair.balloons, 720, 860, .36))
NIGHT_SEA = ((rose, 2080, 800, .8), (b.ship, 240, 780, .3), (b.ship, 1100, 820, .28), (b.ship, 1560, 200, .26))


def feet():
    """The places of the areas, theme by theme."""
    with open(SCENE, encoding='utf-8') as file:
        themes = file.read().split('<mapTheme ')[1:]
    return [[(int(x)+FOOT[0], int(y)+FOOT[1]) for x, y in re.findall(r'<mapArea [^>]*at="(\d+) (\d+)"', theme)]
        for theme in themes]


def pen(night, line=7):
    return Pen('#2A2250' if night else '#DCEBFF', '#C8C0F0' if night else '#FFFFFF', 0, '#2A1B3D', line)


def stand(art, x, y, size):
    return f'<g transform="translate({n(x)} {n(y)}) scale({size:.3f})">{art}</g>'


def landmark(number, draw, size, ground, _, night):
    """It stands on a bit of its own land."""
    p, R = pen(night), random.Random(number)
    return (fill(puff(125, 186, 108, 20, 9, .08, R), INK, .28)+fill(puff(125, 180, 104, 19, 9, .08, R), light(ground, .25))
        +stand(draw(p, R), 125, 186, size))


def land(name, places, table, night):
    """Sea, land in the colours of its areas, what grows on it, and the way."""
    R = random.Random(name)
    sea, shore, way, edge = (('#221C4E', '#4A4288', '#B9A8E8', '#171034') if night
        else ('#8FD3E8', '#F3E3B4', '#FFF1CE', '#8A5A46'))
    art = [f'<rect width="{WIDE}" height="{HIGH}" fill="{sea}"/>']
    for _ in range(90):
        x, y = R.uniform(0, WIDE), R.uniform(0, HIGH)
        art.append(fill(STAR(x, y, R.uniform(3, 8), k=4), '#E8DCFF', .5) if night
            else line(f'M{n(x)} {n(y)}q12 -9 24 0t24 0', '#FFFFFF', 4, .5))
    blobs = [(puff(x+R.uniform(-20, 20), y-60, 235, 205, 13, .07, R), row[2]) for (x, y), row in zip(places, table)]
    for d, _ in blobs:
        art.append(f'<path d="{d}" fill="{edge}" stroke="{edge}" stroke-width="44" stroke-linejoin="round" opacity=".3" transform="translate(0 12)"/>')
    art += [f'<path d="{d}" fill="{shore}" stroke="{shore}" stroke-width="34" stroke-linejoin="round"/>' for d, _ in blobs]
    art += [fill(d, c) for d, c in blobs]
    art += [fill(puff(x-30, y-110, 120, 74, 9, .1, R), light(row[2], .3), .5) for (x, y), row in zip(places, table)]
    steps = curve(beziers([(x, y, False, 1.2) for x, y in places], False, .42))
    art += [line(steps, edge, 34, .55), line(steps, way, 24), line(steps, edge, 5, .5, extra=' stroke-dasharray="2 22"')]
    art += [stand(draw(pen(night), R), x, y, size) for draw, x, y, size in (NIGHT_SEA if night else DAY_SEA)]
    grown = []
    p = pen(night)
    for (x, y), row in zip(places, table):
        for _ in range(60):
            gx, gy = x+R.uniform(-215, 215), y-60+R.uniform(-170, 190)
            is_free = (36 < gy < HIGH-8 and math.hypot((gx-x)/205, (gy-y+60)/170) < 1 and all(abs(gx-fx) > 138 or not -235 < gy-fy < 172 for fx, fy in places)
                and all(math.hypot(gx-ox, (gy-oy)*1.6) > 62 for ox, oy, _ in grown)
                and all(math.hypot(gx-wx, gy-wy) > 44 for wx, wy in along(places)))
            if is_free:
                grown.append((gx, gy, R.choice(row[3])))
    art += [stand(draw(p, R), x, y, R.uniform(.2, .27)) for x, y, draw in sorted(grown, key=lambda thing: thing[1])]
    return ''.join(art)


def along(places):
    """Points of the way."""
    for a, h, k, e in beziers([(x, y, False, 1.2) for x, y in places], False, .42):
        for i in range(12):
            t, u = i/12, 1-i/12
            yield tuple(u**3*a[j]+3*u*u*t*h[j]+3*u*t*t*k[j]+t**3*e[j] for j in (0, 1))


def halves(name, art):
    """A picture so wide is cut in two."""
    SHARED[f'{name}-land'] = f'<g id="{name}-land">{art}</g>'
    for side, x in (('left', 0), ('right', HALF)):
        yield sprite(f'{name}-{side}', f'<use xlink:href="#{name}-land" x="{-x}"/>', (HALF, HIGH), box=(0, 0, HALF, HIGH))


def mark(face, rim, *inside):
    """A flat stone on the way, seen from above."""
    return (fill(E(52, 38, 50, 27), INK)+fill(E(52, 36, 46, 24), shade(rim))+fill(E(52, 31, 46, 24), rim)
        +fill(E(52, 30, 36, 17.5), shade(face))+fill(E(52, 32, 35, 15.5), face)+''.join(inside))


def roller():
    """One of the two rods from which the map unrolls."""
    wood = grad('rod', [(0, '#7A4256'), (.3, '#E0A070'), (.55, '#B5714A'), (1, '#5A2E4A')], x2=1, y2=0)
    gold = grad('knob', [(0, '#B8722A'), (.35, '#FFE9A6'), (1, '#B8722A')], x2=1, y2=0)
    art = fill(R(12, 30, 62, 930, 14), INK)+fill(R(17, 35, 52, 920, 10), wood)
    for y in (0, 918):
        art += fill(R(2, y, 82, 72, 22), INK)+fill(R(8, y+6, 70, 60, 17), gold)+line(f'M14 {y+36}H72', '#8A4E1E', 5, .6)
    return art


def draw():
    day, night = feet()
    sprites = [*halves('day', land('day', day, DAY, False)), *halves('night', land('night', night, NIGHT, True))]
    for i, row in enumerate(DAY+NIGHT):
        sprites.append(sprite(f'area{i+1:03}', landmark(i+1, *row, i >= len(DAY)), (250, 210)))
    star = fill(STAR(52, 31, 17, k=5), '#FFF6C0', extra=f' transform="translate(0 12) scale(1 .62)"')
    sprites += [sprite('open', mark('#5FE0D0', '#FFF6E0'), (104, 66)),
        sprite('reached', mark('#FF8A5C', '#F6C453', star), (104, 66)),
        sprite('blot', mark('#5A4C86', '#8F80C4'), (104, 66)), sprite('roller', roller(), (86, 990))]
    write('interface/map', sprites, SHARED | SYMS)
