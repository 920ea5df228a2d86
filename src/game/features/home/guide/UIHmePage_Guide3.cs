namespace Qel.Brenlo;

/// <summary>Points at a task that is done, in a list that is made up for the tutorial.</summary>
public class UIHmePage_Guide3 : UIHomeGuideBaseStep
{
    [Element] private LayoutRect m_TaskEntry = null!;

    /// <summary>The tasks that the task page shows during the tutorial.</summary>
    public static NewMissionListResponse GetHomeGuideTask() => new()
    {
        NewUser =
        [
            Task("@HomeGuideStepTaskTip1", 1, 1, GetGuideTaskReceive()),
            Task("@HomeGuideStepTaskTip2", 0, 1, GetGuideTaskReceive()),
            Task("@HomeGuideStepTaskTip4", 1, 2, GetGuideTaskReceive()),
            Task("@HomeGuideStepTaskTip5", 0, 1, GetGuideTaskReceive()),
            Task("@MyWallet_Share", 1, 10, [Prize(BusiType.Dollar, 50), Prize(BusiType.Coin, 1000)]),
        ],
        signInfo = new() { SignTitle = Say("@HomeGuideStepSignTitle"), SignMoney = 100 },
    };

    /// <summary>What a new player has got; a guest sees no cash.</summary>
    public static List<MissionViewItemModel> GetGuideTaskReceive() =>
        OauthDataMgr.CheckIsVisitor() ? [Prize(BusiType.Coin, 10000)] : [Prize(BusiType.Dollar, 100), Prize(BusiType.Coin, 10000)];

    protected override LayoutRect FrameOf(int focusIndex) => m_TaskEntry;

    private static NewMissionItem Task(string title, int done, int needed, List<MissionViewItemModel> prizes) => new()
    {
        title = Say(title),
        status = done == needed ? MissionStatus.Done : MissionStatus.Init,
        currentValue = done,
        tragetValue = needed,
        PrizeItems = prizes,
    };

    private static MissionViewItemModel Prize(BusiType kind, int number) => new()
    {
        ItemId = kind,
        ItemNum = number,
        ItemPic = $"{new Uri(new(HttpProtocolUrls.PreServeInforHostUrl), $"/items/{kind}.png")}",
    };
}
