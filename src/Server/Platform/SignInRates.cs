namespace SpiltInk.Server;

/// <summary>How often secrets may be guessed, how often somebody may log in with the right one, and how many accounts he may open.</summary>
internal sealed class SignInRates(ServerOptions options)
{
    /// <summary>After ten wrong tries at once, a name can be tried from the same place every five seconds.</summary>
    readonly TryRates guesses = new(() => new RequestRate(options.Clock, perSecond: 0.2, atOnce: 10));
    readonly TryRates logins = new(() => new RequestRate(options.Clock, perSecond: 0.2, atOnce: 30));
    readonly TryRates newAccounts = new(() => new RequestRate(options.Clock, options.NewAccountsPerMinute / 60, options.NewAccountsAtOnce));

    /// <summary>The account that the key opens; an unknown name opens a new one. Only what fails counts, and only where it comes from: strangers must not lock the owner out.</summary>
    public string Enter(Call call, SignInKey key)
    {
        var guess = $"{call.Caller.Place} {key.Kind} {key.Name}";
        RefuseUnless(guesses.Take(guess));
        var account = Accounts.Open(call.Work, key) ?? Make(call, key);
        guesses.GiveBack(guess);
        CountLogin(account);
        return account;
    }

    /// <summary>Each login is written down, so nobody may go on for ever.</summary>
    public void CountLogin(string account) => RefuseUnless(logins.Take(account));

    /// <summary>Each account is kept for ever, so one place can't open any number. It may be a school's, though.</summary>
    string Make(Call call, SignInKey key)
    {
        RefuseUnless(newAccounts.Take(call.Caller.Place));
        return Accounts.Make(call.Work, key);
    }

    static void RefuseUnless(bool isFree) => Refusal.Unless(isFree, (eErrorCode)PlatformCode.TooManyTries, "too many tries");
}
