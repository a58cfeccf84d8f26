"""What the hero can wear: colours of all gloves and costumes, their pictures, and the costumes' figures."""
import os

from figures import hero
from figures.gauntlets import WORN_AS
from figures.table import FOLDER, write
from ink.pencil import css
from ink.sheet import ART, sprite, write as write_sheet

METALS = ('#A9A4B8', '#C98A5E', '#D9A04A', '#C4CCDC', '#F6C453', '#8FD0C4', '#9FC4F4', '#F0A0C8', '#FFE27A',
    '#FFF6E0')
GLOVES = (  # one pair a grade: mitt, cuff, star
    ('#A8745A', '#6E5560', '#FFF0D8'), ('#4FA35E', '#3E5A4E', '#F4FFD8'), ('#3E8FD8', '#2E4470', '#FFFFFF'),
    ('#8C5AD0', '#4A3880', '#FFE9A0'), ('#2E2A50', '#8A6A3E', '#FFD24A'), ('#D8453F', '#FFF1DC', '#FFE27A'))
SCARVES = ('#2EC4B6', '#6CC24A', '#C6D84A', '#F6C453', '#FF9A3C', '#E8504A', '#F08DB6', '#9B5DE5', '#4F8FE8',
    '#FFF6E0')
OUTFITS = (  # one a grade: colours, then add-on, bone that carries it, slot it lies on
    ({}, ()),
    ({'vest': '#F3F4FF', 'pants': '#2F4F8F', 'gold': '#D7DFEE', 'boot': '#4A4468', 'hair': '#F2C14E', 'brow': '#B0703A', 'iris': '#3FA66B'},
        (('sailor-cap', 'head', 'hair-front'),)),
    ({'vest': '#5E9E4E', 'pants': '#A8745A', 'gold': '#F0C860', 'boot': '#6E4A4E', 'hair': '#C9693E', 'brow': '#7E3E3A'},
        (('straw-hat', 'head', 'hair-front'),)),
    ({'vest': '#C93A4E', 'pants': '#3B3048', 'gold': '#FFD24A', 'boot': '#C8563F', 'hair': '#4A4270', 'brow': '#2A2344', 'iris': '#E08A2B'},
        (('festival-band', 'head', 'hair-front'), ('shoulder-pad', 'armF', 'arm-front'))),
    ({'vest': '#2E4E7E', 'pants': '#6A4BB0', 'gold': '#BFE4FF', 'boot': '#2E3A5E', 'hair': '#E9F0FF', 'brow': '#7A86B8', 'iris': '#8C5AD0'},
        (('headband', 'head', 'hair-front'),)),
    ({'vest': '#FFF1DC', 'pants': '#B03A5A', 'gold': '#FFC93F', 'boot': '#7A2E4E'},
        (('crown', 'head', 'hair-front'), ('shoulder-pad', 'armF', 'arm-front'))),
)


def slots(colours, sheet):
    """Of these colours only those that the sheet wears."""
    with open(os.path.join(ART, sheet+'.svg'), encoding='utf-8') as file:
        style = file.read()
    colours = {name: colour for name, colour in colours.items() if f'.{name}{{' in style}
    return ''.join(f'<slot name="{name}" colour="{colour}"/>' for name, colour in colours.items())


def draw():
    variants, figures = [], []
    for grade in range(6):
        mitt, cuff, mark = GLOVES[grade]
        outfit, addons = OUTFITS[grade]
        draw_picture(grade+1, [name for name, _, _ in addons])
        for star in range(10):
            number = f'{grade*10+star+1:03}'
            glove = slots({'glove': mitt, 'vest': cuff, 'wrap': mark, 'gold': METALS[star]},
                'gauntlets/gauntlets-brass')
            costume = {**outfit, 'scarf': SCARVES[star]}
            picture = f'outfit{grade+1}'
            variants += [f'  <variant sheet="gauntlets-{WORN_AS[grade*10+star]}" name="w{number}">{glove}</variant>',
                f'  <variant sheet="hero" name="c{number}">{slots(costume, "hero")}</variant>',
                f'  <variant sheet="{picture}" name="c{number}-icon">{slots(costume, "outfits/"+picture)}</variant>']
            worn = ''.join(f'<slot name="{name}" bone="{bone}" after="{below}"/>' for name, bone, below in addons)
            figures.append(f'  <figure name="c{number}" base="hero" sheet="c{number}"'
                +(f'>{worn}</figure>' if worn else '/>'))
    write(os.path.join(ART, 'wardrobe.xml'), 'variants', variants)
    write(os.path.join(FOLDER, 'wardrobe.xml'), 'figures', figures)


def draw_picture(grade, addons):
    """A costume's picture: the hero from the belt up, without his gloves."""
    order = ['torso', 'hair-back', 'scarf', 'head', 'face-calm', 'hair-front',
        *(name for name in addons if name != 'shoulder-pad')]
    places = {'torso': 'translate(0 0)', 'scarf': 'translate(10 -152)'}
    parts = {part.name: part for part in (*hero.parts().values(), *hero.addons().values(),
        *hero.more_addons().values())}
    shared, _ = hero.sprites([parts[name] for name in order])
    where = lambda name: places.get(name, 'translate(14 -158)')
    ink = ''.join(f'<g class="ink" transform="{where(name)}">{"".join(parts[name].inks)}</g>' for name in order)
    paint = ''.join(f'<g transform="{where(name)}">{"".join(parts[name].paint)}</g>' for name in order)
    write_sheet(f'outfits/outfit{grade}', [sprite('picture', ink+paint)], shared, hero.STYLE, .45)
