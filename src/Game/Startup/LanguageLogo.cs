namespace SpiltInk;

/// <summary>Shows the game's name in the player's language where it is drawn, else as its image has it.</summary>
public class LanguageLogo : Component
{
    protected override void Created()
    {
        if (Assets.Find<Sprite>($"title[logo-{TextLanguage.CodeOf(SingleManager.GetSavedLanguage()).ToLowerInvariant()}]") is { } logo)
        {
            Get<Image>()?.Sprite = logo;
        }
    }
}
