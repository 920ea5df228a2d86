using System.Text.Json;

namespace Server.Store;

/// <summary>The phone's word that a product was paid for. No two payments have the same transaction.</summary>
internal sealed record Receipt(string Product, string Transaction)
{
    /// <summary>Reads "json|signature" of the phone's store; nothing unless the store has signed exactly this.</summary>
    public static Receipt? OfStore(string orderData)
    {
        var bar = orderData.LastIndexOf('|');
        if (bar < 0 || !TestProof.Holds(orderData[..bar], orderData[(bar + 1)..]))
            return null;
        try
        {
            var signed = JsonSerializer.Deserialize<Dictionary<string, string>>(orderData[..bar]) ?? [];
            var product = signed.GetValueOrDefault("productId");
            var transaction = signed.GetValueOrDefault("orderId");
            return product is null || transaction is null ? null : new(product, transaction);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>The phone's own service signs the product and the order, whose number is the transaction.</summary>
    public static Receipt? OfDevice(string orderData, string product, string orderNo) =>
        TestProof.Holds($"{product} {orderNo}", orderData) ? new(product, orderNo) : null;
}
