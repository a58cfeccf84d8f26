using System.Collections.Concurrent;

namespace SpiltInk.Tests;

/// <summary>Requests that wait until the test answers them, the first one first.</summary>
public sealed class HeldReplies
{
    static int waiting;

    readonly ConcurrentQueue<TaskCompletionSource<HttpResponseMessage>> replies = [];

    public int Count => replies.Count;

    /// <summary>Waits until every reply is there that no test holds back.</summary>
    public static void Settle() => SpinWait.SpinUntil(static () => Transfer.Count <= Volatile.Read(ref waiting));

    /// <param name="end">Tells that the game waits no longer: long after a test that has left its request open, others run.</param>
    public Task<HttpResponseMessage> Add(CancellationToken end)
    {
        var reply = new TaskCompletionSource<HttpResponseMessage>(TaskCreationOptions.RunContinuationsAsynchronously);
        replies.Enqueue(reply);
        Interlocked.Increment(ref waiting);
        end.Register(() =>
        {
            Interlocked.Decrement(ref waiting);
            reply.SetCanceled(end);
        });
        return reply.Task;
    }

    public void Answer(object record, int status = 200)
    {
        Assert.True(replies.TryDequeue(out var reply), "nobody asks");
        Interlocked.Decrement(ref waiting);
        reply.SetResult(FakeServer.Make(RecordJson.WriteText(record), status));
    }

    public void Refuse(eErrorCode code = eErrorCode.NOT_MATCHED_USERDATA) => Answer(new SvError { status = 402, code = code }, 402);
}
