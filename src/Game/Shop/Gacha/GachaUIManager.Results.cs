namespace SpiltInk;

/// <summary>The way of a draw over the screen: the punch, the cards, and the new level that it may have earned.</summary>
public partial class GachaUIManager
{
    [Scene] readonly GachaIntro intro = null!;
    [Scene] readonly GachaReveal reveal = null!;
    [Scene] readonly GachaLevelUp levelUp = null!;

    /// <summary>The levels of which the player knows, by the order of the kinds.</summary>
    readonly int[] levelsKnown = new int[DrawKind.All.Length];

    /// <summary>What the open result shows.</summary>
    DrawKind? kindShown;

    public void TouchDirectingGacha() => intro.Punch();

    /// <summary>Leaves the result, by way of the new level if there is one.</summary>
    public void CheckGachaLevel()
    {
        reveal.EndRepeating();
        reveal.Overlay.Close();
        var number = kindShown is { Level: not null } kind ? DrawKind.All.IndexOf(kind) : -1;
        if (number >= 0 && levelsKnown[number] < GachaLevel.Of(DrawKind.All[number]))
        {
            levelUp.Open(number, levelsKnown[number], GachaLevel.Of(DrawKind.All[number]));
        }
        RememberLevels();
        if (IsGuided(DrawRules.FirstDrawStep + 1))
        {
            MainUIManager.Instance.GachaOnOff(false);
        }
    }

    /// <summary>From the main view the chest comes first; from a result the next one follows at once. Whoever has left is only told.</summary>
    void Unfold(Drawn drawn)
    {
        kindShown = drawn.Kind;
        if (!MainUIManager.Instance.IsGachaOpen())
        {
            Tell(drawn);
        }
        else if (reveal.Overlay.IsOpen)
        {
            reveal.Show(drawn);
        }
        else
        {
            intro.Open(drawn, reveal.IsRepeating, () => reveal.Show(drawn));
        }
    }

    /// <summary>All cards lie there.</summary>
    public void Revealed()
    {
        if (IsGuided(DrawRules.FirstDrawStep + 1))
        {
            reveal.EndRepeating();
        }
    }

    /// <summary>Draws the same again, until it can't be paid or the player ends it. What nobody has pressed asks for no overdue answer.</summary>
    public void Repeat()
    {
        if (SvConnectManager.Instance.IsOverdue)
        {
            reveal.EndRepeating();
        }
        else if (repeated is { } draw)
        {
            Draw(draw.Number, draw.Count);
        }
    }

    /// <summary>Switched on, it holds from the next draw for diamonds.</summary>
    public void OnOffAutoGacha(bool isOn) => repeated = isOn ? repeated : null;

    /// <summary>In as many boxes as it takes.</summary>
    static void Tell(Drawn drawn)
    {
        const int kindsInBox = 20;
        foreach (var kinds in drawn.Items.CountBy(static item => item.Id).Chunk(kindsInBox))
        {
            MainUIManager.Instance.OpenPopupGoodsGet([.. kinds.Select(static kind => new cGoods((eGoods)kind.Key, kind.Value))], LocalizationText.GetText("all_rewardget"));
        }
    }

    /// <summary>What a draw has to exceed for the panel of a new level.</summary>
    public void RememberLevels()
    {
        for (var i = 0; i < levelsKnown.Length; i++)
        {
            levelsKnown[i] = GachaLevel.Of(DrawKind.All[i]);
        }
    }
}
