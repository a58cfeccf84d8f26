using System.Reflection;

namespace SpiltInk.Tests;

/// <summary>Makes the hero as the game's scenes have him, with his clips and helpers.</summary>
internal static class Heroes
{
    static Heroes()
    {
        Assembly.Load("Game");
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        GameScenes.Use();
    }

    public static Ostrel Make()
    {
        var place = new SceneObject("heroes");
        SceneFiles.Build("gallery-fight", place);
        place.GetBelow<FightGallery>()!.Enabled = false;
        var hero = place.GetBelow<Ostrel>()!;
        hero.team = eTeam.Friendly;
        return hero;
    }
}
