namespace SpiltInk;

/// <summary>The boss challenge: ten kills charge it, and when the player wishes it then starts by itself.</summary>
public partial class BattleUIManager
{
    const int FullCharge = 10;

    /// <summary>Seconds after a screen or a box in which the player can go on to the next one, before a boss that had to wait comes.</summary>
    const float Breath = 2.5f;

    [Scene] readonly Toggle tgBossAuto = null!;
    [Scene] readonly Button btnBossChall = null!;
    [Scene] readonly Image imgBossChallBtn = null!;
    [Scene] readonly SceneObject goBossChallBtnLock = null!;
    [Scene] readonly SceneObject goBossChallBtnBgGlow = null!;

    bool bAutoBossBattleBefore;

    public bool bAutoBossBattle { get; set; }

    /// <summary>Charge of the boss challenge, from 0 to 10.</summary>
    public int iAutoBossCount { get; set; }

    /// <summary>The switch has been turned, by the player or by code.</summary>
    public void OnOffBossAutoToggle()
    {
        bAutoBossBattle = bAutoBossBattleBefore = tgBossAuto.IsOn;
        FireWhenCharged();
        Storage.Saves.Set(Global.SAVE_AutoBoss, bAutoBossBattleBefore);
    }

    /// <summary>Holds the boss challenge while a screen covers the battle.</summary>
    public void PauseBossAuto() => bAutoBossBattle = false;

    /// <summary>Lets it run again, and makes up for a charge that had to wait.</summary>
    public void RestoreBossAuto() => CheckBossAutoToggle();

    public void CheckBossAutoToggle()
    {
        if (!Overlay.IsBossHeld)
        {
            bAutoBossBattle = tgBossAuto.IsOn;
            GiveBreath();
        }
    }

    /// <summary>Something that covered the battle has closed.</summary>
    public void GiveBreath()
    {
        CancelCalls(FireWhenCharged);
        CallIn(Breath, FireWhenCharged);
    }

    public void OffBossAutoToggle()
    {
        if (bAutoBossBattle)
        {
            tgBossAuto.IsOn = false;
        }
    }

    /// <summary>A monster of the road has fallen.</summary>
    public void AddAutoBossCount()
    {
        var wasFull = iAutoBossCount == FullCharge;
        SetCharge(Math.Min(iAutoBossCount + 1, FullCharge));
        if (iAutoBossCount < FullCharge)
        {
            return;
        }
        if (bAutoBossBattle)
        {
            if (!IsCallPending(FireWhenCharged))
            {
                FireWhenCharged();
            }
            return;
        }
        if (wasFull)
        {
            return;
        }
        btnBossChall.Interactable = true;
        goBossChallBtnBgGlow.SetActive(true);
        goBossChallBtnLock.SetActive(false);
    }

    public void ResetiAutoBossCount()
    {
        btnBossChall.Interactable = false;
        goBossChallBtnLock.SetActive(true);
        SetCharge(0);
    }

    public int GetAutoBossCount() => iAutoBossCount;

    public bool GetAutoBossBattle() => bAutoBossBattle;

    /// <summary>
    /// Starts the challenge. The charge waits anywhere but on the quiet road, where it would tear another battle apart, for
    /// the end of a fever, and for what is still being read or answered, which the boss's entry would take away.
    /// </summary>
    void FireWhenCharged()
    {
        if (!bAutoBossBattle || iAutoBossCount < FullCharge || !BattleHandler.IsOnRoad || BattleHandler.Present?.onChangeStage != false
            || CreatureHandler.ost is { onFeverMode: true } || Overlay.IsBossHeld || MainUIManager.Present?.IsBoxHeld() == true || CoverCamera.IsCoverOn())
        {
            return;
        }
        btnBossChall.Interactable = true;
        goBossChallBtnLock.SetActive(false);
        SetCharge(0);
        btnBossChall.Click();
    }

    void SetCharge(int charge)
    {
        iAutoBossCount = charge;
        imgBossChallBtn.FillAmount = charge / (float)FullCharge;
        if (charge == 0)
        {
            goBossChallBtnBgGlow.SetActive(false);
        }
    }
}
