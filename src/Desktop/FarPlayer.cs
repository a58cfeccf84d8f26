using System.Numerics;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Turns the player into one who has come far, for pictures of the later game. The server hears nothing of it.</summary>
static class FarPlayer
{
    const int Area = 7;
    const int Stage = 12;
    const int AttackLevel = 1400;

    const int Weapon = IdPreset.Weapon + 31;
    const int Costume = IdPreset.Costume + 31;
    const int Rank = 22;

    public static int[] Friends(int count) => [.. DataHandler.Comrades.Take(count).Select(comrade => comrade.id)];

    public static void Prepare()
    {
        SvConnectManager.Instance.StopConnect = true;
        var player = DataHandler.PlayData;
        (player.area, player.stage, player.clearArea, player.clearStage) = (Area, Stage, Area, Stage - 1);
        if (player.weapon != Weapon)
        {
            Dress(player);
            Collect();
            Train();
        }
    }

    static void Dress(cPlay player)
    {
        player.weapon = player.weaponView = Weapon;
        player.costume = player.costumeView = Costume;
        var (rank, next) = (DataHandler.GetPeerageByIndex(Rank)!, DataHandler.GetPeerageByIndex(Rank + 1)!);
        (player.peerage, player.peerageExp) = (rank.id, (2 * rank.minExp + 3 * next.minExp) / 5);
    }

    static void Collect()
    {
        DataHandler.AddWeapon([.. Enumerable.Range(IdPreset.Weapon + 1, Weapon - IdPreset.Weapon)]);
        DataHandler.AddCostume([.. Enumerable.Range(IdPreset.Costume + 1, Costume - IdPreset.Costume)]);
        DataHandler.AddRelic([.. DataHandler.Relics.Take(12).Select(relic => relic.id)]);
        var friends = Friends(12);
        DataHandler.AddComrade(friends);
        DataHandler.ComradePresetPlay[0].party = [friends[0], friends[5], friends[9]];
        var goods = DataHandler.PlayGoods;
        goods.gold = new BigInteger(428_600_000_000);
        (goods.diaFree, goods.soulStone, goods.relicStone, goods.protein, goods.dgTicket) = (128400, 5310, 872, 48200, 14);
    }

    static void Train()
    {
        foreach (var skill in DataHandler.Skills)
        {
            DataHandler.UnlockSkill(skill.id, true);
            DataHandler.LevelUpSkill(skill.id, skill.id == IdPreset.Skill_CharAtk ? AttackLevel : Math.Min(skill.maxLv, 80));
        }
    }
}
