"""Photo books, closed and open."""

from math import exp

from goods.materials import BLUSH, CREAM, INK, PAPER, matt
from goods.prints import photo
from goods.shapes import block, group, moon, outline, ring, sheet, star, surface, words


def book(width, thickness, cover, title="", paper=PAPER, ink=INK, height=None):
    """Soft covers around white pages; the cover photo leaves room for the title."""
    height = height or width
    band = width * 0.2 if title else 0
    edge = width * 0.075
    place = (0, band / 2)
    picture = photo(cover, width - 2 * edge, height - 2 * edge - band, place, thickness + 0.085)
    parts = [
        block(width - 0.15, height - 0.3, thickness, matt((0.9, 0.89, 0.87)), (-0.05, 0, 0.04), 0),
        block(width, height, 0.08, matt(paper), edge=0),
        block(width, height, 0.08, matt(paper), (0, 0, thickness), 0),
        block(0.1, height, thickness, matt(paper), (-width / 2 + 0.05, 0, 0.04), 0),
        sheet(0.05, height, matt(tuple(c * 0.8 for c in paper)), (-width / 2 + 0.9, 0), thickness + 0.083),
        picture,
    ]
    if title:
        size = width * 0.085
        parts.append(
            words(
                title,
                size,
                ink,
                (0, -height / 2 + edge + band * 0.4),
                thickness + 0.09,
                "JosefinSans_600SemiBold",
            )
        )
    return group(*parts)


def open_book(width, left, right, rise=1.5, ground=PAPER, height=None):
    """`left` and `right` put things on a page: they get its width, height and form."""
    height = height or width

    def form(x, _y):
        part = abs(x) / width
        return 0.12 + rise * (1 - exp(-11 * part)) * (1 - 0.45 * part**2)

    white = matt(ground)
    edges = matt((0.8, 0.79, 0.76))
    steps = [width * n / 30 for n in range(-30, 31)]
    walls = []
    for y in (-height / 2, height / 2):
        points = [(x, y, z) for x in steps for z in (0, form(x, y))]
        walls.append(
            surface("edge", points, [(2 * n, 2 * n + 1, 2 * n + 3, 2 * n + 2) for n in range(60)], edges)
        )
    for x in (-width, width):
        points = [
            (x, -height / 2, 0),
            (x, height / 2, 0),
            (x, height / 2, form(x, 0)),
            (x, -height / 2, form(x, 0)),
        ]
        walls.append(surface("edge", points, [(0, 1, 2, 3)], edges))
    return group(
        block(2 * width + 0.5, height + 0.4, 0.06, white, edge=0),
        *walls,
        sheet(width, height, white, (-width / 2, 0), 0, form),
        sheet(width, height, white, (width / 2, 0), 0, form),
        *left(-width / 2, width, height, form),
        *right(width / 2, width, height, form),
    )


def full(name):
    return lambda x, width, height, form: [photo(name, width, height, (x, 0), 0.03, form)]


def framed(name, share=0.72):
    return lambda x, width, height, form: [photo(name, width * share, height * share, (x, 0), 0.03, form)]


def rows(*names):
    """One photo above the other."""

    def page(x, width, height, form):
        each = height * 0.86 / len(names)
        return [
            photo(name, width * 0.84, each * 0.95, (x, height * 0.43 - each * (n + 0.5)), 0.03, form)
            for n, name in enumerate(names)
        ]

    return page


def grid(*names):
    """Four photos."""

    def page(x, width, height, form):
        w, h = width * 0.41, height * 0.41
        places = [(-0.215, 0.215), (0.215, 0.215), (-0.215, -0.215), (0.215, -0.215)]
        return [
            photo(name, w, h, (x + a * width, b * height), 0.03, form) for name, (a, b) in zip(names, places)
        ]

    return page


def first_year_page(number, text):
    def page(x, width, height, form):
        z = form(x, 0) + 0.08
        return [
            outline(ring(width * 0.2, (x, height * 0.14)), matt(BLUSH), z),
            words(number, width * 0.2, PAPER, (x, height * 0.14), z + 0.03, "JosefinSans_700Bold"),
            words(text, width * 0.085, INK, (x, -height * 0.2), z, "Yellowtail_400Regular"),
        ]

    return page


def baby_cover(width=21):
    foil = matt((0.75, 0.42, 0.32))
    return group(
        block(width - 0.15, width - 0.3, 1.1, matt((0.9, 0.89, 0.87)), (-0.05, 0, 0.04), 0),
        block(width, width, 0.08, matt(CREAM), edge=0),
        block(width, width, 0.08, matt(CREAM), (0, 0, 1.1), 0),
        outline(moon(4.1, (0, 2.6)), foil, 1.2),
        *[
            outline(star(r, at), foil, 1.2)
            for r, at in ((0.9, (3.4, 5.4)), (0.6, (5.2, 2)), (0.55, (-5.3, 5.6)), (0.45, (4, -0.9)))
        ],
        words("My first year", 2.5, (0.75, 0.42, 0.32), (0, -5.2), 1.2, "Yellowtail_400Regular"),
    )
