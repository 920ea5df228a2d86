/*
 * Lists the promotions kept in PartyDataMgr as banners. OnInitialed shows what is there and asks
 * for more; each save raises ResponseGetParty, on which the list reloads. For guests a second
 * request follows the first, so their list can change twice. While IsVerify holds, the page asks
 * for nothing and shows the panel for no data.
 */
namespace Qel.Brenlo;

/// <summary>The promotions as a list of banners. It asks for them when it is made.</summary>
public class UIPromotionPage : UIBasePopWindowTweenEffect
{
    private const int S_MostParties = 20;

    [Element] private RecyclingList m_ScrollView = null!;
    [Element] private Button m_onClose = null!;
    [Element] private SceneObject m_panelHaveNoData = null!;

    protected override void OnInitialed()
    {
        base.OnInitialed();
        // Passed as a function because each save puts a new list in place; one taken here would go
        // stale.
        m_ScrollView.Show<UIPromotionContentItem, PartyInfo>(static () => CommonDataMgr.IsVerify() ? [] : PartyDataMgr.partyInfosList,
            static (row, party) => row.InitPromotionItem(party));
        m_panelHaveNoData.Active = CommonDataMgr.IsVerify();
        m_ScrollView.Reload();
        if (!CommonDataMgr.IsVerify())
            m_ScrollView.Object.FillFrom(static () => PartyModuleManager.RequestParty(S_MostParties, 0, RequestForGuests),
                static () => PartyDataMgr.partyInfosList.Count > 0);
    }

    protected override void RegisterButtonEvent() => m_onClose.Clicked += () => UIPageManager.HidePopwindow(this);

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<PartyInfo>>(UIEventUsage.ResponseGetParty, OnResponseGetParty);
    }

    private static void RequestForGuests()
    {
        if (OauthDataMgr.CheckIsVisitor())
            PartyModuleManager.RequestPartyByType(PartyModuleManager.GuestType);
    }

    private void OnResponseGetParty(int messageId, List<PartyInfo> parties)
    {
        m_panelHaveNoData.Active = parties.Count == 0;
        // The position is kept because a guest may already be scrolling when the second answer
        // comes.
        m_ScrollView.Reload(keepPosition: true);
    }
}
