using System.Reflection;

namespace SpiltInk.Tests;

/// <summary>The whole game scene but its root, so that nothing happens in it by itself.</summary>
static class BareGameScene
{
    public static void Build()
    {
        Assembly.Load("Game");
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        PictureTables.Provide();
        GameScenes.UseBare();
        SceneFiles.Build("game", null);
    }
}
