namespace SpiltInk;

/// <summary>Draws of weapons, costumes, friends and relics. This file is their main view and the red dot that leads there.</summary>
public partial class GachaUIManager : Singleton<GachaUIManager>
{
    [Scene] readonly SceneObject goBadge = null!;
    [Scene] readonly GachaCard[] cards = [];

    public void Init() => SetBadge();

    public void OnBadge() => goBadge.SetActive(true);

    public void SetBadge() => goBadge.SetActive(IsAnyFree());

    public void ShowCards() => Array.ForEach(cards, static card => card.Show());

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
