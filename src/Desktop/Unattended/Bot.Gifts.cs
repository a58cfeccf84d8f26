using System.Collections;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Gifts: what red dots on the main screen tell of, and a button of the screen behind them gives.</summary>
sealed partial class Bot
{
    /// <summary>He doesn't run for every single letter.</summary>
    static readonly TimeSpan pauseBetweenGifts = TimeSpan.FromMinutes(3);

    /// <summary>Taxes are a thing of once a day, although each new rank brings more of them at once.</summary>
    static readonly TimeSpan pauseBetweenTaxes = TimeSpan.FromHours(12);

    static readonly Gift[] gifts =
    [
        new("MailManager.goBadgeMail", "btnGetAll", () => MailManager.Instance.OpenMail()),
        new("QuestManager.goBadgeAll", "btnGetAll", () => Main.QuestOnOff(true), nameof(eQuestType.Daily), nameof(eQuestType.Weekly)),
        new("QuestManager.goBadgeAll", "btnGetAll", () => Main.QuestOnOff(true), nameof(eQuestType.Achieve)) { IsForCollectors = true },
        new("PassManager.goBadge", "btnRewardGet", () => PassManager.Instance.OpenReward(), Enum.GetNames<ePassType>()) { IsForCollectors = true },
        new("ShopManager.goBadgePeerage[1]", "ShopManager.btnPeerageTaxBox", () => Main.OpenPeerageInfo()) { Pause = pauseBetweenTaxes },
    ];

    static Gift? FindGift() => Array.Find(gifts, gift =>
        !(gift.IsForCollectors && hasLittleTime) && gift.NextLook <= Time.Device() && Scenes.Find(gift.Dot) != null);

    static IEnumerator Take(Gift gift)
    {
        gift.NextLook = Time.Device() + gift.Pause;
        gift.Open();
        yield return new WaitForSeconds(AnswerTime);
        foreach (var tab in gift.Tabs.DefaultIfEmpty(""))
        {
            if (tab.Length > 0)
            {
                if (Scenes.Find($"goBadges[{tab}]")?.GetAbove<Button>() is not { } page)
                {
                    continue;
                }
                page.Click();
                yield return new WaitForSeconds(OpeningTime);
            }
            Press(gift.Button);
            yield return new WaitForSeconds(AnswerTime);
            CloseBox();
            yield return new WaitForSeconds(OpeningTime);
        }
        yield return CloseAll();
    }

    /// <param name="Dot">Tells on the main screen that something waits.</param>
    /// <param name="Button">Gives all of it.</param>
    /// <param name="Open">Opens the screen.</param>
    /// <param name="Tabs">Its pages, each with a dot of its own.</param>
    sealed record Gift(string Dot, string Button, Action Open, params string[] Tabs)
    {
        /// <summary>Pays for what has been done in all, not for what a day asks.</summary>
        public bool IsForCollectors { get; init; }

        public TimeSpan Pause { get; init; } = pauseBetweenGifts;

        public DateTime NextLook { get; set; }
    }
}
