namespace SpiltInk;

/// <summary>The player's hero as he is dressed, in a pose that tells how a battle ended.</summary>
public class HeroPose : Component
{
    OstWardrobe? wardrobe;

    /// <summary>One of the clips of the hero's figure.</summary>
    public string Clip { get; set; } = "win-1";

    protected override void Shown()
    {
        wardrobe ??= new OstWardrobe(Get<Skeleton>()!);
        wardrobe.WearCostume(DataHandler.CurCostumeView());
        wardrobe.WearWeapon(DataHandler.CurWeaponView());
        Get<FigureAnimation>()?.SetAnimation(0, Clip, true);
    }

    /// <summary>Called at the end of his clips: here each goes on until another one is chosen.</summary>
    public void ChangeAnimState(int next)
    {
    }

    /// <summary>Gives the pictures back while nobody sees them.</summary>
    protected override void Hidden() => wardrobe?.Empty();
}
