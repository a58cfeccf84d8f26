namespace SpiltInk.Server;

/// <summary>What the hero fights with, and what he shows.</summary>
internal static class WornPaths
{
    const string Id = "{id}";

    public static void Add(GameApi api)
    {
        // A look that shows the worn item goes with it.
        Add(api, UrlApi.WeaponSet, OwnsWeapon, (user, id) => (user.weaponView, user.weapon) = (user.weaponView == user.weapon ? id : user.weaponView, id));
        Add(api, UrlApi.WeaponView, OwnsWeapon, (user, id) => user.weaponView = id);
        Add(api, UrlApi.CostumeSet, OwnsCostume, (user, id) => (user.costumeView, user.costume) = (user.costumeView == user.costume ? id : user.costumeView, id));
        Add(api, UrlApi.CostumeView, OwnsCostume, (user, id) => user.costumeView = id);
        Add(api, UrlApi.SkinChange, (player, id) => player.playSkin.datas.ContainsKey(id), (user, id) => user.skin = id);
    }

    static void Add(GameApi api, string path, Func<PlayerState, int, bool> owns, Action<cPlay, int> wear) =>
        api.Again<pEquipSetViewDataReturn>(path + Id, (call, _) =>
        {
            Refusal.Unless(owns(call.Player, call.Id()), "not owned");
            wear(call.Player.playUser, call.Id());
            return new pEquipSetViewDataReturn { id = call.Id() };
        });

    static bool OwnsWeapon(PlayerState player, int id) => player.playWeapon.datas.GetValueOrDefault(id) is { have: true };

    static bool OwnsCostume(PlayerState player, int id) => player.playCostume.datas.GetValueOrDefault(id) is { have: true };
}
