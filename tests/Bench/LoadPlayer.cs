using System.Diagnostics;
using System.Numerics;
using Server.Tests;
using SpiltInk;
using XemDataFormat;

namespace Bench;

/// <summary>A player who starts the game and then plays at its real pace, and who knows what he should have in the end.</summary>
internal sealed partial class LoadPlayer(HttpClient http, string address, string device, dCharAttack[] attacks) : IChatListener
{
    static readonly TimeSpan StageTime = TimeSpan.FromSeconds(20);
    static readonly TimeSpan SaveTime = TimeSpan.FromSeconds(300);
    const int StagesPerArea = 20;

    /// <summary>Diamonds that the calendar gives a new player.</summary>
    const int FirstDay = 200;

    /// <summary>Stages after which somebody says something, on average.</summary>
    const int Silence = 30;

    readonly Lock hearing = new();
    readonly Random random = new(device.GetHashCode(StringComparison.Ordinal));
    readonly List<double> times = [];
    GameClient client = null!;
    ServerChat chat = null!;
    dPlayData play = null!;
    BigInteger gold;
    BigInteger goldUsed;
    long diamonds;
    int cleared;
    int level;
    int lines;

    /// <summary>Milliseconds that each request took.</summary>
    public IReadOnlyList<double> Times => times;

    public int Errors { get; private set; }

    public async Task Play(DateTime until)
    {
        try
        {
            await Start();
            chat = new ServerChat(path => client.Request(HttpMethod.Get, path, null), Hear) { Listener = this };
            chat.Connect();
            var nextSave = DateTime.UtcNow + SaveTime * random.NextDouble();
            while (DateTime.UtcNow < until)
            {
                await Task.Delay(StageTime * (0.5 + random.NextDouble()));
                await ClearStage();
                await RaiseAttack();
                await GoOut();
                if (random.Next(Silence) == 0)
                {
                    Hear(() => chat.Say(ChatIds.ChannelStage, $"I am {device}, in stage {cleared}!"));
                }

                if (DateTime.UtcNow > nextSave)
                {
                    nextSave += SaveTime;
                    await Save();
                }
            }

            Hear(chat.End);
            Errors += lines == 0 ? 1 : 0;
        }
        catch (Exception error) when (error is RefusedException or HttpRequestException or TaskCanceledException)
        {
            Errors++;
        }
    }

    /// <summary>Whether the server holds exactly what the player earned and spent.</summary>
    public async Task<bool> IsExact()
    {
        var kept = await client.Get<dPlayData>(UrlApi.Play);
        return kept.playCurrency!.gold == gold && kept.playCurrency.goldUsed == goldUsed && kept.playCurrency.diaFree == diamonds
            && (kept.playUser!.clearArea - 1) * StagesPerArea + kept.playUser.clearStage == cleared
            && kept.playSkill!.Single(skill => skill.skillId == IdPreset.Skill_CharAtk).level == level;
    }

    void IChatListener.OnConnected() => chat.Subscribe(ChatIds.ChannelStage);

    void IChatListener.OnDisconnected(string reason, bool isRefused) => Errors++;

    void IChatListener.OnMessage(ChatLine line) => lines++;

    /// <summary>What happens on the line is heard one after another, as in a game.</summary>
    void Hear(Action happened)
    {
        lock (hearing)
        {
            happened();
        }
    }

    async Task Start()
    {
        client = await Timed(() => GameClient.LogIn(http, address, device));
        await Timed(() => client.Get<jBody>(UrlApi.System));
        play = await Timed(() => client.Get<dPlayData>(UrlApi.Play));
        await Timed(() => client.Post<pRankListReturn>(UrlApi.RankBattlePower, new pRankListData(eRankType.BattlePower, 50)));
        (gold, goldUsed, diamonds) = (play.playCurrency!.gold, play.playCurrency.goldUsed, play.playCurrency.diaFree);
        cleared = (play.playUser!.clearArea - 1) * StagesPerArea + play.playUser.clearStage;
        level = play.playSkill!.Single(skill => skill.skillId == IdPreset.Skill_CharAtk).level;
        await Save();
        await Timed(() => client.Get<pAttendReturn>(UrlApi.Attend));
        diamonds += FirstDay;
        await Timed(() => client.Get<dPassData>(UrlApi.PassRefresh));
        await Timed(() => client.Post<cPlayGoods>(UrlApi.NameSave, new pNameData(device)));
    }

    async Task ClearStage()
    {
        cleared++;
        gold += 50 + random.Next(1000);
        await Timed(() => client.Post<pStageClearReturn>(UrlApi.StageSave, new pStageClearData
        {
            bossClear = true,
            area = cleared / StagesPerArea + 1,
            stage = cleared % StagesPerArea + 1,
            clearArea = (cleared - 1) / StagesPerArea + 1,
            clearStage = (cleared - 1) % StagesPerArea + 1,
            gold = gold,
            goldUsed = goldUsed,
        }));
        await Timed(() => client.Post<jBody>(UrlApi.TutorialSave, new pTutorialSaveData { tutorial = 31 }));
    }

    async Task RaiseAttack()
    {
        var (before, price) = (level, BigInteger.Zero);
        while (level < before + 5 && gold >= attacks[level - 1].costValue1)
        {
            price += attacks[level - 1].costValue1;
            gold -= attacks[level - 1].costValue1;
            level++;
        }

        goldUsed += price;
        await Timed(() => client.Post<pSkillReinReturn>(UrlApi.SkillRein, new pSkillReinData
        {
            id = IdPreset.Skill_CharAtk,
            befLevel = before,
            aftLevel = level,
            goldUsed = price,
            aftGold = gold,
            aftGoldUsed = goldUsed,
        }));
    }

    async Task Save()
    {
        play.playCurrency!.gold = gold;
        play.playCurrency.goldUsed = goldUsed;
        await Timed(() => client.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData
        {
            playUser = play.playUser,
            playCurrency = play.playCurrency,
            playRecordDaily = play.playRecordDaily,
            playRecordWeekly = play.playRecordWeekly,
            playRecordTotal = play.playRecordTotal,
            rankBattlePower = new dRankSave(gold),
        }));
        await Timed(() => client.Post<pRankListReturn>(UrlApi.RankBattlePower, new pRankListData(eRankType.BattlePower, 50)));
    }

    async Task<T> Timed<T>(Func<Task<T>> request)
    {
        var start = Stopwatch.GetTimestamp();
        var reply = await request();
        times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        return reply;
    }
}
