/*
 * Shows what a draw has brought. Show writes the foot, lays the cards with their backs up and
 * starts the routine TurnAll, which turns them in order with the buttons locked and then reports
 * through Revealed and, if draws repeat, through Repeated. The drawing itself is left to the
 * handlers of these callbacks. The toggle is the only store of whether draws repeat here, and it
 * goes off when the result is hidden or the game is paused.
 */
using System.Collections;

namespace SpiltInk;

/// <summary>The result of a draw: its cards turn one after another, then it can be drawn again.</summary>
public class GachaReveal : Component
{
    /// <summary>
    /// The largest draw has its own sound and the shorter pause: 55 cards take 55 × 0.03 = 1.65
    /// seconds instead of 2.2.
    /// </summary>
    const int Most = 55;
    const float Pause = 0.04f;
    const float ShortPause = 0.03f;

    /// <summary>Seconds for a look at the cards before the next draw that goes on by itself.</summary>
    const float RepeatPause = 1.2f;

    [Scene] readonly DrawnCard template = null!;
    [Scene] readonly SceneObject table = null!;

    /// <summary>Tells the highest grade before the cards turn.</summary>
    [Scene] readonly Image imgLight = null!;
    [Scene] readonly Color[] colGrades = [];

    [Scene] readonly Button btnOk = null!;
    [Scene] readonly Button[] btnDraws = [];
    [Scene] readonly Text[] txtDraws = [];
    [Scene] readonly Text[] txtPrices = [];
    [Scene] readonly SceneObject goAgain = null!;
    [Scene] readonly Toggle tglRepeat = null!;

    [Scene] readonly SceneObject goLevel = null!;
    [Scene] readonly Text txtLevel = null!;
    [Scene] readonly Slider sldLevel = null!;
    [Scene] readonly SceneObject goSouls = null!;
    [Scene] readonly Text txtSouls = null!;

    /// <summary>
    /// Copies of the template, kept for later draws. The list grows to the largest draw so far and
    /// doesn't shrink.
    /// </summary>
    readonly List<DrawnCard> cards = [];
    Routine? turning;

    /// <summary>A tap has asked for all cards at once.</summary>
    bool isHurried;

    public Overlay Overlay => Get<Overlay>()!;

    /// <summary>The next draw for diamonds goes on by itself.</summary>
    public bool IsRepeating => tglRepeat.IsOn;

    /// <summary>All cards have turned.</summary>
    public Action? Revealed { get; set; }

    /// <summary>It is time for the next draw that goes on by itself.</summary>
    public Action? Repeated { get; set; }

    public void EndRepeating() => tglRepeat.IsOn = false;

    public void Show(Drawn drawn)
    {
        if (!Overlay.IsOpen)
        {
            Overlay.Open();
        }
        WriteFoot(drawn);
        // Grades count from 1, the colours from 0. The light keeps its own alpha, so only its tint
        // changes.
        imgLight.Color = colGrades[drawn.Grade - 1].WithAlpha(imgLight.Color.A);
        Lay(drawn.Items);
        // A routine still running from the draw before would go on turning the cards just laid.
        turning?.Stop();
        turning = StartRoutine(TurnAll(drawn.Items.Length));
    }

    /// <summary>
    /// Only sets a flag that TurnAll reads after each card; the cards left then turn without a
    /// pause between them. TurnAll clears it at its start, so a tap doesn't carry over to the next
    /// draw.
    /// </summary>
    public void Hurry() => isHurried = true;

    /// <summary>
    /// Left on, the toggle would make the next draw for diamonds repeat as well.
    /// </summary>
    protected override void Hidden() => EndRepeating();

    /// <summary>Nobody looks at the cards any more.</summary>
    protected override void Paused(bool paused) => EndRepeating();

    void Lay(DrawnItem[] items)
    {
        while (cards.Count < items.Length)
        {
            cards.Add(template.Object.Copy(table).Get<DrawnCard>()!);
        }
        for (var i = 0; i < cards.Count; i++)
        {
            // Hiding every card first keeps those left over from a larger draw out of sight;
            // DrawnCard.Lay shows the others again.
            cards[i].Object.SetActive(false);
            if (i < items.Length)
            {
                cards[i].Object.UseRect().AnchoredPosition = CardPlaces.Of(i, items.Length);
                cards[i].Object.LocalScale = new Vector3(CardPlaces.SizeOf(items.Length));
                cards[i].Lay(items[i]);
            }
        }
    }

    IEnumerator TurnAll(int count)
    {
        isHurried = false;
        PlaySound(count);
        SetUsable(false);
        // Read once: a toggle switched while the cards turn changes neither their pace nor whether
        // Repeated is called. GachaUIManager.Repeat then draws only if it still holds a draw to
        // repeat.
        var isRepeating = IsRepeating;
        var pause = isRepeating ? null : YieldInstructionCache.WaitForSeconds(count == Most ? ShortPause : Pause);
        for (var i = 0; i < count; i++)
        {
            cards[i].Turn();
            if (!isHurried)
            {
                yield return pause;
            }
        }
        yield return pause;
        // The buttons work again before the wait for the next draw, so the player can step in
        // during those 1.2 seconds.
        SetUsable(true);
        Revealed?.Invoke();
        if (isRepeating)
        {
            yield return YieldInstructionCache.WaitForSeconds(RepeatPause);
            Repeated?.Invoke();
        }
    }

    void WriteFoot(Drawn drawn)
    {
        var terms = drawn.Kind.Terms(DataHandler.Const);
        goAgain.SetActive(!drawn.IsFree);
        tglRepeat.Object.SetActive(!drawn.IsFree);
        for (var i = 0; i < btnDraws.Length; i++)
        {
            txtDraws[i].Value = FormatString.Text("gacha_much", DrawKind.Counts[i]);
            var price = terms.Price(DrawKind.Counts[i]);
            txtPrices[i].Value = Price.Write(eGoods.Dia, price);
            // GachaUIManager.Take puts the new wallet in place before it shows a paid draw, so the
            // colour tells whether one more can be paid.
            txtPrices[i].Color = Price.ColorOf(price <= DataHandler.Dia);
        }
        goLevel.SetActive(drawn.Kind.Level != null);
        if (drawn.Kind.Level != null)
        {
            txtLevel.Value = FormatString.Text("gacha_level", GachaLevel.Of(drawn.Kind));
            sldLevel.Value = GachaLevel.Progress(drawn.Kind);
        }
        goSouls.SetActive(drawn.SoulStones > 0);
        txtSouls.Value = FormatString.Fill("{0:#,0}", drawn.SoulStones);
    }

    void SetUsable(bool isUsable)
    {
        btnOk.Interactable = isUsable;
        Array.ForEach(btnDraws, button => button.Interactable = isUsable);
    }

    static void PlaySound(int count)
    {
        // A draw of any other size begins without a sound.
        switch (count)
        {
            case 1: SfxManager.Instance.Gacha1SFXStart(); break;
            case 11: SfxManager.Instance.Gacha11SFXStart(); break;
            case Most: SfxManager.Instance.Gacha55SFXStart(); break;
        }
    }
}
