/*
 * Takes in three kinds of player data, each by its own rule: quests are replaced as a whole or
 * left alone, mails are always replaced, and purchases are merged by shop id. The quest and shop
 * tables must be loaded first, since their rows decide which entries, indexes and states are made.
 */
namespace SpiltInk;

/// <summary>Takes over the player's quests, mails and purchases, and indexes the tables they belong to.</summary>
public static partial class DataHandler
{
    public static void LoadQuestPlay(cQuestPlaySub[]? dailys, cQuestPlaySub[]? weeklys, cQuestPlaySub[]? achieves)
    {
        // The three lists count only together. If one is null, the others are ignored, and the
        // record in memory stays or, without one, the device's is loaded.
        if (dailys != null && weeklys != null && achieves != null)
        {
            QuestPlay = new cQuestPlay(dailys, weeklys, achieves);
        }
        else if (QuestPlay == null)
        {
            QuestPlay = cQuestPlay.Load();
        }
        else
        {
            return;
        }

        IndexRows(DailyQuests, DailyQuestIds, row => row.id);
        IndexRows(WeeklyQuests, WeeklyQuestIds, row => row.id);
        IndexRows(Achieves, AchieveIds, row => row.id);
        // Missions are only indexed here; their states are not completed below.
        IndexRows(Missions, MissionIds, row => row.id);
        CompleteQuests(eQuestType.Daily, DailyQuestConds);
        CompleteQuests(eQuestType.Weekly, WeeklyQuestConds);
        CompleteQuests(eQuestType.Achieve, AchieveConds);
        SaveQuestPlay();
    }

    public static void LoadMail(dMail[]? mails, bool bserver)
    {
        Mails = mails ?? [];
        MailCount = Mails.Length;
        MailIds.Clear();
        for (var i = 0; i < Mails.Length; i++)
        {
            // If an id occurs twice, the first mail keeps it.
            MailIds.TryAdd(Mails[i].id, i);
        }

        if (bserver)
        {
            // Only a list from the server moves the refresh time, to five minutes from now.
            MailRefreshTime = TimeUtils.DT_Now.AddMinutes(5);
        }
    }

    public static void LoadShopPlay(cShopPlaySub[]? playdatas, cShopPlayLimitSub[]? limitdatas)
    {
        foreach (var play in playdatas ?? [])
        {
            // Entries for shops not named in the data stay as they were.
            ShopPlays[play.shopId] = play;
        }

        foreach (var limit in limitdatas ?? [])
        {
            ShopPlayLimits[limit.shopId] = limit;
        }

        for (var i = 0; i < Shops.Length; i++)
        {
            var row = Shops[i];
            // Succeeds only the first time an id is seen, so a later load doesn't list the shop
            // twice under its type.
            if (ShopIds.TryAdd(row.id, i))
            {
                GetOrAdd(dicShopType, row.shopType, []).Add(row.id);
                if (row.shopType == eShopType.VelmoraSkin)
                {
                    SkinsInShop[row.name] = row;
                }
            }

            // Fills gaps only; what was merged above is not overwritten.
            ShopPlays.TryAdd(row.id, new cShopPlaySub(row.id));
            if (row.limitCond > eLimitCond.None)
            {
                ShopPlayLimits.TryAdd(row.id, new cShopPlayLimitSub(row.id));
            }
        }

        dicShopType.GetValueOrDefault(eShopType.TaxBox)?.Sort();
        dicShopType.GetValueOrDefault(eShopType.Peerage)?.Sort();
    }

    /// <summary>Gives every quest of a list its state, as far as the player is now.</summary>
    private static void CompleteQuests(eQuestType type, Dictionary<eCondition, List<int>> places)
    {
        // Cleared because the positions are added again below and would otherwise double.
        places.Clear();
        var quests = GetQuests(type)!;
        for (var i = 0; i < quests.Length; i++)
        {
            var row = quests[i];
            // Keeps the position in the quest table, not the quest's id.
            GetOrAdd(places, row.condType, []).Add(i);
            var play = GetOrAdd(QuestPlay.datas, row.id, new cQuestPlaySub(row.id));
            play.level = Math.Max(1, play.level);
            // Past its last level an achievement is finished: with maxLv 5, level 6 becomes level
            // 5 and Done.
            if (type == eQuestType.Achieve && play.level > row.maxLv)
            {
                (play.level, play.cond) = (Math.Max(1, row.maxLv), eQuestRes.Done);
            }
            else if (type == eQuestType.Achieve && play.cond == eQuestRes.Done)
            {
                // Done but still within maxLv, so it is handed on here instead of being judged by
                // its condition.
                RaiseAchievement(play);
            }
            else
            {
                play.cond = GetQuestCondStatus(type, row.condType, play.cond, GetQuestCondValue(type, row.id));
            }
        }
    }
}
