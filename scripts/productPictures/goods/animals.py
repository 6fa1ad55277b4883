"""The magnetic posters, made of round shapes. Each is about 60 centimetres high."""

from goods.materials import INK, PAPER, matt
from goods.shapes import outline, ring


def _pieces(*pieces):
    """Later ones lie on top."""
    for place, (points, colour) in enumerate(pieces):
        outline(points, matt(colour), 0.04 + 0.012 * place)


def _face(x, y, size=1.0, nose=(0.75, 0.35, 0.3)):
    eyes = [(ring(0.75 * size, (x + side * 3.1 * size, y)), INK) for side in (-1, 1)]
    cheeks = [
        (ring(1.25 * size, (x + side * 5 * size, y - 2.6 * size)), (0.86, 0.5, 0.42)) for side in (-1, 1)
    ]
    return [*eyes, *cheeks, (ring(0.95 * size, (x, y - 2 * size), (1.2, 0.8)), nose)]


def bird():
    blue, light = (0.25, 0.47, 0.56), (0.55, 0.72, 0.75)
    _pieces(
        ([(14, 2), (33, 15), (30, 3), (16, -8)], blue),
        (ring(19, (0, -3), (1.05, 0.95)), blue),
        (ring(10.5, (-13, 15)), blue),
        ([(-22.5, 18), (-30, 14), (-22.5, 12)], (0.93, 0.55, 0.15)),
        (ring(1.1, (-16, 17)), INK),
        (ring(11, (5, -3), (1.15, 0.75)), light),
        ([(-5, -20), (-4, -20), (-4, -29), (-5, -29)], INK),
        ([(4, -20), (5, -20), (5, -29), (4, -29)], INK),
    )


def rabbit():
    fur, soft = (0.55, 0.42, 0.36), (0.86, 0.6, 0.54)
    _pieces(
        (ring(4.6, (-6, 25), (1, 2.6)), fur),
        (ring(4.6, (6, 25), (1, 2.6)), fur),
        (ring(2.4, (-6, 25), (1, 3.4)), soft),
        (ring(2.4, (6, 25), (1, 3.4)), soft),
        (ring(18, (0, -14), (1, 1.05)), fur),
        (ring(11, (0, -16), (1, 1.2)), (0.88, 0.83, 0.77)),
        (ring(12.5, (0, 9), (1.1, 0.95)), fur),
        *_face(0, 10),
    )


def cat():
    fur, dark = (0.2, 0.21, 0.24), (0.33, 0.34, 0.38)
    _pieces(
        (ring(15, (17, -19), (1, 0.45)), fur),
        (ring(18, (0, -12), (0.95, 1.2)), fur),
        ([(-13, 17), (-12.5, 31), (-3, 23)], fur),
        ([(13, 17), (12.5, 31), (3, 23)], fur),
        (ring(13.5, (0, 14), (1.08, 0.92)), fur),
        (ring(9, (0, -15), (1, 1.4)), dark),
        (ring(1.9, (-4.4, 15.5)), (0.93, 0.75, 0.3)),
        (ring(1.9, (4.4, 15.5)), (0.93, 0.75, 0.3)),
        (ring(0.8, (-4.4, 15.5), (0.8, 1.8)), INK),
        (ring(0.8, (4.4, 15.5), (0.8, 1.8)), INK),
        (ring(1.2, (0, 11.5), (1.2, 0.8)), (0.86, 0.5, 0.45)),
    )


def giraffe():
    fur, spot = (0.91, 0.66, 0.28), (0.6, 0.33, 0.14)
    spots = [
        (-11, -16, 3),
        (-3, -21, 3.4),
        (5, -14, 3),
        (1, -4, 2.6),
        (4.5, 4, 2.2),
        (1.4, 11, 2),
        (5, 17, 1.7),
        (-6, -9, 2.3),
    ]
    _pieces(
        *[([(x, -44), (x + 3.4, -44), (x + 3.4, -20), (x, -20)], fur) for x in (-15, -9, 3, 8)],
        (ring(15, (-2, -17), (1.05, 0.72)), fur),
        ([(-3, -12), (10, -12), (7.5, 30), (0.5, 30)], fur),
        ([(1.2, 33), (2.2, 33), (2.2, 41), (1.2, 41)], spot),
        ([(6, 33), (7, 33), (7, 41), (6, 41)], spot),
        (ring(1.3, (1.7, 41)), spot),
        (ring(1.3, (6.5, 41)), spot),
        (ring(7.5, (6.5, 31), (1.25, 0.72)), fur),
        (ring(0.9, (6, 33)), INK),
        (ring(3.6, (13.4, 29.4), (1, 0.8)), (0.93, 0.8, 0.6)),
        *[(ring(size, (x, y), (1.1, 0.9), 7), spot) for x, y, size in spots],
    )


def lion():
    mane, fur = (0.74, 0.33, 0.11), (0.93, 0.66, 0.27)
    curls = [ring(6.2, (0 + 14.5 * x, 11 + 14.5 * y)) for x, y in ring(1, steps=14)]
    _pieces(
        (ring(17, (0, -19), (1, 1.05)), fur),
        (ring(8, (-9, -33), (1, 0.5)), fur),
        (ring(8, (9, -33), (1, 0.5)), fur),
        *[(lock, mane) for lock in curls],
        (ring(15, (0, 11)), mane),
        (ring(12.4, (0, 11), (1.05, 0.95)), fur),
        (ring(5.2, (0, 7), (1.1, 0.8)), PAPER),
        *_face(0, 13, 1.05, (0.4, 0.2, 0.12)),
    )


POSTERS = {"204": bird, "205": rabbit, "206": cat, "207": giraffe, "208": lion}
