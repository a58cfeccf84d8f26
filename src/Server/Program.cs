using System.Runtime.InteropServices;
using SpiltInk.Server;

var options = new ServerOptions { Urls = "http://127.0.0.1:5080", DataFolder = "data", ContentFolder = FindContent(), Log = Console.Error.WriteLine };
for (var i = 0; i < args.Length; i += 2)
{
    switch (args[i])
    {
        case "--urls" when i + 1 < args.Length: options.Urls = args[i + 1]; break;
        case "--data" when i + 1 < args.Length: options.DataFolder = args[i + 1]; break;
        case "--content" when i + 1 < args.Length: options.ContentFolder = args[i + 1]; break;
        case "--begin" when i + 1 < args.Length && RoadPoint.Read(args[i + 1]) is { } point: options.Begin = point; break;
        default:
            Console.Error.WriteLine("Usage: dotnet run --project src/Server -- [--urls http://127.0.0.1:5080] [--data FOLDER] [--content FOLDER] [--begin 6-1]");
            return 2;
    }
}

var end = new TaskCompletionSource();
using var onInterrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var onTerminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
try
{
    await using var server = GameServer.Start(options);
    Console.WriteLine($"The game server answers at {server.Address}");
    await end.Task;
    return 0;
}
catch (IOException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

// The program lies somewhere below the folder of the project.
static string FindContent()
{
    var folder = new DirectoryInfo(AppContext.BaseDirectory);
    while (folder != null && !Directory.Exists(Path.Combine(folder.FullName, "content", "texts")))
    {
        folder = folder.Parent;
    }

    return Path.Combine(folder?.FullName ?? "", "content");
}

void End(PosixSignalContext signal)
{
    signal.Cancel = true;
    end.TrySetResult();
}
