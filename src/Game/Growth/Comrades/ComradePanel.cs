namespace SpiltInk;

/// <summary>The chosen friend, alive in the colours of his grade: his level, what he can do, and the button that trains him.</summary>
public partial class ComradePanel : Component
{
    const float GroundLight = 0.4f;
    static readonly Color Unmet = new(0.16f, 0.1f, 0.32f);

    [Scene] readonly Skeleton figure = null!;
    [Scene] readonly Image imgTierBg = null!;
    [Scene] readonly Image imgTierFrame = null!;
    [Scene] readonly Image imgTierMark = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Text txtTier = null!;
    [Scene] readonly Text txtLevel = null!;
    [Scene] readonly Slider barExp = null!;
    [Scene] readonly Text txtExp = null!;
    [Scene] readonly Text txtActive = null!;
    [Scene] readonly Text txtPassive = null!;
    [Scene] readonly Text txtSoulStone = null!;
    [Scene] readonly SceneObject goMet = null!;
    [Scene] readonly SceneObject goNotMet = null!;

    int key = IdPreset.None;

    /// <summary>The colour of each grade, from the lowest.</summary>
    public Color[] GradeColors { get; set; } = [];

    dComrade Row => DataHandler.GetComrade(key)!;

    public void Show(int id)
    {
        if (DataHandler.GetComrade(id) is not { } row)
        {
            return;
        }
        if (key != id)
        {
            holding.Release();
            key = id;
            ShowFriend(row);
        }
        var isMet = DataHandler.GetComradeHave(id);
        figure.Color = isMet ? Color.White : Unmet;
        goMet.SetActive(isMet);
        goNotMet.SetActive(!isMet);
        ShowLevel(row, Math.Max(1, DataHandler.GetComradeLevel(id)), isMet);
    }

    void ShowFriend(dComrade row)
    {
        figure.Source = row.path;
        figure.Get<FigureAnimation>()!.SetAnimation(0, "idle", true);
        imgTierFrame.Color = GradeColors.ElementAtOrDefault(row.grade - 1);
        imgTierBg.Color = imgTierFrame.Color.WithAlpha(GroundLight);
        imgTierMark.Sprite = Global.GetTierMark(IdPreset.Comrade, row.grade);
        txtName.Value = LocalizationText.GetText(row.name);
        txtTier.Value = LocalizationText.GetText($"tier_{row.grade}");
        txtTier.Color = imgTierFrame.Color;
    }

    void ShowLevel(dComrade row, int level, bool isMet)
    {
        var isLast = level >= row.maxLv;
        var (exp, need) = (DataHandler.GetComradeCurExp(row.id), ComradeRules.Need(row, level));
        txtLevel.Value = FormatString.Fill("Lv.{0}", level);
        barExp.Value = isLast ? 1 : (float)exp / need;
        txtExp.Value = isLast ? "MAX" : FormatString.Fill("{0:#,0}/{1:#,0}", exp, need);
        txtActive.Value = FormatString.ComradeTrick(row, level);
        txtPassive.Value = FormatString.ComradeHabit(row, level);
        txtSoulStone.Value = FormatString.Fill("{0:#,0}", DataHandler.SoulStone);
        var price = ComradeRules.Press(row, level, exp);
        btnTrain.Show(eGoods.SoulStone, isLast ? null : price, isLast || DataHandler.SoulStone >= price, isMet);
    }
}
