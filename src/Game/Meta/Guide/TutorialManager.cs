namespace SpiltInk;

/// <summary>
/// Leads a new player through the first area, and tells of what opens later. Where he is follows from what he has done; what is
/// asked of him stands in the scene file. A step is dark only while its bright thing can be pressed, else it waits.
/// </summary>
public partial class TutorialManager : Singleton<TutorialManager>
{
    /// <summary>The first step at which the player is on his own.</summary>
    public const int TutorialForce = 21;

    /// <summary>The last step: nothing is left to be announced.</summary>
    public const int TutorialMax = 31;

    /// <summary>From this step on the player knows the automatic switches.</summary>
    public const int KnowsSwitches = 9;

    /// <summary>Seconds in which somebody who is there has clicked.</summary>
    const float Patience = 25;

    /// <summary>Seconds after which somebody who could punch, and doesn't, is shown where.</summary>
    const float Hesitation = 5;

    /// <summary>Steps that point at a mission's reward: it can be taken then, however far the mission is.</summary>
    static readonly int[] giftSteps = [4, 7, 10, 13, 16, 19];

    [Scene] readonly GuideLight guideLight = null!;
    [Scene] readonly SceneObject goSteps = null!;

    /// <summary>Shows where to punch: until the first reward always, then to those who hesitate, until the hero fights by himself.</summary>
    [Scene] readonly SceneObject goTouch = null!;

    [Scene] readonly Dictionary<GuidePlace, SceneObject> places = [];

    GuideStep[] steps = [];

    /// <summary>What could be asked for, and since when.</summary>
    (GuideStep? Step, double Since) due;

    /// <summary>Nobody has clicked in the dark: the hero plays on until somebody does.</summary>
    bool isAlone;
    double lastTouch;

    /// <summary>The game has been uncovered.</summary>
    bool isReady;

    /// <summary>The server knows that the guide is over.</summary>
    bool isEndKnown;

    public int nowTutoGrade => DataHandler.PlayData.tutorial;

    /// <summary>The current mission's reward is the player's for the taking.</summary>
    public bool IsGivingReward => isReady && giftSteps.Contains(nowTutoGrade);

    /// <summary>What the guide asks for now, in the dark or waiting for it.</summary>
    public GuideStep? Asked => guideLight.Step;

    /// <summary>The card that the first training taps.</summary>
    public OstrelReinforceItem? firstreinforce
    {
        get;
        set
        {
            field = value;
            places[GuidePlace.TrainCard] = value!.TrainButton;
        }
    }

    /// <summary>The row of the weapon that the first draw brings.</summary>
    public GearCard? firstweaponreinforce
    {
        get;
        set
        {
            field = value;
            (places[GuidePlace.WearButton], places[GuidePlace.RaiseButton]) = (value!.WearButton, value.RaiseButton);
        }
    }

    /// <summary>The calendar belongs to players who are on their own.</summary>
    public static bool IsAttendAvail() => DataHandler.GetTutorialGrade() >= TutorialForce;

    public void Init()
    {
        isReady = true;
        KnowLessons();
        News.Tell(Topic.Mission);
        if (nowTutoGrade >= TutorialForce)
        {
            SingleManager.CheckSaveDataAttend();
            AttendUIManager.Present?.CheckNoticeAttendOpen();
        }
    }

    public void BlackOff() => guideLight.Hide();

    /// <summary>
    /// The player has come to a step. It never falls, and counts without an answer: the next one brings the server up to date, and so
    /// does the guide after a restart.
    /// </summary>
    public void ClearTutorial(int clearnum)
    {
        if (clearnum <= nowTutoGrade)
        {
            return;
        }
        DataHandler.PlayData.tutorial = clearnum;
        TellStep();
        News.Tell(Topic.Mission);
        GoOn(clearnum);
    }

    /// <summary>Ends the whole guide.</summary>
    public void SetClearTutorial() => ClearTutorial(TutorialMax);

    /// <summary>No step follows the last one and makes it good: the server hears of it until it has answered once.</summary>
    public void TellLastStep()
    {
        if (nowTutoGrade == TutorialMax && !isEndKnown)
        {
            TellStep();
        }
    }

    /// <summary>The thing at a place, while there is one.</summary>
    public SceneObject? Find(GuidePlace place) => places.GetValueOrDefault(place) ?? MainUIManager.Present?.TileOf(place);

    protected override void Created() => steps = [.. goSteps.GetAllBelow<GuideStep>()];

    protected override void EveryFrame()
    {
        // While an answer is awaited everything stays as it is.
        if (!isReady || CoverCamera.IsCoverOn())
        {
            return;
        }
        // Nobody knows what an overdue answer brings: the hero fights on, and the guide goes on with the answer.
        var isSure = !SvConnectManager.Instance.IsOverdue;
        if (isSure)
        {
            ClearTutorial(StepReached(nowTutoGrade));
        }
        var isQuiet = isSure && BattleHandler.IsOnRoad && BattleHandler.Present is { onChangeStage: false };
        var next = isQuiet ? Array.Find(steps, IsDue) : null;
        if (next != due.Step)
        {
            due = (next, Time.UnscaledNow);
        }
        var isBack = isAlone && Input.Phase == TouchPhase.Began;
        if (Input.Phase == TouchPhase.Began)
        {
            (isAlone, lastTouch) = (false, Time.UnscaledNow);
        }
        isAlone |= next != null && Time.UnscaledNow > Math.Max(due.Since, lastTouch) + Patience;
        if (next != null && !isAlone && Time.UnscaledNow >= due.Since + next.Pause)
        {
            var thing = Find(next.Place)!;
            guideLight.Show(next, thing);
            if (isBack && !next.IsTold && thing.UseRect().Contains(Input.Position))
            {
                // He clicks on what was asked for before the dark is there again.
                Input.ReleaseUnder(thing);
                guideLight.Press();
            }
        }
        else
        {
            guideLight.Hide();
        }
        goTouch.SetActive((next == null || isAlone) && !Overlay.IsAnyOpen && (isQuiet && nowTutoGrade < 2 || IsHesitating()) && !MainUIManager.Instance.IsBoxOpen());
        if (isQuiet && next == null)
        {
            Announce();
        }
    }

    void TellStep() => SvConnectManager.Instance.Send<jBody, pTutorialSaveData>(
        Errand.Try, UrlApi.TutorialSave, new pTutorialSaveData { tutorial = nowTutoGrade }, (_, sent) => isEndKnown |= sent.tutorial == TutorialMax, cover: false);

    /// <summary>Grumps or a boss stand before a hero who waits for a click.</summary>
    bool IsHesitating() =>
        nowTutoGrade < KnowsSwitches
        && Time.UnscaledNow > lastTouch + Hesitation
        && BattleHandler.type == BattleHandler.TypeChange
        && BattleHandler.Present is { onChangeStage: false }
        && BattleUIManager.Present is { bAutoBattle: false };

    bool IsDue(GuideStep step) =>
        step.Lesson == lesson
        && step.Steps.Contains(lesson.Length > 0 ? page : nowTutoGrade)
        && (lesson.Length > 0 || CanPay())
        && DataHandler.IsEnterAreaStage(step.Stage / 100, step.Stage % 100)
        && !(step.Setting.Length > 0 && Storage.Saves.Get(step.Setting, false))
        && (step.IsAside ? !Overlay.IsAnyOpen : guideLight.CanPress(step, Find(step.Place)));
}
