using System.Collections;

namespace SpiltInk;

/// <summary>Root of the game scene: starts all managers in their order and runs the battle's work of every frame.</summary>
public partial class GameManager : Singleton<GameManager>
{
    [Scene] readonly Image imgCoverBlack = null!;
    [Scene] readonly Ostrel ostrel = null!;
    [Scene] readonly Ostrel ostrelEnemy = null!;
    [Scene] readonly Ostrel[] ostRaidAnotherOst = null!;
    [Scene] readonly Dictionary<EffectTemplateKey, SceneObject> dicEffectTemplate = null!;
    [Scene] readonly SceneObject rtrfPoolParent = null!;

    Sequence? fadeIn;

    /// <summary>Run every fixed step, in this order.</summary>
    public List<Action> fixedUpdateFunc { get; } = [];

    /// <summary>Run every frame, in this order.</summary>
    public List<Action> updateFunc { get; } = [];

    protected override void Created()
    {
        Cover();
        foreach (var step in CreationSteps())
        {
            Engine.Guard(step, nameof(GameManager));
        }
        SoundDevice.Changed += OnAudioConfigurationChanged;
    }

    protected override void Started() => StartRoutine(StartManagers());

    protected override void Destroyed() => SoundDevice.Changed -= OnAudioConfigurationChanged;

    protected override void EveryFrame() => Run(updateFunc);

    protected override void FixedStep() => Run(fixedUpdateFunc);

    /// <summary>One row a frame. A manager that fails is logged, and the game starts without it.</summary>
    IEnumerator StartManagers()
    {
        foreach (var row in StartRows())
        {
            foreach (var start in row)
            {
                Engine.Guard(start, nameof(StartManagers));
            }
            yield return null;
        }
    }

    /// <summary>Uncovers the black screen in so many seconds.</summary>
    public void DoCoverFadeIn(float seconds)
    {
        const float hold = 0.3f;
        const float longEnoughToHold = 0.5f;
        fadeIn?.Kill();
        Cover();
        var isHeld = seconds > longEnoughToHold;
        fadeIn = Uncover(new Sequence(this).Wait(isHeld ? hold : 0), isHeld ? seconds - hold : seconds);
    }

    void Cover()
    {
        imgCoverBlack.Object.SetActive(true);
        (imgCoverBlack.Color, imgCoverBlack.TouchTarget) = (Color.Black, true);
    }

    /// <summary>What shines through can be pressed already.</summary>
    Sequence Uncover(Sequence sequence, float seconds) =>
        sequence.Call(() => imgCoverBlack.TouchTarget = false).Append(imgCoverBlack.Fade(0, seconds)).Call(() => imgCoverBlack.Object.SetActive(false));

    /// <summary>An action may add others: the length is asked for anew.</summary>
    static void Run(List<Action> actions)
    {
        for (var i = 0; i < actions.Count; i++)
        {
            actions[i]();
        }
    }

    /// <summary>The sound goes on at the new device, as loud and as silent as before.</summary>
    void OnAudioConfigurationChanged(bool isOtherDevice)
    {
        if (isOtherDevice)
        {
            SoundDevice.Reset();
            SettingManager.Present?.ReloadSoundVolume();
            BgmManager.Present?.BGMStart();
            SfxManager.Present?.SfxStart();
            VoiceManager.Present?.VoiceStart();
        }
    }
}
