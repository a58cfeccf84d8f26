namespace SpiltInk;

public partial class SvConnectManager
{
    public bool HasUnanswered => false;

    public bool IsPaid(string strurl, object? parameter = null) => false;

    public bool IsUnanswered(string strurl, object? parameter = null) => false;
}

static class Outbox
{
    public static bool IsBusy => false;

    public static bool HasLost => false;

    public static void SendAllAgain()
    {
    }
}
