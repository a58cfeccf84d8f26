namespace SpiltInk;

/// <summary>The place of a mode's only monster.</summary>
internal sealed class MonsterStand(string name)
{
    SceneObject? parent;
    SceneObject? monster;

    /// <summary>Replaces the monster; without a new one the mode has none.</summary>
    public void Prepare(SceneObject? newcomer)
    {
        monster?.Destroy();
        monster = newcomer;
        if (newcomer != null)
        {
            parent ??= new SceneObject(name);
            newcomer.SetParent(parent);
        }
    }

    /// <summary>Shows the monster, if there is one.</summary>
    public SceneObject? Take()
    {
        if (monster != null)
        {
            monster.Position = monster.Angles = Vector3.Zero;
            monster.SetActive(true);
        }

        return monster;
    }

    public Figure? Figure => monster?.Get<Monster>()?.skeleton.Figure;

    public void Hide() => monster?.SetActive(false);

    public void Reset() => parent = monster = null;
}
