/*
 * Fills the link rows and the banner of the profile page from server answers that arrive as
 * events. ShowLinks runs from InitView with each account centre answer and sets the rows, while
 * later events for a single row call ShowLinked directly. The email and PayPal rows switch between
 * a reward state (ShowReward) and a linked state (ShowLinked), which write the same text and icon.
 * The banner has two sources, an advert for players who are logged in and a party requested for
 * guests, and both end in ShowBanner.
 */
namespace Qel.Brenlo;

/// <summary>What the player can link, each with its reward until he has, and the banner.</summary>
public partial class UIUserInfoChangePage
{
    private const float S_RewardWidth = 50;
    private static readonly Color S_RewardColor = ColorExpand.ColorFromRGB(0xFFD200);

    [Element] private Text m_VerfyNumber = null!;
    [Element] private Text m_AccountNumber = null!;
    [Element] private Text m_RewardNumber = null!;
    [Element] private Text m_PhoneNumber = null!;
    [Element] private Text m_AdvertTitle = null!;
    [Element] private NetImage m_EmailIcon = null!;
    [Element] private NetImage m_PaypalIcon = null!;
    [Element] private NetImage m_InviteIcon = null!;
    [Element] private NetImage m_BannerImg = null!;
    [Element] private SceneObject m_Content = null!;
    [Element] private Button m_BannerPanel = null!;

    /// <summary>
    /// Target of the banner last given to ShowBanner, set together with the value below and before
    /// the picture has loaded.
    /// </summary>
    private ClickType m_bannerClickJumpType;
    private string m_bannerClickValue = "";

    /// <summary>
    /// Called at initialization and again after a change of language. While IsVerify() is true
    /// neither the advert nor the party is requested.
    /// </summary>
    private void RequestBanner()
    {
        if (CommonDataMgr.IsVerify())
            return;
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIUserInfoChangePage, false);
        if (OauthDataMgr.CheckIsVisitor())
            transform!.FillFrom(static () => PartyModuleManager.RequestPartyByType(PartyModuleManager.GuestType), static () => true);
    }

    /// <summary>Review mode shows no cash.</summary>
    private static void ShowReward(Text text, NetImage icon, ItemNumModel? reward)
    {
        // Text and icon are switched as a pair. A Dollar reward is hidden while IsVerify() is
        // true, other items stay visible, and a null reward hides both.
        text.Object.Active = icon.Object.Active = reward is not null && (reward.ItemId != BusiType.Dollar || !CommonDataMgr.IsVerify());
        if (reward is null)
            return;
        text.Value = reward.ItemId == BusiType.Dollar ? "+" + Cash(reward.ItemNum) : "+" + Plain(reward.ItemNum);
        text.Color = S_RewardColor;
        icon.ShowPicture(reward.ItemPic, S_RewardWidth);
    }

    private void ListenToLinks()
    {
        // The address is read from OauthDataMgr and not from the event, so it has to be stored
        // there before the event is raised.
        Listen(UIEventUsage.ResponseEmailReflush, _ => ShowLinked(m_VerfyEmail, m_VerfyNumber, m_EmailIcon, OauthDataMgr.UserIEmail));
        Listen(UIEventUsage.ResponseInviteSuccess, _ => m_InvitationCode.Object.Active = false);
        Listen<List<WithdrawAccountModel>>(UIEventUsage.ResponseBindPalPay,
            (_, accounts) => ShowLinked(m_VerifyPaypal, m_AccountNumber, m_PaypalIcon, accounts[0].account));
    }

    private void ShowLinks(AccountCenterResponseModel center)
    {
        // An email that is present but not Verified still shows its reward, whereas PayPal counts
        // as linked once its account is non-empty.
        if (center.emailVfStatus == EmailVfStatus.Verified)
            ShowLinked(m_VerfyEmail, m_VerfyNumber, m_EmailIcon, center.email);
        else
            ShowReward(m_VerfyNumber, m_EmailIcon, center.vfEmailItem);
        if (string.IsNullOrEmpty(center.paypal))
            ShowReward(m_AccountNumber, m_PaypalIcon, center.bindPaypalItem);
        else
            ShowLinked(m_VerifyPaypal, m_AccountNumber, m_PaypalIcon, center.paypal);
        ShowReward(m_RewardNumber, m_InviteIcon, center.inviteItem);
        // Without the check a missing number would show as a lone plus.
        m_PhoneNumber.Value = string.IsNullOrEmpty(center.mobile) ? "" : "+" + center.mobile;
        ShowEntries();
    }

    /// <summary>A row that is done shows what was linked, and moves below those that still pay.</summary>
    private void ShowLinked(Button row, Text text, NetImage icon, string? linked)
    {
        icon.Object.Active = false;
        // ShowReward may have hidden this text for want of a reward, so it is switched on again.
        text.Object.Active = true;
        text.Value = linked ?? "";
        text.Color = ColorDefine.SWhiteColor;
        // The index is read anew on each call: with m_Content at 5, the row gets 4.
        row.Object.SiblingIndex = m_Content.SiblingIndex - 1;
    }

    private void ListenToBanners()
    {
        Listen<AdvertLocation, ResponseModelOfListOfAdvertResponseModel?, HttpErrorResponse?>(UIEventUsage.ResponseGetAdvertConfigure,
            (_, location, _, error) =>
            {
                // Answers for other locations are ignored. The response itself is not used, as
                // ShowAdvert reads the advert from AdvertDataMgr.
                if (location == AdvertLocation.UIUserInfoChangePage && error is null)
                    ShowAdvert();
            });
        Listen<List<PartyInfo>>(UIEventUsage.ResponseGetParty, (_, parties) =>
        {
            // The first party alone is used; a null or empty list matches nothing and leaves the
            // banner as it is.
            if (parties is [var party, ..])
                ShowBanner(party.imageUrl, party.title, party.clickType, party.clickValue);
        });
    }

    /// <summary>Guests see the offer to sign up in its place.</summary>
    private void ShowAdvert()
    {
        var advert = AdvertDataMgr.S_Instance.GetLocaltion_PositionAd(AdvertLocation.UIUserInfoChangePage, 1);
        // RequestBanner asks for the advert for guests too, so without this check it could replace
        // the party's banner if its answer came last.
        if (advert is not null && !OauthDataMgr.CheckIsVisitor())
            ShowBanner(advert.adUrl, advert.title, advert.clickType, advert.clickValue);
    }

    /// <summary>It shows once its picture has come, as high as that needs.</summary>
    private void ShowBanner(string? picture, string? title, ClickType clickType, string? clickValue)
    {
        m_AdvertTitle.Value = title ?? "";
        m_bannerClickJumpType = clickType;
        m_bannerClickValue = clickValue ?? "";
        m_BannerImg.SetSpriteFromUrl(picture, (isSuccess, sprite) =>
        {
            // The width must be above zero because the height below is divided by it.
            if (!isSuccess || sprite is not { Size.X: > 0 })
                return;
            m_BannerPanel.Object.Active = true;
            // Keeps the panel's width and the picture's proportions: a panel 600 wide with a
            // picture of 300 by 100 becomes 600 * 100 / 300 = 200 high.
            m_BannerPanel.Rect.SetSizeDataY(m_BannerPanel.Rect.Size.X * sprite.Size.Y / sprite.Size.X);
        });
    }
}
