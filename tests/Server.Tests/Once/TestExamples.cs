using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class TestExamples : IExamples
{
    public IEnumerable<Example> All => TestPaths.Kinds.Select(kind => new Example(UrlApi.TestOf(kind) + "{amount:long}", Part: "250"));
}
