using XemDataFormat;
using static XemDataFormat.eEffectType;

namespace Server.Tests.Bot;

/// <content>The bot's fights, blow by blow where single blows matter.</content>
internal sealed partial class BotPlayer
{
    /// <summary>Kills that charge the challenge of the boss.</summary>
    const int Charge = 10;

    /// <summary>The hero walks on, then the next wave comes in.</summary>
    const double BetweenWaves = 0.6 + 0.5;
    const double BossEntry = 3.05;
    const double BossExit = 3;

    /// <summary>The boss of an area says more, and the next area is shown.</summary>
    const double AreaBossExit = 20;
    const double FeverStart = 2.1;
    const double FeverMonstersASecond = 4;
    const int FirstAreaWithSouls = 6;

    double feverGauge;

    bool IsAreaBoss => stage == Constants.maxStage;

    double BossHp => (double)System.sysStage![Step].hpBoss;

    /// <summary>He doesn't try what he can't win in time.</summary>
    bool CanBeatBoss => BossHp / DamageASecond(BossDamage) <=
        (IsAreaBoss ? Constants.battleTimeAreaBoss : Constants.battleTimeBoss) * (1 + Bonus(BossTime));

    /// <summary>Fights waves until the boss can be challenged.</summary>
    void Farm()
    {
        var hp = (double)System.sysStage![Step].hpNormal;
        var attack = Attack * partyAttack * Factor(NormalDamage);
        var (beaten, time) = (0, 0.0);
        while (beaten < Charge)
        {
            for (var left = StageRules.DrawWaveSize(System.sysArea![area - 1], random); left > 0; left--, beaten++)
            {
                time += Kill(hp / attack);
            }

            time += BetweenWaves;
            if (feverGauge >= Constants.feverStepMax * (1 - Bonus(FeverMaxDec)))
            {
                feverGauge = 0;
                var fever = Constants.feverTimeBase * (1 + Bonus(FeverTime));
                beaten += (int)(fever * FeverMonstersASecond);
                time += fever + FeverStart;
            }
        }

        kills += beaten;
        gold += beaten * StageGold;
        Pass(time);
    }

    /// <summary>Time to kill a monster whose hit points are given in blows.</summary>
    double Kill(double blows)
    {
        var time = 0.0;
        while (blows > 0)
        {
            var skill = dConst.SkillCount;
            while (skill > 0 && random.NextDouble() >= SkillChance(skill))
            {
                skill--;
            }

            var power = skill > 0 ? SkillPower(skill) : 1;
            blows -= random.NextDouble() < CriticalChance ? power * CriticalFactor : power;
            time += (skill > 0 ? SkillClip : NormalClip) / Speed + Pause;
            feverGauge += IsReached(Constants.feverOpenArea, Constants.feverOpenStage) ? Constants.feverStepUp * (1 + Bonus(FeverUpInc)) : 0;
        }

        return time;
    }

    void BeatBoss()
    {
        Pass(BossEntry + BossHp / DamageASecond(BossDamage) + (IsAreaBoss ? AreaBossExit : BossExit));
        gold += 10 * StageGold;
        if (IsAreaBoss)
        {
            diamonds += 300;
            tickets += 5;
            soulStones += area >= FirstAreaWithSouls ? 50 : 0;
        }

        marks.Add(new Mark(area, stage, TimeSpan.FromSeconds(played), day, WorthOfRoads()));
        isDone = area == Constants.maxArea && IsAreaBoss;
        if (!isDone)
        {
            (area, stage) = IsAreaBoss ? (area + 1, 1) : (area, stage + 1);
        }

        ClaimMissions();
    }
}
