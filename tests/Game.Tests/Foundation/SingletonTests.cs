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

    [Fact]
    public void A_lasting_manager_is_made_once_and_outlives_its_scene()
    {
        Assert.True(Warden.IsNull());
        var warden = Warden.Instance;
        Scenes.StartEmpty();
        Assert.Same(warden, Warden.Instance);
        Warden.RemoveInstance();
        Assert.False(Warden.IsNull());
        Assert.Same(warden, Warden.Instance);
    }

    sealed class Keeper : Singleton<Keeper>;

    sealed class Warden : LastingSingleton<Warden>;
}
