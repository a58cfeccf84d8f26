namespace SpiltInk;

/// <summary>A monster's death and what it pays.</summary>
public partial class Monster
{
    public override void Death(int comradeskill) => base.Death(comradeskill);

    public virtual void PlayDeathEffect()
    {
    }
}
