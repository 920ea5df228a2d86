/*
 * Draws what surrounds the balances in the bar. ShowBaseView fits background and contents to the
 * current page; InitView fills in the player, whose parts the OnResponse handlers then renew one
 * by one. Messages go round in mUIHeadBrocastController, as each one that has passed is queued
 * again. Two endless coroutines poll signal and clock. The controller and deviceNetworkManager
 * must be set before messages or signal are shown.
 */
using System.Collections;
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>What the bar shows beside the balances: how it fits the page, the player, the inbox, messages, signal and clock.</summary>
public partial class UIHeadInforPopup
{
    private const int S_HomeColour = 0x100D1F;
    private const int S_OtherColour = 0x231B28;
    private const int S_MostWifiLevel = 3;

    /// <summary>Pages with a background that reaches under the bar.</summary>
    private static readonly string[] mAllNeedHideHeadBgPageNames =
    [
        NameDefine.UIVirtualCupMainPageName, NameDefine.UISicboMainPageName, NameDefine.UINFLMainPageName, NameDefine.UINBAMainPageName,
        NameDefine.UISlotYingChaoPageName, NameDefine.UISlotXiJiaPageName, NameDefine.UISlotYiJiaPageName,
    ];

    /// <summary>
    /// Pages that get neither background image; this list wins over the one above.
    /// </summary>
    private static readonly string[] mAllNeedHideAllHeadBgPageNames = [NameDefine.UIMLBMainPageName];

    [Element] private Image m_HeadBgImage1 = null!;
    [Element] private Image m_HeadBgImage2 = null!;
    [Element] private Image m_BaseInfor = null!;
    [Element] private SceneObject m_UserInforContent = null!;
    [Element] private Button m_OnAvatar = null!;
    [Element] private Image m_Avatar = null!;
    [Element] private NetImage m_Farme = null!;
    [Element] private Text m_PlayerName = null!;
    [Element] private Image m_Crown = null!;
    [Element] private Image m_Lv = null!;
    [Element] private SceneObject m_BackContent = null!;
    [Element] private Button m_BackButton = null!;
    [Element] private Button m_ShareBtn = null!;
    [Element] private Button m_InboxEntry = null!;
    [Element] private SceneObject m_InboxRedPoint = null!;
    [Element] private LayoutRect m_MessageContentMask = null!;
    [Element] private SceneObject m_Loudspeaker = null!;
    [Element] private Image m_NetworkSignal = null!;
    [Element] private Text m_CurrentTime = null!;

    private UIHeadBrocastController mUIHeadBrocastController = null!;
    private DeviceNetworkManager deviceNetworkManager = null!;

    /// <summary>A message has passed; it comes again behind the others.</summary>
    protected virtual void OnUIHeadBrocastControllerCompleteShowItem(UILanternMessageItem item) =>
        mUIHeadBrocastController.ShowMessage(item.mInforData);

    private void ShowBaseView()
    {
        var page = UIPageManager.CurUIBaseChangePage?.PageName;
        var isBare = mAllNeedHideAllHeadBgPageNames.Contains(page);
        var isLight = mAllNeedHideHeadBgPageNames.Contains(page);
        var isHome = page == NameDefine.UIHomePageName;
        // At most one background is on. Before there is a current page its name is null, which is
        // in neither list and is not the home page, so the first image and the back content show.
        m_HeadBgImage1.Object.Active = !isBare && !isLight;
        m_HeadBgImage2.Object.Active = !isBare && isLight;
        m_UserInforContent.Active = isHome;
        m_PlayerName.Value = OauthDataMgr.UserOauthInfor?.username ?? "";
        m_BackContent.Active = !isHome;
        m_BaseInfor.Color = ColorExpand.ColorFromRGB(isHome ? S_HomeColour : S_OtherColour);
        // Switched off on each call, so whoever wants it visible has to switch it on afterwards.
        m_ShareBtn.Object.Active = false;
    }

    private void InitView()
    {
        // Calling the handlers directly lets the first showing and later changes share one path;
        // they don't read the id.
        OnResponseSetAvatar((int)UIEventUsage.ResponseSetAvatar);
        m_Farme.SetSpriteFromUrl(OauthDataMgr.UserOauthInfor?.avatarFrame, null, true, SpritePathDefine.AvatarAddPath);
        m_Lv.ShowLevel(OauthDataMgr.UserOauthInfor?.level ?? 0);
        OnResponseVipReflush((int)UIEventUsage.ResponseVipReflush);
    }

    private void OnResponseSetAvatar(int messageId) =>
        m_Avatar.Object.Get<NetImageComponent>()
            ?.SetSpriteFromUrl(OauthDataMgr.UserAvatar, null, true, SpritePathDefine.DefaultAvaterIconPath);

