namespace SpiltInk;

/// <summary>Settings: sound, display and language.</summary>
public partial class SettingManager : Singleton<SettingManager>
{
    public void Init()
    {
    }

    public void SoundSetting()
    {
    }

    /// <summary>Sets the mixer anew after the sound device changed.</summary>
    public void ReloadSoundVolume()
    {
    }

    public void CharVoiceSet(bool onoff)
    {
    }

    public void DamageTextShowSet(bool onoff)
    {
    }

    public void ChatUITextShowSet(bool onoff)
    {
    }

    public void LowSystemModeSet(bool onoff)
    {
    }

    public void OpenLanguageChangePopup()
    {
    }

    public void SelectLanguage(int num)
    {
    }

    public void CloseLanguageChangePopup()
    {
    }

    public void OpenLanguageChangeRecheckPopup()
    {
    }

    public void CloseLanguageChangeRecheckPopup()
    {
    }

    public void ChangeLanguage()
    {
    }
}
