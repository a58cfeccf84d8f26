namespace SpiltInk;

/// <summary>A banner for each event that is open now.</summary>
public class EventList : CardList<dEvent, EventItem>
{
    readonly List<dEvent> open = [];

    protected override IReadOnlyList<dEvent> Rows => open;

    public bool IsEmpty => open.Count == 0;

    /// <summary>What has ended since the day's list came is left out.</summary>
    public void Show()
    {
        open.Clear();
        open.AddRange(DataHandler.GetOpenEvents().Where(static row => DataHandler.IsOpenEvent(row.startAt, row.endAt, row.repeat)));
        Init();
    }

    protected override void Fill(EventItem card, int index, dEvent row) => card.SetData(row);
}
