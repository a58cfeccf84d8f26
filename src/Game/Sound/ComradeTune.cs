namespace SpiltInk;

/// <summary>The tune of a companion who makes music: it begins with his first appearance and ends whenever he leaves.</summary>
public abstract class ComradeTune(Action<ComradeSfxManager> start, Action<ComradeSfxManager> stop) : Component
{
    protected override void Started()
    {
        if (ComradeSfxManager.Present is { } sounds)
        {
            start(sounds);
        }
    }

    protected override void Hidden()
    {
        if (ComradeSfxManager.Present is { } sounds)
        {
            stop(sounds);
        }
    }
}

/// <summary>The barrel organ of companion 340011.</summary>
public class F011() : ComradeTune(sounds => sounds.KestivarBGMStart(), sounds => sounds.KestivarBGMStop());

/// <summary>The fiddle of companion 340027.</summary>
public class F027() : ComradeTune(sounds => sounds.GuitarManBGMStart(), sounds => sounds.GuitarManBGMStop());

/// <summary>The rattling cart of companion 340028.</summary>
public class F028() : ComradeTune(sounds => sounds.WagonWarBoyBGMStart(), sounds => sounds.WagonWarBoyBGMStop());

/// <summary>The strutting of companion 340046 along his roof.</summary>
public class F046() : ComradeTune(sounds => sounds.PigeonBGMStart(), sounds => sounds.PigeonBGMStop());

/// <summary>The slow air of companion 340053.</summary>
public class F053() : ComradeTune(sounds => sounds.WendrakeBGMStart(), sounds => sounds.WendrakeBGMStop());
