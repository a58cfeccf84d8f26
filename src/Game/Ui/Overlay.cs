using System.Collections;

namespace SpiltInk;

/// <summary>Stands on the root of every screen and window. Its scene file says here what opening, closing and the way back do.</summary>
public partial class Overlay : Follower
{
    /// <summary>Seconds in which a player has seen what he didn't ask for, or has gone away from it.</summary>
    const float UnaskedTime = 10;

    /// <summary>Seconds without a sign of the player after which he has gone away from what he had asked for.</summary>
    const float LateTime = 60;

    /// <summary>What comes to light takes no press for so many seconds: a double click closes one thing, and presses nothing below.</summary>
    public const float Unheard = 0.35f;

    bool isHoldingBoss;
    bool isLeaving;

    /// <summary>The screen from which the player came here, to which his way back leads.</summary>
    Overlay? cameFrom;

    /// <summary>A screen clears the view and gives the battle back when it closes. Anything else lies over what is open.</summary>
    public bool IsScreen { get; set; }

    /// <summary>The screen also opens and closes in the raid's lobby.</summary>
    public bool InRaid { get; set; }

    /// <summary>Screens that are tabs of each other share a name: the way back leads out of them, not from tab to tab.</summary>
    public string TabOf { get; set; } = "";

    /// <summary>The battle's automatics don't wait until it is closed.</summary>
    public bool LetsBossCome { get; set; }

    /// <summary>The hero comes back from a fight to this screen, and strikes nobody before it is closed.</summary>
    public bool LetsHeroRest { get; set; }

    /// <summary>The back key doesn't close it.</summary>
    public bool MustAnswer { get; set; }

    /// <summary>What the currency bar shows meanwhile; without any the bar stays as it is.</summary>
    public eGoods[] Goods { get; set; } = [];

    public Action? Opened { get; set; }

    /// <summary>Runs however it goes: by its way back, for another screen, or for a boss.</summary>
    public Action? Closed { get; set; }

    /// <summary>The player's own way out, when there is more to it than closing.</summary>
    public Action? Back { get; set; }

    public bool IsOpen => Object.ActiveInScene;

    /// <summary>Away from the road a screen would sweep away what the battle shows.</summary>
    bool IsAllowed => !IsScreen || (BattleHandler.TypeNow != BattleType.Ready && (BattleHandler.type == BattleType.Stage || (InRaid && BattleHandler.type == BattleType.PVE)));

    /// <summary>False when no screen can open now.</summary>
    public bool Open()
    {
        if (!MayTurn())
        {
            return false;
        }
        var from = TopMost(static overlay => overlay.IsScreen);
        var back = TabOf.Length > 0 && TabOf == from?.TabOf ? from.cameFrom : from;
        if (from is { isLeaving: true })
        {
            cameFrom = LeadsBackTo(from) ? null : cameFrom;
        }
        else if (back?.LeadsBackTo(this) != true)
        {
            cameFrom = back;
        }
        Show(isAlone: true);
        return true;
    }

    /// <summary>Opens by itself: a boss waits for it no longer than for a message, so that nobody who sleeps stands still until morning.</summary>
    public void OpenUnasked()
    {
        Show(isAlone: true);
        CallIn(UnaskedTime, LetBossCome);
    }

    /// <summary>Opens under the result of the battle from which the player comes back to it.</summary>
    public void OpenBehind() => Show(isAlone: false);

    /// <summary>False when no screen can close now.</summary>
    public bool Close()
    {
        if (!MayTurn())
        {
            return false;
        }
        Drop();
        if (IsScreen && isLeaving && cameFrom is { IsAllowed: true } former && Exists(former))
        {
            former.Show(isAlone: true);
        }
        else if (IsScreen)
        {
            MainUIManager.Present?.ShowBattle();
        }
        return true;
    }

    /// <summary>Hides it at once and leads nowhere. The input rests only if there was something to press.</summary>
    public void Drop()
    {
        if (IsOpen)
        {
            Input.Rest(Unheard);
        }
        Object.SetActive(false);
    }

    /// <summary>Says so when the screen can neither open nor close now.</summary>
    public bool MayTurn()
    {
        if (!IsAllowed)
        {
            MainUIManager.Present?.OpenPopup1Button(LocalizationText.GetText("msg_notuse"));
        }
        return IsAllowed;
    }

    /// <summary>What the back key and the button for it do.</summary>
    public void Leave()
    {
        isLeaving = true;
        if (Back != null)
        {
            Back();
        }
        else if (!MustAnswer)
        {
            Close();
        }
        isLeaving = false;
    }

    /// <summary>Closes it as the way back does, for a way out that has asked the player something first.</summary>
    public void GoBack()
    {
        isLeaving = true;
        Close();
        isLeaving = false;
    }

    protected override void Shown()
    {
        open.Add(this);
        MainUIManager.Present?.EndToasts();
        if (!LetsBossCome)
        {
            isHoldingBoss = true;
            BattleUIManager.Present?.PauseBossAuto();
        }
        ShowGoods();
        Opened?.Invoke();
        Update();
    }

    protected override void Hidden()
    {
        open.Remove(this);
        if (Object.Scene is { IsLive: true })
        {
            ShowGoods();
            Closed?.Invoke();
            CancelCalls(LetBossCome);
            LetBossCome();
        }
    }

    /// <summary>Nobody is led back to what he has left, nor kept between screens that lead to each other in a circle.</summary>
    bool LeadsBackTo(Overlay screen)
    {
        var way = this;
        while (way != null && way != screen)
        {
            way = way.cameFrom;
        }
        return way != null;
    }

    void Show(bool isAlone)
    {
        var canvas = Object.GetAbove<Canvas>();
        if (IsScreen)
        {
            MainUIManager.Present?.MakeRoom(canvas, isAlone);
        }
        canvas?.Enabled = true;
        Object.SetActive(true);
    }

    IEnumerator LetBossComeToNobody()
    {
        var opened = Time.UnscaledNow;
        while (Time.UnscaledNow - Math.Max(opened, Input.LastUsed) < LateTime)
        {
            yield return null;
        }
        LetBossCome();
    }

    void LetBossCome()
    {
        if (isHoldingBoss)
        {
            isHoldingBoss = false;
            BattleUIManager.Present?.RestoreBossAuto();
        }
    }

    void ShowGoods()
    {
        if (Goods.Length > 0)
        {
            MainUIManager.Present?.ShowGoods(TopMost(static overlay => overlay.Goods.Length > 0)?.Goods ?? [eGoods.Gold, eGoods.Dia]);
        }
    }
}
