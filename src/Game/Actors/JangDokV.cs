namespace SpiltInk;

/// <summary>A companion with two kinds of attack, who chooses one of them for each round.</summary>
public class JangDokV : Comrade
{
    /// <summary>One for each kind of attack.</summary>
    public ParticleSystem[] hitParticles { get; set; } = [];

    protected override (int Move, int End) States => (3, 4);

    protected override void ChooseAttack()
    {
        var kind = Time.Random.Next(2);
        ChangeAnimState(1 + kind);
        MainUIManager.UseActiveSkillEffect(hitParticles[kind]);
    }
}
