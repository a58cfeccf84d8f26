namespace SpiltInk;

/// <summary>Holds the boxes in which the stand-ins of the services speak to the player. It lies above the input cover.</summary>
public class ServiceScreen : Component
{
    static ServiceScreen? instance;

    [Scene] internal readonly AccountBox account = null!;
    [Scene] internal readonly FoundBox found = null!;
    [Scene] internal readonly StoreBox store = null!;
    [Scene] internal readonly VideoBox video = null!;
    [Scene] internal readonly PageBox page = null!;

    /// <summary>The screen; its first use makes it.</summary>
    public static ServiceScreen Instance => Exists(instance) ? instance : instance = LastingScreen.Make<ServiceScreen>();
}
