"""The parts of which windows, buttons, bars and cells are made. Every function draws from 0,0."""
from ink.shapes import *

DEEP = '#1B1236'
TONES = {  # face top, face bottom, lip, rim light
    'gold': ('#FFDB73', '#F5AE2E', '#A85A1C', '#FFF6D2'),
    'teal': ('#5CEBD6', '#1FB3A6', '#0F6B70', '#D8FFF6'),
    'purple': ('#C08BFF', '#8448DB', '#4A2495', '#EBD8FF'),
    'coral': ('#FF9C86', '#F4533F', '#9C2440', '#FFE3DA'),
    'blue': ('#8FD9FF', '#3E92EA', '#1F4D9E', '#E0F5FF'),
    'green': ('#A9E86B', '#5DB13B', '#2B6B35', '#EDFFD6'),
    'grey': ('#9A93B8', '#736B96', '#443C68', '#C9C3DF'),
    'dark': ('#5C4A96', '#3F3072', '#1E1540', '#9283CC'),
}
BARS = {
    'hp': ('#FF8D7A', '#E23B44', '#8C1F3F'), 'exp': ('#8FE9FF', '#3E9BF0', '#1F4D9E'),
    'time': ('#FFE28A', '#F2A32C', '#9C5A1C'), 'teal': ('#7FF3E0', '#22B3A6', '#0F6B70'),
    'plum': ('#D2A6FF', '#8A4FE0', '#4A2495'), 'green': ('#B9F07E', '#5DB13B', '#2B6B35'),
    'orange': ('#FFC27A', '#F07A2C', '#9C3F1C'),
}

for name, (top, bottom, *_) in TONES.items():
    grad('f-'+name, [(0, top), (1, bottom)])
for name, (top, middle, low) in BARS.items():
    grad('b-'+name, [(0, top), (.55, middle), (1, mix(middle, low, .45))])
PLAIN = '#7D6BC4'     # goods without a grade
for name, c in GRADES+[('plain', PLAIN)]:
    grad('g-'+name, [(0, light(c, .45)), (.5, c), (1, shade(c, .35))])
    rgrad('gi-'+name, [(0, mix(c, '#FFFFFF', .42)), (.55, mix(c, '#2A1E4C', .35)), (1, mix(c, '#1B1236', .68))],
        .5, .42, .72)
grad('gloss', [(0, '#FFFFFF', .62), (1, '#FFFFFF', .12)])
grad('frame', [(0, '#FFE9A6'), (.45, '#F6C453'), (1, '#B8722A')])
grad('body', [(0, '#4A3882'), (.35, '#3A2B68'), (1, '#291D4A')])
grad('body2', [(0, '#5D4A9C'), (1, '#433377')])
grad('body-special', [(0, '#8A50D2'), (1, '#54309C')])
grad('body-limited', [(0, '#B04C68'), (1, '#6C2C54')])
grad('inlight', [(0, '#D9C6FF', .30), (1, '#D9C6FF', 0)])
rgrad('light-glow', [(0, '#FFFFFF', .95), (.45, '#FFFFFF', .42), (1, '#FFFFFF', 0)])
rgrad('light-shine', [(0, '#FFFFFF', .9), (.45, '#FFFFFF', .6), (1, '#FFFFFF', 0)])
rgrad('light-backdrop', [(0, '#6B4FB8'), (.5, '#43307C'), (1, '#251A48')], .2, .5, .95)
rgrad('light-backdrop-light', [(0, '#B79BFF', .75), (1, '#B79BFF', 0)])
rgrad('light-corners', [(0, '#0F0822', 0), (.62, '#0F0822', 0), (1, '#0F0822', .6)], .5, .5, .75)


def box(x, y, w, h, r, colour, o=1):
    op = f' opacity="{o}"' if o != 1 else ''
    return (f'<rect x="{n(x)}" y="{n(y)}" width="{n(w)}" height="{n(h)}" rx="{n(min(r, w/2, h/2))}" fill="{colour}"'
        f'{op}/>')


def edge(x, y, w, h, r, colour, width, o=1):
    op = f' opacity="{o}"' if o != 1 else ''
    return (f'<rect x="{n(x)}" y="{n(y)}" width="{n(w)}" height="{n(h)}" rx="{n(min(r, w/2, h/2))}" fill="none" '
        f'stroke="{colour}" stroke-width="{n(width)}"{op}/>')


