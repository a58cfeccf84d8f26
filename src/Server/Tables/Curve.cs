namespace SpiltInk.Server;

/// <summary>How hit points and gold grow along the stage road. Everything that is fought or paid out is a multiple of them.</summary>
internal static class Curve
{
    public const int Areas = 24;
    public const int StagesPerArea = 20;

    const double FirstHp = 15;
    const double FirstGold = 5;

    /// <summary>Hit points of a normal monster, times a factor. Step 0 is the road's first stage; dungeons go on behind its last.</summary>
    public static BigInteger Hp(int step, double factor = 1) => Round(Walk(step, FirstHp, HpFactor) * factor);

    /// <summary>Gold that a normal monster pays, times a factor.</summary>
    public static BigInteger Gold(int step, double factor = 1) => Round(Walk(step, FirstGold, GoldFactor) * factor);

    public static int Step(int area, int stage) => (area - 1) * StagesPerArea + stage - 1;

    /// <summary>The value with three significant digits.</summary>
    public static BigInteger Round(double value)
    {
        const int digits = 3;
        var zeros = (int)Math.Floor(Math.Log10(value)) + 1 - digits;
        return zeros <= 0
            ? new BigInteger(Math.Round(value))
            : new BigInteger(Math.Round(value / Math.Pow(10, zeros))) * BigInteger.Pow(10, zeros);
    }

    static double HpFactor(int area, int stage) => (area, stage) switch
    {
        (1, _) => 1.2,
        (2, 1) => 2.2,
        (2, <= 5) => 1.8,
        (_, 1) => 1.4,
        _ => 1.137,
    };

    static double GoldFactor(int area, int stage) => (area, stage) switch
    {
        (1, _) => 1.1,
        (2, 1) => 1.3,
        (2, <= 5) => 1.2,
        (_, 1) => 1.2,
        _ => 1.105,
    };

    static double Walk(int steps, double value, Func<int, int, double> factor)
    {
        for (var step = 1; step <= steps; step++)
        {
            value *= factor(step / StagesPerArea + 1, step % StagesPerArea + 1);
        }

        return value;
    }
}
