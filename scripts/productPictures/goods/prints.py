"""Photos and the prints that the shop makes of them."""

from os import environ
from pathlib import Path

from goods.materials import PAPER, image, matt, printed
from goods.shapes import curl, flat, group, sheet

PHOTOS = Path(environ["PHOTOS"])


def photo(name, width, height, at=(0, 0), z=0.0, form=flat):
    """Fills its place, as the shop prints it."""
    file = PHOTOS / f"{name}.png"
    across, down = image(file).size
    wide = (width / height) / (across / down)
    u, v = (1, 1 / wide) if wide > 1 else (wide, 1)
    crop = ((1 - u) / 2, (1 - v) / 2, (1 + u) / 2, (1 + v) / 2)
    return sheet(width, height, printed(file), at, z, form, crop)


SIZES = {"xl": (20, 15), "medium": (15, 10), "mini": (10, 10)}


def photo_print(size, name, lift=0.14):
    """Lying or upright, as its photo is."""
    across, down = image(PHOTOS / f"{name}.png").size
    width, height = SIZES[size] if across >= down else SIZES[size][::-1]
    form = curl(width, height, lift)
    return group(
        sheet(width, height, matt(PAPER), form=form),
        photo(name, width - 0.7, height - 0.7, z=0.02, form=form),
    )


def strip(*names, lift=0.3):
    form = curl(5, 15, lift)
    pictures = [photo(name, 4.5, 4.6, (0, 4.9 * (1 - place)), 0.02, form) for place, name in enumerate(names)]
    return group(sheet(5, 15, matt(PAPER), form=form), *pictures)


def wordmark(width, ink, at=(0, 0), z=0.0):
    return sheet(width, width * 0.303, printed(PHOTOS / "wordmark.png", ink), at, z)
