using System.Globalization;

namespace Inkwell;

/// <summary>States with their clips, and what leads from one to another. The first state is the entry.</summary>
public sealed class ControllerPlan
{
    public required ControllerParameter[] Parameters { get; init; }

    public required ControllerState[] States { get; init; }

    public int FindParameter(string name)
    {
        for (var i = 0; i < Parameters.Length; i++)
        {
            if (Parameters[i].Name == name)
            {
                return i;
            }
        }
        return -1;
    }
}

public enum ParameterKind
{
    Int,
    Float,
}

public sealed record ControllerParameter(string Name, ParameterKind Kind, float Default);

/// <summary>When a state may be left for others than those it names itself.</summary>
public enum StateHold
{
    None,
    UntilEnd,
    Always,
}

/// <summary>A state: it is entered from any other as soon as its conditions hold, unless the running one holds on.</summary>
/// <param name="Entry">Conditions of which all must be true; none for states that only an exit leads to.</param>
/// <param name="Exits">Tried before the entries of the other states, also while the state holds.</param>
/// <param name="SpeedParameter">Index of a parameter that the clip's speed is multiplied by, or -1.</param>
public sealed record ControllerState(
    string Name, FigureClip Clip, float Fade, StateHold Hold, int SpeedParameter, ControllerCondition[] Entry, ControllerExit[] Exits);

/// <summary>A way out of one state into another.</summary>
public sealed record ControllerExit(int State, bool AtEnd, ControllerCondition[] Conditions);

public enum Comparison
{
    Equal,
    Unequal,
    Above,
    Below,
}

/// <summary>One parameter compared with a number; flags count as 0 and 1.</summary>
public sealed record ControllerCondition(int Parameter, Comparison Comparison, float Value)
{
    static readonly (string Sign, Comparison Comparison)[] Signs =
        [("!=", Comparison.Unequal), ("=", Comparison.Equal), (">", Comparison.Above), ("<", Comparison.Below)];

    public bool Holds(float value) => Comparison switch
    {
        Comparison.Equal => value == Value,
        Comparison.Unequal => value != Value,
        Comparison.Above => value > Value,
        _ => value < Value,
    };

    /// <summary>Reads "AnimNum = 1, Burn, !Locked": parts joined by commas, names may hold blanks.</summary>
    internal static List<ControllerCondition> Parse(string text, Func<string, int> findParameter)
    {
        var conditions = new List<ControllerCondition>();
        foreach (var part in text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            conditions.Add(ParseOne(part, findParameter));
        }
        return conditions;
    }

    static ControllerCondition ParseOne(string text, Func<string, int> findParameter)
    {
        foreach (var (sign, comparison) in Signs)
        {
            var at = text.IndexOf(sign, StringComparison.Ordinal);
            if (at > 0)
            {
                return new ControllerCondition(findParameter(text[..at].Trim()), comparison, float.Parse(text[(at + sign.Length)..], CultureInfo.InvariantCulture));
            }
        }
        throw new FormatException($"'{text}' compares nothing");
    }
}
