namespace SpiltInk;

/// <summary>Events: the window with what runs today, and the marks on the menus where something pays more.</summary>
public class EventUIManager : Singleton<EventUIManager>
{
    /// <summary>Each kind of event, the menu and the label that tell of it, and the label's words. A later one has the label for itself.</summary>
    static readonly (eEventType Type, eMoveType Menu, eEventType Label, string Key)[] boosts =
    [
        (eEventType.GoldDgReward, eMoveType.Dungeon, eEventType.GoldDgReward, "all_evreward"),
        (eEventType.SoulDgReward, eMoveType.Dungeon, eEventType.SoulDgReward, "all_evreward"),
        (eEventType.ProteinDgReward, eMoveType.Dungeon, eEventType.ProteinDgReward, "all_evreward"),
        (eEventType.RelicDgReward, eMoveType.Dungeon, eEventType.RelicDgReward, "all_evreward"),
        (eEventType.RelicReward, eMoveType.Relic, eEventType.RelicReward, "all_evrs"),
        (eEventType.SoulReward, eMoveType.Gacha, eEventType.ComradeGachaExp, "all_evss"),
        (eEventType.WeaponGachaExp, eMoveType.Gacha, eEventType.WeaponGachaExp, "all_evexp"),
        (eEventType.CostumeGachaExp, eMoveType.Gacha, eEventType.CostumeGachaExp, "all_evexp"),
        (eEventType.ComradeGachaExp, eMoveType.Gacha, eEventType.ComradeGachaExp, "all_evexp"),
        (eEventType.WeaponGachaRate, eMoveType.Gacha, eEventType.WeaponGachaExp, "all_evratemyth"),
        (eEventType.CostumeGachaRate, eMoveType.Gacha, eEventType.CostumeGachaExp, "all_evratemyth"),
        (eEventType.ComradeGachaRate, eMoveType.Gacha, eEventType.ComradeGachaExp, "all_evratemyth"),
        (eEventType.RaidReward, eMoveType.Raid, eEventType.RaidReward, "all_evreward"),
        (eEventType.PvpReward, eMoveType.Pvp, eEventType.PvpReward, "all_evreward"),
    ];

    [Scene] readonly Overlay goPnEvent = null!;
    [Scene] readonly EventList list = null!;
    [Scene] readonly SceneObject goEmpty = null!;
    [Scene(Optional = true)] readonly Dictionary<eMoveType, SceneObject> goMarks = [];
    [Scene(Optional = true)] readonly Dictionary<eEventType, SceneObject> goBoosts = [];
    [Scene(Optional = true)] readonly Dictionary<eEventType, Text> txtBoosts = [];

    public void Init() => UpdateEvent();

    /// <summary>Marks the menus and the places that pay more today.</summary>
    public void UpdateEvent()
    {
        foreach (var mark in goMarks.Values.Concat(goBoosts.Values))
        {
            mark.SetActive(false);
        }
        foreach (var (type, menu, label, key) in boosts)
        {
            if (DataHandler.GetOpenEventValue(type) is var value and > 0)
            {
                goMarks.GetValueOrDefault(menu)?.SetActive(true);
                goBoosts.GetValueOrDefault(label)?.SetActive(true);
                txtBoosts.GetValueOrDefault(label)?.Value = FormatString.Text(key, value);
            }
        }
    }

    public void OpenEvent() => goPnEvent.Open();

    public void UpdateEventList()
    {
        list.Show();
        goEmpty.SetActive(list.IsEmpty);
    }

    /// <summary>Leads to an event's screen, whose way back leads here. What doesn't open leaves the window as it is.</summary>
    public void MoveToEvent(eMoveType movetype)
    {
        if (EventTarget.Find(movetype) is { } target && target.IsOpen())
        {
            target.Open();
            return;
        }
        MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_notopencon_01"));
    }
}
