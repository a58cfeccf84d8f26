namespace SpiltInk;

/// <summary>Everything drawn that the game asks for by number or path, as the loaded tables have it: for a check of the content.</summary>
public static class PictureList
{
    /// <summary>The names of the drawings and figures that nobody has made.</summary>
    public static IEnumerable<string> Missing() =>
    [
        .. Sprites().Distinct().Where(name => !Assets.Has<Sprite>(name)).Select(PictureNames.Find),
        .. Figures().Distinct().Where(name => !Assets.Has<Figure>(name)).Select(name => $"figure {name}"),
    ];

    static IEnumerable<string> Sprites() =>
    [
        .. PictureTables.Names.SelectMany(PictureTables.PicturesOf),
        .. Enum.GetValues<eGoods>().Where(goods => goods > eGoods.None).Select(PictureNames.Goods),
        .. Enum.GetValues<eOutline>().Select(PictureNames.CharBox),
        .. Enum.GetValues<eBattleResult>().Where(result => result != eBattleResult.None).Select(PictureNames.MatchPanel),
        .. DataHandler.Weapons.SelectMany(row => Enum.GetValues<OstWeaponParts>().Select(part => PictureNames.Weapon(row.path, part))),
        .. DataHandler.Bgs.SelectMany(row => (string[])[$"{row.path}[left]", $"{row.path}[mid]", $"{row.path}[right]"]),
        .. DataHandler.Monsters.Values.Select(row => $"MonsterPicture[{row.path}]"),
        .. DataHandler.Peerages.Select(row => $"PeeragePicture[{row.path}]"),
        .. DataHandler.Comrades.Select(row => $"ComradeFace[{row.path}]"),
        .. DataHandler.Skins.SelectMany(row => (string[])[$"VelmosaSkinImg[{row.path}]", $"VelmosaSkinFever[{row.path}]"]),
        .. DataHandler.Shops.Where(row => row.path.Length > 0 && row.shopType is not (eShopType.Peerage or eShopType.TaxBox or eShopType.VelmoraSkin)).Select(row => $"ShopImg[{row.path}]"),
        .. (DataHandler.PvpTiers ?? []).Select(row => $"Tier/{row.path}"),
        .. DataHandler.Cartoons.Values.SelectMany(rows => rows).SelectMany(row => Enumerable.Range(1, row.count).Select(page => $"Cartoon/{row.theme}/{row.num}/en/{page}")),
        .. Dungeons.Concat(DataHandler.ThemeDgs.Select(row => row.bgId)).Select(DataHandler.GetBgPath).SelectMany(path => (string[])[$"{path}[wide]", $"{path}[menu]"]),
        .. DataHandler.Areas.Keys.Select(area => DataHandler.GetMonsterKey(area, DataHandler.Const.maxStage, bboss: true)).Concat(DataHandler.RaidDiff.Select(row => row.monsterBoss)).Select(PictureNames.Thanks),
    ];

    /// <summary>The places of the dungeons.</summary>
    static int[] Dungeons =>
    [
        DataHandler.Tower.bgId, DataHandler.GoldDg.bgId, DataHandler.DiaDg.bgId, DataHandler.EquipDg.bgId, DataHandler.SoulDg.bgId,
        DataHandler.ProteinDg.bgId, DataHandler.RelicDg.bgId,
    ];

    static IEnumerable<string> Figures() =>
    [
        .. DataHandler.Costumes.Select(row => row.path),
        .. DataHandler.Skins.Select(row => row.path),
        .. DataHandler.Comrades.Select(row => row.path),
        .. DataHandler.Monsters.Values.Select(row => row.path),
    ];
}
