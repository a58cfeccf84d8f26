namespace XemDataFormat;

/// <summary>What a game sends on the line of the chat.</summary>
public interface IChatCommands
{
    Task Subscribe(string channel);

    Task Unsubscribe(string channel);

    /// <summary>Says something in a channel. Ends once everybody there was told; faster ones wait their turn.</summary>
    Task Say(string channel, string text);

    Task Fetch(ChatQuery query);

    Task Ask(int question);
}
