/*
 * Stages duels, rankings and the bridge with made-up results and boards. Most openers start from
 * WithDuels, which opens the duels, waits Answered seconds and runs the next step; In does the
 * waiting and does not block. Steps that need server data have to run inside such a delay, because
 * they write into records that exist only after the answer. FillBoard makes a whole ranking by
 * arithmetic, so that the boards look alike on every run apart from the player's own data.
 */
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Duels, rankings and the bridge.</summary>
static partial class GameScreens
{
    /// <summary>Seconds in which the server has answered what a screen asked for.</summary>
    const float Answered = 0.8f;

    static GameScreen[] Versus() =>
    [
        new("duels", Ground.FarRoad, 1.5f, () => WithDuels(() => FillBoard(eRankType.PVP, 12))),
        new("duels-loading", Ground.FarRoad, 0.5f, OpenSlowly),
        new("duels-prepared", Ground.FarRoad, 1.5f, OpenBetweenSeasons),
        new("duel-choice", Ground.FarRoad, 2.5f, () => WithDuels(() => OpenRivals(eBattleResult.None, eBattleResult.None, freeEntries: 5))),
        new("duel-choice-late", Ground.FarRoad, 2.5f, () => WithDuels(() => OpenRivals(eBattleResult.Win, eBattleResult.Lose, freeEntries: 0))),
        new("duel-rivals", Ground.FarRoad, 5.6f, StartDuel),
        new("duel-ready", Ground.FarRoad, 8, StartDuel),
        new("duel", Ground.FarRoad, 11, StartDuel),
        new("duel-won", Ground.FarRoad, 2.8f, () => EndDuel(eBattleResult.Win, 0)),
        new("duel-lost", Ground.FarRoad, 2.8f, () => EndDuel(eBattleResult.Lose, -1)),
        new("duel-tier", Ground.FarRoad, 2.8f, () => EndDuel(eBattleResult.Win, 1)),
        new("duel-rewards", Ground.FarRoad, 1.8f, () => WithDuels(() => Duels.OpenReward())),
        new("duel-player", Ground.FarRoad, 1.8f, () => WithDuels(() => Duels.ShowMatchInfo(3))),
        new("duel-applause", Ground.FarRoad, 1.8f, () => WithDuels(() => { FillBoard(eRankType.PVP, 2); Duels.OpenPraise(); })),
        new("duel-season", Ground.FarRoad, 1.8f, () => WithDuels(OpenSeasonReward)),
        new("ranks-power", Ground.FarRoad, 1.5f, () => OpenBoard(eRankType.BattlePower, 50)),
        new("ranks-raid", Ground.FarRoad, 1.5f, () => OpenBoard(eRankType.PVE, 1)),
        new("ranks-duels", Ground.FarRoad, 1.5f, () => OpenBoard(eRankType.PVP, 3)),
        new("bridge", Ground.FarRoad, 1.5f, OpenBridge),
        new("bridge-play", Ground.FarRoad, 2, PractiseOnBridge),
        new("bridge-next", Ground.FarRoad, 2, () => { PractiseOnBridge(); In(2 * Answered, () => Scenes.Find("canvas7")!.Find("goPnPlayNext")!.Get<Overlay>()!.Open()); }),
    ];

    static PvpManager Duels => PvpManager.Instance;

    /// <summary>
    /// Returns at once and runs the action later. Two calls made one after the other count from the
    /// same moment, so their order comes from their seconds alone.
    /// </summary>
    static void In(float seconds, Action action) => new Sequence().Wait(seconds).Call(action);

    static void WithDuels(Action next)
    {
        Duels.OpenMain();
        In(Answered, next);
    }

    /// <summary>The line is cut for a moment.</summary>
    static void OpenSlowly()
    {
        // Cut before the panel opens, so that its request gets no answer and the picture at 0.5
        // seconds shows the loading.
        SvConnectManager.Instance.StopConnect = true;
        Duels.OpenMain();
    }

    static void OpenBetweenSeasons() => WithDuels(() =>
    {
        // An end equal to the start makes a season of no length, so it is over already. The panel
        // has to be refreshed, since it was drawn with the old end.
        DataHandler.PvpSys!.endAt = DataHandler.PvpSys.startAt;
        Duels.RefreshMain();
    });

    /// <summary>
    /// Free entries and tries of the day add up to 7: 5 free entries mean 2 tries, and 0 mean 7.
    /// Both are set before MainStart opens the choice. It needs at least two matches.
    /// </summary>
    static void OpenRivals(eBattleResult first, eBattleResult second, int freeEntries)
    {
        (DataHandler.PvpMatches!.matches[0].battleResult, DataHandler.PvpMatches.matches[1].battleResult) = (first, second);
        (DataHandler.PvpRecord!.joinFree, DataHandler.PvpRecord.dailyTry) = (freeEntries, 7 - freeEntries);
        Duels.MainStart();
    }

