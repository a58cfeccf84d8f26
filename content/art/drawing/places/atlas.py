"""The list of places: each is a recipe that paints a scene."""
from places.scene import Scene

PLACES = {}


def place(name, **look):
    """Marks the recipe of a place; look: its colours, as the scene wants them."""
    def add(recipe):
        PLACES[name] = look, recipe
        return recipe
    return add


def paint(name):
    look, recipe = PLACES[name]
    scene = Scene(name, **look)
    recipe(scene)
    return scene
