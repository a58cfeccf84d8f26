namespace SpiltInk;

/// <summary>Starts with the words of another text.</summary>
public class AreaText : Component
{
    [Scene] readonly Text areaNameText = null!;

    protected override void Started() => Get<Text>()!.Value = areaNameText.Value;
}
