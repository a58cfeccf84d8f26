namespace SpiltInk;

/// <summary>An event's banner: what it raises, until when, and the way there.</summary>
public class EventItem : ListCell
{
    [Scene] readonly Button btnBanner = null!;
    [Scene] readonly Image imgEvent = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Text txtDesc = null!;
    [Scene] readonly Text txtLimit = null!;

    dEvent? data;

    public void SetData(dEvent row)
    {
        data = row;
        btnBanner.Interactable = row.contentId is not (eMoveType.None or eMoveType.Default);
        txtName.Value = FormatString.Text(row.title, row.scale);
        txtDesc.Value = FormatString.Text(row.description, row.scale);
        txtLimit.Value = FormatString.GetTerm(row.repeat, row.startAt, row.endAt);
        imgEvent.Sprite = Assets.Sprite(EventPictures.Of(row));
        if (row.path.Length > 0)
        {
            SvConnectManager.Instance.RequestEventImage(row.path, picture => SetImage(row, picture));
        }
    }

    public void BtnBanner() => EventUIManager.Instance.MoveToEvent(data!.contentId);

    /// <summary>The event's own picture takes the place's stead, unless the banner shows another event by now.</summary>
    void SetImage(dEvent row, Sprite picture)
    {
        if (data == row)
        {
            imgEvent.Sprite = picture;
        }
    }
}
