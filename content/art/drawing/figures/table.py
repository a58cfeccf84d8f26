"""Which body, colours and emblem every monster of the game has: writes variants.xml and the figures of the table's rows."""
import os

from figures.rig import FOLDER
from figures.velmora import DRESSES, HATS
from ink.shapes import shade
from ink.sheet import ART

STAGE = {  # area: body, emblem, colours
    1: ('grumpcap', '', {}),
    2: ('turnip', '', {}),
    3: ('bumblance', '', {}),
    4: ('gobbletoad', '', {}),
    5: ('burrbit', '', {}),
    6: ('grumpcap', 'spores', {'cap': '#F0DCC0', 'dot': '#D97FB0', 'gill': '#B98AA8', 'stem': '#E9D2F0',
        'shoe': '#6A4BB0'}),
    7: ('keepsnail', '', {}),
    8: ('grumpcap', 'frost', {'cap': '#5FB4F0', 'dot': '#FFFFFF', 'gill': '#3A6FB8', 'stem': '#E4F1FF',
        'shoe': '#3E5C9A'}),
    9: ('keepsnail', 'lamp', {'slug': '#F0965A', 'stone': '#FFF1DC', 'roof': '#3E6FB8', 'door': '#3A4E8A'}),
    10: ('bumblance', 'kite', {'bee': '#FF8E6E', 'stripe': '#FFF6E0', 'wing': '#BFF0E4', 'acorn': '#3E8FB8',
        'roof': '#F6C453'}),
    11: ('burrbit', 'key', {'quill': '#D99A3E', 'quill2': '#9A5E36', 'fur': '#DCE4F0', 'nose': '#4B5A7E'}),
    12: ('turnip', 'plume', {'root': '#FFE0E4', 'violet': '#E0446A', 'roof': '#4F9FE0', 'shoe': '#3E7A5E'}),
    13: ('gobbletoad', 'gate', {'toad': '#6E9E8A', 'belly': '#E4ECC8', 'spot': '#F6C453'}),
    14: ('grumpcap', 'ink', {'cap': '#3E7A6A', 'dot': '#C6E86A', 'gill': '#22504E', 'stem': '#B9C8A4',
        'shoe': '#2E3A5E'}),
    15: ('burrbit', 'thorns', {'quill': '#4E9E5A', 'quill2': '#2A6650', 'fur': '#E9D2B0', 'nose': '#7A2E4E'}),
    16: ('keepsnail', 'bell', {'slug': '#8A78D0', 'stone': '#D9A04A', 'roof': '#8A5A4E', 'door': '#4A2E4E'}),
    17: ('moth', '', {}),
    18: ('gobbletoad', 'mirror', {'toad': '#8FBCE8', 'belly': '#F4FAFF', 'spot': '#FFFFFF'}),
    19: ('grumpcap', 'ember', {'cap': '#F05A3A', 'dot': '#FFD24A', 'gill': '#8A2438', 'stem': '#FFD9A8',
        'shoe': '#4A2A3E'}),
    20: ('puppet', '', {}),
    21: ('burrbit', 'apple', {'quill': '#8A6A5A', 'quill2': '#5A4248', 'fur': '#C8D89A', 'nose': '#2E3A3E'}),
    22: ('keepsnail', 'anchor', {'slug': '#7A9AA8', 'stone': '#8A8AA0', 'roof': '#B5623E', 'door': '#3A2A3E'}),
    23: ('bumblance', 'moon', {'bee': '#E9E0FF', 'stripe': '#6A5AC0', 'wing': '#FFE9F4', 'acorn': '#4B3A9E',
        'roof': '#F6C453'}),
    24: ('grumpcap', 'blot', {'cap': '#2E2466', 'dot': '#8C7BE0', 'gill': '#150E36', 'stem': '#F4E9D4',
        'shoe': '#150E36'}),
}
TUSKS = {  # area: emblem, hide, mane
    1: ('', None, None), 2: ('sprout', '#B5835A', '#8DB83E'), 3: ('honey', '#C98A4A', '#E8B43E'),
    4: ('reeds', '#5F8E86', '#4EA06A'),
    5: ('pinwheel', '#9A9EB8', '#6EC5E0'), 6: ('spores', '#8A6AB0', '#C75BC4'), 7: ('flints', '#9A8A80', '#7E7A94'),
    8: ('frost', '#B4CCE4', '#5FA8E8'),
    9: ('lamp', '#7A6E9E', '#F0965A'), 10: ('kite', '#E0A08A', '#3FA8D0'), 11: ('key', '#B58A5A', '#D9A04A'),
    12: ('plume', '#A8DCD0', '#F08DB6'),
    13: ('gate', '#8A90B4', '#4F6FD0'), 14: ('ink', '#54489A', '#2A2060'), 15: ('thorns', '#6E5266', '#3E8A4E'),
    16: ('bell', '#6A8A7E', '#D99A3E'),
    17: ('antennae', '#A88A7E', '#C9B49A'), 18: ('mirror', '#8FB0D8', '#DDF0FF'), 19: ('ember', '#5A3A46', '#F0663A'),
    20: ('strings', '#D9A878', '#C93A56'),
    21: ('apple', '#7E6A62', '#9AB84A'), 22: ('anchor', '#7A7E90', '#B5623E'), 23: ('moon', '#C4B4EC', '#7A62D0'),
    24: ('blot', '#D8CCC0', '#3A2E7E'),
}


