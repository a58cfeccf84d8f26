namespace XemDataFormat;

/// <summary>A stage with its monsters, their hit points and drops.</summary>
public class dStage : SerializationBase
{
    public int area;
    public int stage;
    public int monsterNormal;
    public int monsterBoss;
    public BigInteger hpNormal;
    public string? _hpNormal;
    public BigInteger hpBoss;
    public string? _hpBoss;
    public dStageReward[] rewardsNormal = [];
    public dStageReward[] rewardsBoss = [];

    public override void SerializeString()
    {
        _hpNormal = Twin.Write(hpNormal);
        _hpBoss = Twin.Write(hpBoss);
    }

    public override void DeserializeString()
    {
        hpNormal = Twin.ReadBig(ref _hpNormal, this);
        hpBoss = Twin.ReadBig(ref _hpBoss, this);
    }

    /// <summary>Two areas of ten stages with random monsters; normal ones have odd ids, bosses even ones.</summary>
    public static dStage[] LocalDatas()
    {
        var stages = new dStage[20];
        long hpNormal = 40;
        long hpBoss = 200;
        for (var i = 0; i < stages.Length; i++)
        {
            var stage = i % 10 + 1;
            stages[i] = new dStage
            {
                area = i / 10 + 1,
                stage = stage,
                monsterNormal = Random.Shared.Next(700001, 700016) | 1,
                monsterBoss = (Random.Shared.Next(700001, 700016) + 1) & ~1,
                hpNormal = hpNormal,
                hpBoss = hpBoss,
                rewardsNormal = dStageReward.LocalDatas(0),
                rewardsBoss = dStageReward.LocalDatas(stage),
            };
            hpNormal = hpNormal * 12 / 10;
            hpBoss = hpBoss * 12 / 10;
        }

        return stages;
    }
}
