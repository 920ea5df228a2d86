/*
 * Keeps the choice of a language apart from applying it. A click on a row changes only
 * mCurSelectedLangauge and the ticks; the OK button applies the choice, and closing drops it,
 * since each showing starts again from the current language.
 */
namespace Qel.Brenlo;

/// <summary>Lets the player choose a language.</summary>
public class UISwitchLanguagePopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Button m_onCloseLanuage = null!;
    [Element] private Button m_onLanguageOK = null!;
    [Element] private RecyclingList m_Scroller = null!;

    /// <summary>The ticked language; it counts once the player has confirmed it.</summary>
    public LanguageType mCurSelectedLangauge { get; private set; }

    public static UISwitchLanguagePopWindow? ShowSwitchLanguge(bool isBelongCur) =>
        UIPageManager.ShowPopWindow<UISwitchLanguagePopWindow>(NameDefine.UISwitchLanguagePopWindowName,
            PathDefine.UISwitchLanguagePopWindowPath, isBelongCur);

    protected override void RegisterButtonEvent()
    {
        m_onCloseLanuage.Clicked += () => HidePopWindow();
        m_onLanguageOK.Clicked += OnLanguageOK;
        m_Scroller.Show<UISwitchLangaugeContentItem, LanguageConfigureInfor>(static () => SettingDataMgr.s_AllConfigureData,
            (row, language) => row.ShowItemView(language, mCurSelectedLangauge, OnSelect));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Set before Reload, because the rows read it to decide which of them is ticked.
        mCurSelectedLangauge = LanguageController.CurrentLanguage;
        m_Scroller.Reload();
    }

    private void OnSelect(LanguageType language)
    {
        mCurSelectedLangauge = language;
        // Only the ticks change here, without a reload; a row filled later gets its tick from
        // ShowItemView.
        foreach (var item in m_Scroller.Rows.OfType<UISwitchLangaugeContentItem>())
            item.ShowSelect(language);
    }

    private void OnLanguageOK()
    {
        // Confirming the language already in use sends nothing and just closes the window.
        if (mCurSelectedLangauge != LanguageController.CurrentLanguage)
        {
            LanguageController.UpdateCurrentLanguage(mCurSelectedLangauge);
            UnityNetworkManager.SwitchLanguage();
            AccountModuleManager.RequestSetLanguage();
        }
        HidePopWindow();
    }
}
