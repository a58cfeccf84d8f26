"""What the hero wears under his open vest. Each is drawn on his chest, round the waist, in the costume's own colours."""
from ink import pencil
from ink.pencil import *

SLOTS = {'steel': ('#B9C4DC', '#747CA4', '#F4F8FF'), 'fur': ('#E8CDA8', '#A87E72', '#FFF3DC')}
CHEST = ('-42,2 -48,-14 -64,-46 -92,-80 -100,-114 -80,-142 -42,-156 10,-160 56,-150 86,-132 94,-104 80,-70 58,-42 '
    '46,-12 42,2')


def cloth(p, slot, *inner):
    """Covers all of his chest."""
    p.piece(CHEST, slot, id='cloth', sh=(12, 8), rim=0, ink=False, inner=inner)


def buttons(p, *places):
    p.raw(*(ell(x, y, 5.5, 5.5, 'k')+ell(x-.8, y-.8, 3.6, 3.6, 'gold') for x, y in places))


def stripes(p):
    """A sailor's shirt."""
    cloth(p, 'wrap', *(shape(f'-110,{y} -50,{y+10} 10,{y+12} 100,{y} 100,{y+9} 10,{y+23} -50,{y+21} -110,{y+11}',
        'scarf')
        for y in range(-134, 10, 25)))
    p.raw(ink('-66,-60 -40,-50', 5), ink('60,-66 38,-54', 5))


def apron(p):
    """A baker's bib."""
    cloth(p, 'scarf')
    p.piece('-40,-118! 44,-118! 52,-60 46,6! -46,6! -54,-56', 'wrap', id='bib', sh=(8, 8), rim=4, ink=False)
    p.raw(ink('-40,-116 -52,-136 -58,-156', 9, 'full', 'wrap-s'), ink('42,-116 52,-134 56,-152', 9, 'full', 'wrap-s'))
    p.piece('-22,-62! 30,-62! 26,-32 4,-26 -18,-32', 'wrap', id='pocket', sh=(4, 5), rim=0, ink=False, lw=3)


def dungarees(p):
    """For those who work in fields, mines and mills."""
    cloth(p, 'wrap', ink('-62,-70 -40,-56', 5), ink('58,-74 40,-60', 5))
    p.piece('-38,-96! 42,-96! 50,-50 46,6! -46,6! -52,-48', 'pants', id='bib', sh=(8, 8), rim=4, ink=False)
    p.piece('-38,-92! -24,-92! -40,-158! -56,-154!', 'pants', id='strap-near', sh=(3, 3), rim=2, ink=False, lw=3.4)
    p.piece('26,-92! 42,-92! 58,-152! 44,-158!', 'pants', id='strap-far', sh=(3, 3), rim=2, ink=False, lw=3.4)
    buttons(p, (-31, -88), (34, -88))
    p.piece('-18,-66! 26,-66! 24,-38 4,-32 -16,-38', 'pants', id='pocket', sh=(4, 4), rim=2, ink=False, lw=3)


def frock(p):
    """A buttoned waistcoat with a white collar."""
    cloth(p, 'vest')
    p.piece('-30,-158! 6,-104! 44,-158! 20,-166 -8,-166', 'wrap', id='shirt', sh=(5, 5), rim=2, ink=False)
    p.piece('-2,-138! -16,-122! 4,-112! 26,-122! 14,-138!', 'scarf', id='bow', sh=(3, 4), rim=2, ink=False, lw=3.4)
    p.raw(ink('6,-104 8,-50 6,4', 5))
    buttons(p, (18, -84), (19, -56), (18, -28))
    p.raw(ink('-52,-56 -34,-52', 5), ink('36,-56 52,-60', 5))


def mail(p):
    """A breastplate, polished every morning."""
    cloth(p, 'steel', shape('-100,-60 -40,-34 10,-30 100,-60 100,20 -100,20', 'steel-s', 'fill-opacity=".7"'),
        ell(-44, -116, 22, 10, 'steel-l', -24))
    p.raw(ink('10,-156 14,-90 10,4', 5), ink('-74,-74 -40,-52 8,-48 52,-58 78,-80', 6),
        ink('-50,-24 -20,-18 8,-17 48,-24', 5))
    p.piece('12,-124! 19,-104! 40,-104! 23,-91! 30,-70! 12,-83! -6,-70! 1,-91! -16,-104! 5,-104!', 'gold', id='star',
        sh=(3, 4),
        rim=2, ink=False, lw=3.4)


