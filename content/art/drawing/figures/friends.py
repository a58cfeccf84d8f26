"""More friends: animals and things that make themselves useful. They look to the right."""
from figures.creature import Creature
from ink.pencil import *

FRIEND = {'folder': 'companions', 'size': .0082}
BASE = {'blush': ('#F08A78', '#F08A78', '#F08A78'), 'iris': ('#3E8FE0', '#27568F', '#8FD3F0'),
    'beak': ('#FFB02E', '#C96A2B', '#FFE08A'), 'cream': ('#FFF6E0', '#D3B8CC', '#FFFFFF'),
    'red': ('#FF6B57', '#B03A5A', '#FFA88A'), 'blue': ('#4F9FE0', '#2F5FA8', '#B6E0FF'),
    'dark': ('#4A2E5E', '#2E1B45', '#7E5B97')}


def eyes(p, x, y, r, gap=2.5, iris='iris', far=.8):
    """Two big friendly eyes, the near one first."""
    for cx, k, i in ((x, 1, 'near'), (x+r*gap, far, 'far')):
        rx, ry = r*k, r*1.2
        p.piece(ellpts(cx, y, rx, ry), 'white', id='eye-'+i, sh=None, rim=0, ink=False, lw=4.5,
            inner=[ell(cx+rx*.16, y+ry*.06, rx*.72, ry*.76, 'k'), ell(cx+rx*.16, y+ry*.38, rx*.5, ry*.4, iris),
            ell(cx-rx*.16, y-ry*.3, rx*.3, ry*.28, 'white'), ell(cx+rx*.42, y+ry*.46, rx*.16, ry*.15, 'white')])


def drumlin():
    """A goose who drums the others on."""
    m = Creature('drumlin', 'Drumlin', BASE | {'feather': ('#FFFFFF', '#C9C6E4', '#FFFFFF'),
        'coat': ('#E0446A', '#8A2456', '#FF9AB4')}, height=330, face=(52, -236, 64), **FRIEND)
    for name, x in (('foot-far', 22), ('foot-near', -26)):
        m.part(name, x, -20).piece('-8,-24! 8,-24! 8,0 34,10 38,20! -24,20! -14,4', 'beak', sh=(5, 5), rim=3)
    m.part('tail', -74, -96, sway=8).piece('20,16 -20,4 -54,-30! -24,-26 -36,-54! 0,-36 24,-16', 'feather', sh=(5, 7))
    p = m.part('body', 0, -36)
    p.piece('-78,-20 -84,-70 -50,-112 10,-120 60,-96 74,-50 56,-6 10,10 -46,6', 'feather', id='belly', sh=(13, 13),
        rim=5)
    p.piece('-80,-60 -50,-112 10,-120 60,-96 72,-56! 40,-44 0,-40 -50,-44', 'coat', id='coat', sh=(10, 10), rim=4)
    p.raw(ell(30, -72, 6, 6, 'gold'), ell(34, -94, 6, 6, 'gold'))
    p = m.part('head', 34, -130)
    p.piece('-30,14 -24,-40 -30,-80 -22,-122 10,-142 44,-128 52,-96 34,-66 26,-30 30,14', 'feather', id='neck',
        sh=(9, 9), rim=5)
    p.piece('46,-112 84,-108 104,-92! 80,-80 44,-84', 'beak', id='beak', sh=(4, 6), rim=3)
    eyes(p, 8, -104, 12, 2.4)
    p.raw(ell(-4, -82, 8, 6, 'blush'))
    p = m.part('hat', 42, -282, 4, sway=2)
    p.piece('-36,10! -32,-56! 32,-60! 36,10! 0,18', 'coat', id='shako', sh=(9, 8), rim=4)
    p.piece('-40,6 0,16 44,4 60,14 20,28 -34,22', 'dark', id='visor', sh=None, rim=2)
    p.piece('-8,-56 -16,-84 0,-104 16,-84 8,-56', 'gold', id='plume', sh=(4, 5), rim=3)
    p = m.part('drum', 56, -84)
    p.piece('-44,-26! 44,-26! 40,36 0,46 -40,36', 'red', id='drum', sh=(10, 8), rim=4)
    p.raw(line('-40,-20! -20,38! 0,-16! 20,38! 40,-20!', extra='stroke-width="4"'))
    p.piece(ellpts(0, -28, 46, 14), 'cream', id='skin', sh=(4, 4), rim=3)
    for name, x, turn in (('stick-far', 84, 26), ('stick-near', 14, -16)):
        p = m.part(name, x, -150, turn)
        p.piece('-4,40! 4,40! 4,-20! -4,-20!', 'wood', id='stick', sh=None, rim=0)
        p.piece(ellpts(0, 44, 9, 8), 'wood', id='knob', sh=(2, 3), rim=2)
        p.piece('-34,-20 -20,-40 16,-36 22,-14 4,0 -18,0', 'feather', id='wing', sh=(5, 7), rim=3)
    return m