SHEETS = {'ripple': 'hero'}     # figures that borrow another one's drawing


def write_table():
    variants, figures = [], []

    def row(name, body, colours, crest='', size=''):
        sheet = SHEETS.get(body, body)
        slots = ''.join(f'<slot name="{k}" colour="{v}"/>' for k, v in colours.items() if v)
        variants.append(f'  <variant sheet="{sheet}" name="{name}">{slots}</variant>' if slots
            else f'  <variant sheet="{sheet}" name="{name}"/>')
        worn = f'<slot name="crest" shows="crests[{crest}]"/>' if crest else ''
        scale = f' scale="{size}"' if size else ''
        figures.append(f'  <figure name="{name}" base="{body}" sheet="{name}"{scale}'
            +(f'>{worn}</figure>' if worn else '/>'))

    for area, (body, crest, colours) in STAGE.items():
        row(f'm{area:03}', body, colours, crest)
    for area, (crest, hide, mane) in TUSKS.items():
        row(f'm{100+area}', 'brambletusk', {'hide': hide, 'bramble': mane, 'bramble2': mane and shade(mane, .3)},
            crest)
    for number, (body, colours, crest, size) in BOSSES.items():
        row(f'm{number}', body, colours, crest, size)
    write(os.path.join(FOLDER, 'monsters.xml'), 'figures', figures)
    friends = []
    for number, (body, moves) in FRIENDS.items():
        variants.append(f'  <variant sheet="{body}" name="f{number:03}"/>')
        friends.append(f'  <figure name="f{number:03}" base="{body}" sheet="f{number:03}"'
            +(f' clips="{moves}"/>' if moves else '/>'))
        friends.append(f'  <figure name="soul-f{number:03}" base="f{number:03}" clips="soul-moves"/>')
    for name, (_, colours) in DRESSES.items():
        slots = ''.join(f'<slot name="{slot}" colour="{tones[0]}"/>' for slot, tones in colours.items())
        variants.append(f'  <variant sheet="velmora" name="{name}-figure">{slots}</variant>')
        hat = f'<slot name="crown" shows="crests[{HATS[name]}]"/>' if name in HATS else ''
        friends.append(f'  <figure name="{name}" base="velmora" sheet="{name}-figure">{hat}</figure>')
        friends += [f'  <figure name="{name}-{act}" base="{name}" clips="{act}-moves"/>' for act in ('ride', 'storm')]
    write(os.path.join(FOLDER, 'friends.xml'), 'figures', friends)
    write(os.path.join(ART, 'variants.xml'), 'variants', variants)


def write(path, root, lines):
    with open(path, 'w', encoding='utf-8', newline='\n') as file:
        file.write('\n'.join([f'<{root}>', *lines, f'</{root}>', '']))


