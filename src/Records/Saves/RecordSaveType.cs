using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Text;
using XemDataFormat;

namespace SaveTypes;

/// <summary>How a type of record, or an array of them, is kept in a save file.</summary>
/// <remarks>A sealed save type is made by itself before the first use, and found by its record's type from then on.</remarks>
public abstract class RecordSaveType
{
    static readonly ConcurrentDictionary<Type, RecordSaveType> Registered = new();

    static RecordSaveType()
    {
        foreach (var type in typeof(RecordSaveType).Assembly.GetTypes().Where(type => type.IsSealed && type.IsSubclassOf(typeof(RecordSaveType))))
        {
            Activator.CreateInstance(type);
        }
    }

    /// <summary>Registers the save type. It has no priority before its own constructor runs, so the first one of a record stays.</summary>
    protected RecordSaveType(Type recordType)
    {
        RecordType = recordType;
        Registered.AddOrUpdate(recordType, this, (_, earlier) => earlier.priority > priority ? earlier : this);
    }

    public Type RecordType { get; }

    /// <summary>A save type doesn't take the place of one with a higher priority.</summary>
    public int priority { get; protected init; }

    /// <summary>The names in the file, in stored order; none for an array.</summary>
    public virtual IEnumerable<string> Names => [];

    public static RecordSaveType Of(Type recordType) => Registered[recordType];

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

    protected RecordSaveType()
        : base(typeof(TRecord)) => priority = 1;

    public static RecordSaveType<TRecord> Instance => (RecordSaveType<TRecord>)Of(typeof(TRecord));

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
        var record = new TRecord();
        return ReadObject(reader, record) ? record : null;
    }

    /// <summary>Fills a record with the stored values; what isn't stored stays as it was. False when nothing is stored.</summary>
    public bool ReadObject(SaveReader reader, TRecord record)
    {
        var isStored = false;
        var expected = 0;
        for (var name = reader.Name(); !name.IsEmpty; name = reader.Name())
        {
            isStored = true;
            var index = Find(name, expected);
            if (index < 0)
            {
                reader.Skip();
                continue;
            }

            properties[index].Read(record, reader);
            expected = index + 1;
        }

        return isStored;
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

    protected void Add<TEntry>(FieldOf<TRecord, Dictionary<int, TEntry>> field, [CallerArgumentExpression(nameof(field))] string name = "")
        where TEntry : class =>
        Add(name, (record, writer) => writer.Value(field(record)), (record, reader) => field(record) = reader.Entries<TEntry>());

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
