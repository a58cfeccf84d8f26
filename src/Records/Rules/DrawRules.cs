namespace XemDataFormat;

/// <summary>Draws by tables of chances, and the levels that drawing earns.</summary>
public static class DrawRules
{
    /// <summary>The weapon that the tutorial has everybody draw, and the last of its steps at which it may be drawn.</summary>
    public const int FirstDrawn = IdPreset.Weapon + 2;
    public const int FirstDrawStep = 11;

    /// <summary>Draws an entry of a table of chances in millionths; -1 when the draw falls into what they leave over.</summary>
    public static int DrawIndex(int[] rates, Random random)
    {
        var draw = random.Next(dConst.RateMax);
        for (var i = 0; i < rates.Length; i++)
        {
            if (draw < rates[i])
            {
                return i;
            }

            draw -= rates[i];
        }

        return -1;
    }

    /// <summary>Draws a weapon or costume: its grade, then its star by the table that the grade names.</summary>
    public static int DrawGear(GearRow[] rows, dGachaRateEquipLevel rates, Random random)
    {
        var grade = Math.Max(0, DrawIndex(rates.rateGrades, random));
        var table = grade < rates.rateTypeGrades.Length && rates.rateTypeGrades[grade] == 2 ? rates.rateStarsB : rates.rateStarsA;
        var star = Math.Max(0, DrawIndex(table, random));
        return GearOf(rows, grade + 1, star + 1).id;
    }

    /// <summary>Draws what a won stage of the equipment dungeon pays: a weapon or a costume of the level's grade.</summary>
    public static GearRow DrawDungeonGear(dEquipDgDiff level, dWeapon[] weapons, dCostume[] costumes, Random random)
    {
        GearRow[] rows = random.Next(2) == 0 ? weapons : costumes;
        var index = DrawIndex([.. level.starProbs.Select(row => row.prob)], random);
        return GearOf(rows, level.rewardGrade, Math.Min(index < 0 ? 1 : level.starProbs[index].star, level.maxStar));
    }

    /// <summary>The item of a grade and star; where the table has none, the next lower one.</summary>
    public static GearRow GearOf(GearRow[] rows, int grade, int star)
    {
        GearRow? best = null;
        foreach (var row in rows)
        {
            var isWithin = row.grade < grade || (row.grade == grade && row.star <= star);
            if (isWithin && (best == null || GearRules.IsBetter(row, best)))
            {
                best = row;
            }
        }

        return best ?? rows[0];
    }

    /// <summary>Draws a companion: its grade, then evenly among the companions of that grade.</summary>
    public static int DrawComrade(dComrade[] rows, dGachaRateComrade rates, Random random) =>
        Pick(rows, row => row.grade, DrawIndex(rates.rateGrades, random) + 1, random).id;

    /// <summary>Draws a relic: its group, then evenly among the relics of that group.</summary>
    public static int DrawRelic(dRelic[] rows, dGachaRateRelic rates, Random random) =>
        Pick(rows, row => row.group, DrawIndex(rates.rateGroups, random) + 1, random).id;

    /// <summary>Raises the chance of the highest grade on offer by an event's factor and takes the difference from the lowest.</summary>
    public static int[] WithEvent(int[] rateGrades, double factor)
    {
        int[] rates = [.. rateGrades];
        var highest = Array.FindLastIndex(rates, rate => rate > 0);
        if (highest > 0 && factor > 1)
        {
            var more = (int)Math.Min(rates[highest] * (factor - 1), rates[0]);
            rates[highest] += more;
            rates[0] -= more;
        }

        return rates;
    }

    /// <summary>Gacha level that the experience reaches, by the experience at which each level begins.</summary>
    public static int Level(dLevelCount[] levels, int experience) =>
        Math.Max(1, Array.FindLast(levels, row => row.count <= experience)?.level ?? 1);

    /// <summary>Companion gacha level that the number of draws reaches.</summary>
    public static int Level(dLevelComradeGachaCount[] levels, int draws) =>
        Math.Max(1, Array.FindLast(levels, row => row.count <= draws)?.level ?? 1);

    /// <summary>Share of the way from a level to the next one; full at the last level, whose beginnings are <paramref name="starts"/>.</summary>
    public static float Progress(int[] starts, int level, int experience) => level < starts.Length
        ? Math.Clamp((float)(experience - starts[level - 1]) / Math.Max(1, starts[level] - starts[level - 1]), 0, 1)
        : 1;

    /// <summary>An even draw among the rows of a grade; where there are none, among those of the next lower grade.</summary>
    static T Pick<T>(T[] rows, Func<T, int> gradeOf, int grade, Random random)
    {
        for (; grade > 0; grade--)
        {
            var candidates = Array.FindAll(rows, row => gradeOf(row) == grade);
            if (candidates.Length > 0)
            {
                return candidates[random.Next(candidates.Length)];
            }
        }

        return rows[0];
    }
}
