/*
 * Shows one frame in the list and handles the tap on it. An expireTime of 0 stands for a frame
 * that the player does not have: it is masked, and a tap leads to Offer. Other cells are marked
 * through Select, which keeps the marked cell in AccountDataMgr.currentSelectFrame so that one
 * mark moves between them. Only a tap also sends a message to the page, so marks set by SetIcon do
 * not count as the player's choice.
 */
namespace Qel.Brenlo;

/// <summary>A frame among those to choose from, with the time for which it is the player's.</summary>
public class UIFrameItem : Component
{
    /// <summary>
    /// The expireTime of a frame that does not run out; it is compared before any time is worked
    /// out for the text.
    /// </summary>
    private const long S_ForEver = int.MaxValue;

    [Element("IconBg")] private Image m_SelectImage = null!;
    [Element("IconBg/Icon")] private NetImage m_Icon = null!;
    [Element("IconBg/TimeGo")] private Image m_TimeBanner = null!;
    [Element("IconBg/TimeGo/Time")] private Text m_ExpireTime = null!;
    [Element] private SceneObject m_Mask = null!;

    /// <summary>Its frame; none in the cell that takes the frame off.</summary>
    public FramesListInfo? m_FramesListInfo { get; private set; }

    /// <summary>Opens the store at its frames.</summary>
    public static void OpenStore() => APPFunctionJumpManager.JumpTo(ClickType.BuyAvatarFrame);

    /// <summary>Shows a frame, or none. The one that the player wears becomes the chosen one.</summary>
    public void SetIcon(FramesListInfo? frame)
    {
        m_FramesListInfo = frame;
        m_Icon.SetSpriteFromUrl(frame?.itemPic, null, true, SpritePathDefine.AvatarAddPath);
        // A null frame matches neither pattern, so the empty cell has no mask and no time banner.
        m_Mask.Active = frame is { expireTime: 0 };
        m_TimeBanner.Object.Active = frame is { expireTime: not 0 };
        if (frame is { expireTime: not 0 })
            ShowTimeLeft(frame.expireTime);
        // The cell may have shown another frame before, so its old mark goes first; Select below
        // puts it back where it is due.
        SetShowSelect(false);
        if (frame is null || (frame.expireTime != 0 && frame.itemId == OauthDataMgr.UserOauthInfor?.avatarFrameId))
            Select();
    }

    /// <summary>Marks it in place of the one that was chosen before.</summary>
    public void Select()
    {
        // The old mark goes before the new one is set. The other way round, selecting the marked
        // cell again would leave it unmarked.
        AccountDataMgr.currentSelectFrame.OrNull()?.SetShowSelect(false);
        AccountDataMgr.currentSelectFrame = this;
        SetShowSelect(true);
    }

    protected override void OnCreated()
    {
        // Fills the fields marked with Element, which SetIcon needs, so it must come before any
        // use of the cell.
        ElementAttribute.Bind(this);
        Object.Get<Button>()!.Clicked += OnSelectClick;
    }

    /// <summary>Says how a frame is to be had: in the store, or where there is none, for videos.</summary>
    private static void Offer(FramesListInfo frame)
    {
        var videos = WatchAdvertDataMgr.S_Instance;
        videos.SetWatchType(WatchType.Farme);
        // The first case that fits wins: the store if recharging is not switched off, then a
        // notice if no number of videos is set, then the offer if a video is ready, and otherwise
        // a message that none could be loaded.
        if (!UIEntryConfig.DisableRechargeSwitch())
            UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(false, "", "@buyFrame", "@confirmBtnTxt", "@cancel",
                OpenStore, null, true);
        else if (frame.needWatchCount == 0)
            UIPageHelpUtility.PushSpecialPromptPage(true, "", "@FrameNotOnlineYet", "@confirm",
                PromptButtonStateEnum.OnlySureButton, null, true);
        else if (videos.CheckCurAdReady())
        {
            videos.mWatchFarmeItemId = frame.itemId;
            // Names the videos still to watch: with 5 needed and 2 watched it says 3.
            var offer = Say("@FrameWatchVideo", frame.expireDay, frame.needWatchCount - frame.watchCount);
            UIAdRewardPopupPage.ShowAdRewardPop(PromptType.PROMPT_HAVE_TITLE, true, "", offer, "@cancel", "@WatchVideoAds",
                null, null, 0, PromptButtonStateEnum.DoubleButton, WatchAdvertDataMgr.WearAvatarFrame);
        }
        else
            Tell("@Task_FailToLoadAd");
    }

    private void ShowTimeLeft(long expireTime)
    {
        var left = TimeSpan.FromSeconds(expireTime - DateTime_Ex.UtcNowToTimestamp_Second());
        m_ExpireTime.Value = expireTime == S_ForEver ? Say("@My_Level_Permanent")
            : left.Days >= 1 ? APPFunctionJumpManager.S_Instance.GetNumberStringByType(left.Days, BusiType.AvatarFrame, false)
            : left.Hours >= 1 ? QelCommon.JudgeTextIsS(Say("@Frame_Hours", left.Hours), left.Hours)
            : Say("@Frame_EndsSoon");
        // Eight days or more get the third banner, one to seven the second, and less than a day
        // the first.
        m_TimeBanner.ShowSprite(left.Days switch
        {
            >= 8 => SpritePathDefine.AvatarBanner3Path,
            >= 1 => SpritePathDefine.AvatarBanner2Path,
            _ => SpritePathDefine.AvatarBanner1Path,
        });
    }

    private void SetShowSelect(bool isSelected) =>
        m_SelectImage.ShowSprite(isSelected ? SpritePathDefine.AvatarFrameSelPath : SpritePathDefine.AvatarFrameNorPath);

    private void OnSelectClick()
    {
        // A frame that he does not have is only offered; the mark and the preview stay where they
        // were.
        if (m_FramesListInfo is { expireTime: 0 } missing)
        {
            Offer(missing);
            return;
        }
        Select();
        AccountDataMgr.SelectFamreItemId = m_FramesListInfo?.itemId ?? 0;
        // UIAvatarPage listens to both messages; the one without a frame tells it that the empty
        // cell was tapped.
        if (m_FramesListInfo is { } frame)
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseShowFrame, frame);
        else
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSetDefault);
    }
}