def disc(r, colour, cx=0, cy=0, o=1):
    op = f' opacity="{o}"' if o != 1 else ''
    return f'<circle cx="{n(cx)}" cy="{n(cy)}" r="{n(r)}" fill="{colour}"{op}/>'


def moved(body, x, y, scale=''):
    return f'<g transform="translate({n(x)} {n(y)}){f" scale({scale})" if scale else ""}">{body}</g>'


def halo(x, y, w, h, r, colour, size=12, o=.22):
    """Soft light around a box: stacked boxes instead of a blur."""
    return ''.join(box(x-size*t, y-size*t, w+2*size*t, h+2*size*t, r+size*t, colour, o) for t in (1, .75, .5, .25))


def waiting():
    """Two trails of drops round a ring: half a turn leads back to the same picture."""
    drops = [(34*math.cos(a), 34*math.sin(a), 4+1.7*i) for half in (0, math.pi) for i in range(5) for a in [half+i*.56]]
    return (''.join(disc(r+5, DEEP, x, y) for x, y, r in drops)
        + ''.join(disc(r, 'url(#frame)', x, y)+disc(r*.36, '#FFF6D2', x-r*.25, y-r*.3) for x, y, r in drops))


# ---------------------------------------------------------------- panels
def book_corner():
    """The gold corner of a book cover, upper left."""
    d = 'M0 30C0 12 12 0 30 0H62C64 8 58 14 50 15C40 17 34 20 27 27C20 34 17 40 15 50C14 58 8 64 0 62z'
    return (fill(d, DEEP, 1, f' stroke="{DEEP}" stroke-width="7" stroke-linejoin="round"')+fill(d, 'url(#frame)')
        + line('M5 52V30C5 15 15 5 30 5H52', '#FFF6D2', 3, .9)+fill(C(19, 19, 6.5), '#8A4B1E')
        + fill(C(18, 18, 5), '#FFE9A6'))


def panel(w, h, r=34, corners=True):
    parts = [halo(10, 16, w-20, h-12, r, DEEP, 20, .14), box(0, 0, w, h, r, DEEP),
        box(4, 4, w-8, h-8, r-4, 'url(#frame)'), box(8, 8, w-16, h-16, r-8, DEEP),
        box(10, 10, w-20, h-20, r-10, 'url(#body)'), box(10, 10, w-20, min(66, h*.4), r-10, 'url(#inlight)'),
        edge(13, 13, w-26, h-26, r-13, '#BFA6FF', 2, .28)]
    if corners:
        for x, y, sx, sy in ((3, 3, 1, 1), (w-3, 3, -1, 1), (3, h-3, 1, -1), (w-3, h-3, -1, -1)):
            parts.append(moved(book_corner(), x, y, f'{.88*sx:g} {.88*sy:g}'))
    return ''.join(parts)


def card(w, h, r=22, on=False, body='url(#body2)', rim='#7A66BE'):
    return (box(0, 5, w, h, r, DEEP, .55)+box(0, 0, w, h, r, DEEP)
        + box(3, 3, w-6, h-6, r-3, 'url(#frame)' if on else rim)+box(6, 6, w-12, h-12, r-6, body)
        + box(6, 6, w-12, min(h-12, 30), r-6, 'url(#inlight)'))


def inset(w, h, r=16):
    """Dark recess for lists, counters and pictures."""
    return box(0, 0, w, h, r, '#170E30', .62)+edge(1.5, 1.5, w-3, h-3, r-1.5, '#0F0822', 3, .5)


def plate(w, h, r=None, rim='url(#frame)'):
    """What lies directly over the battle."""
    r = h/2 if r is None else r
    return (box(0, 4, w, h, r, DEEP, .35)+box(0, 0, w, h, r, '#231740', .88)+edge(1.5, 1.5, w-3, h-3, r-1.5, DEEP, 3)
        + edge(4.5, 4.5, w-9, h-9, r-4.5, rim, 2.5, .95)
        +box(7, 7, w-14, min(34, (h-14)*.6), r-7, 'url(#inlight)', .5))


