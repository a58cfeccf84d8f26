using System.Globalization;

namespace SpiltInk;

/// <summary>Reminders for players who stay away, and pages outside the game.</summary>
public partial class SingleManager
{
    const string NoticeKey = "localpush";
    const string NoticeBody = "localpushcon";
    const int NoNotice = -1;

    static readonly int[] NoticeDays = [1, 2, 3, 5, 7, 10, 15, 20, 25, 30, 35, 40, 45, 50, 60, 70, 80, 90, 100, 110, 120];

    public void AddLocalPush()
    {
        foreach (var days in NoticeDays)
        {
            var key = NoticeKey + days.ToString(CultureInfo.InvariantCulture);
            if (Storage.Saves.Get(key, NoNotice) < 0)
            {
                var id = Service.Platform.AddNotice(Time.Device().AddDays(days), LocalizationText.GetText(key), LocalizationText.GetText(NoticeBody));
                Storage.Saves.Set(key, id);
            }
        }
    }

    public void RemoveLocalPush()
    {
        foreach (var days in NoticeDays)
        {
            var key = NoticeKey + days.ToString(CultureInfo.InvariantCulture);
            if (Storage.Saves.Get(key, NoNotice) is var id and >= 0)
            {
                Service.Platform.CancelNotice(id.ToString(CultureInfo.InvariantCulture));
                Storage.Saves.Set(key, NoNotice);
            }
        }
    }

    public void OpenWebView(string url)
    {
        Log.Info("OpenWebView");
        Service.Platform.OpenWebView(url);
    }

    public void OpenCS()
    {
        Log.Info("OpenCS");
        Service.Platform.ShowPage(PlatformPage.CustomerService);
    }

    public void OpenFAQ()
    {
        Log.Info("OpenFAQ");
        Service.Platform.ShowPage(PlatformPage.Faq);
    }
}
