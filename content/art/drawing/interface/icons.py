"""Draws interface/icons.svg: pictures of 96 x 96 that still read at 48."""
from ink.shapes import *
from ink.sheet import sprite, write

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


def trail(a, d, cols, w):
    for c, k in zip(cols, (1, .68, .36)):
        a.raw(line(d, c, w * k))


ICONS = {}


def A(name, **k):
    """A new icon; what follows paints on it."""
    ICONS[name] = Art('_icon-'+name, **k)
    return ICONS[name]


def goods():
    a = A('gold')
    a.part(C(51, 52, 36), '#D88D28', off=None, rim=0)
    a.part(C(45, 46, 36), GOLD, sh='#E2A035', off=(-4, -4), rimw=7,
           extra=fill(C(45, 46, 26), '#E6A63A') + fill(C(46, 47.5, 24.5), '#FFDC7E')
           + fill(P([(28, 36), (37, 45), (45, 30), (53, 45), (62, 36), (59, 60), (31, 60)], 3), '#C9822B')
           + line('M19 38C21 28 28 20 37 17', '#FFF8E4', 5, .9))
    a = A('diamond')
    g = [('6 40 26 15 32 40', '#A8E2FF'), ('26 15 48 15 32 40', '#D9F5FF'), ('48 15 64 40 32 40', '#F2FCFF'),
         ('48 15 70 15 64 40', '#8FD6FF'), ('70 15 90 40 64 40', '#5FB4F5'), ('6 40 32 40 48 88', '#6EC5FF'),
         ('32 40 64 40 48 88', '#9ADDFF'), ('64 40 90 40 48 88', '#3F86DE')]
    a.part(P([(26, 14), (70, 14), (92, 40), (48, 90), (4, 40)], 5), '#6EC5FF', off=None, rim=0,
           extra=''.join(f'<polygon points="{p}" fill="{c}"/>' for p, c in g)
           + line('M6 40H90M26 15 32 40 48 88M70 15 64 40 48 88', '#FFFFFF', 1.6, .55))
    a.raw(fill(STAR(30, 27, 10, 2.6, 4, .5), '#FFFFFF'))
    a = A('soul')
    a.part('M48 5C74 5 86 34 86 54C86 78 70 91 48 91C26 91 10 78 10 54C10 34 22 5 48 5z', PLUM, off=(-6, -6), rimw=7,
        extra=fill('M48 18C68 18 76 40 76 56C76 72 64 81 48 81C32 81 20 72 20 56C20 40 28 18 48 18z', '#7A3CC4', .55))
    a.raw(fill('M52 24C54 36 70 42 70 59C70 72 60 78 49 78C37 78 27 71 27 58C27 49 32 44 35 37C39 42 41 43 44 '
        '43C43 35 46 28 52 24z', '#F0DDFF') + fill(E(41, 59, 4, 6), INK) + fill(E(57, 59, 4, 6), INK)
        + line('M45 69q4 3 8 0', INK, 3) + line('M21 36C24 26 30 18 37 15', '#FFF8E4', 5, .8))
    a = A('relic-stone')
    a.part(P([(48, 4), (86, 24), (88, 66), (50, 92), (12, 72), (9, 27)], 9), TEAL, off=(-8, -7), rimw=7,
           extra=fill(P([(48, 17), (75, 31), (75, 62), (49, 79), (23, 65), (21, 33)], 6), '#178C86')
           + fill(P([(48, 20), (73, 33), (73, 60), (49, 76), (25, 63), (23, 35)], 6), '#1FA79D'))
    a.raw(line('M48 28V68M36 37 48 28 60 37M36 48 48 57 60 48', '#0E6A69', 8)
        + line('M48 28V68M36 37 48 28 60 37M36 48 48 57 60 48', '#D9FFF6', 5))
    a = A('protein')
    a.part(P([(22, 34), (74, 34), (69, 88), (27, 88)], 8), '#FFF2D6', sh='#D9B9C9', off=(-8, -2),
           extra=fill(R(10, 46, 76, 28), '#FF8A4C') + fill(R(62, 46, 20, 28), '#D65A4A'))
    a.part(R(17, 20, 62, 17, 7), CORAL, off=(-5, -4))
    a.part(R(36, 5, 24, 17, 6), '#FFB38A', sh='#DE7F6B', off=(-5, -4))
    a.raw(line('M37 60H59', CREAM, 5) + line('M34 52V68M62 52V68', CREAM, 7))
    a = A('ticket')
    t = 'M8 24H88V38a9 9 0 0 0 0 19V72H8V57a9 9 0 0 0 0-19z'
    a.part(t, CORAL, off=(-3, -5), extra=line('M66 28V70', '#FFF6E0', 3.5, .9, 'butt', ' stroke-dasharray="5 5"')
        + fill(R(66, 24, 26, 50), '#FFFFFF', .16))
    a.raw(fill(STAR(37, 49, 19, 9.5, 5, 3), '#B23A3F') + fill(STAR(36, 47, 18, 9, 5, 3), '#FFDC7E'))
    a = A('battle-coin')
    a.part(P([(30, 6), (66, 6), (91, 31), (91, 66), (66, 91), (30, 91), (5, 66), (5, 31)], 8), '#C8D3EA',
        off=(-5, -5), rimw=6, extra=fill(C(48, 48, 33), '#8C93BE') + fill(C(48, 49, 31), CORAL))
    for s in (1, -1):
        f = lambda x: 48 + s * (x - 48)
        a.raw(line(f'M{f(30)} 30 {f(60)} 62', INK, 11) + line(f'M{f(56)} 70 {f(68)} 57', INK, 10)
            + line(f'M{f(63)} 65 {f(69)} 71', INK, 10))
        a.raw(line(f'M{f(30)} 30 {f(60)} 62', '#F4F8FF', 6) + line(f'M{f(56)} 70 {f(68)} 57', GOLD, 5)
            + line(f'M{f(63)} 65 {f(69)} 71', GOLD, 5))
    a = A('ring')
    a.part(C(48, 60, 31) + C(48, 60, 18), GOLD, off=(-4, -5), eo=True, rimw=6)
    a.raw(line('M24 56C26 46 32 40 38 37', '#FFF8E4', 4, .9))
    a.part(P([(32, 6), (64, 6), (76, 20), (48, 45), (20, 20)], 4), CORAL, off=None, rim=0,
        extra='<polygon points="32 6 64 6 60 20 36 20" fill="#FFD0C4"/><polygon points="20 20 32 6 36 20" '
        'fill="#FF9A86"/>' '<polygon points="76 20 64 6 60 20" fill="#E2483F"/><polygon points="60 20 76 20 48 45" '
        'fill="#C5343F"/><polygon points="20 20 36 20 48 45" fill="#FF8472"/>')
    a = A('crystal')
    def cr(pts, mid, c):
        l, r_ = pts
        a.part(P(l + r_, 3), c, off=None, rim=.7,
            extra=f'<polygon points="{" ".join(f"{x},{y}" for x, y in mid)}" fill="{shade(c,.3)}"/>')
    cr(([(14, 84), (6, 48), (18, 32)], [(32, 46), (38, 86)]), [(18, 32), (32, 46), (38, 88), (26, 88)], '#6EE0F0')
    cr(([(58, 88), (62, 46), (78, 30)], [(91, 48), (80, 86)]), [(78, 30), (91, 48), (80, 90), (70, 90)], '#FF9AD0')
    cr(([(28, 90), (26, 28), (46, 4)], [(67, 28), (66, 90)]), [(46, 4), (67, 28), (66, 92), (48, 92)], '#B98BFF')



