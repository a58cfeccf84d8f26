namespace SpiltInk;

/// <summary>The fever gauge.</summary>
public partial class MainUIManager
{
    public bool bFeverOn { get; set; } = true;

    /// <summary>Shows the gauge from 0 to 1.</summary>
    public void ApplyFeverGauge(float gauge)
    {
    }

    public void FeverBtnOnOff(bool onoff)
    {
    }

    public void FeverOnCheck(float gauge)
    {
    }

    public void InitFeverUI()
    {
    }
}
