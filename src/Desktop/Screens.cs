namespace SpiltInk.Desktop;

/// <summary>The screens of the game by name, for pictures of them. A new screen is one more line.</summary>
static class Screens
{
    /// <summary>What opens (true) and closes each screen.</summary>
    public static readonly (string Name, Action<bool> Turn)[] All =
    [
        ("battle", on => Choose(on, BattleUIManager.Instance.OnAutoBattle, BattleUIManager.Instance.OffAutoBattle)),
        ("menu", on => Main.MenuPanelOnOff(on)),
        ("training", on => Main.ReinforceOnOff(on)),
        ("weapons", on => Main.WeaponOnOff(on)),
        ("costumes", on => Main.ClothesOnOff(on)),
        ("friends", on => Main.ComradeOnOff(on)),
        ("relics", on => Main.RelicOnOff(on)),
        ("dungeons", on => Main.DungeonOnOff(on)),
        ("map", on => Main.MapMoveOnOff(on)),
        ("monsters", on => Main.MonsterOnOff(on)),
        ("shop", on => Main.ShopOnOff(on)),
        ("skins", on => Main.SkinOnOff(on)),
        ("draws", on => Main.GachaOnOff(on)),
        ("quests", on => Main.QuestOnOff(on)),
        ("ranking", on => Main.RankOnOff(on)),
        ("mail", on => Choose(on, Main.OpenMail, MailManager.Instance.CloseMail)),
        ("title", on => Choose(on, Main.OpenPeerageInfo, Main.ClosePeerageInfo)),
        ("buffs", on => Choose(on, SubUIManager.Instance.OpenBuff, SubUIManager.Instance.CloseBuff)),
        ("settings", on => Main.SettingOnOff(on)),
        ("name", on => OpenInSettings(on, SettingManager.Instance.OpenPlayerName)),
        ("language", on => OpenInSettings(on, SettingManager.Instance.OpenLanguageChangePopup)),
        ("away", on => Main.OfflineOnOff(on)),
        ("sleep", on => Choose(on, SleepUIManager.Instance.OpenSleepUI, SleepUIManager.Instance.CloseSleepUI)),
    ];

    static MainUIManager Main => MainUIManager.Instance;

    public static Action<bool>? Find(string name) => Array.Find(All, screen => screen.Name == name).Turn;

    static void Choose(bool on, Action open, Action close) => (on ? open : close)();

    static void OpenInSettings(bool on, Action open)
    {
        Main.SettingOnOff(on);
        if (on)
        {
            open();
        }
    }
}
