using Inkwell;

namespace SpiltInk.Desktop.Tests;

/// <summary>Tells whether the game is whole once nobody presses anything and the line is good.</summary>
static class Checkup
{
    /// <summary>The pools that a battle draws from, each with the number of its objects and how many of them a standing monster uses.</summary>
    static readonly (string Pool, int Count, int PerMonster)[] Pools = [("rtrfPoolParent", 140, 1), ("Hit Effect Obj Pool", 1820, 0), ("Stage Monster Pool", 30, 1)];

    static readonly string[] Covers = ["skipScreen", "imgStageFade", "imgCoverBlack", "goCover", "goDgStart", "goBossStagePanel", "goDgResult"];

    /// <summary>What keeps the battle from being the bare stage road, or nothing.</summary>
    public static string? FindUnrest()
    {
        if (Scenes.Current?.Name != "ZEL Scene" || BattleHandler.IsNull())
        {
            return $"the game is in {Scenes.Current?.Name}";
        }
        var modes = (BattleHandler.type, BattleHandler.TypeNow, BattleHandler.TypeChange);
        return modes != (BattleType.Stage, BattleType.Stage, BattleType.Stage) ? $"the mode is {modes}"
            : BattleHandler.Instance.onChangeStage ? "a change of the stage never ends"
            : Scenes.Find<XemPp1Button>() != null ? "a message can't be closed"
            : CoverCamera.IsCoverOn() ? "the input is covered"
            : Array.Find(Covers, name => Scenes.Find(name) != null) is { } cover ? $"{cover} is still there"
            : Time.Scale != 1 ? $"time runs at {Time.Scale}"
            : CreatureHandler.ost is { onFeverMode: true } ? "the fever never ends"
            : !SvConnectManager.Instance.IsSettled || SingleManager.B_DataSaving || SingleManager.B_Attending ? "a request never ends"
            : null;
    }

    /// <summary>What a player at rest may ask for, each with what is wrong when it doesn't come.</summary>
    public static IEnumerable<(string Fault, Action Ask, Func<bool> IsAnswered)> Questions(Monkey monkey)
    {
        yield return ("the chat doesn't come back", static () => { }, HasChat);
        if (Monkey.IsLed)
        {
            yield break;
        }
        var (main, battle, friends) = (MainUIManager.Instance, BattleUIManager.Instance, ComradeUIManager.Instance);
        var (kills, videos) = (DataHandler.PlayRecordTotal.killMonster, DataHandler.PlayRecordTotal.showAds);
        yield return ("the hero strikes nobody", battle.OnAutoBattle, HasStruck);
        yield return ("companions don't stay at home", KeepCompanionsBack, () => !main.IsActiveAllComrade());
        yield return ("the main party can't be edited", monkey.ShowMainParty, () => !friends.IsChanged && friends.PresetComradeUIIndex == DataHandler.PlayData.comradePresetOrder - 1);
        yield return ("nobody joins the party", monkey.BringCompanions, () => !friends.IsChanged && CreatureHandler.comradeList[0] != null);
        yield return ("companions never get ready", monkey.Rest, CreatureHandler.ComradesCooltimeCheck);
        yield return ("companions never come", monkey.UseCompanions, main.IsActiveAllComrade);
        yield return ("companions never leave", monkey.Rest, () => !main.IsActiveAllComrade());
        if (DataHandler.IsOpenFeverBtn())
        {
            yield return ("there is no fever", monkey.StartFever, OrAskAgain(monkey.StartFever, () => CreatureHandler.ost is { onFeverMode: true }));
        }
        yield return ("the training stays closed", () => main.ReinforceOnOff(true), main.IsReinforceOpen);
        yield return ("there is no video", SubUIManager.Instance.BtnBuffAtkAds, () => DataHandler.PlayRecordTotal?.showAds > videos);
        yield return ("there is no boss", BattleHandler.Instance.BossStageChange, OrAskAgain(BattleHandler.Instance.BossStageChange, () => BattleHandler.type is BattleType.EpicStage or BattleType.BossStage));

        // Lines come back in real time.
        static bool HasChat()
        {
            if (!ChatManager.Instance.IsConnectedSelected())
            {
                Thread.Sleep(500);
            }
            return ChatManager.Instance.IsConnectedSelected();
        }

        // A boss who comes by himself just then ends what was asked for, and the player asks again.
        static Func<bool> OrAskAgain(Action ask, Func<bool> isAnswered) => () =>
        {
            if (!isAnswered() && BattleHandler.IsOnRoad)
            {
                ask();
            }
            return isAnswered();
        };

        // As the player does it: what is only switched off comes back with the next stage.
        void KeepCompanionsBack()
        {
            if (battle.bAutoComradeBattle)
            {
                battle.OnOffAutoComradeBattle();
            }
        }

        bool HasStruck() => DataHandler.PlayRecordTotal?.killMonster > kills
            || CreatureHandler.stageMonsterList.Exists(static monster => monster.healthPoint < monster.maxHealthPoint);
    }

    /// <summary>Looks at a field on which nobody strikes: what is out without a monster that uses it has been lost.</summary>
    public static string? FindLoss()
    {
        var monsters = CreatureHandler.stageMonsterList.Count;
        foreach (var (name, count, perMonster) in Pools)
        {
            var pool = Scenes.Find(name)!.Children;
            var used = pool.Where(thing => thing.ActiveInScene).Select(thing => thing.Name).ToArray();
            if (pool.Count != count || used.Length > monsters * perMonster)
            {
                return $"{name} has {pool.Count} of {count}, and {monsters} monsters use {string.Join(", ", used)}";
            }
        }
        return null;
    }
}
