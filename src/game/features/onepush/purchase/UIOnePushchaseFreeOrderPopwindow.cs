/*
 * Shows how many free orders are left for videos and for coins, and starts the claim of one.
 * InitView draws everything from the account and the product it is given. A video is started
 * through the jump manager, while coins send the request straight away. The outcome comes back as
 * events, after which the window redraws itself from the shared State and Record and stays open
 * for a further claim.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Offers today's free orders of a product, for a video or for coins.</summary>
public class UIOnePushchaseFreeOrderPopwindow : UIBasePopWindow
{
    [Element] private Button m_onWatch = null!;
    [Element] private Button m_onCoin = null!;
    [Element] private Button m_onClose = null!;
    [Element] private Text m_CoinNumber = null!;
    [Element] private Text m_NumberFrees = null!;
    [Element] private Text m_WatchFreeCount = null!;
    [Element] private Text m_CoinFreeCount = null!;
    [Element] private SceneObject m_WatchRed = null!;
    [Element] private SceneObject m_CoinRed = null!;

    private AccountMemberInfo mUserInfoData = new();
    private TreasureDetailResponse mPushchseData = new();

    public static void ShowOnePushchaseFreeOrder(AccountMemberInfo userData, TreasureDetailResponse? data) =>
        UIPageManager.ShowPopWindow<UIOnePushchaseFreeOrderPopwindow>()?.InitView(userData, data);

    protected override void RegisterButtonEvent()
    {
        m_onWatch.Clicked += OnWatchClick;
        m_onCoin.Clicked += OnCoinClick;
        m_onClose.Clicked += () => UIPageManager.HidePopwindow(this);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<bool>(UIEventUsage.ResponseBuyFree, OnResponseBuyFree);
        // The event's own values are not needed, as the redraw reads the shared state.
        Listen<bool>(UIEventUsage.ResponseGetOnePushIssuse, (_, _) => InitView(State.mUserFreeData, Record));
    }

    private void InitView(AccountMemberInfo userData, TreasureDetailResponse? data)
    {
        mUserInfoData = userData;
        // A null product keeps the one shown before, so the ids for a claim are not lost.
        mPushchseData = data ?? mPushchseData;
        m_CoinNumber.Value = QelCommon.HandleMoneyFormat(userData.freeUseCoin, true);
        m_NumberFrees.Value = Say("@FreeOrdersNumber", userData.freeCount);
        // What is left is what was offered less what was taken: 5 offered and 3 taken leave 2, and
        // the button can be pressed; 5 taken leave 0, and it turns grey.
        var forVideos = userData.advertFreeCount - userData.advertGetCount;
        var forCoins = userData.coinFreeCount - userData.coinGetCount;
        ShowWay(m_onWatch, SpritePathDefine.BigButton_ziseSpritePath, m_WatchRed, m_WatchFreeCount, forVideos);
        ShowWay(m_onCoin, SpritePathDefine.BigButton_jinseSpritePath, m_CoinRed, m_CoinFreeCount, forCoins);
    }

    private static void ShowWay(Button button, string sprite, SceneObject badge, Text count, int left)
    {
        // The button, badge and sprite follow the same test, so they cannot disagree.
        button.Interactable = left >= 1;
        badge.Active = left >= 1;
        count.Value = $"{left}";
        button.ShowSprite(left >= 1 ? sprite : SpritePathDefine.ButtonHuiseSpritePath);
    }

    private void OnWatchClick()
    {
        // PlayVideoAd is not told the product, so its ids have to be stored before the video
        // starts.
        WatchAdvertDataMgr.S_Instance.SetOnePushchaseFree(mPushchseData.pubId, mPushchseData.issueId);
        APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.PushchaseFreeOrder, true, WatchAdvertDataMgr.TreasureFree);
    }

    private void OnCoinClick()
    {
        // The balance is the one from the last InitView. If the check fails, no request is sent.
        if (OauthDataMgr.CheckUserCoinEnough(mUserInfoData.freeUseCoin))
            TreasureSocketClient.Instance.RequestBuyFreeOrder(GetFreeType.CoinBuyFree, 1, mPushchseData.pubId, mPushchseData.issueId);
    }

    private void OnResponseBuyFree(int messageId, bool isSuccess)
    {
        // After a failure the counts stay as they are.
        if (!isSuccess)
            return;
        // The count's position in the world is turned into a screen point for the tip, which needs
        // a main camera.
        var place = Camera.Main!.ToScreen(m_NumberFrees.Rect.WorldPosition);
        UIPushchaseGetFreeOrderTextPopWindow.ShowGenerateTextTip(true, "@SUCCESS", place, true);
        InitView(State.mUserFreeData, Record);
    }
}
