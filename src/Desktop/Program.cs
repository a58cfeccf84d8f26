using Inkwell;
using SpiltInk.Desktop;

var root = Tools.FindRoot();
ContentTools.Prepare(Path.Combine(root, "content"));
if (args is ["--view", ..] or ["--check-pictures"])
{
    ContentTools.MakePlayer();
}
if (args is ["--check-pictures"])
{
    return ContentTools.CheckPictures(Path.Combine(root, "content"), Path.Combine(root, ".baked"));
}
if (Tools.Run(args, Path.Combine(root, "content"), Path.Combine(root, ".baked")) is { } exitCode)
{
    return exitCode;
}
try
{
    var options = GameOptions.Read(args);
    // What is at fault has been named, and is missing in the game.
    BakedFolder.Update(Path.Combine(root, "content"), Path.Combine(root, ".baked"), Console.Error.WriteLine);
    if (!options.IsUnattended)
    {
        ClickedStart.CloseConsole();
    }
    return await new GameRun(options, root).Play();
}
catch (FormatException error)
{
    Console.Error.WriteLine($"{error.Message}\n\n{GameOptions.Usage}");
    return 2;
}
catch (Exception error) when (error is IOException or UnauthorizedAccessException)
{
    var fault = $"The game can't start: {error.Message}";
    Console.Error.WriteLine(fault);
    ClickedStart.Tell("Spilt Ink", fault);
    return 1;
}
