"""What stands in fields, woods and ponds."""
from places.buildings import window
from places.pen import *
from places.plants import tones


def furrows(p, R, leaf='#7BC950', earth='#B98A5A'):
    """A sloping field, 700 wide, with rows that run to the horizon."""
    art = [p.fill('M-350 0C-240 -86 -120 -118 0 -120C130 -118 250 -84 350 0Z', earth, False)]
    for i in range(-7, 8):
        x, top = i*52, i*17
        bend = i*8
        art.append(p.fill(f'M{x-13} 0C{x-10-bend*.2:.0f} -40 {top-5} -90 {top-2} {-118+abs(i)*2.4:.0f}L{top+2} '
            f'{-118+abs(i)*2.4:.0f}C{top+5} -90 {x+10-bend*.2:.0f} -40 {x+13} 0Z', leaf if i % 2 else shade(leaf, .12),
            False))
    return ''.join(art)


def scarecrow(p, R, coat='#4F8FD0'):
    return (p.wire('M0 6V-210M-96 -150L96 -156', '#B07B58', 10)
        +p.fill('M-92 -172L-30 -166C-12 -174 12 -174 30 -168L92 -178L90 -132L40 -124L48 -50L20 -62L0 -46L-22 -62L-48 '
        '-48L-38 '
        '-122L-90 -128Z', coat)+p.fill('M18 -170L92 -178L90 -132L40 -124L48 -50L26 -60Z', shade(coat), False)
        +''.join(p.stroke(f'M{x} -152l{s*26} {d}', '#F0C35A', 6) for x, s in ((-90, -1), (92, 1)) for d in (-12, 2, 14))
        +p.oval(0, -206, 32, 34, '#E8C08A', True)+p.fill('M-60 -226L60 -232L44 -244L34 -286L-18 -282L-38 -240Z',
        '#E0A048')
        +p.stroke('M-16 -206l10 8M-6 -206l-10 8M8 -208l10 8M18 -208l-10 8M-12 -188q12 8 26 -2', '#5A3442', 4)
        +p.fill('M-18 -112H14V-84H-18Z', '#FFC93F'))


def leafrow(p, R, root='#D77BD8', leaf='#6CC24A'):
    """Three roots in a row, shoulders out of the earth."""
    art = [p.fill('M-150 8C-130 -14 130 -14 150 8C90 16 -90 16 -150 8Z', '#A87850')]
    for x, k in ((-92, .9), (0, 1), (92, .84)):
        art += [p.fill(f'M{x} {-24*k:.0f}C{x+lean*.5:.0f} {-50*k:.0f} {x+lean-9} {-84*k:.0f} {x+lean} {-96*k:.0f}'
            f'C{x+lean+16} '
            f'{-74*k:.0f} {x+lean*.6+10:.0f} {-44*k:.0f} {x+7} {-22*k:.0f}Z', c) for lean, c in ((-34, shade(leaf, .2)),
            (34, shade(leaf, .12)), (-12, leaf), (14, mix(leaf, '#F3F08A', .25)))]
        art += [p.fill(f'M{x-38*k:.0f} 4C{x-42*k:.0f} {-30*k:.0f} {x+42*k:.0f} {-30*k:.0f} {x+38*k:.0f} 4Z', root),
            p.stroke(f'M{x-20*k:.0f} {-12*k:.0f}q8 -8 18 -9', mix(root, '#FFFFFF', .6), 5)]
    return ''.join(art)


def drywall(p, R, rock='#B8AFC4'):
    """A low wall of loose stones, 300 wide."""
    art, y = [p.fill('M-154 6V-46H154V6Z', shade(rock, .34))], 0
    for row, h in enumerate((26, 24, 16)):
        x = -152-(row % 2)*20
        while x < 150:
            w = R.randint(38, 66)
            art.append(p.fill(f'M{x+3} {y}L{x+4} {y-h+4}Q{x+w*.5:.0f} {y-h-3} {min(x+w, 154)-3} {y-h+3}'
                f'L{min(x+w, 154)-2} {y}Z',
                mix(rock, R.choice(('#FFFFFF', '#8A7A9E', '#E8D0A8')), R.uniform(.05, .3)), row == 2))
            x += w
        y -= h
    return ''.join(art)


