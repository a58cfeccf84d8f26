/*
 * Receives the outcomes of what the game asks of its platform, mostly as success, failure and
 * cancel callbacks. Members without a body must be implemented, since the game has to act on them.
 * Those with a body fall back to Note, which only logs, so an implementer overrides them just
 * where it cares. A callback needn't match a call one to one: purchases in particular can be
 * reported unasked or twice.
 */
namespace SpiltInk;

/// <summary>Hears what the game platform reports. What a listener does not take up is only logged.</summary>
public interface IPlatformListener
{
    void onAppClose();

    void onNeedUpdate(AppStatus status);

    void onMainternance(AppStatus status);

    void onLoginCancel();

    void onLoginExit() => Note(nameof(onLoginExit));

    void onLoginSuccess(Member user);

    void onLoginFailure(PlatformError error);

    void onDeleteMemberSuccess();

    /// <summary>
    /// After an error with IsLost the account may be gone already. DesktopPlatform then remembers
    /// the token, and if a repeat is answered with NotSignedIn it reports success instead.
    /// </summary>
    void onDeleteMemberFailure(PlatformError error);

    void onLogoutSuccess();

    /// <summary>
    /// DesktopPlatform signs out only on success, so after this the token and the links still
    /// stand.
    /// </summary>
    void onLogoutFailure(PlatformError error);

    void onCouponSuccess();

    void onCouponFailure(PlatformError error);

    /// <summary>
    /// Also comes from RestorePurchases and for gifts found by LoadProducts, so it can arrive with
    /// no purchase under way. An order is kept and may be reported again until FinishPurchase is
    /// called with its unique id.
    /// </summary>
    void onPurchaseSuccess(StoreReceipt info);

    void onPurchaseFailure(PlatformError error);

    /// <summary>
    /// Doesn't prove that nothing was bought: when Purchase finds an earlier paid order,
    /// DesktopPlatform calls onPurchaseSuccess with that receipt and then this, as the new attempt
    /// was never made.
    /// </summary>
    void onPurchaseCancel();

    void onCreateLinkingSuccess();

    void onCreateLinkingFailure(PlatformError error);

    void onCreateLinkingCancel();

    void onDeleteLinkingSuccess();

    void onDeleteLinkingFailure(PlatformError error);

    void onPushSuccess() => Note(nameof(onPushSuccess));

    void onPushFailure(PlatformError error) => Note(nameof(onPushFailure), error);

    void onPushNightSuccess() => Note(nameof(onPushNightSuccess));

    void onPushNightFailure(PlatformError error) => Note(nameof(onPushNightFailure), error);

    void onPushAdSuccess() => Note(nameof(onPushAdSuccess));

    void onPushAdFailure(PlatformError error) => Note(nameof(onPushAdFailure), error);

    void onPushStatusSuccess() => Note(nameof(onPushStatusSuccess));

    void onPushStatusFailure(PlatformError error) => Note(nameof(onPushStatusFailure), error);

    void onAgreeDialogSuccess() => Note(nameof(onAgreeDialogSuccess));

    void onAgreeDialogFailure(PlatformError error) => Note(nameof(onAgreeDialogFailure), error);

    void onReceiveScheme(string scheme) => Note(nameof(onReceiveScheme));

    void onLoadAchievementSuccess() => Note(nameof(onLoadAchievementSuccess));

    void onLoadAchievementFailure(PlatformError error) => Note(nameof(onLoadAchievementFailure), error);

    void onLoadAchievementCancel() => Note(nameof(onLoadAchievementCancel));

    void onWebviewClose() => Note(nameof(onWebviewClose));

    void onPurchaseDetailListSuccess(IReadOnlyList<StoreProduct> items);

    void onPurchaseDetailListFailure(PlatformError error);

    void onRequestTrackingAuthorization() => Note(nameof(onRequestTrackingAuthorization));

    void onCheckAppStatusSuccess() => Note(nameof(onCheckAppStatusSuccess));

    void onCheckAppStatusFailure(PlatformError error) => Note(nameof(onCheckAppStatusFailure), error);

    void onSendAgreeEmailSuccess() => Note(nameof(onSendAgreeEmailSuccess));

    void onSendAgreeEmailFailure(PlatformError error) => Note(nameof(onSendAgreeEmailFailure), error);

    void onCheckAgreeEmailSuccess() => Note(nameof(onCheckAgreeEmailSuccess));

    void onCheckAgreeEmailFailure(PlatformError error) => Note(nameof(onCheckAgreeEmailFailure), error);

    void onSetAgreeInfoSuccess() => Note(nameof(onSetAgreeInfoSuccess));

    void onSetAgreeInfoFailure(PlatformError error) => Note(nameof(onSetAgreeInfoFailure), error);

    void onSetUserDataSuccess() => Note(nameof(onSetUserDataSuccess));

    void onSetUserDataFailure(PlatformError error) => Note(nameof(onSetUserDataFailure), error);

    /// <summary>
    /// A default error, code 0 with a null message, means that none was given, and then the name is
    /// logged alone.
    /// </summary>
    static void Note(string happened, PlatformError error = default) =>
        Log.Info($"platform: {happened}{(error == default ? "" : $" {error.Code} {error.Message}")}");
}
