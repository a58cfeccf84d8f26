namespace SpiltInk.Server;

/// <summary>
/// Gives a player whatever a reward names. Only gold is left out: the game alone counts it, and reports it together
/// with what it claims.
/// </summary>
internal static class Rewards
{
    /// <summary>Gives all rewards so many times over. Returns the items among them: a reply names those to the game, which adds them to its own.</summary>
    public static dItemCount[] Give(PlayerCall call, IEnumerable<dItemCount> rewards, int times = 1)
    {
        var items = new List<dItemCount>();
        foreach (var reward in rewards)
        {
            var amount = checked(reward.rewardValue * times);
            Give(call, (eGoods)reward.rewardType, amount);
            if (IsItem((eGoods)reward.rewardType))
            {
                items.Add(new dItemCount(reward.rewardType, amount));
            }
        }

        return [.. items];
    }

    /// <summary>Gives an amount of one kind of goods, or copies of the item with that id.</summary>
    /// <param name="call">The request of the player who gets it.</param>
    /// <param name="kind">The goods or the item.</param>
    /// <param name="amount">How much or how many.</param>
    /// <param name="soulFactor">What an event multiplies the soul stones of companions by that the player has already.</param>
    public static void Give(PlayerCall call, eGoods kind, BigInteger amount, double soulFactor = 1)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(amount);
        var user = call.Player.playUser;
        switch (kind)
        {
            case eGoods.Empty or eGoods.None or eGoods.Gold or eGoods.GoldRate: break;
            case eGoods.AdsA: user.adA = true; break;
            case eGoods.AdsB: user.adB = true; break;
            case eGoods.AdsC: user.ad = true; break;
            case var _ when Purse.Has(kind):
                var purse = new Purse(call.Wallet, kind);
                purse.Held = checked(purse.Held + (long)amount);
                break;
            default: GiveItem(call, (int)kind, checked((int)amount), soulFactor); break;
        }
    }

    /// <summary>Items have ids above all kinds of goods.</summary>
    static bool IsItem(eGoods kind) => kind > eGoods.AdsA;

    static void GiveItem(PlayerCall call, int id, int copies, double soulFactor)
    {
        var (player, tables) = (call.Player, call.Tables.System);
        if (copies == 0)
        {
            return;
        }

        switch (IdPreset.KindOf(id))
        {
            case IdPreset.Weapon when tables.sysWeapon!.Any(row => row.id == id):
                AddCopies(Entry(player.playWeapon, id, () => new cWeaponPlaySub(id)), copies);
                break;
            case IdPreset.Costume when tables.sysCostume!.Any(row => row.id == id):
                AddCopies(Entry(player.playCostume, id, () => new cCostumePlaySub(id)), copies);
                break;
            case IdPreset.Relic when tables.sysRelic!.Any(row => row.id == id):
                AddCopies(Entry(player.playRelic, id, () => new cRelicPlaySub(id)), copies);
                break;
            case IdPreset.Comrade when Array.Find(tables.sysComrade!, row => row.id == id) is { } row:
                var comrade = Entry(player.playComrade, id, () => new cComradePlaySub(id));
                var doubles = comrade.have ? copies : copies - 1;
                comrade.have = true;
                Give(call, eGoods.SoulStone, EventRules.Times((BigInteger)doubles * row.decomposeSoul, soulFactor));
                break;
            case IdPreset.Skin when tables.sysSkin!.Any(row => row.id == id):
                Entry(player.playSkin, id, () => new cSkinPlaySub(id));
                break;
            default: throw new ArgumentOutOfRangeException(nameof(id), id, "no such reward");
        }
    }

    static void AddCopies(GearPlaySub item, int copies) => GearRules.AddCopies(ref item.have, ref item.count, copies);

    /// <summary>What is owned under that id, new when there is nothing.</summary>
    public static T Entry<T>(IdCollection<T> owned, int id, Func<T> make)
        where T : IIdEntry
    {
        if (!owned.datas.TryGetValue(id, out var entry))
        {
            owned.datas.Add(id, entry = make());
        }

        return entry;
    }
}
