using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// The page of a league or the cup. An issue has three rounds; in each, bets are taken until the clock runs out, then every card plays its
/// match, and when the last has shown its winner the page shows the player's win. It draws only what the league's messages tell it.
/// </summary>
public abstract partial class UILeaguePage : UIBaseChangePage
{
    /// <summary>The round in which the champion is found.</summary>
    protected const int FinalRound = 3;

    private const float MusicVolume = 0.2f;
    private const float SoundVolume = 0.5f;

    /// <summary>How far below the middle a win stands clear of the champion's banner.</summary>
    private const float BelowChampion = 340;

    [Element] private Button m_onRule = null!;
    [Element] private Button m_History = null!;

    private (long Issue, int Round)? mShownRound;
    private RoomTour? mTour;
    private UICoinAnimationEffect? mWinEffect;

    protected UILeaguePage(LeagueDataMgr data)
    {
        Data = data;
        mIsOpenBackMenuBackPage = true;
    }

    /// <summary>The cards of the round that is laid out.</summary>
    public IReadOnlyList<UILeagueMatchItem> Cards { get; private set; } = [];

    public override double UntoldCoins => Data.WinAmount;

    protected LeagueDataMgr Data { get; }

    protected abstract LeagueSocketClient Client { get; }

    /// <summary>How long a win stays on the screen.</summary>
    protected abstract float WinSeconds { get; }

    /// <summary>Whether every card has shown its winner.</summary>
    protected bool IsSettled => Cards.All(static card => card.mIsCompleteSettlement);

    /// <summary>Whether a win still waits to be seen. No banner may cover it.</summary>
    private bool IsShowingWin => mWinEffect is { mIsActivite: true };

    /// <summary>Draws what stands around the cards: titles and the like.</summary>
    protected abstract void ShowDefaultView(ILeagueRound? round);

    /// <summary>Makes so many cards of the round's kind; without a round, none show.</summary>
    protected abstract IReadOnlyList<UILeagueMatchItem> CreateMatchItems(ILeagueRound? round, int count);

    /// <summary>Announces that bets are taken.</summary>
    protected abstract void ShowBeginTip(ILeagueRound round);

    /// <summary>The phase of the round has been told, perhaps once more.</summary>
    protected virtual void ShowPhase(ILeagueRound round) { }

    /// <summary>The last card has shown its winner, and the balance moves again. The win may be 0.</summary>
    protected virtual void ShowSettlement(int winAmount) { }

    protected abstract void OnRuleClick();

    protected abstract void OnHistoryClick();

    /// <summary>The object of the game's tutorial, below this page.</summary>
    protected abstract UIGuideBase CreateGuide();

    /// <summary>The tutorial from its first step to its last tap.</summary>
    protected abstract IEnumerator PlayGuide(RoomTour tour);

    protected override void RegisterButtonEvent()
    {
        m_onRule.Clicked += OnRuleClick;
        m_History.Clicked += OnHistoryClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(Data.Messages.Round, OnResponseGetMainInfor);
        Listen(Data.Messages.Players, OnResponseGetPlayerList);
        Listen(Data.Messages.PlayersChanged, OnResponseGetPlayerList);
        Listen<LeagueBetModel?>(Data.Messages.OtherBet, OnNotifyOtherPlayerBet);
        Listen<LeagueTeamModel>(Data.Messages.SelectMatch, OnResponseSelectMatch);
        Listen<LeagueBetModel?, string?>(Data.Messages.Bet, OnResponseBet);
        Listen(Data.Messages.Settlement, OnResponseRoundLocalSettlement);
        Listen<WatchRewardType>(UIEventUsage.ResponseRequerstAfterWatch, OnResponseRequerstAfterWatch);
        Listen<AccountMemberInfo>(UIEventUsage.UINotifyPaySucces, OnUINotifyPaySucces);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        UIHeadInforPopup.ShowUIHeadInforPopupDefault(static () => true);
        mAudioController.PlayBackgroundAudioSync(AudioPathDefine.VirtualCupBgPath, MusicVolume);
        StartEmpty();
        if (!TryShowGuide())
            RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mTour?.Abandon();
        mTour = null;
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        Data.ClearData();
        HomeMusic.Play();
    }

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    /// <summary>A card has shown its winner.</summary>
    protected virtual void OnResponseRoundLocalSettlement(int messageId)
    {
        if (!IsSettled)
            return;
        var winAmount = Data.WinAmount;
        Data.WinAmount = 0;
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        ShowSettlement(winAmount);
        if (winAmount > 0)
            StartCoroutine(ShowSelfWinView(winAmount));
    }

    /// <summary>The page without a round, as it waits for the room.</summary>
    protected virtual void StartEmpty()
    {
        Data.ClearData();
        mIsCanBet = false;
        ResetTimer(null);
        CreateOrFlushView();
    }

