using System.Net.Http.Headers;

namespace SpiltInk;

/// <summary>
/// The game platform for a desktop. Accounts live on the game's own server: a guest is in at once, others have a name and
/// a password. This file signs in and out.
/// </summary>
public sealed partial class DesktopPlatform : IGamePlatform
{
    /// <summary>A slow line isn't a dead one, but the player waits.</summary>
    static readonly TimeSpan LongPatience = TimeSpan.FromSeconds(10);

    IPlatformListener listener = null!;
    SignInMemory memory = null!;
    string token = "";

    /// <summary>The token whose account may be deleted already: nobody answered.</summary>
    string? deleting;

    static PlatformError Unreachable => new((int)eErrorCode.INVALID_USER, LocalizationText.GetText("error_unstablenetwork"));

    public SignInKind LastLogin => memory.Last;

    public IReadOnlyList<SignInKind> Links { get; private set; } = [];

    public void Initialize(IPlatformListener listener)
    {
        this.listener = listener;
        memory = new SignInMemory();
    }

    public void Login(SignInKind kind)
    {
        if (memory.Find(kind) is { } known)
        {
            // A name that was given back on another device must not begin a new game here.
            known.mustExist = kind != SignInKind.Guest;
            Enter(known, ForgetIfGone);
        }
        else if (kind == SignInKind.Guest)
        {
            EnterNewGuest();
        }
        else
        {
            AccountBox.Open("service_login", EnterNamed, listener.onLoginCancel);
        }

        // Only a password that was typed twice opens a new account.
        void EnterNamed(string name, string password, bool isRepeated)
        {
            var way = SignInMemory.Named(kind, name, password);
            way.mustExist = !isRepeated;
            Enter(way, AskAgain);
        }

        void ForgetIfGone(PlatformError error)
        {
            if (error.IsNoWay)
            {
                memory.Forget(way => way.kind == kind);
                memory.Last = SignInKind.None;
            }
            listener.onLoginFailure(error);
        }
    }

    public void Logout() => Send<jBody>(
        PlatformApi.Logout,
        new jBody(""),
        _ =>
        {
            SignOut();
            listener.onLogoutSuccess();
        },
        listener.onLogoutFailure);

    public void DeleteMember() => Send<jBody>(
        PlatformApi.Delete,
        new jBody(""),
        _ => EndDeletion(),
        error =>
        {
            if (error.Code == (int)PlatformCode.NotSignedIn && deleting == token)
            {
                EndDeletion();
                return;
            }
            deleting = error.IsLost ? token : null;
            listener.onDeleteMemberFailure(error);
        });

    void Enter(SignIn way, Action<PlatformError> failed) => SendWay<Member>(
        PlatformApi.Login,
        way,
        member =>
        {
            AccountBox.Close();
            way.mustExist = false;
            token = member.token;
            memory.Keep(way);
            memory.Last = way.kind;
            ReadLinks();
            listener.onLoginSuccess(member);
        },
        failed);

    /// <summary>Whoever mistyped can try again; other failures are told by the game.</summary>
    void AskAgain(PlatformError error)
    {
        switch ((PlatformCode)error.Code)
        {
            case PlatformCode.UnknownName:
                AccountBox.AskForRepeat("service_newname");
                break;
            case PlatformCode.WrongSecret:
                AccountBox.Tell("service_wrong");
                break;
            case PlatformCode.TooManyTries:
                AccountBox.Tell("service_later");
                break;
            default:
                AccountBox.Close();
                listener.onLoginFailure(error);
                break;
        }
    }

    void EndDeletion()
    {
        SignOut();
        memory.Forget(_ => true);
        listener.onDeleteMemberSuccess();
    }

    /// <summary>A guest's way in stays, for there is no other; whoever has a name is asked for the password next time.</summary>
    void SignOut()
    {
        memory.Forget(way => way.kind != SignInKind.Guest || memory.Last != SignInKind.Guest);
        memory.Last = SignInKind.None;
        (token, Links) = ("", []);
    }

    /// <summary>Sends a way into an account. Making a typed secret slow to try out is this device's work, not the server's.</summary>
    void SendWay<TReply>(string path, SignIn way, Action<TReply> succeed, Action<PlatformError> fail)
        where TReply : class
    {
        if (way.kind == SignInKind.Guest)
        {
            Send(path, way, succeed, fail);
            return;
        }
        Send<SignInSalt>(
            PlatformApi.Salt,
            new SignIn { kind = way.kind, name = way.name },
            salt => Send(path, SignInMemory.Stretch(way, salt), succeed, fail),
            fail);
    }

    /// <summary>Asks the server; bodies and replies hold secrets and never reach the log.</summary>
    void Send<TReply>(string path, object? body, Action<TReply> succeed, Action<PlatformError> fail, string? key = null, TimeSpan? patience = null)
        where TReply : class
    {
        var message = new HttpRequestMessage(body == null ? HttpMethod.Get : HttpMethod.Post, UrlApi.GetUrl(path))
        {
            Content = new ByteArrayContent(body == null ? [] : RecordJson.Write(body)) { Headers = { ContentType = new MediaTypeHeaderValue(SvConnectManager.HEADER_ConTypeValue) } },
        };
        SvConnectManager.Instance.AddGameHeaders(message);
        message.Headers.TryAddWithoutValidation(SvConnectManager.HEADER_AccessToken, token);
        if (key != null)
        {
            message.Headers.TryAddWithoutValidation(RequestKey.Header, key);
        }
        Transfer.Start(message, Take, patience ?? LongPatience);

        void Take(Transfer transfer)
        {
            var (reply, error) = Read<TReply>(transfer);
            if (reply != null)
            {
                succeed(reply);
            }
            else
            {
                fail(error);
            }
        }
    }

    static (TReply? Reply, PlatformError Error) Read<TReply>(Transfer transfer)
        where TReply : class
    {
        try
        {
            if (transfer.Status == ResCode.SUCCESS)
            {
                return (RecordJson.Read<TReply>(transfer.Body), Unreachable);
            }

            // What the server can't do now, as with a full disk, is to be asked for again, like what got lost.
            return transfer.Body.Length > 0 && RecordJson.Read<SvError>(transfer.Body) is { code: not eErrorCode.TOO_FAST } error
                ? (null, new PlatformError(CodeOf(error.code), error.message ?? ""))
                : (null, Unreachable);
        }
        catch (RecordFormatException)
        {
            return (null, Unreachable);
        }
    }

    static int CodeOf(eErrorCode code) => code is eErrorCode.UNAUTHORIZED_ACCESS_TOKEN or eErrorCode.FORBIDDEN_ACCESS_TOKEN
        ? (int)PlatformCode.NotSignedIn
        : (int)code;
}
