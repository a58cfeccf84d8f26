using System.Reflection;

namespace SpiltInk.Server;

/// <summary>A player's state, with each of its records as it was last written: only what has changed since is written again.</summary>
internal sealed class StoredPlayer
{
    static readonly FieldInfo[] Records = typeof(PlayerState).GetFields();

    readonly Dictionary<string, byte[]> written;

    StoredPlayer(PlayerState state, Dictionary<string, byte[]> written) => (State, this.written) = (state, written);

    public PlayerState State { get; }

    /// <summary>A player of whom nothing has been written yet.</summary>
    public static StoredPlayer New(PlayerState state) => new(state, []);

    public static StoredPlayer Read(Transaction work, string id)
    {
        var written = work.All($"select name, value from player_record where player = {id}", row => (name: row.GetString(0), json: row.GetFieldValue<byte[]>(1)))
            .ToDictionary(record => record.name, record => record.json);
        var state = new PlayerState();
        foreach (var record in Records.Where(record => written.ContainsKey(record.Name)))
        {
            record.SetValue(state, Read(record, written[record.Name]));
        }

        return new StoredPlayer(state, written);
    }

    /// <summary>Fails with an exception when the record can't be read.</summary>
    public static void Check(string name, byte[] json)
    {
        if (Array.Find(Records, record => record.Name == name) is { } record)
        {
            Read(record, json);
        }
    }

    public void Keep(Transaction work)
    {
        foreach (var record in Records)
        {
            var json = RecordJson.WriteBriefly(record.GetValue(State)!);
            if (!written.TryGetValue(record.Name, out var before) || !json.SequenceEqual(before))
            {
                written[record.Name] = json.ToArray();
                work.Run($"insert or replace into player_record (player, name, value) values ({State.Id}, {record.Name}, {written[record.Name]})");
            }
        }
    }

    static object Read(FieldInfo record, byte[] json) =>
        RecordJson.Read(json, record.FieldType) ?? throw new InvalidDataException($"{record.Name} of a player is empty");
}
