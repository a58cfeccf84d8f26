namespace SpiltInk;

/// <summary>Fills the parts with which dungeons and rivals are chosen: for a look at them.</summary>
public class ChoosingGallery : Component
{
    [Scene] readonly LevelPicker levels = null!;
    [Scene] readonly PartyBar party = null!;
    [Scene] readonly GoodsSimpleItem[] rewards = null!;
    [Scene] readonly FighterCard[] fighters = null!;

    protected override void Started()
    {
        // Opened by itself it has no tables yet, and without their rows items have no pictures.
        DataHandler.InitDataHandler();
        DataHandler.PlayData = new cPlay { clearArea = 5, clearStage = 1, peerage = DataHandler.Const.partyOpenPeerages[1] };
        levels.Open(1, 12, 7, level =>
        {
            levels.Title = $"Stufe {level}";
            levels.Line = "Empfohlene Kampfkraft: etwa 12,1 Mrd.";
        });
        DataHandler.LoadComradePresetPlay([new() { order = 1, isEnabled = true, party = [IdPreset.Comrade + 1, IdPreset.Comrade + 5, IdPreset.None] }]);
        party.Open(0);
        eGoods[] goods = [eGoods.Gold, eGoods.SoulStone, (eGoods)(IdPreset.Relic + 3), eGoods.None];
        for (var i = 0; i < rewards.Length; i++)
        {
            rewards[i].SetGoods(goods[i], BigInteger.Pow(12, i + 3));
        }
        fighters[0].Dress(IdPreset.Costume + 30, IdPreset.Weapon + 40, IdPreset.None);
        fighters[0].Write("Mirabella von Tintenfass", 8100000000, "12,482", 203110);
        fighters[1].Dress(IdPreset.Costume + 12, IdPreset.Weapon + 22, IdPreset.None);
        fighters[1].Write("Чернильница", 94000000, "Очки: 1 204");
    }
}
