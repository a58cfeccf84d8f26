namespace SpiltInk;

/// <summary>What a dungeon's monster is placed with.</summary>
public record MonsterData(string name = "", BigInteger hp = default);

/// <summary>What the stage road's monsters are placed with.</summary>
public record StageMonsterData(string name = "", BigInteger hp = default, BigInteger dropGold = default);

/// <summary>What a stage's boss is placed with, and the seconds given to beat him.</summary>
public record StageBossMonsterData(string name = "", string desc = "", BigInteger hp = default, BigInteger dropGold = default, float fLimitTime = 0);
