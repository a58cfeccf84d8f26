namespace SpiltInk;

/// <summary>Who waits in a dungeon, on the podium at the left of its panel: a monster, or a friend who fights for fun.</summary>
public class OpponentStand : Component
{
    const float Height = 420;

    [Scene] readonly Skeleton figure = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Text txtStrength = null!;
    [Scene] readonly Text txtWords = null!;

    public void Show(int id, BigInteger hp)
    {
        var isFriend = IdPreset.KindOf(id) == IdPreset.Comrade;
        ShowFigure((isFriend ? DataHandler.GetComradePath(id) : DataHandler.GetMonsterPath(id)) ?? "", isFriend);
        txtName.Value = isFriend ? Global.GetGoodsName((eGoods)id) : DataHandler.GetMonsterName(id);
        txtStrength.Value = Global.BigIntString1(hp);
        txtWords.Object.SetActive(!isFriend);
        txtWords.Value = DataHandler.GetMonsterDesc(id);
    }

    void ShowFigure(string source, bool isFriend)
    {
        if (figure.Source == source)
        {
            return;
        }
        figure.Source = source;
        figure.Get<FigureAnimation>()!.SetAnimation(0, "idle", true);

        // Friends are drawn facing the monsters, and monsters facing them: here everybody looks at the levels.
        var size = figure.TryGetBone("hpbar", out var crown) ? Math.Clamp(Height / crown.Y, 0.6f, 2) : 1;
        figure.Object.LocalScale = new Vector3(isFriend ? size : -size, size, 1);
    }
}
