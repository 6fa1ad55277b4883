"""Gift cards and boxes."""

from goods.books import book
from goods.boxes import gift_box
from goods.materials import CORAL, SUN, TEAL
from goods.post import gift_card, open_envelope
from goods.prints import photo_print
from goods.props import bow, sprig
from goods.shapes import put
from scenes.shelves import ON_TABLE, shown


def card_in_envelope(number, unit, colour, ground):
    card = put(gift_card(number, unit, colour), 0, 6.8, 0.45, 2)
    put(open_envelope(card, colour=ground, width=17, height=11.5), 0, -5, 0, -6)
    put(bow(SUN if colour == CORAL else CORAL, 0.8), -0.6, -5.4, 1, 4)
    put(sprig(12), 6, -15.2, 0, 6)


GIFTS = {
    "105": ("3", "months\nof photos"),
    "104": ("6", "months\nof photos"),
    "103": ("12", "months\nof photos"),
}


BOOK_GIFTS = {"120": "25", "121": "35", "122": "50", "123": "75"}


for key, (count, unit) in GIFTS.items():

    @shown(ON_TABLE, key, 28)
    def subscription_card(count=count, unit=unit):
        card_in_envelope(count, unit, CORAL, (0.86, 0.72, 0.6))
        put(photo_print("mini", "puppy"), -8.5, 14.5, 0.1, 13)


for key, worth in BOOK_GIFTS.items():

    @shown(ON_TABLE, key, 30)
    def book_card(worth=worth):
        card_in_envelope(worth, "for your\nphoto book", TEAL, (0.9, 0.82, 0.7))
        put(book(10, 0.75, "tulips", "Spring"), -7.5, 15, 0, 10)


for key, (count, unit) in {"115": GIFTS["105"], "114": GIFTS["104"], "113": GIFTS["103"]}.items():

    @shown(ON_TABLE, key, 41)
    def box_of_gifts(count=count, unit=unit):
        put(gift_box(count, unit), 0, 0, 0, -5)
        put(bow(CORAL, 1.3), -12, -19, 0, 15)
        put(sprig(), 10, -18.5, 0, 10)
