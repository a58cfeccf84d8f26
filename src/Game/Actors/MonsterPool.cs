namespace SpiltInk;

/// <summary>Monsters of a mode that sends in several; they are all made before the fight.</summary>
internal sealed class MonsterPool(string name) : ObjectPool<Monster>
{
    /// <summary>Ends all monsters, also those on the field, and starts anew.</summary>
    public void Rebuild()
    {
        foreach (var monster in PoolList)
        {
            monster.Destroy();
        }

        InitPool();
        PoolParent!.Name = name;
    }

    public void Fill(SceneObject? template, int count)
    {
        for (var i = 0; i < count && template != null; i++)
        {
            PoolReady(template.Get<Monster>()!, template);
        }

        template?.Destroy();
    }

    /// <summary>The first monster that isn't on the field, or none.</summary>
    public SceneObject? Take() => ObjectPop(Vector3.Zero, Vector3.Zero, true);

    /// <summary>The greatest monster's: he is made last.</summary>
    public Figure? Figure => PoolList.Count == 0 ? null : PoolList[^1].Get<Monster>()?.skeleton.Figure;

    /// <summary>Hides all but those who fall: they hide themselves when they are down.</summary>
    public void Hide()
    {
        foreach (var monster in PoolList)
        {
            if (!monster.Get<Monster>()!.IsDead())
            {
                monster.SetActive(false);
            }
        }
    }
}
