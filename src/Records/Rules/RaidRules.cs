namespace XemDataFormat;

/// <summary>Who may raid.</summary>
public static class RaidRules
{
    public static bool IsOpen(cPlay player, dConst constants) =>
        constants.raidEnable
        && StageRules.IsReached(player, constants, constants.raidOpenArea, constants.raidOpenStage)
        && player.peerage >= constants.raidOpenPeerage;
}
