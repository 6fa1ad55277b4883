"""Memberships: the post of one month, or of several in a bundle."""

from goods.albums import starter_album
from goods.books import book
from goods.materials import CORAL, SUN
from goods.post import bundle, closed_envelope, open_envelope
from goods.prints import photo_print, strip
from goods.props import pen, sprig, tape
from goods.shapes import put
from scenes.shelves import ON_TABLE, fan, shown


def letter_with_prints(x=0, y=-6, turn=-6):
    inside = [
        put(photo_print("medium", "windmill", 0.1), -5.8, 7.4, 0.2, 6),
        put(photo_print("medium", "lighthouse", 0.1), 5.8, 7.6, 0.35, -7),
        put(photo_print("mini", "cake", 0.1), -0.2, 5.4, 0.6, 2),
    ]
    put(open_envelope(*inside), x, y, 0, turn)


@shown(ON_TABLE, "2", 40)
def classic_month():
    letter_with_prints(-1, -7.5, -5)
    fan((photo_print("xl", "puppy"), 2, 15.5, 6), (photo_print("mini", "sailing"), -14.5, 12, -14))
    put(strip("canal", "lake", "aloft"), 16, 2.5, 0.2, -11)
    put(sprig(), -14, -19.5, 0, 18)


@shown(ON_TABLE, "5", 38)
def classic_three_months():
    put(closed_envelope(), -3, 7.5, 0, 12)
    put(closed_envelope(), 0, 0, 0.7, 2)
    put(closed_envelope(), 3, -8, 1.4, -8)
    put(sprig(), 12, 17, 0, 120)
    put(photo_print("mini", "puppy"), -13, -16, 0.1, 14)


@shown(ON_TABLE, "4", 35)
def classic_six_months():
    put(bundle(6), 0, -1, 0, 9)
    put(photo_print("medium", "cake"), 7, 16, 0.1, -10)
    put(photo_print("mini", "beach"), -11, 14, 0.2, 12)
    put(sprig(), 11, -15, 0, 14)


@shown(ON_TABLE, "7", 38)
def classic_year():
    put(bundle(12), 0, 1.5, 0, -8)
    fan((photo_print("medium", "puppy"), -9, -15.5, 9), (photo_print("mini", "tulips"), 4, -17, -6))
    put(strip("sailing", "cake", "lake"), 14.5, -14.5, 0.3, 13)
    put(sprig(), -12, 18.5, 0, 12)


@shown(ON_TABLE, "3", 46)
def classic_year_with_starter_set():
    put(starter_album(), -9, 7.5, 0, 5)
    put(bundle(12), 7, -9, 0, -9)
    put(pen(), 11, 15.5, 0, -18)
    put(tape(CORAL), 6.5, 12, 0)
    put(tape(SUN), 15.5, 7, 0)
    put(photo_print("mini", "cake"), -15, -14, 0.1, 12)


@shown(ON_TABLE, "8", 48)
def family_month():
    letter_with_prints(-8.5, -9.5, 7)
    put(closed_envelope(SUN), 12.5, -15.5, 0.2, -12)
    fan(
        (photo_print("xl", "aloft"), -10.5, 16.5, -7),
        (photo_print("medium", "brownDog"), 5.5, 18, 8),
        (photo_print("medium", "balloons"), 17.5, 10, -9),
        (photo_print("mini", "tulips"), 7, 6.5, -5),
        (photo_print("mini", "beach"), 15.5, -1.5, 10),
    )


@shown(ON_TABLE, "9", 50)
def family_year():
    put(bundle(12), -7, 9.5, 0, 6)
    put(bundle(12, SUN), 7.5, -10.5, 0, -7)
    put(photo_print("medium", "puppy"), -13.5, -12, 0.1, -9)
    put(photo_print("mini", "cake"), 14, 9, 0.1, 12)
    put(sprig(), 11, 20, 0, 8)


MONTHS = {"January": "rising", "April": "tulips", "July": "beach", "October": "aloft"}


@shown(ON_TABLE, "20", 25)
def monthly_book():
    for place, (month, name) in enumerate(MONTHS.items()):
        put(book(10, 0.75, name, month), -3 + 1.9 * place, 8.4 - 4.6 * place, 0.95 * place, 13 - 8 * place)
    put(sprig(11), -6.5, -9, 0, 28)
