namespace SpiltInk;

/// <summary>A place of the party that is put together: it beckons while it could take somebody.</summary>
public class JoinPlace : Component
{
    [Scene] readonly PartyPlace place = null!;
    [Scene] readonly Text txtCondition = null!;
    [Scene] readonly SceneObject goRemove = null!;
    [Scene] readonly SceneObject goInView = null!;
    [Scene] readonly SceneObject goWaiting = null!;
    [Scene] readonly SceneObject goBeckoning = null!;

    /// <param name="slot">The place, from 0.</param>
    /// <param name="friend">Who stands there.</param>
    /// <param name="chosen">Who is in view beside the party.</param>
    /// <param name="isWaiting">A friend is lifted: the next touch puts him here.</param>
    /// <param name="isSomebodyFree">A friend at home has no place yet.</param>
    public void Show(int slot, int friend, int chosen, bool isWaiting, bool isSomebodyFree)
    {
        var isOpen = DataHandler.IsOpenComrade(slot);
        place.Show(slot, friend);
        txtCondition.Value = isOpen ? "" : FormatString.PlaceCondition(slot);
        goRemove.SetActive(isOpen && friend > 0 && !isWaiting);
        goInView.SetActive(isOpen && !isWaiting && friend > 0 && friend == chosen);
        goWaiting.SetActive(isOpen && isWaiting);
        goBeckoning.SetActive(isOpen && !isWaiting && friend <= 0 && isSomebodyFree);
    }
}
