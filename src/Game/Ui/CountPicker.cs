namespace SpiltInk;

/// <summary>How many of something: buttons to the least and the most, and held ones for steps of one and ten.</summary>
public class CountPicker : Component
{
    [Scene] readonly Text txtCount = null!;

    /// <summary>The buttons that lead to fewer, and to more.</summary>
    [Scene] readonly Button[] btnsFewer = [];
    [Scene] readonly Button[] btnsMore = [];

    HeldBatch<int>? hold;
    Func<int> most = static () => 1;
    Action<int>? changed;

    public int Count { get; private set; } = 1;

    /// <summary>Begins with one. The listener hears of it at once.</summary>
    public void Open(Func<int> most, Action<int> changed)
    {
        (this.most, this.changed) = (most, changed);
        Show(1);
    }

    public void ShowLeast() => Show(1);

    /// <summary>Only ever more: what could be paid when the box opened may be too much by now.</summary>
    public void ShowMost() => Show(Math.Max(Count, most()));

    /// <summary>Steps up or down for as long as the button is held; what comes in meanwhile doesn't count.</summary>
    public void Hold(int step)
    {
        Release();
        hold = new HeldBatch<int>(this)
        {
            Begin = () => step > 0 ? most() : 1,
            CanStep = end => step > 0 ? Count < end : Count > end,
            Step = end =>
            {
                SfxManager.Present?.BtnAllSFXStart();
                Show(step > 0 ? Math.Min(Count + step, end) : Math.Max(Count + step, end));
            },
        };
        hold.Press();
    }

    public void Release() => hold?.Release();

    void Show(int count)
    {
        Count = count;
        txtCount.Value = FormatString.Fill("{0:#,0}", count);
        Array.ForEach(btnsFewer, button => button.Interactable = count > 1);
        Array.ForEach(btnsMore, button => button.Interactable = count < most());
        changed?.Invoke(count);
    }
}
