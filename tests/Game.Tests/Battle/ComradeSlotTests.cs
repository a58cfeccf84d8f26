/*
 * Checks the companion slots of the battle screen: their cooldown gauges, automatic calls, and the
 * figures and icons that move between them. Fill puts a companion made by Template into a slot of
 * Main and registers the resulting figure with CreatureHandler, which keeps the cooldowns in a
 * static list. The screen draws its gauges from that list, and the tests read them back through
 * Part.
 */
namespace SpiltInk.Tests;

public sealed class ComradeSlotTests : ScreenTest
{
    const int Near = 340001;
    const int Far = 340006;

    public ComradeSlotTests()
    {
        DataHandler.LoadComradeSkill([new() { id = 1, reuseTime = 30, type = eSkillType.Active }, new() { id = 2, reuseTime = 30, type = eSkillType.Active }]);
        DataHandler.Comrades = [new() { id = Near, activeSkill = 1 }, new() { id = Far, activeSkill = 2 }];
        Index(DataHandler.ComradeIds, [Near, Far]);
    }

    [Fact]
    public void A_slot_counts_down_and_then_offers_its_skill()
    {
        Fill(0, Near);
        Assert.Equal((1f, "", false), Slot(0, 30));
        // The gauge shows the share of the 30 seconds still to wait, and the counter drops the
        // fraction, so 12.5 reads 12.
        Assert.Equal((12.5f / 30, "12", false), Slot(0, 12.5f));
        Assert.Equal((0f, "", true), Slot(0, 0));
        // An empty slot looks fully blocked and offers nothing, even with no time left.
        Assert.Equal((1f, "", false), Slot(1, 0));
    }

    [Theory]
    [InlineData(BattleType.Stage, true)]
    [InlineData(BattleType.BossStage, true)]
    [InlineData(BattleType.SoulDg, false)]
    [InlineData(BattleType.ProteinDg, false)]
    [InlineData(BattleType.Ready, false)]
    public void Automatic_companions_come_as_soon_as_they_may(BattleType mode, bool comes)
    {
        Fill(1, Far);
        SetMode(mode);
        Screen.OnAutoComradeBattle();
        // Ends the wait in the slots. Where the mode allows it the companion comes at once and his
        // 30 seconds start anew; elsewhere the cooldown stays at 0.
        CreatureHandler.FullComradeCooltime();

        Assert.Equal((comes, comes ? 30 : 0), (Main.IsActiveComrade(1), CreatureHandler.comradeCooltimeList[1]));
    }

    [Fact]
    public void A_companion_keeps_his_figure_when_he_changes_slots()
    {
        Fill(0, Near);
        var figure = Main.GetComradeGameObject(0);
        // The party names the same companion in places 0 and 2, so setting slot 2 has to move his
        // figure there and clear the icon of slot 0 instead of making a second figure.
        DataHandler.ComradePresetPlay = [new() { order = DataHandler.PlayData.comradePresetOrder, party = [Near, Far, Near] }];
        Main.SetComrade(Template(Near), 2, true);

        Assert.Same(figure, Main.GetComradeGameObject(2));
        Assert.Equal((false, true), (Icons[0].Enabled, Icons[2].Enabled));
        Main.UseActiveSkill(Near, 2);
        Assert.Equal((Screen.SetComradePosition(Near, 2), true), (figure!.LocalPosition, Main.IsActiveAllComrade()));
        // Setting no companion empties the slot and hides its icon.
        Main.SetComrade(null, 2, false);
        Assert.Equal((null, false), (Main.GetComradeGameObject(2), Icons[2].Enabled));
    }

    static Image[] Icons => Part<Image[]>("imgComradeIcons", Main);

    static void Fill(int slot, int id)
    {
        Main.SetComrade(Template(id), slot, false);
        CreatureHandler.SetComrade(Main.GetComradeGameObject(slot)!.Get<Comrade>(), slot);
    }

    static Comrade Template(int id)
    {
        var root = new SceneObject("template");
        // Switched off before its parts are added, so the template itself does not take part in
        // the scene.
        root.SetActive(false);
        var comrade = new Comrade { id = id, skeleton = root.Add<Skeleton>(), animator = root.Add<FigureController>() };
        root.Add(comrade);
        return comrade;
    }

    static (float Left, string Counter, bool IsReady) Slot(int slot, float seconds)
    {
        // Writes the seconds into the shared list and has the screen draw them. The controls are
        // looked up by field name, so renaming one of those fields breaks this at run time, not
        // when it is built.
        CreatureHandler.comradeCooltimeList[slot] = seconds;
        Main.ApplyComradeGauge(CreatureHandler.comradeCooltimeList);
        return (Part<Image[]>("imgComradeGauges", Main)[slot].FillAmount, Part<Text[]>("txtComradeCooltime", Main)[slot].Value, Part<Button[]>("btnComrades", Main)[slot].Enabled);
    }
}
