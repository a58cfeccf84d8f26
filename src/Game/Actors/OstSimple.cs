namespace SpiltInk;

/// <summary>A hero who only stands and shows what he wears.</summary>
public class OstSimple : Component
{
    [Scene] readonly Skeleton skeleton = null!;
    [Scene] readonly ParticleSystem[] awakens = null!;

    OstWardrobe? wardrobe;

    OstWardrobe Wardrobe => wardrobe ??= new OstWardrobe(skeleton);

    public void ClothesSet(int key) => Wardrobe.WearCostume(key);

    public void WeaponSet(int key) => Wardrobe.WearWeapon(key);

    public void WeaponSetAgain() => Wardrobe.ShowWeapon();

    public void AwakenEffectSet(int key) => OstAwakening.Show(awakens, key);

    /// <summary>Gives back what the figure wears.</summary>
    public void ClearResources() => Wardrobe.Empty();

    protected override void Destroyed() => ClearResources();

    protected override void Copied(CopyMap map) => wardrobe = null;
}
