"""What the hero wears on his head: each hangs on his neck and lies over his hair."""
import re

from ink import pencil
from ink.pencil import *

SLOTS = {'cream': ('#FFF6E0', '#CBB2C0', '#FFFFFF'), 'gold': ('#F6C453', '#C27A32', '#FFF0B8'),
    'straw': ('#F0C860', '#B07A3E', '#FFEBA6'), 'red': ('#E0504A', '#8E2A4E', '#FF9A86'),
    'green': ('#6CC24A', '#2F8560', '#B8EE7F'), 'blue': ('#3E7FC8', '#27508C', '#9AD0FF'),
    'night': ('#3E3470', '#221A48', '#8A78C8'), 'steel': ('#B9C4DC', '#747CA4', '#F4F8FF'),
    'ice': ('#BFEFFF', '#6FA8E0', '#FFFFFF'), 'fire': ('#FF8A3C', '#C93F3A', '#FFE08A'),
    'brown': ('#A8745A', '#6A4250', '#DCA88A'), 'pink': ('#F08DB6', '#B84A86', '#FFD0E0'),
    'white': ('#FFFFFF', '#C9C6E4', '#FFFFFF'), }
CROWN = '-58,-140 -62,-196 -26,-236 40,-242 88,-216 100,-140 20,-130'      # fits over all of his hair
BAND = '-62,-164 20,-150 100,-164 102,-136 20,-122 -64,-136'
BRIM = '-134,-128 -70,-152 20,-146 110,-154 168,-134 130,-116 50,-108 -40,-106 -110,-110'


def chef(p):
    p.piece('-60,-150 -100,-176 -98,-222 -60,-240 -20,-268 50,-262 84,-236 128,-224 130,-176 98,-150 20,-140',
        'cream', sh=(12, 12), rim=5)
    p.raw(ink('-30,-156 -38,-200', 5), ink('16,-152 18,-206', 5), ink('60,-156 68,-196', 5))
    p.piece(BAND, 'cream', sh=(6, 8), rim=4)


def straw(p):
    p.piece(CROWN, 'straw', sh=(9, 10), rim=5)
    p.piece(BAND, 'red', sh=(5, 7), rim=3, ink=False)
    p.piece(BRIM, 'straw', sh=(6, 10), rim=5)


def flat(p):
    """A cap for those who get up early."""
    p.piece('-72,-140 -84,-186 -40,-222 40,-230 108,-200 130,-150 60,-148 0,-144', 'brown', sh=(9, 11), rim=5)
    p.piece('20,-150 90,-164 150,-148 160,-128 100,-130 40,-128', 'brown', id='visor', sh=(4, 7), rim=4)
    p.piece(ellpts(26, -226, 12, 8), 'brown', id='button', sh=(3, 3), rim=2)


def sailor(p):
    p.piece('-70,-160 -74,-206 -26,-232 50,-236 108,-204 104,-158 20,-150', 'white', sh=(9, 10), rim=5)
    p.piece('-82,-146 -40,-176 20,-186 72,-184 112,-166 112,-142 70,-158 20,-160 -34,-150 -76,-126', 'blue',
        id='roll', sh=(6, 9), rim=4)


def hood(p):
    """A raincoat hood that looks like a frog."""
    p.piece('-60,10! -92,-60 -90,-140 -50,-200 20,-226 84,-204 114,-146 108,-100! 84,-126 40,-142 -10,-138 '
        '-44,-104 -52,-50 -40,-4', 'green', sh=(10, 12), rim=5)
    for x in (-20, 60):
        p.piece(ellpts(x, -216, 27, 27), 'green', id=f'lid{x+99}', sh=(5, 6), rim=3)
        p.piece(ellpts(x+4, -214, 17, 18), 'white', id=f'eye{x+99}', sh=None, rim=0, ink=False,
            inner=[ell(x+8, -212, 8, 10, 'k')])


def veil(p):
    straw(p)
    p.raw('<path d="M-104 -92C-112 -40 -96 10 -70 24H96C116 0 124 -50 120 -96" fill="#FFF6E0" '
        'fill-opacity=".22"/>', *(line(f'{x},-96 {x*.9:.0f},24', extra='stroke-width="2.4" stroke-opacity=".5"')
        for x in range(-90, 120, 24)))


