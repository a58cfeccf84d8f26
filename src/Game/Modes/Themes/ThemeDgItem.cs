namespace SpiltInk;

/// <summary>A theme dungeon in the list: who helps there, until when it is open, and the player's points.</summary>
public class ThemeDgItem : ListCell
{
    [Scene] readonly Image imgPlace = null!;
    [Scene] readonly ItemFace imgIcon = null!;
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly Text txtLimit = null!;
    [Scene] readonly Text txtPoint = null!;
    [Scene] readonly SceneObject goReward = null!;

    public int Key { get; private set; } = -1;

    public void SetData(int key)
    {
        Key = key;
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        if (DataHandler.GetThemeDg(Key) is not { } theme || DataHandler.GetThemeDgPlay(Key) is not { } play)
        {
            return;
        }
        imgPlace.Sprite = Assets.Sprite(ThemeDgManager.PlaceOf(theme));
        imgIcon.Object.SetActive(theme.bonusComrades.Length > 0);
        if (theme.bonusComrades.Length > 0)
        {
            imgIcon.Show(theme.bonusComrades[0]);
        }
        txtTitle.Value = LocalizationText.GetText(theme.name);
        txtLimit.Value = FormatString.Until(TimeUtils.ToLocalTime(theme.endAt));
        txtPoint.Value = FormatString.Fill("{0:#,0}", play.point);
        goReward.SetActive(ThemeRules.Waiting(theme, play).Any());
    }

    public void BtnDetail() => ThemeDgManager.Instance.OpenThemeDgDetail(Key);
}
