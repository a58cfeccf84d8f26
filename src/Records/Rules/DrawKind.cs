using System.Collections.Immutable;

namespace XemDataFormat;

/// <summary>Where a kind of draw opens, its prices in diamonds for 1, 11 and 55 items, and its free draws a day.</summary>
public readonly record struct DrawTerms(int Area, int Stage, int Price1, int Price11, int Price55, int FreeDraws)
{
    public int Price(int count) => count switch
    {
        1 => Price1,
        11 => Price11,
        55 => Price55,
        _ => throw new ArgumentOutOfRangeException(nameof(count)),
    };
}

/// <summary>One of the four kinds of draw: what it offers, and where a player's records keep it.</summary>
/// <param name="Items">Base of the ids that it draws.</param>
/// <param name="FreeCount">Items of a free draw.</param>
/// <param name="Counted">The condition that each drawn item meets.</param>
/// <param name="Paths">Where 1, 11 and 55 items are drawn, and the free ones.</param>
/// <param name="Terms">What the constants say of it.</param>
public sealed record DrawKind(int Items, int FreeCount, eCondition Counted, string[] Paths, Func<dConst, DrawTerms> Terms)
{
    /// <summary>Free draws of the day, and when the next one is ready.</summary>
    public required FieldOf<cPlayAd, int> Used { get; init; }

    public required FieldOf<cPlayAd, DateTime> ReadyAt { get; init; }

    public required FieldOf<cPlayRecord, int> Drawn { get; init; }

    /// <summary>The level that drawing has earned; relics have none.</summary>
    public FieldOf<cPlay, int>? Level { get; init; }

    /// <summary>What counts towards the level; where it is missing, the draws of the whole time do.</summary>
    public FieldOf<cPlay, int>? Experience { get; init; }

    /// <summary>The event that makes drawing count more.</summary>
    public eEventType LevelEvent { get; init; }

    /// <summary>How many items can be drawn for diamonds.</summary>
    public static ImmutableArray<int> Counts { get; } = [1, 11, 55];

    /// <summary>In the order in which the draws' screen shows them.</summary>
    public static ImmutableArray<DrawKind> All { get; } = [Weapon(), Costume(), Comrade(), Relic()];

    /// <summary>Where so many items are drawn for diamonds.</summary>
    public string PathOf(int count) => Paths[Counts.IndexOf(count)];

    static DrawKind Weapon() => new(
        IdPreset.Weapon, 11, eCondition.GachaWeapon,
        [UrlApi.GachaWeapon1, UrlApi.GachaWeapon11, UrlApi.GachaWeapon55, UrlApi.GachaWeaponAd11],
        rules => new(rules.gachaAreaWeapon, rules.gachaStageWeapon, rules.gachaPriceWeapon1, rules.gachaPriceWeapon11, rules.gachaPriceWeapon55, rules.gachaAdsWeapon))
    {
        Used = ad => ref ad.gachaAdsWeapon,
        ReadyAt = ad => ref ad.gachaAdsWeaponTime,
        Drawn = record => ref record.gachaWeapon,
        Level = user => ref user.gachaWeaponLevel,
        Experience = user => ref user.gachaWeaponExp,
        LevelEvent = eEventType.WeaponGachaExp,
    };

    static DrawKind Costume() => new(
        IdPreset.Costume, 11, eCondition.GachaCostume,
        [UrlApi.GachaCostume1, UrlApi.GachaCostume11, UrlApi.GachaCostume55, UrlApi.GachaCostumeAd11],
        rules => new(rules.gachaAreaCostume, rules.gachaStageCostume, rules.gachaPriceCostume1, rules.gachaPriceCostume11, rules.gachaPriceCostume55, rules.gachaAdsCostume))
    {
        Used = ad => ref ad.gachaAdsCostume,
        ReadyAt = ad => ref ad.gachaAdsCostumeTime,
        Drawn = record => ref record.gachaCostume,
        Level = user => ref user.gachaCostumeLevel,
        Experience = user => ref user.gachaCostumeExp,
        LevelEvent = eEventType.CostumeGachaExp,
    };

    static DrawKind Comrade() => new(
        IdPreset.Comrade, 1, eCondition.GachaComrade,
        [UrlApi.GachaComrade1, UrlApi.GachaComrade11, UrlApi.GachaComrade55, UrlApi.GachaComradeAd1],
        rules => new(rules.gachaAreaComrade, rules.gachaStageComrade, rules.gachaPriceComrade1, rules.gachaPriceComrade11, rules.gachaPriceComrade55, rules.gachaAdsComrade))
    {
        Used = ad => ref ad.gachaAdsComrade,
        ReadyAt = ad => ref ad.gachaAdsComradeTime,
        Drawn = record => ref record.gachaComrade,
        Level = user => ref user.gachaComradeLevel,
        LevelEvent = eEventType.ComradeGachaExp,
    };

    static DrawKind Relic() => new(
        IdPreset.Relic, 1, eCondition.GachaRelic,
        [UrlApi.GachaRelic1, UrlApi.GachaRelic11, UrlApi.GachaRelic55, UrlApi.GachaRelicAd1],
        rules => new(rules.gachaAreaRelic, rules.gachaStageRelic, rules.gachaPriceRelic1, rules.gachaPriceRelic11, rules.gachaPriceRelic55, rules.gachaAdsRelic))
    {
        Used = ad => ref ad.gachaAdsRelic,
        ReadyAt = ad => ref ad.gachaAdsRelicTime,
        Drawn = record => ref record.gachaRelic,
    };
}
