"""What the hero can wear: colours of all gloves and costumes, their pictures, and the costumes' figures."""
import os

from figures import hero
from figures.cast import variant
from figures.gauntlets import WORN_AS
from figures.rig import FOLDER
from ink.shapes import shade
from ink.sheet import ART, sprite, worn_slots, write, write_list

METALS = ('#A9A4B8', '#C98A5E', '#D9A04A', '#C4CCDC', '#F6C453', '#8FD0C4', '#9FC4F4', '#F0A0C8', '#FFE27A',
    '#FFF6E0')
GLOVES = (  # one pair a grade: mitt, cuff, star
    ('#A8745A', '#6E5560', '#FFF0D8'), ('#4FA35E', '#3E5A4E', '#F4FFD8'), ('#3E8FD8', '#2E4470', '#FFFFFF'),
    ('#8C5AD0', '#4A3880', '#FFE9A0'), ('#2E2A50', '#8A6A3E', '#FFD24A'), ('#D8453F', '#FFF1DC', '#FFE27A'))
COSTUMES = (  # hat, vest, trousers, boots, scarf, trim and hair of each costume, weakest first; '' keeps the hero's own
    ('', '', '', '', '', '', ''), ('chef', '#FFF6E0', '#E0504A', '', '#FFFFFF', '', ''),
    ('straw', '#4F7FC8', '#5A74B8', '#8A6A4A', '#E0504A', '', ''),
    ('nightcap', '#3E6F9E', '#F4E4C0', '', '#FFC93F', '', ''),
    ('straw', '#8A9A6A', '#A8845E', '', '#FFF6E0', '', '#B5704A'),
    ('flat', '#F4EBDC', '#C9B8A0', '#9A8A7E', '#6EC5FF', '', '#D9A04A'),
    ('flat', '#3E5FA8', '#2E3E70', '', '#F6C453', '#FFD24A', ''),
    ('top', '#3A3448', '#2A2638', '#1E1A2C', '#E0504A', '#8A86A0', '#4A4458'),
    ('flat', '#B5714A', '#7E8AA8', '', '#7BC950', '', ''),
    ('top', '#F4F0FF', '#6A5A9E', '#3A3060', '#F08DB6', '', ''),
    ('leaves', '#5E9E4E', '#A8845E', '#6E4A4E', '#C6E86A', '', ''),
    ('veil', '#FFF1DC', '#E8C87E', '#A8845E', '#F6A92E', '', ''),
    ('hood', '#6CC24A', '#3E8A5E', '#F6C453', '#B8EE7F', '', ''),
    ('straw', '#C75BC4', '#8A5A9E', '', '#FFE9C9', '', ''),
    ('goggles', '#4FB8E0', '#FFF1DC', '', '#FF6B57', '', '#E0A05E'),
    ('nightcap', '#E4F1FF', '#5FA4E0', '#3E5C9A', '#E0446A', '#FFFFFF', '#F2D08A'),
    ('miner', '#D9A04A', '#7A6A6E', '#4A3E4E', '#8E86AE', '', ''),
    ('top', '#4A3E7E', '#2E2A50', '', '#FFD97A', '#FFD24A', '#C98A4A'),
    ('sailor', '#F3F4FF', '#2F4F8F', '#4A4468', '#E8504A', '#D7DFEE', '#F2C14E'),
    ('feathers', '#B58CF5', '#F6C453', '#E0504A', '#2EC4B6', '', ''),
    ('goggles', '#B5835A', '#5E4A4E', '#3A2E3E', '#3FA08A', '#E8B45E', '#8A5A3E'),
    ('leaves', '#8CD8B0', '#FFF6E0', '#5FB56A', '#F08DB6', '', ''),
    ('knight', '#4F6FD0', '#B9C4DC', '#747CA4', '#F6C453', '#E6EEFA', ''),
    ('feathers', '#C93A56', '#FFF1DC', '#7A2E4E', '#8C5AD0', '', ''),
    ('knight', '#8A3E5E', '#5A5E7E', '#3E4260', '#2EC4B6', '#D7DFEE', '#7A4A3E'),
    ('goggles', '#2E7E9E', '#1E5A7E', '#F6A04A', '#8CF0E0', '', '#3A5A6E'),
    ('mask', '#E0504A', '#2E2A50', '#F6C453', '#FFFFFF', '#FFD24A', ''),
    ('miner', '#C9563E', '#4A5A6E', '#3A3E50', '#FFC93F', '', '#D9D0C4'),
    ('mask', '#3E7FC8', '#FFC93F', '#2F4F8F', '#E0504A', '', ''),
    ('crown', '#C93A4E', '#F4E4C0', '#8A2E4E', '#7BC950', '#FFD24A', ''),
    ('hood', '#3E3A6E', '#2A2650', '#1B1838', '#8CF0E0', '#8C7BE0', '#5A4A8E'),
    ('leaves', '#7A2E4E', '#3E5A4E', '#2E3A3E', '#E0446A', '', '#5A3E4A'),
    ('horns', '#D99A3E', '#5A4660', '#3A2E4E', '#4F9E8E', '#FFE08A', ''),
    ('moon', '#A88A9E', '#7A5660', '#5A4250', '#E9D2B8', '#E0C89A', '#D0BCA8'),
    ('ice', '#A8D4F4', '#E4F1FF', '#6E9CDC', '#FFFFFF', '#FFFFFF', '#8FB4DC'),
    ('goggles', '#5A3A46', '#3A2A38', '#2A1B2E', '#FF8A3C', '#FFB347', '#FF9A4A'),
    ('feathers', '#6EC5FF', '#E0446A', '#F6C453', '#FFF6E0', '', '#F0B27A'),
    ('nightcap', '#C8D89A', '#8A9A7E', '#5E6A5A', '#E0614F', '#E4F0B8', '#C4CCB0'),
    ('tricorne', '#3E4E6E', '#8A8AA0', '#2E3448', '#D9763E', '#E8B45E', '#5A4048'),
    ('goggles', '#E9E0FF', '#8C7BE0', '#5A4AA0', '#FFE08A', '#FFFFFF', '#B79BE8'),
    ('mask', '#2E2A60', '#6A35B8', '#FFD24A', '#8CE8FF', '#8CE8FF', '#3A3470'),
    ('miner', '#9A6A4E', '#6E7A5A', '#5A4A4E', '#F6C453', '', '#8A5A4A'),
    ('horns', '#3E8A5E', '#8A2E3E', '#3A2A38', '#FF8A3C', '#FFD24A', ''),
    ('ice', '#4F6FB0', '#DCEBFA', '#8FB4E0', '#BFEFFF', '#E6F4FF', '#F4FAFF'),
    ('sun', '#D9853E', '#FFE0A0', '#A8563E', '#FFF0B8', '#FFD24A', '#E8A03A'),
    ('crown', '#2E9E9E', '#1F5E8E', '#F08DB6', '#8CF0E0', '#BFEFFF', '#2E6E8E'),
    ('feathers', '#FF6B3C', '#C93A3E', '#FFC93F', '#FFE08A', '#FFE08A', '#FF8A3C'),
    ('tricorne', '#8CC8D8', '#F4FAFF', '#5E8EA8', '#B8EE7F', '#FFFFFF', '#D8E8F0'),
    ('mask', '#4A2A38', '#E0503A', '#2A1B2E', '#FFB347', '#FF8A3C', '#2E2030'),
    ('knight', '#34307A', '#6EC5FF', '#2A2658', '#B58CF5', '#8CE8FF', '#4A4AA0'),
    ('sun', '#FFF1DC', '#FFB02E', '#E0704A', '#FF6B57', '#FFD24A', '#FFC95A'),
    ('moon', '#2E3A7E', '#C4D0F4', '#4A569E', '#F4F0FF', '#E6EEFA', '#D9E0F4'),
    ('knight', '#5A2E8E', '#FF8A5E', '#3A2060', '#FFE08A', '#FFD24A', '#F08DB6'),
    ('moon', '#6A4AC0', '#F0A0D0', '#3E2E80', '#8CF0E0', '#FFE9F4', '#8A5BE8'),
    ('crown', '#FF8E9E', '#6EC5FF', '#7BC950', '#FFD24A', '#FFFFFF', '#B58CF5'),
    ('sun', '#3E9E7E', '#4F7FE0', '#2E5A6E', '#F6C453', '#FFE08A', ''),
    ('band', '#FFF6E0', '#4B3A9E', '#2E2466', '#E0446A', '#F6C453', ''),
    ('nightcap', '#C9BCF4', '#8C7BE0', '#FFF6E0', '#BFEFFF', '#FFFFFF', '#7A6AC8'),
    ('crown', '#C93A56', '#3A2E70', '#F6C453', '#FFF6E0', '#FFD24A', '#E8543F'),
    ('top', '#F6C453', '#FFF6E0', '#C93A56', '#8A5BE8', '#FFFFFF', '#FFF1DC'),
)
WORN = ('vest', 'pants', 'boot', 'scarf', 'gold', 'hair')
UNDER = {  # hat: what is worn with it under the vest
    '': 'plain', 'band': 'robe', 'chef': 'apron', 'straw': 'dungarees', 'veil': 'dungarees', 'flat': 'jerkin',
    'miner': 'dungarees',
    'sailor': 'stripes', 'nightcap': 'stripes', 'top': 'frock', 'tricorne': 'frock', 'leaves': 'jerkin',
    'goggles': 'slicker',
    'hood': 'slicker', 'knight': 'mail', 'mask': 'robe', 'horns': 'pelt', 'feathers': 'pelt', 'crown': 'regalia',
    'ice': 'regalia',
    'sun': 'robe', 'moon': 'frock',
}


