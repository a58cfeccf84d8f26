namespace SpiltInk;

/// <summary>A friend's card: his face, his level, and his place in the party on the screen.</summary>
public class ComradeItem : Component
{
    const float Lifted = 1.07f;

    [Scene] readonly SceneObject goCard = null!;
    [Scene] readonly ItemFace face = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Text txtReinforceLevel = null!;
    [Scene] readonly SceneObject goLevel = null!;
    [Scene] readonly SceneObject goNotHave = null!;
    [Scene] readonly SceneObject goEquiping = null!;
    [Scene] readonly Text txtPlace = null!;
    [Scene] readonly SceneObject imgSelectedFrame = null!;
    [Scene] readonly SceneObject imgGoodsNew = null!;

    /// <summary>The friend's id.</summary>
    public int Key { get; private set; } = IdPreset.None;

    static ComradeUIManager Friends => ComradeUIManager.Instance;

    public void SetData(dComrade comrade)
    {
        Key = comrade.id;
        txtName.Value = LocalizationText.GetText(comrade.name);
        RefreshCellView();
    }

    public void RefreshCellView()
    {
        if (Key == IdPreset.None)
        {
            return;
        }
        var (isMet, place, isChosen) = (DataHandler.GetComradeHave(Key), Friends.PlaceOf(Key), Friends.Chosen == Key);
        face.Show(Key, isMet);
        goLevel.SetActive(isMet);
        goNotHave.SetActive(!isMet);
        txtReinforceLevel.Value = FormatString.Fill("Lv.{0:#,0}", DataHandler.GetComradeLevel(Key));
        goEquiping.SetActive(place >= 0);
        txtPlace.Value = FormatString.Fill("{0}", place + 1);
        imgSelectedFrame.SetActive(isChosen);
        imgGoodsNew.SetActive(Friends.IsNewComrade(Key));
        goCard.LocalScale = new Vector3(isChosen && Friends.IsJoining ? Lifted : 1);
    }

    /// <summary>The face answers alone: the size of the whole card tells that the friend is lifted.</summary>
    public void SelectComradeItem()
    {
        Friends.SelectComrade(Key);
        MainUIManager.Present?.PointerClickButton(face.Object);
    }
}
