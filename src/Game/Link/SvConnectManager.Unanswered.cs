using System.Text;

namespace SpiltInk;

/// <summary>Requests that got no answer: what was bought, drawn or claimed is asked for until there is one.</summary>
public partial class SvConnectManager
{
    readonly UnansweredRequests unanswered = new();

    /// <summary>A video was watched for it, and the answer never came: the next press needs no second one.</summary>
    public bool IsPaid(string strurl, object? parameter = null) =>
        SvRequest.ThingOf(strurl, parameter) is { } thing
        && unanswered.Find(thing) is { } parcel
        && PaidRequests.All.Any(request => request.key == parcel.Key);

    /// <summary>The server may have done something of which the game doesn't know.</summary>
    public bool HasUnanswered => !unanswered.IsEmpty;

    /// <summary>The server may have done it already, but its answer never came: the next press gets that one.</summary>
    public bool IsUnanswered(string strurl, object? parameter = null) =>
        SvRequest.ThingOf(strurl, parameter) is { } thing && unanswered.Find(thing) != null;

    /// <summary>Asks for the rewards of videos that an earlier run left without an answer. Then the player's state holds them.</summary>
    public void RequestKept(Action next)
    {
        if (PaidRequests.All is not [var request, ..])
        {
            next();
            return;
        }
        Request(nameof(RequestKept), new SvRequest(UrlApi.GetUrl(request.path))
        {
            WantsCover = true,
            IsDataSaving = true,
            NeedsLogin = true,
            Key = request.key,
            Record = request.body == null ? null : Encoding.UTF8.GetBytes(request.body),
            Read = transfer => transfer.Text,
            Succeed = (_, _) =>
            {
                DataHandler.GoldOfLostAnswers += request.Gold;
                RequestKept(next);
            },
            Fail = (error, _) => (error.IsFromServer ? () => RequestKept(next) : next)(),
        });
    }

    /// <summary>Settles what goes out for the request: something new, or what is still without an answer.</summary>
    void Pack(SvRequest request)
    {
        if (request.Thing is { } thing)
        {
            request.Parcel = unanswered.Begin(thing, request.Parcel);
        }
        if (request.OutlastsGame)
        {
            PaidRequests.Add(request.Path, request.Parcel);
        }
    }

    void ForgetAnswered(SvRequest request)
    {
        if (request.Thing is { } thing)
        {
            unanswered.End(thing);
        }
        PaidRequests.Remove(request.Parcel.Key);
    }
}
