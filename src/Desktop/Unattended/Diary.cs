using Inkwell;
using SpiltInk.Server;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Tells how some days of play went, beside what was planned: how far each one led, what it brought, and what there was to do where the road was barred.</summary>
sealed class Diary : Component
{
    /// <summary>A stage that took so many minutes was a wall.</summary>
    const float Wall = 20;

    /// <summary>Where the plan sees the player on the evening of each day.</summary>
    static readonly string[] plan = ["4-1", "5-1", "5-18", "6-8", "6-15", "7-17", "8-10", "9-1", "9-13", "10-4", "10-12", "10-19", "11-2", "11-7"];

    /// <summary>Stages to which the first day's minutes are planned.</summary>
    static readonly (RoadPoint Stage, float Minutes)[] milestones = [(new(1, 11), 4), (new(2, 1), 8), (new(2, 6), 11.5f), (new(3, 1), 46), (new(4, 1), 120)];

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
        if (day == 1)
        {
            Console.WriteLine(string.Join(", ", milestones.Select(planned =>
                $"{Name(planned.Stage)} after {(reached.TryGetValue(planned.Stage, out var minutes) ? $"{minutes:0.0}" : "-")} ({planned.Minutes})")) + " minutes");
        }
        var (player, dungeons) = (DataHandler.PlayData, GameRun.Dungeons);
        Console.WriteLine($"day {day,2}: {Name(new(player.area, player.stage)),5} (planned {plan[Math.Min(day, plan.Length) - 1],5})"
            + $", power {Global.BigIntString1(BuffManager.Instance.GetBattlePower()),7}"
            + $", missions {DataHandler.GetMissonLv(),2}, draws {Draws,4}"
            + $", dungeons {dungeons.Sum(play => play.clearCount),3} won {dungeons.Sum(play => play.failCount),2} lost"
            + $", left {DataHandler.Dia,5} diamonds {DataHandler.DgTicket,2} tickets {DataHandler.SoulStone,3} soul stones {DataHandler.Protein,3} protein {DataHandler.RelicStone,3} relic stones");
    }

    /// <summary>Names the stages that held the player up, and what grew there meanwhile.</summary>
    public void TellWalls() => walls.ForEach(Console.WriteLine);

    protected override void Started() => CallEvery(1, 1, Note);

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
            walls.Add($"wall {Name(stage)}: {seconds / 60 - before:0} minutes, in which grew {string.Join(", ", now.Where(road => road.Value > growth[road.Key]).Select(road => $"{road.Key} +{road.Value - growth[road.Key]}"))}");
        }
        (stage, growth) = (new(player.area, player.stage), now);
        reached.TryAdd(stage, seconds / 60);
    }

    static string Name(RoadPoint stage) => $"{stage.Area}-{stage.Stage}";
}
