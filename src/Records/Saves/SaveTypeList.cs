/*
 * Creates one instance of each listed save type. Constructing one runs the base constructor, which
 * offers it to the registry, but before the first of them gets there the static constructor of
 * RecordSaveType has made and registered the sealed types itself. Those already have priority 1
 * while a newcomer still has 0, so RecordSaveType.Of goes on returning the earlier instances, not
 * the ones in this array.
 */
namespace SaveTypes;

/// <summary>Every save type of the program.</summary>
internal static class SaveTypeList
{
    public static RecordSaveType[] Create() =>
    [
        new SaveType_cPlay(),
        new SaveType_cPlayGoods(),
        new SaveType_cSetting(),
        new SaveUserType_cPlayRecord(),
        new SaveUserType_cPlayRecordDaily(),
        new SaveUserType_cPlayRecordWeekly(),
        new SaveUserType_cPlayRecordTotal(),
        new SaveUserType_cDiaDgPlay(),
        new SaveUserType_cProteinDgPlay(),
        new SaveUserType_cEquipDgPlay(),
        new SaveUserType_cRelicDgPlay(),
        new UserType_cGoldDgPlay(),
        new UserType_cTowerPlay(),
        new UserType_cSoulDgPlay(),
        new SaveType_cQuestPlay(),
        new SaveType_cWeaponPlay(),
        new SaveType_cCostumePlay(),
        new SaveType_cRelicPlay(),
        new SaveType_cComradePlay(),
        new SaveType_cSkillPlay(),
        new SaveType_cMusclePlay(),
        new SaveType_cSkinPlay(),
    ];
}
