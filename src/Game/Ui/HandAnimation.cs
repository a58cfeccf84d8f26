using System.Collections;

namespace SpiltInk;

/// <summary>The hand that sweeps over a panel's list and lays out or takes away its cards. It stands on the list.</summary>
public class HandAnimation : Component
{
    const float HAND_RIGHT_POSITION = 3160;
    const float HAND_LEFT_POSITION = -400;
    const float HAND_MOVE_SPEED = 0.25f;
    const float HAND_ROTATE_VALUE = 15;
    const float HAND_ROTATE_SPEED = 0.25f;
    const float CONTROL_VALUE = 180;
    const float CARD_POS_VALUE = 100;
    const float CARD_SPEED = 0.03f;

    [Scene] readonly SceneObject parentUI = null!;
    [Scene] readonly SceneObject handRect = null!;
    [Scene] readonly SceneObject handBlind = null!;

    List<ListCell> cards = [];
    Routine? sweep;
    bool isSweeping;

    /// <summary>A sweep is being prepared or runs: cells keep their frames hidden.</summary>
    public static bool isPlaying { get; set; }

    /// <summary>Before the first card is touched: the list may still scroll.</summary>
    public Action? Began { get; set; }

    /// <summary>Cards that were waiting for the hand show themselves when they are refreshed.</summary>
    public Action? Ended { get; set; }

    float HandX => handRect.Rect!.AnchoredPosition.X;

    /// <summary>Takes the cards away, then switches the panel off.</summary>
    public void Close() => Begin(isOpen: false);

    protected override void Shown() => Begin(isOpen: true);

    /// <summary>A panel that is switched off half-way must not leave the cards of all panels hidden.</summary>
    protected override void Hidden()
    {
        if (isSweeping)
        {
            End();
        }
    }

    void Begin(bool isOpen)
    {
        (isSweeping, isPlaying) = (true, true);
        sweep?.Stop();
        sweep = StartRoutine(Sweep(isOpen));
    }

    IEnumerator Sweep(bool isOpen)
    {
        var list = Get<RecycledList>()!;
        while (list.Cells.Count == 0)
        {
            yield return null;
        }
        cards = [.. list.Cells];
        ShowFrames(!isOpen);
        yield return null;
        Began?.Invoke();
        yield return null;

        // The list may have moved on to other cards.
        cards = [.. list.Cells];
        ShowFrames(!isOpen);
        handBlind.SetActive(true);
        handRect.Rect!.AnchoredPosition = new Vector2(isOpen ? HAND_RIGHT_POSITION : HAND_LEFT_POSITION, 0);
        handRect.LocalAngles = new Vector3(0, 0, isOpen ? -HAND_ROTATE_VALUE : HAND_ROTATE_VALUE);
        handRect.TurnLocal(-handRect.LocalAngles, HAND_ROTATE_SPEED).Id(this);
        handRect.MoveAnchoredX(isOpen ? HAND_LEFT_POSITION : HAND_RIGHT_POSITION, HAND_MOVE_SPEED).Ease(Ease.Linear).Id(this).OnComplete(() => Finish(isOpen));
        yield return isOpen ? LayOut() : TakeAway();
    }

    /// <summary>The last card comes at once, each further one when the hand has moved on by their distance; one a frame at most.</summary>
    IEnumerator LayOut()
    {
        var crossPos = HandX + CONTROL_VALUE;
        var i = cards.Count - 1;
        while (i >= 0)
        {
            if (crossPos >= HandX)
            {
                var card = cards[i--].Object;
                ShowFrame(card, true);
                card.MoveAnchoredX(card.Rect!.AnchoredPosition.X - CARD_POS_VALUE, CARD_SPEED).Loops(2, LoopKind.BackAndForth);
                crossPos -= Spacing();
            }
            yield return null;
        }
    }

    IEnumerator TakeAway()
    {
        var crossPos = HandX - CONTROL_VALUE;
        var i = 0;
        while (i < cards.Count)
        {
            if (crossPos <= HandX)
            {
                ShowFrame(cards[i++].Object, false);
                crossPos += Spacing();
            }
            yield return null;
        }
    }

    float Spacing() => cards.Count < 2 ? 0 : Vector2.Distance(cards[0].Object.Rect!.AnchoredPosition, cards[1].Object.Rect!.AnchoredPosition);

    void Finish(bool isOpen)
    {
        if (!isOpen)
        {
            parentUI.SetActive(false);
        }
        End();
        Ended?.Invoke();
    }

    void End()
    {
        (isSweeping, isPlaying) = (false, false);
        sweep?.Stop();
        Tweens.Kill(this);
        handBlind.SetActive(false);
        ShowFrames(true);
    }

    void ShowFrames(bool isShown)
    {
        foreach (var card in cards)
        {
            ShowFrame(card.Object, isShown);
        }
    }

    static void ShowFrame(SceneObject card, bool isShown) => card.Get<IHandCard>()?.MainFrame.SetActive(isShown);
}