def grindle():
    """A mole with a barrel organ."""
    m = Creature('grindle', 'Grindle', BASE | {'fur': ('#7E6AA0', '#4E3F74', '#B4A2D4'),
        'snout': ('#FFB6B0', '#D0758A', '#FFE0DA'), 'organ': ('#C77A3F', '#84454A', '#F2B07A')}, height=260,
        face=(22, -168, 84), **FRIEND)
    for name, x in (('foot-far', 20), ('foot-near', -30)):
        m.part(name, x, -14).piece('-28,14! -30,0 -12,-14 16,-14 32,0 34,14!', 'snout', sh=(5, 5), rim=3)
    p = m.part('body', -10, -20)
    p.piece('-80,0 -92,-70 -76,-150 -20,-190 44,-176 76,-130 84,-60 70,0 0,12', 'fur', id='fur', sh=(14, 14), rim=6)
    p.piece('-78,-60 -30,-40 30,-44 80,-64 82,-34 30,-14 -30,-12 -84,-30', 'red', id='scarf', sh=(5, 9), rim=4)
    p = m.part('head', 10, -146)
    for x in (14, 54):
        p.raw(f'<circle cx="{x}" cy="-20" r="19" fill="#FFFFFF" fill-opacity=".9" stroke="{INK}" '
            f'stroke-width="10"/><circle cx="{x}" cy="-20" r="19" fill="none" stroke="#F6C453" '
            f'stroke-width="4"/>', ink(f'{x-9},-18 {x},-26 {x+9},-18', 6))
    p.piece('34,2 60,-10 92,0 96,20 70,32 40,24', 'snout', id='snout', sh=(6, 8), rim=4)
    p.piece(ellpts(92, 6, 13, 11), 'red', id='nose', sh=(3, 4), rim=2)
    p.raw(ink('40,36 56,42 70,36', 5), ell(2, 10, 9, 6, 'blush'))
    p = m.part('hat', -8, -212, -8, sway=2)
    p.piece('-62,14 -50,-6 -44,-60! 34,-66! 46,-10 66,8 30,22 -30,24', 'dark', id='hat', sh=(9, 9), rim=4)
    p.piece('-50,-12 0,0 46,-14 48,4 0,16 -54,4', 'gold', id='band', sh=(4, 5), rim=2, ink=False)
    p = m.part('organ', 96, -58)
    p.piece('-60,-40! 60,-40! 60,44! -60,44!', 'organ', id='box', sh=(14, 10), rim=5)
    for i, x in enumerate((-44, -24, -4, 16, 36)):
        p.piece(f'{x-8},-40! {x-8},{-54-i%3*9}! {x+9},{-54-i%3*9}! {x+9},-40!', 'gold', id=f'pipe{i}', sh=(4, 0),
            rim=2)
    p.piece(ellpts(0, 4, 20, 20), 'cream', id='rose', sh=(4, 4), rim=3, ink=False)
    p.raw(ink('-12,4 12,4', 5), ink('0,-8 0,16', 5))
    p = m.part('crank', 158, -62)
    p.piece('-6,-6! 34,-6! 34,6! -6,6!', 'tin', id='bar', sh=None, rim=2)
    p.piece('24,-6! 38,-6! 38,28! 24,28!', 'wood', id='grip', sh=(3, 3), rim=2)
    p = m.part('arm-near', 18, -74)
    p.piece('-24,-16 4,-24 40,-10 60,10 50,34 20,32 -14,18', 'fur', id='arm', sh=(6, 9), rim=4)
    p.piece('44,2 70,4 76,26 54,40 36,28', 'snout', id='hand', sh=(4, 6), rim=3)
    return m


