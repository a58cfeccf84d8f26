namespace SpiltInk;

/// <summary>The order in which the game scene comes to life. Later steps rely on earlier ones.</summary>
public partial class GameManager
{
    /// <summary>Before the first frame: data, fighters, pools, lists, background. Works without the start screen too.</summary>
    Action[] CreationSteps() =>
    [
        SingleManager.Instance.Init,
        () => SingleManager.SetPlay(true),
        DataHandler.InitDataHandler,
        BuffManager.Instance.Init,
        DataHandler.InitPlayData,
        () => OfflineManager.RememberAbsence(DataHandler.AwaySince),
        BeginHandsFree,
        () => CreatureHandler.SetOstrel(ostrel),
        () => CreatureHandler.SetOstrelEnemy(ostrelEnemy),
        () => CreatureHandler.SetRaidAnotherOst(ostRaidAnotherOst),
        CreatureHandler.InitMonsterFactory,
        () => EffectHandler.SetEffectFactory(dicEffectTemplate),
        ReinforceUIManager.Instance.SetReinforceItem,
        EquipUIManager.Instance.SetClothesItem,
        EquipUIManager.Instance.SetWeaponItem,
        RelicUIManager.Instance.SetRelicItem,
        ComradeUIManager.Instance.SetComradeItem,
        MapUIManager.Instance.SetStagesItem,
        SettingManager.Instance.Init,
        ostrel.SetData,
        BuffManager.Instance.CalcCurSkillExpectValue,
        () => UIPoolFactory.InitPool(rtrfPoolParent),
        () => BattleHandler.Instance.ChangeBackground(DataHandler.GetAreaBg(0)),
    ];

    Action[][] StartRows() =>
    [
        [SingleManager.Instance.InitializeSDK, SvConnectManager.Instance.Init, MainUIManager.Instance.Init, BattleUIManager.Instance.Init],
        [
            ReinforceUIManager.Instance.Init,
            EquipUIManager.Instance.Init,
            RelicUIManager.Instance.Init,
            ComradeUIManager.Instance.MainUIInit,
            SubUIManager.Instance.Init,
            TutorialManager.Instance.BlackOff,
        ],
        [DungeonManager.Instance.Init, GachaUIManager.Instance.Init, QuestManager.Instance.Init, MailManager.Instance.Init],
        [PvpManager.Instance.Init, PveManager.Instance.Init],
        [ThemeDgManager.Instance.Init, PassManager.Instance.Init],
        [
            RankManager.Instance.Init,
            () => SvConnectManager.Instance.RequestEventImageList(false),
            EventUIManager.Instance.Init,
        ],
        [
            SfxManager.Instance.SetReady,
            AttendUIManager.Instance.CheckNoticeAttendOpen,
            SetBattle,
            SingleManager.CheckSaveData,
            SingleManager.CheckAttendRefresh,
            ShopManager.Instance.SetTaxBox,
            PreorderMgr.CheckPreorder,
            OfflineManager.Instance.Init,
        ],
        [() => Uncover(new Sequence(this), 1).Call(TutorialManager.Instance.Init)],
        [SingleManager.Instance.PauseOff],
    ];

    /// <summary>Whoever knows the switches finds them on, on a new device, too.</summary>
    static void BeginHandsFree()
    {
        if (DataHandler.PlayData.tutorial < TutorialManager.KnowsSwitches)
        {
            return;
        }
        foreach (var choice in new[] { Global.SAVE_AutoBattle, Global.SAVE_AutoBoss })
        {
            if (!Storage.Saves.Has(choice))
            {
                Storage.Saves.Set(choice, true);
            }
        }
    }

    /// <summary>From now on the battle runs.</summary>
    public void SetBattle()
    {
        updateFunc.Add(ControlManager.ControlMyCharacter);
        fixedUpdateFunc.Add(CreatureHandler.CheckOstrelMonster);
        fixedUpdateFunc.Add(CreatureHandler.CheckMonsterSortingGroup);
        updateFunc.Add(EffectHandler.UpdateFunc);
        fixedUpdateFunc.Add(BattleHandler.ControlBattleTime);
        updateFunc.Add(BuffManager.Instance.ControlBuffTime);
        fixedUpdateFunc.Add(CreatureHandler.ControlComradeCooltime);
    }
}
