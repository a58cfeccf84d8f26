namespace SpiltInk.Server;

/// <summary>Saves of what the game counts by itself.</summary>
internal static class SavePaths
{
    public const int LastTutorialStep = 31;

    public static void Add(GameApi api)
    {
        api.Again<pSaveData>(UrlApi.SaveData, Save);
        api.Again<pGoldSave>(UrlApi.SaveGold, SaveGold);
        api.Again<pTutorialSaveData>(UrlApi.TutorialSave, SaveTutorial);
    }

    static pSaveReturn Save(PlayerCall call, pSaveData body)
    {
        var player = call.Player;
        Stamps.PutRight(player, call.Tables, call.Now);
        if (body.playUser is { } user)
        {
            Refusal.Unless(user.playerID == player.Id, "the state of another player");
            var preset = Array.Find(player.playComradePreset, preset => preset.order == user.comradePresetOrder);
            Refusal.Unless(preset != null, "no such preset");
            player.playUser.lastTime = SaveRules.Passed(user.lastTime, call.Now);
            player.playUser.comradePresetOrder = preset.isEnabled ? preset.order : player.playUser.comradePresetOrder;
        }

        if (body.playCurrency is { } goods)
        {
            player.savedBy = call.Caller.Device;
            Goods.TakeGold(call, goods.gold, goods.goldUsed);
        }

        TakeCounts(call, player.playRecordDaily, body.playRecordDaily, since: player.resets.daily);
        TakeCounts(call, player.playRecordWeekly, body.playRecordWeekly, since: player.resets.weekly);
        TakeCounts(call, player.playRecordTotal, body.playRecordTotal, since: DateTime.MinValue);
        player.playRecordTotal.missionValue = body.playRecordTotal?.missionValue ?? player.playRecordTotal.missionValue;
        Boards.ShowPlayer(call);
        Orders.DeliverOverdue(call);
        return new pSaveReturn { serverTime = call.Now, mailCount = Mails.Count(call.Work, player.Id, call.Now) };
    }

    /// <summary>Takes what the game counts, unless the record is still that of the period before.</summary>
    static void TakeCounts(PlayerCall call, cPlayRecord kept, cPlayRecord? sent, DateTime since)
    {
        if (sent == null || sent.lastTime < since)
        {
            return;
        }

        int[] counts = [sent.showAds, sent.playTime, sent.killMonster, sent.failWeapon, sent.failCostume, sent.failRelic, sent.tryEpic, sent.tryBoss];
        Refusal.Unless(counts.Min() >= 0, "a count below 0");
        kept.showAds = sent.showAds;
        kept.playTime = sent.playTime;
        kept.killMonster = sent.killMonster;
        kept.failWeapon = sent.failWeapon;
        kept.failCostume = sent.failCostume;
        kept.failRelic = sent.failRelic;
        kept.tryEpic = Math.Max(sent.tryEpic, kept.killEpic);
        kept.tryBoss = Math.Max(sent.tryBoss, kept.killBoss);
        kept.stageGold = Goods.Possible(sent.stageGold);
        kept.lastTime = SaveRules.Passed(sent.lastTime, call.Now);
    }

    static pChangeGoodsReturn SaveGold(PlayerCall call, pGoldSave body)
    {
        Goods.TakeGold(call, body.gold, body.goldUsed);
        return new pChangeGoodsReturn { playCurrency = call.Wallet };
    }

    /// <summary>The step never goes back: a late report of an earlier one changes nothing.</summary>
    static jBody SaveTutorial(PlayerCall call, pTutorialSaveData body)
    {
        Refusal.Unless(body.tutorial is >= 0 and <= LastTutorialStep, "no such step");
        call.Player.playUser.tutorial = Math.Max(call.Player.playUser.tutorial, body.tutorial);
        return new jBody("");
    }
}
