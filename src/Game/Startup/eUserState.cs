namespace SpiltInk;

/// <summary>State of the login.</summary>
public enum eUserState
{
    Logout = 0,
    Login = 1,

    /// <summary>Logging in again behind the running game.</summary>
    Refreshing = 8,

    /// <summary>A login, logout or deletion that the player asked for.</summary>
    Loading = 9,
}
