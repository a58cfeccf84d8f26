namespace SpiltInk;

/// <summary>The hit points of a great target, as four bars that lie behind each other.</summary>
public class BossHpBar : Component
{
    const float LayerShare = 0.25f;

    /// <summary>The full-width bar of the next layer, the bar of the present one, and how many are left.</summary>
    [Scene] readonly Image imgNextHpbar = null!;
    [Scene] readonly Image imgCurHpbar = null!;
    [Scene] readonly Text txtLayers = null!;

    float fHpSingle;
    float fMaxHp;
    float fCurHp;
    int shownLayers;

    /// <summary>The layers' colours from the lowest up, again and again.</summary>
    public List<Sprite> hpBarColors { get; set; } = [];

    /// <summary>What lies under the last layer.</summary>
    public Sprite? sprEndHpBar { get; set; }

    public void Init(float maxhp)
    {
        // Hit points beyond what a float holds become infinite, and a stone without any has no layers to cut.
        fMaxHp = fCurHp = float.IsFinite(maxhp) ? MathF.Max(maxhp, 1) : float.MaxValue;
        fHpSingle = fMaxHp * LayerShare;
        Refresh();
    }

    public void SetCurHp(float curhp)
    {
        fCurHp = MathF.Min(curhp, fMaxHp);
        Refresh();
    }

    public void Refresh()
    {
        imgCurHpbar.FillAmount = GetHpRatiolnSingleBar(fCurHp);
        imgCurHpbar.Sprite = GetColorByLayer(fCurHp);
        imgNextHpbar.Sprite = GetColorByLayer(fCurHp - fHpSingle);
        imgNextHpbar.Alpha = imgNextHpbar.Sprite == null ? 0 : 1;
        if (LayerOf(fCurHp) + 1 is var layers && layers != shownLayers)
        {
            shownLayers = layers;
            txtLayers.Value = $"x{layers}";
        }
    }

    /// <summary>The part of the top layer that is left.</summary>
    public float GetHpRatiolnSingleBar(float targetHp) => targetHp <= 0 ? 0 : targetHp / fHpSingle - LayerOf(targetHp);

    public Sprite? GetColorByLayer(float targetHp) =>
        targetHp <= 0 || hpBarColors.Count == 0 ? sprEndHpBar : hpBarColors[LayerOf(targetHp) % hpBarColors.Count];

    /// <summary>Number of the top layer that still holds hit points, from 0; a layer that is exactly full counts as one.</summary>
    int LayerOf(float hp) => hp <= 0 ? -1 : (int)MathF.Ceiling(hp / fHpSingle) - 1;
}
