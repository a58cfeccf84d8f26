using System.Runtime.InteropServices;

namespace Inkwell;

/// <summary>Lets a program that the system tells to end save first, like one whose window is closed.</summary>
sealed class EndSignals : IDisposable
{
    readonly PosixSignalRegistration[] registrations =
    [
        PosixSignalRegistration.Create(PosixSignal.SIGTERM, End),
        PosixSignalRegistration.Create(PosixSignal.SIGINT, End),
    ];

    public void Dispose()
    {
        foreach (var registration in registrations)
        {
            registration.Dispose();
        }
    }

    static void End(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Engine.Quit();
    }
}
