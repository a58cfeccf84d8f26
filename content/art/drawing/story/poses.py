"""The hero in still poses: joint angles of each, and what they make of his parts."""
import math

from ink.pencil import n

ORDER = ('scarf-tail-2', 'scarf-tail', 'arm-upper-back', 'arm-lower-back', 'gauntlet-cuff-back', 'gauntlet-fist-back',
    'shin-back', 'foot-back', 'thigh-back', 'hips', 'shin-front', 'foot-front', 'thigh-front', 'torso', 'belt',
    'hair-back', 'scarf', 'head', 'face', 'hair-front', 'arm-upper-front', 'arm-lower-front', 'gauntlet-cuff-front',
    'gauntlet-fist-front')

# far and near side: shoulder and hip on the trunk, then arm, forearm, fist, thigh, shin and foot in degrees (0 right, 90 down).
# An arm that points left is turned over, so that its muscles stay on top.
POSES = {'ready': dict(root=(-8, -166), hips=2, torso=12, head=4, tails=(-28, -58), near=(170, -100, -88),
    far=(42, -46, -40), near_leg=(42, 32, 0), far_leg=(-44, 8, 0), face='calm'),
    'run': dict(root=(0, -178), hips=10, torso=22, head=6, tails=(2, -14), near=(176, 104, 96), far=(36, -52, -44),
    near_leg=(-72, 4, -16), far_leg=(40, 92, 76), face='calm'),
    'punch': dict(root=(-30, -156), hips=8, torso=22, head=0, tails=(4, -16), near=(0, -3, -3), far=(168, 196, 196),
    near_leg=(58, 50, 26), far_leg=(-56, 8, 0), face='shout', twist=(70, 34), big=1.15),
    'uppercut': dict(root=(-20, -192), hips=-4, torso=-4, head=-16, tails=(-66, -84), near=(152, 112, 104),
    far=(-42, -82, -86), near_leg=(30, 44, 58), far_leg=(-76, 34, 30), face='shout', big_far=1.15),
    'kick': dict(root=(-24, -172), hips=-14, torso=-20, head=-4, tails=(24, 2), near=(156, 176, 176), far=(-28, -64, -60),
    near_leg=(-92, -98, -84), far_leg=(10, -4, 0), face='shout'),
    'hurt': dict(root=(-6, -164), hips=-8, torso=-24, head=-24, tails=(30, 10), near=(46, -14, 10), far=(4, -30, -8),
    near_leg=(18, 30, 0), far_leg=(-42, -14, -20), face='hurt'),
    'joy': dict(root=(0, -184), hips=2, torso=-2, head=-6, tails=(-26, -52), near=(-148, -98, -94),
    far=(64, 148, 150), near_leg=(20, 2, 0), far_leg=(-24, -4, 0), face='joy', big=1.05),
    'yawn': dict(root=(-40, -150), hips=0, torso=-4, head=-14, tails=(-30, -56), near=(-168, -108, -96),
    far=(-30, -74, -88), near_leg=(0, 0, 0), far_leg=(0, 0, 0), face='joy'), }


def turned(angle, x, y):
    r = math.radians(angle)
    return x*math.cos(r)-y*math.sin(r), x*math.sin(r)+y*math.cos(r)


def solve(name, bare=False):
    """(part, transform) from back to front; bare: without his gauntlets."""
    q = POSES[name]
    places = {}

    def put(part, at, angle, size=1, flip=False):
        places[part] = f'translate({n(at[0])} {n(at[1])}) rotate({n(angle)}) scale({size} {-size if flip else size})'

    def beyond(at, angle, x, y):
        dx, dy = turned(angle, x, y)
        return at[0]+dx, at[1]+dy

    root = q['root']
    put('hips', root, q['hips'])
    put('belt', root, q['hips'])
    put('torso', root, q['torso'])
    neck = beyond(root, q['torso'], 14, -158)
    for part in ('hair-back', 'head', 'face', 'hair-front'):
        put(part, neck, q['head'])
    nape = beyond(root, q['torso'], 10, -152)
    put('scarf', nape, q['torso']*.5)
    put('scarf-tail', (nape[0]-34, nape[1]+4), q['tails'][0])
    put('scarf-tail-2', (nape[0]-34, nape[1]+10), q['tails'][1])
    for side, arm, leg, shoulder, hip, size in (('front', 'near', 'near_leg', (-76, -124), (-22, 16),
        q.get('big', 1)), ('back', 'far', 'far_leg', (70, -122), (26, 14), q.get('big_far', 1))):
        if side == 'front' and 'twist' in q:
            shoulder = (shoulder[0]+q['twist'][0], shoulder[1]+q['twist'][1])
        upper, lower, fist = q[arm]
        left = math.cos(math.radians(upper)) < 0
        at = beyond(root, q['torso'], *shoulder)
        put('arm-upper-'+side, at, upper, flip=left)
        at = beyond(at, upper, 76, 0)
        put('arm-lower-'+side, at, lower)
        put('gauntlet-cuff-'+side, at, lower)
        put('gauntlet-fist-'+side, beyond(at, lower, 62, 0), fist, size)
        thigh, shin, foot = q[leg]
        at = beyond(root, q['hips'], *hip)
        put('thigh-'+side, at, thigh)
        at = beyond(at, thigh, 0, 66)
        put('shin-'+side, at, shin)
        put('foot-'+side, beyond(at, shin, 0, 60), foot)
    return [('face-'+q['face'] if part == 'face' else part, places[part]) for part in ORDER
        if not (bare and part.startswith('gauntlet'))]