    private void OnResponseGetUserCenter(int messageId, AccountCenterResponseModel center)
    {
        // Name and level come from the answer itself, so it doesn't matter whether OauthDataMgr
        // has taken it over yet.
        m_PlayerName.Value = center.username ?? "";
        m_Lv.ShowLevel(center.level);
    }

    private void OnResponseSetFrame(int messageId, SetFramesInfo frame) =>
        m_Farme.SetSpriteFromUrl(frame.itemPic, null, true, SpritePathDefine.AvatarAddPath);

    private void OnResponseVipReflush(int messageId) => m_Crown.Object.Active = OauthDataMgr.CheckIsRechargeUser();

    private void OnResponseGetCommonData(int messageId, BadgeModel? badge)
    {
        // The badge's content isn't read; its arrival is only the sign to look again at the
        // message and notice data.
        if (badge is not null)
            ShowInboxEntry();
    }

    private void ShowInboxEntry()
    {
        // The entry shows only on the home page and not while IsVerify holds. The red point is set
        // independently of that, by a new message or a new notice.
        m_InboxEntry.Object.Active = UIPageManager.IsCurPageMatch(NameDefine.UIHomePageName) && !CommonDataMgr.IsVerify();
        m_InboxRedPoint.Active = MessageDataMgr.mIsConTainNewMessage || NoticeDataMgr.mIsConTainNewNotice;
    }

    private void ShowBrocastMessage()
    {
        var isShown = !CommonDataMgr.IsVerify();
        m_Loudspeaker.Active = m_MessageContentMask.Object.Active = isShown;
        if (!isShown)
            return;
        // Each call that gets here adds the handler, so a second call would queue every passed
        // message twice.
        mUIHeadBrocastController.OnCompleteTweenCallback += OnUIHeadBrocastControllerCompleteShowItem;
        QueueMessages();
    }

    private void OnResponseGetMission(int messageId, NewMissionListResponse list, bool isNeedSwitchMenu)
    {
        // The list that came along isn't used: QueueMessages reads MissionDataMgr.missionInfo,
        // which must hold the new messages before this event is raised.
        if (isNeedSwitchMenu)
            QueueMessages();
    }

    /// <summary>Queues all messages in their order, beginning anywhere.</summary>
    private void QueueMessages()
    {
        // Cleared before the check, so old messages also go when there are no new ones. Without
        // this, the messages already going round would mix with the new ones.
        mUIHeadBrocastController.ClearAllContentItem(false);
        if (CommonDataMgr.IsVerify() || MissionDataMgr.missionInfo?.Marquess is not { Count: > 0 } messages)
            return;
        // With A, B and C beginning at B, the order is B, C, A and then B again, since passed
        // messages rejoin at the end.
        foreach (var message in messages.BeginningAnywhere())
            mUIHeadBrocastController.ShowMessage($"{message.content}<color=#ffd200> {message.LightString}</color>");
    }

    private IEnumerator ShowNetState()
    {
        // Runs until the coroutine is stopped; a change of network shows after three seconds at
        // the latest.
        while (true)
        {
            ShowNetState(deviceNetworkManager.singalStrength);
            yield return Wait.Seconds(3);
        }
    }

    private void ShowNetState(int strength)
    {
        var isWifi = deviceNetworkManager.currentNetType == 2;
        // Wi-Fi has one picture fewer, so strengths 2 and 3 share level 2 there, and level 4 is
        // cut to 3 below. On cellular, strength 3 gives level 3 and anything higher 4. Strengths 0
        // and 1 give level 1 on both.
        var level = strength switch { < 2 => 1, 2 => 2, 3 => isWifi ? 2 : 3, _ => 4 };
        // A network type other than 1 or 2 leaves the last picture in place.
        if (isWifi)
            m_NetworkSignal.ShowSprite(SpritePathDefine.Sprite_WifiX, Math.Min(level, S_MostWifiLevel));
        else if (deviceNetworkManager.currentNetType == 1)
            m_NetworkSignal.ShowSprite(SpritePathDefine.Sprite_CellularX, level);
    }

    /// <summary>Looks often, since an absence or a machine that slept moves the clock at once.</summary>
    private IEnumerator ShowSystemTime()
    {
        while (true)
        {
            // In a custom format the colon stands for the culture's own time separator; the
            // invariant culture keeps it a colon, as in 15:05.
            m_CurrentTime.Value = DateTime_Ex.Now.ToString("HH:mm", CultureInfo.InvariantCulture);
            yield return AsyncManager.WaitFor_Second_1;
        }
    }
}
