namespace Qel.Brenlo;

/// <summary>The two pickers of the address form.</summary>
public enum CountryCityType
{
    Country = 0,
    City = 1,
}
