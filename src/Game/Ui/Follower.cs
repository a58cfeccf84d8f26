namespace SpiltInk;

/// <summary>Refreshes what shows some of the player's data when they have changed: once, at the end of the frame, and only while it is shown.</summary>
public class Follower : Component
{
    int seen;

    public Topic[] Follows { get; set; } = [];

    public Action? Refresh { get; set; }

    protected override void Created() => seen = News.CountOf(Follows);

    protected override void AfterFrame()
    {
        if (seen != News.CountOf(Follows))
        {
            Update();
        }
    }

    protected void Update()
    {
        seen = News.CountOf(Follows);
        Refresh?.Invoke();
    }
}
