using System.Numerics;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>
/// Keeps its own account of the player's gold: what every fallen monster, every mission, letter and absence must have paid,
/// over starts and ends of the game.
/// </summary>
sealed class Ledger
{
    const int GoldForDiamonds = IdPreset.Shop + 101;

    static readonly string[] fieldNames = ["Stage Monster Pool", "Stage Boss Monster"];

    readonly SceneObject?[] fields = new SceneObject?[fieldNames.Length];
    readonly List<Monster> standing = [];
    BigInteger? owned;
    BigInteger factor;
    BigInteger offered;
    BigInteger promised;
    int mission;
    dMail[] posted = [];
    BigInteger reported;

    /// <summary>What claimed letters pay, and dungeons whose reports are answered: some are only at the next start.</summary>
    readonly List<BigInteger> won = [];

    /// <summary>What an earlier run claimed and the server confirms at the start.</summary>
    BigInteger confirmed;
    (BigInteger Plain, BigInteger ForVideo) boxed;
    int bought;

    /// <summary>Gold held and spent.</summary>
    static BigInteger Owned => DataHandler.Gold + DataHandler.GoldUsed;

    /// <summary>What a million is worth with the buffs of this moment.</summary>
    static BigInteger Factor => EventRules.Times(BuffManager.Instance.CalcAllGold(dConst.RateMax), Math.Max(1, DataHandler.GetOpenEventValue(eEventType.StageGold)));

    /// <summary>Compares what came in since the last time with what was due.</summary>
    public string? Check()
    {
        confirmed = BigInteger.Max(confirmed, DataHandler.GoldOfLostAnswers);
        if (SingleManager.B_PLAY && DataHandler.PlayGoods != null)
        {
            return Compare();
        }

        // The box is empty until somebody opens it again.
        posted = [];
        return null;
    }

    string? Compare()
    {
        var late = confirmed;
        confirmed = 0;

        // A buff may have begun or ended meanwhile, before or after the blow.
        var due = standing.Where(monster => monster.bDead).Aggregate(BigInteger.Zero, (sum, monster) => sum + monster.dropGold);
        var (least, most) = (due * BigInteger.Min(factor, Factor) / dConst.RateMax, due * BigInteger.Max(factor, Factor) / dConst.RateMax);
        var paid = Owned - (owned ?? Owned);
        Claim();
        var absence = OfflineManager.Present?.biGoldGet ?? 0;
        var taken = absence == 0 ? offered : 0;
        var onItsWay = SvConnectManager.Instance.Unanswered<pDgJoinFinishData>().Aggregate(BigInteger.Zero, static (sum, run) => sum + run.goldGet);
        if (onItsWay < reported)
        {
            won.Add(reported - onItsWay);
        }
        var box = (Boxed(DataHandler.Const.goldBoxReward), Boxed(DataHandler.Const.goldBoxRewardAds));
        var opened = box.Item1 == 0 ? boxed : default;
        (owned, factor, offered, reported, boxed) = (Owned, Factor, absence, onItsWay, box);
        var slack = standing.Capacity;
        Look();

        // Gold is bought at the worth of the moment in which it was asked for, which may be long ago.
        var isShopping = bought != (bought = DataHandler.GetShopTotalCount(GoldForDiamonds));
        if (isShopping && paid >= least - slack)
        {
            return null;
        }

        // A video doubles what an absence brings; a game that ended took the offer with it.
        BigInteger[] ways = [0, taken, taken * 2, opened.Plain, opened.ForVideo];
        if (ways.Any(IsDue))
        {
            return null;
        }
        if (late > 0 && IsDue(late))
        {
            won.Clear();
            promised = 0;
            return null;
        }
        if (won.Remove(won.Find(IsDue)))
        {
            return null;
        }
        if (IsDue(won.Aggregate(BigInteger.Zero, BigInteger.Add)))
        {
            won.Clear();
            return null;
        }
        if (promised > 0 && IsDue(promised))
        {
            promised = 0;
            return null;
        }
        return $"{paid} gold came in where {least} to {most} was due";

        bool IsDue(BigInteger way) => paid >= way + least - slack && paid <= way + most;
    }

    /// <summary>A claimed mission pays when the server has answered; one that was refused is there again.</summary>
    void Claim()
    {
        var current = DataHandler.GetMissonLv();
        promised += owned == null ? 0 : GoldOf(current) - GoldOf(mission);
        mission = current;

        // Letters pay when they leave the box; others may come in the same moment.
        var waiting = Array.FindAll(DataHandler.GetMails(), static mail => mail.rewardType is eGoods.Gold or eGoods.GoldRate);
        var opened = posted.ExceptBy(waiting.Select(static mail => mail.id), static mail => mail.id).Aggregate(BigInteger.Zero, static (sum, mail) => sum + mail.rewardValue);
        if (opened > 0)
        {
            won.Add(opened);
        }
        posted = waiting;
    }

    /// <summary>What all missions before this one pay.</summary>
    static BigInteger GoldOf(int mission) =>
        DataHandler.Missions.Take(mission).Where(row => row.rewardType == eGoods.Gold).Aggregate(BigInteger.Zero, (sum, row) => sum + row.rewardValue);

    static BigInteger Boxed(int rate) => SubUIManager.Present?.Payout(rate) ?? 0;

    /// <summary>Remembers who stands on the field.</summary>
    void Look()
    {
        standing.Clear();
        for (var i = 0; i < fields.Length; i++)
        {
            fields[i] = Life.Exists(fields[i]) ? fields[i] : Scenes.Find(fieldNames[i]);
            foreach (var thing in fields[i]?.Children ?? [])
            {
                if (thing.ActiveInScene && thing.Get<Monster>() is { bDead: false } monster)
                {
                    standing.Add(monster);
                }
            }
        }
    }
}
