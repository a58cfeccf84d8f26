namespace SpiltInk.Tests;

/// <summary>Gives each test an engine without memory and an empty scene.</summary>
public abstract class GameTest : IDisposable
{
    protected GameTest()
    {
        Engine.Reset();
        Scenes.StartEmpty();
    }

    public virtual void Dispose()
    {
        Engine.Reset();
        GC.SuppressFinalize(this);
    }
}
