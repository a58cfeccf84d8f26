using System.Collections;
using Inkwell;

namespace SpiltInk.Desktop;

/// <summary>Plays on when nobody does: closes boxes, trains the hero, draws gear and raises it, takes friends along, visits the dungeons, through the operations of the game's buttons.</summary>
sealed partial class Bot : Component
{
    const float Rest = 2;
    const float OpeningTime = 0.8f;
    const float HoldTime = 1;

    /// <summary>No boss comes while he trains, so it has to be worth it.</summary>
    const int LevelsAtOnce = 6;

    public static void Start()
    {
        var thing = new SceneObject(nameof(Bot));
        Scenes.Keep(thing);
        thing.Add<Bot>();
        Newcomer.Start();
    }

    protected override void Started() => StartRoutine(Play());

    static IEnumerator Play()
    {
        var rest = new WaitForSeconds(Rest);
        while (true)
        {
            yield return rest;
            if (MainUIManager.IsNull() || CoverCamera.IsCoverOn() || TutorialManager.Instance.Asked != null || CloseBox())
            {
                continue;
            }
            if (BattleHandler.TypeNow == BattleType.Stage && !Overlay.LeaveTopMost())
            {
                yield return Grow();
            }
        }
    }

    /// <summary>What there is to do, the best first.</summary>
    static IEnumerator Grow() =>
        HasFriends ? MeetFriends()
        : FindDungeon() is { } dungeon ? Fight(dungeon)
        : FindDraw() is { } draw ? Draw(draw)
        : FindGear() is { } gear ? Dress(gear)
        : IsMuscleTrainable || IsAwakeningReady ? Strengthen()
        : FindRelic() is { } relic ? Raise(relic)
        : DataHandler.bSkillRein && DataHandler.IsOpenReinforceBtn() && !IsSaving && DataHandler.Gold >= LevelsAtOnce * AttackPrice ? Train()
        : Enumerable.Empty<object>().GetEnumerator();

    static bool CloseBox()
    {
        switch (Scenes.Find<XemPp1Button>())
        {
            case XemPp2Button question:
                question.BtnNoPressed();
                return true;
            case { } message:
                message.BtnYesPressed();
                return true;
            default:
                return false;
        }
    }

    /// <summary>Opens the training, holds the button of every card once, closes it.</summary>
    static IEnumerator Train()
    {
        MainUIManager.Instance.ReinforceOnOff(true);
        yield return new WaitForSeconds(OpeningTime);
        foreach (var card in Cards<OstrelReinforceItem>())
        {
            if (card.Object.GetAllBelow<Button>(withInactive: false).Find(button => button.Object.Name == "btnUnlock") is { } unlock)
            {
                unlock.Click();
            }
            else if (DataHandler.GetSkillUnlock(card.Key))
            {
                card.PointDownReinforceBtn();
                yield return new WaitForSeconds(HoldTime);
                card.PointUpReinforceBtn();
            }
        }
        MainUIManager.Instance.ReinforceOnOff(false);
    }

    static IEnumerable<T> Cards<T>()
        where T : ListCell =>
        Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<T>(withInactive: false)).Where(card => card.DataIndex >= 0);
}