def leaves(p):
    """A wreath."""
    for i, (x, y) in enumerate(((-60, -118), (-44, -140), (-20, -152), (8, -158), (36, -158), (62, -150),
        (84, -136))):
        p.piece(f'{x-20},{y+6} {x-16},{y-16} {x+4},{y-32}! {x+20},{y-10} {x+14},{y+10}', 'green', id=f'leaf{i}',
            sh=(4, 5), rim=3)
    p.piece(ellpts(22, -146, 12, 12), 'red', id='berry', sh=(3, 3), rim=2)


def goggles(p):
    p.piece('-62,-146 20,-140 100,-146 100,-124 20,-116 -64,-122', 'brown', id='strap', sh=(4, 6), rim=3)
    for x, r in ((4, 25), (62, 21)):
        p.piece(ellpts(x, -134, r, r), 'gold', id=f'ring{x}', sh=(5, 6), rim=3)
        p.piece(ellpts(x, -134, r*.66, r*.66), 'ice', id=f'glass{x}', sh=(4, 4), rim=0, ink=False,
            inner=[ell(x-6, -140, 5, 4, 'white')])


def miner(p):
    p.piece(CROWN, 'gold', sh=(10, 11), rim=6)
    p.piece('-80,-140 20,-128 120,-142 120,-124 20,-110 -80,-122', 'gold', id='edge', sh=(4, 6), rim=4)
    p.piece(ellpts(54, -184, 24, 24), 'steel', id='lamp', sh=(5, 6), rim=3)
    p.piece(ellpts(56, -184, 14, 14), 'cream', id='light', sh=None, rim=0, ink=False)


def knight(p):
    p.piece('20,-236 0,-290 -60,-296 -110,-250! -70,-256 -50,-230! -30,-240', 'red', id='plume', sh=(6, 9), rim=4)
    p.piece('-62,-30! -70,-150 -40,-220 24,-244 88,-216 104,-140! 96,-122 40,-126 -10,-116 -26,-96 -30,-30!', 'steel',
        sh=(11, 12), rim=6)
    p.piece('-30,-150 30,-172 100,-158 104,-136 30,-148 -26,-124', 'gold', id='visor', sh=(4, 7), rim=4)


def top(p):
    p.piece('-48,-140! -58,-268! 92,-274! 88,-142! 20,-130', 'night', sh=(12, 11), rim=6)
    p.piece(BAND, 'red', sh=(5, 7), rim=3, ink=False)
    p.piece('-100,-124 -60,-146 20,-138 100,-148 142,-128 100,-114 20,-108 -60,-108', 'night', id='brim', sh=(5, 8),
        rim=5)


def mask(p):
    """A wrestler's; it leaves eyes and grin free."""
    p.piece('-50,-40! -58,-100 -36,-146 10,-160 60,-156 88,-130 88,-92! 76,-58! 74,-92 44,-98 36,-82 30,-96 '
        '0,-100 -16,-74 -8,-48! -26,-26', 'red', sh=(8, 9), rim=4)
    p.piece('20,-156! 34,-128! 22,-100! 8,-128!', 'gold', id='mark', sh=(3, 4), rim=2, ink=False)


def horns(p):
    p.piece('64,-150 84,-180 118,-188 142,-222! 148,-176 124,-146 88,-130', 'cream', id='far', sh=(5, 7), rim=3)
    p.piece('-60,-110 -46,-132 0,-146 56,-146 92,-128 94,-106 56,-124 4,-124 -40,-110 -56,-90', 'night', id='band',
        sh=(3, 8), rim=3)
    p.piece('-30,-132 -52,-160 -86,-170 -108,-208! -116,-160 -94,-130 -54,-110', 'cream', id='near', sh=(5, 8), rim=4)


def band(p):
    p.piece('-52,-122 -84,-118 -116,-96! -98,-92 -118,-70! -84,-86 -50,-98', 'blue', id='knot', sh=(4, 6), rim=3)
    p.piece('-58,-104 -46,-126 0,-140 56,-140 92,-122 94,-102 56,-120 4,-120 -40,-106 -56,-86', 'blue', id='band',
        sh=(4, 8), rim=3)


def crown(p, slot='gold'):
    p.piece('-50,-142! -66,-214! -28,-180! -4,-236! 26,-184! 62,-232! 74,-178! 112,-206! 92,-140! 20,-126', slot,
        id='ring', sh=(8, 10), rim=5)
    p.piece('18,-172! 32,-154! 18,-136! 4,-154!', 'red', id='gem', sh=(4, 5), rim=2)


