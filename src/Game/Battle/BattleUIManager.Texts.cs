/*
 * Floats damage numbers, buff words and sums of gold over the battle. GetDamageText, GetBuffText
 * and GetGoldText each take an object from UIPoolFactory, work out where it starts and hand it to
 * Float with one of the FloatingPath presets. BattleUIObjectPool gives the factory the prefabs for
 * these texts. Gold arrives through the DataHandler.GoldGranted event, and goldText, goldSum and
 * goldSince carry the running sum from one gain to the next.
 */
namespace SpiltInk;

/// <summary>Numbers and words that float over the battle.</summary>
public partial class BattleUIManager
{
    static readonly FloatingPath damagePath = new([2, 1], new(0, 45), new(0, 135), 0.4f, 0.45f, 0.15f);
    /// <summary>
    /// Only the pops differ, so a change to the other values of damagePath moves critical numbers
    /// too. Static fields are initialised in the order they are written, so this one must stay
    /// below damagePath.
    /// </summary>
    static readonly FloatingPath criticalPath = damagePath with { Pops = [2.7f, 1.5f] };
    static readonly FloatingPath buffPath = new([1.5f, 0.5f, 1.2f, 1], new(0, 50), new(0, 250), 0.9f, 0.85f, 0.15f);
    static readonly FloatingPath goldPath = new([1.5f, 0.5f, 1.2f, 1], new(0, 8), new(0, 24), 0.45f, 0.7f, 0.2f);

    /// <summary>Numbers start above the bone that was hit, words above the hero's head.</summary>
    static readonly Vector2 overBone = new(0, 1.1f);
    /// <summary>
    /// Both offsets are in world units, added before the camera turns the point into a place on the
    /// canvas.
    /// </summary>
    static readonly Vector2 overHero = new(0, 3.5f);

    [Scene] readonly SceneObject prefabDamageText = null!;
    [Scene] readonly SceneObject prefabHPBar = null!;
    [Scene] readonly SceneObject prefabBuffText = null!;
    [Scene] readonly SceneObject prefabGetGoldText = null!;
    [Scene] readonly SceneObject panelGetGold = null!;

    /// <summary>Samples of the lettering of each kind of hit; a critical one has its own colours.</summary>
    [Scene] readonly Text NormalDamage = null!;
    [Scene] readonly Text Skill1Damage = null!;
    [Scene] readonly Text Skill2Damage = null!;
    [Scene] readonly Text Skill3Damage = null!;
    [Scene] readonly Text Skill4Damage = null!;
    [Scene] readonly Text Skill5Damage = null!;
    [Scene] readonly Text ComradeDamage = null!;
    [Scene] readonly Text CriticalDamage = null!;

    /// <summary>Seconds in which gains of gold are told as one sum, or they would lie over each other.</summary>
    const double GoldSumTime = 2;

    readonly NumberRoom numberRoom = new();
    SceneObject? goldText;
    BigInteger goldSum;
    /// <summary>
    /// When the running sum began, not when gold last came in.
    /// </summary>
    double goldSince;

    public bool bDamageTextShow { get; set; } = true;

    /// <summary>
    /// The skill decides the lettering first; comradeskill counts only when skillid is none of the
    /// five, and a negative one means a plain hit.
    /// </summary>
    public void GetDamageText(BigInteger damage, bool bcritical, Vector3 pos, int skillid, int comradeskill)
    {
        if (!bDamageTextShow)
        {
            return;
        }
        var lettering = skillid switch
        {
            IdPreset.Skill_Skill1 => Skill1Damage,
            IdPreset.Skill_Skill2 => Skill2Damage,
            IdPreset.Skill_Skill3 => Skill3Damage,
            IdPreset.Skill_Skill4 => Skill4Damage,
            IdPreset.Skill_Skill5 => Skill5Damage,
            _ => comradeskill >= 0 ? ComradeDamage : NormalDamage,
        };
        if (UIPoolFactory.PlayDamageTextUI(damage, bcritical, lettering == NormalDamage ? 0 : 1) is not { } number)
        {
            return;
        }
        var text = number.Get<Text>()!;
        // The critical colours come after the sample's lettering, so that they have the last word
        // over it.
        text.WriteLike(lettering);
        if (bcritical)
        {
            (text.Color, text.LowerColor) = (CriticalDamage.Color, CriticalDamage.LowerColor);
        }
        var path = bcritical ? criticalPath : damagePath;
        // The room is asked for with the size the number settles at, the last pop: 1 for a plain
        // hit, 1.5 for a critical one. Without a place the number is neither activated nor
        // floated.
        if (numberRoom.Take(text, path.Pops[^1], ConvertWorldPosToFrontUIPos(Flat(pos) + overBone), bcritical) is { } place)
        {
            number.LocalScale = Vector3.One;
            number.SetActive(true);
            Float(number, place, path);
        }
    }

    public void GetBuffText(eEffectType buffType)
    {
        if (UIPoolFactory.PlayBuffTextUI(buffType) is { } word)
        {
            Float(word, ConvertWorldPosToFrontUIPos(Flat(CreatureHandler.OstPos) + overHero), buffPath);
        }
    }

    /// <summary>
    /// Subscribing here and unsubscribing in Hidden keeps the handler registered once per showing.
    /// </summary>
    protected override void Shown() => DataHandler.GoldGranted += GetGoldText;

    protected override void Hidden() => DataHandler.GoldGranted -= GetGoldText;

    public void GetGoldText(BigInteger getgold)
    {
        // Gains are dropped here before they reach the sum, so they don't turn up in a later one.
        if (Storage.Saves.Get(Global.SAVE_LowSystemMode, false))
        {
            return;
        }
        // A sum restarts when its text is gone or its time is over. With the text still active,
        // gains at 0, 1 and 1.9 seconds become one sum, and one at 2.5 starts anew. This must be
        // read before the old text is hidden below, or every gain would start from zero.
        if (goldText?.ActiveSelf != true || Time.Now > goldSince + GoldSumTime)
        {
            (goldSum, goldSince) = (0, Time.Now);
        }
        goldText?.SetActive(false);
        goldSum += getgold;
        goldText = UIPoolFactory.PlayGetGoldTextUI(goldSum);
        // If the factory gives no text, goldText stays null and the next gain starts a new sum.
        if (goldText != null)
        {
            // The panel's position is used as it is, without the camera's conversion that damage
            // and buff texts need.
            Float(goldText, Flat(panelGetGold.Position), goldPath);
        }
    }

    /// <summary>A point of the world as a place on the canvas of the floating texts.</summary>
    public Vector2 ConvertWorldPosToFrontUIPos(Vector2 pos) => mainCamera.WorldToScreen(new Vector3(pos, 0));

    public void SetDamageTextShow(bool onoff) => bDamageTextShow = onoff;

    static void Float(SceneObject text, Vector2 start, FloatingPath path) => text.Get<FloatingText>()!.Float(start, path);

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    void BattleUIObjectPool()
    {
        // What is made later lies above: numbers stay readable over the bars.
        UIPoolFactory.SetHPBarPoolList(prefabHPBar);
        UIPoolFactory.SetDamageTextPoolList(prefabDamageText);
        UIPoolFactory.SetBuffTextPoolList(prefabBuffText);
        UIPoolFactory.SetGetGoldTextPoolList(prefabGetGoldText);
    }
}
