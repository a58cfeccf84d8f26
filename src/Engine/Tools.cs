namespace Inkwell;

/// <summary>The engine's own commands, for those who draw and write content: they do their work and end.</summary>
public static class Tools
{
    /// <summary>Runs the command that the arguments name; none when they name none.</summary>
    public static int? Run(string[] arguments, string contentFolder, string bakedFolder)
    {
        switch (arguments)
        {
            case ["--bake-worker"]:
                Bakery.Work();
                return 0;
            case ["--bake"]:
                return Bakery.Run(contentFolder, bakedFolder, Console.Error.WriteLine) ? 0 : 1;
            default:
                return null;
        }
    }

    /// <summary>The folder above the program that holds content/, or the working folder.</summary>
    public static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            if (Directory.Exists(Path.Combine(folder.FullName, "content", "art")))
            {
                return folder.FullName;
            }
        }
        return Environment.CurrentDirectory;
    }
}
