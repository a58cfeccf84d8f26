/*
 * Runs the panel where a new player picks a name and accepts terms and privacy. NameEntry checks
 * and stores the name and calls SetBtnNameStart after each change of its state, which sets the
 * buttons and the hint from that state and the two toggles. Once the name is stored,
 * ActionNameSave closes the panel and GoOn leads to the download or the game.
 */
namespace SpiltInk;

/// <summary>A new player's name, and what he agrees to.</summary>
public partial class IntroUIManager
{
    [Scene] readonly SceneObject goPnName = null!;
    [Scene] readonly Button btnNameCheck = null!;
    [Scene] readonly Button btnNameStart = null!;
    [Scene] readonly Toggle tglNameTerms = null!;
    [Scene] readonly Toggle tglNamePrivacy = null!;
    [Scene] readonly InputField inputName = null!;
    [Scene] readonly Text txtNameHelp1 = null!;
    [Scene] readonly Text txtNameHelp2 = null!;

    /// <summary>
    /// Built at first use, because an initializer could not reach the scene's fields or these
    /// methods. OpenPlayerName is also its way to start over.
    /// </summary>
    NameEntry Entry => field ??= new NameEntry(inputName, txtNameHelp1, SetBtnNameStart, OpenPlayerName);

    public void OpenPlayerName()
    {
        goPnName.SetActive(true);
        (tglNameTerms.IsOn, tglNamePrivacy.IsOn) = (false, false);
        // Comes after the toggles are reset: Clear calls SetBtnNameStart, which reads them.
        Entry.Clear();
    }

    public void PlayerNameEntered() => Entry.Typed();

    public void SetBtnNameStart()
    {
        btnNameCheck.Interactable = Entry.IsNew;
        btnNameStart.Interactable = Entry.bNameChecked && tglNameTerms.IsOn && tglNamePrivacy.IsOn;
        // Terms come before privacy: with a free name and both toggles off, the hint asks for the
        // terms.
        txtNameHelp2.Value = (Entry.bNameChecked, tglNameTerms.IsOn, tglNamePrivacy.IsOn) switch
        {
            (true, false, _) => LocalizationText.GetText("setname_needterm"),
            (true, _, false) => LocalizationText.GetText("setname_needprivacy"),
            _ => NameEntry.Rule(),
        };
    }

    /// <summary>Enter goes on to what is still to do.</summary>
    public void ConfirmPlayerName()
    {
        if (Entry.bNameChecked)
        {
            StartPlayerName();
        }
        else
        {
            CheckPlayerName();
        }
    }

    public void CheckPlayerName() => Entry.Check();

    public void StartPlayerName()
    {
        // Enter gets here through ConfirmPlayerName even while a toggle is off, so the button's
        // state is asked again.
        if (btnNameStart.Interactable)
        {
            Entry.Save<jBody>((_, name) => ActionNameSave(name));
        }
    }

    public void ShowTerms() => Service.Platform.ShowPage(PlatformPage.Terms, inputName.Focus);

    public void ShowPrivacy() => Service.Platform.ShowPage(PlatformPage.Privacy, inputName.Focus);

    void ActionNameSave(string name)
    {
        // This is the name that was sent, not the field's text, which may have changed since.
        DataHandler.PlayData.playerName = name;
        goPnName.SetActive(false);
        GoOn();
        AnalyticsMgr.EventOpenAppFirst();
    }
}
