namespace SpiltInk;

/// <summary>The screen of the weapons, or that of the costumes.</summary>
public class GearScreen : Component
{
    [Scene] readonly GearList list = null!;
    [Scene] readonly Button btnMergeAll = null!;
    [Scene] readonly SceneObject goMerges = null!;
    [Scene] readonly Text txtMerges = null!;

    /// <summary>Marks of the two tabs: something better was found, and costumes aren't open yet.</summary>
    [Scene] readonly SceneObject[] goNew = [];
    [Scene] readonly SceneObject goCostumeLock = null!;

    Seen<int> merges;

    public bool IsCostumes { get; set; }

    public GearRequests Requests => IsCostumes ? EquipUIManager.Instance.Costumes : EquipUIManager.Instance.Weapons;

    public void Init() => list.Init();

    /// <summary>Whoever comes here has seen what is new.</summary>
    public void Open()
    {
        Requests.Gear.HasNewBest = false;
        EquipUIManager.Instance.SetBadge();
    }

    public void Refresh()
    {
        list.Refresh();
        var possible = Requests.MergesPossible;
        btnMergeAll.Interactable = possible > 0;
        goMerges.SetActive(possible > 0);
        if (merges.Renews(possible))
        {
            txtMerges.Value = FormatString.Fill("{0}", possible);
        }
        goNew[0].SetActive(DataHandler.bWeaponNew);
        goNew[1].SetActive(DataHandler.bCostumeNew);
        goCostumeLock.SetActive(!DataHandler.IsOpenCostumeBtn());
    }

    public void MergeAll() => Requests.MergeAll();

    public void ShowWeapons()
    {
        if (IsCostumes)
        {
            MainUIManager.Instance.WeaponOnOff(true);
        }
    }

    public void ShowCostumes()
    {
        if (!DataHandler.IsOpenCostumeBtn())
        {
            MainUIManager.Instance.LockPopupShowPanel(2);
        }
        else if (!IsCostumes)
        {
            MainUIManager.Instance.ClothesOnOff(true);
        }
    }
}