def plumb():
    """A heron who finds weak spots with plumb line and spyglass."""
    m = Creature('plumb', 'Plumb', BASE | {'feather': ('#8FA8D8', '#56699E', '#D0E0FA'),
        'vest': ('#F6A04A', '#B05E3A', '#FFD6A0')}, height=390, face=(66, -326, 66), **FRIEND)
    for name, x in (('leg-far', 18), ('leg-near', -18)):
        p = m.part(name, x, -120)
        p.piece('-6,-10! 6,-10! 6,100! -6,100!', 'beak', id='shin', sh=(3, 0), rim=2)
        p.piece('-20,120! -10,100 12,100 42,114 44,120!', 'beak', id='toes', sh=(3, 4), rim=2)
    m.part('tail', -64, -160, sway=6).piece('20,20 -30,14 -80,36! -60,0 -90,-10! -30,-24 20,-20', 'feather',
        sh=(6, 8))
    p = m.part('body', 0, -112)
    p.piece('-70,-20 -76,-70 -40,-108 20,-110 60,-80 64,-30 30,4 -30,8', 'feather', id='trunk', sh=(12, 12), rim=5)
    p.piece('-20,-106 20,-110 60,-80 62,-34 40,-8 0,-4 -10,-50', 'vest', id='vest', sh=(8, 9), rim=4, ink=False)
    p.raw(ell(30, -60, 5, 5, 'gold'), ell(32, -36, 5, 5, 'gold'))
    p = m.part('head', 34, -206)
    p.piece('-20,20 -8,-30 -22,-80 -14,-126 16,-146 48,-134 54,-106 34,-84 24,-40 26,20', 'feather', id='neck',
        sh=(8, 8), rim=5)
    p.piece('46,-126 100,-116 158,-106! 100,-98 46,-96', 'beak', id='beak', sh=(4, 7), rim=3)
    p.piece('-6,-136 -50,-146 -92,-134! -56,-160 -10,-156', 'dark', id='crest', sh=(4, 5), rim=2)
    eyes(p, 16, -114, 13, 2.1)
    p.raw(ell(6, -92, 8, 5, 'blush'))
    p = m.part('helmet', 46, -366, 6)
    p.piece('-44,10 -36,-26 0,-42 34,-28 46,8 66,16 20,24 -40,22', 'gold', sh=(8, 9), rim=4)
    p = m.part('plumb-line', 92, -170, sway=12)
    p.raw(f'<path d="M0 0V96" stroke="{INK}" stroke-width="7"/><path d="M0 0V96" stroke="#FFF6E0" stroke-width="3"/>')
    p.piece('-13,94! 13,94! 10,120 0,140! -10,120', 'red', sh=(4, 4), rim=3)
    p = m.part('wing-near', -14, -186, sway=2)
    p.piece('-20,-14 20,-22 80,-6 114,16! 84,24 60,36! 34,40 0,34', 'feather', sh=(8, 10), rim=4)
    return m


