namespace SpiltInk;

/// <summary>Named ways into a guest's account.</summary>
public sealed partial class DesktopPlatform
{
    public void CreateLink(SignInKind kind) => AccountBox.Open(
        "service_link",
        (name, password, isRepeated) =>
        {
            if (!isRepeated)
            {
                AccountBox.AskForRepeat("service_repeat");
                return;
            }
            var way = SignInMemory.Named(kind, name, password);
            SendWay<LinkList>(
                PlatformApi.Link,
                way,
                list =>
                {
                    AccountBox.Close();
                    TakeLinks(list);
                    memory.Keep(way);
                    memory.Last = kind;
                    listener.onCreateLinkingSuccess();
                },
                error =>
                {
                    AccountBox.Close();
                    listener.onCreateLinkingFailure(error);
                });
        },
        listener.onCreateLinkingCancel);

    /// <summary>The device gets a way in of its own first: the account must not be lost with its name, nor with an answer.</summary>
    public void DeleteLink(SignInKind kind)
    {
        var guest = SignInMemory.DrawGuest();
        Send<LinkList>(
            PlatformApi.Link,
            guest,
            _ =>
            {
                memory.Keep(guest);
                memory.Last = memory.Last == kind ? SignInKind.Guest : memory.Last;
                Unlink(kind);
            },
            listener.onDeleteLinkingFailure);
    }

    void Unlink(SignInKind kind) => Send<LinkList>(
        PlatformApi.Unlink,
        new SignIn { kind = kind },
        list =>
        {
            TakeLinks(list);
            memory.Forget(way => way.kind == kind);
            listener.onDeleteLinkingSuccess();
        },
        listener.onDeleteLinkingFailure);

    void ReadLinks() => Send<LinkList>(PlatformApi.Links, null, TakeLinks, _ => { });

    void TakeLinks(LinkList list) => Links = [.. list.links.Select(link => link.kind).Distinct()];
}
