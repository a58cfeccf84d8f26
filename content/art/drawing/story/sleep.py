"""The night page: the hero's bed, which is a book, what lies over him asleep and waking, and his faces of the night."""
from figures import hero
from ink import pencil
from ink.pencil import INK, Part, css, ell, ink, shape
from ink.sheet import sprite
from story.stage import STAR, Sheet, fill, line

VIEW = (-560, -610, 1120)
SLOTS = {'cover': ('#8A3E9E', '#4E2470', '#D08AE6'), 'pages': ('#F4E7C8', '#B9A2A8', '#FFFFFF'),
    'pillow': ('#FFF6E0', '#C2B2D6', '#FFFFFF'), 'quilt': ('#3F63B8', '#27377E', '#8FB4F5'),
    'mouth': ('#7A1F3D', '#7A1F3D', '#7A1F3D'), 'tongue': ('#FF7A73', '#D9516A', '#FFA79C'),
    'brow': ('#8E2A48', '#8E2A48', '#8E2A48'), 'gold': ('#F6C453', '#C27A32', '#FFF0B8')}


def bed():
    p = Part('bed')
    p.piece('-392,-100! 396,-100! 388,-60 396,-18! -392,-18!', 'pages', id='block', sh=(0, 26), rim=0)
    p.raw(*(ink(f'-380,{y} 0,{y+2} 386,{y}', 3) for y in (-84, -66, -48, -32)))
    p.piece('-404,-126 0,-128 412,-126 418,-112 410,-98 0,-98 -392,-98 -398,-60 -392,-20 0,-20 410,-20 418,-6 '
        '410,8 0,10 -404,8 -440,-20 -446,-60 -440,-100', 'cover', id='cover', sh=(0, 10), rim=5)
    for y in (-112, -6):
        p.piece(f'372,{y-17}! 414,{y-15}! 424,{y} 414,{y+15}! 372,{y+17}!', 'gold', id=f'corner{y+200}', sh=(4, 7), rim=3)
    p.piece('-392,-126 -402,-166 -372,-204 -300,-196 -220,-208 -160,-196 -142,-160 -156,-124 -270,-116', 'pillow',
        id='pillow', sh=(10, 15), rim=5)
    p.raw(ink('-372,-150 -340,-158 -318,-150', 4.5), ink('-176,-146 -200,-156 -220,-150', 4.5))
    return p


def quilt(name, top):
    """He lies below it; its hem hangs over the edge of the book."""
    p = Part(name)
    p.piece(top+' 300,-150 306,-96 262,-74 214,-88 166,-70 118,-86 70,-68 22,-84 -26,-68 -74,-84 -122,-70 -160,-92',
        'quilt', id='cloth', sh=(13, 16), rim=6)
    stars = ((-40, -200, 20), (40, -130, 16), (92, -206, 18), (176, -146, 20), (238, -196, 14), (-78, -122, 15))
    p.raw(*(fill(STAR(x, y, r, r*.5, 5, 2), '#8FB4F5') for x, y, r in stars))
    return p


def cuff():
    """The sheet, turned down over the quilt."""
    p = Part('cuff')
    p.piece('-168,-136 -150,-210 -96,-262 -34,-284 -18,-262 -66,-240 -108,-190 -122,-120 -130,-86 -164,-92', 'pillow',
        id='sheet', sh=(6, 9), rim=4)
    return p


def asleep_face():
    p = Part('face-asleep')
    p.raw(ink('-12,-70 0,-58 16,-57 28,-68', 7.5), ink('46,-68 54,-58 64,-58 72,-68', 7))
    p.raw(shape('-16,-98! -4,-108 14,-108 28,-98! 14,-99 -4,-97', 'brow'),
        shape('48,-98! 58,-107 70,-108 78,-100! 66,-100 58,-99', 'brow'))
    p.raw(ink('43,-62 54,-50 42,-47', 4.5))
    p.piece('26,-30 40,-34 52,-28 50,-14 38,-8 28,-16', 'mouth', id='mouth', sh=None, rim=0, ink=False, lw=4)
    return p


def yawning_face():
    p = Part('face-yawning')
    p.raw(ink('-12,-78 2,-70 18,-70 28,-78', 7.5), ink('46,-78 56,-71 66,-71 74,-78', 7))
    p.raw(shape('-18,-106! -4,-118 16,-118 32,-108! 29,-101 12,-107 -8,-104', 'brow'),
        shape('47,-108! 56,-118 70,-120 80,-112! 76,-106 62,-110 51,-102', 'brow'))
    p.raw(ink('43,-62 54,-52 42,-49', 4.5))
    p.piece('10,-34 30,-44 52,-42 64,-26 62,4 44,18 22,12 10,-8', 'mouth', id='mouth', sh=None, rim=0, ink=False,
        lw=4, inner=[ell(38, 8, 20, 14, 'tongue')])
    return p


def parts():
    made = [bed(), cuff(), quilt('quilt', '-160,-150 -128,-236 -60,-276 40,-262 150,-244 250,-232'),
        quilt('quilt-off', '-140,-120 -124,-180 -60,-206 40,-214 150,-220 250,-214')]
    pencil.setk(hero.HK)
    made += [asleep_face(), yawning_face()]
    pencil.setk(1)
    return made


def snore(x, y):
    """Three growing letters."""
    art = ''
    for dx, dy, size in ((0, 0, .5), (46, -52, .75), (112, -122, 1.05)):
        d = 'M-26 -26H26L-26 26H26'
        art += f'<g transform="translate({x+dx} {y+dy}) rotate(-8) scale({size})">{line(d, INK, 30)}{line(d, "#C9BCEB", 14)}</g>'
    return art


def star():
    """On a string of any length: the sprite is stretched above the star."""
    return (line('M40 0V60', '#4E4280', 3)+fill(STAR(40, 80, 34, 18, 5, 4), '#8C7BC9', 1, f' stroke="{INK}" stroke-width="7"')
        +fill(STAR(37, 76, 20, 10, 5, 3), '#B8A8EC'))


def moon():
    return (''.join(f'<circle cx="120" cy="120" r="{r}" fill="#B8A8EC" opacity=".06"/>' for r in (120, 112, 102, 90))
        +fill('M120 20A100 100 0 1 0 220 120A74 74 0 1 1 120 20z', '#FFE9B0', 1,
        f' stroke="{INK}" stroke-width="8" stroke-linejoin="round"')
        +line('M54 112q9 10 20 2M64 150q14 14 28 6', '#8A5A6E', 6))


def draw():
    """The living figure lies between bed and quilt, as he is dressed."""
    s = Sheet('sleep')
    s.join('night', parts(), {}, css(SLOTS))
    here = lambda *names: s.body('night', [(name, 'translate(0 0)') for name in names])
    s.page('bed', VIEW, here('bed'))
    s.page('asleep', VIEW, here('quilt', 'cuff'), snore(-210, -330))
    s.page('awake', VIEW, here('quilt-off'))
    s.pages += [sprite('moon', moon(), (240, 240)), sprite('star', star(), (80, 120), (0, 10, 0, 100))]
    s.write()
    s = Sheet('dreams')
    s.join('night', parts(), {}, css(SLOTS))
    s.pages = [sprite(name, s.body('night', [(name, 'translate(0 0)')])) for name in ('face-asleep', 'face-yawning')]
    s.write(scale=.62, detail=1.5)
