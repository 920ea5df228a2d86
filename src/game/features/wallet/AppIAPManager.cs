using System.Text.Json;

namespace Qel.Brenlo;

/// <summary>
/// Sells coin packs through the phone's store. What was bought stays pending there until the server has granted it, so that the store
/// delivers it again if the game ends in between.
/// </summary>
[OfDevice]
public sealed class AppIAPManager : SingleMono<AppIAPManager>, IPurchaseListener
{
    /// <summary>Seconds until the mask over a purchase shows its spinner.</summary>
    private const float S_SpinnerDelay = 5;

    private readonly Dictionary<int, RechargeInfo> mAllProducts = [];

    /// <summary>Every product that has been listed in this run.</summary>
    private readonly HashSet<string> mBuilder = [];

    /// <summary>What was paid for and is being confirmed, and what waits until the player who paid is back.</summary>
    private readonly List<PurchasedProduct> mConfirming = [];
    private readonly List<PurchasedProduct> mWaiting = [];

    private IPurchaseStore? m_Controller;
    private AppIAPInitialedState mInitialedState;
    private string mCurPurshasingOrderId = "";
    private string? mCurPurshasingProductId;
    private int mPayment;
    private long mBuyer;
    private bool mIsPurshing;

    static AppIAPManager() => PlayerEnd.Runs(static () => S_Instance.KeepForPayer());

    /// <summary>The phone's store; the program sets it before the app starts.</summary>
    public static IPurchaseStore? Store { get; set; }

    public override bool IsNotDestroyedOnLoad => true;

    public void StartAPPIAPManager() => ApplicationManager.LogDebug("-----IAP----Start");

    /// <summary>Takes the packs of the latest list, and names them to the store until it has been ready once.</summary>
    public void SetProducts(IReadOnlyList<RechargeInfo?>? packs)
    {
        mAllProducts.Clear();
        if (packs is not { Count: > 0 })
            return;
        foreach (var pack in packs)
        {
            if (pack is null)
            {
                ApplicationManager.LogDebugError("Null Product");
                continue;
            }
            mAllProducts[pack.id] = pack;
            mBuilder.Add(pack.iapId ?? "");
        }
        if (mInitialedState != AppIAPInitialedState.InitialedSuccess)
            Store?.Initialize(this, mBuilder);
        PurchasedProduct[] waiting = [.. mWaiting];
        mWaiting.Clear();
        Array.ForEach(waiting, ProcessPurchase);
    }

    /// <summary>What the phone says of a product when it asks for the money: its name and its price.</summary>
    public (string Name, string Price) Describe(string productId)
    {
        var pack = mAllProducts.Values.FirstOrDefault(pack => pack.iapId == productId);
        return (pack?.title ?? productId, Cash(pack?.moneyPay ?? 0));
    }

    /// <summary>Has the player pay for a server's order; one purchase runs at a time.</summary>
    public void BeginPurchasing(int id, string orderID, int payment)
    {
        if (mInitialedState != AppIAPInitialedState.InitialedSuccess || m_Controller is null)
        {
            Tell("@SystemBusy");
            return;
        }
        if (mIsPurshing)
        {
            Debug.LogError("Is Purchasing .." + mCurPurshasingOrderId);
            return;
        }
        mCurPurshasingOrderId = orderID;
        mPayment = payment;
        mCurPurshasingProductId = mAllProducts.GetValueOrDefault(id)?.iapId;
        if (mCurPurshasingProductId is null)
        {
            ApplicationManager.LogDebugError("No product for pack {0}", id);
            return;
        }
        mIsPurshing = true;
        mBuyer = OauthDataMgr.Uid;
        UILoadingMaskPage.ShowUILoadingMask(nameof(AppIAPManager), S_SpinnerDelay);
        m_Controller.InitiatePurchase(mCurPurshasingProductId);
    }

    /// <summary>Asks the server for what was bought until it has decided.</summary>
    public void TryConfirmOrder(int payment, string rechargeNo, string orderData, PurchasedProduct product) =>
        RechargeModuleManager.RequestRechargeSucces((int)PayType.Google, payment, rechargeNo, orderData, (reply, error) =>
        {
            if (error is not null || reply?.data is not { payStatus: not PayStatus.Processing } verdict)
            {
                Repeat(() =>
                {
                    if (mConfirming.Contains(product))
                        TryConfirmOrder(payment, rechargeNo, orderData, product);
                });
                return;
            }
            mConfirming.Remove(product);
            if (verdict.payStatus == PayStatus.Success)
                Complete(product, verdict);
            else
                Tell(RechargeModuleManager.FailureOf(reply));
        });

