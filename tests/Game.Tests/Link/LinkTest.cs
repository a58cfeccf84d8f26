using System.Reflection;

namespace SpiltInk.Tests;

/// <summary>Runs the game's real scenes against a server that the test plays. Texts are their own keys.</summary>
public abstract class LinkTest : HubTest
{
    protected const string Sheet = "<a><b><TextKey name=\"one\"><EN>one</EN></TextKey></b></a>";

    /// <summary>All that the game says, in all its languages.</summary>
    protected static readonly string GameTexts = TextSheets.Join(Path.Combine(Tools.FindRoot(), "content", "texts"));

    readonly FakeLink link = new();
    readonly Func<DateTime> device = Time.Device;
    readonly Func<string, string?> texts = SceneFiles.TextOf;

    protected LinkTest()
    {
        GameScenes.Use();
        SceneFiles.TextOf = key => key;
        SceneFiles.RegisterAll();
        LocalizationText.CreateContent(Sheet);
        SingleManager.Instance.Init();
        FakeLink.LogIn();
        BattleHandler.type = BattleHandler.TypeNow = BattleHandler.TypeChange = BattleType.Stage;
        Time.Device = () => Noon.AddSeconds(Time.UnscaledNow + Away);
    }

    protected FakeServer Server => link.Server;

    /// <summary>Seconds that the device's clock is ahead of the game's frames.</summary>
    protected double Away { get; set; }

    public override void Dispose()
    {
        RestartManager.ResetAll();
        link.Dispose();
        Time.Device = device;
        SceneFiles.TextOf = texts;
        LocalizationText.CreateContent(GameTexts);
        base.Dispose();
    }

    /// <summary>Enters the game scene and waits until it has asked for everything that it asks for by itself.</summary>
    protected void OpenGame()
    {
        HoldTheHero();
        Scenes.LoadNow("ZEL Scene");
        DataHandler.PlayData.tutorial = TutorialManager.TutorialMax;
        Run(8);
        Server.Requests.Clear();
    }

    /// <summary>Nobody fights by himself, and no news open, so that gold and screens stay as a test left them.</summary>
    protected static void HoldTheHero()
    {
        Storage.Saves.Set(Global.SAVE_Notice, true);
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
    }

    /// <summary>Lets time pass; replies arrive at once.</summary>
    protected static void Run(double seconds, float frame = 0.1f)
    {
        for (var rest = seconds; rest > 0.001; rest -= frame)
        {
            HeldReplies.Settle();
            Engine.Step((float)Math.Min(frame, rest));
        }
        HeldReplies.Settle();
    }

    /// <summary>What the game has sent to a path, in order.</summary>
    protected List<T> Sent<T>(string path)
        where T : class =>
        [.. Server.Requests.Where(request => request.Path == path).Select(request => RecordJson.Read<T>(request.Body)!)];

    /// <summary>The boxes that are open now, the first one opened first.</summary>
    protected static IReadOnlyList<XemPp1Button> Boxes() =>
        [.. Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<XemPp1Button>()).Where(box => box.IsOpen())];

    protected static string[] Messages() => [.. Boxes().Select(MessageOf)];

    protected static string MessageOf(XemPp1Button box) => box.Object.GetAllBelow<Text>().First(text => text.Object.Name == "txtMsg").Value;

    protected static T Find<T>(string name)
        where T : class => Scenes.Find(name)?.Get<T>() ?? throw new InvalidOperationException($"{name} is not on the screen");

    protected static bool IsShown(string name) => Scenes.Find(name) != null;

    /// <summary>Fills a field that the scene fills with drawings.</summary>
    protected static void Give(Component owner, string field, object drawings) =>
        owner.GetType().GetField(field, BindingFlags.Instance | BindingFlags.NonPublic)!.SetValue(owner, drawings);
}
