"""What the dungeons give the hero to strike: it breaks in steps."""
import math

from figures.bosses import SLOTS
from figures.creature import Creature, eye, ouch
from ink.pencil import *


def relicstone():
    """Four states of one stone; what it hid comes out in the third."""
    m = Creature('relicstone', 'Relic Stone', SLOTS, height=230, size=.016, shadow=1.1, moves='target-moves')
    m.light('relic-glow', (0, '#FFF3B0', .95), (.5, '#FFE28A', .45), (1, '#FFE28A', 0))
    for step in range(4):
        stone_step(m.part('step-0', 0, -6) if step == 0 else m.swap(f'step-{step}', instead=True), step)
    return m


def stone_step(p, step):
    R2 = lambda p, s_, i, c='rock', **k: p.piece(s_, c, id=i, **k)
    # what lies inside
    if step >= 2:
        p.raw('<ellipse cx="0" cy="-120" rx="124" ry="124" fill="url(#relic-glow)"/>')
        p.raw(*[f'<path d="M0 -120L{n(math.cos(a)*118-math.sin(a)*8)} '
            f'{n(-120+math.sin(a)*118+math.cos(a)*8)}L{n(math.cos(a)*118+math.sin(a)*8)} '
            f'{n(-120+math.sin(a)*118-math.cos(a)*8)}Z" fill="#FFF3C4" fill-opacity=".35"/>'
            for a in [math.radians(d) for d in (-160, -132, -108, -84, -60, -34, -12)]])
        p.piece('-34,-92 -46,-130 -44,-176! 44,-176! 46,-130 34,-92 14,-76 14,-50 34,-40! -34,-40! -14,-50 '
            '-14,-76', 'gold', id='cup', sh=(12, 10), rim=5, inner=[ell(-20, -140, 7, 18, 'gold-l', 6)])
        p.piece(ellpts(0, -130, 13, 15), 'patch', id='gem', sh=(4, 5), rim=3, ink=False)
    shapes = ['-102,4! -120,-60! -98,-146! -50,-206! 22,-222! 82,-186! 112,-112! 118,-40! 100,4!',
        '-102,4! -120,-60! -98,-146! -50,-206! 0,-216! 16,-186! 46,-196! 64,-160! 108,-116! 118,-40! 100,4!',
        '-104,4! -120,-60! -102,-136! -70,-150! -52,-112! -18,-122! 8,-92! 44,-108! 66,-132! 106,-110! '
        '118,-40! 100,4!', '-108,4! -118,-36! -88,-70! -60,-48! -24,-58! 10,-38! 50,-56! 84,-76! 112,-36! 104,4!'][
        step]
    inner = {0: [shape('-98,-146! -50,-206! 22,-222! 82,-186! 20,-160! -50,-140!', 'rock2'),
        shape('82,-186! 112,-112! 118,-40! 100,10! 60,10! 78,-100! 20,-160!', 'rock-s'),
        shape('-120,-60! -98,-146! -50,-140! -76,-60! -80,10! -110,10!', 'rock2', 'fill-opacity=".5"')],
        1: [shape('-98,-146! -50,-206! 0,-216! 16,-186! 46,-196! 64,-160! 20,-150! -50,-140!', 'rock2'),
        shape('64,-160! 108,-116! 118,-40! 100,10! 60,10! 78,-100! 20,-150!', 'rock-s'),
        shape('-120,-60! -98,-146! -50,-140! -76,-60! -80,10! -110,10!', 'rock2', 'fill-opacity=".5"')],
        2: [shape('-102,-136! -70,-150! -52,-112! -18,-122! 8,-92! 44,-108! 66,-132! 106,-110! 78,-92! 40,-76! '
        '4,-66! -60,-90!', 'rock2'), shape('106,-110! 118,-40! 100,10! 60,10! 78,-92!', 'rock-s')],
        3: [shape('-118,-36! -88,-70! -60,-48! -24,-58! 10,-38! 50,-56! 84,-76! 112,-36! 70,-34! 10,-18! -50,-26!',
        'rock2'), shape('112,-36! 104,10! 64,10! 70,-34!', 'rock-s')]}[step]
    p.piece(shapes, 'rock', id='block', sh=None, rim=5, inner=inner)
    # carved face
    if step < 3:
        y = (-104, -100, -58)[step]
        for x, a, i in ((-46, 18, 'l'), (26, -18, 'r')):
            t = math.tan(math.radians(a if step < 2 else -a*.8))*24
            p.piece(f'{x-24},{y-14-t:.0f}! {x+24},{y-14+t:.0f}! {x+16},{y+14} {x-16},{y+14}', 'hoof', id='eye-'+i,
                sh=None, rim=0, ink=False, inner=[ell(x-3, y+1, 9, 9, 'rune-s'), ell(x-3, y+1, 5, 5, 'rune')])
        if step == 0:
            p.raw(ink('-60,-52 -30,-66 0,-54 34,-68', 8))
        elif step == 1:
            p.piece('-46,-50! -10,-62 26,-52! 20,-34 -10,-30 -40,-36', 'hoof', id='mouth', sh=None, rim=0, ink=False)
        else:
            p.piece(ellpts(-10, -18, 15, 11), 'hoof', id='mouth', sh=None, rim=0, ink=False)
    if step < 2:
        p.raw('<path d="M86 -96L102 -84L92 -66L78 -78L84 -50" fill="none" stroke="#453A78" stroke-width="7" '
            'stroke-linejoin="round" stroke-linecap="round"/>',
            '<path d="M86 -96L102 -84L92 -66L78 -78L84 -50" fill="none" stroke="#5FF5E0" stroke-width="3" '
            'stroke-linejoin="round" stroke-linecap="round"/>')
    # moss
    if step < 2:
        p.piece('-96,-152 -70,-188 -46,-212 0,-226 30,-222! 20,-200 -4,-206 -14,-186 -34,-196 -46,-168 '
            '-66,-176 -78,-150', 'moss', id='moss', sh=(5, 7), rim=4)
    else:
        p.piece('-122,-40 -114,-66 -100,-88! -86,-70 -92,-54 -82,-36 -102,-40 -108,-20', 'moss', id='moss', sh=(4, 6),
            rim=3)
    cr = {0: [], 1: ['16,-186 4,-160 18,-140 2,-122', '108,-116 84,-100 88,-76 66,-60 70,-40',
        '-98,-146 -84,-126 -92,-104'], 2: ['8,-92 -2,-72 10,-50 -4,-34 6,-8', '66,-132 60,-96 76,-74 62,-50 74,-24',
        '-52,-112 -70,-92 -62,-74 -84,-56 -76,-30', '-18,-122 -24,-100'],
        3: ['-60,-48 -50,-26 -62,-6', '10,-38 2,-20 12,0', '50,-56 44,-30 56,-12']}[step]
    for c in cr:
        p.raw(ink(c, 9, 'out'))
    if step:
        bits = [(122, -6, 15), (-126, -4, 12), (96, 4, 10)]+([(-96, 6, 17), (134, 4, 11), (60, 8, 14)] if step > 1
            else [])+([(0, 10, 18), (-140, 4, 14), (-52, 10, 13)] if step > 2 else [])
        for i, (x, y, r) in enumerate(bits):
            p.piece(f'{x-r},{y+r*.6:.0f}! {x-r*.8:.0f},{y-r*.5:.0f}! {x},{y-r:.0f}! {x+r*.9:.0f},{y-r*.3:.0f}! '
                f'{x+r},{y+r*.6:.0f}!', 'rock2', id=f'bit{i}', sh=(5, 5), rim=2)


