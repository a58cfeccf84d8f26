using Inkwell;

namespace Engine.Tests.Figures;

[Collection("engine")]
public sealed class ParticleSystemTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("effects").FullName;

    public ParticleSystemTests()
    {
        File.WriteAllText(Path.Combine(folder, "effects.xml"), """
            <effects>
              <effect name="burst"><emit sprite="none[x]" count="5" life="0.3"/></effect>
              <effect name="stream"><emit sprite="none[x]" rate="50" life="0.2"/></effect>
            </effects>
            """);
        Inkwell.Engine.Reset();
        Inkwell.Figures.Open(folder);
        Scenes.StartEmpty();
    }

    public void Dispose()
    {
        Inkwell.Engine.Reset();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void It_is_alive_until_the_last_particle_is_gone_and_may_be_played_again()
    {
        var thing = new SceneObject("thing");
        var burst = new ParticleSystem { Source = "burst" };
        thing.Add(burst);
        var child = new SceneObject("child");
        child.SetParent(thing);
        var stream = new ParticleSystem { Source = "stream" };
        child.Add(stream);
        Assert.False(burst.IsAlive());

        for (var round = 0; round < 2; round++)
        {
            burst.Play(withChildren: false);
            Inkwell.Engine.Step(0.25f);
            Assert.True(burst.IsAlive());
            Assert.False(stream.IsAlive());
            Inkwell.Engine.Step(0.1f);
            Assert.False(burst.IsAlive());
        }

        burst.Play();
        Inkwell.Engine.Step(1);
        Inkwell.Engine.Step(0.1f);
        Assert.True(burst.IsAlive());
        burst.Stop();
        Assert.True(burst.IsAlive());
        Inkwell.Engine.Step(0.3f);
        Assert.False(burst.IsAlive());
    }

    [Fact]
    public void Another_effect_ends_the_one_that_plays()
    {
        var system = new SceneObject().Add<ParticleSystem>();
        system.Source = "stream";
        system.Play();
        Inkwell.Engine.Step(0.1f);
        var errors = Log.Errors;
        system.Source = "burst";
        Inkwell.Engine.Step(0.1f);
        Assert.Equal(errors, Log.Errors);
        Assert.False(system.IsAlive());
    }
}
