using System.Text.Json;
using Engine;
using Qel.Brenlo;
using Qel.Protocol;

namespace Device;

/// <summary>A store where nothing costs anything. Purchases that the app has not confirmed are kept in a file and delivered again.</summary>
internal sealed class Store(Phone phone) : IPurchaseStore
{
    private readonly List<PurchasedProduct> pending = Read();
    private readonly HashSet<string> products = [];
    private IPurchaseListener? listener;

    private static string File => Path.Combine(Host.DataFolder, "purchases.json");

    public void Initialize(IPurchaseListener listener, IEnumerable<string> productIds)
    {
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
            foreach (var product in pending.ToArray())
                listener.ProcessPurchase(product);
        });
    }

    public void InitiatePurchase(string productId)
    {
        if (!products.Contains(productId))
        {
            phone.Later(0, () => listener?.OnPurchaseFailed(productId, PurchaseFailureReason.ProductUnavailable));
            return;
        }
        phone.Ask(new Question("Buy", Phone.Say("@Device_Pay", productId), Phone.Say("@Device_PayYes"), decision =>
        {
            if (decision == Decision.Yes)
                Deliver(productId);
            else
                listener?.OnPurchaseFailed(productId, decision == Decision.No ? PurchaseFailureReason.UserCancelled : PurchaseFailureReason.PaymentDeclined);
        }));
    }

    public void ConfirmPendingPurchase(PurchasedProduct product)
    {
        pending.Remove(product);
        Keep();
    }

    private void Deliver(string productId)
    {
        var transaction = $"TEST-{Guid.NewGuid():N}";
        var json = JsonSerializer.Serialize(new { productId, orderId = transaction });
        var payload = JsonSerializer.Serialize(new { json, signature = TestProof.Of(json) });
        var product = new PurchasedProduct(productId, transaction, JsonSerializer.Serialize(new { Store = "Test", TransactionID = transaction, Payload = payload }));
        pending.Add(product);
        Keep();
        listener?.ProcessPurchase(product);
    }

    private static List<PurchasedProduct> Read() =>
        (Host.DataFolder.Length == 0 ? null : SafeFile.Read(File, static bytes => JsonSerializer.Deserialize<List<PurchasedProduct>>(bytes))) ?? [];

    private void Keep()
    {
        if (Host.DataFolder.Length > 0)
            SafeFile.Write(File, JsonSerializer.SerializeToUtf8Bytes(pending));
    }
}
