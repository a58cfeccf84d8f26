namespace SpiltInk;

/// <summary>The card of a weapon.</summary>
public class OstrelWeaponUIItem : ListCell
{
    public void PointClickWeaponReinBtn()
    {
    }
}
