using Inkwell;
using SpiltInk.Server;
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>The red dots of the main screen: each lights for a reason, leads to it, and goes.</summary>
public sealed class DotTests() : PlayedGameTest(Morning, options => (options.Begin, options.FirstTutorialStep) = (new RoadPoint(8, 1), TutorialManager.TutorialMax))
{
    /// <summary>More than a level costs there.</summary>
    static readonly System.Numerics.BigInteger riches = System.Numerics.BigInteger.Pow(10, 30);

    /// <summary>Each dot, what gives it a reason or takes it away, and the screen behind it. It goes when that has been seen, or when all is done there.</summary>
    static readonly (string Dot, Action<bool> SetReason, Func<bool> IsThere, bool GoesWhenSeen)[] dots =
    [
        ("ReinforceUIManager.goBadge", SetGold, () => MainUIManager.Instance.IsReinforceOpen(), true),
        ("EquipUIManager.goBadgeWeapon", SetPayable, () => MainUIManager.Instance.IsWeaponOpen(), true),
        ("EquipUIManager.goBadgeWeapon", hasCopies => SetCopies(IdPreset.Weapon, hasCopies), () => MainUIManager.Instance.IsWeaponOpen(), true),
        ("EquipUIManager.goBadgeWeapon", isWeak => DataHandler.GearOf(IdPreset.Weapon).Wear(isWeak ? IdPreset.Weapon + 1 : DataHandler.GetBestWeaponID()), () => MainUIManager.Instance.IsWeaponOpen(), true),
        ("EquipUIManager.goBadgeCostume", hasCopies => SetCopies(IdPreset.Costume, hasCopies), () => IsOpen("costumes"), true),
        ("ComradeUIManager.goBadge", isNew => DataHandler.bComradeNew = isNew, () => ComradeUIManager.Instance.IsOpen, true),
        ("RelicUIManager.goBadge", isNew => DataHandler.bRelicNew = isNew, () => IsOpen("relicShelf"), true),
        ("DungeonManager.goBadge", SetDungeons, () => MainUIManager.Instance.IsDungeonOpen(), false),
        ("ThemeDgManager.goBadge", hasTries => DataHandler.GetThemeDgPlayByIndex(0)!.join = hasTries ? 1 : 0, () => IsOpen("recycleList"), false),
        ("PveManager.goBadge", isFree => DataHandler.PlayRaid!.spawn = isFree ? 1 : 0, () => PveManager.Instance.IsOpenPveMain(), false),
        ("PvpManager.goBadge", isFree => DataHandler.PvpRecord!.joinFree = isFree ? 1 : 0, () => PvpManager.Instance.IsOpenPvpMain(), false),
        ("GachaUIManager.goBadge", SetDraws, () => MainUIManager.Instance.IsGachaOpen(), false),
        ("MailManager.goBadgeMail", SetLetter, () => IsOpen("MainUIManager.MailUI"), false),
        ("QuestManager.goBadgeAll", isDone => SetQuests(isDone ? eQuestRes.Attain : eQuestRes.Done), () => IsOpen("MainUIManager.QuestUI"), false),
        ("PassManager.goBadge", SetPasses, () => IsOpen("btnRewardGet"), false),
        ("ShopManager.goBadgePeerage[1]", SetBox, () => IsOpen("ShopManager.btnPeerageTaxBox"), false),
    ];

