using System.Buffers.Binary;

namespace SpiltInk.Tests;

public sealed class SoundTests : HubTest
{
    readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;

    public SoundTests()
    {
        // Clips of one second.
        var wav = new byte[44 + 2000];
        BinaryPrimitives.WriteInt16LittleEndian(wav.AsSpan(22), 1);
        BinaryPrimitives.WriteInt32LittleEndian(wav.AsSpan(24), 1000);
        foreach (var clip in (string[])["AreaBGM", "DungeonBGM", "BtnAllSFX", "PunchSFX", "FeverAttackSFX", "VoicePunch", "VoiceFemalePunch", "GuitarManBGM", "PigeonBGM"])
        {
            File.WriteAllBytes(Path.Combine(folder, clip + ".wav"), wav);
        }
        Sounds.Open(folder);
        SceneFiles.Folder = Path.Combine(Tools.FindRoot(), "content", "scenes");
        SceneFiles.Build("sound", null);
    }

    static AudioSource Music => BgmManager.Instance.Get<AudioSource>()!;

    public override void Dispose()
    {
        Sounds.Open("");
        Directory.Delete(folder, true);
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

        BgmManager.Instance.DungeonBattleBGMStart();
        SfxManager.Instance.PunchSFXStart();
        Assert.Equal(["GuitarManBGM", "PunchSFX"], Heard().Order());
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
        Assert.Equal(["VoiceFemalePunch", "VoicePunch"], Heard());
    }

    /// <summary>Everything that plays, but for the music.</summary>
    static IEnumerable<string> Heard() =>
        Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<AudioSource>()).Where(source => source.IsPlaying && source != Music).Select(source => source.Clip!.Name);
}