def ribbon(w, h, tone, tails=True):
    """Title ribbon; its folded ends lie inside the width, so that it slices at the folds."""
    top, bottom, lip, rim = TONES[tone]
    out = 46*h/72 if tails else 0
    x, half, parts = -w/2+out, w/2-out, []
    for s in (1, -1) if tails else ():
        tail = (f'M{n(s*(x+20))} {n(h*.24)}H{n(s*(x-out))}L{n(s*(x-out*.45))} {n(h*.7)}L{n(s*(x-out))} {n(h*1.18)}'
            f'H{n(s*(x+20))}z')
        fold = f'M{n(s*(x+1))} {n(h-2)}L{n(s*(x+22))} {n(h*1.18)}V{n(h-2)}z'
        parts += [fill(tail, lip, 1, f' stroke="{DEEP}" stroke-width="8" stroke-linejoin="round"'),
            fill(tail, mix(lip, bottom, .35)), fill(fold, DEEP, 1,
            f' stroke="{DEEP}" stroke-width="5" stroke-linejoin="round"')]
    parts += [box(x-4, -4, 2*half+8, h+8, 16, DEEP), box(x, 0, 2*half, h, 12, lip),
        box(x, 0, 2*half, h-7, 12, f'url(#f-{tone})'), box(x+8, 5, 2*half-16, h*.34, 8, 'url(#gloss)', .55),
        edge(x+1.5, 1.5, 2*half-3, h-10, 10.5, rim, 2.5, .55)]
    if h > 50:  # else it would run through the word
        parts.append(line(f'M{n(x+14)} {n(h-17)}H{n(-x-14)}', '#FFF6D2', 2.5, .55))
    return moved(''.join(parts), w/2, 0)


# ---------------------------------------------------------------- buttons
def button(w, h, tone, r=None, pressed=False):
    """Chunky and glossy with a lip; pressed it stands lower and loses its gloss."""
    top, bottom, lip, rim = TONES[tone]
    r = r or min(24, h*.32)
    down, deep = (5 if pressed else 0), (7 if h >= 60 else 5)
    face = h-deep
    parts = [box(-4, -4+down, w+8, h+8-down, r+4, DEEP), box(0, down, w, h-down, r, lip),
        box(0, down, w, face-(2 if pressed else 0), r, f'url(#f-{tone})')]
    if pressed:
        parts += [box(0, down, w, face-2, r, DEEP, .22), edge(2, 2+down, w-4, face-6, r-2, DEEP, 4, .25)]
    else:
        parts += [box(7, 5, w-14, face*.4, min(r-5, face*.2), 'url(#gloss)', .7),
            edge(1.8, 1.8, w-3.6, face-3.6, r-1.8, rim, 2.6, .6)]
    return ''.join(parts)


def round_button(r, tone, glyph=None, pressed=False, size=1.25):
    """Its middle lies at 0,0."""
    top, bottom, lip, rim = TONES[tone]
    deep = max(4, r*.14)
    down = deep*.7 if pressed else 0
    return (disc(r+4, DEEP, 0, deep/2)+disc(r, lip, 0, deep)+disc(r, f'url(#f-{tone})', 0, down)
        + ('' if pressed
        else f'<ellipse cx="0" cy="{n(-r*.42)}" rx="{n(r*.7)}" ry="{n(r*.38)}" fill="url(#gloss)" opacity=".7"/>')
        + f'<circle r="{n(r-2)}" cy="{n(down)}" fill="none" stroke="{rim}" stroke-width="2.6" opacity=".6"/>'
        + (icon(glyph, 0, down, r*size) if glyph else ''))


def badge(w, r=14):
    """The coral mark of something new; wide enough for a number when sliced."""
    return moved(box(-w/2-4, -r-4, w+8, 2*r+8, r+4, DEEP)+box(-w/2, -r, w, 2*r, r, 'url(#f-coral)')
        + f'<ellipse cx="0" cy="{n(-r*.45)}" rx="{n(w*.3)}" ry="{n(r*.3)}" fill="#FFFFFF" opacity=".6"/>', w/2, r)


def tab(w, h, on):
    """Book mark: the chosen one is gold and stands higher."""
    if on:
        return (box(-4, -4, w+8, h+24, 22, DEEP)+box(0, 0, w, h+16, 18, 'url(#f-gold)')
            + box(8, 6, w-16, h*.32, 10, 'url(#gloss)', .7)+edge(1.8, 1.8, w-3.6, h+12, 16, '#FFF6D2', 2.6, .7))
    return (box(-4, 8, w+8, h+8, 20, DEEP)+box(0, 12, w, h, 16, 'url(#f-dark)')
        + edge(1.8, 13.8, w-3.6, h-4, 14, '#A48BE8', 2.2, .5))


def toggle(on, w=108, h=48):
    tone = 'teal' if on else 'grey'
    return (box(-4, -4, w+8, h+8, h, DEEP)+box(0, 0, w, h, h, TONES[tone][2] if on else '#2A1E4C')
        + box(0, 4, w, h-4, h, TONES[tone][1] if on else '#3F3072')
        + moved(round_button(h/2+1, 'gold' if on else 'grey'), w-h/2 if on else h/2, h/2-2))


