using Inkwell;
using Server.Tests;
using SpiltInk.Server;
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>
/// Plays for hours while everything goes wrong that can: taps at random, changes of mode, lost replies, sleep, midnight,
/// restarts. Every few minutes it rests and looks whether the game is still whole.
/// </summary>
public sealed class Soak : IAsyncDisposable
{
    const float Frame = 1 / 30f;

    /// <summary>Seconds between two rests.</summary>
    const double Rage = 300;

    /// <summary>Seconds of the longest battle, with its ways in and out.</summary>
    const double LongestUnrest = 400;
    const double LongestAnswer = 60;

    /// <summary>Two hours before a new day of the game.</summary>
    static readonly DateTime Evening = new(2024, 5, 15, 13, 0, 0, DateTimeKind.Utc);

    readonly string folder = Directory.CreateTempSubdirectory("soak").FullName;
    readonly HttpClient usualLine = Transfer.Http;
    readonly Random usualDice = Time.Random;
    readonly int errors = Log.Errors;
    readonly List<string> complaints = [];
    readonly BadLine line = new();
    readonly Ledger ledger = new();
    readonly ServerOptions options;
    readonly PlayedGame game;
    readonly Monkey monkey;
    GameServer server;

    /// <param name="seed">Decides what the player does and what goes wrong.</param>
    /// <param name="begin">Where he begins, knowing the game; none for somebody whom the guide has yet to lead.</param>
    public Soak(int seed, RoadPoint? begin)
    {
        Time.Random = new Random(seed);
        Transfer.Http = new HttpClient(line);
        Log.Written += Listen;
        options = new ServerOptions
        {
            DataFolder = Path.Combine(folder, "server"),
            ContentFolder = Path.Combine(Tools.FindRoot(), "content"),
            Begin = begin,
            BeginsRich = true,
            Clock = () => Time.Device().ToUniversalTime(),
            Log = text => Log.Error($"server: {text}"),
        };
        server = GameServer.Start(options);
        options.Urls = server.Address;
        game = new PlayedGame(server, Path.Combine(folder, "game"), Evening);
        monkey = new Monkey(new Random(seed), game, line, RestartServer);
    }

    /// <summary>Time in the game, without that which it slept through.</summary>
    public TimeSpan Played { get; private set; }

    /// <summary>Plays for so long in the game's time; gives the first fault found, with what led to it.</summary>
    public string? Play(TimeSpan time)
    {
        game.Start();
        while (Played < time)
        {
            if ((Pass(Rage, monkey.Act) ?? Rest()) is { } fault)
            {
                return $"{fault}\n  {string.Join("\n  ", monkey.Trail.Append($"{game.Now:HH:mm:ss} {fault}"))}";
            }
        }
        return null;
    }

    public async ValueTask DisposeAsync()
    {
        game.Dispose();
        Log.Written -= Listen;
        (Transfer.Http, Time.Random) = (usualLine, usualDice);
        await server.DisposeAsync();
        Directory.Delete(folder, true);
    }

    /// <summary>The server forgets whatever it hasn't stored, and every line to it breaks.</summary>
    void RestartServer()
    {
        server.DisposeAsync().AsTask().Wait();
        server = GameServer.Start(options);
    }

    /// <summary>Lets the game come to rest, then asks of it whatever a player may ask.</summary>
    string? Rest()
    {
        monkey.Rest();
        if ((Pass(2, Soothe) ?? WaitFor(Checkup.FindUnrest, LongestUnrest)) is { } unrest)
        {
            return unrest;
        }
        foreach (var (fault, ask, isAnswered) in Checkup.Questions(monkey))
        {
            ask();
            if ((WaitFor(() => isAnswered() ? null : fault, LongestAnswer) ?? WaitFor(Checkup.FindUnrest, LongestUnrest)) is { } found)
            {
                return found;
            }
        }
        return WaitFor(FindLossAtPeace, LongestAnswer) ?? CompareWithServer();
    }

