namespace XemDataFormat;

/// <summary>What a game hears on the line of the chat.</summary>
public interface IChatEvents : ILineEvents
{
    Task Said(ChatLine line);

    Task Fetched(ChatHistory history);
}
