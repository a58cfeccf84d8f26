using Inkwell;
using SpiltInk.Server;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Tells how some days of play went, beside what was planned: how far each one led, what it brought, and what there was to do where the road was barred.</summary>
sealed class Diary : Component
{
    /// <summary>A stage that took so many minutes was a wall.</summary>
    const float Wall = 30;

    /// <summary>Seconds between two looks at the red dots.</summary>
    const float LookTime = 3;

    /// <summary>Where the plan sees the player on the evening of each day.</summary>
    static readonly string[] plan = ["4-1", "5-1", "5-18", "6-8", "6-15", "7-17", "8-10", "9-1", "9-13", "10-4", "10-12", "10-19", "11-2", "11-7"];

    /// <summary>Minutes of play after which the plan sees him at some stages. The boss before the third one is the first wall.</summary>
    static readonly (RoadPoint Stage, float Minutes)[] milestones =
        [(new(1, 11), 4), (new(2, 1), 8), (new(2, 6), 11.5f), (new(3, 1), 46), (new(4, 1), 120), (new(5, 1), 174), (new(10, 1), 1020)];

    /// <summary>Red dots of the main screen, by what they tell of. Those of duels and quests say nothing here: he leaves some of these undone.</summary>
    static readonly (string Tells, string Dot)[] dots =
    [
        ("training", "ReinforceUIManager.goBadge"), ("weapons", "EquipUIManager.goBadgeWeapon"), ("costumes", "EquipUIManager.goBadgeCostume"),
        ("friends", "ComradeUIManager.goBadge"), ("relics", "RelicUIManager.goBadge"), ("draws", "GachaUIManager.goBadge"),
        ("dungeons", "DungeonManager.goBadge"), ("adventures", "ThemeDgManager.goBadge"),
    ];

    readonly HashSet<string> shown = [];
    readonly Dictionary<RoadPoint, float> reached = [];
    readonly List<string> walls = [];
    Dictionary<string, long> growth = [];
    RoadPoint stage;
    float seconds;

    /// <summary>Only time in which somebody plays counts.</summary>
    public bool IsOpen { get; set; }

    static Dictionary<string, long> Growth
    {
        get
        {
            var record = DataHandler.PlayRecordTotal;
            return new()
            {
                ["training"] = DataHandler.Skills.Sum(row => (long)DataHandler.GetReinLevel(row.id)),
                ["gear"] = record.reinWeapon + record.reinCostume + record.composeWeapon + record.composeCostume,
                ["draws"] = Draws,
                ["friends"] = record.reinComradeLv,
                ["muscles"] = DataHandler.GetAllMuscleLevel(),
                ["relics"] = record.reinRelic,
                ["dungeons"] = GameRun.Dungeons.Sum(play => play.clearCount),
            };
        }
    }

    static int Draws => DrawKind.All.Sum(kind => kind.Drawn(DataHandler.PlayRecordTotal));

    /// <summary>Writes the line of a day.</summary>
    public void Tell(int day)
    {
        var (player, dungeons) = (DataHandler.PlayData, GameRun.Dungeons);
        Console.WriteLine($"day {day,2}: {Name(new(player.area, player.stage)),5} (planned {plan[Math.Min(day, plan.Length) - 1],5})"
            + $", power {Global.BigIntString1(BuffManager.Instance.GetBattlePower()),7}"
            + $", missions {DataHandler.GetMissonLv(),2}, draws {Draws,4}"
            + $", dungeons {dungeons.Sum(play => play.clearCount),3} won {dungeons.Sum(play => play.failCount),2} lost"
            + $", left {DataHandler.Dia,5} diamonds {DataHandler.DgTicket,2} tickets {DataHandler.SoulStone,3} soul stones {DataHandler.Protein,3} protein {DataHandler.RelicStone,3} relic stones");
    }

    /// <summary>Says after how many minutes he got to the stages that are planned so, and names those that held him up, with what grew there meanwhile.</summary>
    public void TellPace()
    {
        foreach (var (stage, minutes) in milestones.Where(planned => planned.Minutes * 60 <= seconds || reached.ContainsKey(planned.Stage)))
        {
            Console.WriteLine($"{Name(stage)} after {(reached.TryGetValue(stage, out var taken) ? $"{taken:0.#}" : "-")} minutes (planned {minutes})");
        }
        walls.ForEach(Console.WriteLine);
    }

    protected override void Started()
    {
        CallEvery(1, 1, Note);
        CallEvery(LookTime, LookTime, () => shown.UnionWith(dots.Where(place => IsOpen && Scenes.Find(place.Dot) != null).Select(place => place.Tells)));
    }

    void Note()
    {
        if (!IsOpen)
        {
            return;
        }
        seconds++;
        if (DataHandler.PlayData is not { } player || MainUIManager.Present == null || stage == new RoadPoint(player.area, player.stage))
        {
            return;
        }
        var before = reached.GetValueOrDefault(stage, seconds / 60);
        var now = Growth;
        if (seconds / 60 - before > Wall)
        {
            walls.Add($"wall {Name(stage)}: {seconds / 60 - before:0} minutes, in which grew {string.Join(", ", now.Where(road => road.Value > growth[road.Key]).Select(road => $"{road.Key} +{road.Value - growth[road.Key]}"))}; dots showed {string.Join(", ", shown)}");
        }
        shown.Clear();
        (stage, growth) = (new(player.area, player.stage), now);
        reached.TryAdd(stage, seconds / 60);
    }

    static string Name(RoadPoint stage) => $"{stage.Area}-{stage.Stage}";
}
