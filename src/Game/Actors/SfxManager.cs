/*
 * Takes calls by name for the sounds of buttons, blows and events. Each method here has an empty
 * body, so a call has no effect and the order of calls doesn't matter.
 */
namespace SpiltInk;

/// <summary>The sounds of buttons, blows and events.</summary>
public class SfxManager : Singleton<SfxManager>
{
    public void SfxStart()
    {
    }

    public void SfxStop()
    {
    }

    /// <summary>Ends the silence of the start.</summary>
    public void SetReady()
    {
    }

    public void BtnAllSFXStart()
    {
    }

    public void BtnReinforceSFXStart()
    {
    }

    public void BtnEquipSFXStart()
    {
    }

    public void BtnComradeSFXStart()
    {
    }

    public void PunchSFXStart()
    {
    }

    public void Gacha1SFXStart()
    {
    }

    public void Gacha11SFXStart()
    {
    }

    public void Gacha55SFXStart()
    {
    }

    public void RewardSuccessSFXStart()
    {
    }

    public void RewardFailSFXStart()
    {
    }

    public void AttackPunchSFXStart()
    {
    }

    public void AttackKickSFXStart()
    {
    }

    public void SkillDragonPunchSFXStart()
    {
    }

    public void SkillLightningBallSFXStart()
    {
    }

    public void SkillRoadRollerSFXStart()
    {
    }

    public void SkillKamehameSFXStart()
    {
    }

    public void SkillGodFingerSFXStart()
    {
    }

    public void FeverFadeInSFXStart()
    {
    }

    public void FeverAttackSFXStart()
    {
    }

    /// <summary>
    /// EndFeverMode calls this as its last step, and does so even when no fever was on, so whatever
    /// is done here must bear being called with no fever sound begun. That caller goes through
    /// Present with a null check and skips the call when there is no manager.
    /// </summary>
    public void FeverSFXStop()
    {
    }

    public void BossTrySFXStart()
    {
    }

    public void BossFailSFXStart()
    {
    }

    public void ContentOpenSFXStart()
    {
    }

    public void TutorialUISFXStart()
    {
    }

    public void AreaChangeSFXStart()
    {
    }
}
