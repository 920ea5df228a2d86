/*
 * Lets the player try on frames and sends his choice to the server. Whoever opens the page calls
 * InitLlst, which shows the empty cell alone until ResponseGetFrames brings the list to
 * ShowFrames. Taps are handled in UIFrameItem and come back as the messages ResponseShowFrame and
 * ResponseSetDefault, which set mChosenItemId and the preview. The marked cell itself is kept in
 * AccountDataMgr.currentSelectFrame, and OnSureClick reads both.
 */
namespace Qel.Brenlo;

/// <summary>The player's picture and the frames that he can put around it.</summary>
public class UIAvatarPage : UIBasePopWindowTweenEffect
{
    [Element] private NetImageComponent m_PlayerAvatar = null!;
    [Element] private NetImage m_Frame = null!;
    [Element] private SceneObject m_Content = null!;
    [Element] private SceneObject m_Crown = null!;
    [Element] private Image m_Lv = null!;
    [Element] private Button m_SureButton = null!;
    [Element] private Button m_EditBtn = null!;
    [Element] private Button m_BuyNowBtn = null!;
    [Element] private Button m_onClose = null!;

    /// <summary>
    /// The frame that the player himself has tapped, 0 for none. The cell for no frame is marked also while the frames are not there.
    /// </summary>
    private int? mChosenItemId;

    /// <summary>Asks for the frames.</summary>
    public void InitLlst()
    {
        mChosenItemId = null;
        ShowFrames([]);
        // Hands over the request itself instead of calling it here; its answer arrives as
        // ResponseGetFrames.
        m_Content.Parent!.FillFrom(AccountModuleManager.RequestGetFrames);
    }

    protected override void RegisterButtonEvent()
    {
        m_SureButton.Clicked += OnSureClick;
        m_EditBtn.Clicked += static () => APPFunctionJumpManager.S_Instance.OpenPhonePhoto(true);
        m_BuyNowBtn.Clicked += UIFrameItem.OpenStore;
        m_onClose.Clicked += () => HidePopWindow();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<FramesListInfo>>(UIEventUsage.ResponseGetFrames, (_, frames) => ShowFrames(frames));
        // The page closes only when the server has answered, not at the tap on the button.
        Listen<SetFramesInfo>(UIEventUsage.ResponseSetFrame, (_, _) => HidePopWindow());
        Listen<FramesListInfo>(UIEventUsage.ResponseShowFrame, (_, frame) =>
        {
            mChosenItemId = frame.itemId;
            Preview(frame.itemPic);
        });
        Listen(UIEventUsage.ResponseSetDefault, _ =>
        {
            mChosenItemId = 0;
            Preview("");
        });
        Listen(UIEventUsage.ResponseSetAvatar, _ => ShowAvatar());
        Listen(UIEventUsage.ResponseVipReflush, _ => ShowCrown());
        // A purchase or a watched video can change which frames he has, so the list is asked for
        // again and the earlier choice is dropped.
        Listen<ExchangeInfo>(UIEventUsage.ResponseExchangeSuccess, (_, _) => InitLlst());
        Listen<AccountMemberInfo>(UIEventUsage.ResponseWatchAd, (_, _) => InitLlst());
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        ShowCrown();
        m_Lv.ShowLevel(OauthDataMgr.UserOauthInfor?.level ?? 0);
        ShowAvatar();
    }

    private void OnSureClick()
    {
        // A marked frame is sent by its id. The empty cell is sent as "0" only if he tapped it,
        // because it is also marked by default; in that case the page just closes and what he
        // wears stays.
        if (AccountDataMgr.currentSelectFrame?.m_FramesListInfo is { } frame)
            AccountModuleManager.RequestSetFrames($"{frame.itemId}");
        else if (mChosenItemId == 0)
            AccountModuleManager.RequestSetFrames("0");
        else
            HidePopWindow();
    }

    private void ShowCrown() => m_Crown.Active = OauthDataMgr.CheckIsRechargeUser();

    private void ShowAvatar() =>
        m_PlayerAvatar.SetSpriteFromUrl(OauthDataMgr.UserAvatar, null, true, SpritePathDefine.DefaultAvaterIconPath);

    private void Preview(string? frame) => m_Frame.SetSpriteFromUrl(frame, null, true, SpritePathDefine.AvatarAddPath);

    /// <summary>A frame whose time has ended meanwhile is no longer his.</summary>
    private bool IsChosen(UIFrameItem cell) =>
        cell.m_FramesListInfo is not { expireTime: 0 } && mChosenItemId == (cell.m_FramesListInfo?.itemId ?? 0);

    /// <summary>The first cell is for no frame. After an absence the player's choice stays.</summary>
    private void ShowFrames(List<FramesListInfo> frames)
    {
        Preview(OauthDataMgr.UserOauthInfor?.avatarFrame);
        // One cell more than there are frames: three frames need four cells, and the null put in
        // front by Prepend goes to the first.
        UIDynamicListHelper.GetMatchUIItems(m_Content, 1 + frames.Count, PathDefine.UIFrameItemPath);
        // SetIcon marks the empty cell first, and a frame that he wears and still has takes the
        // mark over later in the loop. His own choice is looked up only afterwards, or the loop
        // would undo it.
        foreach (var (frame, cell) in frames.Prepend<FramesListInfo?>(null).Zip(m_Content.Children))
            cell.GetOrAdd<UIFrameItem>().SetIcon(frame);
        var chosen = m_Content.Below<UIFrameItem>(withInactive: false).FirstOrDefault(IsChosen);
        // Without a choice of his own, the mark from SetIcon and the preview of the worn frame
        // stay.
        if (chosen is null)
            return;
        chosen.Select();
        Preview(chosen.m_FramesListInfo?.itemPic);
    }
}
