"""Run by Blender: photographs products into bare picture files."""

import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent))

import studio  # noqa: E402
from goods.materials import plaster  # noqa: E402
from goods.props import table  # noqa: E402
from goods.shapes import sheet  # noqa: E402
from scenes import albums, gifts, memberships, photo_books, photo_sets, wall  # noqa: E402, F401
from scenes.closer import CLOSER  # noqa: E402
from scenes.shelves import ON_TABLE, ON_WALL  # noqa: E402

folder, width, height, worker, workers, *names = sys.argv[sys.argv.index("--") + 1 :]


def take(name):
    """The second view of a product is from near by and from one side."""
    sku, view = name.split("-")
    lay, across, (x, y) = (ON_TABLE | ON_WALL)[sku]
    studio.empty_studio()
    lay()
    if sku in ON_TABLE:
        table()
        studio.sunlight((0.62, -0.45, -0.75), across, 3.4)
        eye, near, above = (0, -62, 78), (0.8, -1.9, 1.45), (0, 0, 1)
    else:
        sheet(600, 600, plaster())
        studio.sunlight((0.55, -0.5, -0.72), across, 2.6)
        eye, near, above = (0.12 * across, -0.1 * across, 2.4 * across), (-1.3, -0.5, 1.7), (0, 1, 0)
    if view == "1":
        studio.camera((x + eye[0], y + eye[1], eye[2]), (x, y, 0), across, above)
    else:
        across, (x, y) = CLOSER[sku]
        eye = (x + near[0] * across, y + near[1] * across, near[2] * across)
        studio.camera(eye, (x, y, 1), across, above, across * 0.05)
    studio.photograph(f"{folder}/{name}.raw", (int(width), int(height)))


everything = [f"{sku}-1" for sku in ON_TABLE | ON_WALL] + [f"{sku}-2" for sku in CLOSER]
for name in (names or everything)[int(worker) :: int(workers)]:
    take(name)
    print("PICTURE", name, flush=True)
