using SpiltInk.Server;
using XemDataFormat;

namespace Bench;

/// <summary>Gives a player whatever there is.</summary>
internal static class Everything
{
    static readonly dSystemData Tables = GameServer.MakeTables();

    public static void Give(PlayerState player)
    {
        player.playSkill = new cSkillPlay([.. Tables.sysSkill!.Select(row => new cSkillPlaySub(row.id, have: true, level: 1234))]);
        player.playMuscle = new cMusclePlay([.. Tables.sysMuscle!.Select(row => new cMusclePlaySub(row.id, level: 123))]);
        player.playWeapon = new cWeaponPlay([.. Tables.sysWeapon!.Select(row => new cWeaponPlaySub(row.id, have: true, count: 123, level: 123))]);
        player.playCostume = new cCostumePlay([.. Tables.sysCostume!.Select(row => new cCostumePlaySub(row.id, have: true, count: 123, level: 123))]);
        player.playComrade = new cComradePlay([.. Tables.sysComrade!.Select(row => new cComradePlaySub(row.id, have: true, level: 123, curExp: 123))]);
        player.playRelic = new cRelicPlay([.. Tables.sysRelic!.Select(row => new cRelicPlaySub(row.id, have: true, count: 123, level: 123))]);
        player.playSkin = new cSkinPlay([.. Tables.sysSkin!.Select(row => new cSkinPlaySub(row.id))]);
        Array.ForEach(Tables.sysQuestDaily!, row => player.playQuestDaily.datas[row.id] = new cQuestPlaySub(row.id));
        Array.ForEach(Tables.sysQuestWeekly!, row => player.playQuestWeekly.datas[row.id] = new cQuestPlaySub(row.id));
        Array.ForEach(Tables.sysQuestAchieve!, row => player.playQuestAchieve.datas[row.id] = new cQuestPlaySub(row.id));
        player.playShop = [.. Tables.sysShop!.Select(row => new cShopPlaySub(row.id, buyCount: 12))];
    }
}
