using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk;

/// <content>The fight: the server has decided it before it begins, and each game shows it.</content>
public partial class PveManager
{
    const int One = dConst.RateMax;

    /// <summary>Seconds between two fights.</summary>
    const int SummonPause = 10;
    const float CamTime = 0.3f;
    const float ResultTime = 2;

    /// <summary>Seconds that a guest waits for the fight after the boss was called. A host who gets no verdict calls it off before.</summary>
    const float StartPatience = 25;

    /// <summary>Seconds that he waits for the host to end a fight whose time is over.</summary>
    const float ResultPatience = 5;

    /// <summary>So many fights may be called off until a guest has to say again that he is ready.</summary>
    const int MostCalledOff = 3;

    [Scene] readonly SceneObject goPnBattleBattle = null!;
    [Scene] readonly Slider sldBossHp = null!;
    [Scene] readonly Text txtBossName = null!;
    [Scene] readonly Text txtBattleTime = null!;

    /// <summary>From the boss's entrance until everybody can get ready again.</summary>
    bool isFighting;

    /// <summary>The fight has ended, and its result is being shown.</summary>
    bool isOver;

    /// <summary>Fights that the host has called off since the player got ready.</summary>
    int calledOff;

    /// <summary>The boss stands on the field.</summary>
    bool bReadyBoss;

    /// <summary>The start has come before him.</summary>
    bool bReadyStart;
    int iCurBattleTime;

    /// <summary>At this time of the clock the fight is over.</summary>
    int iBattlePlayTime;
    Sequence? seqBattle;

    int FightTime => DataHandler.Const.raidTimePlay - iBattlePlayTime;

    BigInteger BossHp => DataHandler.GetRaidDiff(RoomLevel)?.hpBoss ?? 0;

    void SetBattleBoss()
    {
        if (!IsInRoom || !Rooms.Self.Properties.Flag(PLAYER_READY) || (isFighting && !bHost))
        {
            return;
        }
        isFighting = true;
        if (!bHost)
        {
            CallIn(StartPatience, LeaveSilentHost);
        }
        iCurBattleTime = DataHandler.Const.raidTimePlay;
        ShowPhase(isFight: true);
        CreatureHandler.SetRaidMonsterPool(RoomLevel - 1);
        CreatureHandler.SetOstDragOnOff(false);
        BattleUIManager.Present?.ControlCam(Vector3.Zero, RoadView, CamTime);
        seqBattle = new Sequence(this)
            .Wait(CamTime + 0.3f)
            .Call(CreatureHandler.SummonPveTarget)
            .Wait(1)
            .Call(() =>
            {
                bReadyBoss = true;
                if (bReadyStart)
                {
                    SetBattleStart();
                }
            }, "the boss is here");
    }

    void SetBattleStart()
    {
        if (!isFighting || isOver || !IsInRoom)
        {
            return;
        }
        CancelCalls(LeaveSilentHost);
        if (!bReadyBoss)
        {
            bReadyStart = true;
            return;
        }
        (bReadyBoss, bReadyStart) = (false, false);
        BattleHandler.Instance.PveBattleChange();
        BattleHandler.Instance.PveStageChangeFunc();
        BattleUIManager.Present?.OnAutoBattle();
        CreatureHandler.SetRaidAnotherOstBattle();
        ShowReplay();
        CallIn(1, SubBattleTime);
    }

    /// <summary>A second of the fight.</summary>
    void SubBattleTime()
    {
        if (!IsInRoom)
        {
            return;
        }
        iCurBattleTime--;
        BattleHandler.SetBattleTime(iCurBattleTime, false);
        ShowReplay();
        if (iCurBattleTime > iBattlePlayTime)
        {
            CallIn(1, SubBattleTime);
        }
        else if (bHost)
        {
            Rooms.Call(new RoomCall { name = RaidCalls.SetBattleResult });
        }
        else
        {
            CallIn(ResultPatience, SetBattleResult);
        }
    }

