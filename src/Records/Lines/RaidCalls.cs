namespace XemDataFormat;

/// <summary>Names of the calls between the games in a raid room. All but the last two are the host's.</summary>
public static class RaidCalls
{
    public const string SetRoomRemainTime = nameof(SetRoomRemainTime);
    public const string SetBattleBoss = nameof(SetBattleBoss);
    public const string SetBattleReady = nameof(SetBattleReady);
    public const string SetBattleStart = nameof(SetBattleStart);
    public const string SetBattleResult = nameof(SetBattleResult);
    public const string SetGoods = nameof(SetGoods);
    public const string LoadRaidPlayData = nameof(LoadRaidPlayData);

    /// <summary>Takes a player's message. It arrives with his id and name, his rank's id, and his place by battle power.</summary>
    public const string SetRoomChatC = nameof(SetRoomChatC);

    /// <summary>The server tells that the host has called for help: his name, his rank's id, and his place by battle power.</summary>
    public const string SetRoomPromotedC = nameof(SetRoomPromotedC);
}
