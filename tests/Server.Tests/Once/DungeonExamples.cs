using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class DungeonExamples : IExamples
{
    public IEnumerable<Example> All =>
    [
        new(UrlApi.TowerClear, Run(diff: 25)),
        new(UrlApi.TowerFail, Run(diff: 25, isClear: false)),
        new(UrlApi.GoldDgClear, Run(diff: 6)),
        new(UrlApi.GoldDgFail, Run(diff: 6, isClear: false)),
        new(UrlApi.DiaDgClear, Run(diff: 5, isClear: false)),
        new(UrlApi.EquipDgClear, Run(diff: 5, isClear: false)),
        new(UrlApi.SoulDgClear, new pDgJoinFinishData { isSkip = true, diff = 2, partyPreset = 1 }),
        new(UrlApi.SoulDgFail, Run(diff: 3, isClear: false)),
        new(UrlApi.ProteinDgClear, Run(diff: 4, isClear: false)),
        new(UrlApi.RelicDgClear, Run(diff: 2)),
        new(UrlApi.RelicDgFail, Run(diff: 2, isClear: false)),
    ];

    static pDgJoinFinishData Run(int diff, bool isClear = true) =>
        new() { diff = diff, isClear = isClear, partyPreset = 1, stage = 7, rate = 400000, aftGold = 5000, aftGoldUsed = 10 };
}
