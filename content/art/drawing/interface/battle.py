"""Draws interface/battle.svg and places/glare.svg: what covers the battle between two modes."""
from interface.parts import *
from ink.sheet import sprite, write

STEP = 44       # a stripe of the warning tape and its gap


def tape(w, h=92):
    """Warning tape without an end: it stands edge to edge with itself."""
    stripes = ''.join(f'M{x} 6h22l-10 12h-22zM{x} {h-18}h22l-10 12h-22z' for x in range(0, w+STEP, STEP))
    return (box(0, 0, w, h, 0, DEEP)+box(0, 6, w, h-12, 0, 'url(#f-gold)')+box(0, 6, w, 12, 0, DEEP)
        +box(0, h-18, w, 12, 0, DEEP)+fill(stripes, '#F6C453'))


def slanted(w, h, lean=44):
    """The panel that tells of a boss; both ends lean."""
    def face(i):
        return P([(lean+i, i), (w-i, i), (w-lean-i, h-i), (i, h-i)], 26-i*.6)
    shine = P([(lean+14, 10), (w-16, 10), (w-30, 104), (lean, 104)], 18)
    return (fill(face(0), DEEP, .5, ' transform="translate(0 16)"')+fill(face(-4), DEEP)+fill(face(0), 'url(#frame)')
        +fill(face(5), DEEP)+fill(face(8), 'url(#boss-body)')+fill(shine, 'url(#inlight)', .8))


def band(w, h, tone):
    """A banner from edge to edge of the screen."""
    top, bottom, lip, rim = TONES[tone]
    return (box(0, 0, w, h, 0, DEEP)+box(0, 6, w, h-12, 0, 'url(#frame)')+box(0, 13, w, h-26, 0, DEEP)
        +box(0, 17, w, h-34, 0, f'url(#band-{tone})')+box(0, 17, w, h*.3, 0, 'url(#inlight)')
        +box(0, h-30, w, 3, 0, rim, .35)+box(0, 27, w, 3, 0, rim, .35))


def cover(w, h):
    """The picture book, closed."""
    star = STAR(w*.54, h*.42, 78, 36, 5, 6)
    return (box(-6, 10, w+12, h+16, 30, DEEP, .5)+box(-6, -6, w+12, h+12, 34, DEEP)
        +box(14, 18, w-14, h-14, 22, '#FFF3D6')+''.join(box(20, h-20+5*i, w-26, 2, 1, '#C9A98A') for i in range(3))
        +box(0, 0, w, h-22, 28, '#7A2350')+box(0, 0, w, h-30, 28, 'url(#f-coral)')+box(0, 0, 74, h-30, 28, '#9C2440')
        +box(70, 0, 6, h-30, 0, DEEP, .45)+edge(98, 26, w-126, h-84, 18, 'url(#frame)', 7)
        +edge(112, 40, w-154, h-112, 12, '#FFE9A6', 2.5, .7)
        +fill(star, DEEP, 1, f' stroke="{DEEP}" stroke-width="16" stroke-linejoin="round"')+fill(star, 'url(#frame)')
        +moved(book_corner(), w-4, 4, '-1.25 1.25')+moved(book_corner(), w-4, h-32, '-1.25 -1.25')
        +box(92, 10, w-124, 12, 6, '#FFFFFF', .3))


def pages(w, h):
    """The same book, open: two pages that bend into the fold."""
    m = w/2
    leaf = f'M{m} 34C{n(m-90)} -6 {n(m-330)} -4 24 16V{h-40}C{n(m-330)} {h-60} {n(m-90)} {h-62} {m} {h-20}z'
    other = f'M{m} 34C{n(m+90)} -6 {n(m+330)} -4 {w-24} 16V{h-40}C{n(m+330)} {h-60} {n(m+90)} {h-62} {m} {h-20}z'
    ink = f' stroke="{DEEP}" stroke-width="12" stroke-linejoin="round"'
    lines = ''.join(line(f'M{n(x)} {n(h-34+k*6)}H{n(x+w/2-60)}', '#C9A98A', 2.5) for k in range(2) for x in (34, m+26))
    return (box(-8, 14, w+16, h, 34, DEEP, .45)+box(-8, 0, w+16, h, 34, DEEP)+box(0, 8, w, h-16, 28, 'url(#f-coral)')
        +box(14, 22, w-28, h-44, 16, '#E9CFA8')+lines+fill(leaf, DEEP, 1, ink)+fill(other, DEEP, 1, ink)
        +fill(leaf, 'url(#leaf-left)')+fill(other, 'url(#leaf-right)')
        +line(f'M{m} 36V{h-24}', '#B98F6E', 5, .7)
        +''.join(moved(book_corner(), x, y, f'{sx} {sy}') for x, y, sx, sy in
            ((4, 10, 1, 1), (w-4, 10, -1, 1), (4, h-10, 1, -1), (w-4, h-10, -1, -1))))


def letter(path, tone):
    """A great letter of two strokes, drawn on 300 x 300."""
    return (line(path, DEEP, 108)+line(path, TONES[tone][2], 84, 1, 'round', ' transform="translate(0 8)"')
        +line(path, f'url(#f-{tone}-tall)', 78)+line(path, TONES[tone][3], 12, .55, 'round',
            ' transform="translate(-16 -16)"'))


def clash(w, h):
    """The spark that flies when two rivals meet: a star drawn out to both sides."""
    def star(k):
        x, y = w/2*k, h/2*k
        points = [(-x, 0), (-w*.06, -h*.09*k), (0, -y), (w*.06, -h*.09*k), (x, 0), (w*.06, h*.09*k), (0, y), (-w*.06, h*.09*k)]
        return P([(w/2+px, h/2+py) for px, py in points], 2)
    return (fill(star(1), DEEP, 1, f' stroke="{DEEP}" stroke-width="18" stroke-linejoin="round"')
        +fill(star(1), 'url(#frame)')+fill(star(.72), '#FFFDF0'))


