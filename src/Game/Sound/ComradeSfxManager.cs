namespace SpiltInk;

/// <summary>The companions' sounds and tunes.</summary>
public class ComradeSfxManager : Singleton<ComradeSfxManager>
{
    [Scene] readonly AudioSource[] ComradeSFXPalyerList = null!;
    [Scene] readonly AudioSource KestivarBGM = null!;
    [Scene] readonly AudioSource WendrakeBGM = null!;
    [Scene] readonly AudioSource GuitarManBGM = null!;
    [Scene] readonly AudioSource WagonWarBoyBGM = null!;
    [Scene] readonly AudioSource PigeonBGM = null!;

    /// <summary>The tunes whose companions are there, also while nothing may be heard. The first one plays.</summary>
    readonly List<AudioSource> wanted = [];
    bool sfxOnOff = true;

    public void StillSFXStart() => ComradeSfxPlay("StillSFX");

    public void GunSFXStart() => ComradeSfxPlay("GunSFX");

    public void LightSFXStart() => ComradeSfxPlay("LightSFX");

    public void HeavySFXStart() => ComradeSfxPlay("HeavySFX");

    public void TabriskSFXStart() => ComradeSfxPlay("TabriskSFX");

    public void AwakeSFXStart() => ComradeSfxPlay("AwakeSFX", isTuned: true);

    public void KestivarBGMStart() => Start(KestivarBGM);

    public void KestivarBGMStop() => Stop(KestivarBGM);

    public void WendrakeBGMStart() => Start(WendrakeBGM);

    public void WendrakeBGMStop() => Stop(WendrakeBGM);

    public void GuitarManBGMStart() => Start(GuitarManBGM);

    public void GuitarManBGMStop() => Stop(GuitarManBGM);

    public void WagonWarBoyBGMStart() => Start(WagonWarBoyBGM);

    public void WagonWarBoyBGMStop() => Stop(WagonWarBoyBGM);

    public void PigeonBGMStart() => Start(PigeonBGM);

    public void PigeonBGMStop() => Stop(PigeonBGM);

    public void SfxStart()
    {
        sfxOnOff = SoundPool.IsAwake;
        PlayOn();
    }

    public void SfxStop()
    {
        sfxOnOff = false;
        wanted.ForEach(static tune => tune.Stop());
    }

    public void ComradeSfxPlay(string clip, bool isTuned = false)
    {
        if (sfxOnOff)
        {
            SoundPool.Play(ComradeSFXPalyerList, clip, isTuned);
        }
    }

    void Start(AudioSource tune)
    {
        if (!wanted.Contains(tune))
        {
            wanted.Add(tune);
        }
        PlayOn();
    }

    void Stop(AudioSource tune)
    {
        wanted.Remove(tune);
        tune.Stop();
        PlayOn();
    }

    void PlayOn()
    {
        if (sfxOnOff && wanted is [{ IsPlaying: false } tune, ..])
        {
            tune.Play();
        }
    }
}
