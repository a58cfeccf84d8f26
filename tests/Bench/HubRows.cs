using System.Numerics;
using Inkwell;
using SpiltInk;
using XemDataFormat;

namespace Bench;

/// <summary>What the data hub costs in steady play, without the screens that show its numbers.</summary>
public static class HubRows
{
    public static IEnumerable<Row> All =>
    [
        new("a kill in the hub, against bare writing", "times", () => Kills(Measure.AgainstWriting), Most: 3),
        new("a kill in the hub, bytes", "bytes", () => Kills((_, work) => Measure.Bytes(work, 1000)), Most: 2000),
    ];

    static double? Kills(Func<string, Action, double> measure)
    {
        var folder = Directory.CreateTempSubdirectory("bench");
        try
        {
            Engine.Reset();
            Scenes.StartEmpty();
            Storage.Open(folder.FullName);
            DataHandler.ResetAll();
            DataHandler.LoadQuest([Quest(1)], [Quest(2)], [Quest(3)], [Quest(4)]);
            DataHandler.InitDataHandler();
            DataHandler.InitPlayData();
            var gold = BigInteger.Pow(10, 40) / 7;
            return measure(folder.FullName, () =>
            {
                DataHandler.AddGold(eGoodsGet.Stage, gold);
                DataHandler.AddPlayRecord(eCondition.MonsterKill, 1);
            });
        }
        finally
        {
            DataHandler.ResetAll();
            Storage.Open(null);
            Engine.Reset();
            folder.Delete(true);
        }
    }

    static dQuest Quest(int id) => new() { id = id, condType = eCondition.MonsterKill, condValue = int.MaxValue, maxLv = 1 };
}