def glare(cx, cy, count, light, beam):
    """Light that breaks out behind somebody, over a darkened battle."""
    return disc(860, f'url(#{light})', cx, cy)+rays(cx, cy, 2100, count, f'url(#{beam})', 1, 3)


grad('boss-body', [(0, '#4B2A66'), (1, '#241338')], 0, 0, 1, 0)
grad('band-coral', [(0, '#F4533F'), (1, '#9C2440')])
grad('band-dark', [(0, '#3F3072'), (1, '#1B1236')])
grad('leaf-left', [(0, '#FFF6E0'), (.8, '#F7E3BE'), (1, '#D9B98E')], 0, 0, 1, 0)
grad('leaf-right', [(0, '#D9B98E'), (.2, '#F7E3BE'), (1, '#FFF6E0')], 0, 0, 1, 0)
for tone_, (top_, bottom_, *_) in TONES.items():
    grad(f'f-{tone_}-tall', [(0, top_), (1, bottom_)])
grad('dark-left', [(0, '#1B0F30', .82), (1, '#1B0F30', 0)], 0, 0, 1, 0)
rgrad('glare-boss', [(0, '#FF8A5C', .95), (.35, '#D8343F', .75), (.75, '#7A1F4A', .4), (1, '#3A1238', 0)])
rgrad('beam-boss', [(0, '#FFD98A', .75), (.3, '#FF6B57', .42), (1, '#C0284A', .1)])
grad('night-win', [(0, '#4A2C86'), (.6, '#3A1F66'), (1, '#1B1236')])
rgrad('glare-win', [(0, '#FFF3C4', 1), (.25, '#FFC94D', .9), (.55, '#E8568C', .4), (1, '#9A3FD0', 0)])
rgrad('beam-win', [(0, '#FFF6D2', .9), (.22, '#FFD34D', .5), (.45, '#C07BFF', .3), (1, '#8A5BE8', .22)])
grad('duel-left', [(0, '#E8573F'), (1, '#6E1733')], 0, 0, 1, 0)
grad('duel-right', [(0, '#1F4D9E'), (1, '#3E92EA')], 0, 0, 1, 0)


grad('b-tinted', [(0, '#FFFFFF'), (.55, '#E4DEEE'), (1, '#B9AFCB')])
rgrad('glow-fever', [(0, '#FFF0B8'), (.55, '#FFB45A'), (1, '#E8573F')])


def parts():
    yield sprite('tape', tape(1056), box=(0, 0, 1056, 92))
    yield sprite('boss-info', slanted(1212, 300), (1212, 300))
    yield sprite('ribbon-win', ribbon(860, 132, 'coral'), (860, 132), (170, 0, 170, 0))
    yield sprite('ribbon-lose', ribbon(860, 132, 'grey'), (860, 132), (170, 0, 170, 0))
    yield sprite('band-coral', band(32, 190, 'coral'), box=(0, 0, 32, 190))
    yield sprite('band-dark', band(32, 190, 'dark'), box=(0, 0, 32, 190))
    yield sprite('book-closed', cover(560, 640), (560, 640))
    yield sprite('book-open', pages(1180, 660), (1180, 660))
    yield sprite('letter-v', letter('M60 60L150 240L240 60', 'coral'), (300, 300))
    yield sprite('letter-s', letter('M232 84C200 36 70 44 78 108C86 168 222 134 226 196C230 262 96 268 66 212', 'blue'),
        (300, 300))
    yield sprite('clash', clash(1500, 300), (1500, 300))


    yield sprite('bar-tinted', bar_fill(300, 40, 'tinted'), (300, 40), (24, 0, 24, 0))     # takes any colour

    # The fever's gauge: a ground, and a rim over it that hides how far its portraits reach.
    hoop = lambda r, colour, w: f'<circle r="{r}" fill="none" stroke="{colour}" stroke-width="{w}"/>'
    yield sprite('fever-ground', moved(disc(66, 'url(#glow-fever)'), 70, 70), (140, 140))
    yield sprite('fever-rim', moved(hoop(76, DEEP, 28)+hoop(83.5, 'url(#frame)', 3)+hoop(72, '#140C2B', 18), 90, 90),
        (180, 180))


def grounds():
    """Soft and large: half the pixels do."""
    whole = (0, 0, 1920, 1080)
    yield sprite('boss', box(*whole, 0, '#1B0F30', .8)+glare(1380, 500, 22, 'glare-boss', 'beam-boss')
        +box(0, 0, 1200, 1080, 0, 'url(#dark-left)')+box(*whole, 0, 'url(#light-corners)'), box=whole)
    yield sprite('win', box(*whole, 0, 'url(#night-win)')+glare(960, 420, 20, 'glare-win', 'beam-win')
        +box(*whole, 0, 'url(#light-corners)'), box=whole)
    yield sprite('duel', fill('M0 0H1170L750 1080H0z', 'url(#duel-left)')+fill('M1170 0H1920V1080H750z', 'url(#duel-right)')
        +line('M1170 -20L750 1100', '#FFF6D2', 26, .9)+rays(960, 540, 1300, 24, '#FFFFFF', .09)
        +box(*whole, 0, 'url(#light-corners)'), box=whole)


def draw():
    write('interface/battle', list(parts()), SHARED | SYMS)
    write('places/glare', list(grounds()), SHARED | SYMS, detail=.5)
