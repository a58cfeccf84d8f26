using System.Globalization;
using System.Runtime.CompilerServices;

namespace SpiltInk.Tests;

/// <summary>The game writes numbers as the player's system does; the tests expect them as in English, wherever they run.</summary>
static class PlainNumbers
{
    [ModuleInitializer]
    internal static void Use() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
