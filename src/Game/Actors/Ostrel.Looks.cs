namespace SpiltInk;

/// <summary>What the hero wears. A key of -1 takes it off.</summary>
public partial class Ostrel
{
    public int curCostumeKey { get; set; } = -1;
    public int curWeaponKey { get; set; } = -1;
    public int curVelmoraSkinKey { get; set; } = -1;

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

    public void VelmoraSkinSet(int key, VelmoraSkinSTO? sto)
    {
    }

    /// <summary>Gives back what the figure wears.</summary>
    public void ClearResources()
    {
    }
}
