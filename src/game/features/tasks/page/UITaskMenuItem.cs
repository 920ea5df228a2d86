/*
 * Draws one tab of the bar, and can be given another list later. ShowItemView has to run first, as
 * it sets the list, the place and the callback that the rest reads. ShowSelectedMenu then compares
 * the current list with its own and draws the mark and the red dot. A click does not select the
 * tab itself: it goes through the advert gate to the page, which switches lists and calls
 * ShowSelectedMenu on its tabs.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A tab of the task page, with a dot while its list has something to take.</summary>
public class UITaskMenuItem : Component
{
    private static readonly Color S_OtherColor = ColorExpand.ColorFromRGB(0xB9A3E3);

    [Element] private SceneObject m_SplitImage = null!;
    [Element] private Image m_MenuSelectState = null!;
    [Element] private Image m_MenuSelectState1 = null!;
    [Element] private SceneObject m_TaskRedPoint = null!;
    [Element] private Text m_DailyNameText = null!;

    private Action<UITaskMenuItem>? mClickCallback;
    private int mIndex;
    private int mTotalCount;
    private bool mIsSelected;

    /// <summary>The list that it stands for.</summary>
    public TaskMenuEnum MenuEnum { get; private set; }

    /// <summary>Makes it the tab of a list, at a place among so many.</summary>
    public void ShowItemView(TaskMenuEnum menuEnum, int index, int totalMenuCount, Action<UITaskMenuItem> clickCallback)
    {
        MenuEnum = menuEnum;
        mIndex = index;
        mTotalCount = totalMenuCount;
        mClickCallback = clickCallback;
        // Each tab but the last has the split image: of three, those at 0 and 1.
        m_SplitImage.Active = index < totalMenuCount - 1;
        m_DailyNameText.Value = Say(menuEnum switch
        {
            TaskMenuEnum.Novice => "@Task_NoviceMenu",
            TaskMenuEnum.Daily => "@dailyMissionsTitle",
            _ => "@growthTaskTitle",
        });
        // None is the list of no tab on the page, so the tab starts unmarked; its red dot is
        // already right.
        ShowSelectedMenu(TaskMenuEnum.None);
    }

    /// <summary>Draws it for the list that shows now.</summary>
    public void ShowSelectedMenu(TaskMenuEnum menuEnum)
    {
        mIsSelected = menuEnum == MenuEnum;
        ShowSelectedView();
        ReflushRedState();
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        // Added once, at creation. ShowItemView may run many times and only replaces the callback,
        // so one press does not call it twice.
        Object.Get<Button>()!.Clicked += OnItemClick;
    }

    /// <summary>The mark keeps clear of the ends of the bar.</summary>
    private void ShowSelectedView()
    {
        m_DailyNameText.Color = mIsSelected ? ColorDefine.SWhiteColor : S_OtherColor;
        // A single tab has its own mark, the second image, which needs no offsets; the method then
        // ends early.
        m_MenuSelectState.Object.Active = mIsSelected && mTotalCount > 1;
        m_MenuSelectState1.Object.Active = mIsSelected && mTotalCount == 1;
        if (!m_MenuSelectState.Object.Active)
            return;
        var isFirst = mIndex == 0;
        var isLast = mIndex == mTotalCount - 1;
        // Of three tabs the first is inset by 6 on its left, the last by 6 on its right, and the
        // middle one on neither side. All keep 4 above and below.
        m_MenuSelectState.Rect.OffsetMin = new Vector2(isFirst ? 6 : 0, 4);
        m_MenuSelectState.Rect.OffsetMax = new Vector2(isLast ? -6 : 0, -4);
        m_MenuSelectState.ShowSprite(
            isFirst ? SpritePathDefine.TaskMenuSelectTableLeftSpritePath
            : isLast ? SpritePathDefine.TaskMenuSelectTableRightSpritePath
            : SpritePathDefine.TaskMenuSelectTableMiddleSpritePath);
    }

    private void ReflushRedState()
    {
        // Asked again with each drawing, so the dot follows the tasks only when the page redraws
        // its tabs.
        MissionDataMgr.CheckTaskState(MenuEnum, out var isCanReceive, out _);
        m_TaskRedPoint.Active = isCanReceive;
    }

    private void OnItemClick()
    {
        // The tab that already shows ignores the press, so no advert is drawn for it. The novice
        // tab counts as MissionDay, like the daily one.
        if (!mIsSelected)
            AdvertGate.AfterDraw(MenuEnum == TaskMenuEnum.Growth ? AdvertHomeLocation.MissionGrowth : AdvertHomeLocation.MissionDay,
                () => mClickCallback?.Invoke(this));
    }
}
