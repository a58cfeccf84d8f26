using Microsoft.Data.Sqlite;

namespace SpiltInk.Server;

/// <summary>All that one request reads and writes. What is not kept with <see cref="Commit"/> never happened.</summary>
internal sealed class Transaction : IDisposable
{
    readonly Database database;
    readonly List<string> changedAccess = [];
    readonly List<string> players = [];
    bool isOpen;

    public Transaction(Database database)
    {
        this.database = database;
        database.Run($"begin immediate");
        isOpen = true;
    }

    public int Run(Sql sql) => database.Run(sql);

    /// <summary>The first row as the reader makes it; the default when there is none.</summary>
    public T? First<T>(Sql sql, Func<SqliteDataReader, T> read)
    {
        using var rows = database.Read(sql);
        return rows.Read() ? read(rows) : default;
    }

    public List<T> All<T>(Sql sql, Func<SqliteDataReader, T> read)
    {
        var all = new List<T>();
        using var rows = database.Read(sql);
        while (rows.Read())
        {
            all.Add(read(rows));
        }

        return all;
    }

    /// <summary>The number that a statement of one row and column gives.</summary>
    public long Number(Sql sql) => First(sql, row => row.GetInt64(0));

    /// <summary>The account's player, who is kept while he plays. What a transaction changes in him goes with it.</summary>
    public StoredPlayer? Playing(string account, Func<StoredPlayer?> read)
    {
        players.Add(account);
        return database.Players.Get(account) ?? database.Players.Keep(account, read());
    }

    public void Forget(string account) => database.Players.Forget(account);

    /// <summary>Notes that the account may no longer be open to whoever was in it.</summary>
    public void ChangeAccess(string? account)
    {
        if (account != null)
        {
            changedAccess.Add(account);
        }
    }

    public void Commit()
    {
        database.Run($"commit");
        isOpen = false;
        changedAccess.ForEach(database.TellAccess);
    }

    public void Dispose()
    {
        try
        {
            if (isOpen)
            {
                players.ForEach(database.Players.Forget);
                RollBack();
            }
        }
        finally
        {
            database.End();
        }
    }

    /// <summary>SQLite ends the transaction by itself after some faults, such as a full disk.</summary>
    void RollBack()
    {
        try
        {
            database.Run($"rollback");
        }
        catch (SqliteException error) when (error.SqliteErrorCode == SQLitePCL.raw.SQLITE_ERROR)
        {
        }
    }
}