def giant_trunk(p, R, bark='#8A5A46'):
    """Wider than a house; its crown is far above the page."""
    dark, light_ = shade(bark, .26), mix(bark, '#FFD9A0', .25)
    art = [p.fill('M-150 10C-96 -20 -92 -120 -86 -260C-82 -500 -90 -700 -96 -900H92C86 -700 80 -480 86 -260C92 -130 '
        '104 -24 '
        '160 10C100 2 60 14 0 8C-60 16 -110 0 -150 10Z', bark),
        p.fill('M30 -900H92C86 -700 80 -480 86 -260C92 -130 104 -24 160 10C110 2 80 8 56 8C40 -120 44 -500 30 -900Z',
        dark, False)]
    art += [p.stroke(f'M{x} -{y}q{R.randint(-14, 14)} 60 {R.randint(-8, 8)} {h}', c, 7) for x, y, h,
        c in ((-56, 820, 200, dark),
        (-20, 640, 160, dark), (-60, 460, 190, dark), (-8, 300, 150, dark), (-66, 210, 120, light_),
        (-34, 760, 110, light_),
        (10, 480, 90, dark))]
    return ''.join(art)+p.fill('M-40 -356C-44 -398 6 -402 8 -358C8 -322 -36 -320 -40 -356Z', shade(bark, .5))


def canopy(p, R, leaf='#E8A23A'):
    """A bough that hangs into the page from above, 420 wide."""
    dark, base, light_, glint = tones(leaf)
    lumps = [(x+R.randint(-20, 20), R.randint(-70, 0), R.randint(78, 118)) for x in (-190, -110, -30, 60, 140, 210)]
    art = [p.fill('M-250 -420H270V-60H-250Z', dark, False)]
    art += [p.fill(puff(x, y, r, r*.72, 8, .12, R), dark, False) for x, y, r in lumps]
    art += [p.fill(puff(x-8, y-30, r*.86, r*.58, 7, .13, R), base, False) for x, y, r in lumps]
    art += [p.fill(puff(x-18, y-58, r*.56, r*.34, 6, .14, R), light_, False) for x, y, r in lumps[::2]]
    return ''.join(art)+p.fill(puff(lumps[2][0]-26, lumps[2][1]-80, 34, 18, 5, .15, R), glint, False)


def hanging_hive(p, R, wax='#F4B93E'):
    """Hangs from a rope; light in its door."""
    art = [p.stroke('M0 -400V-150', '#8A5A46', 8)]
    for w, y in ((40, -140), (66, -108), (76, -70), (66, -32), (40, 0)):
        art.append(p.fill(f'M{-w} {y+16}C{-w-10} {y-16} {-w+8} {y-24} 0 {y-24}C{w-8} {y-24} {w+10} {y-16} {w} {y+16}'
            f'C{w*.5:.0f} '
            f'{y+26} {-w*.5:.0f} {y+26} {-w} {y+16}Z', wax)
            +p.fill(f'M{w*.3:.0f} {y-20}C{w-8} {y-20} {w+8} {y-14} {w-2} '
            f'{y+15}C{w*.7:.0f} {y+22} {w*.4:.0f} {y+24} {w*.2:.0f} {y+24}Z', shade(wax), False))
    return ''.join(art)+p.oval(-4, -54, 18, 20, '#6B3A2E', True)+p.fill('M-44 -112C-40 -90 -30 -84 -24 -100C-20 -84 '
        '-10 -80 -6 '
        '-96L-10 -124Z', '#FFDF80', False)


def log(p, R, bark='#A0654E'):
    return (p.fill('M-110 0C-122 -24 -118 -52 -100 -62H96C116 -50 116 -12 98 0Z', bark)
        +p.fill('M-110 -8L98 -8L98 0H-104Z', shade(bark), False)+p.stroke('M-60 -44H10M30 -26H70M-80 -22H-30',
        shade(bark, .3), 5)
        +p.oval(98, -31, 20, 31, '#F0CB94', True)+p.oval(98, -31, 10, 17, '#D9A56E')
        +p.fill('M-60 -62C-70 -92 -30 -96 -26 -84C-10 -100 20 -88 12 -62Z', '#8DB83E'))


