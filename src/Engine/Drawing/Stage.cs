namespace Inkwell;

/// <summary>Walks what is shown: which camera, which boxes, which groups.</summary>
static class Stage
{
    public static Camera? FindCamera() => throw new NotImplementedException();

    public static TouchBox? FindBox(Vector2 worldPoint) => throw new NotImplementedException();

    public static bool IsInteractable(SceneObject thing)
    {
        for (var at = thing; at != null; at = at.Parent)
        {
            if (at.Get<CanvasGroup>() is { Interactable: false })
            {
                return false;
            }
        }
        return true;
    }
}
