"""Draws interface/icons.svg: pictures of 96 x 96 that still read at 48."""
from ink.shapes import SHARED, SYMS, use
from ink.sheet import sprite, write
from interface import icons_goods, icons_menu
from interface.easel import ICONS

GOODS = {  # goods kind -> icon
    100001: 'diamond', 100002: 'diamond', 100003: 'diamond', 100010: 'gold-pile', 100011: 'gold', 100012: 'soul',
    100013: 'relic-stone', 100014: 'protein', 100015: 'ticket', 100016: 'relic', 100031: 'battle-ticket',
    100032: 'battle-coin', 100041: 'ring', 100042: 'crystal', 100101: 'bookmark', 100102: 'sticker',
    100103: 'pressed-flower',
    100201: 'cash', 100202: 'no-ads', 100203: 'no-ads', 100204: 'no-ads',
}

for section in (icons_goods.goods, icons_goods.stats, icons_menu.menu, icons_menu.controls, icons_menu.more_menu,
    icons_menu.settings, icons_goods.more_goods):
    section()
for name, art in ICONS.items():
    SYMS['_icon-'+name] = art.svg()


LARGE = ('gold-pile', 'chest', 'spider')


def draw():
    sheet = [sprite(name, use('_icon-'+name), (96, 96)) for name in ICONS]
    sheet += [sprite(str(kind), use('_icon-'+name), (96, 96)) for kind, name in GOODS.items()]
    sheet += [sprite(name+'-large', use('_icon-'+name), (96, 96), detail=2.4) for name in LARGE]
    write('interface/icons', sheet, SHARED | SYMS)