def smudge():
    """A cat drawn in chalk."""
    m = Creature('smudge', 'Smudge', BASE | {'chalk': ('#F4F0FF', '#B9B0DA', '#FFFFFF'),
        'tint': ('#8CD0F0', '#5A94C8', '#D6F2FF'), 'rose': ('#FFB0C4', '#D0758A', '#FFE0E8')}, height=230,
        face=(32, -122, 80), **FRIEND)
    p = m.part('tail', -70, -50, sway=10)
    p.piece('20,14 -16,16 -50,-10 -60,-60 -40,-106! -26,-70 -22,-30 10,-14', 'chalk', sh=(6, 8), rim=4)
    p.piece('-60,-60 -56,-90 -40,-108! -28,-78 -30,-56', 'tint', id='tip', sh=(4, 5), rim=2, ink=False)
    for name, x in (('leg-far', 40), ('leg-hind', -44)):
        m.part(name, x, -26).piece('-20,-24 18,-24 18,8 32,16 32,26! -22,26! -22,6', 'chalk', sh=(6, 6), rim=3)
    p = m.part('body', -8, -34)
    p.piece('-70,-8 -76,-50 -40,-82 10,-88 56,-70 64,-30 44,6 -30,10', 'chalk', sh=(12, 12), rim=5)
    p.raw(*(ink(f'{x},-82 {x-8},-60 {x},-44', 8, 'both', 'tint-s') for x in (-40, -14, 12)))
    m.part('leg-near', 22, -28).piece('-20,-30 18,-28 18,8 34,18 34,28! -22,28! -22,6', 'chalk', sh=(7, 6), rim=4)
    p = m.part('head', 36, -98)
    p.piece('-64,0 -72,-44 -66,-104! -28,-82 22,-82 60,-108! 68,-46 60,-2 20,24 -30,24', 'chalk', id='skull',
        sh=(12, 12), rim=6)
    p.piece('-58,-56! -58,-90! -34,-74!', 'rose', id='ear1', sh=None, rim=0, ink=False, lw=3)
    p.piece('34,-76! 54,-94! 56,-58!', 'rose', id='ear2', sh=None, rim=0, ink=False, lw=3)
    eyes(p, -14, -30, 17, 2.6)
    p.raw(ell(-40, -6, 10, 6, 'blush'), ell(54, -8, 7, 5, 'blush'), shape('4,-8! 20,-10! 12,0!', 'rose'),
        ink('-4,6 6,10 12,2 20,10 30,4', 4.5), ink('-50,-2 -78,-8', 4, 'out'), ink('-50,6 -76,12', 4, 'out'))
    p = m.part('chalk-stick', 92, -40, 30)
    p.piece('-8,-40! 8,-40! 8,30! -8,30!', 'rose', sh=(4, 3), rim=3)
    return m


def scrape():
    """A cricket with a fiddle."""
    m = Creature('scrape', 'Scrape', BASE | {'shell': ('#8FC94A', '#4A8A4E', '#D6F48A'),
        'fiddle': ('#C9693E', '#853C46', '#F5A878'), 'coat': ('#4B3A7E', '#2E2050', '#8C7BC0')}, height=310,
        face=(18, -216, 76), **FRIEND)
    for name, x, k in (('leg-far', 20, 1), ('leg-hind', -50, 1)):
        m.part(name, x, -70).piece('-10,-20 12,-20 10,20 8,52 30,62 30,70! -12,70! -8,40 -14,10', 'shell', sh=(4, 5),
            rim=3)
    m.part('leg-near', -60, -110).piece('20,30 -20,-30 -50,-70 -30,-80 0,-40 34,16! 10,60 -6,110! -24,104 0,50',
        'shell', sh=(6, 8), rim=4)
    p = m.part('body', -6, -70)
    p.piece('-60,0 -70,-50 -40,-110 10,-124 46,-100 54,-40 40,10 0,22 -40,16', 'coat', id='coat', sh=(12, 12), rim=5)
    p.piece('10,-120 46,-100 54,-40 36,0! 20,-50', 'cream', id='shirt', sh=(5, 6), rim=3, ink=False)
    p = m.part('head', 14, -190)
    p.piece('-54,0 -60,-44 -30,-84 20,-86 58,-54 60,-10 30,18 -24,18', 'shell', id='skull', sh=(12, 12), rim=6)
    eyes(p, -2, -34, 18, 2.3)
    p.raw(ell(-28, -6, 10, 6, 'blush'), ink('4,2 20,8 36,0', 5))
    p = m.part('feelers', 10, -270, sway=9)
    p.piece('-10,6 -16,-30 -60,-60 -104,-56! -62,-74 -6,-42 0,6', 'shell', id='a', sh=None, rim=0)
    p.piece('14,6 30,-36 74,-64 112,-52! 80,-76 22,-50 6,6', 'shell', id='b', sh=None, rim=0)
    p = m.part('fiddle', 58, -150, -24)
    p.piece('-40,0 -40,-26 -20,-34 0,-26 20,-34 44,-22 44,22 20,34 0,26 -20,34 -40,26', 'fiddle', id='box', sh=(7, 8),
        rim=4)
    p.piece('36,-7! 110,-5! 110,5! 36,7!', 'dark', id='neck', sh=None, rim=2)
    p.raw(line('-24,-4! 108,-2!', extra='stroke-width="2"'), ink('0,-18 6,-10', 4), ink('0,18 6,10', 4))
    p = m.part('bow', 72, -144, 74)
    p.piece('-70,-4! 70,-4! 70,4! -70,4!', 'wood', id='stick', sh=None, rim=0)
    p = m.part('arm-near', -16, -160)
    p.piece('-16,-14 14,-18 60,-8 84,-14 92,4 70,14 20,16 -10,10', 'shell', sh=(5, 8), rim=4)
    return m


