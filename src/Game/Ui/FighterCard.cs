namespace SpiltInk;

/// <summary>A player with his hero as he is dressed, his league, name, power and points.</summary>
public class FighterCard : Component
{
    [Scene] readonly OstSimple hero = null!;
    [Scene] readonly FigureAnimation figure = null!;
    [Scene] readonly Image imgTier = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Text txtPower = null!;
    [Scene] readonly Text txtPoints = null!;

    public Color PowerColor { set => txtPower.Color = value; }

    public void Dress(int costume, int weapon, int awake)
    {
        hero.ClothesSet(costume);
        hero.WeaponSet(weapon);
        hero.AwakenEffectSet(awake);
        figure.SetAnimation(0, "idle", true);
    }

    /// <summary>Gives back what the hero wears.</summary>
    public void Undress() => hero.ClearResources();

    /// <summary>Writes on the card; without a league its emblem goes.</summary>
    public void Write(string name, BigInteger power, string points, int tier = IdPreset.None)
    {
        txtName.Value = name;
        txtPower.Value = Global.BigIntString1(power);
        txtPoints.Value = points;
        var emblem = tier > 0 ? Global.GetTierImage(tier) : null;
        imgTier.Object.SetActive(emblem != null);
        imgTier.Sprite = emblem;
    }
}
