/*
 * Checks what the hero wears and holds, and when shared weapon art is loaded and given back. The
 * constructor fills the weapon and costume tables with three rows each and provides the assets
 * itself. Each weapon picture carries the number of its load in its address, so Fist tells both
 * which weapon is in hand and which load it came from. Tests compare that with the load count to
 * see whether the art was kept, shared or released.
 */
namespace SpiltInk.Tests;

/// <summary>Weapon and costume n have the paths wn and cn; every load of a weapon is counted.</summary>
public class LooksTests : FightTest
{
    int loads;

    public LooksTests()
    {
        DataHandler.Weapons = [.. Enumerable.Range(1, 3).Select(i => new dWeapon { id = IdPreset.Weapon + i, path = $"w{i}" })];
        DataHandler.Costumes = [.. Enumerable.Range(1, 3).Select(i => new dCostume { id = IdPreset.Costume + i, path = $"c{i}" })];
        Index(DataHandler.WeaponIds, DataHandler.Weapons.Select(row => row.id));
        Index(DataHandler.CostumeIds, DataHandler.Costumes.Select(row => row.id));
        // The slice cuts off "Weapon/", seven letters long: "Weapon/w1" gives the name "w1", and
        // its first picture has the address "Weapon/w1 1".
        Assets.Provide<WeaponSTO>(address => new WeaponSTO { name = address[7..], WeaponSpriteDic = { [OstWeaponParts.Arm_R_2] = Picture($"{address} {++loads}") } });
        // Costume 3 has no asset, which serves the failing case; costume 2 gets the figure "c002"
        // from the last letter of its address.
        Assets.Provide<CostumeSTO>(address => address == "Costume/c3" ? null : new CostumeSTO { name = address[8..], CostumeSkeletonData = Assets.Get<Figure>($"c00{address[^1]}") });
    }

    public override void Dispose()
    {
        // The hero gives his things back while the providers they came from are still in place, so
        // this comes first.
        Ost.ClearResources();
        PictureTables.Provide();
        base.Dispose();
    }

    [Fact]
    public void WeaponStaysInHandWhenTheCostumeChanges()
    {
        Ost.WeaponSet(IdPreset.Weapon + 1);
        Ost.ClothesSet(IdPreset.Costume + 1);
        Ost.ClothesSet(IdPreset.Costume + 2);

        // The second costume brings a new figure, but the picture is still that of load 1, so the
        // weapon was carried over without loading it again.
        Assert.Equal(("c002", "Weapon/w1 1"), (Ost.skeleton.Figure!.Name, Fist(Ost)));
    }

    /// <summary>What is taken off stays in sight, so it isn't given back before something replaces it.</summary>
    [Fact]
    public void WeaponTakenOffIsShownUntilSomethingReplacesIt()
    {
        Ost.WeaponSet(IdPreset.Weapon + 1);
        Ost.WeaponSet(-1);
        // Takes one more share of w1 and gives it back. Had the hero let go of his when he took
        // the weapon off, this would have loaded it again and the count would be 2.
        Global.UnloadWeaponSTO(Global.GetWeaponSTO("w1"));
        Assert.Equal((-1, 1, "Weapon/w1 1"), (Ost.curWeaponKey, loads, Fist(Ost)));

        // The new figure is dressed without a weapon, as the key is already -1, so the old picture
        // goes at last.
        Ost.ClothesSet(IdPreset.Costume + 1);
        Assert.Null(Fist(Ost));
        // The costume without an asset sets the key to -1 but leaves the figure of costume 1
        // standing.
        Ost.ClothesSet(IdPreset.Costume + 3);
        Assert.Equal((-1, "c001"), (Ost.curCostumeKey, Ost.skeleton.Figure!.Name));
        Ost.WeaponSet(IdPreset.Weapon + 1);
        // A second load shows that w1 really was given back once the costume had replaced it.
        Assert.Equal(2, loads);
    }

    [Fact]
    public void EveryFigureGivesItsThingsBackOnce()
    {
        var other = Heroes.Make();
        other.WeaponSet(IdPreset.Weapon + 1);
        Ost.WeaponSet(IdPreset.Weapon + 1);
        // Setting the same weapon twice must take only one share, and clearing twice must return
        // only one. Otherwise the count would no longer fit the two heroes who hold w1.
        Ost.WeaponSet(IdPreset.Weapon + 1);

        Ost.ClearResources();
        Ost.ClearResources();
        Ost.WeaponSet(IdPreset.Weapon + 1);
        Assert.Equal(1, loads);

        // Only when both heroes have let go is w1 unloaded, so the next set loads it for the
        // second time.
        Ost.ClearResources();
        other.ClearResources();
        Ost.WeaponSet(IdPreset.Weapon + 1);
        Assert.Equal(2, loads);
    }

    [Theory]
    [InlineData(207003, false, 2)]
    [InlineData(207001, false, 0)]
    [InlineData(0, false, -1)]
    [InlineData(207003, true, -1)]
    public void AwakeningShowsItsOwnLight(int key, bool isLow, int shown)
    {
        Storage.Saves.Set(Global.SAVE_LowSystemMode, isLow);
        // Lights the fifth one first, so the next call must also put a light out. Key 207003 then
        // leaves only index 2 playing; key 0 or the low system mode leaves none.
        Ost.AwakenEffectSet(207005);
        Ost.AwakenEffectSet(key);

        var lights = Ost.Object.Find("awakenings")!.Children;
        Assert.Equal(5, lights.Count);
        Assert.All(lights, (light, i) => Assert.Equal(i == shown, light.Get<ParticleSystem>()!.IsPlaying));
        Storage.Saves.Set(Global.SAVE_LowSystemMode, false);
    }

    [Fact]
    public void HeroineChangesAllHerFiguresAndKeepsThemWithoutASkin()
    {
        var skin = new VelmoraSkinSTO
        {
            VelmoraSkinFeverSkeletonData = Assets.Get<Figure>("s002"),
            VelmoraSkin3SkeletonData = Assets.Get<Figure>("s003"),
            VelmoraSkin4SkeletonData = Assets.Get<Figure>("s004"),
        };

        Ost.VelmoraSkinSet(IdPreset.Skin + 2, skin);
        // Key -1 without a skin changes the key only; the three figures stay as the skin before
        // left them.
        Ost.VelmoraSkinSet(-1, null);

        Assert.Equal(
            ["s002", "s003", "s004"],
            new[] { "velmora", "velmoraSkill", "velmoraSkill4" }.Select(name => Ost.Object.Find(name)!.Get<Skeleton>()!.Figure!.Name));
        Assert.Equal(-1, Ost.curVelmoraSkinKey);
    }

    static string? Fist(Ostrel hero) => hero.skeleton.Skin?.Find("Arm_R_2", "gauntlet-fist-front")?.Address;
}
