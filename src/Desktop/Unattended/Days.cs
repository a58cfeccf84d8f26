using System.Collections;
using Inkwell;

namespace SpiltInk.Desktop;

/// <summary>Plays for some days as somebody with little time does: two hours at first, then twice an evening, with the game left alone in between.</summary>
sealed class Days : Component
{
    /// <summary>Seconds in which he ends what he has begun.</summary>
    const double LastFight = 300;

    /// <summary>The hours at which he sits down, and for how many minutes. The plan pays eight hours of absence a day: the night and a break bring about as many.</summary>
    static readonly (int Hour, int Minutes)[] firstDay = [(18, 120)], usualDay = [(18, 45), (21, 45)];

    static readonly DateTime today = DateTime.UtcNow.Date;

    /// <summary>When everything begins.</summary>
    public static DateTime Begin => TimeOf(1, firstDay[0].Hour);

    public static void Start(int days)
    {
        var thing = new SceneObject(nameof(Days));
        Scenes.Keep(thing);
        thing.Add<Days>().StartRoutine(Play(days, thing.Add<Diary>()));
    }

    /// <summary>The game's days turn at midnight in UTC+9, wherever the player is.</summary>
    static DateTime TimeOf(int day, int hour) => today.AddDays(day - 1).AddHours(hour - 9).ToLocalTime();

    static IEnumerator Play(int days, Diary diary)
    {
        for (var day = 1; day <= days; day++)
        {
            foreach (var (hour, minutes) in day == 1 ? firstDay : usualDay)
            {
                if (day > 1)
                {
                    yield return ComeBack(TimeOf(day, hour));
                }
                diary.IsOpen = true;
                yield return new WaitForRealSeconds(minutes * 60);
                var latest = Time.UnscaledNow + LastFight;
                yield return new WaitUntil(() => Bot.IsIdle || Time.UnscaledNow > latest);
                diary.IsOpen = false;
            }
            diary.Tell(day);
        }
        diary.TellPace();
        Engine.Quit();
    }

    /// <summary>Leaves the game as it is, and finds it some hours later.</summary>
    static IEnumerator ComeBack(DateTime time)
    {
        Bot.End();
        Engine.SetPaused(true);
        AheadClock.SkipTo(time);
        Engine.SetPaused(false);
        Bot.Start(hasLittleTime: true);
        yield return new WaitUntil(() => IntroUIManager.Present != null);
        Pilot.Start();
    }
}
