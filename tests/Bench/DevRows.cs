using SpiltInk.Server; using XemDataFormat; using System.Diagnostics;
namespace Bench;
internal static class DevRows
{
    public static IEnumerable<Row> All => [ new("devrow", "", Run) ];
    static double Min(Action a) { for (var i=0;i<3000;i++) a(); var m=double.MaxValue; for (var i=0;i<3000;i++){ var t=Stopwatch.GetTimestamp(); a(); m=Math.Min(m,Stopwatch.GetElapsedTime(t).TotalMicroseconds);} return m; }
    static double? Run()
    {
        var s = new PlayerState(); s.playUser.playerID = "x"; 
        foreach (var full in new[]{false,true}) {
        if (full) Everything.Give(s);
        var b = RecordJson.Write(s);
        Console.WriteLine($"bytes {b.Length} write {Min(() => RecordJson.Write(s)):0} read {Min(() => RecordJson.Read<PlayerState>(b)):0} us");
        var fields = typeof(PlayerState).GetFields();
        Console.WriteLine($"parts {Min(() => { foreach (var f in fields) RecordJson.Write(f.GetValue(s)!); }):0} us; " + string.Join(" ", fields.Select(f => $"{f.Name} {RecordJson.Write(f.GetValue(s)!).Length} {Min(() => RecordJson.Write(f.GetValue(s)!)):0.0}")));
        }
        return 0;
    }
}
