namespace SpiltInk;

/// <summary>The free draws: each kind has a few a day for a watched video, with a wait after each.</summary>
public partial class SubUIManager
{
    /// <summary>What the player has left of a kind's free draws today.</summary>
    public static int FreeDrawsLeft(DrawKind kind) =>
        Math.Max(0, kind.Terms(DataHandler.Const).FreeDraws - kind.Used(DataHandler.PlayAd));

    public static bool IsFreeDrawWaiting(DrawKind kind) => kind.ReadyAt(DataHandler.PlayAd) > TimeUtils.DT_Now;

    public static bool IsFreeDrawReady(int gachaNumber)
    {
        var kind = DrawKind.All[gachaNumber];
        return DataHandler.IsOpenGacha(gachaNumber) && FreeDrawsLeft(kind) > 0 && !IsFreeDrawWaiting(kind);
    }

    public void AskFreeDraw(int gachaNumber)
    {
        if (SvConnectManager.Instance.MayBegin() && IsFreeDrawReady(gachaNumber))
        {
            AskVideo(eGoodsGet.Gacha, () => GachaUIManager.Instance.DrawFree(gachaNumber));
        }
    }
}
