namespace SpiltInk;

/// <summary>The fever gauge.</summary>
public partial class MainUIManager
{
    static readonly Color Greyed = new(0.5f, 0.5f, 0.5f);

    [Scene] readonly Button btnFever = null!;
    [Scene] readonly Image imgFeverBg = null!;
    [Scene] readonly Image imgFeverOst = null!;
    [Scene] readonly Image imgFeverVelmora = null!;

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

    void TintFever(Color color) => (imgFeverBg.Color, imgFeverOst.Color, imgFeverVelmora.Color) = (color, color, color);
}
