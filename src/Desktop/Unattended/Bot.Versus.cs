/*
 * Plays adventures and duels when Grow has nothing more pressing and their time has come. Each
 * routine opens its screen, collects a waiting reward, starts a battle and waits in ComeHome, then
 * starts over from the main screen of its mode. It ends when entries run out or no opponent suits
 * him, and CloseAll clears the way for Play.
 */
using System.Collections;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Adventures and duels: he looks in from time to time, for entries of the day and for rewards.</summary>
sealed partial class Bot
{
    /// <summary>Monsters of one adventure.</summary>
    const int Crowd = 5;

    static readonly TimeSpan pauseBetweenLooks = TimeSpan.FromMinutes(30);

    /// <summary>
    /// Unset dates are the earliest possible, so the first look is due at once. Being static, they
    /// outlast a Bot that is ended and started again.
    /// </summary>
    static DateTime nextAdventure;
    static DateTime nextDuel;

    static ThemeDgManager Adventures => ThemeDgManager.Instance;

    static PvpManager Duels => PvpManager.Instance;

    /// <summary>True once, then again after a while.</summary>
    static bool IsTimeFor(ref DateTime next)
    {
        // Asking uses up the turn: a yes at 10:00 moves the date to 10:30, a no at 10:20 leaves it
        // alone. Other conditions therefore belong before this call.
        var isTime = next <= Time.Device();
        next = isTime ? Time.Device() + pauseBetweenLooks : next;
        return isTime;
    }

    static IEnumerator Adventure()
    {
        Adventures.OpenList();
        yield return new WaitForSeconds(AnswerTime);
        while (Cards<ThemeDgItem>().FirstOrDefault() is { } card)
        {
            card.BtnDetail();
            yield return new WaitForSeconds(OpeningTime);
            Adventures.OpenReward();
            yield return new WaitForSeconds(OpeningTime);
            // Needs no check for a waiting reward, as Press passes over a button that can't be
            // used.
            Press("btnRewardGet");
            yield return new WaitForSeconds(AnswerTime);
            CloseBox();
            Overlay.LeaveTopMost();
            // The last level he can beat, counted from 1: if index 2 is the last to pass, this
            // gives 3. If none passes, -1 becomes 0, which ends the visit.
            var level = Array.FindLastIndex(DataHandler.GetThemeDg(card.Key)!.diffs, row => CanBeat(Crowd * row.hp, DataHandler.Const.themeDgBattleTime)) + 1;
            if (level == 0 || DataHandler.GetThemeDgPlay(card.Key) is not { join: > 0 })
            {
                break;
            }
            yield return Choose(level);
            Adventures.BtnThemeDgTry();
            yield return ComeHome(() => Adventures.IsReporting);
            Adventures.OpenList();
            yield return new WaitForSeconds(AnswerTime);
        }
        yield return CloseAll();
    }

    /// <summary>Meets the weakest of the rivals whom he hasn't beaten, as often as it is free.</summary>
    static IEnumerator Duel()
    {
        // The first round runs even without free entries, so that an earlier reward is still
        // collected.
        do
        {
            Duels.OpenMain();
            yield return new WaitForSeconds(AnswerTime);
            if (DataHandler.PvpRecord is { prevRewardAvail: true })
            {
                Duels.TryRewardGet();
                yield return new WaitForSeconds(AnswerTime);
                Overlay.LeaveTopMost();
            }
            if (!Duels.IsOpenPvpMain() || DataHandler.PvpRecord is not { joinFree: > 0 })
            {
                break;
            }
            Duels.MainStart();
            yield return new WaitForSeconds(OpeningTime);
            var rivals = DataHandler.PvpMatches?.matches ?? [];
            if (!Duels.IsOpenPvpMatch() || rivals.Where(rival => rival.battleResult != eBattleResult.Win).MinBy(rival => rival.battlePower) is not { } weakest)
            {
                break;
            }
            // The place in the full list, not among the unbeaten: with powers 90 (won), 120 and
            // 100 it is 2.
            Duels.SelectMatchItem(Array.IndexOf(rivals, weakest));
            yield return new WaitForSeconds(AnswerTime);
            yield return ComeHome(() => false);
        }
        while (DataHandler.PvpRecord is { joinFree: > 0 });
        yield return CloseAll();
    }
}
