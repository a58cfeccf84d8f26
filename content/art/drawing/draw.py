"""Draws the sheets again: python3 draw.py [FAMILY ...], all of them without a name."""
import importlib
import sys

FAMILIES = {
    'icons': 'interface.icons',
    'kit': 'interface.kit',
    'battle': 'interface.battle',
    'effects': 'interface.effects',
    'chest': 'interface.chest',
    'ranks': 'interface.ranks',
    'relics': 'interface.relics',
    'shop': 'interface.shop',
    'cards': 'interface.cards',
    'title': 'interface.title',
    'map': 'interface.map',
    'moves': 'interface.moves',
    'hero': 'figures.hero',
    'wardrobe': 'figures.wardrobe',
    'stage': 'figures.stage',
    'townsfolk': 'figures.townsfolk',
    'nightfolk': 'figures.nightfolk',
    'bosses': 'figures.bosses',
    'areabosses': 'figures.areabosses',
    'targets': 'figures.targets',
    'cast': 'figures.cast',
    'companions': 'figures.companions',
    'friends': 'figures.friends',
    'guide': 'figures.guide',
    'velmora': 'figures.velmora',
    'gauntlets': 'figures.gauntlets',
    'places': 'places.areas',
    'prologue': 'story.prologue',
    'chapters': 'story.chapters',
    'sleep': 'story.sleep',
    'letters': 'letters.font',
}

if __name__ == '__main__':
    for family in sys.argv[1:] or FAMILIES:
        importlib.import_module(FAMILIES[family]).draw()
