namespace SpiltInk;

/// <summary>The events and the ones among them that are open now.</summary>
public static partial class DataHandler
{
    /// <summary>Replaces the event table and finds the events that are open now.</summary>
    public static void UpdateEvent(dEvent[]? datas)
    {
        Events = datas ?? Events;
        EventOpens.Clear();
        EventValues.Clear();
        foreach (var entry in Events)
        {
            if (EventRules.IsOpen(entry, TimeUtils.DT_Now))
            {
                EventOpens.Add(entry);
                EventValues[entry.eventType] = EventValues.GetValueOrDefault(entry.eventType, 1) * entry.scale;
            }
        }

        News.Tell(Topic.Events);
    }

    public static dEvent[] GetEvents() => Events;

    public static dEvent? GetEventByIndex(int index) => Events.At(index);

    public static List<dEvent> GetOpenEvents() => EventOpens;

    public static dEvent? GetOpenEventByIndex(int index) => index >= 0 && index < EventOpens.Count ? EventOpens[index] : null;

    public static dEvent? GetOpenEvent(eEventType type) => EventOpens.Find(row => row.eventType == type);

    /// <summary>The combined factor of a kind's open events; -1 when none is open.</summary>
    public static double GetOpenEventValue(eEventType type) => EventValues.GetValueOrDefault(type, -1);

    public static bool IsOpenEvent(DateTime startat, DateTime endat, fDays repeat) =>
        EventRules.IsOpen(startat, endat, repeat, TimeUtils.DT_Now);
}