def trundle():
    """A hedgehog with a tea cart."""
    m = Creature('trundle', 'Trundle', BASE | {'quill': ('#B5835A', '#74484E', '#E9BE8E'),
        'fur': ('#FFE9CC', '#DDB0A0', '#FFFFFF'), 'tea': ('#5FBFB0', '#2F7E8A', '#B6F0E4')}, height=230,
        face=(-4, -84, 76), **FRIEND)
    for name, x in (('foot-far', -20), ('foot-near', -70)):
        m.part(name, x, -14).piece('-22,14! -24,0 -8,-12 12,-12 26,0 28,14!', 'fur', sh=(5, 5), rim=3)
    p = m.part('body', -50, -20)
    p.piece('-70,0 -96,-20! -78,-40 -108,-66! -82,-80 -98,-114! -64,-116 -66,-150! -30,-136 -14,-164! 10,-134 '
        '44,-150! 44,-110 60,-60 54,0 0,12', 'quill', id='quills', sh=(12, 13), rim=5)
    p.raw(*(ink(f'{x},{y} {x-8},{y-14}', 5.5) for x, y in ((-50, -50), (-30, -90), (-60, -84), (-10, -110),
        (-30, -40))))
    p.piece('-16,0 -20,-60 6,-96 44,-98 70,-64 66,-10 30,8', 'fur', id='face', sh=(8, 9), rim=4)
    p = m.part('head', -24, -72)
    eyes(p, 6, -18, 15, 2.2)
    p.piece(ellpts(46, 6, 12, 10), 'dark', id='nose', sh=(3, 4), rim=2)
    p.raw(ell(-8, 8, 9, 6, 'blush'), ink('16,20 28,26 40,20', 5))
    m.part('cap', -46, -168, -8, sway=2).piece('-40,10 -46,-16 -20,-40 20,-40 44,-16 40,10 0,18', 'tea', sh=(8, 9),
        rim=4)
    p = m.part('cart', 102, -50)
    p.piece('-50,-36! 74,-36! 66,20! -42,20!', 'red', id='box', sh=(10, 8), rim=5)
    p.piece('-60,-52! 84,-52! 84,-36! -60,-36!', 'cream', id='top', sh=(6, 6), rim=3)
    p.piece('-30,-52 -40,-84 -20,-104 20,-104 40,-84 30,-52', 'tea', id='pot', sh=(9, 9), rim=4)
    p.piece('34,-76 58,-84 66,-104! 76,-96 66,-70 38,-58', 'tea', id='spout', sh=(4, 5), rim=3)
    p.piece(ellpts(0, -108, 9, 8), 'gold', id='knob', sh=(2, 3), rim=2)
    p.raw('<path d="M66 -116q-10 -14 0 -26t0 -24" fill="none" stroke="#FFFFFF" stroke-width="7" '
        'stroke-linecap="round" opacity=".8"/>')
    for name, x in (('wheel-near', 76), ('wheel-far', 142)):
        p = m.part(name, x, -24)
        p.piece(ellpts(0, 0, 25, 25), 'wood', id='tyre', sh=(5, 5), rim=3)
        p.piece(ellpts(0, 0, 9, 9), 'gold', id='hub', sh=(2, 2), rim=2, ink=False)
    m.part('arm-near', -4, -54).piece('-14,-10 10,-14 44,-4 52,8 40,20 6,16 -12,10', 'fur', sh=(4, 7), rim=4)
    return m


