/*
 * Describes muscles and how their effect and protein price start and grow. The numbers have no
 * text twins, so nothing needs converting.
 */
namespace XemDataFormat;

/// <summary>A muscle that protein trains, and the effect it feeds.</summary>
public class dMuscle
{
    public int id;
    public string name = "";
    public string path = "";
    public eEffectType abilityId;
    public int maxLv;
    public long initValue;
    public long incValue;
    public eGoods costType;
    public int costValue;
    public int costInc;

    /// <summary>
    /// Ids, paths and effects share the offset n, so muscle 3 gets Ability + 3; the cast does not
    /// check that eEffectType defines that value.
    /// </summary>
    public static dMuscle[] LocalDatas() =>
        [.. Enumerable.Range(1, 5).Select(n => new dMuscle
        {
            id = IdPreset.Muscle + n,
            name = $"muscle{n}",
            path = $"{IdPreset.Muscle + n}",
            abilityId = (eEffectType)(IdPreset.Ability + n),
            maxLv = 9999,
            initValue = 1000000,
            incValue = 100000,
            costValue = 100,
            costInc = 10,
        })];
}
