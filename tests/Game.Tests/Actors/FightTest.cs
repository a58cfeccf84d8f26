using System.Reflection;

namespace SpiltInk.Tests;

/// <summary>Puts the hero on an empty field, with the clips he has in the game and a sandbag to hit.</summary>
public abstract class FightTest : HubTest
{
    private static bool isReady;

    protected FightTest()
    {
        if (!isReady)
        {
            isReady = true;
            Assembly.Load("Game");
            var content = Path.Combine(Tools.FindRoot(), "content");
            Figures.Open(Path.Combine(content, "figures"));
            SceneFiles.Folder = Path.Combine(content, "scenes");
        }

        DataHandler.SkillPlay = new cSkillPlay();
        BuffManager.Instance.Init();
        (BattleHandler.type, BattleHandler.TypeNow, BattleHandler.TypeChange) = (default, default, default);
        SceneFiles.Build("fight", null);
        Scenes.Find<FightGallery>()!.Enabled = false;
        Ost = Scenes.Find<Ostrel>()!;
        Ost.team = eTeam.Friendly;
        Bag = new SceneObject("bag").Add<Sandbag>();
    }

    protected Ostrel Ost { get; }

    protected Sandbag Bag { get; }

    public override void Dispose()
    {
        CreatureHandler.ResetAll();
        base.Dispose();
    }

    protected static void Pass(float seconds)
    {
        for (var passed = 0f; passed < seconds - 0.001f; passed += 0.01f)
        {
            Engine.Step(0.01f);
        }
    }

    /// <summary>Remembers what hits it.</summary>
    protected sealed class Sandbag : Creature
    {
        public List<(BigInteger Damage, bool IsCritical, int Skill, int Comrade)> Hits { get; } = [];

        public List<(BigInteger Damage, bool IsCritical, int Skill)> ShownHits { get; } = [];

        public override void Attacked(BigInteger damage, bool bcritical, int skillid, int comradeskill, BattleType battleType) =>
            Hits.Add((damage, bcritical, skillid, comradeskill));

        public override void FakeAttacked(BigInteger damage, bool bcritical, int skillid) => ShownHits.Add((damage, bcritical, skillid));
    }
}
