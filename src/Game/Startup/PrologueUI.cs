namespace SpiltInk;

/// <summary>The story that a new player sees while the game loads: page after page, by itself or by taps.</summary>
public class PrologueUI : Component
{
    const int LastPage = 36;
    const float PageTime = 4;

    [Scene] readonly SceneObject goPnCartoon = null!;
    [Scene] readonly Text txtCartoonArea = null!;
    [Scene] readonly StoryPage imgCartoon = null!;

    /// <summary>Says that a click turns the page.</summary>
    [Scene] readonly SceneObject goNext = null!;
    [Scene] readonly AudioSource pageSound = null!;

    Sequence? sequence;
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
    public static bool HasPages => Assets.Has<Sprite>(StoryPage.AddressOf(1, 0, 1));

    public bool IsPlaying() => bPlaying;

    public void PrologueStart()
    {
        if (bPlaying)
        {
            return;
        }
        (bNext, bPlaying, page) = (false, true, 0);
        txtCartoonArea.Value = LocalizationText.GetText("cartoon0");
        txtCartoonArea.Color = imgCartoon.Picture.Color = Color.White.WithAlpha(0);
        sequence = new Sequence(this)
            .Call(() => goPnCartoon.SetActive(true))
            .Append(txtCartoonArea.Fade(1, 0.5f))
            .Wait(1.5)
            .Call(() => SetProlugue(page = 1))
            .Append(txtCartoonArea.Fade(0, 0.3f))
            .Append(imgCartoon.Picture.Fade(1, 0.3f))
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
            sequence = new Sequence(this).Append(imgCartoon.Picture.Fade(0, 0.5f)).Call(SkipPrologue);
            return;
        }
        page++;
        SetProlugue(page);
        pageSound.Play();
        imgCartoon.Move(() => bNext = true);
        CallIn(PageTime, Next);
    }

    public bool SetProlugue(int page)
    {
        if (page is < 0 or > LastPage)
        {
            return false;
        }
        imgCartoon.Show(Assets.Sprite(StoryPage.AddressOf(1, 0, page)), 1, 0, page);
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
        goPnCartoon.SetActive(false);
        imgCartoon.Clear();
        bPlaying = false;
    }
}
