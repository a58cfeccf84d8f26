namespace SpiltInk;

/// <summary>Attendance: the rewards of the cycle and the day reached in it.</summary>
public static partial class DataHandler
{
    public static void LoadAttend(dAttend[]? datas) => Attends = datas ?? [];

    public static void LoadAttendPlay(cPlayAttend? data) => PlayAttend = data ?? PlayAttend;

    public static dAttend[] GetAttends() => Attends;

    /// <summary>The row of a day, counted from 1.</summary>
    public static dAttend? GetAttend(int iday) => Attends.At(iday - 1);

    public static dAttend? GetAttendByIndex(int index) => Attends.At(index);

    /// <summary>Takes the next day, once the server has confirmed it.</summary>
    public static void AddAttendDay()
    {
        AttendRules.AddDay(PlayAttend, TimeUtils.DT_Now);
        AnalyticsMgr.EventAttend(PlayAttend.clearCount, PlayAttend.day);
    }
}
