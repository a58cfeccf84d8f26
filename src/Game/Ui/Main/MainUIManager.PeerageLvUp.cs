namespace SpiltInk;

/// <summary>The banner of a new rank.</summary>
public partial class MainUIManager
{
    const float HiddenScale = 0.01f;

    /// <summary>The banner comes in the midst of quick clicks, which are not meant for it.</summary>
    const float Unheard = 0.4f;

    [Scene] readonly SceneObject goUpPeerage = null!;
    [Scene] readonly SceneObject trfUpPeeragePn = null!;
    [Scene] readonly CanvasGroup groupUpPeerage = null!;
    [Scene] readonly Image sprUpPeerage = null!;
    [Scene] readonly Text txtUpPeerage = null!;
    [Scene] readonly PerkList newPerks = null!;

    readonly LoadedPicture newRankPicture = new();

    public void ShowPeerageLvUp(int befpeerage, int aftpeerage)
    {
        SfxManager.Instance.ContentOpenSFXStart();
        OnOffCanvas_7(true);
        txtUpPeerage.Value = FormatString.Text("peerage_up", DataHandler.GetPeerageName(aftpeerage) ?? "");
        newPerks.Show(aftpeerage, former: befpeerage);
        newRankPicture.Load(EmblemOf(DataHandler.GetPeerage(aftpeerage)), sprUpPeerage);
        trfUpPeeragePn.LocalScale = new Vector3(HiddenScale);
        groupUpPeerage.Interactable = false;
        goUpPeerage.SetActive(true);
        ComradeUIManager.Instance.SetComradeOpen();
        new Sequence(goUpPeerage)
            .Wait(0.1f)
            .Call(() => PointerClickButtonVer_5(trfUpPeeragePn))
            .Wait(0.3f)
            .Call(() => PointerClickButtonVer_5(sprUpPeerage.Object))
            .Wait(Unheard)
            .Call(() => groupUpPeerage.Interactable = true);
    }

    public void ClosePeerageLvUp()
    {
        HideNewRank();
        TutorialManager.Instance.CheckSoulDgTuto();
        TutorialManager.Instance.CheckRelicDgTuto();
    }

    public void BtnPeerageShop()
    {
        SfxManager.Instance.BtnAllSFXStart();
        HideNewRank();
        OpenPeerageInfo();
    }

    void HideNewRank()
    {
        OnOffCanvas_7(false);
        goUpPeerage.SetActive(false);
        newRankPicture.Release();
        sprUpPeerage.Enabled = false;
    }
}
