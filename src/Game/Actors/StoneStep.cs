namespace SpiltInk;

/// <summary>How far a dungeon's stone is broken.</summary>
public enum StoneStep
{
    Step0 = 0,
    Step1 = 1,
    Step2 = 2,
    Step3 = 3,
    Step4 = 4,
}
