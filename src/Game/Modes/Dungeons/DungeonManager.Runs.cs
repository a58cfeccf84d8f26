namespace SpiltInk;

/// <summary>The way of every run: into the battle, its report to the server, and the result; or a skip, which leaves out the battle.</summary>
public partial class DungeonManager
{
    /// <summary>The report whose answer the player awaits. Meanwhile there is no other one, and no new fight.</summary>
    pDgJoinFinishData? sent;

    public bool IsReporting => sent != null;

    static MainUIManager Main => MainUIManager.Instance;

    public void Try()
    {
        if (shown is { } dungeon && sent == null && dungeon.MayFight && DataHandler.AvailDgJoin(dungeon.Mode) > 0 && goDgPanel.MayTurn() && dungeon.CanBegin && SvConnectManager.Instance.MayBegin())
        {
            Enter(dungeon);
        }
    }

    public void Skip()
    {
        if (shown is { HasSkip: true, CanSkip: true } dungeon && sent == null && DataHandler.AvailDgJoin(dungeon.Mode) > 0 && SvConnectManager.Instance.MayBegin())
        {
            Send(dungeon, dungeon.Skip());
        }
    }

    public virtual void FinishTower(bool bwin) => Finish(tower, new() { isClear = bwin });

    public virtual void FinishGoldDg(bool bwin) => Finish(gold, new() { isClear = bwin });

    public virtual void FinishDiaDg(float fdec) => Finish(diamonds, new() { rate = RateOf(fdec) });

    public virtual void FinishEquipDg(int istagewin) => Finish(gear, new() { stage = istagewin });

    public virtual void FinishSoulDg(bool bclear, int ileftcnt)
    {
        souls.Left = ileftcnt;
        Finish(souls, new() { isClear = bclear });
    }

    public virtual void FinishProteinDg(int diffindex, int irate, BigInteger sumvalue, BigInteger bestvalue) =>
        Finish(protein, new() { diff = diffindex + 1, rate = irate, damageSum = sumvalue, damageMax = bestvalue });

    /// <summary>A rock of which a crumb is left isn't broken.</summary>
    public virtual void FinishRelicDg(bool bwin, float fdec) =>
        Finish(relics, new() { isClear = bwin, rate = bwin ? dConst.RateMax : Math.Min(RateOf(fdec), dConst.RateMax - 1) });

    static int RateOf(float share) => (int)MathF.Ceiling(Math.Clamp(share, 0, 1) * dConst.RateMax);

    void Enter(Dungeon dungeon)
    {
        BgmManager.Present?.DungeonBattleBGMStart();
        goDgPanel.Drop();
        Main.ShowBattle();
        dungeon.Begin();
        CreatureHandler.CheckOstrelMonster();
        if (dungeon.PartyKey.Length > 0)
        {
            ComradeUIManager.Instance.ChangeMainPresetSettingOnly(PartyOf(dungeon) - 1, false);
        }
    }

    void Finish(Dungeon dungeon, pDgJoinFinishData run)
    {
        if (sent != null)
        {
            return;
        }
        BgmManager.Present?.DungeonBGMStart();
        run.diff = run.diff > 0 ? run.diff : dungeon.Level;
        Send(dungeon, run);
        BattleUIManager.Instance.OffAutoBattle();
        BattleUIManager.Instance.OffAutoComradeBattle();
        Main.ClosePopup2ButtonNotice();
        Main.StopAllActiveSkill();
    }

    void Send(Dungeon dungeon, pDgJoinFinishData run)
    {
        sent = run;
        run.partyPreset = PartyOf(dungeon);
        run.goldGet = dungeon.GoldFor(run);

        // The record that the result compares with is replaced by the answer.
        var note = dungeon.Tell(run);
        var path = dungeon.IsWon(run) ? dungeon.ClearPath : dungeon.FailPath;
        SvConnectManager.Instance.Send<pDgFinishReturn, pDgJoinFinishData>(
            Errand.Keep, path, run, (reply, _) => End(dungeon, run, note, reply), (_, _) => GoBack(dungeon, run), () => GoBack(dungeon, run));
    }

    /// <summary>False for an answer that lacks the dungeon's record.</summary>
    static bool TakeOver(Dungeon dungeon, pDgJoinFinishData run, pDgFinishReturn reply)
    {
        if (reply.playCurrency == null || !dungeon.Take(reply))
        {
            Log.Warning($"the answer to a run of {dungeon.Mode} lacks its record");
            return false;
        }
        DataHandler.SetGoods(reply.playCurrency, true);
        if (run.goldGet > 0)
        {
            // The hero may have earned more meanwhile.
            DataHandler.AddGold(eGoodsGet.None, run.goldGet);
        }
        dungeon.Count(dungeon.IsWon(run));
        return true;
    }

    void End(Dungeon dungeon, pDgJoinFinishData run, DungeonNote note, pDgFinishReturn reply)
    {
        if (!TakeOver(dungeon, run, reply))
        {
            GoBack(dungeon, run);
        }
        else if (sent == run)
        {
            sent = null;
            Show(dungeon, run, note, reply);
        }
    }

    void Show(Dungeon dungeon, pDgJoinFinishData run, DungeonNote note, pDgFinishReturn reply)
    {
        ShowNote(dungeon, note);
        if (dungeon == gear)
        {
            ShowGear(reply);
        }
        dungeon.ShowResult(BattleUIManager.Instance, run);
        if (dungeon.IsWon(run) && dungeon != gear)
        {
            AnalyticsMgr.EventClearDungeon(dungeon.Mode, run.diff);
        }
    }

    /// <summary>The player goes on without a result. After a fight he is back on the road, with the dungeon's panel open.</summary>
    void GoBack(Dungeon dungeon, pDgJoinFinishData run)
    {
        if (sent != run)
        {
            return;
        }
        sent = null;
        if (!run.isSkip)
        {
            BattleHandler.Instance.ReturnStage();
            ComradeUIManager.Instance.ChangeMainPresetSettingOnly(DataHandler.PlayData.comradePresetOrder - 1, true);
            Open(dungeon.Mode);
        }
    }
}
