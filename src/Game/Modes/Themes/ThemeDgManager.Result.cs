namespace SpiltInk;

/// <summary>What a fight has brought, and the choice between another one and the way back.</summary>
public partial class ThemeDgManager
{
    [Scene] readonly Overlay goPnResult = null!;
    [Scene] readonly SceneObject groupResultWin = null!;
    [Scene] readonly SceneObject groupResultLose = null!;
    [Scene] readonly Text txtResultPoint = null!;
    [Scene] readonly Text txtResultBonus = null!;
    [Scene] readonly Text txtResultLoseDiff = null!;
    [Scene] readonly Text txtResultTry = null!;
    [Scene] readonly Button btnResultTry = null!;

    public void CloseResult()
    {
        goPnResult.Drop();
        OpenPanelBehind();
    }

    public void BtnRetry()
    {
        goPnResult.Drop();
        BtnThemeDgTry();
        if (BattleHandler.TypeChange == BattleType.Stage)
        {
            OpenPanelBehind();
        }
    }

    void ShowResult(pThemeDgFinishData run)
    {
        if (Chosen is not { } theme || ChosenPlay is not { } play)
        {
            ReturnToDetail();
            return;
        }
        groupResultWin.SetActive(run.clear);
        groupResultLose.SetActive(!run.clear);
        txtResultPoint.Value = $"{theme.diffs[run.diff - 1].rewardPoint + Bonus}";
        txtResultBonus.Value = FormatString.Text("themedg_bonus", Bonus);
        txtResultLoseDiff.Value = $"{LocalizationText.GetText("dungeon_level")} {run.diff}";
        txtResultTry.Value = FormatString.Text("themedg_try2", play.join, theme.joinMax);
        btnResultTry.Interactable = play.join > 0 && ThemeRules.IsOpen(theme, TimeUtils.DT_Now);
        Main.ClosePopup2ButtonNotice();
        goPnResult.OpenBehind();
    }
}
