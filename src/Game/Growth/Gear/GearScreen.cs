namespace SpiltInk;

/// <summary>The screen of the weapons, or that of the costumes.</summary>
public class GearScreen : Component
{
    [Scene] readonly GearList list = null!;
    [Scene] readonly Button btnMergeAll = null!;
    [Scene] readonly SceneObject goMerges = null!;
    [Scene] readonly Text txtMerges = null!;

    /// <summary>Marks of the two tabs: there is something to do, and costumes aren't open yet.</summary>
    [Scene] readonly SceneObject[] goNew = [];
    [Scene] readonly SceneObject goCostumeLock = null!;

    Seen<int> merges;

    public bool IsCostumes { get; set; }

    public GearRequests Requests => IsCostumes ? EquipUIManager.Instance.Costumes : EquipUIManager.Instance.Weapons;

    public void Init() => list.Init();

    public void Refresh()
    {
        list.Refresh();
        Requests.Look();
        EquipUIManager.Instance.SetBadge();
        var possible = Requests.MergesPossible;
        btnMergeAll.Interactable = possible > 0;
        goMerges.SetActive(possible > 0);
        if (possible > 0)
        {
            TutorialManager.Present?.CheckMergeTuto(btnMergeAll.Object);
        }
        if (merges.Renews(possible))
        {
            txtMerges.Value = FormatString.Fill("{0}", possible);
        }
        var isOpen = DataHandler.IsOpenCostumeBtn();
        goNew[0].SetActive(EquipUIManager.Instance.Weapons.HasNews);
        goNew[1].SetActive(isOpen && EquipUIManager.Instance.Costumes.HasNews);
        goCostumeLock.SetActive(!isOpen);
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
