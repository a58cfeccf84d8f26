using System.Runtime.InteropServices;
using SpiltInk.Server;

// Usage: dotnet run --project src/Server -- [--urls http://127.0.0.1:5080] [--data FOLDER] [--content FOLDER]
var options = new ServerOptions
{
    Urls = Option("--urls") ?? "http://127.0.0.1:5080",
    DataFolder = Option("--data") ?? "data",
    ContentFolder = Option("--content") ?? FindContent(),
    Log = Console.Error.WriteLine,
};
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

string? Option(string name)
{
    var place = Array.IndexOf(args, name);
    return place >= 0 && place + 1 < args.Length ? args[place + 1] : null;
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
