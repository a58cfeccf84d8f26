/*
 * Collects the bot's diamonds and turns them into weapons, costumes, companions and relics.
 * Missions and achievements, like the fights and dungeons, add to the one balance; DrawForDiamonds
 * splits it into a budget for each kind and empties it. Free and paid draws both go through Draw,
 * whose running counts raise the draw level and feed the achievements. The numbers 0 to 3 stand
 * for the four kinds in all the arrays here, in the order of Shares.
 */
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests.Bot;

/// <content>Where the bot's diamonds come from, and the draws that they go to.</content>
internal sealed partial class BotPlayer
{
    /// <summary>Share of the diamonds for weapons, costumes, companions and relics.</summary>
    static readonly double[] Shares = [0.3, 0.3, 0.2, 0.2];
    static readonly dGachaRateReturn Rates = Draws.Rates();

    /// <summary>
    /// What is too little for a draw, or belongs to a kind that isn't open yet, stays here for
    /// later.
    /// </summary>
    readonly double[] budgets = new double[Shares.Length];
    readonly int[] drawn = new int[Shares.Length];
    readonly int[] freeDraws = new int[Shares.Length];
    /// <summary>
    /// In seconds of play, on the same clock as played.
    /// </summary>
    readonly double[] nextFreeDraw = new double[Shares.Length];
    /// <summary>
    /// The level of each achievement that is claimed next, counted from 1.
    /// </summary>
    readonly int[] achievements = [.. System.sysQuestAchieve!.Select(_ => 1)];
    double diamonds;
    int mission = 8;
    int kills;

    /// <summary>
    /// Sets the free draws back to their full number; until it has run, DrawForFree finds none
    /// left.
    /// </summary>
    void BeginDraws()
    {
        for (var kind = 0; kind < Shares.Length; kind++)
        {
            freeDraws[kind] = DrawKind.All[kind].Terms(Constants).FreeDraws;
        }
    }

    /// <summary>Free draws wait for one another on the first day; later on the day is long enough for all of them.</summary>
    void DrawForFree()
    {
        for (var kind = 0; kind < Shares.Length; kind++)
        {
            // An if and not a loop: one call makes at most one free draw of each kind, so the rest
            // need further calls.
            if (freeDraws[kind] > 0 && IsDrawOpen(kind) && played >= nextFreeDraw[kind])
            {
                freeDraws[kind]--;
                nextFreeDraw[kind] = day == 1 ? played + Constants.gachaAdsTime : 0;
                Draw(kind, kind < 2 ? 11 : 1);
                Spend();
            }
        }
    }

    void DrawForDiamonds()
    {
        for (var kind = 0; kind < Shares.Length; kind++)
        {
            budgets[kind] += diamonds * Shares[kind];
            // Companions have prices of their own; relics cost the same as weapons and costumes.
            var (one, eleven) = kind == 2 ? (Constants.gachaPriceComrade1, Constants.gachaPriceComrade11) : (Constants.gachaPriceWeapon1, Constants.gachaPriceWeapon11);
            while (IsDrawOpen(kind) && budgets[kind] >= one)
            {
                // Takes eleven as long as the budget allows and then single ones, so an open kind
                // ends with less than the price of one.
                var isEleven = budgets[kind] >= eleven;
                budgets[kind] -= isEleven ? eleven : one;
                Draw(kind, isEleven ? 11 : 1);
            }
        }

        // Only after the loop, because each kind takes its share of the same sum: 1000 diamonds
        // give 300, 300, 200 and 200.
        diamonds = 0;
    }

    bool IsDrawOpen(int kind) => kind switch
    {
        0 => IsReached(Constants.gachaAreaWeapon, Constants.gachaStageWeapon),
        1 => IsReached(Constants.gachaAreaCostume, Constants.gachaStageCostume),
        2 => IsReached(Constants.gachaAreaComrade, Constants.gachaStageComrade),
        _ => IsReached(Constants.gachaAreaRelic, Constants.gachaStageRelic),
    };

