namespace SpiltInk;

/// <summary>
/// What the player bought, drew or claimed and the server hasn't answered. The next press on the same thing sends it
/// again instead of something new, so he gets what he paid for, once.
/// </summary>
sealed class UnansweredRequests
{
    readonly Dictionary<string, Parcel> parcels = [];

    public bool IsEmpty => parcels.Count == 0;

    /// <summary>The parcel to send for the thing: the one that still has no answer, else the new one.</summary>
    public Parcel Begin(string thing, Parcel parcel)
    {
        parcels.TryAdd(thing, parcel);
        return parcels[thing];
    }

    public Parcel? Find(string thing) => parcels.GetValueOrDefault(thing);

    public void End(string thing) => parcels.Remove(thing);

    public void Clear() => parcels.Clear();
}
