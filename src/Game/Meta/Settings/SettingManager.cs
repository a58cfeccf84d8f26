namespace SpiltInk;

/// <summary>The settings. This file holds the two volumes; the sliders count in decibels, and their lowest place is silence.</summary>
public partial class SettingManager : Singleton<SettingManager>
{
    [Scene] readonly Slider sdBackgroundSound = null!;
    [Scene] readonly Slider sdEffectSound = null!;
    [Scene] readonly Text txtBackgroundSoundValue = null!;
    [Scene] readonly Text txtEffectSoundValue = null!;

    /// <summary>Shown instead of the number while nothing is to be heard.</summary>
    [Scene] readonly SceneObject goBackgroundSoundZero = null!;
    [Scene] readonly SceneObject goEffectSoundZero = null!;

    public void Init()
    {
        sdBackgroundSound.SetWithoutEvent(Storage.Saves.Get(Global.SAVE_BGMSound, 0f));
        sdEffectSound.SetWithoutEvent(Storage.Saves.Get(Global.SAVE_EffectSound, 0f));
        ApplyOptions();
        SoundSetting();
        ShowLanguage();
        ShowAccount();
    }

    /// <summary>Follows the sliders.</summary>
    public void SoundSetting()
    {
        ShowVolume(sdBackgroundSound, txtBackgroundSoundValue, goBackgroundSoundZero);
        ShowVolume(sdEffectSound, txtEffectSoundValue, goEffectSoundZero);
        ReloadSoundVolume();
        Storage.Saves.Set(Global.SAVE_BGMSound, sdBackgroundSound.Value);
        Storage.Saves.Set(Global.SAVE_EffectSound, sdEffectSound.Value);
        SfxManager.Instance.SfxStart();
        BgmManager.Instance.BGMStart();
    }

    /// <summary>Sets the mixer anew after the sound device changed.</summary>
    public void ReloadSoundVolume() => SoundPool.SetVolumes(sdBackgroundSound.Value, sdEffectSound.Value);

    static void ShowVolume(Slider slider, Text number, SceneObject silence)
    {
        var isSilent = slider.Value <= slider.Min;
        silence.SetActive(isSilent);
        number.Object.SetActive(!isSilent);
        number.Value = $"{MathF.Round((slider.Value - slider.Min) / (slider.Max - slider.Min) * 100)}";
    }
}
