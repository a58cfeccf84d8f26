using System.Buffers.Binary;
using System.Text;

namespace Inkwell;

/// <summary>One file of keyed values, held in memory and written whole at every change.</summary>
/// <remarks>
/// Layout: a mark, the entries (key length, key, value length, value) and a checksum. A new file takes the old one's
/// place in one step, so whoever is killed at any moment finds the old or the new one, never a part. A file that is
/// kept twice is also written through to the disk, and its second one is read when the first is lost.
/// </remarks>
sealed class SaveFile
{
    static readonly byte[] Mark = "INK1"u8.ToArray();

    readonly SortedDictionary<string, byte[]> values = new(StringComparer.Ordinal);
    string[] paths;
    byte[] buffer = new byte[1024];
    int length;
    bool isWritten;

    /// <summary>Opens the file; without a path it lives in memory only.</summary>
    public SaveFile(string? path)
    {
        paths = path == null ? [] : [path];
        isWritten = path != null && TryRead(path);
    }

    /// <summary>The last change did not reach the disk.</summary>
    public bool HasFailed { get; private set; }

    public bool Has(string key) => values.ContainsKey(key);

    public byte[]? Get(string key) => values.GetValueOrDefault(key);

    public void Set(string key, ReadOnlySpan<byte> value)
    {
        if (values.TryGetValue(key, out var old) && old.Length == value.Length)
        {
            if (isWritten && value.SequenceEqual(old))
            {
                return;
            }
            value.CopyTo(old);
        }
        else
        {
            values[key] = value.ToArray();
        }
        Write();
    }

    /// <summary>Keeps the file twice from now on.</summary>
    public void KeepTwice()
    {
        if (paths is not [var path])
        {
            return;
        }
        paths = [path, path + ".second"];
        if (isWritten || TryRead(paths[1]))
        {
            Write();
        }
    }

    public void Remove(string key)
    {
        if (values.Remove(key))
        {
            Write();
        }
    }

    public void Delete()
    {
        values.Clear();
        (isWritten, HasFailed) = (false, false);
        foreach (var path in paths)
        {
            File.Delete(path);
        }
    }

    /// <summary>Writes the file again if its last change did not reach the disk.</summary>
    public void Retry()
    {
        if (HasFailed)
        {
            Write();
        }
    }

    void Write()
    {
        if (paths.Length == 0)
        {
            return;
        }
        length = 0;
        Mark.CopyTo(Take(Mark.Length));
        foreach (var (key, value) in values)
        {
            var bytes = Encoding.UTF8.GetByteCount(key);
            Number(bytes);
            Encoding.UTF8.GetBytes(key, Take(bytes));
            Number(value.Length);
            value.CopyTo(Take(value.Length));
        }
        Number((int)Checksum(buffer.AsSpan(0, length)));

        var isTold = HasFailed;
        (isWritten, HasFailed) = (false, true);
        try
        {
            foreach (var path in paths)
            {
                Replace(path);
            }
            (isWritten, HasFailed) = (true, false);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (!isTold)
            {
                Log.Error($"save file {Path.GetFileName(paths[0])} can't be written", error);
            }
        }
    }

    void Replace(string path)
    {
        var fresh = path + ".new";
        using (var file = File.OpenHandle(fresh, FileMode.Create, FileAccess.Write))
        {
            RandomAccess.Write(file, buffer.AsSpan(0, length), 0);
            if (paths.Length > 1)
            {
                RandomAccess.FlushToDisk(file);
            }
        }
        File.Move(fresh, path, overwrite: true);
    }

    /// <summary>Takes the values of a file; false when it is missing or damaged.</summary>
    bool TryRead(string path)
    {
        if (!File.Exists(path))
        {
            return false;
        }
        try
        {
            Read(File.ReadAllBytes(path));
            return true;
        }
        catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
        {
            values.Clear();
            SetAside(path, error.Message);
            return false;
        }
    }

    void Read(ReadOnlySpan<byte> content)
    {
        if (content.Length < Mark.Length + 4 || !content.StartsWith(Mark))
        {
            throw new FormatException("it is no save file");
        }
        if ((int)Checksum(content[..^4]) != BinaryPrimitives.ReadInt32LittleEndian(content[^4..]))
        {
            throw new FormatException("its content is damaged");
        }
        var rest = content[Mark.Length..^4];
        while (rest.Length > 0)
        {
            var key = Encoding.UTF8.GetString(Piece(ref rest));
            values[key] = Piece(ref rest).ToArray();
        }
    }

    static ReadOnlySpan<byte> Piece(ref ReadOnlySpan<byte> rest)
    {
        var size = rest.Length < 4 ? -1 : BinaryPrimitives.ReadInt32LittleEndian(rest);
        if (size < 0 || size > rest.Length - 4)
        {
            throw new FormatException("it is cut off");
        }
        var piece = rest.Slice(4, size);
        rest = rest[(4 + size)..];
        return piece;
    }

    static void SetAside(string path, string reason)
    {
        var name = Path.GetFileName(path);
        for (var i = 1; ; i++)
        {
            var aside = $"{path}.unreadable{i}";
            if (File.Exists(aside))
            {
                continue;
            }
            try
            {
                File.Move(path, aside);
                Log.Warning($"save file {name} is unreadable ({reason}); it is kept as {Path.GetFileName(aside)}");
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Error($"save file {name} is unreadable and can't be set aside", error);
            }
            return;
        }
    }

    void Number(int value) => BinaryPrimitives.WriteInt32LittleEndian(Take(4), value);

    Span<byte> Take(int size)
    {
        if (length + size > buffer.Length)
        {
            Array.Resize(ref buffer, Math.Max(buffer.Length * 2, length + size));
        }
        length += size;
        return buffer.AsSpan(length - size, size);
    }

    static uint Checksum(ReadOnlySpan<byte> content)
    {
        var sum = ~0u;
        for (; content.Length >= 8; content = content[8..])
        {
            sum = BitOperations.Crc32C(sum, BinaryPrimitives.ReadUInt64LittleEndian(content));
        }
        foreach (var value in content)
        {
            sum = BitOperations.Crc32C(sum, value);
        }
        return ~sum;
    }
}
