namespace SpiltInk;

/// <summary>The side panel of rewards for videos: buffs, the gold box and free draws.</summary>
public partial class SubUIManager : Singleton<SubUIManager>
{
    public void Init()
    {
    }

    public void CheckBuffOpen()
    {
    }

    /// <summary>The panel's work of every second.</summary>
    public void CheckTime()
    {
    }

    public void OpenBuff()
    {
    }

    public void CloseBuff()
    {
    }

    public void BtnBuffAtkAds()
    {
    }

    public void BtnBuffGoldAds()
    {
    }

    public void BtnBuffCrtPowAds()
    {
    }

    /// <summary>A monster of the stage road has died: a gold box may be offered.</summary>
    public void CheckGoldBox()
    {
    }

    public void OpenGoldBox()
    {
    }

    public void CloseGoldBox()
    {
    }

    public void BtnGoldBox()
    {
    }

    public void BtnGoldBoxAds()
    {
    }

    public void SetGachaBtn()
    {
    }

    public void BtnGachaWeaponAds()
    {
    }

    public void BtnGachaCostumeAds()
    {
    }

    public void BtnGachaRelicAds()
    {
    }

    public void BtnGachaComradeAds()
    {
    }

    public bool CheckBackBtn() => false;

    public bool ActiveSelf() => false;
}
