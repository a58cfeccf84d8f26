namespace Inkwell;

/// <summary>A clip on its way: its time and the next of its events.</summary>
struct ClipRun(FigureClip clip, bool isLooped)
{
    int nextEvent;
    float before;

    public FigureClip Clip { get; } = clip;

    public bool IsLooped { get; } = isLooped;

    /// <summary>Seconds into the present round.</summary>
    public float Time { get; private set; }

    public readonly bool HasEnded => !IsLooped && Time >= Clip.Length;

    public void Advance(float seconds)
    {
        before = Time + seconds;
        Time = IsLooped ? before % Clip.Length : MathF.Min(before, Clip.Length);
    }

    /// <summary>Goes on from a time without calling what lies before it.</summary>
    public void Skip(float time)
    {
        Time = before = MathF.Min(time, Clip.Length);
        while (nextEvent < Clip.Events.Length && Clip.Events[nextEvent].Time <= Time)
        {
            nextEvent++;
        }
    }

    /// <summary>The events passed by the last advance, one by one and round by round.</summary>
    public bool TryTakeEvent([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out ClipEvent? call)
    {
        while (true)
        {
            if (nextEvent < Clip.Events.Length && Clip.Events[nextEvent].Time <= before)
            {
                call = Clip.Events[nextEvent++];
                return true;
            }
            if (!IsLooped || before < Clip.Length)
            {
                call = null;
                return false;
            }
            before -= Clip.Length;
            nextEvent = 0;
        }
    }
}
