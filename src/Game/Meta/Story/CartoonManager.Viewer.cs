namespace SpiltInk;

/// <summary>The viewer: a title, then the pages, each after a tap or in its time.</summary>
public partial class CartoonManager
{
    const float PageTime = 4;

    /// <summary>Seconds until a page that was still loading is tried again.</summary>
    const float Patience = 0.5f;

    [Scene] readonly Overlay goPnCartoon = null!;
    [Scene] readonly Text txtCartoonArea = null!;
    [Scene] readonly StoryPage imgCartoon = null!;

    /// <summary>Says that a click turns the page.</summary>
    [Scene] readonly SceneObject goNext = null!;
    [Scene] readonly AudioSource pageSound = null!;

    dCartoon? cartoon;
    AssetHandle<Sprite>? cartoonHandle;
    Sequence? fade;
    bool bAuto;

    bool bNext
    {
        get;
        set
        {
            field = value;
            goNext.SetActive(value);
        }
    }

    /// <summary>The page shown; 0 is the title.</summary>
    public int iPage { get; private set; }

    public bool IsCartoonPlaying() => goPnCartoon.IsOpen;

    /// <summary>Plays a cartoon; the battle screen hears when it has ended, at once when there is none.</summary>
    public virtual void OpenCartoon(dCartoon? cartoondata, bool bauto)
    {
        if (IsCartoonPlaying())
        {
            return;
        }
        if (cartoondata == null)
        {
            BattleUIManager.Present?.EndCartoon();
            return;
        }
        (cartoon, bAuto, bNext, iPage) = (cartoondata, bauto, false, 0);
        txtCartoonArea.Value = LocalizationText.GetText(cartoondata.name);
        txtCartoonArea.Color = imgCartoon.Picture.Color = Color.White.WithAlpha(0);
        goPnCartoon.OpenBehind();
        fade = new Sequence(this).Append(txtCartoonArea.Fade(1, 0.5f)).Call(() => bNext = true);
        AwaitNext(PageTime);
    }

    /// <summary>Turns the page, or closes the cartoon after the last one. Nothing happens while a page comes.</summary>
    public void NextCartoon()
    {
        if (!bNext)
        {
            return;
        }
        bNext = false;
        CancelCalls(TurnByItself);
        if (iPage >= cartoon!.count)
        {
            fade = new Sequence(this).Append(imgCartoon.Picture.Fade(0, 0.5f)).Call(SkipCartoon);
            return;
        }
        iPage++;
        cartoonHandle?.Release();
        cartoonHandle = Assets.Load<Sprite>(StoryPage.AddressOf(cartoon.theme, cartoon.num, iPage), ShowPage);
        AwaitNext(PageTime);
    }

    /// <summary>The player's way out, and what the last page ends with.</summary>
    public void SkipCartoon()
    {
        goPnCartoon.Drop();
        MainUIManager.Present?.CheckCanvas_9();
    }

    /// <summary>However the viewer went: nothing of this cartoon falls into the next one, and the battle goes on.</summary>
    public void LeaveCartoon()
    {
        CancelCalls(TurnByItself);
        fade?.Kill();
        cartoonHandle?.Release();
        imgCartoon.Clear();
        bNext = false;
        BattleUIManager.Present?.EndCartoon();
    }

    void ShowPage(AssetHandle<Sprite> loaded)
    {
        imgCartoon.Show(loaded.Result, cartoon!.theme, cartoon.num, iPage);
        pageSound.Play();
        if (iPage == 1)
        {
            fade = new Sequence(this)
                .Append(txtCartoonArea.Fade(0, 0.3f))
                .Append(imgCartoon.Picture.Fade(1, 0.3f))
                .Call(() => bNext = true);
            return;
        }
        imgCartoon.Move(() => bNext = true);
    }

    void AwaitNext(float seconds)
    {
        if (bAuto)
        {
            CallIn(seconds, TurnByItself);
        }
    }

    /// <summary>A page that comes late is waited for: behind the cartoon stands a battle.</summary>
    void TurnByItself()
    {
        if (bNext)
        {
            NextCartoon();
        }
        else
        {
            AwaitNext(Patience);
        }
    }
}
