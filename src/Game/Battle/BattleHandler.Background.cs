namespace SpiltInk;

/// <summary>The battle's background: three strips that repeat to the right, and scroll on when a wave is beaten.</summary>
public partial class BattleHandler
{
    const float BeltLength = 10;

    /// <summary>One repeat of the three strips; the scrolling starts over when it has passed.</summary>
    const float BeltWrap = 45.4f;

    static readonly Vector3 backgroundRest = new(0, 20, 0);

    [Scene] readonly SceneObject trfBG = null!;
    [Scene] readonly SpriteRenderer[] sprBgs1 = [];
    [Scene] readonly SpriteRenderer[] sprBgs2 = [];
    [Scene] readonly SpriteRenderer[] sprBgs3 = [];

    /// <summary>The background on screen, and the one asked for last.</summary>
    int iBg = -1;
    int iBgWanted = -1;
    AssetHandle<BackgroundSTO>? obj;
    AssetHandle<BackgroundSTO>? loading;

    /// <summary>The middle of what the battle stands before.</summary>
    public Sprite? Place => obj?.Result?.mid;

    public void ChangeBackground(int key)
    {
        if (key == iBgWanted || DataHandler.GetBgSTO(key) is not { Length: > 0 } address)
        {
            return;
        }
        iBgWanted = key;
        loading?.Release();
        loading = key == iBg ? null : Assets.Load<BackgroundSTO>(address, handle => ShowBackground(key, handle));
    }

    /// <summary>Scrolls on by one strip.</summary>
    public void PlayWholeBGBeltAction() =>
        new Sequence(this).Append(trfBG.MoveLocalX(trfBG.LocalPosition.X - BeltLength, 0.3f)).Call(CheckWholeBackgroundXPos);

    public void PlayWholeBgReset() => trfBG.LocalPosition = backgroundRest;

    protected override void Destroyed()
    {
        obj?.Release();
        loading?.Release();
    }

    void CheckWholeBackgroundXPos()
    {
        if (trfBG.LocalPosition.X <= -BeltWrap)
        {
            trfBG.LocalPosition = backgroundRest with { X = trfBG.LocalPosition.X + BeltWrap };
        }
    }

    void ShowBackground(int key, AssetHandle<BackgroundSTO> handle)
    {
        loading = null;
        if (handle.Result is not { } strips)
        {
            iBgWanted = iBg;
            return;
        }
        obj?.Release();
        obj = handle;
        iBg = key;
        Show(sprBgs1, strips.left);
        Show(sprBgs2, strips.mid);
        Show(sprBgs3, strips.right);
        SingleManager.Instance.UnloadResourcesCount();
    }

    static void Show(SpriteRenderer[] strips, Sprite? sprite)
    {
        foreach (var strip in strips)
        {
            strip.Sprite = sprite;
        }
    }
}
