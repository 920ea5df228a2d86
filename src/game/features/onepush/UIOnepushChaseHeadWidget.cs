using System.Collections;
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>
/// What the pages of the draws add to the top bar: vouchers, sharing, the reminder and help.
/// A button shows while it has something to do.
/// </summary>
public class UIOnepushChaseHeadWidget : UIBaseWidget
{
    [Element] private Button m_VoucherButton = null!;
    [Element] private Button m_ShareButton = null!;
    [Element] private Button m_RemindButton = null!;
    [Element] private Button m_HelpButton = null!;
    [Element] private Image m_RemindIcon = null!;
    [Element] private SceneObject m_Space = null!;

    private Action? mOnHelpClickCallback;
    private Action? mOnShareClickCallback;
    private Action? mOnVouchersClickCallback;
    private Action? mOnRemindClickCallback;
    private string CurRemindSpritePath = "";

    /// <summary>The page's own, made when it has none.</summary>
    public static UIOnepushChaseHeadWidget? GetHeadWidget(SceneObject? parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnepushChaseHeadWidget>(page, parent);

    /// <summary>Offers help and sharing; the reminder stays as it is.</summary>
    public void ShowShareOrHelpView(Action? help, Action? share)
    {
        ShowPage();
        mOnHelpClickCallback = help;
        mOnShareClickCallback = share;
        Show(m_VoucherButton, false);
        Show(m_HelpButton, help is not null);
        Show(m_ShareButton, share is not null);
        ShowRemindView(mOnRemindClickCallback);
    }

    public void ShowRemindView(Action? remind)
    {
        mOnRemindClickCallback = remind;
        Show(m_RemindButton, remind is not null);
    }

    /// <summary>Offers the pack of vouchers, unless the server has switched that off.</summary>
    public void ShowVouchersView(Action? vouchers)
    {
        if (!ApplicationManager.AppDynamicConfigure.SwithOnePushSpecial)
            return;
        mOnVouchersClickCallback = vouchers;
        Show(m_VoucherButton, vouchers is not null);
    }

    /// <summary>Its buttons do nothing any more.</summary>
    public void RemoveAllCallback() =>
        mOnHelpClickCallback = mOnShareClickCallback = mOnVouchersClickCallback = mOnRemindClickCallback = null;

    protected override void RegisterButtonEvent()
    {
        m_VoucherButton.Clicked += () => mOnVouchersClickCallback?.Invoke();
        m_HelpButton.ClickedAfterDraw(AdvertHomeLocation.TreasureListRule, () => mOnHelpClickCallback?.Invoke());
        m_ShareButton.Clicked += () =>
        {
            Trace(AppsFlyerEventDefine.OnePush_ChaseHeadShare);
            mOnShareClickCallback?.Invoke();
        };
        m_RemindButton.ClickedAfterDraw(AdvertHomeLocation.TreasureRecordTip, () =>
        {
            Trace(AppsFlyerEventDefine.OnePush_Remind);
            mOnRemindClickCallback?.Invoke();
        });
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        StartCoroutine(FollowRemindState());
    }

    /// <summary>Which issue a reminder is about changes with the time, and no message tells of that.</summary>
    private IEnumerator FollowRemindState()
    {
        while (true)
        {
            UpdateRemindState();
            yield return AsyncManager.WaitFor_Second_0_1;
        }
    }

    private void UpdateRemindState()
    {
        Show(m_RemindButton, Record is not null && (m_RemindButton.Object.Active || mOnRemindClickCallback is not null));
        if (!m_RemindButton.Object.Active)
            return;
        var isOn = UIOnePushchasePreViewWidget.GetIsOpenRemind();
        var wanted = isOn ? SpritePathDefine.OnePushchaseCancelRemindSpritePath : SpritePathDefine.OnePushchaseRemindSpritePath;
        if (mOnRemindClickCallback is null)
            CurRemindSpritePath = "";
        else if (CurRemindSpritePath != wanted)
        {
            CurRemindSpritePath = wanted;
            m_RemindIcon.ShowSprite(wanted);
            EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyRemindStateChange, isOn);
        }
    }

    /// <summary>The space always stands before the last button.</summary>
    private void Show(Button button, bool isShown)
    {
        if (button.Object.Active == isShown)
            return;
        button.Object.Active = isShown;
        m_Space.SiblingIndex = 0;
        if (m_Space.Parent!.Children.LastOrDefault(sibling => sibling != m_Space && sibling.Active) is { } last)
            m_Space.SiblingIndex = last.SiblingIndex - 1;
    }
}
