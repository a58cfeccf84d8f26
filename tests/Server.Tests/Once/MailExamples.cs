using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class MailExamples : IExamples
{
    /// <summary>The player of each example has one letter.</summary>
    public IEnumerable<Example> All =>
    [
        new(UrlApi.MailGet, new pMailGetData { id = "1", aftGold = 40 }),
        new(UrlApi.MailGetAll, new pMailGetData { aftGold = 40 }),
    ];
}
