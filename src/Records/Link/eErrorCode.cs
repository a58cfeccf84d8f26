namespace XemDataFormat;

/// <summary>Outcome codes of requests; the negative ones are made by the game itself.</summary>
public enum eErrorCode
{
    NONE = 0,

    /// <summary>Reply missing or not of the expected record.</summary>
    NULL_OR_EMPTY = -1,

    /// <summary>Failure reply that is not an error record.</summary>
    UNKNOWN = -99,

    /// <summary>Request disposed.</summary>
    DISPOSED = -98,

    /// <summary>Reply text not readable as the record.</summary>
    PARSE_ERROR = -100,

    /// <summary>Reply read as nothing.</summary>
    DATA_ERROR = -101,

    /// <summary>User not logged in or network unreachable after the last retry.</summary>
    INVALID_USER = -189,

    NETWORK_RESTART = 199,
    BAD_REQUEST_VALIDATION = 40000,
    NOT_ENOUGH_CURRENCY = 40010,
    FAILED_PURCHASE = 40011,
    NOT_MATCHED_USERDATA = 40020,
    NOT_MATCHED_QUEST = 40021,
    NOT_MATCHED_STAGE = 40022,
    NOT_MATCHED_PEERAGE = 40023,
    DUPLICATED_NAME = 40024,
    FORBIDDEN_NAME = 40025,
    NOT_MATCHED_SPEC = 40030,

    /// <summary>Asked about too late: it was never done, and never will be.</summary>
    TOO_LATE = 40080,

    /// <summary>More at once than the server takes. Nothing was done: the same request may come again.</summary>
    TOO_FAST = 40081,
    NOT_ENOUGH_DG_JOIN = 40090,
    NOT_MATCHED_DG_DIFF = 40091,
    UNAUTHORIZED_ACCESS_TOKEN = 40101,
    FORBIDDEN_OS = 40301,
    FORBIDDEN_GAME_VERSION_FORMAT = 40311,
    FORBIDDEN_GAME_VERSION = 40312,
    FORBIDDEN_GAME_MAINTENANCE = 40313,
    FORBIDDEN_BAN_USER = 40331,
    FORBIDDEN_ACCESS_TOKEN = 40332,
    MULTI_CONNECTION = 40333,
    FORBIDDEN_NOT_ALLOWED = 40399,
    EMPTY_DATA = 40401,
    NOT_OPEN_PVP = 40481,
    DB_ROLLBACK = 50001,
    DUPLICATED_NAME_UPDATE = 50001,
    DEFAULT_INTERNAL_ERROR = 50099,
}
