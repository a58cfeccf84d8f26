using System.Collections.Frozen;
using System.Reflection;

namespace SpiltInk.Server;

/// <summary>A player's state, with each of its records as it was last written: only what has changed since is written again.</summary>
internal sealed class StoredPlayer
{
    static readonly FrozenDictionary<string, PropertyInfo> Records =
        typeof(PlayerState).GetProperties().Where(record => record.CanWrite).ToFrozenDictionary(record => record.Name);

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
        foreach (var (name, json) in written.Where(record => Records.ContainsKey(record.Key)))
        {
            Records[name].SetValue(state, Read(Records[name], json));
        }

        state.TakeUsed();
        return new StoredPlayer(state, written);
    }

    /// <summary>Fails with an exception when the record can't be read.</summary>
    public static void Check(string name, byte[] json)
    {
        if (Records.TryGetValue(name, out var record))
        {
            Read(record, json);
        }
    }

    public void Keep(Transaction work)
    {
        foreach (var name in written.Count == 0 ? [.. Records.Keys] : State.TakeUsed())
        {
            var json = RecordJson.WriteBriefly(Records[name].GetValue(State)!);
            if (!written.TryGetValue(name, out var before) || !json.SequenceEqual(before))
            {
                written[name] = json.ToArray();
                work.Run($"insert or replace into player_record (player, name, value) values ({State.Id}, {name}, {written[name]})");
            }
        }

        // Writing has used them, too.
        State.TakeUsed();
    }

    static object Read(PropertyInfo record, byte[] json) =>
        RecordJson.Read(json, record.PropertyType) ?? throw new InvalidDataException($"{record.Name} of a player is empty");
}
