"""Ilvane, who looks after the tickets to the dungeons and knows every stair below the page."""
from figures.companions import SLOTS as PEOPLE, face34, skull
from figures.creature import Creature
from ink import pencil
from ink.pencil import *

SLOTS = PEOPLE | {
    'coat': ('#2F7FA6', '#1D4A78', '#86CDE8'), 'cap': ('#28608F', '#193A66', '#74B4DC'),
    'curl': ('#9A62D8', '#5B379E', '#D2ABF8'), 'lapel': ('#FFF0CE', '#D0A9A0', '#FFFFFF'),
    'bag': ('#C77A3F', '#84454A', '#F2B07A'), 'coral': ('#FF6B57', '#B03A5A', '#FFA88A'),
    'lamp': ('#FFE58A', '#FFB347', '#FFFFFF'),
}


def ilvane():
    m = Creature('ilvane', 'Ilvane', SLOTS, 'companions', height=350, size=.0076, moves='friend-moves')
    m.light('halo', (0, '#FFE58A', .75), (1, '#FFB347', 0))
    k = .82

    # The lantern swings on the far arm.
    p = m.part('lantern', 122, -128, sway=9)
    p.raw('<circle cx="2" cy="56" r="86" fill="url(#halo)"/>')
    p.piece('-5,-6! 5,-6! 5,14! -5,14!', 'gold', id='hook', sh=None, rim=1)
    p.piece('-24,24! -12,8 12,8 24,24!', 'gold', id='roof', sh=(4, 4), rim=3)
    p.piece('-24,24! 24,24! 28,78! -28,78!', 'lamp', id='glass', sh=(6, 4), rim=3,
        inner=[ell(0, 58, 9, 14, 'white'), ell(0, 62, 5, 9, 'amber')])
    p.piece('-34,76! 34,76! 28,92! -28,92!', 'gold', id='base', sh=(4, 4), rim=2)
    p = m.part('arm-far', 50, -150, -18)
    p.piece('-18,-14 4,-22 34,-10 56,8 48,32 14,32 -8,16', 'coat', id='sleeve', sh=(6, 8), rim=3)
    p.piece('44,0! 60,8! 50,36! 36,28!', 'gold', id='cuff', sh=(3, 4), rim=2, ink=False)
    p.piece('52,8 68,8 84,16 86,34 72,46 52,42 46,28', 'skin', id='fist', sh=(4, 7), rim=3)

    for name, x in (('foot-far', 34), ('foot-near', -30)):
        p = m.part(name, x, -34)
        p.piece('-24,-26 22,-26 24,0 48,10 54,34! -30,34! -30,4', 'boot', id='boot', sh=(7, 7), rim=4)
        p.piece('-26,-28! 24,-28! 24,-14! -27,-14!', 'coral', id='sock', sh=(4, 4), rim=2, ink=False)

    # Hair behind the shoulders, then the coat of her office.
    p = m.part('hair-back', 0, -182, sway=4)
    p.piece('-62,-70 -84,-30 -88,14 -66,40 -40,30 -10,44 30,34 62,44 88,18 92,-24 74,-70', 'curl', sh=(10, 12), rim=4)
    p = m.part('body', 0, -44)
    p.piece('-40,-116 0,-124 42,-116 60,-70 84,-4 92,20 44,30 -10,32 -66,28 -94,14 -82,-20 -58,-72', 'coat', id='coat',
        sh=(14, 9), rim=5)
    p.piece('-90,4 -30,16 30,16 88,4 94,22 44,32 -10,34 -66,30 -96,18', 'gold', id='hem', sh=(4, 5), rim=2, ink=False)
    p.piece('-34,-114! 8,-92! 44,-114! 34,-70 12,-58 -14,-70', 'lapel', id='lapel', sh=(6, 7), rim=3, ink=False)
    p.piece('-2,-96! 20,-96! 26,-74! 10,-62! -6,-74!', 'coral', id='bow', sh=(3, 4), rim=2, ink=False)
    for y in (-44, -20):
        p.raw(ell(12, y, 7, 7, 'gold'), ell(10, y-2, 3, 3, 'gold-l'))
    p.raw(line('-44,-104! 62,-22!', extra='stroke-width="9"'))
    p.piece('40,-40! 88,-34! 84,10! 38,6!', 'bag', id='bag', sh=(6, 6), rim=4)
    p.piece('40,-40! 88,-34! 84,-12! 62,-6! 40,-16!', 'bag', id='flap', sh=(4, 5), rim=3, ink=False)
    p.raw(ell(63, -14, 6, 6, 'gold'))

    p = m.part('head', -2, -160)
    skull(p, k=k)
    face34(p, 'iris2', 'curl-s', 'smile', True, k)
    pencil.setk(k)
    p.piece('-40,-46! -62,-60 -66,-100 -44,-142 6,-160 56,-154 86,-124 90,-92! 72,-108 56,-122 34,-104 6,-122 -8,-100 '
        '-26,-98! -24,-70', 'curl', id='fringe', sh=(7, 9), rim=4)
    pencil.setk(1)
    for cx, r in ((9, 23), (47, 19)):
        p.raw(f'<ellipse cx="{cx}" cy="-55" rx="{r}" ry="{r+1}" fill="none" stroke="{INK}" stroke-width="8"/>'
            f'<ellipse cx="{cx}" cy="-55" rx="{r}" ry="{r+1}" fill="none" stroke="#F6C453" stroke-width="3.6"/>')
    p = m.part('cap', 10, -266, 5, sway=2)
    p.piece('-64,10! -74,-22 -52,-52 0,-62 54,-54 80,-22 66,12! 0,0', 'cap', id='crown', sh=(10, 10), rim=5)
    p.piece('-66,4 0,-12 68,4 68,24 0,8 -66,22', 'gold', id='band', sh=(4, 5), rim=2, ink=False)
    p.piece('-10,10 40,6 76,18 96,34! 60,34 20,26 -14,24', 'hoof', id='visor', sh=(4, 5), rim=3)
    p.piece('-16,-38! 18,-38! 18,-30 12,-26 18,-22! 18,-14! -16,-14! -16,-22 -10,-26 -16,-30', 'coral', id='badge',
        sh=(3, 4), rim=2, ink=False)

    # A ticket is always ready in the near hand.
    p = m.part('ticket', -108, -176, -16)
    p.piece('-38,-70! 38,-70! 38,-30 26,-18 38,-6! 38,26! -38,26! -38,-6 -26,-18 -38,-30', 'coral', id='paper', sh=(7, 8),
        rim=4)
    star = ' '.join(f'{math.cos(math.radians(36*i-90))*r:.0f},{math.sin(math.radians(36*i-90))*r-22:.0f}!'
        for i in range(10) for r in ((24, 11)[i % 2],))
    p.piece(star, 'amber', id='star', sh=(3, 4), rim=2, ink=False)
    p = m.part('arm-near', -52, -150)
    p.piece('20,-14 -4,-24 -34,-20 -58,-14 -56,18 -20,34 14,18', 'coat', id='sleeve', sh=(6, 9), rim=4)
    p.piece('-46,-24! -62,-16! -58,20! -44,18!', 'gold', id='cuff', sh=(3, 4), rim=2, ink=False)
    p.piece('-54,-20 -76,-24 -88,-8 -82,14 -64,20 -52,10', 'skin', id='fist', sh=(5, 8), rim=4)
    p.raw(ink('-86,-8 -74,-6 -66,-8', 4, 'out'), ink('-84,4 -73,5 -66,3', 4, 'out'))
    return m


def draw():
    ilvane().draw()
