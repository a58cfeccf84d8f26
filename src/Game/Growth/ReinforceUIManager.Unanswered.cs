namespace SpiltInk;

/// <summary>
/// Levels that are paid for and that the server hasn't confirmed. A lost request, a lost reply, or a game that ends in
/// between must cost neither gold nor levels: they are kept on the device and sent again. The server counts each level once.
/// </summary>
public partial class ReinforceUIManager
{
    readonly List<pSkillReinData> unanswered = [];

    /// <summary>Those of them for which no answer will come any more.</summary>
    readonly List<pSkillReinData> lost = [];

    /// <summary>The server may lack levels that it was told of.</summary>
    public bool HasLostLevels => lost.Count > 0;

    static string SaveKey => $"training {DataHandler.PlayData.playerID}";

    /// <summary>Tells the server again what it may not have heard. Whatever builds on those levels comes after it.</summary>
    public void SendLostLevels()
    {
        pSkillReinData[] again = [.. lost];
        lost.Clear();
        Array.ForEach(again, SendLevels);
    }

    /// <summary>Keeps new levels, also of a hold that goes on, until they are answered, together with earlier ones of the skill that got lost.</summary>
    public void Keep(pSkillReinData levels)
    {
        foreach (var earlier in lost.FindAll(earlier => earlier.id == levels.id))
        {
            levels.befLevel = Math.Min(levels.befLevel, earlier.befLevel);
            levels.goldUsed += earlier.goldUsed;
            lost.Remove(earlier);
            unanswered.Remove(earlier);
        }
        if (!unanswered.Contains(levels))
        {
            unanswered.Add(levels);
        }
        SaveUnanswered();
    }

    /// <summary>Takes up what an earlier run left: its gold is spent, so the hero has the levels.</summary>
    void RestoreLevels()
    {
        if (RecordJson.Read<pSkillReinData[]>(Storage.Saves.Get(SaveKey, "[]")) is not { Length: > 0 } kept)
        {
            return;
        }
        foreach (var levels in kept)
        {
            DataHandler.LevelUpSkill(levels.id, Math.Max(levels.aftLevel, DataHandler.GetReinLevel(levels.id)));
        }
        TakeOverSkills();
        unanswered.AddRange(kept);
        lost.AddRange(kept);
        SendLostLevels();
    }

    void SendLevels(pSkillReinData levels)
    {
        (levels.aftGold, levels.aftGoldUsed) = (DataHandler.Gold, DataHandler.GoldUsed);
        Post<pSkillReinReturn, pSkillReinData>(UrlApi.SkillRein, levels, ActionSkillRein1, ActionSkillRein1Fail);
    }

    /// <summary>The level that a confirmed one has become by what was trained since.</summary>
    int WithLaterLevels(int skill, int confirmed) =>
        unanswered.Where(later => later.id == skill).Select(later => later.aftLevel).Append(confirmed).Max();

    void Forget(pSkillReinData levels)
    {
        unanswered.Remove(levels);
        SaveUnanswered();
    }

    void SaveUnanswered() => Storage.Saves.Set(SaveKey, RecordJson.WriteText(unanswered.ToArray()));
}
