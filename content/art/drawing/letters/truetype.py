"""Writes outlines as a TrueType file."""
import os
import struct

from letters.outlines import bend

UNITS = 1000


def pack(form, *values):
    return struct.pack('>'+form, *values)


def shape(rings):
    """A glyph, with its box and how many points and outlines it has; ink lies to the right of each."""
    rings = [[(round(x), round(y), on) for x, y, on in bend(ring[::-1])] for ring in rings]
    rings = [[p for i, p in enumerate(ring) if p[:2] != ring[i-1][:2]] for ring in rings]
    points = [p for ring in rings for p in ring]
    if not points:
        return b'', (0, 0, 0, 0), 0, 0
    xs, ys = [p[0] for p in points], [p[1] for p in points]
    box = min(xs), min(ys), max(xs), max(ys)
    flags, across, up, at, end = bytearray(), b'', b'', (0, 0), -1
    ends = b''
    for ring in rings:
        end += len(ring)
        ends += pack('H', end)
    for x, y, on in points:
        flag = int(on)
        for now, was, short, same, into in ((x, at[0], 2, 16, 0), (y, at[1], 4, 32, 1)):
            by = now-was
            if by == 0:
                flag |= same
                data = b''
            elif abs(by) < 256:
                flag |= short | (same if by > 0 else 0)
                data = pack('B', abs(by))
            else:
                data = pack('h', by)
            if into:
                up += data
            else:
                across += data
        flags.append(flag)
        at = (x, y)
    data = pack('h4h', len(rings), *box)+ends+pack('H', 0)+bytes(flags)+across+up
    return data+b'\0'*(-len(data) % 4), box, len(points), len(rings)


def charmap(codes):
    """Format 4: runs of letters whose glyphs follow one another."""
    runs = []
    for code, glyph in sorted(codes.items()):
        if runs and code == runs[-1][1]+1 and glyph-code == runs[-1][2]:
            runs[-1][1] = code
        else:
            runs.append([code, code, glyph-code])
    runs.append([0xFFFF, 0xFFFF, 1])
    count, power = len(runs), 1
    while power*2 <= count:
        power *= 2
    body = (pack('4H', count*2, power*2, power.bit_length()-1, (count-power)*2)
        + b''.join(pack('H', r[1]) for r in runs)+pack('H', 0)+b''.join(pack('H', r[0]) for r in runs)
        + b''.join(pack('H', r[2] & 0xFFFF) for r in runs)+pack('H', 0)*count)
    table = pack('3H', 4, len(body)+6, 0)+body
    return pack('2H', 0, 2)+pack('2HL', 0, 3, 20)+pack('2HL', 3, 1, 20)+table


def kerning(pairs):
    power = 1
    while power*2 <= len(pairs):
        power *= 2
    rows = b''.join(pack('2Hh', *pair, by) for pair, by in sorted(pairs.items()))
    return pack('2H', 0, 1)+pack('3H', 0, len(rows)+14, 1)+pack('4H', len(pairs), power*6, power.bit_length()-1, (len(pairs)-power)*6)+rows


def naming(family, style):
    whole = f'{family} {style}'
    words = [(1, family), (2, style), (3, whole), (4, whole), (5, 'Version 1.0'), (6, whole.replace(' ', '-'))]
    rows, text = b'', b''
    for number, word in words:
        data = word.encode('utf-16-be')
        rows += pack('6H', 3, 1, 0x409, number, len(data), len(text))
        text += data
    return pack('3H', 0, len(words), 6+len(rows))+rows+text


def write(file, family, bold, letters, pairs, ascent, descent, capital, small):
    """letters: rows of code, advance and outline; the first has no code and stands for what is missing. pairs: codes and how much closer."""
    shapes = [shape(rings) for _, _, rings in letters]
    glyphs = {code: i for i, (code, _, _) in enumerate(letters) if code is not None}
    places, body = [0], b''
    for data, *_ in shapes:
        body += data
        places.append(len(body))
    boxes = [box for data, box, *_ in shapes if data]
    whole = min(b[0] for b in boxes), min(b[1] for b in boxes), max(b[2] for b in boxes), max(b[3] for b in boxes)
    widest = max(advance for _, advance, _ in letters)
    tables = {
        'OS/2': pack('H h 2H H 10h h 10s 4L 4s 3H 3h 2H 2L 2h 3H', 4, sum(a for _, a, _ in letters)//len(letters), 700 if bold else 400, 5, 0,
            650, 600, 0, 75, 650, 600, 0, 350, 60, 300, 0, bytes(10), 1 | 1 << 1 | 1 << 2 | 1 << 9, 0, 0, 0, b'    ', (0x20 if bold else 0x40) | 0x80,
            min(glyphs), max(glyphs), ascent, -descent, 0, ascent, descent, 1 | 1 << 2, 0, small, capital, 0, 32, 2),
        'cmap': charmap(glyphs),
        'glyf': body,
        'head': pack('2L 2L 2H 2Q 4h 2H 3h', 0x10000, 0x10000, 0, 0x5F0F3CF5, 3, UNITS, 3900000000, 3900000000, *whole, int(bold), 8, 2, 1, 0),
        'hhea': pack('L 3h H 3h 3h 4h h H', 0x10000, ascent, -descent, 0, widest, whole[0], 0, whole[2], 1, 0, 0, 0, 0, 0, 0, 0, len(letters)),
        'hmtx': b''.join(pack('Hh', advance, box[0]) for (_, advance, _), (_, box, *_) in zip(letters, shapes)),
        'kern': kerning({(glyphs[a], glyphs[b]): by for (a, b), by in pairs.items()}),
        'loca': b''.join(pack('L', place) for place in places),
        'maxp': pack('L 14H', 0x10000, len(letters), max(s[2] for s in shapes), max(s[3] for s in shapes), 0, 0, 2, 0, 0, 0, 0, 0, 0, 0, 0),
        'name': naming(family, 'Bold' if bold else 'Regular'),
        'post': pack('L l 2h 5L', 0x30000, 0, -100, 50, 0, 0, 0, 0, 0),
    }
    at, rows, data = 12+16*len(tables), b'', b''
    for tag, table in sorted(tables.items()):
        if tag == 'head':
            check = at+len(data)+8
        rows += tag.encode()+pack('3L', total(table), at+len(data), len(table))
        data += table+b'\0'*(-len(table) % 4)
    font = pack('L4H', 0x10000, len(tables), 128, 3, len(tables)*16-128)+rows+data
    with open(file+'.new', 'wb') as out:
        out.write(font[:check]+pack('L', (0xB1B0AFBA-total(font)) & 0xFFFFFFFF)+font[check+4:])
    os.replace(file+'.new', file)   # a running game goes on reading the old one


def total(data):
    data += b'\0'*(-len(data) % 4)
    return sum(struct.unpack(f'>{len(data)//4}L', data)) & 0xFFFFFFFF
