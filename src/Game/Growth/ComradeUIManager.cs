namespace SpiltInk;

/// <summary>Companions: their list, the party and its presets.</summary>
public class ComradeUIManager : Singleton<ComradeUIManager>
{
    public void MainUIInit()
    {
    }

    public void SetComradeItem()
    {
    }

    /// <summary>Shows which places of the party are open.</summary>
    public void SetComradeOpen()
    {
    }

    public void OnOpenComrade()
    {
    }

    public void ComradeOff()
    {
    }

    public void SetBadge()
    {
    }

    public void OnBadge()
    {
    }

    public void OffBadge()
    {
    }

    public void FlagUpdateComrade(bool bnewcomrade)
    {
    }

    public void SortComradeList(bool sortBtnDown)
    {
    }

    public void SetSelectedComradeItemReinBtn()
    {
    }

    public void OnOffMainPreset(bool onoff)
    {
    }

    /// <summary>Puts a preset into the battle without choosing it for good.</summary>
    public void ChangeMainPresetSettingOnly(int index, bool bchage)
    {
    }
}
