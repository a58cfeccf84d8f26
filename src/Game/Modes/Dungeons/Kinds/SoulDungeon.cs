namespace SpiltInk;

/// <summary>The soul-stone dungeon: five friends, drawn by lot, fight the hero one after another.</summary>
public sealed class SoulDungeon() : Dungeon(BattleType.SoulDg, "soul", eCondition.DgSoulTry)
{
    const int Rounds = 5;

    /// <summary>Friends who don't fight for fun.</summary>
    static readonly int[] peaceful = [IdPreset.Comrade + 20, IdPreset.Comrade + 27, IdPreset.Comrade + 28, IdPreset.Comrade + 29];

    /// <summary>Friends that the last run left standing.</summary>
    public int Left { get; set; }

    public override DungeonHeader Table => DataHandler.SoulDg;

    public override cDgPlay Play => DataHandler.SoulDgPlay;

    public override eGoods Pays => eGoods.SoulStone;

    public override string About => Sentences("dungeoncon_soul", "dungeoncon_soul2", "dungeoncon_soul3");

    /// <summary>Another friend waits at each level.</summary>
    public override (int, BigInteger) Opponent => (Fighters is { Length: > 0 } friends ? friends[Level % friends.Length] : IdPreset.Comrade, Row.baseHp);

    public override (eGoods, BigInteger) Reward => (Row.rewardType, Row.rewardValue);

    public override string ClearPath => UrlApi.SoulDgClear;

    public override string FailPath => UrlApi.SoulDgFail;

    dSoulDgDiff Row => DataHandler.GetSoulDgDiff(Level)!;

    static int[] Fighters => [.. DataHandler.Comrades.Select(row => row.id).Except(peaceful)];

    public override bool CanBegin => Fighters.Length >= Rounds;

    public override void Begin()
    {
        CreatureHandler.SetSoulDgMonsterPool(true, Level, Draw());
        BattleHandler.Instance.SoulDgStageChange(Rounds);
    }

    /// <summary>Draws the opponents, nobody twice.</summary>
    public static int[] Draw()
    {
        var friends = Fighters;
        Time.Random.Shuffle(friends);
        return friends[..Rounds];
    }

    public override DungeonNote Tell(pDgJoinFinishData run)
    {
        var (level, beaten) = (DataHandler.GetSoulDgDiff(run.diff)!, IsWon(run) ? Rounds : Math.Max(0, Rounds - Left));
        return new()
        {
            Lines = [(Title, NameOf(run.diff)), (LocalizationText.GetText("dungeon_comradewin"), $"{beaten}/{Rounds}")],
            Share = (float)beaten / Rounds,
            Explanation = Sentences("dungeon_lose", "dungeoncon_soulfail", "all_result_dungeon_fail"),
            Reward = (level.rewardType, level.rewardValue),
            Times = Factor(eEventType.SoulDgReward),
        };
    }

    public override bool Take(pDgFinishReturn reply)
    {
        DataHandler.LoadSoulDgPlay(reply.playDgSoulStone);
        DataHandler.SaveSoulDgPlay();
        return reply.playDgSoulStone != null;
    }

    public override void ShowResult(BattleUIManager screen, pDgJoinFinishData run) => screen.SetSoulDgResultUISet(run.isSkip, IsWon(run));
}
