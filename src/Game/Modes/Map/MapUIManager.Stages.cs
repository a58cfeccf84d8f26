namespace SpiltInk;

/// <summary>The stages of an area, over the map or as the monster book, and the jump to one of them.</summary>
public partial class MapUIManager
{
    [Scene] readonly Overlay goStageChangePopup = null!;
    [Scene] readonly Overlay goMonsterPopup = null!;
    [Scene] readonly StageBook stageBook = null!;
    [Scene] readonly StageBook monsterBook = null!;

    public void SetStagesItem()
    {
        stageBook.Init();
        monsterBook.Init();
    }

    public void OpenMonsterUI() => monsterBook.Show(DataHandler.GetArea());

    public void OpenMonsterUIOfMap(int area)
    {
        stageBook.Show(area);
        StageChangePopupOnOff(true);
    }

    public void StageChangePopupOnOff(bool onoff)
    {
        if (onoff)
        {
            goStageChangePopup.Open();
        }
        else
        {
            goStageChangePopup.Drop();
        }
    }

    /// <summary>Closes the map or the book and moves the player to a stage that he may enter.</summary>
    public void GoToStage(int area, int stage)
    {
        var screen = goMonsterPopup.IsOpen ? goMonsterPopup : map;
        if ((area, stage) != (DataHandler.GetArea(), DataHandler.GetStage()) && DataHandler.IsEnterAreaStage(area, stage) && screen.Close())
        {
            BattleHandler.Instance.GoToWantArea(area, stage, DataHandler.GetClearArea(), DataHandler.GetClearStage());
        }
    }
}
