/*
 * Replaces the three static analytics services with sinks that write what they are told as lines
 * of text into one list, and puts the previous services back on Dispose. Hold it in a using, or
 * later code would go on writing into it. The sinks share the list, so lines of different services
 * stand in the order of the calls.
 */
namespace SpiltInk.Tests;

/// <summary>Collects what the analytics services are told, while it lives.</summary>
sealed class EventList : List<string>, IDisposable
{
    /// <summary>
    /// A field initializer runs before the constructor's body, so this still catches the services
    /// that are about to be replaced.
    /// </summary>
    readonly (IEventSink Engine, IAppAnalytics App, IAttribution Attribution) before = (Service.EngineAnalytics, Service.AppAnalytics, Service.Attribution);

    public EventList()
    {
        (Service.EngineAnalytics, Service.AppAnalytics, Service.Attribution) = (new Sink("engine", this), new Sink("app", this), new Sink("attribution", this));
    }

    public void Dispose() => (Service.EngineAnalytics, Service.AppAnalytics, Service.Attribution) = before;

    /// <summary>What an action tells, in order.</summary>
    public string[] After(Action action)
    {
        // Dropping the earlier lines and returning a copy keeps the result to what this one action
        // told.
        Clear();
        action();
        return [.. this];
    }

    sealed class Sink(string name, List<string> lines) : IAppAnalytics, IAttribution
    {
        public void Send(string happened, IReadOnlyDictionary<string, object>? parameters = null) =>
            lines.Add(string.Join(' ', [name, happened, .. (parameters ?? new Dictionary<string, object>()).Select(entry => $"{entry.Key}={entry.Value}")]));

        public void CheckDependencies(Action<bool> answer) => answer(true);

        public void Start(string accountKey, IAttributionListener listener)
        {
        }

        public void Stop()
        {
        }

        public void SetCustomer(string userId) => lines.Add($"{name} customer {userId}");

        public void ValidatePurchase(string publicKey, string signature, string receipt, string price, string currency) =>
            lines.Add($"{name} purchase {price} {currency}");
    }
}
