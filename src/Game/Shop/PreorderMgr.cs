namespace SpiltInk;

/// <summary>The reward of players who registered before the game came out.</summary>
public class PreorderMgr : LastingSingleton<PreorderMgr>
{
    /// <summary>The store's name of the gift, which is delivered like a purchase.</summary>
    public const string Product = "qz_pre_registration";

    /// <summary>Asks for the reward when the server has not yet looked at it.</summary>
    public static void CheckPreorder(int preorder)
    {
    }

    public static void AddPreorderItem(pIapConfirmData data)
    {
    }
}
