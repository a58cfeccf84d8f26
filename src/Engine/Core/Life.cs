using System.Diagnostics.CodeAnalysis;

namespace Inkwell;

/// <summary>Tells whether a reference to a scene object or component still leads to a living one.</summary>
public static class Life
{
    public static bool Exists([NotNullWhen(true)] SceneObject? thing) => thing is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] Component? thing) => thing is { IsDestroyed: false };
}
