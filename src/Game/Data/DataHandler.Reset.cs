/*
 * Puts the static store back to empty so that the loaders can fill it again without a restart.
 * ResetAll runs one step each for tables, indexes, records, marks and rankings with duels. Row
 * lists become empty, so lookups in them find nothing, whereas Const and most play records become
 * null and must be loaded before code that reads them runs. A new static field that should not
 * outlive a reset has to be added to the matching step.
 */
using System.Collections;

namespace SpiltInk;

/// <summary>Forgets everything, for a new start within the same run.</summary>
public static partial class DataHandler
{
    /// <summary>Returns the store to its first state; companion presets and the raid keep theirs until the next load.</summary>
    public static void ResetAll()
    {
        // Of the raid it is the record PlayRaid that stays; its rows in RaidDiff are emptied with
        // the other tables.
        RecordSaves.IsClosed = false;
        ResetTables();
        ResetIndexes();
        ResetRecords();
        ResetMarks();
        ResetVersus();
    }

    static void ResetTables()
    {
        Const = null!;
        (Bgs, GachaLevels, GachaComradeLevels, GachaRate) = ([], [], [], null);
        (Attends, Peerages, Skins, CharAttacks, Skills, Muscles, Awakens) = ([], [], [], [], [], [], []);
        (Weapons, Costumes, Comrades, ComradeSkills, Relics) = ([], [], [], [], []);
        (Tower, GoldDg, DiaDg, EquipDg, SoulDg, ProteinDg, RelicDg) = (null!, null!, null!, null!, null!, null!, null!);
        (ThemeDgs, RaidDiff, Shops, Events) = ([], [], [], []);
        // Four nulls leave four empty quest lists, by the rule in LoadQuest.
        LoadQuest(null, null, null, null);
    }

    static void ResetIndexes()
    {
        // Entries left behind would spoil the next load: LoadShopPlay adds to ShopIds with TryAdd,
        // so an old id would keep its old position and its row would not be listed under its shop
        // type again.
        IDictionary[] indexes =
        [
            Monsters, Areas, Stages, Cartoons, CartoonAreaIndex, BgIds, PeerageIds, SkinIds, SkinsInShop, SkillIds, MuscleIds,
            AwakenIds, WeaponIds, CostumeIds, ComradeIds, ComradeSkillIds, RelicIds, DailyQuestIds, DailyQuestConds,
            WeeklyQuestIds, WeeklyQuestConds, AchieveIds, AchieveConds, MissionIds, MailIds, ShopIds, ShopPlays,
            ShopPlayLimits, dicShopType, dicShopPop, Passes, PassPlays, EventValues,
        ];
        foreach (var index in indexes)
        {
            index.Clear();
        }
        AreaTheme.Clear();
        EventOpens.Clear();
    }

    /// <summary>
    /// The null in QuestPlay matters to LoadQuestPlay, which would otherwise return early when it
    /// is given no records and keep the old ones.
    /// </summary>
    static void ResetRecords()
    {
        (PlayData, PlayGoods, PlayAd, PlayAttend) = (null!, null!, null!, new cPlayAttend());
        (PlayRecordDaily, PlayRecordWeekly, PlayRecordTotal, QuestPlay) = (null!, null!, null!, null!);
        (SkinPlay, SkillPlay, MusclePlay, WeaponPlay, CostumePlay) = (null!, null!, null!, null!, null!);
        (ComradePlay, RelicPlay) = (null!, null!);
        (TowerPlay, GoldDgPlay, DiaDgPlay, EquipDgPlay) = (null!, null!, null!, null!);
        (SoulDgPlay, ProteinDgPlay, RelicDgPlay, ThemeDgPlays, Mails) = (null!, null!, null!, [], []);
    }

    static void ResetMarks()
    {
        (bLoadLocalData, isOwnDevice, AreDropsNew) = (false, false, false);
        (bSkillNew, bSkillRein, bWeaponNew, bCostumeNew, bComradeNew, bRelicNew, bDgNew) = (false, false, false, false, false, false, false);
        (iSkillOpenIndex, iWeaponBestIndex, iCostumeBestIndex) = (0, 0, 0);
        (iWeaponComposeAvail, iCostumeComposeAvail) = (0, 0);
        (TowerMaxPlay, MailCount) = (0, 0);
    }

    static void ResetVersus()
    {
        (RankBattlePower, RankPVE, RankPVP, RankBridge) = (null, null, null, null);
        (PvpSys, PvpRecord, PvpMatches, pvpSpec) = (null, null, null, null);
        (BridgeSys, BridgeRecord) = (null, null);
        // The present moment counts as due at once, so nothing waits out an old time; LoadRank, by
        // contrast, sets a fetched ranking's time five minutes ahead.
        MailRefreshTime = TimeUtils.DT_Now;
        RankBPRefreshTime = RankPVERefreshTime = RankPVPRefreshTime = RankBridgeRefreshTime = TimeUtils.DT_Now;
        PvpRefreshTime = PvpMatchRefreshTime = BridgeRefreshTime = TimeUtils.DT_Now;
    }
}
