namespace SpiltInk;

/// <summary>What a package holds, line by line. A costume that comes with a weapon stands on the weapon's line.</summary>
public class RewardLines : Component
{
    [Scene] readonly GoodsSimpleItem[] goods = [];
    [Scene] readonly Text[] txtGoods = [];

    /// <summary>The second picture of a line.</summary>
    [Scene] readonly GoodsSimpleItem[] goodsMore = [];

    public void Show(dItemCount[] rewards)
    {
        var line = 0;
        for (var i = 0; i < rewards.Length && line < goods.Length; i++, line++)
        {
            var isPair = i + 1 < rewards.Length && KindOf(rewards[i]) == IdPreset.Weapon && KindOf(rewards[i + 1]) == IdPreset.Costume;
            txtGoods[line].Value = FormatString.GetRewardName(rewards[i].rewardType);
            goods[line].SetGoods(rewards[i]);
            goodsMore[line].SetGoods(isPair ? rewards[i + 1] : null);
            if (isPair)
            {
                txtGoods[line].Value += $" / {FormatString.GetRewardName(rewards[++i].rewardType)}";
            }
        }
        for (; line < goods.Length; line++)
        {
            goods[line].SetGoods((dItemCount?)null);
        }
    }

    static int KindOf(dItemCount reward) => IdPreset.KindOf(reward.rewardType);
}
