namespace SpiltInk;

/// <summary>Flashes, the fever's overlay and the battle camera.</summary>
public partial class BattleUIManager
{
    public void SetFeverFade()
    {
    }

    public bool GetFeverFade() => false;

    public void SetOffFeverFade()
    {
    }

    public void FlashFade()
    {
    }

    public void FocusingScene()
    {
    }

    public void ZoomInCam()
    {
    }

    public void ZoomOutCam()
    {
    }

    public void ZoomInOut(float size)
    {
    }

    public void ControlCam(Vector3 v3localpos, float fsize, float ftime)
    {
    }

    /// <summary>Shakes the camera for a blow; the hero's attacks and skills have a strength each.</summary>
    public void AttackUIEffect(int presetIndex)
    {
    }

    public void KillShakeCamera()
    {
    }

    public void KillUIEffect()
    {
    }
}
