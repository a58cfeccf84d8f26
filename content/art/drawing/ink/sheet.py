"""Writes a sheet: an SVG file in which every named group is one sprite of the game."""
import os
import re
import xml.etree.ElementTree as ET

ART = os.path.dirname(os.path.dirname(os.path.dirname(os.path.abspath(__file__))))
SVG = 'http://www.w3.org/2000/svg'
LINK = 'http://www.w3.org/1999/xlink'
REFERENCE = re.compile(r'(?:url\(#|xlink:href="#)([^")]+)')


def sprite(name, body, size=None, slice=None, box=None, pivot=None, detail=None):
    """A named group. size: it fills 0,0 to w,h; slice: nine-slice margins; box: exactly this part of it; detail: how much
    finer than its size it is painted, for what is shown large."""
    marks = {'size': size, 'slice': slice, 'box': box, 'pivot': pivot}
    data = ''.join(f' data-{k}="{" ".join(f"{x:g}" for x in v)}"' for k, v in marks.items() if v)
    data += f' data-detail="{detail:g}"' if detail else ''
    return f'<g id="{name}"{data}>{body}</g>'


def write(address, sprites, shared=None, style='', scale=None, detail=None):
    """address: folder and name below content/art; shared: id -> definition, of which only the used ones are written."""
    body = '\n'.join(sprites)
    shared = shared or {}
    used, queue = [], [body]
    while queue:
        for name in REFERENCE.findall(queue.pop()):
            if name in shared and name not in used:
                used.append(name)
                queue.append(shared[name])
    marks = (f' data-scale="{scale}"' if scale else '')+(f' data-detail="{detail}"' if detail else '')
    text = (f'<svg xmlns="{SVG}" xmlns:xlink="{LINK}"{marks}>'
        + (f'<style>\n{used_rules(style, body+"".join(shared[k] for k in used))}\n</style>' if style else '')
        + '<defs>'+''.join(shared[k] for k in used)+'</defs>'+body+'</svg>')
    ET.register_namespace('', SVG)
    ET.register_namespace('xlink', LINK)
    root = ET.fromstring(text)
    ET.indent(root, ' ')
    path = os.path.join(ART, address+'.svg')
    os.makedirs(os.path.dirname(path), exist_ok=True)
    with open(path, 'w', encoding='utf-8', newline='\n') as file:
        file.write(ET.tostring(root, encoding='unicode')+'\n')
    return path


def write_list(path, family, root, lines):
    """Writes an XML list, one element a line. Whoever opens it reads first where a change would last."""
    origin = f'<!-- "draw.py {family}" writes this file anew, from figures/{family}.py: what is changed here gets lost. -->'
    with open(path, 'w', encoding='utf-8', newline='\n') as file:
        file.write('\n'.join([origin, f'<{root}>', *lines, f'</{root}>', '']))


def worn_slots(address, colours):
    """Of these colours only those that a written sheet wears."""
    with open(os.path.join(ART, address+'.svg'), encoding='utf-8') as file:
        style = file.read()
    return {name: colour for name, colour in colours.items() if f'.{name}{{' in style}


def used_rules(style, text):
    """A figure's sheet keeps only the colour slots that it wears."""
    worn = {name for names in re.findall(r'class="([^"]+)"', text) for name in names.split()}
    unknown = worn-set(re.findall(r'\.([\w-]+)\{', style))
    if unknown:
        raise ValueError(f'no colour for {", ".join(sorted(unknown))}')
    kept = []
    for line in style.splitlines():
        rules = [rule for rule in re.findall(r'\.[\w-]+\{[^}]*\}', line) if rule[1:rule.index('{')] in worn]
        if rules:
            kept.append(' '.join(rules))
    return '\n'.join(kept)
