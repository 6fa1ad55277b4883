"""What hangs on the wall, which lies like a table here."""

from goods.materials import CORAL, INK, PAPER, matt, shiny
from goods.prints import photo
from goods.shapes import block, group, put, sheet, turned


def frame(width, height, name, wood, bar=1.5, depth=2.4, mount=3.0):
    """Seen from the front: the wall lies like a table."""
    x, y = width / 2, height / 2
    bars = [block(bar, height, depth, wood, (side * (x - bar / 2), 0, 0.3), 0.1) for side in (-1, 1)] + [
        block(width - 2 * bar, bar, depth, wood, (0, side * (y - bar / 2), 0.3), 0.1) for side in (-1, 1)
    ]
    inner = (width - 2 * bar, height - 2 * bar)
    return group(
        *bars,
        sheet(*inner, matt(PAPER), z=1.3),
        photo(name, inner[0] - 2 * mount, inner[1] - 2 * mount, z=1.32),
    )


def canvas(width, height, name, wood):
    """Stretched cloth that floats in a thin frame."""
    x, y = width / 2 + 1.1, height / 2 + 1.1
    bars = [block(0.7, 2 * y, 3.8, wood, (side * x, 0, 0.3), 0.08) for side in (-1, 1)]
    bars += [block(2 * x, 0.7, 3.8, wood, (0, side * y, 0.3), 0.08) for side in (-1, 1)]
    return group(
        *bars,
        block(2 * x, 2 * y, 0.6, matt(INK), (0, 0, 0.3), 0),
        block(width, height, 2.6, matt(PAPER), (0, 0, 0.7), 0.15),
        photo(name, width, height, z=3.32),
    )


def magnet(colour, at=(0, 0)):
    return turned(
        [(0, 0), (0.75, 0), (0.75, 0.45), (0.65, 0.55), (0, 0.55)], shiny(colour, 0.35), (*at, 0.35)
    )


def pinned(it, height, colour=CORAL):
    """A print on a magnetic sticker."""
    return group(it, magnet(colour, (0, height / 2 - 1.3)))


def on_sticker(*prints):
    for it, height, x, y, turn in prints:
        put(pinned(it, height), x, y, 0.5, turn)
