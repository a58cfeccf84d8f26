namespace SpiltInk;

/// <summary>Who waits in a dungeon, on the podium at the left of its panel: a monster, or a friend who fights for fun.</summary>
public class OpponentStand : Component
{
    const float Height = 420;

    [Scene] readonly Skeleton figure = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Text txtStrength = null!;
    [Scene] readonly Text txtWords = null!;
    [Scene] readonly SceneObject goGuards = null!;
    [Scene] readonly Text txtGuards = null!;
    [Scene] readonly Text txtGuardsStrength = null!;

    /// <param name="id">The monster or friend.</param>
    /// <param name="hp">His hit points.</param>
    /// <param name="guards">Monsters who fight beside him: they stand in place of what is told of him.</param>
    public void Show(int id, BigInteger hp, (int Id, BigInteger Hp, int Count) guards = default)
    {
        var isFriend = IdPreset.KindOf(id) == IdPreset.Comrade;
        ShowFigure((isFriend ? DataHandler.GetComradePath(id) : DataHandler.GetMonsterPath(id)) ?? "", isFriend);
        txtName.Value = isFriend ? Global.GetGoodsName((eGoods)id) : DataHandler.GetMonsterName(id);
        txtStrength.Value = Global.BigIntString1(hp);
        txtWords.Object.SetActive(!isFriend && guards.Count == 0);
        txtWords.Value = DataHandler.GetMonsterDesc(id);
        goGuards.SetActive(guards.Count > 0);
        txtGuards.Value = FormatString.Fill("{0} x{1}", DataHandler.GetMonsterName(guards.Id), guards.Count);
        txtGuardsStrength.Value = Global.BigIntString1(guards.Hp);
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
