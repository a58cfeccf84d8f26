namespace SpiltInk;

/// <summary>How the row answers a try, and how its cover goes. A new answer takes the place of the old one.</summary>
public abstract partial class GrowRow
{
    const float BurnSeconds = 0.45f;
    const float ResultRise = 44;
    static readonly Color Good = Color.Parse("#FFE08A");
    static readonly Color Bad = Color.Parse("#C3BFD6");

    /// <summary>Steps of the shake to both sides, and where it ends.</summary>
    static readonly float[] Shakes = [-15, 15, -8, 8, 0];

    [Scene] readonly CanvasGroup cover = null!;
    [Scene] readonly ParticleSystem psBurn = null!;
    [Scene] readonly ParticleSystem psAura = null!;
    [Scene] readonly Image imgGlow = null!;
    [Scene] readonly Text txtResult = null!;

    Vector2 facePlace;
    Vector2 resultPlace;
    Sequence? answer;
    Sequence? burning;

    protected override void Created()
    {
        facePlace = face.Object.Rect!.AnchoredPosition;
        resultPlace = txtResult.Object.Rect!.AnchoredPosition;
    }

    /// <summary>Answers a step of a held button.</summary>
    protected void Answer(HoldButton button, bool isRaised)
    {
        SfxManager.Present?.BtnReinforceSFXStart();
        button.Pop();
        if (isRaised)
        {
            ShowSuccess();
        }
        else
        {
            ShowFailure();
        }
    }

    void ShowSuccess()
    {
        psAura.Play();
        BeginAnswer("equip_reinsuccess", Good);
        imgGlow.Color = imgGlow.Color.WithAlpha(1);
        imgGlow.Object.SetActive(true);
        answer!
            .Insert(0, txtLevel.Object.ScaleTo(1.5f, 0.1f))
            .Insert(0, face.Object.ScaleTo(1.08f, 0.1f))
            .Insert(0.1, txtLevel.Object.ScaleTo(1, 0.08f))
            .Insert(0.1, face.Object.ScaleTo(1, 0.08f))
            .Insert(0.1, imgGlow.Fade(0, 0.25f));
    }

    void ShowFailure()
    {
        BeginAnswer("equip_reinfail", Bad);
        for (var i = 0; i < Shakes.Length; i++)
        {
            answer!.Insert(i * 0.05, face.Object.MoveAnchored(facePlace + new Vector2(Shakes[i], 0), 0.05f));
        }
    }

    /// <summary>The result rises over the row and fades.</summary>
    void BeginAnswer(string text, Color color)
    {
        StopAnswer();
        txtResult.Value = LocalizationText.GetText(text);
        txtResult.Color = color;
        txtResult.Object.SetActive(true);
        answer = new Sequence(this)
            .Append(txtResult.Object.MoveAnchored(resultPlace + new Vector2(0, ResultRise), 0.25f))
            .Wait(0.3)
            .Append(txtResult.Fade(0, 0.15f))
            .Call(StopAnswer);
    }

    void StopAnswer()
    {
        answer?.Kill();
        answer = null;
        txtResult.Object.SetActive(false);
        txtResult.Object.Rect!.AnchoredPosition = resultPlace;
        imgGlow.Object.SetActive(false);
        face.Object.Rect!.AnchoredPosition = facePlace;
        face.Object.LocalScale = txtLevel.Object.LocalScale = Vector3.One;
    }

    void ShowCover(bool isCovered)
    {
        burning?.Kill();
        burning = null;
        cover.Alpha = 1;
        cover.Object.SetActive(isCovered);
    }

    void BurnCover()
    {
        cover.Object.SetActive(true);
        psBurn.Play();
        burning = new Sequence(this).Append(cover.Fade(0, BurnSeconds)).Call(() => ShowCover(false));
    }

    void StopMotions()
    {
        StopAnswer();
        if (burning != null)
        {
            ShowCover(false);
        }
    }
}
