namespace SpiltInk;

/// <summary>The window in which copies of a relic are broken up; the stones that they yield fly to the others.</summary>
public class RelicDecompose : Component
{
    const float FlightTime = 0.5f;
    const float FlightGap = 0.07f;
    const float ResultTime = 1.5f;

    [Scene] readonly ItemFace face = null!;
    [Scene] readonly Text txtDecomposeRelicInfo = null!;
    [Scene] readonly Text txtDecomposeRelic = null!;
    [Scene] readonly Text txtDecomposeStone = null!;
    [Scene] readonly CountPicker picker = null!;

    [Scene] readonly SceneObject goWindow = null!;

    /// <summary>What is chosen, and in its place what it has yielded.</summary>
    [Scene] readonly SceneObject goDecomposePanel = null!;
    [Scene] readonly SceneObject goDecomposeResult = null!;
    [Scene] readonly Text txtDecomposeResultStone = null!;
    [Scene] readonly SceneObject[] stones = [];

    Sequence? result;

    /// <summary>The relic whose copies are chosen.</summary>
    public int Key { get; private set; }

    public void Open(int key)
    {
        Key = key;
        Turn(isDone: false);
        face.Show(key);
        txtDecomposeRelicInfo.Value = LocalizationText.GetText(DataHandler.GetRelic(key)!.name);
        picker.Open(() => DataHandler.GetRelicCount(Key), ShowCount);
        Get<Overlay>()!.Open();
        MainUIManager.Instance.PointerClickButtonVer_4(goWindow);
    }

    public void Confirm()
    {
        var problem = !DataHandler.GetRelicHave(Key) ? "msg_noitem" : DataHandler.GetRelicCount(Key) < picker.Count ? "msg_nomaterial" : null;
        if (problem != null)
        {
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText(problem));
            return;
        }
        RelicUIManager.Decompose(Key, picker.Count, ShowResult);
    }

    protected override void Hidden() => result?.Kill();

    static long YieldOf(int count) => RelicRules.Stones(DataHandler.Const, count, DataHandler.GetOpenEventValue(eEventType.RelicReward));

    void ShowCount(int count)
    {
        txtDecomposeRelic.Value = FormatString.Fill("{0:#,0}/{1:#,0}", count, DataHandler.GetRelicCount(Key));
        txtDecomposeStone.Value = FormatString.Fill("{0:#,0}", YieldOf(count));
    }

    /// <summary>The player may have closed the window meanwhile; he has his stones all the same.</summary>
    void ShowResult(pRelicDecomposeData broken)
    {
        if (!IsActive)
        {
            return;
        }
        SfxManager.Present?.RewardSuccessSFXStart();
        txtDecomposeResultStone.Value = FormatString.Text("all_soulstoneget", FormatString.Fill("{0:#,0}", YieldOf(broken.count)));
        Turn(isDone: true);
        MainUIManager.Instance.PointerClickButtonVer_4(goDecomposeResult);
        var balance = MainUIManager.Instance.BalanceOf(eGoods.RelicStone).Position;
        result = new Sequence(this);
        for (var i = 0; i < stones.Length; i++)
        {
            var stone = stones[i];
            result.Insert(0.3 + (i * FlightGap), stone.Move(balance, FlightTime).Ease(Ease.InSine)).InsertCall(0.3 + (i * FlightGap) + FlightTime, () => stone.SetActive(false));
        }
        result.InsertCall(ResultTime, () => Get<Overlay>()!.Close());
    }

    void Turn(bool isDone)
    {
        result?.Kill();
        goDecomposePanel.SetActive(!isDone);
        goDecomposeResult.SetActive(isDone);
        foreach (var stone in stones)
        {
            stone.Rect!.AnchoredPosition = Vector2.Zero;
            stone.SetActive(isDone);
        }
    }
}
