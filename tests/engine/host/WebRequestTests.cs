/*
 * Tests WebRequest against a LoopbackServer whose handler gets the request as text and returns the
 * whole answer as text. Most tests go through Fetch, which sends, waits for the work outside the
 * game loop to settle and then runs a frame, because a request is seen as done only in a frame.
 * Certificate makes the short-lived roots and server certificates for the secure case.
 * Host.TrustedRoot is static, so Dispose resets it along with deleting the folder.
 */
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Engine.Tests;

public class WebRequestTests : World
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    [Fact]
    public void Sends_method_headers_and_body_and_is_seen_done_only_in_a_later_frame()
    {
        var heard = "";
        using var server = new LoopbackServer(request =>
        {
            heard = request;
            return "HTTP/1.1 200 OK\nContent-Length: 5\nX-Kind: test\n\nhello";
        });
        var request = new WebRequest("POST", $"{server.Url}/a?b=1")
        {
            Headers = { ["Authorization"] = "Bearer x", ["Range"] = "bytes=2-4" },
            Body = new FormUrlEncodedContent([new("name", "value")]),
        };
        request.Send();
        Outside.Settle(TimeSpan.FromSeconds(10));
        // The answer has been received by now, but IsDone may not change between frames; it turns
        // with the next line.
        Assert.False(request.IsDone);

        Frames();

        Assert.True(request is { IsDone: true, NetworkError: false, HttpError: false, Status: 200, Text: "hello", Progress: 1 });
        // Asked for in lower case though sent as X-Kind, since header names ignore case.
        Assert.Equal("test", request.ResponseHeader("x-kind"));
        Assert.StartsWith("POST /a?b=1 HTTP/1.1\r\n", heard);
        Assert.Contains("Authorization: Bearer x\r\n", heard);
        Assert.Contains("Range: bytes=2-4\r\n", heard);
        Assert.EndsWith("\r\n\r\nname=value", heard);
    }

    /// <summary>
    /// The cases hold network, http, status and text. A 404 is an HTTP error and keeps its body.
    /// HEAD announces 123456 bytes and sends none, which is no error. With 9 of 100 bytes the
    /// status 200 stays but the text is empty and the network is to blame. No answer at all leaves
    /// status 0.
    /// </summary>
    [Theory]
    [InlineData("GET", "HTTP/1.1 404 Not Found\nContent-Length: 4\n\ngone", false, true, 404, "gone")]
    [InlineData("HEAD", "HTTP/1.1 200 OK\nContent-Length: 123456\n\n", false, false, 200, "")]
    [InlineData("GET", "HTTP/1.1 200 OK\nContent-Length: 100\n\ncut short", true, false, 200, "")]
    [InlineData("GET", "", true, false, 0, "")]
    public void Tells_errors_of_the_network_from_those_of_the_server(string method, string answer, bool network, bool http, int status,
        string text)
    {
        using var server = new LoopbackServer(_ => answer);

        var request = Fetch(new WebRequest(method, server.Url));

        Assert.Equal((network, http, status, text), (request.NetworkError, request.HttpError, request.Status, request.Text));
        Assert.Equal(network || http, request.Error.Length > 0);
    }

    [Fact]
    public void Ends_after_its_time_on_the_games_clock_or_when_aborted()
    {
        // Keeps the server's handlers waiting, so neither request can end by being answered.
        using var silence = new ManualResetEventSlim();
        using var server = new LoopbackServer(_ =>
        {
            silence.Wait();
            return "";
        });
        var late = new WebRequest("GET", server.Url) { TimeoutSeconds = 10 };
        var aborted = new WebRequest("GET", server.Url);
        late.Send();
        aborted.Send();
        // The limit starts with the request, on another thread.
        for (var i = 0; i < 100 && !late.IsDone; i++)
        {
            Thread.Sleep(10);
            // Each round moves the game's clock by 5 s and waits only 10 ms of real time. Time
            // moved before the limit has started doesn't count towards it, so a fixed two rounds
            // for the 10 s could be too few.
            Time.Advance(TimeSpan.FromSeconds(5));
            Frames();
        }
        Assert.True(late.NetworkError);
        Assert.Contains("10 s", late.Error);
        Assert.False(aborted.IsDone);

        aborted.Abort();
        Outside.Settle(TimeSpan.FromSeconds(10));
        Frames();
        // Lets the waiting handlers return before the server is disposed of, which happens ahead
        // of the event's own disposal.
        silence.Set();

        Assert.True(aborted.NetworkError);
    }

    [Theory]
    [InlineData("HTTP/1.1 200 OK\nContent-Length: 3\n\nnew", "new")]
    [InlineData("HTTP/1.1 200 OK\nContent-Length: 30\n\nnew", "old")]
    [InlineData("HTTP/1.1 500 Broken\nContent-Length: 3\n\nbad", "old")]
    public void A_file_is_replaced_only_by_a_complete_one(string answer, string after)
    {
        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "old");
        using var server = new LoopbackServer(_ => answer);

        Fetch(new WebRequest("GET", server.Url) { SaveTo = file });

        Assert.Equal(after, File.ReadAllText(file));
        // Nothing else may lie in the folder, so a download that was cut short or refused leaves
        // no partial file behind.
        Assert.Equal([file], Directory.GetFiles(folder));
    }

    [Fact]
    public void Reaches_secure_servers_only_under_the_trusted_root_and_by_their_name()
    {
        using var root = Certificate("Test root", null);
        using var good = Certificate("localhost", root);
        // Signed by the same root as the good one, so only its name can make the request to the
        // impostor fail.
        using var other = Certificate("elsewhere.example", root);
        using var server = new LoopbackServer(static _ => "HTTP/1.1 200 OK\nContent-Length: 2\n\nok", good);
        using var impostor = new LoopbackServer(static _ => "HTTP/1.1 200 OK\nContent-Length: 2\n\nok", other);
        var file = Path.Combine(folder, "root.pem");
        File.WriteAllText(file, root.ExportCertificatePem());

        Assert.True(Fetch(new WebRequest("GET", server.Url)).NetworkError);
        Host.TrustedRoot = file;
        Assert.Equal("ok", Fetch(new WebRequest("GET", server.Url)).Text);
        Assert.True(Fetch(new WebRequest("GET", impostor.Url)).NetworkError);

        // The server has started again with a new root.
        using var newRoot = Certificate("Test root", null);
        using var renewed = Certificate("localhost", newRoot);
        using var later = new LoopbackServer(static _ => "HTTP/1.1 200 OK\nContent-Length: 2\n\nok", renewed);
        // The new root has the same subject but another key, and it is written to the same path
        // without setting Host.TrustedRoot again. The request succeeds only if the file's new
        // content is used.
        File.WriteAllText(file, newRoot.ExportCertificatePem());
        Assert.Equal("ok", Fetch(new WebRequest("GET", later.Url)).Text);
    }

    public override void Dispose()
    {
        Host.TrustedRoot = "";
        Directory.Delete(folder, true);
        base.Dispose();
    }

    private WebRequest Fetch(WebRequest request)
    {
        request.Send();
        Outside.Settle(TimeSpan.FromSeconds(10));
        Frames();
        Assert.True(request.IsDone);
        return request;
    }

    /// <summary>
    /// Without an issuer this makes a self-signed root, otherwise a certificate signed by the
    /// issuer, which must carry its private key. The caller owns the result.
    /// </summary>
    private static X509Certificate2 Certificate(string name, X509Certificate2? issuer)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest($"CN={name}", key, HashAlgorithmName.SHA256);
        // Only the root is marked as an authority; .NET refuses to sign with an issuer that isn't
        // one.
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(issuer is null, false, 0, true));
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName(name.Replace(' ', '-'));
        request.CertificateExtensions.Add(names.Build());
        var (from, to) = (DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        if (issuer is null)
            return request.CreateSelfSigned(from, to);
        // Ends an hour early because a certificate may not outlast its issuer. The root was made a
        // moment before, so the same span counted from now would end after it.
        using var signed = request.Create(issuer, from, to.AddHours(-1), [1, 2, 3]);
        using var withKey = signed.CopyWithPrivateKey(key);
        // Exported and loaded again because TLS on Windows can't use a key that exists only in
        // memory.
        return X509CertificateLoader.LoadPkcs12(withKey.Export(X509ContentType.Pfx), null);
    }
}
