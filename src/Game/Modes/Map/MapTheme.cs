namespace SpiltInk;

/// <summary>The picture of a theme with its areas, in their order.</summary>
public class MapTheme : Component
{
    [Scene] readonly MapArea[] areas = null!;

    /// <summary>The key of the theme's name.</summary>
    public string Title { get; set; } = "";

    /// <summary>Every area that the game offers can be looked at; which stages may be entered is told there.</summary>
    public void SetAreaBtn(int areasbefore)
    {
        for (var i = 0; i < areas.Length; i++)
        {
            areas[i].Show(areasbefore + i + 1);
        }
    }

    /// <summary>The place of an area, or of the last one where the theme has fewer.</summary>
    public Vector3 PlaceOf(int number) => AreaOf(number).Object.LocalPosition;

    /// <summary>Where the little hero stands, so that he hides neither the area's picture nor its name.</summary>
    public Vector3 HeroPlaceOf(int number) => AreaOf(number).HeroPlace;

    public void Dim(int number) => AreaOf(number).Dim();

    public void Light(int number) => AreaOf(number).Light();

    MapArea AreaOf(int number) => areas[Math.Clamp(number, 1, areas.Length) - 1];
}
