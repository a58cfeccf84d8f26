/*
 * Fills the overlay that lists the chances of one kind of draw. Open notes the kind and the
 * player's level in it, then takes one of two ways: kinds with a level show grades, stars and
 * progress for one level at a time, and Turn leafs through the levels; kinds without one show the
 * groups of relics. The rates come from DataHandler.GachaRate, which has to be loaded before Open
 * is called.
 */
namespace SpiltInk;

/// <summary>The chances of a kind of draw, at the player's level and at all others.</summary>
public class GachaChances : Component
{
    [Scene] readonly Text txtTitle = null!;
    [Scene] readonly SceneObject goLevels = null!;
    [Scene] readonly Text txtLevel = null!;
    [Scene] readonly Slider sldLevel = null!;
    [Scene] readonly SceneObject goPresent = null!;
    [Scene] readonly Text[] txtGrades = [];

    /// <summary>Two groups of grades, each with its own chances of the stars.</summary>
    [Scene] readonly SceneObject[] goStars = [];
    [Scene] readonly Text[] txtStarGrades = [];
    [Scene] readonly Text[] txtStarsA = [];
    [Scene] readonly Text[] txtStarsB = [];

    [Scene] readonly SceneObject goRelics = null!;
    [Scene] readonly Text[] txtGroups = [];
    [Scene] readonly Text[] txtGroupNames = [];
    [Scene] readonly Text[] txtGroupRelics = [];

    DrawKind kind = DrawKind.All[0];
    /// <summary>
    /// The level on show, counted from 1. Turn moves it away from the player's own, which ShowLevel
    /// asks for anew. It is 0 for a kind without levels.
    /// </summary>
    int level;

    static dGachaRateReturn Rates => DataHandler.GachaRate!;

    public void Open(DrawKind kind)
    {
        (this.kind, level) = (kind, GachaLevel.Of(kind));
        var hasLevels = kind.Level != null;
        goLevels.SetActive(hasLevels);
        goRelics.SetActive(!hasLevels);
        if (hasLevels)
        {
            ShowLevel();
        }
        else
        {
            ShowRelics();
        }
        Get<Overlay>()!.Open();
    }

    /// <summary>After the last level comes the first one again.</summary>
    public void Turn(int steps)
    {
        var count = GachaLevel.Starts(kind).Length;
        // With 10 levels, a step on from 10 gives (9 + 1 + 10) % 10 + 1 = 1, and a step back from
        // 1 gives (0 - 1 + 10) % 10 + 1 = 10. Adding the count keeps the remainder from going
        // negative.
        level = (level - 1 + steps + count) % count + 1;
        ShowLevel();
    }

    void ShowLevel()
    {
        var present = GachaLevel.Of(kind);
        txtTitle.Value = FormatString.Text(kind.Items == IdPreset.Comrade ? "gacharate_comrade" : "gacharate_weapon", present);
        goPresent.SetActive(level == present);
        ShowWay(present);
        var gear = kind.Items switch
        {
            IdPreset.Weapon => Row(Rates.weaponRateLevels!),
            IdPreset.Costume => Row(Rates.costumeRateLevels!),
            _ => null,
        };
        // Comrades have no gear row: their grades come from their own table, and both groups of
        // stars get None, which hides them.
        Write(txtGrades, gear?.rateGrades ?? Row(Rates.comradeRateLevels!).rateGrades);
        ShowStars(0, gear?.rateTypeA ?? fRangeGrade.None, txtStarsA, gear?.rateStarsA ?? []);
        ShowStars(1, gear?.rateTypeB ?? fRangeGrade.None, txtStarsB, gear?.rateStarsB ?? []);
    }

    /// <summary>How far the player has come through the shown level.</summary>
    void ShowWay(int present)
    {
        var starts = GachaLevel.Starts(kind);
        // The last level has no next start to measure against, so its bar is either full or empty.
        if (level >= starts.Length)
        {
            sldLevel.Value = present >= starts.Length ? 1 : 0;
            txtLevel.Value = FormatString.Text("gacharate_level", starts.Length, 0, 0, 0);
            return;
        }
        var span = starts[level] - starts[level - 1];
        // With starts at 0, 100 and 300, level 2 spans 200; an experience of 150 makes 50 done, or
        // 25 percent. The clamp shows a level already passed as full.
        var done = Math.Clamp(GachaLevel.Experience(kind) - starts[level - 1], 0, span);
        var percent = present >= level ? done * 100 / Math.Max(1, span) : 0;
        sldLevel.Value = percent / 100f;
        txtLevel.Value = FormatString.Text("gacharate_level", level, percent, done, span);
    }

    void ShowStars(int group, fRangeGrade grades, Text[] texts, int[] rates)
    {
        goStars[group].SetActive(grades != fRangeGrade.None);
        txtStarGrades[group].Value = FormatString.GradeListSlash(grades);
        Write(texts, rates);
    }

    void ShowRelics()
    {
        txtTitle.Value = LocalizationText.GetText("gacharate_relic");
        for (var i = 0; i < txtGroups.Length; i++)
        {
            txtGroups[i].Value = FormatString.ToFloatPer1(Rates.relicRate!.rateGroups.ElementAtOrDefault(i));
            txtGroupNames[i].Value = LocalizationText.GetText($"group_{i + 1}");
            txtGroupRelics[i].Value = FormatString.GetRelicListByGroup(i + 1);
        }
    }

    /// <summary>
    /// Levels count from 1 and rows from 0; a level beyond the table takes its last row. An empty
    /// table makes Clamp throw.
    /// </summary>
    T Row<T>(T[] levels) => levels[Math.Clamp(level, 1, levels.Length) - 1];

    static void Write(Text[] texts, int[] rates)
    {
        // Texts beyond the end of the rates show a chance of 0, so an empty array clears them all.
        for (var i = 0; i < texts.Length; i++)
        {
            texts[i].Value = FormatString.ToFloatPer3(rates.ElementAtOrDefault(i));
        }
    }
}
