namespace SpiltInk;

/// <summary>Draws of weapons, costumes, relics and companions.</summary>
public class GachaUIManager : Singleton<GachaUIManager>
{
    /// <summary>Off until draws bring something: the player can't open their screen before.</summary>
    public bool HasDraws { get; set; }

    public void Init()
    {
    }

    public void SetBadge()
    {
    }

    public void OnBadge()
    {
    }

    public void SetGachaLevel()
    {
    }

    public void SetGachaButtonOpen()
    {
    }

    public void OpenMainGachaGroup()
    {
    }

    public void TouchDirectingGacha()
    {
    }

    public void CheckGachaLevel()
    {
    }

    public void TutorialFirstGacha()
    {
    }

    /// <summary>Draws for a watched video.</summary>
    public void GachaWeaponAds() => MainUIManager.NotOpenYet();

    public void GachaCostumeAds() => MainUIManager.NotOpenYet();

    public void GachaRelicAds() => MainUIManager.NotOpenYet();

    public void GachaComradeAds() => MainUIManager.NotOpenYet();
}