def kettles():
    """Hob and Nob, who boil over in turns."""
    m = Creature('kettles', 'Hob and Nob', BASE | {'hob': ('#E0614F', '#8F2E55', '#FFA88A'),
        'nob': ('#4FA8D8', '#2F689E', '#B6E8FF')}, height=220, face=(-50, -84, 78), **FRIEND)
    for who, x, s in (('nob', 70, 1), ('hob', -60, 1)):
        for i, dx in enumerate((-24, 24)):
            m.part(f'foot-{who}{i}', x+dx, -12).piece('-20,12! -22,-2 -6,-12 10,-12 24,-2 26,12!', 'dark', sh=(4, 5),
                rim=3)
        p = m.part(who, x, -22)
        p.piece('56,-70 84,-80 96,-108! 112,-96 100,-60 60,-44', who, id='spout', sh=(5, 7), rim=4)
        p.piece('-62,0 -74,-50 -54,-104 0,-120 54,-104 74,-50 62,0 0,14', who, id='pot', sh=(14, 14), rim=6)
        p.piece('-44,-108 0,-98 44,-108 36,-128 0,-138 -36,-128', 'tin', id='lid', sh=(6, 7), rim=4)
        p.piece(ellpts(0, -144, 11, 10), 'gold', id='knob', sh=(3, 3), rim=2)
        eyes(p, -6, -58, 15, 2.3)
        p.raw(ell(-34, -34, 9, 6, 'blush'), ink('-2,-26 14,-18 30,-26', 6))
        p.rawink('<path d="M-56 -90C-80 -170 80 -170 56 -90" fill="none" stroke-width="20"/>')
        p.paint.insert(0, f'<path d="M-56 -90C-80 -176 80 -176 56 -90" fill="none" stroke="{INK}" '
            f'stroke-width="17"/><path d="M-56 -90C-80 -176 80 -176 56 -90" fill="none" stroke="#C58A52" '
            f'stroke-width="9"/>')
    return m


def gusty():
    """A weathercock who left his roof."""
    m = Creature('gusty', 'Gusty', BASE | {'copper': ('#E8925A', '#9C4C58', '#FFCFA0'),
        'patina': ('#5FBFB0', '#2F7E8A', '#B6F0E4')}, height=310, face=(52, -212, 74), **FRIEND)
    p = m.part('leg-pole', 0, -20)
    p.piece('-7,20! 7,20! 7,-90! -7,-90!', 'tin', id='pole', sh=(4, 0), rim=2)
    p.piece('-46,-52! 46,-52! 46,-42! -46,-42!', 'tin', id='bar', sh=None, rim=2)
    p.piece('40,-64! 72,-47! 40,-30!', 'red', id='arrow', sh=(3, 4), rim=2)
    p.piece('-70,-60! -40,-47! -70,-34!', 'red', id='tail', sh=(3, 4), rim=2)
    p = m.part('tail', -44, -150, sway=8)
    p.piece('20,30 -20,20 -70,-10 -90,-70! -56,-50 -60,-110! -26,-70 -14,-120! 12,-60 30,-20', 'patina', sh=(9, 12),
        rim=5)
    p.raw(ink('0,10 -40,-20 -66,-52', 5), ink('6,0 -20,-50 -34,-84', 5))
    p = m.part('body', 0, -100)
    p.piece('-66,-20 -70,-60 -30,-80 20,-84 56,-110 66,-60 50,-10 10,10 -30,8', 'copper', id='trunk', sh=(12, 13),
        rim=5)
    m.part('wing-near', -16, -142, sway=4).piece('20,-20 -10,-26 -60,-4 -84,26! -44,26 -56,50! -14,40 20,20',
        'patina', sh=(7, 10), rim=4)
    p = m.part('head', 46, -186)
    p.piece('-34,20 -40,-30 -20,-64 16,-70 44,-50 46,-16 30,20 0,30', 'copper', id='skull', sh=(9, 10), rim=5)
    p.piece('-20,-60 -30,-90 -10,-84 -4,-110 14,-88 32,-106 34,-76 46,-62 20,-60', 'red', id='comb', sh=(6, 7), rim=4)
    p.piece('40,-34 82,-24! 42,-10', 'beak', id='beak', sh=(3, 5), rim=3)
    p.piece('24,-4 40,-6 46,18 32,30 22,16', 'red', id='wattle', sh=(4, 5), rim=3)
    eyes(p, 2, -28, 13, 2.1)
    p.raw(ell(-14, -6, 8, 5, 'blush'))
    return m


