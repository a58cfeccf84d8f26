namespace SpiltInk.Server;

/// <summary>The events: one for each weekday, on which one place pays half as much again.</summary>
internal static class Events
{
    const double Raise = 1.5;

    static readonly DateTime From = new(2024, 1, 1, 0, 0, 0, DateTimeKind.Utc);
    static readonly DateTime To = new(2099, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    public static dEvent[] All() =>
    [
        Event(1, fDays.Monday, eEventType.GoldDgReward, eMoveType.Dungeon),
        Event(2, fDays.Saturday, eEventType.SoulReward, eMoveType.Gacha),
        Event(3, fDays.Tuesday, eEventType.SoulDgReward, eMoveType.Dungeon),
        Event(4, fDays.Wednesday, eEventType.ProteinDgReward, eMoveType.Dungeon),
        Event(5, fDays.Thursday, eEventType.RelicDgReward, eMoveType.Dungeon),
        Event(6, fDays.Friday, eEventType.PvpReward, eMoveType.Pvp),
        Event(7, fDays.Sunday, eEventType.RelicReward, eMoveType.Relic),
    ];

    /// <summary>A picture of the named file in content/events would take the place of the game's own.</summary>
    static dEvent Event(int number, fDays day, eEventType type, eMoveType target) => new()
    {
        id = number,
        title = $"event{number:00}_title",
        description = $"event{number:00}_desc",
        path = $"event{number:00}.png",
        eventType = type,
        contentId = target,
        repeat = day,
        scale = Raise,
        sortOrder = number,
        startAt = From,
        endAt = To,
    };
}
