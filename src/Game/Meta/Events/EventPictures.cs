namespace SpiltInk;

/// <summary>What a banner without a picture of its own shows: the place that it leads to.</summary>
public static class EventPictures
{
    public static string Of(dEvent row) => row.eventType switch
    {
        eEventType.GoldDgReward => "golddg[wide]",
        eEventType.SoulDgReward => "souldg[wide]",
        eEventType.ProteinDgReward => "proteindg[wide]",
        eEventType.RelicDgReward => "relicdg[wide]",
        eEventType.SoulReward => StoryPage.AddressOf(1, 0, 1),
        _ => row.contentId switch
        {
            eMoveType.Pvp => StoryPage.AddressOf(1, 0, 32),
            eMoveType.Weapon or eMoveType.Costume => StoryPage.AddressOf(1, 0, 13),
            eMoveType.Comrade => StoryPage.AddressOf(1, 0, 1),
            eMoveType.ThemeDg => "theme[wide]",
            eMoveType.Dungeon => "pisa1[wide]",
            eMoveType.Stage or eMoveType.Rein => "area001[wide]",
            _ => StoryPage.AddressOf(1, 0, 12),
        },
    };
}
