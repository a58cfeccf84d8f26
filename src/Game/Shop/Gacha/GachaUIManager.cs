namespace SpiltInk;

/// <summary>Draws of weapons, costumes, friends and relics. This file is their main view and the red dot that leads there.</summary>
public partial class GachaUIManager : Singleton<GachaUIManager>
{
    [Scene] readonly SceneObject goBadge = null!;
    [Scene] readonly GachaCard[] cards = [];

    /// <summary>The tutorial has told of a new kind of draw, and the player hasn't looked yet.</summary>
    bool isAnnounced;

    public void Init() => SetBadge();

    public void OnBadge()
    {
        isAnnounced = true;
        SetBadge();
    }

    public void SetBadge() => goBadge.SetActive(isAnnounced || IsAnyFree());

    public void ShowCards() => Array.ForEach(cards, static card => card.Show());

    public void OpenMain()
    {
        isAnnounced = false;
        SetBadge();
        RememberLevels();
    }

    static bool IsAnyFree()
    {
        for (var i = 0; i < DrawKind.All.Length; i++)
        {
            if (SubUIManager.IsFreeDrawReady(i))
            {
                return true;
            }
        }
        return false;
    }
}
