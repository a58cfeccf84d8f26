namespace SpiltInk;

/// <summary>The window that announces something new. However it goes, a dot then leads to the new thing.</summary>
public class GuideNote : Component
{
    /// <summary>The tile behind which the new thing is, and others that have to do with it.</summary>
    public GuidePlace[] Tiles { get; set; } = [];

    public Overlay Overlay => Get<Overlay>()!;

    public void ShowWay() => Array.ForEach(Tiles, static tile => TutorialManager.Present?.Find(tile)?.Get<MenuTile>()?.CallForNew());
}
