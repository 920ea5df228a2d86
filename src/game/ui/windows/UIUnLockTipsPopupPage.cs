/*
 * Opens a popup with prizes, texts and a confirm action, which SetMessage takes in one call once
 * the page manager has returned the window. SetMessage fills at most three prize views and stores
 * the action. OnConfirmClick hides the window and then runs that action, while the close button
 * hides it without running anything.
 */
using Corvane;
using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>Shows up to three prizes that something brings once it is unlocked.</summary>
public class UIUnLockTipsPopupPage : UIBasePopWindowTweenEffect
{
    private const int S_MostPrizes = 3;

    [Element] private Text m_titleTxt = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Text m_confirmTxt = null!;
    [Element] private SceneObject m_PrizeContainer = null!;
    [Element] private Text m_Tips = null!;

    private readonly List<UIMultiplePrizeItem> mAllUIMultiplePrizeItems = new(S_MostPrizes);
    private Action? confirmAction;

    public static void ShowTipsPop(List<UIShowPrizeInfor>? prizeInfors, string title, string message, string confimBtnTxt, Action? confirmAction) =>
        UIPageManager.ShowPopWindow<UIUnLockTipsPopupPage>(NameDefine.UIUnLockTipsPopupPageName, PathDefine.UIUnLockTipsPopupPagePath)
            ?.SetMessage(prizeInfors, title, message, confimBtnTxt, confirmAction);

    /// <summary>Without prizes it keeps what it shows.</summary>
    public void SetMessage(List<UIShowPrizeInfor>? prizeInfors, string title, string message, string confimBtnTxt, Action? confirmAction)
    {
        // Null and an empty list both end here, before anything is stored, so the earlier
        // confirmAction stays in force along with the old texts.
        if (prizeInfors is not { Count: > 0 })
            return;
        this.confirmAction = confirmAction;
        (m_titleTxt.Value, m_Tips.Value, m_confirmTxt.Value) = (title, message, confimBtnTxt);
        // Five prizes give Min(3, 5) = 3, and the last two are left out; two prizes give 2.
        var count = Math.Min(S_MostPrizes, prizeInfors.Count);
        UIDynamicListHelper.GetMatchUIItems(m_PrizeContainer, count, PathDefine.UIMultiplePrizeItemPath,
            item => mAllUIMultiplePrizeItems.Add(item.GetOrAdd<UIMultiplePrizeItem>()));
        // Views and prizes are paired by index, so the callback above must have put at least count
        // views into the list by now.
        for (var index = 0; index < count; index++)
            mAllUIMultiplePrizeItems[index].ShowItemView(prizeInfors[index], false);
    }

    protected override void RegisterButtonEvent()
    {
        m_onConfirm.Clicked += OnConfirmClick;
        m_onCloseButton.Clicked += () => HidePopWindow();
    }

    /// <summary>Only the tap that closes it counts, so that a double tap does not act twice.</summary>
    private void OnConfirmClick()
    {
        if (mEffectState != PopWindowEffectState.Normal)
            return;
        HidePopWindow();
        confirmAction?.Invoke();
    }
}
