using System.Globalization;
using System.Runtime.CompilerServices;

namespace SpiltInk.Tests;

/// <summary>The tests write and expect numbers as in English, wherever they run.</summary>
static class PlainNumbers
{
    [ModuleInitializer]
    internal static void Use() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
