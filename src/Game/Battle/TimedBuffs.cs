namespace SpiltInk;

/// <summary>The running buffs of one kind that companions have cast, and what they give together.</summary>
internal sealed class TimedBuffs(eEffectType kind, long neutral)
{
    readonly List<(int skillId, long value, float left)> running = [];
    long shares;

    public eEffectType Kind => kind;
    public int Count => running.Count;

    /// <summary>A factor, or for gold a bonus; the neutral value while none runs.</summary>
    public long Total => neutral + shares;

    public void Add(int skillId, long value, float duration)
    {
        running.Add((skillId, value, duration));
        shares += ShareOf(value);
    }

    /// <summary>Lets time pass for the buff at a place; the skill's id when that ended it.</summary>
    public int? Elapse(int place, float seconds)
    {
        var (skillId, value, left) = running[place];
        left -= seconds;
        if (left > 0)
        {
            running[place] = (skillId, value, left);
            return null;
        }

        running.RemoveAt(place);
        shares -= ShareOf(value);
        return skillId;
    }

    public void Clear()
    {
        running.Clear();
        shares = 0;
    }

    /// <summary>Factors add up by what lies above their neutral value, and never lower each other.</summary>
    long ShareOf(long value) => neutral == 0 ? value : Math.Max(0, value - neutral);
}
