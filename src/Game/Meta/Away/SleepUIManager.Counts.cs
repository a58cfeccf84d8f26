namespace SpiltInk;

/// <summary>What the sleep screen tells: its time, the stage, the spoils, the battery, and the buffs that run.</summary>
public partial class SleepUIManager
{
    [Scene] readonly Text TimeText = null!;
    [Scene] readonly Text StageText = null!;
    [Scene] readonly Text KillText = null!;
    [Scene] readonly Text CoinText = null!;
    [Scene] readonly Text BatteryText = null!;
    [Scene] readonly Image BatteryInImage = null!;
    [Scene] readonly Dictionary<eEffectType, SceneObject> BuffImg = [];
    [Scene] readonly Dictionary<eEffectType, Text> BuffText = [];

    /// <summary>Their originals on the main screen.</summary>
    [Scene] readonly Text MainUIStageText = null!;
    [Scene] readonly Dictionary<eEffectType, SceneObject> CurBuffImg = [];
    [Scene] readonly Dictionary<eEffectType, Text> CurBuffText = [];

    BigInteger coinNum;
    int killNum;

    /// <summary>Seconds of the game's time since the screen was opened.</summary>
    float timeSec;

    /// <summary>Adds a gold grant to what the screen tells.</summary>
    public void KillMonster(BigInteger earn)
    {
        if (IsSleeping())
        {
            ShowSpoils(killNum + 1, coinNum + earn);
        }
    }

    public void StageTextUpdate() => StageText.Value = $"[ {MainUIStageText.Value} ]";

    void ResetCounts()
    {
        timeSec = 0;
        ShowSpoils(0, 0);
        StageTextUpdate();
    }

    void ShowSpoils(int kills, BigInteger coins)
    {
        (killNum, coinNum) = (kills, coins);
        KillText.Value = $"{kills}";
        CoinText.Value = Global.BigIntString1(coins);
    }

    /// <summary>Shows the buffs that run now; a later one is not told of.</summary>
    void ShowBuffs()
    {
        foreach (var (buff, icon) in BuffImg)
        {
            icon.SetActive(CurBuffImg[buff].ActiveSelf);
        }
    }

    void Refresh()
    {
        CancelCalls(Update1Sec);
        Update1Sec();
    }

    void Update1Sec()
    {
        foreach (var (buff, icon) in BuffImg)
        {
            if (icon.ActiveSelf)
            {
                icon.SetActive(CurBuffImg[buff].ActiveSelf);
                BuffText[buff].Value = CurBuffText[buff].Value;
            }
        }
        var open = TimeSpan.FromSeconds(timeSec);
        TimeText.Value = FormatString.Text("sleep_time", (int)open.TotalHours, open.Minutes);
        ShowBattery(Device.Battery);
        CallIn(1, Update1Sec);
    }

    /// <summary>A device that tells no level has no battery to save.</summary>
    void ShowBattery(float level)
    {
        BatteryInImage.FillAmount = level < 0 ? 1 : level;
        BatteryText.Value = FormatString.Fill("{0:0%}", BatteryInImage.FillAmount);
    }
}
