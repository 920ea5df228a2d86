/*
 * Shows the goods of the store as cards and leads to the redeemed goods, the code window and the
 * policy. On becoming visible it draws the goods already held and hands FillFrom the request for
 * them; the answer draws them again. It also ends the trip to the address list by opening the
 * window of the good that AccountModuleManager still holds.
 */
namespace Qel.Brenlo;

/// <summary>The redeem store: goods for coins.</summary>
public class UIRedeemPage : UIBaseChangePage
{
    [Element] private SceneObject m_Shelves = null!;
    [Element] private SceneObject m_Content = null!;
    [Element] private Button m_onPolicy = null!;
    [Element] private Button m_onMyRedeem = null!;
    [Element] private Button m_onUseCode = null!;

    protected override void RegisterButtonEvent()
    {
        m_onMyRedeem.Clicked += static () =>
            UIPageManager.ShowPopWindow<UIMyRedeemListPopup>(NameDefine.UIMyRedeemListPopupName, PathDefine.UIMyRedeemListPopupPath);
        m_onUseCode.Clicked += static () => UIInputRedemptionCodePopWindow.ShowUIInputRedemptionCodePop();
        m_onPolicy.Clicked += static () => UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(
            true, "", "@openWebWindowPrompt", "@confirm", "@cancel", OpenPolicy, null, true);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<MaterialInfo>>(UIEventUsage.ResponseGetMaterial, (_, goods) => ShowGoods(goods));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(static () => true);
        ShowGoods(ExchangeDataMgr.materialInfosList);
        m_Shelves.FillFrom(ExchangeModuleManager.RequestGetMaterial, static () => ExchangeDataMgr.materialInfosList.Count > 0);
        // The player is back from choosing an address; without a good the flag is left over from his prizes.
        if (AccountModuleManager._isMaterialPopEntry && AccountModuleManager._currentMaterialinfo is { } good)
            UIRedeemPopWindow.Show(good);
        // Cleared only after Show, because InitView of the address window reads the flag to learn
        // whether to take the chosen address. It is cleared without a held good as well, so that
        // it doesn't reach a later visit.
        AccountModuleManager._isMaterialPopEntry = false;
    }

    private static void OpenPolicy() =>
        APPFunctionJumpManager.S_Instance.JumpWebView(HttpProtocolUrls.ProtocolPrivacyUrl, "#FFFFFF", "", "", 0, 0, 0);

    private void ShowGoods(List<MaterialInfo> goods)
    {
        // The cards are matched to the number of goods first, since Zip stops at the shorter side
        // and would leave out goods that have no card.
        UIDynamicListHelper.GetMatchUIItems(m_Content, goods.Count, PathDefine.UIRedeemItemPath);
        foreach (var (index, (card, good)) in m_Content.Children.Zip(goods).Index())
            card.GetOrAdd<UIRedeemItem>().InitReddemItemView(good, index);
    }
}
