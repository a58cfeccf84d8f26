/*
 * Draws an on/off state on a button by swapping its face, tinting its label and activating one of
 * two objects; the state itself stays with the caller.
 */
namespace SpiltInk;

/// <summary>The face of a button that lets something run by itself.</summary>
public class AutoSwitch : Component
{
    static readonly Color off = new(0.73f, 0.67f, 0.85f);

    [Scene] readonly Image imgFace = null!;
    [Scene] readonly Text txtLabel = null!;
    [Scene] readonly SceneObject goRunning = null!;
    [Scene] readonly SceneObject goResting = null!;

    /// <summary>
    /// Read only inside Show, so a sprite assigned later appears with the next call.
    /// </summary>
    public Sprite? OnSprite { get; set; }
    public Sprite? OffSprite { get; set; }

    public void Show(bool isOn)
    {
        imgFace.Sprite = isOn ? OnSprite : OffSprite;
        txtLabel.Color = isOn ? Color.White : off;
        goRunning.SetActive(isOn);
        goResting.SetActive(!isOn);
    }
}
