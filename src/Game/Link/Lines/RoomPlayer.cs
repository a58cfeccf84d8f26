namespace SpiltInk;

/// <summary>A player on the line of the rooms, and what he says of himself.</summary>
public sealed class RoomPlayer
{
    /// <summary>The number of whoever opened the room.</summary>
    public const int HostActor = 1;

    /// <summary>His number in the room; 0 outside.</summary>
    public int Actor { get; private set; }

    public string Name { get; private set; } = "";

    public RoomProperties Properties { get; private set; } = new();

    public bool IsHost => Actor == HostActor;

    internal RoomPlayer Enter(RoomMember member)
    {
        (Actor, Name, Properties) = (member.actor, member.name, new RoomProperties(member.properties));
        return this;
    }

    internal void Leave() => Actor = 0;
}
