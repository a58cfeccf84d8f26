namespace SpiltInk;

/// <summary>What becomes of a request that the server refused.</summary>
enum ErrorStep
{
    /// <summary>The caller tells the player himself.</summary>
    Fail,

    /// <summary>The player is told, and the caller hears of it.</summary>
    Inform,

    /// <summary>Nothing more is sent, and the message ends the game.</summary>
    Quit,

    /// <summary>Nothing more is sent, and the message leads to the store.</summary>
    Update,

    /// <summary>Nothing more is sent, and the player may log out or quit.</summary>
    Block,
}

/// <summary>The answer to a refusal: what the player reads and how it goes on.</summary>
readonly record struct ErrorAnswer(ErrorStep Step, string Key = "")
{
    static readonly Dictionary<eErrorCode, ErrorAnswer> ByCode = new()
    {
        [eErrorCode.BAD_REQUEST_VALIDATION] = new(ErrorStep.Inform, "error_request"),
        [eErrorCode.NOT_ENOUGH_CURRENCY] = new(ErrorStep.Inform, "msg_nogood"),
        [eErrorCode.NOT_MATCHED_USERDATA] = new(ErrorStep.Inform, "error_data"),
        [eErrorCode.NOT_MATCHED_QUEST] = new(ErrorStep.Inform, "error_quest"),
        [eErrorCode.NOT_MATCHED_STAGE] = new(ErrorStep.Inform, "error_stage"),
        [eErrorCode.NOT_MATCHED_PEERAGE] = new(ErrorStep.Inform, "error_peerage"),
        [eErrorCode.DUPLICATED_NAME] = new(ErrorStep.Fail),
        [eErrorCode.NOT_MATCHED_SPEC] = new(ErrorStep.Inform, "error_spec"),
        [eErrorCode.NOT_ENOUGH_DG_JOIN] = new(ErrorStep.Inform, "error_nodgjoin"),
        [eErrorCode.NOT_MATCHED_DG_DIFF] = new(ErrorStep.Inform, "error_dgdiff"),
        [eErrorCode.UNAUTHORIZED_ACCESS_TOKEN] = new(ErrorStep.Quit, "error_user"),
        [eErrorCode.FORBIDDEN_OS] = new(ErrorStep.Quit, "error_os"),
        [eErrorCode.FORBIDDEN_GAME_VERSION_FORMAT] = new(ErrorStep.Update, "error_ver"),
        [eErrorCode.FORBIDDEN_GAME_VERSION] = new(ErrorStep.Update, "error_gamever"),
        [eErrorCode.FORBIDDEN_GAME_MAINTENANCE] = new(ErrorStep.Quit, "msg_inspect"),
        [eErrorCode.FORBIDDEN_BAN_USER] = new(ErrorStep.Block, "error_block"),
        [eErrorCode.FORBIDDEN_ACCESS_TOKEN] = new(ErrorStep.Quit, "error_usertoken"),
        [eErrorCode.MULTI_CONNECTION] = new(ErrorStep.Quit, "error_multiconnect"),
        [eErrorCode.FORBIDDEN_NOT_ALLOWED] = new(ErrorStep.Quit, "error_notallowed"),
        [eErrorCode.EMPTY_DATA] = new(ErrorStep.Inform, "error_nodata"),
        [eErrorCode.DB_ROLLBACK] = new(ErrorStep.Inform, "error_db"),
        [eErrorCode.DEFAULT_INTERNAL_ERROR] = new(ErrorStep.Inform, "error_sv"),
    };

    /// <summary>The answer to a code; none for codes whose meaning only the HTTP status tells.</summary>
    public static ErrorAnswer? To(eErrorCode code) => ByCode.TryGetValue(code, out var answer) ? answer : null;

    public static ErrorAnswer ToStatus(int status) => status switch
    {
        ResCode.INVALID_REQUEST_FORMAT => new(ErrorStep.Inform, "error_requestformat"),
        ResCode.INVALID_TOKEN => new(ErrorStep.Quit, "error_token"),
        ResCode.NO_AUTHORITY => new(ErrorStep.Quit, "error_authority"),
        ResCode.NO_FILE => new(ErrorStep.Inform, "error_nofile"),
        ResCode.AWS_EXCEPTION => new(ErrorStep.Inform, "error_aws"),
        ResCode.API_EXCEPTION => new(ErrorStep.Inform, "error_api"),
        _ => new(ErrorStep.Fail),
    };
}
