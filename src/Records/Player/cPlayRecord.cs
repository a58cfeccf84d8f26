/*
 * Collects the counters from which ConditionRules works out quest progress for a day, a week or
 * the whole time. Some are raised by the game through ConditionRules.Add, and KeepOwn carries
 * those over into a record received from the server. Reset clears the counters, while stageGold
 * and lastTime travel as text through the twin fields.
 */
namespace XemDataFormat;

/// <summary>Counts what the player has done in one period.</summary>
public class cPlayRecord : SerializationBase
{
    public const int LatestVersion = 1;

    public int missionLv;
    /// <summary>
    /// Belongs to missionLv: KeepOwn carries the game's value over only if both records are at the
    /// same level.
    /// </summary>
    public int missionValue;
    public int compDailyQuest;
    public int compWeeklyQuest;
    /// <summary>
    /// Excludes bosses, because ConditionRules adds tryBoss on top. With tryEpic 3, tryBoss 2,
    /// killEpic 2 and killBoss 1, epic tries are 5, successes 3 and fails 2.
    /// </summary>
    public int tryEpic;
    public int tryBoss;
    public int killMonster;
    public int killEpic;
    public int killBoss;
    /// <summary>
    /// Tries are not stored for gear: 3 fails here and 7 in reinWeapon count as 10 tries.
    /// </summary>
    public int failWeapon;
    public int failCostume;
    public int failRelic;
    public int reinCharacter;
    public int reinSkill1Rate;
    public int reinSkill1Power;
    public int reinSkill2Rate;
    public int reinSkill2Power;
    public int reinSkill3Rate;
    public int reinSkill3Power;
    public int reinSkill4Rate;
    public int reinSkill4Power;
    public int reinSkill5Rate;
    public int reinSkill5Power;
    public int reinWeapon;
    public int reinCostume;
    public int reinRelic;
    public int reinComrade;
    /// <summary>
    /// Counts as companion successes, while reinComrade counts as the tries.
    /// </summary>
    public int reinComradeLv;
    public int composeWeapon;
    public int composeCostume;
    public int gachaWeapon;
    public int gachaCostume;
    public int gachaRelic;
    public int gachaComrade;
    public int showAds;

    /// <summary>Minutes played.</summary>
    public int playTime;

    /// <summary>Gold earned from stages.</summary>
    public BigInteger stageGold;
    public string? _stageGold;

    /// <summary>When the record was last saved locally; the minimum date when never.</summary>
    public DateTime lastTime;
    public string? _lastTime;

    /// <summary>Starts a new period: every count is 0 again.</summary>
    public void Reset()
    {
        // A counter added to the class needs its own line here, or it runs on into the next
        // period.
        missionLv = 0;
        missionValue = 0;
        compDailyQuest = 0;
        compWeeklyQuest = 0;
        tryEpic = 0;
        tryBoss = 0;
        killMonster = 0;
        killEpic = 0;
        killBoss = 0;
        failWeapon = 0;
        failCostume = 0;
        failRelic = 0;
        reinCharacter = 0;
        reinSkill1Rate = 0;
        reinSkill1Power = 0;
        reinSkill2Rate = 0;
        reinSkill2Power = 0;
        reinSkill3Rate = 0;
        reinSkill3Power = 0;
        reinSkill4Rate = 0;
        reinSkill4Power = 0;
        reinSkill5Rate = 0;
        reinSkill5Power = 0;
        reinWeapon = 0;
        reinCostume = 0;
        reinRelic = 0;
        reinComrade = 0;
        reinComradeLv = 0;
        composeWeapon = 0;
        composeCostume = 0;
        gachaWeapon = 0;
        gachaCostume = 0;
        gachaRelic = 0;
        gachaComrade = 0;
        showAds = 0;
        playTime = 0;
        // The text twin keeps its old digits until SerializeString runs again; lastTime is no
        // count and stays.
        stageGold = BigInteger.Zero;
    }

    public override void SerializeString()
    {
        _stageGold = Twin.Write(stageGold);
        _lastTime = Twin.Write(lastTime);
    }

    public override void DeserializeString()
    {
        stageGold = Twin.ReadBig(ref _stageGold, this);
        Twin.ReadDate(ref _lastTime, ref lastTime, this);
    }
}
