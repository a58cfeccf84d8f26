using Microsoft.Data.Sqlite;

namespace SpiltInk.Server;

/// <summary>The file in which the server keeps everything. One transaction runs at a time, in the order in which they were asked for.</summary>
internal sealed class Database : IDisposable
{
    public const string FileName = "server.db";

    /// <summary>Results of SQLite for a file with broken pages, and for one that never was a database.</summary>
    const int DamagedFile = 11, ForeignFile = 26;

    readonly SqliteConnection connection;
    readonly Dictionary<string, SqliteCommand> commands = [];
    readonly SemaphoreSlim turn = new(1, 1);

    Database(string path)
    {
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        try
        {
            connection.Open();
            Run($"pragma journal_mode = wal");

            // A killed process loses nothing this way; only a power cut can take back the last moments.
            Run($"pragma synchronous = normal");
            Schema.Update(this);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Tells the account for which a token, the device or a block has changed.</summary>
    public event Action<string>? AccessChanged;

    /// <summary>Opens the file in the server's data folder, or begins it.</summary>
    public static Database Open(ServerOptions options)
    {
        Directory.CreateDirectory(options.DataFolder);
        var path = Path.Combine(options.DataFolder, FileName);
        try
        {
            return new Database(path);
        }
        catch (SqliteException error) when (options.ReplacesDamaged && error.SqliteErrorCode is DamagedFile or ForeignFile)
        {
            options.Log($"{FileName} is unreadable and kept as {SetAside(path)}; all begins anew ({error.Message})");
            return new Database(path);
        }
    }

    /// <summary>Begins a transaction once all earlier ones are over.</summary>
    public async Task<Transaction> Begin()
    {
        await turn.WaitAsync();
        try
        {
            return new Transaction(this);
        }
        catch
        {
            turn.Release();
            throw;
        }
    }

    public void Dispose()
    {
        turn.Wait();
        foreach (var command in commands.Values)
        {
            command.Dispose();
        }

        commands.Clear();
        connection.Dispose();
        turn.Release();
    }

    internal void TellAccess(string account) => AccessChanged?.Invoke(account);

    internal void End() => turn.Release();

    internal int Run(Sql sql) => Command(sql).ExecuteNonQuery();

    internal SqliteDataReader Read(Sql sql) => Command(sql).ExecuteReader();

    /// <summary>Renames the file, along with what was not yet written into it, and returns its new name.</summary>
    static string SetAside(string path)
    {
        var aside = $"{path}.unreadable-{DateTime.UtcNow:yyyyMMdd-HHmmss}";
        foreach (var ending in new[] { "", "-wal", "-shm" }.Where(ending => File.Exists(path + ending)))
        {
            File.Move(path + ending, aside + ending, overwrite: true);
        }

        return Path.GetFileName(aside);
    }

    /// <summary>Statements differ only in their values, so each is prepared once.</summary>
    SqliteCommand Command(Sql sql)
    {
        var text = sql.Text;
        if (!commands.TryGetValue(text, out var command))
        {
            command = connection.CreateCommand();
            command.CommandText = text;
            for (var i = 0; i < sql.Values.Count; i++)
            {
                command.Parameters.Add(new SqliteParameter { ParameterName = Sql.Parameter(i) });
            }

            commands[text] = command;
        }

        for (var i = 0; i < sql.Values.Count; i++)
        {
            command.Parameters[i].Value = sql.Values[i];
        }

        return command;
    }
}
