/*
 * Spreads sheet painting over child processes of the same program that talk over standard input
 * and output: one line of JSON per job goes in, one line with a fault or nothing comes back. Run
 * starts a thread per child, and each thread takes jobs from a shared queue, waiting for an answer
 * before it sends the next. The queue also serves as the lock under which answers are reported.
 * With fewer than two processes or jobs, Run paints in the calling process instead.
 */
using System.Diagnostics;
using System.Text.Json;

namespace Inkwell;

/// <summary>Paints sheets in several processes: reading SVG doesn't get faster on several threads of one.</summary>
static class BakeWorkers
{
    public const string Option = "--bake-worker";

    /// <summary>A worker's life: a job a line comes in, an answer a line goes out, empty when all went well.</summary>
    public static void Work(TextReader jobs, TextWriter answers)
    {
        while (jobs.ReadLine() is { } line)
        {
            answers.WriteLine(Paint(JsonSerializer.Deserialize<SheetJob>(line)!));
            // The parent waits for this answer before it sends another job, so a line held back in
            // a buffer would stall both.
            answers.Flush();
        }
    }

    /// <summary>Paints all jobs; calls back with each one's fault or none.</summary>
    public static void Run(IReadOnlyCollection<SheetJob> jobs, int processes, Action<SheetJob, string?> done)
    {
        // Largest files first, so that a long job doesn't start last while the other workers stand
        // idle.
        var open = new Queue<SheetJob>(jobs.OrderByDescending(job => new FileInfo(job.Drawing).Length));
        var crew = Math.Min(processes, jobs.Count);
        if (crew < 2)
        {
            while (open.TryDequeue(out var job))
            {
                Report(job, Paint(job), done);
            }
            return;
        }
        var threads = Enumerable.Range(0, crew).Select(_ => new Thread(() => Serve(open, done))).ToList();
        threads.ForEach(thread => thread.Start());
        threads.ForEach(thread => thread.Join());
        // Jobs are left only when each worker ended early; reporting them keeps it at one call of
        // done per job.
        while (open.TryDequeue(out var left))
        {
            Report(left, "no baking process was left to paint it", done);
        }
    }

    static void Serve(Queue<SheetJob> open, Action<SheetJob, string?> done)
    {
        using var worker = Start();
        while (true)
        {
            SheetJob? job;
            lock (open)
            {
                if (!open.TryDequeue(out job))
                {
                    break;
                }
            }
            string? answer;
            try
            {
                worker.StandardInput.WriteLine(JsonSerializer.Serialize(job));
                answer = worker.StandardOutput.ReadLine();
            }
            catch (IOException)
            {
                answer = null;
            }
            // Calls of done never overlap, so the callback may change plain variables.
            lock (open)
            {
                Report(job, answer ?? "the baking process ended early", done);
            }
            if (answer == null)
            {
                return;
            }
        }
        // The end of input ends the child's loop in Work; waiting before closing would hang.
        worker.StandardInput.Close();
        worker.WaitForExit();
    }

    static Process Start()
    {
        var program = Environment.ProcessPath!;
        var start = new ProcessStartInfo(program) { RedirectStandardInput = true, RedirectStandardOutput = true };
        // Under the dotnet host the process path is the host itself, which needs the program's
        // assembly as its first argument.
        if (Path.GetFileNameWithoutExtension(program) == "dotnet")
        {
            start.ArgumentList.Add(Environment.GetCommandLineArgs()[0]);
        }
        start.ArgumentList.Add(Option);
        return Process.Start(start)!;
    }

    static string Paint(SheetJob job)
    {
        try
        {
            PaintedSheet.Bake(job);
            return "";
        }
        catch (Exception fault)
        {
            // An answer is one line: a break in the message would pass for the answer to the next
            // job.
            return $"{job.Drawing}: {fault.Message.ReplaceLineEndings(" ")}";
        }
    }

    static void Report(SheetJob job, string answer, Action<SheetJob, string?> done) => done(job, answer.Length == 0 ? null : answer);
}
