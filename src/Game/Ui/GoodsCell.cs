namespace SpiltInk;

/// <summary>What all cells have that show goods or an item: a picture, and for items the colours of their grade.</summary>
public abstract class GoodsCell : Component
{
    /// <summary>Skins have no grades of their own.</summary>
    const int SkinGrade = 4;

    [Scene] protected readonly Image imgGoodsMain = null!;
    [Scene] protected readonly Image imgGoodsTierBg = null!;
    [Scene] protected readonly Image imgGoodsTierFrame = null!;

    /// <summary>The table that the shown item's picture comes from; an earlier load, released, can no longer change the picture.</summary>
    AssetHandle<IntSTO>? goodsItemIcon;

    public int Index { get; set; } = -1;
    public int Key { get; set; } = -1;
    public int Grade { get; set; } = -1;

    protected static int KindOf(eGoods id) => IdPreset.KindOf((int)id);

    protected static string Grouped(BigInteger amount) => FormatString.Fill("{0:#,0}", amount);

    protected void SetPicture(Sprite? sprite)
    {
        ReleaseIcon();
        Draw(sprite);
    }

    protected void HideTier()
    {
        imgGoodsTierBg.Object.SetActive(false);
        imgGoodsTierFrame.Object.SetActive(false);
    }

    protected virtual void ShowTier(int kind, int grade)
    {
        imgGoodsTierBg.Object.SetActive(true);
        imgGoodsTierFrame.Object.SetActive(true);
        imgGoodsTierBg.Sprite = Global.GetTierBg(kind, grade);
        imgGoodsTierFrame.Sprite = Global.GetTierFrame(kind, grade);
    }

    /// <summary>Shows the grade of an item at once; false for ids that are no items.</summary>
    protected bool ShowItemTier(eGoods id)
    {
        var kind = KindOf(id);
        int? grade = kind switch
        {
            IdPreset.Skin => SkinGrade,
            IdPreset.Weapon => DataHandler.GetWeaponGrade((int)id),
            IdPreset.Costume => DataHandler.GetCostumeGrade((int)id),
            IdPreset.Relic => DataHandler.GetRelicGrade((int)id),
            IdPreset.Comrade => DataHandler.GetComradeGrade((int)id),
            _ => null,
        };
        if (grade is not { } shown)
        {
            return false;
        }
        ShowTier(kind, shown);
        return true;
    }

    /// <summary>Shows an item's picture as soon as it is loaded; until then, and when there is none, the present one stays.</summary>
    protected void LoadItemPicture(int kind, int key)
    {
        var table = kind switch
        {
            IdPreset.Skin => "VelmosaSkinIconSTO",
            IdPreset.Weapon => "WeaponIconSTO",
            IdPreset.Costume => "CostumeIconSTO",
            IdPreset.Relic => "RelicIconSTO",
            _ => null,
        };
        if (kind == IdPreset.Comrade)
        {
            SetPicture(Global.GetComradeIcon(key));
        }
        else if (table != null)
        {
            ReleaseIcon();
            goodsItemIcon = Assets.Load<IntSTO>(table, load =>
            {
                if (load.Result?.sprDic.GetValueOrDefault(key) is { } sprite)
                {
                    Draw(sprite);
                }
            });
        }
    }

    protected override void Hidden() => ReleaseIcon();

    protected override void Copied(CopyMap map) => goodsItemIcon = null;

    /// <summary>A picture that isn't there is left out, not shown as an empty box.</summary>
    void Draw(Sprite? sprite)
    {
        imgGoodsMain.Sprite = sprite;
        imgGoodsMain.Enabled = sprite != null;
    }

    void ReleaseIcon()
    {
        goodsItemIcon?.Release();
        goodsItemIcon = null;
    }
}
