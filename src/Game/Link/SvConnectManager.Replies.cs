using System.Net.Http.Headers;
using System.Text.Json;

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
        var body = request.Body;
        var message = new HttpRequestMessage(body == null ? HttpMethod.Get : HttpMethod.Post, request.Address)
        {
            Content = new ByteArrayContent(body ?? []) { Headers = { ContentType = new MediaTypeHeaderValue(HEADER_ConTypeValue) } },
        };
        AddGameHeaders(message);
        if (request.Errand != null)
        {
            message.Headers.TryAddWithoutValidation(RequestKey.Header, request.Key);
        }
        if (request.IsOnlyAskedAbout)
        {
            message.Headers.TryAddWithoutValidation(RequestKey.LateHeader, "1");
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

    /// <summary>Ends a request of the queue with its answer, if it is one: the server's own word, whole and meant for it.</summary>
    void TakeReply(SvRequest request, Transfer transfer)
    {
        if (transfer.Body.Length == 0)
        {
            Log.Warning($"Error: RecvDataFromServer : {transfer.Fault}");
        }
        else if (transfer.IsRefused)
        {
            if (ReadError(transfer.Text) is { IsFromServer: true, code: not eErrorCode.TOO_FAST } error)
            {
                Refuse(request, transfer, error);
            }
        }
        else if (Read(request, transfer) is { } reply)
        {
            Succeed(request, reply);
        }
        else if (IsWhole(transfer) && ++request.Misfits >= MostMisfits)
        {
            Refuse(request, transfer, new SvError(eErrorCode.DATA_ERROR));
        }
    }

    /// <summary>Ends any other request with its reply, unless it is worth another try.</summary>
    void TakeReply(SvRequest request, Transfer transfer, bool isLast)
    {
        if (transfer.IsRefused)
        {
            var error = ReadError(transfer.Text);
            if (isLast || request.IsFile || error.code == eErrorCode.UNKNOWN || ErrorAnswer.To(error.code) != null)
            {
                Refuse(request, transfer, error);
            }
        }
        else if (Read(request, transfer) is { } reply)
        {
            Succeed(request, reply);
        }
        else if (isLast)
        {
            var (code, key) = transfer.Text == "null" ? (eErrorCode.DATA_ERROR, "error_emptydata") : (eErrorCode.PARSE_ERROR, "error_json");
            Fail(request, code, key, transfer.Text);
        }
    }

    /// <summary>The record that was asked for; none in a reply that holds something else.</summary>
    static object? Read(SvRequest request, Transfer transfer)
    {
        // Whoever pays or saves is told what he has now: a record without any of it comes from elsewhere.
        if (request is { Errand: not null, WantsContent: true } && transfer.Text == "{}")
        {
            return null;
        }
        try
        {
            return request.Read(transfer);
        }
        catch (RecordFormatException error)
        {
            Log.Warning($"ERROR JSON PARSE: {error}");
            return null;
        }
    }

    /// <summary>It arrived as it was sent, and was sent by a server of records.</summary>
    static bool IsWhole(Transfer transfer)
    {
        try
        {
            using var document = JsonDocument.Parse(transfer.Text);
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>Does what the refusal asks for, and tells the caller unless nothing more may be sent.</summary>
    void Refuse(SvRequest request, Transfer transfer, SvError error)
    {
        Log.Warning($"Sv error from {request.Address}");
        LogReply(request.Address, transfer.Text);
        var (step, key) = request.IsFile ? new ErrorAnswer(ErrorStep.Fail) : ErrorAnswer.To(error.code) ?? ErrorAnswer.ToStatus(transfer.Status);
        switch (step)
        {
            case ErrorStep.Inform:
                if (request.Errand != null || request.WantsCover)
                {
                    Inform(key);
                }
                break;
            case ErrorStep.Quit:
                SingleManager.OpenPopup1Button(LocalizationText.GetText(key), LocalizationText.GetText(Global.STR_OK), SingleManager.GameFinishOnly);
                StopConnection();
                return;
            case ErrorStep.Update:
                SingleManager.OpenPopup1Button(LocalizationText.GetText(key), SingleManager.UpdateText, SingleManager.GameUpdate, bclose: false);
                StopConnection();
                return;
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
        Answered(request, () => request.Fail?.Invoke(error, request.Record));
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

    static void Succeed(SvRequest request, object reply) => Answered(request, () => request.Succeed(reply, request.Record));

    /// <summary>Ends a request that changes nothing and got no answer.</summary>
    static void Fail(SvRequest request, eErrorCode code, string key, string reply = "")
    {
        if (request.WantsCover)
        {
            Inform(key);
        }
        LogReply(request.Address, reply);
        End(request, () => request.Fail?.Invoke(new SvError(code), request.Record));
    }

    static void Answered(SvRequest request, Action callback)
    {
        if (request.OutlastsGame)
        {
            KeptRequests.Remove(request.Key);
        }
        End(request, callback);
    }

    /// <summary>A callback that throws must not keep the turn or the cover.</summary>
    static void End(SvRequest request, Action callback)
    {
        (request.IsEnded, request.IsOverdue) = (true, false);
        Instance.queue.Remove(request);
        Engine.Guard(callback, request.Address);
        if (request.Errand != null)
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
