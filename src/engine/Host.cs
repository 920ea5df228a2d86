namespace Engine;

/// <summary>What the program that starts the layer tells it about the machine.</summary>
public static class Host
{
    /// <summary>Where everything lies that is kept between runs.</summary>
    public static string DataFolder { get; set; } = "";
}
