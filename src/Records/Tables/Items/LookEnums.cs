namespace XemDataFormat;

/// <summary>Frame colour of a character box.</summary>
public enum eOutline
{
    Black = 0,
    Yellow = 1,
    Green = 2,
    Blue = 3,
    Purple = 4,
    Red = 5,
}

/// <summary>Picture of a button; the small red one shares the large one's.</summary>
public enum eBtnType
{
    Gray = 1,
    GrayS = 2,
    Green = 3,
    GreenS = 4,
    Purple = 5,
    PurpleS = 6,
    Red = 7,
    RedS = 7,
    Yellow = 9,
    YellowS = 10,
    Blue = 11,
    BlueS = 12,
}

/// <summary>How far the relic dungeon's stone is broken.</summary>
public enum RelicStoneStep
{
    Step0 = 0,
    Step1 = 1,
    Step2 = 2,
    Step3 = 3,
}
