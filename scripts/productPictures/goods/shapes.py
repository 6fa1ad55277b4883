"""What everything is built of. Each thing is built around its own middle, lying down, in centimetres."""

from math import cos, pi, radians, sin
from os import environ
from pathlib import Path

import bpy
from mathutils import Euler, Matrix

from goods.materials import matt

FONTS = Path(environ["FONTS"])


def surface(name, vertices, faces, material, uvs=None, is_smooth=False):
    mesh = bpy.data.meshes.new(name)
    mesh.from_pydata(vertices, [], faces)
    mesh.materials.append(material)
    if uvs:
        layer = mesh.uv_layers.new()
        for loop in mesh.loops:
            layer.data[loop.index].uv = uvs[loop.vertex_index]
    if is_smooth:
        mesh.polygons.foreach_set("use_smooth", [True] * len(mesh.polygons))
    it = bpy.data.objects.new(name, mesh)
    bpy.context.collection.objects.link(it)
    return it


def group(*parts):
    """Parts that are moved together."""
    whole = bpy.data.objects.new("group", None)
    bpy.context.collection.objects.link(whole)
    for part in parts:
        part.parent = whole
    return whole


def put(it, x=0, y=0, z=0, turn=0, lean=(0, 0)):
    """Somewhere on the table, turned by degrees; leaning first."""
    it.matrix_local = (
        Matrix.Translation((x, y, z))
        @ Matrix.Rotation(radians(turn), 4, "Z")
        @ Euler((radians(lean[0]), radians(lean[1]), 0)).to_matrix().to_4x4()
    )
    return it


def flat(_x, _y):
    return 0


def curl(width, height, lift):
    """Paper that was in the post: its ends do not quite lie down."""
    return lambda x, y: lift * ((2 * x / width) ** 2 * 0.7 + (2 * y / height) ** 2 * 0.5)


def sheet(width, height, material, at=(0, 0), z=0.0, form=flat, crop=(0, 0, 1, 1)):
    """A rectangle of paper, on the form of what it lies on."""
    cells = 1 if form is flat else 14
    steps = [step / cells for step in range(cells + 1)]
    points = [(at[0] + (u - 0.5) * width, at[1] + (v - 0.5) * height) for v in steps for u in steps]
    row = cells + 1
    faces = [
        (corner, corner + 1, corner + row + 1, corner + row)
        for corner in (y * row + x for y in range(cells) for x in range(cells))
    ]
    left, bottom, right, top = crop
    uvs = [(left + u * (right - left), bottom + v * (top - bottom)) for v in steps for u in steps]
    return surface(
        "sheet", [(x, y, z + form(x, y)) for x, y in points], faces, material, uvs, form is not flat
    )


def outline(points, material, z=0.0, thickness=0.0):
    """A flat shape with any outline."""
    it = surface("outline", [(x, y, z) for x, y in points], [tuple(range(len(points)))], material)
    if thickness:
        it.modifiers.new("thickness", "SOLIDIFY").thickness = -thickness
    return it


def block(width, depth, height, material, at=(0, 0, 0), edge=0.05):
    """Its floor is at the place that it stands on."""
    x, y, z = at
    left, right, front, back = x - width / 2, x + width / 2, y - depth / 2, y + depth / 2
    corners = [
        (a, b, c)
        for c in (z, z + height)
        for a, b in ((left, front), (right, front), (right, back), (left, back))
    ]
    sides = [(0, 3, 2, 1), (4, 5, 6, 7), (0, 1, 5, 4), (1, 2, 6, 5), (2, 3, 7, 6), (3, 0, 4, 7)]
    it = surface("block", corners, sides, material)
    if edge:
        bevel = it.modifiers.new("edge", "BEVEL")
        bevel.width, bevel.segments = edge, 2
    return it


def turned(profile, material, at=(0, 0, 0), steps=48):
    """What a lathe makes of a profile of radius and height: a cup, a vase, a roll of tape."""
    points = [
        (r * cos(2 * pi * step / steps), r * sin(2 * pi * step / steps), z)
        for r, z in profile
        for step in range(steps)
    ]
    faces = [
        (
            ring * steps + step,
            ring * steps + (step + 1) % steps,
            (ring + 1) * steps + (step + 1) % steps,
            (ring + 1) * steps + step,
        )
        for ring in range(len(profile) - 1)
        for step in range(steps)
    ]
    it = surface("turned", points, faces, material, is_smooth=True)
    it.data.use_auto_smooth = True
    it.location = at
    return it


def words(text, size, ink, at=(0, 0), z=0.0, font="Lato_400Regular", align="CENTER"):
    curve = bpy.data.curves.new("words", "FONT")
    curve.body, curve.size = text, size
    curve.align_x, curve.align_y = align, "CENTER"
    curve.font = bpy.data.fonts.load(str(next(FONTS.rglob(f"{font}.ttf"))), check_existing=True)
    curve.materials.append(matt(ink))
    it = bpy.data.objects.new("words", curve)
    it.location = (*at, z)
    bpy.context.collection.objects.link(it)
    return it


def ring(radius, at=(0, 0), scale=(1, 1), steps=40):
    return [
        (
            at[0] + radius * scale[0] * cos(2 * pi * n / steps),
            at[1] + radius * scale[1] * sin(2 * pi * n / steps),
        )
        for n in range(steps)
    ]


def star(radius, at=(0, 0), points=5, depth=0.45):
    return [
        (at[0] + r * sin(pi * n / points), at[1] + r * cos(pi * n / points))
        for n in range(2 * points)
        for r in [radius if n % 2 == 0 else radius * depth]
    ]


def heart(size, at=(0, 0)):
    turns = [2 * pi * n / 60 for n in range(60)]
    return [
        (
            at[0] + size * sin(a) ** 3,
            at[1] + size * (13 * cos(a) - 5 * cos(2 * a) - 2 * cos(3 * a) - cos(4 * a)) / 16,
        )
        for a in turns
    ]


def moon(radius, at=(0, 0)):
    outer = [(cos(a), sin(a)) for a in (0.9 + (2 * pi - 1.8) * n / 30 for n in range(31))]
    inner = [
        (0.42 + 0.8 * cos(a), 0.8 * sin(a))
        for a in (2 * pi - 1.35 - (2 * pi - 2.7) * n / 30 for n in range(31))
    ]
    return [(at[0] + radius * x, at[1] + radius * y) for x, y in outer + inner]
