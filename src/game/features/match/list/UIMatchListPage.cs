using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The football matches of today.</summary>
public class UIMatchListPage() : UIComingPage("@Server_Game_Football", "football")
{
    /// <summary>Opens the list with all matches.</summary>
    public static UIMatchListPage? EntryMathListPageAll() =>
        UIPageManager.OpenChangePage<UIMatchListPage>(NameDefine.UIMatchListPageName, PathDefine.UIMatchListPagePath, beforeVisibleAct: static page => page.ShowMatchListView(MatchInforTypeEum.All));

    public void ShowMatchListView(MatchInforTypeEum tab) { }
}