    /// <summary>
    /// The rival is chosen 1.6 seconds after the opening, once for the duels and once for the
    /// choice. The three pictures at 5.6, 8 and 11 seconds show the same duel 4, 6.4 and 9.4
    /// seconds after that.
    /// </summary>
    static void StartDuel() => WithDuels(() =>
    {
        Duels.MainStart();
        In(Answered, () => Duels.SelectMatchItem(1));
    });

    /// <summary>
    /// The sample values agree with each other: 1190 points and 23 more make 1213 after a win, and
    /// 15 fewer make 1175 after a defeat. The change of rank is negative for a win, as a smaller
    /// rank is a better one.
    /// </summary>
    static void EndDuel(eBattleResult result, int tierChange)
    {
        Main.OpenRaidUI();
        Duels.LoadPvpSimple();
        In(Answered, () => Duels.OpenResult(
            new pPvpResult { battleResult = result, damageRatio = result == eBattleResult.Win ? 73 : 38 },
            new pPvpResultReturn { myRank = 40, rankAdd = result == eBattleResult.Win ? -6 : 3, totalRank = 100, prevPoint = 1190, myPoint = result == eBattleResult.Win ? 1213 : 1175, pointAdd = result == eBattleResult.Win ? 23 : -15, myTier = IdPreset.Tier_Stone + 20, tierAdd = tierChange }));
    }

    static void OpenSeasonReward()
    {
        // The figures are those of the season before, so they go into the prev fields and leave
        // the current ones alone.
        var record = DataHandler.PvpRecord!;
        (record.prevMyRank, record.prevTotalRank, record.prevMyTier, record.prevRewardValue) = (2, 64, IdPreset.Tier_Stone + 50, 1500);
        Duels.ShowSeasonReward(record);
    }

    static void OpenBoard(eRankType type, int players)
    {
        // The board is filled before it is shown, and the panel opens last.
        FillBoard(type, players);
        RankManager.Instance.ShowBoard(type);
        Main.RankOnOff(true);
    }

    /// <summary>So many players, the one who looks in the second half.</summary>
    static void FillBoard(eRankType type, int players)
    {
        // 50 players put him at place 26, 12 at place 7, and a single player at place 1.
        var (mine, power) = ((players / 2) + 1, BuffManager.Instance.GetBattlePower());
        // Power grows by 1.3 for each place above his and shrinks below it: one place up gives
        // 1300 / 1000, one down 769 / 1000. The factor is cast to int, which holds it up to 55
        // places above him, so up to 111 players. Looks wrap around by remainder, the peerage
        // stops at the first entry, and the tier falls by 10 per place from 100 to 10 at place 10
        // and stays there.
        DataHandler.LoadRank(type, new pRankListReturn
        {
            totalRank = players,
            myRank = mine,
            myTier = IdPreset.Tier_Stone + 40,
            myPoint = Points(mine),
            myBattlePower = power,
            rankings = [.. Enumerable.Range(1, players).Select(place => new dRank
            {
                rank = place,
                playerName = place == mine ? DataHandler.PlayData.playerName : $"Quill{place * 7919 % 99991}",
                costumeView = DataHandler.Costumes[place * 5 % DataHandler.Costumes.Length].id,
                weaponView = DataHandler.Weapons[place * 7 % DataHandler.Weapons.Length].id,
                peerage = DataHandler.Peerages[Math.Max(0, DataHandler.Peerages.Length - place)].id,
                battlePower = power * (int)(1000 * Math.Pow(1.3, mine - place)) / 1000,
                point = Points(place),
                tier = IdPreset.Tier_Stone + Math.Max(10, 110 - (10 * place)),
                winCount = 90 - place,
                loseCount = 20 + place,
            })],
        });

        // Place 1 gets 2080 points and place 50 gets 1100, so the points fall in the same order as
        // the places.
        static int Points(int place) => 2100 - (20 * place);
    }

    static void PractiseOnBridge()
    {
        OpenBridge();
        // Practice starts only when the bridge has had time to open. The bridge-next screen counts
        // on this: it opens its overlay at 1.6 seconds, twice this wait.
        In(Answered, () => BridgeManager.Instance.BtnBridgeStartPractice());
    }

    static void OpenBridge()
    {
        // The flag is up only while OpenMain runs, and is down again before anything else is
        // opened.
        DataHandler.Const.isOpenBridge = true;
        BridgeManager.Instance.OpenMain();
        DataHandler.Const.isOpenBridge = false;
    }
}
