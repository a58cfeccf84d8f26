namespace SpiltInk;

/// <summary>A player's row on a board: place, looks, rank or league, name and score.</summary>
public class RankUIItem : ListCell
{
    const int PowerStep = 1_000_000;
    const int Podium = 3;

    /// <summary>On the pale ground of all places behind the first three.</summary>
    static readonly Color Ink = new(63 / 255f, 52 / 255f, 41 / 255f);

    /// <summary>The frames of the leagues, from the lowest on.</summary>
    static readonly eOutline[] TierFrames =
    [
        eOutline.Black, eOutline.Black, eOutline.Black, eOutline.Yellow, eOutline.Yellow, eOutline.Yellow,
        eOutline.Green, eOutline.Green, eOutline.Blue, eOutline.Purple, eOutline.Red,
    ];

    [Scene] readonly Image imgCharBox = null!;
    [Scene] readonly Image imgChar = null!;
    [Scene] readonly Image imgGrade = null!;
    [Scene] readonly Text txtRank = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Text txtTier = null!;
    [Scene] readonly Text txtPoint = null!;
    [Scene] readonly Image goMine = null!;

    LoadedPicture look = new();
    LoadedPicture grade = new();
    dRank? row;

    public int Index { get; private set; } = -1;

    public eRankType RankType { get; private set; }

    /// <summary>The player's own row, wherever he stands.</summary>
    public static dRank MyRow(eRankType type)
    {
        var (board, player) = (DataHandler.GetRankInfo(type), DataHandler.PlayData);
        return new dRank
        {
            rank = board?.myRank ?? 0,
            playerName = player.playerName,
            costumeView = player.costumeView,
            weaponView = player.weaponView,
            peerage = player.peerage,
            battlePower = board?.myBattlePower ?? 0,
            tier = board?.myTier ?? 0,
            point = board?.myPoint ?? -1,
        };
    }

    /// <summary>The frame round a player of so much battle power: another one for each factor of a million.</summary>
    public static eOutline FrameOf(BigInteger power)
    {
        var frame = eOutline.Black;
        for (; power >= PowerStep && frame < eOutline.Red; power /= PowerStep)
        {
            frame++;
        }
        return frame;
    }

    public static eOutline FrameOf(int tier) =>
        TierFrames[Math.Clamp(((tier - IdPreset.Tier_Stone) / 10), 0, TierFrames.Length - 1)];

    public void SetData(eRankType type, int index, dRank data)
    {
        Index = index;
        Show(type, data);
    }

    public void Show(eRankType type, dRank data)
    {
        (RankType, row) = (type, data);
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        if (row == null)
        {
            return;
        }
        var isTaken = row.playerName.Length > 0;
        Get<Image>()!.Sprite = Global.GetRankPanel(row.rank);
        txtRank.Value = row.rank < 1 ? "-" : $"{row.rank}";
        txtName.Value = isTaken ? row.playerName : LocalizationText.GetText("rank_free");
        var isFirst = row.rank is >= 1 and <= Podium;
        var isMine = isTaken && row.playerName == DataHandler.PlayData.playerName;
        goMine.Object.SetActive(isMine);
        goMine.Sprite = Assets.Sprite(isFirst ? "kit[btn-glow]" : "kit[card-on]");
        foreach (var text in (ReadOnlySpan<Text>)[txtRank, txtName, txtTier, txtPoint])
        {
            text.OutlineOn = isFirst || isMine;
            text.Color = text.OutlineOn ? Color.White : Ink;
            text.Size = isFirst ? 32 : 30;
        }
        txtTier.Size = 24;
        txtTier.OutlineOn = false;
        if (isFirst && isMine)
        {
            // Without an outline on the golden glow.
            txtTier.Color = Ink;
        }
        foreach (var part in (ReadOnlySpan<Component>)[imgCharBox, imgGrade, txtTier, txtPoint])
        {
            part.Object.SetActive(isTaken);
        }
        if (isTaken)
        {
            ShowScore(row);
            imgChar.Enabled = false;
            look.Load(DataHandler.GetCostumePath(row.costumeView) is { } path ? $"CoustumeItemIcon[{path}]" : null, imgChar);
        }
    }

    public void BtnSelect()
    {
        if (RankType == eRankType.PVP && Index >= 0)
        {
            PvpManager.Instance.ShowRankInfo(Index);
        }
    }

    protected override void Copied(CopyMap map) => (look, grade) = (new(), new());

    protected override void Shown() => RefreshCellView();

    protected override void Hidden()
    {
        look.Release();
        grade.Release();
    }

    void ShowScore(dRank row)
    {
        if (RankType == eRankType.PVP)
        {
            var tier = DataHandler.GetPvpTier(row.tier);
            grade.Release();
            imgGrade.Sprite = Global.GetTierImage(tier.path);
            imgGrade.Enabled = true;
            txtTier.Value = LocalizationText.GetText(tier.name);
            txtPoint.Value = FormatString.Text("all_formatrp", row.point < 0 ? "-" : row.point);
            imgCharBox.Sprite = Global.GetCharBox(FrameOf(row.tier));
            return;
        }
        imgGrade.Enabled = false;
        grade.Load(DataHandler.GetPeerage(row.peerage) is { } rank ? $"PeeragePicture[{rank.path}]" : null, imgGrade);
        txtTier.Value = DataHandler.GetPeerageName(row.peerage) ?? "";
        txtPoint.Value = RankType == eRankType.Bridge ? FormatString.Text("all_stepcnt", row.point) : Global.BigIntString1(row.battlePower);
        imgCharBox.Sprite = Global.GetCharBox(FrameOf(row.battlePower));
    }
}
