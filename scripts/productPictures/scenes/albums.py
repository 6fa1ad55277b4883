"""Albums and what goes with them."""

from goods.albums import album, starter_album
from goods.boxes import memory_box, memory_lid
from goods.materials import CORAL, CREAM, GOLD, INK, KRAFT, MINT, PAPER, SUN, matt
from goods.prints import photo_print, wordmark
from goods.props import pen, sprig, tape
from goods.shapes import block, group, heart, moon, outline, put, star
from scenes.shelves import ON_TABLE, shown


@shown(ON_TABLE, "201", 39)
def starter_set():
    put(starter_album(), -3, 3.5, 0, 6)
    put(pen(), 13, 3, 0, -9)
    put(tape(CORAL), 6, -13.5, 0)
    put(tape(SUN), 11.8, -11.5, 0)
    put(tape(MINT), 10.2, -17, 0)
    put(photo_print("medium", "cake"), -8.5, -14.5, 0.1, -8)


RAYS = [star(4.2, (0, 2.6), 16, 0.74)]


ALBUMS = {
    "720": (
        CREAM,
        "Baby",
        [moon(3.6, (0, 2.6)), star(0.8, (3.2, 5)), star(0.55, (4.6, 2))],
        (0.72, 0.4, 0.3),
        False,
        "goodBoy",
    ),
    "721": ((0.92, 0.62, 0.2), "Happy", RAYS, PAPER, False, "beach"),
    "722": (
        (0.3, 0.42, 0.33),
        "Family & Friends",
        [heart(2, (-2.4, 2.6)), heart(2.7, (2.2, 2.6))],
        PAPER,
        False,
        "cake",
    ),
    "723": (
        (0.035, 0.034, 0.036),
        "Good Times",
        [
            star(r, at)
            for r, at in (
                (2.6, (0, 2.4)),
                (1.1, (3.9, 5)),
                (0.9, (-3.9, 4.6)),
                (0.7, (3.9, 0.2)),
                (0.6, (-3.6, 0)),
            )
        ],
        GOLD,
        True,
        "canal",
    ),
    "724": ((0.3, 0.05, 0.055), "It’s About Us", [heart(3.4, (0, 2.6))], GOLD, True, "sailing"),
}


for key, (colour, title, motif, ink, is_metal, name) in ALBUMS.items():

    @shown(ON_TABLE, key, 35)
    def printworks_album(colour=colour, title=title, motif=motif, ink=ink, is_metal=is_metal, name=name):
        put(photo_print("medium", name), 6, 15.5, 0.1, -9)
        put(album(colour, title, motif, ink, is_metal=is_metal), -0.8, -1, 0.6, 5)
        put(pen(INK if colour == CREAM else PAPER), 13.5, -9, 0, -7)
        put(sprig(13), -9, -16.5, 0, 14)


@shown(ON_TABLE, "725", 23)
def photo_corners():
    black = matt(INK)
    card = group(block(9, 13, 0.05, matt(KRAFT), edge=0), wordmark(4.5, INK, (0, 5.1), 0.08))
    corners = [
        outline([(x, y), (x + 1.5, y), (x, y + 1.5)], black, 0.1, 0.06)
        for x in (-3.4, -0.75, 1.9)
        for y in (-5.6, -3.5, -1.4, 0.7, 2.6)
    ]
    put(group(card, *corners), -5.2, -5.5, 0, 8)
    it = photo_print("medium", "puppy", 0.1)
    ends = [(-7.6, -5.1, 1, 1), (7.6, -5.1, -1, 1), (7.6, 5.1, -1, -1), (-7.6, 5.1, 1, -1)]
    mounted = [
        outline([(x, y), (x + 2.2 * a, y), (x, y + 2.2 * b)][:: a * b], black, 0.45, 0.05)
        for x, y, a, b in ends
    ]
    put(group(block(19, 14, 0.05, matt(CREAM), edge=0), put(group(it, *mounted), 0, 0, 0.1)), 1, 8, 0, -5)
    for x, y, turn in ((4.5, -5, 20), (7.5, -8, 75), (3.4, -9, 140), (8, -3.8, 200)):
        put(outline([(0, 0), (1.5, 0), (0, 1.5)], black, 0, 0.06), x, y, 0.1, turn)


@shown(ON_TABLE, "222", 35)
def box_of_memories():
    put(memory_box(), 2.5, 7.5, 0, 7)
    put(memory_lid(), -3, -9.5, 0, -8)
    put(photo_print("mini", "beach"), 12.5, -9.5, 0.1, 12)
