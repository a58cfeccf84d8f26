namespace SpiltInk;

/// <summary>A tile of the main screen. It is dark while it can't be used.</summary>
public class MenuTile : Button
{
    static readonly Color DarkTile = new(0.36f, 0.32f, 0.5f);

    const float DarkIconAlpha = 0.5f;
    const float DarkLabelAlpha = 0.75f;

    /// <summary>The one that was pressed in vain, and is pressed again for the player when the road is back.</summary>
    static MenuTile? wanted;

    Sequence? beat;

    public Image? Tile { get; set; }

    public Image? Icon { get; set; }

    public Text? Label { get; set; }

    /// <summary>Holds the red dot, which calls nobody to a dark tile.</summary>
    public SceneObject? News { get; set; }

    /// <summary>A dot of its own for what has just opened behind it.</summary>
    public SceneObject? Fresh { get; set; }

    /// <summary>False where a button of the fight has just been: whoever presses there meant that one.</summary>
    public bool CanWait { get; set; } = true;

    public void CallForNew() => Fresh?.SetActive(true);

    /// <summary>A locked tile tells why itself. One that is only dark while a battle begins, lasts or ends says so, and beats until it opens by itself.</summary>
    protected override void OnClick()
    {
        base.OnClick();
        if (IsUsable)
        {
            Fresh?.SetActive(false);
        }
        if (!IsUsable && Get<ContentLock>()?.Mark?.ActiveSelf != true)
        {
            MainUIManager.Present?.OpenToastCenter(LocalizationText.GetText(CanWait ? "msg_afterfight" : "msg_notuse"), 2);
            wanted?.Forget();
            if (CanWait)
            {
                wanted = this;
                beat = MainUIManager.Beat(Object, -1);
            }
        }
    }

    protected override void EveryFrame()
    {
        if (wanted == this && IsUsable && BattleHandler.IsOnRoad && BattleHandler.Present?.onChangeStage == false && !Overlay.IsAnyOpen && MainUIManager.Present?.IsBoxHeld() == false)
        {
            Forget();
            OnClick();
            Overlay.HoldBossForSomebody();
        }
    }

    /// <summary>What the player does behind another view isn't seen here, and he won't remember the press.</summary>
    protected override void Hidden()
    {
        base.Hidden();
        if (wanted == this)
        {
            Forget();
        }
    }

    protected override void DoStateTransition(ControlState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        if (Tile == null || Icon == null || Label == null)
        {
            return;
        }
        var isDark = state == ControlState.Disabled;
        Tile.Color = isDark ? DarkTile : Color.White;
        Icon.Alpha = isDark ? DarkIconAlpha : 1;
        Label.Alpha = isDark ? DarkLabelAlpha : 1;
        News?.SetActive(!isDark);
    }

    void Forget()
    {
        wanted = null;
        beat?.Kill();
        Object.LocalScale = Vector3.One;
    }
}
