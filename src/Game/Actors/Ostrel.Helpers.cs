namespace SpiltInk;

/// <summary>
/// The heroine's part in the skills 3 and 4. What she has begun she ends, also when the blow has cleared the field and
/// the hero is on his way to the next one.
/// </summary>
public partial class Ostrel
{
    /// <summary>Called by the clip of the skill.</summary>
    public void CallHeroine(int skill)
    {
        // Shown anew she begins anew.
        DismissHeroine(skill);
        HeroineOf(skill).SetActive(true);
    }

    /// <summary>Called by her own clip at its end.</summary>
    public void DismissHeroine(int skill) => HeroineOf(skill).SetActive(false);

    protected override void Hidden()
    {
        DismissHeroine(3);
        DismissHeroine(4);
    }

    SceneObject HeroineOf(int skill) => (skill == 3 ? velmoraSkill : velmoraSkill4).Object;

    /// <summary>Whoever helps keeps pace with him.</summary>
    void SetSpeed(float speed) => animator.Speed = velmoraSkill.TimeScale = velmoraSkill4.TimeScale = hayCart.TimeScale = speed;
}
