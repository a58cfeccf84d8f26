namespace SpiltInk;

/// <summary>What stands on a dungeon's result. The face of a won run has room for the reward, that of a lost one for the explanation.</summary>
public class DungeonFace : Component
{
    [Scene(Optional = true)] readonly GoodsSimpleItem? reward = null;
    [Scene(Optional = true)] readonly Text? txtReward = null;
    [Scene(Optional = true)] readonly Text? txtTimes = null;
    [Scene(Optional = true)] readonly Text? txtExplanation = null;
    [Scene(Optional = true)] readonly Slider? sldShare = null;
    [Scene(Optional = true)] readonly Image? imgTarget = null;
    [Scene] readonly SceneObject[] goLines = null!;
    [Scene] readonly Text[] txtNames = null!;
    [Scene] readonly Text[] txtValues = null!;

    public void Show(DungeonNote note)
    {
        reward?.SetGoods(note.Reward.Kind, note.Reward.Amount);
        txtReward?.Value = Global.GetGoodsName(note.Reward.Kind);
        txtTimes?.Object.SetActive(note.Times > 1);
        txtTimes?.Value = FormatString.Fill("x{0:0.##}", note.Times);
        txtExplanation?.Value = note.Explanation;
        sldShare?.Object.SetActive(note.Share != null);
        sldShare?.SetWithoutEvent(note.Share ?? 0);
        imgTarget?.Object.SetActive(note.Picture.Length > 0);
        if (note.Picture.Length > 0)
        {
            imgTarget?.Sprite = Assets.Sprite(note.Picture);
        }
        for (var i = 0; i < goLines.Length; i++)
        {
            goLines[i].SetActive(i < note.Lines.Count);
            (txtNames[i].Value, txtValues[i].Value) = i < note.Lines.Count ? note.Lines[i] : ("", "");
        }
    }
}
