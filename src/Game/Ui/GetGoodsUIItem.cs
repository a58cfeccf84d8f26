/*
 * Dresses a card for goods with an amount, for a known item, or for a mere grade, and plays the
 * particles that suit the grade. The filling methods come first, since the effects are chosen by
 * the Grade held at that moment. A card can be filled again: goods and known items each set the
 * picture's size, the star and the mark for new things afresh.
 */
namespace SpiltInk;

/// <summary>A card that shows something won, with the glow of its grade.</summary>
public class GetGoodsUIItem : GoodsCell
{
    static readonly Vector2 ItemPictureSize = new(138, 138);

    [Scene] readonly SceneObject rtrfMainFrame = null!;
    [Scene(Optional = true)] readonly SceneObject? goStar = null;
    [Scene] readonly Image imgGoodsNew = null!;
    [Scene] readonly Text txtGoodsStar = null!;

    [Scene] readonly ParticleSystem psEpicFrontEffect = null!;
    [Scene] readonly ParticleSystem psEpicEdgeEffect = null!;
    [Scene] readonly ParticleSystem psUniqueBgEffect = null!;
    [Scene] readonly ParticleSystem psUniqueFrontEffect = null!;
    [Scene] readonly ParticleSystem psUniqueEdgeEffect = null!;
    [Scene] readonly ParticleSystem psLegendBgEffect = null!;
    [Scene] readonly ParticleSystem psLegendFrontEffect = null!;
    [Scene] readonly ParticleSystem psLegendEdgeEffect = null!;
    [Scene] readonly ParticleSystem psMythBgEffect = null!;
    [Scene] readonly ParticleSystem psMythFrontEffect = null!;
    [Scene] readonly ParticleSystem psMythEdgeEffect = null!;

    /// <summary>
    /// Clears what an item may have left on the card, then sets the picture, and lastly picks grade
    /// and text by the kind of goods.
    /// </summary>
    public void SetGoods(eGoods itype, BigInteger bivalue, float fsize)
    {
        goStar?.SetActive(false);
        imgGoodsNew.Object.SetActive(false);
        HideTier();
        imgGoodsMain.Rect.Size = new Vector2(fsize, fsize);
        // This picture stays for currencies; the item case below loads another over it.
        SetPicture(Global.GetGoodSquare(itype));
        switch (itype)
        {
            case eGoods.Dia or eGoods.DiaP or eGoods.DiaF or eGoods.BattleTicket or eGoods.BattleCoin:
                // The grade given here also decides the glow: 3 plays the epic effects, while the
                // 1 and 2 of the cases below play none.
                Show(3, bivalue.ToString());
                break;
            case eGoods.Gold:
                Show(1, Global.BigIntString1(bivalue));
                break;
            case eGoods.SoulStone or eGoods.RelicStone or eGoods.Protein:
                Show(2, bivalue.ToString());
                break;
            // Item ids are not listed one by one but recognised by their kind. Goods that match no
            // case keep just the square picture.
            case var item when KindOf(item) is IdPreset.Weapon or IdPreset.Costume or IdPreset.Relic or IdPreset.Comrade:
                LoadItemPicture(KindOf(item), (int)item);
                ShowItemTier(item);
                break;
        }
    }

    public void SetData(int key, int grade, int star, int itype, bool bNew)
    {
        Grade = grade;
        goStar?.SetActive(star > 0);
        // SetGoods may have given the picture another size.
        imgGoodsMain.Rect.Size = ItemPictureSize;
        ShowTier(itype, grade);
        LoadItemPicture(itype, key);
        // With 0 stars the text is emptied as well as the star hidden, so no earlier number or
        // amount remains.
        txtGoodsStar.Value = star >= 1 ? $"{star}" : "";
        imgGoodsNew.Object.SetActive(bNew);
    }

    /// <summary>Shows the grade of some weapon or costume, nobody knows yet which.</summary>
    public void SetGrade(int grade)
    {
        SetPicture(Assets.Sprite("shop[gear]"));
        // The weapon kind serves for costumes here too, as the real kind is not known.
        ShowTier(IdPreset.Weapon, grade);
        txtGoodsStar.Value = "?";
    }

    /// <summary>The card pops in, with the glow of its grade.</summary>
    public void TweeningItem()
    {
        // Set before the sequence starts, so the card begins small. It grows past its size to 1.1,
        // dips to 0.9 and settles at 1, in 0.3 seconds altogether.
        rtrfMainFrame.LocalScale = new Vector3(0.1f);
        StartEffect();
        new Sequence(this)
            .Append(rtrfMainFrame.ScaleTo(1.1f, 0.1f))
            .Append(rtrfMainFrame.ScaleTo(0.9f, 0.15f))
            .Append(rtrfMainFrame.ScaleTo(1, 0.05f));
    }

    public void StartEffect()
    {
        // Edges are stopped whatever the grade, so that one from an earlier grade does not go on
        // around the new card.
        foreach (var edge in (ReadOnlySpan<ParticleSystem>)[psEpicEdgeEffect, psUniqueEdgeEffect, psLegendEdgeEffect, psMythEdgeEffect])
        {
            edge.Stop();
        }
        // Grade 3 has no background effect, and grades outside 3 to 6 play nothing.
        ParticleSystem[] effects = Grade switch
        {
            3 => [psEpicFrontEffect, psEpicEdgeEffect],
            4 => [psUniqueBgEffect, psUniqueFrontEffect, psUniqueEdgeEffect],
            5 => [psLegendBgEffect, psLegendFrontEffect, psLegendEdgeEffect],
            6 => [psMythBgEffect, psMythFrontEffect, psMythEdgeEffect],
            _ => [],
        };
        foreach (var effect in effects)
        {
            effect.Play();
        }
    }

    /// <summary>
    /// Keeps the grade for StartEffect and writes the amount where items show their stars.
    /// </summary>
    void Show(int grade, string amount)
    {
        Grade = grade;
        txtGoodsStar.Value = amount;
    }
}
