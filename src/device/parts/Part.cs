namespace Device;

/// <summary>Some of the calls that the phone answers, by the names of the methods.</summary>
public abstract class Part
{
    internal Phone Phone { get; set; } = null!;
}
