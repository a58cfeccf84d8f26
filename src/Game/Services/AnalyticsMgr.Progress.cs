using System.Globalization;

namespace SpiltInk;

/// <summary>Events of the player's progress. Only milestones are told.</summary>
public static partial class AnalyticsMgr
{
    const int LastAttendDay = 10;

    static readonly int[] StageMilestones = [10, 20];

    static readonly int[] SkillMilestones =
    [
        100, 200, 300, 400, 500, 600, 700, 800, 900, 1000, 1500, 2000, 2500, 3000, 3500, 4000, 4500, 5000, 6000, 7000, 8000, 9000, 10000,
    ];

    static readonly Dictionary<int, string> SkillNames = new()
    {
        [201001] = "atk_pow_{0}",
        [201002] = "atk_spd_{0}",
        [201111] = "dragonpunch_rate_{0}",
        [201112] = "dragonpunch_pwr_{0}",
        [201121] = "lightningball_rate_{0}",
        [201122] = "lightningball_pwr_{0}",
        [201131] = "wagon_atk_rate_{0}",
        [201132] = "wagon_atk_pwr_{0}",
        [201141] = "ganadarapa_rate_{0}",
        [201142] = "ganadarapa_pwr_{0}",
        [201151] = "gofinger_rate_{0}",
        [201152] = "gofinger_pwr_{0}",
    };

    static readonly Dictionary<BattleType, string> DungeonNames = new()
    {
        [BattleType.Tower] = "ClearTowerDg{0}",
        [BattleType.GoldDg] = "ClearGoldDg{0}",
        [BattleType.DiaDg] = "ClearDiaDg{0}",
        [BattleType.SoulDg] = "ClearSoulDg{0}",
        [BattleType.ProteinDg] = "ClearProteinDg{0}",
        [BattleType.RelicDg] = "ClearRelicDg{0}",
    };

    static Dictionary<string, object> Rank => With("peerage", DataHandler.PlayData.peerage);

    static int PlayTime => DataHandler.PlayRecordTotal.playTime;

    /// <summary>Days of the first board alone.</summary>
    public static void EventAttend(int iclearcount, int iday)
    {
        if (iclearcount <= 0 && iday <= LastAttendDay)
        {
            var name = Format("checkin_d{0}", iday);
            ToEngine(name);
            ToApp(name);
            ToAttribution(name);
        }
    }

    public static void EventFirstClearStage(int iarea, int istage)
    {
        if (!StageMilestones.Contains(istage))
        {
            return;
        }
        string[] names = [Format("FirstClearStage{0}-{1}", iarea, istage), ThemeName(iarea, istage)];
        ToEngine(names[0]);
        foreach (var name in names)
        {
            ToApp(name, Rank);
        }
        foreach (var name in names)
        {
            ToAttribution(name, Place(iarea, istage));
        }
    }

    public static void EventClearStage(int iarea, int istage)
    {
        if (StageMilestones.Contains(istage))
        {
            var name = Format("ClearStage{0}-{1}", iarea, istage);
            ToEngine(name);
            ToApp(name, Rank);
            ToAttribution(name, Place(iarea, istage));
        }
    }

    public static void EventPeerage(int ipeeragelevel)
    {
        var name = Format("Peerage{0}", ipeeragelevel);
        ToEngine(name);
        ToApp(name, With("playtime", PlayTime));
        ToAttribution("af_level_achieved", new Dictionary<string, object> { ["af_level"] = Text(ipeeragelevel), ["playtime"] = Text(PlayTime) });
    }

    /// <summary>One reinforcement may pass several milestones.</summary>
    public static void EventSkillUp(int skillid, int iprevlevel, int ilevel)
    {
        if (!SkillNames.TryGetValue(skillid, out var format))
        {
            return;
        }
        foreach (var milestone in SkillMilestones.Where(milestone => iprevlevel < milestone && ilevel >= milestone))
        {
            var name = Format(format, milestone);
            ToEngine(name);
            ToAttribution(name, With("playtime", Text(PlayTime)));
        }
    }

    public static void EventClearDungeon(BattleType dgtype, int idiff)
    {
        if (DungeonNames.TryGetValue(dgtype, out var format))
        {
            var name = Format(format, idiff);
            ToEngine(name);
            ToApp(name, Rank);
            ToAttribution(name, With("peerage", Text(DataHandler.PlayData.peerage)));
        }
    }

    static string ThemeName(int area, int stage)
    {
        var (theme, place) = DataHandler.GetThemeArea(area);
        var format = theme switch
        {
            1 => "stage{0:00}_{1:00}",
            2 => "hell{0:00}_{1:00}",
            3 => "purgatory{0:00}_{1:00}",
            _ => "theme{2:00}_{0:00}_{1:00}",
        };
        return Format(format, place, stage, theme);
    }

    static Dictionary<string, object> Place(int area, int stage) => new() { ["area"] = Text(area), ["stage"] = Text(stage) };

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    static string Format(string format, params object[] values) => string.Format(CultureInfo.InvariantCulture, format, values);
}
