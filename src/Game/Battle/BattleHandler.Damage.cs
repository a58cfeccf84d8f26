namespace SpiltInk;

/// <summary>Battles that are scored by damage: the goals of the protein dungeon, and both sides' share in a duel.</summary>
public partial class BattleHandler
{
    const int Whole = 1000000;

    /// <summary>Half a percent: what rounds a share, and how far from even a duel still is a draw.</summary>
    const int HalfPercent = 5000;

    /// <summary>Goal of the present level, and the damage done towards it.</summary>
    BigInteger biMaxValue = 1;
    BigInteger biCurValue;

    /// <summary>Greatest single blow of the run, and all damage that counted.</summary>
    BigInteger biBestValue;
    BigInteger biSumValue;

    public static BigInteger biFriendlyDamage { get; set; }
    public static BigInteger biEnemyDamage { get; set; }

    /// <summary>The target of the protein dungeon was hit. What a blow does beyond a level's goal is lost.</summary>
    public void GetDamage(BigInteger bidam, bool bcritical)
    {
        if (type != BattleType.ProteinDg || fBattleTick <= 0)
        {
            return;
        }
        biBestValue = BigInteger.Max(biBestValue, bidam);
        biSumValue += BigInteger.Min(bidam, biMaxValue - biCurValue);
        biCurValue += bidam;
        if (biCurValue < biMaxValue)
        {
            Screen?.SetProteinDgBar(Share(biCurValue, biMaxValue));
            return;
        }
        iBattleStep++;
        if (iBattleStep < iBattleStepTotal)
        {
            SetProteinGoal();
            Screen?.ResetProteinDgStep(iBattleStep + 1);
            Screen?.SetProteinDgBar(0);
            CreatureHandler.SetProteinDgMonsterStep(iBattleStep + 1);
            return;
        }
        StandDown();
        Screen?.SetProteinDgBar(Whole);
        DungeonManager.Present?.FinishProteinDg(iBattleStep - 1, Whole, biSumValue, biBestValue);
    }

    /// <summary>The player punches himself: for a drawn part of the goal, a few times a second.</summary>
    public void ProteinDgPunch()
    {
        if (type != BattleType.ProteinDg || TypeChange != type || TypeNow != type || iBattleCount < 1)
        {
            return;
        }
        iBattleCount--;
        var table = DataHandler.ProteinDg;
        GetDamage(biMaxValue * Time.Random.Next(table.addDamageMin, table.addDamageMax) / Whole, false);
        CreatureHandler.ost?.CheckSkillAttack();
        PlayEffect(EffectTemplateKey.ProteinDgPunch, new Vector2(Time.Random.NextSingle() * 2.5f, 20.5f + Time.Random.NextSingle() * 2.5f));
    }

    /// <summary>Shows an effect; in the equipment dungeon only for the monster that ends a step.</summary>
    public void ShowEffect(BattleType type, EffectTemplateKey key, Vector2 startpos)
    {
        if (type != BattleType.EquipDg || iBattleCount <= 0 || iBattleCount >= iBattleCountTotal)
        {
            PlayEffect(key, startpos);
        }
    }

    /// <summary>A hero of the duel was hit: the player's is <see cref="eTeam.Friendly"/>.</summary>
    public static void SetPvpDamage(eTeam team, BigInteger bidamage)
    {
        if (bidamage.IsZero)
        {
            return;
        }
        if (team == eTeam.Enemy)
        {
            biFriendlyDamage += bidamage;
        }
        else if (team == eTeam.Friendly)
        {
            biEnemyDamage += bidamage;
        }
        var share = DuelShare();
        Screen?.SetPvpDamage(share / (float)Whole, (share + HalfPercent) / (Whole / 100));
    }

    /// <summary>Gives the duel up, which loses it.</summary>
    public void ActionExitPvpBattle()
    {
        if (type == BattleType.PVP)
        {
            SetBattleTime(0, false);
            FinishDuel(isGivenUp: true);
        }
    }

    void StartProteinGoals()
    {
        iBattleStep = 0;
        iBattleStepTotal = DataHandler.ProteinDg.diffs.Length;
        biSumValue = biBestValue = 0;
        SetProteinGoal();
        RefillPunches();
    }

    void SetProteinGoal()
    {
        biMaxValue = DataHandler.GetProteinDgDiff(iBattleStep + 1)?.hpBoss ?? 1;
        biCurValue = 0;
    }

    void RefillPunches()
    {
        fSubTick = 1;
        iBattleCount = DataHandler.ProteinDg.addDamagePerSecMax;
    }

    static void FinishDuel(bool isGivenUp)
    {
        StopAutomatics();
        var share = DuelShare();
        var result = isGivenUp || share < Whole / 2 - HalfPercent ? eBattleResult.Lose
            : share < Whole / 2 + HalfPercent ? eBattleResult.Draw
            : eBattleResult.Win;
        PvpManager.Present?.FinishBattle(result, biFriendlyDamage, biEnemyDamage, (share + HalfPercent) / (Whole / 100));
    }

    /// <summary>The player's share of a duel's damage; nothing while nobody has done any.</summary>
    static int DuelShare() => Share(biFriendlyDamage, biFriendlyDamage + biEnemyDamage);

    static int Share(BigInteger part, BigInteger whole) => whole.IsZero ? 0 : (int)(part * Whole / whole);

    static void PlayEffect(EffectTemplateKey key, Vector2 place)
    {
        if (EffectHandler.GetEffectObj(key, place) is { } effect)
        {
            EffectHandler.Start(effect);
        }
    }
}
