using System.Globalization;

namespace SpiltInk;

/// <summary>Asks whether to go on with the player who is still on this device.</summary>
public class FoundBox : ServiceBox
{
    [Scene] readonly Text txtPlayer = null!;

    Action? goOn;
    Action? begin;
    Action? cancel;

    public static void Open(OwnPlayer player, Action goOn, Action begin, Action cancel)
    {
        var box = ServiceScreen.Instance.found;
        box.Object.SetActive(true);
        (box.goOn, box.begin, box.cancel) = (goOn, begin, cancel);
        box.txtPlayer.Value = string.Create(CultureInfo.InvariantCulture, $"{player.Name}  {player.Area}-{player.Stage}").Trim();
    }

    public void GoOn() => Answer(goOn);

    public void Begin() => Answer(begin);

    public override void Leave() => Answer(cancel);

    void Answer(Action? answer)
    {
        Object.SetActive(false);
        answer?.Invoke();
    }
}
