namespace SpiltInk.Server;

/// <summary>How hit points and gold grow along the stage road. Everything that is fought or paid out is a multiple of them.</summary>
internal static class Curve
{
    public const int Areas = 24;
    public const int StagesPerArea = 20;

    const double FirstHp = 15;
    const double FirstGold = 5;

    static readonly double[] HpSteps = Walk(FirstHp, HpFactor);
    static readonly double[] GoldSteps = Walk(FirstGold, GoldFactor);

    /// <summary>Hit points of a normal monster, times a factor. Step 0 is the road's first stage; behind its last the curve goes on.</summary>
    public static BigInteger Hp(int step, double factor = 1)
    {
        var last = HpSteps.Length - 1;
        return Round(HpSteps[Math.Min(step, last)] * Math.Pow(HpFactor(Areas, StagesPerArea), Math.Max(0, step - last)) * factor);
    }

    /// <summary>Gold that a normal monster pays, times a factor.</summary>
    public static BigInteger Gold(int step, double factor = 1) => Round(GoldSteps[step] * factor);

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

    static double[] Walk(double first, Func<int, int, double> factor)
    {
        var values = new double[Areas * StagesPerArea];
        values[0] = first;
        for (var step = 1; step < values.Length; step++)
        {
            values[step] = values[step - 1] * factor(step / StagesPerArea + 1, step % StagesPerArea + 1);
        }

        return values;
    }
}
