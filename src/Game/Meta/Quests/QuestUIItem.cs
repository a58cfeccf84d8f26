/*
 * Draws one quest as a card and passes a tap on its button to QuestManager. SetData binds the card
 * to a list and an index, and RefreshCellView then reads the quest anew from DataHandler. The card
 * stores the index but not the id: Key asks the list each time, so after a sort the same card can
 * stand for another quest.
 */
namespace SpiltInk;

/// <summary>A quest in its list: what it asks for, how far the player is, and its reward.</summary>
public class QuestUIItem : ListCell
{
    /// <summary>Stands for what a hidden quest doesn't tell yet.</summary>
    const string Secret = "?????????";

    [Scene] readonly Image imgCondition = null!;
    [Scene] readonly Text txtCondition = null!;
    [Scene] readonly Text txtProgress = null!;
    [Scene] readonly Slider sldProgress = null!;
    [Scene] readonly GoodsSimpleItem goodsReward = null!;
    [Scene] readonly Button btnGet = null!;
    [Scene] readonly SceneObject goComplete = null!;

    RecycleQuestListViewController? list;

    public int Index { get; private set; } = -1;

    /// <summary>The quest's id.</summary>
    public int Key => list?.GetItemKey(Index) ?? -1;

    public void SetData(RecycleQuestListViewController questlist, int index)
    {
        (list, Index) = (questlist, index);
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        var type = list!.QuestType;
        // A card whose quest or progress isn't found keeps what it showed before.
        if (DataHandler.GetQuest(type, Key) is not { } quest || DataHandler.GetQuestPlay(Key) is not { } play)
        {
            return;
        }
        SetCondition(type, quest, play);
        btnGet.Object.SetActive(play.cond != eQuestRes.Done);
        btnGet.Interactable = play.cond == eQuestRes.Attain;
        goComplete.SetActive(play.cond == eQuestRes.Done);
        goodsReward.SetGoods(quest.rewardType, DataHandler.GetQuestRewardCur(type, Key));
    }

    public void GetReward()
    {
        MainUIManager.Present?.PointerClickButtonVer_2(btnGet.Object);
        QuestManager.Instance.GetQuestReward(list!.QuestType, Key);
    }

    void SetCondition(eQuestType type, dQuest quest, cQuestPlaySub play)
    {
        var (count, target) = (DataHandler.GetQuestCondCur(type, quest.condType), DataHandler.GetQuestCondValue(type, Key));
        var isRunning = play.cond == eQuestRes.Continue;
        // The title is withheld while a hidden quest still runs at a level below 2; from level 2
        // on it is told, though the target stays a question mark.
        var isSecret = quest.isHidden && isRunning && play.level < 2;
        var title = isSecret ? Secret : FormatString.ConditionTitleText(type, quest.condType);
        txtCondition.Value = type == eQuestType.Achieve ? FormatString.Fill("Lv.{0:#,0}  {1}", play.level, title) : title;
        txtProgress.Value = quest.isHidden ? FormatString.Fill("{0:#,0} / ?", count) : FormatString.Fill("{0:#,0} / {1:#,0}", count, target);
        // A finished quest fills the bar, and a hidden one that runs leaves it empty, so its
        // length can't betray the target. Otherwise 3 of 4 gives 0.75, and 5 of 4 is held at 1.
        sldProgress.Value = !isRunning ? 1 : quest.isHidden ? 0 : Math.Clamp((float)count / target, 0, 1);
        imgCondition.Sprite = Assets.Sprite(isSecret ? "icons[help]" : PictureNames.Condition(quest.condType));
    }
}
