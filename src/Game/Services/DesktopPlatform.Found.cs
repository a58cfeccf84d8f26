namespace SpiltInk;

/// <summary>A device that lost its ways into accounts may still have the player, on the game's own server.</summary>
public sealed partial class DesktopPlatform
{
    /// <summary>Finds the player of the game's own server.</summary>
    public static Func<OwnPlayer?> FindOwnPlayer { get; set; } = () => null;

    /// <summary>Begins a new player, but never over the head of one who is here.</summary>
    void EnterNewGuest()
    {
        if (FindOwnPlayer() is { } player)
        {
            FoundBox.Open(player, () => Return(player), EnterDrawn, listener.onLoginCancel);
        }
        else
        {
            EnterDrawn();
        }

        void EnterDrawn() => Enter(SignInMemory.DrawGuest(), listener.onLoginFailure);
    }

    /// <summary>Gives the device a new way into the account; who has a name for it is asked for the password.</summary>
    void Return(OwnPlayer player)
    {
        if (player.Kind != SignInKind.Guest)
        {
            Login(player.Kind);
            return;
        }
        token = player.Token;
        var guest = SignInMemory.DrawGuest();
        Send<LinkList>(PlatformApi.Link, guest, _ => Enter(guest, listener.onLoginFailure), listener.onLoginFailure);
    }
}
