namespace SpiltInk;

/// <summary>A hero who only stands and shows what he wears.</summary>
public class OstSimple : Component
{
    public void ClothesSet(int key)
    {
    }

    public void WeaponSet(int key)
    {
    }

    public void WeaponSetAgain()
    {
    }

    public void AwakenEffectSet(int key)
    {
    }

    public void ClearResources()
    {
    }
}