def lily_raft(p, R, leaf='#5FB56A', bloom='#F08DB6'):
    """Pads that float side by side, one in flower."""
    art = [p.fill(f'M{x-r} {y}C{x-r} {y-r*.36:.0f} {x+r} {y-r*.36:.0f} {x+r} {y}C{x+r} {y+r*.34:.0f} {x-r} '
        f'{y+r*.34:.0f} {x-r} '
        f'{y}Z', c)+p.fill(f'M{x} {y-2}L{x+r*.5:.0f} {y+r*.26:.0f}L{x+r*.2:.0f} {y+r*.3:.0f}Z', shade(leaf, .5), False)
        for x, y, r, c in ((-86, 4, 54, shade(leaf, .14)), (70, 10, 62, leaf), (0, -14, 44, mix(leaf, '#F3F08A', .2)))]
    petals = ''.join(p.fill(f'M0 -16C{x-9} -34 {x-4} -52 {x} -58C{x+8} -48 {x+10} -32 0 -16Z', c) for x,
        c in ((-30, bloom),
        (30, bloom), (-15, mix(bloom, '#FFFFFF', .3)), (15, mix(bloom, '#FFFFFF', .3)),
        (0, mix(bloom, '#FFFFFF', .55))))
    return ''.join(art)+petals


def arched_bridge(p, R, wood='#C46A4E'):
    """High enough for a boat."""
    rail = ''.join(p.stroke(f'M{x} {-70+abs(x)**2*.0011:.0f}V{-136+abs(x)**2*.0011:.0f}', wood, 11) for x in range(-240,
        250, 60))
    return (p.fill('M-280 10C-180 -50 -90 -84 0 -84C90 -84 180 -50 280 10L236 10C150 -30 80 -50 0 -50C-80 -50 -150 -30 '
        '-236 10Z',
        wood)+rail+p.stroke('M-262 -62C-170 -116 -80 -140 0 -140C80 -140 170 -116 262 -62', mix(wood, '#FFFFFF', .2),
        13)
        +p.stroke('M-258 -30C-170 -84 -80 -108 0 -108C80 -108 170 -84 258 -30', shade(wood, .12), 8))


def gust_tree(p, R, leaf='#9FBE4E', bark='#A0725E'):
    """Has given in to the wind."""
    dark, base, light_, _ = tones(leaf)
    return (p.fill('M-34 6C-12 -20 -14 -80 20 -130C40 -160 70 -176 96 -184L100 -172C70 -160 50 -136 34 -104C22 -70 18 '
        '-20 36 6Z', bark)
        +p.fill('M-20 -150C-40 -200 30 -262 110 -252C170 -282 270 -250 286 -214C310 -196 280 -168 230 -176C180 -140 90 '
        '-140 50 '
        '-150C20 -130 -10 -132 -20 -150Z', dark)
        +p.fill('M0 -170C-6 -210 50 -246 112 -236C170 -262 240 -240 262 -212C220 -194 160 -196 120 -186C80 -170 30 '
        '-160 0 -170Z',
        base, False)+p.fill('M36 -204C70 -230 110 -228 150 -232C180 -236 210 -232 222 -222C180 -214 110 -206 36 -204Z',
        light_,
        False))


def tower_cap(p, R, cap='#C75BC4', stem='#F4DCC8', glow_='#FFE08A'):
    """A toadstool that dwarfs trees; somebody lives in it."""
    dots = ((-150, -560, 40, 30), (-20, -610, 52, 28), (130, -570, 44, 34), (230, -500, 26, 32), (40, -510, 30, 20),
        (-250, -490, 24, 28))
    return (p.fill('M-84 10C-50 -60 -56 -200 -66 -440H72C60 -200 54 -60 96 10C40 24 -40 24 -84 10Z', stem)
        +p.fill('M24 -440H72C60 -200 54 -60 96 10C70 18 50 20 30 20C36 -120 38 -300 24 -440Z', shade(stem), False)
        +p.fill('M-250 -432C-120 -390 130 -390 256 -434L150 -392C50 -374 -50 -374 -140 -392Z', shade(cap, .5))
        +p.fill('M-316 -440C-300 -590 -140 -690 10 -688C170 -686 304 -590 318 -440C160 -396 -150 -396 -316 -440Z',
        shade(cap))
        +p.fill('M-306 -452C-288 -586 -130 -676 4 -676C110 -674 196 -640 236 -560C80 -500 -140 -480 -306 -452Z', cap,
        False)
        +''.join(p.oval(*dot, '#FFE9C9') for dot in dots)
        +p.stroke('M-236 -560C-200 -610 -150 -640 -96 -654', mix(cap, '#FFFFFF', .6), 11)
        +p.glow(4, -250, 90, glow_, .14)+window(p, 4, -216, glow_, 44, 74)+p.stroke('M4 -286V-216M-18 -248H26',
        '#7A4B5E', 5)
        +p.fill('M-30 14V-70C-30 -112 34 -112 34 -70V16Z', '#8A5338')+p.oval(20, -44, 5, 5, '#FFD24A'))


