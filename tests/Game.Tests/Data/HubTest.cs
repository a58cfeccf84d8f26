namespace SpiltInk.Tests;

/// <summary>Gives each test a data hub with empty tables and a new player, whose saves stay in memory, at noon of a Tuesday.</summary>
public abstract class HubTest : GameTest
{
    protected static readonly DateTime Noon = TimeUtils.ToUTCTime(new DateTime(2031, 3, 4, 12, 0, 0));

    /// <summary>A PNG of one pixel, as Base64.</summary>
    protected const string Pixel = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==";

    readonly Random dice = Time.Random;

    protected HubTest()
    {
        Storage.Open(null);
        TimeUtils.SetNetworkTime(Noon, true);
        DataHandler.ResetAll();
        (DataHandler.ComradeTotalLevel, DataHandler.ComradePresetPlay, DataHandler.ComradePresetPlaySub) = (0, [], []);
        DataHandler.PlayRaid = null;
        DataHandler.Const = new dConst();
        DataHandler.PlayData = new cPlay();
        DataHandler.PlayGoods = new cPlayGoods();
        DataHandler.PlayAd = new cPlayAd();
        DataHandler.PlayRecordDaily = new cPlayRecordDaily();
        DataHandler.PlayRecordWeekly = new cPlayRecordWeekly();
        DataHandler.PlayRecordTotal = new cPlayRecordTotal();
        DataHandler.QuestPlay = new cQuestPlay();
        (DataHandler.TowerPlay, DataHandler.GoldDgPlay, DataHandler.DiaDgPlay, DataHandler.EquipDgPlay) = (new(), new(), new(), new());
        (DataHandler.SoulDgPlay, DataHandler.ProteinDgPlay, DataHandler.RelicDgPlay) = (new(), new(), new());
        DataHandler.CharAttacks = [new dCharAttack { attack = 1000 }];
    }

    public override void Dispose()
    {
        Time.Random = dice;
        BuffManager.RemoveInstance();
        SingleManager.RemoveInstance();
        base.Dispose();
    }

    /// <summary>Lets every draw come out as the given number.</summary>
    protected static void Draw(int number) => Time.Random = new LoadedDice(number);

    /// <summary>A picture of one pixel.</summary>
    protected static Sprite Picture(string name) => Assets.FromBytes(name, Convert.FromBase64String(Pixel))!;

    /// <summary>Indexes a table as the loading of its play records does.</summary>
    protected static void Index(Dictionary<int, int> ids, IEnumerable<int> rows)
    {
        foreach (var id in rows)
        {
            ids.TryAdd(id, ids.Count);
        }
    }

    sealed class LoadedDice(int number) : Random
    {
        public override int Next(int maxValue) => number;
    }
}