    /// <summary>Saves, and asks the server for what it keeps. Nothing is in line any more, so both must hold the same.</summary>
    string? CompareWithServer()
    {
        // Of a letter that has come meanwhile the game hears when it saves or opens the mailbox.
        Action[] steps = [ShopManager.Instance.RestorePurchases, SingleManager.CheckSaveData, MainUIManager.Instance.OpenMail, SingleManager.CheckSaveData];
        foreach (var step in steps)
        {
            step();
            if ((Pass(2, Soothe) ?? WaitFor(Checkup.FindUnrest, LongestUnrest)) is { } fault)
            {
                return fault;
            }
        }
        using var http = new HttpClient();
        var client = new GameClient(http, server.Address, SvConnectManager.DeviceID) { Token = SingleManager.UserToken! };
        var kept = client.Get<dPlayData>(UrlApi.Play).GetAwaiter().GetResult();
        var letters = client.Get<pMailRefreshReturn>(UrlApi.MailRefresh).GetAwaiter().GetResult().playMail!;
        if (kept.playSkill!.FirstOrDefault(skill => skill.level != DataHandler.GetReinLevel(skill.skillId)) is { } skill)
        {
            return $"the game has skill {skill.skillId} at level {DataHandler.GetReinLevel(skill.skillId)}, the server at {skill.level}";
        }
        var there = Tell(kept.playUser!, kept.playCurrency!, kept.playRecordTotal!);
        var here = Tell(DataHandler.PlayData, DataHandler.PlayGoods!, DataHandler.PlayRecordTotal);
        return here == there ? Holdings.FindDifference(kept, letters) : $"the game has {here}, the server {there}";

        static string Tell(cPlay player, cPlayGoods goods, cPlayRecord record) =>
            $"{goods.gold} gold, {record.killMonster} kills, and cleared {player.clearArea}-{player.clearStage}";
    }

    /// <summary>A screen that closes meanwhile lets the hero fight on.</summary>
    static string? FindLossAtPeace()
    {
        BattleUIManager.Instance.OffAutoBattle();
        return Checkup.FindLoss();
    }

    string? WaitFor(Func<string?> fault, double seconds)
    {
        for (var passed = 0.0; fault() != null; passed++)
        {
            if (passed > seconds)
            {
                return fault();
            }
            if (Pass(1, Soothe) is { } other)
            {
                return other;
            }
        }
        return null;
    }

    /// <summary>Closes what is open, as a player does who wants to see the battle.</summary>
    void Soothe()
    {
        if (!Monkey.AnswerBox() && !CoverCamera.IsCoverOn() && !BattleUIManager.IsNull())
        {
            OtherBattles.LeaveRaid();
            BattleUIManager.Instance.OffBossAutoToggle();

            // The result of a duel or an adventure waits for the player before the road comes back.
            var hasResult = BattleHandler.TypeNow == BattleType.PVP || (BattleHandler.type, BattleHandler.TypeChange) == (BattleType.Stage, BattleType.ThemeDg);
            if (MainUIManager.Instance.AnyUIOpenCheck() && (BattleHandler.IsOnRoad || hasResult))
            {
                Input.PressBack();
            }
        }
    }

    string? Pass(double seconds, Action act)
    {
        for (var end = Played + TimeSpan.FromSeconds(seconds); Played < end;)
        {
            act();
            if (Engine.QuitAsked)
            {
                game.End();
                game.Start();
            }
            line.Settle();
            Service.Rooms.Settle();
            if (!IntroUIManager.IsNull() && Scenes.Find<Pilot>() is not { Enabled: true })
            {
                Pilot.Start();
            }
            Engine.Step(Frame);
            Played += TimeSpan.FromSeconds(Frame);
            if (ledger.Check() is { } fault)
            {
                return fault;
            }
            if (complaints.Count > 0)
            {
                return string.Join("\n", complaints);
            }
        }
        return null;
    }

    void Listen(string text)
    {
        if (text.Split(' ')[1] == "ERROR")
        {
            complaints.Add(text);
        }
    }
}
