using XemDataFormat;

namespace SaveTypes;

/// <summary>Keeps who the player is and what the hero wears; progress comes from the server.</summary>
public sealed class SaveType_cPlay : RecordSaveType<cPlay>
{
    public SaveType_cPlay()
    {
        Add(r => ref r.Version);
        Add(r => ref r.playerID!);
        Add(r => ref r.playerName!);
        Add(r => ref r.weapon);
        Add(r => ref r.costume);
        Add(r => ref r.weaponView);
        Add(r => ref r.costumeView);
        Add(r => ref r.lastTime);
    }
}

/// <summary>Keeps gold, diamonds, stones and dungeon tickets; on a read the text twin of gold decides.</summary>
public sealed class SaveType_cPlayGoods : RecordSaveType<cPlayGoods>
{
    public SaveType_cPlayGoods()
    {
        Add(r => ref r.Version);
        Add(r => ref r.gold);
        Add(r => ref r._gold);
        Add(r => ref r.goldUsed);
        Add(r => ref r._goldUsed);
        Add(r => ref r.diaPaid);
        Add(r => ref r.diaFree);
        Add(r => ref r.diaPaidUsed);
        Add(r => ref r.diaFreeUsed);
        Add(r => ref r.soulStone);
        Add(r => ref r.soulStoneUsed);
        Add(r => ref r.relicStone);
        Add(r => ref r.relicStoneUsed);
        Add(r => ref r.dgTicket);
        Add(r => ref r.dgTicketUsed);
        Add(r => ref r.lastTime);
    }
}

/// <summary>Keeps the settings whole.</summary>
public sealed class SaveType_cSetting : RecordSaveType<cSetting>
{
    public SaveType_cSetting()
    {
        Add(r => ref r.Version);
        Add(r => ref r.bgmOn);
        Add(r => ref r.seOn);
        Add(r => ref r.voiceOn);
        Add(r => ref r.pushOn);
    }
}