def checkbox(on, s=48):
    return (box(-4, -4, s+8, s+8, 16, DEEP)+box(0, 0, s, s, 12, 'url(#frame)')+box(4, 4, s-8, s-8, 9, '#2A1E4C')
        + (icon('check', s/2+2, s/2-3, s*1.05) if on else ''))


def field(w, h):
    return (box(-4, -4, w+8, h+8, 20, DEEP)+box(0, 0, w, h, 16, '#8B76CE')+box(3, 3, w-6, h-6, 13, '#1D133A')
        + box(3, 3, w-6, 10, 5, '#0F0822', .6))


# ---------------------------------------------------------------- bars
def bar_track(w, h, gold=True):
    return (box(-5, -5, w+10, h+10, h/2+5, DEEP)
        + (edge(-2.5, -2.5, w+5, h+5, h/2+2.5, 'url(#frame)', 2.4) if gold else '')+box(0, 0, w, h, h/2, '#140C2B'))


def bar_fill(w, h, colour):
    r = h/2
    return box(0, 0, w, h, r, f'url(#b-{colour})')+box(r*.7, h*.14, w-r*1.4, h*.26, h*.13, '#FFFFFF', .55)


# ---------------------------------------------------------------- goods and grades
def cell(s, grade):
    """Goods cell: the frame's colour is the grade; higher grades grow gems and a glow."""
    colour, r, f = GC[grade], s*.17, s/128
    glow = halo(-3*f, -3*f, s+6*f, s+8*f, r+3*f, colour, 12*f) if rank_of(grade) >= 4 else ''
    return glow+cell_ground(s, grade)+cell_frame(s, grade)


def cell_ground(s, grade):
    r, f = s*.17, s/128
    return (box(-4*f, -4*f, s+8*f, s+10*f, r+4*f, DEEP)+box(7*f, 7*f, s-14*f, s-14*f, r-5*f, DEEP)
        + box(9*f, 9*f, s-18*f, s-18*f, r-7*f, f'url(#gi-{grade})'))


def cell_frame(s, grade):
    """What of a cell lies over the thing in it."""
    colour, f = GC[grade], s/128
    parts = [edge(7.5*f, 7.5*f, s-15*f, s-15*f, s*.17-5.5*f, DEEP, 3*f), rim(s, f'url(#g-{grade})')]
    for x, y in [(0, 0), (s, 0), (0, s), (s, s)][:max(0, rank_of(grade)-1)*2]:
        q = (11 if grade != 'myth' else 13)*f
        x, y = x+(4*f if x == 0 else -4*f), y+(4*f if y == 0 else -4*f)
        gem = P([(x, y-q), (x+q, y), (x, y+q), (x-q, y)], 2)
        parts += [fill(gem, DEEP, 1, f' stroke="{DEEP}" stroke-width="{n(5*f)}"'), fill(gem, light(colour, .35)),
            fill(P([(x, y-q), (x+q, y), (x, y)], 0), '#FFFFFF', .65)]
    return ''.join(parts)


def rim(s, colour):
    """Square frame with an empty middle."""
    r, f = s*.17, s/128
    return (edge(3.5*f, 3.5*f, s-7*f, s-7*f, r-3.5*f, colour, 7*f)
        + edge(1.8*f, 1.8*f, s-3.6*f, s-3.6*f, r-1.8*f, '#FFFFFF', 2.2*f, .5))


def rank_of(grade):
    return list(GC).index(grade)


# Letters as strokes, on a field of 20 x 24 around 0,0: the pictures need no font.
LETTERS = {'N': 'M-8 12V-12L8 12V-12', 'R': 'M-7 12V-12H1C9 -12 9 1 1 1H-7M0 1L8 12', 'E': 'M7 -12H-6V12H7M-6 0H5',
    'U': 'M-8 -12V3C-8 15 8 15 8 3V-12', 'L': 'M-6 -12V12H7', 'M': 'M-10 12V-12L0 4L10 -12V12'}
LETTER_OF = {'normal': 'N', 'rare': 'R', 'epic': 'E', 'unique': 'U', 'legend': 'L', 'myth': 'M'}


