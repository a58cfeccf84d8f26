namespace SpiltInk;

/// <summary>Four things that are on or off.</summary>
public partial class SettingManager
{
    /// <summary>What a weak machine draws of the window's lines and columns: about half of the points.</summary>
    const float LowSceneRednder = 0.7f;
    const float OriginalSceneRednder = 1;

    [Scene] readonly Toggle tgCharVoice = null!;
    [Scene] readonly Toggle tgDamageShow = null!;
    [Scene] readonly Toggle tgChatShow = null!;
    [Scene] readonly Toggle tgLowSystemMode = null!;

    public void CharVoiceSet(bool onoff)
    {
        Mixer.SetVolume("CharVoiceVolume", onoff ? 0 : Mixer.Silence);
        Storage.Saves.Set(Global.SAVE_CharVoice, onoff);
        VoiceManager.Instance.VoiceStart();
    }

    public void DamageTextShowSet(bool onoff)
    {
        BattleUIManager.Instance.SetDamageTextShow(onoff);
        Storage.Saves.Set(Global.SAVE_DamageShow, onoff);
    }

    public void ChatUITextShowSet(bool onoff)
    {
        ChatUIManager.Instance.MainChatUIShow(onoff);
        Storage.Saves.Set(Global.SAVE_ChatShow, onoff);
    }

    /// <summary>Draws coarser and leaves effects out; most of them ask for the stored value when they would play.</summary>
    public void LowSystemModeSet(bool onoff)
    {
        Renderer.Resolution = onoff ? LowSceneRednder : OriginalSceneRednder;
        Storage.Saves.Set(Global.SAVE_LowSystemMode, onoff);
        CreatureHandler.SetOstAwakenEffect(DataHandler.PlayData.awake);
    }

    /// <summary>Puts the stored options in force, as if the player had just chosen them.</summary>
    void ApplyOptions()
    {
        Apply(tgCharVoice, Global.SAVE_CharVoice, true, CharVoiceSet);
        Apply(tgDamageShow, Global.SAVE_DamageShow, true, DamageTextShowSet);
        Apply(tgChatShow, Global.SAVE_ChatShow, true, ChatUITextShowSet);
        Apply(tgLowSystemMode, Global.SAVE_LowSystemMode, false, LowSystemModeSet);
    }

    static void Apply(Toggle toggle, string key, bool usual, Action<bool> set)
    {
        var isOn = Storage.Saves.Get(key, usual);
        toggle.SetWithoutEvent(isOn);
        set(isOn);
    }
}
