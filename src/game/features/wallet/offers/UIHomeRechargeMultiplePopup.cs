/*
 * Lists several offers in one window, building up to three rows and giving each the base class's
 * order method as its click callback.
 */
namespace Qel.Brenlo;

/// <summary>Up to three offers of the store, one below the other.</summary>
public class UIHomeRechargeMultiplePopup : UIRechargeOfferPopup
{
    private const int S_MostRows = 3;

    private readonly List<UIHomeRechargeItem> mAllUIHomeRechargeItems = [];

    [Element] private SceneObject m_CointList = null!;
    [Element] private Text m_UserLimitText = null!;

    private List<RechargeInfo> mRechargeConfigInfoModel = [];

    public static UIHomeRechargeMultiplePopup? ShowRechrgeMultiView(List<RechargeInfo> offers)
    {
        var window = UIPageManager.ShowPopWindow<UIHomeRechargeMultiplePopup>();
        window?.ShowMultiRechargeInfor(offers);
        return window;
    }

    public void ShowMultiRechargeInfor(List<RechargeInfo> offers)
    {
        // A copy, so later changes to the caller's list do not reach this window.
        mRechargeConfigInfoModel = [.. offers];
        m_UserLimitText.Value = $"{Limit}";
        ShowRechargeItemView();
    }

    public void ShowRechargeItemView()
    {
        // Five offers ask for three rows, two offers for two.
        UIDynamicListHelper.GetMatchUIItems(m_CointList, Math.Min(S_MostRows, mRechargeConfigInfoModel.Count),
            PathDefine.UIHomeRechargeItemPath, item => mAllUIHomeRechargeItems.Add(item.GetOrAdd<UIHomeRechargeItem>()));
        // Pairs rows and offers by position and stops at the shorter list, so an offer without a
        // row is passed over.
        foreach (var (item, offer) in mAllUIHomeRechargeItems.Zip(mRechargeConfigInfoModel))
            item.ShowItemView(offer, OnRechargeItemClickCallback);
    }
}
