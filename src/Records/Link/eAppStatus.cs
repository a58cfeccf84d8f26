namespace XemDataFormat;

/// <summary>What the platform service says about this version of the game.</summary>
public enum eAppStatus
{
    Success = 0,
    Fail = 1,

    /// <summary>A newer version must be installed.</summary>
    Update = 8,
    Maintenance = 9,
}
