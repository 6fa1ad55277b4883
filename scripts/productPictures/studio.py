"""One window and one camera for the whole catalogue. Lengths are centimetres."""

from math import radians
from pathlib import Path
from tempfile import TemporaryDirectory

import bpy
import numpy as np
from mathutils import Matrix, Vector

# The grain that so few leave is taken out of the light afterwards.
SAMPLES = 16
# Bars of the window, across the light: middle, width and height, where the picture is 1 wide.
WINDOW = (
    (-0.57, 0, 0.11, 9),
    (0.7, 0, 0.11, 9),
    (0, 0.64, 9, 0.11),
    (0, -0.6, 9, 0.11),
    (3, 0, 3.2, 9),
    (-3, 0, 3.2, 9),
)
PASSES = ("DiffDir", "DiffInd", "DiffCol", "GlossDir", "GlossInd", "GlossCol", "Normal")


def empty_studio():
    bpy.ops.wm.read_factory_settings(use_empty=True)
    scene = bpy.context.scene
    scene.render.engine = "CYCLES"
    scene.render.threads_mode = "FIXED"
    scene.render.threads = 1
    scene.cycles.max_bounces = 3
    scene.cycles.use_denoising = False
    scene.cycles.caustics_reflective = False
    scene.world = bpy.data.worlds.new("room")
    scene.world.use_nodes = True
    room = scene.world.node_tree.nodes["Background"].inputs
    room["Color"].default_value = (0.93, 0.95, 1, 1)
    room["Strength"].default_value = 0.62


def sunlight(towards, across, strength):
    """Through a window on the left, whose bars throw their shadow. It grows with the picture."""
    lamp = bpy.data.lights.new("sun", "SUN")
    lamp.energy, lamp.angle, lamp.color = strength, radians(3.5), (1, 0.88, 0.72)
    sun = bpy.data.objects.new("sun", lamp)
    turn = Vector(towards).to_track_quat("-Z", "Y").to_euler()
    sun.rotation_euler = turn
    bpy.context.collection.objects.link(sun)
    for x, y, width, height in WINDOW:
        corners = [
            (x + a * width / 2, y + b * height / 2, 3) for a, b in ((-1, -1), (1, -1), (1, 1), (-1, 1))
        ]
        mesh = bpy.data.meshes.new("bar")
        mesh.from_pydata(corners, [], [(0, 1, 2, 3)])
        bar = bpy.data.objects.new("bar", mesh)
        bar.rotation_euler = turn
        bar.scale = (across,) * 3
        bar.visible_camera = bar.visible_diffuse = bar.visible_glossy = False
        bpy.context.collection.objects.link(bar)


def camera(eye, target, across, above, aperture=0.0):
    """Sees `across` centimetres of what lies at the target. An aperture blurs what is nearer or farther."""
    lens = bpy.data.cameras.new("camera")
    seen = bpy.data.objects.new("camera", lens)
    seen.location = eye
    direction = Vector(target) - Vector(eye)
    right = direction.cross(above).normalized()
    up = right.cross(direction).normalized()
    seen.rotation_euler = Matrix((right, up, -direction.normalized())).transposed().to_euler()
    lens.sensor_fit = "HORIZONTAL"
    lens.sensor_width = 36
    lens.lens = 36 * direction.length / across
    lens.clip_end = 5000
    if aperture:
        lens.dof.use_dof = True
        lens.dof.focus_distance = direction.length
        lens.dof.aperture_fstop = lens.lens / 1000 / aperture
    bpy.context.collection.objects.link(seen)
    bpy.context.scene.camera = seen


def _render_passes(size):
    """The light and the colours apart, as arrays of height, width and channel."""
    scene = bpy.context.scene
    scene.render.resolution_x, scene.render.resolution_y = size
    scene.cycles.samples = SAMPLES
    scene.cycles.use_adaptive_sampling = False
    layer = bpy.context.view_layer
    layer.use_pass_normal = True
    for kind in ("diffuse", "glossy"):
        for part in ("direct", "indirect", "color"):
            setattr(layer, f"use_pass_{kind}_{part}", True)
    scene.use_nodes = True
    tree = scene.node_tree
    tree.nodes.clear()
    layers = tree.nodes.new("CompositorNodeRLayers")
    files = tree.nodes.new("CompositorNodeOutputFile")
    files.format.file_format = "OPEN_EXR"
    files.format.color_depth = "32"
    files.format.exr_codec = "NONE"
    files.file_slots.clear()
    with TemporaryDirectory() as folder:
        files.base_path = folder
        for name in PASSES:
            files.file_slots.new(name)
            tree.links.new(layers.outputs[name], files.inputs[name])
        bpy.ops.render.render()
        found = {}
        for name in PASSES:
            image = bpy.data.images.load(next(str(path) for path in Path(folder).glob(f"{name}*")))
            image.colorspace_settings.name = "Non-Color"
            pixels = np.empty(size[0] * size[1] * 4, np.float32)
            image.pixels.foreach_get(pixels)
            found[name] = pixels.reshape(size[1], size[0], 4)[::-1, :, :3]
            bpy.data.images.remove(image)
    return found


def _smooth(light, guides):
    """Takes the grain out of the light alone: what is printed stays sharp. Each round looks twice as far."""
    weights = {-1: 0.25, 0: 0.5, 1: 0.25}
    for reach in (1, 2, 4, 8):
        total, share = np.zeros_like(light), np.zeros(light.shape[:2] + (1,), np.float32)
        brightness = light.mean(2, keepdims=True)
        tolerance = 0.5 / reach**0.5 * (brightness + 0.3)
        for down in weights:
            for right in weights:
                move = lambda it: np.roll(it, (down * reach, right * reach), (0, 1))
                unlike = sum(
                    np.square(guide - move(guide)).sum(2, keepdims=True) * strength
                    for guide, strength in guides
                )
                unlike += np.square((brightness - move(brightness)) / tolerance)
                weight = weights[down] * weights[right] * np.exp(-unlike)
                total += weight * move(light)
                share += weight
        light = total / share
    return light


def _develop(linear):
    """Film: paper does not burn out, colours are a little richer than life."""
    exposed = linear * 0.78
    shown = np.clip(exposed * (1 + exposed / 2.6) / (1 + exposed) * 1.36, 0, 1)
    bright = np.where(
        shown <= 0.0031308, shown * 12.92, 1.055 * np.power(np.maximum(shown, 1e-6), 1 / 2.4) - 0.055
    )
    bright += 0.42 * (bright * bright * (3 - 2 * bright) - bright)
    grey = bright.mean(2, keepdims=True)
    return np.clip(grey + 1.1 * (bright - grey), 0, 1)


def photograph(file, size):
    """Writes the picture as bare bytes, three for each pixel."""
    seen = _render_passes(size)
    guides = ((seen["DiffCol"], 60), (seen["Normal"], 20))
    matt = _smooth(seen["DiffDir"] + seen["DiffInd"], guides) * seen["DiffCol"]
    shine = _smooth(seen["GlossDir"] + seen["GlossInd"], guides) * seen["GlossCol"]
    (_develop(matt + shine) * 255 + 0.5).astype(np.uint8).tofile(file)
