namespace SpiltInk;

/// <summary>The moment in which the fever begins: both heroes rush in over the battle and are gone again.</summary>
public class FeverShow : Component
{
    const float RushTime = 0.25f;
    const float HoldTime = 0.45f;

    [Scene] readonly CanvasGroup groupAll = null!;
    [Scene] readonly SceneObject rtrfOst = null!;
    [Scene] readonly SceneObject rtrfVelmora = null!;
    [Scene] readonly SceneObject rtrfWord = null!;

    Vector2 ostPlace;
    Vector2 velmoraPlace;

    protected override void Created() =>
        (ostPlace, velmoraPlace) = (rtrfOst.Rect!.AnchoredPosition, rtrfVelmora.Rect!.AnchoredPosition);

    protected override void Shown()
    {
        groupAll.Alpha = 0;
        rtrfOst.Rect!.AnchoredPosition = ostPlace - new Vector2(900, 0);
        rtrfVelmora.Rect!.AnchoredPosition = velmoraPlace + new Vector2(900, 0);
        rtrfWord.LocalScale = new Vector3(3);
        new Sequence(this)
            .Append(groupAll.Fade(1, 0.1f))
            .Join(rtrfOst.MoveAnchored(ostPlace, RushTime))
            .Join(rtrfVelmora.MoveAnchored(velmoraPlace, RushTime))
            .Insert(0.15, rtrfWord.ScaleTo(1, 0.15f))
            .Wait(HoldTime)
            .Append(groupAll.Fade(0, 0.15f))
            .Join(rtrfOst.MoveAnchoredX(ostPlace.X + 300, 0.15f))
            .Join(rtrfVelmora.MoveAnchoredX(velmoraPlace.X - 300, 0.15f))
            .Call(End, "end of the show");
    }

    void End()
    {
        Object.SetActive(false);
        BattleUIManager.Present?.FlashFade();
    }
}
