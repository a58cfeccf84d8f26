namespace SpiltInk;

/// <summary>The window that announces something new. However it goes, a dot then leads to the new thing.</summary>
public class GuideNote : Component
{
    /// <summary>The tile behind which the new thing is.</summary>
    public GuidePlace Tile { get; set; }

    public Overlay Overlay => Get<Overlay>()!;

    public void ShowWay() => TutorialManager.Present?.Find(Tile)?.Get<MenuTile>()?.CallForNew();
}
