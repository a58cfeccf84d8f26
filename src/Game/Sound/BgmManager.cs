namespace SpiltInk;

/// <summary>The music. Its object carries the one source that plays it.</summary>
public class BgmManager : Singleton<BgmManager>
{
    const string Road = "AreaBGM";

    bool bgmOnOff;

    /// <summary>Where the road's music was left: it goes on there, or its beginning would be heard most.</summary>
    float roadPosition;

    AudioSource Player => Get<AudioSource>()!;

    public void AreaBGMStart()
    {
        BGMPlay(Road);
        StartOthers();
    }

    public void AreaBossBGMStart() => BGMPlay("AreaBossBGM");

    /// <summary>The dungeon screen is quiet but for its music.</summary>
    public void DungeonBGMStart()
    {
        BGMPlay("DungeonBGM");
        SfxManager.Present?.SfxStop();
        VoiceManager.Present?.VoiceStop();
        ComradeSfxManager.Present?.SfxStop();
    }

    public void DungeonBattleBGMStart()
    {
        BGMPlay("DungeonBattleBGM");
        StartOthers();
    }

    public void RaidBGMStart() => BGMPlay("RaidBGM");

    public void PvpBGMStart() => BGMPlay("PvPBGM");

    /// <summary>Follows the stored volume: plays on, or falls silent.</summary>
    public void BGMStart()
    {
        bgmOnOff = SoundPool.IsOn(Global.SAVE_BGMSound);
        if (!bgmOnOff)
        {
            Stop();
        }
        else if (!Player.IsPlaying)
        {
            Play();
        }
    }

    public void BGMStop()
    {
        bgmOnOff = false;
        Stop();
    }

    protected override void Started()
    {
        bgmOnOff = SoundPool.IsOn(Global.SAVE_BGMSound);
        TitleMusic.End();
        AreaBGMStart();
    }

    static void StartOthers()
    {
        SfxManager.Present?.SfxStart();
        VoiceManager.Present?.VoiceStart();
        ComradeSfxManager.Present?.SfxStart();
    }

    /// <summary>The music that plays already goes on undisturbed.</summary>
    void BGMPlay(string name)
    {
        var clip = Assets.Get<SoundClip>(name);
        if (Player.Clip != clip)
        {
            Stop();
            Player.Clip = clip;
            if (bgmOnOff)
            {
                Play();
            }
        }
    }

    void Play() => Player.Play(Player.Clip?.Name == Road ? roadPosition : 0);

    void Stop()
    {
        if (Player.IsPlaying && Player.Clip?.Name == Road)
        {
            roadPosition = Player.Position;
        }
        Player.Stop();
    }
}
