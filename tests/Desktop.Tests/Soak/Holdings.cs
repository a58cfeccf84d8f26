/*
 * Compares the player's belongings as the game holds them in DataHandler with the record that the
 * server keeps, one kind after another. Each kind goes through Compare, which turns the entries of
 * both sides into lines of text and sets the two collections of lines against each other. The
 * chain of ?? stops at the first kind that differs, so a result names one kind of difference at a
 * time, and null means that nothing compared here differs.
 */
using XemDataFormat;

namespace SpiltInk.Desktop.Tests;

/// <summary>What the player owns, compared between the game and its server.</summary>
static class Holdings
{
    /// <summary>
    /// A teller that answers null leaves its entry out, so an item that isn't owned, a muscle at
    /// level 1 or a shop row never bought equals a row that is missing on the other side. Without
    /// letters the box is compared with itself and can't differ.
    /// </summary>
    public static string? FindDifference(dPlayData kept, dMail[]? letters = null) =>
        Compare(DataHandler.WeaponPlay!.datas.Values, kept.playWeapon!, static item => item.have ? Tell(item.weaponId, item) : null)
        ?? Compare(DataHandler.CostumePlay!.datas.Values, kept.playCostume!, static item => item.have ? Tell(item.costumeId, item) : null)
        ?? Compare(DataHandler.RelicPlay!.datas.Values, kept.playRelic!, static item => item.have ? Tell(item.relicId, item) : null)
        ?? Compare(DataHandler.ComradePlay!.datas.Values, kept.playComrade!, static friend => friend.have ? $"{friend.comradeId} level {friend.level}, {friend.curExp}" : null)
        ?? Compare(DataHandler.ComradePresetPlay, kept.playComradePreset!, static party => $"{(party.isEnabled ? "open" : "closed")} party {party.order} '{party.name}' of {string.Join(", ", party.party)}")
        ?? Compare(DataHandler.SkillPlay!.datas.Values, kept.playSkill!, static skill => skill.have ? $"{skill.skillId} level {skill.level}" : null)
        ?? Compare(DataHandler.MusclePlay!.datas.Values, kept.playMuscle!, static muscle => muscle.level > 1 ? $"{muscle.muscleId} level {muscle.level}" : null)
        ?? Compare([DataHandler.PlayData], [kept.playUser!], static player => $"awakening {player.awake}, videos left out {player.ad} {player.adA} {player.adB}")
        ?? Compare(DataHandler.ShopPlays.Values, kept.playShop!, static purchase => purchase.buyCount > 0 ? $"{purchase.buyCount} times shop row {purchase.shopId}" : null)
        ?? Compare([DataHandler.PlayGoods], [kept.playCurrency!], static goods =>
            $"{goods.diaFree} free and {goods.diaPaid} paid diamonds, {goods.soulStone} soul stones, {goods.protein} protein, {goods.relicStone} relic stones, "
            + $"{goods.dgTicket} and {goods.battleTicket} tickets, {goods.battleCoin} coins, {goods.ring} rings, {goods.crystal} crystals")
        ?? Compare(Dungeons, [kept.playDgPisa!, kept.playDgGold!, kept.playDgDia!, kept.playDgGear!, kept.playDgSoulStone!, kept.playDgProtein!, kept.playDgRelic!], static dungeon =>
            $"{dungeon.GetType().Name} level {dungeon.clearDiff} with {dungeon.clearCount} runs won, {dungeon.skipCount} skipped, {dungeon.join} entries left")
        ?? Compare([DataHandler.PvpRecord], [kept.playPvpRecord], static duels => duels == null ? null : $"{duels.winCount} duels won, {duels.drawCount} drawn, {duels.loseCount} lost, {duels.joinFree} free")
        ?? Compare([DataHandler.PlayRaid], [kept.playRaid], static raids => raids == null ? null : $"{raids.clearCount} raids won, {raids.failCount} lost, {raids.spawn} rooms free")
        ?? Compare(DataHandler.GetMails(), letters ?? DataHandler.GetMails(), static letter => $"letter {letter.id} with {letter.rewardValue} {letter.rewardType}");

    /// <summary>
    /// The order needn't match that of the kept dungeons, because the lines are compared as sets
    /// and each begins with the name of its type. No entry may be null, as the teller asks each for
    /// its type.
    /// </summary>
    static cDgPlay[] Dungeons =>
        [DataHandler.TowerPlay, DataHandler.GoldDgPlay, DataHandler.DiaDgPlay, DataHandler.EquipDgPlay, DataHandler.SoulDgPlay, DataHandler.ProteinDgPlay, DataHandler.RelicDgPlay];

    /// <summary>
    /// Weapons, costumes and relics share this line. Only what is written into it is compared, so a
    /// new value has to be added here to be watched.
    /// </summary>
    static string Tell(int id, GearPlaySub item) => $"{id} level {item.level} with {item.count} copies after {item.failCount} failures";

    static string? Compare<T>(IEnumerable<T> own, IEnumerable<T> kept, Func<T, string?> tell)
    {
        // Null lines drop out through OfType, and the sets ignore both order and repetition.
        var (here, there) = (own.Select(tell).OfType<string>().ToHashSet(), kept.Select(tell).OfType<string>().ToHashSet());
        // An entry that differs shows up on both sides: level 3 here and level 2 there gives two
        // unequal lines, one in each half of the message.
        return here.SetEquals(there) ? null : $"the game has {string.Join("; ", here.Except(there))}, the server {string.Join("; ", there.Except(here))}";
    }
}
