/*
 * Lets the player check a new name and buy it. NameEntry follows the typing, the check and the
 * saving, and calls SetNameButtons to set the two buttons. After a yes in the popup,
 * ChangePlayerName tests the name and the diamonds, and ActionNameChange takes over the server's
 * reply.
 */
namespace SpiltInk;

/// <summary>Another name, for diamonds.</summary>
public partial class SettingManager
{
    /// <summary>Seconds that a refusal for want of diamonds stays.</summary>
    const float NoGoodsTime = 3;

    [Scene] readonly Text txtUserNickName = null!;
    [Scene] readonly Text txtMainPlayerName = null!;
    [Scene] readonly Overlay goPnName = null!;
    [Scene] readonly InputField inputName = null!;
    [Scene] readonly Button btnNameCheck = null!;
    [Scene] readonly Button btnNameChange = null!;
    [Scene] readonly Text txtNameHelp1 = null!;
    [Scene] readonly Text txtNameHelp2 = null!;
    [Scene] readonly Text txtNameChange = null!;

    /// <summary>
    /// Made at first use and then kept. SetNameButtons reads Entry itself, so it must not be called
    /// from within the constructor: the field is still null there, and another NameEntry would be
    /// built.
    /// </summary>
    NameEntry Entry => field ??= new NameEntry(inputName, txtNameHelp1, SetNameButtons, OpenPlayerName);

    public void OpenPlayerName()
    {
        goPnName.Open();
        Entry.Clear();
        txtNameHelp2.Value = NameEntry.Rule();
        txtNameChange.Value = $"{DataHandler.Const.playerNamePrice}";
    }

    public void PlayerNameEntered() => Entry.Typed();

    public void CheckPlayerName() => Entry.Check();

    public void CheckChangeNamePopup()
    {
        MainUIManager.Instance.OpenPopup2Button(
            FormatString.Text("msg_changename", DataHandler.Const.playerNamePrice),
            ChangePlayerName,
            null,
            LocalizationText.GetText("setname_changebtn"),
            LocalizationText.GetText("all_cancel"),
            igoods: 0);
    }

    public void ClosePlayerName()
    {
        // While a name is being checked the window stays open.
        if (!Entry.bChecking)
        {
            goPnName.Drop();
        }
    }

    void ChangePlayerName()
    {
        // The popup's yes comes later than the click that opened it, so the name's state is tested
        // here again.
        if (!Entry.bNameChecked)
        {
            return;
        }
        // A balance equal to the price is enough.
        if (DataHandler.Dia < DataHandler.Const.playerNamePrice)
        {
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText("msg_nogood"), time: NoGoodsTime);
            return;
        }
        Entry.Save<cPlayGoods>(ActionNameChange);
    }

    void ActionNameChange(cPlayGoods reply, string name)
    {
        // The balance comes from the reply instead of being reckoned here, and the labels are
        // drawn last, once the new name is stored.
        DataHandler.SetGoods(reply, true);
        DataHandler.PlayData.playerName = name;
        goPnName.Drop();
        ShowName();
    }

    void SetNameButtons() => (btnNameCheck.Interactable, btnNameChange.Interactable) = (Entry.IsNew, Entry.bNameChecked);

    void ShowName() => txtUserNickName.Value = txtMainPlayerName.Value = DataHandler.PlayData.playerName;
}