def carriage():
    """Runs away with its diamonds; panel by panel it loses its shell."""
    m = Creature('carriage', 'Runaway Carriage', {'shell': ('#5F8FE8', '#34539E', '#B6D8FF'),
        'trim': ('#F6C453', '#C27A32', '#FFF0B8'), 'glass': ('#FFE9A6', '#D9A05E', '#FFFFFF'),
        'gem': ('#BFEFFF', '#5FA8E0', '#FFFFFF'), 'dark': ('#3A2A6E', '#241A4E', '#6A58A8')}, height=330, size=.0145,
        shadow=1.9, moves='target-moves')
    for step in range(4):
        p = m.part('step-0', 0, -60) if step == 0 else m.swap(f'step-{step}', instead=True)
        p.piece('-190,-20 -196,-110 -150,-190 -60,-226 60,-226 150,-190 196,-110 190,-20 0,6', 'dark' if step > 1
            else 'shell', id='shell', sh=(24, 16), rim=7)
        if step > 0:
            for i, (x, y, r) in enumerate(((-110, -60, 30), (-50, -40, 26), (20, -60, 32), (90, -44, 28),
                (140, -70, 24), (-80, -110, 28), (-10, -116, 30), (60, -110, 26), (-40, -160, 28),
                (30, -166, 26))[:3+step*3]):
                p.piece(f'{x-r},{y-r*.2:.0f}! {x-r*.5:.0f},{y-r*.8:.0f}! {x+r*.5:.0f},{y-r*.8:.0f}! '
                    f'{x+r},{y-r*.2:.0f}! {x},{y+r}!', 'gem', id=f'gem{i}', sh=(6, 6), rim=3, ink=False, lw=4)
        if step < 2:
            for i, x in enumerate((-90, 44)[step:]):
                p.piece(f'{x-44},-80! {x-44},-150 {x},-176 {x+44},-150 {x+44},-80!', 'glass', id=f'window{i}',
                    sh=(8, 8), rim=4, ink=False, lw=6)
        if step == 0:
            p.raw(ink('-120,-130 -90,-118 -60,-128', 9), ink('20,-128 46,-118 78,-130', 9))
        if step < 3:
            p.piece('-70,-218 -50,-256 0,-270! 50,-256 70,-218 0,-208', 'trim', id='crown', sh=(8, 8), rim=4)
        p.piece('-200,-36 0,-14 200,-36 196,-4 0,20 -196,-4', 'trim', id='belt', sh=(6, 10), rim=4)
    for name, x, r in (('wheel-far', 110, 56), ('wheel-near', -110, 62)):
        p = m.part(name, x, -r+4)
        p.piece(ellpts(0, 0, r, r), 'trim', id='tyre', sh=(8, 8), rim=5)
        p.piece(ellpts(0, 0, r*.7, r*.7), 'shell', id='disc', sh=(6, 6), rim=3, ink=False)
        p.raw(*(line(f'0,0! {math.cos(a)*r*.68:.0f},{math.sin(a)*r*.68:.0f}!')
            for a in (k*math.pi/3 for k in range(6))), ell(0, 0, 11, 11, 'trim'))
    return m


