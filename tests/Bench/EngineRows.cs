using System.Numerics;
using Inkwell;

namespace Bench;

/// <summary>What the engine itself costs, without a window.</summary>
public static class EngineRows
{
    const float Frame = 1f / 30;

    public static IEnumerable<Row> All =>
    [
        new("frame with sequences on 100 objects, bytes", "bytes", () => Sequences(Measure.Bytes), Most: 0),
        new("frame with sequences on 100 objects", "ms", () => Sequences(Measure.Milliseconds), Most: 0.5),
        new("frame with 100 figures and controllers, posed, bytes", "bytes", () => Figures(Measure.Bytes), Most: 0),
        new("frame with 100 figures and controllers, posed", "ms", () => Figures(Measure.Milliseconds), Most: 1.5),
        new("scene file of 6,000 objects, loaded", "ms", LoadScene, Most: 1000),
        new("store of one small record, against bare writing", "times", StoreRecord, Most: 2),
    ];

    static double? Sequences(Func<Action, int, double> measure)
    {
        Engine.Reset();
        Scenes.StartEmpty();
        for (var i = 0; i < 100; i++)
        {
            var thing = new SceneObject();
            new Sequence()
                .Append(thing.MoveLocal(new Vector3(5, 5, 0), 0.5f))
                .Join(thing.ScaleTo(2, 0.3f))
                .Append(thing.MoveLocal(Vector3.Zero, 0.5f))
                .Join(thing.TurnLocal(new Vector3(0, 0, 90), 0.5f))
                .Loops(-1);
        }
        var result = measure(() => Engine.Step(Frame), 200);
        Engine.Reset();
        return result;
    }

    static double? Figures(Func<Action, int, double> measure)
    {
        Engine.Reset();
        Assets.Open(Path.Combine(Tools.FindRoot(), ".baked"), uploader: null);
        Inkwell.Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        Scenes.StartEmpty();
        var skeletons = new Skeleton[100];
        for (var i = 0; i < skeletons.Length; i++)
        {
            var thing = new SceneObject();
            thing.Add(skeletons[i] = new Skeleton { Source = "hero" });
            thing.Add<FigureController>();
        }
        var result = measure(() =>
        {
            Engine.Step(Frame);
            foreach (var skeleton in skeletons)
            {
                skeleton.TryGetBoneInWorld("head", out _);
            }
        }, 200);
        Engine.Reset();
        return result;
    }

    static double? LoadScene()
    {
        var folder = Directory.CreateTempSubdirectory("bench");
        try
        {
            File.WriteAllText(Path.Combine(folder.FullName, "big.xml"), """
                <scene name="big">
                  <template name="row" i="0"><group at="{i} 0" size="100 50"><image color="#FFFFFF"/><text literal="{i}" outline="5"/></group></template>
                  <canvas><row repeat="2000" i="{i}"/></canvas>
                </scene>
                """);
            Engine.Reset();
            SceneFiles.Folder = folder.FullName;
            SceneFiles.RegisterAll();
            return Measure.Milliseconds(() => Scenes.LoadNow("big"), 1);
        }
        finally
        {
            Engine.Reset();
            folder.Delete(true);
        }
    }

    static double? StoreRecord()
    {
        var folder = Directory.CreateTempSubdirectory("bench");
        try
        {
            var store = new SaveStore(folder.FullName);
            var record = new byte[400];
            return Measure.AgainstWriting(folder.FullName, () =>
            {
                record[7]++;
                store.Store("pg", "goods", record);
            });
        }
        finally
        {
            folder.Delete(true);
        }
    }
}
