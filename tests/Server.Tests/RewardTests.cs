using SpiltInk.Server;
using XemDataFormat;
using static XemDataFormat.eGoods;

namespace Server.Tests;

public class RewardTests
{
    const eGoods Weapon = (eGoods)(IdPreset.Weapon + 4);
    const eGoods Comrade = (eGoods)(IdPreset.Comrade + 14);
    const eGoods Skin2 = (eGoods)(IdPreset.Skin + 2);

    /// <summary>The first copy is the item, further ones are spare, and those of companions become soul stones.</summary>
    [Fact]
    public async Task RewardsReachWhateverTheyName()
    {
        await using var server = new TestServer();
        await Play(server, call =>
        {
            var player = call.Player;
            dItemCount[] rewards =
            [
                new(Gold, 7), new(GoldRate, 7), new(Dia, 5), new(DiaP, 6), new(Ring, 2), new(AdsB, 1),
                new(Weapon, 2), new((eGoods)(IdPreset.Costume + 4), 1), new((eGoods)(IdPreset.Relic + 1), 3), new(Comrade, 1), new(Skin2, 1),
            ];
            var items = Rewards.Give(call, rewards, times: 2);

            var (wallet, relic) = (call.Wallet, player.playRelic.datas[IdPreset.Relic + 1]);
            Assert.Equal((100, 10, 12, 4), (wallet.gold, wallet.diaFree, wallet.diaPaid, wallet.ring));
            Assert.Equal((false, true, false), (player.playUser.adA, player.playUser.adB, player.playUser.ad));
            Assert.Equal((true, 3), Held(player.playWeapon.datas[(int)Weapon]));
            Assert.Equal((true, 1), Held(player.playCostume.datas[IdPreset.Costume + 4]));
            Assert.Equal((true, 6), Held(relic));
            Assert.Equal((true, 1, 20), (player.playComrade.datas[(int)Comrade].have, player.playComrade.datas[(int)Comrade].level, wallet.soulStone));
            Assert.True(player.playSkin.datas.ContainsKey((int)Skin2));
            Assert.Equal([4, 2, 6, 2, 2], items.Select(item => item.rewardValue));

            Rewards.Give(call, Comrade, 2, soulFactor: 3);
            Assert.Equal(140, wallet.soulStone);
            Assert.Throws<ArgumentOutOfRangeException>(() => Rewards.Give(call, (eGoods)(IdPreset.Weapon + 999), 1));
        });
    }

    [Theory]
    [InlineData(Dia, 30, 0, 20, true)]
    [InlineData(DiaP, 45, 0, 5, true)]
    [InlineData(Dia, 51, 30, 20, false)]
    [InlineData(Gold, 100, 30, 20, true)]
    [InlineData(Gold, 101, 30, 20, false)]
    [InlineData(Ring, 1, 30, 20, false)]
    [InlineData(Dia, -1, 30, 20, false)]
    public async Task ChargesTakeFreeDiamondsFirstAndNothingThatIsNotThere(eGoods kind, int price, int free, int paid, bool isPaid)
    {
        await using var server = new TestServer();
        await Play(server, call =>
        {
            (call.Wallet.diaFree, call.Wallet.diaPaid) = (30, 20);
            var refusal = Record.Exception(() => Goods.Charge(call.Wallet, kind, price));
            Assert.Equal(isPaid ? null : eErrorCode.NOT_ENOUGH_CURRENCY, (refusal as Refusal)?.Code);
            Assert.Equal((free, paid), (call.Wallet.diaFree, call.Wallet.diaPaid));
            Assert.Equal(100, call.Wallet.gold + call.Wallet.goldUsed);
        });
    }

    static (bool, int) Held(GearPlaySub item) => (item.have, item.count);

    static async Task Play(TestServer server, Action<PlayerCall> play)
    {
        using var work = await server.Server.Database.Begin();
        play(new PlayerCall(server.Server, work, server.Now, new Caller("G1"), NewPlayer.Make(server.Server.Tables, server.Options, server.Now)));
    }
}
