namespace SpiltInk;

/// <summary>What opens along the road is announced, one thing after another, and gets a dot that leads there.</summary>
public partial class TutorialManager
{
    /// <summary>
    /// One announcement an arrival, the first that is open and not yet passed; some bring a second one along. Each area opens one, so
    /// whoever left the game on his way into an area hears of it a stage later. What the server has switched off isn't open.
    /// </summary>
    static readonly (GuideNews What, int LastStep, int NextStep, Func<bool> IsOpen, GuideNews? Then)[] areaNews =
    [
        (GuideNews.Adventure, 22, 23, DataHandler.IsOpenThemeDgBtn, GuideNews.Tower),
        (GuideNews.Tower, 22, 23, static () => DataHandler.IsOpenDungeon(BattleType.Tower), null),
        (GuideNews.Gold, 24, 25, static () => DataHandler.IsOpenDungeon(BattleType.GoldDg), null),
        (GuideNews.Diamonds, 25, 26, static () => DataHandler.IsOpenDungeon(BattleType.DiaDg), null),
        (GuideNews.Muscles, 27, 28, DataHandler.IsOpenAwakeMuscleRein, GuideNews.Protein),
        (GuideNews.Duels, 28, 29, static () => DataHandler.Const.isOpenPvp && DataHandler.IsOpenPvpBtn(), null),
        (GuideNews.Relics, 29, 30, DataHandler.IsOpenRelicBtn, GuideNews.Raid),
        (GuideNews.Raid, 30, 31, IsRaidOpen, null),
    ];

    [Scene] readonly Dictionary<GuideNews, GuideNote> notes = [];

    readonly Queue<GuideNews> waiting = [];

    /// <summary>What waits until everything has been announced.</summary>
    Action? afterNews;

    /// <summary>Runs something at once, or when the last announcement has been read.</summary>
    public void AfterNews(Action then)
    {
        if (waiting.Count > 0 || notes.Values.Any(static note => note.Overlay.IsOpen))
        {
            afterNews = then;
        }
        else
        {
            then();
        }
    }

    /// <summary>The player has come to a stage.</summary>
    public void Arrive()
    {
        if (nowTutoGrade <= TutorialForce)
        {
            return;
        }
        if (DataHandler.IsOpenFeverBtn())
        {
            CheckFeverTuto();
        }
        if (Array.Find(areaNews, entry => nowTutoGrade <= entry.LastStep && entry.IsOpen()) is { IsOpen: not null } news)
        {
            waiting.Enqueue(news.What);
            ClearTutorial(news.NextStep);
            if (news.Then is { } then && IsOpen(then))
            {
                waiting.Enqueue(then);
                ClearTutorial(then == GuideNews.Raid ? TutorialMax : news.NextStep);
            }
        }
        if (DataHandler.IsOpenComradeBtn() && nowTutoGrade <= 23)
        {
            waiting.Enqueue(GuideNews.Friends);
            ClearTutorial(24);
        }
        CheckSoulDgTuto();
        CheckRelicDgTuto();
    }

    /// <summary>A won stage or a new rank may have opened the dungeon.</summary>
    public void CheckSoulDgTuto() => Hint(GuideNews.SoulDungeon, BattleType.SoulDg, Global.SAVE_TutoSoulDG);

    public void CheckRelicDgTuto() => Hint(GuideNews.RelicDungeon, BattleType.RelicDg, Global.SAVE_TutoRelicDG);

    static bool IsRaidOpen() => DataHandler.Const.raidEnable && DataHandler.IsOpenRaidBtn();

    static bool IsOpen(GuideNews news) => news switch
    {
        GuideNews.Tower => DataHandler.IsOpenDungeon(BattleType.Tower),
        GuideNews.Protein => DataHandler.IsOpenDungeon(BattleType.ProteinDg),
        _ => IsRaidOpen(),
    };

    void Hint(GuideNews news, BattleType dungeon, string save)
    {
        if (DataHandler.IsOpenDungeon(dungeon) && !Storage.Saves.Get(save, false))
        {
            Storage.Saves.Set(save, true);
            waiting.Enqueue(news);
        }
    }

    /// <summary>Nothing else asks for the player: the next one's turn.</summary>
    void Announce()
    {
        if ((waiting.Count == 0 && afterNews == null) || Overlay.IsAnyOpen || MainUIManager.Instance.IsBoxHeld())
        {
            return;
        }
        if (waiting.TryDequeue(out var news))
        {
            notes[news].Overlay.OpenUnasked();
            return;
        }
        afterNews!();
        afterNews = null;
    }
}
