"""Draws interface/dungeons.svg: wide views of the dungeons for their screens."""
import re

from ink.shapes import SHARED
from ink.sheet import sprite, write
from places.areas import PLACES
from places.scene import WIDTH, Painter

VIEWS = {'img_bg': 'equipdg', 'bg_tower': 'pisa1', 'bg_gold': 'golddg', 'bg_carriage': 'diadg',
    'bg_soulstone': 'souldg', 'bg_protein': 'proteindg', 'bg_relic_rock': 'relicdg', 'thema_main_bg': 'theme'}
TOP = 330


def view(place, seed, mark):
    """The middle strip down to the path; mark keeps the names of several places apart in one sheet."""
    painter = Painter(place, PLACES[place], seed)
    body = ''.join([*painter.distance('mid'), *painter.wayside('mid'), *painter.road('mid')])
    apart = lambda text: re.sub(r'((?:id="|#)_)', rf'\g<1>{mark}-', text)
    return apart(body), {apart(f'#{i}')[1:]: apart(text) for i, text in painter.shared.items()}


def draw():
    shared, sprites = {}, []
    for seed, (name, place) in enumerate(VIEWS.items()):
        body, own = view(place, seed+5, name)
        shared |= own
        sprites.append(sprite(name, body, box=(0, TOP, WIDTH, round(WIDTH*9/16))))
    write('interface/dungeons', sprites, shared | SHARED, scale=.9)
