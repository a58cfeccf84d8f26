namespace SpiltInk;

/// <summary>The hero's fever.</summary>
public partial class Ostrel
{
    public int maxFeverGauge { get; set; }
    public int feverGauge { get; set; }

    /// <summary>From the start of the fever to the end of its last clip.</summary>
    public bool onFeverMode { get; set; }

    public void AddFeverGauge()
    {
    }

    public void MaxFeverGauge()
    {
    }

    public bool IsFeverMax() => false;

    public void PlayFeverMode()
    {
    }

    public void FeverModeAnimStart()
    {
    }

    /// <summary>One blow of the fever at every monster; called by its clip.</summary>
    public void FeverAttack()
    {
    }

    /// <summary>Clears the field; called by the clip that ends the fever.</summary>
    public void FeverMonsterDelete()
    {
    }

    public void EndFeverMode()
    {
    }
}
