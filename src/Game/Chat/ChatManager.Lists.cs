namespace SpiltInk;

/// <content>Players whom this one doesn't want to read, and those whom he reported. Both stay on the device.</content>
public partial class ChatManager
{
    static readonly TimeSpan ReportTime = TimeSpan.FromSeconds(180);

    readonly List<BlockUser> blocked = [];
    readonly Dictionary<string, DateTime> reported = [];

    /// <summary>In the order in which they were blocked.</summary>
    public IReadOnlyList<BlockUser> BlockedUsers => blocked;

    public bool IsBlockedUser(string id) => blocked.Exists(user => user.UserId == id);

    public void BlockUser(string id, string name)
    {
        if (!IsBlockedUser(id))
        {
            blocked.Add(new BlockUser(id, name));
            KeepBlocked();
        }
    }

    public void UnBlockUser(string id)
    {
        blocked.RemoveAll(user => user.UserId == id);
        KeepBlocked();
    }

    /// <summary>A report counts for some minutes; then the player can be reported again.</summary>
    public bool IsReportedUser(string id) => reported.TryGetValue(id, out var until) && TimeUtils.DT_Now < until;

    public void ReportUser(string id)
    {
        reported[id] = TimeUtils.DT_Now + ReportTime;
        KeepReported();
    }

    void LoadLists()
    {
        blocked.AddRange(Load<BlockUsers>(Global.PREFS_ChatBlock).items);
        var reports = Load<ReportUsers>(Global.PREFS_ChatReport).items;
        foreach (var report in reports.Where(report => report.LimitTime > TimeUtils.DT_Now))
        {
            reported[report.UserId] = report.LimitTime;
        }
        if (reported.Count < reports.Length)
        {
            KeepReported();
        }
    }

    void KeepBlocked() => Storage.Preferences.Set(Global.PREFS_ChatBlock, RecordJson.WriteText(new BlockUsers { items = [.. blocked] }));

    void KeepReported() => Storage.Preferences.Set(Global.PREFS_ChatReport, RecordJson.WriteText(new ReportUsers(reported)));

    /// <summary>A list that can't be read counts as empty: nobody shall be without a chat for it.</summary>
    static T Load<T>(string key)
        where T : class, new()
    {
        try
        {
            return RecordJson.Read<T>(Storage.Preferences.Get(key, "null")) ?? new T();
        }
        catch (RecordFormatException error)
        {
            Log.Warning($"{key} : {error.Message}");
            return new T();
        }
    }
}
