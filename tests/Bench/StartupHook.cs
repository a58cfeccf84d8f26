using Inkwell;

/// <summary>Looks at the game from within: .NET calls it in the started process, before the game's own first line.</summary>
static class StartupHook
{
    public const string Mark = "measured ";

    public static void Initialize()
    {
        if (Environment.GetCommandLineArgs().Contains("--headless"))
        {
            WindowHost.Closing += () => Console.WriteLine($"{Mark}{Environment.WorkingSet}");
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
