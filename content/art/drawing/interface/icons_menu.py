"""Icons of menus and controls."""
from interface.easel import *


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
    a = A('spider')                 # it lives in the empty mailbox
    legs = ''.join(f'M48 58Q{48+k*24} {y-14} {48+k*40} {y+12}' for k in (-1, 1) for y in (42, 54, 66, 78))
    a.raw(line('M48 -40V30', CREAM, 2.4) + line(legs, '#8A6BD0', 5), sil=line('M48 -40V30', INK, 5) + line(legs, INK, 11))
    a.part(C(48, 58, 25), '#7B55C8', off=(-5, -5), rimw=6, extra=line('M30 78q18 8 36 0', '#B79BF0', 4))
    a.raw(fill(C(39, 54, 8.5) + C(58, 54, 8.5), '#FFFFFF', 1, f' stroke="{INK}" stroke-width="3"')
        + fill(C(41, 56, 4) + C(60, 56, 4), INK) + line('M42 69q7 6 14 0', INK, 3.4)
        + line('M31 44l10-3M66 44l-10-3', INK, 3))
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


def controls():
    def glyph(name, d, w=14, c=CREAM):
        a = A(name)
        a.raw(line(d, '#D9C3CF', w) + f'<g transform="translate(0 -2.5)">{line(d, c, w)}</g>', sil=line(d, INK, w + 9)
            + f'<g transform="translate(0 -2.5)">{line(d, INK, w + 9)}</g>')
    glyph('close', 'M24 26 72 74M72 26 24 74')
    glyph('back', 'M46 22 20 48 46 74M24 48H66C78 48 80 60 76 70')
    glyph('menu', 'M20 26H76M20 50H76M20 74H76')
    glyph('plus', 'M48 20V80M18 50H78', 17)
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


def settings():
    def speaker(name):
        a = A(name)
        a.part(P([(8, 36), (26, 36), (54, 12), (54, 84), (26, 60), (8, 60)], 5), '#8C7BD6', off=(-4, -5), rimw=6,
            extra=fill(R(0, 30, 24, 40), GOLD))
        return a

    a = A('music')
    a.part('M34 20L84 8V66C84 78 76 84 66 84C56 84 50 78 50 71C50 63 58 58 70 60V32L48 37V78C48 90 40 95 30 95C20 95 14 '
        '89 14 82C14 74 22 69 34 71z', SKY, off=(-4, -4), rimw=6)
    waves = 'M66 34C72 42 72 54 66 62M77 22C89 36 89 60 77 74'
    speaker('sound').raw(line(waves, CREAM, 8), sil=line(waves, INK, 17))
    cross = 'M66 36 88 60M88 36 66 60'
    speaker('silence').raw(line(cross, CORAL, 9), sil=line(cross, INK, 18))
    a = A('language')
    a.part(C(48, 48, 41), '#4FA3FF', off=(-6, -6), rimw=7, extra=line('M4 48H92M12 26H84M12 70H84', '#DDF2FF', 4)
        + line('M48 4C18 28 18 68 48 92M48 4C78 28 78 68 48 92M48 4V92', '#DDF2FF', 4))
    a = A('link')
    for x, y in ((34, 62), (62, 34)):
        ring = P(rot([(x-24, y-13, 13), (x+24, y-13, 13), (x+24, y+13, 13), (x-24, y+13, 13)], -45, x, y), 13)
        a.raw(line(ring, DGOLD, 12)+f'<g transform="translate(-1 -2)">{line(ring, GOLD, 9)}</g>', sil=line(ring, INK, 21))
