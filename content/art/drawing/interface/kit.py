"""Draws interface/kit.svg: every part of windows and bars, ready to be sliced."""
from ink.sheet import sprite, write
from ink.shapes import GRADES, SHARED, SYMS, fill, icon
from interface import icons  # noqa: F401, the kit shows some of them
from interface.parts import *


def parts():
    yield sprite('panel', panel(480, 300), (480, 300), (76, 76, 76, 76))
    yield sprite('panel-plain', panel(240, 200, 26, corners=False), (240, 200), (40, 76, 40, 40))
    yield sprite('title-ribbon', ribbon(420, 72, 'coral'), (420, 72), (90, 0, 90, 0))
    yield sprite('title-ribbon-gold', ribbon(420, 72, 'gold'), (420, 72), (90, 0, 90, 0))
    yield sprite('label-ribbon', ribbon(132, 38, 'coral', tails=False), (132, 38), (22, 0, 22, 0))
    yield sprite('label-ribbon-dark', ribbon(132, 38, 'dark', tails=False), (132, 38), (22, 0, 22, 0))
    yield sprite('card', card(300, 120), (300, 120), (26, 38, 26, 30))
    yield sprite('card-on', card(300, 120, on=True), (300, 120), (26, 38, 26, 30))
    yield sprite('card-special', card(300, 120, body='url(#body-special)', rim='#C08BFF'), (300, 120), (26, 38, 26, 30))
    yield sprite('card-limited', card(300, 120, body='url(#body-limited)', rim='#FF9C86'), (300, 120), (26, 38, 26, 30))
    yield sprite('card-locked', card(300, 120, body='#2F2358', rim='#5A4A94'), (300, 120), (26, 38, 26, 30))
    yield sprite('inset', inset(120, 80), (120, 80), (18, 18, 18, 18))
    yield sprite('window', edge(3, 3, 114, 114, 17, DEEP, 6)+edge(1.5, 1.5, 117, 117, 19, '#7A66BE', 1.5), (120, 120),
        (24, 24, 24, 24))
    yield sprite('hud-plate', plate(300, 56), (300, 56), (30, 0, 30, 0))
    yield sprite('hud-card', plate(240, 112, 30), (240, 112), (34, 44, 34, 34))
    yield sprite('dock', panel(200, 160, 30, corners=False), (200, 160), (40, 76, 40, 40))
    for tone in TONES:
        yield sprite('btn-'+tone, button(200, 80, tone), (200, 80), (28, 38, 28, 32))
        yield sprite(f'btn-{tone}-down', button(200, 80, tone, pressed=True), (200, 80), (28, 38, 28, 32))
        yield sprite('round-'+tone, moved(round_button(36, tone), 40, 40), (80, 80))
        yield sprite(f'round-{tone}-down', moved(round_button(36, tone, pressed=True), 40, 40), (80, 80))
    for name, tone, glyph in (('close', 'coral', 'close'), ('back', 'dark', 'back'), ('help', 'gold', 'help'),
        ('plus', 'green', 'plus')):
        yield sprite('round-'+name, moved(round_button(36, tone, glyph), 40, 40), (80, 80))
    yield sprite('menu-tile', button(90, 86, 'dark', 23), (90, 86), (26, 34, 26, 30))
    yield sprite('btn-glow', halo(-4, -4, 208, 88, 28, '#FFE08A', 16, .24), (200, 80), (28, 28, 28, 28))
    yield sprite('tab-on', tab(220, 64, True), (220, 80), (24, 30, 24, 10))
    yield sprite('tab-off', tab(220, 64, False), (220, 80), (24, 30, 24, 10))
    yield sprite('toggle-on', toggle(True), (108, 48))
    yield sprite('toggle-off', toggle(False), (108, 48))
    yield sprite('check-on', checkbox(True), (48, 48))
    yield sprite('check-off', checkbox(False), (48, 48))
    yield sprite('ring', moved(disc(21, '#8B76CE')+disc(17, '#1D133A'), 24, 24), (48, 48))
    yield sprite('field', field(120, 60), (120, 60), (20, 20, 20, 20))
    yield sprite('knob', moved(round_button(20, 'gold'), 24, 22), (48, 48))
    yield sprite('scroll-track', box(-3, -3, 20, 86, 10, DEEP)+box(0, 0, 14, 80, 7, '#1D133A'), (14, 80),
        (0, 10, 0, 10))
    yield sprite('scroll-thumb', box(0, 0, 14, 80, 7, 'url(#frame)')+box(3, 6, 3.5, 68, 2, '#FFFFFF', .7), (14, 80),
        (0, 10, 0, 10))
    yield sprite('scroll-track-flat', box(-3, -3, 86, 20, 10, DEEP)+box(0, 0, 80, 14, 7, '#1D133A'), (80, 14),
        (10, 0, 10, 0))
    yield sprite('scroll-thumb-flat', box(0, 0, 80, 14, 7, 'url(#frame)')+box(6, 3, 68, 3.5, 2, '#FFFFFF', .7), (80, 14),
        (10, 0, 10, 0))
    yield sprite('tag-done', box(0, 0, 146, 58, 20, '#17503C')+edge(2, 2, 142, 54, 18, '#7FE0A0', 3), (146, 58),
        (22, 22, 22, 22))
    yield sprite('tag-level', box(0, 0, 80, 32, 16, DEEP)+box(2, 2, 76, 28, 14, '#6A35B8'), (80, 32), (17, 0, 17, 0))
    yield sprite('badge-dot', badge(22, 11), (22, 22))
    yield sprite('badge', badge(44), (44, 28), (15, 0, 15, 0))
    yield from bars()
    yield from frames()
    yield from grounds()


