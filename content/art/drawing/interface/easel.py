"""Where icons are painted, and the gloves and swords that several of them show."""
from ink.shapes import *

ICONS = {}


def A(name, **k):
    """A new icon of that name; what follows paints on it."""
    ICONS[name] = Art('_icon-'+name, **k)
    return ICONS[name]


def sword_pts(s=1):
    blade = [(48, -2, 3), (58, 12, 3), (58, 60, 0), (38, 60, 0), (38, 12, 3)]
    guard = [(24, 58), (72, 58), (72, 68), (24, 68)]
    grip = [(43, 66), (53, 66), (53, 84), (43, 84)]
    return blade, guard, grip

def add_sword(a, ang, s=1, dx=0, dy=0, blade='#DDE9F7', guard=GOLD, grip='#8C5BD6'):
    b, g, h = sword_pts()
    r = lambda p: rot(p, ang, 48, 48, s, dx, dy)
    fl = r([(48, 0), (58, 12), (58, 60), (48, 60)])
    a.part(P(r(h), 2), grip, off=(-3, -3), rim=.5)
    pm = r([(48, 88)])[0]
    a.part(C(pm[0], pm[1], 7 * s), guard, off=(-2, -2))
    a.part(P(r(b), 3), blade, off=None, extra=fill(P(fl, 0), '#A9B7D9'))
    a.part(P(r(g), 4), guard, off=(-2, -3))

def gauntlet(a, ang=14, s=1, dx=0, dy=0, c='#E5483F', k=GOLD, cuff=GOLD, style='round', emblem='star', em=CREAM,
    thumb=True, cuffs=True):
    """the hero's weapon: a big glove; style = shape of the knuckles"""
    r = lambda p: rot(p, ang, 48, 50, s, dx, dy)
    if cuffs:
        a.part(P(r([(27, 62), (69, 62), (70, 80), (26, 80)]), 3), shade(c, .22), off=(-3, 0), rim=0)
    if thumb:
        a.part(P(r([(68, 40, 5), (82, 40, 7), (85, 58, 9), (70, 70, 5)]), 5), c, off=(-3, -4), rim=.4)
    a.part(P(r([(20, 32, 4), (76, 32, 4), (74, 64, 10), (66, 75, 8), (30, 75, 8), (22, 64, 10)]), 8), c,
        off=(-6 * s, -4 * s), rimw=6)
    xs = (15, 31.5, 48, 64.5)
    for i, x in enumerate(xs):
        w = 16.5
        y0 = (19, 15, 15, 19)[i]
        if style == 'round':
            pts = [(x, y0, 7), (x + w, y0, 7), (x + w, 38, 4), (x, 38, 4)]
        elif style == 'spike':
            pts = [(x, 24, 3), (x + w / 2, y0 - 14, 2), (x + w, 24, 3), (x + w, 38, 4), (x, 38, 4)]
        elif style == 'block':
            pts = [(x, y0 - 1, 2), (x + w, y0 - 1, 2), (x + w, 38, 2), (x, 38, 2)]
        else:  # gem
            pts = [(x, 22, 2), (x + w * .3, y0 - 9, 2), (x + w * .8, y0 - 6, 2), (x + w, 22, 2), (x + w * .85, 38, 2),
                (x + w * .15, 38, 2)]
        ex = ''
        if style in ('gem', 'spike'):
            q = r([(x + w / 2, 0), (x + w + 2, 0), (x + w + 2, 40), (x + w / 2, 40)])
            ex = '<polygon points="' + ' '.join(f'{n(u)},{n(v)}' for u,
                v in q) + f'" fill="{shade(k, .3)}" opacity=".7"/>'
        a.part(P(r(pts), 5), k, off=None if ex else (-3 * s, -3 * s), extra=ex, line=3)
    if cuffs:
        a.part(P(r([(24, 76, 5), (72, 76, 5), (78, 93, 6), (18, 93, 6)]), 5), cuff, off=(-5, -3), rimw=5)
    ex, ey = r([(47, 54)])[0]
    if emblem == 'star':
        a.raw(fill(STAR(ex, ey, 14 * s, 7 * s, 5, 2, -90 + ang), em, 1,
            f' stroke="{INK}" stroke-width="{n(2.6*s)}" stroke-linejoin="round"'))
    elif emblem == 'bolt':
        a.raw(fill(P(r([(52, 39), (37, 57), (46, 57), (42, 71), (58, 52), (49, 52)]), 1), em, 1,
            f' stroke="{INK}" stroke-width="{n(2.6*s)}" stroke-linejoin="round"'))
    elif emblem == 'gem':
        a.raw(fill(P(r([(47, 40), (60, 54), (47, 69), (34, 54)]), 2), em, 1,
            f' stroke="{INK}" stroke-width="{n(2.6*s)}" stroke-linejoin="round"')
            + fill(P(r([(47, 43), (57, 54), (47, 54)]), 0), '#FFFFFF', .6))
    elif emblem == 'sun':
        a.raw(fill(P(rot(star_pts(ex, ey, 8, 15 * s, 9 * s), 0), 1), em, 1,
            f' stroke="{INK}" stroke-width="{n(2.6*s)}" stroke-linejoin="round"')
            + fill(C(ex, ey, 5.5 * s), '#FFFDF0'))
    elif emblem == 'cross':
        a.raw(line('M' + 'L'.join(f'{n(u)} {n(v)}' for u, v in r([(37, 46), (57, 64)])) + 'M'
            + 'L'.join(f'{n(u)} {n(v)}' for u, v in r([(57, 46), (37, 64)])), INK, 8 * s)
            + line('M' + 'L'.join(f'{n(u)} {n(v)}' for u, v in r([(37, 46), (57, 64)])) + 'M'
            + 'L'.join(f'{n(u)} {n(v)}' for u, v in r([(57, 46), (37, 64)])), em, 4 * s))


WEAPONS = [  # name, grade, colour, knuckles, cuff, style, emblem, emblem colour
    ('Straw Mitts', 'normal', '#D9A066', '#F0D9A0', '#B9774A', 'round', 'cross', CREAM),
    ('Riverstone Fists', 'rare', '#4F8FE0', '#C8D3EA', '#8FA3CC', 'block', 'gem', '#8FE9FF'),
    ('Moonpetal Gloves', 'epic', '#9B5DE5', '#F3C6FF', '#6A35B8', 'gem', 'star', '#FFE9A6'),
    ('Sunhorn Gauntlets', 'unique', '#F08A2C', '#FFE08A', '#B4531F', 'spike', 'sun', '#FFD34D'),
    ('Ember King Fists', 'legend', '#D8343F', '#FFC24D', '#7A1F4A', 'spike', 'bolt', '#FFE45E'),
    ('Dawnstar Titans', 'myth', '#1FA79D', '#E9FFF9', '#F6C453', 'gem', 'bolt', '#FFFDF0'),
]
