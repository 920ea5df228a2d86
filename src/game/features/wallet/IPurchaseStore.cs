namespace Qel.Brenlo;

/// <summary>The phone's store, which sells the app's packs.</summary>
public interface IPurchaseStore
{
    /// <summary>
    /// Names the products that the app sells, by their ids in the store. The listener hears of everything, in later frames.
    /// </summary>
    void Initialize(IPurchaseListener listener, IEnumerable<string> productIds);

    void InitiatePurchase(string productId);

    /// <summary>The player has got the goods. Until then the purchase is delivered again at each start.</summary>
    void ConfirmPendingPurchase(PurchasedProduct product);
}

/// <summary>What the store tells the app.</summary>
public interface IPurchaseListener
{
    void OnInitializeFailed(InitializationFailureReason reason);

    /// <summary>Something was bought, just now or in an earlier run. It stays pending until the app confirms it.</summary>
    void ProcessPurchase(PurchasedProduct product);

    void OnPurchaseFailed(string productId, PurchaseFailureReason reason);

    void OnInitialized(IPurchaseStore controller);
}

/// <summary>A product that was paid for. The receipt is JSON; its member "Payload" holds, as text, "json" and its "signature".</summary>
public sealed record PurchasedProduct(string ProductId, string TransactionId, string Receipt);

public enum InitializationFailureReason
{
    PurchasingUnavailable,
    NoProductsAvailable,
    AppNotKnown,
}

public enum PurchaseFailureReason
{
    PurchasingUnavailable,
    ExistingPurchasePending,
    ProductUnavailable,
    SignatureInvalid,
    UserCancelled,
    PaymentDeclined,
    DuplicateTransaction,
    Unknown,
}
