namespace SpiltInk;

/// <summary>Tells the server what the player does with his weapons or with his costumes, and takes over its answers.</summary>
public sealed partial class GearRequests
{
    readonly GearNames names;

    internal GearRequests(GearNames names)
    {
        this.names = names;
        Gear = DataHandler.GearOf(names.Kind);
        GoldLevels = MakeGoldLevels();
        DiamondLevels = MakeDiamondLevels();
        Merges = MakeMerges();
        chances = new(FindChances);
    }

    public IGear Gear { get; }

    /// <summary>What the player pays for levels with.</summary>
    public eGoodsUse Price => names.Price;

    /// <summary>The item that the hero is about to put on or to show: another one has to wait.</summary>
    public int Pending { get; private set; } = IdPreset.None;

    /// <summary>Puts an item on, once the server has agreed.</summary>
    public bool Wear(int key) => Ask(names.Wear, key, PutOn);

    /// <summary>Shows an item on the hero, once the server has agreed.</summary>
    public bool Show(int key) => Ask(names.Show, key, shown =>
    {
        if (Gear.Show(shown))
        {
            names.Dress(shown);
            PvpManager.Present?.SetRefreshMyInfo();
        }
        MainUIManager.Present?.OpenToastCenter(LocalizationText.GetText("msg_setview"), 2);
    });

    /// <summary>Puts on what the tutorial's draw has brought, for the tutorial to go on.</summary>
    public void WearFirstDrawn()
    {
        Pending = IdPreset.None;
        Wear(Gear.Has(DrawRules.FirstDrawn) ? DrawRules.FirstDrawn : DrawRules.FirstDrawn - 1);
    }

    /// <summary>Takes the item off on this device alone.</summary>
    public void TakeOff()
    {
        if (Gear.Wear(IdPreset.None))
        {
            names.Dress(IdPreset.None);
        }
    }

    bool Ask(string path, int key, Action<int> agreed)
    {
        if (Pending != IdPreset.None)
        {
            return false;
        }
        Pending = key;
        SvConnectManager.Instance.Send<pEquipSetViewDataReturn, pEquipSetViewDataReturn>(
            Errand.Ask, path + key, new pEquipSetViewDataReturn { id = key }, Agree, (_, _) => Pending = IdPreset.None, () => Pending = IdPreset.None);
        return true;

        void Agree(pEquipSetViewDataReturn answer, pEquipSetViewDataReturn asked)
        {
            Pending = IdPreset.None;
            agreed(asked.id);
        }
    }

    void PutOn(int key)
    {
        if (!Gear.Wear(key))
        {
            return;
        }
        if (Gear.Shown == key)
        {
            names.Dress(key);
        }
        PvpManager.Present?.SetRefreshMyInfo();
    }
}
