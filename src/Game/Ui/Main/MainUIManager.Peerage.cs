/*
 * Shows the player's rank and experience on the main screen, and any rank of the table in a panel.
 * The main screen follows PlayData.peerage, with iShownPeerage remembering what was last drawn so
 * that UpdatePeerage notices a change. The panel goes by iSelectedPeerageIndex: ShowOwnPeerage
 * sets it, TurnPage moves it, and ShowPage draws from it. Pictures are loaded through holders,
 * which have to be released when their images are no longer needed.
 */
namespace SpiltInk;

/// <summary>The player's rank on the main screen, and the panel that pages through all ranks.</summary>
public partial class MainUIManager
{
    /// <summary>The tint of a rank that the player has still to reach.</summary>
    static readonly Color Unreached = new(0.32f, 0.28f, 0.42f);

    [Scene] readonly Image imgMainPeerage = null!;
    [Scene] readonly Text txtMainPeerageLv = null!;
    [Scene] readonly Text txtMainPeerageName = null!;
    [Scene] readonly Slider sldMainPeerageExp = null!;

    [Scene] readonly Overlay goInfoPeerage = null!;
    [Scene] readonly Image imgInfoPeerage = null!;
    [Scene] readonly Image imgInfoPeerageExpCur = null!;
    [Scene] readonly Image imgInfoPeerageExpNext = null!;
    [Scene] readonly Slider sldInfoPeerageExp = null!;
    [Scene] readonly Text txtInfoPeerageExp = null!;
    [Scene] readonly Text txtInfoPeerageLv = null!;
    [Scene] readonly Text txtInfoPeerageName = null!;
    [Scene] readonly Text txtInfoPeerageEffectT = null!;
    [Scene] readonly PerkList infoPerks = null!;
    [Scene] readonly Image imgInfoPeerageTax = null!;

    /// <summary>
    /// Kept when the panel's pictures are released, since the main screen goes on showing it; only
    /// Destroyed lets it go.
    /// </summary>
    readonly LoadedPicture mainPicture = new();
    readonly LoadedPicture pagePicture = new();
    readonly LoadedPicture nextPicture = new();

    /// <summary>Place in the table of ranks of the one that the panel shows.</summary>
    int iSelectedPeerageIndex = -1;

    /// <summary>
    /// Starts at 0, so SetPeerage has to run before the first UpdatePeerage, as Init does;
    /// otherwise a loaded rank other than 0 would be celebrated as new.
    /// </summary>
    int iShownPeerage;

    /// <summary>Follows the player's rank, and celebrates a new one.</summary>
    public void UpdatePeerage()
    {
        // Read before SetPeerage overwrites iShownPeerage, because the banner compares the new
        // rank with the former one.
        var (before, now) = (iShownPeerage, DataHandler.PlayData.peerage);
        if (now != before)
        {
            SetPeerage(now);
            ShowPeerageLvUp(before, now);
        }
        // Outside the condition, as experience also grows without a new rank.
        SetPeerageExp();
    }

    public void SetPeerage(int peerage)
    {
        iShownPeerage = peerage;
        txtMainPeerageLv.Value = $"{DataHandler.GetPeerageLevel(peerage)}";
        txtMainPeerageName.Value = DataHandler.GetPeerageName(peerage) ?? "";
        // One loaded picture serves three images: the main screen, the current end of the panel's
        // bar, and the tax image.
        mainPicture.Load(PictureOf(DataHandler.GetPeerage(peerage)), imgMainPeerage, imgInfoPeerageExpCur, imgInfoPeerageTax);
    }

    public void SetPeerageExp() => sldMainPeerageExp.SetWithoutEvent(Progress().Share);

    public void OpenPeerageInfo() => goInfoPeerage.Open();

    public void ClosePeerageInfo() => goInfoPeerage.Close();

    public bool IsOpenPeerageInfo() => goInfoPeerage.IsOpen;

