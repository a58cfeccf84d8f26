namespace XemDataFormat;

/// <summary>The player whom a game's own server has, and how he gets in: by a name, or as a guest with the token.</summary>
public sealed record OwnPlayer(string Name, int Area, int Stage, SignInKind Kind, string Token);
