using System.Globalization;
using System.Text.RegularExpressions;

namespace SpiltInk;

/// <summary>
/// Where the drawings of the game's pictures stand. Rows of the tables name theirs by path, so a new row needs no entry here.
/// </summary>
public static partial class PictureNames
{
    const int PagesPerSheet = 4;

    /// <summary>Drawings of the grades, from grade 1 on.</summary>
    static readonly string[] Grades = ["normal", "rare", "epic", "unique", "legend", "myth"];

    /// <summary>What the game asks for as "Family[path]" or "Family/path", and the drawing that answers.</summary>
    static readonly Dictionary<string, string> Families = new()
    {
        ["WeaponItemIcon"] = "{0}[picture]",
        ["CoustumeItemIcon"] = "{0}-icon[picture]",
        ["RelicItemIcon"] = "relics[{0}]",
        ["ComradeIcon"] = "{0}[icon]",
        ["ComradeFace"] = "{0}[face]",
        ["VelmosaSkinIcon"] = "{0}[icon]",
        ["VelmosaSkinImg"] = "{0}[picture]",
        ["VelmosaSkinFever"] = "{0}[fever]",
        ["MonsterPicture"] = "{0}[picture]",
        ["BossMonsterPicture"] = "{0}[picture]",
        ["DiaDgMonsterPicture"] = "{0}[picture]",
        ["PeeragePicture"] = "peerages[{0}]",
        ["PeerageEmblem"] = "emblems[{0}]",
        ["Tier"] = "tiers[{0}]",
        ["ShopImg"] = "shop[{0}]",
    };

    static readonly Dictionary<string, string>.AlternateLookup<ReadOnlySpan<char>> FamiliesBySpan = Families.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>The address of the drawing that answers to one of the game's own addresses; any other comes back as it is.</summary>
    public static string Find(string address)
    {
        if (CartoonPage().Match(address) is { Success: true } page)
        {
            var number = int.Parse(page.Groups[3].ValueSpan, CultureInfo.InvariantCulture);
            return $"story-{page.Groups[1].Value}-{page.Groups[2].Value}-{(number - 1) / PagesPerSheet}[{number}]";
        }
        var end = address.AsSpan().IndexOfAny('[', '/');
        // Pictures of monsters name their area, but each monster has only one.
        return end > 0 && FamiliesBySpan.TryGetValue(address.AsSpan(0, end).TrimEnd("0123456789"), out var drawing)
            ? string.Format(null, drawing, address[(end + 1)..].TrimEnd(']'))
            : address;
    }

    /// <summary>A great boss when his bad mood is gone.</summary>
    public static string Thanks(int monster) => $"{DataHandler.GetMonsterPath(monster)}[thanks]";

    public static string Goods(eGoods goods) => $"icons[{(int)goods}]";

    public static string Effect(eEffectType effect) => effect switch
    {
        eEffectType.GoldBuff => "icons[gold]",
        eEffectType.CriticalRate or eEffectType.CriticalPower => "icons[critical]",
        eEffectType.OfflineReward => "icons[time]",
        eEffectType.AtkSpeed => "icons[speed]",
        _ => "icons[attack]",
    };

    /// <summary>What a quest is about.</summary>
    public static string Condition(eCondition condition) => condition switch
    {
        eCondition.AdsShow => "icons[video]",
        eCondition.PlayTime => "icons[time]",
        eCondition.AreaClear or eCondition.StageClear => "icons[map]",
        eCondition.StageGold => "icons[gold]",
        < eCondition.CharReinSucc => "icons[achieve]",
        <= eCondition.CharAllReinSucc => "icons[hero]",
        < eCondition.CostumeReinTry => "icons[weapon]",
        < eCondition.RelicReinTry => "icons[costume]",
        < eCondition.ComradeReinTry => "icons[relic]",
        < eCondition.GachaWeapon => "icons[companion]",
        < eCondition.MonsterKill => "icons[gacha]",
        eCondition.MonsterKill => "icons[attack]",
        < eCondition.DgTry => "icons[boss]",
        eCondition.PveWin => "icons[raid]",
        eCondition.PvpWin => "icons[arena]",
        _ => "icons[dungeon]",
    };

    public static string TierBg(int grade) => $"kit[cell-{Grades[grade - 1]}]";

    public static string TierFrame(int grade) => $"kit[frame-{Grades[grade - 1]}]";

    public static string TierMark(int grade) => $"kit[grade-{Grades[grade - 1]}]";

    public static string CharBox(eOutline outline) => $"kit[box-{outline.ToString().ToLowerInvariant()}]";

    public static string RankPanel(int rank) => $"kit[rank-{rank}]";

    public static string MatchPanel(eBattleResult result) => $"kit[match-{result.ToString().ToLowerInvariant()}]";

    public static string Button(eBtnType type) => type switch
    {
        eBtnType.Green or eBtnType.GreenS => "kit[btn-green]",
        eBtnType.Purple or eBtnType.PurpleS => "kit[btn-purple]",
        eBtnType.Red => "kit[btn-coral]",
        eBtnType.Yellow or eBtnType.YellowS => "kit[btn-gold]",
        eBtnType.Blue or eBtnType.BlueS => "kit[btn-blue]",
        _ => "kit[btn-grey]",
    };

    /// <summary>The drawing that dresses one part of the hero's arms.</summary>
    public static string Weapon(string path, OstWeaponParts part) => part switch
    {
        OstWeaponParts.Arm_L_1 => $"{path}[gauntlet-cuff-back]",
        OstWeaponParts.Arm_L_2 => $"{path}[gauntlet-fist-back]",
        OstWeaponParts.Arm_R_1 => $"{path}[gauntlet-cuff-front]",
        _ => $"{path}[gauntlet-fist-front]",
    };

    /// <summary>Theme, number and page of a cartoon; its pages hold no words, so that one drawing serves all languages.</summary>
    [GeneratedRegex(@"^Cartoon/(\d+)/(\d+)/\w+/(\d+)(?:\.png)?$")]
    private static partial Regex CartoonPage();
}
