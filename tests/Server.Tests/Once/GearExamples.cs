using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class GearExamples : IExamples
{
    static readonly (string Gold, string Diamonds, string Compose, int First)[] Families =
    [
        (UrlApi.WeaponRein1, UrlApi.WeaponRein2, UrlApi.WeaponCompose, IdPreset.Weapon + 1),
        (UrlApi.CostumeRein1, UrlApi.CostumeRein2, UrlApi.CostumeCompose, IdPreset.Costume + 1),
    ];

    public IEnumerable<Example> All => Families.SelectMany(family => new Example[]
    {
        new(family.Gold, new pEquipReinData { id = family.First, befLevel = 1, aftLevel = 2, goldUsed = 50, aftGold = 10, aftGoldUsed = 90 }),
        new(family.Diamonds, new pEquipReinData { id = family.First, befLevel = 1, aftLevel = 3 }),
        new(family.Compose, new pEquipComposeData { id = family.First, nextId = family.First + 1, composeCount = 2 }, Before: player =>
            (player.playWeapon.datas[IdPreset.Weapon + 1].count, player.playCostume.datas[IdPreset.Costume + 1].count) = (12, 12)),
    });
}