    /// <summary>A banner of the page, shown in front. Only a win that still waits to be seen stands before it.</summary>
    protected T ShowBanner<T>() where T : UIBaseWidget, new()
    {
        var widget = ShowWidget<T>(transform);
        widget.SetAsLastSibling();
        if (IsShowingWin)
            PutWinBelowChampion();
        return widget;
    }

    private bool TryShowGuide()
    {
        if (Data.IsGuidePending)
        {
            mTour = new RoomTour(CreateGuide(), this);
            StartCoroutine(Guide(mTour));
        }
        return mTour is not null;
    }

    private IEnumerator Guide(RoomTour tour)
    {
        yield return PlayGuide(tour);
        tour.Complete();
        OnGuideComplete();
    }

    /// <summary>The tutorial's round makes way for the room's.</summary>
    private void OnGuideComplete()
    {
        mTour = null;
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        StartEmpty();
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
        Client.RequestEntry(true);
    }

    private void OnResponseRequerstAfterWatch(int messageId, WatchRewardType reward) => Client.RequestReflushAccounr();

    private void OnUINotifyPaySucces(int messageId, AccountMemberInfo balances) => Client.RequestReflushAccounr();

    private void OnResponseGetMainInfor(int messageId)
    {
        mIsCanBet = Data.mCurModel is { IsRunning: false };
        if (Data.mCurModel is not { } round)
            return;
        if (Data.SelectBetIndex < 1 && round.betLevels is [var lowest, ..])
        {
            Data.SelectBetIndex = 1;
            Data.SelectBettingAmount = lowest;
        }
        if (round.IsRunning)
            PlayMatches(round);
        else
            TakeBets(round);
        ResetTimer(round);
        ShowPhase(round);
    }

    private void TakeBets(ILeagueRound round)
    {
        Data.WinAmount = 0;
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        if (mTour is null && !IsShowingWin)
            ShowBeginTip(round);
        // The room may tell of the same bets once more.
        var isNew = mShownRound != (round.issue, round.round);
        CreateOrFlushView();
        if (isNew)
            PlaySound(AudioPathDefine.VirtualCupBeginPath);
    }

    private void PlayMatches(ILeagueRound round)
    {
        // The bets of this round may have been missed. A tutorial plays on the cards that it has laid out.
        if (mShownRound != (round.issue, round.round) && mTour is null)
            CreateOrFlushView();
        if (IsSettled)
            return;
        UIHeadInforPopup.LockReflushAccountInfor();
        foreach (var card in Cards)
            card.ShowMatchRunningView();
        PlaySound(AudioPathDefine.VirtualCupOverPath);
    }

    private void CreateOrFlushView()
    {
        var round = Data.mCurModel;
        mShownRound = round is null ? null : (round.issue, round.round);
        ShowDefaultView(round);
        CreateAndShowBettingItem();
        CreateAndShowPlayerItems();
        CreateAndShowMatchTeamView(round);
    }

    private void CreateAndShowMatchTeamView(ILeagueRound? round)
    {
        Cards = CreateMatchItems(round, (round?.Teams.Count ?? 0) / 2);
        for (var i = 0; i < Cards.Count; i++)
            Cards[i].InitShowItemView(round!.Teams[2 * i], round.Teams[2 * i + 1], ColourOf(i));

        SliderScoreColor ColourOf(int card)
        {
            if (round!.round == FinalRound)
                return SliderScoreColor.RedAndBlue;
            return card < Cards.Count / 2 ? SliderScoreColor.Red : SliderScoreColor.Blue;
        }
    }

    private IEnumerator ShowSelfWinView(int amount)
    {
        var (issue, round) = mShownRound.GetValueOrDefault();
        if (mWinEffect is { mIsActivite: false } earlier)
            earlier.DestroyAndRelease();
        mWinEffect = UICoinAnimationEffect.CreateUICoinFlayEffectWidget(transform, this);
        if (round == FinalRound)
            PutWinBelowChampion();
        var balance = UIHeadInforPopup.TryGetUIHeadInforPopup()?.GetMenuIconScreenPoint(HeadContentMenuEnum.Gold) ?? default;
        mWinEffect?.CoinNumberAnimation(amount, balance, WinSeconds);
        while (IsShowingWin)
            yield return null;
        Client.RequestWinShown(issue, round);
    }

    private void PutWinBelowChampion()
    {
        mWinEffect?.SetAsLastSibling();
        mWinEffect?.SetUIAnchorPosition(new(0, -BelowChampion));
    }

    private void PlaySound(string path) => mAudioController.PlayNormalAudioSync(path, SoundVolume, isforceReplay: true);
}
