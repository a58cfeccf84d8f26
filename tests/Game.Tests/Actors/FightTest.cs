/*
 * Sets up the smallest fight: a hero, a sandbag that records blows, and no monsters. The
 * constructor clears the static handlers and sets the mode before the hero is made, and Dispose
 * clears them again. Derived tests aim the hero at the bag, move time with Pass and read the
 * recorded hits.
 */
namespace SpiltInk.Tests;

/// <summary>Puts the hero on an empty field with a sandbag to hit.</summary>
public abstract class FightTest : HubTest
{
    protected FightTest()
    {
        CreatureHandler.ResetAll();
        DataHandler.SkillPlay = new cSkillPlay();
        BuffManager.Instance.Init();
        SetMode(BattleType.Stage);
        Ost = Heroes.Make();
        Bag = new SceneObject("bag").Add<Sandbag>();
    }

    protected Ostrel Ost { get; }

    protected Sandbag Bag { get; }

    public override void Dispose()
    {
        CreatureHandler.ResetAll();
        SetMode(BattleType.Stage);
        base.Dispose();
    }

    /// <summary>
    /// Sets all three fields at once, so that no change of mode is left pending between them.
    /// </summary>
    protected static void SetMode(BattleType mode) => BattleHandler.type = BattleHandler.TypeNow = BattleHandler.TypeChange = mode;

    protected static void Pass(float seconds)
    {
        // A hundred steps make a second; rounding saves a step that float error would cut off.
        for (var i = 0; i < (int)MathF.Round(seconds * 100); i++)
        {
            Engine.Step(0.01f);
        }
    }

    /// <summary>Remembers what hits it.</summary>
    protected sealed class Sandbag : Creature
    {
        /// <summary>
        /// Blows that count, in the order they landed, so Hits[^1] is the latest.
        /// </summary>
        public List<(BigInteger Damage, bool IsCritical, int Skill, int Comrade)> Hits { get; } = [];

        /// <summary>
        /// Kept apart from Hits because these blows are only shown and take no hit points.
        /// </summary>
        public List<(BigInteger Damage, bool IsCritical, int Skill)> ShownHits { get; } = [];

        /// <summary>
        /// Does not call the base method, so the bag loses no hit points and cannot fall under the
        /// blows.
        /// </summary>
        public override void Attacked(BigInteger damage, bool bcritical, int skillid, int comradeskill, BattleType battleType) =>
            Hits.Add((damage, bcritical, skillid, comradeskill));

        public override void FakeAttacked(BigInteger damage, bool bcritical, int skillid) => ShownHits.Add((damage, bcritical, skillid));
    }
}
