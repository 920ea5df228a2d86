namespace Device;

/// <summary>The settings of the simulated phone, from the file phone.json in the player's folder.</summary>
public sealed class PhoneSettings
{
    private static readonly PhoneFile<PhoneSettings> File = new("phone.json");

    /// <summary>The app writes its diagnostic lines.</summary>
    public bool Debug { get; set; }

    /// <summary>The app uses the addresses of the real servers.</summary>
    public bool Production { get; set; }

    /// <summary>The store that the app came from: 0 none in particular, 2 one whose phones have a payment service of their own.</summary>
    public int Channel { get; set; }

    /// <summary>Whether the app may show notifications.</summary>
    public bool Notifications { get; set; } = true;

    /// <summary>Whether the app that the daily sign-in leads to is installed.</summary>
    public bool PartnerApp { get; set; }

    /// <summary>Height of a strip that is cut out of the top of the screen.</summary>
    public int Notch { get; set; }

    /// <summary>The numbers of the advert networks that are switched on.</summary>
    public int[] Adverts { get; set; } = [4];

    internal static PhoneSettings Read() => File.Read();

    internal void Keep() => File.Write(this);
}
