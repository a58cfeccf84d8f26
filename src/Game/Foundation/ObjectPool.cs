namespace SpiltInk;

/// <summary>
/// Scene objects made once and used again and again. One is free while it is not active in the scene;
/// its user gives it back by switching it off. The pool never grows by itself.
/// </summary>
public class ObjectPool<T>
    where T : notnull
{
    readonly Dictionary<T, List<SceneObject>> poolDic = [];

    /// <summary>The object under which all pooled ones stand.</summary>
    public SceneObject? PoolParent { get; set; }

    public List<SceneObject> PoolList { get; set; } = [];

    /// <summary>Forgets the pooled objects and keeps the parent; without one, or when it went with its scene, makes one.</summary>
    public void InitPool() => InitPoolGetParent(Exists(PoolParent) ? PoolParent : new SceneObject());

    public void InitPoolGetParent(SceneObject? trfParent)
    {
        PoolParent = trfParent;
        PoolList.Clear();
        poolDic.Clear();
    }

    public void ResetPool() => InitPoolGetParent(null);

    public SceneObject PoolReady(SceneObject template) => PoolReady(template, template.Name);

    public SceneObject PoolReady(SceneObject template, string name)
    {
        var copy = template.Copy();
        copy.SetActive(false);
        copy.Name = name;
        copy.SetParent(PoolParent);
        PoolList.Add(copy);
        return copy;
    }

    /// <summary>Adds a copy under a key; its name ends with its number in the whole pool.</summary>
    public SceneObject PoolReady(T key, SceneObject template)
    {
        var copy = PoolReady(template, $"{template.Name}_{PoolList.Count:000}");
        if (!poolDic.TryGetValue(key, out var copies))
        {
            poolDic.Add(key, copies = []);
        }
        copies.Add(copy);
        return copy;
    }

    public SceneObject? ObjectPop(string name, Vector3 startingPosition, Vector3 startingAngle, bool isActive) =>
        Place(FirstFree(PoolList, name), startingPosition, startingAngle, isActive);

    public SceneObject? ObjectPop(T keyValue, Vector3 startingPosition, Vector3 startingAngle, bool isActive) =>
        Place(poolDic.TryGetValue(keyValue, out var copies) ? FirstFree(copies) : null, startingPosition, startingAngle, isActive);

    public SceneObject? ObjectPop(SceneObject targetObj, Vector3 startingPosition, Vector3 startingAngle, bool isActive) =>
        ObjectPop(targetObj.Name, startingPosition, startingAngle, isActive);

    public SceneObject? ObjectPop(Vector3 startingPosition, Vector3 startingAngle, bool isActive) =>
        Place(FirstFree(PoolList), startingPosition, startingAngle, isActive);

    public SceneObject? ObjectPop(string name, bool isActive)
    {
        var free = FirstFree(PoolList, name);
        free?.SetActive(isActive);
        return free;
    }

    static SceneObject? FirstFree(List<SceneObject> objects, string? name = null)
    {
        foreach (var candidate in objects)
        {
            if (!candidate.ActiveInScene && !candidate.IsDestroyed && (name == null || candidate.Name == name))
            {
                return candidate;
            }
        }
        return null;
    }

    static SceneObject? Place(SceneObject? free, Vector3 position, Vector3 angles, bool isActive)
    {
        if (free != null)
        {
            free.Position = position;
            free.Angles = angles;
            free.SetActive(isActive);
        }
        return free;
    }
}
