/*
 * Starts a server on a temporary folder and times spins against it over HTTP, first alone and then
 * while uploads and password logins run in parallel. Ratio owns the server and its folder; Compare
 * signs in, measures and divides the two medians. Its requests all go through Post, which adds the
 * common fields and signs them. A result near 1 means that slow requests don't hold up the spins.
 */
using System.Diagnostics;
using System.Net.Http.Headers;
using Corvane;
using Engine;
using Qel.Protocol;
using Qel.Protocol.Http;
using Server;
using SkiaSharp;

namespace Tools;

/// <summary>Measures a player's spins while others keep the server busy with what is slow: passwords and large pictures.</summary>
internal sealed class LockBench(GameServer server)
{
    private const string Address = "bench@example.org", Digest = "0123456789abcdef0123456789abcdef";
    private const int Spins = 300, Uploaders = 8;

    private static readonly HttpClient Client = new();

    private long sent;

    /// <summary>The usual time of a spin beside the others, in that of a spin alone.</summary>
    public static double Ratio()
    {
        var folder = Directory.CreateTempSubdirectory("brenlo-bench-").FullName;
        var server = GameServer.Start(new() { Data = folder, Assets = AssetFolder.Root, UseFreePorts = true, Log = Log.Error }).Result;
        try
        {
            return Task.Run(new LockBench(server).Compare).Result;
        }
        finally
        {
            // The server keeps its data in the folder, so it has to end before the folder is
            // deleted.
            server.DisposeAsync().AsTask().Wait();
            Directory.Delete(folder, true);
        }
    }

    private async Task<double> Compare()
    {
        server.Controls.Run("code", "123456");
        await Post(RequestPaths.SendEmailUrl, null, null, ("email", Address), ("type", "1"));
        // Registers the account with the code set above; the logins repeated later send only
        // address and password and need it to exist.
        await SignIn(LoginType.LOGIN_TYPE_Email, ("isRegister", "1"), ("code", "123456"));
        var guest = await SignIn(LoginType.LOGIN_TYPE_TOURISTS);
        server.Controls.GiveCoins(1_000_000);
        byte[][] pictures = [Picture(4000), Picture(8000)];
        // This first series is thrown away, so that the cost of first calls doesn't count towards
        // the time alone.
        await UsualSpin(guest);
        var alone = await UsualSpin(guest);

        using var over = new CancellationTokenSource();
        // Four uploaders send the picture of 4000 pixels a side and four that of 8000, all with
        // the token of the guest who spins; a ninth loop signs in by password.
        var others = Enumerable.Range(0, Uploaders)
            .Select(i => Repeat(() => Post(RequestPaths.SetUserAvatarUrl, guest, pictures[i % 2]), over.Token))
            .Append(Repeat(() => SignIn(LoginType.LOGIN_TYPE_Email), over.Token)).ToList();
        var beside = await UsualSpin(guest);
        await over.CancelAsync();
        await Task.WhenAll(others);
        return beside / alone;
    }

    private static async Task Repeat(Func<Task> request, CancellationToken over)
    {
        // The next request starts when the last is answered and at least 10 ms have passed. The
        // token is looked at only between requests, so cancelling lets a running one finish and
        // throws nothing.
        while (!over.IsCancellationRequested)
            await Task.WhenAll(request(), Task.Delay(10, CancellationToken.None));
    }

    /// <summary>A small file with very many pixels.</summary>
    private static byte[] Picture(int side)
    {
        using var bitmap = new SKBitmap(side, side, SKColorType.Gray8, SKAlphaType.Opaque);
        bitmap.Erase(SKColors.Black);
        using var file = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    /// <summary>The median of many.</summary>
    private async Task<TimeSpan> UsualSpin(string token)
    {
        var times = new List<TimeSpan>();
        while (times.Count < Spins)
        {
            var start = Stopwatch.GetTimestamp();
            var reply = await Post(RequestPaths.GetSlotMachineAwardUrl, token, null, ("coin", "100"));
            // A refusal may come back quickly, so it must end the measurement instead of counting
            // as a spin.
            if (!reply.Contains("hitInfo"))
                throw new Fault($"A spin was refused: {reply}");
            times.Add(Stopwatch.GetElapsedTime(start));
        }
        // Of 300 sorted times this takes index 150, the upper of the two middle ones; a few
        // outliers don't move it.
        return times.Order().ElementAt(Spins / 2);
    }

    private async Task<string> SignIn(LoginType kind, params (string, string)[] more)
    {
        var reply = await Post(RequestPaths.LoginOauthUrl, null, null,
            [("userType", $"{(int)kind}"), ("account", kind == LoginType.LOGIN_TYPE_Email ? Address : ""), ("password", Digest), .. more]);
        return SerializeManager.DeserializeObject<ResponseModelOfOauthResponseModel>(reply)?.data?.token?.tokenValue
            ?? throw new Fault($"A login was refused: {reply}");
    }

    private async Task<string> Post(RequestPath path, string? token, byte[]? file, params (string Name, string Value)[] fields)
    {
        var all = fields.Concat([("identity", "brenlo"), ("platform", "2"), ("version", "1.0.0"), ("uuid", "bench"), ("idfa", "")])
            .ToDictionary();
        // The counter gives requests of the same millisecond different values, also when several
        // loops send at once.
        all["t"] = $"{TimeProvider.System.GetUtcNow().ToUnixTimeMilliseconds() + Interlocked.Increment(ref sent)}";
        var text = RequestSignature.QueryText(path.Path, all);
        // The signature covers every field set so far, so it comes last; a field added after it
        // would go unsigned. The picture is not part of the signed text.
        all[RequestSignature.Field] = RequestSignature.Sign(RequestSignature.Version, text, ServerDefaults.Salt);
        var form = new MultipartFormDataContent();
        foreach (var (name, value) in all)
            form.Add(new StringContent(value), name);
        if (file is not null)
            form.Add(new ByteArrayContent(file), "file", "picture.png");
        var address = server.Addresses.Bases[path.Role!.Value] + path.Path;
        using var request = new HttpRequestMessage(HttpMethod.Post, address) { Content = form };
        request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", token);
        using var reply = await Client.SendAsync(request);
        return await reply.Content.ReadAsStringAsync();
    }
}
