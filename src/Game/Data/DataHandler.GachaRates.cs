namespace SpiltInk;

/// <summary>The published chances of the gacha.</summary>
public static partial class DataHandler
{
    const int StarsA = 1;
    const int StarsB = 2;

    /// <summary>Keeps the rates and works out which grades draw from which table of stars; without any the built-in ones serve.</summary>
    public static void LoadGachaRates(dGachaRateReturn? data)
    {
        if (data == null)
        {
            GachaRate ??= dGachaRateReturn.LocalData();
            return;
        }

        GachaRate = data;
        foreach (var level in (data.weaponRateLevels ?? []).Concat(data.costumeRateLevels ?? []))
        {
            level.rateTypeA = GradesWith(level.rateTypeGrades, StarsA);
            level.rateTypeB = GradesWith(level.rateTypeGrades, StarsB);
        }
    }

    static fRangeGrade GradesWith(int[] types, int type)
    {
        var grades = fRangeGrade.None;
        for (var i = 0; i < types.Length; i++)
        {
            grades |= types[i] == type ? (fRangeGrade)(1 << i) : fRangeGrade.None;
        }

        return grades;
    }
}
