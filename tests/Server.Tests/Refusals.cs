using XemDataFormat;

namespace Server.Tests;

internal static class Refusals
{
    /// <summary>Expects the server to refuse and gives its code.</summary>
    public static async Task<eErrorCode> CodeOf(Task request) => (await Assert.ThrowsAsync<RefusedException>(() => request)).Error.code;

    /// <summary>The code with which the server refuses, or NONE.</summary>
    public static async Task<eErrorCode> Outcome(Task request)
    {
        try
        {
            await request;
            return eErrorCode.NONE;
        }
        catch (RefusedException refused)
        {
            return refused.Error.code;
        }
    }
}
