"""The hero, cut into parts round their joints. His skeleton and clips are written by hand."""
from figures import garments, hats
from ink.pencil import *
from story.poses import solve
from ink.sheet import sprite, write

SLOTS = {
 'skin':  ('#F4B183', '#CB7B7E', '#FFDFB4'),
 'hair':  ('#E8543F', '#A42F50', '#FF9A6B'),
 'scarf': ('#2EC4B6', '#1B7F97', '#9DF5E6'),
 'vest':  ('#4A3880', '#2C2058', '#8A74D6'),
 'pants': ('#4F63B8', '#303980', '#9DB2F5'),
 'gold':  ('#F6C453', '#C27A32', '#FFF0B8'),
 'glove': ('#D8453F', '#8E2A4E', '#FF8E72'),
 'boot':  ('#8A5560', '#573150', '#C98F8C'),
 'wrap':  ('#FFF6E0', '#CBB2C0', '#FFFFFF'),
 'white': ('#FFFFFF', '#C9C6E4', '#FFFFFF'),
 'mouth': ('#7A1F3D', '#7A1F3D', '#7A1F3D'),
 'tongue':('#FF7A73', '#D9516A', '#FFA79C'),
 'iris':  ('#1F9BA8', '#14607A', '#7DEBE0'),
 'brow':  ('#8E2A48', '#8E2A48', '#8E2A48'),
 'blush': ('#F08A78', '#F08A78', '#F08A78'),
}
HK = 0.8


