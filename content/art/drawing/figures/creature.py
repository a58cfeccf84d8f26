"""A figure taken apart: parts drawn round their joints, the places where they rest, and its sheet."""
import math

from ink.pencil import Part, css, ell, ellpts, ink, line, n, shape
from figures.crests import SLOTS as EMBLEMS, emblems
from figures.rig import write_rig
from figures.table import THANKFUL, emblems_of
from ink.sheet import sprite, write

COMMON = {  # colour slots: base, shade, light
    'white': ('#FFFFFF', '#C9C6E4', '#FFFFFF'), 'tooth': ('#FFF6E0', '#D9BFC4', '#FFFFFF'),
    'maw': ('#7A1F3D', '#54143A', '#9E2F4A'), 'tongue': ('#FF7A73', '#D9516A', '#FFA79C'),
    'wood': ('#C58A52', '#85513F', '#EDBE83'), 'tin': ('#A9B6CF', '#6E7299', '#E6EEFA'),
    'gold': ('#F6C453', '#C27A32', '#FFF0B8'), 'leaf': ('#6CC24A', '#2F8560', '#B8EE7F'),
    'amber': ('#FFD24A', '#FF9A3C', '#FFF0B8'), 'hoof': ('#4A2E4E', '#2E1B3D', '#7E5B80'),
    'rope': ('#C98F56', '#845040', '#F0C792'), 'patch': ('#2EC4B6', '#1B7F97', '#8CF0E0'),
}


class Creature:
    """Parts are drawn in the order in which they were added: first all inks, then all paints."""

    def __init__(self, name, title, colours, folder='monsters', scale=.75, height=300, size=.0082, shadow=1.0,
        moves='', crest=('', 0, 0), face=None):
        """height: to the top of the head; size: world units a unit of the drawing; moves: the figure that lends clips, "NAME-moves" unless it is another;
        crest: the part, and the place on it, where kin from other areas wear one of the emblems; face: middle and radius of the
        round cut for the places of the fight; the icon shows a little more, and fills a square cell to below its frame."""
        self.name, self.title, self.folder, self.scale = name, title, folder, scale
        self.height, self.size, self.shadow, self.moves = height, size, shadow, moves
        self.crest, self.face = crest, face
        self.colours = COMMON | colours
        self.parts, self.rest, self.swaps, self.sways, self.lights = [], [], [], {}, {}
        self.marks = []     # further points that the game asks for: name, x, y
        self.choices = {}   # parts that kin wear in another shape: name -> all shapes

    def part(self, name, x=0, y=0, turn=0, note='', sway=0):
        """A part whose joint rests at x, y; the feet stand at 0,0. sway: how far it lags behind, like hats and tails."""
        part = self.swap(name, note)
        self.swaps.pop()
        self.rest.append((name, x, y, turn))
        if sway:
            self.sways[name] = sway
        return part

    def swap(self, name, note='', instead=False):
        """A part that lies over the last one for a moment, such as the eyes of a struck monster, or takes its place."""
        part = Part(name, note)
        self.parts.append(part)
        self.swaps.append((name, self.rest[-1][0] if self.rest else None, instead))
        return part

    def choice(self, shapes, worn='', name='', x=0, y=0):
        """A part whose place any of these parts may take; variants say which, the first sheet wears `worn` or nothing."""
        part = self.part(name, x, y) if name else Part('crest')
        part.paint, part.inks = ([f'<use xlink:href="#_{worn or "bare"}{suffix}"/>'] for suffix in ('', '-ink'))
        self.choices[part.name] = part, list(shapes)

    def light(self, name, *stops):
        """A glow that the parts may fill with url(#name)."""
        self.lights[name] = (f'<radialGradient id="{name}">'
            + ''.join(f'<stop offset="{at}" stop-color="{colour}" stop-opacity="{o}"/>' for at, colour, o in stops)
            + '</radialGradient>')

    def picture(self, suffixes=('-ink', '')):
        """The whole figure at rest."""
        outlined = {part.name for part in self.parts if part.inks}
        place = lambda x, y, turn: f'translate({n(x)} {n(y)})'+(f' rotate({n(turn)})' if turn else '')
        places = [(name, place(x, y, turn)) for name, x, y, turn in self.rest]
        if 'crest' in self.choices:
            wearer, x, y, *size = self.crest
            places.append(('crest', f'{dict(places)[wearer]} translate({n(x)} {n(y)}) scale({(size or [1])[0]})'))
            outlined.add('crest')
        return ''.join(f'<use xlink:href="#{name}{suffix}" transform="{where}"/>' for suffix in suffixes
            for name, where in places if not suffix or name in outlined)

    def thanks(self, shared):
        """The whole figure when its bad mood is gone."""
        picture = self.picture()
        for part in self.parts:
            if part.glad and f'#{part.name}"' in picture:
                shared[f'_{part.name}-glad'] = (f'<g id="_{part.name}-glad">'
                    f'{"".join(part.glad.get(text, text) for text in part.paint)}</g>')
                picture = picture.replace(f'#{part.name}"', f'#_{part.name}-glad"')
        return picture

    def draw(self):
        shared, sprites, worn = dict(self.lights), [], emblems_of(self.name)
        if worn:
            self.colours |= EMBLEMS
            self.choice(emblems(*worn))
        for chosen, shapes in self.choices.values():
            sprites += ['<g id="_bare"/><g id="_bare-ink"/>'] if '#_bare' in chosen.paint[0] else []
            for shape_ in shapes:
                shared |= shape_.shapes
                sprites.append(f'<g id="_{shape_.name}-ink">{"".join(shape_.inks)}</g>'
                    f'<g id="_{shape_.name}">{"".join(shape_.paint)}</g>')
        for part in self.parts+[part for part, _ in self.choices.values() if part not in self.parts]:
            shared |= part.shapes
            if part.inks:
                sprites.append(f'<g id="{part.name}-ink" class="ink">{"".join(part.inks)}</g>')
            sprites.append(f'<g id="{part.name}">{"".join(part.paint)}</g>')
        sprites.append(sprite('picture', self.picture()))
        if self.name in THANKFUL:
            sprites.append(sprite('thanks', self.thanks(shared)))
        if self.face:
            x, y, r = self.face
            shared['_round'] = '<clipPath id="_round"><circle cx="64" cy="64" r="64"/></clipPath>'
            shared['_square'] = '<clipPath id="_square"><rect x="-9" y="-9" width="146" height="146" rx="18"/></clipPath>'
            cut = lambda r: f'<use xlink:href="#picture" transform="translate(64 64) scale({64/r:.3g}) translate({-x} {-y})"/>'
            sprites.append(sprite('face', f'<g clip-path="url(#_round)">{cut(r)}</g>', (128, 128)))
            sprites.append(sprite('icon', f'<g clip-path="url(#_square)">{cut(r*1.1)}</g>', (128, 128), detail=1.8))
        write_rig(self)
        return write(f'{self.folder}/{self.name}', sprites, shared, css(self.colours), self.scale)


