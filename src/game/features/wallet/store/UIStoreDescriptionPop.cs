/*
 * Explains coins a single time. The caller first asks CheckIsFirstEntryStore and then calls
 * ShowStoreDescription, which lowers the stored flag and opens the window; both buttons only close
 * it.
 */
namespace Qel.Brenlo;

/// <summary>Says what coins are good for, at the first visit to the store.</summary>
public class UIStoreDescriptionPop : UIBasePopWindowTweenEffect
{
    [Element] private Button m_GetCoinsBtn = null!;
    [Element] private Button m_onClose = null!;

    public static bool CheckIsFirstEntryStore() =>
        !CommonDataMgr.IsVerify() && PlayerPrefsManager.Getbool(PlayerPrefsKeyDefine.StoreFirstTimeEntryKey, true);

    public static void ShowStoreDescription()
    {
        // Lowered before the window opens, so it does not matter how the player leaves it.
        PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.StoreFirstTimeEntryKey, false);
        UIPageManager.ShowPopWindow<UIStoreDescriptionPop>();
    }

    protected override void RegisterButtonEvent()
    {
        m_GetCoinsBtn.Clicked += () => UIPageManager.HidePopwindow(this);
        m_onClose.Clicked += () => UIPageManager.HidePopwindow(this);
    }
}
