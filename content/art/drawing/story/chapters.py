"""What is shown between the areas: the night theme begins, and bosses make their peace."""
from figures.areabosses import bellybroth, blot, owl, pebblebeard
from figures.companions import dotta, mumble, pip
from figures.friends import inkling, north
from figures.stage import gobbletoad, grumpcap
from figures.velmora import full as velmora
from interface import icons  # noqa: F401, bubbles show them
from story.stage import *

WIDE = (0, 470, 1514)


def pond(s):
    """Theme 1, area 4: the baron gives the picnic back."""
    water = s.place('area004')
    s.page(1, WIDE, water, s.hero('ready', 440, 1220, .7), s.figure(bellybroth, 1050, 1200, 1.7))
    s.page(2, (240, 520, 1200), water, s.figure(bellybroth, 1080, 1170, 1.9, turn=12, struck=True, lift=20),
        s.hero('punch', 560, 1220, .9), burst(860, 900, .9))
    s.page(3, (360, 520, 1100), water, s.figure(bellybroth, 980, 1190, 1.8), speech(700, 760, 'event', 1, left=False))
    s.page(4, WIDE, water, s.figure(dotta, 360, 1200, .8), s.hero('joy', 720, 1220, .8),
        s.figure(gobbletoad, 1160, 1190, 1))


def icicle():
    """Pebblebeard's colder cousin."""
    m = pebblebeard()
    m.name = 'icicle'
    m.colours |= {'rock': ('#9CCBEC', '#5F86C0', '#DDF2FF'), 'rock2': ('#D6F0FF', '#8FB4DC', '#FFFFFF'),
        'beard': ('#F4FBFF', '#A9BEE0', '#FFFFFF'), 'moss': ('#FFFFFF', '#C4D4EC', '#FFFFFF')}
    return m


def snow(s):
    """Theme 1, area 8: mittens for an old man."""
    pass_ = s.place('area008')
    s.page(1, WIDE, pass_, s.hero('run', 460, 1220, .72), s.figure(icicle, 1100, 1200, .85))
    s.page(2, (280, 560, 1160), pass_, s.hero('hurt', 600, 1220, .86), s.figure(icicle, 1130, 1210, .95),
        speech(820, 730, 'sleep', .8))
    s.page(3, (360, 560, 1060), pass_, glow(860, 860, 420), thing('weapon', 860, 860, 300),
        sparkle((620, 740, 28), (1100, 720, 32)))
    s.page(4, WIDE, pass_, s.figure(mumble, 380, 1200, .78), s.hero('joy', 740, 1220, .8),
        s.figure(icicle, 1200, 1200, .8), speech(980, 700, 'hp', .8))


def last_gate(s):
    """Theme 1, area 13: the gate was never locked; behind it somebody has put out the lamp."""
    gate = s.place('area013')
    s.page(1, WIDE, gate, s.hero('ready', 420, 1220, .76), s.figure(owl, 1080, 1200, .85))
    s.page(2, (300, 560, 1100), gate, s.figure(owl, 1040, 1190, .95, turn=10, struck=True),
        s.hero('uppercut', 640, 1220, .9), burst(900, 760, .8))
    s.page(3, (420, 480, 800), gate, glow(730, 700, 300))
    s.page(4, WIDE, gate, veil('#150E36', .72), s.hero('ready', 560, 1220, .8),
        s.figure(velmora, 960, 1160, .8, flip=True), sparkle((300, 620, 16), (700, 560, 20), (1240, 640, 14)))


def night(s):
    """Theme 2 begins: the night pages, 1-4."""
    marsh = s.place('area014')
    s.page(1, WIDE, marsh)
    s.page(2, (240, 560, 1100), marsh, s.hero('run', 620, 1220, .86), s.figure(velmora, 960, 1110, .76, flip=True))
    s.page(3, (360, 560, 1000), marsh, glow(860, 960, 360, '#8C7BE0'), s.figure(inkling, 880, 1210, 1.3),
        speech(660, 800, 'book', .8, left=False))
    s.page(4, (300, 460, 1200), marsh, s.figure(blot, 960, 1220, 1.1), blots((400, 720, 1.3), (560, 900, .8)))


def night_falls(s):
    """Theme 2 begins, 5-6."""
    library = s.place('area015')
    s.page(5, (260, 560, 1100), library, s.hero('ready', 600, 1220, .9), s.figure(inkling, 1000, 1220, 1),
        speech(820, 760, 'quest', .9, left=False))
    s.page(6, WIDE, library, s.hero('run', 520, 1220, .74), s.figure(velmora, 280, 1040, .6),
        s.figure(inkling, 860, 1210, .7))


def lake(s):
    """Theme 2, area 5: a friend in the mirror."""
    water = s.place('area018')
    s.page(1, WIDE, water, s.hero('ready', 480, 1220, .8), s.hero('ready', 1060, 1220, .8, flip=True),
        veil('#2E5A9A', .14))
    s.page(2, (240, 560, 1100), water, s.hero('punch', 460, 1220, .86), s.hero('punch', 1140, 1220, .86, flip=True),
        burst(800, 900, .9))
    s.page(3, (300, 560, 1060), water, s.hero('joy', 540, 1220, .86), s.hero('joy', 1080, 1220, .86, flip=True),
        speech(810, 690, 'hp', .8))
    s.page(4, WIDE, water, s.figure(north, 1080, 1150, 1.1, flip=True), s.hero('ready', 480, 1220, .76),
        speech(820, 760, 'map', .9, left=False))


def last_page(s):
    """Theme 2, area 11: the last word turns into a comma."""
    paper = s.place('area024')
    s.page(1, WIDE, paper, s.hero('ready', 400, 1220, .76), s.figure(blot, 1060, 1220, 1))
    s.page(2, (260, 520, 1200), paper, s.figure(blot, 1080, 1200, 1.05, turn=14, struck=True),
        s.hero('uppercut', 620, 1220, .95), burst(920, 800, 1))
    s.page(3, (340, 560, 1060), paper, s.hero('joy', 560, 1220, .86), s.figure(velmora, 1060, 1170, .9, flip=True),
        speech(820, 700, 'book', .9))
    s.page(4, WIDE, paper, s.figure(dotta, 240, 1200, .7), s.figure(pip, 440, 1220, .8), s.hero('joy', 740, 1220, .8),
        s.figure(velmora, 1040, 1160, .76, flip=True), s.figure(grumpcap, 1300, 1200, .7),
        sparkle((300, 640, 24), (880, 580, 20), (1200, 680, 26)))


def draw():
    for name, scene in (('1-4-0', pond), ('1-8-0', snow), ('1-13-0', last_gate), ('2-0-0', night),
        ('2-0-1', night_falls), ('2-5-0', lake), ('2-11-0', last_page)):
        sheet = Sheet('story-'+name)
        scene(sheet)
        sheet.write()
