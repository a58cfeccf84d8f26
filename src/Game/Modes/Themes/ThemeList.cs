namespace SpiltInk;

/// <summary>The theme dungeons that are open.</summary>
public class ThemeList : CardList<dThemeDg, ThemeDgItem>
{
    protected override IReadOnlyList<dThemeDg> Rows => DataHandler.GetThemeDgs();

    protected override void Fill(ThemeDgItem card, int index, dThemeDg row) => card.SetData(row.id);
}
