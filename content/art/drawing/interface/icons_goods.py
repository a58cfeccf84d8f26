"""Icons of what the hero owns and how strong he is."""
from interface.easel import *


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
    a = A('bookmark')
    a.part('M26 4H70V90L48 72 26 90z', CORAL, off=(-6, -4), rimw=6, extra=fill(R(26, 4, 44, 12), '#FFDC7E'))
    a.raw(fill(STAR(48, 43, 17, 8.5, 5, 3), '#B23A3F')+fill(STAR(47, 41, 16, 8, 5, 3), '#FFDC7E'))
    a = A('sticker')
    a.part('M48 5C74 5 91 24 91 48C91 54 90 59 88 64L64 88C59 90 54 91 48 91C24 91 5 72 5 48C5 24 24 5 48 5z', CREAM,
        off=None, rim=0, extra=fill(C(48, 48, 34), '#5FB4F5')+fill(C(45, 45, 31), '#8FD0FF'))
    a.raw(fill(E(36, 42, 5, 8), INK)+fill(E(58, 42, 5, 8), INK)+fill('M28 56C36 62 58 62 66 56C64 74 54 79 47 79C40 79 30 74 28 56z',
        INK)+fill(E(47, 72, 10, 5), CORAL)+fill(C(26, 55, 5), '#FF9AD0', .8)+fill(C(68, 55, 5), '#FF9AD0', .8))
    a.part('M88 64C80 62 70 62 66 66C62 70 62 80 64 88z', '#D9CDE8', off=(-2, -2), rim=0)
    a = A('pressed-flower')
    a.part(P([(16, 8), (86, 14), (80, 92), (10, 86)], 3), CREAM, sh='#E4CFAE', off=(-4, -4))
    a.raw(line('M46 52C50 64 48 74 42 84', '#5E9E4C', 5)+fill('M47 72C54 60 64 60 70 64C66 74 56 78 47 72z', '#7DB85F'))
    for x, y in ((49, 22), (65, 33), (60, 52), (39, 52), (33, 33)):
        a.part(C(x, y, 10.5), '#C79BFF', off=(-2, -2), rim=0, line=3)
    a.raw(fill(C(49, 39, 9), '#E2A035')+fill(C(48, 38, 7), '#FFDC7E')
        + fill(P([(26, 74), (56, 80), (54, 90), (24, 84)], 1), '#8CE8FF', .75))
    a = A('cash')
    a.part(P([(14, 16), (84, 8), (90, 58), (20, 66)], 4), '#A9E86B', off=(-4, -3))
    a.part(R(6, 30, 80, 48, 6), '#5DB13B', off=(-4, -4), rimw=6, extra=fill(C(46, 54, 15), '#D9F7BE'))
    a.raw(fill(STAR(46, 54, 11, 5.5, 5, 2), '#2B6B35'))
    a = A('no-ads')
    a.part(R(8, 22, 80, 54, 9), '#8C7BD6', off=(-5, -5), rimw=6)
    a.part(P([(38, 34), (64, 49), (38, 64)], 4), CREAM, off=(-3, -3))
    a.raw(line('M12 86 84 12', INK, 18)+line('M12 86 84 12', CORAL, 10))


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
