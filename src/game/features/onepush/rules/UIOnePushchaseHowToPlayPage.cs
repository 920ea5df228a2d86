using System.Numerics;
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Explains the draws in three pictures. It comes by itself the first time that the player enters them.</summary>
public class UIOnePushchaseHowToPlayPage() : UIOnePushchaseSidePage("BackBtn")
{
    [Element] private Button m_RulesBtn = null!;
    [Element] private Button m_PlayNowBtn = null!;
    [Element] private ScrollView m_ContentPanel = null!;

    /// <summary>Whether it has never been shown on this device.</summary>
    public static bool CheckIsFirstEntryOnePush() => PlayerPrefsManager.Getbool(PlayerPrefsKeyDefine.OnePushchaseFirstTimeEntryKey, true);

    public static UIOnePushchaseHowToPlayPage? ShowHowToPlay()
    {
        PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.OnePushchaseFirstTimeEntryKey, false);
        return UIPageManager.OpenChangePage<UIOnePushchaseHowToPlayPage>();
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_RulesBtn.Clicked += UIOnePushchaseHelpPopWindow.RequestRuleView;
        m_PlayNowBtn.Clicked += static () =>
        {
            Trace(AppsFlyerEventDefine.OnePush_Selectect_GoPlay);
            UIPageManager.BackPage();
        };
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_ContentPanel.Position = Vector2.UnitY;
    }
}
