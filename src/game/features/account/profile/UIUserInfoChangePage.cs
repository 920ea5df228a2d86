using System.Numerics;
using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The player's own page. It leads to the settings, and so to the log-out.</summary>
public class UIUserInfoChangePage() : UIComingPage("@Coming_Profile", "crown")
{
    [Element] private Button m_SettingBtn = null!;

    public static void ShowUserInfoChange() => UIPageManager.OpenChangePage<UIUserInfoChangePage>(NameDefine.UIUserInfoChangePageName, PathDefine.UIUserInfoChangePagePath);

    /// <summary>Coins or cash fly from a point of the screen to the balance, if the page shows.</summary>
    public static void ShowEffect(Vector2 pos, bool IsCoin) { }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_SettingBtn.Object.Active = true;
        m_SettingBtn.Clicked += static () => WatchAdvertModuleManager.RequestGetAdvertDraw(AdvertHomeLocation.UserCenterSetting, APPFunctionJumpManager.S_Instance.EntrySettingPage, 0);
    }
}
