using System.Globalization;

namespace SpiltInk;

/// <summary>The story that a new player sees while the game loads: page after page, by itself or by taps.</summary>
public class PrologueUI : Component
{
    const int LastPage = 36;
    const float PageTime = 4;

    static readonly float[] Jolt = [-30, 20, -10, 0];
    static readonly float[] BigJolt = [-80, 40, -20, 0];

    /// <summary>Pages that don't stand still, and how far they go to a side.</summary>
    static readonly Dictionary<int, (float Reach, Action<PrologueUI> Begin)> Moves = new()
    {
        [8] = (30, story => story.Swing(Jolt, 0.05f)),
        [15] = (30, story => story.Swing(Jolt, 0.05f)),
        [17] = (70, story => story.Tremble(70, 0.25f, 60)),
        [18] = (90, story => story.Tremble(90, 0.15f, 80)),
        [19] = (150, story => story.Tremble(150, 0.15f, 100)),
        [32] = (80, story => story.Swing(BigJolt, 0.07f)),
    };

    [Scene] readonly SceneObject goPnCartoon = null!;
    [Scene] readonly Text txtCartoonArea = null!;
    [Scene] readonly Image imgCartoon = null!;

    /// <summary>Says that a click turns the page.</summary>
    [Scene] readonly SceneObject goNext = null!;
    [Scene] readonly AudioSource pageSound = null!;

    Sequence? sequence;
    string language = "en";
    bool bPlaying;

    bool bNext
    {
        get;
        set
        {
            field = value;
            goNext.SetActive(value);
        }
    }

    /// <summary>The page shown; 0 before the first.</summary>
    public int page { get; private set; }

    /// <summary>Without a first page there is no story to tell.</summary>
    public static bool HasPages => Assets.Has<Sprite>(AddressOf("en", 1));

    public bool IsPlaying() => bPlaying;

    public void PrologueStart()
    {
        if (bPlaying)
        {
            return;
        }
        (bNext, bPlaying, page) = (false, true, 0);
        language = SingleManager.GetSavedLanguage() switch
        {
            TextLanguage.Japanese => "ja",
            TextLanguage.Korean => "ko",
            _ => "en",
        };
        txtCartoonArea.Value = LocalizationText.GetText("cartoon0");
        txtCartoonArea.Color = imgCartoon.Color = Color.White.WithAlpha(0);
        sequence = new Sequence(this)
            .Call(() => goPnCartoon.SetActive(true))
            .Append(txtCartoonArea.Fade(1, 0.5f))
            .Wait(1.5)
            .Call(() => SetProlugue(page = 1))
            .Append(txtCartoonArea.Fade(0, 0.3f))
            .Append(imgCartoon.Fade(1, 0.3f))
            .Call(() => bNext = true);
        CallIn(PageTime, Next);
    }

    /// <summary>Turns the page: after its time, or when the player taps.</summary>
    public void Next()
    {
        if (!bNext)
        {
            return;
        }
        bNext = false;
        CancelCalls(Next);
        if (page >= LastPage)
        {
            sequence = new Sequence(this).Append(imgCartoon.Fade(0, 0.5f)).Call(SkipPrologue);
            return;
        }
        page++;
        SetProlugue(page);
        pageSound.Play();
        Tweens.Complete(imgCartoon.Object);
        if (Moves.TryGetValue(page, out var move))
        {
            move.Begin(this);
        }
        else
        {
            bNext = true;
        }
        CallIn(PageTime, Next);
    }

    public bool SetProlugue(int page)
    {
        if (page is < 0 or > LastPage)
        {
            return false;
        }
        imgCartoon.Sprite = Assets.Sprite(AddressOf(language, page));
        imgCartoon.Enabled = imgCartoon.Sprite != null;
        // A page that moves is so much larger that its edge stays out of sight.
        imgCartoon.Object.LocalScale = new Vector3(1 + 2 * Moves.GetValueOrDefault(page).Reach / imgCartoon.Rect.Width);
        return true;
    }

    /// <summary>Ends the story, wherever it is.</summary>
    public void SkipPrologue()
    {
        if (!bPlaying)
        {
            return;
        }
        CancelCalls(Next);
        sequence?.Kill();
        Tweens.Complete(imgCartoon.Object);
        goPnCartoon.SetActive(false);
        imgCartoon.Sprite = null;
        bPlaying = false;
    }

    protected override void Started() => goNext.ScaleTo(1.12f, 0.7f).Loops(-1, LoopKind.BackAndForth);

    static string AddressOf(string language, int page) => string.Create(CultureInfo.InvariantCulture, $"Cartoon/1/0/{language}/{page}");

    /// <summary>The page is thrown about; meanwhile it can't be turned.</summary>
    void Swing(float[] places, float step)
    {
        sequence = new Sequence(this);
        foreach (var x in places)
        {
            sequence.Append(imgCartoon.Object.MoveAnchoredX(x, step));
        }
        sequence.Call(() => bNext = true);
    }

    /// <summary>The page trembles until the next one comes.</summary>
    void Tremble(float strength, float seconds, float vibrato)
    {
        imgCartoon.Object.ShakeAnchored(new Vector2(strength, 0), seconds, new Shake(vibrato)).Loops(-1);
        bNext = true;
    }
}
