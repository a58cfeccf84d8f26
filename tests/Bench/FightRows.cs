using System.Numerics;
using Inkwell;
using SpiltInk;
using SpiltInk.Server;
using XemDataFormat;

namespace Bench;

/// <summary>What a fight costs without its picture: the whole game scene, thirty monsters, three companions, and hits all the time.</summary>
public static class FightRows
{
    const float Frame = 1 / 30f;

    public static IEnumerable<Row> All =>
    [
        new("a frame of a busy fight", "ms", () => Fight(Measure.Milliseconds), Most: 2),
        new("a frame of a busy fight, bytes with all its hits", "bytes", () => Fight(Measure.Bytes), Most: 2000),
        new("pace of a busy fight without a window", "x", () => Frame * 1000 / Fight(Measure.Milliseconds), Least: 200),
    ];

    static double? Fight(Func<Action, int, double> measure)
    {
        Begin();
        try
        {
            return measure(() => Engine.Step(Frame), 300);
        }
        finally
        {
            CreatureHandler.ResetAll();
            MonsterFactory.ResetAll();
            DataHandler.ResetAll();
            Engine.Reset();
        }
    }

    static void Begin()
    {
        var content = Path.Combine(Tools.FindRoot(), "content");
        Engine.Reset();
        Storage.Open(null);
        Assets.Open(Path.Combine(Tools.FindRoot(), ".baked"), uploader: null);
        Figures.Open(Path.Combine(content, "figures"));
        PictureTables.Provide();
        SceneFiles.Folder = Path.Combine(content, "scenes");
        SceneFiles.RegisterAll();
        foreach (var load in DataHandler.TableSteps(GameServer.MakeTables()))
        {
            load();
        }
        DataHandler.InitPlayData();
        Scenes.LoadNow("ZEL Scene");
        Pass(2);

        CreatureHandler.data = CreatureHandler.data with { hp = BigInteger.Pow(10, 40) };
        for (var i = 0; i < 30; i++)
        {
            var place = new Vector3(3 + i % 6, 15 + i / 6 * 0.8f, 0);
            CreatureHandler.ActiveStageMonster(place, place, false, false);
        }
        var slot = 0;
        foreach (var path in (string[])["f001", "f006", "f029"])
        {
            var comrade = Global.GetComradeSTO(path)!;
            MainUIManager.Instance.SetComrade(comrade, slot, false);
            MainUIManager.Instance.UseActiveSkill(comrade.id, slot);
            MainUIManager.Instance.GetComradeGameObject(slot++)!.Get<Comrade>()!.attackCountMax = int.MaxValue;
        }
        BattleUIManager.Instance.bAutoBattle = true;
        CreatureHandler.ost!.ChangeAnimState(OstAnimState.NormalAttack);
        Pass(20);
    }

    static void Pass(float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += Frame)
        {
            Engine.Step(Frame);
        }
    }
}
