using System.Collections;

namespace SpiltInk;

/// <summary>
/// Takes over the constants, the world's tables and those of the draws; the other tables are loaded beside what reads
/// them. What didn't arrive is filled from the built-in tables, and of rows with one id the first counts.
/// </summary>
public static partial class DataHandler
{
    public static void LoadConst(dConst? data)
    {
        if (data != null)
        {
            data.partyOpenAreas ??= new int[3];
            data.partyOpenPeerages ??= new int[3];
            Const = data;
        }
    }

    public static void LoadBg(dBackground[]? datas)
    {
        Bgs = datas ?? Bgs;
        IndexRows(Bgs, BgIds, row => row.id);
    }

    public static void LoadMonster(dMonster[]? monsterdatas)
    {
        foreach (var monster in monsterdatas ?? [])
        {
            Monsters.TryAdd(monster.id, monster);
        }
    }

    public static void LoadArea(dArea[]? datas)
    {
        foreach (var row in datas ?? [])
        {
            Areas.TryAdd(row.area, row);
            if (row.themeArea < 1)
            {
                continue;
            }
            while (AreaTheme.Count < row.themeArea)
            {
                AreaTheme.Add(0);
            }
            AreaTheme[row.themeArea - 1] = Math.Max(AreaTheme[row.themeArea - 1], row.area);
        }
    }

    public static void LoadStage(dStage[]? stagedatas)
    {
        foreach (var row in stagedatas ?? [])
        {
            GetOrAdd(Stages, row.area, []).TryAdd(row.stage, row);
        }
    }

    public static void LoadGachaLevel(dLevelCount[]? datas) => GachaLevels = datas ?? GachaLevels;

    public static void LoadGachaComradeLevel(dLevelComradeGachaCount[]? datas) => GachaComradeLevels = datas ?? GachaComradeLevels;

    /// <summary>Fills every table that is still empty from the built-in ones.</summary>
    public static void InitDataHandler()
    {
        if (Const == null)
        {
            LoadConst(new dConst());
        }
        Fill(Bgs, dBackground.LocalDatas, LoadBg);
        Fill(Monsters, dMonster.LocalDatas, LoadMonster);
        Fill(Areas, dArea.LocalDatas, LoadArea);
        Fill(Stages, dStage.LocalDatas, LoadStage);
        Fill(GachaLevels, dLevelCount.LocalDatas, LoadGachaLevel);
        Fill(GachaComradeLevels, dLevelComradeGachaCount.LocalDatas, LoadGachaComradeLevel);
        Fill(CharAttacks, dCharAttack.LocalDatas, rows => CharAttacks = rows);
        Fill(Skills, dSkill.LocalDatas, rows => Skills = rows);
        Fill(Muscles, dMuscle.LocalDatas, rows => Muscles = rows);
        Fill(Awakens, dAwaken.LocalDatas, LoadAwaken);
        Fill(Skins, dSkin.LocalDatas, rows => Skins = rows);
        Fill(Weapons, dWeapon.LocalDatas, rows => Weapons = rows);
        Fill(Costumes, dCostume.LocalDatas, rows => Costumes = rows);
        Fill(Comrades, dComrade.LocalDatas, rows => Comrades = rows);
        Fill(ComradeSkills, dComradeSkill.LocalDatas, LoadComradeSkill);
        Fill(Relics, dRelic.LocalDatas, rows => Relics = rows);
        Tower ??= dTower.LocalData();
        GoldDg ??= dGoldDg.LocalData();
        DiaDg ??= dDiaDg.LocalData();
        EquipDg ??= dEquipDg.LocalData();
        SoulDg ??= dSoulDg.LocalData();
        ProteinDg ??= dProteinDg.LocalData();
        RelicDg ??= dRelicDg.LocalData();
        Fill(Attends, dAttend.LocalDatas, rows => Attends = rows);
        Fill(Peerages, dPeerage.LocalDatas, LoadPeerage);
        if (DailyQuests.Length + WeeklyQuests.Length + Achieves.Length + Missions.Length == 0)
        {
            LoadQuest(dQuest.LocalDatas(), dQuest.LocalDatas(), dQuest.LocalDatas(), dQuest.LocalDatas());
        }
        Fill(Shops, dShop.LocalDatas, rows => LoadShop(rows, null));
        if (Events.Length == 0)
        {
            UpdateEvent(null);
        }
    }

    static void Fill<T>(ICollection table, Func<T[]> builtIn, Action<T[]> load)
    {
        if (table.Count == 0)
        {
            load(builtIn());
        }
    }

    static void IndexRows<T>(T[] rows, Dictionary<int, int> places, Func<T, int> idOf)
    {
        for (var i = 0; i < rows.Length; i++)
        {
            places.TryAdd(idOf(rows[i]), i);
        }
    }

    /// <summary>The entry of a key, which is the fresh one when there was none.</summary>
    static TValue GetOrAdd<TKey, TValue>(Dictionary<TKey, TValue> entries, TKey key, TValue fresh)
        where TKey : notnull => entries.TryAdd(key, fresh) ? fresh : entries[key];
}
