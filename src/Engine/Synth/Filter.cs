namespace Inkwell;

/// <summary>A state variable filter: low, band and high pass of one cutoff that may move while it runs.</summary>
struct Filter
{
    float first;
    float second;
    float damping;
    float a1;
    float a2;
    float a3;

    public void Tune(float hertz, float q, int rate)
    {
        var g = MathF.Tan(MathF.PI * Math.Clamp(hertz, 20, rate * 0.45f) / rate);
        damping = 1 / q;
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public (float Low, float Band, float High) Run(float input)
    {
        var rest = input - second;
        var band = a1 * first + a2 * rest;
        var low = second + a2 * first + a3 * rest;
        first = 2 * band - first;
        second = 2 * low - second;
        return (low, band * damping, input - damping * band - low);
    }
}
