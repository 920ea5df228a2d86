using Engine;

namespace Qel.Brenlo;

/// <summary>A language to choose.</summary>
public class UISwitchLangaugeContentItem : ListRow
{
    private Text m_Label = null!;
    private SceneObject m_SelectIcon = null!;
    private Action<LanguageType>? select;

    public LanguageConfigureInfor? mLanguageConfigureInfor { get; private set; }

    public void ShowItemView(LanguageConfigureInfor language, LanguageType selected, Action<LanguageType> select)
    {
        (mLanguageConfigureInfor, this.select) = (language, select);
        m_Label.Value = language.mDisplay;
        ShowSelect(selected);
    }

    public void ShowSelect(LanguageType selected) => m_SelectIcon.Active = mLanguageConfigureInfor?.mEnumType == selected;

    protected override void OnCreated()
    {
        m_Label = Object.FindBelow("Label")!.Get<Text>()!;
        m_SelectIcon = Object.FindBelow("SelectIcon")!;
        Object.FindBelow("SwitchButton")!.Get<Button>()!.Clicked += () => select?.Invoke(mLanguageConfigureInfor!.mEnumType);
    }
}
