using System.Collections;

namespace SpiltInk;

/// <summary>From the login to the loaded game scene: tables, player, downloads, scene.</summary>
public partial class IntroUIManager
{
    const string GameScene = "ZEL Scene";

    /// <summary>The share of the bar that shows the load itself; the rest takes a second, while unused assets are dropped.</summary>
    const float LoadShare = 0.8f;

    const int HeroAttack = 201001;

    [Scene] readonly SceneObject goBundle = null!;
    [Scene] readonly Text txtBundleTitle = null!;
    [Scene] readonly Text txtBundleInfo = null!;
    [Scene] readonly Text txtBtnDownload = null!;

    /// <summary>A new player has yet to see the prologue.</summary>
    bool bPrologue;

    /// <summary>Where nothing seemed to be missing, the download is offered only after it has failed.</summary>
    public void SetDownloadSize(long size) => txtBundleInfo.Value = size > 0
        ? FormatString.Text("intro_download_02", FormatString.FileSizeF1(size))
        : LocalizationText.GetText("error_unstablenetwork");

    public void OpOffBundleDownload(bool on) => goBundle.SetActive(on);

    public void StartDownload() => BundleManager.Instance.IntroDownload();

    /// <summary>Starts the prologue for a new player and hides the download.</summary>
    public void PrologueCheckAndStart()
    {
        if (bPrologue && PrologueUI.HasPages && DataHandler.GetReinLevel(HeroAttack) <= 1)
        {
            bPrologue = false;
            prologueUI.PrologueStart();
            psIntroParticle.Stop();
        }
        OpOffBundleDownload(false);
    }

    public void LoadGameScene() => StartRoutine(LoadingScene(GameScene));

    void PrepareDownload()
    {
        txtBundleTitle.Value = LocalizationText.GetText("all_guide");
        txtBtnDownload.Value = LocalizationText.GetText("intro_download_03");
    }

    void ActionLogin(pLoginReturn reply, pLoginData sent)
    {
        DataHandler.IsPlayedElsewhere = reply.isPlayedElsewhere;
        RequestTables();
    }

    void RequestTables()
    {
        txtMessage.Value = LocalizationText.GetText("msg_sysdata");
        SvConnectManager.Instance.RequestSvGet<dSystemData>(
            true, 2, UrlApi.GetUrl(UrlApi.System), tables => StartRoutine(LoadingSysData(tables)), _ => OfferRetry(RequestTables), bdatasave: false, blogin: true);
    }

    /// <summary>One table a frame, so that the screen keeps moving.</summary>
    IEnumerator LoadingSysData(dSystemData tables)
    {
        yield return null;
        foreach (var step in DataHandler.TableSteps(tables))
        {
            if (!TryStep(step))
            {
                OfferRetry(RequestTables);
                yield break;
            }
            yield return null;
        }
        SingleManager.Instance.LoadPurchaseDetailListAsync();
        RequestPlayer();
    }

    /// <summary>Data that make no sense must not leave the player on a screen that waits for ever.</summary>
    static bool TryStep(Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception error)
        {
            Log.Error("the data of the start can't be used", error);
            return false;
        }
    }

    void RequestPlayer()
    {
        txtMessage.Value = LocalizationText.GetText("msg_playdata");
        SvConnectManager.Instance.RequestKept(() => SvConnectManager.Instance.RequestSvGet<dPlayData>(
            true, 2, UrlApi.GetUrl(UrlApi.Play), ActionPlay, _ => OfferRetry(RequestPlayer), bdatasave: false, blogin: true));
    }

    void ActionPlay(dPlayData player)
    {
        if (player.playUser == null || player.playAttend == null)
        {
            OfferRetry(RequestPlayer);
            return;
        }
        StartRoutine(LoadingPlayData(player));
    }

    IEnumerator LoadingPlayData(dPlayData player)
    {
        Log.Info($"Check User : {player.playUser!.playerID}");
        foreach (var step in DataHandler.PlayerSteps(player))
        {
            if (!TryStep(step))
            {
                OfferRetry(RequestPlayer);
                yield break;
            }
            yield return null;
        }
        if (DataHandler.PlayData.playerName.Length == 0)
        {
            WelcomeNewPlayer();
        }
        else
        {
            WelcomeBack();
        }
    }

    void WelcomeNewPlayer()
    {
        bPrologue = true;
        txtMessage.Value = "";
        OpenPlayerName();
        SingleManager.Instance.RemoveLocalPush();
        Storage.Saves.Set(Global.SAVE_LocalPA, true);
        SingleManager.Instance.AddLocalPush();
    }

    void WelcomeBack()
    {
        if (!Storage.Saves.Get(Global.SAVE_LocalPA, false))
        {
            Storage.Saves.Set(Global.SAVE_LocalPA, true);
            SingleManager.Instance.AddLocalPush();
        }
        GoOn();
    }

    /// <summary>To the game scene, or first to the download.</summary>
    void GoOn()
    {
        if (BundleManager.Instance.bDownloadEnd)
        {
            PrologueCheckAndStart();
            BundleManager.Instance.Init();
        }
        else
        {
            OpOffBundleDownload(true);
        }
        txtMessage.Value = LocalizationText.GetText("msg_start");
    }

    IEnumerator LoadingScene(string scene)
    {
        yield return null;
        SingleManager.Instance.SetUserData();
        yield return null;
        while (prologueUI.IsPlaying())
        {
            yield return YieldInstructionCache.WaitForSeconds(0.5f);
        }
        yield return null;

        SetLoadingBar(true);
        var load = Scenes.Load(scene);
        load.MayActivate = false;
        while (load.Progress < LoadShare)
        {
            UpdateLoadingBar(load.Progress);
            yield return null;
        }
        Assets.Trim();
        // Later the game makes so little garbage that what building has left would stay for hours.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        for (var rest = 0f; loadingFill.FillAmount < 1; rest += Time.Delta)
        {
            UpdateLoadingBar(MathF.Min(1, LoadShare + (1 - LoadShare) * rest));
            yield return null;
        }
        load.MayActivate = true;
    }
}
