namespace SpiltInk;

/// <summary>The ladder of rewards that the points of a theme dungeon pay for.</summary>
public partial class ThemeDgManager
{
    [Scene] readonly Overlay goPnReward = null!;
    [Scene] readonly ThemeLadder ladder = null!;
    [Scene] readonly Text txtRewardPoint = null!;
    [Scene] readonly Slider sldRewardRate = null!;
    [Scene] readonly Button btnRewardGet = null!;

    /// <summary>The claim that the server hasn't answered.</summary>
    pThemeRewardData? rewardData;

    /// <summary>The ladder opens at the first reward that waits, else at the next one to be reached.</summary>
    public void OpenReward()
    {
        if (Chosen is { } theme && ChosenPlay is { } play && goPnReward.Open())
        {
            ladder.Show(theme);
            ladder.JumpTo(ThemeRules.Waiting(theme, play).FirstOrDefault(Array.FindIndex(theme.rewards, reward => reward.point > play.point)));
        }
    }

    public void ShowReward()
    {
        if (Chosen is not { } theme || ChosenPlay is not { } play)
        {
            return;
        }
        txtRewardPoint.Value = FormatString.Fill("{0:#,0}", play.point);
        sldRewardRate.Value = theme.rewards.Length == 0 ? 0 : (float)theme.rewards.Count(reward => reward.point <= play.point) / theme.rewards.Length;
        btnRewardGet.Interactable = ThemeRules.Waiting(theme, play).Any();
        ladder.Refresh();
    }

    /// <summary>Claims one reward, by its place in the ladder.</summary>
    public void GetReward(int index)
    {
        if (Chosen is { } theme && ChosenPlay is { } play && ThemeRules.Waiting(theme, play).Contains(index))
        {
            Claim(theme, theme.rewards[index].level, [index]);
        }
    }

    public void BtnGetRewardAll()
    {
        if (Chosen is { } theme && ChosenPlay is { } play)
        {
            Claim(theme, 0, ThemeRules.Waiting(theme, play));
        }
    }

    void Claim(dThemeDg theme, int level, IEnumerable<int> rewards)
    {
        if (!SvConnectManager.Instance.MayBegin() || rewardData != null)
        {
            return;
        }
        rewardData = new pThemeRewardData { dungeonId = theme.id, level = level }.WithGoods(rewards.Select(index => ThemeRules.Reward(theme.rewards[index])));
        SvConnectManager.Instance.Send<pThemeRewardReturn, pThemeRewardData>(
            Errand.Ask, UrlApi.ThemeDgReward, rewardData, ActionThemeReward, (_, _) => rewardData = null);
    }

    void ActionThemeReward(pThemeRewardReturn reply, pThemeRewardData claim)
    {
        rewardData = null;
        if (reply is { playThemeDg: { } play, playCurrency: { } wallet })
        {
            DataHandler.UpdateThemeDgPlay(play);
            var goods = DataHandler.AddGoods(eGoodsGet.ThemeDg, true, true, reply.result, claim, wallet, true);
            Main.OpenPopupGoodsGet(goods, LocalizationText.GetText("all_rewardget"));
        }
    }
}
