namespace SpiltInk;

/// <summary>The light that pulses on a full gauge.</summary>
public class UIGaugeFull : Component
{
    const float Step = 0.04f;
    const float Dimmest = 0.4f;

    bool isLightOn;
    bool blink = true;

    Image UI_Image => Get<Image>()!;

    public void SetLightTurnOn()
    {
        if (!isLightOn)
        {
            Object.SetActive(true);
            (isLightOn, blink) = (true, true);
        }
    }

    public void SetLightTurnOff()
    {
        if (isLightOn)
        {
            Object.SetActive(false);
            (isLightOn, blink) = (false, false);
            UI_Image.Alpha = 0;
        }
    }

    protected override void FixedStep()
    {
        if (!isLightOn)
        {
            return;
        }
        UI_Image.Alpha += blink ? Step : -Step;
        blink = blink ? UI_Image.Alpha < 1 : UI_Image.Alpha <= Dimmest;
    }
}
