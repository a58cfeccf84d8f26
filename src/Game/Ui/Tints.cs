namespace SpiltInk;

/// <summary>Colours of the styles that code gives to texts.</summary>
public static class Tints
{
    /// <summary>What comes next, and what is better.</summary>
    public static Color Next => SceneFiles.Color("next");

    /// <summary>What doesn't suffice, and what is worse.</summary>
    public static Color Short => SceneFiles.Color("short");
}
