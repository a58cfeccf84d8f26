"""Which body, colours and emblem every monster and companion of the game has."""

STAGE = {  # area: body, emblem, colours
    1: ('grumpcap', '', {}), 2: ('turnip', '', {}), 3: ('bumblance', '', {}), 4: ('gobbletoad', '', {}),
    5: ('burrbit', '', {}),
    6: ('grumpcap', 'spores', {'cap': '#F0DCC0', 'dot': '#D97FB0', 'gill': '#B98AA8', 'stem': '#E9D2F0',
        'shoe': '#6A4BB0'}),
    7: ('keepsnail', '', {}),
    8: ('grumpcap', 'frost', {'cap': '#5FB4F0', 'dot': '#FFFFFF', 'gill': '#3A6FB8', 'stem': '#E4F1FF',
        'shoe': '#3E5C9A'}),
    9: ('wickfin', '', {}), 10: ('tatterkite', '', {}), 11: ('winder', '', {}), 12: ('spitcan', '', {}),
    13: ('helmling', '', {}),
    14: ('grumpcap', 'ink', {'cap': '#3E7A6A', 'dot': '#C6E86A', 'gill': '#22504E', 'stem': '#B9C8A4',
        'shoe': '#2E3A5E'}),
    15: ('snapfolio', '', {}), 16: ('dingbat', '', {}), 17: ('moth', '', {}), 18: ('preen', '', {}),
    19: ('grumpcap', 'ember', {'cap': '#F05A3A', 'dot': '#FFD24A', 'gill': '#8A2438', 'stem': '#FFD9A8',
        'shoe': '#4A2A3E'}),
    20: ('puppet', '', {}), 21: ('wormble', '', {}), 22: ('grumblemine', '', {}), 23: ('malletry', '', {}),
    24: ('scrawl', '', {}),
}
TUSKS = {  # area: emblem, what grows on the back, hide, colour of what grows
    1: ('', 'thorns', None, None), 2: ('sprout', 'leaves', '#B5835A', '#8DB83E'),
    3: ('honey', 'drips', '#C98A4A', '#F6B93E'), 4: ('reeds', 'reeds', '#5F8E86', '#4EA06A'),
    5: ('pinwheel', 'feathers', '#9A9EB8', '#6EC5E0'), 6: ('spores', 'shrooms', '#8A6AB0', '#C75BC4'),
    7: ('flints', 'shards', '#A8968A', '#8E86AE'), 8: ('frost', 'shards', '#B4CCE4', '#7FD0F4'),
    9: ('lamp', 'lamps', '#7A6E9E', '#F0764A'), 10: ('kite', 'feathers', '#E0A08A', '#F6C453'),
    11: ('key', 'cogs', '#B58A5A', '#D9A04A'), 12: ('plume', 'blooms', '#A8DCD0', '#F08DB6'),
    13: ('gate', 'merlons', '#8A90B4', '#C4C8E0'), 14: ('ink', 'drips', '#7A78B0', '#2E2466'),
    15: ('thorns', 'thorns', '#6E5266', '#3E8A4E'), 16: ('bell', 'bells', '#6A8A7E', '#E8B04A'),
    17: ('antennae', 'fluff', '#A88A7E', '#E9DCC4'), 18: ('mirror', 'shards', '#8FB0D8', '#DDF0FF'),
    19: ('ember', 'flames', '#5A3A46', '#F0663A'), 20: ('strings', 'feathers', '#D9A878', '#C93A56'),
    21: ('apple', 'twigs', '#7E6A62', '#9A7A6A'), 22: ('anchor', 'plates', '#7A7E90', '#C9704A'),
    23: ('moon', 'plates', '#C4B4EC', '#FFF1DC'), 24: ('blot', 'drips', '#E4DACC', '#3A2E7E'),
}
BOSSES = {  # area bosses 201-224, targets 301-303, raid bosses 401-405: body, colours, emblem, size
    201: ('haymaker', {}, '', ''), 202: ('tanglefoot', {}, '', ''), 203: ('honoria', {}, '', ''),
    204: ('bellybroth', {}, '', ''),
    205: ('miller', {}, '', ''), 206: ('grandma', {}, '', ''), 207: ('pebblebeard', {}, '', ''),
    208: ('pebblebeard', {'rock': '#9CCBEC', 'rock2': '#D6F0FF', 'beard': '#F4FBFF', 'moss': '#FFFFFF'}, 'frost', ''),
    209: ('bell', {}, '', ''), 210: ('wyrm', {}, '', ''), 211: ('clock', {}, '', ''), 212: ('snapdragon', {}, '', ''),
    213: ('owl', {}, '', ''), 214: ('blot', {}, '', ''),
    215: ('owl', {'plume': '#8A9A7A', 'coat': '#7A2E4E', 'face': '#F4E0C0', 'beak': '#D9A05E'}, 'mortar', ''),
    216: ('bell', {'brass': '#4F9E8E', 'wood2': '#5A4660', 'rope2': '#D9C4A0', 'boot': '#7A3E4E'}, 'bell', ''),
    217: ('honoria', {'hive': '#C4A6D8', 'bee': '#E9D2B8', 'stripe': '#7A5660', 'wing': '#F4DCB4', 'gem': '#5F8FE0'},
        'antennae', ''),
    218: ('ripple', {'skin': '#A8D4F4', 'hair': '#3E7FD0', 'scarf': '#F4FAFF', 'vest': '#2E4E9A', 'pants': '#6E9CDC',
        'glove': '#5F8FE0', 'gold': '#E4F1FF', 'boot': '#4A6AA8', 'iris': '#F6C453'}, '', ''),
    219: ('miller', {'wall': '#5A4560', 'roof': '#F0663A', 'sail': '#FFB347', 'beam': '#7A3E3E', 'door': '#2A1B3D'},
        'ember', ''),
    220: ('haymaker', {'hat': '#B03A5A', 'shirt': '#4B3A7E', 'hay': '#E9D29A', 'hay2': '#CDAE78', 'band': '#F6C453',
        'mitt': '#FFF1DC'}, 'masks', ''),
    221: ('tanglefoot', {'bark': '#8A7A8E', 'root': '#6E5A70', 'moss': '#D98A3E'}, 'apple', ''),
    222: ('pebblebeard', {'rock': '#7E8696', 'rock2': '#A8B4C4', 'beard': '#C9693E', 'moss': '#5E9E9A'}, 'captain', ''),
    223: ('wyrm', {'paper': '#C4B0F0', 'fold': '#FFF6E0', 'belly': '#FFFFFF', 'bow': '#F6C453'}, 'moon', ''),
    224: ('blot', {'ink2': '#241A3E', 'shine': '#F6C453', 'glow': '#FFF0B8'}, 'quill', ''),
    301: ('relicstone', {}, '', ''), 302: ('carriage', {}, '', ''), 303: ('post', {}, '', ''),
    401: ('grumpcap', {'cap': '#6A3EC0', 'stem': '#FFE0C0'}, 'thorns', .024), 402: ('emperor', {}, '', .0235),
    403: ('wyrm', {'paper': '#D98A4E', 'fold': '#E9E4F0', 'belly': '#FFD9A0', 'bow': '#FF8A3C'}, 'lid', .0115),
    404: ('bell', {'brass': '#F6D06A', 'wood2': '#8A3E5E', 'rope2': '#FFFFFF', 'boot': '#6A35B8'}, 'crown', .0115),
    405: ('blot', {'ink2': '#5A2E9E', 'shine': '#C79BFF', 'glow': '#FF8E9E'}, 'crown', .0115),
}
THANKFUL = {body for number, (body, *_) in BOSSES.items() if not 300 < number < 400}     # who smiles when he is beaten
FRIENDS = {  # last digits of the companion's id: who that is
    1: 'dotta', 5: 'drumlin', 6: 'fenwick', 8: 'mumble', 11: 'grindle', 14: 'pip', 20: 'plumb', 22: 'smudge',
    27: 'scrape', 28: 'trundle', 29: 'kettles', 46: 'gusty', 47: 'inkling', 51: 'rakely', 53: 'north',
}


def emblems_of(body):
    """The emblems that kin of this body wear."""
    rows = [*STAGE.values(), *((name, emblem) for name, _, emblem, _ in BOSSES.values()),
        *(('brambletusk', emblem) for emblem, *_ in TUSKS.values())]
    return sorted({row[1] for row in rows if row[0] == body and row[1]})