    /// <summary>Tells the server of an order that was given up, until it has heard it.</summary>
    public void TryCancelOrder(int payment, string rechargeNo, string orderData) =>
        RechargeModuleManager.RequestRechargeCancel((int)PayType.Google, payment, rechargeNo, orderData, (_, error) =>
        {
            if (error is not null)
                Repeat(() => TryCancelOrder(payment, rechargeNo, orderData));
        });

    /// <inheritdoc/>
    public void OnInitializeFailed(InitializationFailureReason reason)
    {
        mInitialedState = AppIAPInitialedState.InitialedFail;
        if (reason == InitializationFailureReason.AppNotKnown)
            Debug.LogError("Is your App correctly uploaded on the relevant publisher console?");
        else
            Debug.Log(reason == InitializationFailureReason.PurchasingUnavailable
                ? "Billing disabled!"
                : "No products available for purchase!");
    }

    /// <inheritdoc/>
    public void ProcessPurchase(PurchasedProduct product)
    {
        var isCurrent = mIsPurshing && product.ProductId == mCurPurshasingProductId;
        EndPurchasing();
        if (OrderDataOf(product.Receipt) is not { } orderData)
            return;
        // The first look also notes who has paid.
        if (PlayerPrefsManager.GetLong(PayerKey(product), isCurrent ? mBuyer : OauthDataMgr.Uid) != OauthDataMgr.Uid)
        {
            mWaiting.Add(product);
            return;
        }
        mConfirming.Add(product);
        // Any other product is left over from before, and must not be booked on the order of this one.
        if (isCurrent)
            TryConfirmOrder(mPayment, mCurPurshasingOrderId, orderData, product);
        else
            TryConfirmOrder(0, "", orderData, product);
    }

    /// <inheritdoc/>
    public void OnPurchaseFailed(string productId, PurchaseFailureReason reason)
    {
        EndPurchasing();
        if (reason == PurchaseFailureReason.UserCancelled)
            TryCancelOrder(mPayment, mCurPurshasingOrderId, "");
        else
            Tell("@SystemBusy");
    }

    /// <inheritdoc/>
    public void OnInitialized(IPurchaseStore controller)
    {
        mInitialedState = AppIAPInitialedState.InitialedSuccess;
        m_Controller = controller;
    }

    private static string PayerKey(PurchasedProduct product) => $"PayerOf_{product.TransactionId}";

    /// <summary>The player goes before the server has granted what he paid for. The next one must not get it.</summary>
    private void KeepForPayer()
    {
        mWaiting.AddRange(mConfirming);
        mConfirming.Clear();
    }

    private void EndPurchasing()
    {
        if (mIsPurshing)
            UILoadingMaskPage.HideUILoadingMask(nameof(AppIAPManager), false);
        mIsPurshing = false;
    }

    private void Complete(PurchasedProduct product, RechargeCallbackResponse verdict)
    {
        m_Controller?.ConfirmPendingPurchase(product);
        PlayerPrefsManager.DeleteKey(PayerKey(product));
        OauthDataMgr.UpdateAccount(verdict.memberInfo, false, true);
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyPaySucces, verdict.memberInfo);
        OauthDataMgr.UpdateUserVip(UserIdentity.Vip);
        Tell("@paysuccess");
        WalletParts.Chime();
        UIStorePage.OnPackDelivered();
        AppsFlyerManager.Trace_RechargeSuccess(verdict.costMoney, product.TransactionId);
    }

    private static void Repeat(Action request) => AsyncManager.DelayDoActionAuto(AsyncManager.WaitFor_Second_5, request);

    /// <summary>The store's own words about a purchase and its signature; none where the receipt has none.</summary>
    private static string? OrderDataOf(string receipt)
    {
        static string? Member(string? json, string name)
        {
            using var document = JsonDocument.Parse(json ?? "");
            var root = document.RootElement;
            return root.ValueKind == JsonValueKind.Object && root.TryGetProperty(name, out var value) ? value.ToString() : null;
        }

        try
        {
            var payload = Member(receipt, "Payload");
            return $"{Member(payload, "json")}|{Member(payload, "signature")}";
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
