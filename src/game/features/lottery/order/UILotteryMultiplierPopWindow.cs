/*
 * Lets the player set an order's multiplier by a preset chip, by typing or by clearing it to 1.
 * Each way ends in DefaultSelectData, from which the cost text and the lit chip are refreshed. A
 * subclass supplies the issue, the presets and the cost text, and places the order when the play
 * button is tapped.
 */
namespace Qel.Brenlo;

/// <summary>The last step of an order: how many times its lines are staked, and what that costs.</summary>
public abstract class UILotteryMultiplierPopWindow(string typedEvent, params string[] presetEvents) : UILotteryPlainPopWindow
{
    [Element] private Button m_CloseButton = null!;
    [Element] private Button m_ClearButton = null!;
    [Element] private InputField m_DuplicateNumberInputField = null!;
    [Element] private SceneObject m_SelectContent = null!;
    [Element] private Text m_CostText = null!;
    [Element] private LayoutRect m_StakeGuide = null!;
    [Element] protected Button m_PlayButton = null!;

    /// <summary>The multiplier.</summary>
    public int DefaultSelectData { get; private set; } = 1;

    /// <summary>What the tutorials point at: the multiplier, and the button that plays.</summary>
    public LayoutRect[] GuideTargets => [m_StakeGuide, m_PlayButton.Rect];

    /// <summary>It may be gone while the window is open.</summary>
    protected abstract LotyIssueResponse? Issue { get; }

    protected abstract int[] Presets { get; }

    protected abstract string CostText { get; }

    /// <summary>
    /// Called only with an issue that was present at the moment of the tap.
    /// </summary>
    protected abstract void OnPlayButtonClick(LotyIssueResponse issue);

    protected override void RegisterButtonEvent()
    {
        m_CloseButton.Clicked += Close;
        m_ClearButton.Clicked += () => Choose(1);
        m_DuplicateNumberInputField.Changed += OnNumberInputFieldChange;
        // When typing ends, the last accepted multiplier is written back, so an empty or
        // unreadable entry doesn't stay in the field.
        m_DuplicateNumberInputField.Ended += _ => Choose(DefaultSelectData);
        m_PlayButton.Clicked += () =>
        {
            if (Issue is { } issue)
                OnPlayButtonClick(issue);
        };
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        ListenToLateOrders(Close, RequestPaths.GetPickPlaceOrderUrl, RequestPaths.GetLottoPlaceOrderUrl);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_SelectContent.ShowEach<UISuperPickDuplicateItem, int>(Presets,
            (chip, number) => chip.ShowPickDuplicateView(number, OnDuplicateItemClick));
        // The chips must exist before this, as choosing 1 also marks them. It also drops the
        // multiplier of an earlier showing.
        Choose(1);
        m_PlayButton.SetPlayable(true);
    }

    private void Choose(int multiple)
    {
        // Set before the field is written, so a change event with the same number is ignored by
        // OnNumberInputFieldChange.
        DefaultSelectData = multiple;
        m_DuplicateNumberInputField.Value = $"{multiple}";
        ShowOrUpdateView();
    }

    protected void ShowOrUpdateView()
    {
        m_CostText.Value = CostText;
        foreach (var chip in m_SelectContent.Below<UISuperPickDuplicateItem>())
            chip.Mark(DefaultSelectData);
    }

    private void OnDuplicateItemClick(int number)
    {
        Choose(number);
        // Events pair with presets by position. A preset without an event, or a number that isn't
        // found (index -1), is simply not traced.
        if (presetEvents.ElementAtOrDefault(Array.IndexOf(Presets, number)) is { } trace)
            AppsFlyerManager.AppsFlyCommonTrace(trace);
    }

    private void OnNumberInputFieldChange(string text)
    {
        // Text that is no integer, such as an empty field, leaves the multiplier as it was until
        // typing ends.
        if (!int.TryParse(text, out var typed) || typed == DefaultSelectData)
            return;
        // The inner maximum keeps the upper bound at 1 or more, since Math.Clamp throws when it
        // lies below the lower one. With a maxMultiple of 50, 80 becomes 50 and 0 becomes 1;
        // without an issue only 1 is allowed.
        var allowed = Math.Clamp(typed, 1, Math.Max(1, Issue?.maxMultiple ?? 1));
        if (allowed != typed)
        {
            // This path corrects only the text. The multiplier follows when this method runs again
            // with the corrected number.
            m_DuplicateNumberInputField.Value = $"{allowed}";
            return;
        }
        DefaultSelectData = typed;
        ShowOrUpdateView();
        AppsFlyerManager.AppsFlyCommonTrace(typedEvent);
    }
}
