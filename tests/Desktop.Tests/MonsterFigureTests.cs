/*
 * Checks that the figures named by the monster and comrade tables exist, have the needed bones and
 * come out of the hurt state by themselves. The constructor prepares an empty scene and opens the
 * figures, which must happen before FindFault can build a skeleton. FindFault gives null for a
 * good figure and a sentence for a bad one. Dispose resets the engine, so nothing is left for the
 * next test.
 */
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <summary>The figures of everything that the server's tables send into a fight.</summary>
public sealed class MonsterFigureTests : IDisposable
{
    public MonsterFigureTests()
    {
        Engine.Reset();
        Scenes.StartEmpty();
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
    }

    public void Dispose() => Engine.Reset();

    /// <summary>A missing figure is stood in for by another; one that doesn't recover shows only its first hit.</summary>
    [Fact]
    public void Every_enemy_has_a_figure_that_recovers_from_a_hit()
    {
        var tables = GameServer.MakeTables();
        string[] names = [.. tables.sysMonster!.Select(row => row.path), .. tables.sysComrade!.Select(row => $"soul-{row.path}")];
        // Without the number, empty tables would pass the test.
        Assert.Equal(95, names.Length);
        // Nulls are dropped by OfType, so a failure lists the faults of all figures at once.
        Assert.Equal([], names.Select(FindFault).OfType<string>());
    }

    static string? FindFault(string name)
    {
        if (!Assets.Has<Figure>(name))
        {
            return $"there is no figure {name}";
        }

        var skeleton = new SceneObject(name).Add<Skeleton>();
        skeleton.Source = name;
        var controller = skeleton.Object.Add<FigureController>();
        skeleton.Object.Add<Hurt>().Figure = controller;
        foreach (var bone in new[] { "damage", "hpbar" })
        {
            if (!skeleton.TryGetBone(bone, out _))
            {
                return $"{name} has no bone {bone}";
            }
        }

        // Reading the value back shows whether the figure accepts the hurt state at all.
        controller.SetInt("AnimNum", 1);
        if (controller.GetInt("AnimNum") != 1)
        {
            return $"{name} can't be hurt";
        }

        // 20 steps of 0.02 seconds give the figure 0.4 seconds to return to 0.
        for (var i = 0; i < 20; i++)
        {
            Engine.Step(0.02f);
        }

        return controller.GetInt("AnimNum") == 0 ? null : $"{name} stays hurt";
    }

    sealed class Hurt : Component
    {
        /// <summary>
        /// Has to be set before ChangeAnimState runs, which passes the new state straight on to it.
        /// </summary>
        public FigureController? Figure { get; set; }

        public void ChangeAnimState(int state) => Figure!.SetInt("AnimNum", state);
    }
}