    void SetBattleResult()
    {
        if (!isFighting || isOver || !IsInRoom)
        {
            return;
        }
        isOver = true;
        CancelCalls(SubBattleTime);
        WaitForBoss();
        CreatureHandler.SetRaidAnotherOstIdle();
        if (Rooms.Room!.Properties.Flag(ROOM_RESULT))
        {
            CreatureHandler.DiePveTarget();
        }
        else
        {
            CreatureHandler.UnSummonPveTarget();
        }
        iCurBattleTime = iBattlePlayTime;
        ShowReplay();
        if (bHost)
        {
            foreach (var player in Rooms.Room.Players)
            {
                Rooms.SetPlayer(player, RoomProperty.Of(PLAYER_READY, player.IsHost));
            }
        }
        UnReadyBattle();
        ShowBanner();
        CallIn(ResultTime, OpenResult);
    }

    /// <summary>The field has no fight, and other screens may open.</summary>
    static void WaitForBoss()
    {
        BattleHandler.Instance.PveStageRoomChange();
        BattleHandler.Instance.PveStageChangeFunc();
    }

    void LeaveSilentHost() => ExitRoomForce(eRaidRoomLeave.MasterOut);

    /// <summary>The host could not begin the fight. Nobody shall be called again and again, and never get away.</summary>
    void CalledOff()
    {
        SetBattleReady();
        if (++calledOff == MostCalledOff)
        {
            UnReadyBattle();
        }
    }

    /// <summary>The room is open again, for a next fight or after one that could not begin.</summary>
    void SetBattleReady()
    {
        if (!IsInRoom)
        {
            return;
        }
        EndFight();
        if (bHost)
        {
            Rooms.SetDoor(OpenDoor);
        }
        BattleUIManager.Present?.ControlCam(roomPlace, RoomView, CamTime);
        CreatureHandler.DeactiveRaidMonster(null, false);
        CreatureHandler.SetOstPosRaid(v3CharPos);
        SetPlayerList();
        SetRoomButtonReady();
    }

    void EndFight()
    {
        seqBattle?.Kill();
        CancelCalls(SubBattleTime);
        CancelCalls(SendBattleStart);
        CancelCalls(OpenResult);
        CancelCalls(LeaveSilentHost);
        CancelCalls(SetBattleResult);
        (isFighting, isOver, bReadyBoss, bReadyStart) = (false, false, false, false);
        goMainResult.SetActive(false);
        ShowPhase(isFight: false);
    }

    void ShowPhase(bool isFight)
    {
        goPnBattleReady.SetActive(!isFight);
        goPnBattleBattle.SetActive(isFight);
        sldBossHp.SetWithoutEvent(1);
        txtBattleTime.Value = $"{DataHandler.Const.raidTimePlay}";
        txtBossName.Value = $"[Lv {RoomLevel}] {DataHandler.GetMonsterName(DataHandler.GetRaidBoss(RoomLevel))}";
    }

    /// <summary>Shows how far the fight has come: the boss's bar and everybody's share grow to the verdict.</summary>
    void ShowReplay()
    {
        txtBattleTime.Value = $"{iCurBattleTime}";
        var lost = Part(BossHp - Rooms.Room!.Properties.Big(ROOM_LEFT_HP));
        sldBossHp.SlideTo(1 - (float)lost / One, 0.5f);
        SetPlayerList();
    }

    /// <summary>The player's share of the boss's health, in millionths; none outside of fights.</summary>
    int? ShareOf(RoomPlayer player) => isFighting ? Part(player.Properties.Big(PLAYER_DEAL)) : null;

    /// <summary>As much of the final damage as is done by now, in millionths of the boss's health.</summary>
    int Part(BigInteger damage)
    {
        var whole = BossHp;
        var final = whole.IsZero ? 0 : (int)(BigInteger.Clamp(damage, 0, whole) * One / whole);
        return (int)((long)final * (DataHandler.Const.raidTimePlay - iCurBattleTime) / FightTime);
    }
}
