namespace SpiltInk;

/// <summary>A hero's figure that can wear eleven pictures instead of its own, one for each slot.</summary>
public class SkeletonUIOstrel : Component
{
    static readonly (string Slot, string Attachment)[] places =
    [
        ("arm-back", "arm-upper-back"),
        ("forearm-back", "arm-lower-back"),
        ("arm-front", "arm-upper-front"),
        ("forearm-front", "arm-lower-front"),
        ("hair-back", "hair-back"),
        ("scarf", "scarf"),
        ("hair-front", "hair-front"),
        ("torso", "torso"),
        ("head", "head"),
        ("thigh-back", "thigh-back"),
        ("thigh-front", "thigh-front"),
    ];

    [Scene] readonly Skeleton skeleton = null!;

    /// <summary>In the order of their slots.</summary>
    [Scene] readonly Sprite[] parts = [];

    /// <summary>Puts the pictures on, or gives the figure back its own.</summary>
    public void EquipApply(bool reset)
    {
        var skin = new FigureSkin();
        foreach (var ((slot, attachment), part) in places.Zip(parts))
        {
            skin.Set(slot, attachment, part);
        }
        skeleton.SetSkin(reset ? null : skin);
    }
}
