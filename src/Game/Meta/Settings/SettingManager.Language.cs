namespace SpiltInk;

/// <summary>The language. Another one is spoken from the next start on.</summary>
public partial class SettingManager
{
    /// <summary>The name of the language that is spoken.</summary>
    [Scene] readonly Text txtLanguage = null!;
    [Scene] readonly Overlay goPnLanguageChange = null!;
    [Scene] readonly Overlay goPnLanguageChangeRecheck = null!;

    /// <summary>The buttons' faces by the languages' numbers.</summary>
    [Scene] readonly Dictionary<int, Image> btnLangauges = [];
    [Scene] readonly Sprite sprSelectLangauage = null!;
    [Scene] readonly Sprite sprUnselectLangauage = null!;

    int iSelectLanguage = -1;

    public void OpenLanguageChangePopup()
    {
        goPnLanguageChange.Open();
        SelectLanguage(SingleManager.GetSavedLanguage());
    }

    public void SelectLanguage(int num)
    {
        Log.Warning($"SelectLanguage : {iSelectLanguage} -> {num}");
        iSelectLanguage = num;
        foreach (var (language, face) in btnLangauges)
        {
            face.Sprite = language == num ? sprSelectLangauage : sprUnselectLangauage;
        }
    }

    public void CloseLanguageChangePopup() => goPnLanguageChange.Drop();

    public void OpenLanguageChangeRecheckPopup() => goPnLanguageChangeRecheck.Open();

    public void CloseLanguageChangeRecheckPopup() => goPnLanguageChangeRecheck.Drop();

    public void ChangeLanguage()
    {
        Storage.Saves.Set(Global.SAVE_Language, iSelectLanguage);
        SingleManager.Instance.onAppClose();
    }

    /// <summary>A number that no language has leaves the game speaking English.</summary>
    void ShowLanguage()
    {
        var spoken = btnLangauges.GetValueOrDefault(SingleManager.GetSavedLanguage(), btnLangauges[TextLanguage.English]);
        txtLanguage.Value = spoken.Object.GetBelow<Text>()!.Value;
    }
}
