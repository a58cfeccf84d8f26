namespace SpiltInk;

/// <summary>The tower and the dungeons: choice, tries, reports and skips.</summary>
public class DungeonManager : Singleton<DungeonManager>
{
    static BattleUIManager? Screen => BattleUIManager.Present;

    public void Init()
    {
    }

    public void RefreshDgUI()
    {
    }

    public void CheckBadge()
    {
    }

    public void OnBadge()
    {
    }

    public void OffBadge()
    {
    }

    public void SetDgPresetUpdate()
    {
    }

    public void OpenDungeon() => MainUIManager.NotOpenYet();

    public void CloseDungeon()
    {
    }

    /// <summary>Shows the choice again after a battle.</summary>
    public void OpenDungeonSimple()
    {
    }

    public void CloseDgType()
    {
    }

    public void OnOffDgChoiceObject(bool onoff)
    {
    }

    public void OpenTower()
    {
    }

    public void OpenGoldDg()
    {
    }

    public void OpenDiaDg()
    {
    }

    public void OpenEquipDg()
    {
    }

    public void OpenSoulDg()
    {
    }

    public void OpenProteinDg()
    {
    }

    public void OpenRelicDg()
    {
    }

    /// <summary>Opens the panel of one dungeon behind its result.</summary>
    public void Open(BattleType type)
    {
        switch (type)
        {
            case BattleType.Tower:
                OpenTower();
                break;
            case BattleType.GoldDg:
                OpenGoldDg();
                break;
            case BattleType.DiaDg:
                OpenDiaDg();
                break;
            case BattleType.EquipDg:
                OpenEquipDg();
                break;
            case BattleType.SoulDg:
                OpenSoulDg();
                break;
            case BattleType.ProteinDg:
                OpenProteinDg();
                break;
            case BattleType.RelicDg:
                OpenRelicDg();
                break;
        }
    }

    /// <summary>Reports a run that has ended, once for each run, and shows its result.</summary>
    public virtual void FinishTower(bool bwin) => Screen?.SetTowerResultUISet(bwin);

    public virtual void FinishGoldDg(bool bwin) => Screen?.SetGoldDgResultUISet(bwin, false);

    public virtual void FinishDiaDg(float fdec) => Screen?.SetDiaDgResultUISet((int)(fdec * dConst.RateMax), false);

    public virtual void FinishEquipDg(int istagewin) => Screen?.SetEquipDgResultUISet(istagewin, false);

    public virtual void FinishSoulDg(bool bclear, int ileftcnt) => Screen?.SetSoulDgResultUISet(false, bclear);

    public virtual void FinishProteinDg(int diffindex, int irate, BigInteger sumvalue, BigInteger bestvalue) =>
        Screen?.SetProteinDgResultUISet(irate, false);

    public virtual void FinishRelicDg(bool bwin, float fdec) => Screen?.SetRelicDgResultUISet((int)(fdec * dConst.RateMax), false);

    public int GetSelectedEquipDgLevel() => 1;

    public int GetSelectedEquipDgArea() => 1;

    public int GetSelectedEquipDgCount() => 3;
}
