using System.Text.RegularExpressions;
using Corvane;
using Qel.Brenlo;
using Qel.Protocol;
using Qel.Protocol.Http;

namespace Game.Tests.Net;

/// <summary>What becomes of requests when connections stall and break at any byte.</summary>
public sealed partial class RoughRoadTests : NetWorld
{
    private RoughRoad? mRoad;

    public RoughRoadTests() => Features = [static _ => new EchoFeature()];

    protected override bool IsHeldUp => mRoad is { IsHeldUp: true };

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_web_request_is_sent_once_and_ends_once(int seed)
    {
        var random = new Random(seed);
        mRoad = new RoughRoad(new Uri(Server.Addresses.Bases[HostRole.Trading]).Port, seed, Time);
        var host = $"http://127.0.0.1:{mRoad.Port}/v1";
        var ends = new List<string>();

        for (var number = 0; number < 100; number++)
        {
            var mark = $"mark{number}.";
            var url = HttpProtocolUrls.MakeGetUrl(host, HttpProtocolUrls.SendLoginCodeUrl, new() { ["account"] = mark });
            UnityNetworkManager.RequestGet<ResponseModelOfOauthSendResponseModel>(url, (reply, error) => ends.Add(reply?.data?.code ?? $"{mark} {error!.code}"), false);
            Pass(random.NextDouble() * 2, 0.1);
        }
        Pass(15, 0.1);

        Assert.Equal(Enumerable.Range(0, 100), ends.Select(static end => int.Parse(Mark().Match(end).Groups[1].Value)).Order());
        Assert.Contains(ends, static end => end.EndsWith('.'));
        Assert.Contains(ends, static end => end.EndsWith(" 0"));
        Assert.Contains(ends, static end => end.EndsWith(" 408"));
        var sent = Mark().Matches(mRoad.Up).Select(static match => match.Value).ToList();
        Assert.Equal(sent.Distinct(), sent);
    }

    public override void Dispose()
    {
        mRoad?.Dispose();
        base.Dispose();
    }

    [GeneratedRegex(@"mark(\d+)\.")]
    private static partial Regex Mark();
}
