namespace Server.Home;

/// <summary>What the start and the home page tell the app.</summary>
internal sealed record HomeSettings(
    string TermsVersion,
    int SignUpOffersPerDay,
    long LinkReward,
    long InviteCodeReward,
    List<HomeTab> Tabs,
    List<HomeTab> ReviewTabs,
    List<int> OnlineRewardSeconds,
    long UnlockPrize,
    int Messages,
    List<Party> Parties);

/// <summary>One tab of the home page: the games in its carousel, two to a row, smaller, and below.</summary>
internal sealed record HomeTab(string Name, List<GameId> Top, List<GameId> Second, List<GameId> Third, List<GameId> More);

/// <summary>A promotion: its picture and title by their name, what a tap opens, and for whom it is (2: guests).</summary>
internal sealed record Party(string Name, ClickType Opens, int Type = 1);
