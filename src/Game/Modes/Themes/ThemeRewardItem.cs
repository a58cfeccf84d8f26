namespace SpiltInk;

/// <summary>A reward of the ladder with the points that it takes.</summary>
public class ThemeRewardItem : ListCell
{
    [Scene] readonly Text txtPoint = null!;
    [Scene] readonly SceneObject goFill = null!;
    [Scene] readonly GoodsSimpleItem goods = null!;
    [Scene] readonly Button btnGet = null!;
    [Scene] readonly SceneObject goGet = null!;
    [Scene] readonly SceneObject goGot = null!;

    ThemeLadder? ladder;
    int index = -1;

    public void SetData(ThemeLadder themeladder, int itemindex)
    {
        (ladder, index) = (themeladder, itemindex);
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        if (ladder?.Theme is not { } theme || theme.rewards.At(index) is not { } reward || DataHandler.GetThemeDgPlay(theme.id) is not { } play)
        {
            return;
        }
        txtPoint.Value = FormatString.Fill("{0:#,0}", reward.point);
        goFill.SetActive(play.point >= reward.point);
        goods.SetGoods(reward.rewardType, reward.rewardValue);
        goGot.SetActive(ThemeRules.IsTaken(play, index));
        goGet.SetActive(btnGet.Interactable = ThemeRules.Waiting(theme, play).Contains(index));
    }

    public void BtnGet() => ThemeDgManager.Instance.GetReward(index);
}
