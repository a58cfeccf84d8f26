namespace SpiltInk.Tests;

public sealed class ChatTextTests : HubTest
{
    const int Baron = IdPreset.Peerage + 1;

    public ChatTextTests()
    {
        DataHandler.Peerages = [new dPeerage { id = Baron, name = "Baron" }];
        Index(DataHandler.PeerageIds, [Baron]);
    }

    [Theory]
    [InlineData(30, true, "#D74C4CFF")]
    [InlineData(29, true, "#D259E6FF")]
    [InlineData(10, false, "#31620AFF")]
    [InlineData(9, false, "#1D1D1DFF")]
    [InlineData(-202000, true, "#EDEDEDFF")]
    public void NamesWearTheColourOfTheirRank(int level, bool dark, string color) =>
        Assert.Equal(color, Global.GetChatColor(IdPreset.Peerage + level, dark));

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    [InlineData(9999, true)]
    [InlineData(10000, false)]
    public void OnlyTheFirstRanksAreTold(int rank, bool told)
    {
        Assert.Equal(told, Global.GetChatMessage("hi", "u1", "Ann", Baron, rank, true).Contains($"[{rank}]", StringComparison.Ordinal));
        Assert.Equal(told, Global.GetChatPromoted("Ann", Baron, rank, false).Contains($"[{rank}]", StringComparison.Ordinal));
    }

    [Fact]
    public void PlayersWordsHaveNoPowerOverTheLine()
    {
        var line = Global.GetChatMessage("<color=#FF0000>look", "u<1>", "<b>Ann", Baron, 0, true);
        var own = Global.GetChatMessage("look", "u1", "Ann", Baron, 0, true);
        Assert.Equal(own.Count(letter => letter == '<'), line.Count(letter => letter == '<'));
        Assert.Contains("0#u〈1〉#〈b〉Ann#〈color=#FF0000〉look", line, StringComparison.Ordinal);

        var room = Global.GetChatPromotePve("<x>", "u1", "Ann", Baron, 3, 2, 1, true);
        Assert.Contains("1#u1#Ann#〈x〉", room, StringComparison.Ordinal);
    }

    [Fact]
    public void PreviewsAreCut()
    {
        var line = Global.GetChatMessageSmall(new string('a', 80), "u1", "Ann", Baron, 0);
        Assert.Equal(53, line.Length);
        Assert.EndsWith("...", line, StringComparison.Ordinal);
    }
}
