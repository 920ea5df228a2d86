/*
 * Shows one advert whose picture is already loaded, and reports back to UIAnyWherePopwinController
 * once it is gone. ShowAnyWherePopwindow fills the window through ShowView before it becomes
 * visible and then sets mIsShowing. Taps go through OnTap, which hides the window before it acts.
 */
namespace Qel.Brenlo;

/// <summary>An advert that may open over any page.</summary>
public class UIAnyWherePopwindow : UIBasePopWindowTweenEffect
{
    [Element] private Button m_mask = null!;
    [Element] private AdvertPicture m_Icon = null!;
    [Element] private Button m_CloseBtn = null!;

    static UIAnyWherePopwindow() => PlayerEnd.Resets(typeof(UIAnyWherePopwindow));

    /// <summary>While this is set, no other one opens.</summary>
    public static bool mIsShowing { get; set; }

    public static UIAnyWherePopwindow? ShowAnyWherePopwindow(bool isBelongCurPage, AdvertResponseModel content)
    {
        var window = UIPageManager.ShowPopWindow<UIAnyWherePopwindow>(
            NameDefine.UIAnyWherePopwindowName, PathDefine.UIAnyWherePopwindowPath, isBelongCurPage,
            beforeVisibleAct: window => window.ShowView(content));
        mIsShowing = true;
        return window;
    }

    public void ShowView(AdvertResponseModel content)
    {
        AdvertDataMgr.S_Instance.RecordAdvertInfor_Show(content.id, false);
        // The picture belongs to m_Icon from here on, which destroys it when it is replaced or the
        // component ends.
        m_Icon.Show(content, RealtimeImageTempDownloadHelper.GetCacheTexture(content.adUrl, out _, out _));
        // With forceConfirm 0 there is a close button and a tap on the mask just closes; with 1
        // the button is gone and the mask leads to the advert as well.
        m_CloseBtn.Object.Active = content.forceConfirm == 0;
    }

    protected override void RegisterButtonEvent()
    {
        OnTap(m_Icon.Object.Get<Button>()!, content =>
        {
            AdvertDataMgr.S_Instance.RecordAdvertInfor_Click(content.id);
            m_Icon.Follow();
        });
        OnTap(m_mask, content =>
        {
            if (content.forceConfirm >= 1)
                m_Icon.Follow();
        });
        OnTap(m_CloseBtn, null);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Cleared before OnAfterInVisible lets the controller go on, since it opens nothing while
        // this is set.
        mIsShowing = false;
    }

    protected override void OnAfterInVisible(bool isForceDestroyed)
    {
        base.OnAfterInVisible(isForceDestroyed);
        UIAnyWherePopwinController.S_Instance.OnCompleteShowPopWindow();
    }

    /// <summary>Every button closes it, but not while it still springs up under a finger that meant something else.</summary>
    private void OnTap(Button button, Action<AdvertResponseModel>? then) => button.ClickedWhileOpen(this, () =>
    {
        HidePopWindow();
        if (m_Icon.Advert is { } content)
            then?.Invoke(content);
    });
}
