namespace SpiltInk;

/// <summary>A place in a party: closed, empty, or taken by a friend.</summary>
public class PartyPlace : Component
{
    [Scene] readonly ItemFace face = null!;
    [Scene] readonly SceneObject goLock = null!;
    [Scene] readonly SceneObject goEmpty = null!;

    /// <summary>Shows who stands at a place, counted from 0. At a closed one stands nobody, whatever the party says.</summary>
    public void Show(int place, int friend)
    {
        var isOpen = DataHandler.IsOpenComrade(place);
        var isTaken = isOpen && friend > 0;
        goLock.SetActive(!isOpen);
        goEmpty.SetActive(isOpen && !isTaken);
        face.Object.SetActive(isTaken);
        if (isTaken)
        {
            face.Show(friend);
        }
    }
}
