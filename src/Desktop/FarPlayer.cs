using System.Collections;
using Inkwell;
using SpiltInk.Server;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Takes the player far along the road, for pictures of the later game.</summary>
static class FarPlayer
{
    /// <summary>Where every mode is open.</summary>
    public static readonly RoadPoint Usual = new(7, 12);

    /// <summary>The server that does so. Without one the player stays as he is: he may be on somebody else's server, or somebody's own.</summary>
    public static GameServer? Server { get; set; }

    /// <summary>Has the server take him there, and loads him anew. What an earlier picture has won or spent is forgotten.</summary>
    public static IEnumerator Take(RoadPoint point)
    {
        if (Server == null)
        {
            yield break;
        }
        Server.TakeTo(point, DataHandler.PlayData.playerID);
        var isLoaded = false;
        SvConnectManager.Instance.RequestSvGet<dPlayData>(
            true, 0, UrlApi.GetUrl(UrlApi.Play), Load, _ => isLoaded = true, bdatasave: false, blogin: true);
        yield return new WaitUntil(() => isLoaded);

        void Load(dPlayData player)
        {
            BuffManager.Instance.ResetAll();
            foreach (var step in DataHandler.PlayerSteps(player))
            {
                step();
            }
            isLoaded = true;
        }
    }
}
