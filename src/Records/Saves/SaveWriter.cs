/*
 * Builds the bytes of one record in a buffer that only grows. A save type's WriteObject calls Name
 * and then one Value for each property, and EndRecord last; nested entries go through the same
 * writer. Every byte is reserved by Take, with Kind and Sized adding the kind and length in front,
 * in the layout SaveReader expects. Nothing resets the length, so each record saved on its own
 * needs a new writer.
 */
using System.Buffers.Binary;
using System.Text;

namespace SaveTypes;

/// <summary>Writes a record as a list of named, typed values in a compact binary form.</summary>
/// <remarks>A property is its name, its <see cref="SaveKind"/> and its value; an empty name ends the record.</remarks>
public sealed class SaveWriter
{
    byte[] buffer = new byte[512];
    int length;

    public ReadOnlySpan<byte> Written => buffer.AsSpan(0, length);

    public void Name(ReadOnlySpan<byte> name)
    {
        var target = Take(1 + name.Length);
        // The length has one byte, so a name must take 1 to 255 bytes; 0 is the mark that ends a
        // record.
        target[0] = (byte)name.Length;
        name.CopyTo(target[1..]);
    }

    public void EndRecord() => Take(1)[0] = 0;

    /// <summary>
    /// The number 5 becomes the bytes 1, 5, 0, 0, 0: the kind, then the value with its lowest byte
    /// first.
    /// </summary>
    public void Value(int value) => BinaryPrimitives.WriteInt32LittleEndian(Kind(SaveKind.Int, sizeof(int)), value);

    public void Value(long value) => BinaryPrimitives.WriteInt64LittleEndian(Kind(SaveKind.Long, sizeof(long)), value);

    public void Value(bool value) => Kind(SaveKind.Bool, 1)[0] = value ? (byte)1 : (byte)0;

    public void Value(DateTime value) => BinaryPrimitives.WriteInt64LittleEndian(Kind(SaveKind.Date, sizeof(long)), value.Ticks);

    public void Value(string? value)
    {
        if (value == null)
        {
            // Null is a kind without a value, which keeps it apart from an empty text, stored as
            // Text with length 0.
            Kind(SaveKind.Null, 0);
            return;
        }

        Encoding.UTF8.GetBytes(value, Sized(SaveKind.Text, Encoding.UTF8.GetByteCount(value)));
    }

    public void Value(BigInteger value) => value.TryWriteBytes(Sized(SaveKind.Big, value.GetByteCount()), out _);

    /// <summary>Writes every entry behind its id.</summary>
    public void Value<TEntry>(IEnumerable<KeyValuePair<int, TEntry>> entries)
        where TEntry : class
    {
        var entryType = RecordSaveType.Of(typeof(TEntry));
        Sized(SaveKind.Entries, 0);
        // An offset and not a span, because writing the entries may move the buffer to a new
        // array. The length written as 0 just before it is filled in at the end, once the size of
        // all ids and records is known.
        var start = length;
        foreach (var (id, entry) in entries)
        {
            BinaryPrimitives.WriteInt32LittleEndian(Take(sizeof(int)), id);
            entryType.WriteObject(entry, this);
        }

        BinaryPrimitives.WriteInt32LittleEndian(buffer.AsSpan(start - sizeof(int)), length - start);
    }

    Span<byte> Sized(SaveKind kind, int size)
    {
        BinaryPrimitives.WriteInt32LittleEndian(Kind(kind, sizeof(int)), size);
        return Take(size);
    }

    Span<byte> Kind(SaveKind kind, int size)
    {
        Take(1)[0] = (byte)kind;
        return Take(size);
    }

    Span<byte> Take(int size)
    {
        if (length + size > buffer.Length)
        {
            // Doubles, or grows to the exact need if that is more: with 500 bytes used, 2000 more
            // give 2500, not 1024. Spans taken earlier still point to the old array, so they must
            // be filled before the next Take.
            Array.Resize(ref buffer, Math.Max(buffer.Length * 2, length + size));
        }

        length += size;
        return buffer.AsSpan(length - size, size);
    }
}

/// <summary>Kinds of stored values, as their leading byte names them.</summary>
internal enum SaveKind : byte
{
    /// <summary>
    /// These numbers stand in saved files, so a kind must keep its own. A new kind also needs a
    /// case in SaveReader.Skip, which throws on one it doesn't know.
    /// </summary>
    Null = 0,
    Int = 1,
    Long = 2,
    Bool = 3,
    Text = 4,
    Date = 5,
    Big = 6,
    Entries = 7,
}
