namespace SpiltInk.Server;

/// <summary>How often secrets may be guessed, and how often somebody may log in with the right one.</summary>
internal sealed class SignInRates(Func<DateTime> clock)
{
    /// <summary>After ten wrong tries at once, a name can be tried from the same place every five seconds.</summary>
    readonly TryRates guesses = new(() => new RequestRate(clock, perSecond: 0.2, atOnce: 10));
    readonly TryRates logins = new(() => new RequestRate(clock, perSecond: 0.2, atOnce: 30));

    /// <summary>The account that the key opens. Only what fails counts, and only where it comes from: strangers must not lock the owner out.</summary>
    public string Enter(Call call, SignInKey key)
    {
        var guess = $"{call.Caller.Place} {key.Kind} {key.Name}";
        RefuseUnless(guesses.Take(guess));
        var account = Accounts.Enter(call.Work, key);
        guesses.GiveBack(guess);
        CountLogin(account);
        return account;
    }

    /// <summary>Each login is written down, so nobody may go on for ever.</summary>
    public void CountLogin(string account) => RefuseUnless(logins.Take(account));

    static void RefuseUnless(bool isFree) => Refusal.Unless(isFree, (eErrorCode)PlatformCode.TooManyTries, "too many tries");
}
