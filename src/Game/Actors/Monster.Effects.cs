namespace SpiltInk;

/// <summary>The effects of hits, by who struck, how, and what was struck.</summary>
public partial class Monster
{
    /// <summary>Where a companion's effect appears.</summary>
    enum Spot
    {
        Bone,

        /// <summary>Somewhere along the monster's feet.</summary>
        Ground,

        /// <summary>Somewhere above its head.</summary>
        Air,
    }

    static readonly Dictionary<int, (EffectTemplateKey Key, Spot Spot)> ComradeHits = new()
    {
        [340001] = (EffectTemplateKey.ComradeMerrowin, Spot.Air),
        [340006] = (EffectTemplateKey.ComradeTabrisk, Spot.Air),
        [340008] = (EffectTemplateKey.ComradeOrsolin, Spot.Air),
        [340014] = (EffectTemplateKey.ComradeKimchi, Spot.Air),
        [340022] = (EffectTemplateKey.ComradeCalvessin, Spot.Ground),
        [340029] = (EffectTemplateKey.ComradeWarboy, Spot.Bone),
        [340046] = (EffectTemplateKey.ComradeZeus, Spot.Ground),
        [340047] = (EffectTemplateKey.ComradePelathor, Spot.Bone),
        [340051] = (EffectTemplateKey.ComradeWolverine, Spot.Bone),
        [340053] = (EffectTemplateKey.ComradeMagneto, Spot.Ground),
    };

    /// <summary>Effects that must not vanish behind what they hit are moved nearer by this.</summary>
    const float Nearer = -5;

    public virtual void PlayAttackedEffect(int comradeskill)
    {
        var bone = GetBoneWorldPosByBoneName("damage");
        if (!bone.onSucces)
        {
            return;
        }

        if (ComradeHits.TryGetValue(comradeskill, out var hit))
        {
            ShowEffect(hit.Key, hit.Spot switch
            {
                Spot.Ground => Around(trfCreature.Position, 1.4f, 0),
                Spot.Air => Around(trfCreature.Position, 1.4f, 0) + new Vector3(0, 5, 0),
                _ => bone.vec,
            });
        }

        if (CreatureHandler.ost?.HitEffect is var (kind, spread))
        {
            ShowEffect(kind, Around(bone.vec, spread, spread), spread > 0 ? Nearer : 0);
        }

        switch (battleType)
        {
            case BattleType.GoldDg:
                ShowEffect(EffectTemplateKey.GoldDgHit, BoneGoldDgPosition(true));
                break;
            case BattleType.DiaDg:
                ShowEffect(EffectTemplateKey.DiaDgHit, BoneDiaDgPosition(true), Nearer);
                break;
            case BattleType.SoulDg:
                ShowEffect(EffectTemplateKey.ProteinDgHit, bone.vec);
                break;
            case BattleType.ProteinDg:
                ShowEffect(EffectTemplateKey.ProteinDgHit, BoneProteinDgPosition(true), Nearer);
                break;
            case BattleType.RelicDg:
                ShowEffect(EffectTemplateKey.RelicDgHit, BoneRelicDgPosition(true), Nearer);
                break;
        }
    }

    public virtual void PlayDeathEffect()
    {
        if (Storage.Saves.Get(Global.SAVE_LowSystemMode, false))
        {
            return;
        }

        var bone = GetBoneWorldPosByBoneName("damage");
        if (!bone.onSucces)
        {
            return;
        }

        switch (battleType)
        {
            case BattleType.PVE or BattleType.PVEBattle:
                break;
            case BattleType.GoldDg:
                ShowEffect(EffectTemplateKey.GoldDgHit, BoneGoldDgPosition(true));
                break;
            case BattleType.EquipDg:
                BattleHandler.Present?.ShowEffect(battleType, EffectTemplateKey.EquipDrop, Flat(bone.vec));
                break;
            case BattleType.SoulDg:
                ShowEffect(EffectTemplateKey.SoulDrop, bone.vec);
                break;
            case BattleType.EpicStage or BattleType.BossStage or BattleType.Tower or BattleType.ThemeDg
                when BattleHandler.TypeNow == BattleType.BossStage:
                ShowEffect(EffectTemplateKey.BossDie, bone.vec);
                break;
            default:
                ShowEffect(EffectTemplateKey.MobDie, bone.vec);
                break;
        }
    }

    public Vector3 BoneGoldDgPosition(bool random) => Above(random, new(-1, 2.5f), new(1, 4.5f), new(0, 3.5f));

    public Vector3 BoneDiaDgPosition(bool random) => Above(random, new(-1, 2), new(6, 6), new(3, 5));

    public Vector3 BoneProteinDgPosition(bool random) => Above(random, new(-3, 4), new(0.5f, 6), new(3, 5));

    public Vector3 BoneRelicDgPosition(bool random) => Above(random, new(1, 2), new(4, 6), new(3, 5));

    static void ShowEffect(EffectTemplateKey key, Vector3 place, float nearer = 0)
    {
        if (EffectHandler.GetEffectObj(key, Flat(place)) is { } effect)
        {
            effect.Position += new Vector3(0, 0, nearer);
            EffectHandler.Start(effect);
        }
    }

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    static Vector3 Around(Vector3 place, float width, float height) =>
        place + new Vector3(EffectHandler.Scatter(width), EffectHandler.Scatter(height), 0);

    static float Between(float from, float to) => from + (to - from) * Time.Random.NextSingle();

    Vector3 Above(bool isRandom, Vector2 low, Vector2 high, Vector2 middle) =>
        trfCreature.Position + new Vector3(isRandom ? new(Between(low.X, high.X), Between(low.Y, high.Y)) : middle, 0);
}
