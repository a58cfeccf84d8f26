using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests.Bot;

/// <summary>A stage that was cleared: when, and what each road of growth multiplied the strength by.</summary>
internal sealed record Mark(int Area, int Stage, TimeSpan Played, int Day, IReadOnlyDictionary<string, double> Worths);

/// <summary>
/// Plays the whole game by its tables and rules, as a sensible person would: fights what he can beat, spends at once,
/// takes every free draw and every dungeon of the day. Amounts are doubles; nothing here hangs on the last digit.
/// </summary>
internal sealed partial class BotPlayer
{
    const double FirstDay = 2 * 3600;

    /// <summary>Hours of a day in which he is away: between two times of play, and over night.</summary>
    static readonly double[] Absences = [4, 18];

    /// <summary>Diamonds of a day that come whatever he does: attendance, and the week's quests by the day.</summary>
    const double DailyDiamonds = 300 + 230;
    const double QuestDiamonds = 400;
    const double TimeForQuests = 25 * 60;

    /// <summary>Reading and menus stretch the first half hour.</summary>
    const double Learning = 1800;
    const double LearningPace = 1.15;

    static readonly dSystemData System = new Tables().System;
    static readonly dConst Constants = System.constValues!;

    readonly Random random;
    readonly double secondsADay;
    readonly bool isCollector;
    readonly List<Mark> marks = [];
    double played;
    double leftToday;
    int day;
    int area = 1;
    int stage = 1;
    bool isDone;

    /// <param name="seed">Decides his luck.</param>
    /// <param name="minutesADay">Time that he plays from the second day on.</param>
    /// <param name="isCollector">He takes what achievements and the dungeon pass bring, too.</param>
    public BotPlayer(int seed, double minutesADay, bool isCollector = false)
    {
        this.isCollector = isCollector;
        random = new Random(seed);
        secondsADay = minutesADay * 60;
        weapons = new BotGear(System.sysWeapon!, GearKind.Weapon(Constants), random);
        costumes = new BotGear(System.sysCostume!, GearKind.Costume(Constants), random);
        Recount();
    }

    int Step => Curve.Step(area, stage);

    /// <summary>Seconds of the day's absences that are paid for: ranks make it more.</summary>
    double PaidAbsence => Absences.Sum(hours => Math.Min(hours * 3600, Constants.offlineMaxTime + effects.GetValueOrDefault(eEffectType.OfflineReward)));

    /// <summary>Plays until the last stage is cleared, or for so many days.</summary>
    public IReadOnlyList<Mark> Play(int days)
    {
        while (!isDone && day < days)
        {
            PlayDay();
        }

        return marks;
    }

    void PlayDay()
    {
        day++;
        leftToday = day == 1 ? FirstDay : secondsADay;
        diamonds += DailyDiamonds;
        if (day > 1)
        {
            gold += PaidAbsence / 60 * Constants.offlineReward * StageGold;
        }

        BeginDraws();
        Array.Clear(entries);
        TakeTaxBox();
        var begun = played;
        var hasQuests = false;
        while (leftToday > 0 && !isDone)
        {
            DrawForFree();
            VisitDungeons();
            Farm();
            SpendGold();
            if (CanBeatBoss)
            {
                BeatBoss();
                Spend();
            }

            if (!hasQuests && played - begun > TimeForQuests)
            {
                hasQuests = true;
                diamonds += QuestDiamonds;
            }
        }
    }

    bool IsReached(int atArea, int atStage) => Step >= Curve.Step(atArea, atStage);

    void Pass(double seconds)
    {
        var time = played < Learning ? seconds * LearningPace : seconds;
        played += time;
        leftToday -= time;
    }
}
