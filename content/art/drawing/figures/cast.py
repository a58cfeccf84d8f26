"""Lists the whole cast: variants.xml with the colours and shapes of all kin, and the figures of the game's tables."""
import os

from figures.rig import FOLDER
from figures.table import BOSSES, FRIENDS, STAGE, TUSKS
from figures.velmora import DRESSES, HATS
from ink.shapes import shade
from ink.sheet import ART, worn_slots, write_list


def variant(sheet, name, colours=(), swaps=()):
    """swaps: shape -> the one that takes its place, outline and all."""
    changes = [f'<slot name="{slot}" colour="{colour}"/>' for slot, colour in dict(colours).items() if colour]
    changes += [f'<swap part="_{part}{suffix}" for="_{other}{suffix}"/>' for part, other in dict(swaps).items()
        if part != other for suffix in (('',) if part == 'plain' else ('', '-ink'))]
    start = f'  <variant sheet="{sheet}" name="{name}"'
    return f'{start}>{"".join(changes)}</variant>' if changes else f'{start}/>'


def monsters():
    """Body, emblem, colours, size and other changes of every row."""
    for area, (body, emblem, colours) in STAGE.items():
        yield f'm{area:03}', body, emblem, colours, '', {}
    for area, (emblem, mane, hide, colour) in TUSKS.items():
        colours = {'hide': hide, 'bramble': colour, 'bramble2': colour and shade(colour, .3)}
        yield f'm{100+area}', 'brambletusk', emblem, colours, '', {'grown-thorns': 'grown-'+mane}
    for number, (body, colours, emblem, size) in BOSSES.items():
        yield (f'm{number}', body, emblem, colours, size,
            {'bare': 'reflection', 'glad': 'glad-reflection'} if body == 'ripple' else {})


def draw():
    variants, figures, friends = [], [], []
    for name, body, emblem, colours, size, swaps in monsters():
        variants.append(variant(body if body != 'ripple' else 'hero', name, colours,
            swaps | ({'bare': emblem} if emblem else {})))
        start = f'  <figure name="{name}" base="{body}" sheet="{name}"'+(f' scale="{size}"' if size else '')
        figures.append(start+('><slot name="crest"/></figure>' if emblem else '/>'))
    write_list(os.path.join(FOLDER, 'monsters.xml'), 'cast', 'figures', figures)
    for number, body in FRIENDS.items():
        variants.append(variant(body, f'f{number:03}'))
        friends += [f'  <figure name="f{number:03}" base="{body}" sheet="f{number:03}"/>',
            f'  <figure name="soul-f{number:03}" base="f{number:03}" clips="soul-moves"/>']
    for name, (hat, colours) in DRESSES.items():
        tones = {slot+end: tone for slot, (base, dark, light) in colours.items()
            for end, tone in (('', base), ('-s', dark), ('-l', light), ('-r', light))}
        variants.append(variant('portrait', name, worn_slots('velmora/portrait', tones), {'worn-crown': 'worn-'
            +hat.__name__}))
        variants.append(variant('velmora', f'{name}-figure', {slot: tones[0] for slot, tones in colours.items()},
            {'royal': HATS.get(name, 'royal')}))
        friends.append(f'  <figure name="{name}" base="velmora" sheet="{name}-figure"/>')
        friends += [f'  <figure name="{name}-{act}" base="{name}" clips="{act}-moves"/>' for act in ('ride', 'storm')]
    write_list(os.path.join(FOLDER, 'friends.xml'), 'cast', 'figures', friends)
    write_list(os.path.join(ART, 'variants.xml'), 'cast', 'variants', variants)
