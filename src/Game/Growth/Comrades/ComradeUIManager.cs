namespace SpiltInk;

/// <summary>Companions: who they are, how they grow, and the parties in which they fight.</summary>
public partial class ComradeUIManager : Singleton<ComradeUIManager>
{
    const int PartySize = 3;

    [Scene] readonly Overlay screen = null!;
    [Scene] readonly SceneObject goBadge = null!;
    [Scene] readonly ComradePanel panel = null!;
    [Scene] readonly RecycleComradeListViewController list = null!;
    [Scene] readonly Text txtSort = null!;
    [Scene] readonly Text txtMet = null!;

    /// <summary>Friends whom the player had before this run of the game, or has looked at since.</summary>
    readonly HashSet<int> known = [];

    static MainUIManager Main => MainUIManager.Instance;

    /// <summary>While the player looks at his friends, nobody goes out by himself: who is out can't be exchanged.</summary>
    public bool IsOpen => screen.IsOpen;

    /// <summary>The friend who is shown, or whom the next touch on a place puts there.</summary>
    public int Chosen { get; private set; } = IdPreset.None;

    public void SetComradeItem()
    {
        known.UnionWith(DataHandler.Comrades.Where(row => DataHandler.GetComradeHave(row.id)).Select(row => row.id));
        list.Init();
    }

    /// <summary>Puts the main party into the battle when the game begins.</summary>
    public void MainUIInit()
    {
        DataHandler.LoadComradePresetPlaySub();
        PutIntoBattle(MainParty, change: false);
        Edit(MainParty);
        SetComradeOpen();
        SetBadge();
    }

    public void SetBadge() => goBadge.SetActive(DataHandler.bComradeNew);

    public void OnOpenComrade()
    {
        DataHandler.bComradeNew = false;
        SetBadge();
        if (Chosen == IdPreset.None || !DataHandler.GetComradeHave(Chosen))
        {
            Chosen = (DataHandler.Comrades.FirstOrDefault(row => DataHandler.GetComradeHave(row.id)) ?? DataHandler.Comrades[0]).id;
        }
        SortComradeList(false);
    }

    public void OnCloseComrade()
    {
        IsJoining = false;
        CloseNameField();
    }

    public void Refresh()
    {
        if (!IsOpen)
        {
            return;
        }
        panel.Show(Chosen);
        list.Refresh();
        ShowPlaces();
        txtMet.Value = FormatString.Fill("{0}/{1}", DataHandler.Comrades.Count(row => DataHandler.GetComradeHave(row.id)), DataHandler.Comrades.Length);
    }

    /// <summary>Shows the friends in the present order, or in the next one.</summary>
    public void SortComradeList(bool sortBtnDown)
    {
        if (sortBtnDown)
        {
            list.Order++;
        }
        list.Sort();
        txtSort.Value = LocalizationText.GetText(list.OrderName);
    }

    /// <summary>Joined in this run of the game, and the player hasn't looked at him yet.</summary>
    public bool IsNewComrade(int id) => DataHandler.GetComradeHave(id) && !known.Contains(id);

    /// <summary>A touch on a friend's card shows him and lifts him; a second one puts him down again.</summary>
    public void SelectComrade(int id)
    {
        SfxManager.Present?.BtnComradeSFXStart();
        IsJoining = DataHandler.GetComradeHave(id) && !(IsJoining && id == Chosen);
        Choose(id);
    }

    void Choose(int id)
    {
        Chosen = id;
        if (DataHandler.GetComradeHave(id))
        {
            known.Add(id);
        }
        Refresh();
    }
}