def stats():
    a = A('attack')
    a.part(P([(x, y, 2) for x, y in star_pts(48, 48, 10, 47, 33, -90)], 2), GOLD, sh='#F08A2C', off=(-3, -4),
        extra=fill(P(star_pts(48, 48, 10, 36, 25, -90), 1), '#FFF3C0'))
    gauntlet(a, 28, .72, 1, -2, thumb=True, cuffs=False)
    a = A('sword')
    add_sword(a, 45, 1.16, -2, 2)
    a.raw(fill(STAR(20, 22, 15, 4.5, 4, 1), INK) + fill(STAR(20, 22, 11, 3, 4, 1), '#FFE08A'))
    a = A('critical')
    a.part(P([(x, y, 1.5) for x, y in star_pts(48, 48, 9, 46, 28, -84)], 2), CORAL, off=(-4, -5))
    a.raw(fill(P(star_pts(48, 48, 9, 32, 18, -84), 1), GOLD)
        + fill(P(star_pts(47, 47, 9, 17, 10, -84), 1), '#FFFDF4'))
    a = A('speed')
    a.part('M40 10H70L68 46C80 50 92 56 92 70V78H30C30 56 38 40 40 10z', '#3FA7F0', off=(-6, -4), rimw=6,
           extra=fill(R(34, 8, 40, 13), '#FFF6E0'))
    a.part(R(27, 74, 67, 14, 6), '#7A4BC0', off=(-2, -4), rim=.4)
    a.part('M46 58C28 62 8 48 3 24C12 29 20 28 27 25C26 31 29 35 34 36C33 41 40 46 47 45z', '#FFF6E0', sh='#CFC2E6',
        off=(-2, -5))
    a.raw(line('M12 38C20 42 27 42 33 38M22 50C28 51 35 50 40 46', '#B9A8DA', 3))
    a = A('auto')
    arcs = 'M18 60A34 34 0 0 1 62 18M78 36A34 34 0 0 1 34 78'
    a.raw(line(arcs, TEAL, 13, cap='butt') + line('M19 50A32 32 0 0 1 55 17', '#9FF3E6', 4, .9),
          sil=line(arcs, INK, 22, cap='butt'))
    a.part(P([(56, 2), (84, 20), (56, 38)], 4), TEAL, off=(-3, -4))
    a.part(P([(40, 94), (12, 76), (40, 58)], 4), TEAL, off=(-3, -4))
    a.part(P([(38, 32), (64, 48), (38, 64)], 4), GOLD, off=(-3, -4))
    a = A('fever')
    a.part('M52 2C56 22 86 34 86 61C86 82 69 93 48 93C27 93 10 81 10 60C10 45 19 37 25 23C30 33 34 37 39 '
        '37C37 24 42 11 52 2z', CORAL, off=(-5, -4), rimw=6)
    a.raw(fill('M53 36C56 50 71 55 71 70C71 83 60 89 48 89C36 89 25 83 25 70C25 60 32 55 34 47C38 53 41 55 44 '
        '55C43 47 47 40 53 36z', GOLD)
        + fill('M50 58C53 66 60 68 60 76C60 83 54 86 48 86C42 86 36 82 36 76C36 71 40 68 41 64C44 67 46 67 47 '
        '66C47 62 48 60 50 58z', '#FFFDF0'))
    a = A('hp')
    a.part('M48 90C20 70 6 54 6 34C6 18 18 9 30 9C39 9 45 14 48 21C51 14 57 9 66 9C78 9 90 18 90 34C90 54 76 '
        '70 48 90z', CORAL, off=(-6, -6), rimw=6)
    a.raw(line('M18 36C18 27 24 21 31 20', '#FFF8E4', 6, .9))
    a = A('shield')
    a.part('M48 5C60 14 74 17 88 17C88 52 78 78 48 92C18 78 8 52 8 17C22 17 36 14 48 5z', '#5FB4F5', off=(-6, -5),
        rimw=6, extra=fill('M48 18C57 24 66 27 77 28C76 53 69 69 48 80z', '#3F7FD6'))
    a.raw(fill(STAR(48, 46, 17, 8.5, 5, 3), '#FFE08A'))



