namespace SpiltInk.Tests;

public sealed class ObjectPoolTests : GameTest
{
    readonly ObjectPool<DayOfWeek> pool = new();

    public ObjectPoolTests()
    {
        pool.InitPool();
        var spark = new SceneObject("Spark");
        var smoke = new SceneObject("Smoke");
        pool.PoolReady(DayOfWeek.Monday, spark);
        pool.PoolReady(DayOfWeek.Monday, spark);
        pool.PoolReady(DayOfWeek.Friday, smoke);
    }

    [Fact]
    public void Names_are_numbered_over_the_whole_pool()
    {
        Assert.Equal(["Spark_000", "Spark_001", "Smoke_002"], pool.PoolList.Select(thing => thing.Name));
        Assert.All(pool.PoolList, thing => Assert.Same(pool.PoolParent, thing.Parent));
    }

    [Fact]
    public void An_object_is_free_until_it_is_active_and_again_when_switched_off()
    {
        var place = new Vector3(1, 2, 3);
        var waiting = pool.ObjectPop(DayOfWeek.Monday, place, Vector3.Zero, false);
        var first = pool.ObjectPop(DayOfWeek.Monday, place, Vector3.Zero, true);
        var second = pool.ObjectPop(DayOfWeek.Monday, place, Vector3.Zero, true);
        Assert.Same(waiting, first);
        Assert.Equal(place, first!.Position);
        Assert.Equal("Spark_001", second!.Name);
        Assert.Null(pool.ObjectPop(DayOfWeek.Monday, place, Vector3.Zero, true));
        Assert.Null(pool.ObjectPop(DayOfWeek.Sunday, place, Vector3.Zero, true));

        first.SetActive(false);
        Assert.Same(first, pool.ObjectPop("Spark_000", true));
        Assert.Equal("Smoke_002", pool.ObjectPop(place, Vector3.Zero, true)!.Name);
    }

    [Fact]
    public void A_pool_made_ready_again_after_its_scene_is_gone_shows_its_objects()
    {
        Scenes.StartEmpty();
        pool.InitPool();
        pool.PoolReady(DayOfWeek.Monday, new SceneObject("Spark"));
        Assert.True(pool.ObjectPop(DayOfWeek.Monday, Vector3.Zero, Vector3.Zero, true)!.ActiveInScene);
    }
}
