using System.Reflection;

namespace SpiltInk.Tests;

/// <summary>A battle without screens or actors, on a road of stages, that remembers what is reported of it.</summary>
public abstract class BattleTest : HubTest
{
    protected BattleTest()
    {
        Assembly.Load("Game");
        GameScenes.Use();
        DataHandler.SkillPlay = new cSkillPlay();
        DataHandler.InitDataHandler();
        DataHandler.Const.maxStage = 20;
        BuffManager.Instance.Init();
        SceneFiles.Build("ground", null);
        Battle = Scenes.Find<BattleHandler>()!;
        new SceneObject("reports").Add<Dungeons>().Log = Reports;
        new SceneObject("reports").Add<Themes>().Log = Reports;
        new SceneObject("reports").Add<Duels>().Log = Reports;
        Enter(BattleType.Stage, 0);
        BattleHandler.biFriendlyDamage = BattleHandler.biEnemyDamage = 0;
    }

    protected BattleHandler Battle { get; }

    /// <summary>What the battle told the screens that report its result.</summary>
    protected List<string> Reports { get; } = [];

    public override void Dispose()
    {
        Enter(BattleType.Stage, 0);
        CreatureHandler.ResetAll();
        base.Dispose();
    }

    /// <summary>Puts a mode in force as its transition does.</summary>
    protected static void Enter(BattleType mode, float seconds)
    {
        // Setting the three together leaves no change pending; a test that wants a transition has
        // to ask Battle for one.
        BattleHandler.type = BattleHandler.TypeNow = BattleHandler.TypeChange = mode;
        BattleHandler.SetBattleTime(seconds, false);
    }

    protected static void RunClock(float seconds)
    {
        // Ticks the battle clock alone, without stepping the engine. The margin of 0.001 prevents
        // an extra tick when the added steps come out just below the wanted time through rounding.
        for (var passed = 0f; passed < seconds - 0.001f; passed += Time.FixedStep)
        {
            BattleHandler.ControlBattleTime();
        }
    }

    sealed class Dungeons : DungeonManager
    {
        public List<string> Log { get; set; } = [];

        public override void FinishTower(bool bwin) => Log.Add($"tower {bwin}");

        public override void FinishGoldDg(bool bwin) => Log.Add($"gold {bwin}");

        public override void FinishDiaDg(float fdec) => Log.Add($"dia {fdec}");

        public override void FinishEquipDg(int istagewin) => Log.Add($"equip {istagewin}");

        public override void FinishSoulDg(bool bclear, int ileftcnt) => Log.Add($"soul {bclear} {ileftcnt}");

        public override void FinishProteinDg(int diffindex, int irate, BigInteger sumvalue, BigInteger bestvalue) =>
            Log.Add($"protein {diffindex} {irate} {sumvalue} {bestvalue}");

        public override void FinishRelicDg(bool bwin, float fdec) => Log.Add($"relic {bwin} {fdec}");
    }

    sealed class Themes : ThemeDgManager
    {
        public List<string> Log { get; set; } = [];

        public override void FinishBattle(bool bwin) => Log.Add($"theme {bwin}");
    }

    sealed class Duels : PvpManager
    {
        public List<string> Log { get; set; } = [];

        public override void FinishBattle(eBattleResult result, BigInteger mydam, BigInteger enemydam, int myrate) => Log.Add($"duel {result} {myrate}");
    }
}
