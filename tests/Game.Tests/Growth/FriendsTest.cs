/*
 * Sets up the friends' screen for the tests derived from it. The constructor fills the static
 * DataHandler with skills, comrades, their play state and the parties, and only then opens the
 * game and the screen, so the scene finds its data in place. The helpers read who fights and which
 * cards are visible, and turn an id, a slot or a name into a tap followed by half a second of
 * frames, after which a test can look at the outcome.
 */
namespace SpiltInk.Tests;

/// <summary>
/// The friends' screen in the running game scene, against a server that the test plays. Three of eleven friends are at
/// home, two places are open, and the first of three parties fights.
/// </summary>
public abstract class FriendsTest : LinkTest
{
    protected const int Ann = IdPreset.Comrade + 1;
    protected const int Bob = IdPreset.Comrade + 2;
    protected const int Cia = IdPreset.Comrade + 3;
    protected const int Stranger = IdPreset.Comrade + 11;
    protected const int None = IdPreset.None;
    const int SkillBase = 341000;
    static readonly string[] figures = ["f001", "f005", "f006", "f008", "f011", "f014", "f020", "f022", "f027", "f028", "f029"];

    protected FriendsTest()
    {
        Figures.Open(Path.Combine(Tools.FindRoot(), "content", "figures"));
        PictureTables.Provide();
        DataHandler.LoadComradeSkill([
            new() { id = SkillBase, type = eSkillType.Active, abilityId = eEffectType.ComradeAtk, value1 = 500000, reuseTime = 20, attackRange = 1, attackRepeat = 5 },
            new() { id = SkillBase + 1, type = eSkillType.Passive, abilityId = eEffectType.AtkBuff, value1 = 1050000, inc1 = 5000 },
        ]);
        // Grades go round through 2, 3 and 1: Ann (i = 0) gets 2, Bob 3 and Cia 1. Ids run on from
        // Ann without a gap.
        DataHandler.LoadComrade([.. figures.Select((path, i) => new dComrade
        {
            id = Ann + i, name = path, path = path, grade = 1 + (i + 1) % 3, maxLv = 5, activeSkill = SkillBase, passiveSkill = SkillBase + 1,
            costValue1 = 20, incValue1 = 10, putSoul = 10, incPutSoul = 2, decomposeSoul = 10,
        })]);
        // Maps an id to its position in Comrades. The map is static, so it is emptied before it is
        // filled from the rows just loaded.
        DataHandler.ComradeIds.Clear();
        for (var i = 0; i < DataHandler.Comrades.Length; i++)
        {
            DataHandler.ComradeIds[DataHandler.Comrades[i].id] = i;
        }
        // Ownership is a comparison of ids, so it holds only while Ann, Bob and Cia have the
        // lowest ones.
        DataHandler.ComradePlay = new cComradePlay([.. DataHandler.Comrades.Select(row => new cComradePlaySub(row.id, have: row.id <= Cia, level: 1, curExp: 0))]);
        DataHandler.LoadComradePresetPlay(Parties());
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage, DataHandler.PlayData.peerage) = (5, 3, DataHandler.Const.partyOpenPeerages[1]);
        OpenGame();
        Main.ComradeOnOff(true);
        Run(1);
    }

    protected static MainUIManager Main => MainUIManager.Instance;

    protected static ComradeUIManager Friends => ComradeUIManager.Instance;

    /// <summary>
    /// An empty place yields None instead of being dropped, so positions in the sequence match the
    /// places.
    /// </summary>
    protected static IEnumerable<int> Fighting => CreatureHandler.comradeList.Select(comrade => comrade?.id ?? None);

    protected static IEnumerable<ComradeItem> Cards =>
        Scenes.Find("friends")!.GetAllBelow<ComradeItem>(withInactive: false);

    /// <summary>The five parties as the server sends them.</summary>
    protected static pComradePresetPlay[] Parties(int open = 3, params int[] first) =>
        [.. Enumerable.Range(1, 5).Select(n => new pComradePresetPlay { order = n, isEnabled = n <= open, party = n > 1 ? [Cia, None, None] : first.Length > 0 ? first : [Ann, None, None] })];

    protected static void TouchFriend(int id) => Click(Cards.Single(card => card.Key == id).Object);

    /// <summary>
    /// Slots count from zero over the active places alone, in the order of the scene's roots.
    /// </summary>
    protected static void TouchPlace(int slot) => Click(Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<JoinPlace>(withInactive: false)).ElementAt(slot).Object);

    protected static void Click(string name) => Click(Scenes.Find(name)!);

    /// <summary>Touches the middle of a thing; what lies above it takes the touch.</summary>
    protected static void Click(SceneObject thing)
    {
        Input.Tap(thing);
        Run(0.5);
    }
}
