namespace SpiltInk.Tests;

/// <summary>Runs the start screen against a server that lets everybody in.</summary>
public abstract class IntroTest : LinkTest
{
    protected const string Texts = "/assets/Localization.xml";
    protected const string BanWords = "/assets/BanWord.xml";

    protected const string Bundle = "/assets/bundle/All";

    protected IntroTest()
    {
        HoldTheHero();
        SingleManager.Instance.ResetAll();
        DataHandler.ResetAll();
        BundleManager.RemoveInstance();
        Server.Reply(Texts, Sheet);
        Server.Reply(BanWords, "<a><b>rude</b></a>");
        Server.Reply(Bundle, "");
        Server.Reply(PlatformApi.Login, new Member { id = "m1", token = "t1" });
        Server.Reply(UrlApi.Play, Player("Ann"));
        Game(_ => { });
    }

    protected static IntroUIManager Intro => IntroUIManager.Instance;

    protected static string Message => Find<Text>("txtMessage").Value;

    /// <summary>What the server says of the game's version.</summary>
    protected void Game(Action<dGame> change)
    {
        var game = new dGame { aosMin = 109, aosMax = 109, serverTime = Noon };
        change(game);
        Server.Anew(UrlApi.GameVer).Reply(UrlApi.GameVer, game);
    }

    protected static dPlayData Player(string name) =>
        new() { playUser = new cPlay { playerID = "p1", playerName = name }, playAttend = new cPlayAttend { lastAttend = Noon } };

    protected static void Open(double seconds = 3)
    {
        Scenes.LoadNow("Intro Scene");
        Run(seconds);
    }
}
