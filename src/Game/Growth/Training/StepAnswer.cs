namespace SpiltInk;

/// <summary>How a card of the training answers a level gained: it gives way and glows, and its picture bounces.</summary>
sealed class StepAnswer(Component owner, HoldButton button, SceneObject card, SceneObject picture, Image glow, ParticleSystem aura)
{
    static readonly Vector2 Give = new(0, -10);
    readonly Vector2 place = card.Rect!.AnchoredPosition;

    Sequence? step;

    public void Show()
    {
        SfxManager.Present?.BtnReinforceSFXStart();
        button.Pop();
        MainUIManager.Present?.PointerClickButtonVer_2(picture);
        aura.Play();
        Stop();
        glow.Color = glow.Color.WithAlpha(1);
        glow.Object.SetActive(true);
        step = new Sequence(owner)
            .Append(card.MoveAnchored(place + Give, 0.1f))
            .Append(card.MoveAnchored(place, 0.08f))
            .Join(glow.Fade(0, 0.08f))
            .Call(Stop);
    }

    public void Stop()
    {
        step?.Kill();
        glow.Object.SetActive(false);
        card.Rect!.AnchoredPosition = place;
    }
}
