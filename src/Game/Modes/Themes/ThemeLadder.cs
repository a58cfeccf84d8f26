namespace SpiltInk;

/// <summary>The point rewards of a theme dungeon.</summary>
public class ThemeLadder : CardList<dThemeDgReward, ThemeRewardItem>
{
    public dThemeDg? Theme { get; private set; }

    protected override IReadOnlyList<dThemeDgReward> Rows => Theme?.rewards ?? [];

    public void Show(dThemeDg theme)
    {
        Theme = theme;
        Init();
    }

    protected override void Fill(ThemeRewardItem card, int index, dThemeDgReward row) => card.SetData(this, index);
}
