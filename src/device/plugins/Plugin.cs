namespace Device;

/// <summary>A class that the app makes for one call.</summary>
public abstract class Plugin
{
    internal Phone Phone { get; set; } = null!;
}
