using System.Security.Cryptography;

namespace SpiltInk.Server;

/// <summary>Codes under which players may open raid rooms; each player has one at a time.</summary>
internal sealed class RaidCodes(Func<DateTime> clock)
{
    const int First = 100_000;
    const int End = 1_000_000;
    const int MostTries = 3;

    /// <summary>A code without a room is good for so long.</summary>
    static readonly TimeSpan Life = TimeSpan.FromMinutes(10);

    readonly Lock gate = new();
    readonly Dictionary<string, Entry> codes = [];

    /// <summary>Gives the player a new code.</summary>
    public string Open(string player)
    {
        lock (gate)
        {
            foreach (var (old, _) in codes.Where(code => code.Value.Player == player || IsOver(code.Value)).ToArray())
            {
                codes.Remove(old);
            }

            string code;
            do
            {
                code = RandomNumberGenerator.GetInt32(First, End).ToString(CultureInfo.InvariantCulture);
            }
            while (!codes.TryAdd(code, new Entry(player) { RestsSince = clock() }));
            return code;
        }
    }

    /// <summary>Whether the player holds the code.</summary>
    public bool IsOpen(string player, string code)
    {
        lock (gate)
        {
            return Find(player, code) != null;
        }
    }

    /// <summary>Takes one of the few tries to open a room under the code.</summary>
    public bool Try(string player, string code)
    {
        lock (gate)
        {
            return Find(player, code) is { } entry && entry.Tries++ < MostTries;
        }
    }

    /// <summary>Tells whether there is a room under the code now.</summary>
    public void SetUsed(string code, bool isUsed)
    {
        lock (gate)
        {
            if (codes.TryGetValue(code, out var entry))
            {
                entry.RestsSince = isUsed ? null : clock();
            }
        }
    }

    /// <summary>Retires the code if it is the player's.</summary>
    public void Close(string player, string code)
    {
        lock (gate)
        {
            if (Find(player, code) != null)
            {
                codes.Remove(code);
            }
        }
    }

    Entry? Find(string player, string code) =>
        codes.GetValueOrDefault(code) is { } entry && entry.Player == player && !IsOver(entry) ? entry : null;

    bool IsOver(Entry entry) => clock() - entry.RestsSince >= Life;

    sealed class Entry(string player)
    {
        public string Player { get; } = player;

        public int Tries { get; set; }

        /// <summary>When its last room ended; null while there is one.</summary>
        public DateTime? RestsSince { get; set; }
    }
}
