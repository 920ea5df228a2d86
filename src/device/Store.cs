/*
 * Plays the app's purchases through without a real payment. Initialize registers the listener and
 * the products on sale, then hands over again what is still pending. InitiatePurchase puts a
 * question to the player, and a yes leads to Deliver, which records the purchase before the
 * listener hears of it. It stays in the pending list, and in the file behind it, until
 * ConfirmPendingPurchase takes it out.
 */
using System.Text.Json;
using Qel.Brenlo;
using Qel.Protocol;

namespace Device;

/// <summary>
/// A store where nothing costs anything. Purchases that the app has not confirmed are kept in a file and delivered again.
/// </summary>
internal sealed class Store(Phone phone) : IPurchaseStore
{
    private static readonly PhoneFile<List<PurchasedProduct>> File = new("purchases.json");

    private readonly List<PurchasedProduct> pending = File.Read();
    private readonly HashSet<string> products = [];
    private IPurchaseListener? listener;

    public void Initialize(IPurchaseListener listener, IEnumerable<string> productIds)
    {
        // Copied now, because the sequence is used only half a second later.
        var ids = productIds.ToList();
        phone.Later(0.5f, () =>
        {
            if (ids.Count == 0)
            {
                listener.OnInitializeFailed(InitializationFailureReason.NoProductsAvailable);
                return;
            }
            this.listener = listener;
            products.UnionWith(ids);
            listener.OnInitialized(this);
            // Goes through a copy, since a listener that confirms during the call removes from the
            // list, which would break the loop.
            foreach (var product in pending.ToArray())
                listener.ProcessPurchase(product);
        });
    }

    public void InitiatePurchase(string productId)
    {
        // Until Initialize has succeeded this set is empty, so every product is refused.
        if (!products.Contains(productId))
        {
            phone.Later(0, () => listener?.OnPurchaseFailed(productId, PurchaseFailureReason.ProductUnavailable));
            return;
        }
        phone.Ask(new Question("Buy", "wallet", AskToPay(productId), Phone.Say("@Device_PayYes"), decision =>
        {
            if (decision == Decision.Yes)
                Deliver(productId);
            else if (decision == Decision.No)
                listener?.OnPurchaseFailed(productId, PurchaseFailureReason.UserCancelled);
            else
                listener?.OnPurchaseFailed(productId, PurchaseFailureReason.PaymentDeclined);
        }));
    }

    /// <summary>Names goods and price.</summary>
    public static string AskToPay(string productId)
    {
        var (name, price) = AppIAPManager.S_Instance.Describe(productId);
        return Phone.Say("@Device_Pay", name, price);
    }

    public void ConfirmPendingPurchase(PurchasedProduct product)
    {
        pending.Remove(product);
        File.Write(pending);
    }

    private void Deliver(string productId)
    {
        var transaction = $"TEST-{Guid.NewGuid():N}";
        var json = JsonSerializer.Serialize(new { productId, orderId = transaction });
        // The signature covers exactly this string, so it is embedded as text and not as a nested
        // object.
        var payload = JsonSerializer.Serialize(new { json, signature = TestProof.Of(json) });
        var receipt = JsonSerializer.Serialize(new { Store = "Test", TransactionID = transaction, Payload = payload });
        var product = new PurchasedProduct(productId, transaction, receipt);
        // Must come before the listener is called: a confirmation made inside that call would
        // otherwise find nothing to remove, and the purchase would be delivered again.
        pending.Add(product);
        File.Write(pending);
        listener?.ProcessPurchase(product);
    }
}
