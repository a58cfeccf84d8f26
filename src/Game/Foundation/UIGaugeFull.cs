namespace SpiltInk;

/// <summary>The light that pulses on a full gauge.</summary>
public class UIGaugeFull : Component
{
    public void SetLightTurnOn()
    {
    }

    public void SetLightTurnOff()
    {
    }
}
