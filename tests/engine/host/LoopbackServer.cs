using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace Engine.Tests;

/// <summary>
/// Answers each request on a port of its own with whatever bytes the test gives, cut short or not; with a certificate, over TLS.
/// </summary>
internal sealed class LoopbackServer : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Func<string, string> answer;
    private readonly X509Certificate2? certificate;

    /// <param name="answer">From the request with its body to the reply with its head.</param>
    public LoopbackServer(Func<string, string> answer, X509Certificate2? certificate = null)
    {
        this.answer = answer;
        this.certificate = certificate;
        listener.Start();
        _ = Serve();
    }

    public string Url => $"{(certificate is null ? "http" : "https")}://localhost:{((IPEndPoint)listener.LocalEndpoint).Port}";

    public void Dispose() => listener.Dispose();

    private async Task Serve()
    {
        while (true)
        {
            using var client = await listener.AcceptTcpClientAsync();
            try
            {
                Stream stream = client.GetStream();
                if (certificate is not null)
                {
                    var secure = new SslStream(stream);
                    await secure.AuthenticateAsServerAsync(certificate);
                    stream = secure;
                }
                var reply = answer(await Read(stream));
                await stream.WriteAsync(Encoding.Latin1.GetBytes(reply.ReplaceLineEndings("\r\n")));
            }
            catch (Exception error) when (error is IOException or System.Security.Authentication.AuthenticationException)
            {
                // The client hung up: what some tests are about.
            }
        }
    }

    private static async Task<string> Read(Stream stream)
    {
        var request = "";
        var buffer = new byte[4096];
        while (!IsWhole(request) && await stream.ReadAsync(buffer) is > 0 and var count)
            request += Encoding.Latin1.GetString(buffer, 0, count);
        return request;
    }

    private static bool IsWhole(string request)
    {
        var end = request.IndexOf("\r\n\r\n", StringComparison.Ordinal);
        var length = request.Split("Content-Length: ") is [_, var rest, ..] ? int.Parse(rest.Split('\r')[0]) : 0;
        return end >= 0 && request.Length >= end + 4 + length;
    }
}
