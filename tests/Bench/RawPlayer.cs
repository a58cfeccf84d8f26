using System.Globalization;
using System.Net.Sockets;
using System.Text;
using Server.Tests;
using XemDataFormat;

namespace Bench;

/// <summary>Sends what a playing game sends, over a bare connection: its own work must not hide the server's.</summary>
internal sealed class RawPlayer(string address, string device, string token, dPlayData play) : IDisposable
{
    readonly byte[] buffer = new byte[64 * 1024];
    readonly Uri place = new(address);
    TcpClient? connection;
    int sent;

    /// <summary>Makes a player of one who has logged in.</summary>
    public static async Task<RawPlayer> Of(GameClient client, string address, string device) =>
        new(address, device, client.Token, await client.Get<dPlayData>(UrlApi.Play));

    /// <summary>Sends the next request and waits for its answer.</summary>
    public async Task Ask()
    {
        connection ??= new TcpClient(place.Host, place.Port) { NoDelay = true };
        var (path, body) = Next();
        var json = RecordJson.Write(body);
        var head = $"POST {path} HTTP/1.1\r\nHost: x\r\nContent-Type: application/json\r\nContent-Length: {json.Length}\r\nOS-Type: Google\r\nGame-Version: 109\r\n"
            + $"Device-ID: {device}\r\nAccess-Token: {token}\r\n{RequestKey.Header}: {RequestKey.New()}\r\n\r\n";
        var stream = connection.GetStream();
        await stream.WriteAsync((byte[])[.. Encoding.ASCII.GetBytes(head), .. json]);
        await ReadReply(stream);
    }

    public void Dispose() => connection?.Dispose();

    /// <summary>Gold and levels come often, the whole save seldom.</summary>
    (string Path, object Body) Next()
    {
        play.playCurrency!.gold = ++sent;
        return (sent % 8) switch
        {
            0 => (UrlApi.SaveData, new pSaveData
            {
                playUser = play.playUser,
                playCurrency = play.playCurrency,
                playRecordDaily = play.playRecordDaily,
                playRecordWeekly = play.playRecordWeekly,
                playRecordTotal = play.playRecordTotal,
            }),
            1 or 3 or 5 => (UrlApi.StageSave, new pStageClearData { area = 1, stage = 1, clearArea = 1, gold = sent }),
            _ => (UrlApi.SkillRein, new pSkillReinData { id = IdPreset.Skill_CharAtk, befLevel = 1, aftLevel = 1, aftGold = sent }),
        };
    }

    async Task ReadReply(NetworkStream stream)
    {
        var (length, end) = (0, -1);
        while (end < 0 || length < end)
        {
            var count = await stream.ReadAsync(buffer.AsMemory(length));
            if (count == 0)
            {
                throw new IOException("the server has hung up");
            }

            length += count;
            end = end < 0 ? EndOf(Encoding.ASCII.GetString(buffer, 0, length)) : end;
        }
    }

    /// <summary>Where a reply ends whose head is here; -1 when it isn't yet.</summary>
    static int EndOf(string text)
    {
        const string Length = "Content-Length: ";
        var head = text.IndexOf("\r\n\r\n", StringComparison.Ordinal);
        if (head < 0)
        {
            return -1;
        }

        if (!text.StartsWith("HTTP/1.1 200", StringComparison.Ordinal))
        {
            throw new IOException(text);
        }

        var length = text.IndexOf(Length, StringComparison.Ordinal) + Length.Length;
        return head + 4 + int.Parse(text.AsSpan(length, text.IndexOf('\r', length) - length), CultureInfo.InvariantCulture);
    }
}
