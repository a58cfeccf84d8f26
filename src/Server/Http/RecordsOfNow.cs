using System.Collections.Concurrent;
using System.Reflection;

namespace SpiltInk.Server;

/// <summary>Gives every reply the player's records as they are at this moment: the game takes them over whole.</summary>
internal static class RecordsOfNow
{
    /// <summary>For each kind of reply the fields that it shares with the state which the game loads.</summary>
    static readonly ConcurrentDictionary<Type, (FieldInfo From, FieldInfo To)[]> Shared = [];

    /// <summary>The reply with each record that it has a field for; a reply that is such a record itself is replaced.</summary>
    public static object Add(object reply, PlayerState player)
    {
        switch (reply)
        {
            case cPlayGoods: return player.playCurrency;
            case cPlay: return player.playUser;
        }

        var shared = Shared.GetOrAdd(reply.GetType(), FindShared);
        if (shared.Length > 0)
        {
            var now = player.ForGame();
            Array.ForEach(shared, field => field.To.SetValue(reply, field.From.GetValue(now)));
        }

        return reply;
    }

    static (FieldInfo From, FieldInfo To)[] FindShared(Type reply) =>
    [
        .. from to in reply.GetFields()
           let @from = typeof(dPlayData).GetField(to.Name)
           where @from?.FieldType == to.FieldType && !to.IsStatic
           select (@from, to),
    ];
}
