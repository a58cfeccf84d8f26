/*
 * Takes over the server's answer to a draw. Take first looks at the drawn items against what the
 * player owns, then updates level, records, goods and wallet, and at last hands a Drawn to Unfold.
 * The order matters, because whether an item is new can only be told before Add has run.
 */
namespace SpiltInk;

/// <summary>What the server has drawn becomes the player's, and is shown.</summary>
public partial class GachaUIManager
{
    void Take(DrawKind kind, dGachaReturn reply, bool isGift)
    {
        // Without a player or a result nothing is changed; Fail allows the next request and ends
        // repeating.
        if (reply is not { playUser: { } user, result: { } result })
        {
            Fail();
            return;
        }
        isAsking = false;
        // The spread fills the array here and now, so IsNew keeps its value when the items are
        // added below.
        DrawnItem[] items = [.. result.Select(DrawnItem.Of)];
        var souls = kind.Items == IdPreset.Comrade ? SoulStones(items) : 0;
        var isRaised = TakeLevel(kind, user);
        DataHandler.ReloadPlayRecord(reply.playRecordDaily, reply.playRecordWeekly, reply.playRecordTotal);
        DataHandler.AddPlayRecord(kind.Counted, items.Length);
        if (reply.isFree)
        {
            DataHandler.LoadPlayAd(reply.playAd);
        }
        if (!isGift || items.All(static item => item.IsNew))
        {
            // Asked for again, the tutorial's gift is only told of.
            Add(kind, result);
        }
        // After a free draw the wallet is taken over only for comrades, since known ones bring
        // soul stones.
        if (reply.playCurrency is { } goods && (!reply.isFree || kind.Items == IdPreset.Comrade))
        {
            DataHandler.SetGoods(goods, true);
        }
        if (isRaised)
        {
            SingleManager.Instance.SetUserData();
        }
        if (kind.Items == IdPreset.Comrade)
        {
            BuffManager.Instance.CalcBattlePower();
        }
        Unfold(new Drawn(kind, items, souls, reply.isFree));
    }

    /// <summary>True when drawing has earned a new level.</summary>
    static bool TakeLevel(DrawKind kind, cPlay user)
    {
        if (kind.Level == null)
        {
            return false;
        }
        var (player, before) = (DataHandler.PlayData, GachaLevel.Of(kind));
        // Level returns a reference, so this assignment writes into the player's own data. The old
        // level has to be read before it.
        kind.Level(player) = kind.Level(user);
        if (kind.Experience != null)
        {
            kind.Experience(player) = kind.Experience(user);
        }
        DataHandler.SavePlayData();
        return GachaLevel.Of(kind) != before;
    }

    static void Add(DrawKind kind, int[] items)
    {
        switch (kind.Items)
        {
            case IdPreset.Weapon: DataHandler.AddWeapon(items); break;
            case IdPreset.Costume: DataHandler.AddCostume(items); break;
            case IdPreset.Comrade: DataHandler.AddComrade(items); break;
            default: DataHandler.AddRelic(items); break;
        }
    }

    /// <summary>What known friends bring. The wallet can't tell: after a lost answer it may hold them already.</summary>
    static long SoulStones(DrawnItem[] items)
    {
        var met = new HashSet<int>();
        // The first copy of a new friend pays nothing, later copies in the same draw do. If new
        // friend 7 comes three times and known friend 9 once, two copies of 7 and the one of 9 are
        // paid for.
        var souls = items.Where(item => !item.IsNew || !met.Add(item.Id)).Sum(static item => (long)DataHandler.GetSellSoul(item.Id, 1));
        // An event value below 1 counts as 1, so it can't lessen the souls.
        return (long)EventRules.Times(souls, Math.Max(1, DataHandler.GetOpenEventValue(eEventType.SoulReward)));
    }
}
