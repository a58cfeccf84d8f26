"""Writes a creature's skeleton to content/figures. Its clips stand in the files moves-... there."""
import os

from ink.sheet import ART

FOLDER = os.path.join(os.path.dirname(ART), 'figures')


def write_rig(creature):
    """Feet stay on the ground while `whole`, which carries everything else, breathes, leans and is struck."""
    def bone(name, x, y, turn):
        crest, *at = creature.crest if 'crest' in creature.choices else ('',)
        return (f'<bone name="{name}" at="{x:g} {y:g}"'+(f' turn="{turn:g}"' if turn else '')
            + (f' sway="{creature.sways[name]}"' if name in creature.sways else '')
            + (f'><bone name="crest" at="{at[0]:g} {at[1]:g}"'+(f' size="{at[2]:g}"' if at[2:] else '')+'/></bone>'
            if name == crest else '/>'))

    planted = [part for part in creature.rest if part[0].startswith(('foot', 'leg'))]
    carried = [part for part in creature.rest if part not in planted]
    lines = [f'<figure sheet="{creature.name}" scale="{creature.size}" '
        f'clips="{creature.moves or creature.name+"-moves"}">',
        '  <bone name="ground">', f'    <bone name="shadow" size="{creature.shadow:g}"/>', '    <bone name="all">',
        *('      '+bone(*part) for part in planted),
        '      <bone name="whole">', *('        '+bone(*part) for part in carried),
        *(f'        <bone name="{name}" at="{x:g} {y:g}"/>' for name, x, y in creature.marks),
        f'        <bone name="damage" at="0 {-creature.height*.5:g}"/>', '      </bone>', '    </bone>',
        f'    <bone name="hpbar" at="0 {-creature.height-24:g}"/>', '  </bone>',
        *(['  <bone name="lunge"/>'] if creature.folder != 'monsters' else []),     # monsters wait to be struck
        '  <slot name="shadow" shows="effects[shadow]" under="true"/>']
    for name, *_ in creature.rest:
        others = [swap for swap, below, instead in creature.swaps if below == name and instead]
        if others:      # "step-0" and those that take its place are the looks of one slot "step"
            lines.append(f'  <slot name="{name.rsplit("-", 1)[0]}" bone="{name}" '
                f'shows="{" ".join([name, *others])}"/>')
        else:
            lines.append(f'  <slot name="{name}"/>')
        lines += [f'  <slot name="{swap}" bone="{below}" shows="none {swap}"/>' for swap, below,
            instead in creature.swaps if below == name and not instead]
    path = os.path.join(FOLDER, creature.folder, creature.name+'.xml')
    os.makedirs(os.path.dirname(path), exist_ok=True)
    with open(path, 'w', encoding='utf-8', newline='\n') as file:
        file.write('\n'.join([*lines, '</figure>', '']))
