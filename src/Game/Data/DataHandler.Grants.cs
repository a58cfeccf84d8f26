namespace SpiltInk;

/// <summary>Grants and charges of goods. The device keeps the gold, the server every other balance.</summary>
public static partial class DataHandler
{
    /// <summary>For those who show each grant of gold by itself.</summary>
    public static event Action<BigInteger>? GoldGranted;

    /// <summary>Takes over the server's wallet; with <paramref name="localexclude"/> the device's own gold stays.</summary>
    public static void SetGoods(cPlayGoods playcurrency, bool localexclude)
    {
        if (localexclude && PlayGoods != null)
        {
            (playcurrency.gold, playcurrency.goldUsed) = (Gold, GoldUsed);
            foreach (var drop in AreDropsNew ? BossGoods : [])
            {
                new Purse(playcurrency, drop.goodsType).Held += (long)drop.goodsCnt;
            }
        }

        PlayGoods = playcurrency;
        News.Tell(Topic.Gold);
        TellAndSave(Topic.Goods);
    }

    /// <summary>Adds gold, with the buffs and events that the reason calls for.</summary>
    public static void AddGold(eGoodsGet type, BigInteger addvalue)
    {
        var isPlain = type is eGoodsGet.Test or eGoodsGet.None or eGoodsGet.Shop or eGoodsGet.Offline or eGoodsGet.GoldBox;
        var gold = isPlain ? addvalue : BuffManager.Instance.CalcAllGold(addvalue);
        if (type is eGoodsGet.Stage or eGoodsGet.Boss)
        {
            gold = EventRules.Times(gold, Math.Max(1, GetOpenEventValue(eEventType.StageGold)));
            PlayRecordTotal.stageGold += gold;
            PlayRecordWeekly.stageGold += gold;
            PlayRecordDaily.stageGold += gold;
        }

        Gold += gold;
        GoldGranted?.Invoke(gold);
        TellAndSave(Topic.Gold);
    }

    public static void SubGold(eGoodsUse type, BigInteger subvalue) => SetGold(Gold - subvalue, GoldUsed + subvalue);

    /// <summary>Charges diamonds, free ones first.</summary>
    public static void SubDia(eGoodsUse type, long subvalue)
    {
        var (free, paid) = Purse.Diamonds(PlayGoods, subvalue);
        new Purse(PlayGoods, eGoods.DiaF).Spend(free);
        new Purse(PlayGoods, eGoods.DiaP).Spend(paid);
        TellAndSave(Topic.Goods);
    }

    /// <summary>What the player has to pay with; of diamonds the free and the paid ones.</summary>
    public static BigInteger GetGoods(eGoods kind) => kind switch
    {
        eGoods.Gold => Gold,
        eGoods.Dia or eGoods.DiaP or eGoods.DiaF => Dia,
        _ => Purse.Has(kind) ? new Purse(PlayGoods, kind).Held : 0,
    };

    /// <summary>Adds to one balance; kinds without one are ignored.</summary>
    public static void AddGoods(eGoodsGet type, eGoods goodstype, BigInteger addvalue)
    {
        if (goodstype == eGoods.Gold)
        {
            AddGold(type, addvalue);
        }
        else if (Purse.Has(goodstype))
        {
            SetBalance(goodstype, new Purse(PlayGoods, goodstype).Held + (long)addvalue);
        }
    }

    /// <summary>Charges one balance; kinds without one are ignored.</summary>
    public static void SubGoods(eGoodsUse type, eGoods goodstype, BigInteger subvalue)
    {
        if (goodstype == eGoods.Gold)
        {
            SubGold(type, subvalue);
        }
        else if (goodstype is eGoods.Dia or eGoods.DiaP or eGoods.DiaF)
        {
            SubDia(type, (long)subvalue);
        }
        else if (Purse.Has(goodstype))
        {
            SpendBalance(goodstype, (long)subvalue);
        }
    }

    /// <summary>What the last beaten boss has dropped beside his gold.</summary>
    public static List<cGoods> BossGoods { get; } = [];

    /// <summary>The server has yet to hear of that boss: until then its wallets lack the drops.</summary>
    public static bool AreDropsNew { get; set; }

    /// <summary>Rolls the drops of an area's last boss when it falls for the first time. The kill itself pays the gold.</summary>
    public static void AddBossGoodsP()
    {
        BossGoods.Clear();
        AreDropsNew = false;
        if (PlayData.stage < Const.maxStage || IsClearAreaStage(PlayData.area, PlayData.stage))
        {
            return;
        }

        foreach (var reward in StageOf(PlayData.area, PlayData.stage)?.rewardsBoss ?? [])
        {
            var kind = (eGoods)reward.type;
            var isDropped = kind != eGoods.Gold && Time.Random.Next(dConst.RateMax) < reward.dropRate;
            if (isDropped && kind is eGoods.Dia or eGoods.SoulStone or eGoods.RelicStone or eGoods.DgTicket or eGoods.BattleTicket)
            {
                AddGoods(eGoodsGet.Boss, kind, reward.iValue);
                BossGoods.Add(new cGoods(kind, reward.iValue));
            }
        }

        AreDropsNew = true;
    }

    /// <summary>The gold of a gold-rate reward.</summary>
    public static BigInteger GetBestStageGoldIncludeBuff(bool bboss, BigInteger birate)
    {
        var (area, stage) = GetBestAreaStage();
        return BuffManager.Instance.CalcAllGold(GetMonsterGold(area, stage, bboss)) * birate;
    }
}
