"""Things at the wayside, all below the size of a hero."""
from places.buildings import box, candle, gear
from places.pen import *


def fence(p, R, wood='#C08C64'):
    art = []
    for y in (-62, -30):
        art.append(p.wire(f'M-140 {y}L-46 {y+R.randint(-6, 6)}L46 {y+R.randint(-6, 6)}L140 {y}', wood, 11))
    for x in (-124, -42, 42, 124):
        t, h = R.randint(-5, 5), R.randint(92, 106)
        art += [p.fill(f'M{x-13} 6L{x-12+t} {-h}L{x+t} {-h-12}L{x+12+t} {-h}L{x+13} 6Z', wood),
            p.fill(f'M{x+2} 4L{x+3+t} {-h-4}L{x+10+t} {-h+2}L{x+11} 4Z', shade(wood), False)]
    return ''.join(art)


def well(p, R, stone='#A39AC4', roof='#E0614F'):
    return (p.fill('M-64 -60L-58 -190H-46L-46 -60Z', '#B07B58')+p.fill('M46 -60L46 -190H58L64 -60Z', '#8D5F55')
        +p.fill('M-96 -176L0 -250L96 -176L78 -164L0 -222L-78 -164Z', roof)
        + p.fill('M0 -250L96 -176L78 -164L0 -222Z', shade(roof))+p.stroke('M0 -214V-120', '#5A3C4E', 5)
        +p.fill('M-18 -122H18L13 -86H-13Z', '#C08C64') + p.fill('M-84 -66H84L74 8H-74Z', stone)
        +p.fill('M20 -62H80L71 5H24Z', shade(stone), False)+p.fill('M-92 -82H92V-60H-92Z', mix(stone, '#FFFFFF', .4))
        + p.stroke('M-60 -44H-30M-14 -30H20M-50 -14H-24M34 -44H56M40 -14H62', shade(stone, .4), 5))


def hay(p, R, straw='#E2A848'):
    return (p.fill('M-66 0C-84 -30 -78 -86 -40 -104H44C84 -92 90 -32 70 0Z', straw)
        +p.oval(-36, -52, 40, 52, mix(straw, '#FFF0A8', .4), True)
        + p.stroke('M-60 -52a24 32 0 1 0 48 0a24 32 0 1 0 -40 -22', shade(straw), 6)
        +p.stroke('M20 -92q16 40 2 84M48 -88q18 38 6 78', shade(straw), 5))


def sign(p, R, wood='#D9A56E'):
    return (p.fill('M-10 6L-8 -150H8L10 6Z', shade(wood, .15))
        +p.fill('M-52 -150L54 -158L84 -132L56 -104L-50 -100Z', wood)
        +p.fill('M-50 -112L54 -116L72 -124L56 -104L-50 -100Z', shade(wood), False)
        + p.stroke('M-34 -130L8 -134M-34 -118L-6 -120', '#6B4456', 6)
        +p.fill('M30 -138L36 -129L46 -128L38 -121L41 -111L31 -117L22 -111L25 -121L17 -127L27 -129Z', '#FF6B57',
        False))


def turnip(p, R, skin='#D77BD8'):
    """Half in the earth, bigger than a barrel."""
    leaves = ''.join(p.fill(f'M-6 -96C{x-24} -130 {x-16} -170 {x} {-176+abs(x)//2}C{x+18} -160 {x+10} -120 6 -96Z', c)
        for x, c in ((-58, '#5CB04A'), (58, '#4E9E45'), (0, '#7BCF54')))
    return (leaves+p.fill('M-84 4C-96 -60 -60 -104 0 -104C60 -104 96 -60 84 4C40 14 -40 14 -84 4Z', skin)
        +p.fill('M30 -100C76 -88 94 -50 84 4C60 10 40 12 20 11C44 -30 46 -70 30 -100Z', shade(skin), False)
        + p.fill('M-84 -8C-50 -20 50 -20 84 -8L84 4C40 14 -40 14 -84 4Z', '#FFF3E2', False)
        +p.stroke('M-58 -54C-50 -74 -40 -84 -24 -90', '#FFD8F4', 9))


def cart(p, R, wood='#C08C64', load='#7BCF54'):
    return (''.join(p.oval(x, -96+y, 34, 30, c, True) for x, y,
        c in ((-50, 0, load), (4, -14, '#F6A04A'), (54, 2, load)))+p.fill('M-110 -92H104L88 -34H-92Z', wood)
        +p.stroke('M-100 -64H94', shade(wood), 6) + p.wire('M96 -70L160 -92', wood, 9)
        +p.oval(-20, -22, 36, 36, shade(wood), True)+p.oval(-20, -22, 22, 22, wood)+p.oval(-20, -22, 7, 7, '#5A3C4E'))


