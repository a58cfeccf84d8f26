using System.Net.Http.Headers;

namespace SpiltInk;

/// <summary>What is sent with a request, and what becomes of its reply.</summary>
public partial class SvConnectManager
{
    public const string HEADER_ConType = "Content-Type";
    public const string HEADER_ConTypeValue = "application/json";
    public const string HEADER_UserAgent = "User-Agent";
    public const string HEADER_OSType = "OS-Type";
    public const string HValue_OSType = "Google";
    public const string HEADER_GameVer = "Game-Version";
    public const string HEADER_DeviceID = "Device-ID";
    public const string HEADER_AccessToken = "Access-Token";

    const int WholeReply = 512;
    const int LogPiece = 500;

    HttpRequestMessage MakeMessage(SvRequest request)
    {
        var body = request.Parcel.Body;
        var message = new HttpRequestMessage(body == null ? HttpMethod.Get : HttpMethod.Post, request.Address)
        {
            Content = new ByteArrayContent(body ?? []) { Headers = { ContentType = new MediaTypeHeaderValue(HEADER_ConTypeValue) } },
        };
        AddGameHeaders(message);
        if (request.IsDataSaving)
        {
            message.Headers.TryAddWithoutValidation(RequestKey.Header, request.Parcel.Key);
        }
        if (request.NeedsLogin)
        {
            message.Headers.TryAddWithoutValidation(HEADER_AccessToken, SingleManager.UserToken);
        }
        return message;
    }

    /// <summary>Address and headers of a line that stays open.</summary>
    public static HttpRequestMessage MakeLineRequest(string path)
    {
        var message = new HttpRequestMessage(HttpMethod.Get, UrlApi.GetUrl(path));
        Instance.AddGameHeaders(message);
        message.Headers.TryAddWithoutValidation(HEADER_AccessToken, SingleManager.UserToken);
        return message;
    }

    /// <summary>Tells the server which game on which device asks.</summary>
    public void AddGameHeaders(HttpRequestMessage message)
    {
        message.Headers.TryAddWithoutValidation(HEADER_UserAgent, GetUserAgent());
        message.Headers.TryAddWithoutValidation(HEADER_OSType, HValue_OSType);
        message.Headers.TryAddWithoutValidation(HEADER_GameVer, $"{Global.GameVer}");
        message.Headers.TryAddWithoutValidation(HEADER_DeviceID, DeviceID);
    }

    /// <summary>Ends the request with its reply; false when it is worth another try.</summary>
    bool TryFinish(SvRequest request, Transfer transfer, bool isLast)
    {
        if (transfer.IsRefused)
        {
            return TryRefuse(request, transfer, isLast);
        }
        var (key, code) = ("error_emptydata", eErrorCode.DATA_ERROR);
        try
        {
            if (!IsHollow(request, transfer) && request.Read(transfer) is { } reply)
            {
                ForgetAnswered(request);
                Finish(request, () => request.Succeed(reply, request.Parcel.Record));
                return true;
            }
        }
        catch (RecordFormatException error)
        {
            Log.Warning($"ERROR JSON PARSE: {error}");
            (key, code) = ("error_json", eErrorCode.PARSE_ERROR);
        }
        if (isLast)
        {
            Inform(key);
            Fail(request, new SvError(code), transfer.Text);
        }
        return isLast;
    }

    /// <summary>Whoever pays or saves is told what he has now: a record without any of it comes from elsewhere.</summary>
    static bool IsHollow(SvRequest request, Transfer transfer) => request.IsDataSaving && request.WantsContent && transfer.Text == "{}";

    bool TryRefuse(SvRequest request, Transfer transfer, bool isLast)
    {
        Log.Warning($"Sv error from {request.Address}");
        var error = ReadError(transfer.Text);
        var answer = request.IsFile ? new ErrorAnswer(ErrorStep.Fail) : ErrorAnswer.To(error.code);
        if (answer == null && error.code != eErrorCode.UNKNOWN && !isLast && !request.IsDataSaving)
        {
            return false;
        }
        var (step, key) = answer ?? ErrorAnswer.ToStatus(transfer.Status);
        switch (step)
        {
            case ErrorStep.Inform:
                Inform(key);
                break;
            case ErrorStep.Quit:
                SingleManager.OpenPopup1Button(LocalizationText.GetText(key), LocalizationText.GetText(Global.STR_OK), SingleManager.GameFinishOnly);
                StopConnection();
                return true;
            case ErrorStep.Update:
                SingleManager.OpenPopup1Button(LocalizationText.GetText(key), LocalizationText.GetText("all_update"), SingleManager.GameUpdate, bclose: false);
                StopConnection();
                return true;
            case ErrorStep.Block:
                SingleManager.OpenPopup2Button(
                    LocalizationText.GetText(key),
                    SingleManager.Instance.LogoutAuto,
                    SingleManager.GameFinishOnly,
                    LocalizationText.GetText("all_logout"),
                    LocalizationText.GetText("all_quitdo"));
                StopConnection();
                break;
        }
        Fail(request, error, transfer.Text);
        return true;
    }

    /// <summary>The server's error; a body that names none, as of a gateway between, leaves only the HTTP status to go by.</summary>
    static SvError ReadError(string text)
    {
        try
        {
            if (AsteriskCode.DecodeJson<SvError>(text) is { code: not eErrorCode.NONE } error)
            {
                return error;
            }
        }
        catch (RecordFormatException)
        {
            Log.Warning("the refusal is no error record");
        }
        return new SvError(eErrorCode.UNKNOWN) { message = "Unkonwn Error." };
    }

    static void Inform(string key) => SingleManager.OpenPopup1ButtonOnce(LocalizationText.GetText(key), "OK");

    void Fail(SvRequest request, SvError error, string reply = "")
    {
        LogReply(request.Address, reply);
        if (error.IsFromServer)
        {
            ForgetAnswered(request);
        }
        Finish(request, () => request.Fail?.Invoke(error, request.Parcel.Record));
    }

    /// <summary>A callback that throws must not keep the turn or the cover.</summary>
    static void Finish(SvRequest request, Action callback)
    {
        Engine.Guard(callback, request.Address);
        if (request.IsDataSaving)
        {
            request.GiveTurn();
            Engine.Guard(SingleManager.CheckSaveDataAttend, request.Address);
        }
        request.ReleaseCover();
    }

    static void LogReply(string address, string reply)
    {
        if (reply.Length < WholeReply)
        {
            Log.Warning($"{address} ERROR : {(reply.Length == 0 ? "empty result" : reply)}");
            return;
        }
        Log.Warning($"{address} ERROR : ");
        foreach (var piece in reply.Chunk(LogPiece))
        {
            Log.Warning(new string(piece));
        }
    }
}
