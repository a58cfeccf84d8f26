namespace SpiltInk;

/// <summary>Attendance and the player's rank.</summary>
public static partial class DataHandler
{
    public static void LoadAttend(dAttend[]? datas)
    {
    }

    public static void LoadAttendPlay(cPlayAttend? data)
    {
    }

    public static dAttend[] GetAttends() => Attends;

    /// <summary>The row of a day, counted from 1.</summary>
    public static dAttend? GetAttend(int iday) => null;

    public static dAttend? GetAttendByIndex(int index) => null;

    public static void AddAttendDay()
    {
    }

    public static dPeerage[] GetPeerages() => Peerages;

    public static int GetPeerageLevel(int key) => 0;

    public static dPeerage? GetPeerageByIndex(int index) => null;

    public static dPeerage? GetPeerage(int key) => null;

    public static dPeerage? GetNextPeerage(int key) => null;

    public static string? GetPeerageName(int key) => null;

    /// <summary>Experience gained within the player's rank.</summary>
    public static long GetCurPeerageExp() => 0;

    /// <summary>Experience still missing to the next rank.</summary>
    public static long GetUpPeerageExp() => 0;

    public static long GetNextPeerageExp(int key) => 0;

    /// <summary>The effects of all ranks from the first one up to this.</summary>
    public static Dictionary<eEffectType, long> GetPeerageEffect(int key) => [];

    public static void SetPeerage(int peerage, long exp)
    {
    }
}
