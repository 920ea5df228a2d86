namespace Qel.Brenlo;

/// <summary>Announces wins on the home page, and leads to the records or to a picture to share.</summary>
public abstract class UILotteryWinPopWindow(AdvertHomeLocation closePlace, AdvertHomeLocation viewPlace) : UILotteryPopWindow(closePlace)
{
    private const float HeightWithoutLines = 440;

    [Element] private Text m_CoinNumber = null!;
    [Element] private Text m_WinPrizeTitle = null!;
    [Element] private Text m_AdNumber = null!;
    [Element] private SceneObject m_AdBg = null!;
    [Element] private Text m_SparedStake = null!;
    [Element] private SceneObject m_NumberPanel = null!;
    [Element] private Button m_ViewBtn = null!;
    [Element] private Button m_ShareBtn = null!;
    [Element] protected LayoutRect m_RawBackground = null!;

    /// <summary>The wins as they were when it opened; the next answer may replace those that are stored.</summary>
    protected MatchAwards mWins { get; private set; } = new();

    /// <summary>The records that its button leads to.</summary>
    protected abstract TransactionGameType Records { get; }

    /// <summary>Makes the picture, and hands on its file.</summary>
    protected abstract void MakePicture(Action<string> callback);

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_ViewBtn.ClickedAfterAdvert(viewPlace, () =>
        {
            Close();
            APPFunctionJumpManager.JumpToUIAllTransactionPage(Records, TradeTransactionTypeEnum.All, null);
        });
        m_ShareBtn.Clicked += () =>
        {
            MakePicture(UISharePoster.ShareAsTask);
            Close();
        };
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        mWins = NoticeDataMgr.mBall5Response ?? new();
        LotteryWins.RefreshBalance();
    }

    protected void ShowWin(string coins, string title, double advertBonus, double sparedStake = 0)
    {
        m_CoinNumber.Value = coins;
        m_WinPrizeTitle.Value = title;
        m_AdBg.Active = advertBonus > 0;
        m_AdNumber.Value = $"AD +{Coins(advertBonus)}";
        m_SparedStake.Object.Active = sparedStake > 0;
        m_SparedStake.Value = $"{Say("@Lottery_SparedStake")} +{Coins(sparedStake)}";
    }

    /// <summary>Shows the first winning lines, and grows by them.</summary>
    protected void ShowLines<TRow>(IEnumerable<LotyProOrderModel> awards, float rowHeight, Action<TRow, LotyProOrderModel> show)
        where TRow : class
    {
        var shown = awards.Take(LotteryWins.MostLines).ToList();
        m_NumberPanel.ShowEach(shown, show);
        m_RawBackground.SetSize(Axis.Vertical, HeightWithoutLines + rowHeight * shown.Count);
    }
}
