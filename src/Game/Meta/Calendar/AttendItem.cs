namespace SpiltInk;

/// <summary>A door of the calendar: its day, what stood behind it, and a stamp once it is open.</summary>
public class AttendItem : Component
{
    const float FallTime = 0.2f;

    [Scene] readonly SceneObject goCover = null!;
    [Scene] readonly SceneObject rtrfStamp = null!;
    [Scene] readonly SceneObject goToday = null!;
    [Scene] readonly Image imgReward = null!;
    [Scene] readonly Text txtDay = null!;
    [Scene] readonly Text txtReward = null!;

    public void SetData(dAttend? data, bool bgot, bool isToday)
    {
        Object.SetActive(data != null);
        if (data == null)
        {
            return;
        }
        txtDay.Value = FormatString.Text("intro_attend_03", data.day);
        goToday.SetActive(isToday);
        SetGet(bgot);
        SetGoods(data.rewardType, data.rewardValue);
    }

    /// <summary>The stamp of the day that has just begun.</summary>
    public void ShowGet()
    {
        goCover.SetActive(false);
        rtrfStamp.LocalScale = new Vector3(2);
        rtrfStamp.ScaleTo(1, FallTime);
        CallIn(FallTime, Land);
    }

    void SetGet(bool bgot)
    {
        goCover.SetActive(bgot);
        rtrfStamp.SetActive(bgot);
    }

    void SetGoods(eGoods type, BigInteger value)
    {
        imgReward.Sprite = Global.GetGoodIcon(type);
        txtReward.Value = type switch
        {
            eGoods.Gold or eGoods.GoldRate => Global.BigIntString1(value),
            eGoods.Relic => "",
            _ => FormatString.Fill("{0:#,0}", value),
        };
    }

    void Land()
    {
        goCover.SetActive(true);
        SfxManager.Instance.TutorialUISFXStart();
    }
}
