namespace SpiltInk;

/// <summary>Runs what the layout binds to it when a hub raises a name, while it is shown.</summary>
public class StringEventListener : Component
{
    public string id { get; set; } = "";
    public StringEvent? ev { get; set; }
    public Action? OnRaise { get; set; }

    protected override void Shown()
    {
        if (OnRaise != null)
        {
            ev?.Subscribe(id, Run);
        }
    }

    protected override void Hidden()
    {
        if (OnRaise != null)
        {
            ev?.Unsubscribe(id, Run);
        }
    }

    void Run() => OnRaise?.Invoke();
}
