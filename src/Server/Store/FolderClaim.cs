namespace SpiltInk.Server;

/// <summary>Keeps others out of a data folder: two who save there would write over each other.</summary>
public static class FolderClaim
{
    /// <summary>What Linux, macOS and Windows answer for a file that somebody else holds.</summary>
    static readonly int[] Held = [11, 35, unchecked((int)0x80070020)];

    /// <summary>Holds the folder until it is disposed. An <see cref="IOException"/> tells why it can't.</summary>
    /// <param name="folder">The folder, which is made when there is none.</param>
    /// <param name="owner">What runs there: "game" or "server".</param>
    public static IDisposable Take(string folder, string owner)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new FileStream(Path.Combine(folder, "in use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new IOException(Held.Contains(error.HResult)
                ? $"another {owner} is running with the data in {folder}"
                : $"nothing can be saved in {folder}: {error.Message}");
        }
    }
}
