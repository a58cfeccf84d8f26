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

    /// <summary>Levels of the attack that he does without to save up for one of his gear.</summary>
    const int Patience = 20;

    static int Attack => DataHandler.GetReinLevel(IdPreset.Skill_CharAtk);

    static BigInteger AttackPrice => DataHandler.GetCharSkillCost(IdPreset.Skill_CharAtk, Attack);

    /// <summary>Gear that makes more of his gold than the training will soon be paid.</summary>
    static bool IsSaving => Array.Exists(OpenGear(), requests => IsBetterThanTraining(requests.Gear));

    /// <summary>The gear that has something to do; none when all is done that can be paid.</summary>
    static GearRequests? FindGear() => Array.Find(OpenGear(), requests =>
        requests.MergesPossible > 0 || MostPromising(requests.Gear) != requests.Gear.Worn || IsWorthRaising(requests.Gear) || IsWorthDiamonds(requests.Gear));

    static GearRequests[] OpenGear() =>
    [
        .. DataHandler.IsOpenWeaponBtn() ? [EquipUIManager.Instance.Weapons] : Array.Empty<GearRequests>(),
        .. DataHandler.IsOpenCostumeBtn() ? [EquipUIManager.Instance.Costumes] : Array.Empty<GearRequests>(),
    ];

    static bool IsWorthRaising(IGear gear) => gear.Price1(gear.Worn, 0) <= DataHandler.Gold && IsBetterThanTraining(gear);

    /// <summary>Diamonds go into levels, which are certain. The first weapons are soon replaced, so they get none.</summary>
    static bool IsWorthDiamonds(IGear gear) =>
        DataHandler.GetArea() > 1 && gear == EquipUIManager.Instance.Weapons.Gear
        && gear.Play(gear.Worn)?.level < gear.Kind.MaxLevel && gear.Price2(gear.Worn, 0) <= DataHandler.Dia;

    /// <summary>Compares what a piece of gold adds to his strength.</summary>
    static bool IsBetterThanTraining(IGear gear)
    {
        var (level, price) = (gear.Play(gear.Worn)?.level ?? gear.Kind.MaxLevel, gear.Price1(gear.Worn, 0));
        return level < gear.Kind.MaxLevel && price <= Patience * AttackPrice
            && Gain(gear.Attack(gear.Worn, level), gear.Attack(gear.Worn, level + 1)) * gear.Rate(gear.Worn) / dConst.RateMax / (double)price
                > Gain((double)DataHandler.GetCharAtk(Attack), (double)DataHandler.GetCharAtk(Attack + 1)) / (double)AttackPrice;
    }

    static double Gain(double now, double next) => next / now - 1;

    static int MostPromising(IGear gear) =>
        gear.Table.Where(row => gear.Has(row.id)).MaxBy(row => gear.Attack(row.id, Math.Max(gear.Play(row.id)!.level, LevelsToExpect)))?.id ?? gear.Worn;

    static IEnumerator Dress(GearRequests requests)
    {
        var (screen, gear) = (MainUIManager.Instance, requests.Gear);
        Action<bool> turn = requests == EquipUIManager.Instance.Weapons ? screen.WeaponOnOff : screen.ClothesOnOff;
        turn(true);
        yield return new WaitForSeconds(OpeningTime);
        if (requests.MergesPossible > 0)
        {
            requests.MergeAll();
            yield return new WaitForSeconds(OpeningTime);
            CloseBox();
        }
        var best = MostPromising(gear);
        Scenes.Find<GearList>()!.Show(gear.Table.TakeWhile(row => row.id != best).Count());
        yield return new WaitForSeconds(OpeningTime);
        if (Cards<GearCard>().FirstOrDefault(card => card.Key == best) is { } card)
        {
            if (gear.Worn != best)
            {
                card.PointClickApplyBtn();
                yield return new WaitForSeconds(OpeningTime);
            }
            while (IsWorthRaising(gear))
            {
                card.PressGold();
                yield return new WaitForSeconds(HoldTime);
                card.Release();
            }
            while (IsWorthDiamonds(gear))
            {
                card.PressDiamonds();
                yield return new WaitForSeconds(HoldTime);
                card.Release();
            }
        }
        turn(false);
    }
}
