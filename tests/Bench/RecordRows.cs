using System.Numerics;
using System.Reflection;
using System.Text.Json;
using XemDataFormat;

namespace Bench;

/// <summary>Reading the largest replies, against the bare reader and plain classes; storing one small record.</summary>
internal static class RecordRows
{
    const int TableRows = 150;
    /// <summary>The last of them run compiled code.</summary>
    const int Rounds = 100;
    static readonly JsonSerializerOptions PlainOptions = new() { IncludeFields = true };

    public static IEnumerable<Row> All =>
    [
        new("read the static tables, against plain classes", "times", Read<dSystemData>, Most: 2),
        new("read the player state, against plain classes", "times", Read<dPlayData>, Most: 2),
        new("turn the goods record into its stored form", "ms", Store, Most: 0.1),
    ];

    static double? Read<T>()
        where T : class, new()
    {
        var json = RecordJson.Write(Filled(typeof(T), 1));
        var plainType = new PlainTypes().Of(typeof(T));
        var best = (Records: double.MaxValue, Plain: double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            best.Records = Math.Min(best.Records, Measure.Worked(() => RecordJson.Read<T>(json)));
            best.Plain = Math.Min(best.Plain, Measure.Worked(() => JsonSerializer.Deserialize(json, plainType, PlainOptions)));
        }

        return best.Records / best.Plain;
    }

    static double? Store()
    {
        var usual = RecordHost.Saves;
        RecordHost.Saves = new NoSaves();
        var goods = new cPlayGoods { gold = BigInteger.Pow(10, 30) };
        var time = Measure.Milliseconds(goods.Save, 1000);
        RecordHost.Saves = usual;
        return time;
    }

    /// <summary>A value of the type in which every field holds something and every table has its rows.</summary>
    static object Filled(Type type, int seed)
    {
        if (type.IsArray)
        {
            var element = type.GetElementType()!;
            var rows = Array.CreateInstance(element, element.Namespace == nameof(XemDataFormat) && seed == 1 ? TableRows : 4);
            for (var i = 0; i < rows.Length; i++)
            {
                rows.SetValue(Filled(element, seed + i + 1), i);
            }

            return rows;
        }

        return type switch
        {
            _ when type == typeof(string) => $"name {seed}",
            _ when type == typeof(BigInteger) => new BigInteger(1234567890123) * seed,
            _ when type == typeof(DateTime) => new DateTime(2024, 2, 29).AddMinutes(seed),
            _ when type == typeof(bool) => true,
            _ when type.IsEnum => Enum.ToObject(type, seed),
            _ when type.IsPrimitive => Convert.ChangeType(seed, type),
            _ => FilledRecord(type, seed),
        };
    }

    static object FilledRecord(Type type, int seed)
    {
        var record = Activator.CreateInstance(type, nonPublic: true)!;
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => !field.Name.StartsWith('_')))
        {
            field.SetValue(record, Filled(field.FieldType, seed));
        }

        return record;
    }

    sealed class NoSaves : ISaveStore
    {
        public void Store(string file, string key, ReadOnlySpan<byte> record)
        {
        }

        public byte[]? Load(string file, string key) => null;
    }
}
