namespace SpiltInk.Tests;

public sealed class PictureTests : KitTest
{
    readonly Dictionary<string, IntSTO> tables = [];

    [Fact]
    public void GradesRanksAndButtonsFallBackToTheirUsualPicture()
    {
        Assets.Provide<IntSTO>(name => Table(name, name is "rankpanel" ? 4 : 6));
        (Sprite? Shown, string Expected)[] cases =
        [
            (Global.GetTierBg(IdPreset.Relic, 1), "tierbg 4"),
            (Global.GetTierFrame(IdPreset.Relic, 3), "tierframe 6"),
            (Global.GetTierBg(IdPreset.Relic, 4), "tierbg 4"),
            (Global.GetTierBg(IdPreset.Weapon, 2), "tierbg 2"),
            (Global.GetTierBg(IdPreset.Weapon, 9), "tierbg 1"),
            (Global.GetRankPanel(3), "rankpanel 3"),
            (Global.GetRankPanel(4), "rankpanel 0"),
            (Global.GetRankPanel(-1), "rankpanel 0"),
            (Global.GetBtnImg((eBtnType)8), "btnimages 1"),
        ];

        Assert.All(cases, test => Assert.Equal(test.Expected, test.Shown?.Address));
        Assert.Null(Global.GetComradeIcon(-1));
        Assert.Equal(new Vector2(30, 30), Global.GetGoodIconSize(eGoods.Gold));
    }

    [Fact]
    public void ABrokenOffDuelCountsAsLost()
    {
        var lost = Picture("lost");
        Assets.Provide<WinLoseSTO>(_ => new WinLoseSTO { sprDic = { [eBattleResult.Lose] = lost } });

        Assert.Same(lost, Global.GetMatchPanel((eBattleResult)(-2)));
        Assert.Null(Global.GetMatchPanel(eBattleResult.None));
    }

    [Fact]
    public void GoodsAreNamedByTheirKind()
    {
        DataHandler.Weapons = [new dWeapon { id = IdPreset.Weapon + 1, name = "Red Star" }];
        Index(DataHandler.WeaponIds, [IdPreset.Weapon + 1]);

        Assert.Equal(LocalizationText.GetText("goods_100003"), Global.GetGoodsName(eGoods.DiaP));
        Assert.Equal(LocalizationText.GetText("goods_100011"), Global.GetGoodsName(eGoods.Gold));
        Assert.Equal("Red Star", Global.GetGoodsName((eGoods)(IdPreset.Weapon + 1)));
    }

    [Fact]
    public void AWeaponIsDroppedWhenItsLastUserGivesItBack()
    {
        var loads = 0;
        Assets.Provide<WeaponSTO>(address => new WeaponSTO { name = address[7..], WeaponSpriteDic = { [OstWeaponParts.Arm_L_1] = Picture($"{++loads}") } });

        var first = Global.GetWeaponSTO("w001");
        Assert.Same(first, Global.GetWeaponSTO("w001"));
        Global.UnloadWeaponSTO(first);
        Assert.Same(first, Global.GetWeaponSTO("w001"));
        Global.UnloadWeaponSTO(first);
        Global.UnloadWeaponSTO(first);
        Global.UnloadWeaponSTO(Global.GetWeaponSTO("w001"));
        Assert.Equal(2, loads);
        Assert.Null(Global.GetWeaponSTO(""));
        Assert.Null(Global.GetWeaponSTO(-1));
    }

    [Theory]
    [InlineData("MonsterPicture12[m003]", "m003[picture]")]
    [InlineData("Tier/203010", "tiers[203010]")]
    [InlineData("Cartoon/1/0/ko/36", "story-1-0-8[36]")]
    [InlineData("Cartoon/2/11/en/4.png", "story-2-11-0[4]")]
    [InlineData("kit[btn-gold]", "kit[btn-gold]")]
    [InlineData("WeaponIconSTO", "WeaponIconSTO")]
    public void TheGamesNamesLeadToDrawings(string asked, string drawing) => Assert.Equal(drawing, PictureNames.Find(asked));

    IntSTO Table(string name, int count)
    {
        if (!tables.TryGetValue(name, out var table))
        {
            tables[name] = table = new IntSTO();
            for (var i = 0; i <= count; i++)
            {
                table.sprDic[i] = Picture($"{name} {i}");
            }
        }
        return table;
    }
}
