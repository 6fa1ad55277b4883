"""Boxes and what is in them."""

from math import cos, sin

from goods.albums import starter_album
from goods.materials import CORAL, INK, MINT, PAPER, SUN, TEAL, linen, matt
from goods.post import gift_card
from goods.prints import photo_print
from goods.props import pen, tape
from goods.shapes import block, group, put, sheet, words


def tray(width, depth, height, material, wall=0.25):
    x, y = width / 2 - wall / 2, depth / 2 - wall / 2
    return group(
        block(width, depth, 0.2, material, edge=0.03),
        *[block(wall, depth, height, material, (side * x, 0, 0), 0.06) for side in (-1, 1)],
        *[block(width - 2 * wall, wall, height, material, (0, side * y, 0), 0.06) for side in (-1, 1)],
    )


def memory_box():
    """21 by 16.5 by 4.5, three quarters full."""
    names = ["sailing", "aloft", "tulips", "lake", "cake", "rising", "puppy"]
    prints = [
        put(
            photo_print("xl" if n % 3 == 0 else "medium", name, 0.1),
            ((n * 3) % 5 - 2) * 0.12,
            ((n * 7) % 5 - 2) * 0.15,
            0.6 + n * 0.42,
            (n * 5) % 5 - 2,
        )
        for n, name in enumerate(names)
    ]
    return group(tray(21.4, 16.6, 4.5, linen(TEAL)), *prints)


def memory_lid():
    return group(
        block(21.8, 17, 1.7, linen(TEAL), edge=0.2),
        block(9, 5.4, 0.03, matt(PAPER), (0, 0, 1.7), 0),
        words("Our year", 2.3, INK, (0, 0.75), 1.75, "Yellowtail_400Regular"),
        words("the best of it", 1.05, INK, (0, -1.5), 1.75, "JosefinSans_400Regular"),
    )


def gift_box(number, unit):
    """A starter set in tissue, with a card on top that says for how long."""
    inside = [
        put(starter_album(), -4.6, 0, 0.6),
        put(pen(), 10, -4.4, 0.8, 4),
        put(tape(CORAL), 8.6, 8.9, 0.6),
        put(tape(SUN), 13.8, 9.2, 0.6),
        put(tape(MINT), 13.8, 3.8, 0.6),
    ]
    tissue = sheet(
        33,
        24,
        matt((0.9, 0.83, 0.78)),
        z=0.4,
        form=lambda x, y: 0.25 + 0.2 * sin(x * 1.3 + y * 0.7) * cos(y * 1.1),
    )
    card = put(gift_card(number, unit, CORAL, 12, 8.4), -4.2, -4, 3.75, 8)
    return group(tray(34, 25, 5, linen((0.86, 0.72, 0.62)), 0.35), tissue, *inside, card)
