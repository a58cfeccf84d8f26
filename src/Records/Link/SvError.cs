namespace XemDataFormat;

/// <summary>Outcome of a request, and the body of a failure reply. A code other than 0 is a failure.</summary>
public class SvError
{
    public int status = ResCode.SUCCESS;
    public eErrorCode code;
    public string? message;

    /// <summary>The server has refused; else nobody knows whether it did what it was asked for.</summary>
    public bool IsFromServer => code > eErrorCode.NONE;

    public SvError()
    {
    }

    public SvError(eErrorCode code)
    {
        this.code = code;
        status = code == eErrorCode.NONE ? ResCode.SUCCESS : ResCode.NONE;
    }
}
