"""Photo books."""

from goods.books import baby_cover, book, first_year_page, framed, full, grid, open_book, rows
from goods.materials import CREAM, PAPER, matt
from goods.prints import photo
from goods.props import cup, pen, sprig, toy_rings
from goods.shapes import block, group, put
from scenes.shelves import ON_TABLE, shown


@shown(ON_TABLE, "603", 43)
def large_book():
    put(open_book(21, full("summit"), grid("aloft", "cake", "puppy", "sailing")), 3, 11.5, 0, 6)
    put(book(21, 1.1, "ridge", "Our summer"), -3, -10.5, 1.2, -7)
    put(sprig(), 16, -17, 0, 60)


@shown(ON_TABLE, "604", 23)
def pocket_book():
    put(open_book(10, full("lighthouse"), rows("sailing", "beach"), 0.9), 1.5, 6.2, 0, 7)
    put(book(10, 0.75, "beach", "By the sea"), -1.8, -5, 0.7, -9)
    put(pen(), 7.6, -6.5, 0, -14)


@shown(ON_TABLE, "605", 60)
def extra_large_book():
    put(open_book(29, full("balloons"), framed("ridge"), 1.9), 4, 14.5, 0, 5)
    put(book(29, 1.5, "lake", "The great outdoors"), -4, -12.5, 1.5, -6)
    put(cup(), 20, -15, 0)


@shown(ON_TABLE, "606", 43)
def baby_book():
    put(
        open_book(21, first_year_page("1", "month old"), framed("goodBoy", 0.78), ground=CREAM), 3, 11.5, 0, 5
    )
    put(baby_cover(), -3.5, -10.5, 1.2, -7)
    toy_rings((15.5, -13))


for key, size, across, names in (
    ("613", 21, 49, ("windmill", "aloft", "cake", "lake", "sailing")),
    ("614", 10, 24, ("balloons", "sailing", "beach", "canal", "tulips")),
    ("615", 29, 66, ("summit", "ridge", "aloft", "beach", "puppy")),
):

    @shown(ON_TABLE, key, across)
    def extra_pages(size=size, names=names):
        first, *others = names
        put(open_book(size, full(first), grid(*others), size * 0.11), 0, size * 0.3, 0, 4)
        for place, name in enumerate(names[1:4]):
            page = group(
                block(size, size, 0.05, matt(PAPER), edge=0), photo(name, size * 0.8, size * 0.8, z=0.07)
            )
            put(
                page,
                size * (0.32 * place - 0.35),
                -size * (0.62 + 0.05 * place),
                0.1 + 0.16 * place,
                9 - 8 * place,
            )