def menu():
    a = A('shop')
    a.part(R(14, 42, 68, 46, 6), '#C98BF0', sh='#8A55C4', off=(-6, -3), extra=fill(R(22, 50, 24, 42, 3), '#4A2F7A')
        + fill(R(54, 52, 20, 18, 3), '#9FE5FF') + line('M54 61h20', '#FFFFFF', 3))
    aw = 'M14 12H82L93 38C93 47 88 51 82 51C76 51 71 47 71 42C71 47 66 51 60 51C53 51 48 47 48 42C48 47 43 51 36 51C30 51 25 47 25 42C25 47 20 51 14 51C8 51 3 47 3 38z'
    a.part(aw, CORAL, off=None, extra=fill('M31 8H48V54H25V38z', CREAM) + fill('M65 8H84L95 38V54H71V38z', CREAM)
        + fill('M0 40H96V54H0z', '#7A2E8C', .22))
    a = A('gacha')
    a.part(C(48, 34, 31), '#BFEBFF', sh='#7FB6EA', off=(-6, -4), rimw=6,
           extra=''.join(fill(C(x, y, 9.5), c) + line(f'M{x-5} {y-2}q1-4 5-4', '#FFF', 2.5, .8) for x, y, c in
                         [(30, 50, CORAL), (48, 54, GOLD), (66, 49, PLUM), (39, 37, LEAF), (57, 37, '#FF9AD0')]))
    a.part(P([(20, 56), (76, 56), (84, 92), (12, 92)], 7), CORAL, off=(-6, -4))
    a.part(C(48, 73, 10.5), GOLD, off=(-2, -3), rim=.9)
    a.raw(line('M48 68V78', DGOLD, 5) + line('M27 21C31 14 37 11 43 10', '#FFFFFF', 5, .95))
    a.part(R(34, 1, 28, 9, 4), CORAL, off=(-3, -3))
    a = A('weapon')
    gauntlet(a, 14, .96, 0, 0)
    for j, (nm, gr, c, k, cf, st, em, ec) in enumerate(WEAPONS):
        a = A(f'weapon-{j+1}')
        gauntlet(a, 14, .93, 0, 2, c, k, cf, st, em, ec)
    # the five special skills of the hero
    a = A('skill-1', inner=3)       # comet jab
    a.part('M88 46C78 68 52 84 4 93C18 84 24 77 27 70C20 73 12 74 3 72C20 64 28 52 33 42C27 44 21 44 15 '
        '42C30 34 38 20 54 10z', '#FF7A45', off=(-3, -4),
        extra=fill('M84 46C72 62 50 76 22 86C34 76 40 66 42 58C36 62 30 63 25 63C38 54 44 36 60 16z', '#FFC24D')
        + fill('M78 46C66 58 56 64 42 72C50 62 52 48 62 26z', '#FFF3C0'))
    gauntlet(a, 50, .74, 12, -14, cuffs=False, thumb=False)
    a = A('skill-2', inner=3)       # cyclone kick
    for y, w, h, c in ((78, 12, 5, '#1FA79D'), (65, 20, 7, '#2EC4B6'), (48, 31, 9, '#4FD8C8'),
        (27, 42, 13, '#8FF0E0')):
        a.part(E(48 + (y - 48) * .12, y, w, h), c, off=(-2, -3), line=3)
    a.raw(fill(E(48, 24, 25, 6), '#157F80') + line('M20 22C26 17 36 15 46 15M28 45C34 41 42 40 50 40', '#FFFFFF', 3.6,
        .85) + fill(STAR(80, 62, 11, 4, 4, 1), '#FFE08A', 1, f' stroke="{INK}" stroke-width="3"')
        + fill(STAR(14, 56, 8, 3, 4, 1), '#FFE08A', 1, f' stroke="{INK}" stroke-width="3"'))
    a = A('skill-3', inner=3)       # quake slam
    a.part(P([(4, 76), (20, 60), (30, 72), (42, 64), (56, 72), (68, 60), (78, 70), (92, 76), (84, 92), (12, 92)], 3),
        '#C98A4F', off=(-3, -5), extra=line('M48 66 42 78 52 84 46 96M26 72 20 84M72 70 78 82', '#5B2A4A', 3.6))
    a.part(P([(8, 44), (20, 40), (20, 54), (10, 58)], 3), '#C98A4F', off=(-2, -3))
    a.part(P([(76, 38), (88, 44), (84, 56), (74, 52)], 3), '#C98A4F', off=(-2, -3))
    gauntlet(a, 180, .62, 0, -14, thumb=False, emblem='none', cuff='#FFC24D')
    a = A('skill-4', inner=3)       # meteor uppercut
    a.part('M50 94C26 94 16 78 22 60C26 66 30 66 32 64C28 46 34 34 40 26H62C66 38 74 46 72 62C76 62 78 58 80 '
        '54C86 76 74 94 50 94z', '#FF7A45', off=(-4, -3),
        extra=fill('M50 96C36 96 30 84 36 70C40 56 44 44 48 34C54 46 62 60 64 72C66 86 60 96 50 96z', '#FFD34D'))
    gauntlet(a, 0, .66, 2, -18, thumb=False, cuffs=False)
    a = A('skill-5', inner=3)       # thousand fists
    a.part(P(star_pts(48, 48, 12, 47, 34, -90), 2), '#7B3FD0', off=(-3, -4), line=3,
        extra=fill(C(48, 48, 27), '#C08BFF'))
    gauntlet(a, -50, .46, -21, -6, c='#FF9A6B', thumb=False, cuffs=False, emblem='none')
    gauntlet(a, 50, .46, 21, -6, c='#FF9A6B', thumb=False, cuffs=False, emblem='none')
    gauntlet(a, 0, .66, 0, 6, thumb=False, cuffs=False)
    a = A('costume')
    a.part(P([(33, 10), (63, 10), (90, 26), (82, 50), (69, 44), (74, 88), (22, 88), (27, 44), (14, 50), (6, 26)], 7),
        '#4FB9F2', off=(-6, -4), rimw=6, extra=fill(P([(33, 8), (63, 8), (48, 36)], 3), CREAM)
        + line('M33 10 48 36 63 10', '#2E78C8', 3) + fill(R(10, 62, 80, 11), GOLD)
        + fill(R(60, 62, 30, 11), '#D2892E') + fill(R(41, 60, 14, 15, 3), '#FFF0BE') + line('M44 67.500h8', DGOLD, 3))
    a = A('companion')      # the little feather beast
    a.part('M24 40C8 36 4 20 10 8C24 10 34 20 36 34z', SKY, off=(-2, -4),
        extra=line('M14 14C18 24 24 30 32 34', '#3F86DE', 3.4))
    a.part('M72 40C88 36 92 20 86 8C72 10 62 20 60 34z', SKY, off=(-4, -3),
        extra=line('M82 14C78 24 72 30 64 34', '#3F86DE', 3.4))
    a.part('M34 34C30 18 38 6 48 1C58 6 66 18 62 34z', '#8FD6FF', off=(-4, -3),
        extra=line('M48 8V32', '#3F86DE', 3.4))
    a.part('M48 20C74 20 90 36 90 56C90 66 88 72 92 80C84 80 80 82 76 88C70 86 66 88 60 93C56 89 52 88 48 '
        '92C44 88 40 89 36 93C30 88 26 86 20 88C16 82 12 80 4 80C8 72 6 66 6 56C6 36 22 20 48 20z', '#FFF3DC',
        sh='#D3BEDB', off=(-6, -6), rimw=5)
    for x in (28, 68):
        a.raw(fill(E(x, 50, 11, 13), '#FFFFFF', 1, f' stroke="{INK}" stroke-width="3.4"')
            + fill(E(x + 1, 51, 8, 10), '#3F9BE8') + fill(E(x + 1, 52, 4.5, 6), INK)
            + fill(C(x - 2, 46, 3.2), '#FFFFFF'))
    a.raw(fill(E(14, 66, 5, 3.5), '#FF9A86', .8) + fill(E(82, 66, 5, 3.5), '#FF9A86', .8))
    a.part('M34 62C40 54 56 54 62 62C60 72 52 80 48 80C44 80 36 72 34 62z', '#FFAE3C', off=(-3, -3), sil=False,
        extra=line('M36 66C44 70 52 70 60 66', INK, 3))
    a = A('relic')
    a.raw(line('M25 34C6 36 8 62 26 60M71 34C90 36 88 62 70 60', DGOLD, 7),
        sil=line('M25 34C6 36 8 62 26 60M71 34C90 36 88 62 70 60', INK, 16))
    a.part('M36 20H60C60 30 78 36 78 54C78 70 66 76 62 84H34C30 76 18 70 18 54C18 36 36 30 36 20z', TEAL,
        off=(-6, -3), rimw=6, extra=fill(R(10, 44, 80, 15), GOLD) + fill(R(60, 44, 30, 15), '#D2892E')
        + line('M14 55 24 48 34 55 44 48 54 55 64 48 74 55 84 48', '#8A4B1E', 3.5))
    a.part(R(30, 8, 36, 13, 5), GOLD, off=(-4, -3))
    a.part(R(30, 81, 36, 11, 4), GOLD, off=(-4, -3))
    a = A('dungeon')
    a.part('M8 86V44C8 20 26 5 48 5C70 5 88 20 88 44V86z', '#9C97C4', off=(-6, -5), rimw=6,
           extra=line('M8 60H24M8 76H24M72 60H88M72 76H88M20 24 30 34M48 6V20M76 24 66 34', '#6A5FA0', 3.4))
    a.part('M25 86V48C25 33 35 24 48 24C61 24 71 33 71 48V86z', '#3A2166', off=None, rim=0,
        extra=fill(E(48, 86, 26, 14), '#6A35A8', .7))
    a.part(R(3, 84, 90, 9, 3), '#C2BAEC', off=(-3, -3))
    a.raw(fill('M33 50 45 56C44 62 35 61 33 50z', '#FFE45E') + fill('M63 50 51 56C52 62 61 61 63 50z', '#FFE45E'))
    a = A('map')
    a.part(P([(6, 18), (35, 8), (62, 18), (90, 8), (90, 78), (62, 88), (35, 78), (6, 88)], 3), '#FFE3A6', off=None,
        rimw=6, extra=fill('M35 0H62V96H35z', '#EFC07A', .8)
        + fill('M6 60C20 50 30 70 44 62C60 54 70 70 92 58V96H0V60z', '#8FD36A')
        + fill('M35 0H62V96H35z', '#7A3C8C', .12) + line('M16 70C24 58 34 62 40 52C46 42 54 46 60 40', CORAL, 4.5, 1,
        'round', ' stroke-dasharray="1 8"'))
    a.raw(line('M66 26 80 40M80 26 66 40', INK, 12) + line('M66 26 80 40M80 26 66 40', CORAL, 7))
    a = A('quest')
    a.part(R(18, 12, 60, 72, 3), '#FFEFC9', off=(-6, 0), rim=.6)
    a.part(R(8, 4, 80, 17, 8), '#E7B76B', off=(-3, -5))
    a.part(R(8, 76, 80, 17, 8), '#E7B76B', off=(-3, -5))
    a.raw(line('M32 50 44 62 66 33', INK, 14) + line('M32 50 44 62 66 33', LEAF, 8.5))
    a = A('mail')
    a.part(R(5, 16, 86, 64, 9), '#FFF0D2', off=(-5, -5), rimw=6, extra=line('M8 78 38 48M88 78 58 48', '#D2A98C', 4))
    a.part('M8 20C10 16 14 16 16 16H80C82 16 86 16 88 20L53 53C50 56 46 56 43 53z', '#FFFBEF', sh='#E7CDB4',
        off=(-2, -4))
    a.raw(fill('M48 72C36 63 30 57 30 49C30 42 35 39 40 39C44 39 47 41 48 45C49 41 52 39 56 39C61 39 66 42 66 '
        '49C66 57 60 63 48 72z', CORAL, 1, f' stroke="{INK}" stroke-width="3.4"')
        + line('M36 49q0-4 4-5', '#FFE0D8', 3))
    a = A('pass')
    a.raw(line('M26 4 44 26M70 4 52 26', CORAL, 10, 1, 'butt'),
        sil=line('M26 4 44 26M70 4 52 26', INK, 19, 1, 'butt'))
    a.part(R(16, 24, 64, 68, 9), PLUM, off=(-5, -5), rimw=6, extra=fill(R(24, 38, 48, 46, 5), '#FFF3D8')
        + fill(R(60, 38, 12, 46, 5), '#E3C6DC', .8))
    a.part(R(38, 18, 20, 13, 4), GOLD, off=(-2, -3))
    a.raw(fill(STAR(48, 62, 20, 10, 5, 3), DGOLD) + fill(STAR(48, 60, 18, 9, 5, 3), GOLD))
    a = A('event')
    a.part(R(12, 44, 72, 46, 6), PLUM, off=(-6, -3), extra=fill(R(39, 40, 18, 56), GOLD)
        + fill(R(50, 40, 7, 56), '#D2892E'))
    a.part(R(6, 29, 84, 19, 6), '#B07CF5', off=(-5, -4), extra=fill(R(39, 26, 18, 26), '#FFD873'))
    a.part('M47 30C34 30 18 26 18 14C18 4 32 2 40 12C44 17 46 23 47 30z', GOLD, off=(-3, -3),
        extra=fill(E(31, 16, 6, 5), DGOLD))
    a.part('M49 30C62 30 78 26 78 14C78 4 64 2 56 12C52 17 50 23 49 30z', GOLD, off=(-3, -3),
        extra=fill(E(65, 16, 6, 5), DGOLD))
    a = A('rank')
    a.raw(line('M22 20H8C8 40 18 48 30 48M74 20H88C88 40 78 48 66 48', GOLD, 7),
        sil=line('M22 20H8C8 40 18 48 30 48M74 20H88C88 40 78 48 66 48', INK, 16))
    a.part(P([(41, 54), (55, 54), (58, 78), (38, 78)], 2), DGOLD, off=(-3, 0), rim=.4)
    a.part('M20 8H76C78 40 66 62 48 62C30 62 18 40 20 8z', GOLD, off=(-7, -4), rimw=7)
    a.part(R(25, 74, 46, 17, 5), PLUM, off=(-4, -4))
    a.raw(fill(STAR(48, 31, 15, 7.5, 5, 2), '#FFF8E4') + line('M28 16C28 28 30 38 35 45', '#FFF8E4', 4, .8))
    a = A('chat')
    a.part('M20 10H76C86 10 92 17 92 26V54C92 64 86 70 76 70H46L24 90C25 82 24 74 22 70H20C10 70 4 64 4 '
        '54V26C4 17 10 10 20 10z', '#8FD6FF', off=(-5, -5), rimw=6)
    a.raw(''.join(fill(C(x, 41, 7), INK) + fill(C(x, 39.5, 5), CREAM) for x in (27, 48, 69)))
    a = A('settings')
    pts = []
    for i in range(8):
        c = i * 45 - 90
        for da, rr in ((-13, 34), (-9, 45), (9, 45), (13, 34)):
            t = math.radians(c + da)
            pts.append((48 + rr * math.cos(t), 48 + rr * math.sin(t)))
    a.part(P(pts, 3.5) + C(48, 48, 14), '#B6BEDD', off=(-4, -5), eo=True, rimw=6)
    a = A('sleep')
    a.part('M58 8C36 10 20 28 20 50C20 74 38 90 60 90C72 90 82 85 89 76C70 78 52 66 50 44C48 30 52 18 58 8z', GOLD,
        off=(-5, -5), rimw=7)
    a.raw(line('M64 20H82L65 40H84', INK, 12) + line('M64 20H82L65 40H84', '#BFEBFF', 6.5)
        + line('M60 52H70L61 63H71', INK, 10) + line('M60 52H70L61 63H71', '#BFEBFF', 5))



