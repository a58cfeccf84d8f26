namespace SpiltInk;

/// <summary>Buttons' ways to hide a panel, and to show and hide the list that it holds.</summary>
public class CloseUIObject : Component
{
    [Scene(Optional = true)] readonly SceneObject? list = null;

    public void CloseUIGameObject() => Object.SetActive(false);

    public void OpenWeaponRecycleScrollViewContainer() => list?.SetActive(true);

    public void OpenClothesRecycleScrollViewContainer() => list?.SetActive(true);

    public void CloseWeaponRecycleScrollViewContainer() => list?.SetActive(false);

    public void CloseClothesRecycleScrollViewContainer() => list?.SetActive(false);
}
