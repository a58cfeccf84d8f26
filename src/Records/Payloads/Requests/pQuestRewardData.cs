using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>Claims the rewards of quests, one element of each array for a quest.</summary>
public class pQuestRewardData : pGetGoodsData
{
    [JsonPropertyOrder(-1)]
    public eQuestType questType;

    [JsonPropertyOrder(-1)]
    public int[] ids = [];

    [JsonPropertyOrder(-1)]
    public int[] befLevels = [];

    [JsonPropertyOrder(-1)]
    public int[] aftLevels = [];

    [JsonPropertyOrder(-1)]
    public int[] befValues = [];

    [JsonPropertyOrder(-1)]
    public int[] aftValues = [];

    [JsonPropertyOrder(-1)]
    public eQuestRes[] befConds = [];

    [JsonPropertyOrder(-1)]
    public eQuestRes[] aftConds = [];
}