def honey_jar(p, R, honey='#F6A92E'):
    return (p.fill('M-62 0C-80 -50 -70 -110 -44 -120H44C70 -110 80 -50 62 0Z', honey)
        +p.fill('M18 -118H44C70 -110 80 -50 62 0H30C44 -50 40 -90 18 -118Z', shade(honey), False)
        + p.fill('M-54 -142H54V-116H-54Z', '#FFF1DC')+p.fill('M-34 -84H34V-36H-34Z', '#FFF1DC')
        +p.fill('M0 -76L16 -66V-50L0 -42L-16 -50V-66Z', honey)
        +p.stroke('M-54 -30C-60 -60 -56 -84 -46 -96', '#FFF0A8', 8))


def boat(p, R, wood='#C08C64'):
    return (p.wire('M-20 -40L96 -112', '#8A5A5E', 8)+p.fill(
        'M-124 -56C-100 -4 -60 6 0 6C60 6 100 -4 124 -56C60 -40 -60 -40 -124 -56Z', wood)
        +p.fill('M-108 -30C-60 -18 60 -18 108 -30C90 0 50 6 0 6C-50 6 -90 0 -108 -30Z', shade(wood), False))


def barrel(p, R, wood='#B5714A'):
    return (p.fill('M-44 0C-58 -40 -58 -76 -44 -112H44C58 -76 58 -40 44 0Z', wood)
        +p.fill('M14 -112H44C58 -76 58 -40 44 0H16C28 -40 28 -76 14 -112Z', shade(wood), False)
        + p.stroke('M-52 -36H52M-52 -78H52', '#7A6A9E', 9)+p.oval(0, -112, 44, 10, shade(wood, .3), True))


def crates(p, R, wood='#D9A56E'):
    def one(x, y, s):
        return box(p, x-s//2, y-s, s, s, wood)+p.stroke(
            f'M{x-s//2+9} {y-s+9}H{x+s//2-9}V{y-9}H{x-s//2+9}ZL{x+s//2-9} {y-9}', shade(wood, .3), 6)
    return one(-40, 4, 84)+one(52, 4, 70)+one(0, -78, 64)


def boulder(p, R, rock='#A99FC0'):
    return (p.fill('M-116 4L-104 -70L-50 -126L30 -134L92 -92L122 -20L118 4Z', rock)
        +p.fill('M30 -134L92 -92L122 -20L118 4H56L70 -70Z', shade(rock), False)
        + p.fill('M-104 -70L-50 -126L30 -134L10 -96L-52 -80Z', mix(rock, '#FFFFFF', .45), False)
        +p.stroke('M-40 -40L-22 -22L-34 0M40 -60L52 -42', shade(rock, .4), 6))


def mine_cart(p, R, metal='#8A86A8'):
    return (''.join(p.fill(f'M{x-30} -98L{x-14} -128L{x+14} -124L{x+30} -96Z', '#C9B8A8') for x in (-48, 0, 46))
        +p.fill('M-104 -104H104L78 -22H-78Z', metal)+p.fill('M30 -102H102L78 -24H36Z', shade(metal), False)
        + ''.join(p.oval(x, -14, 21, 21, '#5A4A6E', True) for x in (-48, 48))
        +p.stroke('M-92 -86H92', mix(metal, '#FFFFFF', .5), 6))


def snowman(p, R, snow='#FFFFFF'):
    return (p.oval(0, -42, 60, 50, snow, True)+p.oval(12, -36, 42, 40, '#D9E6F8')+p.oval(0, -120, 42, 40, snow, True)
        +p.fill('M-30 -150H30L22 -200H-22ZM-46 -146H46V-158H-46Z', '#4B3A7E')
        +p.fill('M-8 -118L-66 -108L-8 -104Z', '#FF9F4A') + p.oval(-14, -130, 5, 6, '#2A1B3D')
        +p.oval(14, -130, 5, 6, '#2A1B3D')+p.fill('M-42 -92C-20 -78 20 -78 42 -92V-76C20 -62 -20 -62 -42 -76Z',
        '#E0614F'))


def lantern(p, R, light_='#FFC27A'):
    return (p.wire('M0 6V-200C0 -230 50 -230 54 -204', '#7A5664', 10)+p.glow(54, -160, 74, light_, .2)
        +p.fill('M30 -190H78C92 -170 92 -146 78 -126H30C16 -146 16 -170 30 -190Z', light_)
        + p.fill('M34 -200H74V-188H34ZM34 -128H74V-116H34Z', '#E0614F'))


def kite(p, R, colour='#FF6B57'):
    """It flies on a string that is tied to a stone."""
    return (p.stroke('M0 -14C60 -120 -40 -220 60 -330', '#FFFFFF', 4, .9)
        +p.fill('M60 -440L116 -384L60 -300L4 -384Z', colour)
        +p.fill('M60 -440L116 -384L60 -300Z', shade(colour), False)
        +p.fill('M4 -384H116L60 -300Z', '#FFD24A', False, .55)
        + p.fill('M-34 4L-26 -26L8 -34L34 -14L36 4Z', '#A99FC0'))


