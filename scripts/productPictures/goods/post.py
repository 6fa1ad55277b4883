"""Envelopes and cards."""

from goods.materials import CORAL, INK, MINT, PAPER, TEAL, matt, shiny
from goods.prints import photo, wordmark
from goods.props import bow
from goods.shapes import block, group, heart, outline, put, sheet, words


def closed_envelope(colour=MINT, width=22, height=16.5):
    """Its front: who it comes from, a stamp and an address in a quick hand."""
    stamp = group(
        sheet(2.6, 3.2, matt(PAPER), (width / 2 - 2.4, height / 2 - 2.6), 0.62),
        photo("windmill", 2.2, 2.8, (width / 2 - 2.4, height / 2 - 2.6), 0.64),
    )
    return group(
        block(width, height, 0.6, matt(colour), edge=0.25),
        wordmark(5.4, TEAL, (-width / 2 + 4.2, height / 2 - 2.1), 0.62),
        words("For you", 2.7, INK, (1, -0.4), 0.62, "Yellowtail_400Regular"),
        sheet(8.5, 0.07, matt(INK), (1, -2.6), 0.62),
        sheet(6.2, 0.07, matt(INK), (0, -4.1), 0.62),
        stamp,
    )


def open_envelope(*inside, colour=MINT, width=22, height=16.5):
    """Its back, with the flap up; what is inside looks out at the top."""
    dark = tuple(channel * 0.72 for channel in colour)
    x, y = width / 2, height / 2
    pocket = [(-x, -y), (x, -y), (x, y), (1.2, 0.6), (0, 0.1), (-1.2, 0.6), (-x, y)]
    flap = [(-x, 0), (x, 0), (1.4, height * 0.56), (0, height * 0.6), (-1.4, height * 0.56)]
    folds = [
        outline([(-x, -y), (-x + 0.1, -y), (0.04, -0.6), (-0.04, -0.6)], matt(dark), 0.93),
        outline([(x, -y), (x - 0.1, -y), (-0.04, -0.6), (0.04, -0.6)], matt(dark), 0.93),
    ]
    return group(
        block(width, height, 0.12, matt(dark), edge=0),
        put(outline(flap, matt(dark), 0.05), 0, y),
        outline(pocket, matt(colour), 0.9, 0.08),
        *folds,
        wordmark(width * 0.2, TEAL, (0, -y * 0.62), 0.92),
        *inside,
    )


def bundle(count, colour=MINT):
    """Months of post, tied together."""
    parts = [
        put(
            closed_envelope(colour),
            ((n * 7) % 5 - 2) * 0.16,
            ((n * 3) % 5 - 2) * 0.14,
            n * 0.66,
            (n * 5) % 7 - 3,
        )
        for n in range(count)
    ]
    top = count * 0.66 + 0.05
    ribbon = shiny(CORAL, 0.5)
    band = [
        block(1.3, 17.2, top + 0.05, ribbon, (-5.4, 0, 0), 0.05),
        block(22.7, 1.3, top + 0.09, ribbon, (0, -4.7, 0), 0.05),
    ]
    return group(*parts, *band, put(bow(), -5.4, -4.7, top + 0.1, 20))


def gift_card(number, unit, colour, width=15, height=10.5):
    return group(
        block(width, height, 0.07, matt(colour), edge=0),
        words(
            number,
            height * (0.62 - 0.08 * len(number)),
            PAPER,
            (-width * 0.28, height * 0.2),
            0.09,
            "Lato_900Black",
        ),
        words(unit, height * 0.155, PAPER, (width * 0.2, height * 0.2), 0.09, "Lato_700Bold"),
        wordmark(width * 0.26, PAPER, (width * 0.31, -height * 0.35), 0.09),
        outline(heart(height * 0.07, (-width * 0.4, -height * 0.35)), matt(PAPER), 0.09),
    )
