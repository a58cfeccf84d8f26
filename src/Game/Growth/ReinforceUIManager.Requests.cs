namespace SpiltInk;

/// <summary>Sends what the cards did to the server, and takes over its answers.</summary>
public partial class ReinforceUIManager
{
    /// <summary>Sends a batch of reinforcements; false when it was refused at once.</summary>
    public bool LevelUpSkill1(OstrelReinforceItem item, pSkillReinData reindata) => false;

    public bool OpenSkill(OstrelReinforceItem item, pSkillOpenData opendata) => false;
}
