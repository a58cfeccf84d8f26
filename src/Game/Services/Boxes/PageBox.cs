namespace SpiltInk;

/// <summary>Shows a page of text.</summary>
public class PageBox : ServiceBox
{
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly Text txtPage = null!;

    readonly Queue<(string Title, string Text, Action? Closed)> waiting = new();
    Action? closed;

    /// <summary>A page that comes while another is read waits for its turn.</summary>
    public static void Open(string titleKey, string textKey, Action? closed = null)
    {
        var box = ServiceScreen.Instance.page;
        box.waiting.Enqueue((titleKey, textKey, closed));
        if (!box.Object.ActiveSelf)
        {
            box.Object.SetActive(true);
            box.Turn();
        }
    }

    protected override bool IsOutPressed => Input.BackPressed || Input.EnterPressed;

    public override void Leave()
    {
        var read = closed;
        if (waiting.Count == 0)
        {
            Object.SetActive(false);
        }
        else
        {
            Turn();
        }
        read?.Invoke();
    }

    void Turn()
    {
        (var title, var text, closed) = waiting.Dequeue();
        txtTitle.Value = LocalizationText.GetText(title);
        txtPage.Value = LocalizationText.GetText(text);
    }
}
