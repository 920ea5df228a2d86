using System.Globalization;
using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>Amounts look the same on every developer's machine, as the programs see to for the players.</summary>
internal static class Culture
{
    [ModuleInitializer]
    internal static void Set() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
}
