namespace SpiltInk;

/// <summary>Fetches the assets that the game does not bring along, by label.</summary>
public interface IAssetBundles
{
    /// <summary>Bytes still to be fetched; 0 when all are here.</summary>
    void GetDownloadSize(string label, Action<long> answer);

    /// <summary>Fetches what is missing; the answer is false when it could not all be had.</summary>
    void Download(string label, Action<bool> done);

    /// <summary>The share of the running download that is done.</summary>
    float Progress { get; }
}
