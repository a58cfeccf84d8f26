/*
 * Describes peerage ranks by the experience at which they begin. LocalDatas makes ten through
 * Local, drawing effects at random, so two calls can differ.
 */
namespace XemDataFormat;

/// <summary>A peerage rank: the experience at which it begins and its effect.</summary>
public class dPeerage
{
    public int id;
    public string name = "";
    public string path = "";
    public long minExp;
    public eEffectType abilityId;
    public long value;

    public static dPeerage[] LocalDatas() => [.. Enumerable.Range(1, 10).Select(Local)];

    static dPeerage Local(int n)
    {
        // The upper bound is exclusive, which gives AtkBuff or one of the three values after it.
        var ability = eEffectType.AtkBuff + Random.Shared.Next(0, 4);
        return new dPeerage
        {
            id = IdPreset.Peerage + n,
            name = $"peerage_{IdPreset.Peerage + n}",
            path = $"p{n:000}",
            minExp = 1000 * (n - 1),
            abilityId = ability,
            value = (ability == eEffectType.AtkBuff ? 10 : 10000) * n,
        };
    }
}