def gears(p, R, metal='#D99A3E'):
    return gear(p, -30, -64, 68, metal)+gear(p, 62, -44, 46, '#B9AEDC')


def lamp_post(p, R, light_='#FFE08A'):
    return p.wire('M0 6V-210', '#5A4A7E', 12)+p.glow(0, -236, 84, light_, .2)+p.fill('M-22 -214H22L30 -264H-30Z',
        light_)+p.fill('M-38 -262L0 -292L38 -262Z', '#5A4A7E')


def flower_pots(p, R, pot='#E08A5E'):
    art = []
    for x, c in ((-64, '#F08DB6'), (4, '#FFC93F'), (70, '#B58CF5')):
        art += [p.oval(x, -76, 32, 28, '#5FB56A', True)]+[p.oval(x+dx, -82+dy, 11, 11, c, True) for dx,
            dy in ((-16, 4), (0, -14), (16, 2))]
        art += [p.fill(f'M{x-30} -54H{x+30}L{x+20} 2H{x-20}Z', pot)]
    return ''.join(art)


def banner(p, R, cloth='#4F6FD0'):
    return p.wire('M0 6V-240', '#B07B58', 10)+p.fill('M0 -232H92L72 -172L92 -112H0Z',
        cloth)+p.fill('M38 -200L45 -184L62 -182L50 -170L53 -154L38 -162L23 -154L26 -170L14 -182L31 -184Z', '#FFD24A',
        False)


def statue(p, R, stone='#B9AEDC'):
    """In memory of the first mushroom that frowned."""
    light_, dark = mix(stone, '#FFFFFF', .4), shade(stone, .3)
    return (box(p, -62, -44, 124, 48, stone)+p.fill('M-74 -40V-56H74V-40Z', light_)
        +p.fill('M-36 -56C-30 -84 -34 -100 -32 -116H34C36 -96 32 -80 40 -56Z', stone)
        +p.fill('M14 -116H34C36 -96 32 -80 40 -56H16Z', dark, False)
        +p.fill('M-84 -110C-78 -170 -34 -190 4 -188C46 -186 82 -160 86 -110C40 -96 -40 -96 -84 -110Z', stone)
        +p.fill('M40 -180C66 -168 84 -146 86 -110C70 -104 50 -102 30 -101C50 -126 50 -156 40 -180Z', dark, False)
        +p.stroke('M-66 -130C-58 -154 -40 -170 -16 -174', light_, 7)
        +p.stroke('M-20 -92L-6 -86M22 -92L8 -86M-8 -68q8 -8 16 0', shade(stone, .5), 5))


def ink_pool(p, R, ink='#2A1B4E'):
    return (
        p.fill('M-130 -4C-130 -30 -60 -40 -10 -30C50 -44 130 -30 128 -4C126 16 40 14 0 10C-60 18 -128 14 -130 -4Z',
        ink)+p.stroke('M-84 -14C-50 -22 -20 -22 10 -18', '#8C7BE0', 6, .8)
        + p.fill('M30 -20C20 -60 44 -70 46 -104C64 -66 74 -50 64 -20Z', ink))


def books(p, R, cover='#9B4E6E'):
    art = []
    for x, y, w, h, c in ((0, 4, 96, 30, cover), (-8, -26, 84, 26, '#5A7FC0'), (10, -52, 74, 28, '#4E9E7A')):
        art += [p.fill(f'M{x-w} {y}V{y-h}H{x+w}V{y}Z', c),
            p.fill(f'M{x-w+10} {y-5}V{y-h+5}H{x+w-5}V{y-5}Z', '#F3E2C4', False),
            p.fill(f'M{x-w} {y}V{y-h}H{x-w+20}V{y}Z', shade(c), False)]
    return ''.join(art)+candle(p, 14, -80, 34)


def bells(p, R, metal='#D99A3E'):
    art = [p.wire('M-96 6V-190H96V6', '#7A5664', 12)]
    for x, s in ((-44, 1), (40, .8)):
        art.append(f'<g transform="translate({x} -184) scale({s})">'+p.stroke('M0 0V20', '#5A4A6E', 6)
            +p.fill('M-12 18C-34 30 -30 70 -44 92H44C30 70 34 30 12 18Z', metal)
            +p.fill('M12 18C34 30 30 70 44 92H16C22 60 20 36 12 18Z', shade(metal), False)
            +p.oval(0, 98, 10, 9, shade(metal, .4), True)+'</g>')
    return ''.join(art)