def controls():
    def glyph(name, d, w=14, c=CREAM):
        a = A(name)
        a.raw(line(d, '#D9C3CF', w) + f'<g transform="translate(0 -2.5)">{line(d, c, w)}</g>', sil=line(d, INK, w + 9)
            + f'<g transform="translate(0 -2.5)">{line(d, INK, w + 9)}</g>')
    glyph('close', 'M24 26 72 74M72 26 24 74')
    glyph('back', 'M46 22 20 48 46 74M24 48H66C78 48 80 60 76 70')
    glyph('menu', 'M20 26H76M20 50H76M20 74H76')
    glyph('plus', 'M48 20V80M18 50H78', 17)
    glyph('minus', 'M18 50H78', 17)
    glyph('check', 'M18 52 40 74 78 28', 16)
    glyph('next', 'M36 20 64 50 36 80', 16)
    glyph('prev', 'M60 20 32 50 60 80', 16)
    glyph('up', 'M20 62 48 32 76 62', 16)
    glyph('down', 'M20 38 48 68 76 38', 16)
    glyph('skip', 'M20 26 44 50 20 74M52 26 76 50 52 74', 14)
    a = A('lock')
    a.raw(line('M28 46V32C28 18 36 11 48 11C60 11 68 18 68 32V46', '#C8D3EA', 10, 1, 'butt')
        + line('M30 40V32C30 22 35 15 44 14', '#FFFFFF', 3, .8),
        sil=line('M28 46V32C28 18 36 11 48 11C60 11 68 18 68 32V46', INK, 19, 1, 'butt'))
    a.part(R(14, 42, 68, 48, 10), GOLD, off=(-6, -6), rimw=6)
    a.raw(fill(C(48, 61, 8), INK) + line('M48 62V76', INK, 8))
    a = A('star')
    a.part(STAR(48, 50, 46, 24, 5, 8), GOLD, sh='#E2982F', off=(-4, -5), rimw=7)
    a = A('star-off')
    a.part(STAR(48, 50, 46, 24, 5, 8), '#4C3C7E', sh='#3B2C68', off=(4, 5), rim=0)
    a = A('video')
    a.part(R(6, 30, 84, 58, 9), '#8C7BD6', off=(-5, -5), rimw=5)
    a.part(P([(6, 18), (86, 6), (89, 22), (9, 34)], 4), CREAM, off=None, rim=0,
        extra=''.join(fill(f'M{x} 40 {x+12} 0H{x+25}L{x+13} 40z', INK) for x in (4, 32, 60)))
    a.part(P([(38, 42), (66, 59), (38, 76)], 4), GOLD, off=(-3, -4))
    a = A('time')
    a.part('M24 14H72C72 34 58 40 58 49C58 58 72 64 72 84H24C24 64 38 58 38 49C38 40 24 34 24 14z', '#D4F0FF',
        sh='#9CBFEB', off=(-5, 0), extra=fill('M30 30H66C64 38 54 42 48 50C42 42 32 38 30 30z', GOLD)
        + fill('M48 60C60 68 68 76 70 86H26C28 76 36 68 48 60z', GOLD))
    a.part(R(15, 4, 66, 14, 6), '#B9774A', off=(-4, -4))
    a.part(R(15, 79, 66, 14, 6), '#B9774A', off=(-4, -4))



