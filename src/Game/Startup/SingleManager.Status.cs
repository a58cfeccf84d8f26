namespace SpiltInk;

/// <summary>Whether the game may run: the platform's word on the app, and the services it needs.</summary>
public partial class SingleManager
{
    /// <summary>In the running game anything but a success ends all talk with the server.</summary>
    public void onCheckAppStatus(eAppStatus result, AppStatus? status)
    {
        Log.Info($"onCheckAppStatus : {result}");
        if (IntroUIManager.IsNull() && result != eAppStatus.Success)
        {
            // Before the page opens: the stop frees the input that the page holds.
            SvConnectManager.Instance.StopConnection();
        }
        if (result is eAppStatus.Update or eAppStatus.Maintenance && status != null)
        {
            Service.Platform.ShowAppStatus(status);
        }
        if (IntroUIManager.Present is { } intro)
        {
            if (result == eAppStatus.Maintenance && status != null)
            {
                intro.OpenInspectPopup(TimeUtils.ConvertUNIX2CsTime(status.start), TimeUtils.ConvertUNIX2CsTime(status.end));
            }
            else
            {
                intro.ResultAppStatus(result);
            }
        }
    }

    public void onNeedUpdate(AppStatus status) => Service.Platform.ShowAppStatus(status);

    public void onMainternance(AppStatus status) => Service.Platform.ShowAppStatus(status);

    void InitAppAnalytics() => Service.AppAnalytics.CheckDependencies(isReady =>
    {
        if (!isReady)
        {
            Log.Error("the app analytics miss something on this device");
        }
        CallIn(1, isReady ? OnInitAppAnalytics : OnInitAppAnalyticsFail);
    });

    void OnInitAppAnalytics() => AnalyticsMgr.OnAppAnalyticsReady();

    void OnInitAppAnalyticsFail() =>
        OpenPopup1Button(LocalizationText.GetText("exc_vergoogleplay"), LocalizationText.GetText(Global.STR_OK), GameFinishOnly);

    public void onConversionDataSuccess(string conversionData) => Log.Info("attribution: conversion data");

    public void onConversionDataFail(string error) => Log.Info($"attribution: {error}");

    public void onAppOpenAttribution(string attributionData) => Log.Info("attribution: opened the app");

    public void onAppOpenAttributionFailure(string error) => Log.Info($"attribution: {error}");
}
