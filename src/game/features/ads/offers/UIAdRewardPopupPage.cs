/*
 * Asks a question in a pop-up whose cancel answer plays a rewarded video, or shows a bare text
 * that goes away by itself. ShowAdRewardPop opens the window and hands its arguments to
 * SetMessage, which stores the actions, writes the texts and lets InitPromptPage choose the look
 * from the prompt type. A tap, or the end of CloseByItself, goes through Close, which runs the
 * action it gets and then hides the window. The video is requested through the
 * UIRewardAdProcessTool that OnInitialed binds to this page, so that must have run before a tap.
 */
using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A question whose second answer is a video for the current purpose.</summary>
public class UIAdRewardPopupPage : UIBasePopWindow
{
    private const float S_ShrinkSeconds = 0.1f;

    [Element] private SceneObject m_mask = null!;
    [Element] private SceneObject m_Style1 = null!;
    [Element] private LayoutRect m_Style2 = null!;
    [Element] private Text m_titleTxt = null!;
    [Element] private Text m_promptTxt1 = null!;
    [Element] private Text m_promptTxt2 = null!;
    [Element] private Button m_onCloseButton = null!;
    [Element] private Button m_onCancel = null!;
    [Element] private Text m_cancelTxt = null!;
    [Element] private Button m_onConfirm = null!;
    [Element] private Text m_confirmTxt = null!;

    private UIRewardAdProcessTool? mUIRewardAdProcessTool;
    private PromptType type;
    private PromptButtonStateEnum mPromptButtonStateEnum;
    private Action? confirmAction;
    private Action? cancelAction;

    /// <summary>Shows it. The cancel button starts the video, whatever action is given for it.</summary>
    public static void ShowAdRewardPop(
        PromptType type, bool isBelongCurPage, string title, string message, string confimBtnTxt, string cancelBtnTxt,
        Action? confirmAction, Action? cancelAction, float timeInterval, PromptButtonStateEnum buttonStateEnum, long adshieldBit)
    {
        var window = UIPageManager.ShowPopWindow<UIAdRewardPopupPage>(
            NameDefine.UIAdRewardPopupPageName, PathDefine.UIAdRewardPopupPagePath, isBelongCurPage);
        window?.SetMessage(type, title, message, timeInterval, confimBtnTxt, cancelBtnTxt, buttonStateEnum, confirmAction, adshieldBit);
    }

    /// <summary>Fills it. Once the day's videos are used up only frames still offer one.</summary>
    public void SetMessage(
        PromptType type, string title, string message, float destroyedTimeInterval, string confirmBtn, string cancelBtn,
        PromptButtonStateEnum buttonEnum, Action? confirmAction, long adshieldBit)
    {
        var watch = WatchAdvertDataMgr.S_Instance;
        this.type = type;
        this.confirmAction = confirmAction;
        // The watch type and the tool are looked up at the tap, not now, so the video is for the
        // type that is current then; adshieldBit is fixed here.
        cancelAction = () => mUIRewardAdProcessTool?.OnUserTryPlayRewardAd(watch.mCurrentType, adshieldBit);
        if (watch.mCurrentType == WatchType.Farme)
            mPromptButtonStateEnum = buttonEnum;
        else if (CommonDataMgr.WatchAdCount == 0)
            mPromptButtonStateEnum = PromptButtonStateEnum.OnlySureButton;
        m_promptTxt1.Value = m_promptTxt2.Value = UIPageHelpUtility.TextOf(message);
        m_titleTxt.Value = UIPageHelpUtility.TitleOf(title);
        m_confirmTxt.Value = UIPageHelpUtility.TextOf(confirmBtn);
        m_cancelTxt.Value = UIPageHelpUtility.TextOf(cancelBtn);
        // Comes last, as it reads the type and button state stored above.
        InitPromptPage(destroyedTimeInterval);
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mUIRewardAdProcessTool = UIRewardAdProcessTool.BindComponent(this);
    }

    protected override void RegisterButtonEvent()
    {
        // The lambdas read the fields at the tap, so a later SetMessage changes what the buttons
        // do without a new subscription.
        m_onConfirm.Clicked += () => Close(confirmAction);
        m_onCancel.Clicked += () => Close(cancelAction);
        m_onCloseButton.Clicked += () => Close(cancelAction);
    }

    private void InitPromptPage(float destroyedTimeInterval)
    {
        // Ends the timer of an earlier message, which would otherwise close the window under the
        // new one.
        StopAllCoroutine();
        var isOnlyText = type == PromptType.PROMPT_OnlyText;
        m_Style2.Object.Active = isOnlyText;
        m_Style1.Active = m_mask.Active = !isOnlyText;
        if (isOnlyText)
            StartCoroutine(CloseByItself(destroyedTimeInterval));
        // A null answer does not match, and both buttons then stay as they were.
        if (UIGeneratePopupPage.ButtonsOf(type, mPromptButtonStateEnum) is var (hasConfirm, hasCancel))
        {
            m_onConfirm.Object.Active = hasConfirm;
            m_onCancel.Object.Active = hasCancel;
        }
    }

    private IEnumerator CloseByItself(float seconds)
    {
        // An earlier run leaves the text shrunk to zero, so a window used again would show nothing
        // without this.
        m_Style2.Scale = Vector2.One;
        yield return Wait.Seconds(seconds);
        // Time running out is no answer, so neither stored action runs.
        m_Style2.ScaleTo(Vector2.Zero, S_ShrinkSeconds).OnDone(() => Close(null));
    }

    private void Close(Action? action)
    {
        // Runs before the window is hidden, because the video tool puts up its loading mask only
        // while it is active.
        action?.Invoke();
        UIPageManager.HidePopwindow(this);
    }
}
