namespace SpiltInk;

/// <summary>Tells listeners of things that happened, by name.</summary>
public class StringEvent : Component
{
    readonly Dictionary<string, Action?> evs = [];

    public void Subscribe(string id, Action ev) => evs[id] = evs.GetValueOrDefault(id) + ev;

    public void Unsubscribe(string id, Action ev)
    {
        if (evs.TryGetValue(id, out var actions))
        {
            evs[id] = actions - ev;
        }
    }

    public void Raise(string id) => evs.GetValueOrDefault(id)?.Invoke();
}
