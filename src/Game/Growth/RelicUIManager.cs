namespace SpiltInk;

/// <summary>Relics.</summary>
public class RelicUIManager : Singleton<RelicUIManager>
{
    public void Init()
    {
    }

    public void SetRelicItem()
    {
    }

    public void SetBadge()
    {
    }

    public void OnBadge()
    {
    }

    public void FlagUpdateRelic(bool bnewrelic)
    {
    }

    public void UpdateRelicUIItem()
    {
    }

}
