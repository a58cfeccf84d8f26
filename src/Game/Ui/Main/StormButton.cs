namespace SpiltInk;

/// <summary>Calls the storm. Pressed too early, or in a fight that allows none, it says why nothing comes.</summary>
public class StormButton : Button
{
    /// <summary>The gauge stays full from the call until the storm is there.</summary>
    static bool IsComing => BattleHandler.IsOnRoad && (CreatureHandler.ost is not { onFeverMode: false } hero || hero.IsFeverMax());

    protected override void OnClick()
    {
        if (IsUsable || IsComing || Get<ContentLock>()?.IsLocked == true)
        {
            base.OnClick();
            return;
        }
        var why = BattleHandler.IsOnRoad ? "tutorial_fever_02" : "msg_notuse";
        MainUIManager.Present?.OpenToastCenter(LocalizationText.GetText(why), 2);
    }
}
