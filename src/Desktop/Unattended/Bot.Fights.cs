using System.Numerics;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Fights: he tries what his battle power promises, and after a defeat he grows before he comes back.</summary>
sealed partial class Bot
{
    /// <summary>Average blows a second, as the battle power counts them.</summary>
    const double BlowsASecond = 1.6;

    /// <summary>Percent that his power grows after a defeat.</summary>
    const int Growth = 2;

    /// <summary>His power at the last defeat in each kind of battle.</summary>
    static readonly Dictionary<BattleType, BigInteger> defeats = [];

    static int bossesLost;

    static BigInteger Power => BuffManager.Instance.GetBattlePower();

    /// <summary>Whether he can win against so many hit points in time.</summary>
    static bool CanBeat(BigInteger strength, double seconds) => (double)strength <= (double)Power * BlowsASecond * seconds;

    static void Remember(BattleType defeat) => defeats[defeat] = Power;

    static bool HasGrown(BattleType mode) => Power * 100 >= defeats.GetValueOrDefault(mode) * (100 + Growth);

    /// <summary>Lets friends and the storm come by themselves as soon as they can.</summary>
    static void CallHelp()
    {
        var battle = BattleUIManager.Instance;
        if (!battle.bAutoComradeBattle)
        {
            Press("imgComradeAutoBattle");
        }
        if (!battle.bAutoFever)
        {
            Press("imgAutoFever");
        }
    }

    /// <summary>Turns the switch beside the boss button: on as long as he can beat them.</summary>
    static void ChooseBosses()
    {
        var record = DataHandler.PlayRecordTotal;
        var lost = record.tryEpic + record.tryBoss - record.killEpic - record.killBoss;
        if (lost > bossesLost)
        {
            Remember(BattleType.BossStage);
        }
        bossesLost = lost;
        var isLast = DataHandler.PlayData.stage == DataHandler.Const.maxStage;
        var time = BuffManager.Instance.CalcAllBossTime(isLast ? DataHandler.Const.battleTimeAreaBoss : DataHandler.Const.battleTimeBoss);
        var isReady = HasGrown(BattleType.BossStage) && CanBeat(DataHandler.GetMonsterHp(true), time);
        if (Scenes.Find("tgBossAuto")?.Get<Toggle>() is { } toggle && toggle.IsOn != isReady)
        {
            toggle.IsOn = isReady;
        }
    }
}