def bars():
    yield sprite('bar-track', bar_track(300, 24), (300, 24), (14, 0, 14, 0))
    yield sprite('bar-track-thin', bar_track(140, 14, gold=False), (140, 14), (9, 0, 9, 0))
    yield sprite('bar-track-boss', bar_track(300, 40), (300, 40), (24, 0, 24, 0))
    for colour in BARS:
        yield sprite('bar-'+colour, bar_fill(300, 24, colour), (300, 24), (14, 0, 14, 0))
    yield sprite('bar-thin', bar_fill(140, 14, 'hp'), (140, 14), (9, 0, 9, 0))
    for colour in ('hp', 'orange', 'plum', 'teal'):
        yield sprite('bar-boss-'+colour, bar_fill(300, 40, colour), (300, 40), (24, 0, 24, 0))
    yield sprite('gauge-frame', moved(disc(90, DEEP)+disc(85, 'url(#frame)')+disc(82, '#140C2B'), 90, 90), (180, 180))
    ring = lambda r, colour, w: f'<circle r="{r}" fill="none" stroke="{colour}" stroke-width="{w}"/>'
    yield sprite('gauge-ring', moved(ring(72, '#FF8A3C', 14)+ring(69, '#FFE08A', 3), 90, 90), (180, 180))
    yield sprite('gauge-ring-white', moved(ring(72, '#FFFFFF', 14), 90, 90), (180, 180))
    yield sprite('waiting', moved(waiting(), 60, 60), (120, 120))


def frames():
    for grade, _ in GRADES:
        yield sprite('cell-'+grade, cell(140, grade), (140, 140))
        yield sprite('frame-'+grade, cell_frame(140, grade), (140, 140))
        yield sprite('grade-'+grade, moved(grade_badge(grade), 44, 50), (88, 84))
    for name, colour in (('black', '#4A3E78'), ('yellow', '#F6C453'), ('green', '#7BC950'), ('blue', '#4FA3FF'),
        ('purple', '#A65BFF'), ('red', '#FF5D5D')):
        yield sprite('box-'+name, edge(0, 0, 140, 140, 24, DEEP, 13)+edge(0, 0, 140, 140, 24, colour, 6), (140, 140),
            (34, 34, 34, 34))
    for name, tone in (('match-lose', 'grey'), ('match-draw', 'blue'), ('match-win', 'gold')):
        yield sprite(name, button(300, 84, tone, 26), (300, 84), (34, 40, 34, 34))
    # the names on all but the first three ranks are dark
    for rank, (body, edging) in enumerate((('#F3E3C3', '#C9A878'), ('#C98A2E', 'url(#frame)'), ('#7C86A8', '#E4EAF8'),
        ('#A65F3C', '#F0B48A'))):
        yield sprite(f'rank-{rank}', card(300, 120, body=body, rim=edging), (300, 120), (26, 38, 26, 30))
    yield sprite('cell-plain', cell_ground(140, 'plain')+rim(140, 'url(#g-plain)'), (140, 140))
    yield sprite('cell-empty', box(-4, -4, 148, 150, 28, DEEP)+box(0, 0, 140, 140, 24, '#5A4A94')
        +box(5, 5, 130, 130, 20, '#2A1E4C'), (140, 140), (30, 30, 30, 30))
    yield sprite('cell-chosen', edge(-7, -7, 154, 154, 30, CREAM, 6), (140, 140), (34, 34, 34, 34))
    yield sprite('tile', box(-4, -4, 112, 112, 27, DEEP)+box(0, 0, 104, 104, 23, 'url(#frame)')
        + box(5, 5, 94, 94, 19, 'url(#t-warm)')+box(9, 8, 86, 31, 15, '#FFFFFF', .25), (104, 104))
    for name, colours in (('purple', ('#E6C9FF', '#7A3FD0')), ('gold', ('#FFE3A0', '#E2873A')),
        ('dark', ('#4A3882', '#2A1E4C'))):
        rgrad('light-medal-'+name, [(0, colours[0]), (1, colours[1])], .4, .3, .8)
        yield sprite('medal-'+name, moved(medal(46, f'url(#light-medal-{name})', '#7A66BE' if name == 'dark'
            else 'url(#frame)'), 50, 50), (100, 100))
    yield sprite('disc', moved(disc(37, '#FFFFFF'), 37, 37), (74, 74))


def grounds():
    yield sprite('podium', podium(), pivot=(0, 0))
    yield sprite('glow', moved(disc(100, 'url(#light-glow)'), 100, 100), (200, 200))
    yield sprite('rays', moved(rays(0, 0, 500, 18, 'url(#light-shine)', 1), 500, 500), (1000, 1000))
    yield sprite('hand', icon('weapon', 320, 320, 640), (640, 640))
    yield sprite('shine', moved(rays(0, 0, 200, 13, 'url(#light-shine)', 1), 200, 200), (400, 400))
    yield sprite('rounded', box(0, 0, 64, 64, 20, '#FFFFFF'), (64, 64), (21, 21, 21, 21))
    yield sprite('fade-down', box(0, 0, 16, 256, 0, 'url(#fade)'), box=(2, 0, 12, 256))
    yield sprite('backdrop', backdrop(), box=(0, 0, 1920, 1080))
    yield sprite('corners', box(0, 0, 1920, 1080, 0, 'url(#light-corners)'), box=(0, 0, 1920, 1080))


grad('fade', [(0, '#FFFFFF', 0), (1, '#FFFFFF', 1)])
rgrad('t-warm', [(0, '#FFD98A'), (1, '#E2873A')], .4, .3, .85)


def draw():
    write('interface/kit', list(parts()), SHARED | SYMS)
