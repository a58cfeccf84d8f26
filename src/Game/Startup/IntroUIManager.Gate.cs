/*
 * Decides whether this app may go on to the login. CheckVersion asks the server for a dGame, and
 * ActionCheckVer tests it in turn: maintenance, an app too old, an app newer than the live range,
 * and only then CheckAppStatus. ResultAppStatus takes a status and either stops at a notice or
 * starts the login type check and the ban word request. A failed version request goes to
 * OfferRetry, which the later loading steps share.
 */
using System.Globalization;

namespace SpiltInk;

/// <summary>The gate before the login: version, maintenance, and what the platform says of the app.</summary>
public partial class IntroUIManager
{
    /// <summary>Addresses for a game that is newer than every live one; settings.</summary>
    public static string DevelopmentApi { get; set; } = "";

    public static string DevelopmentAssets { get; set; } = "";

    void CheckVersion()
    {
        txtMessage.Value = LocalizationText.GetText("msg_version");
        SvConnectManager.Instance.RequestSvGet<dGame>(
            true, 2, UrlApi.GetUrl(UrlApi.GameVer), ActionCheckVer, ActionCheckVerFail, bdatasave: false, blogin: false);
    }

    void ActionCheckVer(dGame game)
    {
        // Set before the tests, since OpenInspectPopup compares TimeUtils.DT_Now with times from
        // this same reply.
        TimeUtils.SetNetworkTime(game.serverTime, true);
        AnalyticsMgr.EventCheckGameVer();
        if (game.isUpdate)
        {
            OpenInspectPopup(game.updateStartAt, game.updateEndAt);
            return;
        }
        SingleManager.B_CCheck = game.aosCouponMax >= Global.CCheck;
        Log.Info($"Check game version : {Global.GameVer} / {game.aosMin} / {game.aosMax} : {Global.CCheck} ({game.aosCouponMax}, {game.iosCouponMax}, {game.oneCouponMax})");
        // With aosMin 12 and aosMax 15, version 11 stops here, 12 to 15 pass both tests, and 16
        // goes on with the development addresses.
        if (game.aosMin > Global.GameVer)
        {
            var message = txtMessage.Value = LocalizationText.GetText("error_update");
            OpenPopup1Button(message, SingleManager.UpdateText, SingleManager.GameUpdate, bclose: false);
            return;
        }
        // There is no return: a newer app still reaches CheckAppStatus, but both prefixes are
        // replaced before UpdateDownloadUrl and the requests that follow.
        if (game.aosMax < Global.GameVer)
        {
            (UrlApi.PreUrl, UrlAsset.PreUrl) = (DevelopmentApi, DevelopmentAssets);
            BundleManager.Instance.UpdateDownloadUrl();
            Log.Info($"development servers: {UrlApi.PreUrl} {UrlAsset.PreUrl}");
        }
        SingleManager.Instance.CheckAppStatus();
    }

    void ActionCheckVerFail(SvError error) => OfferRetry(CheckVersion);

    public void ResultAppStatus(eAppStatus status)
    {
        Log.Info($"ResultAppStatus : {status}");
        switch (status)
        {
            case eAppStatus.Maintenance:
                // MinValue for both puts the present after the end, so the notice shows no times.
                OpenInspectPopup(DateTime.MinValue, DateTime.MinValue);
                break;
            case eAppStatus.Update:
                OpenPopup1Button(LocalizationText.GetText("error_update"), "", SingleManager.GameFinishOnly);
                break;
            case eAppStatus.Fail:
                OpenPopup1Button(LocalizationText.GetText("error_addrestart"), "", SingleManager.GameFinishOnly);
                break;
            default:
                txtMessage.Value = "";
                SingleManager.Instance.CheckLoginType();
                // Runs beside the login instead of holding it up; NameEntry.FaultOf tests a new
                // name against these words later.
                SvConnectManager.Instance.RequestSvString(true, 2, UrlAsset.GetUrl(UrlAsset.BanWord), ActionBanWord, ActionBanWordFail);
                break;
        }
    }

    /// <summary>The times are shown only while they hold, in the game's own zone.</summary>
    public void OpenInspectPopup(DateTime start, DateTime end)
    {
        var message = txtMessage.Value = LocalizationText.GetText("msg_inspect");
        if (TimeUtils.DT_Now >= start && TimeUtils.DT_Now <= end)
        {
            message = string.Format(
                CultureInfo.InvariantCulture,
                LocalizationText.GetText("msg_inspecttime"),
                TimeUtils.ToLocalTime(start),
                TimeUtils.ToLocalTime(end));
        }
        OpenPopup1Button(message, "", SingleManager.GameFinishOnly);
    }

    /// <summary>A start that got stuck can be taken up again where it stopped.</summary>
    void OfferRetry(Action retry)
    {
        // The message may still be pulsing from a login, so the fade is ended and full alpha
        // restored before the error is written.
        EndBlinking();
        txtMessage.Color = Color.White;
        var message = txtMessage.Value = LocalizationText.GetText("error_version");
        OpenPopup2Button(message, retry, SingleManager.GameFinishOnly, LocalizationText.GetText("intro_retry"), LocalizationText.GetText("all_quitdo"));
    }
}
