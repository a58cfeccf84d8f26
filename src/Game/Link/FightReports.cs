namespace SpiltInk;

/// <summary>
/// Tells the server how fights ended. When no answer comes, it may have paid for a fight all the same, or never have heard of it:
/// such a report is told again until it is answered, also at the next start.
/// </summary>
public sealed class FightReports<TReply, TFight>(Component owner)
    where TReply : class, new()
    where TFight : class
{
    /// <summary>Seconds until a lost report is told again.</summary>
    const float Pause = 30;

    readonly List<TFight> unanswered = [];

    public IReadOnlyList<TFight> Unanswered => unanswered;

    /// <param name="answered">Shows what the fight has brought.</param>
    /// <param name="failed">The player goes on without a result.</param>
    /// <param name="answeredLate">Takes over what it has brought, while the player does something else.</param>
    public void Send(string path, TFight fight, Action<TReply> answered, Action failed, Action<TReply> answeredLate)
    {
        unanswered.Add(fight);
        Post(true, answered, failed, RequestKey.New());

        void Post(bool isAwaited, Action<TReply> taken, Action lost, string key) => SvConnectManager.Instance.RequestSvPost<TReply, TFight>(
            isAwaited, 0, UrlApi.GetUrl(path), (reply, _) => Take(reply, taken), (error, _) => Lose(error, lost, key), fight, bdatasave: true, blogin: true, key, bvideo: true);

        void Take(TReply reply, Action<TReply> taken)
        {
            unanswered.Remove(fight);
            taken(reply);
        }

        void Lose(SvError error, Action lost, string key)
        {
            if (error.IsFromServer)
            {
                unanswered.Remove(fight);
            }
            else
            {
                owner.CallIn(Pause, () => Post(false, answeredLate, static () => { }, key));
            }
            lost();
        }
    }
}
