namespace SpiltInk;

/// <summary>What the guide can point at. Each thing names itself in its own scene file, or when its list shows it.</summary>
public enum GuidePlace
{
    /// <summary>The hero's place in the battle, which is no button.</summary>
    Hero,
    Mission,
    Boss,
    FightSwitch,
    BossSwitch,
    Storm,
    Training,
    TrainCard,
    Weapons,
    WearButton,
    RaiseButton,
    Draws,
    FirstDraw,
    DrawOk,
    Friends,
    Relics,
    Dungeons,
    Adventures,
    Duels,
    Raid,
    Party,
    Parties,
    Friend,
    Muscles,
    Awakening,
    DuelCard,
    DuelTickets,
    Applause,
    DuelStart,
}
