using XemDataFormat;

namespace SaveTypes;

/// <summary>Keeps an array of records as a collection in which each one's place is its id.</summary>
public abstract class ArraySaveType<TRecord>() : RecordSaveType(typeof(TRecord[]))
    where TRecord : class
{
    public static RecordSaveType Instance => Of(typeof(TRecord[]));

    public override void WriteObject(object record, SaveWriter writer) =>
        writer.Value(((TRecord[])record).Select((entry, place) => KeyValuePair.Create(place, entry)));

    public override object ReadObject(SaveReader reader) => reader.Entries<TRecord>().Values.ToArray();
}

public sealed class SaveType_cPlayArray : ArraySaveType<cPlay>;
public sealed class SaveType_cPlayGoodsArray : ArraySaveType<cPlayGoods>;
public sealed class SaveType_cSettingArray : ArraySaveType<cSetting>;
public sealed class SaveType_cQuestPlayArray : ArraySaveType<cQuestPlay>;
public sealed class SaveType_cQuestPlaySubArray : ArraySaveType<cQuestPlaySub>;
public sealed class SaveType_cWeaponPlayArray : ArraySaveType<cWeaponPlay>;
public sealed class SaveType_cWeaponPlaySubArray : ArraySaveType<cWeaponPlaySub>;
public sealed class SaveType_cCostumePlayArray : ArraySaveType<cCostumePlay>;
public sealed class SaveType_cCostumePlaySubArray : ArraySaveType<cCostumePlaySub>;
public sealed class SaveType_cRelicPlayArray : ArraySaveType<cRelicPlay>;
public sealed class SaveType_cComradePlayArray : ArraySaveType<cComradePlay>;
public sealed class SaveType_cComradePlaySubArray : ArraySaveType<cComradePlaySub>;
public sealed class SaveType_cSkillPlayArray : ArraySaveType<cSkillPlay>;
public sealed class SaveType_cSkillPlaySubArray : ArraySaveType<cSkillPlaySub>;
public sealed class SaveUserType_cPlayRecordArray : ArraySaveType<cPlayRecord>;
public sealed class SaveUserType_cPlayRecordDailyArray : ArraySaveType<cPlayRecordDaily>;
public sealed class SaveUserType_cPlayRecordWeeklyArray : ArraySaveType<cPlayRecordWeekly>;
public sealed class SaveUserType_cPlayRecordTotalArray : ArraySaveType<cPlayRecordTotal>;
public sealed class SaveUserType_cProteinDgPlayArray : ArraySaveType<cProteinDgPlay>;
public sealed class SaveUserType_cRelicDgPlayArray : ArraySaveType<cRelicDgPlay>;
public sealed class UserType_cGoldDgPlayArray : ArraySaveType<cGoldDgPlay>;
public sealed class UserType_cTowerPlayArray : ArraySaveType<cTowerPlay>;
public sealed class UserType_cSoulDgPlayArray : ArraySaveType<cSoulDgPlay>;
public class UserType_cDiaDgPlayArray : ArraySaveType<cDiaDgPlay>;
public sealed class SaveUserType_cDiaDgPlayArray : UserType_cDiaDgPlayArray;
public class UserType_cEquipDgPlayArray : ArraySaveType<cEquipDgPlay>;
public sealed class SaveUserType_cEquipDgPlayArray : UserType_cEquipDgPlayArray;