def eye(part, cx, cy, rx, ry, lid, turn=0, drop=.36, look=-4, id='eye', iris=None, lw=4, pupil=.5):
    """Big white eye under a coloured lid; an angry lid slopes to the nose."""
    r = math.radians(turn)
    y0 = cy-ry+2*ry*drop
    w = rx*1.5
    a, b = (cx-w, y0-math.tan(r)*w), (cx+w, y0+math.tan(r)*w)
    cover = f'{n(a[0])},{n(a[1])}! {n(b[0])},{n(b[1])}! {n(cx+w)},{n(cy-ry*2)}! {n(cx-w)},{n(cy-ry*2)}!'
    size = min(rx, ry)*pupil
    inner = [ell(cx+look, cy+ry*.1, size, size*1.25, 'k')]
    if iris:
        inner.append(ell(cx+look, cy+ry*.1+size*.45, size*.7, size*.7, iris))
    inner.append(ell(cx+look-size*.35, cy-ry*.02-size*.25, size*.38, size*.42, 'white'))
    if drop > 0:
        inner += [shape(cover, lid), line(f'{n(a[0])},{n(a[1])}! {n(b[0])},{n(b[1])}!')]
    part.piece(ellpts(cx, cy, rx, ry), 'white', id=id, sh=None, rim=0, inner=inner, ink=False, lw=lw)
    part.when_glad(2, joy(cx, cy, rx, glow=lid.replace('-s', '-l')))


def joy(x, y, r, lash='k', glow=None):
    """An eye shut with joy."""
    arc = lambda y: f'{x-r*.8:.0f},{y+r*.5:.0f} {x},{y-r*.3:.0f} {x+r*.8:.0f},{y+r*.5:.0f}'
    return (ink(arc(y+r*.14), 4+r*.18, cls=glow) if glow else '')+ink(arc(y), 4+r*.18, cls=lash)


def ouch(part, left, right, y, r, skin, lash='k'):
    """Squeezed-shut eyes that cover the open ones."""
    part.raw(ell((left+right)/2, y, (right-left)/2+r+7, r+7, skin),
        ink(f'{left-r*.8:.0f},{y-r*.6:.0f} {left+r*.7:.0f},{y:.0f} {left-r*.8:.0f},{y+r*.6:.0f}', 8, cls=lash),
        ink(f'{right+r*.8:.0f},{y-r*.6:.0f} {right-r*.7:.0f},{y:.0f} {right+r*.8:.0f},{y+r*.6:.0f}', 8, cls=lash))