def parts():
    P = {}
    def part(name, note=''):
        P[name] = Part(name, note)
        # The limbs of the far side lie under a veil.
        P[name].dim = name.endswith('-back') and name != 'hair-back'
        return P[name]

    # ---------- head ----------
    setk(HK)
    p = part('hair-back', 'behind the head; pivot: neck')
    p.piece('-10,-172 -66,-176 -118,-168! -88,-146 -142,-122! -96,-110 -128,-72! -84,-76 -92,-38! -58,-46 '
        '-30,-60 0,-100', 'hair', sh=(6, 9), rim=4, inner=[
        shape('-20,-150 -60,-120 -66,-90 -52,-40 10,-40 10,-160', 'hair-s')])
    p = part('head', 'pivot: neck')
    p.piece('-42,-118 0,-150 44,-146 72,-116 79,-84 75,-64 81,-46 77,-20 58,2 30,8 -2,4 -30,-12 -47,-42 -52,-84',
        'skin', id='skull', sh=(0, 0), rim=0, inner=[shape('-60,-50 -38,-32 -18,-10 14,0 50,-6 84,-34 90,20 -20,30',
        'skin-s'), shape('-60,-106 -44,-66 -32,-92 -8,-106 30,-102 70,-94 90,-100 90,-160 -60,-160', 'skin-s'),
        ell(-8, -42, 13, 8, 'blush'), ell(68, -44, 8, 7, 'blush')], contour=(3, 13))
    p.piece(ellpts(-48, -62, 16, 20, -12), 'skin', id='ear', sh=(4, 3), rim=3)
    p.raw(ink('-56,-70 -47,-73 -42,-62 -50,-54', 4, 'out'))
    p = part('hair-front', 'pivot: neck')
    p.piece('-40,-58! -52,-84 -64,-120 -56,-158 -84,-190! -40,-186 -58,-222! -10,-204 20,-226 60,-232 '
        '100,-216! 86,-206 116,-186 112,-158! 98,-168 96,-140 80,-112! '
        '66,-132 48,-140 40,-112! 24,-128 6,-130 -4,-104! -20,-116 -30,-100 -32,-78', 'hair', id='crest', sh=(7, 10),
        rim=5, inner=[shape('-4,-100 -16,-128 0,-150 40,-158 80,-150 110,-170 120,-100 0,-90', 'hair-s')])
    p.raw(ink('-52,-150 -24,-180 22,-196 66,-196', 5), ink('-40,-128 -10,-156 34,-168 78,-160', 4))

    # ---------- faces ----------
    def eyes(p, look=2, lid=0):
        for cx, rx, ry, ir in ((10, 17, 21, 10.5), (58, 12, 20, 8.5)):
            i = 'near' if cx == 10 else 'far'
            p.piece(ellpts(cx, -70, rx, ry), 'white', id='eye-'+i, sh=None, rim=0, contour=False, ink=False,
              inner=[shape(f'{cx-20},-98 {cx+20},-98 {cx+20},-82 {cx},-84 {cx-20},-80', 'white-s'),
                     ell(cx+look+2, -68, ir, 15, 'k'), ell(cx+look+2, -63, ir-3, 9, 'iris'),
                     ell(cx+look-2, -75, ir*0.42, 5.5, 'white'), ell(cx+look+6, -60, 2.2, 2.6, 'white')])
        p.raw(ink('-11,-74 -2,-90 14,-93 28,-82', 6.5), ink('45,-82 54,-92 66,-89 71,-76', 6),
              ink('-2,-52 10,-48 20,-51', 3), ink('52,-51 60,-49 66,-54', 2.6))
    nose = ink('43,-62 54,-50 42,-47', 4.5)
    p = part('face-calm', 'the default grin')
    eyes(p)
    p.raw(shape('-20,-100! -6,-112 14,-111 32,-98! 29,-91 12,-98 -8,-97', 'brow'),
        shape('47,-97! 56,-110 70,-113 80,-104! 75,-99 62,-102 51,-91', 'brow'))
    p.raw(nose)
    p.piece('4,-38! 30,-33 67,-40! 64,-20 43,-7 20,-11 8,-24', 'mouth', id='mouth', sh=None, rim=0, ink=False, lw=4,
      inner=[ell(38, -9, 18, 9, 'tongue'), shape('0,-42 70,-44 66,-30 34,-23 6,-29', 'white')])
    p.raw(ink('0,-46 1,-37 8,-35', 4))
    p = part('face-shout', 'for blows and skills')
    eyes(p, 3)
    p.raw(shape('-18,-108! 0,-108 18,-100 34,-86! 29,-78 8,-92 -16,-96', 'brow'),
        shape('46,-86! 56,-98 70,-106 82,-106! 78,-95 62,-90 51,-78', 'brow'))
    p.raw(nose)
    p.piece('2,-36! 22,-43 48,-43 70,-38! 74,-18 64,2 36,8 12,0 2,-18', 'mouth', id='mouth', sh=None, rim=0,
        ink=False, lw=4, inner=[ell(38, 6, 22, 13, 'tongue'), shape('-4,-48 76,-48 72,-30 36,-32 4,-28', 'white')])
    p.raw(ink('-4,-44 -3,-34 4,-31', 4))
    p = part('face-hurt', 'hit reaction')
    p.raw(ink('-10,-84 8,-78 24,-70 8,-64 -8,-56', 7.5, 'both'), ink('72,-82 60,-76 48,-68 58,-63 70,-56', 7, 'both'))
    p.raw(shape('-20,-94! -6,-106 14,-109 30,-106! 30,-98 14,-99 -6,-92', 'brow'),
        shape('46,-106! 60,-108 74,-103 82,-94! 76,-90 64,-97 48,-98', 'brow'))
    p.raw(nose)
    p.piece('6,-34 22,-40 36,-34 50,-40 68,-34 68,-14 54,-8 38,-14 22,-6 8,-14', 'white', id='mouth', sh=None, rim=0,
        ink=False, lw=4)
    p.raw(line('8,-24 24,-23 38,-25 54,-24 68,-24', 'line', False, 'stroke-width="3"'),
        line('22,-38! 22,-8!', 'line', False, 'stroke-width="3"'),
        line('37,-34! 38,-14!', 'line', False, 'stroke-width="3"'),
        line('53,-38! 54,-9!', 'line', False, 'stroke-width="3"'))
    p.raw(shape('86,-118! 96,-98 92,-86 82,-88 79,-98', 'iris-l'),
        line('86,-118! 96,-98 92,-86 82,-88 79,-98', 'line', True, 'stroke-width="3"'))
    p = part('face-joy', 'victory')
    p.raw(ink('-10,-62 -4,-78 12,-84 28,-74 31,-62', 8), ink('47,-62 52,-77 62,-80 72,-72 74,-62', 7))
    p.raw(shape('-18,-104! -4,-116 16,-116 32,-106! 29,-99 12,-105 -8,-102', 'brow'),
        shape('47,-106! 56,-116 70,-118 80,-110! 76,-104 62,-108 51,-100', 'brow'))
    p.raw(nose)
    p.piece('0,-42! 30,-36 70,-44! 68,-18 44,0 18,-5 4,-22', 'mouth', id='mouth', sh=None, rim=0, ink=False, lw=4,
      inner=[ell(38, -4, 22, 11, 'tongue'), shape('-4,-46 74,-48 70,-32 34,-25 4,-31', 'white')])
    setk(1)

    # ---------- trunk ----------
    p = part('torso', 'pivot: waist')
    setk(1.06)
    p.piece('-42,2 -48,-14 -64,-46 -92,-80 -100,-114 -80,-142 -42,-156 10,-160 56,-150 86,-132 94,-104 80,-70 '
        '58,-42 46,-12 42,2', 'skin', id='body', sh=None, rim=0,
        inner=[shape('-76,-92! -44,-72 -8,-70 14,-86! 38,-72 68,-76 88,-96! 84,-60 60,-30 50,20 20,20 14,-40 8,20 '
        '-50,20 -52,-30', 'skin-s'), shape('-38,-64 -10,-62 8,-60 8,-42 -12,-40 -38,-43', 'skin'),
        shape('17,-60 36,-62 50,-61 45,-43 30,-40 17,-42', 'skin'),
        shape('-36,-38 -12,-34 8,-35 8,-15 -10,-12 -34,-16', 'skin'),
        shape('17,-35 30,-34 43,-38 39,-16 28,-12 17,-14', 'skin'), shape('-34,-10 -10,-6 8,-8 8,20 -34,20', 'skin'),
        shape('17,-8 28,-6 38,-10 38,20 17,20', 'skin'),
        shape('-66,-112 -34,-128 0,-125 -4,-116 -34,-117 -62,-102', 'skin-l'),
        shape('28,-124 48,-128 68,-118 64,-113 44,-119', 'skin-l'), ell(-26, -58, 8, 3, 'skin-l', -4),
        ell(-25, -31, 7, 3, 'skin-l', 4)])
    p.raw(ink('-74,-94 -46,-74 -10,-71 13,-88 15,-114', 6), ink('14,-90 38,-74 66,-77 86,-98', 5.5),
        ink('13,-64 12,-40 12,2', 4), ink('-36,-41 -14,-38 4,-39', 3.5), ink('-34,-13 -14,-9 4,-11', 3.5),
        ink('21,-39 31,-38 43,-42', 3.5), ink('21,-11 31,-10 39,-13', 3.5))
    p.shapes['_plain'] = '<g id="_plain"/>'
    p.raw('<use xlink:href="#_plain"/>')        # here costumes put what he wears under the vest
    p.piece('-104,-110 -82,-146 -42,-160 -20,-160! -40,-128 -54,-96 -52,-60 -60,-26! -76,-28 -76,-50 -98,-80', 'vest',
        id='vest-near', sh=(7, 6), rim=4)
    p.piece('42,-158! 64,-152 90,-136 100,-106 86,-70 70,-42 64,-28! 52,-32 58,-60 66,-92 62,-124', 'vest',
        id='vest-far', sh=(6, 5), rim=0)
    p.raw(line('-26,-156! -45,-126 -59,-96 -57,-60 -65,-30!', 'trim'),
        line('48,-154! 67,-124 71,-92 63,-62 57,-36!', 'trim'))
    setk(1)

    p = part('hips', 'pivot: waist')
    p.piece('-50,-10 0,-14 50,-10 58,16 50,44 6,52 -44,46 -58,18', 'pants', id='cloth', sh=(8, 6), rim=0,
        contour=(4, 6))
    p = part('belt', 'covers the seam between torso, hips and thighs')
    p.piece('-54,-14! -20,-7 18,-6 52,-14! 57,12! 18,22 -22,21 -59,12!', 'boot', id='strap', sh=(4, 8), rim=3)
    p.piece(ellpts(16, 8, 21, 20), 'gold', id='buckle', sh=(5, 5), rim=3, inner=[])
    p.raw(shape('16,-5! 20,3! 29,4! 22,10! 25,19! 16,14! 7,19! 10,10! 3,4! 12,3!', 'gold-s'))

    # ---------- scarf ----------
    p = part('scarf', 'neck ring; pivot: neck')
    p.piece('-50,6 -46,-14 -14,-20 30,-20 58,-10 60,12 42,28 8,34 -28,26', 'scarf', id='ring', sh=(6, 9), rim=4)
    p.raw(ink('-44,-2 -16,14 20,16 52,4', 4.5), ink('-30,20 -6,24 14,24', 3.5))
    p = part('scarf-tail', 'pivot: nape')
    p.piece('8,-16 -34,-26 -80,-8 -124,-22 -170,-10 -206,-28! -200,14! -166,26 -122,12 -76,28 -30,18 8,14', 'scarf',
        id='cloth', sh=(4, 12), rim=4)
    p.raw(ink('-6,0 -40,-4 -80,10 -124,-4 -150,4', 4.5), line('-186,-17 -186,4 -181,20', 'trim'))
    p = part('scarf-tail-2', 'pivot: nape')
    p.piece('8,-12 -28,-14 -66,6 -104,-4 -150,10! -138,44! -100,30 -60,40 -24,18 6,12', 'scarf', id='cloth2',
        sh=(4, 12), rim=4)
    p.raw(ink('-10,2 -38,6 -70,22 -100,14', 4), line('-134,4 -130,20 -122,37', 'trim'))

    # ---------- arm (points to the right, elbow at 76,0; biceps on top) ----------
    def arm(sfx):
        p = part('arm-upper-'+sfx, 'pivot: shoulder, next joint at 76,0')
        p.piece('-42,6 -40,-24 -18,-48 14,-50 34,-40 54,-47 78,-42 96,-22 98,4 86,24 58,31 32,30 6,42 -26,34', 'skin',
            id='flesh', sh=(2, 13), rim=4, inner=[shape('32,-44! 20,-22 26,0 40,12 34,-8 36,-28', 'skin-s'),
            ell(-8, -30, 17, 7, 'skin-l', -20), ell(60, -32, 14, 5, 'skin-l', 6)])
        p.raw(ink('34,-39 22,-20 26,4 36,14', 5))
        p = part('arm-lower-'+sfx, 'pivot: elbow, next joint at 62,0')
        p.piece('-30,0 -22,-26 8,-36 40,-30 66,-22 78,0 66,22 38,28 8,31 -20,25', 'skin', id='flesh', sh=(3, 10),
            rim=4)
    arm('front')
    arm('back')

    # ---------- gauntlets = weapon attachments ----------
    for sfx in ('front', 'back'):
        p = part('gauntlet-cuff-'+sfx, 'weapon slot Arm_%s_1; pivot: elbow' % ('R' if sfx == 'front' else 'L'))
        p.piece('6,-38 30,-40 60,-36 80,-34 82,34 60,38 30,42 6,40', 'vest', id='leather', sh=(2, 16), rim=4)
        p.piece('-12,-46 4,-55 22,-51 28,-26 30,2 27,30 20,51 4,55 -12,46 -5,0', 'gold', id='rim', sh=(5, 17), rim=5)
        p.raw(ell(13, -28, 4.5, 6, 'gold-s'), ell(16, 2, 4.5, 6.5, 'gold-s'), ell(12, 32, 4.5, 6, 'gold-s'))
        p = part('gauntlet-fist-'+sfx, 'weapon slot Arm_%s_2; pivot: wrist' % ('R' if sfx == 'front' else 'L'))
        if sfx == 'front':      # back of the hand
            p.piece('14,36 40,42 72,44 88,54 78,68 48,69 18,60', 'glove', id='thumb', sh=(3, 8), rim=0)
        p.piece('-14,-32 2,-48 34,-58 66,-58 90,-50 100,-24 102,2 98,30 88,50 60,58 26,56 -2,46 -14,28 -18,0',
            'glove', id='mitt', sh=(6, 18), rim=5, inner=[ell(16, -42, 24, 6, 'glove-l', -14)])
        if sfx == 'back':       # palm side: curled fingers, thumb across
            p.raw(ink('30,-52 42,-30 64,-27 80,-27', 5, 'in'), ink('56,6 68,3 80,2', 5, 'in'),
                ink('24,34 50,31 80,31', 5, 'in'), ink('18,12 26,20 24,34 14,48', 5))
            p.piece('-18,-16 -6,-34 22,-38 50,-26 64,-6 56,10 36,10 12,0 -10,4', 'glove', id='thumb', sh=(3, 10),
                rim=4, ink=False, contour=(1, 8))
        # brass knuckle block: one solid piece with four humps
        p.piece('66,-64! 92,-66 112,-56 116,-42 113,-31! 124,-24 126,-12 121,0! 126,12 124,26 113,33! 114,46 '
            '108,58 90,66 64,64! 74,32 76,0 74,-32', 'gold', id='knuckles', sh=(8, 13), rim=5)
        p.raw(ink('112,-31 100,-30 86,-32', 5.5, 'out'), ink('120,0 106,1 90,0', 5.5, 'out'),
            ink('112,33 100,32 86,33', 5.5, 'out'))
        p.raw(ell(94, -47, 6, 5, 'gold-l', 10), ell(104, -17, 6, 5, 'gold-l'), ell(104, 13, 6, 4.5, 'gold-l'),
            ell(94, 46, 5, 4, 'gold-l'))
        if sfx == 'front':
            st = '28,-32! 35,-12! 56,-10! 40,4! 46,24! 28,12! 10,24! 16,4! 0,-10! 21,-12!'
            p.raw(shape(st, 'wrap'), line(st, 'line', True, 'stroke-width="3.5"'))

    # ---------- legs (hang down) ----------
    for sfx in ('front', 'back'):
        p = part('thigh-'+sfx, 'baggy trouser leg, covers the top of the boot; pivot: hip, next joint at 0,66')
        p.piece('-36,-8 -20,-28 18,-28 36,-8 42,22 43,54 34,78 14,86 -14,86 -36,78 -45,54 -42,22', 'pants',
            id='cloth', sh=(13, 7), rim=4, inner=[shape('-50,88 -34,68 -6,76 24,70 50,52 50,110 -50,110', 'pants-s')],
            contour=(3, 0))
        p.raw(ink('-26,82 -20,68 -22,56', 4.5), ink('6,84 8,70 2,56', 4.5), ink('30,-2 18,22 22,44', 4))
        p = part('shin-'+sfx, 'boot shaft; pivot: knee, next joint at 0,60')
        p.piece('-27,-22 0,-30 27,-22 30,10 25,44 28,76 -28,76 -25,44 -30,10', 'boot', id='shaft', sh=(10, 3), rim=4,
            contour=((2, 5), (6, 0)))
        p.piece('-33,22! 0,29 33,22! 34,42! 0,49 -34,42!', 'gold', id='cuff', sh=(8, 5), rim=3)
        p = part('foot-'+sfx, 'pivot: ankle, sole at y 36')
        p.piece('-27,-20 0,-26 26,-18 42,-2 66,6 78,20 76,34! -34,34! -36,10', 'boot', id='boot', sh=(6, 9), rim=0,
            contour=(2, 0))
        p.raw(ink('28,-8 16,2 8,2', 4))
        p.piece('38,-5 54,-2 70,6 82,20 78,34! 42,34! 34,14', 'gold', id='cap', sh=(5, 8), rim=3)
        p.piece('-37,26! 78,26! 84,32 78,39! -36,39! -42,33', 'vest', id='sole', sh=(0, 6), rim=0)
    return P


