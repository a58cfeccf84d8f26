using XemDataFormat;

namespace Server.Tests;

public class WornTests
{
    const int Second = IdPreset.Weapon + 2;

    [Fact]
    public async Task HeroWearsWhatHeOwns()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(Wear(player, Second)));
        server.Server.Change(state => state.playWeapon.datas[Second] = new cWeaponPlaySub { weaponId = Second, have = true });

        Assert.Equal(Second, (await Wear(player, Second)).id);
        Assert.Equal((Second, Second - 1), ((await player.Get<dPlayData>(UrlApi.Play)).playUser!.weapon, (await player.Get<dPlayData>(UrlApi.Play)).playUser!.weaponView));
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Post<jBody>(UrlApi.WeaponSet + "99999999999", new jBody(""))));
    }

    static Task<pEquipSetViewDataReturn> Wear(GameClient player, int weapon) =>
        player.Post<pEquipSetViewDataReturn>($"{UrlApi.WeaponSet}{weapon}", new pEquipSetViewDataReturn { id = weapon });
}