    /// <summary>Opens the panel at the player's own rank.</summary>
    public void ShowOwnPeerage()
    {
        // Levels count from 1 and places in the table from 0, so level 3 is index 2.
        iSelectedPeerageIndex = DataHandler.GetPeerageLevel(DataHandler.PlayData.peerage) - 1;
        // Draws the page alone. Progress, the next rank's picture and the shop item come from
        // RefreshPeerageInfo, which uses the index set here.
        ShowPage();
    }

    /// <summary>Shows the player's own progress anew; the page stays.</summary>
    public void RefreshPeerageInfo()
    {
        var (gained, span, share) = Progress();
        var next = DataHandler.GetNextPeerage(DataHandler.PlayData.peerage);
        sldInfoPeerageExp.SetWithoutEvent(share);
        txtInfoPeerageExp.Value = next == null ? "MAX" : FormatString.Fill("{0:#,0}/{1:#,0}", gained, span);
        // The last rank has no next one, so its own picture stands at the end of the bar.
        nextPicture.Load(PictureOf(next ?? DataHandler.GetPeerage(DataHandler.PlayData.peerage)), imgInfoPeerageExpNext);
        ShopManager.Instance.SetPeerageItem(iSelectedPeerageIndex);
    }

    public void PrevPeerageInfo() => TurnPage(-1);

    public void NextPeerageInfo() => TurnPage(1);

    public void ReleasePeerageInfo()
    {
        pagePicture.Release();
        nextPicture.Release();
    }

    protected override void Destroyed()
    {
        // Includes the banner's picture; a further LoadedPicture field has to join this list to be
        // released with the screen.
        foreach (var picture in (ReadOnlySpan<LoadedPicture>)[mainPicture, pagePicture, nextPicture, newRankPicture])
        {
            picture.Release();
        }
    }

    static string? PictureOf(dPeerage? rank) => rank == null ? null : $"PeeragePicture[{rank.path}]";

    /// <summary>The same, drawn for a place where it is shown large.</summary>
    static string? EmblemOf(dPeerage? rank) => rank == null ? null : $"PeerageEmblem[{rank.path}]";

    /// <summary>Experience within the player's rank; at the last one the bar is full.</summary>
    static (long Gained, long Span, float Share) Progress()
    {
        var gained = DataHandler.GetCurPeerageExp();
        var span = DataHandler.GetNextPeerageExp(DataHandler.PlayData.peerage);
        // A negative number from either call means a full bar. Otherwise 300 of 1200 gives 0.25;
        // without the cast the whole-number division would give 0.
        return (gained, span, gained < 0 || span < 0 ? 1 : (float)gained / span);
    }

    void TurnPage(int step)
    {
        var count = DataHandler.Peerages.Length;
        // Wraps at both ends. With 10 ranks, a step back from 0 gives (0 - 1 + 10) % 10 = 9, and a
        // step on from 9 gives 0. Adding count matters because % keeps a negative sign in C#.
        iSelectedPeerageIndex = (iSelectedPeerageIndex + step + count) % count;
        ShowPage();
        ShopManager.Instance.SetPeerageItem(iSelectedPeerageIndex);
    }

    void ShowPage()
    {
        // An index without a rank, such as the initial -1 may be, leaves the former page standing.
        if (DataHandler.GetPeerageByIndex(iSelectedPeerageIndex) is not { } rank)
        {
            return;
        }
        var name = LocalizationText.GetText(rank.name);
        txtInfoPeerageLv.Value = $"Lv.{iSelectedPeerageIndex + 1}";
        txtInfoPeerageName.Value = name;
        txtInfoPeerageEffectT.Value = FormatString.Text("peerage_effect", name);
        infoPerks.Show(rank.id, former: DataHandler.PlayData.peerage);
        // Compares ids and not places in the table, so ids have to rise with rank; the player's
        // own rank counts as reached.
        imgInfoPeerage.Color = DataHandler.PlayData.peerage < rank.id ? Unreached : Color.White;
        pagePicture.Load(EmblemOf(rank), imgInfoPeerage);
    }
}
