namespace XemDataFormat;

/// <summary>Status codes of the game server's replies.</summary>
public static class ResCode
{
    /// <summary>The request failed on the game's own side.</summary>
    public const int NONE = -99;
    public const int SUCCESS = 200;
    public const int SUCCESS2 = 201;
    public const int INVALID_REQUEST_FORMAT = 400;
    public const int INVALID_TOKEN = 401;
    public const int NO_AUTHORITY = 403;
    public const int NO_FILE = 404;
    public const int AWS_EXCEPTION = 500;
    public const int API_EXCEPTION = 503;
}
