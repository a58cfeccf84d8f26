using Inkwell;

/// <summary>Looks at the game from within: .NET calls it in the started process, before the game's own first line.</summary>
static class StartupHook
{
    public const string Mark = "measured ";

    /// <summary>Memory is looked at in the game itself: galleries show all drawings at once.</summary>
    const int FramesBetween = 300;

    public static void Initialize()
    {
        if (Environment.GetCommandLineArgs().Intersect(["--headless", "--tour"]).Any())
        {
            var memory = 0L;
            Engine.AddSystem(Phase.Input, _ => memory = Time.Frame % FramesBetween == 0 && Scenes.Current?.Name == "ZEL Scene" ? Environment.WorkingSet : memory);
            WindowHost.Closing += () => Console.WriteLine($"{Mark}{memory}");
            return;
        }
        Engine.AddSystem(Phase.Input, _ =>
        {
            if (WindowHost.Renderer is { DrawCalls: > 0 })
            {
                Console.WriteLine($"{Mark}the first frame");
                Engine.Quit();
            }
            else if (!WindowHost.IsOpen)
            {
                Engine.Quit();
            }
        });
    }
}
