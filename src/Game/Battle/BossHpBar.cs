namespace SpiltInk;

/// <summary>The hit points of a great target, as bars that lie behind each other.</summary>
public class BossHpBar : Component
{
    public void Init(float maxhp)
    {
    }

    public void SetCurHp(float curhp)
    {
    }

    public void Refresh()
    {
    }

    public float GetHpRatiolnSingleBar(float targetHp) => 0;

    public Sprite? GetColorByLayer(float targetHp) => null;
}
