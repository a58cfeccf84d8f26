namespace SpiltInk;

/// <summary>A level between two arrows; a held arrow runs on.</summary>
public class LevelPicker : Component
{
    [Scene] readonly Text txtLevel = null!;
    [Scene] readonly Text txtLine = null!;
    [Scene] readonly Button btnLower = null!;
    [Scene] readonly Button btnHigher = null!;

    HeldBatch<int>? run;
    int lowest;
    int highest;
    int direction;
    Action<int>? changed;
    (float Back, float On)? pauses;

    public int Level { get; private set; }

    /// <summary>What stands between the arrows; whoever hears of the new level writes it.</summary>
    public string Title { set => txtLevel.Value = value; }

    /// <summary>Without arrows it only shows the level.</summary>
    public bool CanChoose
    {
        set
        {
            btnLower.Object.SetActive(value);
            btnHigher.Object.SetActive(value);
        }
    }

    /// <summary>What stands below the level.</summary>
    public string Line { set => txtLine.Value = value; }

    /// <summary>
    /// Lets the player choose among some levels. The listener hears of the first one at once. A held arrow steps faster and faster,
    /// unless the seconds between its steps are given, for back and on.
    /// </summary>
    public void Open(int lowest, int highest, int level, Action<int> changed, (float Back, float On)? pauses = null)
    {
        run?.Release();
        (this.lowest, this.highest, this.changed, this.pauses) = (lowest, Math.Max(lowest, highest), changed, pauses);
        Show(Math.Clamp(level, lowest, this.highest));
    }

    public void Run(int direction)
    {
        run ??= new HeldBatch<int>(this) { Begin = () => 0, CanStep = _ => CanStep(), Step = _ => Step(), Pause = PauseAfter };
        run.Release();
        this.direction = direction;
        run.Press();
    }

    public void Stop() => run?.Release();

    protected override void Copied(CopyMap map) => run = null;

    bool CanStep() => Level + direction >= lowest && Level + direction <= highest;

    float PauseAfter(int steps) => pauses is var (back, on) ? direction < 0 ? back : on : Global.GetWaitSecond(steps);

    void Step()
    {
        SfxManager.Present?.BtnAllSFXStart();
        Show(Level + direction);
    }

    void Show(int level)
    {
        Level = level;
        txtLevel.Value = $"{level}";
        btnLower.Interactable = level > lowest;
        btnHigher.Interactable = level < highest;
        changed?.Invoke(level);
    }
}
