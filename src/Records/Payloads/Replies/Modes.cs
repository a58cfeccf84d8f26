namespace XemDataFormat;

/// <summary>The balances, items won and dungeon records after a dungeon run.</summary>
public class pDgFinishReturn
{
    public cPlayGoods? playCurrency;
    public int[]? resultWeapon;
    public int[]? resultCostume;
    public cTowerPlay? playDgPisa;
    public cGoldDgPlay? playDgGold;
    public cDiaDgPlay? playDgDia;
    public cEquipDgPlay? playDgGear;
    public cSoulDgPlay? playDgSoulStone;
    public cProteinDgPlay? playDgProtein;
    public cRelicDgPlay? playDgRelic;
}

/// <summary>A theme dungeon's record after a run.</summary>
public class pThemeDgFinishReturn
{
    public cThemeDgPlay? playThemeDg;
}

/// <summary>What a theme dungeon's point reward gave.</summary>
public class pThemeRewardReturn
{
    public cThemeDgPlay? playThemeDg;
    public cPlayGoods? playCurrency;
    public dItemCount[]? result;
}
