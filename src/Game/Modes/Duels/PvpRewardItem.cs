namespace SpiltInk;

/// <summary>A league in the table of a season's rewards: diamonds for its first three places, and for all others.</summary>
public class PvpRewardItem : Component
{
    [Scene] readonly Image imgTier = null!;
    [Scene] readonly Text txtTier = null!;

    /// <summary>The first three places and, at the end, everybody else.</summary>
    [Scene] readonly Text[] txtRewards = [];
    [Scene] readonly SceneObject goMine = null!;

    public void SetData(dPvpTier tier, dPvpReward[] rewards, bool isMine)
    {
        imgTier.Sprite = Global.GetTierImage(tier.path);
        txtTier.Value = LocalizationText.GetText(tier.name);
        goMine.SetActive(isMine);
        for (var i = 0; i < txtRewards.Length; i++)
        {
            var place = i < txtRewards.Length - 1 ? i + 1 : 0;
            var reward = Array.Find(rewards, row => row.rank == place) ?? Array.Find(rewards, row => row.rank <= 0);
            txtRewards[i].Value = FormatString.Fill("{0:#,0}", reward?.rewardValue ?? 0);
        }
    }
}
