namespace XemDataFormat;

/// <summary>The length that a compressed reply will have in the end, for progress bars: the usual header can't tell it.</summary>
public static class FullLength
{
    public const string Header = "Full-Length";
}
