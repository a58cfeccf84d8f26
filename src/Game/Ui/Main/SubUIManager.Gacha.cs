namespace SpiltInk;

/// <summary>The free draws: each kind has a few a day for a watched video, with a wait after each.</summary>
public partial class SubUIManager
{
    /// <summary>What the player has left of a kind's free draws today.</summary>
    public static int FreeDrawsLeft(DrawKind kind) =>
        Math.Max(0, kind.Terms(DataHandler.Const).FreeDraws - kind.Used(DataHandler.PlayAd));

    public static bool IsFreeDrawWaiting(DrawKind kind) => kind.ReadyAt(DataHandler.PlayAd) > TimeUtils.DT_Now;

    /// <summary>Shows the video. One that was watched, but never answered by the server, counts still.</summary>
    public void AskFreeDraw(int gachaNumber)
    {
        var gacha = GachaUIManager.Instance;
        if (SvConnectManager.Instance.IsPaid(UrlApi.GetUrl(DrawKind.All[gachaNumber].Paths[^1])))
        {
            gacha.DrawFree(gachaNumber);
        }
        else if (DataHandler.IsOpenGacha(gachaNumber))
        {
            AskVideo(eGoodsGet.Gacha, () => gacha.DrawFree(gachaNumber));
        }
    }
}
