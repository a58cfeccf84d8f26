/*
 * Shows how much time a battle has left and warns when a boss's time runs short.
 * SetBattleTimerText sends the seconds to wherever the mode shows them and, for modes with a bar,
 * moves that bar through Glide. Below the alarm share it starts the pulse of the boss's icon;
 * BossHpCheck then blocks a second start until StopBossPulse clears it.
 */
using System.Globalization;

namespace SpiltInk;

/// <summary>Clocks and gauges of the modes.</summary>
public partial class BattleUIManager
{
    const float AlarmShare = 0.3f;
    /// <summary>
    /// One beat takes 0.3 seconds, so 25 of them last 7.5.
    /// </summary>
    const int AlarmBeats = 25;

    [Scene] readonly Text txtBattleTime = null!;
    [Scene] readonly Image imgBossHpBarIcon = null!;
    [Scene] readonly Sprite sprBossHpBarIcon_1 = null!;
    [Scene] readonly Sprite sprBossHpBarIcon_2 = null!;

    /// <summary>One tween for each slider, used again for every new value.</summary>
    readonly Dictionary<Slider, ValueTween> glides = [];

    /// <summary>Set from the moment the boss's time runs short.</summary>
    bool BossHpCheck;
    Sequence? bossIconSequence;

    /// <summary>The seconds left and the whole time of a battle.</summary>
    public void SetBattleTimerText(BattleType type, float tick, float ftime)
    {
        // Rounded up, so that 0 appears only when the time is over: 4.2 shows as 5.
        var seconds = (int)MathF.Ceiling(MathF.Max(tick, 0));
        switch (type)
        {
            case BattleType.PVE:
                PveManager.Present?.SetRoomTime(seconds);
                return;
            case BattleType.PVEBattle:
                return;
            case BattleType.PVP:
                txtBattleTime.Value = seconds.ToString(CultureInfo.InvariantCulture);
                return;
        }
        var left = MathF.Max(tick, 0);
        // The share doesn't fall evenly: of 60 seconds, 60 give 1, 30 give 30 / 90 = 0.33 and 27
        // give 27 / 93 = 0.29, so the alarm starts with a little under half the time left.
        var share = left > 0 ? left / (2 * ftime - left) : 0;
        var bar = bars.GetValueOrDefault(type) ?? bars[BattleType.BossStage];
        bar.Seconds = seconds;
        Glide(bar.TimeLeft, share, 0.05f);
        if (share < AlarmShare && !BossHpCheck && type is BattleType.EpicStage or BattleType.BossStage or BattleType.Tower)
        {
            StartBossPulse(type == BattleType.Tower ? CreatureHandler.towerMonster : CreatureHandler.stageBossMonster);
        }
    }

    void StartBossPulse(Creature? boss)
    {
        BossHpCheck = true;
        bossIconSequence = new Sequence(this)
            .Append(imgBossHpBarIcon.Object.ScaleTo(1.1f, 0.15f))
            .Call(() => imgBossHpBarIcon.Sprite = sprBossHpBarIcon_2, "alarm")
            .Append(imgBossHpBarIcon.Object.ScaleTo(1, 0.15f))
            .Call(() => imgBossHpBarIcon.Sprite = sprBossHpBarIcon_1, "calm")
            .Loops(AlarmBeats);
        (boss as Monster)?.psChageEffect?.Play();
    }

    /// <summary>Ends the pulse of the boss's icon, so that the next battle may start one.</summary>
    void StopBossPulse()
    {
        BossHpCheck = false;
        bossIconSequence?.Kill();
        // The sequence may be killed in the middle of a beat, so the picture and the size are put
        // back here.
        imgBossHpBarIcon.Sprite = sprBossHpBarIcon_1;
        imgBossHpBarIcon.Object.LocalScale = Vector3.One;
    }

    void Glide(Slider slider, float value, float seconds)
    {
        // The duration counts only when a slider's tween is first made; later calls reuse that
        // tween with a new target.
        if (!glides.TryGetValue(slider, out var glide))
        {
            glides[slider] = glide = slider.SlideTo(value, seconds);
        }
        glide.LeadTo(value);
        glide.Restart();
    }
}
