using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class ClaimExamples : IExamples
{
    public IEnumerable<Example> All =>
    [
        new(UrlApi.PassReward, new pPassRewardData { passId = (int)ePassType.Monster, level = 1, condValue = 1000 }),
    ];
}
