namespace SpiltInk;

/// <summary>What the transitions call while the screen is dark.</summary>
public partial class BattleHandler
{
    public void StageChangeFunc()
    {
    }

    public void StageReturnFunc()
    {
    }

    public void EpicStageChangeFunc()
    {
    }

    public void BossStageChangeFunc()
    {
    }

    public void TowerStageChangeFunc()
    {
    }

    public void GoldDgStageChangeFunc()
    {
    }

    public void DiaDgStageChangeFunc()
    {
    }

    public void EquipDgStageChangeFunc()
    {
    }

    public void SoulDgStageChangeFunc()
    {
    }

    public void ProteinDgStageChangeFunc()
    {
    }

    public void RelicDgStageChangeFunc()
    {
    }

    public void ThemeDgStageChangeFunc()
    {
    }

    public void PvpStageChangeFunc()
    {
    }

    public void PveStageChangeFunc()
    {
    }
}
