/*
 * Names the keys by which localized texts and values kept on the device are looked up. STR_
 * constants are finished text keys, STRF_ ones are mostly patterns to be filled with numbers
 * first, and SAVE_ and PREFS_ ones belong to stored values. A stored value is found only under the
 * exact key it was written with, so changing such a string loses what devices already hold.
 */
namespace SpiltInk;

/// <summary>Keys of texts, and of values stored on the device.</summary>
public static partial class Global
{
    public const string STR_OK = "all_ok";
    public const string STR_YES = "all_yes";
    public const string STR_NO = "all_no";
    /// <summary>
    /// Zeros pad the number to three digits: 7 gives area007, while 1234 stays whole as area1234.
    /// </summary>
    public const string STRF_Area = "area{0:000}";
    /// <summary>
    /// Takes two numbers, padded to three and two digits: 3 and 12 give bossdesc003_12.
    /// </summary>
    public const string STRF_BossDesc = "bossdesc{0:000}_{1:00}";
    public const string STRF_BossClear = "bossclear{0:000}_{1:00}";
    public const string STRF_Tier = "tier_{0:0}";
    public const string STRF_Group = "group_{0}";
    /// <summary>
    /// Has no placeholder, unlike its neighbours, so it is a key as it stands.
    /// </summary>
    public const string STRF_StarNum = "starnum";

    public const string SAVE_Notice = "noticedaily";
    public const string SAVE_Login = "login";
    public const string SAVE_Language = "language";
    public const string SAVE_TowerPreset = "towerpreset";
    public const string SAVE_GoldDgPreset = "golddgpreset";
    public const string SAVE_DiaDgPreset = "diadgpreset";
    public const string SAVE_RelicDgPreset = "relicdgpreset";
    public const string SAVE_BGMSound = "bgmsound";
    public const string SAVE_EffectSound = "effectsound";
    public const string SAVE_CharVoice = "charvoice";
    public const string SAVE_DamageShow = "damageshow";
    public const string SAVE_ChatShow = "chatshow";
    public const string SAVE_LowSystemMode = "lowsystemmode";
    public const string SAVE_AutoBattle = "autobattle";
    public const string SAVE_AutoComradeBattle = "autocomradebattle";
    public const string SAVE_AutoBoss = "autoboss";
    public const string SAVE_BuffAtk = "buffatk";
    public const string SAVE_BuffGold = "buffgold";
    public const string SAVE_BuffCrtPow = "buffcrtpow";
    public const string SAVE_TutoMuscleRein = "tutomusclerein";
    public const string SAVE_TutoAwake = "tutoawake";
    public const string SAVE_TutoSoulDG = "tutosouldg";
    public const string SAVE_TutoComrade = "tutocomrade";
    public const string SAVE_TutoRelicDG = "tutorelicdg";
    /// <summary>
    /// The string is spelled differently from the constant's name; the string is what counts for
    /// stored values.
    /// </summary>
    public const string SAVE_TutoRaid = "tutorade";
    public const string SAVE_TutoPvp = "tutopvp";
    public const string SAVE_TutoFever = "tutofever";
    public const string SAVE_TutoMerge = "tutomerge";
    public const string SAVE_Preorder = "preorder";
    public const string SAVE_LocalPA = "localpa";

    public const string PREFS_ChatBlock = "chatblock";
    public const string PREFS_ChatReport = "chatreport";
}
