namespace SpiltInk;

/// <summary>A level of a pass with its two rewards.</summary>
public class PassRewardItem : ListCell
{
    [Scene] readonly Text txtPoint = null!;
    [Scene] readonly SceneObject goFill = null!;
    [Scene] readonly GoodsSimpleItem goodsFree = null!;
    [Scene] readonly GoodsSimpleItem goodsPaid = null!;
    [Scene] readonly Button btnGetFree = null!;
    [Scene] readonly Button btnGetPaid = null!;
    [Scene] readonly SceneObject goGetFree = null!;
    [Scene] readonly SceneObject goGetPaid = null!;
    [Scene] readonly SceneObject goGotFree = null!;
    [Scene] readonly SceneObject goGotPaid = null!;
    [Scene] readonly SceneObject goLockPaid = null!;

    PassLadder? ladder;

    /// <summary>The level's place in the ladder.</summary>
    public int Index { get; private set; } = -1;

    public void SetData(PassLadder passladder, int index)
    {
        (ladder, Index) = (passladder, index);
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        if (ladder?.Pass is not { } pass || pass.rewards.At(Index) is not { } row)
        {
            return;
        }
        var (play, count) = (DataHandler.GetPassPlay(pass.id), DataHandler.GetPassCount(pass));
        var marks = play?.rewards?.At(Index);
        txtPoint.Value = PassManager.CountText(pass, row.condValue);
        goFill.SetActive(count >= row.condValue);
        goodsFree.SetGoods(row.freeRewardType, row.freeRewardValue);
        goodsPaid.SetGoods(row.paidRewardType, row.paidRewardValue);
        goGetFree.SetActive(btnGetFree.Interactable = PassRules.IsWaiting(pass, play, Index, false, count));
        goGetPaid.SetActive(btnGetPaid.Interactable = PassRules.IsWaiting(pass, play, Index, true, count));
        goGotFree.SetActive(marks?.freePass == PassRules.Taken);
        goGotPaid.SetActive(marks?.paidPass == PassRules.Taken);
        goLockPaid.SetActive(play is not { isPaidPass: true });
    }

    public void BtnGetFree() => PassManager.Instance.GetReward(Index, false);

    public void BtnGetPaid() => PassManager.Instance.GetReward(Index, true);
}
