/*
 * Checks the rules shared by creatures on a bare Creature without hero or battle: the share of hit
 * points left, when one counts as dead, and how a bone's place is found. Each test sets the fields
 * it needs directly and asks the creature at once, so no engine step is run.
 */
namespace SpiltInk.Tests;

public class CreatureTests : GameTest
{
    readonly Creature creature;

    public CreatureTests() => creature = new SceneObject().Add<Creature>();

    /// <summary>
    /// The share is cut down to steps of 0.00001: 999999 of 1000000 gives 0.99999, and 1 of 1000000
    /// gives 0. A maximum of zero yields 1 instead of a division by zero.
    /// </summary>
    [Theory]
    [InlineData(999999, 1000000, 0.99999f)]
    [InlineData(1, 1000000, 0)]
    [InlineData(7, 7, 1)]
    [InlineData(0, 0, 1)]
    public void HitPointsAreSharedOutInSmallSteps(int left, int full, float share)
    {
        (creature.healthPoint, creature.maxHealthPoint) = (left, full);
        Assert.Equal(share, creature.GetHp());
    }

    [Theory]
    [InlineData(BattleType.Stage, true)]
    [InlineData(BattleType.PVEBattle, false)]
    public void NobodyFallsInARaidsFight(BattleType mode, bool falls)
    {
        (creature.healthPoint, creature.bDead) = (10, false);
        // 25 damage against 10 hit points must stop at 0 and not go to -15.
        creature.Attacked(25, false, 0, 0, mode);
        Assert.Equal((0, falls), (creature.healthPoint, creature.IsDead()));
    }

    [Fact]
    public void HiddenCreatureCountsAsDead()
    {
        creature.bDead = false;
        Assert.False(creature.IsDead());
        // Only the object is hidden here; bDead is still false.
        creature.Object.SetActive(false);
        Assert.True(creature.IsDead());
    }

    [Fact]
    public void MissingBoneIsToldApartFromOneAtTheOrigin()
    {
        // Without a skeleton the answer is a failed flag, the same as for an unknown bone later
        // on.
        Assert.False(creature.GetBoneWorldPosByBoneName("damage").onSucces);
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        creature.skeleton = creature.Object.Add<Skeleton>();
        creature.skeleton.Source = "m001";
        creature.Object.Position = new Vector3(3, 16.5f, 2);
        Assert.False(creature.GetBoneWorldPosByBoneName("horn").onSucces);

        var (isFound, place) = creature.GetBoneWorldPosByBoneName("damage");
        Assert.True(isFound);
        // The bone lies 145 figure units up; at a scale of 0.0082 that is 1.189, added to the
        // creature's height of 16.5.
        Assert.Equal(new Vector3(3, 16.5f + 145 * 0.0082f, 2), place);
    }
}
