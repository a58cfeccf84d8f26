/*
 * Checks over requests which weapon the hero wears and which one he shows. Wear sends the choice
 * and Looks reads both values back as the game would receive them. Ownership is written straight
 * into the server's state, which must happen before a weapon can be worn.
 */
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
        Assert.Equal((Second, Second), await Looks(player));
        // Only plain digits within range pass: the cases are a number too large for an int, a
        // leading space, a trailing line break, a plus sign and a word. Ordinary integer parsing
        // would accept the middle three.
        foreach (var id in (string[])["99999999999", $"%20{Second}", $"{Second}%0A", $"+{Second}", "five"])
        {
            Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Post<jBody>(UrlApi.WeaponSet + id, new jBody(""))));
        }
    }

    [Fact]
    public async Task LookFollowsTheWornWeaponUnlessAnotherOneWasChosen()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        foreach (var weapon in new[] { Second, Second + 1 })
        {
            server.Server.Change(state => state.playWeapon.datas[weapon] = new cWeaponPlaySub { weaponId = weapon, have = true });
        }
        await Wear(player, Second);
        // Choosing a look that differs from the worn weapon separates the two, so the next change
        // of weapon leaves it alone.
        await player.Post<pEquipSetViewDataReturn>($"{UrlApi.WeaponView}{Second - 1}", new pEquipSetViewDataReturn());
        await Wear(player, Second + 1);
        Assert.Equal((Second + 1, Second - 1), await Looks(player));
    }

    static async Task<(int Worn, int Shown)> Looks(GameClient player)
    {
        var user = (await player.Get<dPlayData>(UrlApi.Play)).playUser!;
        return (user.weapon, user.weaponView);
    }

    static Task<pEquipSetViewDataReturn> Wear(GameClient player, int weapon) =>
        player.Post<pEquipSetViewDataReturn>($"{UrlApi.WeaponSet}{weapon}", new pEquipSetViewDataReturn { id = weapon });
}
