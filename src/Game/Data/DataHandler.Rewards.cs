namespace SpiltInk;

/// <summary>Grants lists of rewards, with the items in them.</summary>
public static partial class DataHandler
{
    /// <summary>Grants a list of rewards, takes over the server's wallet and returns what a reward box shows.</summary>
    /// <param name="addtype">What the goods were gained from.</param>
    /// <param name="baddgoods">Changes the balances.</param>
    /// <param name="badditem">Grants the items of the list.</param>
    /// <param name="result">The rewards; of goods with a balance the report tells when there is one.</param>
    /// <param name="getgoods">The gains as the request reported them.</param>
    /// <param name="playcurrency">The wallet of the reply.</param>
    /// <param name="blocalexclude">Keeps the device's gold and adds the reported gain to it.</param>
    public static List<cGoods> AddGoods(eGoodsGet addtype, bool baddgoods, bool badditem, dItemCount[]? result, pGetGoodsData? getgoods, cPlayGoods? playcurrency, bool blocalexclude)
    {
        var shown = new List<cGoods>();
        if (getgoods != null)
        {
            if (baddgoods && blocalexclude)
            {
                // The balance has moved on since the request.
                SetGold(Gold + getgoods.aftGold - getgoods.befGold, GoldUsed);
            }

            ListGains(shown, getgoods);
        }

        foreach (var item in result ?? [])
        {
            var kind = (eGoods)item.rewardType;
            if (kind == eGoods.GoldRate)
            {
                if (getgoods == null)
                {
                    var gold = GetBestStageGoldIncludeBuff(false, item.rewardValue);
                    AddLine(shown, eGoods.Gold, gold);
                    if (baddgoods)
                    {
                        AddGold(addtype, gold);
                    }
                }
            }
            else if (kind == eGoods.Gold || Purse.Has(kind))
            {
                if (getgoods == null)
                {
                    AddLine(shown, kind is eGoods.DiaP or eGoods.DiaF ? eGoods.Dia : kind, item.rewardValue);
                }
            }
            else if (kind is < eGoods.Cash or > eGoods.AdsA)
            {
                ListItem(shown, item);
                if (badditem)
                {
                    AddItem(item);
                }
            }
        }

        if (baddgoods && playcurrency != null)
        {
            SetGoods(playcurrency, blocalexclude);
        }

        return shown;
    }

    public static void AddWeapon(dItemCount item) => AddWeapon(Copies(item));

    public static void AddCostume(dItemCount item) => AddCostume(Copies(item));

    /// <summary>Grants a companion; further copies become soul stones.</summary>
    public static void AddComrade(dItemCount item) => AddComrade(Copies(item));

    public static void AddRelic(dItemCount item) => AddRelic(Copies(item));

    public static void AddSkin(dItemCount item)
    {
        SkinPlay.datas.TryAdd(item.rewardType, new cSkinPlaySub(item.rewardType));
        SaveSkinPlay();
    }

    /// <summary>Gives the right to do without videos: of all kinds, of the buffs, or of all others.</summary>
    public static void AddRight(eGoods kind)
    {
        PlayData.ad |= kind == eGoods.AdsC;
        PlayData.adB |= kind == eGoods.AdsB;
        PlayData.adA |= kind == eGoods.AdsA;
        SavePlayData();
    }

    static void AddItem(dItemCount item)
    {
        switch (IdPreset.KindOf(item.rewardType))
        {
            case IdPreset.Skin:
                AddSkin(item);
                break;
            case IdPreset.Weapon:
                AddWeapon(item);
                break;
            case IdPreset.Costume:
                AddCostume(item);
                break;
            case IdPreset.Relic:
                AddRelic(item);
                break;
            case IdPreset.Comrade:
                AddComrade(item);
                BuffManager.Instance.CalcBattlePower();
                break;
        }
    }

    static int[] Copies(dItemCount item) => [.. Enumerable.Repeat(item.rewardType, (int)item.rewardValue)];

    static void ListGains(List<cGoods> shown, pGetGoodsData gains)
    {
        List(eGoods.Gold, gains.goldGet);
        foreach (var kind in GoodsReport.Kinds)
        {
            List(kind, new Gain(gains, kind).Amount);
        }

        void List(eGoods kind, BigInteger amount)
        {
            if (amount.Sign > 0)
            {
                AddLine(shown, kind, amount);
            }
        }
    }

    /// <summary>Lists an item; of a friend who is at home already, the soul stones that come in his place.</summary>
    static void ListItem(List<cGoods> shown, dItemCount item)
    {
        var isNew = !GetComradeHave(item.rewardType);
        var souls = GetSellSoul(item.rewardType, (int)item.rewardValue - (isNew ? 1 : 0));
        if (isNew)
        {
            AddLine(shown, (eGoods)item.rewardType, souls > 0 ? 1 : item.rewardValue);
        }

        if (souls > 0)
        {
            AddLine(shown, eGoods.SoulStone, souls);
        }
    }

    /// <summary>Adds an amount to the kind's line, or a new line.</summary>
    static void AddLine(List<cGoods> shown, eGoods kind, BigInteger amount)
    {
        if (shown.Find(goods => goods.goodsType == kind) is { } line)
        {
            line.goodsCnt += amount;
        }
        else
        {
            shown.Add(new cGoods(kind, amount));
        }
    }
}