    void Draw(int kind, int count)
    {
        for (var i = 0; i < count; i++)
        {
            switch (kind)
            {
                case 0: weapons.Add(DrawRules.DrawGear(System.sysWeapon!, Rates.weaponRateLevels![GearLevel(kind)], random)); break;
                case 1: costumes.Add(DrawRules.DrawGear(System.sysCostume!, Rates.costumeRateLevels![GearLevel(kind)], random)); break;
                case 2: AddComrade(DrawRules.DrawComrade(System.sysComrade!, Rates.comradeRateLevels![DrawRules.Level(System.sysGachaComradeCount!, drawn[kind]) - 1], random)); break;
                default: AddRelic(DrawRules.DrawRelic(System.sysRelic!, Rates.relicRate!, random)); break;
            }
        }

        // Counted after the loop, so all draws of an eleven use the level that held before the
        // first of them.
        drawn[kind] += count;
    }

    /// <summary>
    /// Levels count from 1, the rate tables from 0.
    /// </summary>
    int GearLevel(int kind) => DrawRules.Level(System.sysGachaGearCount!, drawn[kind]) - 1;

    void AddComrade(int id)
    {
        var i = Array.FindIndex(System.sysComrade!, row => row.id == id);
        // Level 0 means not owned. This must come before the next line, which sets the level to 1:
        // a first copy gives no soul stones, while a further one gives them and leaves the level
        // as it is.
        soulStones += comrades[i] > 0 ? System.sysComrade![i].decomposeSoul : 0;
        comrades[i] = Math.Max(1, comrades[i]);
    }

    void AddRelic(int id)
    {
        var i = Array.FindIndex(System.sysRelic!, row => row.id == id);
        // Counts only spare copies: after two draws of a relic its level is 1 and one copy is
        // kept.
        relicCopies[i] += relics[i] > 0 ? 1 : 0;
        relics[i] = Math.Max(1, relics[i]);
    }

    void ClaimMissions()
    {
        // Claims in table order and stops at the first mission that isn't done, even if later ones
        // are. A stage is written as one number: 305 is area 3, stage 5.
        for (; mission < System.sysQuestMission!.Length && IsMissionDone(System.sysQuestMission[mission]); mission++)
        {
            diamonds += (double)System.sysQuestMission[mission].rewardValue;
        }
    }

    /// <summary>Whatever a mission asks for beside progress is done in passing.</summary>
    bool IsMissionDone(dQuest row) => row.condType switch
    {
        eCondition.StageClear => Curve.Step(row.condValue / 100, row.condValue % 100) < Step,
        eCondition.Peerage => System.sysPeerage![rank].id >= row.condValue,
        _ => true,
    };

    void ClaimAchievements()
    {
        for (var i = 0; i < achievements.Length; i++)
        {
            var row = System.sysQuestAchieve![i];
            // One call claims every level whose target has been reached, so a count that leaps
            // past several targets loses no reward. After the last one the level stands at maxLv +
            // 1, which ends the claims.
            for (; achievements[i] <= row.maxLv && Count(row.condType) >= QuestRules.AchieveTarget(row, achievements[i]); achievements[i]++)
            {
                diamonds += (double)QuestRules.AchieveReward(row, achievements[i]);
            }
        }
    }

    /// <summary>
    /// Partly counted and partly assumed: daily quests and weapon ads are taken as done in full
    /// each day. Play time is in whole minutes, so 150 seconds give 2. Conditions not named here
    /// count 0.
    /// </summary>
    int Count(eCondition condition) => condition switch
    {
        eCondition.MonsterKill => kills,
        eCondition.PlayTime => (int)played / 60,
        eCondition.EpicSucc => Step,
        eCondition.CharReinSucc => skills[0],
        eCondition.Skill1PowerReinSucc => skills[1],
        eCondition.WeaponReinSucc => weapons.Raised,
        eCondition.CostumeReinSucc => costumes.Raised,
        eCondition.WeaponCompose => weapons.Composed,
        eCondition.CostumeCompose => costumes.Composed,
        eCondition.GachaWeapon => drawn[0],
        eCondition.GachaCostume => drawn[1],
        eCondition.GachaComrade => drawn[2],
        eCondition.GachaRelic => drawn[3],
        eCondition.ComradeReinSucc => comrades.Sum(),
        eCondition.RelicReinSucc => relics.Sum(),
        eCondition.DgTowerSucc => towerLevel,
        eCondition.DgGoldSucc => IsReached(System.sysDgGold!.openArea, 1) ? day : 0,
        eCondition.CompDailyQuest => day * System.sysQuestDaily!.Length,
        eCondition.AdsShow => day * Constants.gachaAdsWeapon,
        _ => 0,
    };
}