BOSSES = {  # area bosses 201-224, targets 301-303, raid bosses 401-405: body, colours, emblem, size
    201: ('haymaker', {}, '', ''), 202: ('tanglefoot', {}, '', ''), 203: ('honoria', {}, '', ''),
    204: ('bellybroth', {}, '', ''),
    205: ('miller', {}, '', ''), 206: ('grandma', {}, '', ''), 207: ('pebblebeard', {}, '', ''),
    208: ('pebblebeard', {'rock': '#9CCBEC', 'rock2': '#D6F0FF', 'beard': '#F4FBFF', 'moss': '#FFFFFF'}, '', ''),
    209: ('bell', {}, '', ''), 210: ('wyrm', {}, '', ''), 211: ('clock', {}, '', ''), 212: ('snapdragon', {}, '', ''),
    213: ('owl', {}, '', ''), 214: ('blot', {}, '', ''),
    215: ('owl', {'plume': '#8A9A7A', 'coat': '#7A2E4E', 'face': '#F4E0C0', 'beak': '#D9A05E'}, '', ''),
    216: ('bell', {'brass': '#4F9E8E', 'wood2': '#5A4660', 'rope2': '#D9C4A0', 'boot': '#7A3E4E'}, '', ''),
    217: ('honoria', {'hive': '#C4A6D8', 'bee': '#E9D2B8', 'stripe': '#7A5660', 'wing': '#F4DCB4', 'gem': '#5F8FE0'},
        '', ''),
    218: ('ripple', {'skin': '#A8D4F4', 'hair': '#3E7FD0', 'scarf': '#F4FAFF', 'vest': '#2E4E9A', 'pants': '#6E9CDC',
        'glove': '#5F8FE0', 'gold': '#E4F1FF', 'boot': '#4A6AA8', 'iris': '#F6C453'}, '', ''),
    219: ('miller', {'wall': '#5A4560', 'roof': '#F0663A', 'sail': '#FFB347', 'beam': '#7A3E3E', 'door': '#2A1B3D'},
        '', ''),
    220: ('haymaker', {'hat': '#B03A5A', 'shirt': '#4B3A7E', 'hay': '#E9D29A', 'hay2': '#CDAE78', 'band': '#F6C453',
        'mitt': '#FFF1DC'}, '', ''),
    221: ('tanglefoot', {'bark': '#8A7A8E', 'root': '#6E5A70', 'moss': '#D98A3E'}, '', ''),
    222: ('pebblebeard', {'rock': '#7E8696', 'rock2': '#A8B4C4', 'beard': '#C9693E', 'moss': '#5E9E9A'}, '', ''),
    223: ('wyrm', {'paper': '#C4B0F0', 'fold': '#FFF6E0', 'belly': '#FFFFFF', 'bow': '#F6C453'}, '', ''),
    224: ('blot', {'ink2': '#241A3E', 'shine': '#F6C453', 'glow': '#FFF0B8'}, '', ''),
    301: ('relicstone', {}, '', ''), 302: ('carriage', {}, '', ''), 303: ('post', {}, '', ''),
    401: ('grumpcap', {'cap': '#6A3EC0', 'stem': '#FFE0C0'}, 'thorns', .024), 402: ('emperor', {}, '', .0235),
    403: ('wyrm', {'paper': '#D98A4E', 'fold': '#E9E4F0', 'belly': '#FFD9A0', 'bow': '#FF8A3C'}, '', .0115),
    404: ('bell', {'brass': '#F6D06A', 'wood2': '#8A3E5E', 'rope2': '#FFFFFF', 'boot': '#6A35B8'}, '', .0115),
    405: ('blot', {'ink2': '#5A2E9E', 'shine': '#C79BFF', 'glow': '#FF8E9E'}, '', .0115),
}


FRIENDS = {  # last digits of the companion's id: body, clips of its own kind
    1: ('dotta', ''), 5: ('drumlin', 'cheer-moves'), 6: ('fenwick', 'shoot-moves'), 8: ('mumble', 'shoot-moves'),
    11: ('grindle', 'cheer-moves'),
    14: ('pip', ''), 20: ('plumb', 'cheer-moves'), 22: ('smudge', ''), 27: ('scrape', 'cheer-moves'),
    28: ('trundle', 'cheer-moves'),
    29: ('kettles', 'twin-moves'), 46: ('gusty', 'shoot-moves'), 47: ('inkling', 'shoot-moves'), 51: ('rakely', ''),
    53: ('north', 'shoot-moves'),
}


def draw():
    write_table()
