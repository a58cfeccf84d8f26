namespace SpiltInk;

/// <summary>Takes events with their parameters.</summary>
public interface IEventSink
{
    void Send(string name, IReadOnlyDictionary<string, object>? parameters = null);
}

/// <summary>Counts where players come from and what they pay; events carry texts alone.</summary>
public interface IAttribution : IEventSink
{
    void Start(string accountKey, IAttributionListener listener);

    void Stop();

    void SetCustomer(string userId);

    /// <summary>Has a purchase checked with the store's public key.</summary>
    void ValidatePurchase(string publicKey, string signature, string receipt, string price, string currency);
}

/// <summary>Hears how the player came to the game.</summary>
public interface IAttributionListener
{
    void onConversionDataSuccess(string conversionData);

    void onConversionDataFail(string error);

    void onAppOpenAttribution(string attributionData);

    void onAppOpenAttributionFailure(string error);
}

/// <summary>Analytics of the running app; to be used once it has reported ready.</summary>
public interface IAppAnalytics : IEventSink
{
    /// <summary>Asks whether all that the service needs is on the device; the answer is true when it is.</summary>
    void CheckDependencies(Action<bool> answer);
}
