namespace SpiltInk;

/// <summary>Ways in which something pops when it is touched or shown.</summary>
public partial class MainUIManager
{
    public void PointerClickButton(SceneObject rect) => Pop(rect, (0.8f, 0.05f), (1.1f, 0.08f), (1, 0.08f));

    public void PointerClickButtonVer_2(SceneObject rect) => Pop(rect, (0.8f, 0.05f), (1.1f, 0.05f), (0.9f, 0.08f), (1, 0.08f));

    /// <summary>Pops after a moment.</summary>
    public void PointerClickButtonVer_3(SceneObject rect) => Pop(new Sequence().Wait(0.05f), rect, (0.8f, 0.05f), (1.1f, 0.08f), (1, 0.08f));

    /// <summary>Pops a panel in from nothing.</summary>
    public void PointerClickButtonVer_4(SceneObject rect)
    {
        rect.LocalScale = Vector3.Zero;
        Pop(rect, (0.8f, 0.05f), (1.1f, 0.08f), (1, 0.08f));
    }

    /// <summary>The great pop of a reward.</summary>
    public void PointerClickButtonVer_5(SceneObject rect)
    {
        rect.LocalScale = Vector3.One;
        Pop(rect, (1.5f, 0.12f), (0.7f, 0.13f), (1, 0.08f));
    }

    /// <summary>Lets something beat like a heart, so that nobody overlooks it; -1 times is without end.</summary>
    public static Sequence Beat(SceneObject rect, int times, float size = 1.14f) =>
        new Sequence(rect).Append(rect.ScaleTo(size, 0.12f)).Append(rect.ScaleTo(1, 0.2f)).Wait(0.28).Loops(times);

    /// <summary>Draws the eye to the training when there is gold for it. The defeat itself passes too fast to be read, so its reason is said again.</summary>
    public void PointToTraining(string reason)
    {
        ReinforceUIManager.Instance.CheckSkillRein();
        if (DataHandler.bSkillRein && btnReinforce.Interactable)
        {
            Beat(btnReinforce.Object, 6, 1.25f);
            OpenToastBottom(reason, 3);
        }
    }

    static void Pop(SceneObject rect, params ReadOnlySpan<(float Scale, float Seconds)> steps) => Pop(new Sequence(), rect, steps);

    static void Pop(Sequence sequence, SceneObject rect, params ReadOnlySpan<(float Scale, float Seconds)> steps)
    {
        foreach (var (scale, seconds) in steps)
        {
            sequence.Append(rect.ScaleTo(scale, seconds));
        }
    }
}
