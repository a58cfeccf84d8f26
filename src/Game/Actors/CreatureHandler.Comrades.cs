namespace SpiltInk;

/// <summary>The companion party and its cool-downs. Slots count from 0.</summary>
public static partial class CreatureHandler
{
    const int PartySize = 3;

    public static Comrade?[] comradeList { get; set; } = new Comrade?[PartySize];

    /// <summary>Seconds until each slot's skill is ready.</summary>
    public static float[] comradeCooltimeList { get; set; } = new float[PartySize];
    public static dComradeSkill?[] comradeActiveSkillList { get; set; } = new dComradeSkill?[PartySize];
    public static dComradeSkill?[] comradePassiveSkillList { get; set; } = new dComradeSkill?[PartySize];

    /// <summary>Puts a companion into a slot, out of any other; a new one is not ready yet. None empties the slot.</summary>
    public static void SetComrade(Comrade? comrade, int num)
    {
        for (var i = 0; comrade != null && i < PartySize; i++)
        {
            if (comradeList[i] == comrade)
            {
                FillSlot(i, null);
            }
        }
        FillSlot(num, comrade);
        GiveComradePassives();
    }

    public static void ComradeUseActive(int comradekey, int index)
    {
        if (DataHandler.GetComradeSkill(comradekey) is not { } skill)
        {
            return;
        }
        // A skill without any cool-down would use itself again and again while it is shown as ready.
        comradeCooltimeList[index] = Math.Max(skill.reuseTime, Time.FixedStep);
        ShowCooltimes();
        if (skill.type == eSkillType.Active && skill.abilityId != 0)
        {
            BuffManager.Instance.AddComradeBuff(
                skill.abilityId, skill.id, DataHandler.GetComradeActive1(comradekey, -1), DataHandler.GetComradeDuration(comradekey, -1));
            ost?.TurnOnBuff(skill.abilityId);
        }
    }

    /// <summary>Lets the cool-downs run, but for companions who are out on the field; run every fixed step.</summary>
    public static void ControlComradeCooltime()
    {
        var screen = MainUIManager.Present;
        for (var i = 0; i < PartySize; i++)
        {
            if (comradeCooltimeList[i] > 0 && screen?.IsActiveComrade(i) == true)
            {
                continue;
            }
            comradeCooltimeList[i] = Math.Max(0, comradeCooltimeList[i] - Time.FixedStep);
        }
        ShowCooltimes();
    }

    /// <summary>Makes everybody ready at once.</summary>
    public static void FullComradeCooltime()
    {
        Array.Clear(comradeCooltimeList);
        ShowCooltimes();
    }

    public static void ResetComradeCooltime()
    {
        for (var i = 0; i < PartySize; i++)
        {
            comradeCooltimeList[i] = comradeActiveSkillList[i]?.reuseTime ?? 0;
        }
        ShowCooltimes();
    }

    /// <summary>True when everybody is ready.</summary>
    public static bool ComradesCooltimeCheck() => Array.TrueForAll(comradeCooltimeList, static seconds => seconds == 0);

    /// <summary>Lets the party walk along with the hero.</summary>
    public static void MoveComrade()
    {
        for (var i = 0; i < PartySize; i++)
        {
            if (comradeList[i] != null)
            {
                MainUIManager.Present?.GetComradeGameObject(i)?.Get<Comrade>()?.Move();
            }
        }
    }

    /// <summary>Shows a companion whom to hit in the present mode.</summary>
    public static void SetComradeRealTarget(Comrade comrade)
    {
        if (BattleHandler.Present is { onChangeStage: true })
        {
            return;
        }
        var first = ost?.GetMonoTarget();
        switch (BattleHandler.TypeChange)
        {
            case BattleType.EpicStage or BattleType.BossStage:
                comrade.SetRealTarget(stageBossMonster);
                break;
            case BattleType.Tower:
                comrade.SetRealTarget(towerMonster);
                break;
            case BattleType.DiaDg:
                comrade.SetRealTarget(diaDgMonster);
                break;
            case BattleType.RelicDg:
                comrade.SetRealTarget(relicDgMonster);
                break;
            case BattleType.GoldDg:
                AimAtAll(comrade, first, goldDgMonsterList);
                break;
            case BattleType.EquipDg:
                AimAtAll(comrade, first, equipDgMonsterList);
                break;
            case BattleType.ThemeDg:
                AimAtAll(comrade, first, themeDgMonsterList);
                break;
            case BattleType.SoulDg or BattleType.ProteinDg or BattleType.PVEBattle or BattleType.PVP:
                comrade.SetRealTarget(null);
                break;
            default:
                if (ost is { onFeverMode: true })
                {
                    comrade.SetRealTarget(first);
                }
                else
                {
                    AimAtAll(comrade, first, stageMonsterList);
                }
                break;
        }
    }

    /// <summary>An empty field gives no target, whatever the hero still aims at.</summary>
    static void AimAtAll(Comrade comrade, Creature? first, List<Creature> monsters)
    {
        if (monsters.Count == 0)
        {
            comrade.SetRealTarget(null);
        }
        else
        {
            comrade.SetRealTargets(first, monsters);
        }
    }

    static void FillSlot(int slot, Comrade? comrade)
    {
        comradeList[slot] = comrade;
        comradeCooltimeList[slot] = comrade == null ? 0 : DataHandler.GetComradeReuseTime(comrade.id, -1);
        comradeActiveSkillList[slot] = comrade == null ? null : DataHandler.GetComradeSkill(comrade.id);
        comradePassiveSkillList[slot] = comrade == null ? null : DataHandler.GetComradePassiveSkill(comrade.id);
    }

    /// <summary>Gives the hero what the companions of the present party lend him at their levels.</summary>
    public static void GiveComradePassives()
    {
        BuffManager.Instance.ResetComradePassive();
        for (var i = 0; i < PartySize; i++)
        {
            if (comradeList[i] is { } comrade && comradePassiveSkillList[i] is { } passive)
            {
                BuffManager.Instance.AddComradePassive(passive.abilityId, DataHandler.GetComradePassive1(comrade.id, 0));
            }
        }
    }

    static void ShowCooltimes() => MainUIManager.Present?.ApplyComradeGauge(comradeCooltimeList);
}