    [Fact]
    public void Each_dot_lights_for_a_reason_leads_to_it_and_goes()
    {
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        PlayedGame.Run(25);
        BattleUIManager.Instance.OffAutoBattle();
        LeaveAll();

        var faults = new List<string>();
        foreach (var (name, setReason, isThere, goesWhenSeen) in dots)
        {
            Array.ForEach(dots, dot => dot.SetReason(false));
            Check(false, "with nothing to do");
            setReason(true);
            Check(true, "with something to do");
            Scenes.Find(name)?.GetAbove<Button>()!.Click();
            PlayedGame.Run(2);
            if (!isThere())
            {
                faults.Add($"{name} leads elsewhere");
            }
            LeaveAll();
            Check(!goesWhenSeen, "after a look");
            setReason(false);
            Check(false, "when it was done");

            void Check(bool isLit, string when)
            {
                // A new day would ask the server.
                Enum.GetValues<Topic>().Where(static topic => topic is not (Topic.Day or Topic.Attendance)).ToList().ForEach(News.Tell);
                PlayedGame.Run(0.2);
                if (Scenes.Find(name) != null != isLit)
                {
                    faults.Add($"{name} is {(isLit ? "dark" : "lit")} {when}");
                }
            }
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Fact]
    public void Free_entries_call_after_every_start_of_the_same_day()
    {
        string[] calling = ["DungeonManager.goBadge", "ThemeDgManager.goBadge", "PveManager.goBadge", "PvpManager.goBadge"];
        for (var starts = 0; starts < 2; starts++)
        {
            game.Start();
            Storage.Saves.Set(Global.SAVE_AutoBoss, false);
            PlayedGame.Run(25);
            LeaveAll();
            Assert.Equal(calling, calling.Where(static dot => Scenes.Find(dot) != null));
            game.End();
        }
    }

    static void LeaveAll()
    {
        while (Monkey.AnswerBox() || Overlay.LeaveTopMost())
        {
            PlayedGame.Run(1);
        }
        PlayedGame.Run(3);
    }

    static bool IsOpen(string thing) => Scenes.Find(thing) != null;

    static void SetGold(bool isRich) => DataHandler.SetGold(isRich ? riches : 0, DataHandler.GoldUsed);

    static void SetPayable(bool isPayable)
    {
        var gear = DataHandler.GearOf(IdPreset.Weapon);
        gear.SetLevel(gear.Worn, isPayable ? 1 : gear.Kind.MaxLevel, 0);
        SetGold(isPayable);
    }

    static void SetCopies(int kind, bool areMany)
    {
        var gear = DataHandler.GearOf(kind);
        foreach (var row in gear.Table)
        {
            gear.Play(row.id)!.count = areMany && gear.Has(row.id) ? gear.Kind.ComposePrice : 0;
        }
    }

    static void SetDungeons(bool areFree)
    {
        foreach (var mode in new[] { BattleType.Tower, BattleType.GoldDg, BattleType.DiaDg, BattleType.EquipDg, BattleType.SoulDg, BattleType.ProteinDg, BattleType.RelicDg })
        {
            DungeonManager.Instance.Of(mode).Play.join = areFree ? 1 : 0;
        }
    }

    static void SetDraws(bool areFree)
    {
        var used = areFree ? 0 : 99;
        DataHandler.LoadPlayAd(new cPlayAd { gachaAdsWeapon = used, gachaAdsCostume = used, gachaAdsComrade = used, gachaAdsRelic = used });
    }

    static void SetLetter(bool isWaiting) => DataHandler.LoadMail(
        isWaiting ? [new dMail { id = "1", rewardType = eGoods.Dia, rewardValue = 1, expiredAt = TimeUtils.DT_Now.AddDays(1) }] : [], bserver: true);

    static void SetQuests(eQuestRes state)
    {
        foreach (var quest in DataHandler.QuestPlay!.datas.Values)
        {
            quest.cond = state;
        }
    }

    static void SetPasses(bool areWaiting)
    {
        DataHandler.PlayRecordDaily.killMonster = int.MaxValue / 2;
        foreach (var level in DataHandler.GetPassesPlay().Values.SelectMany(pass => pass.rewards ?? []))
        {
            level.freePass = areWaiting ? 1 : 2;
        }
    }

    static void SetBox(bool isFull)
    {
        var box = DataHandler.Shops.Single(row => row.shopType == eShopType.TaxBox && DataHandler.GetShopKey(eShopType.TaxBox, DataHandler.GetPeerageLevel(DataHandler.PlayData.peerage) - 1) == row.id);
        var limit = DataHandler.GetShopPlayLimit(box.id)!;
        (limit.buyCount, limit.refreshAt) = (isFull ? 0 : box.limitCount, TimeUtils.DT_Now.AddDays(1));
    }
}
