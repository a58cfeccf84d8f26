namespace SpiltInk;

/// <summary>One thing that the guide asks of the player. It lies on a text: the sentence said beside what stays bright.</summary>
public class GuideStep : Component
{
    /// <summary>Names what the sentence is about, where that helps.</summary>
    [Scene(Optional = true)] readonly Text? title = null;

    /// <summary>The steps of the way, or the pages of a lesson, at which it is asked for.</summary>
    public int[] Steps { get; set; } = [];

    /// <summary>The save that keeps a lesson from being given again; none belongs to the guide's way itself.</summary>
    public string Lesson { get; set; } = "";

    /// <summary>What alone stays bright.</summary>
    public GuidePlace Place { get; set; }

    /// <summary>The save of a switch that is on once this has been done.</summary>
    public string Setting { get; set; } = "";

    /// <summary>The stage that the player must have come to, as its area times 100 plus its number.</summary>
    public int Stage { get; set; }

    /// <summary>Seconds before it gets dark: the last click's result is to be seen first.</summary>
    public float Pause { get; set; }

    /// <summary>A click anywhere will do: there is something to look at, and nothing that must be done.</summary>
    public bool IsTold { get; set; }

    /// <summary>The words stand beside the battle, which goes on.</summary>
    public bool IsAside { get; set; }

    /// <summary>What the click does; none presses the bright button.</summary>
    public Action? Act { get; set; }

    public string Title => title?.Value ?? "";

    public string Words => Get<Text>()!.Value;
}
