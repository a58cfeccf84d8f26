namespace SpiltInk;

/// <summary>States of a monster's animation; the values are those of its controller.</summary>
public enum MobAnimState
{
    Idle = 0,
    Damage = 1,
    Death = 2,

    /// <summary>The figure breaks one step further.</summary>
    Change = 3,
}
