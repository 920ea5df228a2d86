/*
 * Shows one home page button, whose kind, a HomeDynamincMenu, decides its icon, texts and
 * readiness rule. ShowItemView sets the kind; while the object is active, a routine calls Refresh
 * at each tick, which reads the shared home, online-time or chest data. The result goes into
 * mIsCanReceive, whose setter starts or pauses the icon's movement, and into the hint or
 * countdown. Because this repeats all the time, the methods below must bear being called again
 * with the same value. Deactivation stops the routine and sets the icon straight.
 */
using System.Collections;
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>
/// A button that comes and goes on the home page. It counts down to the moment in which it has something to give, and moves then.
/// </summary>
public class UIHomeDynamicMenuItem : Component
{
    private const string S_IconEffect = "iconEffect";
    private const string S_ChestHint = "@HomeMenu_Chest_Waits";

    private Button m_btnUIHomeDynamicMenuItem = null!;

    [Element("RedPoint")] private SceneObject m_goRedPoint = null!;
    [Element("MenuIcon")] private Image m_imgMenuIcon = null!;
    [Element("TimeTickerContent")] private SceneObject m_goTimeTickerContent = null!;
    [Element("LimiteTimeText")] private Text m_txtLimiteTimeText = null!;
    [Element("Label")] private Text m_txtLabel = null!;
    [Element("Hint")] private Text m_txtHint = null!;

    private AnimationCureTool? mAnimationCureTool;
    private AnimaitonCureInfor? mIconAnimaitonCureInfor;
    private Tween? mMenuTween;
    private Routine? mShowUpdateTickCoroutine;
    private Action<UIHomeDynamicMenuItem>? mClickCallback;
    private bool _IsCanReceive;
    /// <summary>
    /// Path of the icon now on display, so that ShowIcon can skip repeated requests.
    /// </summary>
    private string mShownIcon = "";

    public HomeDynamincMenu mHomeDynamincMenu { get; private set; }

    /// <summary>Whether it has something to give at this moment.</summary>
    public bool mIsCanReceive
    {
        get => _IsCanReceive;
        // Passes the value on even if it hasn't changed, so each tick reaches
        // DoShowDynamicCanReceive again.
        set
        {
            _IsCanReceive = value;
            DoShowDynamicCanReceive(value);
        }
    }

    private string ReadyHint => $"@HomeMenu_{mHomeDynamincMenu}_Ready";

    public void ShowItemView(HomeDynamincMenu dynamincMenu, Action<UIHomeDynamicMenuItem>? clickCallback)
    {
        mHomeDynamincMenu = dynamincMenu;
        mClickCallback = clickCallback;
        // This is the lasting state for LimitedRecharge, Event and Chest. For AwardAD and
        // DayOnline, ShowState takes over the red point once the home data is there.
        m_goRedPoint.Active = dynamincMenu == HomeDynamincMenu.LimitedRecharge;
        m_txtLabel.Value = Say("@HomeMenu_" + dynamincMenu);
        ShowHint(dynamincMenu == HomeDynamincMenu.Chest ? S_ChestHint : ReadyHint);
        ShowIcon(SpritePathDefine.UIHomepage_DynamicMenuXPath);
        // Must follow ShowIcon, as the size is taken from the picture just set.
        m_imgMenuIcon.UseNativeSize();
        // Brings an active button up to date at once instead of at the next tick. An inactive one
        // is refreshed by the routine that OnActivated starts.
        if (Object.ActiveInScene)
            Refresh();
    }

    /// <summary>Shows the bright or the grey icon, where there are two.</summary>
    public void UpdateButtonStatue(bool isOpen)
    {
        if (mHomeDynamincMenu is HomeDynamincMenu.AwardAD or HomeDynamincMenu.DayOnline)
            ShowIcon(isOpen ? SpritePathDefine.UIHomepage_DynamicMenuXPath : SpritePathDefine.UIHomepage_DynamicMenuXNorPath);
    }

    /// <summary>Has the icon move, or stand straight.</summary>
    public void DoShowDynamicCanReceive(bool isCanReceive)
    {
        if (!isCanReceive)
        {
            // The tween is paused, not discarded, so the next ready moment can resume it. The
            // angle is reset because a pause may catch the icon halfway through a turn.
            mMenuTween?.Pause();
            m_imgMenuIcon.Rect.Angle = 0;
        }
        else if (mHomeDynamincMenu is not (HomeDynamincMenu.AwardAD or HomeDynamincMenu.DayOnline or HomeDynamincMenu.Chest))
            return;
        else if (mMenuTween is not null)
            mMenuTween.Resume();
        else if ((mIconAnimaitonCureInfor ??= mAnimationCureTool?.GetAnimaitonCureInforById(S_IconEffect)) is { } effect)
        {
            // Reached only while no tween exists, so repeated ticks don't stack several on one
            // icon. The start angle is set first because TurnTo is given only the end. If the
            // effect isn't found, the icon stays still and the next call looks again.
            m_imgMenuIcon.Rect.Angle = effect.mStartValue.Z;
            mMenuTween = m_imgMenuIcon.Rect.TurnTo(effect.mEndValue.Z, effect.mDuration, shortWay: false).Times(-1);
            if (effect.mAnimationCurve is { } curve)
                mMenuTween.By(curve);
        }
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        mAnimationCureTool = Object.Get<AnimationCureTool>();
        m_btnUIHomeDynamicMenuItem = Object.Get<Button>()!;
        m_btnUIHomeDynamicMenuItem.Clicked += OnItemClick;
    }

