/*
 * Answers the calls for companions' sounds and tunes with empty methods, so each returns at once,
 * plays nothing and keeps no state.
 */
namespace SpiltInk;

/// <summary>The companions' sounds and tunes.</summary>
public class ComradeSfxManager : Singleton<ComradeSfxManager>
{
    public void StillSFXStart()
    {
    }

    public void GunSFXStart()
    {
    }

    public void LightSFXStart()
    {
    }

    public void HeavySFXStart()
    {
    }

    public void TabriskSFXStart()
    {
    }

    public void AwakeSFXStart()
    {
    }

    public void KestivarBGMStart()
    {
    }

    public void KestivarBGMStop()
    {
    }

    public void WendrakeBGMStart()
    {
    }

    public void WendrakeBGMStop()
    {
    }

    public void GuitarManBGMStart()
    {
    }

    public void GuitarManBGMStop()
    {
    }

    public void WagonWarBoyBGMStart()
    {
    }

    public void WagonWarBoyBGMStop()
    {
    }

    public void PigeonBGMStart()
    {
    }

    public void PigeonBGMStop()
    {
    }

    /// <summary>
    /// BgmManager calls this when area or dungeon battle music is started, and SfxStop when the
    /// dungeon screen goes quiet.
    /// </summary>
    public void SfxStart()
    {
    }

    public void SfxStop()
    {
    }
}
