using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class DrawExamples : IExamples
{
    public IEnumerable<Example> All => DrawKind.All.SelectMany(kind => kind.Paths).Select(path => new Example(path, Before: player => player.playCurrency.diaFree = 100_000));
}
