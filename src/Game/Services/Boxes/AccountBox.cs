namespace SpiltInk;

/// <summary>Asks for the name and password of an account.</summary>
public class AccountBox : ServiceBox
{
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly Text txtHelp = null!;
    [Scene] readonly InputField inputName = null!;
    [Scene] readonly InputField inputPassword = null!;
    [Scene] readonly Button btnConfirm = null!;

    Action<string, string, bool>? confirm;
    Action? cancel;

    /// <summary>What has to be typed once more.</summary>
    (string Name, string Password)? first;

    /// <summary>The box stays open until it is closed: the account may still refuse what was typed.</summary>
    /// <param name="titleKey">The text of the ribbon; the key with "_help" is that of the words below it.</param>
    /// <param name="confirm">Gets the name, the password, and whether the player has typed it twice.</param>
    /// <param name="cancel">The player wants no account.</param>
    public static void Open(string titleKey, Action<string, string, bool> confirm, Action cancel)
    {
        var box = ServiceScreen.Instance.account;
        box.Object.SetActive(true);
        (box.confirm, box.cancel) = (confirm, cancel);
        box.txtTitle.Value = LocalizationText.GetText(titleKey);
        (box.inputName.Value, box.inputPassword.Value, box.first) = ("", "", null);
        box.Show(titleKey + "_help");
        box.inputName.Focus();
    }

    /// <summary>Says why the account did not open, and lets the player type another password.</summary>
    public static void Tell(string key)
    {
        var box = ServiceScreen.Instance.account;
        box.Show(key);
        box.inputPassword.Focus();
    }

    /// <summary>Lets the player type a new password twice: a slip would lock him out.</summary>
    public static void AskForRepeat(string key)
    {
        var box = ServiceScreen.Instance.account;
        box.first = (box.inputName.Value, box.inputPassword.Value);
        box.inputPassword.Value = "";
        Tell(key);
    }

    public static void Close() => ServiceScreen.Instance.account.Object.SetActive(false);

    public void Typed() => btnConfirm.Interactable = inputName.Value.Trim().Length > 0 && inputPassword.Value.Length > 0;

    public void Confirm()
    {
        if (!btnConfirm.Interactable)
        {
            return;
        }
        var (name, password) = (inputName.Value, inputPassword.Value);
        var isSecond = first?.Name == name;
        if (isSecond && first?.Password != password)
        {
            (inputPassword.Value, first) = ("", null);
            Tell("service_differs");
            return;
        }
        btnConfirm.Interactable = false;
        confirm?.Invoke(name, password, isSecond);
    }

    public override void Leave()
    {
        Object.SetActive(false);
        cancel?.Invoke();
    }

    void Show(string key)
    {
        txtHelp.Value = LocalizationText.GetText(key);
        Typed();
    }
}
