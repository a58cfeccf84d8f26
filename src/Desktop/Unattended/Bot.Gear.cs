using System.Collections;
using System.Numerics;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Weapons and costumes: merges all copies, wears the most promising item and raises it.</summary>
sealed partial class Bot
{
    /// <summary>A fresh item is judged by what a few cheap levels will make of it.</summary>
    const int LevelsToExpect = 10;

    /// <summary>The gear that has something to do; none when all is done that can be paid.</summary>
    static GearRequests? FindGear() => Array.Find(OpenGear(), requests =>
        requests.MergesPossible > 0 || MostPromising(requests.Gear) != requests.Gear.Worn || IsWorthRaising(requests.Gear));

    static GearRequests[] OpenGear() =>
    [
        .. DataHandler.IsOpenWeaponBtn() ? [EquipUIManager.Instance.Weapons] : Array.Empty<GearRequests>(),
        .. DataHandler.IsOpenCostumeBtn() ? [EquipUIManager.Instance.Costumes] : Array.Empty<GearRequests>(),
    ];

    static bool IsWorthRaising(IGear gear) => gear.Price1(gear.Worn, 0) <= DataHandler.Gold && Worth(gear) > Worth(BestMove());

    /// <summary>What a try adds to his strength on average, by the gold that it costs.</summary>
    static double Worth(IGear gear)
    {
        var level = gear.Play(gear.Worn)?.level ?? gear.Kind.MaxLevel;
        return level >= gear.Kind.MaxLevel ? 0
            : Gain(gear.Attack(gear.Worn, level), gear.Attack(gear.Worn, level + 1)) * gear.Rate(gear.Worn) / dConst.RateMax / (double)gear.Price1(gear.Worn, 0);
    }

    static int MostPromising(IGear gear) =>
        gear.Table.Where(row => gear.Has(row.id)).MaxBy(row => gear.Attack(row.id, Math.Max(gear.Play(row.id)!.level, LevelsToExpect)))?.id ?? gear.Worn;

    static IEnumerator Dress(GearRequests requests)
    {
        var gear = requests.Gear;
        Action<bool> turn = requests == EquipUIManager.Instance.Weapons ? Main.WeaponOnOff : Main.ClothesOnOff;
        turn(true);
        yield return new WaitForSeconds(OpeningTime);
        if (requests.MergesPossible > 0)
        {
            requests.MergeAll();
            yield return new WaitForSeconds(OpeningTime);
            CloseBox();
        }
        var best = MostPromising(gear);
        Scenes.Find<GearList>()?.Show(gear.Table.TakeWhile(row => row.id != best).Count());
        yield return new WaitForSeconds(OpeningTime);
        if (Cards<GearCard>().FirstOrDefault(card => card.Key == best) is { } card)
        {
            if (gear.Worn != best)
            {
                card.PointClickApplyBtn();
                yield return new WaitForSeconds(OpeningTime);
            }
            for (var holds = 0; holds < MostHolds && IsWorthRaising(gear); holds++)
            {
                yield return Hold(card.PressGold, card.Release);
            }
        }
        yield return CloseAll();
    }
}
