namespace SpiltInk;

/// <summary>Writes into a report what gold the player has and has spent: together that is what came in, which the server takes over.</summary>
static class GoldOfNow
{
    public static void Write(object? record)
    {
        if (DataHandler.PlayGoods is not { gold: var gold, goldUsed: var used } wallet)
        {
            return;
        }
        switch (record)
        {
            case pSaveData save:
                save.playCurrency = wallet;
                break;
            case pStageClearData stage:
                (stage.gold, stage.goldUsed) = (gold, used);
                break;
            case pGoldSave save:
                (save.gold, save.goldUsed) = (gold, used);
                break;
            case pSkillReinData levels:
                (levels.befGold, levels.aftGold, levels.aftGoldUsed) = (gold + levels.goldUsed, gold, used);
                break;
            case pEquipReinData { goldUsed.Sign: > 0 } levels:
                (levels.befGold, levels.aftGold, levels.aftGoldUsed) = (gold + levels.goldUsed, gold, used);
                break;
            case pDgJoinFinishData run:
                (run.befGold, run.aftGold) = (gold, gold + run.goldGet);
                run.befGoldUsed = run.aftGoldUsed = used;
                break;
            case pGetGoodsData claim:
                (claim.befGold, claim.aftGold) = (gold, gold + claim.goldGet);
                if (claim is pShopBuyData purchase)
                {
                    purchase.aftGoldUsed = used;
                }
                break;
        }
    }
}
