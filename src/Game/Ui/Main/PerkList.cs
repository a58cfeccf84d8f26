namespace SpiltInk;

/// <summary>What a title gives, a line for each effect.</summary>
public class PerkList : Component
{
    static readonly Color Had = new(1, 0.88f, 0.54f);

    [Scene] readonly SceneObject[] goPerks = [];
    [Scene] readonly Image[] imgPerks = [];
    [Scene] readonly Text[] txtPerks = [];
    [Scene] readonly Text[] txtPerkValues = [];

    /// <summary>Shows a title's effects; those that another one doesn't have yet are green.</summary>
    public void Show(int peerage, int former)
    {
        var before = DataHandler.GetPeerageEffect(former);
        var effects = DataHandler.GetPeerageEffect(peerage).Where(static effect => effect.Key != eEffectType.None).ToArray();
        for (var i = 0; i < goPerks.Length; i++)
        {
            goPerks[i].SetActive(i < effects.Length);
            if (i < effects.Length)
            {
                var (kind, value) = effects[i];
                (txtPerks[i].Value, txtPerkValues[i].Value) = FormatString.EffectParts(kind, value);
                txtPerkValues[i].Color = value > before.GetValueOrDefault(kind) ? Tints.Next : Had;
                imgPerks[i].Sprite = Assets.Sprite(PictureNames.Effect(kind));
            }
        }
    }
}
