/*
 * Purchases are driven from both ends: the test class is the store the app talks to, and it hands
 * the app deliveries by calling the listener the app gave it. The constructor installs the store,
 * starts the app and signs in a visitor with 10,000 coins. Each test then delivers receipts, lets
 * time pass, and checks the coins, the pack list and the transactions confirmed back to the store.
 */
using System.Text.Json;
using Game.Tests.Account;

namespace Game.Tests.Wallet;

/// <summary>Purchases against the real server, with a store that delivers what a test tells it to.</summary>
public class PurchaseTests : LoginWorld, IPurchaseStore
{
    private readonly List<string> mCompleted = [];
    private IPurchaseListener mApp = null!;

    public PurchaseTests()
    {
        // Set before Begin, so that the starting app finds this store; the tests rely on
        // Initialize having filled mApp.
        AppIAPManager.Store = this;
        Begin();
        Server.Controls.Run("settled", "on");
        PlayerPrefsManager.SetBool("UIHomeModeule_Guide", false);
        Tap("onConfirm");
        Tap("onVisitor");
        Pass(1);
    }

    [Fact]
    public void A_forged_receipt_is_no_success_and_is_not_asked_about_again()
    {
        mApp.ProcessPurchase(Purchase("coin-pack-2", "forged", signature: "0"));
        Pass(0.5);
        Assert.StartsWith("We couldn't verify", TextOf("UIGenerateTextPopWindow"));

        Pass(5);

        Assert.False(IsShown("UIGenerateTextPopWindow"));
        Assert.Equal((10000, false), (OauthDataMgr.UserConin, OauthDataMgr.CheckIsRechargeUser()));
        // The forged purchase also stays unconfirmed towards the store.
        Assert.Empty(mCompleted);
    }

    [Fact]
    public void A_late_purchase_is_not_booked_on_the_order_of_another_pack()
    {
        EventTrigger.RegisterMessageHandler<RechargeGoInfo>((int)UIEventUsage.ResponseGoRecharge,
            static (_, order) => UIStorePage.GoRechargeProcess(order));
        RechargeModuleManager.RequestGoRecharge("2");
        Pass(0.5);

        // The open order is for pack 2, but pack 3 is delivered first. Both must be paid out, each
        // as its own pack.
        mApp.ProcessPurchase(Purchase("coin-pack-3", "late"));
        Pass(0.5);
        mApp.ProcessPurchase(Purchase("coin-pack-2", "ordered"));
        // The receipt "{}" carries no payload, so it adds neither coins nor a confirmation.
        mApp.ProcessPurchase(new("coin-pack-2", "unreadable", "{}"));
        Pass(0.5);

        Assert.Equal(["late", "ordered"], mCompleted);
        Assert.Equal(10000 + 110000 + 52000, OauthDataMgr.UserConin);
    }

    [Fact]
    public void Two_deliveries_at_once_list_each_pack_once_and_without_its_used_gift()
    {
        PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.StoreFirstTimeEntryKey, false);
        APPFunctionJumpManager.S_Instance.EntryStorepage(StoreType.Coins);
        Pass(1);

        mApp.ProcessPurchase(Purchase("coin-pack-1", "one"));
        mApp.ProcessPurchase(Purchase("coin-pack-2", "other"));
        Pass(1);

        Assert.Equal([0, 1, 2, 3, 4, 5, 6], RechargeDataMgr.rechargeInfoList.Select(static pack => pack.id));
        Assert.Equal(0, RechargeDataMgr.rechargeInfoList[1].GiftItemNum);
    }

    void IPurchaseStore.Initialize(IPurchaseListener listener, IEnumerable<string> productIds)
    {
        mApp = listener;
        listener.OnInitialized(this);
    }

    void IPurchaseStore.InitiatePurchase(string productId) { }

    void IPurchaseStore.ConfirmPendingPurchase(PurchasedProduct product) => mCompleted.Add(product.TransactionId);

    public override void Dispose()
    {
        // The store is static and would otherwise outlive this test.
        AppIAPManager.Store = null;
        base.Dispose();
    }

    /// <summary>
    /// The receipt is JSON nested as text: the order sits in the payload and the payload in the
    /// receipt. Without a given signature, one is made over the exact order text.
    /// </summary>
    private static PurchasedProduct Purchase(string productId, string orderId, string? signature = null)
    {
        var json = JsonSerializer.Serialize(new { productId, orderId });
        var payload = JsonSerializer.Serialize(new { json, signature = signature ?? TestProof.Of(json) });
        return new(productId, orderId, JsonSerializer.Serialize(new { Payload = payload }));
    }
}
