namespace SpiltInk;

/// <summary>Asks for the name and password of an account.</summary>
public class AccountBox : ServiceBox
{
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly Text txtHelp = null!;
    [Scene] readonly InputField inputName = null!;
    [Scene] readonly InputField inputPassword = null!;
    [Scene] readonly Button btnConfirm = null!;

    Action<string, string>? confirm;
    Action? cancel;

    /// <summary>The box stays open until it is closed: the account may still refuse what was typed.</summary>
    public static void Open(string titleKey, Action<string, string> confirm, Action cancel)
    {
        var box = ServiceScreen.Instance.account;
        box.Object.SetActive(true);
        (box.confirm, box.cancel) = (confirm, cancel);
        box.txtTitle.Value = LocalizationText.GetText(titleKey);
        (box.inputName.Value, box.inputPassword.Value) = ("", "");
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

    public static void Close() => ServiceScreen.Instance.account.Object.SetActive(false);

    public void Typed() => btnConfirm.Interactable = inputName.Value.Trim().Length > 0 && inputPassword.Value.Length > 0;

    public void Confirm()
    {
        if (btnConfirm.Interactable)
        {
            btnConfirm.Interactable = false;
            confirm?.Invoke(inputName.Value, inputPassword.Value);
        }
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
