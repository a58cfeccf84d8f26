namespace SpiltInk;

/// <summary>The sounds of buttons, blows and events.</summary>
public class SfxManager : Singleton<SfxManager>
{
    /// <summary>The first sources belong to the buttons.</summary>
    const int ButtonSources = 4;
    const string Click = "BtnAllSFX";
    const string FeverAttack = "FeverAttackSFX";

    [Scene] readonly AudioSource[] SfxPlayerList = null!;
    [Scene] readonly AudioSource[] ReinforcePlayerList = null!;

    bool sfxOnOff;
    bool bNotReady = true;

    /// <summary>The dungeon screen silences the field behind it.</summary>
    bool IsFieldHeard => sfxOnOff && !bNotReady;

    /// <summary>Buttons, and what a run has brought, are heard on every screen.</summary>
    bool IsScreenHeard => SoundPool.IsOn(Global.SAVE_EffectSound) && !bNotReady;

    public void SfxStart() => sfxOnOff = SoundPool.IsOn(Global.SAVE_EffectSound);

    public void SfxStop()
    {
        sfxOnOff = false;
        foreach (var source in SfxPlayerList)
        {
            if (source.Clip?.Name != Click)
            {
                source.Stop();
            }
        }
    }

    /// <summary>Ends the silence of the start.</summary>
    public void SetReady() => bNotReady = false;

    public void BtnAllSFXStart() => PlayButton(0, Click);

    public void BtnReinforceSFXStart() => PlayButton(1, "BtnReinforceSFX");

    public void BtnEquipSFXStart() => PlayButton(2, "BtnEquipSFX");

    public void BtnComradeSFXStart() => PlayButton(3, "BtnComradeSFX");

    public void PunchSFXStart() => SfxPlay("PunchSFX");

    public void Gacha1SFXStart() => SfxPlay("Gacha1SFX", isTuned: true);

    public void Gacha11SFXStart() => SfxPlay("Gacha11SFX", isTuned: true);

    public void Gacha55SFXStart() => SfxPlay("Gacha55SFX", isTuned: true);

    public void RewardSuccessSFXStart() => Tell("RewardSuccessSFX");

    public void RewardFailSFXStart() => Tell("RewardFailSFX");

    public void AttackPunchSFXStart() => SfxPlay("AttackPunchSFX");

    public void AttackKickSFXStart() => SfxPlay("AttackKickSFX");

    public void SkillDragonPunchSFXStart() => SfxPlay("SkillDragonPunchSFX");

    public void SkillLightningBallSFXStart() => SfxPlay("SkillLightningBallSFX");

    public void SkillRoadRollerSFXStart() => SfxPlay("SkillRoadRollerSFX");

    public void SkillKamehameSFXStart() => SfxPlay("SkillKamehameSFX");

    public void SkillGodFingerSFXStart() => SfxPlay("SkillGodFingerSFX", isTuned: true);

    public void FeverFadeInSFXStart() => SfxPlay("FeverFadeInSFX", isTuned: true);

    /// <summary>The taps of the fever attack don't begin anew while they can still be heard.</summary>
    public void FeverAttackSFXStart()
    {
        if (!Array.Exists(SfxPlayerList, static source => source.IsPlaying && source.Clip?.Name == FeverAttack))
        {
            SfxPlay(FeverAttack);
        }
    }

    public void FeverSFXStop()
    {
        foreach (var source in SfxPlayerList)
        {
            if (source.Clip?.Name == FeverAttack)
            {
                source.Stop();
            }
        }
    }

    public void BossTrySFXStart() => SfxPlay("BossTrySFX", isTuned: true);

    public void BossFailSFXStart() => SfxPlay("BossFailSFX");

    public void ContentOpenSFXStart() => SfxPlay("ContentOpenSFX", isTuned: true);

    public void TutorialUISFXStart() => SfxPlay("TutorialUISFX", isTuned: true);

    public void AreaChangeSFXStart() => SfxPlay("AreaChangeSFX");

    /// <summary>Plays a clip on the sources kept for the growth screens.</summary>
    public void ReinforcePlay(string clip)
    {
        if (IsFieldHeard)
        {
            SoundPool.Play(ReinforcePlayerList, clip);
        }
    }

    protected override void Started() => SfxStart();

    /// <summary>Each kind of button has its own source. A held one doesn't cut its last sound short.</summary>
    void PlayButton(int source, string clip)
    {
        if (IsScreenHeard)
        {
            SoundPool.Play(SfxPlayerList.AsSpan(source, 1), clip);
        }
    }

    void Tell(string clip)
    {
        if (IsScreenHeard)
        {
            SoundPool.Play(SfxPlayerList.AsSpan(ButtonSources), clip, isTuned: true);
        }
    }

    void SfxPlay(string clip, bool isTuned = false)
    {
        if (IsFieldHeard)
        {
            SoundPool.Play(SfxPlayerList.AsSpan(ButtonSources), clip, isTuned);
        }
    }
}
