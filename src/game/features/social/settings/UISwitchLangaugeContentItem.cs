/*
 * Shows one language as a row and reports a click to the callback with its LanguageType. The row
 * does not tick itself: the window answers the click by calling ShowSelect with the new choice.
 */
namespace Qel.Brenlo;

/// <summary>A language to choose.</summary>
public class UISwitchLangaugeContentItem : EnhancedScrollerCellView
{
    [Element] private Text m_Label = null!;
    [Element] private SceneObject m_SelectIcon = null!;
    [Element] private Button m_SwitchButton = null!;

    private Action<LanguageType>? mClickCallback;

    public LanguageConfigureInfor? mLanguageConfigureInfor { get; private set; }

    public void ShowItemView(LanguageConfigureInfor language, LanguageType selected, Action<LanguageType> clickCallback)
    {
        mLanguageConfigureInfor = language;
        mClickCallback = clickCallback;
        m_Label.Value = language.mDisplay;
        ShowSelect(selected);
    }

    public void ShowSelect(LanguageType selected) => m_SelectIcon.Active = mLanguageConfigureInfor?.mEnumType == selected;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Reads the fields at the click, so a row that was filled again reports the language it
        // shows now.
        m_SwitchButton.Clicked += () => mClickCallback?.Invoke(mLanguageConfigureInfor!.mEnumType);
    }
}
