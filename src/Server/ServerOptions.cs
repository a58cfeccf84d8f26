namespace SpiltInk.Server;

/// <summary>How a server is to run.</summary>
public sealed class ServerOptions
{
    /// <summary>Addresses to listen on, separated by semicolons; port 0 takes a free one.</summary>
    public string Urls { get; set; } = "http://127.0.0.1:0";

    /// <summary>Folder of everything that is kept.</summary>
    public required string DataFolder { get; set; }

    /// <summary>Whether a damaged database is set aside for the last good copy, or for an empty one: for a single player, to whom any game is better than none.</summary>
    public bool ReplacesDamaged { get; set; }

    /// <summary>The project's content folder, from which texts and pictures are served.</summary>
    public required string ContentFolder { get; set; }

    /// <summary>Gives the time in UTC.</summary>
    public Func<DateTime> Clock { get; set; } = () => DateTime.UtcNow;

    /// <summary>Takes a line for the log.</summary>
    public Action<string> Log { get; set; } = _ => { };

    /// <summary>Requests a second that a player may send on average.</summary>
    public double RequestsPerSecond { get; set; } = 20;

    /// <summary>New accounts that one place on the network may open at once.</summary>
    public int NewAccountsAtOnce { get; set; } = 300;

    /// <summary>New accounts that the place may open a minute after that.</summary>
    public double NewAccountsPerMinute { get; set; } = 1;

    /// <summary>Tutorial step of a new player.</summary>
    public int FirstTutorialStep { get; set; }

    /// <summary>Place in the mission line at which a new player begins.</summary>
    public int FirstMission { get; set; }

    /// <summary>New players know the game: no guide leads them, and its missions are done.</summary>
    public void SkipGuide() => (FirstTutorialStep, FirstMission) = (SavePaths.LastTutorialStep, Quests.Guided);

    /// <summary>Where new players begin, as strong as if they had played their way there; null for the road's beginning.</summary>
    public RoadPoint? Begin { get; set; }

    /// <summary>Whether who begins farther along can pay for whatever is sold, instead of having what his way would have left him.</summary>
    public bool BeginsRich { get; set; }

    /// <summary>What players get who registered before the game came out.</summary>
    public IReadOnlyList<dItemCount> PreorderRewards { get; set; } = [new((int)eGoods.Dia, 1000), new((int)eGoods.DgTicket, 10)];

    /// <summary>Whether players may change their balances as they like, for building and testing the game.</summary>
    public bool AllowsTests { get; set; }

    /// <summary>Bytes that the game downloads before it starts; 0 for nothing.</summary>
    public int DownloadSize { get; set; }

    /// <summary>Time that the download takes.</summary>
    public TimeSpan DownloadTime { get; set; } = TimeSpan.FromSeconds(5);
}
