/*
 * Decides what stands on the pitch: nothing while the match runs or none is known, otherwise the
 * server's advert or, failing that, a button with a text. RequestAdvertInfor asks for the adverts
 * of two locations, and their answers reach OnResponseGetUserCenterAvdert, which calls
 * ShowAdver_MainAd. That method also runs when the state of the match changes. What a tap leads to
 * is stored in fields when the advert or button is shown, and the click methods read it from
 * there.
 */
namespace Qel.Brenlo;

// While nobody plays on the pitch an advert stands on it, or a button that leads to something livelier.
public partial class UIMatchMainPage
{
    private const int S_AdvertPosition = 1;
    private const float S_AdvertWidth = 614;

    [Element] private SceneObject m_MatchAdContent = null!;
    [Element] private Button m_AdButton = null!;
    [Element] private Text m_AdButtonText = null!;
    [Element] private NetImage m_MatchAd = null!;
    [Element("MatchAd")] private Button m_MatchBtn = null!;

    /// <summary>
    /// This flag and the next one follow the UIMatchMainAdPage request alone: one is true while it
    /// is under way, the other after it came back with an error.
    /// </summary>
    private bool mIsRequestAdvert_MainAd;
    private bool mIsErrorResponse_MainAd;
    private bool IsContainInPlayGame;
    private ClickType m_bannerClickJumpType;
    private string? m_bannerClickValue;

    protected override void OnBeforeDestroyed()
    {
        // Drops the stored adverts of both locations that RequestAdvertInfor asks for; the two
        // lists must stay the same.
        base.OnBeforeDestroyed();
        AdvertDataMgr.S_Instance.RemoveNormalAd(AdvertLocation.UIMatchMainPage);
        AdvertDataMgr.S_Instance.RemoveNormalAd(AdvertLocation.UIMatchMainAdPage);
    }

    private void RequestAdvertInfor()
    {
        // Set before the requests go out, so that an answer can only clear it afterwards.
        mIsRequestAdvert_MainAd = true;
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIMatchMainPage, false);
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIMatchMainAdPage, false);
    }

    private void OnResponseGetUserCenterAvdert(
        int messageId, AdvertLocation location, ResponseModelOfListOfAdvertResponseModel? response, HttpErrorResponse? error)
    {
        if (location == AdvertLocation.UIMatchMainAdPage)
        {
            mIsRequestAdvert_MainAd = false;
            mIsErrorResponse_MainAd = error is not null;
        }
        // Runs for the answer of any location, since it reads the stored advert and not the
        // response.
        ShowAdver_MainAd(S_AdvertPosition);
    }

    /// <summary>What is stored is stale when the last request has failed.</summary>
    private AdvertResponseModel? GetPositionMainAdvert(int position, out bool isNeedRequest)
    {
        // True only when no request is under way and the last one failed. During a request a
        // stored advert therefore still counts as usable.
        isNeedRequest = !mIsRequestAdvert_MainAd && mIsErrorResponse_MainAd;
        return AdvertDataMgr.S_Instance.GetLocaltion_PositionAd(AdvertLocation.UIMatchMainAdPage, position);
    }

    private void ShowAdver_MainAd(int position)
    {
        if (mMatchInfor is null or { state: MatchState.Running })
            HideAdverts();
        else if (GetPositionMainAdvert(position, out var isNeedRequest) is { } advert && !isNeedRequest)
            ShowServerAdvert(advert);
        else
            ShowMatchMainDefaultAd();
    }

    private void HideAdverts() => m_MatchAdContent.Active = m_MatchAd.Object.Active = false;

    private void ShowServerAdvert(AdvertResponseModel advert)
    {
        m_MatchAdContent.Active = false;
        // The target is stored before the picture has loaded, so it is in place by the time the
        // picture can be tapped.
        m_bannerClickJumpType = advert.clickType;
        m_bannerClickValue = advert.clickValue;
        AdvertPicture.ShowTitle(m_MatchAd.Object, advert);
        m_MatchAd.SetSpriteFromUrl(advert.adUrl, (isSuccess, sprite) =>
        {
            // The match may have kicked off while the picture was on its way.
            if (!isSuccess || sprite is null || mMatchInfor is { state: MatchState.Running })
                return;

            // The shape is set before the picture becomes active, so it does not appear at the
            // wrong size first.
            m_MatchAd.Rect.TakeShapeOf(sprite, S_AdvertWidth);
            m_MatchAd.Object.Active = true;
        }, true, SpritePathDefine.DefaultNetDownloadSpritePath);
    }

    private void ShowMatchMainDefaultAd()
    {
        m_MatchAdContent.Active = true;
        m_MatchAd.Object.Active = false;
        // Kept in a field so that OnAdButtonClick does what the text promised, even if matches
        // have started or ended since.
        IsContainInPlayGame = MatchInforDataMgr.IsContainInplayGames();
        m_AdButtonText.Value = Say(IsContainInPlayGame ? "@matchAdTip1" : "@matchAdTip2");
        // The width follows the text just set, so this must come after it.
        m_AdButton.Rect.SetSizeDataX(m_AdButtonText.PreferredWidth);
    }

    private void OnMatchMainAdClick() => APPFunctionJumpManager.JumpTo(m_bannerClickJumpType, m_bannerClickValue);

    private void OnAdButtonClick()
    {
        if (!IsContainInPlayGame)
        {
            APPFunctionJumpManager.JumpTo(ClickType.SimulateCup);
            return;
        }

        // The page must go back first: only then can the current page be the list. If it is
        // another page, the cast gives null and no list is switched.
        UIPageManager.BackPage();
        (UIPageManager.CurUIBaseChangePage as UIMatchListPage)?.ShowMatchListView(MatchInforTypeEum.Hot);
    }
}
