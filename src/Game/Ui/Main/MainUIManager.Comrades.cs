using System.Globalization;

namespace SpiltInk;

/// <summary>The party's skill buttons, and the figures that come when they are pressed. Slots count from 0.</summary>
public partial class MainUIManager
{
    static readonly Color unseen = Color.White.WithAlpha(0);

    /// <summary>Under it stand all figures made so far, one for each companion; a slot refers to one of them.</summary>
    [Scene] readonly SceneObject trfComradeParent = null!;
    [Scene] readonly Button[] btnComrades = [];
    [Scene] readonly UIGaugeFull[] lightComrades = [];
    [Scene] readonly Image[] imgComradeGauges = [];
    [Scene] readonly Image[] imgComradefaces = [];
    [Scene] readonly Image[] imgComradeIcons = [];
    [Scene] readonly Text[] txtComradeCooltime = [];
    [Scene] readonly SceneObject[] goNotOpen = [];

    readonly SceneObject?[] goComrade = new SceneObject?[3];
    readonly List<Comrade> comradeList = [];

    /// <summary>Puts a companion into a slot, by his template, or empties it. A change takes his icon off the slot that he left.</summary>
    public void SetComrade(Comrade? comrade, int num, bool change)
    {
        btnComrades[num].Clicked = null;
        txtComradeCooltime[num].Object.SetActive(comrade != null);
        if (comrade == null)
        {
            HideIcon(num);
            goComrade[num] = null;
            return;
        }
        if (change)
        {
            var party = DataHandler.GetComradeParty();
            for (var i = 0; i < party.Length; i++)
            {
                if (party[i] == comrade.id)
                {
                    HideIcon(i);
                }
            }
        }
        imgComradeIcons[num].Sprite = Global.GetComradeFace(comrade.id);
        imgComradeIcons[num].Color = Color.White;
        imgComradeIcons[num].Enabled = true;
        var id = comrade.id;
        goComrade[num] = FigureOf(comrade).Object;
        btnComrades[num].Clicked = () => UseActiveSkill(id, num);
    }

    /// <summary>Shows the seconds until each skill is ready; automatic companions use theirs at once.</summary>
    public void ApplyComradeGauge(float[] cooltime)
    {
        for (var i = 0; i < cooltime.Length; i++)
        {
            var wait = CreatureHandler.comradeActiveSkillList[i]?.reuseTime;
            var left = wait == null ? 1 : cooltime[i] <= 0 ? 0 : wait > 0 ? cooltime[i] / wait.Value : 1;
            ShowSeconds(txtComradeCooltime[i], left is > 0 and < 1 ? (int)MathF.Round(cooltime[i]) : -1);
            ShowGauge(i, left);
        }
    }

    /// <summary>Shows the same part of the cool-down in all slots; that of an empty one stays full.</summary>
    public void ResetComradeGauge(float frate)
    {
        for (var i = 0; i < imgComradeGauges.Length; i++)
        {
            ShowGauge(i, CreatureHandler.comradeActiveSkillList[i] == null ? 1 : frate);
        }
    }

    /// <summary>Sends the slot's companion into the battle.</summary>
    public void UseActiveSkill(int id, int num)
    {
        CreatureHandler.ComradeUseActive(id, num);
        if (goComrade[num] is { } figure && figure.Get<Comrade>() is { } comrade)
        {
            Place(comrade, id, num);
            comrade.SetComradeData(id, num);
            comrade.ResetEndState();
            figure.SetActive(true);
        }
    }

    public void ResetComradeTransform()
    {
        for (var i = 0; i < goComrade.Length; i++)
        {
            if (goComrade[i]?.Get<Comrade>() is { } comrade)
            {
                Place(comrade, comrade.id, i);
            }
        }
    }

    /// <summary>Ends the appearance of everybody with that skill.</summary>
    public void StopActiveSkillID(int id)
    {
        foreach (var comrade in comradeList)
        {
            if (DataHandler.GetComrade(comrade.id)?.activeSkill == id)
            {
                comrade.End();
            }
        }
    }

    public void StopAllActiveSkill()
    {
        foreach (var comrade in comradeList)
        {
            comrade.End();
        }
    }

    /// <summary>Plays an effect that only looks good, unless the player wants fewer of them.</summary>
    public static void UseActiveSkillEffect(ParticleSystem ps)
    {
        if (Storage.Saves.Get(Global.SAVE_LowSystemMode, false))
        {
            ps.Stop();
        }
        else
        {
            ps.Play();
        }
    }

    public bool IsActiveComrade(int index) => goComrade[index] is { ActiveSelf: true };

    public bool IsActiveAllComrade() => comradeList.Exists(static comrade => comrade.Object.ActiveSelf);

    public SceneObject? GetComradeGameObject(int index) => goComrade[index];

    /// <summary>True shows the mark of a closed slot.</summary>
    public void SetComradeLockState(int index, bool open) => goNotOpen[index].SetActive(open);

    static void Place(Comrade comrade, int id, int slot)
    {
        var screen = BattleUIManager.Instance;
        comrade.Object.LocalPosition = screen.SetComradePosition(id, slot);
        comrade.Object.LocalScale = screen.SetComradeScale(id, slot);
        comrade.SetLayer(DataHandler.GetComradeLayerOrder(id, slot));
    }

    /// <summary>Writes a counter only when it changes; below 0 it is blank.</summary>
    static void ShowSeconds(Text counter, int seconds)
    {
        var words = seconds < 0 ? "" : seconds.ToString(CultureInfo.InvariantCulture);
        if (counter.Value != words)
        {
            counter.Value = words;
        }
    }

    void HideIcon(int slot)
    {
        imgComradeIcons[slot].Enabled = false;
        imgComradeIcons[slot].Color = unseen;
    }

    Comrade FigureOf(Comrade template)
    {
        if (comradeList.Find(known => known.id == template.id) is { } figure)
        {
            return figure;
        }
        var made = template.Object.Copy(trfComradeParent).Get<Comrade>()!;
        made.id = template.id;
        comradeList.Add(made);
        return made;
    }

    /// <summary>Shows the part of the cool-down that is left, from 1 to 0.</summary>
    void ShowGauge(int slot, float left)
    {
        var isReady = left <= 0;
        var mayAct = BattleHandler.TypeNow != BattleType.Ready && BattleHandler.TypeChange is not (BattleType.SoulDg or BattleType.ProteinDg);
        imgComradeGauges[slot].FillAmount = left;
        Light(lightComrades[slot], isReady && mayAct);
        btnComrades[slot].Enabled = isReady;
        imgComradefaces[slot].Color = Color.White;
        if (imgComradeIcons[slot].Enabled)
        {
            imgComradeIcons[slot].Color = BattleHandler.type is BattleType.SoulDg or BattleType.ProteinDg ? Greyed : Color.White;
        }
        if (isReady && mayAct && BattleUIManager.Present is { bAutoComradeBattle: true } && ComradeUIManager.Present is not { IsOpen: true })
        {
            btnComrades[slot].Click();
        }
    }
}
