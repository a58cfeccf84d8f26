namespace SpiltInk;

/// <summary>The weapons among the gear.</summary>
internal sealed class WeaponFamily : GearFamily<dWeapon, cWeaponPlaySub>
{
    protected override dWeapon[] Rows => DataHandler.Weapons;
    protected override Dictionary<int, int> Ids => DataHandler.WeaponIds;
    protected override Dictionary<int, cWeaponPlaySub>? Plays => DataHandler.WeaponPlay?.datas;
    protected override GearKind Kind => GearKind.Weapon(DataHandler.Const);
    protected override int BestIndex { get => DataHandler.iWeaponBestIndex; set => DataHandler.iWeaponBestIndex = value; }
    protected override bool HasNewBest { get => DataHandler.bWeaponNew; set => DataHandler.bWeaponNew = value; }
    protected override int Compositions { get => DataHandler.iWeaponComposeAvail; set => DataHandler.iWeaponComposeAvail = value; }
    protected override int Worn { get => DataHandler.PlayData.weapon; set => DataHandler.PlayData.weapon = value; }
    protected override int Shown { get => DataHandler.PlayData.weaponView; set => DataHandler.PlayData.weaponView = value; }

    protected override GearConditions Conditions { get; } = new(
        eCondition.WeaponReinTry, eCondition.WeaponReinFail, eCondition.WeaponSet, eCondition.WeaponView);

    public override void Save()
    {
        DataHandler.WeaponPlay?.Save();
        News.Tell(Topic.Weapons);
    }

    protected override void PushStats(int key, int level) => BuffManager.Instance.SetWeaponAtk(Attack(key, level));
}
