/*
 * Plays the sound managers of the "sound" scene with clips made for the test and checks what can
 * be heard. Music is looked at through its own AudioSource, and Heard leaves its clip out, so
 * effects and voices can be compared alone. Effects need SfxManager.SetReady first, which is why
 * the tests take one engine step and then call it.
 */
namespace SpiltInk.Tests;

public sealed class SoundTests : HubTest
{
    readonly Clips clips = new("AreaBGM", "DungeonBGM", "BtnAllSFX", "PunchSFX", "FeverAttackSFX", "VoicePunch", "VoiceFemalePunch", "GuitarManBGM", "PigeonBGM");

    public SoundTests()
    {
        // Build reads from this folder, so it has to be set first.
        SceneFiles.Folder = Path.Combine(Tools.FindRoot(), "content", "scenes");
        SceneFiles.Build("sound", null);
    }

    static AudioSource Music => BgmManager.Instance.Get<AudioSource>()!;

    public override void Dispose()
    {
        clips.Dispose();
        base.Dispose();
    }

    [Fact]
    public void EffectsWaitUntilTheGameIsReady()
    {
        Engine.Step(0.1f);
        SfxManager.Instance.BtnAllSFXStart();
        SfxManager.Instance.PunchSFXStart();
        // Effects asked for too early are dropped.
        Assert.Empty(Heard());

        SfxManager.Instance.SetReady();
        SfxManager.Instance.BtnAllSFXStart();
        SfxManager.Instance.BtnAllSFXStart();
        for (var i = 0; i < 20; i++)
        {
            SfxManager.Instance.PunchSFXStart();
        }
        // Two presses of the button are heard as one, while of 20 punches 12 sound together at
        // most.
        Assert.Equal(["BtnAllSFX", .. Enumerable.Repeat("PunchSFX", 12)], Heard());
    }

    [Fact]
    public void TheLowestVolumeIsSilence()
    {
        // Both volumes are set before the first step, so the music starts under them: its clip is
        // chosen but does not play. One step up, at -39, BGMStart makes it sound.
        Storage.Saves.Set(Global.SAVE_BGMSound, -40f);
        Storage.Saves.Set(Global.SAVE_EffectSound, -40f);
        Engine.Step(0.1f);
        SfxManager.Instance.SetReady();
        SfxManager.Instance.PunchSFXStart();
        Assert.Equal(("AreaBGM", false), (Music.Clip?.Name, Music.IsPlaying));
        Assert.Empty(Heard());

        Storage.Saves.Set(Global.SAVE_BGMSound, -39f);
        BgmManager.Instance.BGMStart();
        Assert.True(Music.IsPlaying);
    }

    [Fact]
    public void TheDungeonScreenSilencesAllButItsMusicUntilAFightBegins()
    {
        Engine.Step(0.1f);
        SfxManager.Instance.SetReady();
        ComradeSfxManager.Instance.GuitarManBGMStart();
        ComradeSfxManager.Instance.PigeonBGMStart();
        ComradeSfxManager.Instance.PigeonBGMStop();
        VoiceManager.Instance.VoicePunchStart();
        SfxManager.Instance.PunchSFXStart();
        // Sorted, because only what is heard matters here, not in which order. The pigeon's music
        // was stopped again and must be missing.
        Assert.Equal(["GuitarManBGM", "PunchSFX", "VoicePunch"], Heard().Order());

        BgmManager.Instance.DungeonBGMStart();
        VoiceManager.Instance.VoicePunchStart();
        SfxManager.Instance.PunchSFXStart();
        // The dungeon's music stops what was playing and also holds back what is started after it.
        Assert.Empty(Heard());
        Assert.Equal("DungeonBGM", Music.Clip?.Name);

        BgmManager.Instance.DungeonBattleBGMStart();
        SfxManager.Instance.PunchSFXStart();
        // The guitar man comes back without being started again, but the voice from before does
        // not.
        Assert.Equal(["GuitarManBGM", "PunchSFX"], Heard().Order());
    }

    [Fact]
    public void FeverTapsAreNotDoubledAndOneCostumeHasAVoiceOfItsOwn()
    {
        Engine.Step(0.1f);
        SfxManager.Instance.SetReady();
        SfxManager.Instance.FeverAttackSFXStart();
        SfxManager.Instance.FeverAttackSFXStart();
        // Unlike punches, a second fever tap adds nothing while the first still sounds.
        Assert.Equal(["FeverAttackSFX"], Heard());
        SfxManager.Instance.FeverSFXStop();
        Assert.Empty(Heard());

        DataHandler.PlayData.costumeView = 320030;
        VoiceManager.Instance.VoicePunchStart();
        DataHandler.PlayData.costumeView = 320031;
        VoiceManager.Instance.VoicePunchStart();
        // Neighbouring costume ids give different voices, and starting the second does not cut off
        // the first.
        Assert.Equal(["VoiceFemalePunch", "VoicePunch"], Heard());
    }

    /// <summary>Everything that plays, but for the music.</summary>
    static IEnumerable<string> Heard() => Clips.Heard().Where(clip => clip != Music.Clip?.Name);
}