def post():
    """A padded post that likes to be punched."""
    m = Creature('post', 'Punching Post', {'pad': ('#E0614F', '#8F2E55', '#FF9E86'),
        'band': ('#FFF6E0', '#D3B8CC', '#FFFFFF'), 'base': ('#7A6A9E', '#4A3E70', '#B4A8D8')}, height=560, size=.0098,
        shadow=1.5)
    p = m.part('foot', 0, -24)
    p.piece('-130,24! -120,-10 -60,-34 60,-34 120,-10 130,24!', 'base', sh=(12, 10), rim=5)
    p = m.part('body', 0, -50)
    p.piece('-24,10! -24,-40! 24,-40! 24,10!', 'wood', id='pole', sh=(8, 0), rim=3)
    p.piece('-110,-60 -120,-240 -110,-420 -60,-476 60,-476 110,-420 120,-240 110,-60 50,-30 -50,-30', 'pad', id='pad',
        sh=(28, 18), rim=8)
    for y in (-110, -400):
        p.piece(f'-120,{y} 0,{y+18} 120,{y} 120,{y+34} 0,{y+54} -120,{y+34}', 'band', id=f'band{-y}', sh=(8, 8),
            rim=4, ink=False)
    eye(p, -56, -280, 34, 40, 'pad-s', -12, .3, -7, 'eye-l', None, 5)
    eye(p, 34, -280, 40, 43, 'pad-s', 12, .3, -9, 'eye-r', None, 5)
    p.piece('-60,-206! 0,-196 60,-210! 40,-160 0,-148 -44,-162', 'maw', id='mouth', sh=None, rim=0, ink=False, lw=5,
        inner=[ell(0, -152, 28, 12, 'tongue')])
    p.raw(ell(-86, -220, 16, 10, 'tongue'), ell(76, -222, 16, 10, 'tongue'))
    ouch(m.swap('ouch'), -56, 34, -278, 38, 'pad')
    return m


def draw():
    for target in (relicstone, carriage, post):
        target().draw()
