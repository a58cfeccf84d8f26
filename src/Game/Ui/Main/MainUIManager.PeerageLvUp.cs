/*
 * Announces a new rank: UpdatePeerage calls ShowPeerageLvUp, which fills the banner, opens it and
 * lets a sequence bring in the panel and then the emblem. The banner ignores input until the
 * sequence ends. It closes either into the tutorial checks or into the rank panel, and
 * ReleaseNewRank lets the emblem go.
 */
namespace SpiltInk;

/// <summary>The banner of a new rank.</summary>
public partial class MainUIManager
{
    const float HiddenScale = 0.01f;

    /// <summary>The banner comes in the midst of quick clicks, which are not meant for it.</summary>
    const float Unheard = 0.8f;

    [Scene] readonly Overlay goUpPeerage = null!;
    [Scene] readonly SceneObject trfUpPeeragePn = null!;
    [Scene] readonly CanvasGroup groupUpPeerage = null!;
    [Scene] readonly Image sprUpPeerage = null!;
    [Scene] readonly Text txtUpPeerage = null!;
    [Scene] readonly PerkList newPerks = null!;

    readonly LoadedPicture newRankPicture = new();

    public void ShowPeerageLvUp(int befpeerage, int aftpeerage)
    {
        SfxManager.Instance.ContentOpenSFXStart();
        txtUpPeerage.Value = FormatString.Text("peerage_up", DataHandler.GetPeerageName(aftpeerage) ?? "");
        newPerks.Show(aftpeerage, former: befpeerage);
        newRankPicture.Load(EmblemOf(DataHandler.GetPeerage(aftpeerage)), sprUpPeerage);
        trfUpPeeragePn.LocalScale = new Vector3(HiddenScale);
        // Switched on again by the sequence's last step, after waits of 0.1 + 0.3 + 0.8 = 1.2;
        // without that step the banner couldn't be clicked.
        groupUpPeerage.Interactable = false;
        goUpPeerage.OpenUnasked();
        ComradeUIManager.Instance.SetComradeOpen();
        new Sequence(goUpPeerage.Object)
            .Wait(0.1f)
            .Call(() => PointerClickButtonVer_5(trfUpPeeragePn))
            .Wait(0.3f)
            .Call(() => PointerClickButtonVer_5(sprUpPeerage.Object))
            .Wait(Unheard)
            .Call(() => groupUpPeerage.Interactable = true);
    }

    public void ClosePeerageLvUp()
    {
        goUpPeerage.Close();
        TutorialManager.Instance.CheckSoulDgTuto();
        TutorialManager.Instance.CheckRelicDgTuto();
    }

    public void BtnPeerageShop()
    {
        goUpPeerage.Close();
        OpenPeerageInfo();
    }

    public void ReleaseNewRank()
    {
        newRankPicture.Release();
        // The image is switched off along with its picture, so it doesn't go on drawing one that
        // has been released.
        sprUpPeerage.Enabled = false;
    }
}
