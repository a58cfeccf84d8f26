using System.Collections;
using System.Reflection;
using Records.Tests;

namespace SpiltInk.Tests;

/// <summary>Gives each test a data hub with empty tables and a new player whose saves stay in memory.</summary>
public abstract class HubTest : GameTest
{
    private readonly Random dice = Time.Random;

    protected HubTest()
    {
        RecordHost.Saves = new MemorySaves();
        Empty(typeof(DataHandler));
        DataHandler.Const = new dConst();
        DataHandler.PlayData = new cPlay();
        DataHandler.PlayGoods = new cPlayGoods();
        DataHandler.PlayAd = new cPlayAd();
        DataHandler.PlayAttend = new cPlayAttend();
        DataHandler.PlayRecordDaily = new cPlayRecordDaily();
        DataHandler.PlayRecordWeekly = new cPlayRecordWeekly();
        DataHandler.PlayRecordTotal = new cPlayRecordTotal();
        DataHandler.QuestPlay = new cQuestPlay();
    }

    public override void Dispose()
    {
        Time.Random = dice;
        BuffManager.RemoveInstance();
        SingleManager.RemoveInstance();
        base.Dispose();
    }

    /// <summary>Lets every draw come out as the given number.</summary>
    protected static void Draw(int number) => Time.Random = new LoadedDice(number);

    /// <summary>Indexes a table as the loading of its play records does.</summary>
    protected static void Index(Dictionary<int, int> ids, IEnumerable<int> rows)
    {
        foreach (var id in rows)
        {
            ids.TryAdd(id, ids.Count);
        }
    }

    private static void Empty(Type store)
    {
        foreach (var field in store.GetFields(BindingFlags.Static | BindingFlags.NonPublic))
        {
            var isProperty = field.Name.EndsWith("k__BackingField", StringComparison.Ordinal);
            if (isProperty && field.FieldType.IsArray)
            {
                field.SetValue(null, Array.CreateInstance(field.FieldType.GetElementType()!, 0));
            }
            else if (isProperty && field.GetValue(null) is IList list)
            {
                list.Clear();
            }
            else if (isProperty && field.GetValue(null) is IDictionary entries)
            {
                entries.Clear();
            }
            else if (isProperty)
            {
                field.SetValue(null, field.FieldType.IsValueType ? Activator.CreateInstance(field.FieldType) : null);
            }
        }
    }

    private sealed class LoadedDice(int number) : Random
    {
        public override int Next(int maxValue) => number;
    }
}
