namespace SpiltInk.Server;

/// <summary>The weapons or the costumes: where their table, a player's items and his counts stand.</summary>
internal sealed record GearFamily
{
    public static readonly GearFamily Weapons = new()
    {
        Rows = tables => tables.sysWeapon!,
        Kind = GearKind.Weapon,
        Find = (player, id) => player.playWeapon.datas.GetValueOrDefault(id),
        Entry = (player, id) => Rewards.Entry(player.playWeapon, id, () => new cWeaponPlaySub(id)),
        Raised = record => ref record.reinWeapon,
        Composed = record => ref record.composeWeapon,
    };

    public static readonly GearFamily Costumes = new()
    {
        Rows = tables => tables.sysCostume!,
        Kind = GearKind.Costume,
        Find = (player, id) => player.playCostume.datas.GetValueOrDefault(id),
        Entry = (player, id) => Rewards.Entry(player.playCostume, id, () => new cCostumePlaySub(id)),
        Raised = record => ref record.reinCostume,
        Composed = record => ref record.composeCostume,
    };

    public required Func<dSystemData, GearRow[]> Rows { get; init; }

    public required Func<dConst, GearKind> Kind { get; init; }

    public required Func<PlayerState, int, GearPlaySub?> Find { get; init; }

    /// <summary>The player's item of that id, which is new when he has none.</summary>
    public required Func<PlayerState, int, GearPlaySub> Entry { get; init; }

    public required FieldOf<cPlayRecord, int> Raised { get; init; }

    public required FieldOf<cPlayRecord, int> Composed { get; init; }
}