def ice(p):
    p.piece('-56,-136! -74,-200! -42,-184! -38,-262! -8,-196! 16,-290! 36,-198! 74,-256! 78,-184! 112,-210! '
        '96,-134! 20,-124', 'ice', id='spikes', sh=(8, 10), rim=5)


def feathers(p):
    for i, (x, y, c) in enumerate(((-70, -214, 'fire'), (-40, -250, 'gold'), (4, -274, 'fire'), (50, -264, 'gold'),
        (92, -226, 'fire'))):
        p.piece(f'{10+i*6},-140 {x*.6-14:.0f},{y*.78:.0f} {x},{y}! {x*.6+22:.0f},{y*.8:.0f} {26+i*6},-140', c,
            id=f'f{i}', sh=(5, 7), rim=4)
    p.piece('-58,-110 -46,-132 0,-146 56,-146 92,-128 94,-106 56,-124 4,-124 -40,-110 -56,-90', 'red', id='band',
        sh=(3, 8), rim=3)


def sun(p):
    rays = ' '.join(f'{20+math.cos(a)*r:.0f},{-170+math.sin(a)*r:.0f}!' for i in range(18) for a,
        r in ((math.pi*(i/17)*1.16-math.pi*1.08, 112 if i % 2 else 76),))
    p.piece(rays, 'gold', id='rays', sh=(8, 10), rim=5)
    p.piece('-58,-112 -46,-136 0,-150 56,-150 92,-132 94,-106 56,-124 4,-124 -40,-110 -56,-90', 'fire', id='band',
        sh=(3, 8), rim=3)


def moon(p):
    p.piece('20,-170 -50,-190 -84,-240 -70,-290! -40,-230 20,-210 80,-230 112,-290! 124,-240 90,-190', 'cream',
        id='crescent', sh=(7, 9), rim=5)
    p.piece('-58,-112 -46,-136 0,-150 56,-150 92,-132 94,-106 56,-124 4,-124 -40,-110 -56,-90', 'night', id='band',
        sh=(3, 8), rim=3)
    p.piece('20,-170! 30,-146! 20,-124! 8,-146!', 'ice', id='gem', sh=(3, 4), rim=2)


def tricorne(p):
    p.piece(CROWN, 'night', sh=(9, 10), rim=4)
    p.piece('-118,-196! -70,-176 -20,-150 30,-146 90,-160 150,-204! 150,-150 96,-112 20,-104 -70,-112 -120,-150',
        'night', id='brim', sh=(7, 11), rim=5)
    p.raw(line('-112,-186 -66,-164 -16,-138 30,-134 92,-150 146,-194', extra='stroke-width="9"'), '<path d="'
        +path('-112,-186 -66,-164 -16,-138 30,-134 92,-150 146,-194', False)
        +'" fill="none" stroke="#F6C453" stroke-width="5"/>')


def nightcap(p):
    p.piece('-60,-140 -58,-196 -20,-236 40,-244 -20,-262 -90,-240 -130,-180! -118,-250 -60,-300 30,-296 '
        '84,-240 100,-140 20,-130', 'blue', id='cap', sh=(9, 11), rim=5)
    p.piece(ellpts(-130, -168, 22, 22), 'white', id='ball', sh=(5, 6), rim=3)
    p.piece(BAND, 'white', id='band', sh=(6, 9), rim=4)


HATS = {f.__name__: f for f in (chef, straw, flat, sailor, hood, veil, leaves, goggles, miner, knight, top, mask,
    horns, band, crown, ice, feathers, sun, moon, tricorne, nightcap)}


# Their colours are their own: beside the hero's they stand under names of their own.
PENS = ('k', 'line', 'rim', 'dim', 'ink')
STYLE = re.sub(r'(?m)^\.(?:ink|k|line|rim|dim)\{.*\n?', '', re.sub(r'\.([a-z][\w-]*)\{', lambda m: m[0] if m[1] in PENS
    else '.hat-'+m[1]+'{', css(SLOTS)))


def apart(text):
    return re.sub(r'class="([^"]+)"', lambda m: 'class="'+' '.join(name if name in PENS else 'hat-'+name
        for name in m[1].split())+'"', text)


def parts():
    """name -> part"""
    made = {}
    pencil.setk(.8)
    for name, draw_hat in HATS.items():
        made[name] = part = Part('hat-'+name)
        draw_hat(part)
        part.paint = [apart(text) for text in part.paint]
    pencil.setk(1)
    return made
