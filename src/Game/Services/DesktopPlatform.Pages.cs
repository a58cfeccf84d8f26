namespace SpiltInk;

/// <summary>App status, notices and pages.</summary>
public sealed partial class DesktopPlatform
{
    /// <summary>The only kind that has news here.</summary>
    const int GameNews = 1;
    const string NewsText = "service_news";

    AppStatus? known;
    int lastNotice;

    /// <summary>An answer that is lost on the way changes nothing: what was last known stands. At the start that is nothing, so it asks again.</summary>
    public void CheckAppStatus(Action<eAppStatus, AppStatus?> answer)
    {
        Ask(known == null ? Tries : 1);

        void Ask(int tries) => Send<AppStatus>(PlatformApi.Status, null, Take, _ => Miss(tries - 1));

        void Take(AppStatus status)
        {
            known = status;
            answer(status.status, status);
        }

        void Miss(int tries)
        {
            if (tries > 0)
            {
                Ask(tries);
            }
            else
            {
                answer(known?.status ?? eAppStatus.Fail, known);
            }
        }
    }

    public void ShowAppStatus(AppStatus status) =>
        PageBox.Open("all_guide", status.status == eAppStatus.Maintenance ? "msg_inspect" : "error_update");

    /// <summary>A desktop gets no messages while the game is closed.</summary>
    public void SetPush(PushKind kind, bool on) => Engine.Post(kind switch
    {
        PushKind.Night => listener.onPushNightSuccess,
        PushKind.Advertising => listener.onPushAdSuccess,
        _ => listener.onPushSuccess,
    });

    public int AddNotice(DateTime at, string title, string body)
    {
        Log.Info($"notice {lastNotice} for {at:u}: {title}");
        return lastNotice++;
    }

    public void CancelNotice(string id) => Log.Info($"notice {id} is cancelled");

    public string News => LocalizationText.GetText(NewsText);

    public void ShowNews(int kind)
    {
        if (kind == GameNews)
        {
            PageBox.Open("all_notice", NewsText);
        }
    }

    public void SetUserData(string profile)
    {
    }

    public void ShowPage(PlatformPage page, Action? closed = null)
    {
        var key = page switch
        {
            PlatformPage.Terms => "service_terms",
            PlatformPage.Privacy => "service_privacy",
            PlatformPage.Faq => "service_faq",
            _ => "service_help",
        };
        PageBox.Open(key, key + "_text", closed);
    }

    public void OpenWebView(string address) => Device.OpenPage(address);
}
