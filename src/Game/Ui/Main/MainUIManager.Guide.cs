/*
 * Turns a place named by the guide into the scene object of the main-screen control that stands
 * for it.
 */
namespace SpiltInk;

/// <summary>What the guide finds on the main screen.</summary>
public partial class MainUIManager
{
    /// <summary>
    /// Null for a place without an arm here, so the caller has to check; a new GuidePlace also
    /// yields null until it gets one.
    /// </summary>
    public SceneObject? TileOf(GuidePlace place) => place switch
    {
        GuidePlace.Training => btnReinforce.Object,
        GuidePlace.Weapons => btnWeapon.Object,
        GuidePlace.Draws => btnGacha.Object,
        GuidePlace.Friends => btnComradeUI.Object,
        GuidePlace.Relics => btnRelic.Object,
        GuidePlace.Dungeons => btnDungeon.Object,
        GuidePlace.Adventures => btnThemeDg.Object,
        GuidePlace.Duels => btnPvp.Object,
        GuidePlace.Raid => btnRaid.Object,
        GuidePlace.Storm => btnFever.Object,
        GuidePlace.Boss => btnBossStage.Object,
        GuidePlace.FightSwitch => btnAutoBattle.Object,
        GuidePlace.BossSwitch => tgAutoBossChallenge.Object,
        _ => null,
    };
}
