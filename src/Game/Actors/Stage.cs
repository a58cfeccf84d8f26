namespace SpiltInk;

/// <summary>A place on a road of worlds, with ten chapters each and five stages in a chapter.</summary>
public class Stage
{
    const int Chapters = 10;
    const int Stages = 5;

    public int worldNum { get; set; }

    public int chapterNum { get; set; }

    public int stageNum { get; set; }

    /// <summary>Goes on to the next stage.</summary>
    public void AddStageNum()
    {
        if (++stageNum <= Stages)
        {
            return;
        }
        stageNum = 1;
        if (++chapterNum > Chapters)
        {
            (worldNum, chapterNum) = (worldNum + 1, 1);
        }
    }
}
