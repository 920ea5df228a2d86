/*
 * Turns a player's ledger rows of one currency, a page at a time, into the records that the app
 * lists. The request's type picks the currency through Kinds, the query reads the page, and each
 * row becomes a RecordCoin with its reason put into words.
 */
using Qel.Protocol.Http;

namespace Server.Wallet;

/// <summary>Every change of a balance, the newest first.</summary>
internal sealed class HistoryFeature(Services services) : Feature
{
    // In the order of the app's numbers, which begin with 1.
    private static readonly BusiType[] Kinds = [BusiType.Diamond, BusiType.Coin, BusiType.Ticket, BusiType.Dollar, BusiType.Voucher];

    public override void Open(Api api) => api.Get(RequestPaths.GetRecordUrl, List);

    private List<RecordCoin> List(Request request)
    {
        var uid = request.Player.Uid;
        // The app counts from 1 and the array from 0: type 1 is Diamond, type 5 is Voucher. The
        // bounds keep the index inside the array.
        var kind = Kinds[request.Int("type", min: 1, max: Kinds.Length) - 1];
        var (limit, offset) = request.Page;
        var rows = services.Database.All<(long Id, long Change, long Left, int Entry, string Reason, long At)>($"""
            select id, change, rest, entry, reason, at from ledger where uid = {uid} and kind = {kind}
            order by id desc limit {limit} offset {offset}
            """);
        // The change goes out without its sign, with the row's entry beside it as tradeType. The
        // itemId is the currency's own number, not the type that was asked for.
        return rows.ConvertAll(row => new RecordCoin
        {
            id = (int)row.Id,
            uid = uid,
            itemId = (int)kind,
            deal = new Amount(kind, Math.Abs(row.Change)).Shown,
            rest = new Amount(kind, row.Left).Shown,
            tradeType = row.Entry,
            dealComment = request.Say(row.Reason),
            opName = request.Say(row.Reason),
            recordNo = $"{row.Id}",
            createdAt = row.At,
            platform = (int)Platform.ANDROID,
            remark = "",
            gotag = "",
            orderNo = "",
        });
    }
}
