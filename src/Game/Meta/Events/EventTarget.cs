/*
 * Ties each kind of banner link to a test and an action, so that leading the player somewhere is
 * one lookup. EventUIManager.MoveToEvent finds the entry, asks IsOpen and only then calls Open,
 * which tests nothing itself.
 */
namespace SpiltInk;

/// <summary>A screen that a banner leads to, and what the player must have reached for it.</summary>
public sealed record EventTarget(Func<bool> IsOpen, Action Open)
{
    /// <summary>
    /// The delegates run at the click, so building the table asks for no progress and no manager.
    /// Raid and Pvp need their switch in Const as well as the player's progress. A key entered
    /// twice would silently keep the later entry.
    /// </summary>
    static readonly Dictionary<eMoveType, EventTarget> all = new()
    {
        [eMoveType.Rein] = new(DataHandler.IsOpenReinforceBtn, OpenTraining),
        [eMoveType.Weapon] = new(DataHandler.IsOpenWeaponBtn, static () => Main.WeaponOnOff(true)),
        [eMoveType.Costume] = new(DataHandler.IsOpenCostumeBtn, static () => Main.ClothesOnOff(true)),
        [eMoveType.Relic] = new(DataHandler.IsOpenRelicBtn, static () => Main.RelicOnOff(true)),
        [eMoveType.Comrade] = new(DataHandler.IsOpenComradeBtn, static () => Main.ComradeOnOff(true)),
        [eMoveType.Gacha] = new(DataHandler.IsOpenGachaBtn, static () => Main.GachaOnOff(true)),
        [eMoveType.Dungeon] = new(DataHandler.IsOpenDungeonBtn, static () => Main.DungeonOnOff(true)),
        [eMoveType.ShopDia] = Shop(eShopType.Dia),
        [eMoveType.ShopItem] = Shop(eShopType.Item),
        [eMoveType.ShopPackage] = Shop(eShopType.Package),
        [eMoveType.ShopPve] = Shop(eShopType.Pve),
        [eMoveType.ShopPvp] = Shop(eShopType.Pvp),
        [eMoveType.ShopPeerage] = Shop(eShopType.Peerage),
        [eMoveType.ShopComrade] = Shop(eShopType.Comrade),
        [eMoveType.ShopRelic] = Shop(eShopType.Relic),
        [eMoveType.Pass] = new(DataHandler.IsOpenPassBtn, static () => PassManager.Instance.OpenReward()),
        [eMoveType.Raid] = new(static () => DataHandler.Const.raidEnable && DataHandler.IsOpenRaidBtn(), static () => PveManager.Instance.OpenMain()),
        [eMoveType.Pvp] = new(static () => DataHandler.Const.isOpenPvp && DataHandler.IsOpenPvpBtn(), static () => PvpManager.Instance.OpenMain()),
        [eMoveType.ThemeDg] = new(DataHandler.IsOpenThemeDgBtn, static () => ThemeDgManager.Instance.OpenList()),
    };

    static MainUIManager Main => MainUIManager.Instance;

    /// <summary>
    /// Null for a kind without an entry, which MoveToEvent answers with the same message as a
    /// locked screen.
    /// </summary>
    public static EventTarget? Find(eMoveType type) => all.GetValueOrDefault(type);

    static void OpenTraining()
    {
        Main.ReinforceOnOff(true);
        ReinforceUIManager.Instance.OpenReinforceUI();
    }

    /// <summary>
    /// All shop pages share one test; only the captured page differs, so ShopDia ends in
    /// GoToShop(Dia, Event).
    /// </summary>
    static EventTarget Shop(eShopType page) => new(DataHandler.IsOpenShopBtn, () => Main.GoToShop(page, eMoveType.Event));
}