def more_menu():
    a = A('hero')   # flexed arm = reinforcement
    a.part('M14 88C6 70 8 50 16 36C18 24 22 12 34 8C44 5 52 10 50 20C49 27 42 28 38 28C36 34 36 40 38 46C46 '
        '38 58 34 70 40C86 46 94 62 88 80C86 88 80 92 72 92H24C18 92 16 92 14 88z', '#FFC79A', sh='#E0908C',
        off=(-6, -6), rimw=7,
        extra=line('M38 46C36 54 38 60 44 64M52 58C58 50 68 50 74 56M23 21C30 24 38 23 46 18M20 30C26 32 32 31 38 28',
        '#B8616E', 3.6))
    a.part(P([(7, 60), (40, 72), (36, 96), (4, 94)], 2), CORAL, off=(-4, -2), rim=.4, sil=True)
    a = A('boss')
    a.part('M26 34C10 32 2 18 6 2C14 12 24 12 36 18z', CREAM, sh='#CDB2C9', off=(-2, -3))
    a.part('M70 34C86 32 94 18 90 2C82 12 72 12 60 18z', CREAM, sh='#CDB2C9', off=(-3, -2))
    a.part('M48 14C72 14 88 30 88 54C88 78 72 92 48 92C24 92 8 78 8 54C8 30 24 14 48 14z', CORAL, off=(-6, -6),
        rimw=6, extra=fill('M8 66C22 58 74 58 88 66V96H8z', '#B23A55', .5))
    a.raw(fill('M20 42 44 52C42 64 24 62 20 42z', '#FFE45E', 1,
        f' stroke="{INK}" stroke-width="3.4" stroke-linejoin="round"')
        + fill('M76 42 52 52C54 64 72 62 76 42z', '#FFE45E', 1,
        f' stroke="{INK}" stroke-width="3.4" stroke-linejoin="round"') + fill(C(34, 54, 3.4), INK)
        + fill(C(62, 54, 3.4), INK) + fill('M24 72C36 66 60 66 72 72C68 84 58 87 48 87C38 87 28 84 24 72z', INK)
        + fill('M31 70 36 80 41 69zM55 69 60 80 65 70z', CREAM))
    a = A('arena')
    a.part(P(star_pts(48, 34, 9, 34, 17, -90), 1), GOLD, off=None,
        extra=fill(P(star_pts(48, 34, 9, 20, 11, -90), 1), '#FFFDF0'))
    gauntlet(a, 62, .66, -20, 10, thumb=False, emblem='none')
    gauntlet(a, -62, .66, 20, 10, c='#3F86E6', k='#DDE9F7', cuff='#C8D3EA', thumb=False, emblem='none')
    a = A('raid')
    a.part(R(24, 48, 48, 44, 2), '#A99FDB', off=(-5, -3))
    a.part(P([(24, 40), (33, 40), (33, 47), (43, 47), (43, 40), (53, 40), (53, 47), (63, 47), (63, 40), (72, 40),
        (72, 56), (24, 56)], 2), '#C2BAEC', off=(0, -3))
    for x in (6, 66):
        a.part(R(x, 38, 24, 54, 3), '#B6ACE4', off=(-6, -3), extra=fill(R(x + 8, 52, 8, 15, 4), INK))
        a.part(P([(x - 4, 42), (x + 12, 10), (x + 28, 42)], 3), CORAL, off=(-7, -2))
    a.part('M38 94V76C38 68 42 64 48 64C54 64 58 68 58 76V94z', '#3A2166', off=None, rim=0,
        extra=fill(E(48, 94, 10, 12), '#FFB347'))
    a.raw(line('M48 40V14', INK, 9) + line('M48 40V14', '#C8D3EA', 3.6)
        + fill('M50 10 72 17 50 25z', GOLD, 1, f' stroke="{INK}" stroke-width="4" stroke-linejoin="round"'))
    a = A('notice')
    a.part(P([(10, 38), (34, 36), (78, 10), (84, 76), (36, 60), (12, 60)], 7), GOLD, off=(-4, -6), rimw=6,
        extra=fill(R(0, 30, 26, 40), CORAL))
    a.part(P([(24, 60), (40, 62), (46, 88), (30, 90)], 5), CORAL, off=(-3, -3))
    a.part(E(81, 43, 8, 34), '#FFE9A8', off=(-3, -2))
    a = A('calendar')
    a.part(R(8, 14, 80, 76, 10), '#FFF3D8', off=(-5, -5), extra=fill(R(0, 10, 96, 28), CORAL)
        + fill(R(0, 34, 96, 5), '#B23A55', .5))
    a.raw(''.join(line(f'M{x} 6V24', INK, 13) + line(f'M{x} 7V23', '#C8D3EA', 6) for x in (30, 66))
        + line('M30 62 43 75 67 49', INK, 13) + line('M30 62 43 75 67 49', LEAF, 8))
    a = A('book')
    a.part('M8 18C22 12 38 14 48 22C58 14 74 12 88 18V82C74 76 58 78 48 86C38 78 22 76 8 82z', PLUM, off=(-3, -4))
    a.part('M15 14C28 9 40 12 48 20V78C40 71 28 69 15 74z', '#FFF6E0', sh='#E3CDD8', off=(-4, 0), rim=.3)
    a.part('M81 14C68 9 56 12 48 20V78C56 71 68 69 81 74z', '#FFEFC9', sh='#DDBFCB', off=(-4, 0), rim=.3)
    a.raw(line('M23 30C30 28 36 29 41 32M23 42C30 40 36 41 41 44M23 54C30 52 36 53 41 56', '#C9A2B6', 3.4)
        + fill(STAR(65, 42, 13, 6.5, 5, 2), CORAL))
    a = A('achieve')
    a.part(P([(24, 46), (44, 58), (36, 94), (26, 84), (12, 88)], 2), '#3FA7F0', off=(-3, -3))
    a.part(P([(72, 46), (52, 58), (60, 94), (70, 84), (84, 88)], 2), '#3FA7F0', off=(-4, -2))
    a.part(P(star_pts(48, 38, 12, 37, 31, -90), 3), GOLD, off=(-4, -4), rimw=6, extra=fill(C(48, 38, 23), '#E2982F')
        + fill(C(48, 39, 21), '#FFDC7E'))
    a.raw(fill(STAR(48, 39, 15, 7.5, 5, 2), DGOLD))
    a = A('chest')
    a.part('M8 42C8 22 20 12 34 12H62C76 12 88 22 88 42z', '#C77A3F', off=(-4, -3), rimw=6,
        extra=fill(R(20, 8, 11, 40), GOLD) + fill(R(65, 8, 11, 40), GOLD))
    a.part(R(8, 42, 80, 44, 6), '#B0663A', off=(-5, -5), extra=fill(R(20, 40, 11, 50), '#E8AE42')
        + fill(R(65, 40, 11, 50), '#E8AE42') + fill(R(0, 42, 96, 6), '#5B2A4A', .5))
    a.part(R(38, 34, 20, 25, 5), GOLD, off=(-3, -3))
    a.raw(fill(C(48, 44, 3.6), INK) + line('M48 45V51', INK, 4))
    a = A('package')
    a.part(P([(10, 30), (48, 46), (48, 92), (10, 74)], 4), '#E9A85C', off=(-2, -2))
    a.part(P([(86, 30), (48, 46), (48, 92), (86, 74)], 4), '#C77A3F', off=None)
    a.part(P([(10, 30), (48, 14), (86, 30), (48, 46)], 4), '#FFD08A', off=None)
    a.raw(fill(STAR(48, 28, 28, 12, 5, 3), INK) + fill(STAR(48, 27, 23, 11, 5, 3), CORAL)
        + fill(STAR(46, 25, 10, 5, 5, 1), '#FFD0C4'))
    a = A('help')
    a.raw(line('M32 34C32 20 40 14 49 14C60 14 67 21 67 31C67 44 49 44 49 60', CREAM, 14)
        + fill(C(49, 82, 8.5), CREAM), sil=line('M32 34C32 20 40 14 49 14C60 14 67 21 67 31C67 44 49 44 49 60', INK,
        23) + fill(C(49, 82, 9), INK))
    a = A('skin')
    a.raw(line('M48 26C48 20 56 20 56 13C56 7 49 4 44 7', '#C8D3EA', 6),
        sil=line('M48 26C48 20 56 20 56 13C56 7 49 4 44 7', INK, 15))
    a.part('M48 24L90 54C94 58 92 64 86 64H76V90H20V64H10C4 64 2 58 6 54z', '#FF9AD0', off=(-5, -4), rimw=6,
        extra=fill('M38 30H58L48 46z', CREAM) + fill(R(14, 80, 70, 12), '#FFD3EA'))
    a = A('eye')
    a.part('M4 50C16 28 32 18 48 18C64 18 80 28 92 50C80 72 64 82 48 82C32 82 16 72 4 50z', CREAM, off=(-3, -6),
        rim=.4)
    a.part(C(48, 48, 21), '#4FB9F2', off=(-4, -4))
    a.raw(fill(C(48, 48, 10), INK) + fill(C(41, 41, 6), '#FFFFFF'))
    a = A('compose')
    r = lambda p: rot(p, 40, 48, 48)
    a.part(P(r([(42, 34), (54, 34), (55, 98), (41, 98)]), 4), '#C98A4F', off=(-3, -3))
    a.part(P(r([(16, 4, 6), (74, 4, 4), (90, 14, 4), (90, 26, 4), (74, 36, 4), (16, 36, 6)]), 5), '#B6BEDD',
        off=(-5, -5), rimw=6)
    a.raw(fill(STAR(20, 74, 15, 5, 4, 1), GOLD, 1, f' stroke="{INK}" stroke-width="4" stroke-linejoin="round"'))


