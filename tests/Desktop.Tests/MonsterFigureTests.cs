using Server.Tests;

namespace SpiltInk.Desktop.Tests;

/// <summary>The figures of everything that the server's tables send into a fight.</summary>
public sealed class MonsterFigureTests : IAsyncLifetime
{
    private readonly TestServer server = new();

    public Task InitializeAsync()
    {
        Engine.Reset();
        Scenes.StartEmpty();
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        return Task.CompletedTask;
    }

    public async Task DisposeAsync()
    {
        Engine.Reset();
        await server.DisposeAsync();
    }

    /// <summary>A missing figure is stood in for by another; one that doesn't recover shows only its first hit.</summary>
    [Fact]
    public async Task Every_enemy_has_a_figure_that_recovers_from_a_hit()
    {
        var tables = await (await server.LogIn()).Get<dSystemData>(UrlApi.System);
        string[] names = [.. tables.sysMonster!.Select(row => row.path), .. tables.sysComrade!.Select(row => $"soul-{row.path}")];
        Assert.Equal(95, names.Length);
        Assert.Equal([], names.Select(FindFault).OfType<string>());
    }

    private static string? FindFault(string name)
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

        controller.SetInt("AnimNum", 1);
        if (controller.GetInt("AnimNum") != 1)
        {
            return $"{name} can't be hurt";
        }

        for (var i = 0; i < 20; i++)
        {
            Engine.Step(0.02f);
        }

        return controller.GetInt("AnimNum") == 0 ? null : $"{name} stays hurt";
    }

    private sealed class Hurt : Component
    {
        public FigureController? Figure { get; set; }

        public void ChangeAnimState(int state) => Figure!.SetInt("AnimNum", state);
    }
}
