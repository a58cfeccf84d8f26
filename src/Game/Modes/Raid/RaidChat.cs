namespace SpiltInk;

/// <summary>A chat beside the raid, small or large: the channel of all raids, and in a room also the room's own.</summary>
public class RaidChat : Component
{
    [Scene] readonly ChatLog logRaid = null!;
    [Scene(Optional = true)] readonly ChatLog? logRoom = null;
    [Scene(Optional = true)] readonly SceneObject? goRoomTab = null;
    [Scene(Optional = true)] readonly SceneObject? goRaidTab = null;

    /// <summary>Opens the chat again once it is closed; without it the chat always stays open.</summary>
    [Scene(Optional = true)] readonly SceneObject? goOpen = null;
    [Scene] readonly SceneObject goPanel = null!;
    [Scene] readonly SceneObject goLarger = null!;
    [Scene] readonly SceneObject goSmaller = null!;
    [Scene] readonly InputField input = null!;

    /// <summary>Heights of the panel.</summary>
    public float Small { get; set; } = 350;

    public float Large { get; set; } = 850;

    /// <summary>What is written goes to the room alone.</summary>
    public bool IsRoom => logRoom is { Object.ActiveSelf: true };

    public void AppendRaid(string line) => logRaid.Append(line);

    public void AppendRoom(string line) => logRoom?.Append(line);

    /// <summary>The player has come into a room.</summary>
    public void Enter()
    {
        logRoom?.Clear();
        AppendRoom(LocalizationText.GetText("chat_joinme"));
        ShowTab(isRoom: true);
        Resize(isLarge: false);
        Open(true);
    }

    public void BtnRaid() => Turn(isRoom: false);

    public void BtnRoom() => Turn(isRoom: true);

    public void BtnLarger() => Resize(isLarge: true);

    public void BtnSmaller() => Resize(isLarge: false);

    public void BtnOpen() => Open(true);

    public void BtnClose() => Open(false);

    /// <summary>Sends what the player wrote. What can't be sent now stays in the field.</summary>
    public void BtnSend()
    {
        if (input.Value.Length > 0 && PveManager.Instance.Say(input.Value, IsRoom))
        {
            input.Value = "";
        }
    }

    /// <summary>Whoever sent with Enter goes on writing.</summary>
    public void Submit()
    {
        BtnSend();
        if (input.Value.Length == 0)
        {
            input.Focus();
        }
    }

    /// <summary>Makes a large chat small, or closes a small one; false when there is nothing to do.</summary>
    public bool StepBack()
    {
        if (goSmaller.ActiveSelf)
        {
            BtnSmaller();
            return true;
        }
        if (goOpen is { ActiveSelf: false })
        {
            BtnClose();
            return true;
        }
        return false;
    }

    void Turn(bool isRoom)
    {
        ShowTab(isRoom);
        input.Value = "";
    }

    void ShowTab(bool isRoom)
    {
        logRaid.Object.SetActive(!isRoom);
        goRaidTab?.SetActive(!isRoom);
        logRoom?.Object.SetActive(isRoom);
        goRoomTab?.SetActive(isRoom);
    }

    void Resize(bool isLarge)
    {
        goLarger.SetActive(!isLarge);
        goSmaller.SetActive(isLarge);
        goPanel.Rect!.Size = goPanel.Rect.Size with { Y = isLarge ? Large : Small };
    }

    void Open(bool isOpen)
    {
        goPanel.SetActive(isOpen);
        goOpen?.SetActive(!isOpen);
    }
}
