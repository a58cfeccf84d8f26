namespace SpiltInk;

/// <summary>The fever gauge: it fills with the hero's blows, and the two on it meet when it is full.</summary>
public partial class MainUIManager
{
    const float FeverFillTime = 0.25f;

    static readonly Color Greyed = new(0.5f, 0.5f, 0.5f);

    /// <summary>Where the portraits stand at an empty gauge, and across at a full one.</summary>
    static readonly (Vector2 Empty, float FullX) velmoraWay = (new(-29, -10.32f), -9);
    static readonly (Vector2 Empty, float FullX) terevanWay = (new(-10, -5), -43);

    [Scene] readonly Image imgFeverGauge = null!;
    [Scene] readonly Button btnFever = null!;
    [Scene] readonly UIGaugeFull lightFever = null!;
    [Scene] readonly SceneObject rtrfFeverVelmosa = null!;
    [Scene] readonly SceneObject rtrfFeverTerevan = null!;
    [Scene] readonly Image imgFeverBg = null!;
    [Scene] readonly Visual imgFeverOst = null!;
    [Scene] readonly Image imgFeverVelmora = null!;

    /// <summary>Flame and red ribbon: only while the storm can come.</summary>
    [Scene] readonly SceneObject goFeverLit = null!;

    /// <summary>The gauge's tweens, made once and run again at every blow.</summary>
    Sequence? feverBtnSequence;
    ValueTween feverFill = null!;
    ValueTween velmoraMove = null!;
    ValueTween terevanMove = null!;

    public bool bFeverOn { get; set; } = true;

    public bool IsFeverAvail() => bFeverOn;

    /// <summary>Shows the gauge from 0 to 1.</summary>
    public void ApplyFeverGauge(float gauge)
    {
        feverBtnSequence ??= MakeFeverSequence();
        feverFill.LeadTo(gauge);
        velmoraMove.LeadTo(float.Lerp(velmoraWay.Empty.X, velmoraWay.FullX, gauge));
        terevanMove.LeadTo(float.Lerp(terevanWay.Empty.X, terevanWay.FullX, gauge));
        feverBtnSequence.Restart();
        if (gauge < 1)
        {
            lightFever.SetLightTurnOff();
            return;
        }
        Light(lightFever, BattleHandler.TypeChange == BattleType.Stage && BattleHandler.TypeNow != BattleType.Ready);
        FeverBtnOnOff(BattleHandler.TypeNow == BattleType.Stage);
    }

    public void FeverBtnOnOff(bool onoff)
    {
        bFeverOn = onoff;
        btnFever.Interactable = onoff && CreatureHandler.ost?.IsFeverMax() == true;
        if (!btnFever.Interactable)
        {
            lightFever.SetLightTurnOff();
        }
        TintFever(onoff);
    }

    public void FeverOnCheck(float gauge) => FeverBtnOnOff(gauge == 1 && BattleHandler.TypeNow == BattleType.Stage);

    /// <summary>Empties the gauge when the fever begins.</summary>
    public void InitFeverUI()
    {
        feverBtnSequence?.Kill();
        imgFeverGauge.FillTo(0, 0.5f);
        rtrfFeverVelmosa.Rect!.AnchoredPosition = velmoraWay.Empty;
        rtrfFeverTerevan.Rect!.AnchoredPosition = terevanWay.Empty;
        btnFever.Interactable = false;
    }

    static void Light(UIGaugeFull light, bool isOn)
    {
        if (isOn)
        {
            light.SetLightTurnOn();
        }
        else
        {
            light.SetLightTurnOff();
        }
    }

    void TintFever(bool isOpen)
    {
        imgFeverBg.Color = imgFeverOst.Color = imgFeverVelmora.Color = isOpen ? Color.White : Greyed;
        goFeverLit.SetActive(isOpen);
    }

    Sequence MakeFeverSequence()
    {
        feverFill = imgFeverGauge.FillTo(0, FeverFillTime);
        velmoraMove = rtrfFeverVelmosa.MoveAnchoredX(0, FeverFillTime);
        terevanMove = rtrfFeverTerevan.MoveAnchoredX(0, FeverFillTime);
        return new Sequence(this).Append(feverFill).Join(velmoraMove).Join(terevanMove);
    }
}
