using System.Collections.Frozen;
using System.Runtime.CompilerServices;
using System.Text;
using XemDataFormat;

namespace SaveTypes;

/// <summary>Which fields of a record its save file keeps, under which names and in which order.</summary>
public abstract class RecordSaveType
{
    static readonly Lazy<FrozenDictionary<Type, RecordSaveType>> All =
        new(() => SaveTypeList.Create().ToFrozenDictionary(type => type.RecordType));

    public abstract Type RecordType { get; }

    /// <summary>The names in the file, in stored order.</summary>
    public abstract IEnumerable<string> Names { get; }

    public static RecordSaveType Of(Type recordType) => All.Value[recordType];

    /// <summary>Writes every listed property, whatever its value.</summary>
    public abstract void WriteObject(object record, SaveWriter writer);

    /// <summary>A new record with the stored values; null when nothing is stored of it.</summary>
    public abstract object? ReadObject(SaveReader reader);
}

/// <summary>Base of the save types: each lists its record's properties in its constructor, in stored order.</summary>
/// <remarks>
/// Stored names are matched exactly and in any order. An unknown one is skipped, a missing one leaves the value that
/// construction gave, and of a repeated one the later value stays.
/// </remarks>
public abstract class RecordSaveType<TRecord> : RecordSaveType
    where TRecord : class, new()
{
    /// <summary>Stands behind a field that may not be null where the text of the expression says so. Files of the first version have it in their names.</summary>
    const char Forgiving = '!';

    readonly List<Property> properties = [];

    public override Type RecordType => typeof(TRecord);

    public override IEnumerable<string> Names => properties.Select(property => Encoding.UTF8.GetString(property.Name));

    public override void WriteObject(object record, SaveWriter writer)
    {
        var typed = (TRecord)record;
        foreach (var property in properties)
        {
            writer.Name(property.Name);
            property.Write(typed, writer);
        }

        writer.EndRecord();
    }

    public override object? ReadObject(SaveReader reader)
    {
        TRecord? record = null;
        var expected = 0;
        for (var name = reader.Name(); !name.IsEmpty; name = reader.Name())
        {
            record ??= new TRecord();
            var index = Find(name, expected);
            if (index < 0)
            {
                reader.Skip();
                continue;
            }

            properties[index].Read(record, reader);
            expected = index + 1;
        }

        return record;
    }

    /// <summary>Lists a field; the property takes the field's name.</summary>
    protected void Add(FieldOf<TRecord, int> field, [CallerArgumentExpression(nameof(field))] string name = "") =>
        Add(name, (record, writer) => writer.Value(field(record)), (record, reader) => field(record) = reader.Int());

    protected void Add(FieldOf<TRecord, long> field, [CallerArgumentExpression(nameof(field))] string name = "") =>
        Add(name, (record, writer) => writer.Value(field(record)), (record, reader) => field(record) = reader.Long());

    protected void Add(FieldOf<TRecord, bool> field, [CallerArgumentExpression(nameof(field))] string name = "") =>
        Add(name, (record, writer) => writer.Value(field(record)), (record, reader) => field(record) = reader.Bool());

    protected void Add(FieldOf<TRecord, string?> field, [CallerArgumentExpression(nameof(field))] string name = "") =>
        Add(name, (record, writer) => writer.Value(field(record)), (record, reader) => field(record) = reader.Text());

    protected void Add(FieldOf<TRecord, DateTime> field, [CallerArgumentExpression(nameof(field))] string name = "") =>
        Add(name, (record, writer) => writer.Value(field(record)), (record, reader) => field(record) = reader.Date());

    protected void Add(FieldOf<TRecord, BigInteger> field, [CallerArgumentExpression(nameof(field))] string name = "") =>
        Add(name, (record, writer) => writer.Value(field(record)), (record, reader) => field(record) = reader.Big());

    protected void Add(FieldOf<TRecord, eQuestRes> field, [CallerArgumentExpression(nameof(field))] string name = "") =>
        Add(name, (record, writer) => writer.Value((int)field(record)), (record, reader) => field(record) = (eQuestRes)reader.Int());

    protected void Add<TEntry>(
        FieldOf<TRecord, Dictionary<int, TEntry>> field,
        RecordSaveType<TEntry> entryType,
        [CallerArgumentExpression(nameof(field))] string name = "")
        where TEntry : class, new() =>
        Add(name, (record, writer) => writer.Value(field(record), entryType), (record, reader) => field(record) = reader.Entries<TEntry>(entryType));

    void Add(string field, Action<TRecord, SaveWriter> write, Action<TRecord, SaveReader> read)
    {
        var name = field[(field.LastIndexOf('.') + 1)..].TrimEnd(Forgiving);
        properties.Add(new Property(Encoding.UTF8.GetBytes(name), write, read));
    }

    /// <summary>Looks first where the name stands in a record that was written by this version.</summary>
    int Find(ReadOnlySpan<byte> name, int expected)
    {
        name = name.TrimEnd((byte)Forgiving);
        if (expected < properties.Count && name.SequenceEqual(properties[expected].Name))
        {
            return expected;
        }

        for (var i = 0; i < properties.Count; i++)
        {
            if (name.SequenceEqual(properties[i].Name))
            {
                return i;
            }
        }

        return -1;
    }

    sealed record Property(byte[] Name, Action<TRecord, SaveWriter> Write, Action<TRecord, SaveReader> Read);
}
