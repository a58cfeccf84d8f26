namespace XemDataFormat;

/// <summary>One text of the game: its key, its wording in the order of <see cref="TextSheets.Languages"/>, and where it stands.</summary>
public sealed record TextEntry(string Key, IReadOnlyList<string> Wordings, string Place);