def grade_badge(grade):
    """Shield with the grade's letter; wings grow from unique on, a crown for myth."""
    rank = rank_of(grade)
    shield = 'M0 -27C8 -21 15 -20 23 -20C24 4 17 19 0 28C-17 19 -24 4 -23 -20C-15 -20 -8 -21 0 -27z'
    ink = lambda d, w: fill(d, DEEP, 1, f' stroke="{DEEP}" stroke-width="{w}" stroke-linejoin="round"')
    parts = []
    for m in (1, -1) if rank >= 3 else ():
        wing = f'M{m*14} -14C{m*26} -16 {m*34} -22 {m*38} -30C{m*42} -14 {m*38} 4 {m*16} 12z'
        parts += [ink(wing, 7), fill(wing, 'url(#frame)'),
            line(f'M{m*20} -4C{m*28} -7 {m*33} -12 {m*36} -19', '#8A4B1E', 2.5, .7)]
    if rank >= 5:
        crown = 'M-15 -24L-18 -42L-8 -34L0 -47L8 -34L18 -42L15 -24z'
        parts += [ink(crown, 7), fill(crown, 'url(#frame)')]
    letter = LETTERS[LETTER_OF[grade]]
    dark = shade(shade(GC[grade], .4), .35)
    parts += [ink(shield, 8), fill(shield, f'url(#g-{grade})'),
        fill('M0 -27C8 -21 15 -20 23 -20C24 4 17 19 0 28z', '#2A1B5A', .2),
        line('M-19 -15C-13 -16 -7 -17 0 -21', '#FFFFFF', 3, .8),
        f'<g transform="translate(0 1) ' f'scale(.86)">{line(letter, dark, 11)}{line(letter, "#FFFFFF", 5.4)}</g>']
    return ''.join(parts)


def medal(r, inside, rim='url(#frame)'):
    """Round frame of a face or a buff, its middle at 0,0."""
    return disc(r+5, DEEP, 0, 4, .45)+disc(r+4, DEEP)+disc(r, rim)+disc(r-6, DEEP)+disc(r-9, inside)


# ---------------------------------------------------------------- grounds
def rays(cx, cy, r, count=18, colour='#FFFFFF', o=.07, turn=4, width=.5):
    d = ''
    for j in range(count):
        a, b = (math.radians(turn+(j+k)*360/count) for k in (0, width))
        d += (f'M{n(cx)} {n(cy)}L{n(cx+r*math.cos(a))} {n(cy+r*math.sin(a))} {n(cx+r*math.cos(b))} '
            f'{n(cy+r*math.sin(b))}z')
    return fill(d, colour, o)


def podium(w=420):
    """Round wooden stage with a gold rim; 0,0 is the middle of its top."""
    h = w*.2
    side = f'M{n(-w/2)} 0V{n(h*.36)}A{n(w/2)} {n(h/2)} 0 0 0 {n(w/2)} {n(h*.36)}V0z'
    band = (f'M{n(-w/2)} {n(h*.14)}V{n(h*.26)}A{n(w/2)} {n(h/2)} 0 0 0 {n(w/2)} {n(h*.26)}V{n(h*.14)}'
        f'A{n(w/2)} {n(h/2)} 0 0 1 {n(-w/2)} {n(h*.14)}z')
    oval = lambda rx, ry, colour, more='': f'<ellipse rx="{n(rx)}" ry="{n(ry)}" fill="{colour}"{more}/>'
    return (oval(w*.56, h*.75, '#0F0822', f' cy="{n(h*.5)}" opacity=".45"')
        + fill(side, '#7A4B8C', 1, f' stroke="{DEEP}" stroke-width="9" stroke-linejoin="round"')
        +fill(band, 'url(#frame)') + oval(w/2, h/2, '#C9A0F0', f' stroke="{DEEP}" stroke-width="7"')
        +oval(w/2-14, h/2-7, '#9B76DE') + oval(w*.33, h*.26, '#FFF3D6', ' cx="-20" cy="-6" opacity=".5"'))


def backdrop(cx=330, cy=520):
    """Night paper with a light behind the figure that a screen is about."""
    stars = ''.join(f'M{x} {y-7}l2.5 4.5 4.5 2.5-4.5 2.5-2.5 4.5-2.5-4.5-4.5-2.5 4.5-2.5z'
        for j in range(11) for i in range(20) for x, y in [(i*100+(50 if j % 2 else 0), j*100+40)])
    return (box(0, 0, 1920, 1080, 0, 'url(#light-backdrop)')+disc(760, 'url(#light-backdrop-light)', cx, cy)
        +rays(cx, cy, 2400) + fill(stars, '#BFA6FF', .09)+box(0, 0, 1920, 1080, 0, 'url(#light-corners)'))
