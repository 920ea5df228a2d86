/*
 * Plays one buyer in a draw test by joining an app sign-in to a socket in the treasure room. Enter
 * signs the account in, opens the room and looks at an issue; Buy and GetFreeOrder then act on the
 * issue that Look stored last, so a Look must come first. Their replies go back unchecked, which
 * lets a test inspect refusals.
 */
using System.Text.Json.Nodes;
using Qel.Protocol.Sockets;
using static Server.Tests.TestSocket;

namespace Server.Tests.Draws;

/// <summary>A member in the room of the draws, in an issue of the envelope, whose units cost ten cents.</summary>
internal sealed class Bidder(TestApp app, TestSocket socket) : IDisposable
{
    public TestApp App => app;
    public TestSocket Socket => socket;
    public TreasureDetailResponse Issue { get; private set; } = null!;

    public static async Task<Bidder> Enter(TestServer server, string account = "google-1", int pubId = 1)
    {
        var app = await server.SignInMember(account);
        var bidder = new Bidder(app, await server.Enter(RoomId.Treasure, app));
        await bidder.Look(new() { ["pubId"] = pubId });
        return bidder;
    }

    /// <summary>Enters the same issue again, or another.</summary>
    public async Task<TreasureDetailResponse> Look(JsonObject? at = null) =>
        Issue = Read<TreasureDetailResponse>(await socket.Ask(100, at ?? new() { ["issueId"] = Issue.issueId }));

    /// <summary>
    /// By default cash covers what free orders and vouchers leave: 4 units with free 1 and vouchers
    /// 2 send (4 - 1 - 2) / 10 = 0.10. Explicit cash or worth sends sums that do not match.
    /// </summary>
    public Task<SocketReply> Buy(int units = 1, double? cash = null, int free = 0, int vouchers = 0, double? worth = null) =>
        socket.Ask(101, new()
        {
            ["issueId"] = Issue.issueId,
            ["buyNum"] = units,
            ["buyMoney"] = cash ?? (units - free - vouchers) / 10.0,
            ["freeCount"] = free,
            ["voucherQuantity"] = vouchers,
            ["voucherMoney"] = worth ?? vouchers / 10.0,
        });

    public Task<SocketReply> GetFreeOrder(GetFreeType way) =>
        socket.Ask(116, new() { ["type"] = (int)way, ["count"] = 1, ["pubId"] = Issue.pubId, ["issueId"] = Issue.issueId });

    /// <summary>
    /// Vouchers counts the first entry of the list, or 0 when there is none.
    /// </summary>
    public async Task<(double Cash, int Vouchers, int Free)> Holdings()
    {
        await socket.Received();
        var balances = Read<AccountMemberInfo>(await socket.Ask(107));
        return (balances.money, balances.vouchers?.FirstOrDefault()?.Quantity ?? 0, balances.freeCount);
    }

    public void Dispose() => socket.Dispose();
}
