using System.Globalization;

namespace SpiltInk;

/// <summary>The picture of a story's page. In the first story some pages don't stand still.</summary>
public class StoryPage : Component
{
    static readonly float[] Jolt = [-30, 20, -10, 0];
    static readonly float[] BigJolt = [-80, 40, -20, 0];

    /// <summary>Pages that move, and how far they go to a side.</summary>
    static readonly Dictionary<int, (float Reach, Action<StoryPage, Action> Begin)> Moves = new()
    {
        [8] = (30, static (page, done) => page.Swing(Jolt, 0.05f, done)),
        [15] = (30, static (page, done) => page.Swing(Jolt, 0.05f, done)),
        [17] = (70, static (page, done) => page.Tremble(70, 0.25f, 60, done)),
        [18] = (90, static (page, done) => page.Tremble(90, 0.15f, 80, done)),
        [19] = (150, static (page, done) => page.Tremble(150, 0.15f, 100, done)),
        [32] = (80, static (page, done) => page.Swing(BigJolt, 0.07f, done)),
    };

    Sequence? swing;
    (float Reach, Action<StoryPage, Action> Begin) move;

    public Image Picture => Get<Image>()!;

    /// <summary>Where a page is drawn, in the player's language.</summary>
    public static string AddressOf(int theme, int num, int page)
    {
        var language = SingleManager.GetSavedLanguage() switch
        {
            TextLanguage.Japanese => "ja",
            TextLanguage.Korean => "ko",
            _ => "en",
        };
        return string.Create(CultureInfo.InvariantCulture, $"Cartoon/{theme}/{num}/{language}/{page}");
    }

    /// <summary>Puts a page up, at rest; without a picture nothing is shown.</summary>
    public void Show(Sprite? picture, int theme, int num, int page)
    {
        Rest();
        Picture.Sprite = picture;
        Picture.Enabled = picture != null;
        move = (theme, num) == (1, 0) ? Moves.GetValueOrDefault(page) : default;
        // A page that moves is so much larger that its edge stays out of sight.
        Object.LocalScale = new Vector3(1 + 2 * move.Reach / Picture.Rect.Width);
    }

    /// <summary>Lets the page move if it does, and says when it can be turned: at once, or when it has been thrown about.</summary>
    public void Move(Action turnable)
    {
        if (move.Begin != null)
        {
            move.Begin(this, turnable);
        }
        else
        {
            turnable();
        }
    }

    public void Clear()
    {
        Rest();
        Picture.Sprite = null;
    }

    void Rest()
    {
        swing?.Kill();
        Tweens.Complete(Object);
        Picture.Rect.AnchoredPosition = Vector2.Zero;
    }

    void Swing(float[] places, float step, Action done)
    {
        swing = new Sequence(this);
        foreach (var x in places)
        {
            swing.Append(Object.MoveAnchoredX(x, step));
        }
        swing.Call(done);
    }

    /// <summary>The page trembles until the next one comes.</summary>
    void Tremble(float strength, float seconds, float vibrato, Action done)
    {
        Object.ShakeAnchored(new Vector2(strength, 0), seconds, new Shake(vibrato)).Loops(-1);
        done();
    }
}
