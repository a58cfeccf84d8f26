namespace SpiltInk;

/// <summary>Keeps the records in the device's save files, and gives them the game's clock, dice, log and looks.</summary>
sealed class RecordSaves : ISaveStore
{
    static readonly RecordSaves Saves = new();

    /// <summary>True once the player's records were wiped while they are still in memory: they must not come back.</summary>
    public static bool IsClosed { get; set; }

    public static void Connect()
    {
        RecordHost.Saves = Saves;
        RecordHost.Clock = () => TimeUtils.DT_Now;
        RecordHost.Dice = () => Time.Random;
        RecordHost.Warn = Log.Warning;
        RecordHost.OwnLooks = () => DataHandler.PlayData is { } player ? (player.weaponView, player.costumeView) : default;
    }

    public void Store(string file, string key, ReadOnlySpan<byte> record)
    {
        if (!IsClosed)
        {
            Storage.Saves.Store(file, key, record);
        }
    }

    public byte[]? Load(string file, string key) => Storage.Saves.Load(file, key);
}