def jerkin(p):
    """Leather, laced by somebody in a hurry."""
    cloth(p, 'boot')
    p.piece('-12,-160! 34,-160! 20,-70! 2,-70!', 'wrap', id='shirt', sh=(4, 5), rim=0, ink=False)
    for y in (-138, -116, -94):
        w = 15+(y+94)*-.18
        p.raw(ink(f'{11-w:.0f},{y} {11+w:.0f},{y+14}', 5, 'full', 'scarf'), ink(f'{11+w:.0f},{y} {11-w:.0f},{y+14}', 5,
            'full', 'scarf'))
    p.raw(ink('11,-70 10,-30 10,4', 4.5), ink('-60,-60 -36,-48', 5), ink('40,-50 58,-62', 5), ink('-44,-20 -24,-16',
        4.5))


def robe(p):
    """Crossed over and tied: worn by those who train at dawn."""
    cloth(p, 'wrap')
    p.piece('-74,-150! -40,-160! 22,-70 50,6! 10,6! -14,-50', 'scarf', id='lapel-near', sh=(6, 6), rim=3, ink=False)
    p.piece('72,-146! 42,-158! 0,-92 -44,-30! -48,-10! -8,-46 40,-96', 'wrap', id='lapel-far', sh=(6, 6), rim=3,
        ink=False)
    p.raw(ink('-66,-72 -44,-52', 5), ink('66,-76 50,-56', 5))


def pelt(p):
    """It was like that when he found it."""
    cloth(p, 'boot')
    p.piece('-98,-128! -60,-158 10,-162 70,-150 94,-118! 78,-106! 74,-84! 54,-96! 44,-72! 24,-92! 8,-66! -10,-90! '
        '-28,-66! '
        '-42,-92! -62,-74! -70,-100! -92,-98!', 'fur', id='fur', sh=(8, 10), rim=4, ink=False)
    p.piece('-84,-106! -70,-118! 52,-10! 40,4!', 'pants', id='strap', sh=(3, 5), rim=2, ink=False, lw=3.4)
    p.piece(ellpts(-12, -54, 13, 13), 'gold', id='buckle', sh=(3, 4), rim=2, ink=False, lw=3.4)


def slicker(p):
    """A raincoat, buttoned up to the chin."""
    cloth(p, 'vest', shape('-100,-20 -40,-4 10,0 100,-20 100,20 -100,20', 'vest-s'))
    p.raw(ink('14,-158 17,-80 13,4', 6))
    for y in (-128, -92, -56, -22):
        p.piece(f'2,{y-5}! 32,{y-5}! 32,{y+5}! 2,{y+5}!', 'wrap', id=f'toggle{-y}', sh=(1, 3), rim=0, ink=False, lw=3)
    p.piece('-66,-58! -26,-52! -28,-34! -64,-40!', 'vest', id='pocket', sh=(3, 4), rim=2, ink=False, lw=3.4)


def regalia(p):
    """A sash, and medals for things that he can't remember."""
    cloth(p, 'wrap')
    p.piece('-92,-126! -62,-150! 56,-24! 46,4! 26,4!', 'scarf', id='sash', sh=(5, 7), rim=3, ink=False)
    for x, y in ((40, -116), (62, -108)):
        p.raw(ink(f'{x},{y-14} {x},{y}', 9, 'full', 'scarf-s'))
        p.piece(ellpts(x, y+6, 10, 10), 'gold', id=f'medal{x}', sh=(2, 3), rim=2, ink=False, lw=3)
    buttons(p, (4, -130), (8, -40))


GARMENTS = (stripes, apron, dungarees, frock, mail, jerkin, robe, pelt, slicker, regalia)


def parts():
    """name -> part"""
    made = {}
    pencil.setk(1.06)
    for put_on in GARMENTS:
        made[put_on.__name__] = part = Part('worn-'+put_on.__name__)
        put_on(part)
    pencil.setk(1)
    return made
