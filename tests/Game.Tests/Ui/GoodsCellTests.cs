namespace SpiltInk.Tests;

public sealed class GoodsCellTests : KitTest
{
    const int Glove = IdPreset.Weapon + 1;

    readonly Sprite diamond = Picture("diamond");
    readonly Sprite glove = Picture("glove");

    public GoodsCellTests()
    {
        Assets.Provide<GoodIconSTO>(_ => new GoodIconSTO { icons = { [eGoods.Dia] = diamond } });
        Assets.Provide<IntSTO>(name => name == "WeaponIconSTO" ? new IntSTO { sprDic = { [Glove] = glove } } : new IntSTO());
    }

    [Theory]
    [InlineData(100001, 1234, "1,234", 3)]
    [InlineData(100011, 1234567, "1.2B", 1)]
    [InlineData(100015, 1234567, "1,234,567", 2)]
    [InlineData(100203, 1, "", 4)]
    [InlineData(220001, 1, "", -1)]
    [InlineData(310001, 5000, "5,000", -1)]
    public void ACellTellsAmountsByTheirKind(int id, int amount, string text, int grade)
    {
        var cell = Make<GoodsSimpleItem>("<goodsItem/>");
        cell.SetGoods((eGoods)id, amount);
        Assert.Equal((text, grade), (TextOf(cell, "txtCount").Value, cell.Grade));

        cell.SetGoods(eGoods.None, 1);
        Assert.False(cell.Object.ActiveSelf);
    }

    [Fact]
    public void ThePictureOfAnEarlierItemComesTooLate()
    {
        var cell = Make<GoodsSimpleItem>("<goodsItem/>");
        var picture = cell.Object.GetAllBelow<Image>().Single(image => image.Object.Name == "imgGoodsMain");
        cell.SetGoods((eGoods)Glove, 1);
        Assert.False(picture.Enabled);
        Run(0.1f);
        Assert.Same(glove, picture.Sprite);

        cell.SetGoods((eGoods)Glove, 1);
        cell.SetGoods(eGoods.Dia, 1);
        Run(0.1f);
        Assert.Same(diamond, picture.Sprite);
        Assert.True(picture.Enabled);
    }

    [Fact]
    public void ARewardCardPopsToItsFullSize()
    {
        var card = Make<GetGoodsUIItem>("<rewardCard/>");
        var frame = card.Object.GetBelow<Text>()!.Object.Parent!.Parent!;
        card.SetData(Glove, 6, 0, IdPreset.Weapon, false);
        Assert.Equal(("", 6), (TextOf(card, "txtGoodsStar").Value, card.Grade));
        card.TweeningItem();
        Assert.Equal(0.1f, frame.LocalScale.X);
        Run(0.35f);
        Assert.Equal(1, frame.LocalScale.X);

        card.SetGrade(3);
        Assert.Equal("?", TextOf(card, "txtGoodsStar").Value);
    }
}
