/*
 * Plays the steps of buying a coin pack for other tests: Order opens the purchase, Receipt makes
 * the text that serves as its proof, and Confirm posts that text back under the order's number.
 */
using System.Text.Json;

namespace Server.Tests.Store;

/// <summary>Buys coin packs as the app and its phone do.</summary>
internal static class Till
{
    public static Task<ResponseModelOfRechargeGoResponseModel> Order(TestApp app, int pack, PayType way = PayType.Google) =>
        app.Post<ResponseModelOfRechargeGoResponseModel>(RequestPaths.GetGoRechargeUrl, ("id", pack), ("payType", (int)way));

    public static async Task<RechargeCallbackResponse> Confirm(TestApp app, string number, string data) =>
        (await app.Post<ResponseModelOfRechargeCallbackResponse>(
            RequestPaths.GetGoRechargeCallbackUrl, ("rechargeNo", number), ("orderStatus", 1), ("orderData", data))).data!;

    public static string Receipt(string productId, string orderId)
    {
        // The proof covers exactly this string, so both go out together.
        var json = JsonSerializer.Serialize(new { productId, orderId });
        return $"{json}|{TestProof.Of(json)}";
    }
}
