namespace SpiltInk;

/// <summary>Keeps an effect at one of the hero's hands, at his feet, or at another place that his skills are done with.</summary>
public class EffectBoneSet : Component
{
    /// <summary>The hero above the effect, unless another is named.</summary>
    public Ostrel? ostrel { get; set; }

    /// <summary>Which place, as <see cref="Ostrel.SkillEffect"/> counts them.</summary>
    public int handNum { get; set; }

    protected override void Created() => ostrel ??= Object.GetAbove<Ostrel>();

    protected override void Shown() => AfterFrame();

    protected override void AfterFrame() => ostrel?.SkillEffect(Object, handNum);
}
