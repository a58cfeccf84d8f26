namespace XemDataFormat;

/// <summary>What a game hears on every line.</summary>
public interface ILineEvents
{
    /// <summary>Answers a question, after everything that was caused by what the game sent before it.</summary>
    Task Answered(int question);
}
