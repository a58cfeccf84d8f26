namespace SpiltInk.Server;

/// <summary>People of the storybook who fight whoever finds too few rivals among the players.</summary>
internal static class Travellers
{
    /// <summary>
    /// How strong each of five is, in hundredths of the player, and his points beside the player's. They are so far apart
    /// that daring pays: the weak ones bring coins, the strong ones points.
    /// </summary>
    public static readonly (int strength, int points)[] Places = [(80, -250), (90, -150), (100, 0), (110, 150), (125, 250)];

    static readonly string[] Names =
    [
        "Blotwick", "Smudgina", "Quillby", "Dogear", "Pagella", "Nibsworth", "Scribbo", "Foliette", "Margino", "Inkerella",
        "Bindle", "Papyra", "Dotterell", "Scrawla", "Commalot", "Rhymlet", "Vellumo", "Chaptra", "Foxmark", "Serifina",
        "Gluepot", "Epilo", "Ribbonia", "Umlauto", "Glossop", "Fablina", "Stanzo", "Creasel", "Stampina", "Wobblet",
    ];

    /// <summary>Whether one of them has the name, however it is written.</summary>
    public static bool Have(string name) => Names.Contains(name, StringComparer.OrdinalIgnoreCase);

    /// <summary>Five of them. What each wears hangs on his name, and is nothing that the player couldn't know.</summary>
    public static List<Rival> Draw(PlayerCall call)
    {
        var (tables, user) = (call.Tables.System, call.Player.playUser);
        var chosen = Enumerable.Range(0, Names.Length).ToArray();
        Random.Shared.Shuffle(chosen);
        return [.. Places.Zip(chosen, (place, name) => new Rival
        {
            strength = place.strength,
            card = new dPvpMatch
            {
                battleResult = eBattleResult.None,
                // Who comes again another day has not been fought yet.
                vsUserId = $"traveller {Guid.NewGuid():N}",
                playerName = Names[name],
                point = Math.Max(0, call.Player.duels.points + place.points),
                weaponView = Look(Array.ConvertAll(tables.sysWeapon!, row => row.id), user.weapon, name),
                costumeView = Look(Array.ConvertAll(tables.sysCostume!, row => row.id), user.costume, name),
                winCount = 20 + (name * 7),
                drawCount = name % 4,
                loseCount = 15 + (name * 5),
            },
        })];
    }

    /// <summary>The player's own values, made stronger or weaker.</summary>
    public static cPvpSpec Spec(dPvpMatch rival, cPvpSpec own, BigInteger part, BigInteger whole) => new()
    {
        weaponView = rival.weaponView,
        costumeView = rival.costumeView,
        battlePower = own.battlePower * part / whole,
        attack = BigInteger.Max(1, own.attack * part / whole),
        speed = own.speed,
        criticalPower = own.criticalPower,
        criticalRate = own.criticalRate,
        skillPowers = own.skillPowers,
        skillRates = own.skillRates,
        refreshAt = own.refreshAt,
    };

    static int Look(int[] items, int worn, int name) => items[name * 5 % Math.Min(items.Length, Array.IndexOf(items, worn) + 4)];
}
