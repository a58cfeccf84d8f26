namespace XemDataFormat;

/// <summary>The players whom the player reported in the chat.</summary>
public class ReportUsers
{
    public ReportUser[] items = [];

    public ReportUsers()
    {
    }

    /// <summary>Takes the times until which players count as reported, by chat id.</summary>
    public ReportUsers(Dictionary<string, DateTime> limitTimes) =>
        items = [.. limitTimes.Select(entry => new ReportUser(entry.Key, entry.Value))];
}

/// <summary>A reported player and the time until which he counts as such.</summary>
public class ReportUser : SerializationBase
{
    public string UserId = "";
    public DateTime LimitTime;
    public string? _limitTime;

    public ReportUser()
    {
    }

    public ReportUser(string userId, DateTime limitTime)
    {
        UserId = userId;
        LimitTime = limitTime;
    }

    public override void SerializeString() => _limitTime = Twin.Write(LimitTime);

    public override void DeserializeString() => Twin.ReadDate(ref _limitTime, ref LimitTime, this);
}

/// <summary>A chat message that the player reports.</summary>
public class pChatReportData(string userId, string message)
{
    public string UserId = userId;
    public string Message = message;
}
