using System.Collections;

namespace SpiltInk;

/// <summary>Lets two heroes show everything they can do to each other, without a battle around them.</summary>
public class FightGallery : Component
{
    const float Pause = 0.4f;

    [Scene] readonly Ostrel ostrel = null!;
    [Scene] readonly Ostrel ostrelEnemy = null!;
    [Scene] readonly Dictionary<EffectTemplateKey, SceneObject> dicEffectTemplate = null!;

    protected override void Started()
    {
        BattleHandler.type = BattleHandler.TypeNow = BattleType.PVP;
        EffectHandler.SetEffectFactory(dicEffectTemplate);
        ostrel.team = eTeam.Friendly;
        ostrelEnemy.team = eTeam.Enemy;
        var spec = new cPvpSpec { attack = 1, weaponView = IdPreset.Weapon + 1, costumeView = IdPreset.Costume + 1 };
        ostrel.SetData(spec);
        ostrelEnemy.SetData(spec);
        (ostrel.monoTarget, ostrelEnemy.monoTarget) = (ostrelEnemy, ostrel);
        StartRoutine(Fight());
    }

    protected override void EveryFrame() => EffectHandler.UpdateFunc();

    IEnumerator Fight()
    {
        while (true)
        {
            for (var state = OstAnimState.NormalAttack; state <= OstAnimState.Skill5; state++)
            {
                if (state != OstAnimState.Fever)
                {
                    ostrel.ChangeAnimState(state);
                    yield return new WaitUntil(() => ostrel.GetAnimNum() == (int)OstAnimState.Idle);
                    yield return new WaitForSeconds(Pause);
                }
            }
        }
    }
}
