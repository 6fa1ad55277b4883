"""Albums for prints."""

from goods.materials import GOLD, PAPER, TEAL, linen, matt, shiny
from goods.prints import wordmark
from goods.shapes import block, group, outline, sheet, words


def album(colour, title, motif, ink=GOLD, width=22, height=22, is_metal=True):
    """A linen cover with a foil print, and thick pages inside."""
    foil = shiny(ink, 0.3, 1) if is_metal else matt(ink)
    top = 2.82
    return group(
        block(width - 0.8, height - 0.9, 2.4, matt((0.8, 0.76, 0.69)), (0, 0, 0.2), 0),
        block(width, height, 0.25, linen(colour), edge=0.08),
        block(width, height, 0.3, linen(colour), (0, 0, 2.5), 0.1),
        block(0.5, height, 2.7, linen(colour), (-width / 2 + 0.1, 0, 0), 0.2),
        sheet(0.12, height, matt(tuple(c * 0.6 for c in colour)), (-width / 2 + 1.9, 0), top - 0.005),
        words(title, 2, ink, (0.8, -height * 0.27), top, "Lato_700Bold"),
        *[outline(points, foil, top) for points in motif],
    )


def starter_album():
    return group(album(TEAL, "", []), wordmark(11, PAPER, (0.9, 0.5), 2.83))