def inkling():
    """A squid who writes down everything."""
    m = Creature('inkling', 'Inkling', BASE | {'skin': ('#8A6AE0', '#5236A0', '#C9B4FF'),
        'spot': ('#5FE0D0', '#2E9AA8', '#C0FFF4')}, height=280, face=(4, -124, 92), **FRIEND)
    for i, (x, a) in enumerate(((-58, 14), (-28, 5), (8, -3), (42, -10), (68, -20))):
        p = m.part(f'leg-{i}', x, -74, a, sway=6)
        p.piece('-16,-16 16,-16 16,20 8,50 22,66 12,76 -8,68 -10,40 -16,16', 'skin', sh=(5, 6), rim=3)
    p = m.part('body', 0, -70)
    p.piece('-76,10 -84,-40 -66,-100 -34,-150! -70,-156 -40,-190 0,-214! 44,-188 74,-152! 38,-148 70,-96 '
        '86,-36 76,12 30,26 -30,26', 'skin', id='mantle', sh=(15, 14), rim=6,
        inner=[ell(-44, -110, 10, 8, 'spot'), ell(-24, -134, 7, 6, 'spot'), ell(56, -90, 8, 7, 'spot')])
    p = m.part('head', 0, -82)
    eyes(p, -12, -30, 21, 2.5)
    p.raw(ell(-50, -2, 12, 7, 'blush'), ell(62, -4, 9, 6, 'blush'), ink('4,6 18,14 32,6', 6))
    p = m.part('quill', 110, -110, 22)
    p.piece('-6,60! 4,30 -14,-40 10,-100 40,-120! 44,-60 26,0 8,34', 'white', sh=(6, 8), rim=4)
    p.raw(ink('0,40 14,-30 34,-104', 5))
    m.part('arm-near', 66, -70).piece('-20,-14 10,-18 40,-34 60,-30 56,-10 30,6 0,18', 'skin', sh=(5, 7), rim=4)
    return m


