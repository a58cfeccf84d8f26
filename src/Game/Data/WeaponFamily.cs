/*
 * Points the shared gear logic at the weapon tables, records and flags in DataHandler, and passes
 * the worn weapon's attack on to the buff manager. It keeps no player state itself: tables,
 * records and flags are read from DataHandler anew at each use, so replaced ones are seen at once.
 */
namespace SpiltInk;

/// <summary>The weapons among the gear.</summary>
internal sealed class WeaponFamily : GearFamily<dWeapon, cWeaponPlaySub>
{
    protected override dWeapon[] Rows => DataHandler.Weapons;
    protected override Dictionary<int, int> Ids => DataHandler.WeaponIds;
    /// <summary>
    /// Null while there are no weapon records; Play then finds nothing, and changes that need a
    /// record are refused.
    /// </summary>
    protected override Dictionary<int, cWeaponPlaySub>? Plays => DataHandler.WeaponPlay?.datas;
    public override GearKind Kind => GearKind.Weapon(DataHandler.Const);
    public override int BestIndex { get => DataHandler.iWeaponBestIndex; protected set => DataHandler.iWeaponBestIndex = value; }
    public override bool HasNewBest { get => DataHandler.bWeaponNew; set => DataHandler.bWeaponNew = value; }
    public override int Compositions { get => DataHandler.iWeaponComposeAvail; protected set => DataHandler.iWeaponComposeAvail = value; }
    public override int Worn { get => DataHandler.PlayData.weapon; protected set => DataHandler.PlayData.weapon = value; }
    public override int Shown { get => DataHandler.PlayData.weaponView; protected set => DataHandler.PlayData.weaponView = value; }

    protected override Topic Topic => Topic.Weapons;

    protected override GearConditions Conditions { get; } = new(
        eCondition.WeaponReinTry, eCondition.WeaponReinFail, eCondition.WeaponSet, eCondition.WeaponView);

    protected override void SaveFile() => DataHandler.WeaponPlay?.Save();

    /// <summary>
    /// The buff manager gets the attack factor that Attack works out, not the level.
    /// </summary>
    protected override void PushStats(int key, int level) => BuffManager.Instance.SetWeaponAtk(Attack(key, level));
}
