namespace SpiltInk;

/// <summary>The key with which a new day is asked for until the server has answered. A later day has its own.</summary>
sealed class DayKey
{
    DateTime day;
    string key = "";

    public string Of(DateTime today)
    {
        if (day != today)
        {
            (day, key) = (today, RequestKey.New());
        }
        return key;
    }

    public void Forget() => day = default;
}
