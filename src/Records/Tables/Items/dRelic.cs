/*
 * Describes relics and the effect they feed, and makes five samples whose groups are partly
 * random.
 */
namespace XemDataFormat;

/// <summary>A relic and the effect that its level feeds.</summary>
public class dRelic
{
    public int id;
    public string name = "";
    public string path = "";
    public int group;
    public int maxLv;
    public eEffectType abilityId;
    public long initValue;
    public long incValue;

    public static dRelic[] LocalDatas()
    {
        const int count = 5;
        // The last relic gets group 3, so that group has a member; the others draw 1 or 2, since
        // the upper bound is exclusive.
        return [.. Enumerable.Range(1, count).Select(n => new dRelic
        {
            id = IdPreset.Relic + n,
            name = $"r{n:000}_name",
            path = $"r{n:000}",
            group = n == count ? 3 : Random.Shared.Next(1, 3),
            maxLv = 100,
            abilityId = (eEffectType)(610000 + n),
            initValue = 1000000,
            incValue = 100000,
        })];
    }
}
