namespace SpiltInk;

/// <summary>What the hero wears, and the heroine who helps him. A key of -1 takes it off.</summary>
public partial class Ostrel
{
    /// <summary>Where the pictures of a weapon go.</summary>
    public static readonly Weapon[] equippables =
    [
        new(OstWeaponParts.Arm_L_1, "Arm_L_1", "gauntlet-cuff-back"),
        new(OstWeaponParts.Arm_L_2, "Arm_L_2", "gauntlet-fist-back"),
        new(OstWeaponParts.Arm_R_1, "Arm_R_1", "gauntlet-cuff-front"),
        new(OstWeaponParts.Arm_R_2, "Arm_R_2", "gauntlet-fist-front"),
    ];

    /// <summary>The heroine in fever and in the skills 3 and 4.</summary>
    [Scene] readonly FigureAnimation velmora = null!;
    [Scene] readonly FigureAnimation velmoraSkill = null!;
    [Scene] readonly FigureAnimation velmoraSkill4 = null!;
    [Scene] readonly FigureAnimation hayCart = null!;

    /// <summary>One for each awakening; they play while they are shown.</summary>
    [Scene] readonly ParticleSystem[] awakens = null!;
    [Scene] readonly SceneObject trfAwakensEffectParent = null!;

    OstWardrobe? wardrobe;

    public int curCostumeKey => Wardrobe.CostumeKey;

    public int curWeaponKey => Wardrobe.WeaponKey;

    public int curVelmoraSkinKey { get; private set; } = IdPreset.None;

    OstWardrobe Wardrobe => wardrobe ??= new OstWardrobe(skeleton);

    public void ClothesSet(int key) => Wardrobe.WearCostume(key);

    public void WeaponSet(int key) => Wardrobe.WearWeapon(key);

    public void WeaponSetAgain() => Wardrobe.ShowWeapon();

    public void AwakenEffectSet(int key)
    {
        // The opponent is a mirror image, his light isn't.
        trfAwakensEffectParent.LocalScale = team switch
        {
            eTeam.Friendly => Vector3.One,
            eTeam.Enemy => new Vector3(-1, 1, 1),
            _ => trfAwakensEffectParent.LocalScale,
        };
        OstAwakening.Show(awakens, key);
    }

    public void VelmoraSkinSet(int key, VelmoraSkinSTO? sto)
    {
        if (sto == null)
        {
            curVelmoraSkinKey = IdPreset.None;
        }
        else if (key != curVelmoraSkinKey)
        {
            curVelmoraSkinKey = key;
            Dress(velmora, sto.VelmoraSkinFeverSkeletonData);
            Dress(velmoraSkill, sto.VelmoraSkin3SkeletonData);
            Dress(velmoraSkill4, sto.VelmoraSkin4SkeletonData);
        }
    }

    /// <summary>Gives back what the figure wears.</summary>
    public void ClearResources()
    {
        skillAttackDic.Clear();
        skillCriticalDic.Clear();
        skillList.Clear();
        targetList.Clear();
        Wardrobe.Empty();
    }

    protected override void Created()
    {
        // An opponent gets no skin: his heroine wears what the scene gave her.
        foreach (var helper in (ReadOnlySpan<FigureAnimation>)[velmora, velmoraSkill, velmoraSkill4, hayCart])
        {
            if (helper.GetAnimation(0) == null)
            {
                helper.SetAnimation(0, "idle", false);
            }
        }
    }

    protected override void Copied(CopyMap map) => wardrobe = null;

    protected override void Destroyed() => ClearResources();

    static void Dress(FigureAnimation heroine, Figure? figure)
    {
        heroine.Get<Skeleton>()!.Figure = figure;
        heroine.ClearTracks();
        heroine.SetAnimation(0, "idle", false);
    }

    /// <summary>A part of the arms: its slot, and the attachment there whose place its picture takes.</summary>
    public sealed record Weapon(OstWeaponParts ostWeaponParts, string slot, string templateAttachment);
}
