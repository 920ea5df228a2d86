namespace Qel.Protocol;

/// <summary>A country's dialling code.</summary>
public class CountryCodeModel
{
    public string? country { get; set; }
    public string? code { get; set; }
}
