namespace SpiltInk.Tests;

public sealed class SingletonTests : GameTest
{
    [Fact]
    public void The_manager_of_the_running_scene_answers()
    {
        var errors = Log.Errors;
        Assert.True(Keeper.IsNull());
        Assert.Null(Keeper.Present);
        Assert.Equal(errors, Log.Errors);
        Assert.Null(Keeper.Instance);
        Assert.Equal(errors + 1, Log.Errors);

        var first = new SceneObject().Add<Keeper>();
        Assert.Same(first, Keeper.Instance);

        Scenes.StartEmpty();
        Assert.True(Keeper.IsNull());
        var second = new SceneObject().Add<Keeper>();
        Assert.Same(second, Keeper.Present);
    }

    sealed class Keeper : Singleton<Keeper>;
}
