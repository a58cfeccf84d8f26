namespace SpiltInk;

/// <summary>Where the heroes stand, and the figures of the others in a raid.</summary>
public static partial class CreatureHandler
{
    /// <summary>Nobody stands so high: who is there was thrown off the field.</summary>
    const float Sky = 30;

    /// <summary>The hero's place at home.</summary>
    public static Vector3 OstPos { get; } = new(-2.5f, 17.5f, 0);
    public static Vector3 OstEnemyPos { get; } = new(2.5f, 17.5f, 0);
    public static Vector3 raidMonsterPos { get; } = new(7, 16.5f, 0);

    /// <summary>The hero's place at the start of a raid.</summary>
    public static Vector3 raidOstPos { get; } = new(2, 17.5f, 0.01f);

    /// <summary>The figures of the other players in a raid.</summary>
    public static Ostrel[] raidAnotherOst { get; set; } = [];

    public static void SetOstPosReset() => SetOstPos(OstPos);

    public static void SetOstPos(Vector3 pos)
    {
        Put(ost, pos);
        SetOstSize(false, false);
        SetOstDragOnOff(false);
    }

    /// <summary>Places the hero in the raid room, where the player may drag him about.</summary>
    public static void SetOstPosRaid(Vector3 worldPos)
    {
        Put(ost, worldPos);
        SetOstSize(false, true);
        SetOstDragOnOff(true);
    }

    public static void SetOstSize(bool bossstage, bool raid)
    {
        if (ost != null)
        {
            ost.trfCreature.LocalScale = new Vector3(raid ? 0.5f : HeroSize(bossstage));
        }
    }

    public static void SetOstDragOnOff(bool bonoff)
    {
        if (ostDrag == null)
        {
            return;
        }

        if (!bonoff)
        {
            ostDrag.TouchCancel();
        }

        ostDrag.Enabled = bonoff;
    }

    public static void SetOstEnemyPosReset() => SetOstEnemyPos(OstEnemyPos);

    public static void SetOstEnemyPos(Vector3 pos)
    {
        Put(ostEnemy, pos);
        SetOstEnemySize(false);
    }

    /// <summary>The opponent looks to the left.</summary>
    public static void SetOstEnemySize(bool bossstage)
    {
        if (ostEnemy != null)
        {
            var size = HeroSize(bossstage);
            ostEnemy.trfCreature.LocalScale = new Vector3(-size, size, size);
        }
    }

    public static void SetRaidAnotherOst(Ostrel[] ostrels)
    {
        raidAnotherOst = ostrels;
        foreach (var figure in ostrels)
        {
            figure.SetTeam(eTeam.Extra);
        }
    }

    public static void SetRaidAnotherOstOn(int index, int weapon, int costume)
    {
        raidAnotherOst[index].SetData(weapon, costume);
        raidAnotherOst[index].Object.SetActive(true);
    }

    public static void SetRaidAnotherOstOff(int index) => raidAnotherOst[index].Object.SetActive(false);

    public static void SetRaidAnotherOstPos(int index, Vector3 worldPos) => raidAnotherOst[index].Object.Position = worldPos;

    public static void SetRaidAnotherOstBattle() => AnimateRaid(OstAnimState.NormalAttack);

    public static void SetRaidAnotherOstIdle() => AnimateRaid(OstAnimState.Idle);

    public static void ResetRaidAnotherOst()
    {
        foreach (var figure in raidAnotherOst)
        {
            figure.Object.SetActive(false);
        }
    }

    public static void UnloadRaidAnotherOst()
    {
        foreach (var figure in raidAnotherOst)
        {
            figure.ClearResources();
        }
    }

    static void AnimateRaid(OstAnimState state)
    {
        foreach (var figure in raidAnotherOst)
        {
            if (figure.Object.ActiveSelf)
            {
                figure.ChangeAnimState(state);
            }
        }
    }

    static float HeroSize(bool isAtBoss) => isAtBoss ? 0.8f : 1;

    static void Put(Ostrel? hero, Vector3 place)
    {
        if (hero == null)
        {
            return;
        }

        if (hero.trfCreature.Position.Y > Sky)
        {
            hero.animator.Play("Return");
        }

        // He may still be on his way out.
        Tweens.Kill(hero.trfCreature);
        hero.trfCreature.Position = place;
        hero.trfCreature.Angles = Vector3.Zero;
    }
}
