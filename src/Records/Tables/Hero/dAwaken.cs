/*
 * Describes awakening steps, with the effect's value held as a number and as text. SerializeString
 * and DeserializeString move that value between the two forms, and LocalDatas makes five sample
 * steps.
 */
namespace XemDataFormat;

/// <summary>An awakening step: the muscle total it asks for and the effect it grants.</summary>
public class dAwaken : SerializationBase
{
    public int id;
    public string name = "";
    public string path = "";
    public eEffectType abilityId;
    public BigInteger abilityValue;
    public string? _abilityValue;
    public int muscleValue;
    public int openArea;
    public int openStage;

    public override void SerializeString() => _abilityValue = Twin.Write(abilityValue);

    public override void DeserializeString() => abilityValue = Twin.ReadBig(ref _abilityValue, this);

    /// <summary>
    /// The muscle total is 1 for the first step, where 500 * (n - 1) would give 0, then 500, 1000,
    /// 1500 and 2000.
    /// </summary>
    public static dAwaken[] LocalDatas() =>
        [.. Enumerable.Range(1, 5).Select(n => new dAwaken
        {
            id = IdPreset.Awaken + n,
            name = $"awaken{n}",
            path = $"{IdPreset.Awaken + n}",
            abilityId = eEffectType.FinalAtk,
            abilityValue = 1000000 * n,
            muscleValue = n == 1 ? 1 : 500 * (n - 1),
            openArea = 2 * n,
        })];
}
