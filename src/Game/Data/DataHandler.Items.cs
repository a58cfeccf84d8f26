/*
 * Brings the player's records in line with the tables. Each loader picks a source for the record;
 * most then index the rows by id, create missing entries, bound the levels and save. The tables
 * must therefore be loaded before these methods run. Weapons and costumes share CompleteGear,
 * while muscles and skins get no entries for missing rows.
 */
namespace SpiltInk;

/// <summary>
/// Takes over what the player holds of each item: the server's entries, else those in memory, else the device's.
/// Every row of a table gets an entry with a level within its bounds.
/// </summary>
public static partial class DataHandler
{
    public static void LoadSkillPlay(cSkillPlaySub[]? datas)
    {
        // An empty array from the server still replaces the record; only null falls back. Skills
        // then start from a new record instead of one loaded from the device, and this method
        // doesn't save them.
        SkillPlay = datas != null ? new cSkillPlay(datas) : SkillPlay ?? new cSkillPlay();
        IndexRows(Skills, SkillIds, row => row.id);
        for (var i = 0; i < Skills.Length; i++)
        {
            var row = Skills[i];
            var play = GetOrAdd(SkillPlay.datas, row.id, new cSkillPlaySub(row.id, have: i == 0, level: 1));
            // Only rows beyond the furthest skill already seen as open count as new. With index 2
            // and rows 3 and 4 attained, the index ends at 4, and a repeated load raises no new
            // flag.
            if (i > iSkillOpenIndex && GetSkillUnlockAvail(row.id) == eQuestRes.Attain)
            {
                bSkillNew = true;
                iSkillOpenIndex = i;
            }

            play.level = Within(play.level, row.maxLv);
        }
    }

    public static void LoadWeaponPlay(cWeaponPlaySub[]? datas)
    {
        WeaponPlay = datas != null ? new cWeaponPlay(datas) : WeaponPlay ?? cWeaponPlay.Load();
        IndexRows(Weapons, WeaponIds, row => row.id);
        (iWeaponBestIndex, iWeaponComposeAvail) = CompleteGear(
            Weapons, WeaponPlay.datas, GearKind.Weapon(Const), iWeaponBestIndex, (id, have) => new cWeaponPlaySub(id, have, count: 0, level: 1));
        // Also saves a record that came from the device, so created entries and bounded levels are
        // kept.
        SaveWeaponPlay();
    }

    public static void LoadCostumePlay(cCostumePlaySub[]? datas)
    {
        CostumePlay = datas != null ? new cCostumePlay(datas) : CostumePlay ?? cCostumePlay.Load();
        IndexRows(Costumes, CostumeIds, row => row.id);
        (iCostumeBestIndex, iCostumeComposeAvail) = CompleteGear(
            Costumes, CostumePlay.datas, GearKind.Costume(Const), iCostumeBestIndex, (id, have) => new cCostumePlaySub(id, have, count: 0, level: 1));
        SaveCostumePlay();
    }

    public static void LoadComradePlay(cComradePlaySub[]? datas)
    {
        ComradePlay = datas != null ? new cComradePlay(datas) : ComradePlay ?? cComradePlay.Load();
        IndexRows(Comrades, ComradeIds, row => row.id);
        // The sum is built anew; without the reset a second load would count each companion twice.
        ComradeTotalLevel = 0;
        foreach (var row in Comrades)
        {
            var play = GetOrAdd(ComradePlay.datas, row.id, new cComradePlaySub(row.id));
            play.level = Within(play.level, row.maxLv);
            // Only owned companions count: owned levels 3 and 5 beside an unowned 1 give 8.
            ComradeTotalLevel += play.have ? play.level : 0;
        }

        SaveComradePlay();
    }

    public static void LoadRelicPlay(cRelicPlaySub[]? datas)
    {
        RelicPlay = datas != null ? new cRelicPlay(datas) : RelicPlay ?? cRelicPlay.Load();
        IndexRows(Relics, RelicIds, row => row.id);
        for (var i = 0; i < Relics.Length; i++)
        {
            var row = Relics[i];
            var play = GetOrAdd(RelicPlay.datas, row.id, new cRelicPlaySub(row.id, have: i == 0, count: 0, level: 1));
            play.level = Within(play.level, row.maxLv);
            // Runs after the level is bounded, so the buff matches the level that is kept.
            if (play.have)
            {
                BuffManager.Instance.SetRelicBuff(row.id, row.abilityId, GetRelicEffect(row.id, play.level));
            }
        }

        SaveRelicPlay();
    }

    public static void LoadMusclePlay(cMusclePlaySub[]? datas)
    {
        MusclePlay = datas != null ? new cMusclePlay(datas) : MusclePlay ?? cMusclePlay.Load();
        // Reads the record just chosen, so it must follow the assignment.
        SetOpenMuscleReinforceBuff();
    }

    public static void LoadSkinPlay(cSkinPlaySub[]? datas)
    {
        SkinPlay = datas != null ? new cSkinPlay(datas) : SkinPlay ?? cSkinPlay.Load();
        IndexRows(Skins, SkinIds, row => row.id);
        SkinPlay.Save();
    }

    /// <summary>Completes weapons or costumes; gives the place of the best owned one and the compositions possible.</summary>
    static (int best, int compositions) CompleteGear<TRow, TPlay>(
        TRow[] rows, Dictionary<int, TPlay> plays, GearKind kind, int best, Func<int, bool, TPlay> make)
        where TRow : GearRow
        where TPlay : GearPlaySub
    {
        var compositions = 0;
        for (var i = 0; i < rows.Length; i++)
        {
            var row = rows[i];
            // Table order is the order of composition: each row leads to the one after it, and the
            // last to IdPreset.None.
            row.nextId = rows.At(i + 1)?.id ?? IdPreset.None;
            var play = GetOrAdd(plays, row.id, make(row.id, i == 0));
            play.level = Within(play.level, kind.MaxLevel);
            compositions += GearRules.Compositions(kind, play.count);
            // Starts from the index passed in and can only rise: with 4 given and rows 0 and 2
            // owned, it stays 4.
            best = play.have ? Math.Max(best, i) : best;
        }

        return (best, compositions);
    }

    /// <summary>
    /// The inner Max keeps the bounds in order, as Math.Clamp throws when the minimum exceeds the
    /// maximum. Level 0 of 10 gives 1, 12 of 10 gives 10, and 5 of 0 gives 1.
    /// </summary>
    static int Within(int level, int maxLevel) => Math.Clamp(level, 1, Math.Max(1, maxLevel));
}
