using System.Data;
using Microsoft.Data.Sqlite;

namespace SpiltInk.Server;

/// <summary>The file in which the server keeps everything. One transaction runs at a time, in the order in which they were asked for.</summary>
internal sealed class Database : IDisposable
{
    public const string FileName = "server.db";

    readonly SqliteConnection connection;
    readonly Dictionary<string, SqliteCommand> commands = [];
    readonly SemaphoreSlim turn = new(1, 1);

    DatabaseCopy? copy;

    internal Database(string path)
    {
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        try
        {
            connection.Open();
            Run($"pragma journal_mode = wal");

            // A killed process loses nothing this way; only a power cut can take back the last moments.
            Run($"pragma synchronous = normal");

            // What many requests write into the same pages goes to the disk once.
            Run($"pragma wal_autocheckpoint = 8000");
            Schema.Update(this);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Belongs to the transaction that runs.</summary>
    internal PlayersAtPlay Players { get; } = new();

    /// <summary>Tells the account for which a token, the device or a block has changed.</summary>
    public event Action<string>? AccessChanged;

    /// <summary>Opens the file in the server's data folder, or begins it.</summary>
    public static Database Open(ServerOptions options)
    {
        Directory.CreateDirectory(options.DataFolder);
        var path = Path.Combine(options.DataFolder, FileName);
        if (!options.ReplacesDamaged)
        {
            return new Database(path);
        }

        var copy = new DatabaseCopy(path, options.Log);
        var database = copy.OpenGood();
        database.copy = copy;
        return database;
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

    /// <summary>Copies the database as it is now, for the day on which it can't be read.</summary>
    public async Task RenewCopy()
    {
        await turn.WaitAsync();
        try
        {
            copy?.Renew(this);
        }
        finally
        {
            turn.Release();
        }
    }

    public void Dispose()
    {
        turn.Wait();
        try
        {
            copy?.Renew(this);
        }
        finally
        {
            copy = null;
            foreach (var command in commands.Values)
            {
                command.Dispose();
            }

            commands.Clear();
            WriteBack();
            connection.Dispose();
            turn.Release();
        }
    }

    /// <summary>Leaves everything in the file itself, also while somebody else has it open: then SQLite wouldn't do it by itself.</summary>
    void WriteBack()
    {
        if (connection.State != ConnectionState.Open)
        {
            return;
        }

        try
        {
            using var command = connection.CreateCommand();
            command.CommandText = "pragma wal_checkpoint(truncate)";
            command.ExecuteNonQuery();
        }
        catch (SqliteException)
        {
            // The disk is full, perhaps. All is still there in the file beside it.
        }
    }

    internal void TellAccess(string account) => AccessChanged?.Invoke(account);

    internal void End() => turn.Release();

    internal int Run(Sql sql) => Command(sql).ExecuteNonQuery();

    internal SqliteDataReader Read(Sql sql) => Command(sql).ExecuteReader();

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
