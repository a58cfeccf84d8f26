using Inkwell;
using SpiltInk.Server;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>One run of the game: its data, its server, its window.</summary>
sealed class GameRun(GameOptions options, string root)
{
    readonly string content = Path.Combine(root, "content");
    readonly string data = options.Data ?? (options.IsUnattended ? Directory.CreateTempSubdirectory("spilt-ink").FullName : UsualData);

    /// <summary>Nobody has played here yet.</summary>
    bool isNew;

    string ServerData => Path.Combine(data, "server");

    /// <summary>Each server has a player of its own, and hears nothing of the others.</summary>
    string PlayerData => options.Server is { } server ? Path.Combine(data, "elsewhere", FolderOf(server)) : data;

    static string UsualData => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "spilt-ink");

    /// <summary>The player's record of each dungeon.</summary>
    public static cDgPlay[] Dungeons =>
        [DataHandler.TowerPlay, DataHandler.GoldDgPlay, DataHandler.DiaDgPlay, DataHandler.EquipDgPlay, DataHandler.SoulDgPlay, DataHandler.ProteinDgPlay, DataHandler.RelicDgPlay];

    /// <summary>Nobody waits for the time to pass. A server elsewhere keeps to its own.</summary>
    bool IsAhead => options is { IsUnattended: true, Server: null };

    public async Task<int> Play()
    {
        bool isGood;
        using (FolderClaim.Take(data, "game"))
        {
            // Nobody reads what a player of some days has saved, and writing it takes half the time.
            Storage.Open(options is { Days: not null, Data: null } ? null : PlayerData);
            isGood = await PlayThrough();
        }

        // Not before the claim has ended: Windows deletes no open file.
        if (options.Data == null && options.IsUnattended)
        {
            Directory.Delete(data, recursive: true);
        }
        return isGood ? 0 : 1;
    }

    /// <summary>From the start of game and server to the end of both; false when a run without a player found anything wrong.</summary>
    async Task<bool> PlayThrough()
    {
        if (options.Language is { } language)
        {
            Storage.Saves.Set(Global.SAVE_Language, language);
        }
        if (IsAhead)
        {
            RunAhead();
        }
        if (options.Server != null)
        {
            WindowHost.Closing += SingleManager.SaveAtEnd;
        }
        WindowHost.KeepsTime = !IsAhead;
        isNew = !Directory.Exists(ServerData);

        // Both take their time: the server starts while the window opens.
        var server = options.Server == null ? Task.Run(StartServer) : null;
        try
        {
            return Run(() => Open(server));
        }
        finally
        {
            if (server != null)
            {
                await (await server).DisposeAsync();
            }
        }
    }

    /// <summary>The server's address as the name of a folder.</summary>
    internal static string FolderOf(Uri server) => string.Concat(
        $"{server.Authority}{server.AbsolutePath.TrimEnd('/')}".Select(letter => char.IsLetterOrDigit(letter) || letter is '.' or '-' ? letter : '_'));

    /// <summary>Plays in a window, or without one; false when a run without a player found anything wrong.</summary>
    bool Run(Action open)
    {
        if (options.HeadlessSeconds is { } seconds)
        {
            HeadlessHost.Run(open, seconds, isRealTime: !IsAhead);
            return Report();
        }
        if (options.Days != null)
        {
            HeadlessHost.Run(open, isRealTime: false);
            return Report();
        }
        if (WindowHost.Run(new WindowOptions { Title = "Spilt Ink", Icon = "icons[attack]", Size = options.Window, SettingsPath = Path.Combine(data, "window") }, open))
        {
            return options switch
            {
                { Tour: not null } => Tour.Report(),
                { Shot: not null } => Tour.IsGood,
                { PlaySeconds: not null } => Report() && PlayedWindow.HasGoodPicture,
                _ => true,
            };
        }
        if (options.IsUnattended)
        {
            return false;
        }
        HeadlessHost.Run(open);
        return true;
    }

    /// <summary>Time passes with the frames, for the game and its server, and each frame waits for the replies under way.</summary>
    void RunAhead()
    {
        AheadClock.Begin(options.Days == null ? Time.Device() : Days.Begin);
        Engine.AddSystem(Phase.Input, _ => Settle());
    }

    static void Settle()
    {
        Transfer.Settle();
        foreach (IServerLine line in new IServerLine[] { Service.Rooms, Service.Chat })
        {
            if (line.IsAwaited)
            {
                line.Settle();
            }
        }
    }

    GameServer StartServer()
    {
        var server = new ServerOptions
        {
            DataFolder = ServerData,
            ReplacesDamaged = true,
            ContentFolder = content,
            Begin = options.Begin,
            Clock = () => Time.Device().ToUniversalTime(),
            Log = text => Log.Error($"server: {text}"),
        };
        if (options.IsForPictures)
        {
            server.SkipGuide();
        }
        return GameServer.Start(server);
    }

    void Open(Task<GameServer>? starting)
    {
        var server = starting?.GetAwaiter().GetResult();
        FarPlayer.Server = isNew ? server : null;
        UrlApi.PreUrl = server?.Address ?? options.Server!.ToString().TrimEnd('/');
        DesktopPlatform.FindOwnPlayer = () => server?.FindOwnPlayer();
        UrlAsset.PreUrl = server?.AssetAddress ?? UrlApi.PreUrl + "/assets/";
        (IntroUIManager.DevelopmentApi, IntroUIManager.DevelopmentAssets) = (UrlApi.PreUrl, UrlAsset.PreUrl);
        OpenContent(root);
        if (options.Tour is { } folder)
        {
            Tour.Start(folder, options.Begin);
        }
        else if ((options.Screen, options.Shot) is not (null, null))
        {
            Tour.Start(options.Screen ?? GameScreens.Find("battle")!, options.Shot, options.Begin);
        }
        else if (options.IsUnattended)
        {
            Pilot.Start();
            Bot.Start(hasLittleTime: options.Days != null);
            if (options.PlaySeconds is { } seconds)
            {
                PlayedWindow.Start((float)seconds);
            }
            if (options.Days is { } days)
            {
                Days.Start(days);
            }
        }
    }

    /// <summary>Makes all content known and shows the first scene.</summary>
    public static void OpenContent(string root)
    {
        var content = Path.Combine(root, "content");
        PictureTables.Provide();
        Assets.Open(Path.Combine(root, ".baked"), WindowHost.Uploader);
        Figures.Open(Path.Combine(content, "figures"));
        LocalizationText.SetLanguage(TextLanguage.CodeOf(SingleManager.GetSavedLanguage()));
        SceneFiles.Folder = Path.Combine(content, "scenes");
        SceneFiles.ForgetsBuilt = true;
        SceneFiles.TextOf = LocalizationText.GetText;
        SceneFiles.RegisterAll();
        Engine.Guard(() => Scenes.LoadNow("Intro Scene"), "first scene");
    }

    /// <summary>Says what happened; false when nobody fought or anything went wrong.</summary>
    static bool Report()
    {
        if (DataHandler.PlayData is not { } player)
        {
            Console.WriteLine($"nobody got into the game, errors {Log.Errors}");
            return false;
        }
        var record = DataHandler.PlayRecordTotal;
        var won = record.killEpic + record.killBoss;
        var raids = DataHandler.PlayRaid ?? new cPvePlay();
        Console.WriteLine($"stage {player.area}-{player.stage}, kills {record.killMonster}, gold {Global.BigIntString1(DataHandler.Gold)}, "
            + $"bosses {won} won {record.tryEpic + record.tryBoss - won} lost, "
            + $"dungeons {Dungeons.Sum(play => play.clearCount)} won {Dungeons.Sum(play => play.failCount)} lost, "
            + $"raids {raids.clearCount} won {raids.failCount} lost, "
            + $"guide at step {player.tutorial}, missions {record.missionLv} claimed, errors {Log.Errors}");
        return record.killMonster > 0 && Log.Errors == 0;
    }
}
