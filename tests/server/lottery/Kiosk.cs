/*
 * Sends the requests of the three lotteries for the tests, which pass one of the Paths values to
 * choose the game. Order fills in a form through Form and posts it, while a test of refusals can
 * take the form alone and send it itself.
 */
using System.Text.Json;

namespace Server.Tests.Lottery;

/// <summary>Asks for the three lotteries as the app does.</summary>
internal static class Kiosk
{
    public static readonly Paths Lotto = new(
        RequestPaths.GetLottoIssueUrl, RequestPaths.GetLottoPlaceOrderUrl,
        RequestPaths.GetLottoCheckNumsUrl, RequestPaths.GetLottoProjectsUrl);
    public static readonly Paths Pick = new(
        RequestPaths.GetSuperPickIssue, RequestPaths.GetPickPlaceOrderUrl,
        RequestPaths.GetSuperPickCheckNumsUrl, RequestPaths.GetPickProjectsUrl);
    public static readonly Paths Ball5 = new(
        RequestPaths.GetIssueUrl, RequestPaths.GetPlaceOrderUrl,
        RequestPaths.GetCheckNumsUrl, RequestPaths.GetProjectsUrl);

    /// <summary>
    /// Issue number 0 asks for the issue now on sale, which is the one Form puts into an order.
    /// </summary>
    public static async Task<LotyIssueResponse> Issue(TestApp app, Paths game) =>
        (await app.Get<ResponseModelOfLotyIssueResponse>(game.Issue, ("issue", 0))).data!;

    /// <summary>Shows wins that are news.</summary>
    public static async Task<MatchAwards> Wins(TestApp app) =>
        app.Show((await app.Get<ResponseModelOfBall5AwardResponse>(RequestPaths.GetNoticeAwardUrl)).data!);

    public static async Task<LotyOrderResponse> Order(
        TestApp app, Paths game, int total, string[] lines, params (string, object)[] changes) =>
        (await app.Post<ResponseModelOfLotyOrderResponse>(game.Order, await Form(app, game, total, lines, changes))).data!;

    public static async Task<(string, object)[]> Form(
        TestApp app, Paths game, int total, string[] lines, (string Name, object)[] changes)
    {
        (string Name, object)[] usual =
        [
            ("issue", (await Issue(app, game)).issue),
            ("betCodes", JsonSerializer.Serialize(lines)),
            ("lines", lines.Length),
            ("multiple", 1),
            ("total", total),
        ];
        // UnionBy keeps the first field of each name, so a change replaces the usual value, as
        // ("lines", 2) does, and a new name such as issueCount is added. The total is the caller's
        // and is not checked here.
        return [.. changes.UnionBy(usual, static field => field.Name)];
    }

    public sealed record Paths(RequestPath Issue, RequestPath Order, RequestPath Check, RequestPath Projects);
}
