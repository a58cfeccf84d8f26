namespace SpiltInk;

/// <summary>Shows the game's name in the player's language where it is drawn, else as its image has it.</summary>
public class LanguageLogo : Component
{
    protected override void Created()
    {
        var address = $"title[logo-{TextLanguage.CodeOf(SingleManager.GetSavedLanguage()).ToLowerInvariant()}]";
        if (Get<Image>() is { } image && Assets.Has<Sprite>(address))
        {
            image.Sprite = Assets.Sprite(address);
        }
    }
}
