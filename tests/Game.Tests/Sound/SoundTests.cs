namespace SpiltInk.Tests;

public sealed class SoundTests : HubTest
{
    readonly Clips clips = new("AreaBGM", "AreaBossBGM", "DungeonBGM", "BtnAllSFX", "PunchSFX", "FeverAttackSFX", "RewardFailSFX", "VoicePunch", "VoiceFemalePunch", "GuitarManBGM", "PigeonBGM", "WendrakeBGM");

    public SoundTests()
    {
        GameScenes.Use();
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
        Assert.Empty(Heard());

        SfxManager.Instance.SetReady();
        SfxManager.Instance.BtnAllSFXStart();
        SfxManager.Instance.BtnAllSFXStart();
        for (var i = 0; i < 20; i++)
        {
            SfxManager.Instance.PunchSFXStart();
        }
        Assert.Equal(["BtnAllSFX", .. Enumerable.Repeat("PunchSFX", 12)], Heard());
    }

    [Fact]
    public void TheLowestVolumeIsSilence()
    {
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
        Assert.Equal(["GuitarManBGM", "PunchSFX", "VoicePunch"], Heard().Order());

        BgmManager.Instance.DungeonBGMStart();
        VoiceManager.Instance.VoicePunchStart();
        SfxManager.Instance.PunchSFXStart();
        Assert.Empty(Heard());
        Assert.Equal("DungeonBGM", Music.Clip?.Name);

        // This screen has buttons, too, and tells what a run has brought.
        SfxManager.Instance.BtnAllSFXStart();
        SfxManager.Instance.RewardFailSFXStart();
        Assert.Equal(["BtnAllSFX", "RewardFailSFX"], Heard());

        BgmManager.Instance.DungeonBattleBGMStart();
        SfxManager.Instance.PunchSFXStart();
        Assert.Equal(["BtnAllSFX", "GuitarManBGM", "PunchSFX", "RewardFailSFX"], Heard().Order());
    }

    [Fact]
    public void FeverTapsAreNotDoubledAndOneCostumeHasAVoiceOfItsOwn()
    {
        Engine.Step(0.1f);
        SfxManager.Instance.SetReady();
        SfxManager.Instance.FeverAttackSFXStart();
        SfxManager.Instance.FeverAttackSFXStart();
        Assert.Equal(["FeverAttackSFX"], Heard());
        SfxManager.Instance.FeverSFXStop();
        Assert.Empty(Heard());

        DataHandler.PlayData.costumeView = 320030;
        VoiceManager.Instance.VoicePunchStart();
        DataHandler.PlayData.costumeView = 320031;
        VoiceManager.Instance.VoicePunchStart();
        VoiceManager.Instance.VoicePunchStart();
        Assert.Equal(["VoiceFemalePunch"], Heard());
        VoiceManager.Instance.VoicePunchStart();
        Assert.Equal(["VoiceFemalePunch", "VoicePunch"], Heard());
    }

    [Fact]
    public void TheRoadsMusicGoesOnAfterABossWhereItStopped()
    {
        Engine.Step(0.1f);
        Engine.Step(0.6f);
        BgmManager.Instance.AreaBossBGMStart();
        Engine.Step(0.3f);
        Assert.Equal(("AreaBossBGM", 0.3f), (Music.Clip?.Name, MathF.Round(Music.Position, 3)));
        BgmManager.Instance.AreaBGMStart();
        Engine.Step(0.1f);
        BgmManager.Instance.BGMStop();
        BgmManager.Instance.BGMStart();
        Assert.Equal(("AreaBGM", 0.7f), (Music.Clip?.Name, MathF.Round(Music.Position, 3)));
    }

    [Fact]
    public void FriendsPlayOneTuneAtATime()
    {
        ComradeSfxManager.Instance.GuitarManBGMStart();
        ComradeSfxManager.Instance.PigeonBGMStart();
        Assert.Equal(["GuitarManBGM"], Heard());
        ComradeSfxManager.Instance.GuitarManBGMStop();
        Assert.Equal(["PigeonBGM"], Heard());
    }

    [Theory]
    [InlineData("f027", "GuitarManBGM")]
    [InlineData("f046", "PigeonBGM")]
    [InlineData("f053", "WendrakeBGM")]
    public void AMusiciansTuneComesAndGoesWithHim(string path, string tune)
    {
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        PictureTables.Provide();
        var friend = Global.GetComradeSTO(path)!.Object.Copy();
        friend.SetActive(true);
        Engine.Step(0.1f);
        Assert.Equal([tune], Heard());
        friend.SetActive(false);
        Assert.Empty(Heard());
    }

    /// <summary>Everything that plays, but for the music.</summary>
    static IEnumerable<string> Heard() => Clips.Heard().Where(clip => clip != Music.Clip?.Name);
}