    protected override void OnActivated() => mShowUpdateTickCoroutine = StartRoutine(ShowUpdateTick());

    protected override void OnDeactivated()
    {
        // Going through the property also pauses the movement and straightens the icon. The first
        // refresh after reactivation works the state out anew.
        mIsCanReceive = false;
        mShowUpdateTickCoroutine?.Stop();
    }

    /// <summary>
    /// Reads the callback at the moment of the click, so ShowItemView can replace it without
    /// touching the subscription made in OnCreated.
    /// </summary>
    private void OnItemClick() => mClickCallback?.Invoke(this);

    private IEnumerator ShowUpdateTick()
    {
        // Never ends by itself; OnDeactivated has to stop it. Refresh runs before the first wait.
        while (true)
        {
            Refresh();
            yield return AsyncManager.WaitFor_Second_0_1;
        }
    }

    private void Refresh()
    {
        switch (mHomeDynamincMenu)
        {
            // Applies only once the home data has arrived; until then AwardAD and DayOnline fall
            // to the case that just clears the countdown.
            case HomeDynamincMenu.AwardAD when CommonDataMgr.mCommonIndexModel is { } index:
                var wait = CommonDataMgr.GetRemainWatchNextSecondTime();
                var isOver = index.HomeWatchAdvertCount < HomeWatchAdvertState.Open;
                // A state below Open passes -1, which ShowState takes as over, even if no wait is
                // left. Otherwise a wait of 90 counts down from 90, and a wait below 1 is ready.
                ShowState(isReady: !isOver && wait < 1, isOver ? -1 : wait);
                break;
            case HomeDynamincMenu.DayOnline when CommonDataMgr.mCommonIndexModel is { } index:
                // A reward already waiting counts as no time left, so the button is ready whatever
                // the online timer says.
                var left = index.onlineReward >= 1 ? 0 : AppOnlineStateController.S_Instance.mOnLineTimeTicked;
                // Videos bring spins also when time brings none until tomorrow.
                ShowState(isReady: left <= 0, UIHomeTurntablePage.IsOnlineSpinTomorrow ? -1 : (long)left,
                    index.advertReceiveCount > 0 ? "@TurnableExtraSpins" : "@HomeMenu_Tomorrow");
                break;
            case HomeDynamincMenu.AwardAD or HomeDynamincMenu.DayOnline:
                m_txtLimiteTimeText.Value = "";
                break;
            case HomeDynamincMenu.Chest:
                // Set before the hint, which reads it back. Chest data that hasn't loaded counts
                // as not ready.
                mIsCanReceive = IsChestReady(TreasureBoxDataMgr.TreasureBoxResponseInfo);
                ShowHint(mIsCanReceive ? ReadyHint : S_ChestHint);
                break;
            case HomeDynamincMenu.Event or HomeDynamincMenu.LimitedRecharge:
                // Called directly, so the icon stays straight while mIsCanReceive is left alone.
                DoShowDynamicCanReceive(false);
                break;
        }
    }

    /// <summary>Counts the seconds that are left. The grey icon without any is over for today.</summary>
    private void ShowState(bool isReady, long seconds, string overHint = "@HomeMenu_Tomorrow")
    {
        // Sets the red point and then the property, both to the same value.
        mIsCanReceive = m_goRedPoint.Active = isReady;
        UpdateButtonStatue(isReady);
        // Readiness wins over the seconds, and a negative number means over. Zero seconds without
        // readiness still shows as a countdown.
        if (isReady || seconds < 0)
            ShowHint(isReady ? ReadyHint : overHint);
        else
            ShowLine("", Minutes(seconds, " :"));
    }

    private void ShowHint(string key) => ShowLine(Say(key), "");

    /// <summary>The second line is a hint or a countdown.</summary>
    private void ShowLine(string hint, string countdown)
    {
        // Both texts are written on each call, so a new hint clears the old countdown and the
        // other way round.
        m_txtHint.Value = hint;
        m_txtLimiteTimeText.Value = countdown;
        m_goTimeTickerContent.Active = countdown.Length > 0;
    }

    /// <summary>Whether one opens without coins. A wait may have ended since the server was asked.</summary>
    private static bool IsChestReady(TreasureBoxResponse? boxes)
    {
        var now = DateTime_Ex.UtcNowToTimestamp_Second();
        // The special chest is ready with enough keys, such as 3 of 3, or once its wait has ended.
        // The ordinary one below goes by its wait alone. Chests that are null count as not ready.
        if (boxes?.specialBox is { } special && (special.hasKeyCount >= special.needKeyCount || special.nextLuckDrawTime <= now))
            return true;
        return boxes?.ordinaryBox is { } ordinary && ordinary.nextLuckDrawTime <= now;
    }

    private void ShowIcon(string path)
    {
        // Puts the kind's name into the path pattern. The comparison keeps the ticks from loading
        // the same picture over and over.
        var icon = string.Format(CultureInfo.InvariantCulture, path, mHomeDynamincMenu);
        if (icon == mShownIcon)
            return;
        mShownIcon = icon;
        m_imgMenuIcon.ShowSprite(icon);
    }
}