def draw():
    draw_bust()
    variants, figures = [], []
    for i, (hat, *colours) in enumerate(COSTUMES):
        number, (mitt, cuff, mark) = f'{i+1:03}', GLOVES[i//10]
        costume = {name: colour for name, colour in zip(WORN, colours) if colour}
        if 'hair' in costume:
            costume['brow'] = shade(costume['hair'], .45)
        swaps = {'bald': f'hat-{hat}'} if hat else {}
        if UNDER[hat] != 'plain':
            swaps['plain'] = 'worn-'+UNDER[hat]
        variants += [variant(f'gauntlets-{WORN_AS[i]}', f'w{number}', worn_slots('gauntlets/gauntlets-brass',
            {'glove': mitt, 'vest': cuff, 'wrap': mark,
            'gold': METALS[i % 10]})), variant('hero', f'c{number}',
            worn_slots('hero', costume), swaps),
            variant('bust', f'c{number}-icon', worn_slots('bust', costume), swaps)]
        hat_slot = '<slot name="hat" bone="head" after="hair-front"/>'
        figures.append(f'  <figure name="c{number}" base="hero" sheet="c{number}"'
            +(f'>{hat_slot}</figure>' if hat else '/>'))
    write_list(os.path.join(ART, 'wardrobe.xml'), 'wardrobe', 'variants', variants)
    write_list(os.path.join(FOLDER, 'wardrobe.xml'), 'wardrobe', 'figures', figures)


def draw_bust():
    """A costume's picture: the hero from the belt up, without his gloves."""
    places = {'torso': 'translate(0 0)', 'scarf': 'translate(10 -152)'}
    parts = hero.parts()
    shared, _ = hero.sprites(parts.values())
    worn, helpers = hero.wardrobe()
    ink, paint = '', ''
    for name in ('torso', 'hair-back', 'scarf', 'head', 'face-calm', 'hair-front'):
        at = places.get(name, 'translate(14 -158)')
        ink += f'<g class="ink" transform="{at}">{"".join(parts[name].inks)}</g>'
        paint += f'<g transform="{at}">{"".join(parts[name].paint)}</g>'
    hat = lambda suffix, more='': f'<g transform="translate(14 -158)"{more}><use xlink:href="#_bald{suffix}"/></g>'
    write('bust', [sprite('picture', ink+hat('-ink', ' class="ink"')+paint+hat('')), *helpers], shared | worn,
        hero.STYLE, .45)
