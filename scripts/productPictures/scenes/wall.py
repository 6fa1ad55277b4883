"""Frames, canvases and magnetic posters."""

from goods.animals import POSTERS
from goods.materials import PAPER, dark_oak, matt, oak
from goods.prints import photo_print
from goods.props import sideboard
from goods.shapes import outline, put, ring, words
from goods.wall import canvas, frame, on_sticker
from scenes.shelves import ON_WALL, shown


def hung(key, size, across, make):
    @shown(ON_WALL, key, across)
    def hang():
        put(make(*size), 0, 0.13 * across)
        sideboard(across)


hung("701", (30, 39), 74, lambda width, height: frame(width, height, "windmill", oak()))


hung("702", (39, 51), 90, lambda width, height: frame(width, height, "summit", oak()))


hung("703", (51, 68), 112, lambda width, height: frame(width, height, "balloons", oak()))


hung("713", (42, 29.7), 80, lambda width, height: canvas(width, height, "sailing", dark_oak()))


hung("714", (59.4, 42), 100, lambda width, height: canvas(width, height, "aloft", dark_oak()))


hung("715", (84.1, 59.4), 130, lambda width, height: canvas(width, height, "rising", dark_oak()))


@shown(ON_WALL, "202", 56)
def magnetic_circle():
    outline(ring(21, steps=90), matt((0.32, 0.55, 0.5)), 0.02, -0.1)
    on_sticker(
        (photo_print("medium", "windmill", 0.1), 15, -7, 4, -5),
        (photo_print("mini", "puppy", 0.1), 10, 6.5, 7, 5),
        (photo_print("mini", "beach", 0.1), 10, 6, -7, -4),
    )


@shown(ON_WALL, "203", 56)
def magnetic_board():
    outline([(-19, -26), (19, -26), (19, 26), (-19, 26)], matt((0.09, 0.1, 0.1)), 0.02, -0.1)
    on_sticker(
        (photo_print("medium", "cake", 0.1), 10, -7.5, 15, 4),
        (photo_print("mini", "puppy", 0.1), 10, 10, 5, -5),
        (photo_print("medium", "balloons", 0.1), 15, -9.5, -7, -3),
    )
    for text, y in (("Saturday", -6), ("milk", -11), ("candles", -15), ("call Grandma", -19)):
        words(text, 3 if y == -6 else 2.4, PAPER, (7, y), 0.2, "Yellowtail_400Regular")


POSTER_PRINTS = {
    "204": (("mini", "beach", 10, 5, -5, 4), ("mini", "cake", 10, -8, -9, -5)),
    "205": (("mini", "goodBoy", 10, -5.5, -14, -5), ("mini", "tulips", 10, 6, -19, 5)),
    "206": (("mini", "puppy", 10, -4.5, -10, -4), ("mini", "sailing", 10, 5.5, -17, 6)),
    "207": (("mini", "aloft", 10, -6, -16, -5), ("mini", "puppy", 10, 4.5, 8, 5)),
    "208": (("mini", "beach", 10, -5.5, -14, -5), ("mini", "brownDog", 10, 6.2, -20, 5)),
}


for key, pinned_prints in POSTER_PRINTS.items():

    @shown(ON_WALL, key, 92 if key == "207" else 74)
    def magnetic_poster(key=key, pinned_prints=pinned_prints):
        POSTERS[key]()
        on_sticker(
            *[
                (photo_print(size, name, 0.1), height, x, y, turn)
                for size, name, height, x, y, turn in pinned_prints
            ]
        )
