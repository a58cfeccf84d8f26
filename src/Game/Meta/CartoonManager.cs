namespace SpiltInk;

/// <summary>Story cartoons.</summary>
public class CartoonManager : Singleton<CartoonManager>
{
    public void Init()
    {
    }

    /// <summary>Plays a cartoon; the battle screen hears when it has ended, at once when there is none.</summary>
    public virtual void OpenCartoon(dCartoon? cartoondata, bool bauto) => BattleUIManager.Present?.EndCartoon();

    public void OpenList() => MainUIManager.NotOpenYet();
}