STYLE = css(SLOTS | garments.SLOTS)+'\n'+hats.STYLE+'\n.trim{fill:none;stroke:#F6C453;stroke-width:6;stroke-linejoin:round}'


def sprites(chosen):
    shared, drawn = {}, []
    for part in chosen:
        shared |= part.shapes
        if part.inks:
            drawn.append(f'<g id="{part.name}-ink" class="ink">{"".join(part.inks)}</g>')
        drawn.append(f'<g id="{part.name}">{"".join(part.paint)}</g>')
    return shared, drawn


def wardrobe():
    """All that costumes may put on him: the shapes that they share, and each garment and hat by name."""
    shared, helpers = {}, ['<g id="_bald"/><g id="_bald-ink"/>']
    for part in [*garments.parts().values(), *hats.parts().values()]:
        shared |= part.shapes
        helpers += [f'<g id="_{part.name}-ink">{"".join(part.inks)}</g><g id="_{part.name}">{"".join(part.paint)}</g>']
    return shared, helpers


def draw_portraits(chosen):
    """Two cuts of him as he strikes: a round one for the fever's gauge, and the banner that opens the fever."""
    shared, _ = sprites(chosen.values())
    for part in chosen.values():
        shared[f'_{part.name}-ink'] = f'<g id="_{part.name}-ink" class="ink">{"".join(part.inks)}</g>'
        shared[f'_{part.name}'] = f'<g id="_{part.name}">{"".join(part.paint)}</g>'
    shared['_all'] = '<g id="_all">'+''.join(f'<use xlink:href="#_{part}{ink}" transform="{at}"/>'
        for ink in ('-ink', '') for part, at in solve('punch'))+'</g>'
    shared['_round'] = '<clipPath id="_round"><circle cx="64" cy="64" r="64"/></clipPath>'
    whole = '<use xlink:href="#_all"/>'
    write('interface/ostrel', [
        sprite('icon', f'<g clip-path="url(#_round)"><g transform="translate(64 64) scale(.42) translate(-76 '
        f'404)">{whole}</g></g>',
            (128, 128)),
        sprite('fever', f'<g transform="scale(1.2)">{whole}</g>', box=(-400, -680, 960, 540))], shared, STYLE, 1)


