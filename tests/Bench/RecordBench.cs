using System.Diagnostics;
using System.Numerics;
using System.Reflection;
using System.Text.Json;
using XemDataFormat;

namespace Bench;

/// <summary>Reading the largest replies, against the bare reader and plain classes; storing one small record.</summary>
internal static class RecordBench
{
    private const int TableRows = 150;
    private const int Rounds = 15;
    private static readonly JsonSerializerOptions PlainOptions = new() { IncludeFields = true };

    public static void Run()
    {
        var plain = new PlainTypes();
        Read<dSystemData>("static tables", plain);
        Read<dPlayData>("player state", plain);
        Store();
    }

    private static void Read<T>(string name, PlainTypes plain)
        where T : class, new()
    {
        var json = RecordJson.Write(Filled(typeof(T), 1));
        var plainType = plain.Of(typeof(T));
        var best = (Records: double.MaxValue, Plain: double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            best.Records = Math.Min(best.Records, Milliseconds(() => RecordJson.Read<T>(json)));
            best.Plain = Math.Min(best.Plain, Milliseconds(() => JsonSerializer.Deserialize(json, plainType, PlainOptions)));
        }

        Console.WriteLine($"read {name,-14} {json.Length / 1024,5} KB  {best.Records,7:0.000} ms  plain classes {best.Plain,7:0.000} ms  x{best.Records / best.Plain:0.00} (at most 2)");
    }

    private static void Store()
    {
        RecordHost.Saves = new NoSaves();
        var goods = new cPlayGoods { gold = BigInteger.Pow(10, 30) };
        const int stores = 1000;
        var best = double.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            best = Math.Min(best, Milliseconds(() =>
            {
                for (var i = 0; i < stores; i++)
                {
                    goods.Save();
                }
            }));
        }

        Console.WriteLine($"turn the goods record into its stored form {best / stores * 1000,7:0.000} us");
    }

    private static double Milliseconds(Action action)
    {
        const int times = 5;
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < times; i++)
        {
            action();
        }

        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / times;
    }

    /// <summary>A value of the type in which every field holds something and every table has its rows.</summary>
    private static object Filled(Type type, int seed)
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

    private static object FilledRecord(Type type, int seed)
    {
        var record = Activator.CreateInstance(type, nonPublic: true)!;
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => !field.Name.StartsWith('_')))
        {
            field.SetValue(record, Filled(field.FieldType, seed));
        }

        return record;
    }

    private sealed class NoSaves : ISaveStore
    {
        public void Store(string file, string key, ReadOnlySpan<byte> record)
        {
        }

        public byte[]? Load(string file, string key) => null;
    }
}
