using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Engine;

/// <summary>Which servers a secure connection may reach: those the system trusts, and those under <see cref="Host.TrustedRoot"/>.</summary>
public static class Trust
{
    private static (string File, DateTime WrittenAt, X509Certificate2 Root)? loaded;

    /// <summary>For secure streams and web clients.</summary>
    public static bool Check(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors)
    {
        if (errors == SslPolicyErrors.None)
            return true;
        // Only an unknown root can be made up for; a wrong name or a missing certificate can't.
        if (errors != SslPolicyErrors.RemoteCertificateChainErrors || certificate is not X509Certificate2 server || Root() is not { } root)
            return false;
        using var own = new X509Chain();
        own.ChainPolicy.TrustMode = X509ChainTrustMode.CustomRootTrust;
        own.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
        own.ChainPolicy.CustomTrustStore.Add(root);
        foreach (var element in chain?.ChainElements ?? Enumerable.Empty<X509ChainElement>())
            own.ChainPolicy.ExtraStore.Add(element.Certificate);
        return own.Build(server);
    }

    private static X509Certificate2? Root()
    {
        var file = Host.TrustedRoot;
        if (file.Length == 0)
            return null;
        // A server that starts again may have made itself a new one.
        var writtenAt = File.GetLastWriteTimeUtc(file);
        if (loaded is { } last && last.File == file && last.WrittenAt == writtenAt)
            return last.Root;
        try
        {
            var root = X509CertificateLoader.LoadCertificateFromFile(file);
            loaded = (file, writtenAt, root);
            return root;
        }
        catch (Exception error) when (error is IOException or CryptographicException)
        {
            Log.Error($"The trusted root {file} can't be read: {error.Message}");
            return null;
        }
    }
}
