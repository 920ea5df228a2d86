using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A lottery whose lines are filled in tables: the countdown, price and jackpot, the tables, and the button that plays.</summary>
public abstract class UITableLotteryPage(AdvertLocation adverts) : UILotteryPage(adverts)
{
    [Element] private Button m_PlayButton = null!;
    [Element] private ScrollView m_PageContent = null!;
    [Element] private Text m_CostTip = null!;
    [Element] private Text m_JackpotText = null!;
    [Element] private SceneObject m_TopContent = null!;
    [Element] private SceneObject m_SelectNumberContent = null!;
    [Element] protected Button m_RuleButton = null!;

    /// <summary>The least height of the tables' area, with which the page fills the screen.</summary>
    public float mMinRectBgHeight => m_PageContent.Rect.Size.Y - HeightAboveTables;

    /// <summary>What scrolls above the tables' area.</summary>
    protected abstract float HeightAboveTables { get; }

    protected UILotterySelectWidget mSelectWidget { get; private set; } = null!;

    /// <summary>All lines of the current table are complete, and the player wants to play them.</summary>
    protected abstract void OpenMultiplier();

    protected override void RegisterButtonEvent() => m_PlayButton.Clicked += () =>
    {
        if (mSelectWidget.CheckIfCompleteSelectNumber())
            OpenMultiplier();
    };

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_PlayButton.SetPlayable(false);
    }

    /// <summary>Shows the countdown widget.</summary>
    protected T ShowHead<T>() where T : UILotteryTickWidget, new() => ShowWidget<T>(m_TopContent);

    protected void ShowTables<T>() where T : UILotterySelectWidget, new() =>
        mSelectWidget = ShowWidget<T>(m_SelectNumberContent);

    /// <summary>Follows the two messages of the page's widgets.</summary>
    protected void ListenToWidgets(UIEventUsage tableChanged, UIEventUsage deadline)
    {
        void ScrollToEnd() => m_PageContent.Position = Vector2.Zero;

        Listen(tableChanged, _ => StartCoroutine(AsyncManager.DelayDoAction(AsyncManager.WaitFor_Null, ScrollToEnd)));
        Listen(deadline, _ => m_PlayButton.SetPlayable(false));
    }

    /// <summary>The button plays for as long as the issue is on sale.</summary>
    protected void FollowSales(LotyIssueResponse issue) => m_PlayButton.SetPlayable(LotteryTimes.IsOnSale(issue));

    /// <summary>Price and jackpot; nothing while they are not known.</summary>
    protected void ShowOtherView(int? linePrice, int? jackpot)
    {
        m_CostTip.Value = linePrice is null ? "" : Say("@pick_main_per_play", linePrice);
        m_JackpotText.Value = jackpot is { } coins
            ? $"{Say("@pick_main_jackpot")}<size=28><color=#ffd200> {Coins(coins)}</color></size>"
            : "";
    }

    /// <summary>The middle of the tutorial: a lucky dip, what can be done with its lines, and the window that would order them.</summary>
    protected IEnumerator GuideThroughOrder(Func<UILotteryMultiplierPopWindow?> openMultiplier)
    {
        mSelectWidget.OnLuckyDipButtonClick();
        yield return GuideStep(m_RuleButton.Rect, mSelectWidget.GetGuideStepFuctionTarget1(), mSelectWidget.GetClearGuide());
        var multiplier = openMultiplier()!;
        multiplier.HideMask();
        yield return GuideStep(multiplier.GuideTargets);
        UIPageManager.HidePopwindow(multiplier);
    }
}
