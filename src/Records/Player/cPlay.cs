namespace XemDataFormat;

/// <summary>The player: identity, progress and worn items.</summary>
public class cPlay : SerializationBase
{
    public const string PrefsKey = "PlayData";
    public const string FilePath = "pd";
    public const int LatestVersion = 1;

    /// <summary>The <see cref="playerID"/> of a record that no server has named yet.</summary>
    public const string NoPlayer = "0123456789ABCDEF";

    public int Version = LatestVersion;

    /// <summary>Id on the game server.</summary>
    public string playerID = NoPlayer;
    public string playerName = "Player" + Random.Shared.Next(10000).ToString(CultureInfo.InvariantCulture);
    public int peerage;
    public long peerageExp;
    public int area = 1;
    public int stage = 1;

    /// <summary>Area of the best cleared stage.</summary>
    public int clearArea = 1;

    /// <summary>Best cleared stage within <see cref="clearArea"/>.</summary>
    public int clearStage;

    /// <summary>Weapon that gives the stats; <see cref="weaponView"/> is the one shown.</summary>
    public int weapon = IdPreset.Weapon + 1;
    public int costume = IdPreset.Costume + 1;
    public int weaponView = IdPreset.Weapon + 1;
    public int costumeView = IdPreset.Costume + 1;
    public int comradePresetOrder = 1;
    public int gachaWeaponLevel = 1;
    public int gachaCostumeLevel = 1;
    public int gachaComradeLevel = 1;
    public int gachaWeaponExp;
    public int gachaCostumeExp;
    public int awake = IdPreset.Awaken;
    public int skin = IdPreset.Skin + 1;
    public int tutorial;

    /// <summary>The packages <see cref="eGoods.AdsA"/>, <see cref="eGoods.AdsB"/> and <see cref="eGoods.AdsC"/> are owned.</summary>
    public bool adA;
    public bool adB;
    public bool ad;
    public int preorder;

    /// <summary>When the record was last saved locally; the minimum date when never.</summary>
    public DateTime lastTime;
    public string? _lastTime;

    public void Save()
    {
        lastTime = RecordHost.Now;
        StoredRecord.Save(this, FilePath, PrefsKey);
    }

    public static cPlay Load() => StoredRecord.Load<cPlay>(FilePath, PrefsKey);

    public override void SerializeString() => _lastTime = Twin.Write(lastTime);

    public override void DeserializeString() => Twin.ReadDate(ref _lastTime, ref lastTime, this);
}
