namespace XemDataFormat;

/// <summary>Draws paid by watching an advert: how many were used today, and when the next one is offered.</summary>
public class cPlayAd : SerializationBase
{
    const int NoneOffered = 5;

    public DateTime gachaAdsWeaponTime;
    public string? _gachaAdsWeaponTime;
    public DateTime gachaAdsCostumeTime;
    public string? _gachaAdsCostumeTime;
    public DateTime gachaAdsRelicTime;
    public string? _gachaAdsRelicTime;
    public DateTime gachaAdsComradeTime;
    public string? _gachaAdsComradeTime;
    public int gachaAdsWeapon = NoneOffered;
    public int gachaAdsCostume = NoneOffered;
    public int gachaAdsRelic = NoneOffered;
    public int gachaAdsComrade = NoneOffered;

    public override void SerializeString()
    {
        _gachaAdsWeaponTime = Twin.Write(gachaAdsWeaponTime);
        _gachaAdsCostumeTime = Twin.Write(gachaAdsCostumeTime);
        _gachaAdsRelicTime = Twin.Write(gachaAdsRelicTime);
        _gachaAdsComradeTime = Twin.Write(gachaAdsComradeTime);
    }

    /// <summary>Unlike other dates, an empty time here means that the draw is offered at once.</summary>
    public override void DeserializeString()
    {
        gachaAdsWeaponTime = gachaAdsCostumeTime = gachaAdsRelicTime = gachaAdsComradeTime = DateTime.MinValue;
        Twin.ReadDate(ref _gachaAdsWeaponTime, ref gachaAdsWeaponTime, this);
        Twin.ReadDate(ref _gachaAdsCostumeTime, ref gachaAdsCostumeTime, this);
        Twin.ReadDate(ref _gachaAdsRelicTime, ref gachaAdsRelicTime, this);
        Twin.ReadDate(ref _gachaAdsComradeTime, ref gachaAdsComradeTime, this);
    }
}
