namespace SpiltInk;

/// <summary>What is asked of the server: it draws, charges and counts.</summary>
public partial class GachaUIManager
{
    const int Weapons = 0;

    bool isAsking;

    /// <summary>The kind that the buttons below a result draw again.</summary>
    int numberAgain;

    /// <summary>The draw that goes on by itself.</summary>
    (int Number, int Count)? repeated;

    /// <summary>Draws for diamonds.</summary>
    public void Draw(int gachaNumber, int count)
    {
        if (!SvConnectManager.Instance.MayBegin())
        {
            return;
        }
        if (IsGift(gachaNumber, count))
        {
            TutorialFirstGacha();
            return;
        }
        var kind = DrawKind.All[gachaNumber];
        if (DataHandler.Dia < kind.Terms(DataHandler.Const).Price(count))
        {
            reveal.EndRepeating();
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_nogood"));
            return;
        }
        if (!isAsking)
        {
            numberAgain = gachaNumber;
            repeated = reveal.IsRepeating ? (gachaNumber, count) : null;
            Ask(kind, kind.PathOf(count), Errand.Ask);
        }
    }

    public void DrawAgain(int count) => Draw(numberAgain, count);

    /// <summary>Draws for a video that was watched.</summary>
    public void DrawFree(int gachaNumber)
    {
        if (!isAsking)
        {
            var kind = DrawKind.All[gachaNumber];
            Ask(kind, kind.Paths[^1], Errand.Keep);
        }
    }

    /// <summary>The first weapon costs nothing.</summary>
    public static bool IsGift(int gachaNumber, int count) => gachaNumber == Weapons && count == 1 && IsGuided(DrawRules.FirstDrawStep);

    /// <summary>The tutorial gives the first weapon.</summary>
    public void TutorialFirstGacha()
    {
        numberAgain = Weapons;
        Ask(DrawKind.All[Weapons], UrlApi.TutorialGacha, Errand.Ask);
    }

    void Ask(DrawKind kind, string path, Errand errand)
    {
        isAsking = true;
        SvConnectManager.Instance.Send<dGachaReturn>(errand, path, reply => Take(kind, reply, isGift: path == UrlApi.TutorialGacha), _ => Fail(), reveal.EndRepeating);
    }

    void Fail()
    {
        isAsking = false;
        reveal.EndRepeating();
    }

    /// <summary>The tutorial leads the player, who has just won the second stage, through his first draw.</summary>
    static bool IsGuided(int lastStep) =>
        TutorialManager.Instance.nowTutoGrade <= lastStep && DataHandler.PlayData is { clearArea: 1, clearStage: 2 };
}
