namespace SpiltInk;

/// <summary>The voices.</summary>
public class VoiceManager : Singleton<VoiceManager>
{
    /// <summary>The costume in which another voice is heard.</summary>
    const int OtherVoice = IdPreset.Costume + 30;

    [Scene] readonly AudioSource[] VoicePlayerList = null!;

    /// <summary>At so many blows the hero shouts once.</summary>
    const int BlowsToShout = 3;

    bool voiceOnOff;
    int blows;

    public void VoiceStart() => voiceOnOff = SoundPool.IsAwake && Storage.Saves.Get(Global.SAVE_CharVoice, true);

    public void VoiceStop()
    {
        voiceOnOff = false;
        Array.ForEach(VoicePlayerList, static source => source.Stop());
    }

    public void VoicePunchStart() => Shout(DataHandler.CurCostumeView() == OtherVoice ? "VoiceFemalePunch" : "VoicePunch");

    public void VoiceKickStart() => Shout(DataHandler.CurCostumeView() == OtherVoice ? "VoiceFemaleKick" : "VoiceKick");

    public void VoiceFemalePunchStart() => VoicePlay("VoiceFemalePunch");

    public void VoiceFemaleKickStart() => VoicePlay("VoiceFemaleKick");

    public void VoiceDragonPunchStart() => VoicePlay("VoiceDragonPunch");

    public void VoiceLightningBallStart() => VoicePlay("VoiceLightningBall");

    public void VoiceRoadRollerStart() => VoicePlay("VoiceRoadRoller");

    public void VoiceKamehameStart() => VoicePlay("VoiceKamehame");

    public void VoiceGodFingerStart() => VoicePlay("VoiceGodFinger");

    public void VoiceBossSuccessStart() => VoicePlay("VoiceBossSuccess");

    public void VoiceFailStart() => VoicePlay("VoiceFail");

    public void VoiceVelmoraStart() => VoicePlay("VoiceVelmora");

    protected override void Started() => VoiceStart();

    void Shout(string clip)
    {
        if (voiceOnOff && blows++ % BlowsToShout == 0)
        {
            VoicePlay(clip);
        }
    }

    void VoicePlay(string clip)
    {
        if (voiceOnOff)
        {
            SoundPool.Play(VoicePlayerList, clip);
        }
    }
}
