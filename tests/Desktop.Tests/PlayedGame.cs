using Inkwell;
using SpiltInk.Server;
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>The program on a device of its own: started, left and started again within one process, while its clock follows the frames.</summary>
public sealed class PlayedGame(GameServer server, string data, DateTime begin) : IDisposable
{
    readonly Func<DateTime> usualClock = Time.Device;
    readonly (string Api, string Assets) usualAddresses = (UrlApi.PreUrl, UrlAsset.PreUrl);
    readonly IRoomService usualRooms = Service.Rooms;
    DateTime started = begin;

    /// <summary>What the device's clock shows.</summary>
    public DateTime Now => started.AddSeconds(Time.UnscaledNow);

    /// <summary>Starts the program, some time after its end; a pilot taps his way through the start screen.</summary>
    public void Start(bool withPilot = true, TimeSpan after = default)
    {
        started += after;
        Time.Device = () => Now;
        Storage.Open(data);
        (UrlApi.PreUrl, UrlAsset.PreUrl) = (server.Address, server.AssetAddress);
        GameRun.OpenContent(Tools.FindRoot());
        if (withPilot)
        {
            Pilot.Start();
        }
    }

    /// <summary>Plays for some time, in frames of a length, with a good line.</summary>
    public static void Run(double seconds, float frame = 0.05f)
    {
        for (var rest = seconds; rest > 0.001; rest -= frame)
        {
            Transfer.Settle();
            Engine.Step(frame);
        }
    }

    /// <summary>Ends the program: as a closed window does, or without a word, as when the machine goes off.</summary>
    public void End(bool isCutOff = false)
    {
        if (!isCutOff)
        {
            Engine.SetPaused(true);
        }
        var now = Now;
        RestartManager.ResetAll();

        // These last as long as the process.
        SingleManager.Instance.FinalizeSDK();
        Service.Videos = new DesktopVideos();
        Service.Rooms = usualRooms;
        Engine.Reset();
        started = now;
    }

    /// <summary>Minimises the window, or closes the laptop, for some time.</summary>
    public void Sleep(TimeSpan time)
    {
        Engine.SetPaused(true);
        Pass(time);
        Engine.SetPaused(false);
    }

    /// <summary>Lets time pass in which this device does nothing.</summary>
    public void Pass(TimeSpan time) => started += time;

    public void Dispose()
    {
        End();
        Time.Device = usualClock;
        // Whatever runs next in this process would go on calling a server that has ended.
        (UrlApi.PreUrl, UrlAsset.PreUrl) = usualAddresses;
        Storage.Open(null);
    }
}
