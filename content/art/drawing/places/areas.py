"""All places of the game."""
from places import arenas, meadows, nights, towns  # noqa: F401, they enter their places in the list
from places.atlas import PLACES, paint

BEHIND_SCREENS = ('area001', 'dgmain', 'pisa1', 'golddg', 'diadg', 'souldg', 'equipdg', 'proteindg', 'relicdg',
    'theme', 'bridge')     # also cut to the shape of a screen
BEHIND_MENUS = (*BEHIND_SCREENS, 'area004', 'area009', 'area011', 'area012', 'area013', 'area015', 'area017', 'area018',
    'area020', 'pvp', 'raid')     # and once more for behind a menu


def draw(only=''):
    for name in PLACES:
        if only in name:
            paint(name).write(name in BEHIND_SCREENS, name in BEHIND_MENUS)


if __name__ == '__main__':
    import sys
    for wanted in sys.argv[1:]:
        draw(wanted)
