namespace XemDataFormat;

/// <summary>Keys of the properties of raid rooms and their players.</summary>
public static class RaidMultiplayer
{
    public const string ROOM_LEVEL = "RoomLevel";
    public const string ROOM_RESULT = "RoomBattleResult";
    public const string ROOM_PLAY_TIME = "RoomPlayTime";
    public const string ROOM_LEFT_HP = "RoomLeftHp";
    public const string PLAYER_ID = "PlayerID";
    public const string PLAYER_PEERAGE = "PlayerPeerage";
    public const string PLAYER_KICKOUT = "IsPlayerKickout";

    /// <summary>A flag. A guest who sets it adds as its number for which level he is ready.</summary>
    public const string PLAYER_READY = "IsPlayerReady";
    public const string PLAYER_MUSCLEPOWER = "PlayerMusclePower";
    public const string PLAYER_WEAPONVIEW = "PlayerWeaponView";
    public const string PLAYER_COSTUMEVIEW = "PlayerCostumeView";
    public const string PLAYER_POSITION = "PlayerPosition";
    public const string PLAYER_RANK = "PlayerRank";
    public const string PLAYER_DEAL = "PlayerDeal";
    public const string PLAYER_REW_TYPE = "PlayerRewardType";
    public const string PLAYER_REW_CNT = "PlayerRewardCount";
}
