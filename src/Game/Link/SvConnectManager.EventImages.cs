using System.Collections;
using System.Globalization;

namespace SpiltInk;

/// <summary>Pictures of events, kept on the device until a newer version is listed.</summary>
public partial class SvConnectManager
{
    const string DIR_Events = "Events";
    const string PREFS_Events = "evimg_{0}";
    const float ListPoll = 0.5f;

    static readonly Dictionary<string, ABInfo> dicEventImageList = [];
    static readonly Dictionary<string, Sprite> dicEventImage = [];

    /// <summary>A list is on its way, or the last one could not be read.</summary>
    public static bool UpdateImgList { get; set; }

    public void RequestEventImageList(bool bforce)
    {
        if (!StopConnect && (bforce || !UpdateImgList))
        {
            StartRoutine(LoadImageList());
        }
    }

    /// <summary>Hands over the picture kept, and a newer one when it has arrived.</summary>
    public void RequestEventImage(string strpath, Action<Sprite> actionfinish)
    {
        if (!StopConnect)
        {
            SetEventImage(strpath, actionfinish, brecheck: true, brefresh: false);
        }
    }

    /// <summary>Looks in memory and on the device; <paramref name="brecheck"/> also fetches what is missing or outdated.</summary>
    public void SetEventImage(string strpath, Action<Sprite> actionfinish, bool brecheck, bool brefresh)
    {
        if (FileOf(strpath) is not { } file)
        {
            return;
        }
        if (brecheck && IsOutdated(strpath, file))
        {
            StartRoutine(LoadImage(strpath, file, actionfinish));
        }
        if (!brefresh && dicEventImage.TryGetValue(strpath, out var known))
        {
            actionfinish(known);
            return;
        }
        if (File.Exists(file) && Assets.FromBytes(strpath, File.ReadAllBytes(file)) is { } sprite)
        {
            dicEventImage[strpath] = sprite;
            actionfinish(sprite);
        }
    }

    static bool IsOutdated(string name, string file) =>
        UpdateImgList || !dicEventImageList.TryGetValue(name, out var entry) || entry.HashVersion != Storage.Preferences.Get(VersionKey(name)) || !File.Exists(file);

    /// <summary>Names come from outside: one that could lead out of the folder has no file.</summary>
    static string? FileOf(string name) =>
        new ABInfo { Name = name }.HasPlainName && Storage.Folder is { } folder ? Path.Combine(folder, DIR_Events, name) : null;

    static string VersionKey(string name) => string.Format(CultureInfo.InvariantCulture, PREFS_Events, name);

    IEnumerator LoadImageList()
    {
        UpdateImgList = true;
        yield return WaitForNetwork();
        var transfer = Transfer.Get(UrlAsset.GetUrl(UrlAsset.ImageList));
        yield return transfer;
        if (transfer.Body.Length == 0 || transfer.IsRefused)
        {
            Log.Warning($"Error: RecvDataFromServer : {transfer.Fault}");
            Inform("error_unstablenetwork");
            yield break;
        }
        if (transfer.Text.Length == 0)
        {
            QuitWith("Failed to resources list from server. Please restart the game.");
            yield break;
        }
        try
        {
            foreach (var item in AsteriskCode.DecodeJson<ABInfoList>(transfer.Text)?.items ?? [])
            {
                dicEventImageList[item.Name] = item;
            }
            UpdateImgList = false;
        }
        catch (RecordFormatException error)
        {
            Log.Warning(error.Message);
            QuitWith("Failed to connect server. Please restart the game.");
        }
    }

    static void QuitWith(string message) =>
        SingleManager.OpenPopup1Button(message, LocalizationText.GetText(Global.STR_OK), SingleManager.GameFinishOnly);

    IEnumerator LoadImage(string name, string file, Action<Sprite> actionfinish)
    {
        while (UpdateImgList && dicEventImageList.Count == 0)
        {
            yield return YieldInstructionCache.WaitForSeconds(ListPoll);
        }
        if (!dicEventImageList.TryGetValue(name, out var entry))
        {
            yield break;
        }
        yield return WaitForNetwork();
        var path = string.Format(CultureInfo.InvariantCulture, UrlAsset.EventImage, Uri.EscapeDataString(name));
        var transfer = Transfer.Get(UrlAsset.GetUrl(path));
        yield return transfer;
        if (transfer.Body.Length == 0 || transfer.IsRefused)
        {
            Log.Warning($"event picture {name} did not come: {transfer.Fault}");
            yield break;
        }
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file + ".new", transfer.Body);
            File.Move(file + ".new", file, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"event picture {name} can't be kept", error);
            yield break;
        }
        Storage.Preferences.Set(VersionKey(name), entry.HashVersion);
        SetEventImage(name, actionfinish, brecheck: false, brefresh: true);
    }
}