def rakely():
    """A crab with rakes instead of claws."""
    m = Creature('rakely', 'Rakely', BASE | {'shell': ('#FF8E5E', '#C04A54', '#FFD0A8'),
        'belly': ('#FFE3BF', '#D9A49A', '#FFF8E8')}, height=200, face=(4, -120, 92), **FRIEND)
    for i, (x, s) in enumerate(((-84, -1), (-54, -1), (54, 1), (84, 1))):
        m.part(f'leg-{i}', x, -40).piece(f'{-10*s},-14 {16*s},-12 {44*s},10 {46*s},40! {34*s},22 {6*s},14', 'shell',
            sh=(4, 5), rim=3)
    for name, x, turn in (('rake-far', 120, 24), ('rake-near', -110, -24)):
        p = m.part(name, x, -90, turn, sway=2)
        p.piece('-7,40! 7,40! 7,-70! -7,-70!', 'wood', id='shaft', sh=(3, 0), rim=2)
        p.piece('-48,-66! 48,-66! 48,-78! 44,-104! 34,-104! 32,-82! 16,-82! 14,-104! 4,-104! 2,-82! -12,-82! '
            '-14,-104! -24,-104! -26,-82! -38,-82! -40,-104! -50,-104!', 'tin', id='head', sh=(4, 5), rim=3)
        p.piece('-24,30 -20,0 4,-10 26,4 24,34 0,46', 'shell', id='claw', sh=(5, 7), rim=4)
    p = m.part('body', 0, -30)
    p.piece('-110,-20 -100,-70 -50,-104 0,-110 50,-104 100,-70 110,-20 60,12 0,18 -60,12', 'shell', id='shell',
        sh=(15, 14), rim=6, inner=[shape('-120,-6 -50,4 0,8 60,2 120,-8 120,40 -120,40', 'belly')])
    for x in (-24, 30):
        p.piece(f'{x-7},-100! {x+7},-100! {x+6},-130! {x-6},-130!', 'shell', id=f'stalk{x+99}', sh=None, rim=0)
    p = m.part('head', 0, -150)
    eyes(p, -24, -14, 21, 2.55, far=.95)
    p.rawink(*(f'<ellipse cx="{x}" cy="-14" rx="21" ry="25"/>' for x in (-24, 30)))
    p = m.part('smile', 0, -68)
    p.piece('-26,-4! 4,2 36,-6! 24,16 4,22 -16,16', 'maw', sh=None, rim=0, ink=False, lw=4,
        inner=[ell(6, 20, 14, 7, 'tongue')])
    p.raw(ell(-56, 0, 12, 7, 'blush'), ell(64, -2, 12, 7, 'blush'))
    return m


def north():
    """An old whale who always knows the way."""
    m = Creature('north', 'Old North', BASE | {'whale': ('#4F7FC0', '#2E4E8A', '#A8CCF4'),
        'belly': ('#F4F0FF', '#B9B0DA', '#FFFFFF')}, height=300, face=(70, -120, 88), **FRIEND)
    p = m.part('tail', -120, -120, sway=5)
    p.piece('40,40 -20,30 -60,-10 -70,-50 -120,-70 -110,-100! -70,-92 -50,-120! -20,-100 -30,-50 0,-10 40,-10',
        'whale', sh=(9, 11), rim=5)
    p = m.part('body', 0, -80)
    p.piece('-140,-20 -120,-90 -50,-140 40,-150 120,-110 150,-40 130,30 60,60 -40,56 -110,30', 'whale', id='trunk',
        sh=(18, 18), rim=7, inner=[shape('-150,20 -60,20 40,10 160,-30 170,90 -150,90', 'belly'),
        *(ink(f'{x},24 {x+14},50', 5, 'both', 'belly-s') for x in (-60, -20, 20, 60, 100))])
    p = m.part('head', 60, -110)
    eyes(p, 0, -16, 17, 2.9)
    p.raw(ell(-30, 10, 12, 7, 'blush'), ink('-10,30 30,40 70,22', 7), ink('-22,-44 0,-54 20,-46', 8, 'both', 'belly'))
    p = m.part('spout', 0, -226, sway=4)
    p.piece('-8,10 -14,-30 -50,-50 -54,-26! -66,-60 -30,-76 0,-50 30,-76 66,-60 54,-26! 50,-50 14,-30 8,10', 'blue',
        sh=(5, 6), rim=4)
    p = m.part('compass', -40, -92)
    p.piece(ellpts(0, 0, 38, 38), 'gold', id='rim', sh=(8, 8), rim=4)
    p.piece(ellpts(0, 0, 27, 27), 'cream', id='card', sh=(4, 4), rim=2, ink=False)
    p = m.part('needle', -40, -92, 34)
    p.raw(shape('-7,0! 0,-24! 7,0!', 'red'), shape('-7,0! 0,24! 7,0!', 'tin'), ell(0, 0, 4, 4, 'k'))
    m.part('fin-near', 20, -66, sway=3).piece('-26,-16 10,-20 30,10 20,60 -6,76! -10,40 -34,10', 'whale', sh=(7, 9),
        rim=4)
    return m


def draw():
    for friend in (drumlin, grindle, plumb, smudge, scrape, trundle, kettles, gusty, inkling, rakely, north):
        friend().draw()
