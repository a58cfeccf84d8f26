namespace SpiltInk;

/// <summary>Entries into bosses, tower, dungeons and duels.</summary>
public partial class BattleUIManager
{
    public void EpicStageChangeFadeInAndOut()
    {
    }

    public void BossStageChangeFade()
    {
    }

    public void TowerChangeFadeInAndOut()
    {
    }

    public void GoldDgChangeFadeInAndOut()
    {
    }

    public void DiaDgChangeFadeInAndOut()
    {
    }

    public void EquipDgChangeFadeInAndOut()
    {
    }

    public void SoulDgChangeFadeInAndOut()
    {
    }

    public void ProteinDgChangeFadeInAndOut()
    {
    }

    public void RelicDgChangeFadeInAndOut()
    {
    }

    public void ThemeDgChangeFadeInAndOut()
    {
    }

    public void PvpChangeFadeInAndOut()
    {
    }
}
