/*
 * Stages raids with company, without real players. OpenRaid replaces Service.Rooms with a
 * StagedRooms of made-up rooms and members, opens the lobby, adds two chat lines and may run one
 * more step 0.7 seconds later. Join enters the first room, and Fight builds on that: it writes the
 * outcome into the players and the room, and then sends the calls that start the battle and end
 * it. Since the steps are timed and do not wait for each other, a changed delay must still keep
 * them in this order.
 */
using Inkwell;
using XemDataFormat;
using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk.Desktop;

/// <content>Raids with company.</content>
static partial class GameScreens
{
    /// <summary>
    /// Shared by the first made-up room, the invitation in the chat and Join. If they differed,
    /// Join would ask for a room that is not in the list.
    /// </summary>
    const string RoomCode = "481516";

    static PveManager Raid => PveManager.Instance;

    static IEnumerable<GameScreen> Raids() =>
    [
        new("raid", Ground.FarRoad, 1.5f, () => OpenRaid(rooms: 7)),
        new("raid-empty", Ground.FarRoad, 1.5f, () => OpenRaid(rooms: 0)),
        new("raid-help", Ground.FarRoad, 1.5f, () => OpenRaid(rooms: 7, then: Raid.OpenHelp)),
        new("raid-rewards", Ground.FarRoad, 1.5f, () => OpenRaid(rooms: 7, then: Raid.OpenReward)),
        new("raid-room", Ground.FarRoad, 4, () => OpenRaid(rooms: 1, then: Raid.BtnCreateRoom)),
        new("raid-guest", Ground.FarRoad, 3, () => OpenRaid(rooms: 1, then: Join)),
        new("raid-boss", Ground.FarRoad, 4, () => Fight(isWon: true)),
        new("raid-fight", Ground.FarRoad, 14, () => Fight(isWon: true)),
        new("raid-won", Ground.FarRoad, 28, () => Fight(isWon: true)),
        new("raid-lost", Ground.FarRoad, 28, () => Fight(isWon: false)),
    ];

    /// <summary>Opens the lobby, and soon after it something else.</summary>
    static void OpenRaid(int rooms, Action? then = null)
    {
        // Set before the lobby opens, so that the lobby finds these rooms. With rooms = 0 the
        // range is empty and so is the list.
        Service.Rooms = new StagedRooms([.. Enumerable.Range(1, rooms).Select(Room)], [.. Talk.Skip(1).Take(3).Select(Member)]);
        Raid.OpenMain();
        Raid.AppendPveChat(Global.GetChatMessage("Who helps me with the wyrm?", "Mirabella", "Mirabella", IdPreset.Peerage + 12, 231, false));
        Raid.AppendPveChat(Global.GetChatPromotePve(RoomCode, "Inkpaw", "Inkpaw", IdPreset.Peerage + 26, 4, 3, 2, false));
        if (then != null)
        {
            // The pause gives the lobby time to open before the next step acts on it.
            Raid.CallIn(0.7f, then);
        }
    }

    /// <summary>
    /// The number counts from 1 and is also the room's level. The player count runs through 3, 4,
    /// 1, 2 for the rooms 1 to 4 and then repeats.
    /// </summary>
    static RoomEntry Room(int number) => new()
    {
        code = number == 1 ? RoomCode : $"{RandomCode(number)}",
        playerCount = 1 + (number + 1) % 4,
        properties = [RoomProperty.Of(ROOM_LEVEL, number), RoomProperty.Of(ROOM_RESULT, 0)],
    };

    /// <summary>
    /// The remainder is taken before the sum, so the code has six digits, from 100000 to 999999,
    /// and is the same on every run: room 2 gives 254062 and so 354062, room 8 gives 1016248 %
    /// 900000 = 116248 and so 216248.
    /// </summary>
    static int RandomCode(int number) => 100_000 + number * 127_031 % 900_000;

    /// <summary>
    /// Here the number is the index that Select passes, from 0. Member 1 is the one who is not
    /// ready. Weapons, costumes and places are spread by it: x is -4, -1.8 and 0.4, so that the
    /// figures do not stand in one spot.
    /// </summary>
    static RoomMember Member((string Name, int Rank, int Place, string Message) player, int number) => new()
    {
        name = player.Name,
        properties =
        [
            RoomProperty.Of(PLAYER_ID, player.Name),
            RoomProperty.Of(PLAYER_PEERAGE, IdPreset.Peerage + player.Rank),
            RoomProperty.Of(PLAYER_READY, number != 1),
            RoomProperty.Of(PLAYER_WEAPONVIEW, IdPreset.Weapon + 4 + number * 5),
            RoomProperty.Of(PLAYER_COSTUMEVIEW, IdPreset.Costume + 3 + number * 4),
            RoomProperty.Of(PLAYER_POSITION, new System.Numerics.Vector3(-4 + number * 2.2f, 15 + number, 0)),
        ],
    };

    static void Join()
    {
        // The remaining time is sent after the join, since it is meant for the room just entered.
        Raid.TryJoinRoom(RoomCode);
        Service.Rooms.Call(new RoomCall { name = RaidCalls.SetRoomRemainTime, numbers = [143] });
    }

    /// <summary>Has a host who was made up call the boss. The fight takes twenty seconds.</summary>
    static void Fight(bool isWon)
    {
        const int seconds = 20;
        OpenRaid(rooms: 1, then: Join);
        // OpenRaid joins at 0.7 seconds, so at 1.5 the room should be there; rooms.Room would be
        // null without it and the loop would throw.
        Raid.CallIn(1.5f, () =>
        {
            var rooms = Service.Rooms;
            var hp = DataHandler.RaidDiff[0].hpBoss;
            foreach (var player in rooms.Room!.Players)
            {
                // With four players, 25 percent each make up the whole of the boss, and 15 percent
                // each make 60, which agrees with the 40 percent left below. Change these numbers
                // together.
                rooms.SetPlayer(
                    player,
                    RoomProperty.Of(PLAYER_READY, true),
                    RoomProperty.Of(PLAYER_DEAL, hp * (isWon ? 25 : 15) / 100),
                    RoomProperty.Of(PLAYER_RANK, player.Actor),
                    RoomProperty.Of(PLAYER_REW_TYPE, (int)eGoods.Crystal),
                    RoomProperty.Of(PLAYER_REW_CNT, new System.Numerics.BigInteger(28)));
            }
            // The room gets its outcome before the calls, so that the battle plays towards a
            // result that is already known.
            rooms.SetRoom(RoomProperty.Of(ROOM_LEFT_HP, isWon ? 0 : hp * 40 / 100), RoomProperty.Of(ROOM_PLAY_TIME, seconds), RoomProperty.Of(ROOM_RESULT, isWon));
            rooms.Call(new RoomCall { name = RaidCalls.SetBattleBoss });
            rooms.Call(new RoomCall { name = RaidCalls.SetBattleStart });
            // The result is called 24 seconds after the opening, from 1.5 + 20 + 2.5. The pictures
            // of raid-won and raid-lost at 28 leave 4 seconds for it to appear.
            Raid.CallIn(seconds + 2.5f, () => rooms.Call(new RoomCall { name = RaidCalls.SetBattleResult }));
        });
    }
}
