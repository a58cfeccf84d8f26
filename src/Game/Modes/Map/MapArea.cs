namespace SpiltInk;

/// <summary>An area on the map: its landmark, and a mark that opens its stages.</summary>
public class MapArea : Component
{
    [Scene] readonly Color sketched = default;

    [Scene] readonly Image imgPlace = null!;
    [Scene] readonly Image imgMark = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Sprite canGo = null!;
    [Scene] readonly Sprite cantGo = null!;
    [Scene] readonly Sprite maxGo = null!;

    int area;

    public Vector3 HeroPlace => Object.LocalPosition + imgMark.Object.LocalPosition;

    public void OpenStages() => MapUIManager.Instance.OpenMonsterUIOfMap(area);

    public void Show(int number)
    {
        area = number;
        txtName.Value = LocalizationText.GetText($"map_area{area:000}");
        imgPlace.Sprite = Assets.Sprite($"map[area{area:000}]");
        var isOffered = area <= DataHandler.Const.maxArea;
        Get<Button>()!.Interactable = isOffered;
        imgMark.Sprite = !isOffered ? cantGo : area == DataHandler.GetClearArea() ? maxGo : canGo;
        imgPlace.Color = isOffered && DataHandler.IsEnterAreaStage(area, 1) ? Color.White : sketched;
    }

    public void Dim()
    {
        imgMark.Sprite = cantGo;
        imgPlace.Color = sketched;
    }

    public void Light()
    {
        imgMark.Sprite = canGo;
        imgPlace.Tint(Color.White, 0.6f);
        Get<Button>()!.Interactable = true;
    }
}
