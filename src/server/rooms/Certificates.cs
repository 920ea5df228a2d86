using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Qel.Protocol.Http;

namespace Server;

/// <summary>
/// The server's certificate and the root that apps trust, made at the first start. The root's key is thrown away once it
/// has signed, so that nobody can make another certificate that the app would believe.
/// </summary>
internal static class Certificates
{
    private const string Key = "server.pfx";

    /// <summary>The file that the app is told to trust, in the data folder.</summary>
    public const string Root = "root.pem";

    /// <summary>Makes both anew when one is missing or damaged: apps read the root only when they connect.</summary>
    public static X509Certificate2 Load(string folder)
    {
        if (Read(folder) is { } certificate)
            return certificate;
        Make(folder);
        return Read(folder) ?? throw new IOException($"The certificate in {folder} can't be read.");
    }

    private static X509Certificate2? Read(string folder)
    {
        var (key, root) = (Path.Combine(folder, Key), Path.Combine(folder, Root));
        if (!File.Exists(key) || !File.Exists(root))
            return null;
        try
        {
            using var trusted = X509CertificateLoader.LoadCertificateFromFile(root);
            var certificate = X509CertificateLoader.LoadPkcs12FromFile(key, null);
            return certificate.HasPrivateKey && IsSigned(certificate, trusted) ? certificate : null;
        }
        catch (CryptographicException)
        {
            return null;
        }
    }

    private static bool IsSigned(X509Certificate2 certificate, X509Certificate2 root)
    {
        using var chain = new X509Chain();
        chain.ChainPolicy.TrustMode = X509ChainTrustMode.CustomRootTrust;
        chain.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
        chain.ChainPolicy.CustomTrustStore.Add(root);
        // New ones would be no better on a machine whose clock is years off.
        chain.ChainPolicy.VerificationFlags = X509VerificationFlags.IgnoreNotTimeValid;
        return chain.Build(certificate);
    }

    private static void Make(string folder)
    {
        // The app checks them by the real time whatever clock the server runs on, so they hold for a whole generation.
        var from = new DateTimeOffset(2020, 1, 1, 0, 0, 0, TimeSpan.Zero);
        var until = from.AddYears(50);

        using var rootKey = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var rootRequest = new CertificateRequest("CN=Brenlo local root", rootKey, HashAlgorithmName.SHA256);
        rootRequest.CertificateExtensions.Add(new X509BasicConstraintsExtension(true, true, 0, true));
        rootRequest.CertificateExtensions.Add(new X509KeyUsageExtension(X509KeyUsageFlags.KeyCertSign, true));
        using var root = rootRequest.CreateSelfSigned(from, until);

        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest($"CN={ServerDefaults.Host}", key, HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        names.AddIpAddress(IPAddress.Parse(ServerDefaults.Host));
        names.AddDnsName("localhost");
        request.CertificateExtensions.Add(names.Build());
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(false, false, 0, true));
        request.CertificateExtensions.Add(new X509EnhancedKeyUsageExtension([new Oid("1.3.6.1.5.5.7.3.1")], false));
        using var leaf = request.Create(root, from, until, RandomNumberGenerator.GetBytes(16)).CopyWithPrivateKey(key);

        // The root comes last: where it stands, the key beside it is its own.
        File.Delete(Path.Combine(folder, Root));
        WholeFile.Write(Path.Combine(folder, Key), leaf.Export(X509ContentType.Pkcs12));
        WholeFile.Write(Path.Combine(folder, Root), Encoding.ASCII.GetBytes(root.ExportCertificatePem()));
    }
}