def trunk(p, R, wood='#A0604E'):
    return box(p, -96, -70, 192, 74, wood)+p.fill('M-98 -66C-98 -120 98 -120 98 -66Z',
        wood)+p.stroke('M-58 -66V0M58 -66V0M-58 -98V-70M58 -98V-70', '#F6C453', 11)+p.fill('M-18 -78H18V-46H-18Z',
        '#F6C453')


def standing_mirror(p, R, frame='#F6C453'):
    return p.fill('M-50 4L-30 -30H30L50 4Z', frame)+p.oval(0, -110, 62, 86, frame, True)+p.oval(0, -110, 48, 70,
        '#C6E6F8')+p.fill('M-24 -70L14 -172L32 -160L-6 -56Z', '#FFFFFF', False, .6)


def brazier(p, R, fire='#FF8A3C'):
    return (p.wire('M-34 6L0 -70L34 6', '#4A3A5E', 9)+p.glow(0, -130, 92, fire, .2)
        +p.fill('M-34 -92C-50 -140 -10 -150 -8 -196C24 -170 50 -140 34 -92Z', fire)
        +p.fill('M-16 -92C-24 -120 -2 -130 0 -152C16 -134 24 -116 16 -92Z', '#FFE08A', False)
        + p.fill('M-56 -98H56L36 -64H-36Z', '#5A4560'))


def puppet(p, R, cloth='#6EC5FF'):
    """It hangs from strings and waves."""
    return (p.stroke('M-40 -330V-110M40 -330V-170M0 -330V-200', '#FFFFFF', 3, .7)
        +p.fill('M-30 -130H30L44 -50H-44Z', cloth)+p.wire(
        'M-28 -120L-44 -96M28 -120L44 -162M-18 -50L-24 -6M18 -50L26 -6', '#E0A768', 10)
        +p.oval(0, -166, 36, 36, '#F0C792', True) + p.oval(-12, -170, 5, 7, '#2A1B3D')
        +p.oval(12, -170, 5, 7, '#2A1B3D')+p.fill('M-34 -180L0 -232L34 -180Z', '#E0614F')
        +p.stroke('M-12 -150H12', '#6B3312', 5))


def anchor(p, R, metal='#8A86A8'):
    return '<g transform="rotate(14)">'+p.wire('M0 -180V-20M-44 -150H44M-76 -70C-70 -10 -30 0 0 0C30 0 70 -10 76 -70',
        metal, 16)+f'<circle cx="0" cy="-200" r="20" fill="none" stroke="{p.colour(metal)}" stroke-width="11"/></g>'


def paper_crane(p, R, paper='#FFF6E0'):
    return p.fill('M-20 -40L-100 -120L-10 -90L40 -170L30 -70L120 -96L50 -20L10 4Z',
        paper)+p.fill('M-10 -90L40 -170L30 -70L10 4ZM-20 -40L-10 -90L10 4Z', shade(paper, .16),
        False)+p.stroke('M-20 -40L30 -70', shade(paper, .3), 4)


def ink_drops(p, R, ink='#4B3A9E'):
    return ''.join(
        p.fill(f'M{x} {y-r*1.9:.0f}C{x+r} {y-r*.6:.0f} {x+r} {y+r*.9:.0f} {x} {y+r*.9:.0f}C{x-r} {y+r*.9:.0f} '
        f'{x-r} {y-r*.6:.0f} {x} {y-r*1.9:.0f}Z', ink)+p.oval(x-r*.35, y, r*.22, r*.32, '#FFFFFF') for x, y,
        r in ((-50, -30, 36), (24, -22, 26), (70, -14, 18)))


def chest(p, R, wood='#B0663A'):
    return ''.join(p.oval(x, -84+y, 22, 13, '#FFD24A', True) for x,
        y in ((-50, 2), (-16, -8), (20, -6), (52, 3)))+box(p, -88, -76, 176, 80,
        wood)+p.stroke('M-52 -72V0M52 -72V0M-86 -72H86', '#F6C453', 10)+p.fill('M-16 -62H16V-28H-16Z', '#F6C453')


def weights(p, R, metal='#5A4A8E'):
    return p.wire('M-80 -40H80', '#C8D3EA', 11)+''.join(p.fill(f'M{x-w} {-40-h}H{x+w}V{-40+h}H{x-w}Z', metal) for x,
        w, h in ((-92, 13, 44), (-64, 11, 32), (64, 11, 32), (92, 13, 44)))


def tombstone(p, R, stone='#9D93C4'):
    return p.fill('M-50 4V-90C-50 -150 50 -150 50 -90V4Z',
        stone)+p.fill('M14 -132C36 -126 50 -110 50 -90V4H20C26 -40 28 -90 14 -132Z', shade(stone), False)+p.glow(70,
        -60, 50, '#BDF5E8', .2)+p.fill('M52 -30C48 -66 68 -74 68 -104C90 -80 96 -50 86 -30Z', '#BDF5E8', False, .9)
