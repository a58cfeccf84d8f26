using XemDataFormat;

namespace Server.Tests;

internal static class Refusals
{
    /// <summary>Expects the server to refuse and gives its code.</summary>
    public static async Task<eErrorCode> CodeOf(Task request) => (await Assert.ThrowsAsync<RefusedException>(() => request)).Error.code;
}
