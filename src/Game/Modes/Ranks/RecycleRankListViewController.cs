namespace SpiltInk;

/// <summary>The rows of a board. The first three places are always there: an empty one can be won.</summary>
public class RecycleRankListViewController : CardList<dRank, RankUIItem>
{
    const int Podium = 3;

    dRank[]? fetched;

    /// <summary>What was fetched, and the empty places.</summary>
    dRank[] shown = [];
    eRankType type;

    protected override IReadOnlyList<dRank> Rows => shown;

    /// <summary>Shows a board from its first row on; one that is shown already stays where it is.</summary>
    public void Show(eRankType board)
    {
        var rows = DataHandler.GetRanks(board);
        if (type == board && fetched == rows)
        {
            Refresh();
            return;
        }
        (type, fetched) = (board, rows);
        shown = [.. rows, .. Enumerable.Range(rows.Length + 1, rows.Length == 0 ? 0 : Math.Max(0, Podium - rows.Length)).Select(place => new dRank { rank = place })];
        Init();
        List.Reload();
    }

    protected override void Fill(RankUIItem card, int index, dRank row) => card.SetData(type, index, row);
}
