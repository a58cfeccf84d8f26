using Microsoft.Data.Sqlite;

namespace SpiltInk.Server;

/// <summary>The last good copy of a single player's database, which takes the place of one that is damaged.</summary>
internal sealed class DatabaseCopy(string path, Action<string> log)
{
    /// <summary>Results of SQLite for a file with broken pages, and for one that never was a database.</summary>
    const int DamagedFile = 11, ForeignFile = 26;

    const string Ending = ".copy";

    /// <summary>Opens the database if all of it can be read, else its copy, else an empty one.</summary>
    public Database OpenGood()
    {
        // A machine that goes off may leave a file without content behind.
        var isMissing = !File.Exists(path) || new FileInfo(path).Length == 0;
        var database = isMissing && File.Exists(path + Ending) ? null : TryOpen();
        if (database == null)
        {
            SetAside(path);
            if (File.Exists(path + Ending))
            {
                File.Copy(path + Ending, path);
                log($"the last good copy of {Database.FileName} takes its place");
            }

            database = TryOpen() ?? BeginAnew();
        }

        return database;
    }

    /// <summary>Replaces the copy by one of the database as it is now, unless that is damaged.</summary>
    public void Renew(Database database)
    {
        var fresh = path + Ending + ".new";
        try
        {
            Check(database);
            File.Delete(fresh);
            database.Run($"vacuum into {fresh}");
            using (var file = File.OpenHandle(fresh, access: FileAccess.ReadWrite))
            {
                RandomAccess.FlushToDisk(file);
            }

            File.Move(fresh, path + Ending, overwrite: true);
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException or FormatException or InvalidDataException)
        {
            log($"{Database.FileName} can't be copied: {error.Message}");
            Discard(fresh);
        }
    }

    /// <summary>Half a copy only takes room; where it can't be deleted, the next one takes its place.</summary>
    static void Discard(string file)
    {
        try
        {
            File.Delete(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }

    Database BeginAnew()
    {
        SetAside(path);
        return new Database(path);
    }

    /// <summary>The database; null when it is damaged.</summary>
    Database? TryOpen()
    {
        Database? database = null;
        try
        {
            database = new Database(path);
            Check(database);
            return database;
        }
        catch (Exception error) when (error is FormatException or InvalidDataException or SqliteException { SqliteErrorCode: DamagedFile or ForeignFile })
        {
            database?.Dispose();
            log($"{Database.FileName} is damaged: {error.Message}");
            return null;
        }
    }

    /// <summary>Reads all pages, and the players as they are read at each of their requests.</summary>
    static void Check(Database database)
    {
        using (var faults = database.Read($"pragma integrity_check(1)"))
        {
            if (faults.Read() && faults.GetString(0) is var fault and not "ok")
            {
                throw new FormatException(fault);
            }
        }

        using var records = database.Read($"select name, value from player_record");
        while (records.Read())
        {
            StoredPlayer.Check(records.GetString(0), records.GetFieldValue<byte[]>(1));
        }
    }

    /// <summary>Renames the file, along with what was not yet written into it: nothing is thrown away.</summary>
    void SetAside(string path)
    {
        var aside = $"{path}.unreadable-{DateTime.UtcNow.ToString("yyyyMMdd-HHmmss-fff", CultureInfo.InvariantCulture)}";
        foreach (var ending in new[] { "", "-wal", "-shm" }.Where(ending => File.Exists(path + ending)))
        {
            File.Move(path + ending, aside + ending);
            log($"{Path.GetFileName(path + ending)} is kept as {Path.GetFileName(aside + ending)}");
        }
    }
}
