/*
 * Runs twelve seeded storms against a ForgetfulServer and compares its Done list with what the
 * game's callbacks reported. Storm mixes sending, state changes and restarts, then mends the line
 * and waits for rest. Send records each request in all, StartAnew marks those cut off by a
 * restart, and FindFault returns the first broken rule or null.
 */
namespace SpiltInk.Tests;

/// <summary>Sends, presses and starts anew at random on a line that fails most of the time, and looks at the end whether all counted once.</summary>
public sealed class LineStormTests : LinkTest
{
    readonly List<Sent> all = [];

    static SvConnectManager Line => SvConnectManager.Instance;

    [Fact]
    public void Whatever_the_line_does_each_request_counts_once_and_both_sides_know_it()
    {
        OpenGame();
        for (var seed = 0; seed < 12; seed++)
        {
            var fault = Storm(seed);
            Assert.True(fault == null, $"seed {seed}: {fault}");
        }
    }

    string? Storm(int seed)
    {
        var dice = new Random(seed);
        var server = new ForgetfulServer(dice);
        Transfer.Http = new HttpClient(server);
        all.Clear();
        DataHandler.GoldOfLostAnswers = 0;
        for (var step = 0; step < 300; step++)
        {
            // Of each hundred steps, the first fifty lose nine in ten, the others three in ten.
            server.Badness = step % 100 < 50 ? 9 : 3;
            // Draws 17 to 30 do nothing, so time just passes. Restarts happen only in seeds 0, 3,
            // 6 and 9.
            switch (dice.Next(40))
            {
                case < 12:
                    Send(dice);
                    break;
                case < 15:
                    Line.MayBegin();
                    break;
                case 15:
                    SingleManager.UserState = eUserState.Refreshing;
                    break;
                case 16 when seed % 3 == 0:
                    StartAnew(server);
                    break;
                case > 30:
                    SingleManager.UserState = eUserState.Login;
                    break;
            }
            Run(dice.NextDouble() * 1.5);
            foreach (var box in Boxes())
            {
                box.BtnYesPressed();
            }
        }
        Mend(server);
        // The line is good by now, so up to 500 seconds must be enough for everything still open.
        for (var i = 0; i < 100 && !Line.IsSettled; i++)
        {
            Run(5);
        }
        Run(1);
        return !Line.IsSettled || CoverCamera.IsCoverOn() || SvConnectManager.DataSavingCount != 0 ? "the line never comes to rest" : FindFault(server.Done);
    }

    string? FindFault(List<string> done)
    {
        var told = all.FindAll(static sent => !sent.IsForgotten);
        // An answer can't reach a request whose game has ended. If the server did it, its gold has
        // to turn up in GoldOfLostAnswers: a forgotten Ask with 200 adds 200 when done, and
        // nothing otherwise.
        var kept = all.Except(told).Where(static sent => sent.Errand is Errand.Ask or Errand.Keep).Where(sent => done.Contains(sent.Path)).Sum(static sent => sent.Gold);
        var inOrder = told.Where(static sent => sent.Errand != Errand.Try).Select(static sent => sent.Path).Where(done.Contains);
        return done.Distinct().Count() < done.Count ? "something was done twice"
            : told.Find(static sent => sent.Ends.Count != 1) is { } endless ? $"{endless.Path} has ended {endless.Ends.Count} times"
            : told.Find(sent => sent.Errand != Errand.Try && sent.Ends[0] != done.Contains(sent.Path)) is { } wrong ? $"{wrong.Path} ended as {wrong.Ends[0]}"
            : all.Find(sent => sent.MustCount && !done.Contains(sent.Path)) is { } lost ? $"{lost.Path} is lost"
            : !done.Where(path => told.Exists(sent => sent.Path == path && sent.Errand != Errand.Try)).SequenceEqual(inOrder) ? "the order is wrong"
            : DataHandler.GoldOfLostAnswers != kept ? $"{DataHandler.GoldOfLostAnswers} gold came late in place of {kept}"
            : null;
    }

    void Send(Random dice)
    {
        var errand = (Errand)dice.Next(4);
        // The running number makes the path unique, so that it can stand for the request in Done.
        // One in eight has "wrong" in it, which the server refuses.
        var sent = new Sent($"/api/{all.Count}{(dice.Next(8) == 0 ? "/wrong" : "")}", errand, dice.Next(3) * 100);
        all.Add(sent);
        Line.Send<jBody, pShopBuyData>(
            errand, sent.Path, new pShopBuyData { goldGet = sent.Gold }, (_, _) => sent.Ends.Add(true), (_, _) => sent.Ends.Add(false), cover: dice.Next(3) > 0);
    }

    /// <summary>The game ends in the middle of everything, and begins again on a good line.</summary>
    void StartAnew(ForgetfulServer server)
    {
        // Requests that have already ended stay under the full rules. The others are marked before
        // ResetAll, as their callbacks are no longer expected.
        all.FindAll(static sent => sent.Ends.Count == 0).ForEach(static sent => sent.IsForgotten = true);
        Line.ResetAll();
        Mend(server);
        var isReady = false;
        // The server stays the same, so requests from before the restart may still arrive late.
        Line.RequestKept(() => isReady = true);
        for (var i = 0; i < 100 && !isReady; i++)
        {
            Run(1);
        }
        Assert.True(isReady, "the start never ends");
    }

    static void Mend(ForgetfulServer server) => (server.Badness, SingleManager.UserState) = (0, eUserState.Login);

    /// <param name="Gold">What it brings.</param>
    sealed record Sent(string Path, Errand Errand, int Gold)
    {
        /// <summary>True for each answer, false for each refusal.</summary>
        public List<bool> Ends { get; } = [];

        /// <summary>The game has ended before it did.</summary>
        public bool IsForgotten { get; set; }

        /// <summary>
        /// Keep has to survive a restart, Tell just has to arrive while its game lives. Ask and Try
        /// may be lost.
        /// </summary>
        public bool MustCount => !Path.Contains("wrong") && (Errand == Errand.Keep || (Errand == Errand.Tell && !IsForgotten));
    }
}
