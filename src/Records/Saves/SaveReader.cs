/*
 * Walks once through a stored byte array with a single cursor, which Take alone checks against the
 * end of the array. The typed methods go through Fixed, which demands the expected kind byte, and
 * Sized, which also reads a four-byte length. A save type's ReadObject drives the reader: it asks
 * for a name, then reads or skips one value, until the name is empty. Entries hands this same
 * reader back to ReadObject for each nested record, so the cursor carries on through them.
 */
using System.Buffers.Binary;
using System.Text;

namespace SaveTypes;

/// <summary>Reads the named, typed values that a <see cref="SaveWriter"/> wrote.</summary>
/// <remarks>After each name one value must be read or skipped. Bytes of another form fail with a <see cref="FormatException"/>.</remarks>
public sealed class SaveReader(byte[] stored)
{
    int position;

    /// <summary>The next property's name; empty at the end of the record.</summary>
    public ReadOnlySpan<byte> Name() => Take(Take(1)[0]);

    public int Int() => BinaryPrimitives.ReadInt32LittleEndian(Fixed(SaveKind.Int, sizeof(int)));

    public long Long() => BinaryPrimitives.ReadInt64LittleEndian(Fixed(SaveKind.Long, sizeof(long)));

    public bool Bool() => Fixed(SaveKind.Bool, 1)[0] != 0;

    public DateTime Date()
    {
        var ticks = BinaryPrimitives.ReadInt64LittleEndian(Fixed(SaveKind.Date, sizeof(long)));
        // The DateTime constructor would throw an ArgumentOutOfRangeException here, which
        // StoredRecord doesn't catch; a FormatException lets it set the entry aside. The result
        // has the kind Unspecified, as only ticks are stored.
        return ticks >= 0 && ticks <= DateTime.MaxValue.Ticks ? new DateTime(ticks) : throw Broken();
    }

    public string? Text()
    {
        // Looks at the kind without moving on, since Sized must still read it when it isn't Null.
        // At the end of the bytes the pattern doesn't match and Sized throws.
        if (stored.AsSpan(position) is [(byte)SaveKind.Null, ..])
        {
            position++;
            return null;
        }

        return Encoding.UTF8.GetString(Sized(SaveKind.Text));
    }

    public BigInteger Big() => new(Sized(SaveKind.Big));

    public Dictionary<int, TEntry> Entries<TEntry>()
        where TEntry : class
    {
        var entryType = RecordSaveType.Of(typeof(TEntry));
        var size = Sized(SaveKind.Entries).Length;
        var end = position;
        // Sized has already passed the whole block, so end is known; the cursor goes back to its
        // first id.
        position -= size;
        var entries = new Dictionary<int, TEntry>();
        while (position < end)
        {
            var id = BinaryPrimitives.ReadInt32LittleEndian(Take(sizeof(int)));
            // A repeated id keeps the later entry. An entry without a single property comes back
            // as null and counts as broken.
            entries[id] = (TEntry)(entryType.ReadObject(this) ?? throw Broken());
        }

        return entries;
    }

    /// <summary>Passes over the current value, whatever its kind.</summary>
    public void Skip()
    {
        switch ((SaveKind)Take(1)[0])
        {
            case SaveKind.Null:
                break;
            case SaveKind.Bool:
                Take(1);
                break;
            case SaveKind.Int:
                Take(sizeof(int));
                break;
            case SaveKind.Long or SaveKind.Date:
                Take(sizeof(long));
                break;
            case SaveKind.Text or SaveKind.Big or SaveKind.Entries:
                // The length covers nested records too, so entries are passed over without knowing
                // their type.
                Take(BinaryPrimitives.ReadInt32LittleEndian(Take(sizeof(int))));
                break;
            default:
                throw Broken();
        }
    }

    static FormatException Broken() => new("the stored bytes are broken");

    ReadOnlySpan<byte> Sized(SaveKind kind) =>
        Take(BinaryPrimitives.ReadInt32LittleEndian(Fixed(kind, sizeof(int))));

    ReadOnlySpan<byte> Fixed(SaveKind kind, int size)
    {
        var found = (SaveKind)Take(1)[0];
        // A field whose type changed from int to long fails here on old files, and with it the
        // read of the whole record.
        return found == kind ? Take(size) : throw new FormatException($"{found} stands where {kind} is due");
    }

    ReadOnlySpan<byte> Take(int size)
    {
        // Subtracting keeps a huge stored length from overflowing, as position + size could.
        if (size < 0 || size > stored.Length - position)
        {
            throw Broken();
        }

        position += size;
        return stored.AsSpan(position - size, size);
    }
}
