namespace SpiltInk;

/// <summary>Flashes, the fever's overlay and the battle camera.</summary>
public partial class BattleUIManager
{
    const float FeverZoom = 0.8f;
    const float ZoomTime = 0.15f;
    const float NearestView = 5.7f;
    const int FallShake = 1;

    [Scene] readonly Image imgFlashFade = null!;
    [Scene] readonly Image imgFocusing = null!;
    [Scene] readonly FeverShow goFeverFade = null!;
    [Scene] readonly Image imgFeverVelmosa = null!;
    [Scene] readonly CameraShake shaker = null!;

    /// <summary>The last picture asked for; one that comes late is not shown.</summary>
    AssetHandle<Sprite>? velmosaSkinFeverPicture;

    public bool bCameraShake { get; set; } = true;

    public void SetFeverFade()
    {
        SfxManager.Present?.FeverFadeInSFXStart();
        SetFeverVelmosaSkin();
        goFeverFade.Object.SetActive(true);
    }

    public void SetFeverVelmosaSkin()
    {
        SetOffFeverFade();
        velmosaSkinFeverPicture = Assets.Load<Sprite>($"VelmosaSkinFever[{DataHandler.CurSkinPath()}]", picture =>
        {
            if (picture.Result != null)
            {
                imgFeverVelmosa.Sprite = picture.Result;
            }
        });
    }

    public bool GetFeverFade() => goFeverFade.Object.ActiveSelf;

    /// <summary>Gives the fever's picture back.</summary>
    public void SetOffFeverFade()
    {
        velmosaSkinFeverPicture?.Release();
        velmosaSkinFeverPicture = null;
    }

    protected override void Destroyed() => SetOffFeverFade();

    public void FlashFade()
    {
        imgFlashFade.Object.SetActive(true);
        new Sequence(this)
            .Append(imgFlashFade.Fade(0.5f, 0.05f))
            .Append(imgFlashFade.Fade(0, 0.05f))
            .Call(() => imgFlashFade.Object.SetActive(false), "end of the flash")
            .Unscaled();
    }

    /// <summary>Draws the eye to the middle for a moment.</summary>
    public void FocusingScene()
    {
        var size = mainCamera.HalfHeight;
        imgFocusing.Object.SetActive(true);
        new Sequence(this)
            .Append(mainCamera.Zoom(size * 0.85f, ZoomTime))
            .Join(imgFocusing.Fade(0.15f, 0.2f))
            .Wait(0.2f)
            .Append(mainCamera.Zoom(size, ZoomTime))
            .Join(imgFocusing.Fade(0, 0.2f))
            .Call(() => imgFocusing.Object.SetActive(false), "end of the focus")
            .Unscaled();
    }

    /// <summary>Comes nearer for the fever; against a boss the whole field stays in view.</summary>
    public void ZoomInCam()
    {
        if (BattleHandler.type is not (BattleType.EpicStage or BattleType.BossStage or BattleType.Tower))
        {
            mainCamera.Zoom(MathF.Max(mainCamera.HalfHeight * FeverZoom, NearestView), ZoomTime);
        }
    }

    /// <summary>Shows the whole road again after the fever; other modes set their own view.</summary>
    public void ZoomOutCam()
    {
        if (BattleHandler.TypeChange == BattleType.Stage)
        {
            mainCamera.Zoom(RoadView, ZoomTime);
        }
    }

    public void ZoomInOut(float size) => mainCamera.HalfHeight = size;

    public void ControlCam(Vector3 v3localpos, float fsize, float ftime)
    {
        var place = mainCamera.Object.Parent!;
        if (ftime <= 0)
        {
            (place.LocalPosition, mainCamera.HalfHeight) = (v3localpos, fsize);
            return;
        }
        place.MoveLocal(v3localpos, ftime);
        mainCamera.Zoom(fsize, ftime);
    }

    /// <summary>Shakes the camera for a blow; the hero's attacks and skills have a strength each.</summary>
    public void AttackUIEffect(int presetIndex)
    {
        if (bCameraShake)
        {
            shaker.Play(presetIndex);
        }
    }

    public void KillShakeCamera() => AttackUIEffect(FallShake);

    public void BossKillUIEffect() => KillShakeCamera();
}
