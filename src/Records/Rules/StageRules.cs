namespace XemDataFormat;

/// <summary>Questions about a point of the stage road.</summary>
public static class StageRules
{
    /// <summary>Whether the stage may be played: it is cleared or comes right after the furthest cleared one. Stage 0 asks for the area alone.</summary>
    public static bool IsReached(cPlay player, dConst constants, int area, int stage) =>
        player.clearStage < constants.maxStage
            ? area < player.clearArea || (area == player.clearArea && stage <= player.clearStage + 1)
            : area <= player.clearArea || (area == player.clearArea + 1 && stage <= 1);

    public static bool IsCleared(cPlay player, int area, int stage) =>
        area < player.clearArea || (area == player.clearArea && stage <= player.clearStage);

    /// <summary>
    /// Marks the player's stage as cleared and moves on to the next one; the very last stage has none.
    /// False when nothing changed.
    /// </summary>
    public static bool Clear(cPlay player, dConst constants)
    {
        var isNew = !IsCleared(player, player.area, player.stage);
        if (isNew)
        {
            (player.clearArea, player.clearStage) = (player.area, player.stage);
        }

        if (player.stage < constants.maxStage)
        {
            player.stage++;
            return true;
        }

        if (player.area < constants.maxArea)
        {
            (player.area, player.stage) = (player.area + 1, 1);
            return true;
        }

        return isNew;
    }

    /// <summary>The stage after the furthest cleared one, or the very last stage when all are cleared.</summary>
    public static (int area, int stage) Best(cPlay player, dConst constants)
    {
        if (player.clearStage < constants.maxStage)
        {
            return (player.clearArea, player.clearStage + 1);
        }

        return player.clearArea < constants.maxArea ? (player.clearArea + 1, 1) : (player.clearArea, player.clearStage);
    }

    /// <summary>Number of monsters in a wave of the area.</summary>
    public static int DrawWaveSize(dArea area, Random random)
    {
        var index = DrawRules.DrawIndex(area.rates, random);
        return index < 0 ? 1 : area.counts[index];
    }
}
