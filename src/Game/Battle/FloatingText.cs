namespace SpiltInk;

/// <summary>A text that pops up, drifts on two legs, fades and gives itself back. Its motion is made once and runs again for every use.</summary>
public class FloatingText : Component
{
    const float PopTime = 0.05f;
    const float FirstLegTime = 0.1f;

    ValueTween[] pops = [];
    ValueTween firstLeg = null!;
    ValueTween secondLeg = null!;
    Sequence? motion;

    /// <summary>Starts at a place of the canvas. One text always takes paths of the same kind.</summary>
    public void Float(Vector2 start, FloatingPath path)
    {
        Object.Rect!.AnchoredPosition = start;
        motion ??= Make(path);
        for (var i = 0; i < pops.Length; i++)
        {
            pops[i].LeadTo(path.Pops[i]);
        }
        firstLeg.LeadTo(start + path.FirstLeg);
        secondLeg.LeadTo(start + path.SecondLeg);
        motion.Restart();
    }

    Sequence Make(FloatingPath path)
    {
        var made = new Sequence(this);
        pops = [.. path.Pops.Select(scale => Object.ScaleTo(scale, PopTime))];
        foreach (var pop in pops)
        {
            made.Append(pop);
        }
        firstLeg = Object.MoveAnchored(default, FirstLegTime);
        secondLeg = Object.MoveAnchored(default, path.SecondLegTime);
        made.Append(firstLeg).Append(secondLeg);
        foreach (var part in Object.GetAllBelow<Visual>())
        {
            made.Insert(path.FadeAt, part.Fade(0, path.FadeTime));
        }
        return made.Call(() => Object.SetActive(false), "gone");
    }
}

/// <summary>How a floating text moves: the sizes it pops through, and where its legs lead from its start.</summary>
public sealed record FloatingPath(float[] Pops, Vector2 FirstLeg, Vector2 SecondLeg, float SecondLegTime, float FadeAt, float FadeTime);
