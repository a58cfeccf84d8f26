using System.Reflection;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <summary>The battle hangs on what the figures' clips call and on how their states follow each other: all figures that the tables name are held against the code here.</summary>
public sealed class FigureTests
{
    const BindingFlags Operations = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly dSystemData tables = GameServer.MakeTables();
    readonly List<string> faults = [];

    public FigureTests() => Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));

    [Fact]
    public void Every_hero_can_do_what_the_battle_asks_of_him()
    {
        foreach (var figure in Find(tables.sysCostume!.Select(row => row.path)))
        {
            NeedBones(figure, "hpbar", "damage", "weaponeffect1", "weaponeffect2", "weaponeffect3");
            NeedCalls(figure, typeof(Ostrel));
            foreach (var state in Enum.GetValues<OstAnimState>().Where(state => state != OstAnimState.Fever))
            {
                Need(figure, state == OstAnimState.Idle || Ending(Need(figure, ("AnimNum", (int)state))) == "ChangeAnimState 0", $"{state} doesn't end");
            }
            for (var i = 0; i < 8; i++)
            {
                Need(figure, ("AnimNum", 1), ("Normal Attack Num", i));
            }
            foreach (var pose in (int[])[10, 11, 12, 13])
            {
                Need(figure, ("AnimNum", pose));
            }
            foreach (var name in (string[])["Move", "Skill_1", "Skill_2", "Skill_3", "Skill_4", "Skill_5", "Fever Mode", "Fever End", "Return"])
            {
                Need(figure, StateCalled(figure, name) != null, $"no state is called {name}");
            }
            Need(figure, Need(figure, ("AnimNum", (int)OstAnimState.Fever))?.Name == "Fever Mode", "fever is another state");
            Need(figure, StateCalled(figure, "Fever Mode") is { Hold: StateHold.Always, Exits: [{ AtEnd: false }] }, "fever can be left by the wrong way");
        }
        Report();
    }

    [Fact]
    public void Every_monster_calls_what_it_can_do_and_leaves_its_place_on_the_road_to_others()
    {
        foreach (var figure in Find(tables.sysMonster!.Select(row => row.path)))
        {
            NeedCalls(figure, typeof(Monster));
        }
        foreach (var key in tables.sysStage!.Select(row => row.monsterNormal).Distinct())
        {
            var figure = Figures.Find(Array.Find(tables.sysMonster!, row => row.id == key)!.path)!;
            Need(figure, Ending(Need(figure, ("AnimNum", (int)MobAnimState.Death))) == "SceneObjectOff ", "never returns to the pool");
        }
        Report();
    }

    [Fact]
    public void Every_companion_comes_fights_by_his_skill_and_leaves()
    {
        foreach (var row in tables.sysComrade!)
        {
            var figure = Figures.Find(row.path)!;
            var kinds = figure.Controller!.States.Count(state => state.Name.StartsWith("Attack", StringComparison.Ordinal));
            NeedCalls(figure, kinds > 1 ? typeof(JangDokV) : typeof(Comrade));
            Need(figure, Ending(figure.Controller.States[0]) == "CheckTarget ", "doesn't begin to fight");
            Need(figure, Ending(Need(figure, ("AnimNum", kinds + 1))) == "CheckTarget ", "never stops walking");
            Need(figure, Ending(Need(figure, ("AnimNum", kinds + 2))) == "HideActor ", "never leaves");
            var isStriker = Array.Find(tables.sysComradeSkill!, skill => skill.id == row.activeSkill)!.abilityId == eEffectType.ComradeAtk;
            for (var kind = 1; kind <= kinds; kind++)
            {
                var attack = Need(figure, ("AnimNum", kind));
                Need(figure, attack?.Clip is { IsLooped: true } clip && clip.Events.Any(call => call.Operation == "NormalAttack") == isStriker, "fights otherwise than his skill says");
            }
        }
        Report();
    }

    [Fact]
    public void Every_heroine_has_the_movements_of_fever()
    {
        foreach (var figure in Find(tables.sysSkin!.Select(row => row.path)))
        {
            NeedBones(figure, "effect2");
            foreach (var clip in (string[])["idle", "Fever", "Fever_end"])
            {
                Need(figure, figure.Clips.ContainsKey(clip), $"no clip {clip}");
            }
        }
        Report();
    }

    IEnumerable<Figure> Find(IEnumerable<string> names)
    {
        foreach (var name in names.Distinct())
        {
            if (Figures.Find(name) is { } figure)
            {
                yield return figure;
            }
            else
            {
                faults.Add($"{name}: no figure");
            }
        }
    }

    void Need(Figure figure, bool holds, string fault)
    {
        if (!holds)
        {
            faults.Add($"{figure.Name}: {fault}");
        }
    }

    /// <summary>The state that these parameters lead to, all others being as they begin.</summary>
    ControllerState? Need(Figure figure, params (string Name, int Value)[] parameters)
    {
        var plan = figure.Controller!;
        var values = plan.Parameters.Select(parameter => parameter.Default).ToArray();
        foreach (var (name, value) in parameters)
        {
            if (plan.FindParameter(name) is >= 0 and var index)
            {
                values[index] = value;
            }
            else
            {
                faults.Add($"{figure.Name}: no parameter {name}");
            }
        }
        var found = Array.Find(plan.States, state => state.Entry.Length > 0 && state.Entry.All(condition => condition.Holds(values[condition.Parameter])));
        Need(figure, found != null, $"no state for {string.Join(", ", parameters)}");
        return found;
    }

    void NeedBones(Figure figure, params string[] bones)
    {
        foreach (var bone in bones)
        {
            Need(figure, figure.FindBone(bone) >= 0, $"no bone {bone}");
        }
    }

    void NeedCalls(Figure figure, Type actor)
    {
        foreach (var call in figure.Controller!.States.SelectMany(state => state.Clip.Events))
        {
            var parts = call.Operation.Split('.');
            Type?[] owners = parts.Length > 1 ? [actor.Assembly.GetType($"SpiltInk.{parts[0]}")] : [actor, typeof(FigureController), typeof(Skeleton)];
            Type[] arguments = call.Argument == null ? [] : [typeof(int)];
            Need(figure, owners.Any(owner => owner?.GetMethod(parts[^1], Operations, arguments) != null), $"calls {call.Operation}({call.Argument}), which nobody has");
        }
    }

    static ControllerState? StateCalled(Figure figure, string name) => Array.Find(figure.Controller!.States, state => state.Name == name);

    /// <summary>What a clip calls in its last moment.</summary>
    static string Ending(ControllerState? state) =>
        state?.Clip is { Events: [.., var last] } clip && last.Time >= clip.Length - 0.01f ? $"{last.Operation} {last.Argument}" : "";

    void Report() => Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct().Take(40)));
}
