"""Where each scene is found."""

from goods.shapes import put

# By SKU: what is put on the table or the wall, and how many centimetres the picture shows.
ON_TABLE = {}


ON_WALL = {}


def shown(shelf, sku, across, at=(0, -1)):
    def keep(lay):
        shelf[sku] = (lay, across, at)
        return lay

    return keep


def fan(*prints):
    """Each lies a little higher than the one before: (print, x, y, turn)."""
    for place, (it, x, y, turn) in enumerate(prints):
        put(it, x, y, 0.1 + 0.17 * place, turn)
