"""Colours, paper, wood and cloth."""

import bpy

PAPER = (0.87, 0.855, 0.83)


KRAFT = (0.56, 0.39, 0.25)


MINT = (0.47, 0.78, 0.66)


TEAL = (0.02, 0.33, 0.37)


CORAL = (0.86, 0.25, 0.17)


SUN = (0.93, 0.62, 0.17)


INK = (0.045, 0.042, 0.04)


LEAF = (0.16, 0.27, 0.15)


SKY = (0.42, 0.6, 0.72)


GOLD = (0.83, 0.55, 0.2)


OAK = (0.52, 0.32, 0.17)


def _material(name):
    """A material of this name, and whether it is new."""
    known = bpy.data.materials.get(name)
    if known:
        return known, None, None
    material = bpy.data.materials.new(name)
    material.use_nodes = True
    nodes = material.node_tree.nodes
    nodes.clear()
    return material, nodes, material.node_tree.links


def _finish(nodes, links, shader):
    links.new(shader.outputs[0], nodes.new("ShaderNodeOutputMaterial").inputs["Surface"])


def matt(colour):
    material, nodes, links = _material(f"matt {colour}")
    if nodes is not None:
        shader = nodes.new("ShaderNodeBsdfDiffuse")
        shader.inputs["Color"].default_value = (*colour, 1)
        _finish(nodes, links, shader)
    return material


def shiny(colour, roughness=0.25, metallic=0.0):
    material, nodes, links = _material(f"shiny {colour} {roughness} {metallic}")
    if nodes is not None:
        shader = nodes.new("ShaderNodeBsdfPrincipled")
        shader.inputs["Base Color"].default_value = (*colour, 1)
        shader.inputs["Roughness"].default_value = roughness
        shader.inputs["Metallic"].default_value = metallic
        _finish(nodes, links, shader)
    return material


def grained(name, colours, stretch, size, roughness=0.6):
    """Wood, linen, plaster: a noise drawn out along one direction, between two colours."""
    material, nodes, links = _material(name)
    if nodes is None:
        return material
    mapping = nodes.new("ShaderNodeMapping")
    mapping.inputs["Scale"].default_value = stretch
    links.new(nodes.new("ShaderNodeTexCoord").outputs["Object"], mapping.inputs["Vector"])
    noise = nodes.new("ShaderNodeTexNoise")
    noise.inputs["Scale"].default_value = size
    noise.inputs["Detail"].default_value = 6
    noise.inputs["Roughness"].default_value = roughness
    links.new(mapping.outputs[0], noise.inputs["Vector"])
    ramp = nodes.new("ShaderNodeValToRGB")
    for stop, at, colour in zip(ramp.color_ramp.elements, (0.3, 0.7), colours):
        stop.position, stop.color = at, (*colour, 1)
    links.new(noise.outputs["Fac"], ramp.inputs["Fac"])
    shader = nodes.new("ShaderNodeBsdfDiffuse")
    links.new(ramp.outputs["Color"], shader.inputs["Color"])
    _finish(nodes, links, shader)
    return material


def oak():
    return grained("oak", ((0.47, 0.32, 0.2), (0.73, 0.555, 0.39)), (0.03, 1, 1), 0.9, 0.72)


def dark_oak():
    return grained("dark oak", ((0.16, 0.085, 0.045), (0.33, 0.19, 0.1)), (0.05, 1, 1), 1.2)


def linen(colour):
    light = tuple(min(1, channel * 1.12) for channel in colour)
    return grained(f"linen {colour}", (tuple(channel * 0.86 for channel in colour), light), (1, 1, 1), 9, 0.9)


def plaster():
    return grained("plaster", ((0.7, 0.635, 0.56), (0.78, 0.72, 0.65)), (1, 1, 1), 0.06, 0.65)


def image(file):
    return bpy.data.images.load(str(file), check_existing=True)


def printed(file, ink=None):
    """A picture; with an ink, only its shape counts."""
    material, nodes, links = _material(f"printed {file} {ink}")
    if nodes is None:
        return material
    picture = nodes.new("ShaderNodeTexImage")
    picture.image = image(file)
    picture.extension = "EXTEND"
    shader = nodes.new("ShaderNodeBsdfDiffuse")
    if ink is None:
        links.new(picture.outputs["Color"], shader.inputs["Color"])
        _finish(nodes, links, shader)
        return material
    shader.inputs["Color"].default_value = (*ink, 1)
    mix = nodes.new("ShaderNodeMixShader")
    links.new(picture.outputs["Alpha"], mix.inputs["Fac"])
    links.new(nodes.new("ShaderNodeBsdfTransparent").outputs[0], mix.inputs[1])
    links.new(shader.outputs[0], mix.inputs[2])
    _finish(nodes, links, mix)
    return material


BLUSH = (0.86, 0.66, 0.58)


CREAM = (0.9, 0.84, 0.74)
