namespace SpiltInk;

/// <summary>The costumes among the gear; they raise the gold earned besides.</summary>
internal sealed class CostumeFamily : GearFamily<dCostume, cCostumePlaySub>
{
    protected override dCostume[] Rows => DataHandler.Costumes;
    protected override Dictionary<int, int> Ids => DataHandler.CostumeIds;
    protected override Dictionary<int, cCostumePlaySub>? Plays => DataHandler.CostumePlay?.datas;
    protected override GearKind Kind => GearKind.Costume(DataHandler.Const);
    protected override int BestIndex { get => DataHandler.iCostumeBestIndex; set => DataHandler.iCostumeBestIndex = value; }
    protected override bool HasNewBest { get => DataHandler.bCostumeNew; set => DataHandler.bCostumeNew = value; }
    protected override int Compositions { get => DataHandler.iCostumeComposeAvail; set => DataHandler.iCostumeComposeAvail = value; }
    protected override int Worn { get => DataHandler.PlayData.costume; set => DataHandler.PlayData.costume = value; }
    protected override int Shown { get => DataHandler.PlayData.costumeView; set => DataHandler.PlayData.costumeView = value; }

    protected override GearConditions Conditions { get; } = new(
        eCondition.CostumeReinTry, eCondition.CostumeReinFail, eCondition.CostumeSet, eCondition.CostumeView);

    public long GoldBonus(int key, int level) =>
        Row(key) is { } row ? GearRules.GoldBonus(row, Kind, LevelOr(key, level)) : NeutralFactor;

    public override void Save()
    {
        DataHandler.CostumePlay?.Save();
        News.Tell(Topic.Costumes);
    }

    protected override void PushStats(int key, int level)
    {
        BuffManager.Instance.SetCostumeAtk(Attack(key, level));
        BuffManager.Instance.SetCostumeGold(GoldBonus(key, level));
    }
}