def more_goods():
    a = A('gold-pile')
    for x, y in ((30, 68), (66, 68), (48, 46)):
        a.part(E(x, y+7, 25, 19), '#D88D28', off=None, rim=0)
        a.part(E(x, y, 25, 19), GOLD, sh='#E2A035', off=(-3, -3), extra=fill(E(x, y, 16, 11), '#FFDC7E'))
    a = A('battle-ticket')
    a.part('M8 26H88V40C80 42 80 56 88 58V72H8V58C16 56 16 42 8 40z', SKY, off=(-4, -5), rimw=6,
        extra=line('M66 28V70', '#FFF6E0', 4, .9, 'butt', ' stroke-dasharray="6 5"'))
    a.raw(line('M26 38 48 60M48 38 26 60', INK, 12)+line('M26 38 48 60M48 38 26 60', CREAM, 6))
    a = A('lantern')
    a.part(R(40, 2, 16, 12, 4), GOLD, off=(-2, -2))
    a.part('M26 18H70C84 34 84 60 70 76H26C12 60 12 34 26 18z', CORAL, off=(-6, -4), rimw=6,
        extra=fill('M40 10H56C62 36 62 60 56 84H40C34 60 34 36 40 10z', '#FFC27A', .8))
    a.part(R(28, 12, 40, 10, 3), GOLD, off=(-3, -3))
    a.part(R(28, 72, 40, 10, 3), GOLD, off=(-3, -3))
    a.part(P([(42, 82), (54, 82), (57, 95), (39, 95)], 2), GOLD, off=(-2, 0))
    a = A('clover')
    a.part(P([(46, 50), (53, 48), (64, 88), (56, 94)], 3), '#3F8E46', off=(-2, 0))
    for x, y in ((30, 30), (66, 30), (30, 62), (66, 62)):
        a.part(C(x, y, 20), LEAF, off=(-4, -4))
    a.raw(fill(C(48, 46, 14), LEAF)+line('M36 36 48 46 60 36M36 57 48 46 60 57', '#3F8E46', 3.4))
    a = A('cash')
    a.part(P([(14, 16), (84, 8), (90, 58), (20, 66)], 4), '#A9E86B', off=(-4, -3))
    a.part(R(6, 30, 80, 48, 6), '#5DB13B', off=(-4, -4), rimw=6, extra=fill(C(46, 54, 15), '#D9F7BE'))
    a.raw(fill(STAR(46, 54, 11, 5.5, 5, 2), '#2B6B35'))
    a = A('no-ads')
    a.part(R(8, 22, 80, 54, 9), '#8C7BD6', off=(-5, -5), rimw=6)
    a.part(P([(38, 34), (64, 49), (38, 64)], 4), CREAM, off=(-3, -3))
    a.raw(line('M12 86 84 12', INK, 18)+line('M12 86 84 12', CORAL, 10))


GOODS = {  # goods kind -> icon
    100001: 'diamond', 100002: 'diamond', 100003: 'diamond', 100010: 'gold-pile', 100011: 'gold', 100012: 'soul',
    100013: 'relic-stone', 100014: 'protein', 100015: 'ticket', 100016: 'relic', 100031: 'battle-ticket',
    100032: 'battle-coin', 100041: 'ring', 100042: 'crystal', 100101: 'event', 100102: 'lantern', 100103: 'clover',
    100201: 'cash', 100202: 'no-ads', 100203: 'no-ads', 100204: 'no-ads',
}

for section in (goods, stats, menu, controls, more_menu, more_goods):
    section()
for name, art in ICONS.items():
    SYMS['_icon-'+name] = art.svg()


def draw():
    sheet = [sprite(name, use('_icon-'+name), (96, 96)) for name in ICONS]
    sheet += [sprite(str(kind), use('_icon-'+name), (96, 96)) for kind, name in GOODS.items()]
    write('interface/icons', sheet, SHARED | SYMS)
