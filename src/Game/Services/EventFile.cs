/*
 * Appends game events as text lines to events.log in the player's data folder, serving as both
 * analytics and attribution. SetCustomer and ValidatePurchase turn their arguments into events for
 * Send, which builds the line and hands it to Write. Instances share one file, so the service name
 * in a line tells whose event it is.
 */
using System.Globalization;
using System.Text;

namespace SpiltInk;

/// <summary>Writes events as lines of a file in the player's data folder; nothing leaves the machine.</summary>
public sealed class EventFile(string service) : IAppAnalytics, IAttribution
{
    public void Send(string name, IReadOnlyDictionary<string, object>? parameters = null)
    {
        var line = new StringBuilder($"{Time.Device().ToUniversalTime():u} {service} {name}");
        foreach (var (key, value) in parameters ?? new Dictionary<string, object>())
        {
            // The invariant culture keeps numbers alike on all machines: 1.5 is written as 1.5,
            // even where the system would write 1,5.
            line.Append(CultureInfo.InvariantCulture, $" {key}={value}");
        }
        Write(line);
    }

    public void CheckDependencies(Action<bool> answer) => Engine.Post(() => answer(true));

    public void Start(string accountKey, IAttributionListener listener)
    {
    }

    public void Stop()
    {
    }

    public void SetCustomer(string userId) => Send("customer", new Dictionary<string, object> { ["id"] = userId });

    /// <summary>The receipt and its signature stay out of the file.</summary>
    public void ValidatePurchase(string publicKey, string signature, string receipt, string price, string currency) =>
        Send("purchase", new Dictionary<string, object> { ["price"] = price, ["currency"] = currency });

    static void Write(StringBuilder line)
    {
        // Without a folder the event is dropped, with no warning and no later retry.
        if (Storage.Folder is not { } folder)
        {
            return;
        }
        try
        {
            // The file is created if missing and closed again after each line, so several
            // instances can append in turn.
            File.AppendAllText(Path.Combine(folder, "events.log"), line.AppendLine().ToString());
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"an event can't be written: {error.Message}");
        }
    }
}
