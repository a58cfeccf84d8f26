namespace SpiltInk;

/// <summary>A card of a draw's result: it lies with its back up until it turns.</summary>
public class DrawnCard : Component
{
    const float TurnTime = 0.06f;

    [Scene] readonly GetGoodsUIItem item = null!;
    [Scene] readonly SceneObject back = null!;

    public void Lay(DrawnItem drawn)
    {
        item.Object.SetActive(false);
        item.SetData(drawn.Id, drawn.Grade, drawn.Star, IdPreset.KindOf(drawn.Id), drawn.IsNew);
        back.LocalScale = Vector3.One;
        back.SetActive(true);
        Object.SetActive(true);
    }

    public void Turn() => new Sequence(this)
        .Append(back.ScaleTo(new Vector3(0, 1, 1), TurnTime))
        .Call(ShowFace);

    void ShowFace()
    {
        back.SetActive(false);
        item.Object.SetActive(true);
        item.TweeningItem();
    }
}
