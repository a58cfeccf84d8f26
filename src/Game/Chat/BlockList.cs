namespace SpiltInk;

/// <summary>The list of blocked players.</summary>
public class BlockList : CardList<BlockUser, ChatBlockItem>
{
    protected override IReadOnlyList<BlockUser> Rows => ChatManager.Instance.BlockedUsers;

    protected override void Fill(ChatBlockItem card, int index, BlockUser row) => card.Show(row);
}
