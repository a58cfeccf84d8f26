namespace SpiltInk;

/// <summary>Shows a page of text.</summary>
public class PageBox : ServiceBox
{
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly Text txtPage = null!;

    readonly Queue<(string Title, string Text)> waiting = new();

    /// <summary>A page that comes while another is read waits for its turn.</summary>
    public static void Open(string titleKey, string textKey)
    {
        var box = ServiceScreen.Instance.page;
        box.waiting.Enqueue((titleKey, textKey));
        if (!box.Object.ActiveSelf)
        {
            box.Object.SetActive(true);
            box.Turn();
        }
    }

    public override void Leave()
    {
        if (waiting.Count == 0)
        {
            Object.SetActive(false);
            return;
        }
        Turn();
    }

    void Turn()
    {
        var (title, text) = waiting.Dequeue();
        txtTitle.Value = LocalizationText.GetText(title);
        txtPage.Value = LocalizationText.GetText(text);
    }
}
