namespace SpiltInk;

/// <summary>The three strips of a battle background.</summary>
public class BackgroundSTO : IPaged
{
    public Sprite? left;
    public Sprite? mid;
    public Sprite? right;

    /// <summary>The strips are large: they are read before the background is asked to change.</summary>
    public AtlasPage[] Pages => [.. new[] { left, mid, right }.OfType<Sprite>().Select(strip => strip.Page).Distinct()];
}

/// <summary>The frames of a character box by outline colour.</summary>
public class CharBoxSTO
{
    public Sprite? black;
    public Sprite? yellow;
    public Sprite? green;
    public Sprite? blue;
    public Sprite? purple;
    public Sprite? red;
}

/// <summary>A companion's icon.</summary>
public class ComradeSTO
{
    public Sprite? icon;
}

/// <summary>A costume of the hero.</summary>
public class CostumeSTO
{
    /// <summary>The costume's path, by which its holders are counted.</summary>
    public string name = "";
    public Figure? CostumeSkeletonData;
}

/// <summary>Pictures of goods, and the sizes at which some are drawn.</summary>
public class GoodIconSTO
{
    public readonly Dictionary<eGoods, Sprite> icons = [];
    public readonly Dictionary<eGoods, Vector2> iconSizeM = [];
}

/// <summary>Pictures of the five main currencies.</summary>
public class GoodSTO
{
    public Sprite? gold;
    public Sprite? dia;
    public Sprite? soulStone;
    public Sprite? relicStone;
    public Sprite? protein;
}

/// <summary>Pictures by name.</summary>
public class ImageSTO
{
    public readonly Dictionary<string, Sprite> SpriteDictionary = [];
}

/// <summary>Pictures by number: a grade, a kind, a rank or an item.</summary>
public class IntSTO
{
    public readonly Dictionary<int, Sprite> sprDic = [];
}

/// <summary>A relic in its list, and among rewards.</summary>
public class RelicSTO
{
    public Sprite? sprRelicUIItem;
    public Sprite? sprRelicGetGoods;
}

/// <summary>A stone by how far it is broken, and in the list of weapons.</summary>
public class StoneSTO
{
    public readonly Dictionary<StoneStep, Sprite> sprStoneStepDic = [];
    public Sprite? sprWeaponUIItem;
}

/// <summary>The three figures of one skin of the heroine.</summary>
public class VelmoraSkinSTO
{
    public Figure? VelmoraSkinFeverSkeletonData;
    public Figure? VelmoraSkin3SkeletonData;
    public Figure? VelmoraSkin4SkeletonData;
}

/// <summary>The pictures of one weapon, one for each part of the hero's arms.</summary>
public class WeaponSTO
{
    /// <summary>The weapon's path, by which its holders are counted.</summary>
    public string name = "";
    public readonly Dictionary<OstWeaponParts, Sprite> WeaponSpriteDic = [];
}

/// <summary>The result panels of a duel.</summary>
public class WinLoseSTO
{
    public readonly Dictionary<eBattleResult, Sprite> sprDic = [];
}

/// <summary>The parts of the hero's arms that a weapon dresses.</summary>
public enum OstWeaponParts
{
    Arm_L_1 = 0,
    Arm_L_2 = 1,
    Arm_R_1 = 2,
    Arm_R_2 = 3,
}
