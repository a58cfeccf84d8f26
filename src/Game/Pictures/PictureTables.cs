namespace SpiltInk;

/// <summary>
/// Makes the tables of pictures and the looks of items from the rows of the game's static tables, by the rules of
/// <see cref="PictureNames"/>. What isn't drawn is left out.
/// </summary>
public static class PictureTables
{
    static readonly Dictionary<string, (object Rows, IntSTO Table)> Numbered = [];

    /// <summary>The tables of numbered pictures.</summary>
    public static IReadOnlyList<string> Names { get; } =
    [
        "tierbg", "tierframe", "rankpanel", "btnimages", "comradeicon", "pveimages", "WeaponIconSTO", "CostumeIconSTO", "RelicIconSTO", "VelmosaSkinIconSTO",
    ];

    /// <summary>Lets <see cref="Assets"/> answer to the game's own names.</summary>
    public static void Provide()
    {
        Numbered.Clear();
        Assets.Rename = PictureNames.Find;
        Assets.Provide(FindNumbered);
        var (goods, boxes, panels) = (new Lazy<GoodIconSTO>(MakeGoods), new Lazy<CharBoxSTO>(MakeCharBox), new Lazy<WinLoseSTO>(MakeMatchPanel));
        Assets.Provide(name => name is "goodImages" or "goodIcons" ? goods.Value : null);
        Assets.Provide(name => name == "charbox" ? boxes.Value : null);
        Assets.Provide(name => name == "matchpanel" ? panels.Value : null);
        Assets.Provide(address => Path("BG/", address) is { } path ? MakeBackground(path) : null);
        Assets.Provide(address => Path("Comrade/", address) is { } path ? ComradeTemplate.Find(path) : null);
        Assets.Provide(address => Path("Weapon/", address) is { } path ? MakeWeapon(path) : null);
        Assets.Provide(address => Path("Costume/", address) is { } path ? new CostumeSTO { name = path, CostumeSkeletonData = Assets.Get<Figure>(path) } : null);
        Assets.Provide(address => Path("VelmoraSkin/", address) is { } path ? MakeSkin(path) : null);
    }

    /// <summary>The addresses of all pictures that a table should hold.</summary>
    public static IEnumerable<string> PicturesOf(string name) => Source(name)?.Pictures().Select(picture => picture.Address) ?? [];

    /// <summary>The rows from which a table of numbered pictures is made, and the address for each; tables of the player's items follow the rows loaded last.</summary>
    static (object Rows, Func<IEnumerable<(int Key, string Address)>> Pictures)? Source(string name) => name switch
    {
        "tierbg" => (name, () => Numbers(1, 6, PictureNames.TierBg)),
        "tierframe" => (name, () => Numbers(1, 6, PictureNames.TierFrame)),
        "rankpanel" => (name, () => Numbers(0, 4, PictureNames.RankPanel)),
        "btnimages" => (name, () => Enum.GetValues<eBtnType>().Distinct().Select(type => ((int)type, PictureNames.Button(type)))),
        "comradeicon" => (DataHandler.Comrades, () => DataHandler.Comrades.Select(row => (row.id, $"ComradeIcon[{row.path}]"))),
        "pveimages" => (DataHandler.RaidDiff, () => DataHandler.RaidDiff.Select(row => row.monsterBoss).Distinct().Select(boss => (boss, $"MonsterPicture[{DataHandler.GetMonsterPath(boss)}]"))),
        "WeaponIconSTO" => (DataHandler.Weapons, () => DataHandler.Weapons.Select(row => (row.id, $"WeaponItemIcon[{row.path}]"))),
        "CostumeIconSTO" => (DataHandler.Costumes, () => DataHandler.Costumes.Select(row => (row.id, $"CoustumeItemIcon[{row.path}]"))),
        "RelicIconSTO" => (DataHandler.Relics, () => DataHandler.Relics.Select(row => (row.id, $"RelicItemIcon[{row.path}]"))),
        "VelmosaSkinIconSTO" => (DataHandler.Skins, () => DataHandler.Skins.Select(row => (row.id, $"VelmosaSkinIcon[{row.path}]"))),
        _ => null,
    };

    static IntSTO? FindNumbered(string name)
    {
        if (Source(name) is not { } source)
        {
            return null;
        }
        if (!Numbered.TryGetValue(name, out var known) || known.Rows != source.Rows)
        {
            var table = new IntSTO();
            foreach (var (key, address) in source.Pictures())
            {
                if (Assets.Find<Sprite>(address) is { } sprite)
                {
                    table.sprDic[key] = sprite;
                }
            }
            Numbered[name] = known = (source.Rows, table);
        }
        return known.Table;
    }

    static IEnumerable<(int, string)> Numbers(int first, int count, Func<int, string> address) =>
        Enumerable.Range(first, count).Select(number => (number, address(number)));

    static GoodIconSTO MakeGoods()
    {
        var table = new GoodIconSTO();
        foreach (var goods in Enum.GetValues<eGoods>())
        {
            if (Assets.Find<Sprite>(PictureNames.Goods(goods)) is { } sprite)
            {
                table.icons[goods] = sprite;
            }
        }
        return table;
    }

    static CharBoxSTO MakeCharBox() => new()
    {
        black = Assets.Find<Sprite>(PictureNames.CharBox(eOutline.Black)),
        yellow = Assets.Find<Sprite>(PictureNames.CharBox(eOutline.Yellow)),
        green = Assets.Find<Sprite>(PictureNames.CharBox(eOutline.Green)),
        blue = Assets.Find<Sprite>(PictureNames.CharBox(eOutline.Blue)),
        purple = Assets.Find<Sprite>(PictureNames.CharBox(eOutline.Purple)),
        red = Assets.Find<Sprite>(PictureNames.CharBox(eOutline.Red)),
    };

    static WinLoseSTO MakeMatchPanel()
    {
        var table = new WinLoseSTO();
        foreach (var result in (ReadOnlySpan<eBattleResult>)[eBattleResult.Lose, eBattleResult.Draw, eBattleResult.Win])
        {
            if (Assets.Find<Sprite>(PictureNames.MatchPanel(result)) is { } sprite)
            {
                table.sprDic[result] = sprite;
            }
        }
        return table;
    }

    static BackgroundSTO MakeBackground(string path) => new()
    {
        left = Assets.Sprite($"{path}[left]"),
        mid = Assets.Sprite($"{path}[mid]"),
        right = Assets.Sprite($"{path}[right]"),
    };

    static WeaponSTO MakeWeapon(string path)
    {
        var weapon = new WeaponSTO { name = path };
        foreach (var part in Enum.GetValues<OstWeaponParts>())
        {
            if (Assets.Sprite(PictureNames.Weapon(path, part)) is { } sprite)
            {
                weapon.WeaponSpriteDic[part] = sprite;
            }
        }
        return weapon;
    }

    static VelmoraSkinSTO MakeSkin(string path) => new()
    {
        VelmoraSkinFeverSkeletonData = Assets.Get<Figure>(path),
        VelmoraSkin3SkeletonData = Assets.Get<Figure>($"{path}-ride"),
        VelmoraSkin4SkeletonData = Assets.Get<Figure>($"{path}-storm"),
    };

    static string? Path(string family, string address) => address.StartsWith(family, StringComparison.Ordinal) ? address[family.Length..] : null;
}