def quarry_wall(p, R, rock='#C9AE92'):
    """A hill cut down in terraces, 800 wide and 420 high; ledges catch the light, drills left their marks."""
    dark, light_ = shade(rock, .2), mix(rock, '#FFF3DC', .42)
    art, y = [], 0
    left, right = -400, 400
    for h in (96, 92, 88, 84, 60):
        slope, l2, r2 = R.randint(10, 22), left+R.randint(34, 70), right-R.randint(40, 84)
        corner = left+(right-left)*R.uniform(.55, .72)
        art += [p.fill(f'M{left} {y}L{left+slope} {y-h}L{corner:.0f} {y-h+R.randint(-6, 6)}H{right-slope}L{right} {y}Z',
            rock, False),
            p.fill(f'M{corner-14:.0f} {y}L{corner:.0f} {y-h}H{right-slope}L{right} {y}Z', dark, False),
            p.fill(f'M{left+slope} {y-h}L{left+slope+24} {y-h-15}H{right-slope-20}L{right-slope} {y-h}L{corner:.0f} '
            f'{y-h+9}Z', light_, False)]
        for x in range(int(left+50), int(right-40), 46):
            if R.random() < .6:
                art.append(p.stroke(f'M{x+R.randint(-8, 8)} {y-h+22}v{R.randint(18, int(h*.6))}',
                    dark if x < corner else shade(dark, .16), 5, .7))
        left, right, y = l2, r2, y-h
    return ''.join(art)


def scaffold(p, R, wood='#B5714A'):
    return (p.wire('M-120 6V-330M120 6V-330M-150 -110H150M-150 -220H150M-150 -320H150M-120 0L120 -110M120 -110L-120 '
        '-220', wood, 10)
        +p.fill('M-60 -320V-372H10V-320Z', '#8E86AE')+p.fill('M40 -220V-262H96V-220Z', '#A39AC4')
        +p.stroke('M84 -110V-330', '#5A4A6E', 5))


def block(p, R, rock='#D9C4A8'):
    """A squared stone, ready to leave."""
    return (p.fill('M-90 4V-96L-64 -120H96V-20L70 4Z', rock)+p.fill('M-90 -96L-64 -120H96L70 -96Z',
        mix(rock, '#FFFFFF', .5), False)
        +p.fill('M70 -96L96 -120V-20L70 4Z', shade(rock), False)+p.stroke('M-66 -70h46M-40 -40h70M-72 -22h30',
        shade(rock, .16), 5))


def frozen_fall(p, R, ice='#BFE8FA', rock='#7E9CCC'):
    """A waterfall between cliffs that stopped in the middle of a word."""
    art = [p.fill('M-260 10L-236 -170L-190 -250L-176 -380L-110 -430L-60 -400H50L104 -440L170 -392L196 -240L244 -150'
        'L268 10Z', rock, False),
        p.fill('M104 -440L170 -392L196 -240L244 -150L268 10H120L96 -200Z', shade(rock, .18), False),
        p.fill('M-176 -380L-110 -430L-60 -400H50L104 -440L170 -392L130 -372L96 -396L60 -364H-70L-112 -392Z', '#FFFFFF',
        False),
        p.fill('M-236 -170L-190 -250L-160 -226L-190 -150ZM196 -240L244 -150L214 -140L180 -200Z', '#FFFFFF', False)]
    for x in range(-70, 80, 20):
        w, low = R.randint(10, 15), R.randint(-130, 0)
        art.append(p.fill(f'M{x-w} -390C{x-w-4} -250 {x-w+2} {low-60} {x} {low}C{x+w-2} {low-60} {x+w+4} -250 {x+w} '
            f'-390Z',
            R.choice((ice, '#FFFFFF', mix(ice, '#FFFFFF', .5))), False))
    return ''.join(art)+p.fill('M-280 14C-180 -30 -90 -40 -10 -22C80 -46 190 -30 284 14Z', '#FFFFFF', False)


def drift(p, R, snow='#FFFFFF'):
    """Snow that the wind heaped up, 300 wide."""
    return (p.fill('M-160 8C-130 -20 -90 -52 -30 -54C30 -60 60 -26 100 -30C130 -30 150 -10 164 8Z',
        mix(snow, '#9CC4EC', .4))
        +p.fill('M-150 4C-120 -24 -86 -48 -34 -49C16 -52 40 -24 74 -24C40 -8 -60 -6 -150 4Z', snow, False))
