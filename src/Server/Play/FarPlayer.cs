namespace SpiltInk.Server;

/// <summary>
/// Makes of a player one who has come far: as strong as somebody who has played his way there, and with goods enough
/// for whatever is sold.
/// </summary>
internal static partial class FarPlayer
{
    /// <summary>What he has paid for a level of his gear and of a skill, measured by the price of his next level of attack.</summary>
    const int GearShare = 3;
    const int SkillPart = 12;

    public static void Make(PlayerState player, Tables tables, RoadPoint point, DateTime now)
    {
        var (user, growth) = (player.playUser, Growth.At(point));
        var price = SkillRules.Attack(tables.System.sysCharacter!, growth.Attack).costValue1;
        Stand(user, point, now);
        Train(player, tables.System, growth, price);
        Dress(player, tables, growth.Gear, price);
        Gather(player, tables, point, growth);
        FillWallet(player.playCurrency, price);
        WinDungeons(player, tables, point);
        Count(player, tables.System, point, growth);
    }

    /// <summary>The stamp lies ahead of whatever the device has saved, so that its gold doesn't count.</summary>
    static void Stand(cPlay user, RoadPoint point, DateTime now)
    {
        (user.area, user.stage) = (point.Area, point.Stage);
        (user.clearArea, user.clearStage) = point is { Area: > 1, Stage: 1 } ? (point.Area - 1, Curve.StagesPerArea) : (point.Area, point.Stage - 1);
        user.tutorial = SavePaths.LastTutorialStep;
        user.lastTime = now.AddSeconds(1);
    }

    static void Train(PlayerState player, dSystemData tables, Growth growth, BigInteger price)
    {
        var skills = from row in tables.sysSkill!
                     where growth.Attack >= row.openSkillLv1
                     select new cSkillPlaySub(row.id, have: true, row.id == IdPreset.Skill_CharAtk ? growth.Attack : Level(row));
        player.playSkill = new cSkillPlay([.. skills]);
        player.playMuscle = new cMusclePlay([.. tables.sysMuscle!.Select(row => new cMusclePlaySub(row.id, growth.Muscle))]);

        var (user, muscles) = (player.playUser, growth.Muscle * tables.sysMuscle!.Length);
        user.awake = IdPreset.Awaken + tables.sysAwake!.Count(row => muscles >= row.muscleValue && user.area >= row.openArea);
        user.peerageExp = player.playSkill.datas.Values.Sum(skill => skill.level - 1);
        user.peerage = tables.sysPeerage![PeerageRules.IndexOf(tables.sysPeerage, user.peerageExp)].id;

        int Level(dSkill row) => Affordable(row.maxLv, level => SkillRules.Price(row, level) * SkillPart <= price);
    }

    /// <summary>He wears his best items and has trained those alone. He holds all weaker ones, and spare copies of most.</summary>
    static void Dress(PlayerState player, Tables tables, int best, BigInteger price)
    {
        var (user, weapons, costumes) = (player.playUser, tables.System.sysWeapon!, tables.System.sysCostume!);
        user.weapon = user.weaponView = weapons[best].id;
        user.costume = user.costumeView = costumes[best].id;
        player.playWeapon = new cWeaponPlay([.. weapons.Take(best + 1).Select((row, i) =>
            new cWeaponPlaySub(row.id, have: true, Copies(i), Level(row, GearKind.Weapon(tables.Constants))))]);
        player.playCostume = new cCostumePlay([.. costumes.Take(best + 1).Select((row, i) =>
            new cCostumePlaySub(row.id, have: true, Copies(i + 1), Level(row, GearKind.Costume(tables.Constants))))]);

        int Level(GearRow row, GearKind kind) => row.id == user.weapon || row.id == user.costume
            ? Affordable(kind.MaxLevel, level => GearRules.Price1(row, kind, level) <= price * GearShare)
            : row.star;
    }

    /// <summary>So many spare copies as an item at that place of its table has: some none, some enough to make the next ones.</summary>
    static int Copies(int place) => place * 7 % 12;

    static int Affordable(int most, Func<int, bool> isPaid)
    {
        var level = 1;
        while (level < most && isPaid(level))
        {
            level++;
        }

        return level;
    }
}
