namespace XemDataFormat;

/// <summary>Whether the player may enter a dungeon, and at what price.</summary>
public enum DungeonEntry
{
    /// <summary>The day's entries are used up.</summary>
    Closed = -1,

    /// <summary>The entry costs more tickets than the player holds.</summary>
    TooFewTickets = 0,
    Free = 1,
    Paid = 2,
}

/// <summary>Entries, levels and rewards of the tower and the six fixed dungeons.</summary>
public static class DungeonRules
{
    /// <summary>Tickets that the next entry costs once no free one is left; each further clear of the day adds a step.</summary>
    public static int TicketPrice(DungeonHeader dungeon, cDgPlay play) =>
        Math.Max(0, dungeon.joinIncTicket * (play.dailyClear - dungeon.joinFree + 1));

    public static bool IsDailyLimitReached(DungeonHeader dungeon, cDgPlay play) =>
        dungeon.joinMax > 0 && play.dailyClear >= dungeon.joinMax;

    /// <summary>How the next entry can be made with the tickets held.</summary>
    public static DungeonEntry NextEntry(DungeonHeader dungeon, cDgPlay play, long tickets)
    {
        if (IsDailyLimitReached(dungeon, play))
        {
            return DungeonEntry.Closed;
        }

        if (dungeon.joinFree < 0 || play.join >= 1)
        {
            return DungeonEntry.Free;
        }

        return tickets < TicketPrice(dungeon, play) ? DungeonEntry.TooFewTickets : DungeonEntry.Paid;
    }

    /// <summary>Takes the next entry, a free one as long as there are any. Returns the tickets to be paid.</summary>
    public static int TakeEntry(DungeonHeader dungeon, cDgPlay play)
    {
        if (dungeon.joinFree < 0)
        {
            return 0;
        }

        if (play.join < 1)
        {
            return TicketPrice(dungeon, play);
        }

        play.join--;
        return 0;
    }

    /// <summary>Counts a run; a skipped one is a won one, too.</summary>
    public static void CountRun(cDgPlay play, bool isWon, bool isSkipped)
    {
        Tally.Add(ref play.dailyTry, ref play.weeklyTry, ref play.tryCount);
        if (isWon)
        {
            Tally.Add(ref play.dailyClear, ref play.weeklyClear, ref play.clearCount);
        }
        else
        {
            Tally.Add(ref play.dailyFail, ref play.weeklyFail, ref play.failCount);
        }

        if (isSkipped)
        {
            Tally.Add(ref play.dailySkip, ref play.weeklySkip, ref play.skipCount);
        }
    }

    /// <summary>Highest cleared difficulty that can be played again, 1 when there is none.</summary>
    public static int LastCleared(int clearDiff, int levels) => clearDiff < 1 || clearDiff > levels ? 1 : clearDiff;

    /// <summary>Highest difficulty that may be entered.</summary>
    public static int LastAvailable(int clearDiff, int levels) => clearDiff >= levels ? levels : Math.Max(clearDiff, 0) + 1;

    /// <summary>Diamonds for having taken a share of the boss's hit points.</summary>
    public static int DiamondReward(dDiaDg dungeon, dDiaDgDiff level, float share)
    {
        var step = Array.FindIndex(dungeon.rewardSteps, end => end > share);
        return step < 0 || step >= dungeon.rewardRates.Length ? 0 : (int)(dungeon.rewardRates[step] * (int)level.rewardValue);
    }

    /// <summary>Protein for a run that went through the levels up to this one, of which it did a part in millionths. Whole levels count.</summary>
    public static long ProteinReward(dProteinDg dungeon, int diff, int rate)
    {
        var cleared = rate >= dConst.RateMax ? diff : diff - 1;
        return cleared < 1 ? 0 : dungeon.diffs[cleared - 1].rewardValue;
    }
}
