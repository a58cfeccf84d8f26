namespace SpiltInk;

/// <summary>The little hero on the map, and his way into a new area.</summary>
public partial class MapUIManager
{
    const float BobHeight = 10;
    const float BobTime = 0.5f;
    const float Leaves = 1;
    const float Arrives = 3;
    const float JourneyEnds = 4;

    [Scene] readonly SceneObject trsMiniOst = null!;
    [Scene] readonly FigureAnimation miniOst = null!;

    /// <summary>The map shows the way into a new area and takes no input.</summary>
    public bool IsOnJourney { get; private set; }

    /// <summary>Travels from the area just cleared to the next one. A new theme begins with the hero at its first area.</summary>
    public void OpenAreaChange()
    {
        var from = Math.Max(DataHandler.GetArea() - 1, 1);
        var to = from + 1;
        var theme = DataHandler.GetAreaMapTheme(to);
        var start = theme == DataHandler.GetAreaMapTheme(from) ? from : to;
        StopMotions();
        ShowTheme(theme);
        trsMiniOst.SetActive(true);
        MoveOstPos(start);
        Land.Dim(NumberOf(to));
        LetTouch(false);
        IsOnJourney = true;

        var journey = Unroll(NumberOf(start));
        journey.InsertCall(Leaves - 0.1f, () => Tweens.Kill(trsMiniOst));
        journey.InsertCall(Leaves, () => SetOut(to, start != to));
        journey.InsertCall(Arrives, () => MoveOstPos(to));
        journey.InsertCall(JourneyEnds, MainUIManager.Instance.CloseMap);
    }

    /// <summary>Stands the hero over an area, where he bobs.</summary>
    void MoveOstPos(int area)
    {
        Tweens.Kill(trsMiniOst);
        trsMiniOst.LocalPosition = Land.HeroPlaceOf(NumberOf(area));
        miniOst.SetAnimation(0, "idle", true);
        trsMiniOst.MoveLocalY(trsMiniOst.LocalPosition.Y + BobHeight, BobTime).Ease(Ease.Linear).Loops(-1, LoopKind.BackAndForth);
    }

    void SetOut(int area, bool isFar)
    {
        var number = NumberOf(area);
        Land.Light(number);
        if (isFar)
        {
            miniOst.SetAnimation(0, "run", true);
            Tweens.Value(() => trscontent.Position, position => trscontent.Position = position, ViewOf(number), Arrives - Leaves).Ease(Ease.Linear).Id(map);
            trsMiniOst.MoveLocal(Land.HeroPlaceOf(number), Arrives - Leaves).Ease(Ease.Linear);
        }
    }
}
