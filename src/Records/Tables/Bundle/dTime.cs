/*
 * Keeps the server time as a date and as text, and converts between the two on request.
 */
namespace XemDataFormat;

/// <summary>The server's clock.</summary>
public class dTime : SerializationBase
{
    public DateTime serverTime;
    public string? time;

    public override void SerializeString() => time = Twin.Write(serverTime);

    public override void DeserializeString() => Twin.ReadDate(ref time, ref serverTime, this);
}
