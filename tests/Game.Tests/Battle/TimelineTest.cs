namespace SpiltInk.Tests;

/// <summary>Plays transitions and results on the battle screen and tells when their steps came.</summary>
public abstract class TimelineTest : ScreenTest
{
    readonly FakeLink link = new();

    protected FakeServer Server => link.Server;

    protected TimelineTest()
    {
        DataHandler.InitDataHandler();
        DataHandler.Const.maxStage = 20;
        DataHandler.GoToStage(1, 3, 1, 2);
        link.Server.Reply(UrlApi.StageSave, new pStageClearReturn { playRecordDaily = new(), playRecordWeekly = new(), playRecordTotal = new() });
        Storage.Saves.Set(Global.SAVE_AutoBattle, true);
        Storage.Saves.Set(Global.SAVE_TutoFever, true);
        Screen.Init();
        Pass(1);
        Battle.iBattleCount = 1;
    }

    protected static BattleHandler Battle => BattleHandler.Instance;

    public override void Dispose()
    {
        CoverCamera.CoverReset();
        link.Dispose();
        base.Dispose();
    }

    /// <summary>Seconds until something holds.</summary>
    protected static float TimeUntil(Func<bool> holds)
    {
        for (var passed = 0f; passed < 20; passed += 0.01f)
        {
            if (holds())
            {
                return MathF.Round(passed, 2);
            }
            Pass(0.01f);
        }
        throw new TimeoutException("it never came to that");
    }

    /// <summary>The steps of everything that plays while so many seconds pass, each with its time in its own sequence.</summary>
    protected static List<string> StepsIn(float seconds)
    {
        Sequence.Trace = [];
        Pass(seconds);
        var steps = Sequence.Trace.ConvertAll(step => step.ToString());
        Sequence.Trace = null;
        return steps;
    }

    /// <summary>Puts a manager of the test's own in the place of the scene's.</summary>
    protected static T Replace<T, TManager>()
        where T : TManager, new()
        where TManager : Singleton<TManager>
    {
        Singleton<TManager>.Instance.Object.SetActive(false);
        Singleton<TManager>.RemoveInstance();
        return new SceneObject(typeof(T).Name).Add<T>();
    }
}
