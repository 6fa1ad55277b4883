"""What stands around."""

from math import cos, pi, sin

import bpy

from goods.materials import (
    CORAL,
    GOLD,
    LEAF,
    MINT,
    OAK,
    PAPER,
    SKY,
    SUN,
    TEAL,
    dark_oak,
    linen,
    matt,
    oak,
    shiny,
)
from goods.shapes import block, group, put, sheet, surface, turned


def sprig(length=16, leaves=9, colour=LEAF):
    """A twig of eucalyptus."""
    parts = []
    for place in range(leaves * 2):
        along, side = (place // 2 + 0.6) / leaves, 1 if place % 2 else -1
        size = 1.55 * (1.15 - 0.6 * along)
        points = [
            (size * (1 + cos(a)), 0.78 * size * sin(a), 0.16 * size * cos(a) ** 2)
            for a in (2 * pi * n / 18 for n in range(18))
        ]
        tint = tuple(channel * (0.8 + 0.5 * ((place * 37) % 10) / 10) for channel in colour)
        leaf = surface("leaf", points, [tuple(range(18))], matt(tint))
        bow = 1.6 * sin(pi * along * 0.8)
        parts.append(
            put(
                leaf,
                length * (along - 0.5),
                bow,
                0.35,
                side * (58 - 22 * along),
                (0, -14 - (place * 29) % 16),
            )
        )
    stem = [(length * (n / 12 - 0.5), 1.6 * sin(pi * n / 12 * 0.8)) for n in range(13)]
    line = bpy.data.curves.new("stem", "CURVE")
    line.dimensions, line.bevel_depth = "3D", 0.09
    spline = line.splines.new("POLY")
    spline.points.add(len(stem) - 1)
    for point, (x, y) in zip(spline.points, stem):
        point.co = (x, y, 0.3, 1)
    line.materials.append(matt((0.2, 0.14, 0.08)))
    twig = bpy.data.objects.new("stem", line)
    bpy.context.collection.objects.link(twig)
    return group(*parts, twig)


def cup(colour=(0.8, 0.77, 0.72)):
    """Coffee with a little milk."""
    clay = shiny(colour, 0.4)
    bowl = turned([(0, 0.3), (2.6, 0.3), (3.6, 1.2), (4.1, 3), (4.2, 5.6), (4, 5.6), (3.9, 4.9)], clay)
    saucer = turned([(0, 0.25), (4.5, 0.3), (7, 0.9), (7.1, 1.05), (4.4, 0.55), (0, 0.5)], clay)
    coffee = turned([(3.95, 4.9), (0, 4.9)], shiny((0.16, 0.07, 0.03), 0.12))
    return group(bowl, saucer, coffee)


def pen(colour=(0.85, 0.84, 0.82)):
    body = shiny(colour, 0.3)
    barrel = turned([(0, 0), (0.25, 0), (0.45, 0.3), (0.45, 8.6), (0.4, 8.7), (0.4, 12.6), (0, 12.7)], body)
    ring = turned([(0.47, 8.4), (0.47, 8.8)], shiny(GOLD, 0.25, 1))
    tip = turned([(0.25, 0), (0.07, -0.8), (0, -0.85)], shiny(GOLD, 0.25, 1))
    whole = group(barrel, ring, tip)
    return group(put(whole, 0, 6, 0.48, 0, (90, 0)))


def tape(colour):
    """A roll of washi tape."""
    return turned([(1.6, 0), (2.5, 0), (2.5, 1.5), (1.6, 1.5), (1.6, 0)], matt(colour))


def table():
    """Planks, so that the grain changes every now and then."""
    for place in range(-7, 8):
        block(260, 17.9, 3, oak(), (0, place * 18 + 6, -3), 0.12)


def bow(colour=CORAL, size=1.0):
    """Two loops, two ends and a knot."""
    ribbon = shiny(colour, 0.5)
    parts = []
    for side in (-1, 1):
        rows = []
        for step in range(25):
            a = 2 * pi * step / 24
            along, high = 2.1 * (1 - cos(a)), 0.85 + 0.75 * sin(a)
            half = 0.35 + 0.4 * sin(a / 2)
            rows += [(side * along, -half, high), (side * along, half, high)]
        faces = [(2 * n, 2 * n + 1, 2 * n + 3, 2 * n + 2) for n in range(24)]
        parts.append(put(surface("loop", rows, faces, ribbon, is_smooth=True), 0, 0, 0, side * 14))
        end = sheet(1.1, 4.6, ribbon, (0, -2.4), 0.12, lambda _x, y: 0.25 * sin(y * 1.4) + 0.25)
        parts.append(put(end, 0, 0, 0, side * 32))
    parts.append(turned([(0, 0.1), (0.62, 0.3), (0.75, 0.8), (0.55, 1.4), (0, 1.6)], ribbon))
    whole = group(*parts)
    whole.scale = (size, size, size)
    return group(whole)


def toy_rings(at):
    colours = [CORAL, SUN, MINT, SKY]
    wood = shiny(OAK, 0.5)
    parts = [
        turned([(0, 0), (3.4, 0), (3.5, 0.5), (3.2, 0.8), (0, 0.8)], wood),
        turned([(0.5, 0.8), (0.5, 8), (0, 8.3)], wood),
    ]
    for place, colour in enumerate(colours):
        r, z = 3.1 - place * 0.45, 0.8 + place * 1.6
        round_edge = [
            (r - 0.8 + 0.8 * sin(a), z + 0.8 - 0.8 * cos(a)) for a in (pi * n / 10 for n in range(11))
        ]
        parts.append(turned([(0.5, z), *round_edge, (0.5, z + 1.6)], shiny(colour, 0.45)))
    return put(group(*parts), *at, 0)


def sideboard(across):
    """What tells how large the things above it are."""
    top = -0.47 * across
    block(3 * across, 60, 34, dark_oak(), (0, top - 30, 0), 0.5)
    clay = shiny((0.8, 0.74, 0.67), 0.6)
    profile = [(0, 0), (4.5, 0), (6.5, 5), (6.2, 10), (3, 16), (2.6, 20), (3.2, 21.5), (2.7, 21.5), (2, 19)]
    vase = turned(profile, clay)
    twigs = [
        put(group(put(sprig(24, 12), 11)), 0, 0, 19, turn, (0, -lean))
        for turn, lean in ((20, 70), (150, 78), (265, 62))
    ]
    put(group(vase, *twigs), -0.33 * across, top, 17, 0, (-90, 0))
    books = [(20, 3, CORAL), (18, 2.2, PAPER), (15, 2.6, TEAL)]
    for place, (width, thickness, colour) in enumerate(books):
        below = sum(other[1] for other in books[:place])
        block(
            width, thickness, 14, linen(colour), (0.3 * across + place, top + below + thickness / 2, 10), 0.1
        )
