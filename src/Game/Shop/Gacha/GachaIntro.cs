namespace SpiltInk;

/// <summary>The hero before a closed chest. He punches it open, and the cards of the draw fly out.</summary>
public class GachaIntro : Component
{
    /// <summary>Seconds from the punch: when it lands, and when the cards lie on their places.</summary>
    const float Blow = 0.26f;
    const float End = 1.35f;

    const float FirstFlight = 0.02f;
    const float NextFlight = 0.025f;

    /// <summary>Many cards leave the chest faster: all have landed when the result shows them.</summary>
    const float AllFlights = 0.55f;
    const float Flight = 0.5f;

    /// <summary>The hero and his chest fade before the result, which shows the cards alone.</summary>
    const float Leave = 0.2f;

    /// <summary>Draws that go on by themselves wait no longer for the punch.</summary>
    const float ShortWait = 0.2f;

    [Scene] readonly FigureAnimation hero = null!;
    [Scene] readonly SceneObject goPunch = null!;
    [Scene] readonly SceneObject chest = null!;
    [Scene] readonly SceneObject lid = null!;
    [Scene] readonly SceneObject inside = null!;
    [Scene] readonly Image imgLight = null!;
    [Scene] readonly ParticleSystem psBurst = null!;
    [Scene] readonly ParticleSystem psStars = null!;
    [Scene] readonly CanvasGroup[] stage = [];
    [Scene] readonly SceneObject[] cards = [];
    [Scene] readonly Color[] colGrades = [];

    Drawn? drawn;
    Action? finished;
    Sequence? show;
    Tween? call;
    Vector3 lidPlace;

    public void Open(Drawn drawn, bool isHurried, Action finished)
    {
        (this.drawn, this.finished) = (drawn, finished);
        Get<Overlay>()!.Open();
        Reset();
        if (isHurried)
        {
            CallIn(ShortWait, Punch);
        }
    }

    /// <summary>The first tap strikes, the next one goes to the cards.</summary>
    public void Punch()
    {
        CancelCalls(Punch);
        if (!IsActive)
        {
            return;
        }
        if (show != null)
        {
            Finish();
            return;
        }
        Call(isCalling: false);
        hero.SetAnimation(0, "open-chest", false);
        show = new Sequence(this);
        show.InsertCall(Blow, Burst)
            .Insert(Blow, chest.ShakeLocal(new Vector3(26, 14, 0), 0.4f, new Shake(14)))
            .Insert(Blow, lid.MoveLocal(lidPlace + new Vector3(760, 620, 0), 0.6f).Ease(Ease.OutQuad))
            .Insert(Blow, lid.TurnLocal(new Vector3(0, 0, -400), 0.6f))
            .Insert(Blow, imgLight.Fade(1, 0.12f))
            .Insert(Blow, imgLight.Object.ScaleTo(1, 0.4f).Ease(Ease.OutQuart));
        for (var i = 0; i < Math.Min(cards.Length, drawn!.Items.Length); i++)
        {
            Fly(cards[i], i, drawn.Items.Length);
        }
        foreach (var part in stage)
        {
            show.Insert(End - Leave, part.Fade(0, Leave));
        }
        show.InsertCall(End, Finish);
    }

    protected override void Created() => lidPlace = lid.LocalPosition;

    protected override void Hidden()
    {
        CancelCalls(Punch);
        show?.Kill();
        show = null;
        call?.Kill();
    }

    /// <summary>Everything as before the punch.</summary>
    void Reset()
    {
        Array.ForEach(stage, static part => part.Alpha = 1);
        inside.SetActive(false);
        (lid.LocalPosition, lid.LocalAngles) = (lidPlace, Vector3.Zero);
        var colour = colGrades[drawn!.Grade - 1];
        imgLight.Object.SetActive(false);
        imgLight.Object.LocalScale = new Vector3(0.2f);
        (imgLight.Color, psBurst.Color, psStars.Color) = (colour.WithAlpha(0), colour, colour);
        Array.ForEach(cards, static card => card.SetActive(false));
        Call(isCalling: true);
    }

    /// <summary>"Punch it!" beats until he does.</summary>
    void Call(bool isCalling)
    {
        goPunch.SetActive(isCalling);
        call?.Kill();
        call = isCalling ? MainUIManager.Beat(goPunch, -1) : null;
    }

    /// <summary>The light has the colour of the highest grade: it tells before the cards do.</summary>
    void Burst()
    {
        SfxManager.Instance.SkillDragonPunchSFXStart();
        inside.SetActive(true);
        imgLight.Object.SetActive(true);
        psBurst.Play();
        psStars.Play();
        for (var i = 0; i < Math.Min(cards.Length, drawn!.Items.Length); i++)
        {
            cards[i].SetActive(true);
        }
    }

    /// <summary>Each card goes where it will lie in the result.</summary>
    void Fly(SceneObject card, int place, int count)
    {
        var start = Blow + FirstFlight + place * Math.Min(NextFlight, AllFlights / count);
        card.Position = chest.Position;
        card.LocalScale = new Vector3(0.1f);
        card.LocalAngles = new Vector3(0, 0, place * 47 % 90 - 45);
        show!.Insert(start, card.MoveAnchored(CardPlaces.Of(place, count), Flight).Ease(Ease.OutQuart))
            .Insert(start, card.ScaleTo(CardPlaces.SizeOf(count), Flight).Ease(Ease.OutQuad))
            .Insert(start, card.TurnLocal(Vector3.Zero, Flight));
    }

    void Finish()
    {
        Object.SetActive(false);
        finished?.Invoke();
    }
}
