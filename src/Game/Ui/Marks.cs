namespace SpiltInk;

/// <summary>Marks of which one tells what is chosen, such as those of tabs.</summary>
static class Marks
{
    public static void ShowOnly<T>(this Dictionary<T, SceneObject> marks, T chosen)
        where T : struct, Enum
    {
        foreach (var (choice, mark) in marks)
        {
            mark.SetActive(EqualityComparer<T>.Default.Equals(choice, chosen));
        }
    }

    /// <summary>Shows none when the place lies outside.</summary>
    public static void ShowOnly(this SceneObject[] marks, int chosen)
    {
        for (var i = 0; i < marks.Length; i++)
        {
            marks[i].SetActive(i == chosen);
        }
    }
}
