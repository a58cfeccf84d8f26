namespace SpiltInk;

/// <summary>The player's hero as he is dressed, in the clip that the scene file gives his figure.</summary>
public class HeroPose : Component
{
    OstWardrobe? wardrobe;

    protected override void Shown()
    {
        wardrobe ??= new OstWardrobe(Get<Skeleton>()!);
        wardrobe.WearCostume(DataHandler.CurCostumeView());
        wardrobe.WearWeapon(DataHandler.CurWeaponView());
        // Whatever he did before he was hidden is over.
        var figure = Get<FigureAnimation>()!;
        figure.SetAnimation(0, figure.Clip, true);
    }

    /// <summary>Gives the pictures back while nobody sees them.</summary>
    protected override void Hidden() => wardrobe?.Empty();
}
