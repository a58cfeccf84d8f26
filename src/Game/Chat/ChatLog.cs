namespace SpiltInk;

/// <summary>
/// Lines of chat in a scroller, in blocks of ten; the oldest block goes when there is no room. The latest line stays in
/// sight unless the player has scrolled up.
/// </summary>
public class ChatLog : Component
{
    const int LinesInBlock = 10;

    /// <summary>Closer to the end than this, the player reads the latest line.</summary>
    const float NearEnd = 24;

    [Scene] readonly Text[] blocks = [];

    int block;
    int count;
    float length;
    bool isAtEnd = true;

    Scroller Scroller => Get<Scroller>()!;

    public void Append(string line)
    {
        if (count == LinesInBlock)
        {
            count = 0;
            BeginBlock();
        }
        count++;
        blocks[block].Value = FormatString.CombineStringWithBreakLine(blocks[block].Value, line);
        blocks[block].Object.SetActive(true);
    }

    public void Clear()
    {
        (block, count) = (0, 0);
        foreach (var text in blocks)
        {
            text.Value = "";
            text.Object.SetActive(false);
        }
    }

    protected override void Shown() => isAtEnd = true;

    /// <summary>New lines get their places at the end of a frame, so the list follows them in the next one.</summary>
    protected override void EveryFrame()
    {
        var scroller = Scroller;
        if (scroller.Length == length)
        {
            isAtEnd = scroller.Position > scroller.MaxPosition - NearEnd;
        }
        else if (isAtEnd)
        {
            scroller.Position = scroller.MaxPosition;
        }
        length = scroller.Length;
    }

    void BeginBlock()
    {
        if (block < blocks.Length - 1)
        {
            block++;
            return;
        }
        for (var i = 0; i < block; i++)
        {
            blocks[i].Value = blocks[i + 1].Value;
        }
        blocks[block].Value = "";
    }
}
