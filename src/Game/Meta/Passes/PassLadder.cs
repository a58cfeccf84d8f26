namespace SpiltInk;

/// <summary>The levels of the pass that is shown.</summary>
public class PassLadder : CardList<dPassReward, PassRewardItem>
{
    public dPass? Pass { get; private set; }

    protected override IReadOnlyList<dPassReward> Rows => Pass?.rewards ?? [];

    public void Show(dPass? pass)
    {
        Pass = pass;
        Init();
    }

    protected override void Fill(PassRewardItem card, int index, dPassReward row) => card.SetData(this, index);
}
