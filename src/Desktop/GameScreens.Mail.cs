/*
 * Fills the mailbox with made-up letters, or with none, and then opens it, so that the panel finds
 * them already loaded.
 */
using System.Numerics;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>The mailbox, full and empty.</summary>
static partial class GameScreens
{
    /// <summary>
    /// The days left range from 364.5 down to 0.02, about 29 minutes, and 0.0005, about 43 seconds.
    /// The gift carries no goods and an amount of 0, and the shop's letter carries a weapon id cast
    /// to eGoods.
    /// </summary>
    static GameScreen[] Mail() =>
    [
        new("mail", Ground.FarRoad, 1, () => OpenMail(
            Letter("raid", eGoods.Gold, BigInteger.Pow(10, 17), 29.9),
            Letter("shop", (eGoods)(IdPreset.Weapon + 11), 1, 364.5),
            Letter("attend", eGoods.Dia, 50, 0.6),
            Letter("coupon", eGoods.DgTicket, 3, 0.02),
            Letter("gift", eGoods.None, 0, 0.0005),
            Letter("preorder", eGoods.SoulStone, 1500, 300))),
        new("mail-empty", Ground.FarRoad, 1, () => OpenMail()),
    ];

    /// <summary>
    /// The term counts from the moment the screen opens, since the letters are made inside its
    /// lambda.
    /// </summary>
    static dMail Letter(string sender, eGoods reward, BigInteger amount, double days) => new()
    {
        id = sender,
        header = $"mail_header_{sender}",
        title = $"mail_title_{sender}",
        rewardType = reward,
        rewardValue = amount,
        expiredAt = TimeUtils.DT_Now.AddDays(days),
    };

    /// <summary>
    /// Called without letters, it gets an empty array from params, which makes the empty box.
    /// </summary>
    static void OpenMail(params dMail[] mails)
    {
        DataHandler.LoadMail(mails, true);
        Main.OpenMail();
    }
}
