namespace SpiltInk;

/// <summary>The music. Its object carries the one source that plays it.</summary>
public class BgmManager : Singleton<BgmManager>
{
    bool bgmOnOff;

    AudioSource Player => Get<AudioSource>()!;

    public void AreaBGMStart()
    {
        BGMPlay("AreaBGM");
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
            Player.Stop();
        }
        else if (!Player.IsPlaying)
        {
            Player.Play();
        }
    }

    public void BGMStop()
    {
        bgmOnOff = false;
        Player.Stop();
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
            Player.Clip = clip;
            if (bgmOnOff)
            {
                Player.Play();
            }
        }
    }
}
