/*
 * Frames the dividend widget with a running line of new lucky players, a window of rules and a
 * share button. On becoming visible it gets or creates the widget, shows it and requests the
 * records, which return as a ResponseLevelRecord message and go to the running line as sentences.
 * The share button does not ask the widget: it reads the same dividend from AccountDataMgr.
 */
namespace Qel.Brenlo;

/// <summary>What lucky players get of the adverts' earnings, and who has just become one.</summary>
public class UIMyDividendsPage : UIBaseChangePage
{
    /// <summary>
    /// The number passed along when the records are requested.
    /// </summary>
    private const int S_Names = 50;

    [Element] private SceneObject m_Content = null!;
    [Element("BrocastContent")] private UIHeadBrocastController mUIBrocastController = null!;
    [Element] private Button m_HelpBtn = null!;
    [Element] private Button m_onClose = null!;
    [Element] private Button m_ShareBtn = null!;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    protected override void RegisterButtonEvent()
    {
        m_HelpBtn.Clicked += OnHelpClick;
        m_onClose.Clicked += OnBackMenuClickBackPage;
        m_ShareBtn.Clicked += OnShareClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<BecomeLuckyRecordModel>>(UIEventUsage.ResponseLevelRecord, OnResponseGetLevelRecord);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        var introduction = UIPageManager.GetOrCreateWidgetInstance<UIMyDividendsIntroduceWidget>(
            NameDefine.UIMyDividendsIntroduceWidgetName, PathDefine.UIMyDividendsIntroduceWidgetPath, this, m_Content);
        introduction?.ShowPage();
        AccountModuleManager.RequestLevelRecord(S_Names);
        WatchAdvertModuleManager.RequestGetUIPageAdvert(AdvertLocation.UIMyDividendsPage, false);
    }

    protected override void OnBackMenuClickBackPage() => UIPageManager.BackPage();

    private static void OnHelpClick() => UIPageManager.ShowPopWindow<UIMyDividendsHelpPopWindow>()
        ?.ShowView(Say("@MyEarning_Rule_Tips1"), Say("@MyEarning_Rule_Tips"));

    /// <summary>Both posters of lucky players say that he is one, so whoever is not invites instead.</summary>
    private static void OnShareClick()
    {
        Action<string> share = UISharePoster.ShareForReward;
        // The order of the cases matters. An amount above 0 wins whatever the luck, so a player
        // whose luck has ended still shares his earnings. An amount of 0 with temporary luck gives
        // the lucky poster, and with no luck the invitation. While the dividend is unknown no case
        // matches, and the press does nothing.
        switch (AccountDataMgr.myDividendInfo)
        {
            case { amount: > 0 } dividend: UIUserEarningsShareView.ShareNewUserRegisterView(share, dividend.amount, false); break;
            case { luckyManType: not LuckyType.NoLucky }: UIUserLuckyShareView.ShareNewUserRegisterView(share); break;
            case not null: UIInviteNewUserRegisterShareView.ShareNewUserRegisterView(share); break;
        }
    }

    /// <summary>
    /// Turns each record into one sentence with the user's name, in the order received.
    /// </summary>
    private void OnResponseGetLevelRecord(int messageId, List<BecomeLuckyRecordModel> records) =>
        mUIBrocastController.ShowInTurn(records.ConvertAll(static record => Say("@MyEarnings_Noble_Tips", record.userName)));
}
