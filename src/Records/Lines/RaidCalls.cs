namespace XemDataFormat;

/// <summary>Names of the calls between the games in a raid room. All but the chat's are the host's.</summary>
public static class RaidCalls
{
    public const string SetRoomRemainTime = nameof(SetRoomRemainTime);
    public const string SetBattleBoss = nameof(SetBattleBoss);
    public const string SetBattleReady = nameof(SetBattleReady);
    public const string SetBattleStart = nameof(SetBattleStart);
    public const string SetBattleResult = nameof(SetBattleResult);
    public const string SetGoods = nameof(SetGoods);
    public const string LoadRaidPlayData = nameof(LoadRaidPlayData);

    /// <summary>Takes message, id and name, then rank's id and place in the ranking. The server fills in id and name.</summary>
    public const string SetRoomChatC = nameof(SetRoomChatC);
    public const string SetRoomPromotedC = nameof(SetRoomPromotedC);
}