def draw():
    all_parts = parts()
    draw_portraits(all_parts)
    shared, drawn = sprites(all_parts.values())
    outlined = {part.name for part in all_parts.values() if part.inks}
    worn, helpers = wardrobe()
    drawn += ['<g id="hat-ink" class="ink"><use xlink:href="#_bald-ink"/></g><g id="hat"><use '
        'xlink:href="#_bald"/></g>', *helpers]
    # only his reflection is shown in a picture of its own: the others have theirs in the wardrobe
    for picture, bare, reflection, face in (
        ('picture', 'bare', 'reflection', 'shout'), ('thanks', 'glad', 'glad-reflection', 'joy')):
        drawn.append(f'<g id="{picture}"><use xlink:href="#_{bare}-ink"/><use xlink:href="#_{bare}"/></g>'
            f'<g id="_{bare}-ink"/><g id="_{bare}"/>')
        for ink in ('-ink', ''):
            whole = ''.join(f'<use xlink:href="#{part.replace("calm", face)}{ink}" transform="{at}"/>'
                for part, at in solve('ready') if not ink or part in outlined)
            drawn.append(f'<g id="_{reflection}{ink}" transform="scale(-1 1)">{whole}</g>')
    drawn.append('<g id="shadow"><ellipse rx="150" ry="15" fill="#2A1B3D" fill-opacity=".32"/></g>')
    write('hero', drawn, shared | worn, STYLE, .62, 1.5)
