using System.Diagnostics.CodeAnalysis;

namespace SpiltInk.Server;

/// <summary>Ends a request: nothing of it is kept, and the game is told the code.</summary>
internal sealed class Refusal(eErrorCode code, string reason) : Exception(reason)
{
    /// <summary>
    /// HTTP status of every refusal. The game acts on the code; where it doesn't know the code it looks at the
    /// status, and other statuses would end it or open a message of their own.
    /// </summary>
    public const int Status = 402;

    public eErrorCode Code { get; } = code;

    /// <summary>Refuses unless the condition holds. Reasons are for developers: the player never sees them.</summary>
    public static void Unless([DoesNotReturnIf(false)] bool condition, eErrorCode code, string reason)
    {
        if (!condition)
        {
            throw new Refusal(code, reason);
        }
    }

    /// <summary>Refuses a report that doesn't follow from what the server has stored.</summary>
    public static void UnlessMatched([DoesNotReturnIf(false)] bool condition, string reason) =>
        Unless(condition, eErrorCode.NOT_MATCHED_USERDATA, reason);

    /// <summary>Refuses a request that no unchanged game would send now.</summary>
    public static void Unless([DoesNotReturnIf(false)] bool condition, string reason) =>
        Unless(condition, eErrorCode.BAD_REQUEST_VALIDATION, reason);
}
