namespace XemDataFormat;

/// <summary>The game's ids in the chat.</summary>
public static class ChatIds
{
    public const string Project = "5c1b7f0e-93d4-4a62-8e0b-2f6d71c4a958";
    public const string ChannelStage = "0a4e61d7-28bf-4c95-b1f3-7e905d2c86aa";
    public const string ChannelPve = "e73c05b9-6f1a-4d28-9c47-18ab3fd260e5";
    public const string ChannelStageEn = "41f8d2a6-b05e-4937-a6d1-c9e2740b5f13";
    public const string ChannelStageKo = "96d0ae3b-7c42-4f18-85e9-3b1f6ca7d204";
    public const string ChannelStageJa = "b82f574c-e1d9-4063-92ba-04d7e8f1396c";
    public const string ChannelStageCn = "2de96b10-4a87-4b5f-bf3c-5a60c18e7d92";

    /// <summary>Member id of those who run the server.</summary>
    public const string Operator = "f50c8a34-d7e6-4129-a08b-6c3e92b1f47d";

    /// <summary>The channels beside the raid lobby's; a player is in one of them at a time.</summary>
    public static readonly string[] StageChannels = [ChannelStage, ChannelStageEn, ChannelStageKo, ChannelStageJa, ChannelStageCn];

    public static bool IsChannel(string id) => id == ChannelPve || StageChannels.Contains(id);
}
