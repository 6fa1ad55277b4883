"""Photo sets, every print of them."""

from goods.prints import photo_print, strip
from goods.shapes import put
from scenes.shelves import ON_TABLE, fan, shown


@shown(ON_TABLE, "200", 43, (0.5, -3))
def originals():
    fan(
        (photo_print("xl", "puppy"), -6.5, 10, 5),
        (photo_print("medium", "windmill"), 13, 9.5, -8),
        (photo_print("medium", "cake"), 6.5, -3, 7),
        (photo_print("medium", "balloons"), -13.5, -6.5, -7),
        (photo_print("mini", "beach"), -3.5, -8.5, 5),
        (photo_print("mini", "sailing"), 5, -15.5, -8),
        (photo_print("mini", "lighthouse"), -7.5, -18, 11),
    )
    put(strip("canal", "lake", "aloft"), 16, -12, 0.3, 10)


@shown(ON_TABLE, "250", 41, (0.5, -1))
def no_biggie():
    fan(
        (photo_print("medium", "aloft"), -9, 15, 7),
        (photo_print("medium", "windmill"), 10.5, 11.5, -9),
        (photo_print("medium", "puppy"), -4, 4, -4),
        (photo_print("medium", "summit"), -13.5, -8.5, 8),
        (photo_print("mini", "cake"), 8, -1, 8),
        (photo_print("mini", "beach"), -3, -7.5, -7),
        (photo_print("mini", "sailing"), 5.5, -12.5, 5),
        (photo_print("mini", "tulips"), -5.5, -17.5, 10),
    )
    put(strip("rising", "canal", "balloons"), 15.5, -10.5, 0.3, -8)


@shown(ON_TABLE, "251", 43, (0.5, -1))
def medium_and_squares():
    fan(
        (photo_print("medium", "lake"), -9, 16, -6),
        (photo_print("medium", "balloons"), 14, 11, 8),
        (photo_print("mini", "lighthouse"), 3.5, 12, -7),
        (photo_print("medium", "cake"), -8.5, 5, 5),
        (photo_print("mini", "puppy"), 5, 1, 9),
        (photo_print("medium", "windmill"), 15, -5.5, -7),
        (photo_print("mini", "sailing"), -12.5, -6.5, -9),
        (photo_print("medium", "brownDog"), -1, -9.5, 4),
        (photo_print("mini", "aloft"), -9.5, -17, 7),
        (photo_print("mini", "canal"), 6.5, -18, -8),
    )


@shown(ON_TABLE, "252", 38, (0.3, 0))
def squares():
    names = ["sailing", "tulips", "puppy", "aloft", "beach", "cake", "lake", "lighthouse", "canal", "rising"]
    places = [
        (-10, 15.5),
        (1.2, 16.5),
        (12, 14.5),
        (-12, 4.8),
        (-0.6, 5.6),
        (10.6, 4),
        (-10.4, -6),
        (1.4, -5.4),
        (12.2, -7),
        (-1.4, -16.4),
    ]
    fan(
        *[
            (photo_print("mini", name), x, y, (n * 11) % 15 - 7)
            for n, (name, (x, y)) in enumerate(zip(names, places))
        ]
    )
