/*
 * Plugs the costumes into GearFamily, which works on whatever table, play data and counters the
 * overrides hand it. Nothing is copied here: the properties read and write DataHandler and its
 * PlayData directly, so both always see the same state. Costumes add a gold bonus, which PushStats
 * passes to BuffManager together with the attack.
 */
namespace SpiltInk;

/// <summary>The costumes among the gear; they raise the gold earned besides.</summary>
internal sealed class CostumeFamily : GearFamily<dCostume, cCostumePlaySub>
{
    protected override dCostume[] Rows => DataHandler.Costumes;
    protected override Dictionary<int, int> Ids => DataHandler.CostumeIds;
    /// <summary>
    /// Null as long as no costume play data is loaded; SaveFile then does nothing as well.
    /// </summary>
    protected override Dictionary<int, cCostumePlaySub>? Plays => DataHandler.CostumePlay?.datas;
    public override GearKind Kind => GearKind.Costume(DataHandler.Const);
    public override int BestIndex { get => DataHandler.iCostumeBestIndex; protected set => DataHandler.iCostumeBestIndex = value; }
    public override bool HasNewBest { get => DataHandler.bCostumeNew; set => DataHandler.bCostumeNew = value; }
    public override int Compositions { get => DataHandler.iCostumeComposeAvail; protected set => DataHandler.iCostumeComposeAvail = value; }
    public override int Worn { get => DataHandler.PlayData.costume; protected set => DataHandler.PlayData.costume = value; }
    public override int Shown { get => DataHandler.PlayData.costumeView; protected set => DataHandler.PlayData.costumeView = value; }

    protected override Topic Topic => Topic.Costumes;

    protected override GearConditions Conditions { get; } = new(
        eCondition.CostumeReinTry, eCondition.CostumeReinFail, eCondition.CostumeSet, eCondition.CostumeView);

    /// <summary>
    /// A key without a row gives NeutralFactor; otherwise LevelOr settles which level counts.
    /// </summary>
    public override long GoldBonus(int key, int level) =>
        Row(key) is { } row ? GearRules.GoldBonus(row, Kind, LevelOr(key, level)) : NeutralFactor;

    protected override void SaveFile() => DataHandler.CostumePlay?.Save();

    /// <summary>
    /// Both values must be pushed for the same key and level, or the buffs would mix two costumes.
    /// </summary>
    protected override void PushStats(int key, int level)
    {
        BuffManager.Instance.SetCostumeAtk(Attack(key, level));
        BuffManager.Instance.SetCostumeGold(GoldBonus(key, level));
    }
}
