namespace SpiltInk;

/// <summary>A question with two buttons and, when it costs something, the icon of the price's kind.</summary>
public class XemPp2Button : XemPp1Button
{
    [Scene(Optional = true)] readonly Text? txtTitle = null;
    [Scene] readonly Text txtBtnNo = null!;
    [Scene(Optional = true)] readonly SceneObject[] goGoods = [];
    [Scene] readonly Image imgYes = null!;
    [Scene] readonly Image imgNo = null!;

    /// <summary>The ground of the answer that is offered, of the other one, and of a yes that can't be taken back.</summary>
    [Scene] readonly Sprite[] sprAnswers = [];

    Action? actionBtnNo;

    protected override bool IsAnswerNeeded => base.IsAnswerNeeded || actionBtnNo != null;

    public void Open(string strmsg, string stryes, string strno, Action? actionyes, Action? actionno, bool bclose, int igoods, bool bgrave = false)
    {
        Open(strmsg, stryes, actionyes, bclose, 0);
        txtBtnNo.Value = strno;
        actionBtnNo = actionno;
        (imgYes.Sprite, imgNo.Sprite) = bgrave ? (sprAnswers.At(2), sprAnswers.At(0)) : (sprAnswers.At(0), sprAnswers.At(1));
        if (txtTitle != null)
        {
            txtTitle.Value = LocalizationText.GetText("all_confirm");
        }
        goGoods.ShowOnly(igoods);
    }

    public void BtnNoPressed() => Press(actionBtnNo);
}
